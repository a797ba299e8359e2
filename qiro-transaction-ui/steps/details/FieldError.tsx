import { Icon } from '@zek/responsive-common-ui/icon';
import styles from './FieldError.module.css';

/** What is wrong with the field above. */
export const FieldError = ({ id, text }: { id: string; text: string }) => (
  <div id={id} className={styles.box} role="alert">
    <img src={Icon.IconWarn} alt="" />
    <span>{text}</span>
  </div>
);
