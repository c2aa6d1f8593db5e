/**
 * Finds the first line of a sorted file that is equal to `key` or comes after it (binary search). Returns its position
 * in bytes.
 */
export function findOffsetInSortedFile(file: Buffer, key: string): number {
  let [low, high] = [0, file.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    const start = middle ? file.lastIndexOf(10, middle - 1) + 1 : 0;
    const end = file.indexOf(10, middle);
    if (file.toString('latin1', start, start + key.length) < key) low = (end < 0 ? file.length : end) + 1;
    else high = start;
  }
  return low;
}

export const readLineAtOffset = (file: Buffer, at: number) => file.toString('latin1', at, file.indexOf(10, at));
