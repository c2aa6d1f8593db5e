/*
 * Runs a real test server against a fake language model that answers every request with the same
 * word. Counting the requests that reach the model shows which translations were stored and
 * reused, and the status codes show when a reader has asked for too many.
 */
import type { UserComment } from '@/types/comment';
import { startTestLanguageModel, type TestModel } from '../../models/remote/testModel';
import { createSampleId } from '../../world/ids';
import { startTestServer, type TestServer } from '../testing';

let server: TestServer;
let model: TestModel;
beforeAll(async () => {
  model = await startTestLanguageModel(() => ({ say: 'Schön.' }));
  server = await startTestServer({ storyteller: { url: model.url } });
});
afterAll(() => Promise.all([server.close(), model.close()]));

it('translates a comment only once per language, and limits a user’s translation requests', async () => {
  const _storylineId = createSampleId('storyline', 'flat-nine');
  const { token } = await server.member('ada');
  const say = async (content: string): Promise<UserComment> =>
    (await server.call('userComments', { token, body: { _storylineId, content } })).body.data;
  const { _id } = await say('What a lovely story this is.');
  // Taken after the comment was written, so the difference further down covers only the
  // translations.
  const asked = model.asked.length;
  const into = async (lang: string, by: string, id = _id) =>
    (await server.call(`userComments/${id}/translate`, { token: by, body: { lang } })).status;
  const seenIn = async (language: string) => {
    const headers = { 'X-Language-Code': language };
    const { data } = (await server.call(`userComments/table?_storylineId=${_storylineId}&sort=new`, { headers })).body
      .data;
    return data.find((one: UserComment) => one._id === _id).translations;
  };

  expect(await into('de-x-a0', token)).toBe(400);
  // Three requests by three different guests, but only two reach the model: the second `de` is
  // answered from the stored translation.
  for (const lang of ['de', 'de', 'fr']) expect(await into(lang, await server.guest())).toBe(200);
  expect(model.asked.length - asked).toBe(2);
  expect([await seenIn('de'), await seenIn('ja')]).toEqual([{ de: { content: 'Schön.' } }, undefined]);

  const others = await Promise.all(['One.', 'Two.', 'Three.', 'Four.', 'Five.', 'Six.', 'Seven.', 'Eight.'].map(say));
  const found: number[] = [];
  const reader = await server.guest();
  // 13 languages for 8 comments make 104 new translations by one guest. The first 30 must succeed
  // and the last must be refused.
  for (const lang of ['es', 'ja', 'ko', 'th', 'vi', 'pt', 'ru', 'id', 'tr', 'it', 'ar', 'ms', 'pt-BR'])
    for (const one of others) found.push(await into(lang, reader, one._id));
  expect(found.slice(0, 30).every(status => status === 200)).toBe(true);
  expect(found.at(-1)).toBe(429);
});
