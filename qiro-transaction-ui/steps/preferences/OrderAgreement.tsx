/*
 * Shows the terms of an order as the content of a dialog and closes it with the participant's
 * answer. The affirmation comes first, then the markup that agreementsFor picks by product,
 * company texts and preferences. Neither button touches the order: each carries its analytics
 * milestone and passes a word to close, and what follows is up to whoever opened the dialog.
 */
import { SafeContent } from '@zek/responsive-common-ui/safe-content';
import { ScrollArea } from '@zek/responsive-common-ui/scroll-area';
import { Heading } from '#core/controls/Heading.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { DIALOG_TEXT, DIALOG_TITLE } from '#core/dialogs/dialog.ts';
import { useCloseDialog } from '#core/dialogs/useCloseDialog.ts';
import { agreementsFor } from '#core/offer/agreements.ts';
import type { Preferences } from '#core/offer/preferences.ts';
import { formAnalytics } from '#core/phone/analytics.ts';
import { t } from '#core/texts/index.ts';
import styles from './OrderAgreement.module.css';

/**
 * Nothing is loaded in here, so the preferences must have arrived before the dialog is opened.
 */
export interface OrderAgreementProps {
  /**
   * Helps to pick the agreements, along with the two fields below.
   */
  product: string;
  /** The company's own texts, by key. */
  properties: Readonly<Record<string, string>>;
  preferences: Preferences;
}

/** The terms of an order. It answers "submit" where the participant agrees, "cancel" where not. */
export function OrderAgreement({ product, properties, preferences }: OrderAgreementProps) {
  // The heading carries the shared title id, which also names the scroll area: without it, that
  // area has no label.
  const close = useCloseDialog();
  return (
    <div className={styles.agreement}>
      <Heading priority={1} id={DIALOG_TITLE} className={styles.title}>
        {t('orderentry.popup.title')}
      </Heading>
      <ScrollArea aria-labelledby={DIALOG_TITLE} className={styles.terms}>
        <p id={DIALOG_TEXT}>{t('orderentry.affirm.msg')}</p>
        {agreementsFor(product, properties, preferences).map(({ id, markup }) => (
          <SafeContent key={id} as="p" markup={markup} />
        ))}
      </ScrollArea>
      <div className={styles.buttons}>
        <WizardButton
          {...formAnalytics({ milestone: t('adobe:analytics.orderAgreement.disagree') })}
          onClick={() => close('cancel')}
        >
          {t('orderentry.button.notagree')}
        </WizardButton>
        <WizardButton
          primary
          {...formAnalytics({ milestone: t('adobe:analytics.orderAgreement.agree') })}
          onClick={() => close('submit')}
        >
          {t('button.agree')}
        </WizardButton>
      </div>
    </div>
  );
}
