/*
 * Lists the ways of delivery for shares, or for cash where no shares are offered, and unfolds
 * details under the chosen one. A share method that needs a cash method unfolds a second list
 * inside the first. Both lists are drawn by Options and write to the shared election through
 * answerShares or answerCash, and both end in Description, which names the account or opens the
 * list of accounts.
 */
import { RadioGroup, Selector } from '@zek/responsive-common-ui';
import { SkeletonRows } from '../../frame/SkeletonRows.tsx';
import text from '../../frame/wizardText.module.css';
import { t } from '../../texts/index.ts';
import { answerCash, answerShares, defaultOf } from '../election.ts';
import { cashTitle, shareTitle, withDefaultMark } from '../methods.ts';
import { useTaxElection } from '../TaxContext.ts';
import type { DeliveryOption } from '../taxRecords.ts';
import styles from './DeliveryMethodOptions.module.css';

export interface DeliveryMethodOptionsProps {
  /** Opens the list of accounts. */
  onOpenAccounts: () => void;
}

/** The ways of the shares, or of the cash where there are no shares to deliver. */
export function DeliveryMethodOptions({ onOpenAccounts }: DeliveryMethodOptionsProps) {
  const { offered, election, answer } = useTaxElection();
  // With no shares on offer the cash list is the whole question; otherwise it appears only below a
  // share method with needsCashMethod.
  if (offered.shares.length === 0) return <CashOptions onOpenAccounts={onOpenAccounts} />;
  return (
    <Options
      options={offered.shares}
      selected={election.shareDeliveryMethod}
      titleOf={shareTitle}
      onSelect={(method) => answer(answerShares(method))}
      contentOf={({ method, needsCashMethod }) => {
        // A method without a text of its own gives an empty description here, not its code.
        const description = t.code(`wizard.tax.step2.share.method.desc.${method}`, '');
        if (!needsCashMethod) return <Description text={description} onOpenAccounts={onOpenAccounts} />;
        return (
          <>
            <p className={text.body}>{description}</p>
            {offered.isSaleLoading ? (
              <CashPlaceholder />
            ) : (
              <>
                <p className={styles.question}>
                  {t.code(`wizard.tax.step2.share.method.desc.${method}.select`, '')}
                </p>
                <CashOptions onOpenAccounts={onOpenAccounts} />
              </>
            )}
          </>
        );
      }}
    />
  );
}

/**
 * Stands alone or nested without knowing which. This works because useOfferedDelivery picks the
 * list behind cash: the general cash options when there are no shares, those for the sale when the
 * chosen share method needs a cash method, and an empty list otherwise.
 */
function CashOptions({ onOpenAccounts }: DeliveryMethodOptionsProps) {
  const { offered, election, answer } = useTaxElection();
  return (
    <Options
      options={offered.cash}
      selected={election.cashDeliveryMethod}
      titleOf={cashTitle}
      onSelect={(method) => answer(answerCash(method))}
      contentOf={({ method }) => (
        <Description
          text={t.code(`wizard.tax.step2.cash.method.desc.${method}`, '')}
          onOpenAccounts={onOpenAccounts}
        />
      )}
    />
  );
}

interface OptionsProps {
  options: readonly DeliveryOption[];
  /**
   * Null while nothing is chosen; then no option matches and none shows content.
   */
  selected: string | null;
  titleOf: (method: string) => string;
  onSelect: (method: string) => void;
  /**
   * Called for the selected option only. The others get false as content, so a nested cash list is
   * never built under a share method that is not chosen.
   */
  contentOf: (option: DeliveryOption) => React.ReactNode;
}

const Options = ({ options, selected, titleOf, onSelect, contentOf }: OptionsProps) => (
  <RadioGroup
    aria-label={t('wizard.tax.step2.title.choose.share.delivery.method')}
    iconVariant="small"
    showContentOnClick
    selectedId={selected}
    handleSelect={(method) => {
      // Choosing the same method again is ignored, so that the answers are not rebuilt for
      // nothing.
      if (method !== selected) onSelect(method);
    }}
    data={options.map((option) => ({
      id: option.method,
      displayName: withDefaultMark(titleOf(option.method), option.method === defaultOf(options)),
      disabled: option.isDisabled,
      content: option.method === selected && contentOf(option),
    }))}
  />
);

/** What the chosen way means, whether a form is filled in here, and the account. */
function Description({ text: description, onOpenAccounts }: DeliveryMethodOptionsProps & { text: string }) {
  // An empty description takes its non-breaking space with it, so the paragraph starts straight
  // with the sentence on the form.
  const { form, election } = useTaxElection();
  // No accounts show nothing, one shows as plain text because there is nothing to choose, and two
  // or more show a selector that leads to the list.
  const { accountNumber, availableAccounts } = election;
  return (
    <>
      <p className={text.body}>
        {description && `${description}\u00a0`}
        {form ? t('wizard.tax.step2.desc.form_on_mobile') : t('wizard.tax.step2.desc.form_on_website')}
      </p>
      {availableAccounts.length === 1 && <p className={styles.account}>{accountNumber}</p>}
      {availableAccounts.length > 1 && (
        <div className={styles.accounts}>
          <p className={text.label}>{t('wizard.tax.step2.proceeds.method.modal.title.deposit.to.share')}</p>
          <Selector selected={accountNumber ?? ''} handleSelect={onOpenAccounts} />
        </div>
      )}
    </>
  );
}

/**
 * Imitates lines of text while the sale's cash options load. The maximum width keeps rows such as
 * the one of 265 inside a narrower page, and the index can serve as key because the rows never
 * change order.
 */
const CashPlaceholder = () => (
  <div className={styles.placeholder}>
    {[250, 260, 265, 100, 230, 250, 240, 220, 225].map((width, index) => (
      <SkeletonRows key={index} count={1} style={{ width, maxWidth: '100%', height: 22 }} />
    ))}
  </div>
);
