import { Accordion, AccordionSection, Button } from '@zek/responsive-common-ui';
import { useMemo, useState } from 'react';
import { ButtonRow } from '#core/buttons/ButtonRow.tsx';
import { t } from '#core/texts/index.ts';
import styles from './FilterScreen.module.css';
import type { ListingCriteria, ListingFilter } from './filterSections.ts';
import { SectionFields } from './SectionFields.tsx';
import { isSectionChanged, showSections } from './shownSections.ts';
import { useFilter } from './useFilter.ts';

interface FilterScreenProps {
  listing: string;
  criteria: ListingCriteria;
  /** The earliest and the latest of their dates limit what can be chosen. */
  records: readonly object[];
  /** Called once the filter is applied. */
  handleFilterClose: () => void;
}

/** Where a participant narrows a listing. Only Apply changes the listing. */
export function FilterScreen({ listing, criteria, records, handleFilterClose }: FilterScreenProps) {
  const { sections, defaults } = criteria;
  const [appliedFilter, applyFilter] = useFilter(listing, criteria);
  const [filter, setFilter] = useState(appliedFilter);
  const [clearCount, setClearCount] = useState(0);
  // Reads the dates of all records, of which there may be thousands.
  const shownSections = useMemo(() => showSections(sections, records), [sections, records]);

  function clearAll() {
    setFilter(defaults);
    setClearCount(clearCount + 1);
  }

  function apply() {
    applyFilter(filter);
    handleFilterClose();
  }

  const change = (members: ListingFilter) => setFilter({ ...filter, ...members });

  return (
    <div className={styles.screen}>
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
      <ButtonRow className={styles.buttons}>
        <Button label={t('common.filter.button.clear.all')} onClick={clearAll} />
        <Button label={t('common.filter.button.apply')} onClick={apply} primary />
      </ButtonRow>
    </div>
  );
}
