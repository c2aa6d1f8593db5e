/*
 * Measures heap growth to show that large input isn't kept once the little that is needed has been
 * taken from it. The first test holds forty requests open at the same time, by way of a handler
 * that waits until it is released, and measures while all of them are pending. The second measures
 * after a thousand calls that have already returned.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import fastify, { type FastifyInstance } from 'fastify';
import { type CallHandlingSteps, defineApiArea, registerArea, type ServerServices } from '../kit/area';
import { text } from '../kit/shape';
import { measureUsedHeapMegabytes } from '../scripts/memoryUsage';
import { openStore } from './collections';
import { createHomePageRowKey, rememberCardsShownInHomePageRow } from './feeds/homePageRows';
import type { SignInAttempt } from './identity/guesses';
import type { IdentityService } from './identity/identity';
import { serveIdentitySdkCalls } from './identity/identitySdk';

const reception = {
  admit: async () => ({ user: null, signIn: null }),
  together: work => work(),
  idOf: () => '',
  shownTo: (_caller, answer) => answer,
  withAddresses: (_request, text) => text,
  settled: async () => {},
} satisfies CallHandlingSteps;

type Wait = (what: string) => Promise<false>;

/**
 * Every call of wait notes its argument before it blocks on one shared promise, so the length of
 * begun tells how many are being held, and a single goOn releases them all.
 */
function createBlockedWork() {
  let goOn = () => {};
  const until = new Promise<void>(resolve => {
    goOn = resolve;
  });
  const begun: string[] = [];
  const wait = async (what: string) => {
    begun.push(what);
    await until;
    return false as const;
  };
  return { begun, wait, goOn: () => goOn() };
}

it.each([
  [
    'an API call',
    '/api/work',
    (app: FastifyInstance, wait: Wait) => {
      const calls = defineApiArea(({ post }) =>
        post('work', { body: { email: text } }, ({ body }) => wait(body.email)),
      );
      // The empty services are enough because this handler uses nothing but the body.
      registerArea(app, {} as ServerServices, reception, calls);
    },
  ],
  [
    'a sign-in',
    '/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword',
    (app: FastifyInstance, wait: Wait) => {
      const guess = (_what: string, { named }: SignInAttempt) => wait(named);
      serveIdentitySdkCalls(app, { store: openStore(null), identity: { guess } as unknown as IdentityService });
    },
  ],
])('doesn’t keep the rest of the request body in memory while %s waits', async (_what, path, serve) => {
  const app = fastify();
  const { begun, wait, goOn } = createBlockedWork();
  serve(app, wait);
  const url = await app.listen({ port: 0, host: '127.0.0.1' });
  const headers = { 'Content-Type': 'application/json' };
  // About 63 KB as text, but parsed it is 21,001 separate empty objects, which take far more room.
  const body = `{"email":"ada@example.com","password":"open","more":[${'{},'.repeat(21_000)}{}]}`;
  const before = measureUsedHeapMegabytes();
  const sent = Array.from({ length: 40 }, () => fetch(url + path, { method: 'POST', headers, body }));
  // Measuring earlier would miss requests that are not parsed yet.
  while (begun.length < sent.length) await sleep(10);
  // The forty requests have about 1 MB each, which must not stay in memory.
  expect(measureUsedHeapMegabytes() - before).toBeLessThan(12);
  expect(new Set(begun)).toEqual(new Set(['ada@example.com']));
  // Has to come before the answers are awaited, since none arrives while the handlers are blocked.
  goOn();
  await Promise.all(sent);
  await app.close();
});

it('doesn’t keep long search queries of home page rows in memory', () => {
  const before = measureUsedHeapMegabytes();
  // Each round has its own device and category, so no entry replaces another; kept whole, they
  // would come to about 30 MB, three times the limit.
  for (let i = 0; i < 1000; i++)
    rememberCardsShownInHomePageRow(
      `device ${i}`,
      createHomePageRowKey({ category: `${i} ${'"'.repeat(15_000)}` }),
      [],
    );
  // The thousand requests had 30 KB each, which must not stay in memory.
  expect(measureUsedHeapMegabytes() - before).toBeLessThan(10);
});
