/*
 * Offers the ways to stop as a radio group nested in the contribution step. They are listed
 * whatever the plan says; those missing from allowedStopMethods are disabled, and their
 * description is marked as well.
 */
import { RadioGroup } from '@zek/responsive-common-ui';
import text from '../../frame/wizardText.module.css';
import { type TextKey, t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import type { StopContributionMethod } from './electionTypes.ts';
import { useChoose } from './useChoose.ts';

/**
 * The ids are looked up in the plan's allowedStopMethods, so they have to match its values
 * exactly. The group gets the options in the order given here.
 */
const METHODS: readonly { id: StopContributionMethod; label: TextKey; description: TextKey }[] = [
  {
    id: 'STOP_AND_HOLD',
    label: 'wizard.section.contribution.selection.discontinue.contribution.radio.label.stop.and.hold',
    description:
      'wizard.section.contribution.selection.discontinue.contribution.radio.description.stop.and.hold',
  },
  {
    id: 'STOP_AND_REFUND',
    label: 'wizard.section.contribution.selection.discontinue.contribution.radio.label.stop.and.refund',
    description:
      'wizard.section.contribution.selection.discontinue.contribution.radio.description.stop.and.refund',
  },
  {
    id: 'WITHDRAW_AND_REFUND',
    label: 'wizard.section.contribution.selection.discontinue.contribution.radio.label.withdraw.and.refund',
    description:
      'wizard.section.contribution.selection.discontinue.contribution.radio.description.withdraw.and.refund',
  },
];

/** What becomes of the contributions of a participant who stops. */
export function DiscontinueOptions() {
  const { election, plan, wording } = useEspp();
  const choose = useChoose();
  return (
    <RadioGroup
      aria-label={wording('notification.discontinuecontribution')}
      data={METHODS.map(({ id, label, description }) => {
        // If the plan allows STOP_AND_HOLD alone, the two refund methods are still listed, but
        // disabled. Below, false is turned into undefined so that React leaves data-disabled out
        // instead of writing it as "false".
        const disabled = !plan.allowedStopMethods.includes(id);
        return {
          id,
          displayName: t.code(label),
          disabled,
          content: (
            <p className={text.body} data-disabled={disabled || undefined}>
              {t.code(description)}
            </p>
          ),
        };
      })}
      selectedId={election.discontinueType}
      handleSelect={(discontinueType) => choose({ discontinueType })}
    />
  );
}
