import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { SampleStoryEnding, StoryOption, StoryScene } from '../../../world/story';
import { pastOf } from '../../language/inflect';
import { upperFirst } from '../../language/pronouns';
import { type CompiledCharacter, isDeadOrMissing } from './compiledCharacter';
import type { ConditionalEnding } from './course';
import { equivalentOptionPhrases } from './optionPhrases';
import { createOptionForEnding, guessCulpritPattern, oppositeOptionOf, type PlotOption } from './plotOptions';
import { mainWordsOf } from './statementKinds';
import { closed, lowercaseFirstLetter } from './statements';

interface End {
  /** Beginning of the last scene, in the author's words. */
  finale: string;
  ways: readonly PlotOption[];
  goal?: string;
  /** The character who must not learn of it. */
  unaware?: string;
  people: readonly CompiledCharacter[];
  /** Text told only after an accusation. */
  after: readonly string[];
  /** Facts that no character tells, but an action can reveal. */
  hidden: readonly string[];
}

const small = /^(?:the|a|an|of|to|in|into|on|at|it|and|for|with|from|your|his|her|their)$/;
const titled = (text: string) =>
  text
    .replace(/[.“”]/g, '')
    .split(/,| and | or /)[0]!
    .split(' ')
    .slice(0, 8)
    .filter((word, i, all) => i < all.length - 1 || !small.test(word))
    .map((word, i) => (i && small.test(word) ? word : upperFirst(word)))
    .join(' ');

/** Changes an option to the past tense: "Light the lamp and call them." becomes "You lit the lamp and called them." */
function done(way: string): string {
  if (/^Do not /.test(way)) return `You did not ${way.slice(7)}`;
  const verb = (word: string) => pastOf(word.toLowerCase());
  return `You ${way
    .replace(/^\p{L}+/u, word => verb(word))
    .replace(
      /(?<=(?:,| and|, and) )(\p{Ll}{2,})(?= (?:the|a|an|it|him|her|them|your|his|their|to|for|with|back|away|home|nothing|everything|something|nobody|everybody)\b)/gu,
      word => verb(word),
    )}`;
}

/** Reactions of characters to an ending without a text by the author. */
const takes = {
  good: [
    '{a} says nothing for a moment. Then {a} nods, slowly, like somebody who has been waiting for this longer than they knew.',
    'It takes a while until {a} can say anything. “Thank you,” says {a}, and it is plain for what.',
    '{a} looks at you as if for the first time. Whatever comes now, you have done this, and {a} was there.',
  ],
  sad: [
    '{a} does not try to stop you. After a while there is nothing left to say, and both of you know it.',
    '“I understand,” says {a}, and perhaps it is even true. Neither of you says goodbye.',
    '{a} turns away first. It is quieter than you thought it would be.',
  ],
  open: [
    '{a} looks at you, and nods. Neither of you says anything, and neither of you looks away.',
    '“So that’s it, then,” says {a}. It is not a question, and you do not answer it.',
  ],
  alone: [
    'It is done, and nobody can take it back. You stay a moment longer than you need to.',
    'You do not look back. There is nobody there who would have waved.',
  ],
};

/** Other messages that select an option. */
const more: [RegExp, string[]][] = [
  [
    /^Stay\b/,
    [
      'stay',
      'i stay',
      'not leaving',
      'stay here',
      'i kiss you',
      'i love you',
      'see you again',
      'come home with me',
      'marry me',
    ],
  ],
  [
    /^(?:Go|Come|Leave|Run|Escape) (?:away )?with \p{L}+\.$/u,
    ['come with you', 'go with you', 'come along', 'come too', 'follow you', 'right behind you'],
  ],
  [
    /^Keep it from /,
    ['hide it', 'hide her', 'hide him', 'hide them', 'say nothing', 'lie to', 'nobody here', 'keep quiet'],
  ],
  [/^Tell .+ the truth/, ['tell everything', 'tell all', 'confess', 'come clean', 'whole story', 'admit everything']],
  [/^Tell .+ everything/, ['tell the truth', 'confess', 'admit it', 'explain everything', 'introduce']],
  [
    /^Say nothing/,
    ['say nothing', 'keep quiet', 'stay silent', 'never tell', 'not tell', 'keep it to myself', 'let it go'],
  ],
  [
    /\bhow you feel\b/,
    ['love you', 'in love', 'my feelings', 'have a crush', 'fallen for you', 'like you', 'tell you something'],
  ],
  [/^Say goodbye/, ['goodbye', 'leave', 'go home', 'bye']],
];

