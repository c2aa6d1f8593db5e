import type { Common, Stance } from '../../../world/story';
import type { Suggestion } from '../teller';

/** Phrases that fit any story of one language. {who} is whoever leads the scene. */
export interface Words {
  /** What is told of a moment where the story itself has nothing to say to it. */
  plain: Record<Common, string[]>;
  /** To words for {absent}, who was there and has gone. */
  gone?: string[];
  /** To what is done to {absent}. */
  away?: string[];
  /** What is new about {person}, in the player's own words, and what is new about the player. */
  changed: { them: string[]; you: string[] };
  /** Messages to a player who is short of words. {name} is somebody of the cast. */
  moves: Suggestion[];
  /** For chapters and recaps, where nothing else has happened. {names} are whoever was there. */
  talked: string;
  /** For chapters and recaps: the way that was chosen, and the ending that was reached. */
  decided: string;
  ended: string;
  skip: string[];
  cut: string[];
  improvise: string[];
  outside: {
    /** To "save game" and the like. */
    controls: string;
    /** To somebody who writes in this language in a story of another. */
    abroad: string;
    /** To somebody who asks whether they talk with a machine. */
    teller: string;
    options: string;
    nothing: string;
    who: string;
    shorter: string;
    longer: string;
    noted: string;
  };
  /** What the storyteller thinks before it writes. */
  thinks: {
    heard: Partial<Record<Stance | 'act', string[]>>;
    next: string[];
    choice: string[];
    dice: string[];
    end: string[];
  };
}
