import type { MediaSnapshot } from '@/types/message';
import type {
  CharacterSheetChange,
  DiceCheck,
  SampleCharacter,
  SampleStoryEnding,
  StoryOption,
  StoryScene,
} from '../../world/story';
import { splitSentencesKeepingMarkup } from '../language/sentences';
import { answerMessageParts, isMessageAdvancingStory } from './answering';
import { adviceRequestPattern } from './answering/questionAnswers';
import type { ChosenOption, InterpretedMessagePart } from './chosenOption';
import {
  getOpeningBackgroundName,
  measureTextLengthBeforePictures,
  selectMusicTrack,
  selectReplyPictures,
} from './media';
import { narrationNameOf } from './names';
import { narrationStyleOfModel } from './narrationStyle';
import { narrateOutcomeOfStoryOption } from './optionOutcome';
import {
  answerOutOfStoryMessage,
  answerRequestToStoryteller,
  createOutOfStoryNote,
  findRequestedReplyLength,
  isAskingIfStorytellerIsMachine,
} from './outOfStory';
import { createPlotProgress, type PlotProgress } from './plotProgress';
import { findSceneLinesForAction } from './prewrittenLines';
import { countMatchingKeywords } from './reading';
import { ReplyInProgress, type ReplyPart, type StoryContext } from './replyInProgress';
import { findSpeakerOfLine } from './speakers';
import { isMessageNarratedInScene } from './storyAnswers';
import { isSuicidalMessage, suicideHelpMessages } from './suicideHelp';
import { findThingsUsedByPlayer } from './thingsUsedByPlayer';
import {
  changeCharacterSheet,
  createCodexReadingToolCall,
  createDecisionJournalToolCall,
  createDiceRuleToolCall,
  createIllustrationToolCall,
  createStoryEndingToolCall,
  rollDice,
} from './tools';
import type { Turn } from './turn';
import { hasPhrasesInLanguage } from './words';
import { unsupportedLanguageMessage } from './words/unsupportedLanguage';
import { type DiceRules, narrateRollResult, rollByDiceRules } from './written/diceRules';
import { isStoryEndingActionDone } from './written/optionPhrases';

export type { ReplyPart, StoryContext } from './replyInProgress';

/** A reply that stays in its scene gets an additional small event if it has fewer characters than this. */
const SHORT_REPLY = 260;

/** A reply that answers the player gets an additional small event only if it has fewer characters than this. */
const BRIEF_ANSWER = 80;

/** Takes at least two matching words. */
const MIN_RELIABLE_SCORE = 2.6;

const MIN_MATCHING_SHARE = 0.7;

/** After this many turns a scene's secret is told, even if the player keeps asking other questions. */
const LONGEST_KEPT = 4;

export function composeReply(turn: Turn, storyContext: StoryContext): ReplyPart[] {
  return new Composer(turn, storyContext).reply();
}

class Composer {
  private readonly draftReply: ReplyInProgress;
  private readonly plot: PlotProgress;
  private readonly length: ReturnType<typeof findRequestedReplyLength>;
  private readonly answer: NonNullable<StoryContext['answerUserStoryMessage']>;

  constructor(
    private readonly turn: Turn,
    private readonly storyContext: StoryContext,
  ) {
    this.draftReply = new ReplyInProgress(turn, storyContext);
    this.length = findRequestedReplyLength(turn);
    this.answer = storyContext.answerUserStoryMessage ?? answerMessageParts;
    this.plot = createPlotProgress(turn, storyContext.storyContent, this.draftReply);
  }