/** Only some of the characters can be saved. */
const scarce =
  /\bonly (?:has |have )?(?:room|space|place|a seat|seats|enough [^.]{2,30}) for (?:one|two|three|\d+)\b|\b(?:room|space|seats?) for only\b|\bonly (?:one|two) (?:of \p{L}+ )?can\b/iu;

const bad =
  /\b(?:you (?:die|lose|are (?:killed|caught|arrested|trapped))|dies|dead|kills? you|hangs? you|destroyed|is lost|too late|alone|forever gone|never (?:see|speak|come|wake|leave))\b/i;

const good =
  /\b(?:saved?|happy|happily|free|crowned|reunited|rescued|healed|cured|celebrates?|hugs?|wins?|safe|friends? (?:again|forever))\b/i;

const losing = /^(?:do not|leave|let|abandon|refuse|give up|say goodbye|kill|betray|sacrifice|destroy|run|burn|lie)\b/i;
const isBad = ({ do: does, isGood, outcome }: PlotOption) =>
  isGood === false || (outcome.length ? bad.test(outcome.join(' ')) : isGood === undefined && losing.test(does));

/** Returns the words that select only this option. */
function ownWords(does: string, all: readonly PlotOption[]): string[] {
  const others = new Set(all.filter(way => way.do !== does).flatMap(way => mainWordsOf(way.do)));
  const own = mainWordsOf(does).filter(word => !others.has(word));
  // A name alone doesn't select an option about that character.
  const isName = (word: string) => new RegExp(`(?<!^)\\b${escapeRegExp(upperFirst(word))}\\b`).test(does);
  const words = own.filter(word => !isName(word));
  const verb = does.split(' ')[0]!.toLowerCase();
  const named = own.filter(isName).flatMap(name => {
    if (guessCulpritPattern.test(does)) return accusing(verb, name);
    // In a choice of winners the name is enough: "The winner is Pip!"
    const isChoice = all.filter(way => way.do.split(' ')[0]!.toLowerCase() === verb).length > 1;
    const isPrize = /^(?:Give (?:it|the prize)|Award|Choose|Pick|Vote|Elect|Crown)\b/.test(does);
    if (isChoice && isPrize)
      return [
        ...['choose', 'pick', 'winner is', 'prize goes to', 'vote for', verb].map(words => `${words} ${name}`),
        `${name} wins`,
      ];
    // "Give her the ticket" needs the ticket, not only a gift to her.
    const things = mainWordsOf(does).filter(word => !isName(word) && word !== verb);
    return things.length ? things.map(thing => `${thing} ${name}`) : [`${verb} ${name}`];
  });
  const isMade = /^(?:finish|make|find|fix|repair|save|help|bring|get|win|solve|build|reach|stop)\b/i.test(does);
  const made = isMade
    ? words.flatMap(word => ['make', 'cook', 'finish', 'help', 'do', 'take', 'find'].map(verb => `${verb} ${word}`))
    : [];
  return [...words, ...named, ...made];
}

/** "Accuse somebody else" stands for all characters without an option of their own. */
const suspected = (does: string, all: readonly PlotOption[], people: readonly CompiledCharacter[]) =>
  guessCulpritPattern.test(does) && /\belse\b/.test(does)
    ? people
        .filter(({ short }) => !all.some(way => way.do.includes(short)))
        .flatMap(({ short }) => accusing(does.split(' ')[0]!.toLowerCase(), short.toLowerCase()))
    : [];

