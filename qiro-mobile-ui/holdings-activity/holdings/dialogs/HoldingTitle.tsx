import { type DateArray, utils } from '@zek/responsive-common-ui';
import type { Id } from '@zek/responsive-common-ui/resources';
import { t } from '#core/texts/index.ts';
import styles from './HoldingTitle.module.css';

interface HoldingTitleProps {
  date: DateArray | null;
  id: Id;
}

/** Says in the title of a dialog which award or lot of shares it is about. */
export function HoldingTitle({ date, id }: HoldingTitleProps) {
  return (
    <>
      <div>{`${t('holdings.awards.rsa.details.issue.date')} ${date ? utils.formatDateFromArray(date) : t('common.not.available.short')}`}</div>
      <div className={styles.identifier}>
        <span className={styles.label}>{t('holdings.awards.rsa.details.id')}: </span>
        {id}
      </div>
    </>
  );
}
