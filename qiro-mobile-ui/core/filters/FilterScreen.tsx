import { Accordion, AccordionSection, Button } from '@zek/responsive-common-ui';
import { useMemo, useState } from 'react';
import { InfoMessage } from '../lists/InfoMessage.tsx';
import { useAppDispatch, useAppSelector } from '../store/mobileStore.ts';
import { useTexts } from '../texts/index.ts';
import styles from './FilterScreen.module.css';
import { filterDefinitions, isListingKey, type ListingKey } from './filterDefinitions.ts';
import { applyFilters } from './filterReducers.ts';
import type { ListingFilter } from './filterSections.ts';
import { SectionFields } from './SectionFields.tsx';
import { isSectionChanged, showSections } from './shownSections.ts';

interface FilterScreenProps {
  /** The key of the listing to narrow, which may come from the page's address. */
  actionPrefix: string;
  /** Called once the filter is applied. */
  handleFilterClose: () => void;
}

/** Where a participant narrows a listing. Only Apply changes the listing. */
export function FilterScreen({ actionPrefix, handleFilterClose }: FilterScreenProps) {
  const t = useTexts();
  return isListingKey(actionPrefix) ? (
    <FilterForm listing={actionPrefix} handleFilterClose={handleFilterClose} />
  ) : (
    <InfoMessage label={t('common.empty.filter')} style={{ height: '100vh' }} />
  );
}

interface FilterFormProps extends Pick<FilterScreenProps, 'handleFilterClose'> {
  listing: ListingKey;
}

function FilterForm({ listing, handleFilterClose }: FilterFormProps) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const { selector, defaults, sections } = filterDefinitions[listing];
  const appliedFilter = useAppSelector((state) => selector(state).filter);
  const records = useAppSelector((state) => selector(state).fetch.data);
  const [filter, setFilter] = useState(appliedFilter);
  const [clearCount, setClearCount] = useState(0);
  // Reads the dates of all records, of which there may be thousands.
  const shownSections = useMemo(() => showSections(sections, records), [sections, records]);

  function clearAll() {
    setFilter(defaults);
    setClearCount(clearCount + 1);
  }

  function apply() {
    dispatch(applyFilters(listing, filter));
    handleFilterClose();
  }

  const change = (members: ListingFilter) => setFilter({ ...filter, ...members });

  return (
    <>
      <div className={styles.sections}>
        <Accordion>
          {shownSections.map((section) => {
            const isChanged = isSectionChanged(section, filter, defaults);
            return (
              <AccordionSection key={section.recordProperty} label={t(section.label)} isChanged={isChanged}>
                {/* The date controls remember which range was picked at once; clearing makes them forget. */}
                <SectionFields
                  key={clearCount}
                  section={section}
                  filter={filter}
                  isChanged={isChanged}
                  onChange={change}
                />
              </AccordionSection>
            );
          })}
        </Accordion>
      </div>
      <div className={styles.buttons}>
        <Button label={t('common.filter.button.clear.all')} onClick={clearAll} />
        <Button label={t('common.filter.button.apply')} onClick={apply} primary />
      </div>
    </>
  );
}
