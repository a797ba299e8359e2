import { Modal, SelectedListItem, Selector } from '@zek/responsive-common-ui';
import { useEffect, useState } from 'react';
import { ACTIVITY_TYPE_PAGES, type ActivityType } from '#core/activity/activityTypes.ts';
import { useData } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import { reportTypeSelected } from '../activityAnalytics.ts';
import { availableActivities } from '../availableActivities.ts';

/** Milliseconds for which the new choice can be seen before the screen changes. */
const CHOICE_TIME = 500;

/** Shows which list is open, and opens another one. */
export function ActivitySelector({ type }: { type: ActivityType }) {
  const available = availableActivities(useData('AVAILABLE_TYPES'));
  const [isOpen, setOpen] = useState(false);
  const [choice, setChoice] = useState<{ next: ActivityType } | null>(null);
  const shown = choice?.next ?? type;

  // Whoever has left the screen meanwhile is not brought back. The address tells, also while the next screen loads.
  useEffect(() => {
    if (!choice) return;
    const address = window.location.hash;
    const timer = setTimeout(() => {
      setOpen(false);
      if (window.location.hash === address) window.location.hash = ACTIVITY_TYPE_PAGES[choice.next].uri;
    }, CHOICE_TIME);
    return () => clearTimeout(timer);
  }, [choice]);

  function choose(next: ActivityType) {
    reportTypeSelected(next);
    setChoice({ next });
  }

  return (
    <>
      <Selector selected={t(ACTIVITY_TYPE_PAGES[shown].displayName)} handleSelect={() => setOpen(true)} />
      <Modal
        show={isOpen}
        onClose={() => setOpen(false)}
        closeOnOutsideClick
        title={t('common.activity.selector.modal.title')}
        styleHeader={{ paddingBottom: 8, borderBottom: 'var(--kol-separator)' }}
      >
        <SelectedListItem
          data={available.map((id) => ({
            id,
            title: t(ACTIVITY_TYPE_PAGES[id].title),
            description: t(ACTIVITY_TYPE_PAGES[id].description),
          }))}
          selectedActivity={shown}
          handleOnClick={choose}
          noBorderLastElement
        />
      </Modal>
    </>
  );
}
