/*
 * Draws a section with a link to the view of what the contribution comes to. Whether there is one
 * is for canBeModelled to say, which weighs the election so far, the one on file and the plan. A
 * tap hands ESPP_PATH.MODEL to goTo.
 */
import { TextLink } from '@zek/responsive-common-ui/text-link';
import { Picture } from '#core/icons/Picture.ts';
import { WizardSpacer } from '../../frame/WizardSpacer.tsx';
import text from '../../frame/wizardText.module.css';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import { canBeModelled, ESPP_PATH } from '../election.ts';
import styles from './ModelViewLink.module.css';

/** Leads to what a contribution comes to, once there is one to be shown. */
export function ModelViewLink() {
  // Where canBeModelled refuses, the spacer goes with the rest, so the page around it shows no
  // gap.
  const { election, onFile, plan, goTo } = useEspp();
  return (
    canBeModelled(election, onFile, plan) && (
      <section>
        <WizardSpacer style={{ margin: '24px 0' }} />
        <h2 className={styles.title}>{t('wizard.section.model.title')}</h2>
        <p className={text.body}>{t('wizard.section.model.description')}</p>
        <TextLink className={styles.link} onClick={() => goTo(ESPP_PATH.MODEL)}>
          <img src={Picture.Eye} alt="eye icon" aria-hidden />
          {t('wizard.section.model.button.view.mode.label')}
        </TextLink>
      </section>
    )
  );
}
