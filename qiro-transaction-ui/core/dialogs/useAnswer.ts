import { useAppDispatch } from '#core/state.ts';
import { answerDialog, type DialogAnswer } from './dialog.ts';

/** Gives the content of a dialog what closes it, with an answer or without. */
export function useAnswer(): (answer?: DialogAnswer) => void {
  const dispatch = useAppDispatch();
  return (answer) => dispatch(answerDialog(answer));
}
