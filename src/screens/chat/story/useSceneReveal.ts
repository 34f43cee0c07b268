import { useEffect, useRef, useState } from 'react';

const PAUSE_MS = 50;
const TYPING_MS = 800;

/** An opening that was played to its end is drawn whole from then on. */
const revealedSceneBlockIds = new Set<string>();

const BEGINNING = { revealedCount: 0, isTyping: false };

/** Each is called at most once. */
export interface RevealCallbacks {
  onFirstTypingStart?: () => void;
  onFirstBotRevealed?: () => void;
  onAllRevealed?: () => void;
}

interface RevealOptions extends RevealCallbacks {
  blockId: string;
  turnCount: number;
  shouldAnimate: boolean;
  /** The reveal waits for the overlay to go, and then begins anew. */
  showKaraoke: boolean;
}

/** Plays an opening's turns one by one, each after a moment of typing. */
export function useSceneReveal({
  blockId,
  turnCount,
  shouldAnimate,
  showKaraoke,
  ...callbacks
}: RevealOptions) {
  const [isStaged] = useState(() => shouldAnimate && !revealedSceneBlockIds.has(blockId));
  const [isFinished, setIsFinished] = useState(!isStaged);
  const [step, setStep] = useState(BEGINNING);

  if (!isFinished && showKaraoke && step !== BEGINNING) setStep(BEGINNING);
  if (!isFinished && !showKaraoke && step.revealedCount >= turnCount) setIsFinished(true);

  useEffect(() => {
    if (isFinished || showKaraoke) return;
    const { revealedCount, isTyping } = step;
    const next = { revealedCount: revealedCount + (isTyping ? 1 : 0), isTyping: !isTyping };
    const timer = setTimeout(() => setStep(next), isTyping ? TYPING_MS : PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isFinished, showKaraoke, step]);

  useEffect(() => {
    if (isStaged && isFinished) revealedSceneBlockIds.add(blockId);
  }, [isStaged, isFinished, blockId]);

  const revealedCount = isFinished ? turnCount : step.revealedCount;
  const isTyping = !isFinished && step.isTyping;
  useOnce(isTyping && revealedCount === 0, callbacks.onFirstTypingStart);
  useOnce(revealedCount > 0, callbacks.onFirstBotRevealed);
  useOnce(turnCount > 0 && revealedCount >= turnCount, callbacks.onAllRevealed);

  return { isStaged, isFinished, revealedCount, isTyping };
}

function useOnce(isDue: boolean, callback: (() => void) | undefined): void {
  const wasCalled = useRef(false);
  useEffect(() => {
    if (!isDue || !callback || wasCalled.current) return;
    wasCalled.current = true;
    callback();
  }, [isDue, callback]);
}
