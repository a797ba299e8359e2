import { useAppDispatch } from '#core/state.ts';
import { closeDialog, type DialogAnswer } from './dialog.ts';

/** Gives the content of a dialog what closes it, with an answer or without. */
export function useCloseDialog(): (answer?: DialogAnswer) => void {
  const dispatch = useAppDispatch();
  return (answer) => dispatch(closeDialog(answer));
}
