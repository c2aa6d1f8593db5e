/*
 * Changes who takes part in a playthrough and what their character sheets say. People live in
 * three places: the storyline snapshot's cast, the characters who joined later, and the players'
 * personas. Changes to them are merged into the branch's play through updatePlaythroughState,
 * while sheets are stored with the reply they belong to. Most operations therefore look the person
 * up first, and saving a sheet also needs a reply to attach it to.
 */
import { mergeCharacterSheets } from '@/helpers/story/mergeSheets';
import type { CharacterSheet, SheetStat, StatSchema } from '@/types/functions';
import type { Message } from '@/types/message';
import { badRequest, notFound } from '../../kit/errors';
import { createInitialCharacterSheet } from '../../models/storyteller/characterSheets';
import type { CharacterStates, LiveSheet, StoryCharacter } from '../../src/types/snapshots';
import type { Store } from '../collections';
import { canReadWork } from '../feeds/visibility';
import type { User } from '../users/types';
import { changeReplyChoice, findLastMessage, selectedChoice } from './records';
import type { ReplyGenerator } from './replies';
import { requireSheetSize, requireTotalSheetSize } from './sheetShape';
import type { Branch, PlaythroughState } from './types';

/**
 * The returned fields replace those of the play as a whole, and the others stay. Build lists from
 * the play given to change, not from a branch read earlier, which may be out of date.
 */
export const updatePlaythroughState = (
  store: Store,
  { _id }: Pick<Branch, '_id'>,
  change: (play: PlaythroughState) => Partial<PlaythroughState>,
) => store.branches.change(_id, ({ play }) => ({ play: { ...play, ...change(play) } }));

/**
 * A missing list gives an empty one.
 */
const without = <One extends { _id: string }>(people: readonly One[] = [], id: string) =>
  people.filter(({ _id }) => _id !== id);

const listCharactersExceptPersonas = ({
  storylineSnapshot,
  storyCharacters = [],
}: PlaythroughState): StoryCharacter[] => [...(storylineSnapshot?.characterSnapshots ?? []), ...storyCharacters];

function needPerson(people: readonly StoryCharacter[], id: string) {
  const person = people.find(({ _id }) => _id === id);
  if (!person) throw notFound('This character');
  return person;
}

/** The cast gets a copy, so later changes of the original don't affect the story. */
export function addCharacterToCast(store: Store, user: User, branch: Branch, characterId: string) {
  const character = store.characters.need(characterId);
  if (!canReadWork(user, character)) throw notFound('This character');
  // Compares with those who joined later as well as with the cast, so an id can't be added to the
  // story twice.
  if (listCharactersExceptPersonas(branch.play).some(({ _id }) => _id === characterId)) {
    throw badRequest(`${character.name ?? 'This character'} is already in the story.`);
  }
  updatePlaythroughState(store, branch, ({ storylineSnapshot }) => ({
    storylineSnapshot: storylineSnapshot && {
      ...storylineSnapshot,
      characterSnapshots: [...(storylineSnapshot.characterSnapshots ?? []), character],
      _characterIds: [...(storylineSnapshot._characterIds ?? []), characterId],
    },
  }));
}

export function removeCharacterFromStory(store: Store, branch: Branch, id: string) {
  const { players = [] } = branch.play;
  // Personas have to be handled first: they aren't in the lists that needPerson searches below, so
  // they would be reported as not found.
  if (players.some(({ _characterId }) => _characterId === id)) return removePersona(store, branch, id);
  needPerson(listCharactersExceptPersonas(branch.play), id);
  // Every trace of the id goes in one change: snapshot, id list, joined characters and
  // switched-off ids. A role held by this character passes to the first player, or gets an empty
  // id if there is none.
  updatePlaythroughState(
    store,
    branch,
    ({ storylineSnapshot, storyCharacters, playerRoles, players, _disabledCharacterIds }) => ({
      storylineSnapshot: storylineSnapshot && {
        ...storylineSnapshot,
        characterSnapshots: without(storylineSnapshot.characterSnapshots, id),
        _characterIds: storylineSnapshot._characterIds?.filter(one => one !== id),
      },
      storyCharacters: without(storyCharacters, id),
      _disabledCharacterIds: _disabledCharacterIds?.filter(one => one !== id),
      playerRoles: playerRoles?.map(role =>
        role._characterId === id ? { ...role, _characterId: players?.[0]?._characterId ?? '' } : role,
      ),
    }),
  );
}

function removePersona(store: Store, branch: Branch, id: string) {
  const [first] = branch.play.players ?? [];
  // The first player is the main persona. It has to stay because the roles of removed personas
  // pass to it: with players A and B, removing B leaves B's role with A.
  if (!branch.play.multiPersona || !first || first._characterId === id)
    throw badRequest('The main persona can’t be removed.');
  updatePlaythroughState(store, branch, ({ players = [], playerRoles }) => ({
    players: players.filter(({ _characterId }) => _characterId !== id),
    playerRoles: playerRoles?.map(role =>
      role._characterId === id ? { ...role, _characterId: first._characterId ?? '' } : role,
    ),
  }));
}

/** A character that is switched off stays in the record, but the storyteller ignores it. */
export function setCharacterSwitchedOff(store: Store, branch: Branch, id: string, isOff: boolean) {
  needPerson(listCharactersExceptPersonas(branch.play), id);
  updatePlaythroughState(store, branch, ({ _disabledCharacterIds = [] }) => {
    // Taking the id out before adding it again keeps it in the list at most once, even if it is
    // switched off twice.
    const rest = _disabledCharacterIds.filter(one => one !== id);
    return { _disabledCharacterIds: isOff ? [...rest, id] : rest };
  });
}

