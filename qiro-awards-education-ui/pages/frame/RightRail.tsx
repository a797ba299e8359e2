interface RightRailProps {
  /** Shows whom the participant can ask. */
  hasAdvisor: boolean;
}

/** Stands beside the page on a desktop, with the search, the saved articles and the advisor. */
export const RightRail = (_props: RightRailProps) => null;
