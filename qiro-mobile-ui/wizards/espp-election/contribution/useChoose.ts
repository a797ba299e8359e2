import { useEspp } from '../EsppContext.ts';
import { type ContributionChoice, chooseContribution } from './chooseContribution.ts';

/** Takes a choice of how to contribute. A tap on what is chosen already changes nothing. */
export function useChoose(): (choice: ContributionChoice) => void {
  const { election, onFile, plan, answer } = useEspp();
  return (choice) => {
    const isNew = Object.entries(choice).some(([name, value]) => Reflect.get(election, name) !== value);
    // Where contributions are modelled, the box for future periods follows no choice.
    if (isNew) answer(plan.modelingEnabled ? choice : chooseContribution(choice, election, onFile));
  };
}
