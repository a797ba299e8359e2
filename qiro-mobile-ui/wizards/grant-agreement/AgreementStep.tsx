/*
 * Shows the details of a grant and its agreement, and keeps the accept button disabled until
 * `canAccept` agrees to the terms, the reading and the typed name together. Three records are
 * joined first: a skeleton without a footer stands in while they load, and an error screen
 * replaces the page when they fail or a page of the text is missing. What happens to the text goes
 * to `reading`, and typing and decisions go to the caller.
 */
import { Button, TextInput } from '@zek/responsive-common-ui';
import { joinRecords, type Row } from '@zek/responsive-common-ui/resources';
import { SafeContent, type SafeContentProps } from '@zek/responsive-common-ui/safe-content';
import { withServerTexts } from '@zek/responsive-common-ui/text';
import { ButtonRow } from '#core/buttons/ButtonRow.tsx';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { line } from '#line';
import { DetailsList } from '../frame/DetailsList.tsx';
import { DetailsSkeleton } from '../frame/DetailsSkeleton.tsx';
import { useMarkedWrong } from '../frame/useMarkedWrong.ts';
import { WizardPage } from '../frame/WizardPage.tsx';
import { WizardSpacer } from '../frame/WizardSpacer.tsx';
import { WizardStepHeader } from '../frame/WizardStepHeader.tsx';
import { t } from '../texts/index.ts';
import styles from './AgreementStep.module.css';
import { type Agreement, signs } from './grantAgreement.ts';
import { grantFields } from './grantFields.tsx';
import type { GrantRecords } from './grantResources.ts';
import { keepPictureSize } from './keepPictureSize.ts';
import { openAgreementFile } from './openAgreementFile.ts';
import { canAccept } from './steps.ts';
import type { Reading } from './useReading.ts';

/**
 * The caller owns the typed name and the state of reading, so both can outlast this screen while a
 * decision is being confirmed.
 */
export interface AgreementStepProps {
  records: GrantRecords;
  reading: Reading;
  /** The name that was typed to sign it. */
  inputValue: string;
  handleOnChange: (name: string) => void;
  handleOnAcceptAgreement: () => void;
  handleOnDeclineAgreement: () => void;
}

/** The agreement to read, and to sign where the plan asks for it. */
export function AgreementStep({
  records: { serverTexts, agreement, summary },
  reading,
  handleOnAcceptAgreement,
  handleOnDeclineAgreement,
  ...signature
}: AgreementStepProps) {
  const { isLoading, hasFailed, reload } = joinRecords(serverTexts, agreement, summary);
  // A button code of 1 looks up "newogc.buttonlabel1". Where the plan has no text for it, the key
  // itself becomes the label, so the button can still be found.
  const texts = withServerTexts(t, serverTexts.data);

  // A picture can fail although all three records have arrived, so the joined state alone is not
  // enough here.
  if (hasFailed || reading.isPageMissing) {
    // `isPageMissing` comes from `reading`, which has to hear of the new attempt too: reloading
    // the records alone does not tell it.
    const refresh = () => {
      reading.handleRefresh();
      reload();
    };
    return <ErrorSplashScreen handleOnRefresh={refresh} />;
  }
  // Undefined until everything has loaded, which also leaves the footer out: there is no button to
  // decide with before the terms are known.
  const terms = isLoading ? undefined : agreement.data;
  return (
    <WizardPage
      header={
        <WizardStepHeader title={t('wizard.ogc.header.title.grant.communications')} showSteps={false} />
      }
      footer={
        terms && (
          <ButtonRow>
            {terms.isDeclineAllowed && (
              <Button
                label={texts.code(`newogc.buttonlabel${terms.declineButtonCode}`)}
                onClick={handleOnDeclineAgreement}
              />
            )}
            <Button
              primary
              label={texts.code(`newogc.buttonlabel${terms.acceptButtonCode}`)}
              disabled={!canAccept({ terms, isRead: reading.isRead, typedName: signature.inputValue })}
              onClick={handleOnAcceptAgreement}
            />
          </ButtonRow>
        )
      }
      // Whoever waits at the end for the last picture has nothing more to scroll.
      isContentLoading={isLoading || !reading.isWhole}
      handleOnScrolledToBottom={reading.handleEnd}
    >
      {isLoading ? (
        <DetailsSkeleton />
      ) : (
        <>
          <DetailsList
            fields={grantFields}
            record={summary.data as Row}
            context={{ t: texts }}
            hasFormattedLabels={line.formatsGrantTexts}
          />
          {terms && <Terms terms={terms} texts={texts} reading={reading} {...signature} />}
        </>
      )}
    </WizardPage>
  );
}

interface TermsProps extends Pick<AgreementStepProps, 'reading' | 'inputValue' | 'handleOnChange'> {
  terms: Agreement;
  texts: ReturnType<typeof withServerTexts>;
}

/**
 * The element given to `reading` spans the agreement and the plan's explanation. The signature
 * stands after it.
 */
function Terms({ terms, texts, reading, ...signature }: TermsProps) {
  // The empty fallback keeps a missing text from showing its key, unlike on the buttons.
  const explanation = texts.code('newogc.acceptdeclineverbiage', '');
  return (
    <>
      <div ref={reading.textRef}>
        <WizardSpacer />
        <FormattedText
          markup={terms.agreementText}
          data-testid="wizard-agreement"
          onClick={openAgreementFile}
          onErrorCapture={reading.handlePictureError}
        />
        <WizardSpacer />
        <PlanText text={explanation} data-testid="wizard-accept-decline-text" />
      </div>
      {terms.esignatureFullName && <Signature terms={terms} texts={texts} {...signature} />}
    </>
  );
}

/**
 * Rendered only if the terms hold a full name. The plan's instruction serves twice, above the name
 * and as the error message.
 */
function Signature({ terms, texts, inputValue, handleOnChange }: Omit<TermsProps, 'reading'>) {
  const instruction = texts.code('newogc.esignVerbiage', '');
  // An empty field passes `undefined`, so it is not marked before anything was typed, and clearing
  // it leaves an earlier mark standing. The accept button does not wait for this mark.
  const isWrong = useMarkedWrong(inputValue === '' ? undefined : !signs(inputValue, terms));
  return (
    <section>
      <WizardSpacer />
      <h2 className={styles.heading}>{t('wizard.ogc.agreement.title.sign.and.accept')}</h2>
      <PlanText text={instruction} />
      <div className={styles.name}>{terms.esignatureFullName}</div>
      <TextInput
        text={inputValue}
        handleOnChange={handleOnChange}
        isValid={!isWrong}
        errorMessage={instruction}
        aria-label={t('wizard.ogc.agreement.title.sign.and.accept')}
      />
    </section>
  );
}

/**
 * Load and error events of pictures do not bubble, so an element around them hears them only in
 * the capture phase.
 */
const FormattedText = (props: SafeContentProps) => (
  <SafeContent {...props} className={styles.text} onLoadCapture={keepPictureSize} />
);

/**
 * The line decides whether the plan's texts are markup. If not, the text is a plain React child,
 * and tags in it would show as written.
 */
const PlanText = ({ text, ...rest }: { text: string; 'data-testid'?: string }) =>
  line.formatsGrantTexts ? (
    <FormattedText {...rest} markup={text} />
  ) : (
    <div {...rest} className={styles.text}>
      {text}
    </div>
  );
