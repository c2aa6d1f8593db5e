import { STORYLINE_CATEGORIES } from '@/constants/explore';
import type { CodexAsset, CodexCategory, CodexEntry, StatDefinition, ToolSetting } from '@/types/functions';
import { badRequest, forbidden } from '../../kit/errors';
import {
  clearable,
  fields,
  flag,
  language,
  line,
  list,
  number,
  oneOf,
  optional,
  prose,
  type Reader,
  readShape,
  record,
  text,
  title,
  told,
  upTo,
} from '../../kit/shape';
import { chatSettings } from '../chats/settings';
import { sheetShape, shortSheet } from '../chats/sheetShape';

/** The fields of an image or video that clients can set; all others come from its record or file. */
export interface SentMedia {
  /** Id of a stored file, or a temporary id for an upload. */
  _id: string;
  mediaId?: string;
  tempPath?: string;
  compositionType?: string;
  description?: string;
  selectByAI?: boolean;
  hidden?: boolean;
  showOnce?: boolean;
}

/** A character of the cast. With `update`, its current version is used. */
export interface SentCopy {
  _id: string;
  name?: string;
  version?: number;
  update?: boolean;
}

const MAX_MEDIA = 900;
const MAX_TAGS = 30;

const media = list(
  fields<SentMedia>({
    _id: line,
    mediaId: optional(line),
    tempPath: optional(line),
    compositionType: optional(line),
    description: optional(upTo(5000)),
    selectByAI: optional(flag),
    hidden: optional(flag),
    showOnce: optional(flag),
  }),
  MAX_MEDIA,
);
const named = fields<{ _id: string }>({ _id: line });
const sheet = fields({
  stats: optional(sheetShape.stats),
  inventory: optional(sheetShape.inventory),
  skills: optional(sheetShape.skills),
  custom: optional(sheetShape.custom),
});
const cast = list(
  fields<SentCopy>({ _id: line, name: optional(text), version: optional(number), update: optional(flag) }),
  200,
);
const contentRating = oneOf('sfw', 'm17', '18+');
const mode = oneOf('default-off', 'default-on', 'required');

const orNull =
  <T>(reader: Reader<T>): Reader<T | null> =>
  (value, name) =>
    value === undefined || value === null ? null : reader(value, name);

const codexFlags = {
  writable: optional(flag),
  readOut: optional(flag),
  readOnce: optional(flag),
  unlockable: optional(flag),
  hidden: optional(flag),
  spoiler: optional(flag),
};
const codexText = { type: oneOf('text'), content: text, ...codexFlags };
const codexCharacter = { type: oneOf('character'), _characterId: line };
const codexAsset: Reader<CodexAsset> = (value, name) => {
  const sent = record<Record<string, unknown>>()(value, name);
  const type = oneOf('text', 'character')(sent.type, `${name}.type`);
  return type === 'text' ? readShape(codexText, sent, `${name}.`) : readShape(codexCharacter, sent, `${name}.`);
};

const codexEntries = list(
  fields<CodexEntry>({
    slug: optional(line),
    title: title(500),
    description: optional(upTo(5000)),
    category: optional(upTo(100) as Reader<CodexCategory>),
    ...codexFlags,
    assets: optional(list(codexAsset, 50)),
  }),
  500,
);
/** Maximum for all entries together, because each one is read and compared at every save. */
const MAX_ASSETS = 2000;

/** Removes duplicate characters from an entry. */
const withoutTwins = (assets: readonly CodexAsset[]) => {
  const seen = new Set<string>();
  return assets.filter(one => one.type === 'text' || (!seen.has(one._characterId) && seen.add(one._characterId)));
};
const codex: Reader<CodexEntry[]> = (value, name) => {
  const entries = codexEntries(value, name).map(entry =>
    entry.assets ? { ...entry, assets: withoutTwins(entry.assets) } : entry,
  );
  if (entries.reduce((sum, { assets = [] }) => sum + assets.length, 0) > MAX_ASSETS)
    throw badRequest(`"${name}" is too long: its entries hold ${MAX_ASSETS} texts and characters together at most.`);
  return entries;
};

const shared = {
  _id: optional(line),
  /** Identifies a new record: if it is sent again with the same key, no second record is created. */
  draftKey: optional(line),
  languageCode: clearable(language),
  contentRating: clearable(contentRating),
  tags: clearable(list(named, MAX_TAGS)),
  advancedMode: clearable(flag),
  secretMode: clearable(flag),
  media: clearable(media),
  _customCoverMediaId: clearable(line),
  cover: clearable(fields<{ url?: string }>({ url: optional(text) })),
  videoCover: clearable(fields<{ _mediaId?: string; url?: string }>({ _mediaId: optional(line), url: optional(line) })),
};

