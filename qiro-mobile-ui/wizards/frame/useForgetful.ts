import type { UnknownAction } from '@reduxjs/toolkit';
import { useLayoutEffect } from 'react';
import { useAppDispatch } from '#core/store/mobileStore.ts';
import { forgetWizard } from '#core/store/wizardAnswers.ts';

/**
 * Forgets what was answered in the wizard at this address, and with `forgetRecords` what it has fetched, once the
 * participant goes elsewhere. A transfer form belongs to the wizard that has led to it.
 */
export function useForgetful(wizard: string, forgetRecords: () => UnknownAction): void {
  const dispatch = useAppDispatch();
  // Before the next wizard asks for records of its own.
  useLayoutEffect(
    () => () => {
      const address = window.location.hash.slice(1);
      if (address.startsWith('/form/') || (wizard && address.startsWith(`${wizard}/`))) return;
      dispatch(forgetWizard());
      dispatch(forgetRecords());
    },
    [wizard, forgetRecords, dispatch],
  );
}
