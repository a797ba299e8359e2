/*
 * Turns a list of steps into a sentence that gives their count and an ordered list with a picture
 * for each. The type of a step picks the picture and also serves as its alternative text and React
 * key.
 */
import { t } from '../texts/index.ts';
import styles from './LandingSteps.module.css';
import { WizardSpacer } from './WizardSpacer.tsx';
import { WizardPicture } from './wizardPictures.ts';

/**
 * The keys double as the types a step may have, so a new type compiles only once it has a picture
 * here.
 */
const PICTURES = {
  CHOOSE_CONTRIBUTION: WizardPicture.Contribution,
  CHOOSE_DISTRIBUTION: WizardPicture.Distribution,
  PROCEEDS_METHOD: WizardPicture.Distribution,
  SHARE_DELIVERY_METHOD: WizardPicture.Distribution,
  TAX_PAYMENT_METHOD: WizardPicture.Taxes,
  CONFIRMATION: WizardPicture.Confirmation,
  VERIFICATION: WizardPicture.Confirmation,
} as const;

export interface LandingStep {
  /**
   * Must not occur twice in one list, since React tells the items apart by it.
   */
  type: keyof typeof PICTURES;
  /** Absent where the step has none. */
  number: number | undefined;
  title: string;
  description: string;
}

/** What a wizard leads through, on its first page. */
export const LandingSteps = ({ steps }: { steps: readonly LandingStep[] }) => (
  <>
    <WizardSpacer isOnLandingPage />
    <p className={styles.introduction}>
      {t('wizard.section.landing.description.part1')}
      {steps.length}
      {t('wizard.section.landing.description.part2')}
    </p>
    <ol className={styles.steps}>
      {steps.map(({ type, number, title, description }) => (
        <li key={type} className={styles.step}>
          <img src={PICTURES[type]} alt={type} />
          <div>
            <div className={styles.title}>
              {t('wizard.section.landing.step.part1')}
              {number}
              {t('wizard.section.landing.step.part2')}
              {title}
            </div>
            <div className={styles.description}>{description}</div>
          </div>
        </li>
      ))}
    </ol>
  </>
);
