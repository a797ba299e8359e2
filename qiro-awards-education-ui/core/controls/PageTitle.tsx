import { classes } from '@zek/responsive-common-ui/classes';
import { takeLostFocus } from '@zek/responsive-common-ui/lost-focus';
import { say } from '@zek/responsive-common-ui/status';
import type { HTMLAttributes } from 'react';
import './PageTitle.css';

export interface PageTitleProps extends HTMLAttributes<HTMLHeadingElement> {
  /** Only screen readers find it, on pages that tell the eye by their pictures. */
  isUnseen?: boolean;
}

/** What a page is about. */
export const PageTitle = ({ isUnseen = false, className, ...rest }: PageTitleProps) => (
  <h1
    {...rest}
    {...heardWithPage}
    className={classes('pageTitle__base', isUnseen && 'is-visuallyHidden', className)}
  />
);

/**
 * The properties of a heading that is heard when its page opens: it takes the focus if that was lost with the page
 * before, and is said aloud if, as on a desktop, the pressed link in the navigation still has it.
 */
export const heardWithPage = {
  tabIndex: -1,
  ref(heading: HTMLElement | null) {
    // The browser tells of the first page itself, and a focus would have it laid out twice before it shows.
    if (navigator.userActivation?.hasBeenActive === false) return;
    takeLostFocus(heading);
    if (heading && heading !== document.activeElement) say(heading.textContent ?? '');
  },
};
