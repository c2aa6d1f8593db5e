// Songs, videos and long stories need hundreds of megabytes. Without this module, each thread would keep that memory
// after its work.
const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc');

const WORTH_COLLECTING = 64 * 1024 * 1024;
const usedMemory = () => {
  const { external, heapTotal } = process.memoryUsage();
  return external + heapTotal;
};
const MAX_BYTES_AFTER_COLLECTION = 8 * WORTH_COLLECTING;
let usedBefore = 0;

/** Returns whether the thread still uses too much memory. */
exports.freeMemory = () => {
  if (usedMemory() - usedBefore < WORTH_COLLECTING) return false;
  collectGarbage();
  usedBefore = usedMemory();
  return usedBefore > MAX_BYTES_AFTER_COLLECTION;
};
