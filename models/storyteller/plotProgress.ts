import type { SampleStoryEnding, StoryContent, StoryOption, StoryScene } from '../../world/story';
import { firstSentence } from '../language/sentences';
import {
  type ChosenOption,
  findChosenOption,
  findChosenOptionNonEnglish,
  type InterpretedMessagePart,
} from './chosenOption';
import {
  countMatchingKeywords,
  findPhraseMeaning,
  findSceneTriggerWords,
  meaningfulWordsOf,
  meaningsOfAllWords,
  normalizeMessageText,
  parseNonEnglishMessagePart,
} from './reading';
import type { ReplyInProgress } from './replyInProgress';
import { type Turn, textOfMessage } from './turn';

/** Only turns without progress count. */
const TURNS_BEFORE_NEXT_SCENE = 3;
const TURNS_BETWEEN_REMINDERS = 5;
const TURNS_BEFORE_MENTIONED_SCENE = 2;
const TURNS_BEFORE_SCENE_DURING_TALK = 5;
const MIN_SCORE_IN_OTHER_SCENES = 2.6;
const MIN_SCORE_IF_NOT_OFFERED = 2.2;
const MIN_SHARE_OF_CHOICE_WORDS = 0.55;

const hasPlayerAction = ({ parsedPart }: InterpretedMessagePart) => parsedPart.actionKind !== undefined;

const isExactlyThatOption = ({ option, by }: ChosenOption) => {
  const offered = findPhraseMeaning(option.do).words;
  return by.some(({ parsedPart: { verb = '' } }) => [...findPhraseMeaning(verb).words].some(word => offered.has(word)));
};

const isOnWayToScene = ({ part, parsedPart: { actionKind, clause } }: InterpretedMessagePart, { on }: StoryScene) => {
  const place = (clause?.place ?? clause?.to)?.head;
  return (
    actionKind === 'go' &&
    !part.isQuestion &&
    !part.isRefused &&
    place !== undefined &&
    countMatchingKeywords(on, new Set([place])) > 0
  );
};

const ordinals = ['first', 'second', 'third', 'fourth', 'fifth'];

