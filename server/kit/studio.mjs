// Runs in a worker of its own, with `make` of the file that it is told of: a picture takes a second or two. One at a time.
import { parentPort, workerData } from 'node:worker_threads';
import { tsImport } from 'tsx/esm/api';

const studio = tsImport(workerData.file, import.meta.url);
studio.then(() => parentPort.postMessage({ isReady: true }));
let work = Promise.resolve();
const end = new AbortController();

parentPort.on('message', ({ isEnd = false, ...wish }) => {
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
    .then(result => parentPort.postMessage({ result }))
    .catch(error => parentPort.postMessage(error.body ? { refusal: { ...error } } : { error: String(error) }));
});
