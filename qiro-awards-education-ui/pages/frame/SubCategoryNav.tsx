/*
 * Draws a link with two icons for each sub-category of an award type and marks the one that the
 * address names. The address alone holds the choice: a click changes the hash, the parameters
 * follow, and the hook below sends a report when the id differs from the last one reported.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useParams } from 'react-router';
import { updatePageInfo } from '#core/analytics/analytics.ts';
import type { AwardType } from '#core/content/dashboard.ts';
import { routes } from '#core/routes.ts';
import './SubCategoryNav.css';

interface SubCategoryNavProps {
  awardType: AwardType;
}

/** Leads to the sub-categories of an award type. */
export function SubCategoryNav({ awardType: { id, subCategories } }: SubCategoryNavProps) {
  const { subCategoryId } = useParams();
  // Without a sub-category in the address, or with an unknown one, this passes undefined, which
  // the hook treats as the empty id.
  useReportedChange(subCategories.find((subCategory) => subCategory.id === subCategoryId));
  return (
    <ul className="subCatNav__base">
      {subCategories.map((subCategory) => {
        const isActive = subCategory.id === subCategoryId;
        return (
          <li key={subCategory.id} className="subCatNav__item">
            <a
              className={classes('subCatNav__link', isActive && 'subCatNav__link-is-active')}
              href={`#${routes.awardType(id, subCategory.id)}`}
              aria-current={isActive ? 'page' : undefined}
              data-unique={`icn_subcategoryicon${subCategory.name}`}
            >
              <img className="subCatNav__icon--dark" src={subCategory.icon} alt="" />
              <img className="subCatNav__icon--light" src={lightIcon(subCategory.icon)} alt="" />
              <h2 className="subCatNav__text">{subCategory.name}</h2>
            </a>
          </li>
        );
      })}
    </ul>
  );
}

/** The same drawing for a dark ground lies beside it. */
const lightIcon = (address: string) => `${address.split('.svg')[0]}_negative.svg`;

/** Reports that another sub-category shows. The first one belongs to the page's own report. */
function useReportedChange(shown: { id: string; name: string } | undefined): void {
  const id = shown?.id ?? '';
  // Starts with the id of the first render, so the first run of the effect finds no difference and
  // stays silent. Opened without a sub-category it holds ''; a change to 'basics' then reports
  // once, and going back to none reports again with empty id and name.
  const reported = useRef(id);
  // Reads the name at the time of the call, so a new object with the same id does not run the
  // effect again.
  const report = useEffectEvent(() => updatePageInfo({ id, name: shown?.name ?? '' }, { isReported: true }));
  useEffect(() => {
    if (reported.current === id) return;
    reported.current = id;
    report();
  }, [id]);
}
