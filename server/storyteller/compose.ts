import type { CharacterStates } from '@/types/chat';
import type { MessageChoice, ToolCall } from '@/types/message';
import { idOf } from '../world/ids';
import type { Ending, Option, Role, Roll, Scene, SheetChange, Stance, Tale, Topic } from '../world/story';
import { type Chance, createChance } from './chance';
import { faceFor, pictures, soundtrack } from './media';
import { createMemory, type Memory } from './memory';
import { calledName } from './names';
import { inPerson } from './person';
import { createPlot, type Plot } from './plot';
import { callsFor, type Deed, newcomerIn, type Reading, readMessage } from './reading';
import { changeSheet, createCharacter, endStory, illustrate, keepJournal, readCodex, rollDice } from './tools';
import { type Turn, textOf } from './turn';
import type { Words } from './words/words';

/** One piece of a reply, in the order it is written. */
export type Step =
  { think: string } | { say: string } | { call: ToolCall } | { fields: Partial<MessageChoice> } | { round: true };

export interface Telling {
  tale: Tale;
  roles: Role[];
  words: Words;
}

/** What is said about somebody here is heard before any word that happens to stand in it. */
const personal = new Set<Topic>(['who', 'love', 'fear', 'rest', 'unless']);

const daring = /^(jump|climb|steal|grab|sneak|creep|dodge|swing|charge|break|slip|lie|pretend|dive|throw|race|pick)\b/;

/** Writes one reply: takes up what the player did, then moves the story on. */
export function composeReply(turn: Turn, telling: Telling): Step[] {
  return new Composer(turn, telling).reply();
}

class Composer {
  private readonly chance: Chance;
  private readonly memory: Memory;
  private readonly reading: Reading;
  private readonly plot: Plot;
  private readonly steps: Step[] = [];
  private readonly paragraphs: string[] = [];
  private readonly thoughts: string[] = [];
  private states: CharacterStates;
  private calls = 0;
  private who: Role;

  constructor(
    private readonly turn: Turn,
    private readonly telling: Telling,
  ) {
    const { messages, chatId, mode, attempt, instruction = '' } = turn;
    const newest = messages.at(-1);
    const typed = newest?.role === 'user' ? textOf(newest) : '';
    this.chance = createChance(
      chatId,
      messages.length,
      typed,
      textOf(messages.at(-2)).slice(-80),
      mode,
      attempt,
      instruction,
    );
    this.who = telling.roles[0]!;
    this.memory = createMemory(messages, turn.player.name);
    this.reading = readMessage(mode === 'continue' ? '' : typed);
    this.plot = createPlot(turn, telling.tale, this.reading, this.memory);
    this.states = turn.characterState ?? {};
    const named = telling.roles.find(({ name }) =>
      name.split(' ').some(part => part.length > 2 && this.reading.words.has(part.toLowerCase())),
    );
    if (named) this.who = named;
  }

  reply(): Step[] {
    const { mode } = this.turn;
    if (mode === 'ooc') return this.outside();
    const pending = this.plot.pending();
    const option = mode === 'skip' || mode === 'cut' ? undefined : this.plot.choice();
    if (mode === 'end') this.conclude();
    else if (option) this.follow(option);
    else if (pending?.ask?.some(({ ending }) => ending !== undefined) && mode !== 'continue') this.decide(pending);
    else this.goOn();
    return this.finished();
  }

  /** The player picked one of the ways that were offered. */
  private follow(option: Option) {
    this.think(this.telling.words.thinks.heard.act);
    this.say(option.so);
    this.note(option);
    if (option.change) this.change(option.change);
    if (option.roll) this.roll(option.roll);
    if (option.ending !== undefined) this.end(this.telling.tale.endings[option.ending]!);
    else this.advance();
  }

  /** Decisions are kept where the player can read them again. */
  private note(option: Option) {
    if (!this.can('update_codex')) return;
    const before = this.plot.decisions().filter(other => other !== option);
    this.call(
      keepJournal(
        this.id(),
        [...before, option].map(one => this.fill(one.do)),
      ),
    );
  }

