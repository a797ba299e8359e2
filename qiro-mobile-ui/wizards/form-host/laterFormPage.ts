import { useLoadAhead } from '@zek/responsive-common-ui/load-ahead';
import { loadScreen } from '#core/errors/loadScreen.tsx';

/** The transfer form, which few elections need. */
export const LaterFormPage = loadScreen(
  async () => (await import('./SettlementFormPage.tsx')).SettlementFormPage,
);

const FORM = [LaterFormPage];
const NOTHING: typeof FORM = [];

/** Loads the form while the participant is still at the step that asks for it. */
export const useFormAhead = (isNeeded: boolean) => useLoadAhead(isNeeded ? FORM : NOTHING);
