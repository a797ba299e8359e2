import { buildSetting } from '@zek/responsive-common-ui/host';

/** The firm's public page on working with its advisers. */
export const FIRM_PAGE_LINK =
  buildSetting('FIRM_PAGE_LINK') ?? 'https://www.kol.example/working-with-our-advisers';
