import { baseOf, isVerb } from '../reading';
import {
  addressed,
  asWay,
  conditionIn,
  decisionIn,
  endingIn,
  endsIn,
  fromIng,
  guessing,
  towards,
  type Way,
  withLead,
} from './choices';
import { isOfClues, isOfPeople, isPlace, isScene } from './headings';
import { hourIn } from './hours';
import { named, ofStrangers } from './naming';
import { askedIn, type Deadline, deadlineIn, endingsListed } from './outcomes';
import type { Person } from './person';
import { addressing, ofEverybody, playerIn } from './player';
import { type Stage, stagesIn } from './stages';
import { hasVerb, type Statement, statementsOf } from './statements';
import { stepsIn } from './steps';
import { isDirection, isLimit, isMeta, isOfSecrets, isOver, isSecret, isShutBy, numbered, sharedWith } from './telling';

/** One thing that a plot tells of, and how the story comes to it. */
export interface Beat extends Statement {
  /**
   * What happens is told in its order; a clue is found in any; a truth comes to light before the end, after whatever brings it there; what is so
   * all the time is only known.
   */
  kind: 'happens' | 'brings' | 'truth' | 'known' | 'clue';
  /** What the player has to do for it: "row out to the light". */
  when?: string;
  /** It was long ago, and is told as its author tells it. */
  isHistory?: boolean;
}

/** What an author's plot has in it. */
export interface Plot {
  beats: Beat[];
  /** What the last scene begins with, and what can be decided in it. */
  finale: string;
  ways: Way[];
  /** When it has to be over. */
  deadline?: Deadline;
  goal?: string;
  premise?: string;
  /** From whom it has to be kept: then that is what can be decided. */
  unaware?: string;
  /** What only concerns whoever tells the story: rules, moods, what must never be. */
  directions: string[];
  /** Where and when it plays, one after the other. */
  stages: readonly Stage[];
  /** All of it, sentence by sentence, as the player is spoken to. */
  statements: readonly Statement[];
  /** What nobody knows before it has happened, and what only says how it may end. */
  ahead: ReadonlySet<Statement>;
  /** From there on it says what is behind it all. */
  behind: number;
  ends: ReadonlySet<Statement>;
  /** Its author tells what happens step by step: nothing else happens beside it. */
  hasSteps: boolean;
}

const closing =
  /^(?:in the end|at the end(?! of (?!the (?:story|game)))|finally,? you (?:have|must|can)|the (?:story|game) ends|it (?:all )?ends)\b/i;
const ending = /\bend(?:ing|ings)?\b|finale|conclusion|climax/;
const ownEnding = /^(?:good|happy|bad|sad|true|secret|alternative|ending \S+|\S+ ending)/;
const isRun = (label = '') =>
  /^(?:how (?:it|this|the story) (?:runs|goes|plays|unfolds|works)|course|timeline|what happens)\b/.test(label);

/** "Your landlord can’t find out" */
const unaware =
  /^(?:But |And )?((?:[Yy]our|[Hh]er|[Hh]is|[Tt]he) \p{Ll}+|(?:Mrs?\.? )?\p{Lu}\p{Ll}+)(?: (?:mrs? )?\p{L}+)? (?:can’t|cannot|must not|mustn’t|may not|must never|should never|is not allowed to) (?:find out|know|notice|see|hear)\b/u;

/** What is so when the story begins, and every day. */
const usual =
  /\b(?:every (?:day|week|night|morning|evening|\p{L}+day|year|month)|always|usually|often|most days|these days)\b/iu;
const aboutPlayer =
  /^(?:Now |Today |Tonight )(?:\p{L}[^,.]{0,40}, )?you\b|^(?:Now |Today |Tonight )?(?:\p{L}[^,.]{0,40}, |\p{L}+ (?:of|being) [^,.]{0,40}? )?(?:you, an? [^,]+, (?:are|have)\b|you (?:are|’re|play|inherit|come|came|wake|live|work|just|recently|move|arrive|start|have (?:just |recently )?(?:been|moved|inherited|arrived|started|come|lost))|your \p{L}+ is)\b/iu;
