/*
 * Gathers the models of the transfer forms in one table, so that requests and checks find a form
 * by its type.
 */
import type { TransferFormType } from '../open-form/formTypes.ts';
import { t } from '../texts/index.ts';
import { achForm } from './achForm.tsx';
import { domesticWireForm } from './domesticWireForm.tsx';
import { electronicShareForm } from './electronicShareForm.tsx';
import { internationalWireForm } from './internationalWireForm.tsx';
import type { TransferFormModel } from './transferFormModel.ts';

/**
 * The `Record` type makes the compiler refuse a form type that has no model here.
 */
export const transferForms: Readonly<Record<TransferFormType, TransferFormModel>> = {
  ach: achForm,
  domestic: domesticWireForm,
  international: internationalWireForm,
  electronicShare: electronicShareForm,
};

/** The name of a form above a step of a wizard. */
export const getFormTitle = (formType: TransferFormType): string => t(`form:${formType}.header.title`);
