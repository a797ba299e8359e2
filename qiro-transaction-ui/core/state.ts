import { createAction, type ThunkAction, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit';
import type { FormsState } from '@zek/qiro-forms-ui';
import type { ResourcesState } from '@zek/responsive-common-ui/resources';
import { useDispatch, useSelector } from 'react-redux';
import type { OpenDialog } from './dialogs/dialog.ts';
import type { Failure } from './dialogs/failure.ts';
import type { Toast } from './dialogs/toaster.ts';
import type { Answers, StepName } from './order/answers.ts';
import type { Placement } from './placing/placement.ts';
import type { AttestInfo } from './worksheet/attestation.ts';
import type { Worksheet } from './worksheet/worksheet.ts';

/** What was fetched, what was chosen, and what lies over the page. The store joins it from each subject. */
export interface TransactionState extends ResourcesState {
  order: OrderState;
  dialog: OpenDialog | null;
  toaster: Toast | null;
  failure: Failure | null;
}

/** What the phone app's address says of the order, as in "#/modify?FlowIdentifier=Modify&orderRefNumber=123". */
export interface Flow {
  /** An order is changed that was placed before. */
  isOpenOrder: boolean;
  /** The number of that order. An encrypted one may hold "+", "/" and "==". */
  orderRefNumber: string;
  /** The product that is chosen along with the first answer; absent where the participant has the choice. */
  prefilledProduct?: string;
}

/** What is kept of an order. Everything else follows from it and from what was fetched. */
export interface OrderState extends Flow {
  answers: Partial<Answers>;
  /** The last step that the participant has left by its button. A change in it, or in one before it, is asked about. */
  completed: StepName | null;
  /** Which of the two steps the address of the details shows. */
  detailsStep: 'detailsOne' | 'detailsTwo';
  /** The priced order; null until the service has priced it as it stands. */
  worksheet: Worksheet | null;
  /** The order that was priced, as `pricedOrder` writes it. */
  pricedAs: string;
  /** The word of the participant that shares for a stock swap are theirs. */
  attestInfo: AttestInfo | null;
  /** The transfer form of a cash withdrawal, which is filled in before the order is placed. */
  formData: FormsState | null;
  placement: Placement;
  /** The day on which the order was placed, as in "2024-03-05"; empty before. */
  placedOn: string;
}

/** Keeps what the wizard itself has found out or put together for the order. */
export const keepOfOrder =
  createAction<Partial<Omit<OrderState, 'isOpenOrder' | 'orderRefNumber' | 'answers' | 'completed'>>>(
    'KEEP_OF_ORDER',
  );

export type AppThunk<Result = void> = ThunkAction<Result, TransactionState, undefined, UnknownAction>;
export type AppDispatch = ThunkDispatch<TransactionState, undefined, UnknownAction>;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<TransactionState>();
