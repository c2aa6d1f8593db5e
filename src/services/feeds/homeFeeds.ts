import { Image } from 'react-native';
import { i18n } from '@/config/i18n';
import { openingSeed } from '@/helpers/device/window/openingSeed';
import { audienceParam } from '@/helpers/flow/audience';
import { drawSeed } from '@/helpers/flow/seed';
import { queryText } from '@/helpers/net/address';
import { globalApi } from '@/helpers/net/api';
import { isCanceled, type Params } from '@/helpers/net/apiTypes';
import { askEarly, takeEarly } from '@/helpers/net/early';
import { restored, store } from '@/redux/store';
import type { FeedItem } from '@/types/feed';
import type { Storyline } from '@/types/storyline';

interface FeedQuestion {
  path: string;
  params: Params;
  /** Error message for the log. */
  failure: string;
}

interface Promoted {
  nsfw: boolean;
  targetAudience?: string;
  seed: string;
  page: number;
}

/** Query for the storylines promoted by the editors. */
export const promotedQuestion = ({ nsfw, ...rest }: Promoted): FeedQuestion => ({
  path: 'storylines/promoted-hero',
  params: { limit: 10, nsfw: nsfw ? 'true' : 'false', ...rest },
  failure: 'Error fetching promoted storylines:',
});

/** Query for random characters, without those of adult stories. */
export const peopleQuestion = (randomSeed: string): FeedQuestion => ({
  path: 'search',
  params: { type: 'character', page: 1, pageSize: 20, nsfw: false, sortType: 'random', randomSeed },
  failure: 'Error fetching carousel data:',
});

/** The seed of every list's first random order, so that the list can be preloaded. */
export const firstSeed = openingSeed ?? drawSeed();

const nameOf = ({ path, params }: FeedQuestion) => `${path}?${queryText(params)}`;
const ask = <T>({ path, params }: FeedQuestion, signal?: AbortSignal) => globalApi.get<T>(path, { params, signal });

/** Preloads the first part of the home page while the application starts. */
export async function askForHome() {
  await Promise.all([restored, i18n.isInitialized || new Promise(resolve => i18n.on('initialized', resolve))]);
  const { nsfw, targetAudienceFilter } = store.getState().setting;
  const promoted = promotedQuestion({
    nsfw,
    targetAudience: audienceParam(targetAudienceFilter),
    seed: firstSeed,
    page: 0,
  });
  const people = peopleQuestion(firstSeed);
  void askEarly(nameOf(people), () => ask(people));
  const { data } = await askEarly(nameOf(promoted), () => ask<{ data?: Storyline[] }>(promoted));
  const [first] = data.data ?? [];
  const poster = first?.introVideoThumbnail || first?.cover?.url;
  if (poster) await Image.prefetch(poster);
}

/** Loads one section of the home page. Errors are only logged, and the section is left out. */
export async function askFeed<T = { data?: FeedItem[]; hasNextPage?: boolean }>(
  question: FeedQuestion,
  signal: AbortSignal,
): Promise<T> {
  try {
    const answer = await takeEarly(nameOf(question), () => ask<T>(question, signal));
    return answer.data;
  } catch (error) {
    if (!isCanceled(error)) console.error(question.failure, error);
    throw error;
  }
}
