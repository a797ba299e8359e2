import { type ReactNode, useState } from 'react';
import { SelectionListStep } from './SelectionListStep.tsx';

interface AccountList {
  title: string;
  accounts: readonly { accountNumber: string }[];
  selected: string | null;
  choose: (accountNumber: string | null) => void;
}

/** Lets the participant choose one of several accounts, on a page that stands in place of the step while it is open. */
export function useAccountList({ title, accounts, selected, choose }: AccountList): {
  page: ReactNode;
  open: () => void;
} {
  /** The account to return to; nothing while the page is closed. */
  const [former, setFormer] = useState<{ accountNumber: string | null }>();
  return {
    open: () => setFormer({ accountNumber: selected }),
    page: former && accounts.length > 0 && (
      <SelectionListStep
        header={title}
        data={accounts.map(({ accountNumber }) => ({ id: accountNumber, title: accountNumber }))}
        selected={selected}
        handleOnClick={choose}
        handleOnApply={() => setFormer(undefined)}
        handleOnBack={() => {
          choose(former.accountNumber);
          setFormer(undefined);
        }}
      />
    ),
  };
}
