/*
 * Describes what clients may send when they save a storyline or a character, and derives the
 * request types from the same descriptions. A shape maps field names to readers; a reader takes a
 * raw value and the name to use in error messages, and gives back a checked value. Small readers
 * are built first and then combined into the two exported shapes, which have the fields of
 * `shared` in common. The body types are inferred from the shapes, so the checks and the types
 * can't drift apart. The code that applies the changes then uses `sentValueOrPrevious` to tell a
 * field that was not sent from one that was sent as null.
 */
import { STORYLINE_CATEGORIES } from '@/constants/explore';
import type { CodexAsset, CodexCategory, CodexEntry, StatDefinition, ToolSetting } from '@/types/functions';
import { badRequest, forbidden } from '../../kit/errors';
import {
  fields,
  flag,
  type InputReader,
  language,
  list,
  number,
  oneOf,
  optional,
  optionalOrNull,
  publicTextUpTo,
  readInputFields,
  shortText,
  storyText,
  text,
  textUpTo,
  title,
  uncheckedObject,
} from '../../kit/shape';
import { chatSettings } from '../chats/settings';
import { characterSheetShape, requireSheetSize } from '../chats/sheetShape';

/**
 * Element of the `media` list, which both shapes accept through `shared`. Only `_id` has to be
 * sent. For a storyline, `applyStorylineChanges` passes these elements on together with the
 * earlier media and the uploads.
 */
