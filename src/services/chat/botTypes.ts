/** "story", "role_play" or "challenger"; a plain companion may have none. */
export type BotType = string | null | undefined;

export function isStoryBot(botType: BotType): boolean {
  return botType === 'story';
}

export function isRolePlayBot(botType: BotType): boolean {
  return botType === 'role_play';
}

export function isChallengerBot(botType: BotType): boolean {
  return botType === 'challenger';
}

/** The server's flag decides, null counting as off; without one, what is read like a tale has no times. */
export function resolveShouldShowTimestamp(
  showTimestamp: boolean | null | undefined,
  botType: BotType,
): boolean {
  if (showTimestamp !== undefined) return showTimestamp === true;
  return !isStoryBot(botType) && !isRolePlayBot(botType);
}
