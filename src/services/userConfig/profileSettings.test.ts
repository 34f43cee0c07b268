/*
 * Checks which rows of the settings menu survive normalizing, and that null stands for a menu
 * without usable rows.
 */
import { normalizeProfileSettings } from './profileSettings';

/**
 * A valid row to vary: being an action, it needs no link.
 */
const row = { id: 'faq', type: 'action', label: 'FAQ', icon: 'help' };

// An unusable open_external only becomes null, whereas an unknown platform costs the whole row.
test.each([
  ['no list', { rows: [row] }, null],
  ['an empty list', [], null],
  ['a row that navigates nowhere', [{ ...row, type: 'navigate' }], null],
  ['an empty label', [{ ...row, label: '' }, row], [row]],
  ['two rows of one id', [row, { ...row, label: 'Other' }], [row]],
  ['fields of a newer server', [{ ...row, badge: 3 }], [{ ...row, badge: 3 }]],
  [
    'an unusable "open_external"',
    [{ ...row, open_external: 'yes' }],
    [{ ...row, open_external: null }],
  ],
  ['an unknown platform', [{ ...row, platforms: ['tv'] }], null],
])('%s', (_case, rows, kept) => {
  expect(normalizeProfileSettings(rows)).toEqual(kept);
});
