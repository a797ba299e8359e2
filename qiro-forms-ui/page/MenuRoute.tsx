/*
 * Shows the menu and turns a choice into a step to the form. The form type goes into the address,
 * the rest of the choice into the router's state, where FormStep reads it.
 */
import { handlePostMessage } from '@zek/responsive-common-ui/host';
import { useNavigate } from 'react-router';
import { FormsMenu } from '../menu/FormsMenu.tsx';
import { t } from '../texts/index.ts';
import { PageFrame } from './PageFrame.tsx';
import { PageHeader } from './PageHeader.tsx';

/** The page's first step: the participant's forms. */
export function MenuRoute() {
  const navigate = useNavigate();
  // Leaving the menu is up to the host, so this only sends a message.
  const close = () => handlePostMessage({ appName: 'forms', action: 'closeModal' });
  return (
    <PageFrame
      header={
        <PageHeader
          title={t('form:menu.bar.forms')}
          label={t('close')}
          buttonTestId="close-menu-btn"
          onClick={close}
        />
      }
    >
      <FormsMenu
        onChoose={({ formType, ...shown }) => navigate(`/form/${formType}`, { replace: true, state: shown })}
      />
    </PageFrame>
  );
}
