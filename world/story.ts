import type { StorylineCategory } from '@/constants/explore';
import type { EndingType } from '@/types/chat';
import type { ContentRating } from '@/types/common';
import type { CharacterSheet, CodexEntry, FunctionMode, StatDefinition } from '@/types/functions';
import type { ChatSettings } from '../src/types/chatSettings';

/** One story of the sample world: what its page shows, who is in it and how it is told. */
export interface Story {
  slug: string;
  /** The creator's name. */
  by: string;
  category: StorylineCategory;
  /** Two or more further categories that are true of it: whoever looks there finds it too. */
  alsoIn: StorylineCategory[];
  title: string;
  summary: string;
  plot: string;
  /** The opening scenes to choose from. */
  opening: string[];
  tags: string[];
  audience?: 'male' | 'female';
  rating?: ContentRating;
  language?: string;
  /** Title and summary in other languages. */
  also?: Record<string, { title: string; plotSummary: string }>;
  /** Days since it was published. */
  age: number;
  /** How widely it is played, 1 to 100. */
  fame: number;
  /** Where the point of its cover is, in percent from the upper edge, unless it is in the middle. */
  point?: number;
  cast: Role[];
  persona?: { name: string; about: string };
  functions?: StoryFunctions;
  honorMode?: 'default-off' | 'default-on' | 'required';
  settings?: ChatSettings;
  tale: Tale;
}

export interface Role {
  /** Also the file name of the face. */
  key: string;
  name: string;
  /** What everybody calls them, where it is not their first name: "Mrs Abara", "the Auditor". It has to read well after "says". */
  called?: string;
  /** What else players may call them, joined by "|": "mal|dark lord|baker". */
  alias?: string;
  /** Is there, and answers nothing: the body in the bed. */
  isSilent?: boolean;
  /** They have no words, and are there all the same: a dog, a dragon. */
  isWordless?: boolean;
  /** Is there, and answers only whoever calls them. */
  isAside?: boolean;
  /** How they put what they have no words of their own for. */
  temper?: Temper;
  /** One line for readers. */
  summary: string;
  /** How they are introduced in English, where their story has another language. */
  english?: { summary: string; page: Introduction };
  about: string;
  /** The key of the voice that reads what they say. */
  voice?: string;
  page?: Introduction;
  /** What they wear on other days, by the name of its picture. */
  outfits?: Record<string, string>;
  /** Small things this person does, as whole sentences. */
  does: string[];
  /**
   * What this person answers: words that call for it, joined by "|", and the answer with its gesture. Words joined by "&"
   * have to be there together: "why&confess".
   */
  knows: Record<string, string>;
  /** The same, as long as a scene of that name is still to come: `until: { fire: { 'oven|smoke': '…' } }`. */
  until?: Record<string, Record<string, string>>;
  /** What this person answers to what every player asks sooner or later. */
  asked?: Partial<Record<Topic, string>>;
  /** What this person answers to other questions about themselves. */
  answers?: Answers;
  says?: Partial<Record<Stance, string[]>>;
  sheet?: CharacterSheet;
}

/**
 * Questions as players put them, and the answer to each. A question needs no more than its first word and what it is about,
 * in any form: `'who washed plate|whose plate'` hears "so who washes up these plates?". Without a first word it hears every
 * question about that. Whoever says the line has to be there.
 */
export type Answers = Readonly<Record<string, string>>;

/**
 * What players do or say, in two to five words as they would type it, and what comes of it, told whole:
 * `'give finn coat|put coat round finn': 'You put your coat round Finn. It …'`. A phrase is heard in any words that mean the
 * same, and needs all of its own.
 */
export type Moves = Readonly<Record<string, string>>;

/**
 * Grand people speak as from a balcony, dry ones expect no better, brisk ones are short of time; the learned are exact, the
 * sly have something in hand, and the strange have never been asked anything.
 */
export type Temper = 'grand' | 'dry' | 'warm' | 'brisk' | 'shy' | 'eager' | 'learned' | 'sly' | 'strange';

/** How readers meet somebody on their own page, before any story. */
export interface Introduction {
  /** The first minute with them. */
  meet: string;
  /** Follows "Wants". */
  wants: string;
  /** Follows "Trouble is,": what stands in their way, which is them. */
  but: string;
  /** Follows "Sounds like". */
  sounds: string;
  /** What they say when somebody listens to their voice. */
  says?: string;
}

/** What a player's message does to the people in the scene. */
export type Stance = 'question' | 'agree' | 'refuse' | 'kind' | 'threat' | 'odd' | 'wait' | 'speech';