  /** Whoever the player brings along may stay, with a face and a record of their own. */
  private welcome() {
    const newcomer = this.can('create_character') ? newcomerIn(this.reading.text) : undefined;
    const isKnown = newcomer && this.telling.roles.some(({ name }) => name.includes(newcomer.name));
    if (!newcomer || isKnown || this.memory.told(newcomer.name)) return;
    const { name, description } = newcomer;
    const image = faceFor(name);
    this.call(createCharacter(this.id(), name, description, image));
    const person = { _id: idOf('character', `${this.turn.chatId}/${name}`), name, description, cover: { url: image } };
    this.steps.push({ fields: { newStoryCharacters: [person] } });
    this.say(`${name} is here now, and looks at everything as if it might be asked about later.`);
  }

  /** The last question is open. People may talk about it and try other things for a while; then that is their answer. */
  private decide(pending: Scene) {
    const { mode } = this.turn;
    const waited = this.memory.since(pending.text);
    if (mode === 'skip' || mode === 'cut') this.say(this.memory.fresh(this.telling.words[mode], this.chance));
    else this.takeUp();
    const isTalking = mode !== 'normal' || ['question', 'odd'].includes(this.reading.stance);
    if (waited >= (isTalking ? 5 : 2)) this.conclude();
    else if (waited % 2) {
      this.say(this.memory.fresh(this.telling.words.lastly, this.chance));
      this.offer(pending.ask!);
    } else this.linger();
  }

  /** Comes to the ending that fits, by the way that leads there. */
  private conclude() {
    const { endings, acts } = this.telling.tale;
    const ending = this.plot.ending();
    const way = acts
      .flat()
      .flatMap(({ ask }) => ask ?? [])
      .find(option => option.ending !== undefined && endings[option.ending] === ending);
    if (way && ending && !this.memory.told(way.so)) this.say(way.so);
    this.end(ending);
  }

  private goOn() {
    const { mode } = this.turn;
    const { words, tale } = this.telling;
    if (mode === 'skip') this.say(this.memory.fresh(words.skip, this.chance));
    else if (mode === 'cut') this.say(this.memory.fresh(words.cut, this.chance));
    else if (mode === 'improvise') this.improvise();
    else if (mode === 'continue' || mode === 'steer') this.say(this.memory.fresh(tale.air, this.chance));
    const answered = mode === 'normal' || mode === 'retry' ? this.takeUp() : false;
    // A good answer is a scene of its own, once; two in a row would let the story stand still.
    if (answered && this.plot.hasMoved()) this.linger();
    else this.advance();
  }

  /** People react to what the player said or did. True when somebody answered what was asked. */
  private takeUp(): boolean {
    const { reading } = this;
    const { words } = this.telling;
    this.welcome();
    const act = reading.deed !== undefined;
    this.think(words.thinks.heard[act ? 'act' : (reading.stance as Stance)]);
    if (act) this.deed(reading.deed!);
    const isTalk = !act || reading.spoken !== undefined || reading.stance === 'question';
    const isAboutThem = reading.topic !== undefined && personal.has(reading.topic);
    let answer: string | undefined;
    if (reading.stance !== 'odd') {
      if (isAboutThem) answer = this.common();
      if (isTalk) answer ??= this.answer() ?? (isAboutThem ? undefined : this.common());
    }
    if (answer) {
      this.say(answer);
      return true;
    }
    const stance: Stance = reading.stance === 'act' ? 'wait' : reading.stance;
    const own = reading.stance === 'act' ? undefined : this.memory.fresh(this.who.says?.[stance], this.chance);
    const isLong = stance === 'speech' && reading.text.length > 80;
    if (isLong) this.say(this.memory.fresh(words.heardOut, this.chance) ?? own);
    else if (own) this.say(own);
    else if (act && this.chance.likely(0.6)) this.say(this.memory.fresh(this.who.does, this.chance));
    else if (!act || !reading.clause)
      this.say(this.memory.fresh(words.reply[stance], this.chance) ?? this.memory.fresh(this.who.does, this.chance));
    this.remind();
    return false;
  }

