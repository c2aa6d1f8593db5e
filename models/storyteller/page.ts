import type { MessageChoice, ToolCall } from '@/types/message';
import { table } from '../../kit/table';
import type { CharacterStates } from '../../src/types/snapshots';
import type { Common, Ending, Role, Scene, Tale } from '../../world/story';
import { isFirstName } from '../language/firstNames';
import { genderOfWords, upperFirst } from '../language/pronouns';
import { type Chance, createChance } from './chance';
import { companyOf, latelySeen, meantBy } from './company';
import { mannerOf } from './manner';
import { createMemory, type Memory } from './memory';
import { calledName, genderOf, namesOf, placed, spellingOf, withWholeNames } from './names';
import { inPerson } from './person';
import {
  directly,
  isAnimal,
  isBeing,
  languageOf,
  type Part,
  partsAbroad,
  partsOf,
  plainText,
  type Reading,
  readMessage,
  spellingIn,
} from './reading';
import { type Turn, textOf } from './turn';
import { vocabularyOf } from './vocabulary';
import type { Heard } from './ways';
import { speaks, wordsFor } from './words';
import type { Words } from './words/words';
import type { DiceRules } from './written/dice';

/** One piece of a reply, in the order it is written. */
export type Step = { think: string } | { say: string } | { call: ToolCall } | { fields: Partial<MessageChoice> };

export interface Telling {
  tale: Tale;
  roles: Role[];
  /** Those of them whom the tale does not know, and who are there all the time. */
  joined: Role[];
  words: Words;
  /** How its author has dice thrown, and whether the player has just asked for them. */
  dice?: DiceRules & { isAsked: boolean };
  /** It goes on, even where it has nothing left to tell by itself. */
  isOpen?: boolean;
  /** The ending that the story has come to with this message. */
  concludes?: Ending;
  /** What is written beside the tale, for whoever touches it. */
  lore?: Lore;
}

export interface Lore {
  /** Answers a question with what its author has written of just that, before anybody has a line of their own for it. */
  answers(page: Page): string | undefined;
  /** Answers what somebody was asked or told. */
  toTalk(page: Page): string | undefined;
  /** Answers what nobody has written of, as anybody might. */
  guesses(page: Page): string | undefined;
  /** The same for what somebody is told. */
  remarks(page: Page): string | undefined;
  /** What whoever is there does about a deed that nobody has foreseen. */
  reacts(page: Page): string | undefined;
  /** Tells of what something was done to. */
  toDeed(page: Page): string | undefined;
  /** Whether what was asked is the author's to say, so that nobody makes up an answer. */
  concerns(page: Page): boolean;
  /** Whoever is spoken to or looked for, and is not here, is found, where that is possible; `isAll` when nothing else was wanted. */
  meets(page: Page, role: Role): { text: string; isAll: boolean } | undefined;
}

/** For as many letters somebody who was told of is still about. */
const TOLD_OF = 900;

/** "Sneeze guy??" does nothing to anybody. */
export const isFragment = (text: string) =>
  /^(?:(?:an?|the|some|my|your|his|her) )?\p{L}+(?: \p{L}+)?$/u.test(text) &&
  !/\b(?:i|you|he|she|it|we|they|me|him|them|who|what|where|when|why|how|which|is|are|was|were|do|does|did|can|really|seriously|sure|ok|okay|right|yes|no|please|hello|hi|alone|together|now|here|there|ready|happy|again)\b/.test(
    text,
  );

const others: Record<string, string> = table({ him: 'he', her: 'she', them: 'they' });

const undone = (reading: Reading): Reading => ({ ...reading, deed: undefined, clause: undefined, isToSomebody: false });

/** Moments that want an answer, in words or without. */
const unfailing = new Set<Common>(
  'given held hurt left needed kind rude refused told bidden whether asked'.split(' ') as Common[],
);

