import { DATE_FORMAT, type DateArray, utils } from '@zek/responsive-common-ui';
import { formatDate } from '@zek/responsive-common-ui/date-pattern';
import { usePreviewMode } from '../../engine/previewMode.ts';
import { signerOf } from '../answers/wTaxAnswers.ts';
import { useWizard } from '../useWizard.ts';

/** Who signs and when, as the declarations name them: today, unless the form is on file. */
export function useSigner(signedOn: DateArray | null) {
  const isPreviewMode = usePreviewMode();
  const { answers, participant } = useWizard();
  const day = formatDate(utils.arrayToDate(signedOn) ?? new Date(), DATE_FORMAT.TEXT);
  return {
    fullName: signerOf(answers, participant.fullName),
    date: (isPreviewMode && answers.submissionDate) || day,
  };
}
