import { queryOptions } from '@tanstack/react-query';
import type { ClientRequest } from '@zek/responsive-common-ui/host';
import { createQueryClient } from '@zek/responsive-common-ui/queries';
import { readList, readRecordIfAny } from '@zek/responsive-common-ui/resources';
import { companySettingCodes, platformSettingCodes } from '@zek/responsive-common-ui/settings';
import type { FormType } from '../open-form/formTypes.ts';
import { sendRequest } from '../open-form/requests/client.ts';
import { ENDPOINTS } from '../open-form/requests/endpoints.ts';
import { type ParticipantFormEntry, readEntry } from './participantForms.ts';

/** Codes of the settings that switch the menu's entries. */
export const SETTING = {
  HIDE_FORM_ACTIONS: 3087,
  ALL_FORMS: 4545,
  W_FORMS: 4895,
  TRANSFER_FORMS: 4896,
} as const;

/** Keeps what the menu shows. */
export const queryClient = createQueryClient();

const ask =
  <Data>(request: ClientRequest, read: (reply: unknown) => Data) =>
  async () =>
    read((await sendRequest(request)).data);

export const menuQueries = {
  /** The company's settings that are on. */
  companySettings: queryOptions({
    queryKey: ['companySettings'],
    queryFn: ask(
      {
        url: ENDPOINTS.COMPANY_CCT_SETTINGS,
        method: 'POST',
        data: [{ sofCode: SETTING.HIDE_FORM_ACTIONS }, { sofCode: SETTING.ALL_FORMS }],
      },
      companySettingCodes.read,
    ),
  }),
  /** The platform's settings that are on. */
  platformSettings: queryOptions({
    queryKey: ['platformSettings'],
    queryFn: ask(
      {
        url: ENDPOINTS.PLATFORM_SETTINGS,
        method: 'POST',
        data: [SETTING.TRANSFER_FORMS, SETTING.W_FORMS],
      },
      platformSettingCodes.read,
    ),
  }),
  participantForms: queryOptions({
    queryKey: ['participantForms'],
    queryFn: ask({ url: ENDPOINTS.PARTICIPANT_FORMS }, (reply) => readList(reply).map(readEntry)),
    staleTime: 60_000,
  }),
  /** The names of the forms. */
  properties: queryOptions({
    queryKey: ['properties'],
    queryFn: ask(
      {
        url: ENDPOINTS.LANGUAGE_PROPERTIES,
        method: 'POST',
        data: { keys: [], keyPrefixes: ['forms'], language: 'en' },
      },
      readRecordIfAny,
    ),
  }),
};

/** Forgets which forms are on file, so that the next menu shows what was submitted. */
export const forgetParticipantForms = () => queryClient.resetQueries(menuQueries.participantForms);

/** Lets the phone app show what was submitted. */
export const downloadDocument = ({
  submissionDate,
  submissionId,
  formType,
}: ParticipantFormEntry & { formType: FormType }) =>
  sendRequest({
    url: ENDPOINTS.DOWNLOAD_SINGLE,
    method: 'POST',
    data: { submissionDate, submissionId },
    responseType: 'arraybuffer',
    attributes: { filename: formType },
  });
