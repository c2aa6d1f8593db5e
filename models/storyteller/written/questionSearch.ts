import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { table } from '../../../kit/table';
import { applyReplacements } from '../../language/fillReplacements';
import { upperFirst } from '../../language/pronouns';
import { findAnswerTest, numberPattern } from '../answerFit';
import type { ReplyInProgress } from '../replyInProgress';
import { textOfMessage } from '../turn';
import type { CompiledCharacter } from './compiledCharacter';
import { type Fact, type FactIndex, type FactQuery, type FactSearchResult, wordMeaningsOf } from './facts';
import type { MinorCharacter } from './minorCharacters';
import { addSpeaker, toCharactersOwnWords, toOwnWordsAsObject } from './voice';

/** Words of a question that don't tell its subject. */
const asking = new Set(
  'ask tell know think remember mean happen thing people see say about look anyth someth noth everyth somebody nobody story really ever last still again good nice fine well all everybody person day time way place long today tonight now here please maybe honest all wonder whose there kind much many long exactly actually'.split(
    ' ',
  ),
);

const titles: Record<string, 'he' | 'she'> = table({
  miss: 'she',
  mrs: 'she',
  ms: 'she',
  aunt: 'she',
  mr: 'he',
  uncle: 'he',
});

const wordsOfName = (name: string): string[] =>
  [...wordMeaningsOf(name)].filter(word => word.length > 1 && !(word in titles) && !word.startsWith('~'));

/** All named characters of the story. */
export interface NamedCharacters {
  people: readonly CompiledCharacter[];
  strangers: readonly MinorCharacter[];
}

const everybodyIn = ({ people, strangers }: NamedCharacters) => [
  ...people.map(({ name, short, meant }) => ({ name, short, pronoun: meant.pronoun })),
  ...strangers.map(({ name }) => ({
    name,
    short: name.split(' ').at(-1)!,
    pronoun: titles[name.toLowerCase().split(' ')[0]!],
  })),
];

export const nameWordsOfCharacters = (known: NamedCharacters) =>
  new Set(everybodyIn(known).flatMap(({ name }) => wordsOfName(name)));

/** Returns the character that a pronoun refers to: the last one mentioned, not the speaker. */
function lastSpokenOf(
  pronoun: 'he' | 'she',
  known: NamedCharacters,
  before: string,
  listener: string,
): string | undefined {
  const text = before.replace(/” says [^.“”]{2,40}\./g, '”');
  const [last] = everybodyIn(known)
    .filter(one => one.name !== listener && (one.pronoun ?? pronoun) === pronoun)
    .map(one => ({ one, at: text.lastIndexOf(one.short) }))
    .filter(({ at }) => at >= 0)
    .sort((a, b) => b.at - a.at);
  return last?.one.name;
}

/** Returns the thing that "it" or "they" refers to, from the player's last messages. */
function lastThing(
  { turn, memory }: ReplyInProgress,
  facts: FactIndex,
  names: ReadonlySet<string>,
  areMany: boolean,
): string[] {
  const typed = turn.messages.filter(({ role }) => role === 'user').map(textOfMessage);
  for (const whole of [typed.at(-2) ?? '', memory.newest]) {
    const text = areMany ? (whole.match(/(?<!\p{L})\p{L}{3,40}s\b/gu) ?? []).join(' ') : whole;
    const words = [...wordMeaningsOf(text)].filter(
      word => facts.has(word) && !names.has(word) && !asking.has(word) && !word.startsWith('~'),
    );
    if (words.length) return words.slice(whole === memory.newest ? -2 : -3);
  }
  return [];
}

const counted = new RegExp(`(?:${numberPattern.source}) ((?:[\\p{L}’-]+ ?){1,3})`, 'giu');

/** Whether a sentence contains the number of these things. */
export const createCountTest =
  (words: ReadonlySet<string>) =>
  ({ text }: Fact) =>
    [...text.matchAll(counted)].some(([, what = '']) =>
      [...wordMeaningsOf(what)].some(word => words.has(word) && !word.startsWith('~')),
    );

