/*
 * Starts playthroughs in two steps. `startPlaythrough` finds or creates the user's chat for a
 * story and adds a branch whose state holds a snapshot of the story, the merged settings, a
 * language model and a voice, but no players yet. `addOpeningScenes` then adds the player's
 * character and writes the first message. An empty `players` list is the mark of a branch between
 * these steps, and both functions rely on it. The merging happens in `playOf`, which
 * `resetPlaythroughState` uses again for a branch that already exists.
 */
import { LRUCache } from 'lru-cache';
import { BASE_DEFAULT_SETTINGS } from '@/constants/chatSettings';
import { DEFAULT_PLAYER_NAME } from '@/constants/defaultPlayerName';
import { removeSettingsThatAffectPrices } from '@/helpers/story/adaptationPrices';
import { removePersonalChatSettings } from '@/helpers/story/advisedSettings';
import { toSecondPerson } from '@/helpers/text/secondPerson';
import type { Character } from '@/types/character';
import type { Message } from '@/types/message';
import type { Storyline } from '@/types/storyline';
import { newId } from '../../kit/collection';
import { badRequest, notFound } from '../../kit/errors';
import type { Row } from '../../kit/row';
import { insertNamesIntoText } from '../../models/language/placeholders';
import { findLastSpokenLine } from '../../models/storyteller/lastSpokenLine';
import { getOpeningBackgroundName, selectReplyPictures } from '../../models/storyteller/media';
import { findMostMentionedPerson } from '../../models/storyteller/names';
import type { ChatSettings } from '../../src/types/chatSettings';
import { findSampleStory } from '../../world/sampleStories';
import type { Store } from '../collections';
import { applyUnpublishedChanges, canReadWork } from '../feeds/visibility';
import { getOpeningSceneMedia } from '../seed/openings';
import { sampleVoiceRecords } from '../seed/voices';
import type { User } from '../users/types';
import { canAffordFirstTurn } from './paying';
import { convertStatsToNumbers, createInitialPlayerSheet } from './people';
import { addMessages } from './records';
import { addDefaultSettings } from './settings';
import type { Branch, PlaythroughState, StoredChat } from './types';

/** A user has one chat for each storyline; earlier playthroughs stay in it as branches. */
export function startPlaythrough(store: Store, user: User, storylineId: string, asDraft = false) {
  const storyline = store.storylines.need(storylineId);
  if (!canReadWork(user, storyline)) throw notFound('This storyline');
  const known = findChatWithStoryline(store, user, storylineId);
  const waiting = known && store.branches.get(known._chatHistoryId);
  // A playthrough that wasn't set up yet is reused, so that repeated calls don't create empty ones.
  if (known && waiting && !waiting.deletedAt && !waiting.play.players?.length) {
    // The state is built anew, because the story or the user's defaults may have changed since the
    // branch was created.
    store.branches.change(waiting._id, { play: playOf(store, user, storyline, asDraft) });
    // The waiting branch is itself part of the count, so only a number above 1 means that there
    // are other playthroughs.
    return { chat: known, existing: store.branches.count({ _chatId: known._id }) > 1 };
  }
  // The branch needs the chat's id and the chat needs the branch's id. The chat is therefore
  // created first with an empty `_chatHistoryId`, which the last line of this function fills in.
  const chat =
    known ?? store.chats.add({ _userId: user._id, _storylineId: storylineId, _chatHistoryId: '' } satisfies New);
  const branch = store.branches.add({
    _chatId: chat._id,
    _userId: user._id,
    play: playOf(store, user, storyline, asDraft),
    chapters: [],
    arcs: [],
  });
  // Keeps the chat's time, by which lists are sorted, because the new playthrough hasn't been played yet.
  const { updatedAt } = chat;
  return { chat: store.chats.change(chat._id, { _chatHistoryId: branch._id, updatedAt }), existing: Boolean(known) };
}

type New = Omit<StoredChat, '_id'>;

