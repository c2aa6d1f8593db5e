// Runs in a thread or process of its own and calls `make` of the given file, one job at a time.
import { writeFileSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { parentPort, setEnvironmentData, workerData } from 'node:worker_threads';
import { freeMemory } from './freeMemory.cjs';
import { load } from './runTypeScript.cjs';

const stop = () => process.kill(process.pid, 'SIGKILL');
if (!parentPort) {
  process.on('disconnect', stop);
  endBeforeServerIfMemoryIsShort();
}
const send = message =>
  parentPort ? parentPort.postMessage(message) : process.send(message, undefined, undefined, () => {});
/** A thread gets its settings at the start, a process in its first message. */
const { file, secret, isModest } = workerData ?? (await new Promise(resolve => process.once('message', resolve)));
setEnvironmentData('secret', secret);
// Threads have their own priority only on Linux.
if (isModest && process.platform === 'linux') setPriority(constants.priority.PRIORITY_BELOW_NORMAL);
const loaded = load(file);
loaded.then(() => send({ isReady: true }));

function endBeforeServerIfMemoryIsShort() {
  if (process.platform !== 'linux') return;
  // Some containers don't allow writing this file.
  try {
    writeFileSync('/proc/self/oom_score_adj', '500');
  } catch {}
}

let work = Promise.resolve();

(parentPort ?? process).on('message', wish => {
  work = work
    .then(async () => (await loaded).make(wish))
    .then(result => send({ result }))
    .catch(error => send(error.body ? { refusal: { ...error } } : { error: String(error) }))
    .then(() => void setImmediate(() => freeMemory() && send({ isFull: true })));
});
