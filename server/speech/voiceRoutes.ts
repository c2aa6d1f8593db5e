import { area } from '../../kit/area';
import { newestFirst, owned, pageOf } from '../../kit/lists';
import { count, line, maybe, oneOf } from '../../kit/shape';
import { voiceBrief } from '../feeds/briefs';
import { speechModels } from '../seed';
import { isWelcome } from '../users/blocks';
import { byTurns, newestOfEach } from '../users/published';
import { ownWork } from '../users/requireAccount';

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
      const term = searchTerm?.trim().toLowerCase();
      const listed = newestOfEach('voices', store.overview.voices()).filter(isWelcome({ store, user }));
      const own = user ? store.voices.where({ _userId: user._id }).map(voiceBrief) : [];
      const found = [...listed.filter(one => one._userId !== user?._id), ...own].filter(
        one =>
          (!_userId || one._userId === _userId) &&
          (!languageCode || one.languages.includes(languageCode)) &&
          (!gender || one.gender === gender) &&
          (!ageGroup || one.ageGroup === ageGroup) &&
          (!term || one.says.includes(term)),
      );
      const { data, total, hasNext } = pageOf(byTurns(newestFirst(found), user), {
        page,
        limit: pageSize,
      });
      return { data: data.map(({ _id }) => store.voices.need(_id)), pagination: { total, hasMore: hasNext } };
    },
  );

  get('tts/voices/id/:voiceId', ({ params, store, user }) => {
    const voice = store.voices.need(params.voiceId);
    return voice.visibility === 'private' ? owned(voice, user) : voice;
  });

  remove('tts/voices/id/:voiceId', ({ params, store, user }) => {
    store.voices.remove(ownWork(store.voices, params.voiceId, user)._id);
    return { userCounts: { voiceCount: store.voices.count({ _userId: user._id }) } };
  });
});
