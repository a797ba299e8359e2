/** What reports tell of the element that was pressed. */
export const marksOf = (element: Element) => ({
  id: element.id,
  href: element.getAttribute('href') ?? '',
});