/**
 * Skips deleted chats, so a user who has deleted one gets a new chat for the same story.
 */
export const findChatWithStoryline = (store: Store, user: User, _storylineId: string) =>
  store.chats.where({ _userId: user._id, _storylineId }).find(({ deletedAt }) => !deletedAt);

/** Removes data about readers, such as likes, from a story. All players of a version can then share one copy. */
export function removeReaderData(storyline: Storyline & Partial<Row>): Storyline {
  // The named fields are dropped and everything else is kept. A new field that changes through
  // readers must be added here, or snapshots of the same version would differ and be stored
  // separately.
  const {
    engagement,
    giftsReceived,
    publishedCast,
    reason,
    appealReason,
    draftKey,
    updatedAt,
    summarizedFrom,
    ...written
  } = storyline;
  return written;
}

export function selectPlayedVersion(storyline: Storyline, user: User, asDraft = false): Partial<PlaythroughState> {
  const { revision } = storyline;
  // Unpublished changes are shown only on request, only if there is a revision, and only to the
  // story's owner. Otherwise the published version is chosen without an error.
  const isPreview = asDraft && revision !== undefined && storyline._userId === user._id;
  // Takes the unpublished parts out of the snapshot in either case; a preview has already had them
  // applied.
  const {
    revision: _,
    pendingRevision: __,
    draft: ___,
    ...version
  } = isPreview ? applyUnpublishedChanges(storyline) : storyline;
  const written = removeReaderData(version);
  return {
    storylineSnapshot: { ...written, _characterIds: written.characterSnapshots?.map(({ _id }) => _id) },
    isRevisionPreview: isPreview || undefined,
    revisionPreviewVersion: isPreview ? revision?.revisionVersion : undefined,
  };
}

const begun = new LRUCache<string, Partial<PlaythroughState>>({ max: 8 });

/** When many users start a new story at the same time, its playable version is built only once. */
function versionFor(user: User, storyline: Storyline & Partial<Row>, asDraft: boolean) {
  // Drafts depend on who asks, so they must not enter the shared cache. Without `updatedAt`, a
  // changed story couldn't be told from its older version.
  if (asDraft || !storyline.updatedAt) return selectPlayedVersion(storyline, user, asDraft);
  const name = `${storyline._id} ${storyline.updatedAt}`;
  // Called without `asDraft`, so the result is the same for all users. They share this one object,
  // which must be copied and not changed.
  const version = begun.get(name) ?? selectPlayedVersion(storyline, user);
  begun.set(name, version);
  return version;
}

/**
 * Settings are layered from weak to strong: the base settings, the choices of player and author,
 * then what the story prescribes for its functions.
 */
function playOf(store: Store, user: User, published: Storyline, asDraft = false): PlaythroughState {
  const version = versionFor(user, published, asDraft);
  const storyline = version.storylineSnapshot as Storyline;
  const own = user.defaultChatSettings;
  // Authors can't switch on features that cost credits after every reply; each player decides that.
  const { autoGenModes: _, ...advised } = removePersonalChatSettings(storyline.defaultChatSettings ?? {});
  // Users who have switched on automatic paid features aren't asked before each payment, so the author's settings must
  // not make these features more expensive.
  const isQuoted = own?.overrideCreatorSettings || own?.settings?.autoGenModes?.length;
  const theirs = isQuoted ? removeSettingsThatAffectPrices(advised) : advised;
  // Whoever is spread last wins: the player if they override authors, otherwise the author. With 3
  // pages advised and 1 chosen by the player, the result is 1 with the override. Without it the
  // result is 3, unless automatic features are on and the advice about prices was removed.
  const chosen = addDefaultSettings(
    own?.overrideCreatorSettings ? { ...theirs, ...own.settings } : { ...own?.settings, ...theirs },
  );
  // The order is the player's model if they override authors, then the story's, then the player's
  // again as a fallback. An id that the store doesn't know leads to the default model.
  const chosenId = (own?.overrideCreatorSettings && own._llmId) || storyline._defaultLlmId || own?._llmId;
  const model = store.llms.get(chosenId) ?? getDefaultLanguageModel(store);
  return {
    ...version,
    settings: {
      ...BASE_DEFAULT_SETTINGS,
      ...chosen,
      ...getRecommendedFunctionSettings(storyline, chosen.enabledTools),
    },
    // With a paid model, a guest without credit couldn't even start.
    _llmId: (user.isAnonymous && !canAffordFirstTurn(store, user._id, model) ? freeModel(store) : model)?._id ?? null,
    players: [],
    playerRoles: [],
    storyCharacters: [],
    savedMessageTimestamps: [],
    // Users who have removed their default voice have `null` here.
    _narratorTTSVoiceId: own?._narratorTTSVoiceId === undefined ? sampleNarratorId(storyline) : own._narratorTTSVoiceId,
    languageCode: storyline.languageCode,
  };
}

