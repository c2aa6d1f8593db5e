import { area } from '../../kit/area';
import { owned } from '../../kit/lists';
import { maybe, oneOf, text } from '../../kit/shape';

const rating = oneOf('like', 'dislike');

/** What players think of the application, and why. */
export const appRating = area(({ post, put }) => {
  post('app-rating', { body: { rating, _chatId: maybe(text), _storylineId: maybe(text) } }, ({ body, user, store }) =>
    store.ratings.add({ ...body, _userId: user._id }),
  );

  put(
    'app-rating',
    { body: { _appRatingId: text, rating: maybe(rating), text: maybe(text) } },
    ({ body: { _appRatingId, ...changes }, user, store }) => {
      owned(store.ratings.need(_appRatingId), user);
      return store.ratings.change(_appRatingId, changes);
    },
  );
});
