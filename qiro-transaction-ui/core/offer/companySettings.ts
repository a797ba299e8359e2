import { COMPANY_SETTING } from '@zek/responsive-common-ui/settings';
import { line } from '#line';

const { TRANSACTIONS_OFF, FRACTIONAL_SHARES } = COMPANY_SETTING;

/** The settings of the company that the wizard asks for. */
export const companySettings = { codes: [TRANSACTIONS_OFF, FRACTIONAL_SHARES] };

/** Those that its first page asks for. */
export const landingSettings = () =>
  line.landsWithAllSettings ? companySettings : { codes: [TRANSACTIONS_OFF] };