const accusing = (verb: string, name: string) => [
  `${verb} ${name}`,
  `it was ${name}`,
  `${name} did it`,
  `${name} killed`,
  `${name} is the killer`,
  `${name} is the murderer`,
  `killer is ${name}`,
];

/** Creates the last scene with its options and endings. */
export function createFinalScene({ finale, ways: all, goal, unaware, people, after, hidden }: End): {
  scene: StoryScene;
  endings: SampleStoryEnding[];
  /** Options that can end the story before its last scene. */
  always: StoryOption[];
  outcomes: ConditionalEnding[];
} {
  const [first] = people;
  const ways = all.filter(({ isVain }) => !isVain);
  const open = ways.map(way => (way.do ? way : { ...way, do: createOptionForEnding(way.outcome[0]!) }));
  // With "There is only room for two", one character has to stay behind.
  if (!open.length && people.length > 1 && scarce.test(finale))
    open.push(...people.slice(0, 3).map(({ short }): PlotOption => ({ do: `Take ${short} with you.`, outcome: [] })), {
      do: 'Stay behind, and let the others go.',
      outcome: [],
      isGood: false,
    });
  if (open.length === 1 && open[0]!.do)
    open.push(
      guessCulpritPattern.test(open[0]!.do)
        ? { do: `${open[0]!.do.split(' ')[0]} somebody else.`, outcome: [], isGood: false }
        : oppositeOptionOf(open[0]!),
    );
  if (!open.length && unaware) {
    const who = /^(?:The|Your|His|Her)\b/.test(unaware) ? lowercaseFirstLetter(unaware) : unaware;
    open.push({ do: `Keep it from ${who}.`, outcome: [] }, { do: `Tell ${who} everything.`, outcome: [] });
  }
  if (!open.length && goal)
    open.push(
      { do: closed(upperFirst(goal)), outcome: [], isGood: true },
      { do: 'Let it go.', outcome: [], isGood: false },
    );
  if (!open.length)
    open.push(
      { do: first ? `Stay with ${first.short}.` : 'Stay.', outcome: [], isGood: true },
      { do: first ? `Say goodbye to ${first.short}.` : 'Leave.', outcome: [], isGood: false },
    );
  // The first option is also the default, so it should be the better one.
  if (open[1] && isBad(open[0]!) && !isBad(open[1])) open.splice(0, 2, open[1], open[0]!);
  const lead = upperFirst(
    finale
      .replace(/^(?:in|at) the end (comes?|arrives?|begins?|starts?) /i, 'now $1 ')
      .replace(/^(?:(?:in|at) the end(?! of\b)|finally|eventually),? /i, '')
      .replace(/[.,]$/, ''),
  );
  const waits = first ? `${first.short} looks at you, and waits. It is up to you now.` : 'It is up to you now.';
  const isWhen = /^(?:On|At|In|By|After|Before|During) [^,]+$/.test(lead) && lead.split(' ').length < 7;
  const text = isWhen
    ? `${lead}, it is up to you.`
    : lead
      ? `${closed(lead)}${/up to you|decide|time to/.test(lead) ? '' : ' It is up to you now.'}`
      : waits;
  const endings = open.map((way, i): SampleStoryEnding => {
    // Replaces the pronoun in "You accuse Odo: he drinks the poison himself."
    const [named, other] = people.filter(({ meant }) => meant.names.some(name => way.do.includes(name)));
    const outcome = way.outcome
      .map((one, at) =>
        closed(upperFirst(!at && named && !other ? one.replace(/^(?:He|She)\b/, () => named.short) : one)),
      )
      .join(' ');
    // An action can reveal a hidden fact: opening the parcel shows its contents.
    const about = mainWordsOf(way.do);
    const found = hidden.find(text => about.filter(word => mainWordsOf(text).includes(word)).length > 1);
    const isGood = way.isGood ?? !isBad(way);
    // An ending is neutral if the author hasn't written whether it is good.
    const isOpen = way.isGood === undefined && !outcome && isGood;
    const isHappy = good.test(outcome) && !bad.test(outcome) && !/\b(?:but|terrible|never)\b/.test(outcome);
    const isEven = !isHappy && way.isEven === true && way.isGood === undefined && !guessCulpritPattern.test(way.do);
    const takings = first ? takes[isOpen ? 'open' : isGood ? 'good' : 'sad'] : takes.alone;
    const taken = takings[i % takings.length]!.replaceAll('{a}', () => first?.short ?? '');
    return {
      type: isOpen ? 'neutral' : isEven ? 'bittersweet' : isGood ? 'happy' : isBad(way) ? 'tragic' : 'bittersweet',
      title: titled(way.state ?? (way.do || way.outcome[0]!)),
      // An ending is recognized by its first words, so text that may have been told before comes last.
      text: [outcome, ...after, after.length || outcome ? '' : taken, outcome ? '' : found]
        .filter(Boolean)
        .join('\n\n'),
      epilogue: way.state
        ? way.outcome.at(-1)!
        : way.do
          ? `${done(way.do)} ${isGood && !isOpen && !isEven ? 'You never wished it otherwise.' : 'You still think of it.'}`
          : outcome,
    };
  });
  const options = open.flatMap((way, ending): StoryOption[] => {
    if (way.state) return [];
    const does = way.do || closed(titled(way.outcome[0]!));
    const option: StoryOption = {
      do: does,
      on: [
        ...(way.on ? way.on.split('|') : []),
        ...ownWords(does, open),
        ...suspected(does, open, people),
        ...(more.find(([words]) => words.test(does))?.[1] ?? []),
      ].join('|'),
      so: `You ${lowercaseFirstLetter(does)}`,
      ending,
      ...(way.isAlways && { isEarly: true }),
    };
    // The question for the culprit lists all suspects, not only the right one.
    if (!guessCulpritPattern.test(does) || !/\belse\b/.test(does)) return [option];
    const verb = does.split(' ')[0]!;
    return people
      .filter(one => !isDeadOrMissing(one) && !open.some(way => one.meant.names.some(name => way.do.includes(name))))
      .map(({ short }) => ({
        ...option,
        do: `${verb} ${short}.`,
        on: accusing(verb.toLowerCase(), short.toLowerCase()).join('|'),
        so: `You ${verb.toLowerCase()} ${short}.`,
      }));
  });
  const placeOf = ({ do: does }: StoryOption) =>
    people.findIndex(({ short }) => guessCulpritPattern.test(does) && does.includes(short));
  // The alphabetical order gives no hint.
  const inOrder = options.toSorted((a, b) => {
    const [one, other] = [placeOf(a), placeOf(b)];
    return one < 0 || other < 0 ? Number(one < 0) - Number(other < 0) : a.do < b.do ? -1 : 1;
  });
  const isOwn = (way: PlotOption) => ways.some(one => one.do === way.do || one.outcome === way.outcome);
  return {
    endings,
    outcomes: open.flatMap(({ state }, i) => (state ? { state, ending: endings[i]! } : [])),
    // Without `on`, only the action itself selects the option.
    always: [
      ...options.flatMap(option =>
        isOwn(open[option.ending!]!)
          ? {
              ...option,
              on: guessCulpritPattern.test(option.do)
                ? option.on
                : equivalentOptionPhrases(option.do).join('|') || undefined,
            }
          : [],
      ),
      ...all.flatMap(({ isVain, do: does, outcome }): StoryOption[] =>
        isVain ? [{ do: does, so: `You ${lowercaseFirstLetter(does)} ${outcome.join(' ')}`, isWhole: true }] : [],
      ),
    ],
    scene: { name: 'end', recap: text, text, ask: inOrder.filter(({ ending }) => !open[ending!]!.isSecret) },
  };
}
