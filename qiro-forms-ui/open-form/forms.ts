import type { FormText } from '../texts/index.ts';
import type { TransferFormType, WTaxFormType } from './formTypes.ts';
import type { InstructionName } from './requests/endpoints.ts';

/** What a form is called around it. */
interface FormFacts {
  /** Its name on the forms page. */
  title: FormText;
  /** What is heard instead, where the name is also that of the menu. */
  heardTitle?: FormText;
  /** The file that tells how it is filled in. */
  pdf: string;
  /** The services' keys for it in the list of what is on file. */
  menuKeys: readonly string[];
  /** Money or shares can go to the countries of the services' list. */
  needsCountries?: boolean;
}

interface TransferFormFacts extends FormFacts {
  /** The services' name of its instructions. Shares are read under this one and written under two. */
  service: InstructionName;
  /** The name under which an election carries it. That of a share transfer has its destination in front. */
  electionKey: string;
}

export const FORMS: Readonly<Record<WTaxFormType, FormFacts> & Record<TransferFormType, TransferFormFacts>> =
  {
    ach: {
      title: 'form:menu.bar.ach',
      pdf: 'ach_instructions_en.pdf',
      menuKeys: ['ach_transfer_form'],
      service: 'ach-transfer',
      electionKey: 'achForm',
    },
    domestic: {
      title: 'form:menu.bar.domestic',
      pdf: 'us_wire_instructions_en.pdf',
      menuKeys: ['us_bank_wire_form'],
      service: 'wire-domestic',
      electionKey: 'domesticWireForm',
    },
    international: {
      title: 'form:menu.bar.international',
      pdf: 'non_us_wire_instructions_en.pdf',
      menuKeys: ['non_us_bank_wire_form'],
      service: 'wire-international',
      electionKey: 'internationalWireForm',
      needsCountries: true,
    },
    electronicShare: {
      title: 'form:menu.bar.electronicShare',
      pdf: 'elec_share_transfer_instructions_en.pdf',
      menuKeys: ['elec_share_transfer_form', 'est_non_us_form'],
      service: 'shares',
      electionKey: 'ShareForm',
      needsCountries: true,
    },
    W9: {
      title: 'form:menu.bar.W9',
      heardTitle: 'form:menu.heard.W9',
      pdf: 'w9_form_instructions_en.pdf',
      menuKeys: ['w9_form'],
    },
    W8: {
      title: 'form:menu.bar.W8',
      heardTitle: 'form:menu.heard.W8',
      pdf: 'w8_form_instructions_en.pdf',
      menuKeys: ['w8_form'],
    },
  };
