import type { StorylineCategory } from '@/constants/explore';
import type { EndingType } from '@/types/chat';
import type { ContentRating } from '@/types/common';
import type { CharacterSheet, CodexEntry, FunctionMode, StatDefinition } from '@/types/functions';
import type { ChatSettings } from '../src/types/chatSettings';

export interface Story {
  slug: string;
  by: string;
  category: StorylineCategory;
  /** At least two other categories in which the story is listed too. */
  alsoIn: StorylineCategory[];
  title: string;
  summary: string;
  plot: string;
  opening: string[];
  tags: string[];
  audience?: 'male' | 'female';
  rating?: ContentRating;
  language?: string;
  also?: Record<string, { title: string; plotSummary: string }>;
  /** Days since its publication. */
  age: number;
  /** Popularity, from 1 to 100. */
  fame: number;
  /** Vertical position of the cover's most important part, in percent from the top; the default is the middle. */
  point?: number;
  cast: SampleCharacter[];
  persona?: { name: string; about: string };
  functions?: StoryFunctions;
  honorMode?: 'default-off' | 'default-on' | 'required';
  settings?: ChatSettings;
  storyContent: StoryContent;
}

export interface SampleCharacter {
  /** Identifies the character; also the file name of the portrait. */
  key: string;
  name: string;
  /** The name used in narration, if it isn't the first name: "Mrs Abara", "the Auditor". It must fit after "says". */
  called?: string;
  /** Other names that players may use, separated by "|": "mal|dark lord|baker". */
  alias?: string;
  /** Present, but never reacts, such as a dead body. */
  isSilent?: boolean;
  /** Reacts, but can't speak, such as a dog. */
  isWordless?: boolean;
  /** Answers only when addressed. */
  isAside?: boolean;
  summary: string;
  /** English texts about the character, for stories in another language. */
  english?: { summary: string; page: CharacterIntroduction };
  about: string;
  voice?: string;
  page?: CharacterIntroduction;
  /** Alternative outfits, by the name of the picture. */
  outfits?: Record<string, string>;
  /** Small visible actions, as complete sentences. */
  does: string[];
  /** Answers by keywords, which are separated by "|". Keywords joined by "&" must all occur: "why&confess". */
  knows: Record<string, string>;
  /** Answers that are only valid until the scene with this name: `until: { fire: { 'oven|smoke': '…' } }`. */
  until?: Record<string, Record<string, string>>;
  asked?: Partial<Record<CommonQuestionTopic, string>>;
  answers?: PrewrittenAnswers;
  /** Reactions to what the player does or says to them. */
  says?: Partial<Record<'kind' | 'threat' | 'refuse' | 'speech', string[]>>;
  sheet?: CharacterSheet;
}

/**
 * Prewritten answers by question. A key needs only the question word and the subject, in any form: `'who washed
 * plate|whose plate'` matches "so who washes up these plates?". Without a question word it matches all questions about
 * the subject. The answer is used only if its speaker is present.
 */
export type PrewrittenAnswers = Readonly<Record<string, string>>;

/**
 * Likely player actions and remarks, in two to five words, with a complete narration: `'give finn coat|put coat round
 * finn': 'You put your coat round Finn. It …'`. Synonyms match too, but all words of a phrase are needed.
 */
export type PrewrittenReactions = Readonly<Record<string, string>>;

export interface CharacterIntroduction {
  /** What the first meeting is like. */
  meet: string;
  /** Continues the sentence "Wants …". */
  wants: string;
  /** Continues the sentence "Trouble is, …": the character's own weakness. */
  but: string;
  /** Continues the sentence "Sounds like …". */
  sounds: string;
  /** Text of the voice sample. */
  says?: string;
}

export type MessageStance = 'question' | 'agree' | 'refuse' | 'kind' | 'threat' | 'odd' | 'wait' | 'speech';

