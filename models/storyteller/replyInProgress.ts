import type { MessageChoice, ToolCall } from '@/types/message';
import { table } from '../../kit/table';
import type { CharacterStates } from '../../src/types/snapshots';
import type {
  CommonActionKind,
  DiceCheck,
  SampleCharacter,
  StoryContent,
  StoryReactionsToCommonActions,
  StoryScene,
} from '../../world/story';
import { isFirstName } from '../language/firstNames';
import { genderImpliedByWords, upperFirst } from '../language/pronouns';
import type { InterpretedMessagePart } from './chosenOption';
import {
  adjustNameCapitalAndArticle,
  completeShortNames,
  createCharacterNameSpellingLookup,
  getCharacterNameParts,
  getNamePartsAndAliases,
  guessCharacterGender,
  narrationNameOf,
  replaceNamesGivenByPlayer,
} from './names';
import { narrationStyleOfModel } from './narrationStyle';
import { changeNarrativePerson } from './narrativePerson';
import { findAddressedAndAffectedCharacters, findPresentCharacters, recentMinorCharacters } from './presentCharacters';
import {
  createMessageNameSpellingLookup,
  detectMessageLanguage,
  isAnimal,
  isLivingBeing,
  type MessagePart,
  normalizeMessageText,
  type ParsedMessage,
  parseMessage,
  splitMessage,
  splitNonEnglishMessage,
  toDirectQuestion,
} from './reading';
import { createSeededRandom, type SeededRandom } from './seededRandom';
import { createStoryMemory, type StoryMemory } from './storyMemory';
import { createStoryThingMatcher } from './storyThings';
import { type Turn, textOfMessage } from './turn';
import { getStorytellerPhrases, hasPhrasesInLanguage } from './words';
import type { StorytellerPhrases } from './words/storytellerPhrases';
import type { DiceRules } from './written/diceRules';

export type ReplyPart = { think: string } | { say: string } | { call: ToolCall } | { fields: Partial<MessageChoice> };

export interface StoryContext {
  storyContent: StoryContent;
  roles: SampleCharacter[];
  /** Characters who were added to the story are always present. */
  addedCharacters: SampleCharacter[];
  words: StorytellerPhrases;
  dice?: DiceRules;
  /** The story continues after its last scene. */
  isOpen?: boolean;
  /** Answers the player's message in a user's story, which has no prewritten answers. */
  answerUserStoryMessage?: (
    draftReply: ReplyInProgress,
    messageParts: readonly InterpretedMessagePart[],
    roll: (roll: DiceCheck) => boolean,
  ) => boolean | undefined;
}

const RECENT_TEXT_LENGTH = 900;

export const isSentenceFragment = (text: string) =>
  /^(?:(?:an?|the|some|my|your|his|her) )?\p{L}+(?: \p{L}+)?$/u.test(text) &&
  !/\b(?:i|you|he|she|it|we|they|me|him|them|who|what|where|when|why|how|which|is|are|was|were|do|does|did|can|really|seriously|sure|ok|okay|right|yes|no|please|hello|hi|alone|together|now|here|there|ready|happy|again)\b/.test(
    text,
  );

const subjectPronouns: Record<string, string> = table({ him: 'he', her: 'she', them: 'they' });

const withoutAction = (parsedPart: ParsedMessage): ParsedMessage => ({
  ...parsedPart,
  actionKind: undefined,
  clause: undefined,
  isToSomebody: false,
});

const kindsThatNeedReaction = new Set<CommonActionKind>(
  'given held hurt left needed kind rude refused told bidden asked'.split(' ') as CommonActionKind[],
);

