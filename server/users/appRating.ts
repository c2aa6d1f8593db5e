/*
 * Stores likes and dislikes with the sender's user ID, which the PUT route compares with the
 * caller before it changes a rating.
 */
import { defineApiArea } from '../../kit/area';
import { requireOwner } from '../../kit/lists';
import { oneOf, optional, text } from '../../kit/shape';

const rating = oneOf('like', 'dislike');

export const appRatingRoutes = defineApiArea(({ post, put }) => {
  post(
    'app-rating',
    { body: { rating, _chatId: optional(text), _storylineId: optional(text) } },
    ({ body, user, store }) => store.ratings.add({ ...body, _userId: user._id }),
  );

  put(
    'app-rating',
    { body: { _appRatingId: text, rating: optional(rating), text: optional(text) } },
    ({ body: { _appRatingId, ...changes }, user, store }) => {
      // Must come before the change, because the body may name the ID of anyone's rating.
      requireOwner(store.ratings.need(_appRatingId), user);
      return store.ratings.change(_appRatingId, changes);
    },
  );
});
