/*
 * Works out whom a user can play in a chat and whom they play now. Players, storyline characters
 * and story characters are brought into one shape and one list, and the active persona is looked
 * up in that list by ID. Nothing is loaded or stored here.
 */
import { getLocalisedField } from '@/helpers/text/localised';
import type { ChatInfo, ChatPlayer } from '@/types/chat';
import type { StoryCharacter } from '@/types/snapshots';

export interface PlayablePersona {
  _id: string;
  name: string;
  avatarUrl: string | null;
  characterType: 'player' | 'character' | 'story';
}

type Chat = Pick<ChatInfo, 'players' | 'playerRoles' | 'storylineSnapshot' | 'storyCharacters'> | null | undefined;

const idOf = ({ _characterId, character }: ChatPlayer) => _characterId ?? character?._id;

/**
 * The snapshot kept in the chat comes before the character itself, for the name as for the
 * picture.
 */
const ofPlayer = (player: ChatPlayer): PlayablePersona => ({
  _id: idOf(player) ?? '',
  name: getLocalisedField(player, 'name', 'characterSnapshot') ?? getLocalisedField(player.character, 'name') ?? '',
  avatarUrl: player.characterSnapshot?.cover?.url ?? player.character?.cover?.url ?? null,
  characterType: 'player',
});
const ofCast = (characterType: 'character' | 'story') => (character: StoryCharacter) => ({
  _id: character._id,
  name: getLocalisedField(character, 'name') ?? '',
  avatarUrl: character.cover?.url ?? null,
  characterType,
});

export function listPlayablePersonas(chat: Chat): PlayablePersona[] {
  const all = [
    ...(chat?.players ?? []).map(ofPlayer),
    ...(chat?.storylineSnapshot?.characterSnapshots ?? []).map(ofCast('character')),
    ...(chat?.storyCharacters ?? []).filter(({ active }) => active !== false).map(ofCast('story')),
  ];
  // Drops entries without an ID and keeps the first of those that share one: p1, "", c1, p1
  // becomes p1, c1. Players are listed first, so a character who is also a player counts as a
  // player.
  return all.filter(({ _id }, i) => _id && all.findIndex(other => other._id === _id) === i);
}

export function getActivePersona(chat: Chat, userId: string | undefined): PlayablePersona | undefined {
  // A user without a role of their own plays the first player. If the ID found belongs to nobody
  // in the list, such as a story character who is no longer active, the result is undefined.
  const role = chat?.playerRoles?.find(({ _userId }) => _userId === userId)?._characterId;
  const [first] = chat?.players ?? [];
  const id = role ?? (first && idOf(first));
  return listPlayablePersonas(chat).find(({ _id }) => _id === id);
}

/**
 * Roles count only in a chat with several personas; otherwise the first player's name is used,
 * whoever the user is.
 */
export const playerDisplayName = (
  chat: (Chat & { multiPersona?: boolean }) | null | undefined,
  userId: string | undefined,
) =>
  (chat?.multiPersona ? getActivePersona(chat, userId) : chat?.players?.[0] && ofPlayer(chat.players[0]))?.name ?? '';
