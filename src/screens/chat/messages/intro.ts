/*
 * Works on a chat list that runs from newest to oldest and deals with its opening, the narration
 * around a scene that stands before any words of the user. The index found by the check is handed
 * to the marking step, which ties the rows together under one block id. The staged id is then read
 * back from the marked head. The height estimate stands apart and needs only the rows and the
 * window.
 */
import { Dimensions } from 'react-native';
import { M, MAX_COLUMN_WIDTH, S, V } from '@/platform/display/scaling';
import { type ChatMessage, nextDeviceId } from '@/services/chat/chatMessage';
import { takeWhile } from './turns';

type Rows = readonly ChatMessage[];

const LINE_HEIGHT = M(24);
const ROW_BASE = V(16);
const SCENE_BASE = ROW_BASE + V(56) + S(16) + V(10) + S(8);
const SCENE_ASSETS = S(115) + S(10) + S(8);
const PLAY_GUIDE_CARD = M(8) + S(3) + M(24) + M(24) + M(8) + S(24) + 3 * M(26);

/** Finds an opening: a scene among the newest rows, before the user has said anything. */
export function checkSequentialProcessing(messages: Rows): {
  needsSequential: boolean;
  sequentialSceneIndice: number;
} {
  // The run ends at the first row of the user, so "bot user scene" yields index -1 and no block.
  const narration = takeWhile(messages, (row) => row.fromBot || row.isSystem || row.isScene);
  const index = narration.findIndex((row) => row.isScene);
  return { needsSequential: index >= 0, sequentialSceneIndice: index };
}

/** Joins the opening around the scene into one block, which its newest row stands for. */
export function markAnimationBlock(messages: Rows, sceneIndex: number, shouldAnimate = true): Rows {
  if (sceneIndex < 0) return messages;
  const animationBlockId = `block_${messages[sceneIndex]?.id ?? nextDeviceId()}`;
  // Older narration joins too, but stops at an earlier scene: "bot scene bot scene bot" gives a
  // size of 1 + 1 + 1 = 3.
  const beforeScene = takeWhile(
    messages.slice(sceneIndex + 1),
    (row) => !row.isScene && (row.fromBot || row.isSystem),
  );
  const size = sceneIndex + 1 + beforeScene.length;
  const blockMessages = messages.slice(0, size).map((row) => ({ ...row, animationBlockId }));
  // The rows stay in the list, and the head also carries copies of them all, itself included.
  // Those copies are made before the head gets its members, so the nesting is one level deep.
  const block = blockMessages.map((row, index) =>
    index === 0
      ? { ...row, isFirstInBlock: true, blockMessages, shouldAnimate }
      : { ...row, isFirstInBlock: false },
  );
  return [...block, ...messages.slice(size)];
}

/** The opening whose turns the list writes one by one. It reports their end; without any it does not. */
export function stagedOpeningIdOf(messages: Rows): string | undefined {
  const head = messages.find((row) => row.isFirstInBlock);
  const hasTurns = head?.blockMessages?.some((row) => !row.isSystem && !row.isScene);
  return head?.shouldAnimate && hasTurns ? head.animationBlockId : undefined;
}

/** An estimate, made before anything is drawn. */
export function willIntroOverflowViewport(
  messages: Rows,
  { hasPlayGuide = false }: { hasPlayGuide?: boolean } = {},
): boolean {
  const window = Dimensions.get('window');
  const textWidth = Math.min(window.width, MAX_COLUMN_WIDTH) - 2 * S(16);
  // At least one, since the row estimate divides by it.
  const charactersPerLine = Math.max(1, Math.floor(textWidth / (0.52 * M(15))));
  const budget = 0.72 * window.height + V(80);

  let total = hasPlayGuide ? PLAY_GUIDE_CARD : 0;
  for (const row of messages) {
    total += estimateRowHeight(row, charactersPerLine);
    if (total > budget) return true;
  }
  return false;
}

function estimateRowHeight({ isScene, assets, text }: ChatMessage, charactersPerLine: number) {
  const base = isScene ? SCENE_BASE + (assets?.length ? SCENE_ASSETS : 0) : ROW_BASE;
  if (!text) return base;
  // An empty line still takes up one: at 40 characters per line, lines of 90, 0 and 2 characters
  // count as 3 + 1 + 1 = 5.
  const lines = text
    .split('\n')
    .reduce((sum, line) => sum + Math.max(1, Math.ceil(line.length / charactersPerLine)), 0);
  return base + lines * LINE_HEIGHT;
}