/**
 * Common questions and remarks. In this order: Who are you? What is going on here? What is the plan? Are you lying to
 * me? Why do you care? What if I refuse? I am scared. I am tired. You are beautiful. How old are you? Are you all
 * right? What do you want? Have you got a family? Do you know me?
 */
export type CommonQuestionTopic =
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
  | UnambiguousQuestionTopic;

/**
 * Questions with an unambiguous meaning. In this order: How do you know that? Who is in charge? What is the worst that
 * could happen? What happened to the last one? What is in it for me? Who else knows? How did you end up here? What are
 * the rules? Why can't we just leave? Whom can I trust? What are you thinking? What is that noise? What are you afraid
 * of?
 */
export type UnambiguousQuestionTopic =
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
  /** Mode of the function that ends the story; "default-on" if missing. */
  endings?: FunctionMode;
  stats?: StatDefinition[];
  codex?: CodexEntry[];
  prompt?: string;
}

/**
 * The content that the built-in storyteller uses. Texts address the player as "you"; {{user}} is the player's name.
 *
 * The next scene begins when the player's words match it or select one of the offered options. Other messages are
 * answered within the current scene by the characters present, from `knows`, `things` and `moments`. After three such
 * turns the next scene begins by itself. The final choice has no time limit.
 */
export interface StoryContent {
  /** Sentences about weather, light or noises that fit anywhere in the story. */
  air: string[];
  /** Things that the player discovers by a close look; each is told only once. */
  finds?: string[];
  /**
   * Texts about things at this place, for any action or question, each told once. The keywords are separated by "|":
   * `'oar|oars|row': 'The oar has two hollows in it, where two hundred years of hands have been. Yours fit neither.'`
   * At least eight, for everything that the opening and the scenes mention.
   */
  things?: Record<string, string>;
  answers?: PrewrittenAnswers;
  openingAnswers?: PrewrittenAnswers;
  /**
   * Reactions to likely player actions anywhere in the story. `opening` lists those that are only valid in the opening.
   */
  moves?: PrewrittenReactions;
  opening?: PrewrittenReactions;
  /** At least eight sentences with which a reply can end when the scene continues. */
  stock?: { closing: string[] };
  /** The story's reactions to the most common actions. `npx tsx scripts/moments.ts` lists what is missing. */
  moments?: StoryReactionsToCommonActions;
  /** Keys of the characters present from the beginning, if the opening doesn't name them. */
  with?: string[];
  others?: StoryBystander[];
  /** Summary of the opening for chapters and recaps: one sentence with the names of all characters involved. */
  recap?: string;
  /**
   * Turns without progress before the next scene; the default is three. With a lower value all scenes are told in
   * order, and the story continues whenever there is nothing to answer.
   */
  pace?: number;
  /** An act ends when all of its scenes have been told. */
  acts: StoryScene[][];
  /** At least two. An option in the last act leads to each of them. */
  endings: SampleStoryEnding[];
  /** Options that are always available, but never shown to the player. */
  always?: StoryOption[];
}

export type PlayerMessageKind = PlayerActionKind | PlayerRemarkKind | PlayerQuestionKind;

/**
 * The story's own reactions to common actions. After an action, the line follows its plain narration ("You give Finn
 * your coat.") in the same paragraph; after a remark or question it is the whole answer. Each line is used once in
 * thirty turns, and only if the character has no line of their own.
 *
 * {who} is the character concerned; other placeholders are not possible. See `ferrywoman` for examples.
 */
export type StoryReactionsToCommonActions = Record<
  Exclude<CommonActionKind, 'looked' | 'played' | 'bidden' | 'asked'>,
  readonly [string, string, ...string[]]
>;