  private deed(deed: Deed) {
    const { words, tale } = this.telling;
    const { clause, thing } = this.reading;
    const dares = deed === 'fight' || (clause && daring.test(clause));
    const after = this.after(deed);
    if (dares && this.can('roll_dice')) {
      const goal = clause ? clause[0]!.toUpperCase() + clause.slice(1) : 'Dare it';
      const [win, lose] = [words.win, words.lose].map(pool => this.memory.fresh(pool, this.chance) ?? pool[0]!);
      this.roll({
        for: goal,
        dc: 12,
        win: clause ? `You ${clause}. ${win}` : win!,
        lose: clause ? `You try to ${clause}. ${lose}` : lose!,
      });
    } else if (clause && words.after.do.length) this.say(`You ${clause}${after}.`);
    else this.say(this.memory.fresh(words.alone[deed], this.chance) ?? this.memory.fresh(words.alone.do, this.chance));
    if (deed === 'look') this.say(this.memory.fresh(tale.finds, this.chance));
    else if (thing && this.chance.likely(0.35))
      this.say(this.memory.fresh(words.withThing, this.chance)?.replaceAll('{thing}', thing));
  }

  /** How the player's own sentence goes on; one that has a second half already has said enough. */
  private after(deed: Deed): string {
    const { after } = this.telling.words;
    const isLong = /\b(?:when|while|before|until|because|so that|as)\b/.test(this.reading.clause ?? '');
    const fitting = (pool: string[]) => pool.filter(text => !isLong || text.startsWith('.'));
    return (
      this.memory.fresh(fitting(after[deed]), this.chance) ?? this.memory.fresh(fitting(after.do), this.chance) ?? ''
    );
  }

  /** What somebody here knows about the words in the message: the one spoken to first, then whoever knows best. */
  private answer(): string | undefined {
    const { roles } = this.telling;
    // "Do you love her?" is meant for one person; a question about somebody may be answered by anyone.
    const asked = /\byou\b/i.test(this.reading.text) ? [] : roles.filter(role => role !== this.who);
    const found = [this.who, ...asked].flatMap((role, place) =>
      Object.entries(role.knows).map(([keys, text]) => ({
        role,
        text,
        worth: callsFor(keys, this.reading.words, this.reading.text) * 2 - (place ? 1 : 0),
      })),
    );
    const best = found
      .filter(({ text, worth }) => worth > 0 && !this.memory.told(text))
      .sort((a, b) => b.worth - a.worth)[0];
    if (best) this.who = best.role;
    return best?.text;
  }

  /** What every player asks sooner or later is asked of everybody, and everybody has their own answer. */
  private common(): string | undefined {
    const { topic } = this.reading;
    if (!topic) return undefined;
    const isNew = (role: Role) => !role.asked?.[topic] || !this.memory.told(role.asked[topic]);
    // Whoever has said their name leaves the next "Who are you?" to the others.
    if (topic === 'who') {
      const next = this.present().find(role => isNew(role) && !this.memory.told(`“${role.name}`));
      if (!next) return undefined;
      this.who = next;
    }
    const own = this.who.asked?.[topic];
    if (own && isNew(this.who)) return own;
    return this.memory.fresh(this.telling.words.asked[topic], this.chance);
  }

  private remind() {
    if (this.memory.count < 5 || !this.chance.likely(0.3)) return;
    const vow = this.memory.promise();
    if (vow) this.say(this.memory.fresh(this.telling.words.promise, this.chance)?.replaceAll('{vow}', vow));
  }

  /** The player left notes; the storyteller plays them out. */
  private improvise() {
    const { clause, deed = 'do' } = this.reading;
    const { words } = this.telling;
    if (clause) this.say(`You ${clause}${this.after(deed)}.`);
    this.say(this.memory.fresh(words.improvise, this.chance));
    this.say(this.answer() ?? this.memory.fresh(this.who.says?.speech, this.chance));
  }

