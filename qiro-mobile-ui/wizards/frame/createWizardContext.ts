import { createContext, type Provider, useContext } from 'react';

/** What every step of a wizard may know and do. */
export function createWizardContext<Value>(): [Provider: Provider<Value | null>, useWizard: () => Value] {
  const Context = createContext<Value | null>(null);
  return [
    Context.Provider,
    () => {
      const value = useContext(Context);
      if (!value) throw new Error('This is shown within its wizard only');
      return value;
    },
  ];
}
