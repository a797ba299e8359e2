/*
 * Collects an account type, the detail that type asks for and a signature, and keeps them as the
 * order's attestation. The choice decides which detail shows, what counts as complete and which of
 * the optional fields are filled when the participant agrees. Agreeing writes to the order first
 * and then closes the dialog with "agree"; the close mark and the Go Back button close it without
 * an answer and keep nothing. The paragraphs that are attested come from the service's properties
 * and are filled with the participant's data.
 */
import { utils } from '@zek/responsive-common-ui';
import { Icon } from '@zek/responsive-common-ui/icon';
import { escapeValues, SafeContent } from '@zek/responsive-common-ui/safe-content';
import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import { type ReactNode, useId, useState } from 'react';
import { OptionRadio } from '#core/controls/OptionRadio.tsx';
import { TextField } from '#core/controls/TextField.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { DIALOG_TEXT, DIALOG_TITLE } from '#core/dialogs/dialog.ts';
import { useCloseDialog } from '#core/dialogs/useCloseDialog.ts';
import { primaryAccount } from '#core/offer/deliveryMethods.ts';
import { useData } from '#core/offer/resources.ts';
import { keepOfOrder, useAppDispatch } from '#core/state.ts';
import { ATTEST_ACCOUNT_TYPES, type AttestAccount, purchaseDateFault } from '#core/worksheet/attestation.ts';
import { type TextKey, t } from '#core/worksheet/attestationTexts.ts';
import { DatePicker } from '#kit';
import styles from './AttestationForm.module.css';

/**
 * The order of these keys is the order of the radio buttons below. The record type demands a text
 * for each account type, so a new type does not compile without one.
 */
const ACCOUNTS: Record<AttestAccount, TextKey> = {
  KOL_FINANCIAL_SERVICE: 'transaction.swap.agreement.popup.kolFinancialService',
  FORM_PURCHASE_DATE: 'transaction.swap.agreement.popup.formPurchaseDate',
  OTHER_ACCOUNT: 'transaction.swap.agreement.popup.otherAccount',
};