  /** The moment goes on: somebody does something, or the place does; seldom both. */
  private linger() {
    const { responseLength } = this.turn.settings;
    const before = this.paragraphs.length;
    const kinds = responseLength === 'long' ? 3 : 1 + Number(this.chance.likely(0.2));
    const others = this.present().filter(role => role !== this.who);
    const someone = others.length && this.chance.likely(0.5) ? this.chance.pick(others) : this.who;
    const pools = [someone.does, this.telling.tale.air, this.who.does];
    if (this.chance.likely(0.4)) pools.reverse();
    for (const pool of pools)
      if (this.paragraphs.length < before + kinds) this.say(this.memory.fresh(pool, this.chance));
    if (!this.paragraphs.length) this.say(this.unasked());
  }

  /** Whoever the last reply speaks of, and whoever is spoken to. */
  private present(): Role[] {
    return this.telling.roles.filter(role => role === this.who || this.memory.isNear(calledName(role)));
  }

  /** People who have not been asked for a while tell what they know by themselves. */
  private unasked(): string | undefined {
    const { roles, words } = this.telling;
    const all = roles.flatMap(({ knows, asked = {}, does }) => [
      ...Object.values(knows),
      ...Object.values(asked),
      ...does,
    ]);
    return (
      all.find(text => !this.memory.told(text)) ?? this.memory.fresh(words.reply.wait, this.chance) ?? words.lastly[0]
    );
  }

  /** The next scene of the tale. */
  private advance() {
    const { tale, words } = this.telling;
    const scene = this.plot.next();
    if (!scene) {
      this.conclude();
      return;
    }
    const long = this.turn.settings.responseLength === 'long';
    if (long) this.say(this.memory.fresh(this.who.does, this.chance));
    if (this.paragraphs.length && (long || this.chance.likely(0.16)))
      this.say(this.memory.fresh(long ? tale.air : words.onward, this.chance));
    this.think(words.thinks.next);
    this.say(scene.text);
    if (scene.reads) this.codex(scene.reads);
    if (scene.change) this.change(scene.change);
    if (scene.roll) this.roll(scene.roll);
    if (scene.ask) this.offer(scene.ask);
    else if (this.can('illustrate_scene') && this.memory.count % 4 === 3) this.illustrate(scene.text);
  }

  private end(ending: Ending | undefined) {
    if (!ending || this.memory.told(ending.text)) return this.linger();
    this.think(this.telling.words.thinks.end);
    this.say(ending.text);
    if (this.can('end_story')) this.call(endStory(this.id(), { ...ending, epilogue: this.told(ending.epilogue) }));
    else this.say(`*${ending.epilogue.replaceAll('*', '')}*`);
  }

  private offer(options: Option[]) {
    this.think(this.telling.words.thinks.choice);
    this.say(options.map((option, i) => `${i + 1}. ${option.do}`).join('\n'));
  }

  private roll(roll: Roll) {
    const { _id, name } = this.turn.player;
    if (!this.can('roll_dice')) {
      this.say(this.chance.likely(0.55) ? roll.win : roll.lose);
      return;
    }
    this.think(this.telling.words.thinks.dice);
    const { success, call } = rollDice(this.id(), roll, name, this.states[_id] ?? this.ownSheet(), this.chance);
    this.call(call);
    this.say(success ? roll.win : roll.lose);
    const change = success ? roll.winChange : roll.loseChange;
    if (change) this.change(change);
  }

  private ownSheet() {
    const stats = this.turn.storyline.statSchema ?? [];
    return { stats: stats.map(({ name, type, defaultValue }) => ({ name, type, base: Number(defaultValue) || 10 })) };
  }

  private change(change: SheetChange) {
    if (!this.can('update_character_stats')) return;
    const result = changeSheet(this.id(), change, this.turn.player, this.states, this.turn.storyline.statSchema ?? []);
    if (!result) return;
    this.states = result.states;
    this.call(result.call);
    this.steps.push({ fields: { characterState: result.states } });
  }

  private codex(slug: string) {
    const entry = this.turn.storyline.codex?.find(entry => entry.slug === slug);
    const asset = entry?.assets?.find(({ type }) => type === 'text');
    if (!entry || asset?.type !== 'text' || !this.can('read_codex')) return;
    const { title, readOut, spoiler, hidden } = entry;
    this.call(readCodex(this.id(), { slug, title, content: this.fill(asset.content), readOut, spoiler, hidden }));
  }

