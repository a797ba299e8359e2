import type { AppDispatch } from '#core/store/mobileStore.ts';
import { updateEsppSessionVariable } from '#core/wizards/sessionVariables.ts';
import { ESPP_SESSION_VARIABLE } from '../frame/sessionVariableNames.ts';

/** Keeps or drops both elections, of contribution and of distribution, for future periods. */
export function setCarryForward(dispatch: AppDispatch, varValue: boolean): void {
  dispatch(updateEsppSessionVariable({ varName: ESPP_SESSION_VARIABLE.CARRY_FORWARD, varValue }));
  dispatch(
    updateEsppSessionVariable({ varName: ESPP_SESSION_VARIABLE.DISTRIBUTION_CARRY_FORWARD, varValue }),
  );
}
