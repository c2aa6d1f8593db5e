/*
 * Lists the available language, music and image models. Language models come from the store, in
 * their set order and with review figures added; the other two lists come from the seed data.
 */
import { defineApiArea } from '../../kit/area';
import { oneOf, optional } from '../../kit/shape';
import { imageModels, musicModels } from '../seed';
import { computeModelReviewStats } from './reviews';

export const models = defineApiArea(({ get }) => {
  get('llms', { access: 'anyone' }, ({ store }) =>
    store.llms
      .filter(({ deleted }) => !deleted)
      .sort((a, b) => (a.order ?? 0) - (b.order ?? 0))
      .map(llm => {
        // Models that share a group share its reviews, so they show the same average and total.
        const { averageRating, totalRatings } = computeModelReviewStats(
          store.reviews.where({ modelGroup: llm.modelGroup ?? llm.model }),
        );
        return { ...llm, reviewStats: { averageRating, totalRatings } };
      }),
  );

  get('music/models', () => musicModels);
  get(
    'image-generation/models',
    { query: { actions: optional(oneOf('generate', 'edit', 'remove-background')) } },
    ({ query: { actions } }) => imageModels.filter(model => !actions || model.actions?.includes(actions)),
  );
});
