import { takeLostFocus } from '@zek/responsive-common-ui/lost-focus';
import styles from './PageHeader.module.css';
import { backPicture } from './pictures.ts';

interface PageHeaderProps {
  title: string;
  /** What screen readers say in place of the title. */
  heardTitle?: string;
  /** What the arrow does, for screen readers. */
  label: string;
  buttonTestId: string;
  testId?: string;
  onClick: () => void;
}

/** The name of a step, beside the arrow that leaves it. */
export function PageHeader({ title, heardTitle, label, buttonTestId, testId, onClick }: PageHeaderProps) {
  return (
    <header className={styles.header} data-testid={testId}>
      <button type="button" aria-label={label} data-touch-area data-testid={buttonTestId} onClick={onClick}>
        <img src={backPicture} alt="" />
      </button>
      <h1 tabIndex={-1} ref={takeLostFocus} aria-label={heardTitle}>
        {title}
      </h1>
    </header>
  );
}
