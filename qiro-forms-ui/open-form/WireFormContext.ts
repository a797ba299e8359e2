import { createContext, useContext } from 'react';
import type { FormsState } from './formsStore.ts';
import type { FormType } from './formTypes.ts';

export interface WireFormProps {
  formType: FormType;
  /** What `getFormData` returned, to go on where the participant left. */
  savedState?: FormsState | null;
  /** The name under which the phone app knows the host's page. */
  appName?: string | null;
  /** The order that the instruction belongs to. */
  orderId?: string | null;
  /** The order is an election of how taxes are paid. */
  isTaxElection?: boolean | null;
  /**
   * The day on which transferred shares change hands, as in "2024-03-05", for as long as the form is shown. Hosts
   * that need it longer use `useSettlementDate` themselves.
   */
  settlementDate?: string | null;
  /** Shows a submitted form without a way to change it. */
  isPreviewMode?: boolean;
  /** Hosts pass it to all their steps. No form calls it, because none has a way back of its own. */
  handleOnBack?: (() => void) | null;
  /** Called by the wizard for tax forms after its last step was checked; it saves the form or goes on with it. */
  handleOnNext?: (() => Promise<void>) | null;
  /** The submitted tax form to load. */
  submissionId?: number | null;
  /** The form stands in the forms page, which has no standing instructions to choose. */
  isStandalone?: boolean;
}

type Surroundings = Required<Pick<WireFormProps, 'isStandalone' | 'handleOnNext'>>;

const WireFormContext = createContext<Surroundings>({
  isStandalone: false,
  handleOnNext: null,
});

export const WireFormProvider = WireFormContext.Provider;

/** What the host has said of the form around a part of it. */
export const useWireForm = () => useContext(WireFormContext);
