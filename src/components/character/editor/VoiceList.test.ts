/*
 * Checks that a new voice ousts the one with exactly its languages, while a partial match stays,
 * and goes last.
 */
import { replaceVoiceByLanguage } from './VoiceList';

test('a new voice replaces the one with the same languages, in any order', () => {
  const voice = (_id: string, ...supportedLanguageCodes: string[]) => ({ _id, supportedLanguageCodes });
  const voices = [voice('a', 'en', 'de'), voice('b', 'en')];
  expect(replaceVoiceByLanguage(voices, voice('c', 'de', 'en')).map(({ _id }) => _id)).toEqual(['b', 'c']);
});
