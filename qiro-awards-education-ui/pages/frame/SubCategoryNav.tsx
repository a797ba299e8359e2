import type { AwardType } from '#content/dashboard.ts';

interface SubCategoryNavProps {
  awardType: AwardType;
}

/** Leads to the sub-categories of an award type. */
export const SubCategoryNav = (_props: SubCategoryNavProps) => null;
