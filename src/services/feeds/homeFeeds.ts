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
  /** What developers read when it fails. */
  failure: string;
}

interface Promoted {
  nsfw: boolean;
  targetAudience?: string;
  seed: string;
  page: number;
}

/** The storylines that the house puts forward. */
export const promotedQuestion = ({ nsfw, ...rest }: Promoted): FeedQuestion => ({
  path: 'storylines/promoted-hero',
  params: { limit: 10, nsfw: nsfw ? 'true' : 'false', ...rest },
  failure: 'Error fetching promoted storylines:',
});

/** People to meet: somebody else with every seed, and never anyone from adult stories. */
export const peopleQuestion = (randomSeed: string): FeedQuestion => ({
  path: 'search',
  params: { type: 'character', page: 1, pageSize: 20, nsfw: false, sortType: 'random', randomSeed },
  failure: 'Error fetching carousel data:',
});

/** Of the first random order of every list in this run, so that it can be asked for before the list exists. */
export const firstSeed = openingSeed ?? drawSeed();

const nameOf = ({ path, params }: FeedQuestion) => `${path}?${queryText(params)}`;
const ask = <T>({ path, params }: FeedQuestion, signal?: AbortSignal) => globalApi.get<T>(path, { params, signal });

/** Asks for what home shows first while the application is still getting ready. */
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

/** Asks for one part of the home page. What fails is noted for developers only: the page does without that part. */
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