export type CommonActionKind =
  // Reactions to actions. {who} is the character concerned.
  | 'given' // {who} receives something: a coat, tea, a flower.
  | 'held' // {who} is hugged, stroked, kissed, helped, or held by the hand.
  | 'hurt' // {who} is hit, pushed, teased or shot at.
  | 'taken'
  | 'broken' // Something is broken, burnt, thrown away or spilt.
  | 'made' // Something is made, mended, written, cleaned, moved or switched on.
  | 'looked' // A close look, a search or listening, without a discovery.
  | 'eaten'
  | 'gone' // The player walks, climbs, runs or hides, but stays in the scene.
  | 'played' // Dancing, singing, joking, pretending and other playful actions.
  | 'rested'
  | 'left' // The player goes home or quits. The line tells what brings them back.
  | 'needed' // The player tries to destroy or give away something that the story still needs. The line tells why that fails.
  // Answers to remarks.
  | 'kind'
  | 'rude'
  | 'refused'
  | 'told' // Other statements: news, feelings, opinions. The lines must fit all of them, so {who} mostly listens.
  | 'bidden' // {who} agrees to a request.
  | 'asked'; // Questions to which the story has no answer.

/** `models/storyteller/reading/verbs.ts` lists the verbs of each kind. */
export type PlayerActionKind =
  | 'go'
  | 'follow'
  | 'swim'
  | 'leave' // Go home, quit, run away. The story continues nevertheless.
  | 'look'
  | 'count'
  | 'smell'
  | 'listen'
  | 'take'
  | 'move'
  | 'steal'
  | 'give'
  | 'feed'
  | 'trade'
  | 'open'
  | 'close'
  | 'put'
  | 'tie'
  | 'loosen'
  | 'cover'
  | 'fill'
  | 'wear'
  | 'clean'
  | 'wet'
  | 'warm'
  | 'blow'
  | 'plant'
  | 'break'
  | 'burn'
  | 'climb'
  | 'jump'
  | 'stunt'
  | 'hide'
  | 'hold'
  | 'throw'
  | 'drop'
  | 'fight'
  | 'touch'
  | 'tease'
  | 'embrace'
  | 'help'
  | 'make'
  | 'paint' // Paint an existing thing.
  | 'write'
  | 'taste'
  | 'eat'
  | 'drink'
  | 'rest'
  | 'sit'
  | 'wait'
  | 'music' // Play an instrument.
  | 'perform'
  | 'play'
  | 'laugh'
  | 'cry'
  | 'gesture'
  | 'body'
  | 'think'
  | 'pretend'
  | 'phone'
  | 'magic' // Fly, change one's shape, wake up from a dream.
  | 'stop'
  | 'work'
  | 'knock'
  | 'shout'
  | 'christen' // Give a name: "I call it Gerald".
  | 'teach'
  | 'ignore'
  | 'address' // Talk to a thing: thank the broom, apologise to the hedge.
  | 'do';

export type PlayerRemarkKind =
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
  | 'doubt'
  | 'wow'
  | 'joke' // Example: "lol"
  | 'bored' // Example: "Whatever". The next scene begins.
  | 'confused' // Examples: "What?", "help". The options are repeated.
  | 'elsewhere' // Remarks about the player's real surroundings: "I'm at my desk".
  | 'name' // Example: "I'm called Bob"
  | 'propose'
  | 'claim' // Example: "I'm a vampire"
  | 'conjure' // The player invents an event: "suddenly a bear attacks".
  | 'entertain' // Example: "Tell me a joke"
  | 'confide' // Something personal: "my dog died".
  | 'grief' // Example: "My dad died". The answer must not be a joke.
  | 'order' // Examples: "Sit down", "give me the key"
  | 'odd'
  | 'speech';

/** Kinds of questions for which no character has an answer. */
export type PlayerQuestionKind =
  | 'exact' // Asks for a number, a time or a place.
  | 'ofPeople' // Examples: "Are you afraid?", "can I sit here?"
  | 'ofThings' // Examples: "What is that?", "is it cold in there?"
  | 'either' // Example: "Left or right?"
  | 'sum' // A calculation, such as "two and two".
  | 'offer'
  | 'tellMe'
  | 'question';

