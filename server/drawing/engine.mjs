// Runs in a worker of its own: a picture takes a second or two. One at a time.
import { parentPort } from 'node:worker_threads';
import { tsImport } from 'tsx/esm/api';

const studio = tsImport('./studio.ts', import.meta.url);
let work = Promise.resolve();

parentPort.on('message', ({ id, ...wish }) => {
  work = work
    .then(async () => (await studio).make(wish))
    .then(result => parentPort.postMessage({ id, result }))
    .catch(error => parentPort.postMessage({ id, error: String(error) }));
});