/** Returns a test for sentences that can answer the question. */
function fitting(asked: string, names: ReadonlySet<string>, words: ReadonlySet<string>): FactQuery['fits'] {
  // "Eighteen compositions" is a number of things; a year is not.
  if (/\bhow (?:many|much)\b/.test(asked)) return createCountTest(words);
  // "What happened" asks for events, not for descriptions.
  if (/\bwhat (?:really |exactly )?happened\b/.test(asked))
    return ({ text, block }) => /^(?:plot|codex|opening)-/.test(block) && !/\b(?:is|are)\b/.test(text);
  if (/\b(?:who|whose|whom)\b/.test(asked)) {
    const said = wordMeaningsOf(asked);
    const isName = (word: string) => names.has(word) && !said.has(word);
    return ({ text }) =>
      [...wordMeaningsOf(text)].some(isName) || /\b(?:man|woman|nobody|everybody|people)\b/i.test(text);
  }
  // A reason may be in a sentence next to the subject, so any sentence fits.
  const fits = /\b(?:why|how come|what for)\b/.test(asked) ? undefined : findAnswerTest(asked);
  return fits && (({ text }) => fits(text));
}

/** Idioms, replaced by their plain meaning. */
const idioms: [RegExp, string][] = [
  [/\b(?:all right|alright)\b/g, 'well'],
  [/\bwhat (?:do you|does \p{L}+) want me to do\b/gu, 'what should i do'],
  [/\bright (?=now|away|here|there)/g, ''],
  // "Do you know whose it is?" becomes "whose is it".
  [
    /^(?:so |and |but )?(?:do|can|could|would) you (?:\p{L}+ )?(?:know|tell me|remember|see|guess) (?=(?:who|what|whose|where|when|why|how|which)\b)/gu,
    '',
  ],
  [/\bof course\b|\bby the way\b|\bat all\b|\bin the world\b|\bon earth\b/g, ''],
];

/** A question about children also matches "son" and "daughter". */
const kin: [RegExp, RegExp][] = [
  [/\b(?:any )?(?:children|kids|a child|a kid)\b/, /\b(?:sons?|daughters?|twins|little (?:boy|girl))\b/i],
  [/\b(?:married|a spouse|a partner)\b/, /\b(?:husbands?|wife|wives|widow(?:er)?|married|divorced|fiancée?)\b/i],
  [/\b(?:(?:any|your) )?(?:siblings|brothers or sisters|brothers and sisters)\b/, /\b(?:brothers?|sisters?|twin)\b/i],
  [/\byour (?:parents|family)\b/, /\b(?:mother|father|mum|mom|dad|parents|grandmother|grandfather|brother|sister)\b/i],
];

/** Replaces such words by those in the description of the person asked. */
const withKin = (asked: string, { role, secrets }: CompiledCharacter): string => {
  const about = [role.about, ...secrets.map(one => one.about)].join(' ');
  return kin.reduce((text, [said, meant]) => {
    const own = said.test(text) ? meant.exec(about)?.[0].toLowerCase() : undefined;
    return own ? text.replace(said, () => own) : text;
  }, asked);
};

const weak = /^(?:want|need|get|make|do|take|give|use|put|keep|go|come|have|back|away|home|up|down|off|out)$/;

