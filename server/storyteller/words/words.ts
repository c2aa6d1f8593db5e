import type { Stance, Topic } from '../../world/story';
import type { Deed } from '../reading';

/** Phrases that fit any story of one language. {who} is whoever leads the scene, {thing} what was handled. */
export interface Words {
  /** Follows the player's own sentence: "You climb over the rail" + this. */
  after: Record<Deed, string[]>;
  /** Stands alone when the player's sentence cannot be turned. */
  alone: Record<Deed, string[]>;
  /** With the thing that the player named. */
  withThing: string[];
  /** People without a line of their own for this. */
  reply: Record<Stance, string[]>;
  /** To what every player asks, from people without an answer of their own. {name} is their whole name. */
  asked: Partial<Record<Topic, string[]>>;
  /** After something long that the player told. */
  heardOut: string[];
  promise: string[];
  skip: string[];
  cut: string[];
  improvise: string[];
  /** Before a scene that the player was led to by nothing in particular. */
  onward: string[];
  /** Whatever the dice decide when the player dares something. */
  win: string[];
  lose: string[];
  lastly: string[];
  outside: {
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
