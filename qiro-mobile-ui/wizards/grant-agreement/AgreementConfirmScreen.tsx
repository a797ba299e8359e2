import { Button } from '@zek/responsive-common-ui';
import { Binding } from '@zek/responsive-common-ui/binding';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { SuccessLayout } from '../frame/SuccessLayout.tsx';
import { WizardPicture } from '../frame/wizardPictures.ts';
import { t } from '../texts/index.ts';

export interface AgreementConfirmScreenProps {
  title: string;
  /** The decision was sent and did not arrive. */
  hasFailed: boolean;
  handleOnConfirm: () => void;
  handleOnDecline: () => void;
}

/** Asks once more before a decision is sent. */
export const AgreementConfirmScreen = ({
  title,
  hasFailed,
  handleOnConfirm,
  handleOnDecline,
}: AgreementConfirmScreenProps) =>
  hasFailed ? (
    <ErrorSplashScreen handleOnRefresh={handleOnConfirm} />
  ) : (
    <SuccessLayout picture={{ src: WizardPicture.Warning, alt: 'warning' }} title={title}>
      <Binding>
        <Button primary label={t('wizard.ogc.label.button.confirm')} onClick={handleOnConfirm} />
      </Binding>
      <Button label={t('wizard.ogc.label.button.back.to.agreement')} onClick={handleOnDecline} />
    </SuccessLayout>
  );
