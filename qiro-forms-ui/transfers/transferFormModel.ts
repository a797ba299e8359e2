import type { ReactNode } from 'react';
import type { FieldTree } from '../engine/field.ts';
import type { FieldDescriptor, InputDescriptor } from '../engine/fields/FieldDescriptor.ts';
import type { ListOption } from '../engine/fields/FormField.tsx';
import type { FieldChanges } from '../open-form/formsStore.ts';
import type { CountryCurrencyGroup } from '../open-form/requests/resources.ts';
import type { FormText } from '../texts/index.ts';

/** A part of a form that opens and closes. */
export interface TransferSection<Path extends string = string> {
  name: string;
  label: FormText;
  /** A second line of the label. */
  note?: FormText;
  /** Stands above the fields. */
  introduction?: ReactNode;
  rows: readonly FieldDescriptor<Path>[];
}

type Groups = readonly CountryCurrencyGroup[];

/** A form for transfers, as tables of fields and rules. */
export interface TransferFormModel<Path extends string = string> {
  /** The line with the link to the file that tells how the form is filled in. */
  guide: FormText;
  /** What the participant agrees to below the form. */
  authorization: FormText;
  /** Said above the sections. */
  instructions?: readonly FormText[];
  /** The sections that the answers so far call for. */
  sections: (data: FieldTree) => readonly TransferSection<Path>[];
  /** Nothing else is checked before this question is answered. */
  firstQuestion?: Path;
  /** The choices of the lists among the fields, by their paths. */
  options?: (data: FieldTree, groups: Groups) => Readonly<Record<string, readonly ListOption[]>>;
  /** What the form makes of the instructions on file. */
  whenRead?: (data: FieldTree) => FieldChanges;
  /** What follows from the fields once the lists are there. */
  whenOpened?: (data: FieldTree, groups: Groups) => FieldChanges;
  /** What else is written with the field at `path`. `data` holds its new value already. */
  alsoChanged?: (path: string, data: FieldTree, groups: Groups) => FieldChanges;
  /** Stands under the sections. */
  notice?: () => ReactNode;
}

/** The fields of some sections, in the order of the screen. */
export const inputsOf = (sections: readonly TransferSection[]): InputDescriptor[] =>
  sections.flatMap(({ rows }) => rows.filter((row) => row.renderer !== 'info'));
