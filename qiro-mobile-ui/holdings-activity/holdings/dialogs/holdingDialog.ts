import type { DateArray } from '@zek/responsive-common-ui';
import type { Id } from '@zek/responsive-common-ui/resources';
import { createContext, useContext } from 'react';
import type { PotentialValue } from '#core/holdings/holdingsResources.ts';

/** What the actions of a record open over its page. */
export type HoldingDialog =
  | { kind: 'agreement' }
  | { kind: 'performance'; potentialValue: PotentialValue }
  | {
      kind: 'restrictions';
      resource: 'GRANT_RESTRICTIONS' | 'SHARE_RESTRICTIONS';
      id: Id;
      date: DateArray | null;
    };

export type ShowDialog = (dialog: HoldingDialog) => void;

const ShowDialogContext = createContext<ShowDialog>(() => {});

/** The pages of a listing provide it, so that an open dialog ends when they are left. */
export const ShowDialogProvider = ShowDialogContext;
export const useShowDialog = () => useContext(ShowDialogContext);