  reply(): ReplyPart[] {
    const { mode } = this.turn;
    const { draftReply } = this;
    if (isSuicidalMessage(draftReply.parsedPart.text))
      return createOutOfStoryNote(
        draftReply.pickUnusedLine(suicideHelpMessages(draftReply.language)) ??
          suicideHelpMessages(draftReply.language)[0]!,
      );
    if (mode === 'ooc') return answerOutOfStoryMessage(draftReply, this.plot);
    if (isAskingIfStorytellerIsMachine(draftReply)) return createOutOfStoryNote(draftReply.words.outside.teller);
    const request = mode === 'normal' && answerRequestToStoryteller(draftReply);
    if (request) return createOutOfStoryNote(request);
    this.notice();
    // A player who rolled dice and continues gets the result first.
    if ((mode === 'normal' || mode === 'continue') && this.tellThrow() && mode === 'continue') return this.finished();
    const chosen = mode === 'skip' || mode === 'cut' ? undefined : this.plot.choice();
    const choice = chosen && this.isMeant(chosen) ? chosen : undefined;
    if (mode === 'end') this.conclude();
    else if (choice) {
      // The other parts of the message are answered in order: those before the choice first, the rest after it.
      const [before, after] = mode === 'normal' ? this.besides(choice) : [[], []];
      const hasRollSucceeded = before.length ? this.answer(draftReply, before, roll => this.roll(roll)) : undefined;
      // After a failed roll the choice that depended on it isn't taken.
      if (hasRollSucceeded !== false || !choice.isUnnamed) this.follow(choice.option, after);
    } else if (mode === 'normal' || mode === 'retry') this.listen();
    else this.goOn();
    return this.finished();
  }

  /** A message that the story can answer otherwise must not trigger an ending. */
  private isMeant(choice: ChosenOption) {
    const { option, by, share, isNamed } = choice;
    if (
      this.storyContext.answerUserStoryMessage &&
      option.ending !== undefined &&
      this.draftReply.language === 'en' &&
      !isStoryEndingActionDone(choice)
    )
      return false;
    if (!isNamed && by.some(one => this.isForAnother(one, option))) return false;
    if (!isNamed && !this.storyContext.answerUserStoryMessage && by.every(one => isMereQuestion(one, option)))
      return false;
    const isForeseen = ({ part }: InterpretedMessagePart) => {
      const found = findSceneLinesForAction(this.draftReply, part);
      return (
        found !== undefined &&
        found.score >= MIN_RELIABLE_SCORE &&
        (found.share >= Math.min(share, MIN_MATCHING_SHARE) || part.text.split(' ').length < 5)
      );
    };
    return isNamed || option.ending === undefined || !by.every(isForeseen);
  }

  /** Whether the player asks a character whom the choice isn't about: "Perpetua, what do you love about him?" */
  private isForAnother(one: InterpretedMessagePart, { so }: StoryOption): boolean {
    const isOfYou = /\byou(?:r|rs)?\b/.test(one.part.text);
    if (!one.part.isQuestion || (!one.part.to && !isOfYou)) return false;
    const { draftReply } = this;
    draftReply.selectPart(one);
    const askedCharacter = draftReply.addressedCharacter ?? (isOfYou ? draftReply.respondingCharacter : undefined);
    const speaker = so.startsWith('“') ? findSpeakerOfLine(draftReply, so) : undefined;
    return Boolean(askedCharacter && speaker && speaker !== askedCharacter);
  }

  /** Begins the reply with the changes that the player has made to character descriptions. */
  private notice() {
    const { draftReply, turn, storyContext } = this;
    const isNew = (line: string) => !draftReply.memory.mentioned(sanitizePlayerText(line));
    const isPlayer = (id: string) => id === turn.player._id;
    const isHere = ({ _id, name }: { _id: string; name: string }) =>
      isPlayer(_id) ||
      draftReply.presentCharacters.some(role => role.name === name) ||
      !storyContext.roles.some(role => role.name === name);
    const changed = (turn.changes ?? []).filter(one => isHere(one) && one.lines.some(isNew));
    const found = changed.find(({ name }) => name === draftReply.respondingCharacter.name) ?? changed[0];
    if (!found) return;
    const news = found.lines.filter(isNew).slice(-3).map(sanitizePlayerText).join(' ');
    const role = storyContext.roles.find(({ name }) => name === found.name);
    const phrases = storyContext.words.changed[isPlayer(found._id) ? 'you' : 'them'];
    const phrase = draftReply.pickUnusedLineOrFirst(phrases);
    draftReply.say(
      phrase.replaceAll('{person}', () => narrationNameOf(role ?? found)).replaceAll('{news}', () => news),
    );
  }

