/**
 * The names that travel: in records, in messages to the phone app and in attributes. What a release adds stands at
 * the end of its table, for the earlier release offers the first entries alone.
 */

export const ANALYTICS_EVENTS_NAMES = {
  PAGE_VIEW: 'pageView',
  COMPONENT_CLICK: 'componentClick',
  FORM_TRACKING: 'formTracking',
  STATE_TRACKING: 'stateTracking',
} as const;

/** The entry of a record that holds its details: one per event name. */
export const ANALYTIC_EVENT_DETAILS = {
  PAGE_DETAILS: 'pageDetails',
  COMPONENT_DETAILS: 'componentDetails',
  FORM_DETAILS: 'formDetails',
  STATE_DETAILS: 'stateDetails',
} as const;

export const QVT_ANALYTICS_EVENT_KEYS = {
  DETAILS: 'details',
  EVENT: 'event',
  TRACK_EVENT: 'trackEvent',
  TRACK_STATE: 'trackState',
} as const;

/** The keys that screens use in the details of a record. */
export const ANALYTICS_EVENT_DETAILS_KEYS = {
  COMPONENT_CLICK: 'clickName',
  COMPONENT_CLICK_NAME: 'componentClickName',
  COMPONENT_NAME: 'componentName',
  FORM_NAME: 'formName',
  FORM_MILESTONE: 'formMilestone',
  TRANSACTION_TYPE: 'transactionType',
  ZEK_TRANSACTIONS_QUESTION: 'zekTransactionsQuestion',
  ZEK_TRANSACTIONS_QUESTIONS: 'zekTransactionsQuestions',
  ZEK_TRANSACTIONS_ANSWER: 'zekTransactionsAnswer',
  ZEK_TRANSACTIONS_ANSWERS: 'zekTransactionsAnswers',
  PRODUCT_DETAILS: 'productDetails',
  ACTIVITY_TYPE: 'activityType',
  HOLDING_TYPE: 'holdingType',
  FORM_ERROR: 'formError',
  SECTION: 'section',
  SITE_SECTION: 'siteSection',
  SITE_SUB_SECTION: 'siteSubSection',
  TAX_ELECTION_ANSWERS: 'taxElectionAnswers',
  FORM_TYPE: 'formType',
} as const;

type DetailName = keyof typeof ANALYTICS_EVENT_DETAILS_KEYS;
export type DetailKey = (typeof ANALYTICS_EVENT_DETAILS_KEYS)[DetailName];

/** The keys under which the phone app passes the same details on. */
export const QVT_ANALYTICS_EVENT_DETAILS = {
  COMPONENT_CLICK: 'app.componentClickName',
  COMPONENT_CLICK_NAME: 'app.componentClickName',
  COMPONENT_NAME: 'app.componentName',
  FORM_NAME: 'app.formName',
  FORM_MILESTONE: 'app.formMilestone',
  TRANSACTION_TYPE: 'app.transactionType',
  ZEK_TRANSACTIONS_QUESTION: 'app.zekTransactionsQuestion',
  ZEK_TRANSACTIONS_QUESTIONS: 'app.zekTransactionsQuestions',
  ZEK_TRANSACTIONS_ANSWER: 'app.zekTransactionsAnswer',
  ZEK_TRANSACTIONS_ANSWERS: 'app.zekTransactionsAnswers',
  PRODUCT_DETAILS: 'app.productDetails',
  ACTIVITY_TYPE: 'app.activityType',
  HOLDING_TYPE: 'app.holdingType',
  FORM_ERROR: 'app.formError',
  SECTION: 'app.section',
  SITE_SECTION: 'app.siteSection',
  SITE_SUB_SECTION: 'app.siteSubSection',
  TAX_ELECTION_ANSWERS: 'app.taxElectionAnswers',
  FORM_TYPE: 'app.formType',
} as const satisfies Record<DetailName, string>;

const detailNames = Object.keys(ANALYTICS_EVENT_DETAILS_KEYS) as DetailName[];

/** From the keys of the screens to those of the phone app. */
export const QVT_KEYS_MAP: ReadonlyMap<string, string> = new Map(
  detailNames.map((name) => [ANALYTICS_EVENT_DETAILS_KEYS[name], QVT_ANALYTICS_EVENT_DETAILS[name]]),
);

/** The attributes that mark an element whose clicks are recorded. */
export const ANALYTICS_DATA_ATTRIBUTES = {
  NAME: 'data-analytics-event-name',
  DETAILS: 'data-analytics-event-details',
} as const;

export const ANALYTICS_TEST_ID = 'analytics-container';
