/*
 * Serves the writing tools of authors: the standard prompts, the models that can pick media, and
 * tag suggestions for storylines and characters. The prompts are fixed texts, whereas models and
 * tags are read from the store at each request. Both tag routes collect the sent texts into one
 * list and hand it to `tagsFor` with the whole catalogue.
 */
import type { WritingAnswers } from '@/types/answers/writing';
import type { Store } from '../collections';
import { area } from '../kit/area';
import { list, maybe, text } from '../kit/shape';
import { style } from '../storyteller/style';
import { tagsFor } from './tagging';

const PICTURES = `Choose the pictures that show the end of the passage.
- Foreground: of the person who speaks or acts last. Take the expression that fits what they feel, not what they say.
- Background: the place where the passage ends. Keep the one before unless somebody has gone somewhere else.
- Choose nothing rather than something that contradicts the text.`;

const MUSIC = `Choose a track when the mood of the scene has changed, by the notes that the author has written for each.
- Let a track play on as long as the scene does.
- Stop the music where silence tells more.`;

const ILLUSTRATIONS = `Show an illustration at the moment that it depicts, and at no other.
- Read its description: people, place and deed all have to be there.
- At most one for each passage.`;

/**
 * Shared by the tag routes, where each text can be left out, because authors may ask for tags
 * before the work is complete.
 */
const asked = maybe(text);

/** What helps authors while they write. */
export const workshop = area<WritingAnswers>(({ get, post }) => {
  get('storylines/tools/storyteller-prompt', { access: 'anyone' }, () => ({ prompt: style }));

  get('storylines/tools/media-picker-prompt', { access: 'anyone' }, ({ store }) => {
    const models = pickersOf(store);
    // With a single model, it is its own fallback. Without models, both names in the answer are
    // empty.
    const [first, second = first] = models;
    return {
      prompt: PICTURES,
      musicPrompt: MUSIC,
      illustrationPrompt: ILLUSTRATIONS,
      model: first?.name ?? '',
      fallbackModel: second?.name ?? '',
      models,
    };
  });

  post(
    'tools/storylines/generate/tags',
    {
      body: {
        title: asked,
        plotSummary: asked,
        firstMessages: maybe(list(text, 100)),
        promptPlot: asked,
        promptGuideline: asked,
      },
    },
    ({ body: { firstMessages = [], ...texts }, store }) =>
      tagsFor([...Object.values(texts), ...firstMessages], store.tags.all()),
  );

  post(
    'tools/characters/generate/tags',
    { body: { name: asked, promptDescription: asked, exampleDialogue: asked } },
    ({ body, store }) => tagsFor(Object.values(body), store.tags.all()),
  );
});

/** Models that are quick enough to look at every reply: each group once, the one that the house takes first. */
function pickersOf(store: Store) {
  // Preferred models come first. Among equals, the lower `order` wins, and a model without one
  // counts as 0.
  const models = store.llms
    .filter(({ deleted, premium }) => !deleted && !premium)
    .sort((a, b) => Number(b.preferred ?? false) - Number(a.preferred ?? false) || (a.order ?? 0) - (b.order ?? 0));
  // A map keeps the last value for a key, so the list is reversed to let the best model of each
  // group be written last. For A1, B1, A2 the map ends with A1 and B1. A model without a group
  // forms one under its own name.
  const groups = new Map(models.toReversed().map(model => [model.modelGroup ?? model.name, model]));
  // Goes through the sorted list again and not through the map, whose order is that of the
  // reversed list. The first result is therefore the best model overall and is marked as the
  // default.
  return models
    .filter(model => groups.get(model.modelGroup ?? model.name) === model)
    .map(({ _id, modelGroup, name = '', iconUrl, description }, i) => ({
      _id,
      group: modelGroup ?? name,
      name,
      iconUrl,
      description,
      ...(i === 0 && { mediaPickerDefault: true }),
    }));
}
