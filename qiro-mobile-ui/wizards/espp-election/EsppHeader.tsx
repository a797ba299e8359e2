import { WizardStepHeader } from '../frame/WizardStepHeader.tsx';
import { ElectionDetailsPanel } from './details/ElectionDetailsPanel.tsx';
import { useEspp } from './EsppContext.ts';
import { isRefunded } from './election.ts';
import { stepNumbers } from './steps.ts';

/** The numbers of the later steps, as the participant reads them on the step that shows. */
export function useStepNumbers() {
  const { step, period, election } = useEspp();
  return stepNumbers({
    step,
    isOnlineDistribution: period.onlineDistributionAllowed,
    isRefunded: isRefunded(election),
  });
}

export interface EsppHeaderProps {
  title: string;
  stepCurrent: number;
  /** Stands before the symbol that opens the details of the election; without it there are none. */
  info?: string;
}

/** The header of a step that is counted. */
export const EsppHeader = ({ title, stepCurrent, info = '' }: EsppHeaderProps) => (
  <WizardStepHeader
    title={title}
    stepCurrent={stepCurrent}
    stepTotal={useStepNumbers().confirmation}
    info={info}
    tooltipContent={info && <ElectionDetailsPanel />}
  />
);
