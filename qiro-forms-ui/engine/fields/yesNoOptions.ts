import { t } from '../../texts/index.ts';

/** The answers to a question that a form keeps as a boolean. */
export const yesNoBooleans = (disabled = false) => [
  { id: true, displayName: t('yes'), disabled },
  { id: false, displayName: t('no'), disabled },
];

/** The answers to a question that decides how the form goes on. */
export const yesNoAnswers = () =>
  [
    { id: 'YES', displayName: t('yes') },
    { id: 'NO', displayName: t('no') },
  ] as const;
