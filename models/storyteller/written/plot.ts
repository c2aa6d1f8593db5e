import { baseFormOf, isVerb } from '../reading';
import type { CompiledCharacter } from './compiledCharacter';
import { isCluesHeading, isEventHeading, isPeopleHeading, isPlace } from './headings';
import { type Deadline, deadlineIn, findFinalQuestion, findListedEndings } from './listedEndings';
import { createPlayerToYouConverter, findPlayerNameInPlot, includePlayerInChoices } from './playerInPlot';
import { findPlotEvents } from './plotEvents';
import {
  addressPlayerAsYou,
  createOptionForEnding,
  createOptionFromCondition,
  decisionIn,
  findEndingOptions,
  guessCulpritPattern,
  ingFormToBaseForm,
  type PlotOption,
  removeEndingPhrase,
  replaceOptionPronoun,
  splitCondition,
} from './plotOptions';
import { replaceMinorCharacterPronouns, replacePronounsByNames } from './replacePronouns';
import { findStoryStages, type StoryStage } from './stages';
import {
  isInPastTense,
  isRemarkAboutStructure,
  isSecret,
  isSecretCondition,
  isSecretsHeading,
  isStatLimitRule,
  isStorytellerInstruction,
  shareContainedIn,
  statRulePattern,
} from './statementKinds';
import { hasVerb, type Statement, splitAuthorText } from './statements';
import { splitTimeAndEvent } from './storyTimes';

/** One event or fact of a plot, and how the story reaches it. */
export interface PlotStatement extends Statement {
  /**
   * Events are told in order, clues in any order. A truth is told before the ending, after the event that reveals it
   * (`brings`). Permanent facts are only known.
   */
  kind: 'happens' | 'brings' | 'truth' | 'known' | 'clue';
  /** The player's action that leads to it: "row out to the light". */
  when?: string;
  /** Background that happened long ago. It is told unchanged. */
  isHistory?: boolean;
}

export interface Plot {
  beats: PlotStatement[];
  /** The beginning of the last scene, and its options. */
  finale: string;
  ways: PlotOption[];
  /** The time at which the story ends. */
  deadline?: Deadline;
  goal?: string;
  premise?: string;
  /** A character who must not find out. The final decision is whether to tell them. */
  unaware?: string;
  /** Instructions for the storyteller only: rules, moods, things to avoid. */
  directions: string[];
  stages: readonly StoryStage[];
  /** All sentences, with the player as "you". */
  statements: readonly Statement[];
  /** Sentences about future events, and those that only describe possible endings. */
  ahead: ReadonlySet<Statement>;
  /** Index of the first sentence that reveals the background. */
  behind: number;
  ends: ReadonlySet<Statement>;
  /** The author lists the events step by step, so no others are added. */
  hasSteps: boolean;
}

const closing =
  /^(?:in the end|at the end(?! of (?!the (?:story|game)))|finally,? you (?:have|must|can)|the (?:story|game) ends|it (?:all )?ends)\b/i;
const ending = /\bend(?:ing|ings)?\b|finale|conclusion|climax/;
const ownEnding = /^(?:good|happy|bad|sad|true|secret|alternative|ending \S+|\S+ ending)/;
const isRun = (label = '') =>
  /^(?:how (?:it|this|the story) (?:runs|goes|plays|unfolds|works)|course|timeline|what happens)\b/.test(label);

/** Example: "Your landlord can’t find out" */
const unaware =
  /^(?:But |And )?((?:[Yy]our|[Hh]er|[Hh]is|[Tt]he) \p{Ll}+|(?:Mrs?\.? )?\p{Lu}\p{Ll}+)(?: (?:mrs? )?\p{L}+)? (?:can’t|cannot|must not|mustn’t|may not|must never|should never|is not allowed to) (?:find out|know|notice|see|hear)\b/u;

