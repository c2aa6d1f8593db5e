import type { CommonActionKind, MessageStance } from '../../../world/story';
import type { PlayerMessageSuggestion } from '../storytellerService';

/** In all phrases, {who} is the main character of the scene. */
export interface StorytellerPhrases {
  /** Generic narration for each kind of event, used if the story has no line of its own. */
  plain: Record<CommonActionKind, string[]>;
  /** Replies to remarks addressed to {absent}, who has left. */
  gone?: string[];
  /** Replies to actions on {absent}. */
  away?: string[];
  /** Announce changes of {person} or of the player, in the player's own words. */
  changed: { them: string[]; you: string[] };
  /** Suggested messages, in which {name} is one of the characters. */
  moves: PlayerMessageSuggestion[];
  /** For summaries of chapters in which nothing else happened. {names} are the characters present. */
  talked: string;
  /** For summaries: the chosen option and the ending. */
  decided: string;
  ended: string;
  skip: string[];
  cut: string[];
  improvise: string[];
  outside: {
    /** Reply to commands such as "save game". */
    controls: string;
    /** Reply to a player who writes in this language in a story with another one. */
    abroad: string;
    /** Reply to a player who asks whether they talk to a machine. */
    teller: string;
    options: string;
    nothing: string;
    who: string;
    shorter: string;
    longer: string;
    noted: string;
  };
  /** Thoughts shown before the reply. */
  thinks: {
    aboutMessage: Partial<Record<MessageStance | 'act', string[]>>;
    next: string[];
    choice: string[];
    dice: string[];
    end: string[];
  };
}
