import type { Localised, MediaRef } from './common';
import type { CharacterSheet } from './functions';

export interface StoryCharacter extends Localised {
  _id: string;
  name?: string;
  cover?: MediaRef;
  description?: string;
  promptDescription?: string;
  /** False if the character is hidden. */
  active?: boolean;
  /** True for a minor character that appears only briefly. */
  extra?: boolean;
  _mediaIds?: string[];
  sheets?: CharacterSheet;
  characterNote?: string;
  previousNames?: string[];
}

/** Character sheets after a reply, by character ID. */
export type CharacterStates = Record<string, LiveSheet>;

export interface LiveSheet extends CharacterSheet {
  activeAppearance?: { _mediaId?: string };
}

/** Command of the storyteller for the music: play a song or stop. */
export interface MusicSnapshot {
  action: 'play' | 'stop';
  title?: string;
  _musicId?: string;
  url?: string;
  imageUrl?: string;
  duration?: number;
  loop?: boolean;
}
