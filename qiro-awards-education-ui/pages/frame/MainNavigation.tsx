/** Leads to the dashboard and to each award type, on a desktop page. */
export const MainNavigation = () => null;
