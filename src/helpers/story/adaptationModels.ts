/*
 * Decides which generation model converts a reply to other media. A table ties every kind of
 * adaptation to its chat setting, its default flag and a test of suitability. The lookups filter
 * the offered list through that test before they read the setting, so a chosen model that no
 * longer qualifies gives way to a default.
 */
import type { ChatSettings } from '@/types/chatSettings';
import type { GenerationModel } from '@/types/media';

interface Adapter {
  /** Name of the chat setting that contains the chosen model's ID. */
  setting: keyof ChatSettings & string;
  /** Name of the field that is true for the default model. */
  mark: keyof GenerationModel;
  /**
   * Goes straight to `Array.filter`, so just truthiness counts: a model whose flag is unset is
   * left out.
   */
  serves: (model: GenerationModel) => unknown;
}

const draws = ({ actions, visualNovelReady }: GenerationModel) => visualNovelReady && actions?.includes('generate');
const edits = ({ actions, visualNovelReady }: GenerationModel) => visualNovelReady && actions?.includes('edit');

/** Settings and requirements of the models that convert replies to other media, such as comics or videos. */
const ADAPTERS = {
  speech: { setting: '_ttsModelId', mark: 'default', serves: () => true },
  picture: {
    setting: '_lightNovelImageGenModelId',
    mark: 'lightNovelDefault',
    serves: ({ lightNovelReady }) => lightNovelReady,
  },
  manga: { setting: '_mangaImageGenModelId', mark: 'mangaDefault', serves: ({ mangaReady }) => mangaReady },
  song: { setting: '_musicGenModelId', mark: 'default', serves: ({ apiProvider }) => apiProvider === 'suno' },
  film: {
    setting: '_videoSceneModelId',
    mark: 'videoSceneDefault',
    serves: ({ videoSceneReady }) => videoSceneReady,
  },
  newCharacter: { setting: '_autoCreateCharacterModelId', mark: 'visualNovelDefault', serves: draws },
  otherLook: { setting: '_autoEditCharacterModelId', mark: 'visualNovelDefault', serves: edits },
  newPlace: { setting: '_autoCreateBackgroundModelId', mark: 'visualNovelDefault', serves: draws },
  otherPlace: { setting: '_autoEditBackgroundModelId', mark: 'visualNovelDefault', serves: edits },
} as const satisfies Record<string, Adapter>;

export type AdaptationModelKey = keyof typeof ADAPTERS;

export const getAdaptationModelSettingName = (key: AdaptationModelKey) => ADAPTERS[key].setting;
export const ADAPTATION_MODEL_SETTING_NAMES = Object.values(ADAPTERS).map(({ setting }) => setting);

/**
 * Keeps the order of `models`, on which the last fallback in `findChosenAdaptationModel` depends.
 */
export const filterAdaptationModels = (models: readonly GenerationModel[], key: AdaptationModelKey) =>
  models.filter((ADAPTERS[key] as Adapter).serves);

export function findChosenAdaptationModel(
  models: readonly GenerationModel[],
  key: AdaptationModelKey,
  settings: ChatSettings,
) {
  const { setting, mark }: Adapter = ADAPTERS[key];
  const offered = filterAdaptationModels(models, key);
  // An unset or unsuitable ID matches nothing, so the marked model is next, then the first
  // suitable one. With nothing suitable the result is undefined.
  return offered.find(({ _id }) => _id === settings[setting]) ?? offered.find(model => model[mark]) ?? offered[0];
}

/**
 * A chosen speech model that cannot do several voices is passed over, and the whole list is
 * searched in order; undefined means that no model can.
 */
export function findMultiVoiceModel(models: readonly GenerationModel[], settings: ChatSettings) {
  const chosen = findChosenAdaptationModel(models, 'speech', settings);
  return chosen?.audioBookReady ? chosen : models.find(({ audioBookReady }) => audioBookReady);
}
