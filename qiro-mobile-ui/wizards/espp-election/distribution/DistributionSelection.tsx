/*
 * Shows two nested choices: first whether shares are kept or sold, then the method within that
 * type. What is chosen lives in the election and is changed through answer; the one local state
 * says whether the sale agreement is open. Keeping shares is answered at once, whereas a new
 * choice of a sale is answered only after the agreement is accepted. Any change of type clears the
 * method, account and form that belonged to the former one.
 */
import { RadioGroup, Tooltip } from '@zek/responsive-common-ui';
import { Icon } from '@zek/responsive-common-ui/icon';
import { useState } from 'react';
import { DISTRIBUTION_METHOD, DISTRIBUTION_TYPE } from '#core/wizards/distribution.ts';
import { WizardSpacer } from '../../frame/WizardSpacer.tsx';
import text from '../../frame/wizardText.module.css';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import type { DistributionType } from '../election.ts';
import styles from './DistributionSelection.module.css';
import { methodsFor, nameOf } from './distributionMethods.ts';
import { MethodContent, type MethodContentProps } from './MethodContent.tsx';
import { ShareOrderAgreementModal } from './ShareOrderAgreementModal.tsx';

const { RETAIN_SHARES, SELL_SHARES } = DISTRIBUTION_TYPE;

/**
 * Spread this before a new distributionType, as the later member wins. In the other order the null
 * here would wipe out the type.
 */
const NOTHING_CHOSEN = {
  distributionType: null,
  distributionMethod: null,
  accountNumber: null,
  wireFormData: null,
} as const;

/**
 * The caller leaves out the method, because each entry of the list below supplies its own.
 */
export type DistributionSelectionProps = Omit<MethodContentProps, 'method'>;

/** Whether the shares are kept or sold, with the ways that lead from there. */
export function DistributionSelection(props: DistributionSelectionProps) {
  const { election, distributionMethods, answer } = useEspp();
  const [isAgreementShown, showAgreement] = useState(false);
  // Listing QUICK_SALE is enough to offer a sale, even without methods for its cash. Keeping
  // shares is offered only if methodsFor finds at least one method.
  const canSell = distributionMethods.some(
    ({ distributionMethod }) => distributionMethod === DISTRIBUTION_METHOD.QUICK_SALE,
  );
  const question = t('wizard.espp.distribution.section.info');

  function chooseType(distributionType: DistributionType) {
    const isNew = distributionType !== election.distributionType;
    // Nothing is answered yet for a new sale, so the former type and method are still there if the
    // agreement is left. A tap on the type already chosen drops only the wire form and keeps the
    // method and account.
    if (isNew && distributionType === SELL_SHARES) showAgreement(true);
    else answer(isNew ? { ...NOTHING_CHOSEN, distributionType } : { wireFormData: null });
  }

  function leaveAgreement() {
    // With TRANSFER chosen and offered, leaving clears the whole choice. With CERTIFICATE, which
    // methodsFor never lists for kept shares, the election stays untouched.
    const { distributionType: type, distributionMethod: method } = election;
    // What is on file may not be offered, such as a certificate. It must not be lost by a look at a sale.
    if (method === null || methodsFor(type, distributionMethods).includes(method)) answer(NOTHING_CHOSEN);
    // The selection falls back to election.distributionType once this is false, so the sale no
    // longer looks chosen.
    showAgreement(false);
  }

  // Serves both types: the entries are ways to keep the shares for one, and ways to receive the
  // cash for the other.
  const methodList = (type: DistributionType) => (
    <RadioGroup
      aria-label={t(`wizard.espp.distribution.type.${type}`)}
      data={methodsFor(type, distributionMethods).map((id) => ({
        id,
        displayName: nameOf(id),
        content: <MethodContent method={id} {...props} />,
      }))}
      selectedId={election.distributionMethod}
      // The form of another method is of no use.
      handleSelect={(distributionMethod) => answer({ distributionMethod, wireFormData: null })}
      showContentOnClick
    />
  );
  // Both entries are built on each render, but the group below takes in only those that the plan
  // makes possible.
  const retain = {
    id: RETAIN_SHARES,
    displayName: t('wizard.espp.distribution.type.RETAINSHARES'),
    content: methodList(RETAIN_SHARES),
  };
  const sell = {
    id: SELL_SHARES,
    displayName: t('wizard.espp.distribution.type.SELLSHARES'),
    content: (
      <>
        <SaleExplanation />
        {methodList(SELL_SHARES)}
      </>
    ),
  };

  return (
    <>
      <WizardSpacer style={{ margin: '0 0 24px' }} />
      <p className={text.info}>{question}</p>
      <RadioGroup
        aria-label={question}
        data={[
          ...(methodsFor(RETAIN_SHARES, distributionMethods).length > 0 ? [retain] : []),
          ...(canSell ? [sell] : []),
        ]}
        selectedId={isAgreementShown ? SELL_SHARES : election.distributionType}
        handleSelect={chooseType}
        showContentOnClick
      />
      <ShareOrderAgreementModal
        showModal={isAgreementShown}
        // Whoever leaves the agreement by the phone's own way back has not accepted it.
        handleOnAccept={() => {
          // The method is cleared along with the rest, since a way to keep shares need not be a
          // way to pay out cash. The participant picks again from the sale's own list.
          answer({ ...NOTHING_CHOSEN, distributionType: SELL_SHARES });
          showAgreement(false);
        }}
        handleOnCancel={leaveAgreement}
      />
    </>
  );
}

const SaleExplanation = () => (
  <>
    <div className={styles.title}>
      {t('wizard.espp.distribution.zeduzedir.title')}
      <Tooltip
        width={248}
        arrowPosition="center"
        disablePortal
        content={
          <>
            <p className={styles.paragraph}>{t('wizard.espp.distribution.zeduzedir.tooltip.part1')}</p>
            <p className={styles.paragraph}>{t('wizard.espp.distribution.zeduzedir.tooltip.part2')}</p>
          </>
        }
      >
        {/* A tap on anything but a button would choose the entry around it. */}
        <button type="button" className={styles.symbol} data-touch-area>
          <img src={Icon.Info} alt="info" />
        </button>
      </Tooltip>
    </div>
    <p className={text.info}>{t('wizard.espp.distribution.zeduzedir.desc')}</p>
  </>
);