/** A voice for sample stories in its language, so that users can listen without choosing one. */
function sampleNarratorId({ _id, languageCode = 'en' }: Storyline) {
  const voice =
    findSampleStory(_id) &&
    sampleVoiceRecords.find(({ supportedLanguageCodes }) => supportedLanguageCodes?.includes(languageCode));
  return voice?._id ?? null;
}

/**
 * Computes the settings, model and voice again from the snapshot in the branch, so the story
 * itself doesn't move to a newer version. `honorMode` keeps its value from this playthrough.
 */
export function resetPlaythroughState(store: Store, user: User, { play }: Branch): PlaythroughState {
  const { settings, _llmId, _narratorTTSVoiceId } = playOf(store, user, play.storylineSnapshot as Storyline);
  return { ...play, settings: { ...settings, honorMode: play.settings.honorMode }, _llmId, _narratorTTSVoiceId };
}

/**
 * Models without an `order` count as 0.
 */
const modelsOf = (store: Store) =>
  store.llms.filter(({ deleted }) => !deleted).sort((a, b) => (a.order ?? 0) - (b.order ?? 0));

export const getDefaultLanguageModel = (store: Store) => {
  const models = modelsOf(store);
  return models.find(({ preferred }) => preferred) ?? models[0];
};

/**
 * If no model is free, guests get the default model like everybody else.
 */
const freeModel = (store: Store) => modelsOf(store).find(({ free }) => free) ?? getDefaultLanguageModel(store);

/**
 * Returns only keys for which the author has decided something, so that the others don't overwrite
 * the player's settings when spread.
 */
function getRecommendedFunctionSettings(
  { honorMode, functionsMode, dmMode, toolSettings, _dmConfigId, soundtrackChatEnabled }: Storyline,
  own: string[] = [],
): ChatSettings {
  const isOn = (mode?: string | null) => mode === 'default-on' || mode === 'required';
  return {
    ...(honorMode && { honorMode: isOn(honorMode) }),
    ...(toolSettings?.length && {
      useCreatorFunctions: isOn(functionsMode),
      enabledTools: [
        ...own.filter(id => !toolSettings.some(({ toolId }) => toolId === id)),
        ...toolSettings.filter(({ mode }) => isOn(mode)).map(({ toolId }) => toolId),
      ],
    }),
    ...(_dmConfigId && { dmEnabled: dmMode === 'required' }),
    // Players can switch the story's music on again in their settings.
    ...(soundtrackChatEnabled === false && { disableStoryMusic: true }),
  };
}

interface Persona {
  personaName: string;
  _characterId?: string;
  gender?: string;
  firstMessage?: string;
}

/** Limits for finding the last speaker: the number of characters of each scene, and the number of scenes. */
const [MAX_LETTERS, MAX_HEARD] = [3000, 5];

