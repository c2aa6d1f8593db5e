/*
 * Gathers everything the storyteller is given for one turn. createStorytellerInput reads the
 * messages and the kept changes from before the reply, then lays those changes over the branch's
 * copy of the story: first the codex, from which the guests follow, then the descriptions of the
 * characters. The other functions work out what depends on the player or the settings, such as
 * tracks, callable functions, persona and secrecy. Most of the story comes from the copy in the
 * branch, while guests, tracks and secrecy also depend on the current records in the store.
 */
import type { Character } from '@/types/character';
import type { ChatCharacter } from '@/types/chat';
import type { Message, MessageType } from '@/types/message';
import type { StorylineSnapshot } from '@/types/storyline';
import type { Turn } from '../../models/storyteller';
import { applyCodexChanges, type CodexEntryState } from '../../models/storyteller/codex';
import type { CharacterStates, StoryCharacter } from '../../src/types/snapshots';
import { listEnabledFunctionNames } from '../../world/tools';
import type { Store } from '../collections';
import { canReadWork } from '../feeds/visibility';
import { canHearTrack, createPlaylistTrackFilter } from '../music/library';
import type { StoredTrack } from '../music/types';
import { listCharactersAddedInMessages } from './addedCharacters';
import { applyLegacyGameMaster } from './gameMaster';
import { getStoryStateBefore, selectedChoice } from './records';
import type { Branch, PlaythroughState, StoredCharacterCopy } from './types';

interface Ask {
  /** The reply to write; without it, the current state of the story is used. */
  message?: Message;
  /**
   * `retry` is not passed on: it becomes the type of `message`, or `normal` if there is none.
   */
  mode?: MessageType;
  retryInstruction?: string;
}

/**
 * The state is read as it was before `message`, while the versions that `message` already has go
 * into `attempt` and `others`. With two choices, `attempt` is 2 and `others` holds their contents,
 * leaving out empty ones.
 */
export async function createStorytellerInput(
  store: Store,
  branch: Branch,
  { message, mode = 'normal', retryInstruction }: Ask = {},
): Promise<Turn> {
  const { _chatId, play } = branch;
  const { messages: before, kept } = await getStoryStateBefore(store, branch, message?._id);
  const { settings } = play;
  const model = store.llms.get(play._llmId);
  // `mastered` is kept apart from `storyline` because listAllowedFunctions compares it by
  // reference with the snapshot. asWritten makes a copy in simple mode, which would look like a
  // game master there.
  const mastered = applyLegacyGameMaster(play);
  const storyline = asWritten(mastered);
  // If several changes describe the same character, the last one in `kept` wins.
  const people: Record<string, string> = Object.assign({}, ...kept.map(one => one.people));
  // Returns a copy with the latest description, so the character in the branch stays unchanged. A
  // missing or empty description leaves the character as it is.
  const now = <Person extends StoryCharacter>(person: Person): Person =>
    people[person._id] ? { ...person, promptDescription: people[person._id] } : person;
  // Without a list of disabled characters, everybody takes part.
  const isIn = ({ _id }: StoryCharacter) => !play._disabledCharacterIds?.includes(_id);
  const codex = applyCodexChanges(
    storyline.codex ?? [],
    kept.map(one => one.codex ?? {}),
  );
  // This needs the codex with its changes applied, since a change can bring in characters that the
  // original entries do not name.
  const guests = guestsOf(store, branch, codex);
  return {
    chatId: _chatId,
    storylineId: store.chats.need(_chatId)._storylineId,
    storyline: { ...storyline, characterSnapshots: storyline.characterSnapshots?.filter(isIn).map(now) },
    settings,
    model,
    player: getCurrentPersona(play),
    messages: before,
    mode: mode === 'retry' ? (message?.type ?? 'normal') : mode,
    instruction: retryInstruction,
    attempt: message?.choices.length ?? 0,
    others: message?.choices.flatMap(({ content }) => content || []),
    functions: model?.functionCall && !model.free ? listAllowedFunctions(play, mastered) : [],
    characterState: sheetsOf(before),
    chapters: branch.chapters,
    arcs: branch.arcs,
    codex,
    guests,
    newcomers: listCharactersAddedInMessages(branch, before)
      .filter(isIn)
      .map(one => now({ ...one, ...guests.find(({ _id }) => _id === one._id) })),
    changes: listPlayerChanges(play).filter(({ _id }) => !play._disabledCharacterIds?.includes(_id)),
    tracks: tracksOf(store, branch),
    isSecret: isSecretTo(store, branch._userId, storyline),
  };
}

/**
 * Whether the prompt contains secrets that the player must not read. Authors can also make a story secret after it was
 * started.
 */
function isSecretTo({ overview }: Store, player: string, story: StorylineSnapshot) {
  // Users may read their own works, so ownership is checked first. For others, a secret copy or a
  // secret current record is enough; if the record is gone, the copy alone decides.
  const isSecret = (kind: 'storylines' | 'characters', { _id, _userId, secretMode }: StorylineSnapshot | Character) =>
    _userId !== player && (secretMode === true || overview.glance(kind, _id)?.secretMode === true);
  // One secret character makes the whole prompt secret, even if the story itself is open.
  return isSecret('storylines', story) || (story.characterSnapshots ?? []).some(one => isSecret('characters', one));
}

/** In simple mode, authors see only one field for the plot. Notes from advanced mode are kept but not used. */
const asWritten = (storyline: StorylineSnapshot): StorylineSnapshot =>
  storyline.advancedMode
    ? storyline
    : { ...storyline, promptGuideline: undefined, reminder: undefined, aiOutputReminder: undefined };

