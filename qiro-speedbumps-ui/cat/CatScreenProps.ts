import type { CatFieldsProps } from './CatFields.tsx';

/** What the flow gives to the screens of its steps. Each takes what it needs. */
export interface CatScreenProps {
  fields: Omit<CatFieldsProps, 'isPreview'>;
  isRetailPlusUser: boolean;
  /** Whether the step has all that it asks for. */
  isComplete: boolean;
  /** The entry is on its way to the services. */
  isSending: boolean;
  exit: () => void;
  goOn: () => void;
  goBack: () => void;
  submit: () => void;
  /** Called by the last button, in place of closing the phone app's modal. */
  onSuccess?: (() => void) | undefined;
  cancelButtonText?: string | undefined;
  finishButtonText?: string | undefined;
}