/**
 * The fields of a storyline that an author can set; all others are ignored. Missing fields stay unchanged, and null
 * deletes a field.
 */
export const storylineShape = {
  ...shared,
  title: clearable(title(500)),
  plotSummary: clearable(told(10_000)),
  plot: clearable(prose),
  promptPlot: clearable(prose),
  promptGuideline: clearable(prose),
  reminder: clearable(prose),
  aiOutputReminder: clearable(upTo(10_000)),
  firstMessages: clearable(list(text, 100)),
  changeLog: clearable(prose),
  category: clearable(oneOf(...STORYLINE_CATEGORIES)),
  targetAudience: clearable(fields<{ gender: 'male' | 'female' | null }>({ gender: orNull(oneOf('male', 'female')) })),
  sfwOnly: clearable(flag),

  characterSnapshots: clearable(cast),
  personaSnapshots: clearable(cast),
  defaultCharacterVisibility: clearable(oneOf('public', 'unlisted')),

  storytellerPrompt: clearable(prose),
  mediaPickerPrompt: clearable(upTo(20_000)),
  musicPickerPrompt: clearable(upTo(20_000)),
  illustrationPickerPrompt: clearable(upTo(20_000)),
  mediaPickerModelGroup: clearable(line),
  _defaultLlmId: clearable(line),
  defaultLlmNote: clearable(told(2000)),
  defaultChatSettings: clearable(chatSettings),

  toolSettings: clearable(
    list(
      fields<ToolSetting>({
        toolId: line,
        mode: optional(mode),
        instruction: orNull(upTo(20_000)),
        enabledFunctions: optional(list(line, 100)),
        disabledFunctions: optional(list(line, 100)),
      }),
      100,
    ),
  ),
  functionsMode: clearable(mode),
  functionsPrompt: clearable(prose),
  functionsReminder: clearable(upTo(10_000)),
  _characterManagerImageModelId: clearable(line),
  characterManagerImageOff: clearable(flag),
  _sceneIllustratorImageModelId: clearable(line),
  statSchema: clearable(
    list(
      fields<StatDefinition>({
        name: title(200),
        type: oneOf('number', 'text', 'boolean', 'enum'),
        description: optional(upTo(5000)),
        instruction: optional(upTo(20_000)),
        min: optional(number),
        max: optional(number),
        unit: optional(upTo(100)),
        enumValues: optional(list(upTo(500), 200)),
        defaultValue: optional(upTo(1000)),
        bar: optional(flag),
        barColor: optional(upTo(30)),
      }),
      200,
    ),
  ),
  codex: clearable(codex),
  /** Old records have other values here, which mean "off". */
  honorMode: clearable<'default-off' | 'default-on' | 'required' | null>((value, name) =>
    typeof value === 'string' ? mode(value, name) : null,
  ),
  _dmConfigId: clearable(line),
  dmConfigSnapshot: clearable(fields<{ version?: number }>({ version: optional(number) })),
  dmMode: clearable(oneOf('required', 'optional')),

  _musicPlaylistIds: clearable(list(line, 20)),
  musicTrackNotes: clearable(
    list(fields<{ _musicId: string; note: string }>({ _musicId: line, note: upTo(2000) }), 200),
  ),
  _defaultMusicId: clearable(line),
  soundtrackChatEnabled: clearable(flag),

  visibility: optional(oneOf('private', 'unlisted', 'public')),
  notifyCollectors: optional(flag),
  /** For a published storyline: saves the changes without requesting a review. */
  saveAsDraft: optional(flag),
};

/** The fields of a character that an author can set. */
export const characterShape = {
  ...shared,
  name: clearable(title(100)),
  descriptionSummary: clearable(told(10_000)),
  description: clearable(prose),
  promptDescription: clearable(prose),
  exampleDialogue: clearable(prose),
  _defaultAppearanceMediaId: clearable(line),
  voices: clearable(list(named, 50)),
  sheets: clearable((value, name) => shortSheet(sheet(value, name))),
  visibility: optional(oneOf('private', 'unlisted', 'public', 'hidden')),
};

type Sent<S> = { [K in keyof S]?: S[K] extends Reader<infer T> ? T : never };
export type SentStoryline = Sent<typeof storylineShape>;
export type SentCharacter = Sent<typeof characterShape>;

export const unknownPart = (what: string) =>
  forbidden(`${what} can’t be used: somebody has removed it, or it isn’t yours.`);

/** The sent value, or else the old one; null deletes it. */
export const sentOr = <T>(sent: T | null | undefined, before: T | null | undefined): T | undefined =>
  (sent === undefined ? before : sent) ?? undefined;
