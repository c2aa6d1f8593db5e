/*
 * Forces a garbage collection before reading the heap, so that garbage doesn't count.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

export function measureUsedHeapMegabytes() {
  setFlagsFromString('--expose-gc');
  // The flag affects only contexts created afterwards, so `gc` comes from a new one.
  (runInNewContext('gc') as () => void)();
  return process.memoryUsage().heapUsed / 1024 ** 2;
}