  /**
   * Returns the other parts of the message, before and after the part that made the choice. Nothing follows an ending.
   */
  private besides({ by, option, isUnnamed }: ChosenOption): [InterpretedMessagePart[], InterpretedMessagePart[]] {
    const { messageParts } = this.draftReply;
    const place = messageParts.findIndex(one => by.includes(one));
    const isLast = option.ending !== undefined || option.isWhole || isUnnamed;
    const rest = messageParts.filter(one => !by.includes(one));
    const isBefore = (one: InterpretedMessagePart) => isLast || messageParts.indexOf(one) < place;
    return [rest.filter(isBefore), rest.filter(one => !isBefore(one))];
  }

  /** Takes the choice, then answers the parts of the message after it. */
  private follow(option: StoryOption, after: readonly InterpretedMessagePart[] = []) {
    const { draftReply } = this;
    draftReply.think(this.storyContext.words.thinks.aboutMessage.act);
    this.take(option);
    if (after.length) this.answer(draftReply, after, roll => this.roll(roll));
    if (option.ending !== undefined) this.end(this.storyContext.storyContent.endings[option.ending]!);
    else if (!option.isWhole && !hasFinalQuestion(option.so)) this.advance();
  }

  private take(option: StoryOption) {
    this.draftReply.lastPrewrittenLine = narrateOutcomeOfStoryOption(this.draftReply, option);
    this.draftReply.say(this.draftReply.lastPrewrittenLine);
    this.note(option);
    if (option.change) this.change(option.change);
    if (option.roll) this.roll(option.roll);
  }

  private note(option: StoryOption) {
    const { draftReply } = this;
    if (!draftReply.can('update_codex')) return;
    const before = this.plot.decisions().filter(other => other !== option);
    draftReply.call(
      createDecisionJournalToolCall(
        draftReply.id(),
        [...before, option].map(one => draftReply.fill(one.do)),
      ),
    );
  }

