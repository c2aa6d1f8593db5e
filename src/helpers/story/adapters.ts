import type { ChatSettings } from '@/types/chatSettings';
import type { GenerationModel } from '@/types/media';

interface Adapter {
  /** The setting that names the chosen model. */
  setting: keyof ChatSettings & string;
  /** Marks the model that serves where none was chosen. */
  mark: keyof GenerationModel;
  serves: (model: GenerationModel) => unknown;
}

const draws = ({ actions, visualNovelReady }: GenerationModel) => visualNovelReady && actions?.includes('generate');
const edits = ({ actions, visualNovelReady }: GenerationModel) => visualNovelReady && actions?.includes('edit');

/** Who turns replies into other media, each chosen for itself: one row a choice. */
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

export type AdapterKey = keyof typeof ADAPTERS;

export const settingOf = (key: AdapterKey) => ADAPTERS[key].setting;
export const ADAPTER_SETTINGS = Object.values(ADAPTERS).map(({ setting }) => setting);

/** The models that can do it, in the order of their list. */
export const adaptersAmong = (models: readonly GenerationModel[], key: AdapterKey) =>
  models.filter((ADAPTERS[key] as Adapter).serves);

/** The one that does it with these settings. A model that is no longer offered counts as none. */
export function chosenAdapter(models: readonly GenerationModel[], key: AdapterKey, settings: ChatSettings) {
  const { setting, mark }: Adapter = ADAPTERS[key];
  const offered = adaptersAmong(models, key);
  return offered.find(({ _id }) => _id === settings[setting]) ?? offered.find(model => model[mark]) ?? offered[0];
}

/** Who reads a reply with several voices: the chosen model, or the first that can. */
export function stagingAdapter(models: readonly GenerationModel[], settings: ChatSettings) {
  const chosen = chosenAdapter(models, 'speech', settings);
  return chosen?.audioBookReady ? chosen : models.find(({ audioBookReady }) => audioBookReady);
}