function selectOpeningPictures(store: Store, { _chatId, play }: Branch, scene: string, index: number) {
  const { storylineSnapshot: storyline } = play;
  if (!storyline) return [];
  const storylineId = store.chats.need(_chatId)._storylineId;
  const cast = storyline.characterSnapshots ?? [];
  // Only the end of a scene is searched, and only in the first five scenes. That makes 15,000
  // characters at most, however long the opening is.
  const heard = index < MAX_HEARD ? findLastSpokenLine(cast, scene.slice(-MAX_LETTERS)) : undefined;
  // If no speaker was found, the person mentioned most in the whole scene is shown. Without one,
  // the name is empty.
  const first = heard?.speaker ?? findMostMentionedPerson(cast, scene);
  return selectReplyPictures(
    { storylineId, storyline, messages: [] },
    first?.name ?? '',
    '',
    0,
    getOpeningBackgroundName(index),
  );
}

/**
 * All checks come before the first write, so a refused call leaves the branch as it was and the
 * user can try again.
 */
export function addOpeningScenes(store: Store, branch: Branch, user: User, persona: Persona): Branch {
  const { play } = branch;
  if (play.players?.length) throw badRequest('This story has already started.', { data: { alreadyStart: true } });
  const name = persona.personaName.trim();
  if (!name) throw badRequest('Please enter a name for your persona.');
  // A persona offered by the story comes from the snapshot and needs no permission of its own. Any
  // other character must be readable for this user.
  const suggested = play.storylineSnapshot?.personaSnapshots?.find(({ _id }) => _id === persona._characterId);
  const known = suggested ?? store.characters.get(persona._characterId);
  if (known && !suggested && !canReadWork(user, known)) throw notFound('This character');
  const sheets = known?.sheets
    ? convertStatsToNumbers(known.sheets, play.storylineSnapshot?.statSchema)
    : createInitialPlayerSheet(play);
  // The typed name and the prepared sheets replace those of the known character, whose id is kept.
  // Without a known character, a new id is made.
  const character: Character = { ...known, _id: known?._id ?? newId(), name, sheets };
  const char = play.storylineSnapshot?.characterSnapshots?.[0]?.name;
  // The pattern accepts "en" and "en-GB" but not "eng". A story without a language counts as
  // English.
  const isAddressed = name === DEFAULT_PLAYER_NAME && /^en\b/.test(play.storylineSnapshot?.languageCode ?? 'en');
  // The player's own opening replaces all of the story's. Blank texts are ignored, so a custom
  // opening of spaces falls back to the story's.
  const scenes = persona.firstMessage?.trim()
    ? [persona.firstMessage.trim()]
    : (play.storylineSnapshot?.firstMessages ?? []).filter(text => text.trim());
  const createdAt = new Date().toISOString();
  // All scenes become choices of a single message: three first messages give one message with
  // three choices, of which the first is selected. Pictures and prepared media are looked up with
  // the scene as written, before names are inserted.
  const opening: Message = {
    _id: newId(),
    _chatId: branch._chatId,
    role: 'assistant',
    type: 'normal',
    choiceIndex: 0,
    createdAt,
    choices: scenes.map((scene, i) => ({
      _id: newId(),
      content: insertNamesIntoText(isAddressed ? toSecondPerson(scene) : scene, { user: name, char }),
      finishReason: 'stop',
      createdAt,
      ...(!play.settings.disableMediaPicker && { mediaSnapshots: selectOpeningPictures(store, branch, scene, i) }),
      ...getOpeningSceneMedia(scene),
    })),
  };
  // A story without openings gets no message, but its playthrough still starts.
  if (scenes.length) addMessages(store, branch, [opening]);
  // Filling in `players` marks the branch as started and comes last. If adding the message throws,
  // the branch is still waiting and can be reused.
  return store.branches.change(branch._id, {
    play: {
      ...play,
      players: [{ _userId: user._id, _characterId: character._id, character, characterSnapshot: character }],
      playerRoles: [{ _userId: user._id, _characterId: character._id }],
    },
  });
}
