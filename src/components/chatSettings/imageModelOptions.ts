import { roundTo } from '@/helpers/text/decimal';
import { getModelPrice } from '@/helpers/text/prices';
import type { GenerationModel } from '@/types/media';
import type { SelectionOption } from '@/types/requests';

/** The credits that one picture costs. */
export const imageModelCost = (model: GenerationModel | null | undefined) => roundTo(getModelPrice(model), 2);

interface Choice {
  models: readonly GenerationModel[];
  /** Whoever has not chosen gets the creator's pick, or the platform's. */
  defaultTitle: string;
  defaultDescription?: string;
  /** After each price, such as "Zuzu per image". */
  perImageLabel: string;
  /** And after that of a model that takes the paid credit alone. */
  paidLabel: string;
  /** With it, there may be no picture at all. */
  noImageTitle?: string;
  noImageDescription?: string;
}

/** The rows of a sheet in which an image model is chosen; "default" and "none" are keys like the models' ids. */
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
