/*
 * Turns image models into entries for a selection list, with the cost in credits worked into each
 * model's description. The default entry comes first, then the optional one for no picture, then
 * the models in the order they were given.
 */
import { roundTo } from '@/helpers/text/decimal';
import { getModelPrice } from '@/helpers/text/prices';
import type { GenerationModel } from '@/types/media';
import type { SelectionOption } from '@/types/requests';

/** In credits per picture. */
export const imageModelCost = (model: GenerationModel | null | undefined) => roundTo(getModelPrice(model), 2);

interface Choice {
  models: readonly GenerationModel[];
  defaultTitle: string;
  defaultDescription?: string;
  /**
   * Follows the cost of a model that isn't premium; premium models use paidLabel instead.
   */
  perImageLabel: string;
  paidLabel: string;
  /**
   * Without a title, or with an empty one, the "none" entry is left out and noImageDescription is
   * ignored.
   */
  noImageTitle?: string;
  noImageDescription?: string;
}

/** Keys are model ids, "default" or "none". */
export const buildImageModelOptions = (choice: Choice): SelectionOption[] => [
  { key: 'default', title: choice.defaultTitle, description: choice.defaultDescription },
  ...(choice.noImageTitle ? [{ key: 'none', title: choice.noImageTitle, description: choice.noImageDescription }] : []),
  ...choice.models.map(model => ({
    key: model._id,
    title: model.name,
    description: [
      `~${imageModelCost(model)} ${model.premium ? choice.paidLabel : choice.perImageLabel}`,
      model.description,
    ]
      .filter(Boolean)
      .join('\n'),
  })),
];
