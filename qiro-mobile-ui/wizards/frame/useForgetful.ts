import type { UnknownAction } from '@reduxjs/toolkit';
import { useLayoutEffect } from 'react';
import { useAppDispatch } from '#core/store/mobileStore.ts';
import { forgetWizard } from '#core/store/wizardAnswers.ts';

/** Whether the page shows the wizard at this address. A transfer form belongs to the wizard that has led to it. */
export function isWithin(wizard: string): boolean {
  const address = window.location.hash.slice(1);
  return address.startsWith('/form/') || (wizard !== '' && address.startsWith(`${wizard}/`));
}

/**
 * Forgets what was answered in the wizard at this address, and with `forgetRecords` what it has fetched, once the
 * participant goes elsewhere.
 */
export function useForgetful(wizard: string, forgetRecords: () => UnknownAction): void {
  const dispatch = useAppDispatch();
  // Before the next wizard asks for records of its own.
  useLayoutEffect(
    () => () => {
      if (isWithin(wizard)) return;
      dispatch(forgetWizard(wizard));
      dispatch(forgetRecords());
    },
    [wizard, forgetRecords, dispatch],
  );
}