  /** Answers the message, then continues the story if the message leads there or the scene has lasted long enough. */
  private listen() {
    const { draftReply, plot } = this;
    const { wholeMessage } = draftReply;
    if (/^(?:ok(?:ay)?,? )?(?:go on|next|continue|carry on|keep going)(?: please)?\W*$/.test(wholeMessage.text))
      return this.goOn();
    const pending = plot.findPendingScene();
    const next = plot.findNextScene();
    const isNumber = /^\d+\W*$/.test(wholeMessage.text);
    const isYes = /^(?:yes|yeah|yep|ok|okay|sure|fine|do it|ok do that|do that)\b[^,]{0,12}$/.test(wholeMessage.text);
    const options = pending ? plot.getOpenOptions(pending) : [];
    // "Ok" selects a choice only directly after the choice was offered.
    if (pending && (isNumber || (isYes && draftReply.memory.endsWithChoices))) {
      if (isYes && options.length === 1) return this.follow(options[0]!);
      draftReply.say('“Which?” says {who}.');
      return this.offer(pending);
    }
    if (!pending && next && isNumber) return this.advance();
    const isLast = pending ? plot.getOpenOptions(pending).some(({ ending }) => ending !== undefined) : false;
    // While a choice is open, other words of the message can't lead to the next scene.
    const hits = pending ? 0 : (next?.hits ?? 0);
    // One matching word isn't enough to change the scene, unless it is all that the player does: "I wave back".
    const isAll =
      draftReply.messageParts.length === 1 &&
      wholeMessage.actionKind !== undefined &&
      !(wholeMessage.clause?.object ?? wholeMessage.clause?.to ?? wholeMessage.clause?.place) &&
      countMatchingKeywords(next?.scene.on ?? '', new Set([wholeMessage.verb ?? ''])) > 0;
    const isMeant = () =>
      hits > (isAll || (this.storyContext.answerUserStoryMessage && !draftReply.isAnswered) ? 0 : 1);
    const isNear = isMeant() || plot.isDue(hits);
    draftReply.isAnsweredNext =
      hits > 0 &&
      isNear &&
      (isMessageNarratedInScene(next!.scene, wholeMessage) ||
        draftReply.messageParts.some(
          ({ part, parsedPart }) => part.isQuestion && isMessageNarratedInScene(next!.scene, parsedPart),
        ));
    draftReply.leadsToNextScene = draftReply.isAnsweredNext && !wholeMessage.isQuestion;
    const isMereTalk = !pending && hits === 0 && next?.scene.isHidden === true && !wholeMessage.actionKind;
    if (isNear && !isLast && !isMereTalk) draftReply.followingText = next?.scene.text;
    draftReply.upcomingScene = hits > 0 && isNear ? next?.scene : undefined;
    // If the player already does what the next scene offers as a choice, the choice is taken there.
    const chosenOption = pending ? undefined : next?.chosenOption;
    const early =
      chosenOption && chosenOption.option.ending === undefined && chosenOption.by.every(({ part }) => !part.isQuestion)
        ? chosenOption
        : undefined;
    const rest = early ? draftReply.messageParts.filter(one => !early.by.includes(one)) : draftReply.messageParts;
    const hasRollSucceeded = rest.length ? this.answer(draftReply, rest, roll => this.roll(roll)) : undefined;
    if (early) return this.advance(undefined, early.option);
    const isLost = wholeMessage.talk === 'confused' || draftReply.wantsOptions;
    // "What do we do now?" shows that the player is ready for the next scene.
    const isReady =
      draftReply.wantsOptions && !pending && next !== undefined && !this.storyContext.answerUserStoryMessage;
    const isLed = isMeant() || isReady || isMessageAdvancingStory(draftReply, Boolean(pending));
    // A scene with a secret doesn't tell it in the same reply as an answer, and a character who has just asked the
    // player something waits for the answer.
    const isWaiting =
      (draftReply.paragraphs.some(hasFinalQuestion) && !draftReply.isAnsweredNext) ||
      (!pending && next?.scene.isKept === true && draftReply.isAnswered);
    const isHeld = isMereTalk || (isWaiting && plot.countRepliesWithoutProgress() < LONGEST_KEPT);
    const isDue = plot.isDue(hits) && Boolean(next || pending) && !isHeld;
    if (isLast) {
      // In a user's story "I don’t care" is not enough to end it.
      const isEnough =
        !this.storyContext.answerUserStoryMessage || /\b(?:bored|boring|end|finish|over)\b/.test(wholeMessage.text);
      if (wholeMessage.talk === 'bored' && isEnough) return this.conclude();
      // The final choice has no time limit, but the player is reminded of it now and then.
      if (isDue && !draftReply.paragraphs.length) this.linger();
      if (isDue || isLost || adviceRequestPattern.test(wholeMessage.text)) return this.offer(pending!);
      return this.linger();
    }
    if ((isLed && !isHeld) || isDue) {
      // A scene that begins by itself first ends what was going on.
      const isSudden = !isLed && !this.storyContext.answerUserStoryMessage && draftReply.paragraphs.length > 0;
      return this.advance(
        pending?.otherwise ?? (isSudden ? draftReply.pickUnusedLine(draftReply.words.skip) : undefined),
      );
    }
    if (pending && (isLost || hasRollSucceeded === false)) this.offer(pending);
    else this.linger();
  }

  /** Continues without a message from the player, or with an instruction from outside the story. */
  private goOn() {
    const { draftReply } = this;
    const { mode } = this.turn;
    const { words, storyContent } = this.storyContext;
    if (mode === 'skip' || mode === 'cut') draftReply.say(draftReply.pickUnusedLine(words[mode]));
    else if (mode === 'improvise') {
      this.answer(draftReply, draftReply.messageParts, roll => this.roll(roll));
      draftReply.say(draftReply.pickUnusedLine(words.improvise));
    } else draftReply.say(draftReply.pickUnusedLine(storyContent.air));
    const pending = this.plot.findPendingScene();
    if (!pending || this.plot.getOpenOptions(pending).every(({ ending }) => ending === undefined))
      this.advance(pending?.otherwise);
    else this.offer(pending);
  }

  private conclude() {
    this.end(this.plot.ending());
  }

