import { setTimeout as sleep } from 'node:timers/promises';
import fastify from 'fastify';
import { held } from '../scripts/held';
import { noteRow, rowName } from './feeds/rows';
import { area, type Reception, registerArea, type Server } from './kit/area';
import { text } from './kit/shape';

const reception = {
  senderOf: async () => ({ who: '', line: '' }),
  admit: async () => ({ user: null, signIn: null }),
  together: work => work(),
  nameOf: () => '',
  lineOf: () => '',
  crowdOf: () => '',
  shownTo: (_caller, answer) => answer,
  withAddresses: (_request, text) => text,
  settled: async () => {},
} satisfies Reception;

it('keeps nothing of what a call was sent while that waits', async () => {
  const app = fastify();
  let goOn = () => {};
  const until = new Promise<void>(resolve => {
    goOn = resolve;
  });
  const begun: string[] = [];
  const calls = area(({ post }) =>
    post('work', { body: { wish: text } }, async ({ body, request }) => {
      begun.push(body.wish);
      await until;
      return request.id;
    }),
  );
  registerArea(app, {} as Server, reception, calls);
  const url = await app.listen({ port: 0, host: '127.0.0.1' });
  const headers = { 'Content-Type': 'application/json' };
  const body = `{"wish":"a song","more":[${'{},'.repeat(24_000)}{}]}`;
  const before = held();
  const sent = Array.from({ length: 30 }, () => fetch(`${url}/api/work`, { method: 'POST', headers, body }));
  while (begun.length < sent.length) await sleep(10);
  // Each has more than a megabyte.
  expect(held() - before).toBeLessThan(15);
  expect(new Set(begun)).toEqual(new Set(['a song']));
  goOn();
  for (const answer of await Promise.all(sent)) expect(answer.status).toBe(200);
  await app.close();
});

it('remembers no more of a row than its name', () => {
  const before = held();
  for (let i = 0; i < 1000; i++) noteRow(`device ${i}`, rowName({ category: `${i} ${'"'.repeat(15_000)}` }), []);
  // Each was asked for with 30 KB.
  expect(held() - before).toBeLessThan(10);
});
