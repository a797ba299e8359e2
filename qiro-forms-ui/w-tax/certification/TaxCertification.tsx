import { useWizard } from '../useWizard.ts';
import { W8Certification } from './W8Certification.tsx';
import { W9Certification } from './W9Certification.tsx';

/** The certifications of the form that the answers ask for. */
export function TaxCertification() {
  const { answers } = useWizard();
  return answers.wformType === 'W8' ? <W8Certification /> : <W9Certification />;
}
