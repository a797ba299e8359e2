import styles from './InfoText.module.css';
import { InfoText } from './InfoText.tsx';

export interface LinkTextProps {
  /** A text whose part between "<0>" and "</0>" is the link. */
  text: string;
  onClick: () => void;
}

/** A paragraph with a link in it that the phone app follows. */
export function LinkText({ text, onClick }: LinkTextProps) {
  const [before = '', link = '', after = ''] = text.split(/<0>|<\/0>/);
  return (
    <InfoText>
      {before}
      <button type="button" className={styles.link} data-touch-area onClick={onClick}>
        {link}
      </button>
      {after}
    </InfoText>
  );
}
