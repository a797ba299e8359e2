import { createContext, useContext } from 'react';

const PreviewContext = createContext(false);

export const PreviewProvider = PreviewContext.Provider;

/** Whether a submitted form is shown, which can only be read. */
export const usePreviewMode = () => useContext(PreviewContext);
