import type { CDPSession, Page } from '@playwright/test';

/** What a person acts on, and must be able to tell from everything else. */
const CONTROLS = new Set([
  'alertdialog',
  'button',
  'checkbox',
  'combobox',
  'dialog',
  'link',
  'menuitem',
  'option',
  'radio',
  'radiogroup',
  'searchbox',
  'slider',
  'spinbutton',
  'switch',
  'tab',
  'textbox',
]);

/** Controls that a screen reader calls nothing, by an id, or as it calls another one. */
export async function misnamedControls(page: Page): Promise<string[]> {
  const session = await page.context().newCDPSession(page);
  const faults: string[] = [];
  const shownText = await page.locator('body').innerText();
  const isId = (word: string) => word.includes('_') && !shownText.includes(word);
  let met = new Set<string>();
  for (const node of await readInOrder(session)) {
    const role = String(node.role?.value);
    const name = String(node.name?.value ?? '').trim();
    // A list may hold what another list holds too.
    if (role === 'heading') met = new Set();
    if (node.ignored || !CONTROLS.has(role)) continue;

    const testId = await testIdOf(session, node.backendDOMNodeId);
    const spoken = `${role} "${name}"`;
    if (!name) faults.push(`no name: ${role} ${testId}`);
    else if (name === testId || name.split(/[\s,.:]+/).some(isId))
      faults.push(`an id for a name: ${spoken}`);
    else if (met.has(spoken)) faults.push(`twice: ${spoken}`);
    met.add(spoken);
  }
  await session.detach();
  return faults;
}

/** The browser's own tree, or of it the dialog in which the focus is held. */
async function readInOrder(session: CDPSession) {
  const { nodes } = await session.send('Accessibility.getFullAXTree');
  const byId = new Map(nodes.map((node) => [node.nodeId, node]));
  const has = (node: (typeof nodes)[number], property: string) =>
    node.properties?.some(({ name, value }) => name === property && value.value === true);

  let root = nodes.findLast((node) => has(node, 'focused'));
  while (root && !has(root, 'modal')) root = byId.get(root.parentId ?? '');
  const withChildren = (id: string): typeof nodes => {
    const node = byId.get(id);
    return node ? [node, ...(node.childIds ?? []).flatMap(withChildren)] : [];
  };
  return withChildren((root ?? nodes[0])?.nodeId ?? '');
}

async function testIdOf(session: CDPSession, backendNodeId: number | undefined) {
  const { node } = await session.send('DOM.describeNode', { backendNodeId });
  const { attributes = [] } = node;
  const place = attributes.indexOf('data-testid');
  return place < 0 ? undefined : attributes[place + 1];
}