/**
 * Who are you? What is going on here? What is the plan? Are you lying to me? Why do you care? What if I refuse?
 * And: I am scared; I am tired; you are beautiful.
 * And: How old are you? Are you all right? What do you want? Have you got a family? Do you know me?
 * And: How do you know that? Who is in charge? What is the worst that could happen? What happened to the last one?
 * What is in it for me? Who else knows? How did you end up here? What are the rules? Why can't we just leave? Whom can I
 * trust? What are you thinking? What is that noise? What are you afraid of?
 */
export type Topic =
  | 'who'
  | 'here'
  | 'plan'
  | 'truth'
  | 'why'
  | 'unless'
  | 'fear'
  | 'rest'
  | 'love'
  | 'age'
  | 'well'
  | 'want'
  | 'family'
  | 'me'
  | Plain;

/** Questions that can't mean anything else, whatever words the story has for other things. */
export type Plain =
  | 'know'
  | 'boss'
  | 'worst'
  | 'before'
  | 'gain'
  | 'others'
  | 'came'
  | 'rules'
  | 'stuck'
  | 'trust'
  | 'mind'
  | 'noise'
  | 'dread';

export interface StoryFunctions {
  mode: FunctionMode;
  dice?: FunctionMode;
  /** Every story ends; without this, by default. */
  endings?: FunctionMode;
  stats?: StatDefinition[];
  codex?: CodexEntry[];
  prompt?: string;
}

/**
 * What the built-in storyteller tells from. Texts speak to the player as "you"; {{user}} is the player's name.
 *
 * The tale moves on when the player's words fit a scene that may come next, or choose a way that was offered. Anything
 * else is told and answered within the scene, by the people who are there, from what they know, from `things` and from
 * `moments`; after three such turns the next scene comes by itself. The last choice waits until a way is taken.
 */
export interface Tale {
  /** Weather, light, noises: sentences that fit anywhere in this story. */
  air: string[];
  /** What a close look may find, each once. */
  finds?: string[];
  /**
   * What the things of this place answer to whoever looks at them, takes them, uses them or asks about them, each once.
   * Words joined by "|", then what comes of it, whatever was done:
   * `'oar|oars|row': 'The oar has two hollows in it, where two hundred years of hands have been. Yours fit neither.'`
   * Eight or more: whatever the opening and the scenes put within reach.
   */
  things?: Record<string, string>;
  /** What players may ask about this story at any time, and what nobody need ever find out. */
  answers?: Answers;
  /** The same for as long as nothing but its opening has been told. */
  openingAnswers?: Answers;
  /** What players are likely to do and say anywhere in this story, and what they are in its opening. */
  moves?: Moves;
  opening?: Moves;
  /** Eight or more of `closing`: the last sentence of a reply that stays in its scene, something small that is still open. */
  stock?: { closing: string[] };
  /** How this story takes what players do and say most. `npx tsx scripts/moments.ts` says what is missing. */
  moments?: Moments;
  /** Who of the cast is there from the beginning, where the opening does not name them. */
  with?: string[];
  /** Who else can be spoken to in the opening, as `others` of a scene. */
  others?: Bystander[];
  /** What the opening finds, for chapters and recaps: one sentence that names everybody it speaks of. */
  recap?: string;
  /**
   * For how many replies people talk before the next scene comes to them: three, unless said otherwise. A tale that is
   * brisker tells every scene in its order, and goes on wherever it has nothing to answer.
   */
  pace?: number;
  /** The way through: each act is told until its scenes are used up. */
  acts: Scene[][];
  /** At least two, each with a way in the last act that leads to it. */
  endings: Ending[];
  /** Ways that are open whenever the player goes them, and named nowhere before. */
  always?: Option[];
}

export type Moment = Done | Said | Asked;

/**
 * What this story alone answers to the commonest moves. The storyteller first tells plainly what was done ("You give Finn
 * your coat."), and then one of these lines, in the same paragraph; to what is said or asked the line is the whole answer.
 * Each is told once in thirty turns, and only where whoever is there has nothing of their own to say to it.
 *
 * {who} is whoever it was done to, said to or asked of, and the only gap there is. `ferrywoman` shows how they may sound.
 */
export type Moments = Record<Common, readonly [string, string, ...string[]]>;

