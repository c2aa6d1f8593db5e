/*
 * Checks and completes the chat settings that clients send. Each known setting gets a reader
 * derived from the type of a sample value, and `whole` combines these readers with a size limit
 * while letting unknown keys through. `chatSettings` also fills empty values with defaults;
 * `defaultChatSettings` nests it inside a user's or author's wider preferences.
 * `applySettingsChanges` merges later changes into settings that are already stored.
 */
import { BASE_DEFAULT_SETTINGS } from '@/constants/chatSettings';
import type { DefaultChatSettings } from '@/types/user';
import { badRequest } from '../../kit/errors';
import {
  flag,
  type InputReader,
  type InputShape,
  list,
  number,
  optionalOrNull,
  readInputFields,
  shortText,
  uncheckedObject,
} from '../../kit/shape';
import type { ChatSettings } from '../../src/types/chatSettings';

/** Maximum length of all settings together. One guidance prompt alone may have 10,000 tokens. */
const MAX_CHARACTERS = 80_000;

/**
 * The values only show the type of each setting and are never used as defaults:
 * `addDefaultSettings` looks in `BASE_DEFAULT_SETTINGS` alone. For example, `dmEnabled: false`
 * leads to the reader `flag`, and `videoSceneDuration: 0` to `number`.
 */
const settingsWithoutDefault = {
  honorMode: false,
  useCreatorFunctions: false,
  dmEnabled: false,
  disableStoryMusic: false,
  contextLimitOverride: 0,
  _dmLlmId: '',
  _ttsModelId: '',
  ttsPromptInstructions: '',
  _mangaImageGenModelId: '',
  _lightNovelImageGenModelId: '',
  mangaPromptInstructions: '',
  lightNovelPromptInstructions: '',
  imageGenPerspective: '',
  _autoCreateCharacterModelId: '',
  _autoEditCharacterModelId: '',
  _autoCreateBackgroundModelId: '',
  _autoEditBackgroundModelId: '',
  _videoSceneModelId: '',
  videoSceneResolution: '',
  videoSceneDuration: 0,
  videoSceneAspectRatio: '',
  videoScenePerspective: '',
  videoScenePromptInstructions: '',
  _musicGenModelId: '',
  musicVocalMode: '',
  musicLyricsLanguage: '',
  musicPromptInstructions: '',
  _mediaEditModelId: '',
} as const satisfies Partial<Record<keyof ChatSettings, unknown>>;

/**
 * Anything that is no boolean, number or array is read as short text, including a sample value of
 * null.
 */
const readerLike = (value: unknown): InputReader<unknown> => {
  if (typeof value === 'boolean') return flag;
  if (typeof value === 'number') return number;
  return Array.isArray(value) ? list(shortText) : shortText;
};

const known = Object.fromEntries(
  Object.entries({ ...BASE_DEFAULT_SETTINGS, ...settingsWithoutDefault }).map(([name, value]) => [
    name,
    optionalOrNull(readerLike(value)),
  ]),
) as InputShape<Record<string, unknown>>;

/** Replaces missing settings by the defaults, because the storyteller needs all of them. */
export const addDefaultSettings = <T extends object>(settings: T): T =>
  Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [
      name,
      value ?? BASE_DEFAULT_SETTINGS[name as keyof ChatSettings] ?? value,
    ]),
  ) as T;

/**
 * Counts the characters of the JSON text, so names and quotation marks count too. Exactly 80,000
 * still pass.
 */
function mustFit(settings: object, name: string) {
  if (JSON.stringify(settings).length > MAX_CHARACTERS) throw badRequest(`"${name}" is too long.`);
}

/** The maximum size applies to the result, not only to the changes. */
export function applySettingsChanges(before: ChatSettings, changes: ChatSettings | undefined): ChatSettings {
  // Changes win over stored values. Without changes the size isn't checked, so settings that are
  // already too long don't fail here.
  const settings = { ...before, ...changes };
  if (changes) mustFit(settings, 'settings');
  return settings;
}

/** Unknown keys are kept, because newer applications may send them. */
const whole =
  <T extends object>(shape: InputShape<Record<string, unknown>>): InputReader<T> =>
  (value, name) => {
    // The checked fields come last in the result, so they replace the raw values of the same name.
    const sent = uncheckedObject<Record<string, unknown>>()(value, name);
    mustFit(sent, name);
    return { ...sent, ...readInputFields(shape, sent, `${name}.`) } as T;
  };

const readSettings = whole<ChatSettings>(known);
export const chatSettings: InputReader<ChatSettings> = (value, name) => addDefaultSettings(readSettings(value, name));
export const defaultChatSettings = whole<DefaultChatSettings>({
  settings: optionalOrNull(chatSettings),
  _llmId: optionalOrNull(shortText),
});
