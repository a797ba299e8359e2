/*
 * Lists the lots concerned in a scrolling table and closes the dialog with the participant's
 * answer. Only the rows near the visible part are drawn, with empty rows standing in for the rest,
 * so a long list stays quick. The columns are described once and used for both the head and the
 * cells.
 */
import { DefaultCell } from '@zek/gc-grid';
import { readText } from '@zek/responsive-common-ui/resources';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { DIALOG_TEXT, DIALOG_TITLE } from '#core/dialogs/dialog.ts';
import { useCloseDialog } from '#core/dialogs/useCloseDialog.ts';
import type { JudgedLot } from '#core/selection/lotRules.ts';
import { t } from '#core/texts/index.ts';
import { useRowsInView } from '../selection-grid/useRowsInView.ts';
import styles from './ThirdPartyTransfer.module.css';

/**
 * Spacer rows are sized from this number, so it has to match the height at which rows are really
 * drawn, or the scroll position drifts. At 54 in a height of 225, about four rows fit.
 */
const ROW_HEIGHT = 54;
const TABLE_HEIGHT = 225;

const COLUMNS = [
  {
    title: 'detailView2.detailsGrid.column.benefit_plan',
    value: ({ productId }: JudgedLot) => productId,
    align: 'left',
  },
  {
    title: 'detailView2.detailsGrid.column.date.short',
    // The parts are held year first: 2024, 3, 15 is written 3/15/2024, without padding. A lot
    // without a date gets an empty cell.
    value: ({ date }: JudgedLot) => (date ? `${date[1]}/${date[2]}/${date[0]}` : ''),
    align: 'left',
  },
  {
    title: 'detailView2.detailsGrid.column.number_shares.short',
    value: ({ written }: JudgedLot) => written,
    align: 'right',
  },
] as const;

/** Asks for consent where the proceeds of some lots go to somebody else than was chosen. */
export function ThirdPartyTransfer({ lots }: { lots: readonly JudgedLot[] }) {
  const close = useCloseDialog();
  // Rows from up to but not including to are drawn. With 100 lots, from 10 and to 20, the spacers
  // take 540 above and 4320 below, which with ten real rows gives the full 5400.
  const { from, to, onScroll } = useRowsInView(lots.length, TABLE_HEIGHT, ROW_HEIGHT);
  // The first name that is not blank after trimming speaks for all the lots. If none has one, the
  // result is undefined and the disclaimer uses a general text.
  const trustee = lots.map(({ row }) => readText(row.trusteeName).trim()).find(Boolean);

  // The words passed to close are the answer that confirmNotices receives, and it goes on only
  // with 'submit'.
  return (
    <>
      <div id={DIALOG_TITLE} className={styles.title}>
        {t('thirdPartyTransfer.title')}
      </div>
      <p id={DIALOG_TEXT}>
        {t('thirdPartyTransfer.content', { 0: t('transaction.deliverymethod.deposit') })}
      </p>
      <div className={styles.table} onScroll={onScroll}>
        <table>
          <thead>
            <tr>
              {COLUMNS.map(({ title, align }) => (
                <th key={title} data-align={align}>
                  {t(title)}
                </th>
              ))}
            </tr>
          </thead>
          <tbody>
            {from > 0 && <tr style={{ height: from * ROW_HEIGHT }} />}
            {lots.slice(from, to).map((lot) => (
              <tr key={lot.id}>
                {COLUMNS.map(({ title, value, align }) => (
                  <td key={title}>
                    <DefaultCell align={align}>{value(lot)}</DefaultCell>
                  </td>
                ))}
              </tr>
            ))}
            {to < lots.length && <tr style={{ height: (lots.length - to) * ROW_HEIGHT }} />}
          </tbody>
        </table>
      </div>
      <p>
        {t('thirdPartyTransfer.disclaimer', { 0: trustee ?? t('sofcode.26899') })}
        <br />
        {t('thirdPartyTransfer.cancel')}
      </p>
      <div className={styles.buttons}>
        <WizardButton onClick={() => close('cancel')}>{t('button.cancel')}</WizardButton>
        <WizardButton primary onClick={() => close('submit')}>
          {t('button.agree.simple')}
        </WizardButton>
      </div>
    </>
  );
}
