// Runs in a thread or a process of its own, with `make` of the file that it is told of: a picture takes a second or two. One at a time.
import { writeFileSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { parentPort, setEnvironmentData, workerData } from 'node:worker_threads';
import { clearAway } from './leftovers.cjs';
import { load } from './whole.cjs';

/** Whatever it is at, nobody waits for it any more; and to end by itself it would wait for that. */
const stop = () => process.kill(process.pid, 'SIGKILL');
if (!parentPort) {
  process.on('disconnect', stop);
  endBeforeServer();
}
const tell = message =>
  parentPort ? parentPort.postMessage(message) : process.send(message, undefined, undefined, () => {});
/** What it was begun with: a process is told in its first message. */
const { file, secret, isModest } = workerData ?? (await new Promise(resolve => process.once('message', resolve)));
setEnvironmentData('secret', secret);
// Elsewhere it would be that of all threads.
if (isModest && process.platform === 'linux') setPriority(constants.priority.PRIORITY_BELOW_NORMAL);
const studio = load(file);
studio.then(() => tell({ isReady: true }));

/** Where songs and films fill the memory of the machine, it ends whoever has most of it: that would be the server for all. */
function endBeforeServer() {
  if (process.platform !== 'linux') return;
  // Some machines allow nobody to say so.
  try {
    writeFileSync('/proc/self/oom_score_adj', '500');
  } catch {}
}

let work = Promise.resolve();

(parentPort ?? process).on('message', wish => {
  work = work
    .then(async () => (await studio).make(wish))
    .then(result => tell({ result }))
    .catch(error => tell(error.body ? { refusal: { ...error } } : { error: String(error) }))
    .then(() => void setImmediate(() => clearAway() && tell({ isFull: true })));
});
