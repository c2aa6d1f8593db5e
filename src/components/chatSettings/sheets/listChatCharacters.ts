/*
 * Sorts the people of a chat into personas, cast, met story characters and extras, all in one
 * common shape for display. Personas and cast come from the copies stored with the chat, and each
 * copy is compared with a current record to get the colour of its version. Story characters carry
 * no version, so they skip that comparison.
 */
import { getUpdateStatus } from '@/helpers/text/grades';
import { getLocalisedField } from '@/helpers/text/localised';
import type { Character } from '@/types/character';
import type { ChatInfo } from '@/types/chat';
import type { StoryCharacter } from '@/types/snapshots';

type PersonKind = 'player' | 'character' | 'story';

export interface ListedChatCharacter {
  kind: PersonKind;
  sheetId: string;
  /** Id of the character's record; some personas have none. */
  characterId?: string;
  name: string;
  /**
   * The chat's own copy where there is one, so its name and version can differ from the current
   * character.
   */
  record: Partial<Character> | StoryCharacter;
  /** Version of the chat's copy of the character. Missing for characters invented by the storyteller. */
  version?: number;
  versionColor?: string;
  extra?: boolean;
}

/**
 * Gives undefined for a missing list or an unknown id.
 */
const find = <One extends { _id: string }>(all: readonly One[] | undefined, id?: string) =>
  all?.find(({ _id }) => _id === id);

export function listChatCharacters({ players = [], storylineSnapshot, storyline, storyCharacters = [] }: ChatInfo) {
  const personas = players.map(({ _characterId, character, characterSnapshot }): ListedChatCharacter => {
    // The snapshot wins over the live character; a player with neither gets an empty record and an
    // empty name.
    const record = characterSnapshot ?? character ?? {};
    const live = find(storyline?.personaSnapshots, record._id) ?? character;
    return {
      kind: 'player',
      sheetId: String(characterSnapshot?._id ?? _characterId ?? ''),
      characterId: character?._id,
      name: getLocalisedField(record, 'name') ?? '',
      record,
      version: record.version,
      versionColor: getUpdateStatus(record, live).color,
    };
  });
  const cast = (storylineSnapshot?.characterSnapshots ?? []).map(
    (record): ListedChatCharacter => ({
      kind: 'character',
      sheetId: record._id,
      characterId: record._id,
      name: getLocalisedField(record, 'name') ?? '',
      record,
      version: record.version,
      versionColor: getUpdateStatus(record, find(storyline?.characterSnapshots, record._id)).color,
    }),
  );
  // Characters that aren't marked active are left out of both met and extras.
  const met = storyCharacters
    .filter(({ active }) => active === true)
    .map(
      (record): ListedChatCharacter => ({
        kind: 'story',
        sheetId: record._id,
        characterId: record._id,
        name: getLocalisedField(record, 'name') ?? '',
        record,
        extra: record.extra === true,
      }),
    );
  return {
    personas,
    cast,
    met: met.filter(({ extra }) => !extra),
    extras: met.filter(({ extra }) => extra),
  };
}
