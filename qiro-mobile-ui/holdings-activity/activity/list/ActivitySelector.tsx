import { Modal, SelectedListItem, Selector } from '@zek/responsive-common-ui';
import { useEffect, useState } from 'react';
import {
  ACTIVITY_TYPE_PAGES,
  type ActivityType,
  getActivityTypeOptions,
} from '../../../core/activity/activityTypes.ts';
import { useAppDispatch, useAppSelector } from '../../../core/store/mobileStore.ts';
import { updateActivityType } from '../../../core/store/uiActions.ts';
import { useTexts } from '../../../core/texts/index.ts';
import { reportTypeSelected } from '../activityAnalytics.ts';
import { availableActivities } from '../availableActivities.ts';

/** Milliseconds for which the new choice can be seen before the screen changes. */
const CHOICE_TIME = 500;

/** Shows which list is open, and opens another one. */
export function ActivitySelector() {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const availableTypes = useAppSelector(({ activity }) => activity.availableTypes.data);
  const selectedActivity = useAppSelector(({ activity }) => activity.common.selectedActivity);
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState<ActivityType | null>(null);

  // Who leaves the screen meanwhile must not be brought back, not even while the next one still loads.
  useEffect(() => {
    if (!chosen) return;
    const address = window.location.hash;
    const timer = setTimeout(() => {
      setChosen(null);
      setOpen(false);
      if (window.location.hash === address) window.location.hash = ACTIVITY_TYPE_PAGES[chosen].uri;
    }, CHOICE_TIME);
    return () => clearTimeout(timer);
  }, [chosen]);

  function choose(type: ActivityType) {
    dispatch(updateActivityType(type));
    reportTypeSelected(t, type);
    setChosen(type);
  }

  const available = availableActivities(availableTypes);
  return (
    <>
      <Selector
        selected={t(ACTIVITY_TYPE_PAGES[selectedActivity].displayName)}
        handleSelect={() => setOpen(true)}
      />
      <Modal
        show={isOpen}
        onClose={() => setOpen(false)}
        closeOnOutsideClick
        title={t('common.activity.selector.modal.title')}
        styleHeader={{ paddingBottom: 8, borderBottom: 'var(--separator)' }}
      >
        <SelectedListItem
          data={getActivityTypeOptions(t).filter(({ id }) => available.includes(id))}
          selectedActivity={selectedActivity}
          handleOnClick={choose}
          noBorderLastElement
        />
      </Modal>
    </>
  );
}
