/*
 * Draws the records of one election as a stack of field grids inside the shared details panel, or
 * an error screen in their place. The caller does the fetching and passes in records, loading and
 * failure; a failure wins over loading. The status decides twice: which fields remain, through
 * `fieldsUnder`, and whether the button for changes appears.
 */
import { Button } from '@zek/responsive-common-ui';
import { FieldGrid } from '@zek/responsive-common-ui/records';
import type { ReactNode } from 'react';
import type { ActivityStatus } from '#core/activity/activityStatus.ts';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { InfoMessage } from '#core/lists/InfoMessage.tsx';
import type { ActivityField } from '#core/records/field.ts';
import { useFieldContext } from '#core/records/useFieldContext.ts';
import { type TextKey, t } from '#core/texts/index.ts';
import { reportButtonClick } from '../activityAnalytics.ts';
import { DetailsPanel } from '../details/DetailsPanel.tsx';
import { fieldsUnder } from '../details/fieldsUnder.ts';
import styles from './ElectionPanel.module.css';

/**
 * Its keys are also the allowed values of `type`, so a new kind of election needs its label here
 * before a caller can name it.
 */
const modifyLabels = {
  esppElections: 'activity.espp.elections.view.details.modify.elections',
  taxPaymentElections: 'activity.tax.payment.elections.view.details.modify.elections',
} as const satisfies Record<string, TextKey>;

interface ElectionPanelProps<Row extends object> {
  type: keyof typeof modifyLabels;
  status: ActivityStatus;
  fields: readonly ActivityField<Row>[];
  records: readonly Row[];
  isLoading: boolean;
  hasFailed: boolean;
  handleRefresh: () => void;
  /** Opens the wizard in which an open election can be changed. */
  handleModify: () => unknown;
  /** Stands below the records. */
  children?: ReactNode;
}

/** The details of an election, of which there may be several records. */
export function ElectionPanel<Row extends object>({
  type,
  status,
  fields,
  records,
  isLoading,
  hasFailed,
  handleRefresh,
  handleModify,
  children,
}: ElectionPanelProps<Row>) {
  // Has to stay above the early return for failures, since React needs the same hooks in the same
  // order on each render.
  const context = useFieldContext();

  // The wizard is asked for first and the click reported after it, under the same text key that
  // labels the button.
  function modify() {
    handleModify();
    reportButtonClick(type, modifyLabels[type]);
  }

  if (hasFailed) return <ErrorSplashScreen handleOnRefresh={handleRefresh} />;
  return (
    <DetailsPanel
      isLoading={isLoading}
      skeletonFields={10}
      backToTop
      buttons={status === 'OPEN' && <Button label={t(modifyLabels[type])} onClick={modify} />}
    >
      <div className={styles.records}>
        {records.map((record, index) => (
          <FieldGrid key={index} fields={fieldsUnder(status, fields)} record={record} context={context} />
        ))}
      </div>
      {records.length === 0 && <InfoMessage label={t('common.empty')} />}
      {children}
    </DetailsPanel>
  );
}
