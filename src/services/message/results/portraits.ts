/*
 * Looks up a character's cover by name, ignoring case, among the story's snapshots, its characters
 * and the players.
 */
import { getLocalisedField } from '@/helpers/text/localised';
import type { ChatInfo } from '@/types/chat';

type Cast = Pick<ChatInfo, 'storylineSnapshot' | 'storyCharacters' | 'players'>;

export function findCharacterPortrait(chat: Cast | null | undefined, name: string | null | undefined): string | null {
  if (!name || !chat) return null;
  const wanted = name.toLowerCase();
  const isWanted = (record: object | null | undefined, prefix = '') =>
    getLocalisedField(record, 'name', prefix)?.toLowerCase() === wanted;
  // A player may match by either name. Below, `||` moves on to the next source when a match has no
  // cover or an empty URL.
  const player = chat.players?.find(one => isWanted(one, 'characterSnapshot') || isWanted(one, 'character'));
  return (
    chat.storylineSnapshot?.characterSnapshots?.find(one => isWanted(one))?.cover?.url ||
    chat.storyCharacters?.find(one => isWanted(one))?.cover?.url ||
    player?.characterSnapshot?.cover?.url ||
    player?.character?.cover?.url ||
    null
  );
}
