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
 * What a heading needs to be heard when its page opens. It takes the focus where that went with the page before; a
 * link that is still there, as in the navigation of a desktop page, keeps it. The first page is told by the browser:
 * nobody has lost anything there, and a focus would have it laid out twice before it shows.
 */
export const heardWithPage = {
  tabIndex: -1,
  ref(heading: HTMLElement | null) {
    if (navigator.userActivation?.hasBeenActive === false) return;
    takeLostFocus(heading);
    if (heading && heading !== document.activeElement) say(heading.textContent ?? '');
  },
};
