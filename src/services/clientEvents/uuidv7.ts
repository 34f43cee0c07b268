const MAX_SEQUENCE = 0xfff;

let lastMs = 0;
let sequence = 0;

/**
 * A UUID version 7. Its texts rise strictly within a process run, also when many are made in one
 * millisecond or the clock steps back.
 */
export function uuidv7(ms: number = Date.now()): string {
  if (ms > lastMs) {
    lastMs = ms;
    sequence = 0;
  } else if (sequence === MAX_SEQUENCE) {
    lastMs += 1;
    sequence = 0;
  } else {
    sequence += 1;
  }

  const time = hex(lastMs, 12);
  const versionAndSequence = hex(0x7000 + sequence, 4);
  const variant = hex(0x8000 + random(0x4000), 4);
  const node = hex(random(0x10000), 4) + hex(random(0x10000), 4) + hex(random(0x10000), 4);
  return `${time.slice(0, 8)}-${time.slice(8)}-${versionAndSequence}-${variant}-${node}`;
}

/** The time in an id, or 0 when it cannot be read. */
export function uuidv7TimestampMs(id: string): number {
  const time = /^([0-9a-f]{8}).([0-9a-f]{4})/.exec(id);
  return time ? Number.parseInt(`${time[1]}${time[2]}`, 16) : 0;
}

const hex = (value: number, digits: number) => value.toString(16).padStart(digits, '0');
const random = (below: number) => Math.floor(Math.random() * below);
