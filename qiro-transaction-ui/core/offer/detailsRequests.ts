import type { Circumstances } from './preferences.ts';
import { traitsOf } from './products.ts';

/** Asks how the proceeds of a product can be received and its costs be covered. */
export type DetailsOneRequest = ReturnType<typeof detailsOneRequest>;

export const detailsOneRequest = (
  productIdentifier: string,
  modelEnabled: boolean,
  { blackoutEnabled, insiderEnabled, pinBlockEnabled, phase3CompanyEnabled, crdbEnabled }: Circumstances,
) => ({
  productIdentifier,
  productCategory: '',
  productCategoryCode: '',
  grantNumber: '',
  moveCashAmount: null,
  modelEnabled,
  blackoutEnabled,
  insiderEnabled,
  pinBlockEnabled,
  phase3CompanyEnabled,
  crdbEnabled,
});

/** The choices that the later questions name. */
interface ChosenWay {
  productIdentifier: string;
  proceedsType: string;
  coverCost: string;
  coverCostSubOption: string;
}

/** Asks for the grants or lots that can be transacted in the chosen way. */
export type DetailsTwoRequest = ReturnType<typeof detailsTwoRequest>;

export const detailsTwoRequest = (
  order: ChosenWay & {
    isOfferedAsModel: boolean;
    circumstances: Circumstances;
    deliveryMethod: string;
    deliveryMethodSubOption: string;
  },
) => ({
  ...detailsOneRequest(order.productIdentifier, order.isOfferedAsModel, order.circumstances),
  productCategory: traitsOf(order.productIdentifier).lotKind === 'shares' ? 'MULT' : '',
  proceedMode: order.proceedsType,
  deliveryMethod: order.deliveryMethod,
  subOptionDeliveryMethod: order.deliveryMethodSubOption,
  exerciseCoverCostMethod: order.coverCost,
  subOptionExerciseCoverCostTaxMethod: order.coverCostSubOption,
  accountNumber: null,
});

/** Asks which kind of exercise the choices make. */
export type ExerciseTypeRequest = ReturnType<typeof exerciseTypeRequest>;

export const exerciseTypeRequest = (
  order: ChosenWay & { grantsSelectionMode: string | null; modifyOrderEnabled: boolean },
) => ({
  productIdentifier: order.productIdentifier,
  proceedMode: order.proceedsType,
  exerciseCoverCostMethod: order.coverCost,
  grantsSelectionMode: order.grantsSelectionMode,
  subOptionExerciseCoverCostTaxMethod: order.coverCostSubOption,
  modifyOrderEnabled: order.modifyOrderEnabled,
});