export interface MediaInRequestBody {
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

/** With `update`, the current version of the character is used. */
export interface CharacterCopyInRequestBody {
  /**
   * Id of the character itself. `createStoryCast` uses it both to find the story's earlier copy
   * and to look up the current record.
   */
  _id: string;
  /**
   * `createStoryCast` uses it only to name the character in an error. The name in the copy comes
   * from the stored record.
   */
  name?: string;
  /**
   * Compared with the version of the story's earlier copy: if they are equal, the copy is kept
   * even with `update`.
   */
  version?: number;
  update?: boolean;
}

const MAX_MEDIA = 900;
/**
 * Counts the tags as they are sent. For a storyline, duplicates and unknown tags are dropped only
 * later, in `selectKnownTags`.
 */
const MAX_TAGS = 30;

const media = list(
  fields<MediaInRequestBody>({
    _id: shortText,
    mediaId: optional(shortText),
    tempPath: optional(shortText),
    compositionType: optional(shortText),
    description: optional(textUpTo(5000)),
    selectByAI: optional(flag),
    hidden: optional(flag),
    showOnce: optional(flag),
  }),
  MAX_MEDIA,
);
/**
 * A reference to a tag or a voice. Only the id is declared, so a tag's name is taken from the
 * earlier record or the catalogue and not from the request.
 */
const named = fields<{ _id: string }>({ _id: shortText });
/**
 * Each of the four parts can be left out. The size of the whole sheet is checked separately, in
 * `characterShape`, after the parts have been read.
 */
const sheet = fields({
  stats: optional(characterSheetShape.stats),
  inventory: optional(characterSheetShape.inventory),
  skills: optional(characterSheetShape.skills),
  custom: optional(characterSheetShape.custom),
});
/**
 * Used for characters and for personas, so each of these lists has its own limit of 200.
 */
const cast = list(
  fields<CharacterCopyInRequestBody>({
    _id: shortText,
    name: optional(text),
    version: optional(number),
    update: optional(flag),
  }),
  200,
);
/**
 * Only '18+' makes a storyline count as `nsfw` in `applyStorylineChanges`; 'm17' does not.
 */
const contentRating = oneOf('sfw', 'm17', '18+');
const mode = oneOf('default-off', 'default-on', 'required');

/**
 * Gives null for a value that was not sent, so the field is present in the result even if the
 * client left it out. A tool setting without an instruction therefore gets `instruction: null`.
 */
const orNull =
  <T>(reader: InputReader<T>): InputReader<T | null> =>
  (value, name) =>
    value === undefined || value === null ? null : reader(value, name);

/**
 * Spread into the entries and into their texts, so both accept the same flags. Characters in an
 * entry have none of their own.
 */
const codexFlags = {
  writable: optional(flag),
  readOut: optional(flag),
  readOnce: optional(flag),
  unlockable: optional(flag),
  hidden: optional(flag),
  spoiler: optional(flag),
};
/**
 * The single allowed `type` gives the result a literal type, by which `CodexAsset` can be told
 * apart from a character.
 */
const codexText = { type: oneOf('text'), content: text, ...codexFlags };
const codexCharacter = { type: oneOf('character'), _characterId: shortText };
/**
 * Reads `type` first and then checks the object against the one shape that belongs to it. Trying
 * both shapes would make errors unclear: here, a wrong field is reported for the kind that the
 * client meant, with `name` and a dot in front of the field.
 */
const codexAsset: InputReader<CodexAsset> = (value, name) => {
  // The values are still unknown at this point. Only `type` is taken from the object directly; the
  // rest of the result comes from `readInputFields`.
  const sent = uncheckedObject<Record<string, unknown>>()(value, name);
  const type = oneOf('text', 'character')(sent.type, `${name}.type`);
  return type === 'text'
    ? readInputFields(codexText, sent, `${name}.`)
    : readInputFields(codexCharacter, sent, `${name}.`);
};

/**
 * Limits the number of entries and the texts and characters within one entry. Together these
 * limits would still allow 500 × 50 = 25,000, which is why `codex` checks the total as well.
 */
const codexEntries = list(
  fields<CodexEntry>({
    slug: optional(shortText),
    title: title(500),
    description: optional(textUpTo(5000)),
    category: optional(textUpTo(100) as InputReader<CodexCategory>),
    ...codexFlags,
    assets: optional(list(codexAsset, 50)),
  }),
  500,
);
/**
 * Maximum number of texts and characters in all codex entries together, because each one is read and compared at every
 * save.
 */
const MAX_ASSETS = 2000;

/**
 * Keeps the first mention of each character and all texts, in the order sent: character a, text,
 * character a, character b becomes character a, text, character b. It looks at one entry at a
 * time, so two entries can mention the same character.
 */
const removeDuplicateCharacters = (assets: readonly CodexAsset[]) => {
  const seen = new Set<string>();
  // `seen.add` returns the set, which is truthy, so the first mention passes the filter and is
  // remembered in the same step.
  return assets.filter(one => one.type === 'text' || (!seen.has(one._characterId) && seen.add(one._characterId)));
};
/**
 * Reads the entries, removes repeated characters and only then counts, so repetitions don't use up
 * the total.
 */
const codex: InputReader<CodexEntry[]> = (value, name) => {
  const entries = codexEntries(value, name).map(entry =>
    entry.assets ? { ...entry, assets: removeDuplicateCharacters(entry.assets) } : entry,
  );
  // Exactly 2000 is still accepted: 40 entries with 50 assets each pass, and one more asset
  // anywhere is an error. An entry without `assets` counts as 0.
  if (entries.reduce((sum, { assets = [] }) => sum + assets.length, 0) > MAX_ASSETS)
    throw badRequest(
      `"${name}" is too long: its entries can have at most ${MAX_ASSETS} texts and characters in total.`,
    );
  return entries;
};

/**
 * Spread into both shapes, so a change here affects storylines and characters alike.
 */
const shared = {
  _id: optional(shortText),
  /** Identifies a new record: if it is sent again with the same key, no second record is created. */
  draftKey: optional(shortText),
  languageCode: optionalOrNull(language),
  contentRating: optionalOrNull(contentRating),
  tags: optionalOrNull(list(named, MAX_TAGS)),
  advancedMode: optionalOrNull(flag),
  secretMode: optionalOrNull(flag),
  media: optionalOrNull(media),
  _customCoverMediaId: optionalOrNull(shortText),
  cover: optionalOrNull(fields<{ url?: string }>({ url: optional(text) })),
  videoCover: optionalOrNull(
    fields<{ _mediaId?: string; url?: string }>({ _mediaId: optional(shortText), url: optional(shortText) }),
  ),
};

/** Missing fields stay unchanged, and null deletes a field. */
export const storylineShape = {
  ...shared,
  title: optionalOrNull(title(500)),
  plotSummary: optionalOrNull(publicTextUpTo(10_000)),
  plot: optionalOrNull(storyText),
  promptPlot: optionalOrNull(storyText),
  promptGuideline: optionalOrNull(storyText),
  reminder: optionalOrNull(storyText),
  aiOutputReminder: optionalOrNull(textUpTo(10_000)),
  firstMessages: optionalOrNull(list(text, 100)),
  changeLog: optionalOrNull(storyText),
  category: optionalOrNull(oneOf(...STORYLINE_CATEGORIES)),
  targetAudience: optionalOrNull(
    fields<{ gender: 'male' | 'female' | null }>({ gender: orNull(oneOf('male', 'female')) }),
  ),
  sfwOnly: optionalOrNull(flag),

  characterSnapshots: optionalOrNull(cast),
  personaSnapshots: optionalOrNull(cast),
  defaultCharacterVisibility: optionalOrNull(oneOf('public', 'unlisted')),

  storytellerPrompt: optionalOrNull(storyText),
  mediaPickerPrompt: optionalOrNull(textUpTo(20_000)),
  musicPickerPrompt: optionalOrNull(textUpTo(20_000)),
  illustrationPickerPrompt: optionalOrNull(textUpTo(20_000)),
  mediaPickerModelGroup: optionalOrNull(shortText),
  _defaultLlmId: optionalOrNull(shortText),
  defaultLlmNote: optionalOrNull(publicTextUpTo(2000)),
  defaultChatSettings: optionalOrNull(chatSettings),

  toolSettings: optionalOrNull(
    list(
      fields<ToolSetting>({
        toolId: shortText,
        mode: optional(mode),
        instruction: orNull(textUpTo(20_000)),
        enabledFunctions: optional(list(shortText, 100)),
        disabledFunctions: optional(list(shortText, 100)),
      }),
      100,
    ),
  ),
  functionsMode: optionalOrNull(mode),
  functionsPrompt: optionalOrNull(storyText),
  functionsReminder: optionalOrNull(textUpTo(10_000)),
  _characterManagerImageModelId: optionalOrNull(shortText),
  characterManagerImageOff: optionalOrNull(flag),
  _sceneIllustratorImageModelId: optionalOrNull(shortText),
  statSchema: optionalOrNull(
    list(
      fields<StatDefinition>({
        name: title(200),
        type: oneOf('number', 'text', 'boolean', 'enum'),
        description: optional(textUpTo(5000)),
        instruction: optional(textUpTo(20_000)),
        min: optional(number),
        max: optional(number),
        unit: optional(textUpTo(100)),
        enumValues: optional(list(textUpTo(500), 200)),
        defaultValue: optional(textUpTo(1000)),
        bar: optional(flag),
        barColor: optional(textUpTo(30)),
      }),
      200,
    ),
  ),
  codex: optionalOrNull(codex),
  /** Old records have other values here, which mean "off". */
  honorMode: optionalOrNull<'default-off' | 'default-on' | 'required' | null>((value, name) =>
    typeof value === 'string' ? mode(value, name) : null,
  ),
  _dmConfigId: optionalOrNull(shortText),
  dmConfigSnapshot: optionalOrNull(fields<{ version?: number }>({ version: optional(number) })),
  dmMode: optionalOrNull(oneOf('required', 'optional')),

  _musicPlaylistIds: optionalOrNull(list(shortText, 20)),
  musicTrackNotes: optionalOrNull(
    list(fields<{ _musicId: string; note: string }>({ _musicId: shortText, note: textUpTo(2000) }), 200),
  ),
  _defaultMusicId: optionalOrNull(shortText),
  soundtrackChatEnabled: optionalOrNull(flag),

  visibility: optional(oneOf('private', 'unlisted', 'public')),
  notifyCollectors: optional(flag),
  /** For a published storyline: saves the changes without requesting a review. */
  saveAsDraft: optional(flag),
};

/**
 * Sheets are read field by field before `requireSheetSize` sees them, so the size check works on
 * values whose form is known. `visibility` has one value more than for storylines, 'hidden'.
 */
export const characterShape = {
  ...shared,
  name: optionalOrNull(title(100)),
  descriptionSummary: optionalOrNull(publicTextUpTo(10_000)),
  description: optionalOrNull(storyText),
  promptDescription: optionalOrNull(storyText),
  exampleDialogue: optionalOrNull(storyText),
  _defaultAppearanceMediaId: optionalOrNull(shortText),
  voices: optionalOrNull(list(named, 50)),
  sheets: optionalOrNull((value, name) => requireSheetSize(sheet(value, name))),
  visibility: optional(oneOf('private', 'unlisted', 'public', 'hidden')),
};

/**
 * Takes the type of each field from its reader and makes the field optional. A property that is
 * not a reader becomes `never`, so it can't be used by mistake.
 */
type Sent<S> = { [K in keyof S]?: S[K] extends InputReader<infer T> ? T : never };
/**
 * Input of `applyStorylineChanges`, where undefined and null have different meanings and must not
 * be merged early.
 */
export type StorylineRequestBody = Sent<typeof storylineShape>;
export type CharacterRequestBody = Sent<typeof characterShape>;

/**
 * `what` starts the sentence, so callers pass a capitalised phrase such as 'This playlist'. One
 * wording covers removed and foreign content, so the reply does not tell the two apart.
 */
export const unavailableContentError = (what: string) =>
  forbidden(`${what} can’t be used. It was removed, or it isn’t yours.`);

/** Null deletes the old value. */
export const sentValueOrPrevious = <T>(sent: T | null | undefined, before: T | null | undefined): T | undefined =>
  (sent === undefined ? before : sent) ?? undefined;
