/*
 * Checks speech at two levels: first the samples that `speakPassage` returns, then the answers and
 * charges of a test server. The sample tests share one synthesizer, which is closed after the last
 * test, and compare sounds by content, length and estimated pitch instead of stored recordings.
 * The server tests call the API as a client would, and measure a price as the difference between a
 * guest's balance before and after the work.
 */
import { getVisualNovelPrice } from '@/helpers/story/adaptationPrices';
import type { ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import type { TtsVoice } from '@/types/voice';
import { imageModels } from '../../server/seed';
import { openTestServer } from '../../server/testing';
import { createSampleId } from '../../world/ids';
import { voices } from '../../world/voices';
import { requireSpokenLanguage, speakPassage } from './reading';
import { createSpeechSynthesizer } from './speech';
import { WAV_SAMPLE_RATE_HZ } from './wav';

const speech = createSpeechSynthesizer();
afterAll(() => speech.close());

/**
 * Estimates the pitch in hertz. For each loud window it finds the shift at which the sound best
 * resembles itself, which is the length of one vibration in samples, and divides the sample rate
 * by it.
 */
function pitchOf(samples: Int16Array) {
  const found: number[] = [];
  // A window of 1600 samples shifted by at most 254 reaches 1854 samples, so the margin of 2048
  // keeps every index inside the sound.
  for (let start = 0; start + 2048 < samples.length; start += 3200) {
    const part = samples.subarray(start, start + 1600);
    // Skips pauses, whose best shift would mean nothing. The limit equals an effective amplitude
    // of 1000.
    if (part.reduce((sum, one) => sum + one * one, 0) / part.length < 1e6) continue;
    const likeness = (lag: number) => part.reduce((sum, one, i) => sum + one * samples[start + i + lag]!, 0);
    const lags = Array.from({ length: 210 }, (_, i) => i + 45);
    found.push(WAV_SAMPLE_RATE_HZ / lags.reduce((best, lag) => (likeness(lag) > likeness(best) ? lag : best)));
  }
  // The median keeps a few wrongly measured windows from moving the result; without any loud
  // window it is 0.
  return found.sort((a, b) => a - b)[Math.floor(found.length / 2)] ?? 0;
}

const narrated = (text: string, key: string, settings = {}) =>
  speakPassage(speech, { text }, { settings, mode: 'narration', voice: { _id: createSampleId('voice', key) } });

test('all voices are different, and women’s voices are higher than men’s', async () => {
  const heard = await Promise.all(voices.map(({ key }) => narrated('The lamp is lying to you tonight.', key)));
  // Typed arrays in a set are compared by identity, so the bytes become strings, which are
  // compared by content.
  expect(new Set(heard.map(sound => Buffer.from(sound.buffer).toString('latin1'))).size).toBe(voices.length);
  // Takes the first two voices by position, so this depends on the order of `voices`.
  const [hearthside, lampblack] = heard.map(pitchOf);
  expect(hearthside).toBeGreaterThan(lampblack! * 1.2);
});

test('speech follows the speaking rate and leaves out markup', async () => {
  const text = 'The lamp is *lying* to you — tonight…';
  const [usual, slow, plain, none] = await Promise.all([
    narrated(text, 'hearthside'),
    narrated(text, 'hearthside', { speakingRate: 0.5 }),
    narrated('The lamp is  lying  to you ,  tonight... ', 'hearthside'),
    narrated('***', 'hearthside'),
  ]);
  // With 0 digits, `toBeCloseTo` accepts a difference below 0.5, so the ratio may lie between 1.5
  // and 2.5.
  expect(slow.length / usual.length).toBeCloseTo(2, 0);
  // The third text is what `removeUnspeakableText` makes of the first, apart from the outer
  // spaces. Asterisks alone leave no letter or digit, which gives no samples.
  expect([plain.length, none.length]).toEqual([usual.length, 0]);
});

test('characters have their own voice, and the cinematic mode reads only their speech', async () => {
  const passage = { text: '“It is lying,” says Pym, and puts the lamp out.', speaker: { _id: 'pym', gender: 'male' } };
  const read = (mode: 'narration' | 'audiobook' | 'cinematic') =>
    speakPassage(speech, passage, { settings: {}, mode, voice: { _id: createSampleId('voice', 'saltlight') } });
  const [narration, audiobook, cinematic] = await Promise.all([
    read('narration'),
    read('audiobook'),
    read('cinematic'),
  ]);
  // The quotation has three of the ten words, hence less than half the length.
  expect(cinematic.length).toBeLessThan(audiobook.length / 2);
  expect(pitchOf(cinematic)).toBeLessThan(pitchOf(narration));
});

// The first case fails by its language code, the second by its script despite the code "en".
test.each([
  ['ja', 'Hello there.'],
  ['en', 'ランプは嘘をついている。'],
])('text in a language other than English is refused: %s, %s', (code, text) =>
  expect(() => requireSpokenLanguage(speech, code, text)).toThrow('The voices only speak English.'),
);

describe('text-to-speech on the server', () => {
  const server = openTestServer();

  test('voices are found by their properties and by a search term', async () => {
    const find = async (query: string) => {
      const { body } = await server.call(`tts/voices?languageCode=en&${query}`);
      return body.data.data.map(({ name }: TtsVoice) => name);
    };
    expect(await find('gender=male&ageGroup=senior')).toEqual(['Old Brass']);
    expect(await find('searchTerm=RAILWAY')).toEqual(['Old Brass']);
    // The total counts all matching voices and not just the three on the page.
    expect((await server.call('tts/voices?pageSize=3&languageCode=en')).body.data.pagination).toEqual({
      total: voices.length,
      hasMore: true,
    });
  });

  test('generated media cost the quoted price, and a refused reading costs nothing', async () => {
    const token = await server.guest();
    const request = async <T>(path: string, body?: object, method?: 'PUT') =>
      (await server.call(path, { token, body, method })).body?.data as T;
    const chat = await request<ChatInfo>('chats', { _storylineId: createSampleId('storyline', 'orrin-deep') });
    const path = `chats/${chat._id}`;
    await request(`${path}/start`, { personaName: 'Mira' });
    const [message] = (await request<{ data: Message[] }>(`${path}/messages`)).data;
    const choice = `${path}/messages/${message!._id}/choices/${message!.choices[0]!._id}`;
    const balance = async () => (await request<{ availableFreeBalance: number }>('auth/profile')).availableFreeBalance;
    // Returns hundredths of the balance's unit, rounded to four decimals so that `toBe` isn't
    // upset by floating-point noise: a difference of 0.0144 becomes 1.44. Work must run one piece
    // at a time, since all of it draws on the same balance.
    const spent = async (work: () => Promise<unknown>) => {
      const before = await balance();
      await work();
      return Math.round((before - (await balance())) * 1e6) / 1e4;
    };
    // Reading the text waits for the end of the streamed response before the balance is read
    // again.
    const follow = async (path: string) => (await server.send(`${choice}/${path}`, { token, body: {} })).text();
    expect(await spent(() => follow('stream/tts'))).toBe(1.44);
    expect(await spent(() => follow('generate-light-novel'))).toBe(4.2);

    await request(path, { settings: { mangaMaxPages: 1, mangaAutoCreateCharacter: false } }, 'PUT');
    expect(await spent(() => follow('generate-manga'))).toBe(7.2);
    const novel = { visualNovelVoice: true, autoCreateBackground: true };
    await request(path, { settings: novel }, 'PUT');
    // The 1.44 is the cost of the reading measured above.
    const { low, high } = getVisualNovelPrice(imageModels, novel, 1.44);
    const taken = await spent(() => follow('stream/visual'));
    expect([taken >= low, taken <= high]).toEqual([true, true]);

    // Comes last, because it replaces the message that the earlier steps use.
    await request(`${path}/messages/${message!._id}/choices/${message!.choices[0]!._id}`, { content: '嘘。' }, 'PUT');
    let text = '';
    const refused = async () => {
      text = await follow('stream/tts');
    };
    // The array is evaluated from left to right, so `text` is read after the refused request has
    // set it.
    expect([await spent(refused), text]).toEqual([0, expect.stringContaining('only speak English')]);
  });
});