export type Common =
  // What the player did, and what {who} or the place makes of it.
  | 'given' // {who} has just been given something: a coat, tea, a flower
  | 'held' // {who} is hugged, stroked, kissed, helped, held by the hand
  | 'hurt' // {who} is hit, pushed, teased, shot at
  | 'taken' // something is picked up, pocketed or stolen
  | 'broken' // something is broken, burnt, thrown away, spilt
  | 'made' // something is made, mended, written, cleaned, moved, switched on
  | 'looked' // a close look, a search, a listen, and nothing new has come of it
  | 'eaten' // and drunk
  | 'gone' // the player walks, climbs, runs or hides, and is still in the scene
  | 'played' // danced, sung, joked, pretended, any silly thing
  | 'rested' // waited, sat down, slept, said nothing
  | 'left' // the player goes home or quits: what brings them back, told as it happens
  | 'needed' // something was to be burnt, thrown away or given away that the story still needs: why that does not work
  // What the player said, and the answer.
  | 'kind' // thanks, praise, comfort, an apology, "I love you"
  | 'rude' // an insult or a threat
  | 'refused' // "no", "I won't"
  | 'told' // anything else that is told: news, feelings, opinions. Four lines or more
  | 'bidden' // {who} is asked or told to do something harmless, and does it. Four lines or more
  // What the player asked, where the story knows no answer.
  | 'whether' // anything with a yes or a no: two lines begin with “Yes and two with “No
  | 'asked'; // who, what, why, where, when, how. Four lines or more

/** What a player does: the first word says it, the rest of the line what else belongs there. */
export type Done =
  | 'go' // and follow, enter, run
  | 'follow' // and chase
  | 'swim'
  | 'leave' // go home, quit, run away: the story stays with them all the same
  | 'look' // and search, read
  | 'count' // and measure, weigh, compare
  | 'smell'
  | 'listen'
  | 'take'
  | 'move' // push, pull, carry, shake
  | 'steal'
  | 'give' // and show, offer
  | 'feed'
  | 'trade' // pay, sell, bet, order
  | 'open' // and unlock
  | 'close'
  | 'put' // and hang, balance, arrange
  | 'tie' // and glue, nail, cuff
  | 'loosen'
  | 'cover' // and wrap, bury
  | 'fill' // and pour, empty
  | 'wear'
  | 'clean' // and dry, iron, sweep
  | 'wet'
  | 'warm'
  | 'blow'
  | 'plant' // and dig
  | 'break' // and cut, smash, tear
  | 'burn'
  | 'climb'
  | 'jump' // and swing, dive
  | 'stunt' // spin, do a cartwheel
  | 'hide' // and sneak
  | 'hold' // and hold up
  | 'throw'
  | 'drop' // and lower, knock over
  | 'fight' // somebody is hit, kicked, shot at
  | 'touch'
  | 'tease' // tickle, poke
  | 'embrace' // and kiss, hold hands
  | 'help' // and comfort, wake somebody
  | 'make' // and mend, cook
  | 'paint' // something that is there already
  | 'write' // and draw, sign
  | 'taste'
  | 'eat'
  | 'drink'
  | 'rest' // sleep, lie down
  | 'sit' // and stand up, kneel
  | 'wait' // and say nothing
  | 'music' // play the piano
  | 'perform' // dance, sing
  | 'play' // a game
  | 'laugh'
  | 'cry'
  | 'gesture' // nod, shrug, wink
  | 'body' // sneeze, yawn, faint
  | 'think' // and remember, decide
  | 'pretend' // and lie
  | 'phone' // call the police, look it up, take a selfie
  | 'magic' // fly, turn into something, wake up from it all
  | 'stop' // and switch off, unplug
  | 'work' // use, switch on, pull the lever
  | 'knock' // and ring
  | 'shout'
  | 'christen' // "I call it Gerald"
  | 'teach'
  | 'ignore'
  | 'address' // thank the broom, apologise to the hedge
  | 'do'; // anything else

/** What a player says to people. */
export type Said =
  | 'greet'
  | 'bye'
  | 'thank'
  | 'sorry'
  | 'praise'
  | 'insult'
  | 'crude'
  | 'threat'
  | 'agree'
  | 'refuse'
  | 'doubt' // "really?", "I don't believe you"
  | 'wow'
  | 'joke' // and "lol"
  | 'bored' // "whatever": the tale moves on
  | 'confused' // "what?", "help": the ways that are open are named again
  | 'elsewhere' // "I'm at my desk"
  | 'name' // "I'm called Bob"
  | 'propose' // "we should leave"
  | 'claim' // "I'm a vampire"
  | 'conjure' // "suddenly a bear attacks"
  | 'entertain' // "tell me a joke"
  | 'confide' // something about themselves: "my dog died"
  | 'grief' // "my dad died": nobody jokes
  | 'order' // "sit down", "give me the key"
  | 'odd' // keyboard noise
  | 'speech';

