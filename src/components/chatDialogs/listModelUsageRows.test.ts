/*
 * Tests the usage table through its public functions: lists of usages go in, and the tab titles or
 * the row texts are compared. Two helpers reduce the rows to a plain object, so a case can name
 * just the values it cares about.
 */
import type { MessageChoice } from '@/types/message';
import { formatModelUsageTitle, listModelUsageRows, mergeReplyModelUsages } from './listModelUsageRows';

/**
 * Keys are the last part of the label, so 'usageInfo.totalCost' becomes 'totalCost'. With no usage
 * at `index`, the rows for an empty reply are returned.
 */
const table = (lists: object, index = 0) =>
  Object.fromEntries(
    listModelUsageRows(mergeReplyModelUsages(lists)[index]).map(({ label, value }) => [label.split('.').pop(), value]),
  );
/**
 * Puts one usage into the list of its kind: 'tts' fills `ttsUsages`.
 */
const of = (kind: string, usage: object) => table({ [`${kind}Usages`]: [{ _id: 'u', ...usage }] });

// The lists are given in reverse, so the expected order can't come from the input. The music usage
// has no type, and its title must not end in a space.
it('lists the usages of language, speech and music models in that order', () => {
  const usage = (type?: string) => ({ _id: type ?? 'x', type });
  const lists: Partial<MessageChoice> = {
    musicGenUsages: [usage()],
    ttsUsages: [usage('streamTts')],
    llmUsages: [usage('message'), usage('chat-music-prompt')],
  };
  expect(mergeReplyModelUsages(lists).map(formatModelUsageTitle)).toEqual([
    '(LLM) Message',
    '(LLM) Chat Music Prompt',
    '(TTS) Stream Tts',
    '(MUSIC GEN)',
  ]);
});

// In the first case 500 of 2000 prompt tokens are cached, which gives 25%. A cost of 0.0123 is
// shown as 1.23, so the conversion to credits multiplies by 100, and 4e-9 becomes 4e-7, which
// still survives the rounding to 8 decimals.
it.each<[string, object, object]>([
  [
    'llm',
    { promptTokens: 2000, cachedTokens: 500, inputCost: 0.0123, totalCost: 4e-9, timing: { totalElapsed: 900 } },
    { promptTokens: '2,000', cachedTokens: '500 (25%)', inputCost: '1.23', totalCost: '4e-7', totalElapsed: '0.9 Sec' },
  ],
  ['llm', { cachedTokens: 0, finishReason: null }, { cachedTokens: '0', finishReason: '', provider: 'none' }],
  [
    'llm',
    { llmSnapshot: { modelProvider: 'owl', apiProvider: 'barn' }, balanceTypes: ['paid'], paid: true },
    { provider: 'barn', balanceType: 'Diriv', paid: 'Yes' },
  ],
  [
    'tts',
    { durationMs: 1234, chunks: [{ provider: 'a' }, { ttsSnapshot: { modelProvider: 'b' } }, { provider: 'a' }] },
    { provider: 'a, b', duration: '1.23 sec' },
  ],
  ['videoGen', { width: 1280, height: 720, aspectRatio: '16:9' }, { resolution: '1280×720' }],
  ['videoGen', { width: 0, height: 720, aspectRatio: '16:9' }, { resolution: '16:9' }],
  ['imageGen', { balanceTypes: ['free', 'paid'] }, { balanceType: 'Dova/Diriv', type: 'none' }],
  ['musicGen', { durationSeconds: 61.25, markupCost: 1 }, { duration: '61.3 sec', markupCost: '' }],
])('formats the details of %s usage %j', (kind, usage, shown) => {
  // Compares only the rows named in the case; extra rows don't fail it.
  expect(of(kind, usage)).toMatchObject(shown);
});

// Comparing the list of keys checks the order of the rows as well as which ones are present.
it('omits rows that belong to other kinds of models, and an empty balance type', () => {
  expect(Object.keys(of('musicGen', { balanceTypes: [] }))).toEqual([
    'provider',
    'Model',
    'duration',
    'baseCost',
    'markupCost',
    'totalCost',
    'paid',
  ]);
});

it('shows an empty table with a total of 0 for a reply without model usage', () => {
  expect(table({})).toEqual({
    provider: '',
    Model: '',
    inputCost: '',
    outputCost: '',
    markupCost: '',
    totalCost: '0',
    paid: 'No',
  });
});