/** Questions that refer to the thing mentioned last. */
const pointing =
  /^(?:and |so |but )?(?:how (?:many|much|old|big)|whose|where|why|what (?:is|are|was|were)|what's|is|are|when)\b.*\b(?:it|they|them|there|those|these|that|this|ones?)\b/;

export interface FactQuestion extends FactQuery {
  asked: string;
  isOfThem: boolean;
}

/** Parses a question or remark, and resolves "you", "she" and "it". */
export function parseFactQuestion(page: ReplyInProgress, known: NamedCharacters, facts: FactIndex): FactQuestion {
  const names = nameWordsOfCharacters(known);
  const listener = page.called ?? page.who;
  const own = known.people.find(({ name }) => name === listener.name);
  const written = applyReplacements((page.part?.text ?? page.reading.text).replaceAll('’', "'"), idioms).replace(
    /\b(?:miss|mrs?|ms|dr) (\p{L}+)/gu,
    (whole, name: string) => (names.has(name) ? name : whole),
  );
  const asked = own && /\byou(?:r|rs)?\b/.test(written) ? withKin(written, own) : written;
  const all = [...wordMeaningsOf(asked)];
  const isOfAge = /\bhow old\b/.test(asked);
  const telling = all.filter(
    word => !asking.has(word) && !(isOfAge && word === 'old') && !(/^(?:work|job)$/.test(word) && /^how\b/.test(asked)),
  );
  // Generic words count only if there are no specific ones: "What did you want with the tin?" is about the tin, "How
  // does it work?" about working.
  const heavy = telling.filter(word => !weak.test(word));
  const words = new Set(
    heavy.some(word => !names.has(word) && !word.startsWith('~'))
      ? heavy
      : telling.some(word => !names.has(word))
        ? telling
        : all.filter(word => !/^(?:ask|tell|know)$/.test(word) && !(isOfAge && word === 'old')),
  );
  const add = (name: string | undefined) => {
    for (const word of name ? wordsOfName(name).slice(0, 1) : []) words.add(word);
  };
  const isOfThem = /\byou(?:r|rs|'\p{L}+)?\b|^(?:i )?ask (?!for\b)/u.test(asked);
  const at = page.heard.findIndex(({ part }) => part.text === page.part?.text);
  const typed = page.heard
    .slice(0, Math.max(0, at))
    .map(({ part }) =>
      part.text.replace(/\p{L}+/gu, word => (names.has(word) ? word[0]!.toUpperCase() + word.slice(1) : word)),
    );
  const before = [page.memory.all.slice(-2500), ...typed].join('\n');
  if (/\b(?:he|him|his)\b/.test(asked)) add(lastSpokenOf('he', known, before, listener.name));
  if (/\b(?:she|her|hers)\b/.test(asked)) add(lastSpokenOf('she', known, before, listener.name));
  const isBare = ![...words].some(word => !names.has(word) && facts.has(word));
  if (isBare && pointing.test(asked))
    for (const word of lastThing(page, facts, names, /\bhow many\b/.test(asked))) words.add(word);
  if (isOfThem) add(listener.name);
  return {
    asked,
    typed: asked,
    isNow: /\bhow many\b/.test(asked),
    words,
    names,
    fits: fitting(asked, names, words),
    isWhy: /\b(?:why|how come|what for|how did)\b/.test(asked),
    isOfThem,
  };
}

/** Removes "People say that", which characters don't say about themselves. */
const rumour = /^(?:People|Everybody|Everyone|They|Some|You can) (?:says?|see) (?:that )?/;

/** "Edith says that she was at home" becomes her own statement. */
const ownClaim = (text: string, { meant }: CompiledCharacter): string =>
  upperFirst(
    text.replace(
      new RegExp(
        `^(?:${meant.names.map(escapeRegExp).join('|')}) (?:says|claims|insists|swears|tells everybody) (?:that )?(?=\\p{L})`,
        'u',
      ),
      '',
    ),
  );

/** Turns sentences of the story's description into a character's speech, with "I" for themselves. */
export function toCharacterSpeech(
  person: CompiledCharacter,
  facts: readonly Fact[],
  others: readonly string[],
  shorten = (text: string) => text,
): string | undefined {
  const { meant, short, voice, name } = person;
  const isTheirs = ({ text, block }: Fact) =>
    block.startsWith(`${name}-`) || meant.names.some(one => text.includes(one));
  const said = facts.map((fact, i) => {
    const text = ownClaim(fact.text.replace(/“/g, '‘').replace(/”/g, '’'), person);
    const goesOn = i > 0 && isTheirs(facts[i - 1]!) && /^(?:He|She|They|His|Her)\b/.test(text);
    if (!isTheirs(fact) && !goesOn) return text;
    const bare = upperFirst(text.replace(rumour, ''));
    const own =
      toCharactersOwnWords(bare, meant, voice, others) ?? (text === fact.text ? undefined : toOwnWordsAsObject(text));
    return own &&
      !new RegExp(`\\b(?:${escapeRegExp(meant.pronoun ?? 'they')})\\b|${escapeRegExp(short)}`, 'i').test(own)
      ? own
      : undefined;
  });
  return said.every(Boolean) ? addSpeaker(said.map(text => shorten(text!)).join(' '), short) : undefined;
}

export const yesNoQuestionPattern =
  /^(?:so |and |but )?(?:is|are|was|were|do|does|did|has|have|had|can|will|would|weren't|aren't|isn't|didn't|don't)\b/;
export const negationPattern = /\b(?:not|never|no|nobody|nothing|none)\b|n['’]t\b/i;
export const SURE_ANSWER_MIN_SHARE = 0.8;

/** Adds "Yes" or "No" if the sentence answers a yes-or-no question completely. */
export function addYesOrNo(text: string, asked: string, { share, facts }: FactSearchResult, isOther: boolean): string {
  if (!yesNoQuestionPattern.test(asked) || share < SURE_ANSWER_MIN_SHARE || !text.startsWith('“')) return text;
  const isDenied =
    facts.some(one => negationPattern.test(one.text)) !== /n't\b|\bnot\b/.test(asked.replace(/^\p{L}+n't\b/u, ''));
  return text.replace('“', () => `“${isDenied || isOther ? 'No' : 'Yes'}. `);
}
