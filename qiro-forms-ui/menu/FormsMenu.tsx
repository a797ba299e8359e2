/*
 * Lists the forms that the settings offer and the services name, with a way to view or add each.
 * Four queries run side by side: two sets of settings decide which form types are offered, the
 * third gives the rows and the fourth their titles. Adding goes straight to `onChoose`; viewing
 * first tries to fetch the document and calls `onChoose` just when that fails.
 */
import { useMutation, useQueries } from '@tanstack/react-query';
import { readText } from '@zek/responsive-common-ui/resources';
import { FailurePanel } from '../engine/FailurePanel.tsx';
import type { FormType } from '../open-form/formTypes.ts';
import { t } from '../texts/index.ts';
import styles from './FormsMenu.module.css';
import { MenuRow } from './MenuRow.tsx';
import { MenuSkeleton } from './MenuSkeleton.tsx';
import { downloadDocument, menuQueries, queryClient, SETTING } from './menuQueries.ts';
import {
  offeredForms,
  type ParticipantFormEntry,
  submissionNumber,
  wasSubmitted,
} from './participantForms.ts';
import { noFormsPicture } from './pictures.ts';

/** Which form the participant has chosen, and how it is to be shown. */
export interface ChosenForm {
  formType: FormType;
  /**
   * 0 where the form was never submitted.
   */
  submissionId: number;
  isPreviewMode: boolean;
}

/** The participant's forms, with what can be done with each. */
export function FormsMenu({ onChoose }: { onChoose: (form: ChosenForm) => void }) {
  const queries = useQueries({
    queries: [
      menuQueries.companySettings,
      menuQueries.platformSettings,
      menuQueries.participantForms,
      menuQueries.properties,
    ],
  });
  // Taken by position, so the order must match that of the queries above.
  const [company, platform, participantForms, properties] = queries;
  const download = useMutation({ mutationFn: downloadDocument });

  if (queries.some(({ isLoading }) => isLoading)) return <MenuSkeleton />;
  const failed = queries.filter(({ isError }) => isError);
  if (failed.length > 0) {
    const refresh = () => {
      // Asks again just for what failed; replies that did arrive are kept.
      for (const { refetch } of failed) refetch();
    };
    return <FailurePanel onRefresh={refresh} />;
  }

  // Without data a setting counts as off. For `HIDE_FORM_ACTIONS` that leaves the buttons visible.
  const isOn = (setting: number, codes: readonly number[] = []) => codes.includes(setting);
  const offered = offeredForms({
    hasAllForms: isOn(SETTING.ALL_FORMS, company.data),
    hasWForms: isOn(SETTING.W_FORMS, platform.data),
    hasTransferForms: isOn(SETTING.TRANSFER_FORMS, platform.data),
  });
  if (offered.size === 0) {
    return (
      <div className={styles.empty}>
        <img src={noFormsPicture} alt="" />
        {t('form:menu.empty.list')}
      </div>
    );
  }

  /**
   * The phone app shows the document. Without one, the page shows the form as it was submitted. Nobody is taken out
   * of another form for it: once the menu is left, the query library calls no `onError` any more.
   */
  function view(entry: ParticipantFormEntry, formType: FormType) {
    // A tap during a running download is dropped: `download.variables` holds the latest entry
    // alone, so a second download would move the spinner to another row.
    if (queryClient.isMutating() > 0) return;
    download.mutate(
      { ...entry, formType },
      {
        onError() {
          console.warn('No PDF found, redirecting to read-only online form.');
          onChoose({ formType, submissionId: submissionNumber(entry), isPreviewMode: true });
        },
      },
    );
  }

  const hasActions = !isOn(SETTING.HIDE_FORM_ACTIONS, company.data);
  return (
    <ul className={styles.list}>
      {participantForms.data?.map((entry) => {
        // Rows keep the services' order. With just `W_FORMS` on, the map holds `w9_form` and
        // `w8_form`, so an entry `ach_transfer_form` is skipped.
        const formType = offered.get(entry.key);
        if (!formType) return null;
        // Adding needs no more than this; viewing also needs a submission id other than "0" and a
        // date.
        const canAct = entry.formEnabled && hasActions;
        return (
          <MenuRow
            key={entry.key}
            entry={entry}
            title={readText(properties.data?.[`forms.${entry.key}`]) || entry.key}
            formType={formType}
            isDownloading={download.isPending && download.variables.key === entry.key}
            onView={
              canAct && wasSubmitted(entry) && entry.submissionDate ? () => view(entry, formType) : undefined
            }
            onAdd={
              canAct
                ? () => onChoose({ formType, submissionId: submissionNumber(entry), isPreviewMode: false })
                : undefined
            }
          />
        );
      })}
    </ul>
  );
}
