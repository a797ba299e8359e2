import { TRANSFER_FORM_TYPES } from '@zek/qiro-forms-ui/form-types';
import type { ReactElement } from 'react';
import { Navigate, Route, Routes } from 'react-router';
import { useIsBusy } from '#core/controls/busy.ts';
import { FullScreenLoader } from '#core/controls/FullScreenLoader.tsx';
import { useOrder } from '#core/order/selectOrder.ts';
import { canStillBePlaced } from '#core/placing/placement.ts';
import { useAppSelector } from '#core/state.ts';
import { useBusyFocus } from '#core/steps/focusHeading.ts';
import { selectJourney } from '#core/steps/selectJourney.ts';
import { stepInstead } from '#core/steps/steps.ts';
import { FormAfterOrder } from './FormAfterOrder.tsx';
import { FormBeforeOrder } from './FormBeforeOrder.tsx';
import { SaveFailure } from './SaveFailure.tsx';
import { SaveSuccess } from './SaveSuccess.tsx';

/** The forms for where the proceeds go: for cash before the order, for all else after it. */
export default function FormRoutes() {
  const order = useAppSelector((state) => state.order);
  const { isCash } = useOrder();
  const isBusy = useIsBusy();
  useBusyFocus(isBusy);
  const isPlaced = order.placement.status === 'placed';
  const isDue = stepInstead('form', useAppSelector(selectJourney)) === null;
  const Form = isCash ? FormBeforeOrder : FormAfterOrder;
  const takesForm = isCash ? canStillBePlaced(order.placement) && isDue : isPlaced;
  // After a reload, say, there is no order that a form could belong to. The last step knows where to go on instead.
  const pageIf = (isExpected: boolean, page: ReactElement) =>
    isExpected ? page : <Navigate to="/finish" replace />;

  return (
    <>
      {isBusy && <FullScreenLoader />}
      <div style={{ display: 'contents' }} inert={isBusy}>
        <Routes>
          {TRANSFER_FORM_TYPES.map((form) => (
            <Route key={form} path={form} element={pageIf(takesForm, <Form form={form} />)} />
          ))}
          <Route path="save-success" element={pageIf(isPlaced, <SaveSuccess />)} />
          <Route path="save-failure" element={pageIf(isPlaced, <SaveFailure />)} />
        </Routes>
      </div>
    </>
  );
}
