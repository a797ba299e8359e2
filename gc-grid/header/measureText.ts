let ruler: HTMLElement | undefined;

/** Measures texts in the font of an element. All headings of a page share one hidden ruler. */
export function textMeasure(element: Element): (text: string) => number {
  ruler ??= document.createElement('div');
  if (!ruler.isConnected) document.body.append(ruler);
  const { fontSize, fontFamily, fontWeight } = getComputedStyle(element);
  const styles = { position: 'absolute', visibility: 'hidden', whiteSpace: 'nowrap', top: '0', left: '0' };
  Object.assign(ruler.style, styles, { fontSize, fontFamily, fontWeight });

  const drawn = ruler;
  return (text) => {
    drawn.textContent = text;
    const { width } = drawn.getBoundingClientRect();
    drawn.textContent = '';
    return width;
  };
}