  private illustrate(scene: string) {
    const seen = this.telling.roles.filter(role => scene.includes(calledName(role))).map(({ name }) => name);
    this.call(illustrate(this.id(), this.fill(scene).split('\n')[0]!.replace(/[*“”]/g, ''), seen));
  }

  /** Plain words between the player and the storyteller, beside the story. */
  private outside(): Step[] {
    const { outside } = this.telling.words;
    const { text } = this.reading;
    const pending = this.plot.pending();
    const role = this.telling.roles.find(({ name }) =>
      name.split(' ').some(part => part.length > 2 && this.reading.words.has(part.toLowerCase())),
    );
    if (/\b(short|shorter|brief|less text|corto|kurz)/i.test(text)) this.say(outside.shorter);
    else if (/\b(longer|more detail|describe more)/i.test(text)) this.say(outside.longer);
    else if (role && /\b(who|what|wer|quién|quien)\b/i.test(text))
      this.say(`${outside.who} ${role.name}. ${role.summary}`);
    else if (/\?|help|what can|how do/i.test(text))
      this.say(
        pending
          ? `${outside.options}\n\n${pending.ask!.map((option, i) => `${i + 1}. ${option.do}`).join('\n')}`
          : outside.nothing,
      );
    else this.say(outside.noted);
    return [
      {
        say: `*(${this.paragraphs.join('\n\n').replace(/\n\n(?=1\. )/, ')*\n\n')}${pending && this.paragraphs[0]!.includes('\n1. ') ? '' : ')*'}`,
      },
    ];
  }

  private finished(): Step[] {
    const { storyline, settings, tracks } = this.turn;
    const text = this.paragraphs.join('\n');
    const speaker = [...this.telling.roles].sort((a, b) => mentions(text, b) - mentions(text, a))[0]!;
    const fields: Partial<MessageChoice> = {};
    const mediaSnapshots = settings.disableMediaPicker
      ? []
      : pictures(storyline, speaker.name, text, this.memory.count);
    if (mediaSnapshots.length) fields.mediaSnapshots = mediaSnapshots;
    const musicSnapshot = settings.disableStoryMusic ? undefined : soundtrack(tracks, this.memory.count);
    if (musicSnapshot) fields.musicSnapshot = musicSnapshot;
    return [
      ...(this.thoughts.length ? [{ think: this.thoughts.join(' ') }] : []),
      ...(Object.keys(fields).length ? [{ fields }] : []),
      ...this.steps,
    ];
  }

  private think(pool: string[] | undefined) {
    const thought = pool && this.chance.pick(pool);
    if (thought && !this.thoughts.includes(this.fill(thought))) this.thoughts.push(this.fill(thought));
  }

  private say(text: string | undefined) {
    if (!text) return;
    const filled = this.told(text);
    this.steps.push({ say: this.paragraphs.length ? `\n\n${filled}` : filled });
    this.paragraphs.push(filled);
  }

  private call(call: ToolCall) {
    this.steps.push({ call });
  }

  private can = (name: string) => this.turn.functions.includes(name);

  private id = () => `call-${this.turn.messages.length}-${this.turn.attempt}-${++this.calls}`;

  /** The text as the story tells it: with its names, and in the person that the chat is told in. */
  private told(text: string): string {
    const { storyline, settings, player, mode } = this.turn;
    const filled = this.fill(text).replace(/^\p{Ll}/u, letter => letter.toUpperCase());
    const isEnglish = (storyline.languageCode ?? 'en').startsWith('en');
    return isEnglish && mode !== 'ooc' ? inPerson(filled, settings.perspective, player.name) : filled;
  }

  private fill(text: string): string {
    const lead = this.telling?.roles[0]?.name ?? '';
    return text
      .replaceAll('{{user}}', this.turn.player.name)
      .replaceAll('{{char}}', lead)
      .replaceAll('{name}', this.who?.name ?? lead)
      .replaceAll('{who}', this.who ? calledName(this.who) : lead);
  }
}

const mentions = (text: string, role: Role) => text.split(calledName(role)).length - 1;
