/*
 * Fills a store with the sample world in two passes. The first pass is synchronous and loads
 * records that were already built when the modules were imported, with rough token estimates. The
 * second pass waits for the tokenizer and then loads characters and storylines again with counted
 * values. Both passes must use the same list of characters and personas.
 */
import { warmTokenizer } from '@/helpers/text/tokens';
import { llms } from '../../world/models';
import type { Store } from '../collections';
import { countCharacterTokens, estimateStorylineTokens } from '../writing/estimates';
import { characters } from './characters';
import { sampleCommentRecords } from './comments';
import { sampleEarningRecords } from './earnings';
import { sampleGiftRecords } from './gifts';
import { createSampleMediaRecords } from './media';
import { samplePlaylistRecords, sampleTrackRecords } from './music';
import { sampleOpeningRecords } from './openings';
import { sampleFollowRecords, users } from './people';
import { sampleReviewRecords } from './reviews';
import { sampleStatisticsRecords } from './sampleStatistics';
import { storylines } from './storylines';
import { tags } from './tags';
import { sampleVoiceRecords } from './voices';

export { imageModels, musicModels, speechModels, videoModels } from '../../world/generators';
export { gifts } from '../../world/gifts';
export { aiTools } from '../../world/tools';

/**
 * Personas exist only as snapshots inside their storylines, so they are collected here to be
 * stored as characters too.
 */
const personas = storylines.flatMap(({ personaSnapshots = [] }) => personaSnapshots);

export function loadSampleRecords(store: Store) {
  store.llms.begin(llms);
  store.users.begin(users);
  store.follows.begin(sampleFollowRecords);
  store.tags.begin(tags);
  store.characters.begin([...characters, ...personas]);
  store.storylines.begin(storylines);
  store.comments.begin(sampleCommentRecords);
  store.gifts.begin(sampleGiftRecords);
  store.earningDays.begin(sampleEarningRecords);
  store.tallies.begin(sampleStatisticsRecords);
  store.reviews.begin(sampleReviewRecords);
  store.voices.begin(sampleVoiceRecords);
  store.tracks.begin(sampleTrackRecords);
  store.playlists.begin(samplePlaylistRecords);
  // Media records are derived from the entries that storylines and characters already carry, so
  // their ids match those references. Personas can be left out because their media lists are
  // empty.
  store.media.begin([
    ...storylines.flatMap(({ media = [], creatorUsername = '' }) => createSampleMediaRecords(media, creatorUsername)),
    ...characters.flatMap(({ media = [], creatorUsername = '' }) => createSampleMediaRecords(media, creatorUsername)),
    ...sampleOpeningRecords,
  ]);
}

/** Replaces estimated prompt lengths by exact ones in the background, because loading the tokenizer is slow. */
export async function countPromptTokensOfSampleWorks(store: Store, isOpen: () => boolean) {
  await warmTokenizer();
  // The store may have been closed during the wait, so this is asked after the await and before
  // the first write.
  if (!isOpen()) return;
  // Makes a copy, so the shared sample record keeps its estimate.
  const counted = (one: (typeof characters)[number]) => ({ ...one, estimatedPromptTokens: countCharacterTokens(one) });
  // Characters go first because the storyline estimate below is handed the store, which should by
  // then hold the counted characters.
  store.characters.begin([...characters, ...personas].map(counted));
  store.storylines.begin(storylines.map(one => ({ ...one, ...estimateStorylineTokens(store, one) })));
}
