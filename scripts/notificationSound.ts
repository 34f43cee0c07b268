/*
 * Computes a short chime of two notes and writes it as a WAVE file when the script runs. Samples
 * are first summed as plain numbers, then clamped and packed into 16 bits behind a header. The
 * rate is shared by the drawing and the header, so that pitch and length come out right.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { projectRoot } from './settings';

const SAMPLE_RATE = 22_050;
const DURATION_SECONDS = 0.6;
/**
 * A note peaks below 1.31, so two together stay under 2.62 × 0.32 = 0.84 and are not clipped.
 */
const LOUDNESS = 0.32;
const FILE = join(projectRoot, 'src', 'assets', 'sounds', 'notification.wav');

/**
 * The second note enters while the first still sounds at about 37 percent, as exp(-11 × 0.09)
 * gives.
 */
const NOTES = [
  { startsAt: 0, frequency: 783.99, fadesBy: 11 },
  { startsAt: 0.09, frequency: 1174.66, fadesBy: 9 },
];

// The functions below are hoisted but the constants above are not, so these calls must come after
// them.
mkdirSync(dirname(FILE), { recursive: true });
writeFileSync(FILE, waveFile(drawSamples()));

function drawSamples(): number[] {
  const length = Math.round(SAMPLE_RATE * DURATION_SECONDS);
  return Array.from({ length }, (_, index) => {
    const time = index / SAMPLE_RATE;
    // Stays at 1 until 0.05 seconds before the end, then falls evenly: 0.5 at 0.575 seconds.
    const lastMoments = Math.min(1, (DURATION_SECONDS - time) / 0.05);
    const sum = NOTES.reduce((total, note) => total + bell(time - note.startsAt, note), 0);
    return sum * LOUDNESS * lastMoments;
  });
}

function bell(time: number, { frequency, fadesBy }: { frequency: number; fadesBy: number }) {
  if (time < 0) return 0;
  // Rising over 4 milliseconds avoids a click at the start of the note.
  const attack = Math.min(1, time / 0.004);
  const partial = (multiple: number, share: number) =>
    share *
    Math.exp(-fadesBy * multiple * time) *
    Math.sin(2 * Math.PI * frequency * multiple * time);
  return attack * (partial(1, 1) + partial(2, 0.24) + partial(3, 0.07));
}

function waveFile(samples: number[]): Buffer {
  const data = Buffer.alloc(samples.length * 2);
  samples.forEach((sample, index) => {
    // The clamp keeps the number within 16 bits, beyond which the write would throw.
    data.writeInt16LE(Math.round(Math.max(-1, Math.min(1, sample)) * 32_767), index * 2);
  });
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  header.writeUInt32LE(36 + data.length, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(SAMPLE_RATE, 24);
  header.writeUInt32LE(SAMPLE_RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(data.length, 40);
  return Buffer.concat([header, data]);
}
