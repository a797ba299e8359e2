/*
 * Builds the paths under which the forms reach their services. The prefix of a service is chosen
 * once, when the module loads, and everything in ENDPOINTS is put together from these prefixes.
 * Fixed paths are plain strings; paths that depend on an instruction, an order or a category are
 * functions, called when a request is made.
 */
import { buildSetting, pathSegment, servicePrefix } from '@zek/responsive-common-ui/host';

const hasDevelopmentPaths = Boolean(buildSetting('FORMS_USE_DEV_URI'));

/**
 * With the development setting, "company" gives "/qirova-company", so that COMPANY is
 * "/qirova-company/company"; without it, servicePrefix decides.
 */
const prefixOf = (service: string, developmentPath: string) =>
  hasDevelopmentPaths ? developmentPath : servicePrefix(service);

const INSTRUCTIONS = `${prefixOf('instructions', '/qirova-wt-instructions')}/wt-instructions`;
const PLATFORM_SERVICES = `${prefixOf('platform-services', '/qirova-platform-services')}/platform-services`;
const DOCUMENT = `${prefixOf('document', '/qirova-document')}/documents`;
const COMPANY = `${prefixOf('company', '/qirova-company')}/company`;
const PROPERTIES = prefixOf('properties', '/qirova-properties');

/** The services' names of the transfer instructions. Shares are read under one name and written under two. */
export type InstructionName =
  | 'ach-transfer'
  | 'wire-domestic'
  | 'wire-international'
  | 'shares'
  | 'shares-domestic'
  | 'shares-international';

/**
 * A false flag adds no query at all, rather than "isTaxElection=false".
 */
const ofTaxElection = (isTaxElection: boolean) => (isTaxElection ? '?isTaxElection=true' : '');

/** The paths of the services, settled when the page loads. */
export const ENDPOINTS = {
  PARTICIPANT_DETAIL: `${INSTRUCTIONS}/wt-participant-detail`,
  PARTICIPANT_FORMS: `${INSTRUCTIONS}/participant-forms`,
  LATEST: (name: InstructionName) => `${INSTRUCTIONS}/${name}/latest`,
  BY_ORDER: (name: InstructionName, orderId: string, isTaxElection: boolean) =>
    `${INSTRUCTIONS}/${name}/${pathSegment(orderId)}${ofTaxElection(isTaxElection)}`,
  VALIDATION: (name: InstructionName) => `${INSTRUCTIONS}/${name}/validation`,
  // The choice is written out even when it is false: "save-as-standing=false".
  SAVE: (name: InstructionName, isStanding: boolean) =>
    `${INSTRUCTIONS}/${name}?save-as-standing=${isStanding}`,
  // Unlike in SAVE, the standing choice is a path segment here: order 42, saved as standing for a
  // tax election, ends in "/42/true?isTaxElection=true".
  SAVE_BY_ORDER: (name: InstructionName, orderId: string, isStanding: boolean, isTaxElection: boolean) =>
    `${INSTRUCTIONS}/${name}/${pathSegment(orderId)}/${isStanding}${ofTaxElection(isTaxElection)}`,
  W_TAX_FORM: `${INSTRUCTIONS}/w-tax-form`,
  VALIDATION_W_TAX_FORM: `${INSTRUCTIONS}/w-tax-form/validation`,
  COUNTRY_CURRENCY_GROUPS: `${PLATFORM_SERVICES}/country-currency-groups/WIRE`,
  COUNTRIES: (category: string) => `${PLATFORM_SERVICES}/countries/${category}`,
  PLATFORM_SETTINGS: `${PLATFORM_SERVICES}/sof-code`,
  COMPANY_CCT_SETTINGS: `${COMPANY}/company-cct-settings`,
  LANGUAGE_PROPERTIES: `${PROPERTIES}/properties`,
  DOWNLOAD_SINGLE: `${DOCUMENT}/download/single`,
};