export class ReplyInProgress {
  readonly random: SeededRandom;
  readonly memory: StoryMemory;
  readonly wholeMessage: ParsedMessage;
  readonly messageParts: InterpretedMessagePart[];
  parsedPart: ParsedMessage;
  part?: MessagePart;
  readonly language: string;
  /** Language of the message, if it differs from the story's. */
  readonly foreignLanguage?: string;
  readonly words: StorytellerPhrases;
  readonly steps: ReplyPart[] = [];
  readonly paragraphs: string[] = [];
  readonly thoughts: string[] = [];
  states: CharacterStates;
  /** Whether the message leads to the next scene, which may answer it. */
  leadsToNextScene = false;
  /** Whether the next scene answers the question, so that no character has to say "I don't know". */
  isAnsweredNext = false;
  /** Text of the scene that will follow in this reply, if known. */
  followingText?: string;
  /** The scene that the message leads to. What it narrates must not be told before. */
  upcomingScene?: StoryScene;
  /** The last prewritten line in this reply. It may already narrate the player's next action. */
  lastPrewrittenLine = '';
  /** The message has got a specific answer, not only a generic one. */
  isAnswered = false;
  /** Whether the player has asked for possible actions. */
  wantsOptions = false;
  /** Text outside the story, added at the end. */
  note?: string;
  /** The current scene; undefined during the opening. */
  readonly scene?: StoryScene;
  /** Characters who can hear the player, the main character first. */
  readonly presentCharacters: SampleCharacter[];
  /** Minor characters of the last scenes, who can still be addressed. */
  private readonly nearbyCharacters: SampleCharacter[];
  respondingCharacter: SampleCharacter;
  /** Whether the player's action is done to the listener. */
  isDoneToThem = false;
  /** The character whom the player addresses by name. */
  addressedCharacter?: SampleCharacter;
  /** The character that the previous part of the message was about: "Help him in. Is he cold?" */
  about?: SampleCharacter;
  /** The character that the whole message is addressed to. */
  messageAddressee?: SampleCharacter;
  absent?: SampleCharacter;
  /** Names by which characters can be addressed. */
  private readonly characterNames: string[];
  /** Replaces short names by full ones. */
  private readonly completeNames: (typedText: string) => string;
  private readonly parserContext: Parameters<typeof parseMessage>[1];
  private calls = 0;
  private readonly written = new Set<string>();

