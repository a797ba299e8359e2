import { Icon } from '@zek/responsive-common-ui/icon';
import { t } from '#core/texts/index.ts';
import { Tooltip } from '#kit';
import styles from './HelpTip.module.css';

export interface HelpTipProps {
  text: string;
  /** Names the link below the text. */
  link: string;
}

/** An information mark that opens a help text. */
export function HelpTip({ text, link }: HelpTipProps) {
  const [words, isShown, target, address] = t.code(`transaction.CTALink.learnMore.${link}`).split(',');
  return (
    <Tooltip
      width={240}
      data-id="flyout"
      content={
        <div className={styles.text} data-qa="lblTipSelAcc">
          {text}
          {isShown === 'true' && (
            <a
              href={address}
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
        data-qa="icoInfo"
        data-id="icoInfo"
        data-dctype="infoIcon"
        data-touch-area
      >
        <img src={Icon.Info} alt="tooltip" />
      </button>
    </Tooltip>
  );
}
