import { literally } from '@/helpers/text/literally';
import type { CharacterStates } from '@/types/chat';
import type { Message, MessageChoice, ToolCall } from '@/types/message';
import type { Common, Moment, Role, Scene, Stock, Tale } from '../world/story';
import { type Chance, createChance } from './chance';
import { companyOf, meantBy } from './company';
import { mannerOf } from './manner';
import { createMemory, type Memory } from './memory';
import { calledName, namesOf, placed, spellingOf } from './names';
import { inPerson } from './person';
import {
  languageOf,
  type Part,
  partsAbroad,
  partsOf,
  plainText,
  type Reading,
  readMessage,
  type Slot,
} from './reading';
import { type Turn, textOf } from './turn';
import { vocabularyOf } from './vocabulary';
import type { Heard } from './ways';
import { speaks, wordsFor } from './words';
import { isDone, isSaid, isTold, type Words, widerThan } from './words/words';

/** One piece of a reply, in the order it is written. */
export type Step = { think: string } | { say: string } | { call: ToolCall } | { fields: Partial<MessageChoice> };

export interface Telling {
  tale: Tale;
  roles: Role[];
  /** Those of them whom the tale does not know, and who are there all the time. */
  joined: Role[];
  words: Words;
}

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
  /** Whether somebody or something here has answered just what was written. */
  isAnswered = false;
  /** What is added outside the story, after everything else. */
  note?: string;
  /** The scene where the story stands, once it has left its opening. */
  readonly scene?: Scene;
  /** Everybody who can hear the player, the lead of the story first. */
  readonly here: Role[];
  /** Whoever answers. */
  who: Role;
  /** Whether something is done to whoever answers. */
  isDoneToThem = false;
  /** Somebody whom the player means, and who isn't there. */
  absent?: Role;
  /** What people here may be called. */
  private readonly callings: string[];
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
    this.memory = createMemory(messages, turn.player.name);
    const own = (turn.storyline.languageCode ?? 'en').split('-')[0]!;
    const language = languageOf(plainText(typed), own) ?? own;
    this.language = language;
    this.abroad = language === own ? undefined : language;
    this.words = speaks(language) ? wordsFor(language) : telling.words;
    const told = telling.tale.acts.flat().filter(({ text }) => this.memory.told(text));
    const scenes = told.sort((a, b) => this.memory.place(b.text) - this.memory.place(a.text));
    this.scene = scenes[0];
    this.here = companyOf(telling, scenes, this.memory);
    const everybody = [...telling.roles, ...this.here];
    this.ear = {
      language,
      isOfStory: vocabularyOf(telling.tale),
      people: everybody.flatMap(role => namesOf(role)),
      spelled: spellingOf(everybody),
    };
    this.whole = readMessage(typed, this.ear);
    this.reading = this.whole;
    const callings = everybody.flatMap(role => [
      ...namesOf(role),
      ...(language === 'en' ? [] : [calledName(role)]),
      ...(role.alias?.split('|') ?? []),
    ]);
    this.callings = [...new Set(callings)];
    this.heard = this.partsIn(typed);
    this.states = turn.characterState ?? {};
    this.who = this.here[0]!;
    this.turnTo({ reading: this.whole });
  }

  /** Takes up one part of the message: who is meant, and who answers. */
  turnTo({ part, reading }: { part?: Part; reading: Reading }, before?: Role) {
    const { here, memory, telling } = this;
    const meant = meantBy(reading, {
      to: part?.to,
      here,
      roles: telling.roles.filter(role => !role.isSilent),
      memory,
      before,
    });
    this.part = part;
    this.reading = reading;
    this.who = meant.who;
    this.isDoneToThem = meant.isDoneToThem;
    this.absent = meant.absent;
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
    (this.language === 'en' ? partsOf(typed, this.callings) : partsAbroad(typed, this.language, this.callings)).map(
      part => ({ part, reading: this.read(part.text) }),
    );

  /** How a name of this story is written. */
  spelled = (word: string) => this.ear?.spelled?.(word);

  read = (text: string): Reading => readMessage(text, this.ear);

  /** A line for this moment: the story's own, and then as little as is true. */
  moment(moment: Common, isFitting: (line: string) => boolean = () => true): string | undefined {
    const own = this.abroad ? undefined : this.telling.tale.moments?.[moment];
    for (const pool of [own, this.words.plain?.[moment]]) {
      const line = this.fresh(pool?.filter(isFitting));
      if (line) return line;
    }
    return this.words.plain?.[moment].find(isFitting);
  }

  /** Whoever the last reply speaks of, and whoever is spoken to. */
  present(): Role[] {
    const { newest } = this.memory;
    const others = this.here.filter(role => role !== this.who && newest.includes(calledName(role)));
    return [this.who, ...others];
  }

  /** A phrase for this, the story's own first, and rather one that takes up what the player did or named. */
  phrase(moment: Moment): string | undefined {
    const wider = widerThan(moment);
    const stocks = this.stocks(moment);
    const exact = stocks.map(stock => this.fitting(stock[moment]));
    const general = stocks.map(stock => this.fitting(wider && stock[wider]));
    // In other languages a deed is known only whole.
    const { clause } = this.reading;
    // In other languages a deed is known only whole, and here too where its object is not surely a thing.
    const isAimed = Boolean(
      this.slot('whom') || this.slot('person') || clause?.object || (this.language !== 'en' && this.slot('do')),
    );
    const isAsked = !isDone(moment) && !isSaid(moment);
    const ranked = isAsked
      ? [...exact.flatMap((pool, i) => [whole(pool), whole(general[i]!)]), ...exact.map(taking), ...general.map(taking)]
      : isDone(moment) && isAimed
        ? [...exact.map(whole), ...exact.map(taking), ...general.map(taking)]
        : exact.flatMap(pool => [whole(pool), taking(pool), pool]);
    for (const pool of [...ranked, ...exact, ...general.map(taking), ...general]) {
      const phrase = this.memory.fresh(pool, this.chance);
      if (phrase) return phrase;
    }
    return undefined;
  }

  /** Where phrases come from: the story, the hour, the temper of whoever answers, and what anybody might say. */
  private stocks(moment: Moment): Stock[] {
    const { stock, tempers } = this.words;
    const own = this.abroad ? undefined : this.telling.tale.stock;
    const hushed = this.scene?.isQuiet && !isTold(moment);
    const quiet = hushed ? { [moment]: stock[isDone(moment) ? 'softly' : 'hush'] } : undefined;
    const manner = hushed || !this.who.temper ? undefined : tempers?.[this.who.temper];
    const common = this.chance.likely(0.65) ? [manner, stock] : [stock, manner];
    return [own, quiet, ...common].filter(one => one !== undefined);
  }

  /** Phrases whose every gap can be filled. */
  private fitting = (pool: readonly string[] = []) => {
    // Only the player blows "your nose"; others never do.
    const isOwn = /\byour\b/.test(this.slot('do') ?? '');
    return pool.filter(
      text =>
        [...text.matchAll(/(?<!\{)\{(\w+)\}/g)].every(([, slot]) => this.slot(slot!.toLowerCase()) !== undefined) &&
        !(isOwn && this.language === 'en' && text.includes('{do}') && !yourOwn.test(text)),
    );
  };

  /** What the player wrote in the last messages before this one, the newest first. */
  earlier(count: number): Reading[] {
    const { messages } = this.turn;
    const typed = messages
      .slice(0, -1)
      .filter(({ role, type }, i) => role === 'user' && type === 'normal' && !hasFailed(messages[i + 1]));
    return typed
      .slice(-count)
      .reverse()
      .map(message => readMessage(textOf(message), this.ear));
  }

  fresh = (pool: readonly string[] | undefined) => this.memory.fresh(pool, this.chance);

  /** Whether the story has told this before, or this reply has. */
  isTold = (text: string) => this.written.has(text) || this.memory.told(text);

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
    const filled = this.fill(text).replace(/^\p{Ll}/u, letter => letter.toUpperCase());
    const isEnglish = (storyline.languageCode ?? 'en').startsWith('en');
    return isEnglish && mode !== 'ooc' ? inPerson(filled, settings.perspective, player.name) : filled;
  }

  private slot(name: string, slots = this.reading.slots): string | undefined {
    switch (name) {
      case 'user':
        return this.turn.player.name;
      case 'char':
        return this.telling.roles[0]?.name ?? '';
      case 'name':
        return this.who.name;
      case 'who':
        return calledName(this.who);
      case 'whom':
        return this.isDoneToThem ? calledName(this.who) : undefined;
      case 'person':
        return undefined;
      case 'absent':
        return this.absent && calledName(this.absent);
      case 's':
      case 'es':
        return slots.thing && (slots[name] ?? name);
      default:
        return slots[name as Slot];
    }
  }

  /** The gaps filled from this message, or from an earlier one. */
  fill(told: string, slots = this.reading.slots): string {
    const text = /^(?:you)?$/i.test(this.turn.player.name) ? unaddressed(told) : told;
    return text.replace(/\{\{?(\w+)\}\}?/g, (whole, slot: string, at: number) => {
      const value = this.slot(slot.toLowerCase(), slots);
      if (!value) return value ?? whole;
      const before = text.slice(0, at);
      // Whoever speaks says "my hat" of the hat that the player calls "your hat".
      const isSpoken = before.lastIndexOf('“') > before.lastIndexOf('”');
      const name = calledName(this.who);
      const isName = /^(?:who|name|whom|char|user|absent)$/i.test(slot);
      const own = isSpoken
        ? (isName
            ? value
            : value
                .replaceAll(`${name}’s`, 'my')
                .replace(
                  new RegExp(`\\b${literally(name)}\\b(?= (?:in|on|at|with|for|to|from|over|up|down)\\b|$)`, 'g'),
                  'me',
                )
          )
            .replaceAll('{who}’s', 'my')
            .replaceAll('{who}', 'me')
        : value.replaceAll('{who}', () => name);
      return placed(own, /^\p{Lu}/u.test(slot) ? '' : before);
    });
  }
}

