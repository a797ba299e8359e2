/**
 * Enlarges the texts of a page as a phone does whose owner wants them larger: letters and lines grow, boxes do
 * not. Desktop browsers have no such setting, so the style rules are changed, also those that come later.
 */
export function enlargeText(page: Document, factor: number): void {
  if (factor === 1) return;
  const enlarged = new WeakSet<CSSStyleSheet | Element>();
  const isNew = (owner: CSSStyleSheet | Element) => !enlarged.has(owner) && enlarged.add(owner);

  const enlargeNew = () => {
    for (const sheet of page.styleSheets) if (isNew(sheet)) enlargeRules(sheet.cssRules, factor);
    for (const element of page.querySelectorAll<HTMLElement>('[style*="font-size"]')) {
      if (isNew(element)) enlargeStyle(element.style, factor);
    }
  };
  const base = page.createElement('style');
  base.textContent = ':where(body) { font-size: 16px }';
  page.head.prepend(base);
  new MutationObserver(enlargeNew).observe(page, { childList: true, subtree: true });
  // Linked style sheets come later than their elements.
  page.addEventListener('load', enlargeNew, true);
  enlargeNew();
}

function enlargeRules(rules: CSSRuleList, factor: number): void {
  for (const rule of rules) {
    if ('style' in rule) enlargeStyle(rule.style as CSSStyleDeclaration, factor);
    if ('cssRules' in rule) enlargeRules(rule.cssRules as CSSRuleList, factor);
  }
}

function enlargeStyle(style: CSSStyleDeclaration, factor: number): void {
  for (const part of Array.from(style)) {
    // A shorthand with tokens in it has no parts yet.
    const name = part === 'font-size' && !style.getPropertyValue(part) ? 'font' : part;
    const value = style.getPropertyValue(name);
    // Tokens hold size and line height together: "16px / 24px".
    const isOfText = ['font', 'font-size', 'line-height'].includes(name) || /^[\d.]+px ?\//.test(value);
    if (!isOfText || !value) continue;
    const larger = value.replace(/([\d.]+)(px|rem)/g, (_, size, unit) => `${size * factor}${unit}`);
    style.setProperty(name, larger, style.getPropertyPriority(name));
  }
}
