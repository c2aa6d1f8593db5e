import type { Moment, Stance, Stock, Topic } from '../../world/story';
import type { Suggestion } from '../teller';

/** Phrases that fit any story of one language. {who} is whoever leads the scene. */
export interface Words {
  /** By what the player did; a story's own come first. */
  stock: Stock;
  /** To what every player asks, from people without an answer of their own. {name} is their whole name. */
  asked: Partial<Record<Topic, string[]>>;
  /** To "Who are you?" from people who have said so. */
  again: string[];
  /** After something long that the player told. */
  heardOut: string[];
  promise: string[];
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

const done =
  'go leave look listen take steal give open break burn climb jump hide throw fight touch embrace help make write eat drink rest sit wait perform laugh cry gesture think pretend phone magic stop shout do'.split(
    ' ',
  );
const asked =
  'howMuch when where exists feels howAreYou ofMe likes may will whatIs whoIs either trivia sum whyIs how isIt question'.split(
    ' ',
  );

export const isDone = (moment: Moment): boolean => done.includes(moment);

/** Where else a phrase is looked for when there is none for exactly this. */
export const widerThan = (moment: Moment): Moment | undefined => {
  const wider = done.includes(moment) ? 'do' : asked.includes(moment) ? 'question' : 'speech';
  return moment === wider ? undefined : wider;
};
