import { classes } from '@zek/responsive-common-ui/classes';
import {
  type HTMLAttributes,
  type ReactNode,
  type RefObject,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react';
import { useLocation } from 'react-router';
import styles from './PageTransition.module.css';
import { type PagePicture, slidePages, takePicture } from './pagePicture.ts';
import { useNavigationDirection } from './useNavigationDirection.ts';

/**
 * The pages of a tab, one per address. A new page takes over at once: what slides away is but a picture of
 * the old one, which is gone from the app already.
 */
export function PageTransition({ children, ...rest }: Omit<HTMLAttributes<HTMLDivElement>, 'className'>) {
  const { pathname } = useLocation();
  const direction = useNavigationDirection();
  const lastPage = useRef<PagePicture>(null);
  return (
    <div {...rest} className={classes(styles.area, direction)}>
      <Page key={pathname} lastPage={lastPage} slides={direction !== null}>
        {children}
      </Page>
    </div>
  );
}

interface PageProps {
  lastPage: RefObject<PagePicture | null>;
  slides: boolean;
  children: ReactNode;
}

function Page({ lastPage, slides, children }: PageProps) {
  const pageReference = useRef<HTMLDivElement>(null);

  const enter = useEffectEvent((page: HTMLElement) => {
    if (slides && lastPage.current) slidePages(page, lastPage.current);
  });
  useLayoutEffect(() => {
    const page = pageReference.current;
    if (!page) return;
    enter(page);
    return () => {
      lastPage.current = takePicture(page);
    };
  }, [lastPage]);

  return (
    <div ref={pageReference} className={styles.page}>
      {children}
    </div>
  );
}
