import { IconButton, type IconButtonProps } from '@zek/responsive-common-ui';
import { Picture } from '#core/icons/Picture.ts';
import styles from './ViewButton.module.css';

/** Opens records that belong to an election. */
export function ViewButton({ children, ...rest }: Omit<IconButtonProps, 'iconSrc' | 'className'>) {
  return (
    <IconButton {...rest} className={styles.view}>
      <img src={Picture.Eye} alt="view icon" aria-hidden />
      {children}
    </IconButton>
  );
}
