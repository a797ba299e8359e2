import type { TransferFormType } from '../engine/codes.ts';
import { achForm } from './achForm.tsx';
import { domesticWireForm } from './domesticWireForm.tsx';
import { electronicShareForm } from './electronicShareForm.tsx';
import { internationalWireForm } from './internationalWireForm.tsx';
import type { TransferFormModel } from './transferForm.ts';

export const transferForms: Readonly<Record<TransferFormType, TransferFormModel>> = {
  ach: achForm,
  domestic: domesticWireForm,
  international: internationalWireForm,
  electronicShare: electronicShareForm,
};