/** Who somebody is, or where and when it all plays. */
const introducing =
  /^(?:There(?:’s| is| are) an? .*\b(?:called|named)\b|[^ ]+(?: [^ ]+){0,2}, (?:\p{L}+ )?\d{3,4}\.$)/u;
const bringing =
  /\b(?:tells? you (?:everything|the truth|all|what happened)|confess(?:es)?|comes? clean|truth comes out|admits? (?:it|everything)|(?:find|learn|discover)s? (?:out )?the truth|opens? up|breaks? down and)\b/i;
const wanting =
  /\b(?:you (?:have to|must|need to|want to|are trying to|are here to)|your (?:goal|job|task|mission) is to|sent to|(?:wants?|asks?|begs?) (?:somebody|someone|you) to|^You .*\b(?:has|have) to) (.+?)\.?$/i;

/** How things stand when it begins: nobody sees them happen. */
const standing =
  /^(?:There (?:is|are)\b|(?:\p{L}[^ ,.]* ){1,4}?(?:is|are|has|have|owes?|owns?|belongs?|lives?|works?|needs?|stands?|lies?|runs? out|costs?|knows?|hates?|loves?)\b)/u;

const offering = /\b(?:offers?|asks?|begs?|wants?|demands?|gives) (?:you|to)\b/;

const today = /^(?:Tonight|Today|This (?:morning|evening|afternoon|week))\b(?! you\b)/;

/** How much of a sentence the opening has told already. */
const KNOWN = 0.6;

/** How it came to this: nobody sees it happen now. */
const longAgo =
  /\b(?:\p{L}+ (?:years?|months|decades|centuries) ago|[Ww]hen (?:you|he|she|they|\p{Lu}\p{Ll}+) (?:was|were) (?:\p{L}+|\d+)(?= |,)|(?:had|has) by then|ever since|as a (?:child|girl|boy))\b/u;

/** "It was Lottie who took her" says that Lottie took her. */
const clefted =
  /^(?:But |And |So )?[Ii]t (?:was|is) (?:really |actually )?(\p{Lu}\p{L}+(?: \p{Lu}\p{L}+)?) who (?=\p{L})/u;

/** "And there is this: …" */
const announcing =
  /^(?:And |But |So )?(?:there(?: is|’s) this|here(?: is|’s) (?:the thing|how|why)|the thing is|one more thing): ?(?=\p{L})/iu;

/** What follows the list below "What happens:" stands below nothing any more. */
const afterRun = (all: readonly Statement[]): Statement[] =>
  all.map((one, i) =>
    isRun(one.label) && !one.isItem && all.slice(0, i).some(({ label, isItem }) => isItem && label === one.label)
      ? { ...one, label: undefined }
      : one,
  );

/** So many ways out of a story are weighed against each other: nobody reads a longer list. */
const MAX_WAYS = 40;

