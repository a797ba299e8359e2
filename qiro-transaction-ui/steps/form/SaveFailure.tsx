/*
 * Shows that the instructions were not saved, and lets the participant try again. The failure text
 * carries its own tags: a name found in LINKS becomes a contact link, another one a line break. A
 * retry that succeeds leads on to the finish step.
 */
import { ContactLink } from '#core/controls/ContactLink.tsx';
import { saveInstructions } from '#core/placing/startPlacing.tsx';
import { useAppDispatch } from '#core/state.ts';
import { useGo } from '#core/steps/useGo.ts';
import { type TextKey, t } from '#core/texts/index.ts';
import { ErrorSplash } from '#kit';
import styles from './Form.module.css';

const LINKS: Readonly<Partial<Record<string, TextKey>>> = {
  ContactLink: 'contact.kol.financial.services.center',
  ContactFA: 'contact.kol.financial.services.fa',
};

/** The order was placed; only its instructions are missing. */
export function SaveFailure() {
  const dispatch = useAppDispatch();
  const go = useGo();
  // split keeps what its group captures, so text and tag names alternate: one tag between two
  // words gives three parts, with the name at index 1.
  return (
    <div className={styles.failure}>
      <ErrorSplash
        error={t('transaction.api.order.submit.form.failure')
          .split(/<(\w+)\s?\/>/)
          .map((part, index) => (index % 2 ? <Mark key={index} name={part} /> : part))}
        btnLabel={t('common.try_again')}
        handleOnRefresh={async () => {
          if (await dispatch(saveInstructions())) go('/finish');
        }}
      />
    </div>
  );
}

/** A line break, or a link to whom the participant can ask. */
function Mark({ name }: { name: string }) {
  const label = LINKS[name];
  if (!label) return <br />;
  return (
    <>
      {' '}
      <ContactLink name={t(label)} />{' '}
    </>
  );
}
