/*
 * Holds, for each kind of award, the fields and texts that the wizard shows of it. Two templates,
 * one for awards in shares and one for awards in cash, are built from common lists of fields, and
 * each entry of the table adds its own notice to one of them. Callers look a kind up by its code
 * and have to deal with undefined, then read the lists or pass the entry on for the start page.
 */
import { code, date, number } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import { line } from '#line';
import type { ElectionField } from '../frame/ElectionDetailsGrid.tsx';
import type { LandingStep } from '../frame/LandingSteps.tsx';
import { type TextKey, t } from '../texts/index.ts';

type GrantField = ElectionField<Row>;

const currency = number(2);

const codes: readonly GrantField[] = [
  { id: 'taxPaymentCode', label: 'wizard.tax.details.field.settlement.payment.method', draw: code },
  { id: 'shareDeliveryCode', label: 'wizard.tax.details.field.share.delivery.method', draw: code },
  { id: 'cashDeliveryCode', label: 'wizard.tax.details.field.cash.proceeds.method', draw: code },
];

const vesting: readonly GrantField[] = [
  { id: 'awardDate', label: 'wizard.tax.step3.vesting.information.issue.date', draw: date() },
  { id: 'awardNumber', label: 'wizard.tax.step3.vesting.information.id' },
  { id: 'planCode', label: 'wizard.tax.step3.vesting.information.plan.code' },
  { id: 'vestDate', label: 'wizard.tax.step3.vesting.information.vest.date', draw: date() },
];

/**
 * Kept apart from the list above because the quantities go between them, and in share awards the
 * price even follows it.
 */
const lastChange: GrantField = {
  id: 'electionEndDate',
  label: 'wizard.tax.step3.vesting.information.no.changes.on.or.after',
  draw: date(),
};

/** How the cash of an award is counted. */
const amounts: readonly GrantField[] = [
  {
    id: 'vestedQuantity',
    label: 'wizard.tax.details.field.psa.total.amount.attained',
    draw: currency,
    // Performance cash shows both amounts, restricted cash only the one below.
    isHidden: ({ grantType }) => grantType !== 'GRANT_PERFORMANCE_CASH',
  },
  {
    id: 'unitPrice',
    label: 'wizard.tax.details.field.psa.amount.vesting.shares',
    // The amount is read from the vested quantity despite the id: 1500 vested shows as 1500 here,
    // whatever the unit price says.
    value: ({ vestedQuantity }) => vestedQuantity,
    draw: currency,
  },
];

interface GrantType {
  /** What the start page and the tooltips say of the vesting. */
  details: readonly GrantField[];
  /** What the participant reads once more before submitting. */
  vesting: readonly GrantField[];
  /**
   * Only the type of the landing step is fixed here, with text keys beside it; proceedsStepOf
   * turns the keys into texts, and the caller adds the number.
   */
  proceedsStep: Pick<LandingStep, 'type'> & { title: TextKey; description: TextKey };
  notice: TextKey;
}

/**
 * The notice is left out because the two share awards differ in it alone. The satisfies clause
 * checks the shape and keeps the literal types, so a mistyped text key fails to compile.
 */
const shares = {
  details: [
    { id: 'awardNumber', label: 'wizard.tax.details.field.id' },
    { id: 'vestDate', label: 'wizard.tax.details.field.vest.date', draw: date() },
    { id: 'vestedQuantity', label: 'wizard.tax.details.field.shares.vesting' },
    { id: 'unitPrice', label: 'wizard.tax.details.field.award.unit.price', draw: currency },
    ...codes,
  ],
  vesting: [
    ...vesting,
    { id: 'vestedQuantity', label: 'wizard.tax.step3.vesting.information.shares.vesting' },
    lastChange,
    {
      id: 'unitPrice',
      label: 'wizard.tax.step3.vesting.information.awards.units.price',
      // A price of exactly 0 counts as no price unless the line shows zeros; 12.5 passes as it is.
      // The line is read when the row is drawn, not when this module loads, so a later switch
      // takes effect.
      value: ({ unitPrice }) => (unitPrice === 0 && !line.showsZeroPrices ? undefined : unitPrice),
      draw: currency,
    },
  ],
  proceedsStep: {
    type: 'PROCEEDS_METHOD',
    title: 'wizard.section.landing.tax.step2.rsa.title',
    description: 'wizard.section.landing.tax.step2.rsa.desc',
  },
} as const satisfies Omit<GrantType, 'notice'>;

/**
 * Differs from shares in more than the fields: the step for the proceeds has the type
 * SHARE_DELIVERY_METHOD here, so the start page announces another kind of step.
 */
const cash = {
  details: [
    { id: 'awardNumber', label: 'wizard.tax.details.field.id' },
    { id: 'vestDate', label: 'wizard.tax.details.field.psa.vest.date', draw: date() },
    ...amounts,
    ...codes,
  ],
  vesting: [...vesting, ...amounts, lastChange],
  proceedsStep: {
    type: 'SHARE_DELIVERY_METHOD',
    title: 'wizard.section.landing.tax.step2.psa.title',
    description: 'wizard.section.landing.tax.step2.psa.desc',
  },
} as const satisfies Omit<GrantType, 'notice'>;

/**
 * Codes must match exactly, so a padded or unknown one finds nothing. A new kind of award needs an
 * entry here, or its vesting information stays hidden on the last step.
 */
const GRANT_TYPES: ReadonlyMap<string, GrantType> = new Map<string, GrantType>([
  ['GRANT_RESTRICTED', { ...shares, notice: 'wizard.tax.step3.info.notice.rsa' }],
  ['GRANT_PERFORMANCE', { ...shares, notice: 'wizard.tax.step3.info.notice.psa' }],
  ['GRANT_RESTRICTED_CASH', { ...cash, notice: 'wizard.tax.step3.info.notice.rca' }],
  ['GRANT_PERFORMANCE_CASH', { ...cash, notice: 'wizard.tax.step3.info.notice.pca' }],
]);

/** What the wizard says of each kind of award; nothing of one that it does not know. */
export const grantTypeOf = (grantType: string): GrantType | undefined => GRANT_TYPES.get(grantType);

/** What the start page says of the step that asks for the proceeds. */
export const proceedsStepOf = ({
  proceedsStep: { type, title, description },
}: GrantType): Omit<LandingStep, 'number'> => ({
  type,
  title: t.code(title),
  description: t.code(description),
});
