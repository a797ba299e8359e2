import { classes } from '@zek/responsive-common-ui/classes';
import {
  createContext,
  type HTMLAttributes,
  type ReactNode,
  type RefObject,
  useContext,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react';
import { useLocation } from 'react-router';
import styles from './PageTransition.module.css';
import { type FocusedControl, findFocusedControl, focusPage } from './pageFocus.ts';
import { type PagePicture, slidePages, takePicture } from './pagePicture.ts';
import { useNavigationDirection } from './useNavigationDirection.ts';

const IsBackContext = createContext(false);

/** Whether the page shows again, because the participant came back to it from a deeper one. */
export const useIsBack = () => useContext(IsBackContext);

/**
 * The pages of a tab, one per address. The old page is taken down at once, and a copy of its looks slides away in
 * its place: nobody can tap what is no longer there.
 */
export function PageTransition({ children, ...rest }: Omit<HTMLAttributes<HTMLDivElement>, 'className'>) {
  const { pathname } = useLocation();
  const direction = useNavigationDirection();
  const lastPage = useRef<PagePicture>(null);
  const focused = useRef(new Map<string, FocusedControl | undefined>());
  return (
    <div {...rest} className={classes(styles.area, direction)}>
      <IsBackContext value={direction === 'pop'}>
        <Page
          key={pathname}
          path={pathname}
          lastPage={lastPage}
          focused={focused.current}
          slides={direction !== null}
        >
          {children}
        </Page>
      </IsBackContext>
    </div>
  );
}

interface PageProps {
  path: string;
  lastPage: RefObject<PagePicture | null>;
  /** What had the focus on each page when it was left, by the page's path. */
  focused: Map<string, FocusedControl | undefined>;
  slides: boolean;
  children: ReactNode;
}

function Page({ path, lastPage, focused, slides, children }: PageProps) {
  const pageReference = useRef<HTMLDivElement>(null);
  const isBack = useIsBack();

  const enter = useEffectEvent((page: HTMLElement) => {
    // A redirect shows nothing that could slide or have the focus.
    if (!lastPage.current?.page.hasChildNodes()) return;
    if (slides) slidePages(page, lastPage.current);
    // A list that returns to where it was scrolled draws its rows by the next frame; one of them may get the focus.
    requestAnimationFrame(() => focusPage(page, isBack ? focused.get(path) : undefined));
  });
  useLayoutEffect(() => {
    const page = pageReference.current;
    if (!page) return;
    enter(page);
    return () => {
      focused.set(path, findFocusedControl(page));
      lastPage.current = takePicture(page);
    };
  }, [path, focused, lastPage]);

  return (
    <div ref={pageReference} tabIndex={-1} className={styles.page}>
      {children}
    </div>
  );
}