/** Sentences about habits and permanent states. */
const usual =
  /\b(?:every (?:day|week|night|morning|evening|\p{L}+day|year|month)|always|usually|often|most days|these days)\b/iu;
const aboutPlayer =
  /^(?:Now |Today |Tonight )(?:\p{L}[^,.]{0,40}, )?you\b|^(?:Now |Today |Tonight )?(?:\p{L}[^,.]{0,40}, |\p{L}+ (?:of|being) [^,.]{0,40}? )?(?:you, an? [^,]+, (?:are|have)\b|you (?:are|’re|play|inherit|come|came|wake|live|work|just|recently|move|arrive|start|have (?:just |recently )?(?:been|moved|inherited|arrived|started|come|lost))|your \p{L}+ is)\b/iu;
/** Sentences that introduce a character, a place or a time. */
const introducing =
  /^(?:There(?:’s| is| are) an? .*\b(?:called|named)\b|[^ ]+(?: [^ ]+){0,2}, (?:\p{L}+ )?\d{3,4}\.$)/u;
const bringing =
  /\b(?:tells? you (?:everything|the truth|all|what happened)|confess(?:es)?|comes? clean|truth comes out|admits? (?:it|everything)|(?:find|learn|discover)s? (?:out )?the truth|opens? up|breaks? down and)\b/i;
const wanting =
  /\b(?:you (?:have to|must|need to|want to|are trying to|are here to)|your (?:goal|job|task|mission) is to|sent to|(?:wants?|asks?|begs?) (?:somebody|someone|you) to|^You .*\b(?:has|have) to) (.+?)\.?$/i;

/** Sentences about the initial situation, which are no events. */
const standing =
  /^(?:There (?:is|are)\b|(?:\p{L}[^ ,.]* ){1,4}?(?:is|are|has|have|owes?|owns?|belongs?|lives?|works?|needs?|stands?|lies?|runs? out|costs?|knows?|hates?|loves?)\b)/u;

const offering = /\b(?:offers?|asks?|begs?|wants?|demands?|gives) (?:you|to)\b/;

const today = /^(?:Tonight|Today|This (?:morning|evening|afternoon|week))\b(?! you\b)/;

/** Minimum share of a sentence that the opening has told, so that it isn't repeated. */
const KNOWN = 0.6;

/** Sentences about the distant past. */
const longAgo =
  /\b(?:\p{L}+ (?:years?|months|decades|centuries) ago|[Ww]hen (?:you|he|she|they|\p{Lu}\p{Ll}+) (?:was|were) (?:\p{L}+|\d+)(?= |,)|(?:had|has) by then|ever since|as a (?:child|girl|boy))\b/u;

/** "It was Lottie who took her" becomes "Lottie took her". */
const clefted =
  /^(?:But |And |So )?[Ii]t (?:was|is) (?:really |actually )?(\p{Lu}\p{L}+(?: \p{Lu}\p{L}+)?) who (?=\p{L})/u;

/** Example: "And there is this: …" */
const announcing =
  /^(?:And |But |So )?(?:there(?: is|’s) this|here(?: is|’s) (?:the thing|how|why)|the thing is|one more thing): ?(?=\p{L})/iu;

/** The heading "What happens:" applies only to the list below it, not to the text after the list. */
const afterRun = (all: readonly Statement[]): Statement[] =>
  all.map((one, i) =>
    isRun(one.label) && !one.isItem && all.slice(0, i).some(({ label, isItem }) => isItem && label === one.label)
      ? { ...one, label: undefined }
      : one,
  );

/** Maximum number of endings, because each is compared with all others. */
const MAX_WAYS = 40;

