import { Button } from '@zek/responsive-common-ui';
import { Binding } from '@zek/responsive-common-ui/binding';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { SuccessLayout } from '../frame/SuccessLayout.tsx';
import { WizardPicture } from '../frame/wizardPictures.ts';
import { t } from '../texts/index.ts';

export interface AgreementConfirmScreenProps {
  title: string;
  /** A decision is on its way, be it this one or the other. */
  isSending: boolean;
  /** The decision was sent and did not arrive. */
  hasFailed: boolean;
  handleOnConfirm: () => void;
  handleOnBack: () => void;
}

/** Asks once more before a decision is sent. */
export const AgreementConfirmScreen = ({
  title,
  isSending,
  hasFailed,
  handleOnConfirm,
  handleOnBack,
}: AgreementConfirmScreenProps) =>
  hasFailed ? (
    <ErrorSplashScreen handleOnRefresh={handleOnConfirm} />
  ) : (
    <SuccessLayout
      picture={{ src: WizardPicture.Warning, alt: 'warning' }}
      title={title}
      subtitle={isSending && t('wizard.status.sending')}
    >
      <Binding isShown={!isSending}>
        <Button
          primary
          label={t('wizard.ogc.label.button.confirm')}
          disabled={isSending}
          onClick={handleOnConfirm}
        />
      </Binding>
      <Button label={t('wizard.ogc.label.button.back.to.agreement')} onClick={handleOnBack} />
    </SuccessLayout>
  );
