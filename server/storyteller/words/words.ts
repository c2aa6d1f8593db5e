import type { Common, Done, Moment, Stance, Stock, Temper, Topic } from '../../world/story';
import type { Suggestion } from '../teller';

/** Phrases that fit any story of one language. {who} is whoever leads the scene. */
export interface Words {
  /** What is told of a moment where the story itself has nothing to say to it. */
  plain?: Record<Common, string[]>;
  /** By what the player did; a story's own come first. */
  stock: Stock;
  /** To what every player asks, from people without an answer of their own. {name} is their whole name. */
  asked: Partial<Record<Topic, string[]>>;
  /** To "Who are you?" from people who have said so. */
  again: string[];
  /** After something long that the player told. */
  heardOut: string[];
  promise: string[];
  /** What is new about {person}, in the player's own words, and what is new about the player. */
  changed: { them: string[]; you: string[] };
  /** The same, as people of each temper put it. */
  tempers?: Record<Temper, Stock>;
  /** What is still to be seen of an earlier deed. */
  traces?: Partial<Record<Done, string[]>>;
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
  'taste paint music hold drop christen go follow swim count smell move feed trade close put tie loosen cover fill wear clean wet warm blow plant stunt tease play body work knock teach ignore address leave look listen take steal give open break burn climb jump hide throw fight touch embrace help make write eat drink rest sit wait perform laugh cry gesture think pretend phone magic stop shout do'.split(
    ' ',
  );
const asked =
  'howMuch when where exists feels howAreYou ofMe likes may will whatIs whoIs either trivia sum whyIs how fond offer own isThem tellMe isIt question'.split(
    ' ',
  );

export const isDone = (moment: Moment): boolean => done.includes(moment);

const told = 'closing onward which lastly won failed again remark absent hush softly'.split(' ');

/** What the storyteller needs beside answers. */
export const isTold = (moment: Moment): boolean => told.includes(moment);

/** What is only said, and asks nothing. */
export const isSaid = (moment: Moment): boolean => !done.includes(moment) && !asked.includes(moment);

/** Where else a phrase is looked for when there is none for exactly this. */
export const widerThan = (moment: Moment): Moment | undefined => {
  const wider = done.includes(moment) ? 'do' : asked.includes(moment) ? 'question' : 'speech';
  return moment === wider ? undefined : wider;
};