const normalizeForComparison = (text: string) =>
  normalizeMessageText(text)
    .toLowerCase()
    .replace(/^i /, '')
    .replace(/\b(my|me|myself|i)\b/g, 'you')
    .replace(/\b(your|yourself)\b/g, 'you')
    .replace(/[.!"]/g, '');

export type PlotProgress = ReturnType<typeof createPlotProgress>;

export function createPlotProgress(
  turn: Turn,
  { acts, endings, always = [], pace = TURNS_BEFORE_NEXT_SCENE }: StoryContent,
  draftReply: Pick<ReplyInProgress, 'wholeMessage' | 'messageParts' | 'memory' | 'language'> &
    Partial<Pick<ReplyInProgress, 'isAnswered' | 'isKnown'>>,
) {
  const { wholeMessage, messageParts, memory, language } = draftReply;
  const scenes = acts.flat();
  const hasToldScene = (scene: StoryScene) => memory.hasTold(scene.text);

  const rolls = scenes
    .flatMap(({ roll, ask = [] }) => [roll, ...ask.map(option => option.roll)])
    .filter(roll => !!roll);
  const closedNames = new Set(rolls.flatMap(({ opens = [], win }) => (memory.hasTold(win) ? [] : opens)));
  for (const { closes = [], lose } of rolls) if (memory.hasTold(lose)) for (const name of closes) closedNames.add(name);
  const isOpen = ({ name }: { name?: string }) => !name || !closedNames.has(name);
  const getOpenOptions = ({ ask = [] }: StoryScene) => ask.filter(isOpen);
  /** A choice is over once the story has told one of its outcomes, or what happened without the player. */
  const isOver = ({ text, ask = [], otherwise }: StoryScene) =>
    // An outcome told before this scene doesn't count as an ending.
    ask.some(
      ({ so, ending }) =>
        memory.hasTold(so) && (ending === undefined || memory.findPosition(so) >= memory.findPosition(text)),
    ) ||
    (otherwise !== undefined && memory.hasTold(otherwise));
  const isPending = (scene: StoryScene) => getOpenOptions(scene).length > 0 && !isOver(scene);

  const findLastingInstructions = () => {
    const instructionMessages = turn.messages
      .filter(({ role, type }) => role === 'user' && (type === 'steer' || type === 'ooc'))
      .slice(-2);
    return [...instructionMessages.map(textOfMessage), turn.instruction ?? ''].join(' ');
  };

  const findOptionByNumber = (options: StoryOption[]): StoryOption | undefined => {
    const { text } = wholeMessage;
    const number = /^(?:i (?:choose|pick|take) )?(?:option|choice|number|no\.?|#)? ?([1-9])[.)!]*(?: |$)/.exec(
      text,
    )?.[1];
    const ordinal = /^(?:i (?:choose|pick|take) )?the (\w+)(?: one| option| way)?[.!]*$/.exec(text)?.[1];
    if (ordinal === 'last') return options.at(-1);
    return number ? options[Number(number) - 1] : options[ordinal ? ordinals.indexOf(ordinal) : -1];
  };

  const isOptionRepeated = (option: StoryOption) => {
    const messageText = normalizeForComparison(wholeMessage.text);
    return (
      normalizeForComparison(option.do) === messageText ||
      normalizeForComparison(firstSentence(option.do)) === messageText
    );
  };

  const findMeantOption = (options: StoryOption[], enough?: number): ChosenOption | undefined =>
    language === 'en'
      ? findChosenOption(options, messageParts, enough)
      : findChosenOptionNonEnglish(
          options,
          messageParts,
          text => parseNonEnglishMessagePart(text, language, () => undefined).proposes,
        );

  /** Returns the newest scene, if its choice is still open. */
  const findPendingScene = (): StoryScene | undefined => {
    const [newest] = scenes
      .filter(hasToldScene)
      .sort((a, b) => memory.findPosition(b.text) - memory.findPosition(a.text));
    return newest && isPending(newest) ? newest : undefined;
  };

  const findEarlierOption = (): ChosenOption | undefined => {
    const left = (acts.findLast(act => act.some(hasToldScene)) ?? []).filter(
      scene => hasToldScene(scene) && isPending(scene) && scene !== findPendingScene(),
    );
    return language === 'en' ? findMeantOption(left.flatMap(getOpenOptions), MIN_SCORE_IN_OTHER_SCENES) : undefined;
  };

  const findUnofferedOption = (): ChosenOption | undefined => {
    if (language !== 'en' || !always.length) return undefined;
    const messageWords = meaningsOfAllWords(wholeMessage.text);
    const isSaid = (word: string) => messageWords.has(word);
    const isMeant = ({ do: does, on }: StoryOption) => {
      if (on) return true;
      // Looking at the honey isn't eating it: verb and object both have to match.
      const deeds = does
        .split(/ and |, /)
        .flatMap(clause => [...findPhraseMeaning(clause.split(' ')[0]!).words].slice(0, 1));
      const things = [...findPhraseMeaning(does.replace(/^\p{L}+|(?<!^)\b\p{Lu}\p{L}+/gu, ' ')).words];
      const words = [...findPhraseMeaning(does).words];
      if (things.length && !things.some(isSaid)) return false;
      return (
        (!deeds.length || deeds.some(isSaid)) && words.filter(isSaid).length >= words.length * MIN_SHARE_OF_CHOICE_WORDS
      );
    };
    const open = always.filter(option => !memory.hasTold(option.so) && isMeant(option));
    const choice = findChosenOption(open, messageParts, MIN_SCORE_IF_NOT_OFFERED);
    return choice && { ...choice, isUnnamed: true };
  };

  const findPossibleNextScenes = () => {
    // A scene told too early doesn't skip the scenes before it.
    const isInOrder = pace < TURNS_BEFORE_NEXT_SCENE;
    let act = isInOrder
      ? acts.findIndex(scenes => !scenes.every(hasToldScene))
      : acts.findLastIndex(scenes => scenes.some(hasToldScene));
    if (turn.mode === 'skip' && act >= 0) act++;
    const isReady = (scene: StoryScene) =>
      !hasToldScene(scene) &&
      !draftReply.isKnown?.(scene.text) &&
      !draftReply.isKnown?.(scene.text.split('\n\n').at(-1)!) &&
      isOpen(scene) &&
      (scene.after ?? []).every(name => scenes.some(earlier => earlier.name === name && hasToldScene(earlier)));
    const open =
      acts
        .slice(Math.max(act, 0))
        .map(scenes => scenes.filter(isReady))
        .find(scenes => scenes.length) ?? [];
    return { open, others: open.filter(({ text }) => !memory.isInAlternativeReply(text)) };
  };

  const countRepliesWithoutProgress = () =>
    memory.since(scenes.flatMap(({ text, ask = [] }) => [text, ...ask.map(({ so }) => so)]));

  return {
    findPendingScene,
    getOpenOptions,

    choice(): ChosenOption | undefined {
      const scene = findPendingScene();
      const options = scene ? getOpenOptions(scene) : [];
      const own = findOptionByNumber(options) ?? options.find(isOptionRepeated);
      if (own) return { option: own, share: 1, by: messageParts, isNamed: true };
      return findMeantOption(options) ?? findEarlierOption() ?? findUnofferedOption();
    },

    /** `hits` is the number of words in the player's message that lead to the scene. */
    findNextScene(): { scene: StoryScene; hits: number; chosenOption?: ChosenOption } | undefined {
      const { others } = findPossibleNextScenes();
      const instructions = findLastingInstructions();
      const instructionWords = meaningfulWordsOf(instructions);
      const partsNotRefused = messageParts.filter(({ part }) => !part.isRefused);
      const texts = partsNotRefused.map(({ part }) => part.text);
      const messageText = partsNotRefused.length < messageParts.length ? texts.join('. ') : wholeMessage.text;
      const words = findSceneTriggerWords(
        partsNotRefused.length < messageParts.length ? meaningfulWordsOf(messageText) : wholeMessage.words,
        texts,
      );
      const ranked = others
        .map((scene, i) => {
          const keywordMatches =
            wholeMessage.stance === 'refuse' ? 0 : countMatchingKeywords(scene.on, words, messageText);
          // A message that already takes an option of the scene starts that scene.
          const found =
            language === 'en'
              ? findChosenOption(
                  getOpenOptions(scene),
                  partsNotRefused.filter(hasPlayerAction),
                  MIN_SCORE_IN_OTHER_SCENES,
                )
              : undefined;
          const chosenOption = found && isExactlyThatOption(found) ? found : undefined;
          const hits =
            keywordMatches +
            (chosenOption ? 2 : 0) +
            (keywordMatches && messageParts.some(one => isOnWayToScene(one, scene)) ? 1 : 0);
          return {
            scene,
            hits,
            chosenOption,
            rank: (hits + countMatchingKeywords(scene.on, instructionWords, instructions)) * 10 - i,
          };
        })
        .sort((a, b) => b.rank - a.rank);
      return ranked[0];
    },

    /**
     * Whether all possible next scenes were told in an alternative reply; then the story waits for the next message.
     */
    isWaitingForMessage: () => {
      const { open, others } = findPossibleNextScenes();
      return open.length > 0 && !others.length;
    },

    /** Number of replies without progress. */
    countRepliesWithoutProgress,

    /** `hits` is the number of words in the player's message that lead to the next scene. */
    isDue: (hits: number) => {
      if (pace < TURNS_BEFORE_NEXT_SCENE)
        return findPendingScene()
          ? countRepliesWithoutProgress() > 0 && memory.count % TURNS_BETWEEN_REMINDERS === 0
          : countRepliesWithoutProgress() >= pace - 1 || !draftReply.isAnswered;
      const isBusy = draftReply.isAnswered || messageParts.some(({ part }) => part.isQuestion || part.to);
      const [quiet, busy] = hits
        ? [TURNS_BEFORE_MENTIONED_SCENE, TURNS_BEFORE_NEXT_SCENE]
        : [TURNS_BEFORE_NEXT_SCENE, TURNS_BEFORE_SCENE_DURING_TALK];
      return countRepliesWithoutProgress() >= (isBusy ? busy : quiet) - 1;
    },

    decisions: () =>
      scenes
        .flatMap(({ ask = [] }) => ask)
        .filter(({ so }) => memory.hasTold(so))
        .sort((a, b) => memory.findPosition(a.so) - memory.findPosition(b.so)),

    /** Returns the ending for a player who ends the story early: that of the first open option. */
    ending(): SampleStoryEnding | undefined {
      const options = scenes.flatMap(getOpenOptions).filter(option => option.ending !== undefined);
      const all = options.length ? options.map(option => endings[option.ending!]) : endings;
      return all.find(ending => ending && !memory.isInAlternativeReply(ending.text)) ?? all[0];
    },
  };
}
