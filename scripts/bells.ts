/** One stroke of a bell. */
export interface Stroke {
  /** In seconds. */
  startsAt: number;
  /**
   * In hertz.
   */
  frequency: number;
  /** Higher rings shorter. */
  fadesBy: number;
  /**
   * A factor, 1 when left out.
   */
  loudness?: number;
}

const SAMPLE_RATE = 22_050;
/**
 * Seconds over which the end fades to silence, so that the tune does not break off with a click.
 */
const LAST_MOMENTS = 0.05;

/** A tune for bells as a WAVE file: one channel, 16 bits. */
export function ringBells(strokes: readonly Stroke[], seconds: number, loudness: number): Buffer {
  // Two bytes a sample: 0.6 seconds make 13,230 samples and 26,460 bytes.
  const data = Buffer.alloc(Math.round(SAMPLE_RATE * seconds) * 2);
  for (let index = 0; index < data.length / 2; index += 1) {
    const time = index / SAMPLE_RATE;
    const fadeOut = Math.min(1, (seconds - time) / LAST_MOMENTS);
    const sum = strokes.reduce((total, stroke) => total + bell(time - stroke.startsAt, stroke), 0);
    // Strokes that overlap can add up to more than 1, and `writeInt16LE` throws on a number
    // outside 16 bits.
    const sample = Math.max(-1, Math.min(1, sum * loudness * fadeOut));
    data.writeInt16LE(Math.round(sample * 32_767), index * 2);
  }
  return Buffer.concat([waveHeader(data.length), data]);
}

/**
 * Silent before its stroke, then a rise over 4 milliseconds and a decay. The multiple speeds up
 * the fading too, so the overtones die away before the base tone.
 */
function bell(time: number, { frequency, fadesBy, loudness = 1 }: Stroke): number {
  if (time < 0) return 0;
  const attack = Math.min(1, time / 0.004);
  const partial = (multiple: number, share: number) =>
    share *
    Math.exp(-fadesBy * multiple * time) *
    Math.sin(2 * Math.PI * frequency * multiple * time);
  return loudness * attack * (partial(1, 1) + partial(2, 0.24) + partial(3, 0.07));
}

function waveHeader(dataLength: number): Buffer {
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  // The size counts what follows these first 8 bytes: the other 36 of the header, and the data.
  header.writeUInt32LE(36 + dataLength, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(SAMPLE_RATE, 24);
  // Bytes per second; it has to agree with the rate and the 2 bytes per sample below.
  header.writeUInt32LE(SAMPLE_RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(dataLength, 40);
  return header;
}
