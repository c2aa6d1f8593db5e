/*
 * Gives story authors the default prompts, the image models they can choose from, and tag
 * suggestions for their drafts. The prompt routes are open to anyone. Both tag routes flatten the
 * submitted texts into one list and match it against the tags in the store.
 */
import type { WritingAnswers } from '@/types/answers/writing';
import { defineApiArea } from '../../kit/area';
import { list, optional, storyText, text } from '../../kit/shape';
import { defaultMediaPickerRules } from '../../models/storyteller/mediaPickerRules';
import { style } from '../../models/storyteller/style';
import type { Store } from '../collections';
import { findTagsForTexts } from './tagging';

const asked = optional(storyText);

export const authorToolRoutes = defineApiArea<WritingAnswers>(({ get, post }) => {
  get('storylines/tools/storyteller-prompt', { access: 'anyone' }, () => ({ prompt: style }));

  get('storylines/tools/media-picker-prompt', { access: 'anyone' }, ({ store }) => {
    const models = listImageSelectionModels(store);
    // With one model, the fallback is that same model; with none, both names become empty strings.
    const [first, second = first] = models;
    return {
      prompt: defaultMediaPickerRules.pictures,
      musicPrompt: defaultMediaPickerRules.music,
      illustrationPrompt: defaultMediaPickerRules.illustrations,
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
        firstMessages: optional(list(text, 100)),
        promptPlot: asked,
        promptGuideline: asked,
      },
    },
    ({ body: { firstMessages = [], ...texts }, store }) =>
      findTagsForTexts([...Object.values(texts), ...firstMessages], store.tags.all()),
  );

  post(
    'tools/characters/generate/tags',
    { body: { name: asked, promptDescription: asked, exampleDialogue: asked } },
    ({ body, store }) => findTagsForTexts(Object.values(body), store.tags.all()),
  );
});

function listImageSelectionModels(store: Store) {
  // Preferred models come first, then lower order numbers; a missing order counts as 0.
  const models = store.llms
    .filter(({ deleted, premium }) => !deleted && !premium)
    .sort((a, b) => Number(b.preferred ?? false) - Number(a.preferred ?? false) || (a.order ?? 0) - (b.order ?? 0));
  // A Map keeps the last value set for a key, so the reversed list leaves the best model of each
  // group. Sorted A, B (both group g), C is read as C, B, A, and g ends up with A.
  const groups = new Map(models.toReversed().map(model => [model.modelGroup ?? model.name, model]));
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