/**
 * Characters whom the codex (the story's reference entries) can add to the story: the current version of the author's
 * own ones, and the story's copy of others that were made private since.
 */
function guestsOf(store: Store, { _userId, play }: Branch, codex: readonly CodexEntryState[]): Character[] {
  const { _userId: author, codex: entries } = play.storylineSnapshot ?? {};
  const assets = (entries ?? []).flatMap(entry => entry.assets ?? []);
  // Looks for copies only in the entries of the snapshot, so the result is empty for a character
  // that only a later codex change names.
  const copyOf = (id: string) =>
    assets.flatMap(one => (one.type === 'character' && one._characterId === id ? (one.characterSnapshot ?? []) : []));
  // Several pages can name the same character; the set keeps the first place of each id, so nobody
  // is listed twice.
  const ids = [...new Set(codex.flatMap(page => page._characterIds))];
  // Characters may have grown since they were added. If they are too large, the story's copies are used.
  if (!store.characters.areLight(ids)) return ids.flatMap(id => copyOf(id).slice(0, 1));
  return ids.flatMap(id => {
    const live = store.characters.get(id);
    // A character without a current record is left out here, even if the story has a copy.
    if (!live) return [];
    // `slice` keeps one copy at most, because several entries can hold a copy of the same
    // character.
    return live._userId === author || canReadWork({ _id: _userId }, live) ? live : copyOf(id).slice(0, 1);
  });
}

function listAllowedFunctions(
  { settings, storylineSnapshot }: PlaythroughState,
  storyline: StorylineSnapshot,
): string[] {
  const { enabledTools = [], useCreatorFunctions } = settings;
  // A different object means that applyLegacyGameMaster has replaced the snapshot, and the tools
  // of the story then count without `useCreatorFunctions`.
  const hasMaster = storyline !== storylineSnapshot;
  const ofStory =
    ((useCreatorFunctions || hasMaster || storyline.functionsMode === 'required') && storyline.toolSettings) || [];
  // Suppose the player enabled `dice` and `map`, and the story has `dice` as optional and `clock`
  // as required. `chosen` is then `dice` and `clock`, and `others` is `map`, so no tool is passed
  // twice and the story's own settings are used for `dice`.
  const chosen = ofStory.filter(({ toolId, mode }) => mode === 'required' || enabledTools.includes(toolId));
  const others = enabledTools.filter(id => !ofStory.some(({ toolId }) => toolId === id));
  return listEnabledFunctionNames([...chosen, ...others.map(toolId => ({ toolId, instruction: null }))]);
}

/** Unlisted tracks of other users are only for the author of the story. */
function tracksOf(store: Store, { _userId, play }: Branch) {
  const { _userId: author, _musicPlaylistIds } = play.storylineSnapshot ?? {};
  // Only the first playlist of the story is used.
  const soundtrack = store.playlists.get(_musicPlaylistIds?.[0]);
  if (!soundtrack) return [];
  const isShown = createPlaylistTrackFilter(store, soundtrack);
  // A player who is not the author must be able to hear the track and also have it shown by the
  // playlist's filter. For the author, being able to hear it is enough.
  const isOpen = (track: StoredTrack) =>
    canHearTrack({ user: { _id: _userId } }, track) && (_userId === author || isShown(track));
  // Keeps the order of the playlist and leaves out tracks that no longer exist.
  const tracks = soundtrack._trackIds.flatMap(id => store.tracks.get(id) ?? []);
  // The author's own tracks are given to every player without a further check, even private ones.
  return tracks.filter(track => track._userId === author || isOpen(track));
}

/**
 * The newest state counts as a whole; older states are not merged into it. Without any, the result
 * is undefined.
 */
function sheetsOf(messages: Message[]): CharacterStates | undefined {
  const last = messages.findLast(message => selectedChoice(message)?.characterState);
  return last && selectedChoice(last)?.characterState;
}

function listPlayerChanges({ players = [], storylineSnapshot, storyCharacters = [] }: PlaythroughState) {
  const people = [
    ...players.flatMap(({ characterSnapshot }) => characterSnapshot ?? []),
    ...(storylineSnapshot?.characterSnapshots ?? []),
    ...storyCharacters,
  ] as StoredCharacterCopy[];
  return people.flatMap(({ _id, name = '', changes = [], promptDescription = '', characterNote = '' }) => {
    // A sentence counts only while it still stands word for word in the description or the note,
    // so one that was edited or removed later is no longer mentioned.
    const lines = changes.filter(line => promptDescription.includes(line) || characterNote.includes(line));
    return lines.length ? { _id, name, lines } : [];
  });
}

/**
 * The player's own persona comes before a character of the story with the same id. If neither
 * matches the first role, the first player's persona is used, and without that an empty one with
 * '' as id and name.
 */
function getCurrentPersona({ players, playerRoles, storylineSnapshot, storyCharacters }: PlaythroughState) {
  const id = playerRoles?.[0]?._characterId;
  const own = players?.find(player => player._characterId === id)?.characterSnapshot;
  const met = [...(storylineSnapshot?.characterSnapshots ?? []), ...(storyCharacters ?? [])].find(
    ({ _id }) => _id === id,
  );
  const persona: Partial<ChatCharacter> = own ?? met ?? players?.[0]?.characterSnapshot ?? {};
  const { _id = '', name = '', description, promptDescription, characterNote, previousNames } = persona;
  // `||` also replaces an empty `promptDescription` with the public description.
  return { _id, name, description: promptDescription || description, characterNote, previousNames };
}
