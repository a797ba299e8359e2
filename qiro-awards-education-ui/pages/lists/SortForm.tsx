/*
 * Offers the orders of a list, as chips on a phone and as radio buttons elsewhere, and reports the
 * one chosen. The form keeps no state: the choices, the selected key and sortBy come from
 * useSorting, which stores a choice and hands the new selection back through the props.
 */
import './SortForm.css';
import { eventsTracking, sortUpdate, updatePageInfo } from '#core/analytics/analytics.ts';
import { Chip } from '#core/controls/Chip.tsx';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';
import type { SortChoice } from './sorting.ts';
import type { SortedList } from './useSorting.ts';

/** Chooses the order of a list. */
export function SortForm({ choices, selected, isSearch, sortBy }: SortedList) {
  const t = useTexts();

  function choose({ key, label }: SortChoice) {
    // Stores the choice and returns the first article of the new order, which the props of this
    // render do not have yet. It is undefined for an empty list, and the report then gets an empty
    // string.
    const top = sortBy(key);
    const name = t(label);
    eventsTracking({
      eventName: `sort by ${name}`,
      eventAction: 'change',
      type: 'sorting',
      subCategory5: isSearch ? 'search' : '',
      eventType: 'event',
    });
    sortUpdate({ name, topResult: (isSearch ? top?.title : top?.headline) ?? '' });
    updatePageInfo({ name }, { isReported: true, isSearch: true });
  }

  return (
    <form name="sortForm-form" className="sortForm__form" data-unique="frm_sortingForm">
      <fieldset className="sortForm__choices">
        <legend className="sortForm__legend">{t('aggregated.sortby.label')}</legend>
        <ul className="sortForm__inputList">
          {choices.map((choice) => {
            const { key, label } = choice;
            // The key is also the id that the label points to, so no two choices of a list may
            // share one. The two mostRecent orders do, and cannot be offered together.
            const field = { id: key, name: 'filter', value: key, 'data-unique': `rdo_${key}` };
            return (
              <li key={key}>
                {isPhone ? (
                  <Chip {...field} isActive={key === selected} onClick={() => choose(choice)}>
                    {t(label)}
                  </Chip>
                ) : (
                  <>
                    <input
                      {...field}
                      type="radio"
                      className="sortForm__input"
                      checked={key === selected}
                      onChange={() => choose(choice)}
                    />
                    <label htmlFor={key} className="sortForm__inputLabel">
                      {t(label)}
                    </label>
                  </>
                )}
              </li>
            );
          })}
        </ul>
      </fieldset>
    </form>
  );
}
