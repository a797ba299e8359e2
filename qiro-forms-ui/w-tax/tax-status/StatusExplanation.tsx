/*
 * Shows a dialog with the explanation of one tax status. The texts come from a table keyed by
 * status, and the component puts them together as first paragraph, optional list and remaining
 * paragraphs. The caller opens and closes the dialog through the status it passes, with null for
 * closed.
 */
import { Modal } from '@zek/responsive-common-ui';
import { type FormText, t } from '../../texts/index.ts';
import type { TaxableStatus } from '../answers/wTaxAnswers.ts';
import { EmphasizedText } from '../EmphasizedText.tsx';
import styles from './StatusExplanation.module.css';

/**
 * Holds text keys, not finished texts; they are translated on rendering.
 */
interface Explanation {
  title: FormText;
  /**
   * The keys also serve as React keys, so a key may appear just once within an explanation.
   * Emphasis is rendered in paragraphs, while list entries are shown as plain text.
   */
  paragraphs: readonly FormText[];
  /** Follows the first paragraph. */
  list?: readonly FormText[];
}

/**
 * The Record type demands an entry for each status, so a new one does not compile until it is
 * explained here.
 */
const EXPLANATIONS: Record<TaxableStatus, Explanation> = {
  US: {
    title: 'form:w.tax.form.taxable_status.title.us_citizen',
    paragraphs: [
      'form:w.tax.form.us_resident.text.1',
      'form:w.tax.form.us_resident.text.2',
      'form:w.tax.form.us_resident.text.3',
    ],
    list: [
      'form:w.tax.form.us_resident.list.1',
      'form:w.tax.form.us_resident.list.2',
      'form:w.tax.form.us_resident.list.3',
      'form:w.tax.form.us_resident.list.4',
    ],
  },
  USALIEN: {
    title: 'form:w.tax.form.taxable_status.title.us_resident_alien',
    paragraphs: [
      'form:w.tax.form.us_resident_alien.text.1',
      'form:w.tax.form.us_resident_alien.text.2',
      'form:w.tax.form.us_resident_alien.text.3',
      'form:w.tax.form.us_resident_alien.text.4',
      'form:w.tax.form.us_resident_alien.text.5',
      'form:w.tax.form.us_resident_alien.text.6',
      'form:w.tax.form.us_resident_alien.text.7',
      'form:w.tax.form.us_resident_alien.text.8',
      'form:w.tax.form.us_resident_alien.text.9',
      'form:w.tax.form.us_resident_alien.text.10',
      'form:w.tax.form.us_resident_alien.text.11',
      'form:w.tax.form.us_resident_alien.text.12',
      'form:w.tax.form.us_resident_alien.text.13',
      'form:w.tax.form.us_resident_alien.text.14',
    ],
  },
  NONALIEN: {
    title: 'form:w.tax.form.taxable_status.title.nonalien',
    paragraphs: [
      'form:w.tax.form.nonalien.text.1',
      'form:w.tax.form.nonalien.text.2',
      'form:w.tax.form.nonalien.text.3',
    ],
  },
};

export interface StatusExplanationProps {
  /** The status that is explained; without one, the dialog is closed. */
  status: TaxableStatus | null;
  /**
   * Also called for a click outside the dialog. The caller has to set the status to null for it to
   * disappear.
   */
  onClose: () => void;
}

/** Tells what a tax status means. */
export function StatusExplanation({ status, onClose }: StatusExplanationProps) {
  // A closed dialog still needs a title and paragraphs to render, so null borrows the texts for
  // US; they stay hidden because show is false.
  const { title, paragraphs, list = [] } = EXPLANATIONS[status ?? 'US'];
  // Split so that the list can go in between. For US, the four entries follow text.1 and come
  // before text.2 and text.3; for NONALIEN there is no list and the three paragraphs follow one
  // another.
  const [first, ...others] = paragraphs.map((text) => (
    <p key={text}>
      <EmphasizedText text={t(text)} />
    </p>
  ));
  // The dialog stays rendered while closed and is switched by show. Its height is limited to the
  // window less 40px, and longer texts, such as the fourteen paragraphs for USALIEN, scroll inside
  // it.
  return (
    <Modal
      show={status !== null}
      onClose={onClose}
      closeOnOutsideClick
      title={t(title)}
      styleModal={{ maxWidth: 480, maxHeight: 'calc(100vh - 40px)', overflow: 'auto' }}
    >
      <div className={styles.text}>
        {first}
        {list.length > 0 && (
          <ul>
            {list.map((text) => (
              <li key={text}>{t(text)}</li>
            ))}
          </ul>
        )}
        {others}
      </div>
    </Modal>
  );
}
