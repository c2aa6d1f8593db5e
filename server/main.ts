import { addressOf } from './kit/address';
import { createServer } from './server';

async function main() {
  const { PORT = '8787', DATA_DIR = '.data', WEB_DIR, VESKARA_TEST, QUIET } = process.env;
  const { STORYTELLER_URL: url, STORYTELLER_MODEL: model, STORYTELLER_KEY: key, STORYTELLER_CONTEXT } = process.env;
  const context = Number(STORYTELLER_CONTEXT) || undefined;
  const app = await createServer({
    dataDir: DATA_DIR,
    webDir: WEB_DIR,
    test: VESKARA_TEST === '1',
    storyteller: url ? { url, model, key, context } : undefined,
  });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => app.close().then(() => process.exit(0)));
  }
  await app.listen({ port: Number(PORT), host: '127.0.0.1' });
  if (!QUIET) console.log(`VESKARA is ready: ${addressOf(app)}`);
}

main().catch(error => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${error.port} is taken: choose another with PORT.` : error);
  process.exit(1);
});
