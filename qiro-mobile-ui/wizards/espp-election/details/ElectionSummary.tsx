/*
 * Sums up an election in a sentence about the contribution and, on request, a list of its
 * distribution. Two records meet here: onFile gives the type, the flags and the distribution,
 * while election gives the value and the carry-forward note as they are answered now. The
 * distribution list gets its texts from getDistributionMethodNames, which returns them in a fixed
 * order.
 */
import type { Field } from '@zek/responsive-common-ui/records';
import { DetailsList } from '../../frame/DetailsList.tsx';
import { WizardSpacer } from '../../frame/WizardSpacer.tsx';
import { t } from '../../texts/index.ts';
import { INPUT_BY_ELECTION_TYPE, isTyped } from '../contribution/electionTypes.ts';
import { getDistributionMethodNames } from '../distribution/distributionMethods.ts';
import { useEspp } from '../EsppContext.ts';
import type { ElectionDetails } from '../esppRecords.ts';
import styles from './ElectionDetailsPanel.module.css';

/**
 * The result is a triple in the order shares, cash, forms, and the fields below pick from it by
 * position.
 */
const namesOf = ({ distributionMethod, cashDistributionMethod }: ElectionDetails) =>
  getDistributionMethodNames(distributionMethod, cashDistributionMethod);

/**
 * Each field works out the triple anew and takes one place. A QUICK_SALE paid by US_WIRE shows the
 * sale under shares, N/A under cash and the wire under forms, because a wire needs a form.
 */
const distributionFields: readonly Field<ElectionDetails>[] = [
  {
    id: 'shares',
    label: 'wizard.espp.header.tooltip.details.info.subtitle.distribution.shares',
    value: (onFile) => namesOf(onFile)[0],
  },
  {
    id: 'cash',
    label: 'wizard.espp.header.tooltip.details.info.subtitle.distribution.cash',
    value: (onFile) => namesOf(onFile)[1],
  },
  {
    id: 'forms',
    label: 'wizard.espp.header.tooltip.details.info.subtitle.distribution.forms',
    value: (onFile) => namesOf(onFile)[2],
  },
];

/** The election on file in a few words, with the value that is typed instead by now. */
export function ElectionSummary({ showsDistribution }: { showsDistribution: boolean }) {
  const { onFile, election } = useEspp();
  const { electionType, enrollCarryForward, contributionEnrollmentOpen, displayNumChangesLeft } = onFile;
  // Without a typed election type there is no input to look up, so the whole summary is dropped,
  // its distribution part included.
  if (!isTyped(electionType)) return null;

  const { input, symbol } = INPUT_BY_ELECTION_TYPE[electionType];
  // The type on file picks both the field to read and the symbol, but the value comes from the
  // current answers, so the sentence follows what is typed. A missing value becomes an empty text.
  const contribution = { perPaycheckValue: election[input] ?? '', paycheckSymbol: symbol };
  return (
    <>
      <WizardSpacer />
      <h3 className={styles.title}>
        {t('wizard.espp.header.tooltip.details.info.title.stock.purchase.election.summary')}
      </h3>
      {showsDistribution && (
        <h4 className={styles.subtitle}>
          {t('wizard.espp.header.tooltip.details.info.subtitle.contribution')}
        </h4>
      )}
      <p className={styles.text}>
        {enrollCarryForward
          ? t(
              'wizard.espp.header.tooltip.details.info.text.stock.purchase.election.summary.carry.forward',
              contribution,
            )
          : t('wizard.espp.header.tooltip.details.info.text.stock.purchase.election.summary', contribution)}
        {!enrollCarryForward && !contributionEnrollmentOpen && '. '}
        {!contributionEnrollmentOpen && displayNumChangesLeft && (
          <span className={styles.sentence}>
            {t('wizard.espp.header.tooltip.details.info.text.stock.purchase.election.changes.remaining', {
              remainingChanges: onFile.numChangesLeft,
            })}
          </span>
        )}
      </p>
      {showsDistribution && (
        <>
          <WizardSpacer spacerType="small" />
          <h4 className={styles.subtitle}>
            {t('wizard.espp.header.tooltip.details.info.subtitle.distribution')}
          </h4>
          <DetailsList fields={distributionFields} record={onFile} context={{ t }} />
          {election.carryForward && (
            <p className={styles.text}>
              {t('wizard.data.grid.custom.grid.label.distribution.future.purchases')}
            </p>
          )}
        </>
      )}
    </>
  );
}