/** The reply that is being written, and everything that is known while it is. */
export class Page {
  readonly chance: Chance;
  readonly memory: Memory;
  /** The message as a whole. */
  readonly whole: Reading;
  /** Its parts, one after another. */
  readonly heard: Heard[];
  /** The part that is being answered. */
  reading: Reading;
  part?: Part;
  readonly language: string;
  /** The language of a message that is not in the story's own. */
  readonly abroad?: string;
  /** Phrases in the language of the message. */
  readonly words: Words;
  readonly steps: Step[] = [];
  readonly paragraphs: string[] = [];
  readonly thoughts: string[] = [];
  states: CharacterStates;
  /** Whether the message leads to the next scene, which may answer it. */
  leadsOn = false;
  /** Whether that scene speaks of what was asked, so that nobody has to say that they don't know. */
  isAnsweredNext = false;
  /** The scene that this reply will surely come to, as far as it is known. */
  follows?: string;
  /** The scene that the message calls for: what it tells of needs no telling before. */
  ahead?: Scene;
  /** What was told last, where it was foreseen: it may tell of what else was done with it. */
  foreseen = '';
  /** Whether somebody or something here has answered just what was written. */
  isAnswered = false;
  /** Whether the player has asked what there is to do. */
  wantsWays = false;
  /** Whether the player has gone somewhere else, and has to come back where the story goes on here. */
  hasGone = false;
  /** What is added outside the story, after everything else. */
  note?: string;
  /** The scene where the story stands, once it has left its opening. */
  readonly scene?: Scene;
  /** Everybody who can hear the player, the lead of the story first. */
  readonly here: Role[];
  /** Whoever was there a scene ago, and can still be called. */
  private readonly lately: Role[];
  /** Whoever answers. */
  who: Role;
  /** Whether something is done to whoever answers. */
  isDoneToThem = false;
  /** Whoever the player calls by name. */
  called?: Role;
  /** Whoever the message has spoken of, or done something to, before this part of it: "Help him in. Is he cold?" */
  about?: Role;
  /** Whoever the message as a whole is said to. */
  addressed?: Role;
  /** Somebody whom the player means, and who isn't there. */
  absent?: Role;
  /** What people here may be called. */
  private readonly callings: string[];
  /** With nicknames written out. */
  private readonly inFull: (typed: string) => string;
  private readonly ear: Parameters<typeof readMessage>[1];
  private calls = 0;
  private readonly written = new Set<string>();

