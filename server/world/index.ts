/*
 * Fills a store with its starting records and later puts real token counts on some of them. The
 * records are plain arrays imported from the record modules, and beginWorld hands them over
 * synchronously, so the store has content before any counting is done. countWorld then waits for
 * the tokenizer and begins two collections a second time, characters and storylines, from the same
 * arrays with the counts laid over copies. The two calls share only the store and those arrays;
 * the counted versions go to the store and are not kept here.
 */
import { warmTokenizer } from '@/helpers/text/tokens';
import type { Store } from '../collections';
import { characterTokens, estimatesOf } from '../writing/estimates';
import { llms } from './models';
import { characters } from './records/characters';
import { commentRecords } from './records/comments';
import { earningRecords } from './records/earnings';
import { giftRecords } from './records/gifts';
import { mediaRecords } from './records/media';
import { playlistRecords, trackRecords } from './records/music';
import { openingRecords } from './records/openings';
import { followRecords, users } from './records/people';
import { reviewRecords } from './records/reviews';
import { storylines } from './records/storylines';
import { tags } from './records/tags';
import { tallyRecords } from './records/tallies';
import { voiceRecords } from './records/voices';

export { imageModels, musicModels, speechModels, videoModels } from './generators';
export { gifts } from './gifts';
export { aiTools } from './tools';

/**
 * The persona snapshots of the storylines in one flat list, built once when the module loads and
 * used by both functions below. A storyline without any adds nothing: three storylines with two,
 * none and one give a list of three.
 */
const personas = storylines.flatMap(({ personaSnapshots = [] }) => personaSnapshots);

/** What a new visitor finds: everything here stands beside what people add and change. */
export function beginWorld(store: Store) {
  store.llms.begin(llms);
  store.users.begin(users);
  store.follows.begin(followRecords);
  store.tags.begin(tags);
  // Personas go in beside the characters, after them. countWorld builds its list the same way, and
  // the two must stay alike, or the second begin would be given a different set of people from the
  // first.
  store.characters.begin([...characters, ...personas]);
  store.storylines.begin(storylines);
  store.comments.begin(commentRecords);
  store.gifts.begin(giftRecords);
  store.earningDays.begin(earningRecords);
  store.tallies.begin(tallyRecords);
  store.reviews.begin(reviewRecords);
  store.voices.begin(voiceRecords);
  store.tracks.begin(trackRecords);
  store.playlists.begin(playlistRecords);
  // Media has no single list of its own. It is gathered from the storylines, then the characters,
  // then the openings, and the first two kinds are made into records with the username of their
  // creator. A story or character with no media adds nothing.
  store.media.begin([
    ...storylines.flatMap(({ media = [], creatorUsername = '' }) => mediaRecords(media, creatorUsername)),
    ...characters.flatMap(({ media = [], creatorUsername = '' }) => mediaRecords(media, creatorUsername)),
    ...openingRecords,
  ]);
}

/** Says of the same stories and people what they really cost. The encoder takes a while to come, and nobody waits for it. */
export async function countWorld(store: Store, isOpen: () => boolean) {
  // If this rejects, the whole call rejects before anything is begun again, and the store keeps
  // the figures that it had.
  await warmTokenizer();
  // Asked after the wait and not before it, since the store may have been closed in the meantime.
  // It is a function for that reason: a plain boolean would still hold the answer from when the
  // call was made.
  if (!isOpen()) return;
  // Works on a copy, so the imported records keep their own figure. The count comes after the
  // spread and so wins over an estimate that the record already carries.
  const counted = (one: (typeof characters)[number]) => ({ ...one, estimatedPromptTokens: characterTokens(one) });
  // Characters go before storylines because the estimates on the next line are given the store
  // itself, and by then it has been handed the counted characters.
  store.characters.begin([...characters, ...personas].map(counted));
  // The estimates are spread last, so they replace fields of the same name on the story; its other
  // fields pass through as they were.
  store.storylines.begin(storylines.map(one => ({ ...one, ...estimatesOf(store, one) })));
}
