/*
 * Serves the speech models and the voices to read with: a filtered list, one voice by its id, and
 * removal. The list is open to callers who are not signed in, so its handler has to reckon with a
 * `user` that is null. Each handler decides for itself who may see or remove a voice.
 */
import type { TtsVoice } from '@/types/voice';
import { area } from '../kit/area';
import { newestFirst, owned, pageOf } from '../kit/lists';
import { count, line, maybe, oneOf } from '../kit/shape';
import { isWelcome } from '../users/blocks';
import { speechModels } from '../world';

/**
 * Codes must match exactly: a voice listed under `en-US` is not found by `en`, and one without
 * codes matches no language.
 */
const speaks = ({ supportedLanguageCodes = [] }: TtsVoice, code: string) => supportedLanguageCodes.includes(code);
/**
 * Expects a term already in lower case, since only the voice's text is lowered here.
 */
const says = ({ name = '', description = '' }: TtsVoice, term: string) =>
  `${name} ${description}`.toLowerCase().includes(term);

/** Voices to read with: everybody's, and those that somebody has made. */
export const voices = area(({ get, delete: remove }) => {
  get('tts/models', () => speechModels);

  get(
    'tts/voices',
    {
      access: 'anyone',
      query: {
        languageCode: maybe(line),
        _userId: maybe(line),
        gender: maybe(oneOf('male', 'female')),
        ageGroup: maybe(oneOf('young', 'young-adult', 'middle-age', 'senior')),
        searchTerm: maybe(line),
        page: maybe(count),
        pageSize: maybe(count),
      },
    },
    ({ query: { languageCode, _userId, gender, ageGroup, searchTerm, page, pageSize }, store, user }) => {
      // A search of nothing but spaces is trimmed away and filters nothing.
      const term = searchTerm?.trim().toLowerCase();
      const isShown = isWelcome({ store, user });
      // Public voices and the caller's own come through, and the other conditions narrow these
      // further. Asking for another person's `_userId` therefore shows only the public ones.
      const found = store.voices.filter(
        voice =>
          (voice.visibility === 'public' || (user !== null && voice._userId === user._id)) &&
          (!_userId || voice._userId === _userId) &&
          (!languageCode || speaks(voice, languageCode)) &&
          (!gender || voice.gender === gender) &&
          (!ageGroup || voice.ageGroup === ageGroup) &&
          (!term || says(voice, term)) &&
          isShown(voice),
      );
      const { data, total, hasNext } = pageOf(newestFirst(found), { page, limit: pageSize });
      return { data, pagination: { total, hasMore: hasNext } };
    },
  );

  get('tts/voices/id/:voiceId', ({ params, store, user }) => {
    const voice = store.voices.need(params.voiceId);
    // Only `private` calls for the owner here, while the list demands `public` of other people's
    // voices.
    return voice.visibility === 'private' ? owned(voice, user) : voice;
  });

  remove('tts/voices/id/:voiceId', ({ params, store, user }) => {
    store.voices.remove(owned(store.voices.need(params.voiceId), user)._id);
    // Counted after the removal, so the caller gets the new number.
    return { userCounts: { voiceCount: store.voices.count({ _userId: user._id }) } };
  });
});
