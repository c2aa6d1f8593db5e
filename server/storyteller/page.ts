import type { CharacterStates } from '@/types/chat';
import type { MessageChoice, ToolCall } from '@/types/message';
import type { Moment, Role, Scene, Tale } from '../world/story';
import { type Chance, createChance } from './chance';
import { mannerOf } from './manner';
import { createMemory, type Memory } from './memory';
import { calledName, isCalled, isNamed, isSpokenOf, namesOf, placed } from './names';
import { inPerson } from './person';
import { languageOf, plainText, type Reading, readMessage, type Slot } from './reading';
import { type Turn, textOf } from './turn';
import { vocabularyOf } from './vocabulary';
import { speaks, wordsFor } from './words';
import { isDone, type Words, widerThan } from './words/words';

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
  /** Somebody whom the player calls by name, and who cannot hear it. */
  readonly absent?: Role;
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
    const told = telling.tale.acts.flat().filter(({ text }) => this.memory.told(text));
    const scenes = told.sort((a, b) => this.memory.place(b.text) - this.memory.place(a.text));
    this.scene = scenes[0];
    this.here = this.company(scenes);
    const people = [...telling.roles, ...this.here].flatMap(role => namesOf(role));
    this.reading = readMessage(typed, { language, isOfStory: vocabularyOf(telling.tale), people });
    this.states = turn.characterState ?? {};
    this.absent = telling.roles.find(
      role => !role.isSilent && !this.here.includes(role) && isCalled(role, this.reading.text),
    );
    this.who = this.here.find(role => isNamed(role, this.reading)) ?? this.newcomer() ?? this.left() ?? this.here[0]!;
  }

  /** Whoever has come into the story so far, and has not stayed behind; the newest scene comes first. */
  private company(scenes: Scene[]): Role[] {
    const cast = this.telling.roles.filter(({ isSilent }) => !isSilent);
    const left = scenes.findIndex(scene => scene.with);
    const since =
      left < 0
        ? this.memory.all
        : scenes
            .slice(0, left + 1)
            .map(({ text }) => text)
            .join('\n');
    const along = scenes[left]?.with ?? this.telling.tale.with ?? [];
    const here = cast.filter(role => along.includes(role.key) || isSpokenOf(role, since));
    const guest = this.scene?.guest;
    if (guest) here.unshift({ key: 'guest', summary: '', about: '', ...guest });
    return here.length ? here : cast.slice(0, 1);
  }

  /** Whoever the last reply speaks of, and whoever is spoken to. */
  present(): Role[] {
    const { newest } = this.memory;
    const others = this.here.filter(role => role !== this.who && newest.includes(calledName(role)));
    return [this.who, ...others];
  }

  /** Whoever has only just come in is who the player turns to. */
  private newcomer(): Role | undefined {
    const { newest, all } = this.memory;
    const before = all.slice(0, all.lastIndexOf(newest));
    return before ? this.here.find(role => isSpokenOf(role, newest) && !isSpokenOf(role, before)) : undefined;
  }

  /** Somebody else than the lead answers when the last reply leaves the player with them alone. */
  private left(): Role | undefined {
    const end = this.memory.newest
      .split('\n\n')
      .filter(text => !/^\d\. /.test(text))
      .slice(-2)
      .join(' ');
    const [lead, ...others] = this.here;
    return lead && isSpokenOf(lead, end) ? lead : others.find(role => isSpokenOf(role, end));
  }

  /** A phrase for this, the story's own first, and rather one that takes up what the player named. */
  phrase(moment: Moment): string | undefined {
    const { slots } = this.reading;
    const canFill = (text: string) =>
      [...text.matchAll(/\{(thing|said|more|less|yes|no|echo|did)\}/gi)].every(
        ([, slot]) => slots[slot!.toLowerCase() as Slot],
      );
    const own = this.abroad ? undefined : this.telling.tale.stock;
    const hushed = this.scene?.isQuiet && { [moment]: this.words.stock[isDone(moment) ? 'softly' : 'hush'] };
    for (const stock of [own, hushed || undefined, this.words.stock]) {
      const pool = stock?.[moment]?.filter(canFill) ?? [];
      const taking = pool.filter(text => /\{(?:thing|said|more|less|echo|did)\}/i.test(text));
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
      absent: this.absent && calledName(this.absent),
    };
    return text.replace(/\{\{?(\w+)\}\}?/g, (whole, slot: string, at: number) => {
      const value = slots[slot.toLowerCase()];
      if (!value) return value ?? whole;
      return placed(value, /^\p{Lu}/u.test(slot) ? '' : text.slice(0, at));
    });
  }
}
