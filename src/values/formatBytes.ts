/**
 * Writes a byte count in steps of 1024.
 */
const UNITS = ['Bytes', 'KB', 'MB', 'GB'];

/** 1536 reads "1.5 KB". */
export function formatBytes(bytes: number): string {
  if (bytes < 1) return '0 Bytes';
  // The cap keeps 2048 GB in GB, the last unit.
  const exponent = Math.min(Math.floor(Math.log2(bytes) / 10), UNITS.length - 1);
  return `${Number((bytes / 1024 ** exponent).toFixed(2))} ${UNITS[exponent]}`;
}
