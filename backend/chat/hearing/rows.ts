/* Files of learned numbers: in each row whole ones, and its scale. That takes a quarter of the room. */

export interface Rows {
  numbers: Int8Array;
  scales: Float32Array;
}

export function packed(weights: Float32Array, size: number): Buffer {
  const rows = weights.length / size;
  const numbers = new Int8Array(weights.length);
  const scales = new Float32Array(rows);
  for (let row = 0; row < rows; row++) {
    const start = row * size;
    const exact = weights.subarray(start, start + size);
    const largest = Math.max(...exact.map(Math.abs));
    if (largest === 0) continue;
    scales[row] = largest / 127;
    exact.forEach((each, at) => {
      numbers[start + at] = Math.round((each / largest) * 127);
    });
  }
  return Buffer.concat([new Uint8Array(numbers.buffer), new Uint8Array(scales.buffer)]);
}

export function unpacked(file: Buffer, size: number): Rows {
  const rows = file.length / (size + Float32Array.BYTES_PER_ELEMENT);
  const scales = Uint8Array.from(file.subarray(rows * size));
  return {
    numbers: new Int8Array(file.subarray(0, rows * size)),
    scales: new Float32Array(scales.buffer),
  };
}
