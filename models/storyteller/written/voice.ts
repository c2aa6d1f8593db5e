import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { upperFirst } from '../../language/pronouns';
import { narrationNameOf } from '../names';
import { isVerb } from '../reading';
import { baseFormOfPresentVerb, type SentenceSubject, toFirstOrSecondPerson } from './grammaticalPerson';
import { toTypographicQuotes } from './statements';

/** One line from the author's example dialogue, with the line that it answers. */
export interface ExampleLine {
  to?: string;
  /** With narration: “He left,” says Edith. */
  told: string;
  said: string;
}

/** A character's manner of speaking, recognized from example dialogue and description. */
export interface Voice {
  /** Uses their name instead of "I": "Brakka go first". */
  isByName: boolean;
  /** Leaves out articles: "Is trap". */
  isBroken: boolean;
  /** Uses no short forms: "I am not able to". */
  isFormal: boolean;
  /** Speaks in capitals: "GOOD MORNING". */
  isLoud: boolean;
  /** What they call other people: "Boots", "love". */
  calls?: string;
}

const wordsIn = (text: string) => text.toLowerCase().match(/[\p{L}’]+/gu) ?? [];

const quotedIn = (text: string) => [...text.matchAll(/“([^“”]+)”/g)].map(([, said]) => said!.trim());
const gestureIn = (text: string) => /\*([^*]{3,120})\*/.exec(text)?.[1]?.trim();

/** Adds the speaker after the first sentence: “said,” says Edith. “And said.” */
export function addSpeaker(said: string, name: string): string {
  // Quotations inside speech get single quotation marks.
  const text = said
    .trim()
    .replace(/\s+/g, ' ')
    .replace(/“([^“”]*)”/g, '‘$1’');
  const [, first = text, rest = ''] = /^(.{3,}?[.!?…])(?:\s+(.+))?$/s.exec(text) ?? [];
  const begun = first.replace(/\.$/, ',').replace(/(?<=[^.!?,…])$/, ',');
  return `“${begun}” says ${name}.${rest ? ` “${rest}”` : ''}`;
}

/** Reads example dialogue in any of the usual formats. */
export function parseExampleDialogue(written: string | null | undefined, name: string): ExampleLine[] {
  const short = narrationNameOf({ name });
  const lines: ExampleLine[] = [];
  let to: string | undefined;
  for (const row of (written ?? '').split('\n')) {
    const text = toTypographicQuotes(row.replace(/<[^<>]*>/g, '').replace(/^\s*[-•]\s*/, '')).trim();
    if (!text) continue;
    const [, who = '', rest = text] = /^([^:“*]{1,40}):\s*(.+)$/.exec(text) ?? [];
    if (/^\{\{user\}\}$|^(?:you|user|the player|player)$/i.test(who)) {
      to = (quotedIn(rest)[0] ?? rest).replace(/\*[^*]*\*/g, '').trim();
      continue;
    }
    const quotes = quotedIn(rest);
    const gesture = gestureIn(rest);
    const said = (quotes.length ? quotes.join(' ') : rest.replace(/\*[^*]*\*/g, ''))
      .replaceAll('{{char}}', () => short)
      .trim();
    // A line without speech contains only an action.
    if (!said && gesture) lines.push({ said: '', told: gestured(gesture, name) });
    if (!said || said.length > 600) continue;
    // The line already names its speaker.
    if (/” (?:says|asks|adds|whispers|mutters|answers|shouts) \p{Lu}/u.test(rest) && !gesture) {
      lines.push({ to, said: said.replace(/,(?= )/, '.'), told: rest });
      to = undefined;
      continue;
    }
    const does = gesture ? ` ${gestured(gesture, name)}` : '';
    lines.push({ to, said, told: `${does ? `${does.trim()} ` : ''}${addSpeaker(said, short)}` });
    to = undefined;
  }
  return lines;
}

/** Turns "*rubs his neck*" into a sentence. */
function gestured(gesture: string, name: string): string {
  const text = gesture.replace(/[.!]$/, '');
  // "*the window freezes over*" already has a subject.
  return /^\p{Ll}/u.test(text) &&
    !/^(?:the|an?|his|her|their|its|my|your|there|it|he|she|they|everything|something|both)\b/.test(text)
    ? upperFirst(`${narrationNameOf({ name })} ${text}.`)
    : `${upperFirst(text)}.`;
}

