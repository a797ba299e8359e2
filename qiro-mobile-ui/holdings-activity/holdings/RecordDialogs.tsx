/*
 * Renders the agreement and restrictions dialogs of a record's page from flags in the store, and
 * closes them when that page goes. Since the flags outlive the component, a dialog left open would
 * otherwise show up again on the next page that renders this.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '../../core/store/mobileStore.ts';
import { toggleAgreementModal, toggleRestrictionsModal } from '../../core/store/uiActions.ts';
import { useFreshResource } from '../../core/store/useFreshResource.ts';
import { GrantAgreementModal } from './actions/GrantAgreementModal.tsx';
import type { RestrictionsResource } from './holding.ts';
import { RestrictionsModal } from './modals/RestrictionsModal.tsx';

interface RecordDialogsProps {
  restrictionsResource: RestrictionsResource;
}

/** What the actions of a record open over its page. They end with the page. */
export function RecordDialogs({ restrictionsResource }: RecordDialogsProps) {
  const dispatch = useAppDispatch();
  const { showAgreementModal, showRestrictionsModal } = useAppSelector(({ holdings }) => holdings.common);

  // An effect event sees the flags of the latest render. A plain function caught by the effect
  // below would know only those of the first, when a dialog opened later was still closed.
  const close = useEffectEvent(() => {
    // The actions toggle, so one is sent only for a dialog that is showing.
    if (showAgreementModal) dispatch(toggleAgreementModal());
    if (showRestrictionsModal) dispatch(toggleRestrictionsModal());
  });
  // With no dependencies, the cleanup runs when the page goes and not at each change of a flag.
  useEffect(() => () => close(), []);

  return (
    <>
      {showAgreementModal && <GrantAgreementModal />}
      {showRestrictionsModal && <Restrictions resource={restrictionsResource} />}
    </>
  );
}

function Restrictions({ resource }: { resource: RestrictionsResource }) {
  const dispatch = useAppDispatch();
  const { restrictionId, restrictionGrantDate } = useAppSelector(({ holdings }) => holdings.common);
  const id = restrictionId ?? '';
  const [restrictions, reload] = useFreshResource(resource, { id });
  return (
    <RestrictionsModal
      record={{ id, grantDate: restrictionGrantDate }}
      restrictions={restrictions}
      onRefresh={reload}
      onClose={() => dispatch(toggleRestrictionsModal())}
    />
  );
}
