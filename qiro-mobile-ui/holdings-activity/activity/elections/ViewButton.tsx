import { IconButton, type IconButtonProps } from '@zek/responsive-common-ui';
import { Picture } from '#core/icons/Picture.ts';
import styles from './ViewButton.module.css';

/** Opens records that belong to an election. */
export const ViewButton = (props: Omit<IconButtonProps, 'iconSrc' | 'className'>) => (
  <IconButton {...props} className={styles.view} iconSrc={Picture.Eye} />
);