/** Parses a plot: events, secrets, endings, and instructions for the storyteller. */
export function readPlot(written: string, opening: string, people: readonly CompiledCharacter[]): Plot {
  // If the author writes "You are me, Nina", then "my" also refers to the player.
  const isMine = /\byou(?:’re|'re| are) me\b/i.test(written);
  const yours = (text: string) =>
    isMine
      ? text
          .replace(/\bmy\b/gi, word => (word[0] === 'M' ? 'Your' : 'your'))
          .replace(/\bme\b/g, 'you')
          .replace(/\bI am\b/g, 'you are')
          .replace(/\bI\b/g, 'you')
      : text;
  const address = createPlayerToYouConverter(
    people.map(({ short }) => short),
    true,
    findPlayerNameInPlot(written, opening, people),
  );
  const all = replacePronounsByNames(
    includePlayerInChoices(replaceMinorCharacterPronouns(afterRun(splitAuthorText(written)), people))
      .map((one, i, all) => ({
        ...one,
        text: completeSentence(
          address(
            addressPlayerAsYou(withoutAlias(yours(one.text).replace(announcing, '').replace(clefted, '$1 '), people)),
            isEventHeading(one.label) && one.block !== all[i - 1]?.block,
          ),
        ),
      }))
      .flatMap(one =>
        (planned.test(one.label ?? '') ? eventsIn(one.text) : deedsIn(one.text)).map(text => ({ ...one, text })),
      ),
    people,
  );
  const placed = findStoryStages(
    all,
    opening,
    people.map(({ short }) => short),
  );
  const listed = findListedEndings(all);
  const steps = placed.stages.length ? undefined : findPlotEvents(all.filter(one => !listed.used.has(one)));
  const { stages: own, used: staged } = steps?.stages.length ? steps : placed;
  const hasSteps = own === steps?.stages;
  // Current news is told first.
  const news = hasSteps
    ? all
        .slice(
          0,
          all.findIndex(one => staged.has(one)),
        )
        .filter(({ text, label }) => !label && today.test(text) && shareContainedIn(text, opening) < KNOWN)
    : [];
  const stages = news.length ? [{ text: news.map(({ text }) => text).join(' '), isNext: true as const }, ...own] : own;
  const plot: Plot = {
    beats: [],
    finale: '',
    ways: [],
    directions: [],
    stages,
    statements: all,
    ahead: staged,
    behind: all.length,
    ends: new Set(),
    hasSteps,
  };
  const { beats, ways, directions } = plot;
  plot.ends = listed.used;
  // A section about past events is a better summary than the setting.
  plot.premise = all.find(
    ({ label = '' }) => /^what (?:has )?happened\b/.test(label) && !isSecretsHeading(label),
  )?.text;
  /** After the list of events, a plot usually explains the background. */
  const behind = hasSteps ? all.findIndex(one => staged.has(one)) : all.length;
  plot.behind = behind;
  ways.push(...listed.ways.slice(0, MAX_WAYS));
  /** The culprit is revealed only after an accusation. */
  const isGuessed = listed.ways.some(way => guessCulpritPattern.test(way.do));
  /** If the author marks secrets, everything else is public. */
  const areSecretsApart = all.some(({ label = '' }) => isSecretsHeading(label));
  const lastListed = all.findLastIndex(one => listed.used.has(one));
  const firstScene = all.findIndex(({ label }) => isEventHeading(label));
  // Actions of the player in the last sentences of a plot are endings, even if the author doesn't say so.
  const lastEvent = all.findLastIndex(
    ({ text, label }) => !splitCondition(text) && !isStorytellerInstruction(text, label),
  );
  let isEnding = false;
  let darkBlock = -1;
  let historyBlock = -1;
  let closingBlock = -1;
  for (const [i, one] of all.entries()) {
    const { text, label = '' } = one;
    if (listed.used.has(one) || staged.has(one)) continue;
    // If endings are listed, other remarks about the decision are instructions.
    if (
      isRemarkAboutStructure(text) ||
      statRulePattern.test(text) ||
      (listed.ways.length && /\b(?:decision|choice)\b/.test(label))
    ) {
      directions.push(text);
      continue;
    }
    // The last sentence with a time is the deadline: "At 4:12 the train comes".
    const isLastHour =
      !plot.deadline &&
      i >= all.length / 2 &&
      opening !== '' &&
      splitTimeAndEvent(text) !== undefined &&
      !isInPastTense(text) &&
      !all.slice(i + 1).some(one => splitTimeAndEvent(one.text));
    const due = deadlineIn(text, isLastHour ? 'the end' : label);
    if (due && !plot.deadline) {
      plot.deadline = due;
      plot.finale = due.told;
      continue;
    }
    // Text after the endings contains instructions on how to tell them.
    if (
      listed.ways.length &&
      i > lastListed &&
      !isEventHeading(label) &&
      !isCluesHeading(label) &&
      !isSecretsHeading(label)
    ) {
      directions.push(text);
      continue;
    }
    if (isCluesHeading(label) || isRun(label)) {
      if (isSecretCondition(text) || isRemarkAboutStructure(text)) continue;
      beats.push({ ...one, kind: isRun(label) ? 'happens' : 'clue' });
      continue;
    }
    // Examples: "Right.", "Now the snag."
    if (/^(?:\p{L}+|Now the \p{L}+|Here’s the \p{L}+|And there is this)\.$/u.test(text) && !isSecretsHeading(label))
      continue;
    // All sentences of a closing paragraph belong to the last scene: "At the end comes the coronation. All the court is
    // there."
    if (closing.test(text)) closingBlock = one.block;
    if ((isGuessed || hasSteps) && one.block === closingBlock && !splitCondition(text) && !decisionIn(text)) {
      plot.finale = [plot.finale, text].filter(Boolean).join(' ');
      continue;
    }
    if (isGuessed && !isEventHeading(label) && !/^You\b/.test(text) && !isStorytellerInstruction(text, label)) {
      beats.push({
        ...one,
        kind:
          (areSecretsApart || (hasSteps && i < behind && !isSecret(text))) && !isSecretsHeading(label)
            ? 'known'
            : 'truth',
      });
      continue;
    }
    const isEnd: boolean =
      ending.test(label) ||
      closing.test(text) ||
      i > Math.max(lastEvent, 1) ||
      (isEnding && /^(?:If|When|Once) you\b/.test(text));
    isEnding ||= isEnd;
    if (/^You (?:play|are)(?: as)? you\.$/i.test(text) || /^\p{L}+ (?:is|was) lying\.$/u.test(text)) continue;
    if (/goal|objective|mission|quest\b/.test(label)) {
      plot.goal ??= text.replace(/^You (?:have to|must|need to|want to) /, '');
      continue;
    }
    plot.unaware ??= unaware.exec(text)?.[1];
    if (isSecretCondition(text)) continue;
    if (
      isStatLimitRule(text) ||
      (!ending.test(label) && !closing.test(text) && isStorytellerInstruction(text, label))
    ) {
      directions.push(text);
      continue;
    }
    plot.premise ??= (/\byou\b/i.test(text) || isPlace(label)) && hasVerb(text) ? text : undefined;
    const ends = findEndingOptions(text).filter(
      way => !/\b(?:someone|somebody|anyone|anybody|something)\b/.test(way.do),
    );
    const isOverThen = removeEndingPhrase(text) === '';
    if (ends.length) {
      if (ways.length < MAX_WAYS) ways.push(...ends);
      continue;
    }
    // Example: "You open the chest. The story ends."
    if (isOverThen) {
      const last = beats.pop();
      if (last?.when)
        ways.push({
          ...createOptionFromCondition(last.when),
          outcome: [last.text.replace(/^You [^.]+\. /, '')],
          isAlways: true,
        });
      else if (last) plot.finale = last.text;
      continue;
    }
    const isDecision = /\byou (?:\p{L}+ ){0,3}(?:decide|choose|pick)\b|\basks? you (?:if|whether)\b/iu.test(text);
    const found = isDecision ? undefined : splitCondition(text);
    // "If you don’t pay, it closes" describes a threat, not an option.
    if (found && ways.length >= MAX_WAYS) continue;
    const isThreat =
      found !== undefined &&
      /^(?:don’t|do not|never|fail|can’t|cannot|are|have|win|lose|die|succeed|survive|fall|run out|get caught)\b/.test(
        found.when,
      ) &&
      !isEnd;
    const condition = isThreat ? undefined : found;
    const decision = condition ? undefined : (decisionIn(text) ?? offerIn(text, beats));
    const other = i === all.length - 1 && !condition && !decision ? othersWay(text) : undefined;
    if (other) ways.push(other);
    else if (decision && !ways.length && (isEnd || i >= all.length / 2)) {
      // Example: "He offers you the stone if you stay. You have to decide."
      const [last, lead] = [beats.at(-1), all[i - 1]];
      if (last && lead && !plot.finale && last.block === one.block && offering.test(lead.text)) {
        // "He" means the character mentioned last.
        const who = people.find(({ meant }) =>
          meant.names.some(name =>
            all
              .slice(0, i - 1)
              .findLast(({ text }) => people.some(one => one.meant.names.some(known => text.includes(known))))
              ?.text.includes(name),
          ),
        );
        plot.finale =
          who && !who.meant.names.some(name => lead.text.includes(name))
            ? lead.text.replace(/\b(?:he|she|him|her)\b/, () => who.short)
            : lead.text;
        if (last.text === lead.text || last.when) beats.pop();
      }
      plot.finale = [plot.finale, decision.before.replace(/^(?:This|That|It|Here) is$/, '')].filter(Boolean).join(' ');
      ways.push(...decision.ways.map(way => replaceOptionPronoun(way, lead?.text ?? '')));
    } else if (condition && removeEndingPhrase(condition.follows) !== undefined) {
      const follows = removeEndingPhrase(condition.follows)!;
      ways.push({
        ...createOptionFromCondition(condition.when),
        outcome: follows ? [`${follows}.`] : [],
        isAlways: true,
      });
    } else if (condition && (isEnd || ways.length || /\bending\b/i.test(condition.follows))) {
      comesTo(ways, condition);
    } else if (isEnd && ownEnding.test(label)) {
      const [, own, follows] =
        /^You (?!are\b|have\b|were\b|will\b|can\b|never\b|lose\b|win\b|die\b)(.+?)(?: and ((?:the|he|she|it|everybody|everyone|nobody|\p{Lu}\p{L}+) (?:\p{Ll}+ )?\p{Ll}+s\b.*))?$/u.exec(
          text,
        ) ?? [];
      const kind = { isGood: !/bad|sad/.test(label), isAlways: true, isSecret: /secret/.test(label) };
      ways.push(
        own
          ? {
              ...createOptionFromCondition(own),
              ...(follows && { outcome: [follows[0]!.toUpperCase() + follows.slice(1)] }),
              ...kind,
            }
          : { do: '', outcome: [text], ...kind },
      );
    } else if (isEnd) plot.finale = [plot.finale, timeTo(text)].filter(Boolean).join(' ');
    else {
      plot.goal ??= wanting.exec(text)?.[1] ?? (/goal|objective|mission|quest/.test(label) ? text : undefined);
      const isBegun = opening !== '' && !isEventHeading(label) && shareContainedIn(text, opening) >= KNOWN;
      const isPremise =
        opening !== '' &&
        !coming.test(text) &&
        (isThreat ||
          (one.block === all[0]!.block &&
            (standing.test(text) || (isInPastTense(text) && !/\b(?:when|then|suddenly)\b/i.test(text)))) ||
          i < firstScene ||
          (i === 0 && /^You\b/.test(text)) ||
          introducing.test(text) ||
          (aboutPlayer.test(text) && (one.block === all[0]!.block || i < all.length / 4)));
      const isHistory =
        (longAgo.test(text) || one.block === historyBlock) &&
        !/^You\b/.test(text) &&
        // The player already knows their own past.
        !(opening !== '' && longAgo.test(text) && /\byou (?!and\b)\p{L}+/u.test(text) && !/\bwhen you\b/.test(text)) &&
        !isEventHeading(label);
      if (isHistory) historyBlock = one.block;
      beats.push({
        ...one,
        text: condition ? `You ${condition.when}. ${condition.follows}` : text,
        when: condition?.when,
        ...(isHistory && { isHistory }),
        kind: isHistory
          ? 'truth'
          : isPlace(label) ||
              isPeopleHeading(label) ||
              (usual.test(text) && !isEventHeading(label) && i < all.length / 2)
            ? 'known'
            : i > behind && !label && !condition && !/\byou(?:r|rs)?\b/i.test(text)
              ? 'truth'
              : bringing.test(text)
                ? 'brings'
                : ((isSecret(text, label) && (isSecretsHeading(label) || !isNow(text))) ||
                      (one.block === darkBlock &&
                        (isInPastTense(text) || /^(?:He|She|It|They|Her|His)\b/.test(text)))) &&
                    !/^You\b/.test(text) &&
                    !isEventHeading(label)
                  ? 'truth'
                  : isBegun ||
                      isPremise ||
                      hasSteps ||
                      (opening !== '' && !isEventHeading(label) && !condition && !isHappening(text))
                    ? 'known'
                    : 'happens',
      });
      // The rest of a paragraph after a secret is secret too.
      if (beats.at(-1)!.kind === 'truth') darkBlock = one.block;
    }
  }
  plot.premise ??= (all.find(({ text, label }) => hasVerb(text) && !isSecret(text, label)) ?? all[0])?.text;
  const question = findFinalQuestion(
    all,
    people.map(({ short }) => short),
  );
  if (question) plot.finale = [plot.finale, question].filter(Boolean).join('\n\n');
  // If the plot has no ending, its last event becomes the last scene.
  const happening = beats.filter(({ kind }) => kind === 'happens');
  const last = happening.at(-1);
  const isComing = last !== undefined && coming.test(last.text);
  if (!plot.finale && last && last === beats.at(-1) && (happening.length > 2 || isComing) && !last.when) {
    let from = isEventHeading(last.label)
      ? happening.findIndex(({ block }) => block === last.block)
      : happening.length - 1;
    // "He hasn’t aged" needs the previous sentence, which names him.
    while (from > 1 && /^(?:He|She|It|They|His|Her)\b/.test(happening[from]!.text)) from--;
    const end = happening.slice(from);
    plot.finale = end
      .map(({ text }) => text.replace(/^(?:But|And) \p{L}/u, begin => begin.at(-1)!.toUpperCase()))
      .join(' ');
    plot.beats = beats.filter(beat => !end.includes(beat));
  }
  return plot;
}

/**
 * Actions of other characters can also end the story, if the player persuades them: "If Lina gives the moon back, it
 * leaves her a little light".
 */
function othersWay(text: string): PlotOption | undefined {
  const [, when = '', follows = ''] = /^(?:If|When|Once) ([^,]+), (?:then )?(.+)$/u.exec(text) ?? [];
  const does = when && createOptionForEnding(when[0]!.toUpperCase() + when.slice(1));
  return does?.startsWith('Let ') ? { do: does, outcome: [follows[0]!.toUpperCase() + follows.slice(1)] } : undefined;
}

/** Example: "He makes an offer: keep quiet, and he lets you go." "Or you can tell everybody." */
function offerIn(text: string, beats: PlotStatement[]): ReturnType<typeof decisionIn> {
  const other = /^Or (?:else )?you (?:can |could |may )?(.+)$/i.exec(text)?.[1];
  const last = beats.at(-1);
  const [, before = '', one = ''] =
    (other && last && /^(.+?)(?:: | (?:if|can) you | you (?:can|could|may) )(.+)/.exec(last.text)) || [];
  if (!other || !one) return undefined;
  beats.pop();
  const [, first = one, follows = ''] =
    /^(.+?)(?:,? and (?=(?:he|she|it|they|you|the|\p{Lu})\b)|, )(.+)/u.exec(one) ?? [];
  const way = createOptionFromCondition(first);
  if (follows) way.outcome.push(follows[0]!.toUpperCase() + follows.slice(1));
  return { before, ways: [way, createOptionFromCondition(other)] };
}

const moving =
  /\b(?:on (?:the|their|his|her) way|(?:is|are) (?:coming|approaching|about to)|then|suddenly|one (?:day|night|morning|evening)|tonight|at last|after that|every time)\b/i;
/** "But the villagers are on their way with torches" announces a future event. */
const coming =
  /\b(?:is|are) (?:\p{L}+ )?(?:on (?:the|their|his|her|its) way|coming|approaching|getting closer|about to)\b/u;
const states =
  /^(?:is|are|was|were|has|have|had|lives?|owns?|owes?|keeps?|knows?|wants?|needs?|hates?|loves?|works?|costs?|stands?|lies|hangs?|sits?|belongs?|weighs?|hums?|counts?|remembers?|thinks?|believes?|means?|takes?|looks?|smells?|leads?|seems?|will|would|can|could|must|may|do|does|did|don’t|doesn’t|didn’t|isn’t|aren’t|won’t|can’t)$/;
/** Whether the sentence describes a visible event, not a state. */
function isHappening(text: string): boolean {
  if (moving.test(text)) return true;
  if (isInPastTense(text) || !hasVerb(text.replace(/[.,;:!?]/g, ''))) return false;
  const words = text.replace(/[.,;:!?“”]/g, '').split(' ');
  const verb = words
    .slice(1, 8)
    .find(word => states.test(word) || (/^\p{Ll}+(?:s|ed)$/u.test(word) && isVerb(baseFormOf(word))));
  return verb === undefined || (!states.test(verb) && !/ed$/.test(verb));
}

/** Whether it happens in the player’s presence: "Lucien tries to poison you". */
const isNow = (text: string) =>
  /\byou\b/i.test(text) && !isInPastTense(text) && !/\b(?:secret|truth|nobody|no one|actually|reality)\b/i.test(text);

/** "The story ends when you accuse someone" becomes "It is time to accuse someone". */
const timeTo = (text: string) => {
  const when = /^(?:the (?:story|game)|it)(?: all)? ends (?:when|once|as soon as) you (.+)$/i.exec(text)?.[1];
  return when ? `It is time to ${when}` : text;
};

/** Adds a consequence to the option that it belongs to, even if the wording differs. */
function comesTo(ways: PlotOption[], { when, follows }: { when: string; follows: string }) {
  const way = createOptionFromCondition(when);
  // "If you accuse anybody else" is a separate option.
  if (/\b(?:some|any)(?:one|body) else\b/.test(when)) {
    ways.push({ ...way, outcome: [follows], isGood: false });
    return;
  }
  const wordsIn = (text: string): string[] => text.toLowerCase().match(/\p{L}+/gu) ?? [];
  const asked = /\bone\b/.test(when) ? wordsIn(when) : [];
  const fitOf = (one: PlotOption) => {
    const shared = shareContainedIn(way.do, one.do);
    if (shared > 0.5 || !asked.length) return shared > 0.5 ? 1 + shared : 0;
    // A word that occurs in no other option identifies the right one: "If you say the new one".
    const own = wordsIn(one.do).filter(word => asked.includes(word));
    return own.some(word => !ways.some(other => other !== one && wordsIn(other.do).includes(word))) ? 1 : 0;
  };
  const [known] = ways.map(one => ({ one, fit: fitOf(one) })).sort((a, b) => b.fit - a.fit);
  const target = known?.fit ? known.one : way;
  if (target === way) ways.push(way);
  const [, kind] = /^(?:a |the |it’s a |you get the )?(happy|good|bad|sad|true|secret) ending\b/i.exec(follows) ?? [];
  if (kind) target.isGood = !/bad|sad/i.test(kind);
  else target.outcome.push(follows);
}

/**
 * Completes sentences: "Jimmy, who owed Sal 900 dollars." loses its "who", "A wet rope in his cabin." gets "There is".
 */
export const completeSentence = (text: string) => {
  if (/^An? (?:\p{Ll}+ ){1,4}(?:in|on|under|behind|at|from|near|beside) [^,]+$/u.test(text) && !hasVerb(text))
    return `There is ${text[0]!.toLowerCase()}${text.slice(1)}`;
  // Example: "Anneke, a young widow who has brought two suitcases."
  const [, name = '', what = ''] = /^(\p{Lu}\p{L}+(?: \p{Lu}\p{L}+)?), (an? [^,]+)$/u.exec(text) ?? [];
  if (name && !hasVerb(what.split(' who ')[0]!)) return `${name} is ${what}`;
  const [, who = '', rest = ''] = /^([^,]{3,60}), who ((?:is|was|has|had|\p{Ll}+(?:s|ed))\b[^,]+)$/u.exec(text) ?? [];
  const isSentence =
    /\b(?:and|but|while|when)\b/.test(who) ||
    who
      .split(' ')
      .some(
        word =>
          /^(?:is|are|was|were|has|have|had)$/.test(word) || (/^\p{Ll}+s$/u.test(word) && isVerb(baseFormOf(word))),
      );
  return who && !isSentence ? `${who} ${rest}` : text;
};

const planned = /\b(?:happens?|events|scenes|beats|plot points|moments)\b/;
/** Splits a list of events into scenes: "Things that happen: band practice, driving to the lake". */
const eventsIn = (text: string): string[] => {
  const all = listedIn(text);
  // "She wants to leave, alone" is one event; several clauses with verbs are several events.
  return !hasVerb(text) || (all.length > 2 && all.every(hasVerb)) ? all : [text];
};
const listedIn = (text: string): string[] =>
  text
    .replace(/\.$/, '')
    .split(/, (?:and (?:then )?)?|; /)
    .map(event => event.replace(/^(\p{L}+ing)\b/iu, verb => `You ${ingFormToBaseForm(verb.toLowerCase())}`))
    .map(event => `${event[0]!.toUpperCase()}${event.slice(1)}.`);

/** Splits the actions in "You fix the barn, plant the garden and meet the neighbours". */
function deedsIn(text: string): string[] {
  const [, before = '', list = '', rest = '.'] =
    /^(.{0,40}?)\b[Yy]ou (\p{Ll}+ [^.:]+?, [^.:]+)(\.|: .+)$/u.exec(text) ?? [];
  const deeds = list.split(/, (?:and |then |and then )?| and (?=\p{Ll}+ (?:the|an?|out|your|to|some)\b)/u);
  const isList = deeds.length > 2 && deeds.every(deed => isVerb(deed.split(' ')[0]!) && deed.includes(' '));
  if (!isList) return [text];
  return deeds.map(
    (deed, i) => `${i || !before ? 'You' : `${before}you`} ${deed}${i === deeds.length - 1 ? rest : '.'}`,
  );
}

/** Replaces "Mum (Carol)" by the character's name. */
const withoutAlias = (text: string, people: readonly CompiledCharacter[]) =>
  text.replace(/\b\p{Lu}\p{Ll}+ \((\p{Lu}\p{Ll}+)\)/gu, (whole, name: string) =>
    people.some(({ short }) => short === name) ? name : whole,
  );
