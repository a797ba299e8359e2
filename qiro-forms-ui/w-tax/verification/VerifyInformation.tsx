/*
 * Shows the participant's details as rows that cannot be edited. participantRows and
 * employmentRows gather the values from the answers and the participant's record, Rows draws them,
 * and inOneLine flattens each address into a single text. Preview mode takes away the account type
 * and the link to the instructions, and the rows stay the same.
 */
import { DATE_FORMAT, utils } from '@zek/responsive-common-ui';
import { formatDate } from '@zek/responsive-common-ui/date-pattern';
import { newField } from '../../engine/field.ts';
import { FormField } from '../../engine/fields/FormField.tsx';
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { LabelValue } from '../../engine/fields/LabelValue.tsx';
import { LinkText } from '../../engine/fields/LinkText.tsx';
import { usePreviewMode } from '../../engine/previewMode.ts';
import { openInstructions } from '../../open-form/openInstructions.ts';
import type { ParticipantDetail } from '../../open-form/requests/resources.ts';
import { type FormText, t } from '../../texts/index.ts';
import { taxpayerIdTypeText } from '../answers/taxpayerIds.ts';
import { citizenshipOf } from '../answers/taxStatus.ts';
import type { Address, WTaxAnswers } from '../answers/wTaxAnswers.ts';
import { useWizard } from '../useWizard.ts';
import page from '../wizardPage.module.css';
import { ForeignIdList } from './ForeignIdList.tsx';

/**
 * The id is both the React key and the path of the field, so it has to be unique within its list.
 * The value may be empty.
 */
interface Row {
  id: string;
  label: FormText;
  value: string;
}

/** Shows what the form says of the participant, before it is signed and in a preview. */
export function VerifyInformation() {
  const isPreviewMode = usePreviewMode();
  const { answers, participant } = useWizard();
  const { wformType } = answers;
  // The account type needs exactly 'W9', but the link falls back to the W-9 wording for any type
  // other than 'W8', null included.
  return (
    <>
      {!isPreviewMode && (
        <div className={page.fields}>
          {wformType === 'W9' && (
            <InfoText>
              <strong>{t('form:header.account_type.brokerage')}</strong>
            </InfoText>
          )}
          <LinkText
            text={t(
              wformType === 'W8' ? 'form:header.how.to.fill.form.W8' : 'form:header.how.to.fill.form.W9',
            )}
            onClick={() => openInstructions(wformType)}
          />
        </div>
      )}
      <Rows
        heading="form:w.tax.common.step.heading.personal_information"
        rows={participantRows(answers, participant)}
      />
      <section className={page.fields}>
        <h3 className={page.heading}>{t('form:w.tax.common.step.heading.address')}</h3>
        <LabelValue
          label={t('form:w.tax.common.step.permament_address')}
          value={inOneLine(answers.address)}
        />
        <LabelValue
          label={t('form:w.tax.common.step.mailing_address')}
          value={inOneLine(answers.mailingAddress)}
        />
      </section>
      <Rows heading="form:w.tax.common.step.heading.employment" rows={employmentRows(answers, participant)} />
      <ForeignIdList />
    </>
  );
}

/**
 * Reuses the field component of the editable screens. The values are wrapped with newField on the
 * spot and the change handler does nothing, so nothing here flows back into the answers. An empty
 * value becomes '-', which keeps a missing detail visible as missing.
 */
function Rows({ heading, rows }: { heading: FormText; rows: readonly Row[] }) {
  return (
    <section className={page.fields}>
      <h3 className={page.heading}>{t(heading)}</h3>
      {rows.map(({ id, label, value }) => (
        <FormField
          key={id}
          path={id}
          label={label}
          readOnly
          field={newField(value || '-')}
          onChange={() => {}}
        />
      ))}
    </section>
  );
}

/**
 * The name in the answers wins, and the fullName of the record steps in while that is empty. The
 * type of beneficial owner is a fixed text, not an answer. Citizenship goes through citizenshipOf,
 * which is given all the answers, instead of being read from its own field.
 */
function participantRows(answers: WTaxAnswers, { fullName }: ParticipantDetail): Row[] {
  // The result is tested before it is formatted: without a date the row gets '', which Rows shows
  // as '-'.
  const birthDate = utils.arrayToDate(answers.birthDate);
  return [
    {
      id: 'participantName',
      label: 'form:w9.field.participantName',
      value: answers.participantName || fullName,
    },
    {
      id: 'beneficialOwnerType',
      label: 'form:w9.field.beneficialOwnerType',
      value: t('form:w.tax.beneficial_owner.type.individual'),
    },
    {
      id: 'birthDate',
      label: 'form:w9.field.birthDate',
      value: birthDate ? formatDate(birthDate, DATE_FORMAT.DEFAULT) : '',
    },
    {
      id: 'countryOfCitizenship',
      label: 'form:w9.field.countryOfCitizenship',
      value: citizenshipOf(answers),
    },
  ];
}

/**
 * The account number and participant id are listed in any case, with '-' where empty. The rows on
 * the tax id are added only when there is a number, so they are absent and not dashed.
 */
function employmentRows(answers: WTaxAnswers, participant: ParticipantDetail): Row[] {
  const { wformType, taxpayerIdType, taxpayerId } = answers;
  const rows: Row[] = [
    {
      id: 'KOLFinancialSvcsAcct',
      label: 'form:w9.field.accountNumber',
      value: participant.KOLFinancialSvcsAcct,
    },
    { id: 'participantId', label: 'form:w9.field.participantId', value: participant.participantId },
  ];
  // The type row must be pushed before the number so that it stands above it. With a number
  // entered, taxpayerIdType false on a W-8BEN adds two rows, the type and the number; the same
  // answers on a W-9 add the number alone. Comparing with null keeps false, an ITIN, from being
  // skipped.
  if (taxpayerId && wformType === 'W8' && taxpayerIdType !== null) {
    const value = t(taxpayerIdTypeText(taxpayerIdType));
    rows.push({ id: 'taxpayerIdType', label: 'form:w8.field.taxpayerIdType', value });
  }
  if (taxpayerId) rows.push({ id: 'taxpayerId', label: 'form:w9.field.taxpayerId', value: taxpayerId });
  return rows;
}

/**
 * Empty parts are dropped before joining, so no doubled commas appear. With line1 'A', city 'B',
 * zip '1' and addressType 'T' the result is 'A, B, 1 T': the type follows after a space, not a
 * comma. If all are empty, the result is ''.
 */
function inOneLine({ line1, line2, line3, city, state, zip, country, addressType }: Address): string {
  const lines = [line1, line2, line3, city, state, zip, country].filter(Boolean).join(', ');
  return addressType ? `${lines} ${addressType}` : lines;
}
