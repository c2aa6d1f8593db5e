/*
 * Lists the speech models and lets users browse, open and delete voices. Browsing filters and
 * orders short summaries, cuts out one page, and only then fetches the full records by id. Opening
 * and deleting work on the stored record directly.
 */
import { defineApiArea } from '../../kit/area';
import { getPageOfList, requireOwner, sortNewestFirst } from '../../kit/lists';
import { count, oneOf, optional, shortText } from '../../kit/shape';
import { summarizeVoice } from '../feeds/workSummaries';
import { speechModels } from '../seed';
import { createBlockedUserFilter } from '../users/blocks';
import { interleaveAuthors, newestWorkOfEachUser } from '../users/published';
import { requireOwnEditableWork } from '../users/requireAccount';

export const voices = defineApiArea(({ get, delete: remove }) => {
  get('tts/models', () => speechModels);

  get(
    'tts/voices',
    {
      access: 'anyone',
      query: {
        languageCode: optional(shortText),
        _userId: optional(shortText),
        gender: optional(oneOf('male', 'female')),
        ageGroup: optional(oneOf('young', 'young-adult', 'middle-age', 'senior')),
        searchTerm: optional(shortText),
        page: optional(count),
        pageSize: optional(count),
      },
    },
    ({ query: { languageCode, _userId, gender, ageGroup, searchTerm, page, pageSize }, store, user }) => {
      // A blank term becomes an empty string, which switches the text filter off.
      const term = searchTerm?.trim().toLowerCase();
      const listed = newestWorkOfEachUser('voices', store.overview.voices()).filter(
        createBlockedUserFilter({ store, user }),
      );
      // The caller's own voices come straight from the store, so they skip the selection and the
      // block filter above. The next step drops them from `listed`, so none appears twice.
      const own = user ? store.voices.where({ _userId: user._id }).map(summarizeVoice) : [];
      const found = [...listed.filter(one => one._userId !== user?._id), ...own].filter(
        one =>
          (!_userId || one._userId === _userId) &&
          (!languageCode || one.languages.includes(languageCode)) &&
          (!gender || one.gender === gender) &&
          (!ageGroup || one.ageGroup === ageGroup) &&
          (!term || one.says.includes(term)),
      );
      // Paging comes last; cutting before sorting and interleaving would mix only the voices of
      // one page.
      const { data, total, hasNext } = getPageOfList(interleaveAuthors(sortNewestFirst(found), user), {
        page,
        limit: pageSize,
      });
      return { data: data.map(({ _id }) => store.voices.need(_id)), pagination: { total, hasMore: hasNext } };
    },
  );

  get('tts/voices/id/:voiceId', ({ params, store, user }) => {
    const voice = store.voices.need(params.voiceId);
    // Only “private” needs the owner. Unlisted and hidden voices open for callers who have the id.
    return voice.visibility === 'private' ? requireOwner(voice, user) : voice;
  });

  remove('tts/voices/id/:voiceId', ({ params, store, user }) => {
    // Removed first, so the count returned no longer includes this voice.
    store.voices.remove(requireOwnEditableWork(store.voices, params.voiceId, user)._id);
    return { userCounts: { voiceCount: store.voices.count({ _userId: user._id }) } };
  });
});
