/*
 * Shows the input for one typed election type, with the plan's range and a description below it.
 * INPUT_BY_ELECTION_TYPE tells which answer the input fills and which bounds apply. Each change is
 * normalised and passed to answer, while the raw text stays in a local draft until blur.
 */
import { TextInput } from '@zek/responsive-common-ui';
import { useState } from 'react';
import { useMarkedWrong } from '../../frame/useMarkedWrong.ts';
import text from '../../frame/wizardText.module.css';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import { faultOf } from '../election.ts';
import type { PlanConfigs } from '../esppRecords.ts';
import { INPUT_BY_ELECTION_TYPE, type TypedElectionType } from './electionTypes.ts';
import { NORMALISE } from './typedContribution.ts';

const PER_PAYCHECK =
  'wizard.section.contribution.selection.percentage.per.paycheck.input.description' as const;

/**
 * The satisfies clause makes a new typed election type fail to compile until it has a description
 * here.
 */
const DESCRIPTION = {
  PERCENT: PER_PAYCHECK,
  AMOUNT: PER_PAYCHECK,
  PERCENT_ANNUAL_BASE: 'wizard.section.contribution.selection.percentage.of.base.pay.input.description',
} as const satisfies Record<TypedElectionType, string>;

export interface ContributionFieldProps {
  type: TypedElectionType;
  /** Names the input. */
  label: string;
}

/** The amount or percentage that is contributed, with what the plan says of it. */
export function ContributionField({ type, label }: ContributionFieldProps) {
  const { election, onFile, plan, answer, wording } = useEspp();
  const { input } = INPUT_BY_ELECTION_TYPE[type];
  const value = election[input];
  // A value of null is not checked and shows no fault, whereas an empty string is still handed to
  // faultOf.
  const fault = useMarkedWrong(value === null ? undefined : faultOf(type, election, onFile, plan));
  // What is typed stays as it is until the input is left: 12.05 begins with 12.0, which is kept as 12.
  const [draft, setDraft] = useState<string | null>(null);
  const disabled = !onFile.contributionElectionChangeAllowed;

  return (
    <>
      <TextInput
        aria-label={label}
        inputType="number"
        inputMode="decimal"
        text={draft ?? value ?? ''}
        isValid={!fault}
        errorMessage={fault ? wording(fault) : ''}
        disabled={disabled}
        handleOnChange={(typed) => {
          // Both calls are needed: the draft keeps what is seen, the answer what is elected. With
          // PERCENT, 7.9 stays in view while 7 is kept; after blur the input falls back to the
          // elected value.
          setDraft(typed);
          answer({ [input]: NORMALISE[type](typed) });
        }}
        onBlur={() => setDraft(null)}
      />
      <p className={text.label} data-disabled={disabled || undefined}>
        {rangeText(type, plan)}
      </p>
      <p className={text.body} data-disabled={disabled || undefined}>
        {t(DESCRIPTION[type])}
      </p>
    </>
  );
}

function rangeText(type: TypedElectionType, plan: PlanConfigs): string {
  const bounds = INPUT_BY_ELECTION_TYPE[type];
  const min = plan[bounds.min];
  // A plan without a maximum gets a text in its place; the minimum is passed on as it is.
  const max = plan[bounds.max] ?? t('common.n_a');
  return type === 'AMOUNT'
    ? t('wizard.section.contribution.selection.amount.per.paycheck.min.max', {
        minAmountPerPayCheck: min,
        maxAmountPerPayCheck: max,
      })
    : t('wizard.section.contribution.selection.percentage.per.paycheck.min.max', { min, max });
}
