import type { CharacterStates } from '@/types/chat';
import type { MessageChoice, ToolCall } from '@/types/message';
import type { Moment, Role, Tale } from '../world/story';
import { type Chance, createChance } from './chance';
import { mannerOf } from './manner';
import { createMemory, type Memory } from './memory';
import { calledName, isNamed, isSpokenOf, namesOf, placed } from './names';
import { inPerson } from './person';
import { languageOf, plainText, type Reading, readMessage } from './reading';
import { type Turn, textOf } from './turn';
import { vocabularyOf } from './vocabulary';
import { speaks, wordsFor } from './words';
import { type Words, widerThan } from './words/words';

/** One piece of a reply, in the order it is written. */
export type Step = { think: string } | { say: string } | { call: ToolCall } | { fields: Partial<MessageChoice> };

export interface Telling {
  tale: Tale;
  roles: Role[];
  words: Words;
}

/** The reply that is being written, and everything that is known while it is. */
export class Page {
  readonly chance: Chance;
  readonly memory: Memory;
  readonly reading: Reading;
  readonly language: string;
  /** The language of a message that is not in the story's own. */
  readonly abroad?: string;
  /** Phrases in the language of the message. */
  readonly words: Words;
  readonly steps: Step[] = [];
  readonly paragraphs: string[] = [];
  readonly thoughts: string[] = [];
  states: CharacterStates;
  /** What is added outside the story, after everything else. */
  note?: string;
  /** Whoever answers. */
  who: Role;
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
    const language = languageOf(plainText(typed)) ?? own;
    this.language = language;
    this.abroad = language === own ? undefined : language;
    this.words = speaks(language) ? wordsFor(language) : telling.words;
    const people = telling.roles.flatMap(role => namesOf(role));
    this.reading = readMessage(typed, { language, isOfStory: vocabularyOf(telling.tale), people });
    this.states = turn.characterState ?? {};
    this.who = this.speakers.find(role => isNamed(role, this.reading)) ?? this.left() ?? this.speakers[0]!;
  }

  private get speakers(): Role[] {
    return this.telling.roles.filter(({ isSilent }) => !isSilent);
  }

  /** Whoever the last reply speaks of, and whoever is spoken to. */
  present(): Role[] {
    const { newest } = this.memory;
    const others = this.speakers.filter(role => role !== this.who && newest.includes(calledName(role)));
    return [this.who, ...others];
  }

  /** Somebody else than the lead answers when the last reply leaves the player with them alone. */
  private left(): Role | undefined {
    const end = this.memory.newest
      .split('\n\n')
      .filter(text => !/^\d\. /.test(text))
      .slice(-2)
      .join(' ');
    const [lead, ...others] = this.speakers;
    return lead && isSpokenOf(lead, end) ? lead : others.find(role => isSpokenOf(role, end));
  }

  /** A phrase for this, the story's own first, and rather one that takes up what the player named. */
  phrase(moment: Moment): string | undefined {
    const { slots } = this.reading;
    const canFill = (text: string) =>
      [...text.matchAll(/\{(thing|said|more|less)\}/gi)].every(([, slot]) => slots[slot!.toLowerCase() as 'thing']);
    for (const stock of [this.abroad ? undefined : this.telling.tale.stock, this.words.stock]) {
      const pool = stock?.[moment]?.filter(canFill) ?? [];
      const taking = pool.filter(text => /\{(?:thing|said|more|less)\}/i.test(text));
      const phrase = this.memory.fresh(taking, this.chance) ?? this.memory.fresh(pool, this.chance);
      if (phrase) return phrase;
    }
    const wider = widerThan(moment);
    return wider && this.phrase(wider);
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

  fill(text: string): string {
    const lead = this.telling.roles[0]?.name ?? '';
    const slots: Record<string, string | undefined> = {
      ...this.reading.slots,
      user: this.turn.player.name,
      char: lead,
      name: this.who.name,
      who: calledName(this.who),
    };
    return text.replace(/\{\{?(\w+)\}\}?/g, (whole, slot: string, at: number) => {
      const value = slots[slot.toLowerCase()];
      if (!value) return value ?? whole;
      return placed(value, /^\p{Lu}/u.test(slot) ? '' : text.slice(0, at));
    });
  }
}
