import { warmTokenizer } from '@/helpers/text/tokens';
import { llms } from '../../world/models';
import type { Store } from '../collections';
import { characterTokens, estimateStorylineTokens } from '../writing/estimates';
import { characters } from './characters';
import { commentRecords } from './comments';
import { earningRecords } from './earnings';
import { giftRecords } from './gifts';
import { mediaRecords } from './media';
import { playlistRecords, trackRecords } from './music';
import { openingRecords } from './openings';
import { followRecords, users } from './people';
import { reviewRecords } from './reviews';
import { tallyRecords } from './sampleStatistics';
import { storylines } from './storylines';
import { tags } from './tags';
import { voiceRecords } from './voices';

export { imageModels, musicModels, speechModels, videoModels } from '../../world/generators';
export { gifts } from '../../world/gifts';
export { aiTools } from '../../world/tools';

const personas = storylines.flatMap(({ personaSnapshots = [] }) => personaSnapshots);

/** Loads the sample data; users' own records are stored separately. */
export function loadSampleRecords(store: Store) {
  store.llms.begin(llms);
  store.users.begin(users);
  store.follows.begin(followRecords);
  store.tags.begin(tags);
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
  store.media.begin([
    ...storylines.flatMap(({ media = [], creatorUsername = '' }) => mediaRecords(media, creatorUsername)),
    ...characters.flatMap(({ media = [], creatorUsername = '' }) => mediaRecords(media, creatorUsername)),
    ...openingRecords,
  ]);
}

/** Replaces estimated prompt lengths by exact ones in the background, because loading the tokenizer is slow. */
export async function countSampleTokens(store: Store, isOpen: () => boolean) {
  await warmTokenizer();
  if (!isOpen()) return;
  const counted = (one: (typeof characters)[number]) => ({ ...one, estimatedPromptTokens: characterTokens(one) });
  store.characters.begin([...characters, ...personas].map(counted));
  store.storylines.begin(storylines.map(one => ({ ...one, ...estimateStorylineTokens(store, one) })));
}