export function markStoryCharacterAsExtra(store: Store, branch: Branch, id: string, extra: boolean) {
  // Searches only those who joined later, so a member of the storyline's own cast is reported as
  // not found.
  needPerson(branch.play.storyCharacters ?? [], id);
  updatePlaythroughState(store, branch, ({ storyCharacters = [] }) => ({
    storyCharacters: storyCharacters.map(one => (one._id === id ? { ...one, extra } : one)),
  }));
}

/** The result is undefined if the story doesn't use stats. */
export const createInitialPlayerSheet = ({ storylineSnapshot }: PlaythroughState): CharacterSheet | undefined =>
  storylineSnapshot?.statSchema?.length ? createInitialCharacterSheet(storylineSnapshot.statSchema) : undefined;

interface Writing {
  store: Store;
  replies: ReplyGenerator;
}

/** Changes that the story made after the user had loaded the sheet are kept. */
export function saveCharacterSheet(
  { store, replies }: Writing,
  branch: Branch,
  id: string,
  sheet: LiveSheet,
  readIn?: string,
) {
  const { play } = branch;
  const players = (play.players ?? []).flatMap(({ characterSnapshot }) => characterSnapshot ?? []);
  needPerson([...players, ...listCharactersExceptPersonas(play)] as StoryCharacter[], id);
  // Replies without choices are skipped, since there is nothing in them that could hold a sheet.
  const newest = findLastMessage(store, branch, ({ role, choices }) => role === 'assistant' && choices.length > 0);
  const choice = newest && selectedChoice(newest);
  if (!newest || !choice) throw badRequest('The sheet can be saved once the story has at least one message.');
  const schema = play.storylineSnapshot?.statSchema ?? [];
  // If the newest reply has no sheets of its own, those of the last message that has some still
  // apply.
  const now = replies.newest(choice).characterState ?? sheetsBefore(store, branch);
  // These are the sheets as the user saw them. If they were loaded at an earlier reply, the merge
  // below can tell the user's edits from what the story changed since; without readIn, the current
  // sheets serve as the starting point.
  const read = readIn === undefined || readIn === choice._id ? now : getSheetsAtReply(store, branch, readIn);
  // Fields that weren't sent keep their current values. Conversion is skipped without stats
  // because it would return stats as undefined and so wipe out the current ones.
  const typedSheet = { ...now[id], ...(sheet.stats ? convertStatsToNumbers(sheet, schema) : sheet) };
  // Both size checks come before the first write: the merged sheet alone, then the sheets of all
  // characters together.
  const characterState = requireTotalSheetSize({
    ...now,
    [id]: requireSheetSize(mergeCharacterSheets(read[id], now[id], typedSheet)),
  });
  const change = () => ({ characterState });
  // The current state was read through replies.newest, so the generator gets the same change as
  // the stored choice. Otherwise the two could differ.
  replies.amend(choice._id, change);
  changeReplyChoice(store, branch, newest._id, choice._id, change);
  return { characterState, _messageChoiceId: choice._id };
}

/**
 * Looks through all choices of a message, not just the selected one. A choice without sheets gives
 * an empty record, whereas an unknown id is an error.
 */
function getSheetsAtReply(store: Store, branch: Branch, choiceId: string): CharacterStates {
  const isHere = ({ choices }: Message) => choices.some(({ _id }) => _id === choiceId);
  const message = findLastMessage(store, branch, isHere, choiceId);
  const choice = message?.choices.find(({ _id }) => _id === choiceId);
  if (!choice) throw notFound('This reply');
  return choice.characterState ?? {};
}

function sheetsBefore(store: Store, branch: Branch): CharacterStates {
  // Only selected choices count, so sheets from a try that was given up don't carry over.
  const sheetsIn = (message: Message) => selectedChoice(message)?.characterState;
  const last = findLastMessage(store, branch, message => Boolean(sheetsIn(message)), '"characterState":{');
  return (last && sheetsIn(last)) ?? {};
}

/** Users enter all values as text, but the storyteller calculates with numbers. */
export const convertStatsToNumbers = (sheet: CharacterSheet, schema?: StatSchema | null): CharacterSheet => ({
  ...sheet,
  stats: sheet.stats?.map(stat => typed(stat, schema ?? [])),
});

function typed({ base, modifier, ...stat }: SheetStat, schema: StatSchema): SheetStat {
  // The schema's type wins over the stat's own, names are compared without regard to case, and a
  // stat with neither type is treated as a number.
  const type = schema.find(({ name }) => name.toLowerCase() === stat.name.toLowerCase())?.type ?? stat.type ?? 'number';
  // "TRUE" becomes true, and any other value of a boolean stat, even "yes", becomes false.
  const isYes = String(base).toLowerCase() === 'true';
  return {
    ...stat,
    ...(base !== undefined && { base: type === 'boolean' ? isYes : type === 'number' ? numeric(base) : base }),
    ...(modifier !== undefined && { modifier: numeric(modifier) }),
  };
}

/**
 * Text that isn't a plain decimal number stays as it is: " +4 " becomes 4, but "12a" and an empty
 * entry remain text. Number alone would turn them into NaN and 0.
 */
const numeric = <Value>(value: Value) =>
  typeof value === 'string' && /^\s*[+-]?\d+(\.\d+)?\s*$/.test(value) ? Number(value) : value;