/** What a player asks, where nobody here has an answer of their own. */
export type Asked =
  | 'exact' // how many, when, where: wants a number, a time or a place
  | 'ofPeople' // "are you afraid?", "can I sit here?"
  | 'ofThings' // "what is that?", "is it cold in there?"
  | 'either' // "left or right?"
  | 'sum' // two and two
  | 'offer' // "would you like some soup?"
  | 'tellMe' // "tell me about the war"
  | 'question'; // anything else

export interface Scene {
  /** For `after`, `opens` and `closes`. */
  name?: string;
  /** The scenes that the player must have read before this one: `after: ['ladder']`. */
  after?: string[];
  /**
   * Words in the player's message that fit this scene, joined by "|"; phrases count whole. What a player would write who
   * wants exactly this to happen: `'bake|cake|cook|dinner|your place'`. Without any, the scene comes by itself.
   */
  on?: string;
  text: string;
  /** What answers only while this scene lasts, as `things` of the tale do anywhere: the ladder that stands in it. */
  things?: Record<string, string>;
  /** What this scene makes players ask. It holds from here on, for as long as whoever answers is there. */
  answers?: Answers;
  /** What it makes them do and say, as long as it lasts. */
  moves?: Moves;
  /** Who of the cast is there from now on, where others stay behind; without it whoever was there has come along. */
  with?: string[];
  /** Somebody who is only in this scene, and answers while it lasts. */
  guest?: Guest;
  /** People and animals without a part who are told of here, so that players speak to them: `{ name: 'The old man', knows: {…} }` */
  others?: Bystander[];
  /** Somebody has died, or is about to say something hard: nobody jokes, whatever the player writes. */
  isQuiet?: true;
  /** What has happened when the scene is told, for chapters and recaps: one sentence that names everybody it speaks of. */
  recap?: string;
  /** What the player might do next, and what comes of it. */
  ask?: Option[];
  /** What becomes of it all when the player goes none of these ways: a sentence or two, told before the next scene. */
  otherwise?: string;
  /** Somebody tells in it what they have kept: it does not follow their refusal to. */
  isKept?: true;
  /** Its author shows it to nobody before: no hello brings it, only whoever does something or speaks of what it is about. */
  isHidden?: true;
  /** Something whose outcome the dice decide. */
  roll?: Roll;
  /** The slug of the codex entry that comes to light here. */
  reads?: string;
  /** What the scene does to the player's sheet. */
  change?: SheetChange;
}

export type Guest = Pick<
  Role,
  | 'name'
  | 'called'
  | 'temper'
  | 'alias'
  | 'isSilent'
  | 'isAside'
  | 'until'
  | 'does'
  | 'knows'
  | 'asked'
  | 'answers'
  | 'says'
>;

export type Bystander = Pick<Guest, 'name'> & Partial<Guest>;

export interface Option {
  /** For `opens` and `closes`. */
  name?: string;
  do: string;
  /**
   * How players may put this way in their own words, joined by "|": ten short phrases or more. One fits when all its words
   * stand in one sentence of the message, in any order and form: "share winter" hears "we share the winter out". A single
   * word has to be one that nobody uses here who wants anything else.
   */
  on?: string;
  so: string;
  roll?: Roll;
  change?: SheetChange;
  /** What comes of it is a scene by itself: the next one waits for another reply. */
  isWhole?: true;
  /** Of a way that is always open: from the beginning, and not only once most of the story is told. */
  isEarly?: true;
  /** Which ending this choice leads to, in the last act. */
  ending?: number;
}

/**
 * The dice decide which way the tale takes: `opens` names scenes and ways that only a success brings, `closes` those that
 * a failure takes away. `win` and `lose` say so: "The rope goes with it. Nobody will leave by the window now."
 */
export interface Roll {
  for: string;
  dc: number;
  /** The stat whose value helps: one for every two points above ten. */
  stat?: string;
  win: string;
  lose: string;
  opens?: string[];
  closes?: string[];
  winChange?: SheetChange;
  loseChange?: SheetChange;
}

export interface SheetChange {
  why: string;
  stats?: Record<string, number>;
  gain?: string;
  lose?: string;
}

export interface Ending {
  type: EndingType;
  title: string;
  text: string;
  epilogue: string;
}

/** What a story answers to curious players: by itself, in its scenes, and by its people. */
export interface StoryAnswers {
  tale: Answers;
  /** By the name of the scene; the last of them may have none, and is "last". */
  scenes: Record<string, Answers>;
  /** By the key of the person. */
  cast: Record<string, Answers>;
}

/** What players are likely to do and say in a story, though nobody offers it. */
export interface StoryMoves {
  /** Anywhere in it. */
  tale: Moves;
  /** By the name of the scene; the last of them may have none, and is "last". "opening" is the beginning. */
  scenes: Record<string, Moves>;
}