  constructor(
    readonly turn: Turn,
    readonly storyContext: StoryContext,
  ) {
    const { messages, chatId, mode, attempt, instruction = '' } = turn;
    const newest = messages.at(-1);
    const typedText = newest?.role === 'user' && mode !== 'continue' ? textOfMessage(newest) : '';
    const before = textOfMessage(messages.at(-2)).slice(-80);
    const teller = narrationStyleOfModel(turn) ? [turn.model!.modelGroup!] : [];
    this.random = createSeededRandom(chatId, messages.length, typedText, before, mode, attempt, instruction, ...teller);
    this.memory = createStoryMemory(messages, turn.player.name, turn.others);
    const own = (turn.storyline.languageCode ?? 'en').split('-')[0]!;
    // Names are ignored when the language is detected: "mal be careful" is not German.
    const names = new Set(storyContext.roles.flatMap(getNamePartsAndAliases));
    const unnamed = normalizeMessageText(typedText)
      .split(' ')
      .filter(word => !names.has(word.toLowerCase().replace(/(?:'?s)?[^\p{L}]*$/u, '')))
      .join(' ');
    const language = detectMessageLanguage(unnamed, own) ?? own;
    this.language = language;
    this.foreignLanguage = language === own ? undefined : language;
    this.words = hasPhrasesInLanguage(language) ? getStorytellerPhrases(language) : storyContext.words;
    const toldScenes = storyContext.storyContent.acts.flat().filter(({ text }) => this.memory.hasTold(text));
    const scenes = toldScenes.sort((a, b) => this.memory.findPosition(b.text) - this.memory.findPosition(a.text));
    this.scene = scenes[0];
    this.presentCharacters = findPresentCharacters(storyContext, scenes, this.memory);
    this.nearbyCharacters = recentMinorCharacters(scenes).filter(
      one => !this.presentCharacters.some(({ name }) => name === one.name),
    );
    const everybody = [...storyContext.roles, ...this.presentCharacters, ...this.nearbyCharacters];
    this.parserContext = {
      language,
      isOfStory: createStoryThingMatcher(storyContext.storyContent),
      people: everybody.flatMap(role => [
        ...getCharacterNameParts(role),
        ...(role.alias?.split('|') ?? []).filter(isFirstName),
      ]),
      findNameSpelling: createMessageNameSpellingLookup(typedText, createCharacterNameSpellingLookup(everybody)),
    };
    const earlier = messages.slice(0, -1).flatMap(message => (message.role === 'user' ? textOfMessage(message) : []));
    this.completeNames = text =>
      language === 'en' ? completeShortNames(replaceNamesGivenByPlayer(text, earlier), everybody) : text;
    this.wholeMessage = parseMessage(this.completeNames(typedText), this.parserContext);
    this.parsedPart = this.wholeMessage;
    const characterNames = everybody.flatMap(role => [
      ...getCharacterNameParts(role),
      ...(/^(?!the )\p{L}+ \p{L}+$/iu.test(role.name) ? [role.name.toLowerCase()] : []),
      ...(language === 'en' ? [] : [narrationNameOf(role)]),
      ...(role.alias?.split('|') ?? []),
      ...(/^(?:mr|mrs|miss|dr) \p{L}/iu.exec(narrationNameOf(role)) ?? []).map(name => name.toLowerCase()),
    ]);
    // Minor characters in the newest text can be addressed too: "Excuse me, General".
    const recentText =
      storyContext.answerUserStoryMessage && language === 'en' ? this.memory.all.slice(-RECENT_TEXT_LENGTH) : '';
    const strangers = [
      ...recentText.matchAll(/\b(?:the|an?) (?:\p{L}+ )?(\p{Ll}{4,})(?! \p{Ll}+(?:er|or)\b)/giu),
    ].flatMap(([, noun = '']) => (isLivingBeing(noun) && !isAnimal(noun) ? noun : []));
    this.characterNames = [...new Set([...characterNames, ...strangers])];
    this.messageParts = this.parseMessageParts(typedText);
    this.states = turn.characterState ?? {};
    this.respondingCharacter = this.presentCharacters[0]!;
    this.selectPart({ parsedPart: this.wholeMessage });
  }

  /** Selects the part of the message to answer, and the character who answers it. */
  selectPart(
    { part, parsedPart }: { part?: MessagePart; parsedPart: ParsedMessage },
    before?: SampleCharacter,
    listener?: SampleCharacter,
  ) {
    const { presentCharacters, nearbyCharacters, memory, storyContext } = this;
    const meant = findAddressedAndAffectedCharacters(parsedPart, {
      to: part?.to,
      presentCharacters,
      nearbyCharacters,
      roles: storyContext.roles,
      memory,
      before,
      listener,
    });
    this.part = part;
    this.parsedPart = parsedPart;
    this.respondingCharacter = meant.respondingCharacter;
    this.isDoneToThem = meant.isDoneToThem;
    this.addressedCharacter = meant.addressedCharacter;
    this.absent = meant.absent;
  }

  /** Index of this part in the message, or -1. Parts are compared by their text because copies of them are answered. */
  indexOfPart = (part = this.part) =>
    this.messageParts.findIndex(({ part: one }) => one.text === part?.text && one.sentence === part.sentence);

  join(role: SampleCharacter) {
    this.presentCharacters.push(role);
    this.respondingCharacter = role;
  }

  /** The parts of the player's previous message. */
  parsePreviousMessage(): InterpretedMessagePart[] {
    const previousMessage = this.turn.messages
      .slice(0, -1)
      .findLast(({ role, type }) => role === 'user' && type === 'normal');
    return previousMessage ? this.parseMessageParts(textOfMessage(previousMessage)) : [];
  }

  answersKnownBy = ({ knows, until = {} }: SampleCharacter): [string, string][] => {
    const scenes = this.storyContext.storyContent.acts.flat();
    const isAhead = (name: string) => scenes.some(scene => scene.name === name && !this.memory.hasTold(scene.text));
    const still = Object.entries(until).filter(([name]) => isAhead(name));
    return [...still.flatMap(([, known]) => Object.entries(known)), ...Object.entries(knows)];
  };

  /** Returns the character named in the current part. */
  findNamedCharacter = (): SampleCharacter | undefined => {
    const text = this.parsedPart.text.split(/[^\p{L}]+/u);
    return [...this.presentCharacters, ...this.storyContext.roles].find(role =>
      getCharacterNameParts(role).some(name => text.includes(name)),
    );
  };

  private parseMessageParts = (typedText: string): InterpretedMessagePart[] =>
    (this.language === 'en'
      ? splitMessage(this.completeNames(typedText), this.characterNames)
      : splitNonEnglishMessage(typedText, this.language, this.characterNames)
    ).map((messagePart, i, parts) => {
      const named = this.replaceIt(messagePart, parts[i - 1]);
      const part = this.language === 'en' && !named.isQuoted ? this.makeQuestionDirect(named) : named;
      const parsedPart = this.parse(part.text);
      return {
        part,
        parsedPart: part.isQuestion && isSentenceFragment(part.text) ? withoutAction(parsedPart) : parsedPart,
      };
    });

  /** In "I take the toad out and kiss it" the pronoun means the toad. */
  private replaceIt(part: MessagePart, before: MessagePart | undefined): MessagePart {
    if (before?.sentence !== part.sentence || !/^\S+ \S+ it\b/.test(part.text)) return part;
    const named = this.presentCharacters
      .flatMap(({ alias }) => alias?.split('|') ?? [])
      .find(one => before.text.includes(` the ${one} `));
    return named
      ? { ...part, text: part.text.replace(/^(\S+ \S+) it\b/, (_, does: string) => `${does} the ${named}`) }
      : part;
  }

  /** Whether one of these things exists in the story. */
  knowsOf = (nouns: readonly string[]) => nouns.some(noun => this.parserContext?.isOfStory?.(noun));

  /** Turns "I ask Finn how old he is" into a direct question to Finn. */
  private makeQuestionDirect(part: MessagePart): MessagePart {
    const everybody = [...this.presentCharacters, ...this.nearbyCharacters, ...this.storyContext.roles];
    const direct = toDirectQuestion(part.text, (to, other) => {
      const pronoun = subjectPronouns[to];
      if (!to || pronoun) return !pronoun || pronoun === other;
      const words = to.split(' ');
      const role = everybody.find(one => getNamePartsAndAliases(one).some(name => words.includes(name)));
      const gender = role ? subjectPronouns[guessCharacterGender(role) ?? ''] : genderImpliedByWords(words);
      return gender === undefined || gender === other;
    });
    return direct ? { ...part, isQuestion: true, text: direct.text, to: direct.to ?? part.to } : part;
  }

  findNameSpelling = (word: string) => this.parserContext?.findNameSpelling?.(word);

  parse = (text: string): ParsedMessage => parseMessage(text, this.parserContext);

  /** Returns the story's own line for this kind of event, or undefined if all have been used. */
  chooseStoryReactionLine = (
    reactionKind: CommonActionKind,
    isFitting?: (line: string) => boolean,
  ): string | undefined =>
    this.foreignLanguage
      ? undefined
      : this.pickUnusedLine(
          this.tellable(
            this.storyContext.storyContent.moments?.[reactionKind as keyof StoryReactionsToCommonActions],
            isFitting,
          ),
        );

  /** Returns a line for this kind of event: the story's own, else a generic one. */
  chooseReactionLine(reactionKind: CommonActionKind, isFitting?: (line: string) => boolean): string | undefined {
    const plain = this.tellable(this.words.plain[reactionKind], isFitting);
    // Only events that always need a reaction may repeat a line.
    const last = kindsThatNeedReaction.has(reactionKind) ? plain[0] : undefined;
    return this.chooseStoryReactionLine(reactionKind, isFitting) ?? this.pickUnusedLine(plain) ?? last;
  }

  private tellable = (lines: readonly string[] = [], isFitting: (line: string) => boolean = () => true) =>
    lines.filter(line => isFitting(line) && !(this.respondingCharacter.isSilent && /[“„「—]|\{who\} says/i.test(line)));

  /** Returns the listener and the characters mentioned in the last reply. */
  getActiveCharacters(): SampleCharacter[] {
    const { newestReply } = this.memory;
    const others = this.presentCharacters.filter(
      role => role !== this.respondingCharacter && newestReply.includes(narrationNameOf(role)),
    );
    return [this.respondingCharacter, ...others];
  }

  pickUnusedLine = (pool: readonly string[] | undefined) => this.memory.pickUnusedLine(pool, this.random);

  pickUnusedLineOrFirst = (lines: readonly string[]): string => this.pickUnusedLine(lines) ?? lines[0]!;

  /** Whether the story or this reply already contains the text. */
  isKnown = (text: string) => this.written.has(text) || this.memory.repeated(text);

  /** Whether the story, this reply or an alternative reply to the same message already contains the text. */
  isTold = (text: string) => this.isKnown(text) || this.memory.isInAlternativeReply(text);

  hasWritten = (text: string) => this.written.has(text);

  hasJustTold = (noun: string) =>
    [this.memory.newestReply, ...this.paragraphs, ...this.written].some(text =>
      text
        .toLowerCase()
        .split(/[^\p{L}]+/u)
        .includes(noun),
    );

  use = (text: string): string => {
    this.written.add(text);
    return text;
  };

  say(text: string | undefined) {
    if (!text) return;
    this.written.add(text);
    const filled = this.toNarration(text);
    this.steps.push({ say: this.paragraphs.length ? `\n\n${filled}` : filled });
    this.paragraphs.push(filled);
  }

  think(pool: string[] | undefined) {
    const thought = pool && this.fill(this.random.pick(pool));
    if (thought && !this.thoughts.includes(thought)) this.thoughts.push(thought);
  }

  call(call: ToolCall) {
    this.steps.push({ call });
  }

  can = (name: string) => this.turn.functions.includes(name);

  id = () => `call-${this.turn.messages.length}-${this.turn.attempt}-${++this.calls}`;

  /** Fills in names and applies the grammatical person of the chat. */
  toNarration(text: string): string {
    const { storyline, settings, player, mode } = this.turn;
    const filled = upperFirst(this.fill(text));
    const isEnglish = (storyline.languageCode ?? 'en').startsWith('en');
    return isEnglish && mode !== 'ooc' ? changeNarrativePerson(filled, settings.perspective, player.name) : filled;
  }

  private slot(name: string): string | undefined {
    switch (name) {
      case 'user':
        return this.turn.player.name;
      case 'char':
        return this.storyContext.roles[0]?.name ?? '';
      case 'who':
        return narrationNameOf(this.respondingCharacter);
      case 'absent':
        return this.absent && narrationNameOf(this.absent);
      default:
        return undefined;
    }
  }

  fill(template: string): string {
    const text = /^(?:you)?$/i.test(this.turn.player.name) ? removePlayerAddress(template) : template;
    return text.replace(/\{\{?(\w+)\}\}?/g, (match, slot: string, at: number) => {
      const value = this.slot(slot.toLowerCase());
      return value
        ? adjustNameCapitalAndArticle(value, /^\p{Lu}/u.test(slot) ? '' : text.slice(0, at))
        : (value ?? match);
    });
  }
}

/** Removes the player's name from direct address if it is unknown: "He’s yours, {{user}}." */
const removePlayerAddress = (text: string) =>
  text
    .replace(/, \{\{user\}\}(?=[,.!?…—”*])/g, '')
    .replace(/(?<=^|[“\n.!?…*] ?)\{\{user\}\}, (\p{L})/gu, (_, letter: string) => letter.toUpperCase())
    .replace(/\{\{user\}\}/g, (_, at: number, fullText: string) =>
      adjustNameCapitalAndArticle('you', fullText.slice(0, at)),
    );