  /** Stays in the scene and adds a small event. */
  private linger() {
    const { draftReply } = this;
    const { storyContent } = this.storyContext;
    const isLong = this.length === 'long';
    if (draftReply.foreignLanguage && draftReply.paragraphs.length) return;
    // A user's story gets no generic small events after an answer.
    if (this.storyContext.answerUserStoryMessage && draftReply.paragraphs.length) return;
    const max = this.length === 'short' ? 0 : draftReply.isAnswered ? BRIEF_ANSWER : SHORT_REPLY;
    if (!isLong && draftReply.paragraphs.join('').length > max && !this.plot.isWaitingForMessage()) return;
    const others = draftReply.getActiveCharacters().filter(role => role !== draftReply.respondingCharacter);
    const someone =
      others.length && draftReply.random.likely(0.5) ? draftReply.random.pick(others) : draftReply.respondingCharacter;
    const pools = [storyContent.stock?.closing, someone.does, storyContent.air, draftReply.respondingCharacter.does];
    const { eye } = narrationStyleOfModel(this.turn) ?? {};
    const first = eye ? { people: 1, place: 2 }[eye] : draftReply.random.below(3);
    let left = isLong ? 2 : 1;
    // Leaves out phrases about things that the player has moved or broken, because they could be wrong.
    const handled = [...findThingsUsedByPlayer(draftReply).keys()];
    const isTrue = (phrase: string) => !handled.some(noun => phrase.toLowerCase().includes(` ${noun}`));
    for (const pool of [...pools.slice(first), ...pools.slice(0, first)]) {
      const phrase = left ? draftReply.pickUnusedLine(pool?.filter(isTrue)) : undefined;
      if (!phrase) continue;
      draftReply.say(phrase);
      left--;
    }
    if (left && !draftReply.paragraphs.length) draftReply.say(this.unasked());
  }

  /** Returns something that a character knows and has not told yet. */
  private unasked(): string | undefined {
    const all = this.storyContext.roles.flatMap(({ knows, asked = {}, does }) =>
      [knows, asked].flatMap(answers => Object.values(answers)).concat(does),
    );
    return all.find(text => !this.draftReply.memory.hasTold(text));
  }

  /** Tells the next scene. `before` is the outcome of the previous one; `option` is a choice taken in it at once. */
  private advance(before?: string, option?: StoryOption) {
    const { draftReply } = this;
    const next = this.plot.findNextScene();
    if (!next) {
      if (this.storyContext.isOpen || this.plot.isWaitingForMessage()) this.linger();
      else this.conclude();
      return;
    }
    const { scene } = next;
    draftReply.say(before);
    if (this.length === 'long') draftReply.say(draftReply.pickUnusedLine(draftReply.respondingCharacter.does));
    draftReply.think(this.storyContext.words.thinks.next);
    draftReply.say(scene.text);
    if (scene.reads) this.codex(scene.reads);
    if (scene.change) this.change(scene.change);
    if (scene.roll) this.roll(scene.roll);
    if (option) this.take(option);
    else if (scene.ask) this.offer(scene);
    else if (draftReply.can('illustrate_scene') && draftReply.memory.count % 4 === 3) this.illustrate(scene.text);
  }

  private end(ending: SampleStoryEnding | undefined) {
    const { draftReply } = this;
    if (!ending || draftReply.memory.hasTold(ending.text)) {
      this.linger();
      return;
    }
    draftReply.think(this.storyContext.words.thinks.end);
    draftReply.say(ending.text);
    if (draftReply.can('end_story'))
      draftReply.call(
        createStoryEndingToolCall(draftReply.id(), { ...ending, epilogue: draftReply.toNarration(ending.epilogue) }),
      );
    else if (ending.epilogue !== ending.text) draftReply.say(`*${ending.epilogue.replaceAll('*', '')}*`);
  }

  private offer(scene: StoryScene) {
    const { draftReply } = this;
    const options = this.plot.getOpenOptions(scene);
    if (!options.length) return;
    draftReply.think(this.storyContext.words.thinks.choice);
    draftReply.say(options.map((option, i) => `${i + 1}. ${option.do}`).join('\n'));
  }

