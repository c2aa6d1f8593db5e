import { area } from '../../kit/area';
import { newestFirst, pageOf, requireOwner } from '../../kit/lists';
import { count, line, oneOf, optional } from '../../kit/shape';
import { voiceBrief } from '../feeds/briefs';
import { speechModels } from '../seed';
import { isNotBlocked } from '../users/blocks';
import { interleaveAuthors, newestOfEach } from '../users/published';
import { requireOwnWork } from '../users/requireAccount';

export const voices = area(({ get, delete: remove }) => {
  get('tts/models', () => speechModels);

  get(
    'tts/voices',
    {
      access: 'anyone',
      query: {
        languageCode: optional(line),
        _userId: optional(line),
        gender: optional(oneOf('male', 'female')),
        ageGroup: optional(oneOf('young', 'young-adult', 'middle-age', 'senior')),
        searchTerm: optional(line),
        page: optional(count),
        pageSize: optional(count),
      },
    },
    ({ query: { languageCode, _userId, gender, ageGroup, searchTerm, page, pageSize }, store, user }) => {
      const term = searchTerm?.trim().toLowerCase();
      const listed = newestOfEach('voices', store.overview.voices()).filter(isNotBlocked({ store, user }));
      const own = user ? store.voices.where({ _userId: user._id }).map(voiceBrief) : [];
      const found = [...listed.filter(one => one._userId !== user?._id), ...own].filter(
        one =>
          (!_userId || one._userId === _userId) &&
          (!languageCode || one.languages.includes(languageCode)) &&
          (!gender || one.gender === gender) &&
          (!ageGroup || one.ageGroup === ageGroup) &&
          (!term || one.says.includes(term)),
      );
      const { data, total, hasNext } = pageOf(interleaveAuthors(newestFirst(found), user), {
        page,
        limit: pageSize,
      });
      return { data: data.map(({ _id }) => store.voices.need(_id)), pagination: { total, hasMore: hasNext } };
    },
  );

  get('tts/voices/id/:voiceId', ({ params, store, user }) => {
    const voice = store.voices.need(params.voiceId);
    return voice.visibility === 'private' ? requireOwner(voice, user) : voice;
  });

  remove('tts/voices/id/:voiceId', ({ params, store, user }) => {
    store.voices.remove(requireOwnWork(store.voices, params.voiceId, user)._id);
    return { userCounts: { voiceCount: store.voices.count({ _userId: user._id }) } };
  });
});
