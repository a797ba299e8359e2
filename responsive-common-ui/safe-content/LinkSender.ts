import { createContext } from 'react';

/** The name under which an app has the phone app open the links of texts. Apps without one leave it to the browser. */
export const LinkSender = createContext<string | null>(null);