  /** Returns true if the roll succeeds. */
  private roll(roll: DiceCheck): boolean {
    const { draftReply } = this;
    const { _id, name } = this.turn.player;
    // The author's dice rules apply even if the function that shows the dice is disabled.
    if (this.storyContext.dice) return this.throwBy(this.storyContext.dice, roll);
    if (!draftReply.can('roll_dice')) {
      const isWon = draftReply.random.likely(0.55);
      draftReply.say(isWon ? roll.win : roll.lose);
      return isWon;
    }
    draftReply.think(this.storyContext.words.thinks.dice);
    const { success, call } = rollDice(
      draftReply.id(),
      roll,
      name,
      draftReply.states[_id] ?? this.ownSheet(),
      draftReply.random,
    );
    draftReply.call(call);
    draftReply.say(success ? roll.win : roll.lose);
    const change = success ? roll.winChange : roll.loseChange;
    if (change) this.change(change);
    return success;
  }

  /** Returns whether the roll succeeded under the author's dice rules. */
  private throwBy(rules: DiceRules, roll: DiceCheck): boolean {
    const { draftReply } = this;
    const { _id, name } = this.turn.player;
    const { success, entry, mishap, narration, result } = rollByDiceRules(rules, {
      actionText: `${roll.for} ${draftReply.part?.text ?? ''}`,
      sheet: draftReply.states[_id],
      schema: this.turn.storyline.statSchema ?? [],
      random: draftReply.random,
    });
    if (draftReply.can('roll_dice'))
      draftReply.call(createDiceRuleToolCall(draftReply.id(), { ...entry, character: name, reason: roll.for }));
    const [tried = ''] = splitSentencesKeepingMarkup(roll.lose);
    const outcome = mishap?.narration ?? result ?? (success ? 'It works.' : 'It does not work.');
    draftReply.say([tried, narration, outcome].join(' '));
    if (mishap?.stats) this.change({ why: mishap.narration, stats: mishap.stats });
    return success;
  }

  /** Narrates the result of the player's own roll since the last reply; false if there was none. */
  private tellThrow(): boolean {
    const { draftReply, turn } = this;
    const replied = turn.messages.findLastIndex(({ role }) => role === 'assistant');
    const roll = turn.messages.slice(replied + 1).findLast(({ type }) => type === 'roll')?.choices[0]?.playerRoll
      ?.rolls[0];
    if (!roll || draftReply.language !== 'en') return false;
    const { text, mishap } = narrateRollResult(this.storyContext.dice, roll, {
      sheet: draftReply.states[turn.player._id],
      schema: turn.storyline.statSchema ?? [],
      random: draftReply.random,
    });
    draftReply.say(text);
    if (mishap?.stats) this.change({ why: mishap.narration, stats: mishap.stats });
    return true;
  }

  private ownSheet() {
    const stats = this.turn.storyline.statSchema ?? [];
    return { stats: stats.map(({ name, type, defaultValue }) => ({ name, type, base: Number(defaultValue) || 10 })) };
  }

  private change(change: CharacterSheetChange) {
    const { draftReply } = this;
    if (!draftReply.can('update_character_stats')) return;
    const bounds = this.turn.storyline.statSchema ?? [];
    const result = changeCharacterSheet(draftReply.id(), change, this.turn.player, draftReply.states, bounds);
    if (!result) return;
    draftReply.states = result.states;
    draftReply.call(result.call);
    draftReply.steps.push({ fields: { characterState: result.states } });
  }

  private codex(slug: string) {
    const { draftReply } = this;
    const entry = this.turn.storyline.codex?.find(entry => entry.slug === slug);
    const asset = entry?.assets?.find(({ type }) => type === 'text');
    if (!entry || asset?.type !== 'text' || !draftReply.can('read_codex')) return;
    const { title, readOut, spoiler, hidden } = entry;
    draftReply.call(
      createCodexReadingToolCall(draftReply.id(), {
        slug,
        title,
        content: draftReply.fill(asset.content),
        readOut,
        spoiler,
        hidden,
      }),
    );
  }

  private illustrate(scene: string) {
    const { draftReply } = this;
    const seen = this.storyContext.roles.filter(role => scene.includes(narrationNameOf(role))).map(({ name }) => name);
    draftReply.call(
      createIllustrationToolCall(draftReply.id(), draftReply.fill(scene).split('\n')[0]!.replace(/[*“”]/g, ''), seen),
    );
  }

