/*
 * Lets the participant ask for a confirmation by e-mail, with a switch that opens a section for
 * the address and the format. Every change goes straight through answer into the election, from
 * which the section is drawn again. While the switch is off the section is inert, so it takes
 * neither focus nor taps, but what was typed there stays.
 */
import { Checkbox, CustomInput, ToggleSwitch } from '@zek/responsive-common-ui';
import { useMarkedWrong } from '../../frame/useMarkedWrong.ts';
import { WizardSpacer } from '../../frame/WizardSpacer.tsx';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import { isAddressWrong } from '../election.ts';
import styles from './ConfirmationEmailSection.module.css';
import line from './SummaryLine.module.css';

/** Offers to confirm the election by e-mail, on plans that keep elections. */
export function ConfirmationEmailSection() {
  const { plan, election, answer } = useEspp();
  const { sendConfirmation, sendAsHTML, emailAddress } = election;
  // isAddressWrong judges the address, and useMarkedWrong decides whether the input shows it.
  const isMarkedWrong = useMarkedWrong(isAddressWrong(election));
  // Used twice, since the visible text is not tied to the switch, which needs a name of its own.
  const title = t('wizard.section.send.confirmation.toggle.label.send.confirmation');
  return (
    plan.isCarryForward && (
      <>
        <WizardSpacer />
        <div className={line.line}>
          {title}
          <ToggleSwitch
            aria-label={title}
            toggleState={sendConfirmation}
            onToggleChange={() => answer({ sendConfirmation: !sendConfirmation })}
          />
        </div>
        <div
          className={styles.section}
          inert={!sendConfirmation}
          // It opens below the end of the page.
          onTransitionEnd={({ currentTarget }) => {
            // Closing ends a transition as well, and must not scroll. Transitions of elements
            // inside bubble up to here, but 'nearest' leaves a section alone that is already in
            // view.
            if (sendConfirmation) currentTarget.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
          }}
        >
          <div className={styles.content}>
            <CustomInput
              uniqueID="emailAddress"
              inputType="email"
              label={t('wizard.section.send.confirmation.input.placeholder.email.address')}
              value={emailAddress ?? ''}
              onChange={(typed) => answer({ emailAddress: typed })}
              isValid={!isMarkedWrong}
              errorMessage={t('wizard.section.send.confirmation.input.error.message.invalid.email.address')}
            />
            <Checkbox
              checked={sendAsHTML}
              label={t('wizard.section.send.confirmation.checkbox.label.send.html')}
              markOnLabelClick
              onClick={() => answer({ sendAsHTML: !sendAsHTML })}
            />
            <p className={styles.note}>
              {t('wizard.section.send.confirmation.checkbox.description.confirmation')}
            </p>
          </div>
        </div>
      </>
    )
  );
}
