/*
 * Shows the participant's details as pairs of label and value, by running a fixed table of rows
 * over the participantDetail resource.
 */
import { LabelValue } from '../engine/fields/LabelValue.tsx';
import { type ParticipantDetail, useResource } from '../open-form/requests/resources.ts';
import { type FormText, t } from '../texts/index.ts';
import styles from './ParticipantDetails.module.css';

/**
 * The order here is the order on screen. A row marked onShareForm is dropped unless isShareForm is
 * set, so by default three of the four rows appear and participantId is left out.
 */
const ROWS: readonly { field: keyof ParticipantDetail; label: FormText; onShareForm?: true }[] = [
  { field: 'fullName', label: 'form:userDetails.title.fullName' },
  { field: 'address', label: 'form:userDetails.title.mailingAddress' },
  { field: 'participantId', label: 'form:userDetails.title.employeeID', onShareForm: true },
  { field: 'KOLFinancialSvcsAcct', label: 'form:userDetails.title.KOLFinancialSvcsAcct' },
];

/** Who the form is for, as the services know the participant. */
export function ParticipantDetails({ isShareForm = false }: { isShareForm?: boolean }) {
  const { data } = useResource('participantDetail');
  return (
    <div className={styles.details}>
      {ROWS.filter(({ onShareForm }) => isShareForm || !onShareForm).map(({ field, label }) => (
        <LabelValue key={field} label={t(label)} value={data[field]} />
      ))}
    </div>
  );
}
