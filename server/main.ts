/*
 * Starts the server with settings from environment variables. The signal handlers are registered
 * before the server listens, and an error during the start ends the process with code 1.
 */
import { SITE } from '@/config/platform';
import { getLocalServerUrl } from '../kit/address';
import { lowerPriorityOfWorkerJobs } from '../kit/workerPool';
import { createServer } from './server';

/**
 * The name is a prefix: PICTURES reads PICTURES_URL, PICTURES_MODEL and PICTURES_KEY. Without a
 * URL the service counts as not set up, even if the other two are given.
 */
function readModelService(name: string) {
  const { [`${name}_URL`]: url, [`${name}_MODEL`]: model, [`${name}_KEY`]: key } = process.env;
  return url ? { url, model, key } : undefined;
}

// One failed background job must not stop the server.
process.on('unhandledRejection', error => console.error('A background job failed:', error));

async function main() {
  const { PORT = '8787', DATA_DIR = '.data', WEB_DIR, VESKARA_TEST, QUIET, TRUSTED_PROXIES } = process.env;
  // Tests wait for songs and videos, so these must not get a lower priority.
  if (VESKARA_TEST !== '1') lowerPriorityOfWorkerJobs();
  // A missing value, 0 or text that isn't a number becomes undefined.
  const context = Number(process.env.STORYTELLER_CONTEXT) || undefined;
  const storyteller = readModelService('STORYTELLER');
  const app = await createServer({
    dataDir: DATA_DIR,
    webDir: WEB_DIR,
    test: VESKARA_TEST === '1',
    trustedProxies: TRUSTED_PROXIES || undefined,
    storyteller: storyteller && { ...storyteller, context },
    pictures: readModelService('PICTURES'),
    videos: readModelService('VIDEO'),
    voices: readModelService('SPEECH'),
    isPublishingOpen: SITE.storylinePublishing || VESKARA_TEST === '1',
  });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // The process exits only after the app has closed. Because of once, a second signal of the
    // same kind isn't caught and ends the process at once.
    process.once(signal, () => app.close().then(() => process.exit(0)));
  }
  await app.listen({ port: Number(PORT), host: '127.0.0.1', backlog: 4096 });
  if (!QUIET) console.log(`VESKARA is ready: ${getLocalServerUrl(app)}`);
}

main().catch(error => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${error.port} is in use. Set PORT to a different port.` : error);
  process.exit(1);
});
