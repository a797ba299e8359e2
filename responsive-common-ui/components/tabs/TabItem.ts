/** One entry of a tab bar, a pill row or a switch. */
export interface TabItem<Id extends string | number = string | number> {
  id: Id;
  displayName: string;
}
