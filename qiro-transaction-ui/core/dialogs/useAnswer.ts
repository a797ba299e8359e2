import { useAppDispatch } from '#core/state.ts';
import { answerDialog, type DialogAnswer } from './dialog.ts';

/** Closes the dialog that shows, with an answer or without, for what stands in it. */
export function useAnswer(): (answer?: DialogAnswer) => void {
  const dispatch = useAppDispatch();
  return (answer) => dispatch(answerDialog(answer));
}
