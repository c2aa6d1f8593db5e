import type { ApiClient } from '@/helpers/net/apiTypes';

type Rating = 'like' | 'dislike';

interface RatingId {
  _id?: string;
  id?: string;
}

interface Options {
  api: Pick<ApiClient, 'post' | 'put'>;
  _chatId?: string;
  _storylineId?: string;
}

export function createAppRatingSender({ api, ...about }: Options) {
  let _appRatingId: string | undefined;

  async function rate(rating: Rating) {
    if (_appRatingId) return void (await api.put('app-rating', { _appRatingId, rating }));
    const { data, ...answer } = await api.post<RatingId | null, RatingId>('app-rating', { rating, ...about });
    _appRatingId = answer._id ?? answer.id ?? data?._id ?? data?.id;
  }
  return {
    rate,
    async explain(text: string) {
      // The request that saves the rating may have failed. The text belongs to a rating, so the rating is sent again
      // first.
      if (!_appRatingId) await rate('dislike');
      if (_appRatingId) await api.put('app-rating', { _appRatingId, text: text.trim() });
    },
  };
}
