/*
 * Declares what the wizard reads from its services: for each resource, how its request is built
 * and how the reply is turned into data. `createResources` sends them through `readRequest`, which
 * rejects a status other than 200, before a `read` function sees the reply. Replies that may go
 * out of date between two steps are marked as always fresh.
 */
import { pathSegment } from '@zek/responsive-common-ui/host';
import { createResources, readRecord, readText } from '@zek/responsive-common-ui/resources';
import { companyResources } from '#core/general/company.ts';
import type {
  DetailsOneRequest,
  DetailsTwoRequest,
  ExerciseTypeRequest,
} from '#core/order/detailsRequests.ts';
import { readOpenOrder } from '#core/order/openOrder.ts';
import { readProceedsOptions } from '#core/order/proceedsOptions.ts';
import { readPreferences } from '#core/preferences/preferences.ts';
import { readLotsReply } from '#core/selection/lotsReply.ts';
import { readRequest } from './client.ts';
import { SERVICE_PREFIX } from './services.ts';

const PARTICIPANT_ACTION = `${SERVICE_PREFIX.participantAction}/participant-action`;
const TRANSACTION = `${SERVICE_PREFIX.transaction}/transaction`;

/**
 * Takes the address first and the details later, so that a resource can fix the one and leave the
 * other to its caller.
 */
const post =
  <Body>(url: string) =>
  (data: Body) => ({ method: 'POST' as const, url, data });

/**
 * Everything that the wizard reads. What belongs to the order is asked for with the order's own details, so that a
 * reply never shows beside other ones.
 */
export const resources = createResources(readRequest, {
  ...companyResources,
  USER_PREFERENCE: {
    request: () =>
      post(`${PARTICIPANT_ACTION}/user-preferences`)({
        productIdentifier: '',
        productCategory: '',
        productCategoryCode: '',
        grantNumber: '',
        moveCashAmount: 0,
      }),
    read: readPreferences,
    isAlwaysFresh: true,
  },
  DETAILS_ONE: {
    request: post<DetailsOneRequest>(`${PARTICIPANT_ACTION}/proceed-cover-costs`),
    read: readProceedsOptions,
    isAlwaysFresh: true,
  },
  DETAILS_TWO: {
    request: post<DetailsTwoRequest>(`${PARTICIPANT_ACTION}/grant-share-exercises`),
    // The reply is of unknown shape, so `readRecord` comes before any member is read.
    read: (reply: unknown) => readLotsReply(readRecord(reply)),
  },
  EXERCISE_TYPE: {
    request: post<ExerciseTypeRequest>(`${TRANSACTION}/exercise-type`),
    read: (reply: unknown) => readText(readRecord(reply).code),
  },
  MODIFY_ORDERDETAILS: {
    // The reference goes into the path, not into a body, and has to stay a single segment of it.
    request: ({ orderRefNumber }: { orderRefNumber: string }) => ({
      method: 'GET' as const,
      url: `${TRANSACTION}/order/${pathSegment(orderRefNumber)}`,
    }),
    read: readOpenOrder,
    // It may have been executed since the participant went on to the review.
    isAlwaysFresh: true,
  },
});

export const { useResource, useData } = resources;
