/*
 * Creates a storyline chat and starts its story with the player's persona, name and gender. These
 * are two requests that can fail separately, so the chat id is handed out between them and a later
 * attempt can pass it back to reuse the chat. A refusal because the story has already started
 * counts as success.
 */
import { DEFAULT_PLAYER_NAME } from '@/constants/defaultPlayerName';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import { getLocalisedField } from '@/helpers/text/localised';
import type { Character } from '@/types/character';
import type { UserProfile } from '@/types/user';

export type PersonaGender = 'male' | 'female';
type Player = Pick<UserProfile, 'defaultCharacter'> | null;

/**
 * The chosen persona wins over the user's default one; without either, the result is undefined,
 * even if the profile holds null.
 */
export const getDefaultPersona = (persona: Character | undefined, user: Player) =>
  persona ?? user?.defaultCharacter ?? undefined;

export const localizedPersonaName = (persona: Character | undefined) =>
  (persona && getLocalisedField(persona, 'name')) || '';

interface Beginning {
  storylineId: string;
  isDraft: boolean;
  persona?: Character;
  user: Player;
  typedName: string;
  gender?: PersonaGender;
  /** The chat of an earlier attempt that failed; its story may have started anyway. */
  openedChat?: string;
  onOpened?: (chatId: string) => void;
}

/** Whether the server refuses to start a story because it has already started; the earlier response was lost. */
export const isStoryAlreadyStarted = (error: unknown) =>
  Boolean((asApiError(error).data as { alreadyStart?: boolean } | undefined)?.alreadyStart);

export async function createStorylineChat(
  api: Pick<ApiClient, 'post'>,
  { storylineId, isDraft }: Pick<Beginning, 'storylineId' | 'isDraft'>,
) {
  const body = { _storylineId: storylineId, ...(isDraft && { draft: true }) };
  return (await api.post<{ _id: string }>('chats', body)).data._id;
}

export async function createChatAndStartStory(api: Pick<ApiClient, 'post'>, beginning: Beginning) {
  const { persona, user, typedName, gender } = beginning;
  const chatId = beginning.openedChat ?? (await createStorylineChat(api, beginning));
  // Has to run before the start request, or the id would be lost to the caller when that request
  // fails.
  beginning.onOpened?.(chatId);
  const character = getDefaultPersona(persona, user);
  // A typed name of spaces only is trimmed to nothing, so the persona's name is used, then the
  // default name.
  const body = {
    ...(character?._id && { _characterId: character._id }),
    personaName: typedName.trim() || localizedPersonaName(character) || DEFAULT_PLAYER_NAME,
    ...(gender && { gender }),
  };
  await api.post(`chats/${chatId}/start`, body).catch(error => {
    if (!isStoryAlreadyStarted(error)) throw error;
  });
  return chatId;
}
