import type { WizardWrapperProps } from '@zek/responsive-common-ui';
import type { ReactNode } from 'react';
import { WizardPage } from './WizardPage.tsx';

export interface WizardSummaryFrameProps extends Pick<WizardWrapperProps, 'header' | 'footer' | 'children'> {
  carryForwardSummary?: ReactNode;
  confirmation?: ReactNode;
}

/** The step on which the participant reads everything once more before handing it in. */
export const WizardSummaryFrame = ({
  children,
  carryForwardSummary,
  confirmation,
  ...page
}: WizardSummaryFrameProps) => (
  <WizardPage {...page}>
    {children}
    {carryForwardSummary}
    {confirmation}
  </WizardPage>
);
