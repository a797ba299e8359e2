/*
 * Shows a warning under the id that a field can name in aria-describedby, and hands the same text
 * to useFault.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { useFault } from '@zek/responsive-common-ui/status';
import styles from './FieldError.module.css';

/** What is wrong with the field above. */
export function FieldError({ id, text }: { id: string; text: string }) {
  useFault(text);
  return (
    <div id={id} className={styles.box}>
      <img src={Icon.IconWarn} alt="" />
      <span>{text}</span>
    </div>
  );
}