/** Whether the dice took what the player tried. */
const hasFailed = (reply?: Message) =>
  Boolean(reply?.choices[reply.choiceIndex ?? 0]?.toolCalls?.some(({ result }) => result?.includes('"success":false')));

/** Gaps for the whole of what was asked or done. */
const sayingAgain = /\{(?:asked|mine|about|favour|other|there|where|tool)\}|\{said\}.*\{(?:yes|no)\}/i;
/** Gaps that take up what the player did or named. */
const takesUp =
  /\{(?:thing|said|more|less|yes|no|echo|do|doing|done|whom|person|asked|mine|about|where|favour|heard|other)\}/i;

const whole = (pool: string[]) => pool.filter(text => sayingAgain.test(text));
const taking = (pool: string[]) => pool.filter(text => takesUp.test(text));

/** "You {do}", "Did you just {do}", "to see you {do}". */
const yourOwn = /\byou(?:’re|’ll)?(?: [\p{L}’]+){0,6} \*?\{do\}/iu;

/** Whoever has no name yet isn't called by any: "He’s yours, {{user}}." */
const unaddressed = (text: string) =>
  text
    .replace(/, \{\{user\}\}(?=[,.!?…—”*])/g, '')
    .replace(/(?<=^|[“\n.!?…*] ?)\{\{user\}\}, (\p{L})/gu, (_, letter: string) => letter.toUpperCase())
    .replace(/\{\{user\}\}/g, (_, at: number, whole: string) => placed('you', whole.slice(0, at)));
