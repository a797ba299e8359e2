import { WizardStepHeader } from '../frame/WizardStepHeader.tsx';
import { ElectionDetailsPanel } from './details/ElectionDetailsPanel.tsx';
import { useEspp } from './EsppContext.ts';
import { ESPP_PATH } from './election.ts';

export interface EsppHeaderProps {
  title: string;
  /** Stands before the symbol that opens the details of the election; without it there are none. */
  info?: string;
}

/** The header of a step that is counted. */
export function EsppHeader({ title, info = '' }: EsppHeaderProps) {
  const { step, numberOf } = useEspp();
  return (
    <WizardStepHeader
      title={title}
      stepCurrent={numberOf(step)}
      stepTotal={numberOf(ESPP_PATH.SUMMARY)}
      info={info}
      tooltipContent={info && <ElectionDetailsPanel />}
    />
  );
}
