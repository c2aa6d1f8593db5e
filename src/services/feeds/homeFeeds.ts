/*
 * Describes the requests for sections of the home page as data, so that the preload at startup and
 * the later load of a section derive the same name from path and parameters. The preload registers
 * its request under that name, and `loadHomeFeed` takes the answer from there or sends the request
 * itself. A preload is therefore of use only if both sides ask with the same seed, page and
 * settings.
 */
import { Image } from 'react-native';
import { i18n } from '@/config/i18n';
import { randomSeedOfPreloadedFeeds } from '@/helpers/device/window/initialFeedSeed';
import { audienceQueryParam } from '@/helpers/flow/audience';
import { createRandomSeed } from '@/helpers/flow/seed';
import { globalApi } from '@/helpers/net/api';
import { isCanceledError, type QueryParams } from '@/helpers/net/apiTypes';
import { formatQueryString } from '@/helpers/net/buildUrl';
import { preloadRequest, takePreloadedOrRequest } from '@/helpers/net/preload';
import { store, storeRestoredPromise } from '@/redux/store';
import type { FeedItem } from '@/types/feed';
import type { Storyline } from '@/types/storyline';

interface FeedQuestion {
  path: string;
  params: QueryParams;
  /** Message that is logged if the section can't be loaded. */
  failure: string;
}

interface Promoted {
  nsfw: boolean;
  targetAudience?: string;
  seed: string;
  page: number;
}

export const promotedStorylinesQuery = ({ nsfw, ...rest }: Promoted): FeedQuestion => ({
  path: 'storylines/promoted-hero',
  params: { limit: 10, nsfw: nsfw ? 'true' : 'false', ...rest },
  failure: 'Error fetching promoted storylines:',
});

export const randomCharactersQuery = (randomSeed: string): FeedQuestion => ({
  path: 'search',
  params: { type: 'character', page: 1, pageSize: 20, nsfw: false, sortType: 'random', randomSeed },
  failure: 'Error fetching carousel data:',
});

/** The seed that all random lists use first. It is known at startup, so these lists can be preloaded. */
export const initialRandomFeedSeed = randomSeedOfPreloadedFeeds ?? createRandomSeed();

/**
 * The name is the key of a preloaded request. A section that asks for page 1 gets another name
 * than the preloaded page 0, and so sends its own request.
 */
const nameOf = ({ path, params }: FeedQuestion) => `${path}?${formatQueryString(params)}`;
const ask = <T>({ path, params }: FeedQuestion, signal?: AbortSignal) => globalApi.get<T>(path, { params, signal });

export async function preloadHomePage() {
  // The settings must be restored before they are read below. Default values could give the
  // request a name that no section asks for later.
  await Promise.all([
    storeRestoredPromise,
    i18n.isInitialized || new Promise(resolve => i18n.on('initialized', resolve)),
  ]);
  const { nsfw, targetAudienceFilter } = store.getState().setting;
  const promoted = promotedStorylinesQuery({
    nsfw,
    targetAudience: audienceQueryParam(targetAudienceFilter),
    seed: initialRandomFeedSeed,
    page: 0,
  });
  const people = randomCharactersQuery(initialRandomFeedSeed);
  // This request isn't awaited, so it runs alongside the next one, whose answer is needed here for
  // the poster.
  void preloadRequest(nameOf(people), () => ask(people));
  const { data } = await preloadRequest(nameOf(promoted), () => ask<{ data?: Storyline[] }>(promoted));
  const [first] = data.data ?? [];
  // `||` rather than `??` makes an empty thumbnail URL fall back to the cover as well.
  const poster = first?.introVideoThumbnail || first?.cover?.url;
  if (poster) await Image.prefetch(poster);
}

export async function loadHomeFeed<T = { data?: FeedItem[]; hasNextPage?: boolean }>(
  question: FeedQuestion,
  signal: AbortSignal,
): Promise<T> {
  try {
    // The signal reaches only a request that is sent here. A preloaded one was started without it.
    const answer = await takePreloadedOrRequest(nameOf(question), () => ask<T>(question, signal));
    return answer.data;
  } catch (error) {
    // A cancelled request isn't logged, but it is still thrown, so callers have to expect a
    // rejection in both cases.
    if (!isCanceledError(error)) console.error(question.failure, error);
    throw error;
  }
}
