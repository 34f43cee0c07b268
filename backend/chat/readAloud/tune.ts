/**
 * Makes a WAV file in memory from a text and measures how long a WAV file lasts. Each word picks a
 * pitch and fills an equal stretch of 16-bit samples, and headerFor then describes those samples
 * using the same rate. The measuring reads the byte rate from the file itself, so it also works
 * for sounds made elsewhere at other rates.
 */
const RATE = 11_025;
const HEADER_BYTES = 44;
const NOTE_SECONDS = 0.28;
/** Pentatonic, so that any order sounds calm. */
const PITCHES = [261.63, 293.66, 329.63, 392, 440, 523.25];

/** A soft tune as a WAV file, one note for each word. */
export function tuneOf(text: string): Buffer {
  const words = text.split(/\s+/);
  const perNote = Math.round(RATE * NOTE_SECONDS);
  const sound = Buffer.alloc(words.length * perNote * 2);
  for (const [index, word] of words.entries()) {
    // "one" gives (3 + 111) % 6 = 0, the first pitch. An empty word, as from leading space, gives
    // NaN and so a silent note.
    const pitch = PITCHES[(word.length + word.charCodeAt(0)) % PITCHES.length] ?? 0;
    for (let at = 0; at < perNote; at += 1) {
      // Rises over the first 200 samples and fades to nothing by the note's end, so that notes
      // join without clicks.
      const loudness = Math.min(at / 200, 1) * (1 - at / perNote) ** 2;
      const level = Math.sin((2 * Math.PI * pitch * at) / RATE) * loudness;
      sound.writeInt16LE(Math.round(level * 7000), (index * perNote + at) * 2);
    }
  }
  return Buffer.concat([headerFor(sound.length), sound]);
}

/** Uncompressed, one channel, 16 bits. */
function headerFor(soundBytes: number): Buffer {
  const header = Buffer.alloc(HEADER_BYTES);
  header.write('RIFF', 0);
  header.writeUInt32LE(HEADER_BYTES - 8 + soundBytes, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(soundBytes, 40);
  return header;
}

export function wavDurationMs(wav: Buffer): number {
  // The byte rate lies 16 bytes after the start of the "fmt " label.
  const bytesASecond = wav.readUInt32LE(wav.indexOf('fmt ') + 16);
  return Math.round(((wav.length - wav.indexOf('data') - 8) / bytesASecond) * 1000);
}
