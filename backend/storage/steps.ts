/**
 * What has changed in tables that people already have, oldest first: an area's `CREATE TABLE IF NOT
 * EXISTS` makes only those that are missing. A database notes how many it has taken, so add at the end
 * and change none. Each is SQL such as `ALTER TABLE bots ADD COLUMN mood TEXT`.
 */
export const STEPS: readonly string[] = [
  // A reward is noted as seen among the events.
  'DROP TABLE IF EXISTS daily_checkins',
];
