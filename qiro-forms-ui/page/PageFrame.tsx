import { WizardWrapper, type WizardWrapperProps } from '@zek/responsive-common-ui';

const CONTENT = { display: 'flex', flexDirection: 'column', padding: 0 } as const;

/** The page's frame: what scrolls, between a header and perhaps some buttons. */
export function PageFrame(props: Pick<WizardWrapperProps, 'header' | 'footer' | 'children'>) {
  return (
    <WizardWrapper {...props} useBackToTop={false} styleContent={CONTENT} styleFooter={{ padding: 0 }} />
  );
}
