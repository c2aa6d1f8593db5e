// A thread has made a song or a film, or read a long story: what it needed for that are hundreds of megabytes, which it would
// keep until it needs room for the next. Each of twenty threads would have its own.
const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');

setFlagsFromString('--expose-gc');
const collect = runInNewContext('gc');

const MUCH = 64 * 1024 * 1024;
const held = () => {
  const { external, heapTotal } = process.memoryUsage();
  return external + heapTotal;
};
/** Whoever still has as much then remembers more than they should. */
const MOST = 8 * MUCH;
let own = 0;

/** Gives back the memory of what nobody needs any more, where that may be much. Answers whether too much is left. */
exports.clearAway = () => {
  if (held() - own < MUCH) return false;
  collect();
  own = held();
  return own > MOST;
};
