/** The class of a part of a flyout, and the mark by which tests find it in the flyout with this id. */
export const flyoutPart = (id: string, name: string) => ({
  className: `gc-flyout-${name}`,
  'data-unique': `gc-flyout-${name}-${id}`,
});
