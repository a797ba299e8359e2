/*
 * Lists one of two fixed sets of election types, chosen by isModelled, and puts a
 * ContributionField under those that take a typed value. Choosing a type goes through useChoose,
 * while the field writes its value to the context itself.
 */
import { RadioGroup } from '@zek/responsive-common-ui';
import { type TextKey, t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import { ContributionField } from './ContributionField.tsx';
import { type EsppElectionType, isTyped } from './electionTypes.ts';
import { useChoose } from './useChoose.ts';

interface PaycheckOption {
  id: EsppElectionType;
  label: TextKey;
}

const PLAIN: readonly PaycheckOption[] = [
  { id: 'PERCENT', label: 'wizard.section.contribution.selection.percentage.per.paycheck.input.label' },
  { id: 'AMOUNT', label: 'wizard.section.contribution.selection.amount.per.paycheck.input.label' },
];
/**
 * ENROLL_AT_MAX has no entry in INPUT_BY_ELECTION_TYPE, so isTyped is false for it and it gets no
 * field.
 */
const MODELLED: readonly PaycheckOption[] = [
  { id: 'ENROLL_AT_MAX', label: 'wizard.section.contribution.selection.enrol.at.max.input.label' },
  {
    id: 'PERCENT_ANNUAL_BASE',
    label: 'wizard.section.contribution.selection.percentage.of.base.pay.input.label',
  },
];

/** The ways to say how much is contributed. Those that the plan does not allow are listed, too. */
export function PaycheckOptions({ isModelled }: { isModelled: boolean }) {
  const { election, onFile, plan, wording } = useEspp();
  const choose = useChoose();
  // An option is open only if both the file and the plan allow it: where the plan allows AMOUNT
  // alone, PERCENT is disabled, and without canChange both are.
  const canChange = onFile.contributionElectionChangeAllowed;
  return (
    <RadioGroup
      aria-label={wording('notification.electamounttocontribute')}
      data={(isModelled ? MODELLED : PLAIN).map(({ id, label }) => ({
        id,
        displayName: t.code(label),
        disabled: !canChange || !plan.allowedContributionTypes.includes(id),
        content: isTyped(id) && <ContributionField type={id} label={t.code(label)} />,
      }))}
      selectedId={election.paycheckType}
      handleSelect={(paycheckType) => choose({ paycheckType })}
      showContentOnClick
    />
  );
}
