/** What a screen reader finds in the browser's accessibility tree. */
interface AccessibleNode {
  nodeId: string;
  parentId?: string;
  role?: { value: string };
  name?: { value: string };
  description?: { value: string };
}

/** Sends a command to the browser, as its developer tools do. */
type SendCommand = (method: string, values?: object) => Promise<unknown>;

/** Names and descriptions of these are said on the way in. */
const GROUPS = ['dialog', 'alertdialog', 'group', 'radiogroup', 'region', 'table', 'tablist'];

/** Finds the focus in the innermost of the documents that frame each other. */
const FIND_FOCUS = `(() => {
  let { activeElement } = document;
  while (activeElement?.contentDocument) activeElement = activeElement.contentDocument.activeElement;
  return activeElement;
})()`;

/**
 * What is heard of the focus, such as `dialog "Cancel Order" (Are you sure?) > button "Close"`: role, name and
 * description of the control, after those of the groups around it.
 */
export async function readFocus(send: SendCommand): Promise<string> {
  const { result } = (await send('Runtime.evaluate', { expression: FIND_FOCUS })) as {
    result: { objectId: string };
  };
  const { nodes } = (await send('Accessibility.getPartialAXTree', { objectId: result.objectId })) as {
    nodes: AccessibleNode[];
  };
  const parentOf = ({ parentId }: AccessibleNode) => nodes.find(({ nodeId }) => nodeId === parentId);
  const heard: string[] = [];
  for (let node = nodes[0]; node; node = parentOf(node)) {
    const { role, name, description } = node;
    if (node !== nodes[0] && !(name?.value && GROUPS.includes(role?.value ?? ''))) continue;
    heard.unshift(
      `${role?.value} "${name?.value ?? ''}"${description?.value ? ` (${description.value})` : ''}`,
    );
  }
  return heard.join(' > ');
}

/**
 * Tells what the live regions of a page say. Screen readers skip those that come with their text, unless they are
 * alerts, and what lies behind a dialog or is inert. The function stands alone: drivers send it to pages.
 */
export function listenTo(hear: (text: string) => void): void {
  const isSilent = (region: Element) => {
    const dialogs = document.querySelectorAll('dialog:modal');
    const dialog = dialogs[dialogs.length - 1];
    return region.closest('[inert]') !== null || (dialog !== undefined && !dialog.contains(region));
  };
  new MutationObserver((changes) => {
    const added = changes.flatMap(({ addedNodes }) => [...addedNodes]);
    const elements = added.filter((node) => node instanceof Element);
    const alerts = elements.flatMap((element) => [
      ...(element.matches('[role=alert]') ? [element] : []),
      ...element.querySelectorAll('[role=alert]'),
    ]);
    const regions = changes
      .map(({ target }) => (target instanceof Element ? target : target.parentElement))
      .map((place) => place?.closest('[role=status], [role=alert], [role=log], [aria-live=polite]') ?? null)
      .filter((region) => region !== null && !elements.some((element) => element.contains(region)));
    for (const region of new Set([...alerts, ...regions])) {
      if (!region?.isConnected || isSilent(region)) continue;
      const isWhole = region.ariaAtomic !== 'false';
      const texts = isWhole ? [region] : elements.filter((element) => region.contains(element));
      for (const { textContent } of texts) if (textContent?.trim()) hear(textContent.trim());
    }
  }).observe(document, { subtree: true, childList: true, characterData: true });
}
