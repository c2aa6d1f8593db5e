/*
 * Fills a store with one language model and one storyline that refers to it, enough to start a
 * chat.
 */
import type { Store } from '../collections';

/** One story and one model, so that there is something to play. */
export function openTinyWorld(store: Store) {
  // The storyline below names this id in `_defaultLlmId`, so both have to change together.
  store.llms.begin([
    {
      _id: 'llm-lantern',
      name: 'Lantern',
      modelGroup: 'lantern',
      apiProvider: 'house',
      order: 1,
      preferred: true,
      contextLimit: 32_000,
      prices: [{ inputCostPerMToken: 0.5, outputCostPerMToken: 2 }],
      health: { status: 'healthy' },
    },
  ]);
  // `{{user}}` stands in the text as a placeholder and is stored as it is. The two first messages
  // are separate entries of one list.
  store.storylines.begin([
    {
      _id: 'storyline-inn',
      title: 'The Inn at the End of the Road',
      plotSummary: 'There is one room left, and somebody in it.',
      version: 1,
      languageCode: 'en',
      _defaultLlmId: 'llm-lantern',
      firstMessages: [
        'The inn is full. “Except for the one room,” says the woman by the fire, and nobody at the tables looks up.\n\nShe holds out a key. It is warm, {{user}}, as if somebody had only just let go of it.',
        'You come down in the morning, and the inn is empty. It has been empty, by the dust, for years.',
      ],
    },
  ]);
}
