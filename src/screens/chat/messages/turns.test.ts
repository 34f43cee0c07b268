/*
 * Checks how turns and openings are cut out of a chat and how buttons move between its rows. Rows
 * are built from a string of senders, newest first, with their positions as ids. Several cases
 * compare by identity, since rows that need no change must come back as the same list.
 */
import { rowsFrom } from '@/testing/chatRows';
import { checkSequentialProcessing, markAnimationBlock } from './intro';
import {
  applyCarriedButtonsToLastBot,
  applyReadAloudButtons,
  captureLastBotButtons,
  getDeleteTurnMessageIds,
  getRegeneratingMessageIds,
  lastTurnHasUserMessage,
  removePlayButtons,
  updateMessagesWithPlayButton,
} from './turns';

// The third column holds the ids of the answer, the fourth those of the whole turn. A scene
// between two bot rows belongs to the turn but is no question, hence false in the last case.
test.each([
  ['bot bot user bot', '01', '012', true],
  ['bot system user', '0', '012', true],
  ['user bot', '', '0', true],
  ['bot scene bot user', '0', '01', false],
])('the last turn of "%s"', (senders, botIds, allIds, wasAsked) => {
  const rows = rowsFrom(senders);
  expect(getDeleteTurnMessageIds(rows)).toEqual({
    botMessageIds: [...botIds],
    allMessageIds: [...allIds],
  });
  // A Set made from a string holds its single characters, which are the ids here.
  expect(getRegeneratingMessageIds(rows)).toEqual(new Set(botIds));
  expect(lastTurnHasUserMessage(rows)).toBe(wasAsked);
});

// The user's row ends the first opening after four rows, and an older scene ends the second after
// three. In the third the user spoke after the scene, so nothing is marked.
test.each([
  ['bot scene bot system user', 4],
  ['bot scene bot scene bot', 3],
  ['bot user scene', 0],
])('the opening of "%s" has %d rows', (senders, size) => {
  const rows = rowsFrom(senders);
  const marked = markAnimationBlock(rows, checkSequentialProcessing(rows).sequentialSceneIndice);
  expect(marked.filter((row) => row.animationBlockId === 'block_1')).toHaveLength(size);
  expect(marked[0]?.blockMessages?.length ?? 0).toBe(size);
  expect(marked.slice(size)).toEqual(rows.slice(size));
});

test('buttons come off inside a block too, and return there after a deleted turn', () => {
  // The buttons are set before the block is made, so the head's copy among the members has them as
  // well.
  const opening = markAnimationBlock(updateMessagesWithPlayButton(rowsFrom('bot scene')), 1);
  const bare = removePlayButtons(opening);
  expect(bare[0]?.blockMessages?.[0]?.showPlayButton).toBe(false);
  expect(removePlayButtons(bare)).toBe(bare);

  // Regenerate was captured as true but is dropped, because only a scene and no user row precedes
  // the answer.
  const restored = applyCarriedButtonsToLastBot(bare, captureLastBotButtons(opening), true);
  expect(restored[0]?.blockMessages?.[0]).toMatchObject({
    showPlayButton: true,
    showRegenerateButton: false,
  });
});

test.each([true, false])('delete is carried over as far as it is enabled: %s', (isEnabled) => {
  const rows = rowsFrom('bot user');
  const carried = captureLastBotButtons(updateMessagesWithPlayButton(rows, true, true, true));
  const [newest] = applyCarriedButtonsToLastBot(rows, carried, isEnabled);
  expect(newest).toMatchObject({ showRegenerateButton: true, showDeleteButton: isEnabled });
});

test("only the bot's words can be read aloud", () => {
  // A blank text with a picture makes row 1 media only, so it gets no button although the bot sent
  // it.
  const rows = rowsFrom('bot bot user').map((row) =>
    row.id === '1' ? { ...row, text: ' ', media_url: 'picture.webp' } : row,
  );
  const offered = applyReadAloudButtons(rows);
  expect(offered.map((row) => row.showReadAloudButton)).toEqual([true, undefined, undefined]);
  expect(applyReadAloudButtons(offered)).toBe(offered);
});
