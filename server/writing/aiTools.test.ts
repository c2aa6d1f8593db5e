/*
 * Requests the tool list in English and Japanese from a test server and compares the texts.
 */
import type { AiTool } from '@/types/functions';
import { openTestServer } from '../testing';

const server = openTestServer();

it('names and describes every tool in the language of the application', async () => {
  const ask = async (language: string): Promise<AiTool[]> =>
    (await server.call('ai-tools', { headers: { 'x-language-code': language } })).body.data;
  const [english, japanese] = [await ask('en'), await ask('ja')];
  const textsOf = (tools: AiTool[]) => tools.flatMap(({ name, description }) => [name, description]);
  const translated = textsOf(japanese);
  // One text shared by both languages fails the test, and the difference shows which one.
  expect(textsOf(english).filter(text => translated.includes(text))).toEqual([]);
});