export interface StoryScene {
  /** The name by which `after`, `opens` and `closes` refer to this scene. */
  name?: string;
  /** Scenes that must have been told before: `after: ['ladder']`. */
  after?: string[];
  /**
   * Keywords that lead to this scene, separated by "|"; phrases match only as a whole. They should be words of players
   * who want exactly this scene: `'bake|cake|cook|dinner|your place'`. Without any, the scene begins by itself.
   */
  on?: string;
  text: string;
  things?: Record<string, string>;
  /** Answers to questions that this scene raises. They stay valid as long as the character who answers is present. */
  answers?: PrewrittenAnswers;
  moves?: PrewrittenReactions;
  /** Keys of the characters present from now on. Without it, all characters stay. */
  with?: string[];
  /** A minor character who can answer only during this scene. */
  guest?: StorySceneGuest;
  /** Minor characters and animals mentioned here, whom players may address: `{ name: 'The old man', knows: {…} }` */
  others?: StoryBystander[];
  /** A serious scene, such as a death: no reply may be a joke. */
  isQuiet?: true;
  /** Summary of the scene for chapters and recaps: one sentence with the names of all characters involved. */
  recap?: string;
  /** The player's options, with their outcomes. */
  ask?: StoryOption[];
  /** One or two sentences told before the next scene if the player has taken none of the options. */
  otherwise?: string;
  /** A character tells a secret here, so the scene must not directly follow their refusal to tell it. */
  isKept?: true;
  /** The author keeps this scene secret: it needs an action or remark about its subject. */
  isHidden?: true;
  roll?: DiceCheck;
  /** Slug of the codex entry (a reference text for the player) that is revealed here. */
  reads?: string;
  change?: CharacterSheetChange;
}

export type StorySceneGuest = Pick<
  SampleCharacter,
  'name' | 'called' | 'alias' | 'isSilent' | 'isAside' | 'until' | 'does' | 'knows' | 'asked' | 'answers' | 'says'
>;

export type StoryBystander = Pick<StorySceneGuest, 'name'> & Partial<StorySceneGuest>;

export interface StoryOption {
  /** The name by which `opens` and `closes` refer to this option. */
  name?: string;
  do: string;
  /**
   * At least ten short phrases by which players may select this option, separated by "|". A phrase matches if all its
   * words occur in one sentence of the message, in any order and form: "share winter" matches "we share the winter
   * out". A single word must not occur in other messages of this scene.
   */
  on?: string;
  so: string;
  roll?: DiceCheck;
  change?: CharacterSheetChange;
  /** The outcome is long enough for a reply of its own, so the next scene isn't told in the same reply. */
  isWhole?: true;
  /** Index of the ending to which this option leads, in the last act. */
  ending?: number;
}

/**
 * A dice roll that can change the story. A success makes the scenes and options in `opens` available, a failure removes
 * those in `closes`. `win` and `lose` must explain this: "The rope goes with it. Nobody will leave by the window now."
 */
export interface DiceCheck {
  for: string;
  dc: number;
  /** The stat that gives a bonus: 1 for every two points above ten. */
  stat?: string;
  win: string;
  lose: string;
  opens?: string[];
  closes?: string[];
  winChange?: CharacterSheetChange;
  loseChange?: CharacterSheetChange;
}

export interface CharacterSheetChange {
  why: string;
  stats?: Record<string, number>;
  gain?: string;
  lose?: string;
}

export interface SampleStoryEnding {
  type: EndingType;
  title: string;
  text: string;
  epilogue: string;
}

export interface StoryAnswers {
  tale: PrewrittenAnswers;
  /** Answers by the name of the scene; a last scene without a name is "last". */
  scenes: Record<string, PrewrittenAnswers>;
  cast: Record<string, PrewrittenAnswers>;
}

export interface StoryReactionsToPlayer {
  tale: PrewrittenReactions;
  /** Reactions by the name of the scene; a last scene without a name is "last", the opening is "opening". */
  scenes: Record<string, PrewrittenReactions>;
}