  constructor(
    readonly turn: Turn,
    readonly telling: Telling,
  ) {
    const { messages, chatId, mode, attempt, instruction = '' } = turn;
    const newest = messages.at(-1);
    const typed = newest?.role === 'user' && mode !== 'continue' ? textOf(newest) : '';
    const before = textOf(messages.at(-2)).slice(-80);
    const teller = mannerOf(turn) ? [turn.model!.modelGroup!] : [];
    this.chance = createChance(chatId, messages.length, typed, before, mode, attempt, instruction, ...teller);
    this.memory = createMemory(messages, turn.player.name, turn.others);
    const own = (turn.storyline.languageCode ?? 'en').split('-')[0]!;
    // Names speak no language: "mal be careful" is not German.
    const names = new Set(telling.roles.flatMap(role => [...namesOf(role), ...(role.alias?.split('|') ?? [])]));
    const unnamed = plainText(typed)
      .split(' ')
      .filter(word => !names.has(word.toLowerCase().replace(/(?:'?s)?[^\p{L}]*$/u, '')))
      .join(' ');
    const language = languageOf(unnamed, own) ?? own;
    this.language = language;
    this.abroad = language === own ? undefined : language;
    this.words = speaks(language) ? wordsFor(language) : telling.words;
    const told = telling.tale.acts.flat().filter(({ text }) => this.memory.told(text));
    const scenes = told.sort((a, b) => this.memory.place(b.text) - this.memory.place(a.text));
    this.scene = scenes[0];
    this.here = companyOf(telling, scenes, this.memory);
    this.lately = latelySeen(scenes).filter(one => !this.here.some(({ name }) => name === one.name));
    const everybody = [...telling.roles, ...this.here, ...this.lately];
    this.ear = {
      language,
      isOfStory: vocabularyOf(telling.tale),
      people: everybody.flatMap(role => [...namesOf(role), ...(role.alias?.split('|') ?? []).filter(isFirstName)]),
      spelled: spellingIn(typed, spellingOf(everybody)),
    };
    this.inFull = text => (language === 'en' ? withWholeNames(text, everybody) : text);
    this.whole = readMessage(this.inFull(typed), this.ear);
    this.reading = this.whole;
    const callings = everybody.flatMap(role => [
      ...namesOf(role),
      // "Bai Ruolan, do you like this?"
      ...(/^(?!the )\p{L}+ \p{L}+$/iu.test(role.name) ? [role.name.toLowerCase()] : []),
      ...(language === 'en' ? [] : [calledName(role)]),
      ...(role.alias?.split('|') ?? []),
      ...(/^(?:mr|mrs|miss|dr) \p{L}/iu.exec(calledName(role)) ?? []).map(name => name.toLowerCase()),
    ]);
    // "Excuse me, General": whoever has just been told of without a part can be spoken to as well.
    const lately = telling.lore && language === 'en' ? this.memory.all.slice(-TOLD_OF) : '';
    const strangers = [...lately.matchAll(/\b(?:the|an?) (?:\p{L}+ )?(\p{Ll}{4,})(?! \p{Ll}+(?:er|or)\b)/giu)].flatMap(
      ([, noun = '']) => (isBeing(noun) && !isAnimal(noun) ? noun : []),
    );
    this.callings = [...new Set([...callings, ...strangers])];
    this.heard = this.partsIn(typed);
    this.states = turn.characterState ?? {};
    this.who = this.here[0]!;
    this.turnTo({ reading: this.whole });
  }

  /** Takes up one part of the message: who is meant, and who answers. */
  turnTo({ part, reading }: { part?: Part; reading: Reading }, before?: Role, listener?: Role) {
    const { here, lately, memory, telling } = this;
    const meant = meantBy(reading, {
      to: part?.to,
      here,
      lately,
      roles: telling.roles,
      memory,
      before,
      listener,
    });
    this.part = part;
    this.reading = reading;
    this.who = meant.who;
    this.isDoneToThem = meant.isDoneToThem;
    this.called = meant.called;
    this.absent = meant.absent;
  }

  /** Somebody who was not here is from now on, and is the one who is spoken to. */
  join(role: Role) {
    this.here.push(role);
    this.who = role;
  }

  /** The parts of the message before this one. */
  before(): Heard[] {
    const typed = this.turn.messages.slice(0, -1).findLast(({ role, type }) => role === 'user' && type === 'normal');
    return typed ? this.partsIn(textOf(typed)) : [];
  }

  /** What somebody can tell as the story stands. */
  knownBy = ({ knows, until = {} }: Role): [string, string][] => {
    const scenes = this.telling.tale.acts.flat();
    const isAhead = (name: string) => scenes.some(scene => scene.name === name && !this.memory.told(scene.text));
    const still = Object.entries(until).filter(([name]) => isAhead(name));
    return [...still.flatMap(([, known]) => Object.entries(known)), ...Object.entries(knows)];
  };

  /** Whoever of the story is named in the part that is being answered. */
  named = (): Role | undefined => {
    const text = this.reading.text.split(/[^\p{L}]+/u);
    return [...this.here, ...this.telling.roles].find(role => namesOf(role).some(name => text.includes(name)));
  };

  private partsIn = (typed: string): Heard[] =>
    (this.language === 'en'
      ? partsOf(this.inFull(typed), this.callings)
      : partsAbroad(typed, this.language, this.callings)
    ).map((told, i, parts) => {
      const named = this.withNamed(told, parts[i - 1]);
      const part = this.language === 'en' && !named.isQuoted ? this.asPut(named) : named;
      const reading = this.read(part.text);
      return { part, reading: part.isQuestion && isFragment(part.text) ? undone(reading) : reading };
    });

  /** "I take the toad out and kiss it": it is the toad. */
  private withNamed(part: Part, before: Part | undefined): Part {
    if (before?.sentence !== part.sentence || !/^\S+ \S+ it\b/.test(part.text)) return part;
    const named = this.here
      .flatMap(({ alias }) => alias?.split('|') ?? [])
      .find(one => before.text.includes(` the ${one} `));
    return named
      ? { ...part, text: part.text.replace(/^(\S+ \S+) it\b/, (_, does: string) => `${does} the ${named}`) }
      : part;
  }

  /** Whether there is any of these things in this story. */
  knowsOf = (nouns: readonly string[]) => nouns.some(noun => this.ear?.isOfStory?.(noun));

  /** "I ask Finn how old he is" asks him how old he is. */
  private asPut(part: Part): Part {
    const everybody = [...this.here, ...this.lately, ...this.telling.roles];
    const direct = directly(part.text, (to, other) => {
      const called = others[to];
      if (!to || called) return !called || called === other;
      const words = to.split(' ');
      const role = everybody.find(one =>
        [...namesOf(one), ...(one.alias?.split('|') ?? [])].some(name => words.includes(name)),
      );
      const gender = role ? others[genderOf(role) ?? ''] : genderOfWords(words);
      return gender === undefined || gender === other;
    });
    return direct ? { ...part, isQuestion: true, text: direct.text, to: direct.to ?? part.to } : part;
  }

  /** How a name is written, in this story or by the player. */
  spelled = (word: string) => this.ear?.spelled?.(word);

  read = (text: string): Reading => readMessage(text, this.ear);

  /** The story's own line for a moment, or nothing when all have been told. */
  lineFor = (moment: Common, isFitting?: (line: string) => boolean): string | undefined =>
    this.abroad ? undefined : this.fresh(this.tellable(this.telling.tale.moments?.[moment], isFitting));

  /** A line for a moment: the story's own, and then as little as is true. */
  moment(moment: Common, isFitting?: (line: string) => boolean): string | undefined {
    // What any story could have is none of one that somebody has written, but for an answer, or told once more.
    const isBare = this.telling.lore && !this.abroad && !this.turn.others?.length;
    const own = isBare && !unfailing.has(moment) ? [] : this.words.plain[moment];
    const plain = this.tellable(own, isFitting);
    // What somebody does beside a deed is told once; an answer has to be given again.
    const last = unfailing.has(moment) ? plain[0] : undefined;
    return this.lineFor(moment, isFitting) ?? this.fresh(plain) ?? last;
  }

  /** Animals and the like answer, but not in words. */
  private tellable = (lines: readonly string[] = [], isFitting: (line: string) => boolean = () => true) =>
    lines.filter(line => isFitting(line) && !(this.who.isSilent && /[“„「—]|\{who\} says/i.test(line)));

  /** Whoever the last reply speaks of, and whoever is spoken to. */
  present(): Role[] {
    const { newest } = this.memory;
    const others = this.here.filter(role => role !== this.who && newest.includes(calledName(role)));
    return [this.who, ...others];
  }

  fresh = (pool: readonly string[] | undefined) => this.memory.fresh(pool, this.chance);

  /** Whether the story has told this before, or this reply has. */
  isKnown = (text: string) => this.written.has(text) || this.memory.repeated(text);

  /** Whether it would be read twice: another reply to the same message may have told it, too. */
  isTold = (text: string) => this.isKnown(text) || this.memory.elsewhere(text);

  /** Whether this reply has it. */
  hasWritten = (text: string) => this.written.has(text);

  /** Whether the last reply speaks of something, or this one as far as it goes. */
  hasJustTold = (noun: string) =>
    [this.memory.newest, ...this.paragraphs, ...this.written].some(text =>
      text
        .toLowerCase()
        .split(/[^\p{L}]+/u)
        .includes(noun),
    );

  /** What this reply will tell isn't told again in it. */
  use = (text: string): string => {
    this.written.add(text);
    return text;
  };

  say(text: string | undefined) {
    if (!text) return;
    this.written.add(text);
    const filled = this.told(text);
    this.steps.push({ say: this.paragraphs.length ? `\n\n${filled}` : filled });
    this.paragraphs.push(filled);
  }

  think(pool: string[] | undefined) {
    const thought = pool && this.fill(this.chance.pick(pool));
    if (thought && !this.thoughts.includes(thought)) this.thoughts.push(thought);
  }

  call(call: ToolCall) {
    this.steps.push({ call });
  }

  can = (name: string) => this.turn.functions.includes(name);

  id = () => `call-${this.turn.messages.length}-${this.turn.attempt}-${++this.calls}`;

  /** The text as the story tells it: with its names, and in the person that the chat is told in. */
  told(text: string): string {
    const { storyline, settings, player, mode } = this.turn;
    const filled = upperFirst(this.fill(text));
    const isEnglish = (storyline.languageCode ?? 'en').startsWith('en');
    return isEnglish && mode !== 'ooc' ? inPerson(filled, settings.perspective, player.name) : filled;
  }

  private slot(name: string): string | undefined {
    switch (name) {
      case 'user':
        return this.turn.player.name;
      case 'char':
        return this.telling.roles[0]?.name ?? '';
      case 'who':
        return calledName(this.who);
      case 'absent':
        return this.absent && calledName(this.absent);
      case 'echo':
        return this.reading.slots.echo;
      default:
        return undefined;
    }
  }

  fill(told: string): string {
    const text = /^(?:you)?$/i.test(this.turn.player.name) ? unaddressed(told) : told;
    return text.replace(/\{\{?(\w+)\}\}?/g, (whole, slot: string, at: number) => {
      const value = this.slot(slot.toLowerCase());
      return value ? placed(value, /^\p{Lu}/u.test(slot) ? '' : text.slice(0, at)) : (value ?? whole);
    });
  }
}

/** Whoever has no name yet isn't called by any: "He’s yours, {{user}}." */
const unaddressed = (text: string) =>
  text
    .replace(/, \{\{user\}\}(?=[,.!?…—”*])/g, '')
    .replace(/(?<=^|[“\n.!?…*] ?)\{\{user\}\}, (\p{L})/gu, (_, letter: string) => letter.toUpperCase())
    .replace(/\{\{user\}\}/g, (_, at: number, whole: string) => placed('you', whole.slice(0, at)));
