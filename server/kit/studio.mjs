// Runs in a thread or a process of its own, with `make` of the file that it is told of: a picture takes a second or two. One at a time.
import { constants, setPriority } from 'node:os';
import { parentPort, setEnvironmentData, workerData } from 'node:worker_threads';
import { tsImport } from 'tsx/esm/api';
import { clearAway } from './leftovers.cjs';

/** Whatever it is at, nobody waits for it any more; and to end by itself it would wait for that. */
const stop = () => process.kill(process.pid, 'SIGKILL');
if (!parentPort) process.on('disconnect', stop);
const tell = message =>
  parentPort ? parentPort.postMessage(message) : process.send(message, undefined, undefined, () => {});
/** What it was begun with: a process is told in its first message. */
const { file, secret, isModest } = workerData ?? (await new Promise(resolve => process.once('message', resolve)));
setEnvironmentData('secret', secret);
// Elsewhere it would be that of all threads.
if (isModest && process.platform === 'linux') setPriority(constants.priority.PRIORITY_BELOW_NORMAL);
const studio = tsImport(file, import.meta.url);
studio.then(() => tell({ isReady: true }));
let work = Promise.resolve();
const end = new AbortController();

(parentPort ?? process).on('message', ({ isEnd = false, ...wish }) => {
  if (isEnd) {
    end.abort();
    work.finally(() => parentPort.close());
    return;
  }
  work = work
    .then(async () => {
      end.signal.throwIfAborted();
      return (await studio).make(wish, end.signal);
    })
    .then(result => tell({ result }))
    .catch(error => tell(error.body ? { refusal: { ...error } } : { error: String(error) }))
    .then(() => void setImmediate(clearAway));
});
