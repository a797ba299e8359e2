/*
 * Shows an information button whose tooltip holds a help text and, where the link's record allows
 * it, a link below. The caller passes only the end of a text key; the record found under the full
 * key is cut into words, visibility, target and address.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { MuiTooltip } from '@zek/responsive-common-ui/tooltip';
import { t } from '#core/texts/index.ts';
import styles from './HelpTip.module.css';
import { helpLinks } from './helpLinks.ts';

/**
 * Adds the link records to the texts when the module loads, before a help tip looks one up.
 */
const texts = t.add({ common: helpLinks });

export interface HelpTipProps {
  text: string;
  /** Names the link below the text. */
  link: string;
}

/** An information mark that opens a help text. */
export function HelpTip({ text, link }: HelpTipProps) {
  // For the link "sellNow" this gives "Learn More", "true", "1" and the address. The cut is made
  // at every comma, so a comma inside the words would shift the later fields, and one inside the
  // address would shorten it. If the second field is missing or is not exactly "true", the text
  // shows without a link.
  const [words, isShown, target, address] = texts.code(`transaction.CTALink.learnMore.${link}`).split(',');
  return (
    <MuiTooltip
      data-id="flyout"
      title={
        <div className={styles.text} data-qa="lblTipSelAcc">
          {text}
          {isShown === 'true' && (
            <a
              href={address}
              data-unique={t('data.collector.learnmore')}
              data-dccontent={t('data.collector.learnmore')}
              data-dctype="link"
              {...(target === '1' && { target: '_blank', rel: 'noopener noreferrer' })}
            >
              {words}
            </a>
          )}
        </div>
      }
    >
      <button
        type="button"
        className={styles.icon}
        id="accInfoIcon"
        data-qa="icoInfo"
        data-id="icoInfo"
        data-dctype="infoIcon"
        data-touch-area
      >
        <img src={Icon.Info} alt="tooltip" />
      </button>
    </MuiTooltip>
  );
}
