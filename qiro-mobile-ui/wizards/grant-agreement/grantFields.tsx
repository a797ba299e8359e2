/*
 * Describes the key facts of a grant as fields, each with its label and the way its value is
 * drawn. A fact whose label depends on the kind of award has one field for each kind, and those of
 * the other kinds hide themselves by the record's product. No product stands in two of the three
 * lists, so at most one number and one date are left.
 */
import { RCurrency } from '@zek/responsive-common-ui';
import { asText, date, type Field, type FieldContext, number } from '@zek/responsive-common-ui/records';
import { type Row, readCode } from '@zek/responsive-common-ui/resources';
import { identifier } from '#core/records/identifier.ts';

type GrantField = Field<Row, FieldContext>;

const OPTIONS = ['GRANT_OPTIONS', 'GRANT_SAR'];
const CASH = ['GRANT_RESTRICTED_CASH', 'GRANT_PERFORMANCE_CASH'];
const UNITS = ['GRANT_RESTRICTED', 'GRANT_PERFORMANCE'];

/**
 * A grant with the product 'GRANT_SAR' shows its price, one with 'GRANT_RESTRICTED' does not. A
 * product in none of the lists shows neither number nor date.
 */
const onlyFor = (products: readonly unknown[]) => ({
  isHidden: ({ product }: Row) => !products.includes(readCode(product)),
});

const amount = number(2);

/** The labels of a grant's number and date are other ones for each kind of award. */
const numberAndDate = (products: readonly string[], numberLabel: string, dateLabel: string): GrantField[] => [
  { id: 'id', label: numberLabel, draw: identifier, ...onlyFor(products) },
  { id: 'grantDate', label: dateLabel, draw: date(), ...onlyFor(products) },
];

/** The key facts of a grant. */
export const grantFields: readonly GrantField[] = [
  { id: 'planCode', label: 'newogc.type' },
  { id: 'granted', label: 'newogc.amountgranted', draw: amount },
  {
    id: 'unitPrice',
    label: 'newogc.grantprice',
    draw: (value) => <RCurrency value={asText(value)} fractional={2} symbol="$" position="prefix" />,
    ...onlyFor(OPTIONS),
  },
  ...numberAndDate(OPTIONS, 'newogc.grantnumber', 'newogc.grantdate'),
  ...numberAndDate(CASH, 'newogc.awardnumber', 'newogc.awarddate'),
  ...numberAndDate(
    UNITS,
    'wizard.ogc.details.field.award.unit.number',
    'wizard.ogc.details.field.award.unit.date',
  ),
  { id: 'expirationDate', label: 'newogc.expiration', draw: date(), ...onlyFor(OPTIONS) },
  { id: 'lastAcceptDate', label: 'newogc.acceptby', draw: date() },
];
