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
import { endpoints } from './endpoints.ts';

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
      post(endpoints.userPreferences)({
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
    request: post<DetailsOneRequest>(endpoints.detailsOne),
    read: readProceedsOptions,
    isAlwaysFresh: true,
  },
  DETAILS_TWO: {
    request: post<DetailsTwoRequest>(endpoints.detailsTwo),
    read: (reply: unknown) => readLotsReply(readRecord(reply)),
  },
  EXERCISE_TYPE: {
    request: post<ExerciseTypeRequest>(endpoints.exerciseType),
    read: (reply: unknown) => readText(readRecord(reply).code),
  },
  MODIFY_ORDERDETAILS: {
    request: ({ orderRefNumber }: { orderRefNumber: string }) => ({
      method: 'GET' as const,
      url: endpoints.openOrder(orderRefNumber),
    }),
    read: readOpenOrder,
    // It may have been executed since the participant went on to the review.
    isAlwaysFresh: true,
  },
});

export const { useResource, useData } = resources;
