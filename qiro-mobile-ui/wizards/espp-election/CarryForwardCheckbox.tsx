import { CheckboxWithDescription } from '../frame/CheckboxWithDescription.tsx';
import { useEspp } from './EsppContext.ts';

export interface CarryForwardCheckboxProps {
  /** Keys of texts that the plan words itself. */
  label: string;
  description: string;
}

/** Keeps the election for future offering periods, on plans that offer it. */
export function CarryForwardCheckbox({ label, description }: CarryForwardCheckboxProps) {
  const { plan, onFile, election, answer, wording } = useEspp();
  return (
    plan.isCarryForward && (
      <CheckboxWithDescription
        checked={election.carryForward}
        label={wording(label)}
        description={wording(description)}
        disabled={onFile.stopContributionMethod !== ''}
        handleOnClick={() => answer({ carryForward: !election.carryForward })}
      />
    )
  );
}