export function createCharacterVoice(name: string, lines: readonly ExampleLine[], about: string): Voice {
  const said = lines.map(line => line.said).join(' ');
  const words = wordsIn(said);
  const has = (...some: string[]) => words.some(word => some.includes(word));
  const short = narrationNameOf({ name }).toLowerCase();
  const isLong = words.length > 24;
  const [, calls] =
    /\bcalls? (?:the player|\{\{user\}\}|you|everyone|everybody|people|them) (?:always )?[“‘"']([^”’"']{2,20})[”’"']/i.exec(
      toTypographicQuotes(about),
    ) ?? [];
  return {
    isLoud: said.length > 8 && said === said.toUpperCase() && said !== said.toLowerCase(),
    isByName: has(short) && !has('i', 'i’m', 'me', 'my'),
    isBroken:
      /\bbroken (?:english|sentences|speech)\b|never says? [“‘’"']the\b/i.test(toTypographicQuotes(about)) ||
      (isLong && !has('the', 'a', 'an')),
    isFormal:
      /\b(?:polite|formal|robot|computer|butler|old-fashioned)\b/i.test(about) &&
      !/\p{L}’(?:m|ve|re|ll|t)\b/u.test(said),
    calls,
  };
}

const short: [RegExp, string][] = [
  [/\bI am\b/g, 'I’m'],
  [/\bI have (?=(?:been|never|\p{L}+ed|lost|seen|known|had)\b)/gu, 'I’ve '],
  [/\bI will not\b/g, 'I won’t'],
  [/\bI will\b/g, 'I’ll'],
  [/(?<=\b(?:do|does|did|is|was|are|were|has|have|had|could|would|should)) not\b/g, 'n’t'],
  [/\bcannot\b/g, 'can’t'],
  [/\bIt is\b/g, 'It’s'],
];

/**
 * Removes descriptions that characters don't use about themselves: "The old Dr Falk, who founded the hospital, takes
 * it".
 */
const withoutPraise = (text: string, names: readonly string[]) =>
  text
    .replace(
      new RegExp(
        `^(?:The |Poor |Dear )?(?:old |young |little |poor )?(${names
          .toSorted((a, b) => b.length - a.length)
          .map(escapeRegExp)
          .join('|')}), (?:who|whose) [^,.]+, (?=\\p{Ll})`,
        'iu',
      ),
      '$1 ',
    )
    .replace(new RegExp(`^The (?:old|young|little|poor) (${names.map(escapeRegExp).join('|')})\\b`, 'u'), '$1');

/** Changes a sentence about a character to their own words; undefined if that can't be done reliably. */
export function toCharactersOwnWords(
  written: string,
  who: SentenceSubject & { name: string },
  voice: Voice,
  others: readonly string[],
): string | undefined {
  const sentence = withoutPraise(written, who.names).replace(/ (?:secretly|really|actually) (?=\p{Ll})/gu, ' ');
  const told = retold(sentence, who, voice, others);
  return voice.isLoud ? told?.toUpperCase() : told;
}

function retold(sentence: string, who: SentenceSubject & { name: string }, voice: Voice, others: readonly string[]) {
  const shortName = narrationNameOf(who);
  if (voice.isByName) {
    const named = who.pronoun
      ? sentence.replace(new RegExp(`(?<=^|[.!?] )${escapeRegExp(who.pronoun)}\\b`, 'gi'), () => shortName)
      : sentence;
    return voice.isBroken ? broken(named) : named;
  }
  // "The killer is Jimmy" becomes "It was me."
  const guilty =
    /^The (?:\p{L}+ ){0,2}(?:killer|murderer|culprit|thief|traitor|spy|liar|one) (?:is|was) (.+?)\.?$/iu.exec(
      sentence,
    )?.[1];
  if (guilty && who.names.includes(guilty)) return 'It was me.';
  const told = toFirstOrSecondPerson('I', sentence, who, [...others, ...namedFirst(sentence, who)]);
  if (!told) return undefined;
  const spoken = voice.isFormal ? told : short.reduce((text, [long, short]) => text.replace(long, () => short), told);
  const own = agreed(spoken)
    // "I hide that …" becomes the fact itself.
    .replace(/^I (?:hide|am hiding|’m hiding|keep secret) that (\p{L})/u, (_, letter: string) => letter.toUpperCase())
    .replace(/\bI and you\b/g, (_, at: number) => (at ? 'you and I' : 'You and I'))
    .replace(/\bI and ((?:(?:Miss|Mrs?|Ms|Dr) )?\p{Lu}\p{L}+)(?= \p{Ll})/gu, '$1 and I');
  return voice.isBroken ? broken(own) : own;
}

/**
 * Changes a sentence in which the character is only the object: "Ann telephoned her on Thursday, and the letter is
 * hers". Undefined if that can't be done reliably.
 */
export function toOwnWordsAsObject(text: string): string | undefined {
  if (/^(?:He|She|They|His|Her)\b/.test(text)) return undefined;
  const own = text
    .replace(/\bhers\b/g, 'mine')
    // Examples: "Viktor was his father", "Ann gave her a watch"
    .replace(
      /(?<=\b(?:is|was|became) )(?:his|her)(?= (?:\p{L}+ )?(?:father|mother|dad|mum|mom|brother|sister|son|daughter|husband|wife|uncle|aunt|cousin|grand\p{L}+|boss|friend|teacher|lover|partner|twin)\b)/gu,
      'my',
    )
    .replace(
      /(?<=\b(?:gave|gives|told|tells|sent|showed|taught|left|bought|made|wrote|promised|asked|helped|saved|raised|loved|loves|hated|hates|hit|found|saw|called|paid|hired|knew|knows|needs?) )(?:him|her)(?= (?:an?|the|to|some|his|everything|nothing|that|money)\b|[.,;])/g,
      'me',
    )
    .replace(
      /\b(?:her|him)\b(?=[,.;]| (?:on|at|in|to|from|and|that|about|with|for|up|out|back|again|down|here|there|alone|going|alive|yesterday|last|before|after)\b)/g,
      'me',
    );
  return /\b(?:he|she|his|hers?|him)\b/.test(own) ? undefined : own;
}

/** Corrects verbs later in the sentence: "I never lie, never steals", "I no longer knows". */
const agreed = (text: string) =>
  text
    .replace(/(?<=\bI (?:[^.,“”]+(?:,| and| or) )?(?:never|no longer|always|still|often) )\p{Ll}{3,}s\b/gu, verb =>
      isVerb(baseFormOfPresentVerb(verb)) ? baseFormOfPresentVerb(verb) : verb,
    )
    .replace(
      /(?<!\p{L})\p{Ll}{3,30}s(?= (?:everything|everybody|everyone|people|the|an?|my|out|up|in|on|anyone|anybody|nobody)\b)(?<=\bI(?:’m|’ve)? [^.“”]{1,120}(?:,| and| or) (?:never |always )?\p{Ll}{3,30})/gu,
      verb => (isVerb(baseFormOfPresentVerb(verb)) ? baseFormOfPresentVerb(verb) : verb),
    );

/**
 * In "Annis sold her last summer" or "Ines is Clara’s friend, and would like her to go" the pronoun may mean another
 * person.
 */
const namedFirst = (sentence: string, { names }: SentenceSubject) =>
  [
    ...sentence.matchAll(
      /(?:^(?!(?:The|This|That|They|There|She|Her|His|When|Then|And|But|For|Now|Nobody|Everybody|Everyone|All|One|Some|Most|Without|With|Really|Before|After|Since|Until|Sometimes|Once|Today|Still|Even|Only|Maybe|Perhaps|Under|Behind|Because|While|Not|Nothing|Somebody|Someone|People)\b)(\p{Lu}\p{Ll}{2,})(?=[ ,])|(?<= )(\p{Lu}\p{Ll}{2,})(?=’s\b)|(?<=\bthat )(\p{Lu}\p{Ll}{2,})(?= \p{Ll}))/gu,
    ),
  ]
    .flatMap(([, first, owner, told]) => first ?? told ?? [owner!, `${owner}’s`])
    .filter(name => !names.some(own => own.split(' ').includes(name)));

const broken = (text: string) => upperFirst(text.replace(/\b(?:the|an?) /gi, ''));
