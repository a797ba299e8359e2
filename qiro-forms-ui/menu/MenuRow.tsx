/*
 * Draws one row of the menu: title, last submission date and up to two buttons. The row holds no
 * state; the menu decides by the handlers it passes which buttons exist, and by `isDownloading`
 * whether the view button spins. Both buttons go through `Action`, which adds the click records
 * and the spoken name.
 */
import { buildComponentClickAnalytics } from '@zek/adobe-analytics';
import { IconButton, SpinnerIcon } from '@zek/responsive-common-ui';
import { type FormType, isWTaxForm } from '../open-form/formTypes.ts';
import { t } from '../texts/index.ts';
import styles from './MenuRow.module.css';
import type { ParticipantFormEntry } from './participantForms.ts';
import { addPicture, viewPicture } from './pictures.ts';

const SPINNER = { position: 'static', width: 22, height: 22, margin: 0 } as const;

interface MenuRowProps {
  entry: ParticipantFormEntry;
  title: string;
  formType: FormType;
  isDownloading: boolean;
  /** Without it, there is nothing to view. */
  onView: (() => void) | undefined;
  /**
   * Without it, the row has no add button.
   */
  onAdd: (() => void) | undefined;
}

/** One form, when it was last submitted, and what can be done with it. */
export function MenuRow({ entry, title, formType, isDownloading, onView, onAdd }: MenuRowProps) {
  return (
    <li className={styles.row}>
      <div className={styles.form}>
        <div className={styles.title}>{title}</div>
        <div className={styles.date}>
          {t('form:menu.date_submitted')}: {entry.submissionDate || '-'}
        </div>
        {onView && (
          <Action
            testId={`btn-view-${entry.key}`}
            label={t('view')}
            title={title}
            picture={viewPicture}
            isBusy={isDownloading}
            formType={formType}
            onClick={onView}
          />
        )}
      </div>
      {onAdd && (
        <Action
          testId={`btn-open-${entry.key}`}
          label={t('add')}
          title={title}
          picture={addPicture}
          formType={formType}
          onClick={onAdd}
        />
      )}
    </li>
  );
}

interface ActionProps {
  testId: string;
  /**
   * Serves three times: as the visible text, in the spoken name and, in lower case, as the
   * recorded click name.
   */
  label: string;
  /** That of the form, for whoever does not see it beside the button. */
  title: string;
  picture: string;
  /**
   * Swaps picture and text for a spinner. The button is not disabled, and its spoken name stays
   * because `aria-label` does not depend on this.
   */
  isBusy?: boolean;
  formType: FormType;
  onClick: () => void;
}

/** A button whose taps are recorded for tax forms. */
function Action({ testId, label, title, picture, isBusy = false, formType, onClick }: ActionProps) {
  // For W8 and W9 these are extra props for the button; for transfer forms the empty object adds
  // none.
  const analytics = isWTaxForm(formType)
    ? buildComponentClickAnalytics({
        componentName: t('adobe:analytics.componentName'),
        clickName: t('adobe:analytics.click.on', { name: label.toLowerCase() }),
      })
    : {};
  // `onClick` comes after the spread, so nothing in `analytics` can replace the handler.
  return (
    <IconButton
      className={styles.action}
      data-testid={testId}
      aria-label={t('form:menu.heard.action', { action: label, form: title })}
      {...analytics}
      onClick={onClick}
    >
      {isBusy ? (
        <SpinnerIcon style={SPINNER} />
      ) : (
        <>
          <img src={picture} alt="" />
          <span>{label}</span>
        </>
      )}
    </IconButton>
  );
}
