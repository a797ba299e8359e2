import { WizardWrapper, type WizardWrapperProps } from '@zek/responsive-common-ui';

/** The page of a step, as large as the view: content that scrolls between its header and its buttons. */
export const WizardPage = (props: WizardWrapperProps) => (
  <WizardWrapper
    useBackToTop={false}
    style={{ position: 'absolute', inset: 0 }}
    styleContent={{ paddingTop: 0 }}
    styleFooter={{ padding: 0 }}
    {...props}
  />
);
