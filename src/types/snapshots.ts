import type { Localised, MediaRef } from './common';
import type { CharacterSheet } from './functions';

/** A character as chats carry it: the cast, the personas and whoever the story made up on the way. */
export interface StoryCharacter extends Localised {
  _id: string;
  name?: string;
  cover?: MediaRef;
  description?: string;
  promptDescription?: string;
  /** false hides it. */
  active?: boolean;
  /** Only passes through the story. */
  extra?: boolean;
  _mediaIds?: string[];
  sheets?: CharacterSheet;
  characterNote?: string;
  previousNames?: string[];
}

/** The sheets of a chat's characters as of one reply, by character id. */
export type CharacterStates = Record<string, LiveSheet>;

export interface LiveSheet extends CharacterSheet {
  /** The picture that shows what they look like now. */
  activeAppearance?: { _mediaId?: string };
}

/** What the story soundtrack does at a reply. */
export interface MusicSnapshot {
  action: 'play' | 'stop';
  title?: string;
  _musicId?: string;
  url?: string;
  imageUrl?: string;
  duration?: number;
  loop?: boolean;
}
