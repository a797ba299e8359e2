import type { UnknownAction } from '@reduxjs/toolkit';
import { useLayoutEffect } from 'react';
import { useAppDispatch } from '#core/store/mobileStore.ts';
import { forgetWizard } from '#core/store/wizardAnswers.ts';

const isBelow = (address: string) => window.location.hash.startsWith(`#${address}/`);

/** Whether the page shows a transfer form with an address of its own. */
export const isAtForm = (): boolean => isBelow('/form');

/** Whether the page shows the wizard at this address. A transfer form belongs to the wizard that has led to it. */
export const isWithin = (wizard: string): boolean => isAtForm() || (wizard !== '' && isBelow(wizard));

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