  /** Returns undefined after the ending. */
  private sceneName(): string | undefined {
    const { draftReply, storyContext, turn } = this;
    const scenes = storyContext.storyContent.acts.flat();
    const scene = scenes.findLast(({ text }) => draftReply.hasWritten(text)) ?? draftReply.scene;
    if (scene) return scene.name ?? 'last';
    return scenes.length
      ? getOpeningBackgroundName(turn.storyline.firstMessages?.findIndex(text => draftReply.memory.hasTold(text)))
      : undefined;
  }

  private finished(): ReplyPart[] {
    const { paragraphs, thoughts, steps, memory, note } = this.draftReply;
    if (note) this.draftReply.say(`*(${note})*`);
    // A reply must never be empty, since the player may have paid for it.
    else if (!paragraphs.length)
      this.draftReply.say(
        hasPhrasesInLanguage(this.draftReply.language)
          ? '…'
          : `*(${unsupportedLanguageMessage(this.draftReply.language)})*`,
      );
    const { settings } = this.turn;
    const text = paragraphs.join('\n');
    const speaker = [...this.storyContext.roles].sort((a, b) => mentions(text, b) - mentions(text, a))[0]!;
    const mediaSnapshots = settings.disableMediaPicker
      ? []
      : selectReplyPictures(this.turn, speaker.name, text, memory.count, this.sceneName());
    const musicSnapshot = settings.disableStoryMusic ? undefined : selectMusicTrack(this.turn, text, memory.count);
    const orderedSteps = moveJournalUpdatesToEnd(steps);
    return [
      ...(thoughts.length ? [{ think: thoughts.join(' ') }] : []),
      ...(musicSnapshot ? [{ fields: { musicSnapshot } }] : []),
      ...(mediaSnapshots.length ? this.withPictures(orderedSteps, mediaSnapshots, speaker) : orderedSteps),
    ];
  }

  private withPictures(
    steps: readonly ReplyPart[],
    mediaSnapshots: MediaSnapshot[],
    about: SampleCharacter,
  ): ReplyPart[] {
    const text = steps.map(step => ('say' in step ? step.say : '')).join('');
    let left = measureTextLengthBeforePictures(this.turn, this.storyContext.roles, about, text);
    return steps.flatMap((step): ReplyPart[] => {
      if (!('say' in step) || left <= 0) return [step];
      const { say } = step;
      const remainingLength = left;
      left -= say.length;
      if (left > 0) return [step];
      return [
        { say: say.slice(0, remainingLength) },
        { fields: { mediaSnapshots } },
        ...(left < 0 ? [{ say: say.slice(remainingLength) }] : []),
      ];
    });
  }
}

const hasFinalQuestion = (text: string) => /\?\*?”(?: says [\p{L} ]{2,24}\.)?$/u.test(text);

function moveJournalUpdatesToEnd(steps: readonly ReplyPart[]): ReplyPart[] {
  const isJournal = (step: ReplyPart) => 'call' in step && step.call.name === 'update_codex';
  const end = steps.findLastIndex(step => 'say' in step) + 1;
  const stepsWithText = steps.slice(0, end);
  return [...stepsWithText.filter(step => !isJournal(step)), ...stepsWithText.filter(isJournal), ...steps.slice(end)];
}

/** "Can you read?" selects no choice, unless the choice is a question or has exactly these words. */
const isMereQuestion = ({ part }: InterpretedMessagePart, { do: way, on = '' }: StoryOption) =>
  part.isQuestion &&
  /^(?:who|whose|what|where|when|why|how(?! about\b)|which|(?:do|does|did|is|are|was|were|has|have|can|could|will|would)(?:n't)? (?:you|he|she|they|it|this|that|the)\b)/.test(
    part.text,
  ) &&
  !/^(?:Ask|Find out|Say|Write|Look|Feel|Count|Smell|See)\b/.test(way) &&
  !on.split('|').some(phrase => / .* /.test(phrase) && part.text.includes(phrase.replaceAll('’', "'")));

const sanitizePlayerText = (line: string) => line.replace(/[*{}]/g, '').slice(0, 240).trim();

const mentions = (text: string, role: SampleCharacter) => text.split(narrationNameOf(role)).length - 1;