/** Takes a plot apart: what happens in it, what is kept back, how it may end, and what is none of the player's business. */
export function readPlot(written: string, opening: string, people: readonly Person[]): Plot {
  // "You are me, Nina": what is the author’s is the player’s.
  const isMine = /\byou(?:’re|'re| are) me\b/i.test(written);
  const yours = (text: string) =>
    isMine
      ? text
          .replace(/\bmy\b/gi, word => (word[0] === 'M' ? 'Your' : 'your'))
          .replace(/\bme\b/g, 'you')
          .replace(/\bI am\b/g, 'you are')
          .replace(/\bI\b/g, 'you')
      : text;
  const address = addressing(
    people.map(({ short }) => short),
    true,
    playerIn(written, opening, people),
  );
  const all = named(
    ofEverybody(ofStrangers(afterRun(statementsOf(written)), people))
      .map((one, i, all) => ({
        ...one,
        text: whole(
          address(
            addressed(withoutAlias(yours(one.text).replace(announcing, '').replace(clefted, '$1 '), people)),
            isScene(one.label) && one.block !== all[i - 1]?.block,
          ),
        ),
      }))
      .flatMap(one =>
        (planned.test(one.label ?? '') ? eventsIn(one.text) : deedsIn(one.text)).map(text => ({ ...one, text })),
      ),
    people,
  );
  const placed = stagesIn(
    all,
    opening,
    people.map(({ short }) => short),
  );
  const listed = endingsListed(all);
  const steps = placed.stages.length ? undefined : stepsIn(all.filter(one => !listed.used.has(one)));
  const { stages: own, used: staged } = steps?.stages.length ? steps : placed;
  const hasSteps = own === steps?.stages;
  // What is new today is heard of first.
  const news = hasSteps
    ? all
        .slice(
          0,
          all.findIndex(one => staged.has(one)),
        )
        .filter(({ text, label }) => !label && today.test(text) && sharedWith(text, opening) < KNOWN)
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
  // What has happened is asked for more than where it plays.
  plot.premise = all.find(({ label = '' }) => /^what (?:has )?happened\b/.test(label) && !isOfSecrets(label))?.text;
  /** After its course a plot says what is behind it all. */
  const behind = hasSteps ? all.findIndex(one => staged.has(one)) : all.length;
  plot.behind = behind;
  ways.push(...listed.ways.slice(0, MAX_WAYS));
  /** Who did it comes out when somebody has been named, and nothing of it before. */
  const isGuessed = listed.ways.some(way => guessing.test(way.do));
  /** Where an author says what is secret, everything else is not. */
  const areSecretsApart = all.some(({ label = '' }) => isOfSecrets(label));
  const lastListed = all.findLastIndex(one => listed.used.has(one));
  const firstScene = all.findIndex(({ label }) => isScene(label));
  // What the player may do in the last sentences of a plot ends it, whether it says so or not.
  const lastEvent = all.findLastIndex(({ text, label }) => !conditionIn(text) && !isDirection(text, label));
  let isEnding = false;
  let darkBlock = -1;
  let historyBlock = -1;
  let closingBlock = -1;
  for (const [i, one] of all.entries()) {
    const { text, label = '' } = one;
    if (listed.used.has(one) || staged.has(one)) continue;
    // Where its endings are listed, what else stands beside a decision is for whoever tells it.
    if (isMeta(text) || numbered.test(text) || (listed.ways.length && /\b(?:decision|choice)\b/.test(label))) {
      directions.push(text);
      continue;
    }
    // "At 4:12 the train comes", and nothing has an hour after it.
    const isLastHour =
      !plot.deadline &&
      i >= all.length / 2 &&
      opening !== '' &&
      hourIn(text) !== undefined &&
      !isOver(text) &&
      !all.slice(i + 1).some(one => hourIn(one.text));
    const due = deadlineIn(text, isLastHour ? 'the end' : label);
    if (due && !plot.deadline) {
      plot.deadline = due;
      plot.finale = due.told;
      continue;
    }
    // What follows the endings says how they are told.
    if (listed.ways.length && i > lastListed && !isScene(label) && !isOfClues(label) && !isOfSecrets(label)) {
      directions.push(text);
      continue;
    }
    if (isOfClues(label) || isRun(label)) {
      if (isShutBy(text) || isMeta(text)) continue;
      beats.push({ ...one, kind: isRun(label) ? 'happens' : 'clue' });
      continue;
    }
    // "Right.", "Now the snag."
    if (/^(?:\p{L}+|Now the \p{L}+|Here’s the \p{L}+|And there is this)\.$/u.test(text) && !isOfSecrets(label))
      continue;
    // "At the end comes the coronation. All the court is there." is one scene, the last.
    if (closing.test(text)) closingBlock = one.block;
    if ((isGuessed || hasSteps) && one.block === closingBlock && !conditionIn(text) && !decisionIn(text)) {
      plot.finale = [plot.finale, text].filter(Boolean).join(' ');
      continue;
    }
    if (isGuessed && !isScene(label) && !/^You\b/.test(text) && !isDirection(text, label)) {
      beats.push({
        ...one,
        kind:
          (areSecretsApart || (hasSteps && i < behind && !isSecret(text))) && !isOfSecrets(label) ? 'known' : 'truth',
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
    if (isShutBy(text)) continue;
    if (isLimit(text) || (!ending.test(label) && !closing.test(text) && isDirection(text, label))) {
      directions.push(text);
      continue;
    }
    plot.premise ??= (/\byou\b/i.test(text) || isPlace(label)) && hasVerb(text) ? text : undefined;
    const ends = endsIn(text).filter(way => !/\b(?:someone|somebody|anyone|anybody|something)\b/.test(way.do));
    const isOverThen = endingIn(text) === '';
    if (ends.length) {
      if (ways.length < MAX_WAYS) ways.push(...ends);
      continue;
    }
    // "You open the chest. The story ends."
    if (isOverThen) {
      const last = beats.pop();
      if (last?.when)
        ways.push({ ...asWay(last.when), outcome: [last.text.replace(/^You [^.]+\. /, '')], isAlways: true });
      else if (last) plot.finale = last.text;
      continue;
    }
    const isDecision = /\byou (?:\p{L}+ ){0,3}(?:decide|choose|pick)\b|\basks? you (?:if|whether)\b/iu.test(text);
    const found = isDecision ? undefined : conditionIn(text);
    // "If you don’t pay, it closes" says how things stand, and leaves nothing to do.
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
      // "He offers you the stone if you stay. You have to decide."
      const [last, lead] = [beats.at(-1), all[i - 1]];
      if (last && lead && !plot.finale && last.block === one.block && offering.test(lead.text)) {
        // "He" is whoever was told of last.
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
      ways.push(...decision.ways.map(way => withLead(way, lead?.text ?? '')));
    } else if (condition && endingIn(condition.follows) !== undefined) {
      const follows = endingIn(condition.follows)!;
      ways.push({ ...asWay(condition.when), outcome: follows ? [`${follows}.`] : [], isAlways: true });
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
          ? { ...asWay(own), ...(follows && { outcome: [follows[0]!.toUpperCase() + follows.slice(1)] }), ...kind }
          : { do: '', outcome: [text], ...kind },
      );
    } else if (isEnd) plot.finale = [plot.finale, timeTo(text)].filter(Boolean).join(' ');
    else {
      plot.goal ??= wanting.exec(text)?.[1] ?? (/goal|objective|mission|quest/.test(label) ? text : undefined);
      const isBegun = opening !== '' && !isScene(label) && sharedWith(text, opening) >= KNOWN;
      const isPremise =
        opening !== '' &&
        !coming.test(text) &&
        (isThreat ||
          (one.block === all[0]!.block &&
            (standing.test(text) || (isOver(text) && !/\b(?:when|then|suddenly)\b/i.test(text)))) ||
          i < firstScene ||
          (i === 0 && /^You\b/.test(text)) ||
          introducing.test(text) ||
          (aboutPlayer.test(text) && (one.block === all[0]!.block || i < all.length / 4)));
      const isHistory =
        (longAgo.test(text) || one.block === historyBlock) &&
        !/^You\b/.test(text) &&
        // What the player has lived through is no news to them.
        !(opening !== '' && longAgo.test(text) && /\byou (?!and\b)\p{L}+/u.test(text) && !/\bwhen you\b/.test(text)) &&
        !isScene(label);
      if (isHistory) historyBlock = one.block;
      beats.push({
        ...one,
        text: condition ? `You ${condition.when}. ${condition.follows}` : text,
        when: condition?.when,
        ...(isHistory && { isHistory }),
        kind: isHistory
          ? 'truth'
          : isPlace(label) || isOfPeople(label) || (usual.test(text) && !isScene(label) && i < all.length / 2)
            ? 'known'
            : i > behind && !label && !condition && !/\byou(?:r|rs)?\b/i.test(text)
              ? 'truth'
              : bringing.test(text)
                ? 'brings'
                : ((isSecret(text, label) && (isOfSecrets(label) || !isNow(text))) ||
                      (one.block === darkBlock && (isOver(text) || /^(?:He|She|It|They|Her|His)\b/.test(text)))) &&
                    !/^You\b/.test(text) &&
                    !isScene(label)
                  ? 'truth'
                  : isBegun ||
                      isPremise ||
                      hasSteps ||
                      (opening !== '' && !isScene(label) && !condition && !isHappening(text))
                    ? 'known'
                    : 'happens',
      });
      // Whatever follows a secret in its paragraph belongs to it.
      if (beats.at(-1)!.kind === 'truth') darkBlock = one.block;
    }
  }
  plot.premise ??= (all.find(({ text, label }) => hasVerb(text) && !isSecret(text, label)) ?? all[0])?.text;
  const question = askedIn(
    all,
    people.map(({ short }) => short),
  );
  if (question) plot.finale = [plot.finale, question].filter(Boolean).join('\n\n');
  // Without an end of its own a plot comes to the last thing that happens in it.
  const happening = beats.filter(({ kind }) => kind === 'happens');
  const last = happening.at(-1);
  const isComing = last !== undefined && coming.test(last.text);
  if (!plot.finale && last && last === beats.at(-1) && (happening.length > 2 || isComing) && !last.when) {
    let from = isScene(last.label) ? happening.findIndex(({ block }) => block === last.block) : happening.length - 1;
    // "He hasn’t aged" needs the sentence that says who.
    while (from > 1 && /^(?:He|She|It|They|His|Her)\b/.test(happening[from]!.text)) from--;
    const end = happening.slice(from);
    plot.finale = end
      .map(({ text }) => text.replace(/^(?:But|And) \p{L}/u, begin => begin.at(-1)!.toUpperCase()))
      .join(' ');
    plot.beats = beats.filter(beat => !end.includes(beat));
  }
  return plot;
}

/** "If Lina gives the moon back, it leaves her a little light": what somebody else may be brought to do ends a story, too. */
function othersWay(text: string): Way | undefined {
  const [, when = '', follows = ''] = /^(?:If|When|Once) ([^,]+), (?:then )?(.+)$/u.exec(text) ?? [];
  const does = when && towards(when[0]!.toUpperCase() + when.slice(1));
  return does?.startsWith('Let ') ? { do: does, outcome: [follows[0]!.toUpperCase() + follows.slice(1)] } : undefined;
}

/** "He makes an offer: keep quiet, and he lets you go." "Or you can tell everybody." */
function offerIn(text: string, beats: Beat[]): ReturnType<typeof decisionIn> {
  const other = /^Or (?:else )?you (?:can |could |may )?(.+)$/i.exec(text)?.[1];
  const last = beats.at(-1);
  const [, before = '', one = ''] =
    (other && last && /^(.+?)(?:: | (?:if|can) you | you (?:can|could|may) )(.+)/.exec(last.text)) || [];
  if (!other || !one) return undefined;
  beats.pop();
  const [, first = one, follows = ''] =
    /^(.+?)(?:,? and (?=(?:he|she|it|they|you|the|\p{Lu})\b)|, )(.+)/u.exec(one) ?? [];
  const way = asWay(first);
  if (follows) way.outcome.push(follows[0]!.toUpperCase() + follows.slice(1));
  return { before, ways: [way, asWay(other)] };
}

const moving =
  /\b(?:on (?:the|their|his|her) way|(?:is|are) (?:coming|approaching|about to)|then|suddenly|one (?:day|night|morning|evening)|tonight|at last|after that|every time)\b/i;
/** "But the villagers are on their way with torches": it is still to come. */
const coming =
  /\b(?:is|are) (?:\p{L}+ )?(?:on (?:the|their|his|her|its) way|coming|approaching|getting closer|about to)\b/u;
const states =
  /^(?:is|are|was|were|has|have|had|lives?|owns?|owes?|keeps?|knows?|wants?|needs?|hates?|loves?|works?|costs?|stands?|lies|hangs?|sits?|belongs?|weighs?|hums?|counts?|remembers?|thinks?|believes?|means?|takes?|looks?|smells?|leads?|seems?|will|would|can|could|must|may|do|does|did|don’t|doesn’t|didn’t|isn’t|aren’t|won’t|can’t)$/;
/** Whether something happens in it that somebody can see, and nothing is only so. */
function isHappening(text: string): boolean {
  if (moving.test(text)) return true;
  if (isOver(text) || !hasVerb(text.replace(/[.,;:!?]/g, ''))) return false;
  const words = text.replace(/[.,;:!?“”]/g, '').split(' ');
  const verb = words
    .slice(1, 8)
    .find(word => states.test(word) || (/^\p{Ll}+(?:s|ed)$/u.test(word) && isVerb(baseOf(word))));
  return verb === undefined || (!states.test(verb) && !/ed$/.test(verb));
}

/** "Lucien tries to poison you" happens before the player’s eyes. */
const isNow = (text: string) =>
  /\byou\b/i.test(text) && !isOver(text) && !/\b(?:secret|truth|nobody|no one|actually|reality)\b/i.test(text);

/** "The story ends when you accuse someone": then it is time to. */
const timeTo = (text: string) => {
  const when = /^(?:the (?:story|game)|it)(?: all)? ends (?:when|once|as soon as) you (.+)$/i.exec(text)?.[1];
  return when ? `It is time to ${when}` : text;
};

/** What comes of a decision belongs to it, whatever words it is told in. */
function comesTo(ways: Way[], { when, follows }: { when: string; follows: string }) {
  const way = asWay(when);
  // "If you accuse anybody else" is a way of its own, whoever that is.
  if (/\b(?:some|any)(?:one|body) else\b/.test(when)) {
    ways.push({ ...way, outcome: [follows], isGood: false });
    return;
  }
  const wordsIn = (text: string): string[] => text.toLowerCase().match(/\p{L}+/gu) ?? [];
  const asked = /\bone\b/.test(when) ? wordsIn(when) : [];
  const fitOf = (one: Way) => {
    const shared = sharedWith(way.do, one.do);
    if (shared > 0.5 || !asked.length) return shared > 0.5 ? 1 + shared : 0;
    // "If you say the new one": only the word that no other way has tells which is meant.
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

/** "Jimmy, who owed Sal 900 dollars." is a sentence without its "who", and "A wet rope in his cabin." one without "there is". */
export const whole = (text: string) => {
  if (/^An? (?:\p{Ll}+ ){1,4}(?:in|on|under|behind|at|from|near|beside) [^,]+$/u.test(text) && !hasVerb(text))
    return `There is ${text[0]!.toLowerCase()}${text.slice(1)}`;
  // "Anneke, a young widow who has brought two suitcases."
  const [, name = '', what = ''] = /^(\p{Lu}\p{L}+(?: \p{Lu}\p{L}+)?), (an? [^,]+)$/u.exec(text) ?? [];
  if (name && !hasVerb(what.split(' who ')[0]!)) return `${name} is ${what}`;
  const [, who = '', rest = ''] = /^([^,]{3,60}), who ((?:is|was|has|had|\p{Ll}+(?:s|ed))\b[^,]+)$/u.exec(text) ?? [];
  const isSentence =
    /\b(?:and|but|while|when)\b/.test(who) ||
    who
      .split(' ')
      .some(
        word => /^(?:is|are|was|were|has|have|had)$/.test(word) || (/^\p{Ll}+s$/u.test(word) && isVerb(baseOf(word))),
      );
  return who && !isSentence ? `${who} ${rest}` : text;
};

const planned = /\b(?:happens?|events|scenes|beats|plot points|moments)\b/;
/** "Things that happen: band practice, driving to the lake": a scene each. */
const eventsIn = (text: string): string[] => {
  const all = listedIn(text);
  // "She wants to leave, alone" is one thing; four clauses in a row are four.
  return !hasVerb(text) || (all.length > 2 && all.every(hasVerb)) ? all : [text];
};
const listedIn = (text: string): string[] =>
  text
    .replace(/\.$/, '')
    .split(/, (?:and (?:then )?)?|; /)
    .map(event => event.replace(/^(\p{L}+ing)\b/iu, verb => `You ${fromIng(verb.toLowerCase())}`))
    .map(event => `${event[0]!.toUpperCase()}${event.slice(1)}.`);

/** "You fix the barn, plant the garden and meet the neighbours": one after another. */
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

/** "Mum (Carol) is selling the house" is said of Carol. */
const withoutAlias = (text: string, people: readonly Person[]) =>
  text.replace(/\b\p{Lu}\p{Ll}+ \((\p{Lu}\p{Ll}+)\)/gu, (whole, name: string) =>
    people.some(({ short }) => short === name) ? name : whole,
  );
