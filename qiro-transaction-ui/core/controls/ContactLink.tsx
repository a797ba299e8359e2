import { TextLink } from '@zek/responsive-common-ui/text-link';
import { clickAnalytics } from '#core/phone/analytics.ts';
import { openContactFa } from '#core/phone/phone.ts';
import { byAnyKey } from './byAnyKey.ts';

/** Has the phone app say how somebody at the firm can be reached. */
export const ContactLink = ({ name }: { name: string }) => (
  <TextLink
    className="contactLink"
    {...clickAnalytics(name, 'link')}
    onClick={openContactFa}
    onKeyDown={byAnyKey(openContactFa)}
  >
    {name}
  </TextLink>
);
