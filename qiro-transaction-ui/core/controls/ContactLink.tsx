import { classes } from '@zek/responsive-common-ui/classes';
import { clickAnalytics } from '#core/analytics/analytics.ts';
import { openContactFa } from '#core/requests/phone.ts';
import { byAnyKey } from './byAnyKey.ts';
import styles from './ContactLink.module.css';

/** Has the phone app say how somebody at the firm can be reached. */
export const ContactLink = ({ name }: { name: string }) => (
  <button
    type="button"
    className={classes('contactLink', styles.link)}
    data-touch-area
    {...clickAnalytics(name, 'link')}
    onClick={openContactFa}
    onKeyDown={byAnyKey(openContactFa)}
  >
    {name}
  </button>
);
