import { Navigate, Route, Routes } from 'react-router';
import { useAppSelector } from '#core/app/store.ts';
import { FullScreenLoader } from '#core/controls/FullScreenLoader.tsx';
import type { TransferForm } from '#core/delivery/transferForms.ts';
import { TRANSFER_FORMS } from '#core/delivery/transferForms.ts';
import { isCompleted } from '#core/order/orderState.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { useIsBusy } from '#core/requests/busy.ts';
import { FormStep } from './FormStep.tsx';
import { SaveFailure } from './SaveFailure.tsx';
import { SaveSuccess } from './SaveSuccess.tsx';

const FORMS = Object.keys(TRANSFER_FORMS) as TransferForm[];

/** The forms for where the proceeds go: for cash before the order, for all else after it. */
export default function FormRoutes() {
  const state = useAppSelector(({ order }) => order);
  const { productIdentifier } = useOrder();
  const isBusy = useIsBusy();
  const isCash = productIdentifier === 'GETCASH';
  // After a reload there is no order that a form could belong to.
  const isExpected =
    state.placement.status === 'placed' ||
    (isCash && (state.participantType === 'Modify' || isCompleted(state, 'detailsOne')));
  if (!isExpected) return <Navigate to="/" replace />;

  return (
    <>
      {isBusy && <FullScreenLoader />}
      <Routes>
        {FORMS.map((form) => (
          <Route key={form} path={form} element={<FormStep form={form} />} />
        ))}
        <Route path="save-success" element={<SaveSuccess />} />
        <Route path="save-failure" element={<SaveFailure />} />
      </Routes>
    </>
  );
}
