import { line } from '#line';

/** Company settings, by their codes. One that is off is absent from the reply. */
export const COMPANY_SETTING = {
  /** The wizard is switched off for the company. */
  SWITCHED_OFF: '4831',
  /** Parts of a share can be sold and transferred. */
  FRACTIONAL_SHARES: '4822',
} as const;

/** Those that the wizard asks for. */
export const companySettings = { codes: [COMPANY_SETTING.SWITCHED_OFF, COMPANY_SETTING.FRACTIONAL_SHARES] };

/** Those that its first page asks for. */
export const landingSettings = () =>
  line.landsWithAllSettings ? companySettings : { codes: [COMPANY_SETTING.SWITCHED_OFF] };
