// Songs, videos and long stories need hundreds of megabytes. Without this, each thread would keep them until it needs
// memory again.
const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc');

const WORTH_COLLECTING = 64 * 1024 * 1024;
const usedMemory = () => {
  const { external, heapTotal } = process.memoryUsage();
  return external + heapTotal;
};
/** More than this after a collection means that the thread leaks memory. */
const MAX_AFTER_COLLECTION = 8 * WORTH_COLLECTING;
let usedBefore = 0;

/** Collects garbage if much memory may be free. Returns whether the thread still uses too much. */
exports.freeMemory = () => {
  if (usedMemory() - usedBefore < WORTH_COLLECTING) return false;
  collectGarbage();
  usedBefore = usedMemory();
  return usedBefore > MAX_AFTER_COLLECTION;
};
