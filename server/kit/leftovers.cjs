// A thread has made a song or a film: what it needed for that are hundreds of megabytes, which it would keep until it needs
// room for the next. Each of twenty threads would have its own.
const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');

setFlagsFromString('--expose-gc');
const collect = runInNewContext('gc');

const MUCH = 64 * 1024 * 1024;

/** Gives back the memory of what nobody needs any more, where that may be much. */
exports.clearAway = () => {
  if (process.memoryUsage().external > MUCH) collect();
};