/** Has the participant attest that the shares of a stock swap are theirs. It answers with "agree". */
export function AttestationForm({ shares }: { shares: number }) {
  const [account, setAccount] = useState<AttestAccount>();
  // Starts at today, which the six-month rule refuses, so choosing the purchase date is not
  // enough: an earlier day has to be picked before the form can be agreed to.
  const [purchased, setPurchased] = useState<Date | null>(() => new Date());
  const [institution, setInstitution] = useState('');
  const [signature, setSignature] = useState('');
  // Keeps the signature from being marked while it is still untouched or being typed for the first
  // time.
  const [hasLeftSignature, setHasLeftSignature] = useState(false);
  const dispatch = useAppDispatch();
  const close = useCloseDialog();
  const accountsId = useId();

  // A cleared date has no fault to show, yet it is not complete either: the check below asks for a
  // date as well as for the absence of a fault.
  const dateFault = purchased ? purchaseDateFault(purchased) : null;
  // Tells for each account type whether its own detail suffices. Only the entry of the chosen type
  // is read, so a faulty date does not hinder someone who has moved on to another type.
  const isComplete = {
    KOL_FINANCIAL_SERVICE: true,
    FORM_PURCHASE_DATE: purchased !== null && dateFault === null,
    OTHER_ACCOUNT: institution.trim() !== '',
  };
  // The pattern needs at least one character, so a field that is left empty is marked too.
  const isSignatureOdd = hasLeftSignature && !/^[a-z\d]+$/i.test(signature);
  const canAgree = signature.trim() !== '' && account !== undefined && isComplete[account];

  const agree = () => {
    // Besides guarding the call, this narrows the account to a chosen one, which the lookup of its
    // type below relies on.
    if (!canAgree) return;
    dispatch(
      keepOfOrder({
        attestInfo: {
          attestedTotalShares: shares,
          attestedBy: signature,
          attestAccountType: ATTEST_ACCOUNT_TYPES[account],
          // The day that was picked, wherever the participant is.
          certificatePurchaseDate: account === 'FORM_PURCHASE_DATE' ? utils.getUTCDate(purchased) : null,
          ...(account === 'OTHER_ACCOUNT' && { otherAccount: institution.trim() }),
        },
      }),
    );
    // Comes after the attestation is kept, so that whoever waits for this answer finds it in the
    // order already.
    close('agree');
  };

  // Inputs for the chosen account type. Their values live in the form's state and not in the
  // inputs, so an institution that was typed is still there after a look at another type.
  const details: Record<AttestAccount, ReactNode> = {
    KOL_FINANCIAL_SERVICE: null,
    FORM_PURCHASE_DATE: (
      <>
        <DatePicker
          label={t('transaction.swap.agreement.popup.purchasedDate')}
          date={purchased}
          disableFuture
          onChange={(date) => setPurchased(date)}
        />
        {dateFault && (
          <div className={styles.fault} role="alert">
            <img src={Icon.IconWarn} alt="" /> {t(dateFault)}
          </div>
        )}
      </>
    ),
    OTHER_ACCOUNT: (
      <TextField
        id="wireFormAccount"
        className="tw-swap-details agreement-input-field"
        aria-label={t('transaction.swap.agreement.popup.otherAccount')}
        placeholder={t('transaction.swap.agreement.popup.otherAccount.inputPlaceholder')}
        value={institution}
        onChange={setInstitution}
      />
    ),
  };

  return (
    <div className={styles.form}>
      <button type="button" className={styles.close} data-touch-area onClick={() => close()}>
        <img src={Icon.CloseMark} alt="icon close" />
      </button>
      <div id={DIALOG_TITLE} className={styles.title}>
        {t('transaction.covercost.swapshare.agreement.title')}
      </div>
      <div className={styles.body}>
        <p id={DIALOG_TEXT}>{t('transaction.covercost.swapshare.agreement.content')}</p>
        <p>{t('transaction.covercost.swapshare.agreement.requiretext')}</p>
        <Terms shares={shares} />
        <p id={accountsId}>{t('transaction.covercost.swapshare.agreement.shares.maintain')}</p>
        <div role="radiogroup" aria-labelledby={accountsId}>
          {(Object.keys(ACCOUNTS) as AttestAccount[]).map((option) => (
            <OptionRadio
              key={option}
              group="wireInputGroup"
              value={option}
              name={t(ACCOUNTS[option])}
              selectedValue={account ?? ''}
              onChoose={() => setAccount(option)}
            >
              {account === option && details[option]}
            </OptionRadio>
          ))}
        </div>
        <label htmlFor="wireFormSignature" className={styles.signature}>
          {t('transaction.covercost.swapshare.agreement.signature')}:
        </label>
        <TextField
          id="wireFormSignature"
          takes="AlphaNumeric"
          placeholder={t('transaction.swap.agreement.popup.signature.inputPlaceholder')}
          value={signature}
          onChange={setSignature}
          onBlur={() => setHasLeftSignature(true)}
          hasError={isSignatureOdd}
          title={isSignatureOdd ? t('common.invalid.input') : undefined}
        />
      </div>
      <div className={styles.footer}>
        <WizardButton onClick={() => close()}>{t('button.goback')}</WizardButton>
        <WizardButton primary disabled={!canAgree} onClick={agree}>
          {t('button.agree')}
        </WizardButton>
      </div>
    </div>
  );
}

/** Who attests what, in the company's own paragraphs. */
function Terms({ shares }: { shares: number }) {
  const participant = useData('PARTICIPANT_SUMMARY');
  const company = useData('USER_PREFERENCE')?.companyName ?? '';
  const properties = useData('PROPERTIES');
  const name = participant?.fullName ?? '';
  const accountNumber = primaryAccount(participant?.accounts ?? []);
  // The keys are the numbers of the placeholders in the paragraphs. The values are escaped because
  // the filled paragraphs are rendered as markup, where a name with "<" or "&" would otherwise be
  // read as part of it.
  const values = escapeValues({
    0: name,
    1: accountNumber,
    2: company,
    3: shares,
    4: t('common.certificate'),
    5: t('common.shares'),
  });
  // The list names the paragraphs and their order: "a, b" yields the texts under "attest.a" and
  // "attest.b", with the blanks around an id dropped. An id without a text gives an empty
  // paragraph, and without a list there are no paragraphs at all.
  const paragraphs = properties['attest.list']
    ?.split(',')
    .map((id) => properties[`attest.${id.trim()}`] ?? '');
  return (
    <>
      <p>
        {t('transaction.covercost.swapshare.agreement.option.name')} {name}
        <br />
        {t('transaction.covercost.swapshare.agreement.account.number')} {accountNumber}
      </p>
      {paragraphs?.map((paragraph, index) => (
        <SafeContent key={index} as="p" markup={fillPlaceholders(paragraph, values)} />
      ))}
    </>
  );
}
