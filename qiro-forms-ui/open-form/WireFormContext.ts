import { createContext, useContext } from 'react';

/** What a host says of the form, for the parts within it. */
export interface FormSurroundings {
  /** The form stands in the forms page, which has no standing instructions to choose. */
  isStandalone: boolean;
  /** Called by the wizard for tax forms after its last step was checked; it saves the form or goes on with it. */
  handleOnNext: (() => Promise<void>) | null;
}

const WireFormContext = createContext<FormSurroundings>({ isStandalone: false, handleOnNext: null });

export const WireFormProvider = WireFormContext.Provider;

export const useWireForm = () => useContext(WireFormContext);
