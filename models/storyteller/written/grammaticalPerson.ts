import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { table } from '../../../kit/table';
import { isLivingBeing, isVerb } from '../reading';

/** The character whose sentence is changed to "I" or "you". */
export interface SentenceSubject {
  /** Names, the longest first: "Edith Marsh", "Edith". */
  names: readonly string[];
  /** The pronoun used in the text. Without it, only names are replaced. */
  pronoun?: 'he' | 'she' | 'they' | 'it';
}

type Person = 'I' | 'you';

const asI: Record<string, string> = table({
  is: 'am',
  are: 'am',
  were: 'was',
  'aren’t': 'am not',
  has: 'have',
  does: 'do',
  'isn’t': 'am not',
  'hasn’t': 'haven’t',
  'doesn’t': 'don’t',
});
const asYou: Record<string, string> = table({
  is: 'are',
  has: 'have',
  does: 'do',
  was: 'were',
  'isn’t': 'aren’t',
  'hasn’t': 'haven’t',
  'doesn’t': 'don’t',
  'wasn’t': 'weren’t',
});

/** Returns the base form of a verb: "find" for "finds". */
export const baseFormOfPresentVerb = (verb: string) =>
  verb
    .replace(/^([dlt])ies$/, '$1ie')
    .replace(/(?<=..)ies$/, 'y')
    .replace(/(sh|(?<!^a|ada|c)ch|ss|x|zz|o)es$/, '$1')
    .replace(/(?<=[^s’'u])s$/, '');

const adverb =
  /^(?:never|always|still|also|often|sometimes|just|only|almost|nearly|really|now|then|soon|once|already|even|rarely|both|first|not|[\p{L}]{2,}ly)$/u;
const small =
  /^(?:a|an|the|to|at|in|on|off|out|up|down|over|into|onto|for|from|with|by|about|of|through|that|how|why|what|who|it|him|her|them|his|their|its|my|your|me|you|everyone|everything|people|back|away|\p{L}+ly)$/u;
/** Words that end in "s" and are no verbs. */
const noVerb =
  /^(?:as|was|this|his|its|us|yes|always|perhaps|towards|besides|whereas|across|less|’s|\p{L}*ss|\p{L}+’s)$/iu;

const agree = (verb: string, person: Person) => {
  const forms = person === 'I' ? asI : asYou;
  if (forms[verb]) return forms[verb]!;
  return /^\p{Ll}{2,}s$/u.test(verb) && !noVerb.test(verb) ? baseFormOfPresentVerb(verb) : verb;
};

/** Whether the verb belongs to another subject: "the king hangs". */
const isVerbOfOther = (pieces: readonly string[], at: number) => {
  const [before = '', word = '', next = ''] = [pieces[at - 2], pieces[at], pieces[at + 2]];
  if (/^(?:and|or|but|then)$/.test(before) || adverb.test(before)) return false;
  return (
    word in asYou ||
    (/^\p{Ll}{3,}s$/u.test(word) &&
      !noVerb.test(word) &&
      isVerb(baseFormOfPresentVerb(word)) &&
      small.test(next) &&
      !small.test(before))
  );
};

/** Adapts the verbs after a changed subject, also those after "and". */
function withVerbs(pieces: string[], from: number, person: Person) {
  let at = from;
  // Example: "You, a detective, are hired"
  if (/^, $/.test(pieces[at - 1] ?? '') && /^an?$/.test(pieces[at] ?? '')) {
    while (at < pieces.length && !/^,/.test(pieces[at + 1] ?? '')) at += 2;
    at += 2;
  }
  while (at < pieces.length && (adverb.test(pieces[at]!) || pieces[at] === '') && pieces[at - 1] === ' ') at += 2;
  if (at >= pieces.length || !/^,? $/.test(pieces[at - 1] ?? '')) return;
  pieces[at] = agree(pieces[at]!, person);
  for (at += 2; at < pieces.length; at += 2) {
    if (/[.!?;:“”]/.test(pieces[at - 1]!)) return;
    // A clause with its own subject is skipped; "…, and has told nobody" belongs to the first subject again.
    const isPhrase =
      /^(?:since|until|before|after)$/.test(pieces[at]!) &&
      /^(?:before|the|last|then|noon|midnight|\d+|\p{Lu}\p{L}+)$/u.test(pieces[at + 2] ?? '');
    if (isPhrase) {
      at += 2;
      continue;
    }
    if (
      /^(?:who|which|that|if|when|because|while|where|since|until|so|before|after)$/.test(pieces[at]!) &&
      !(pieces[at] === 'that' && pieces[at + 2] === 'and')
    ) {
      while (
        at < pieces.length &&
        !(/^, $/.test(pieces[at - 1]!) && pieces[at] === 'and' && (pieces[at + 2] ?? '') in asYou)
      ) {
        if (/[.!?;:“”]/.test(pieces[at - 1]!)) return;
        at += 2;
      }
      if (at >= pieces.length) return;
    }
    if (/^(?:he|she|they|I)$/.test(pieces[at]!) || isVerbOfOther(pieces, at)) return;
    if (!/^(?:and|or|but|then)$/.test(pieces[at]!)) continue;
    let verb = at + 2;
    while (adverb.test(pieces[verb] ?? '')) verb += 2;
    const word = pieces[verb] ?? '';
    if (asYou[word]) pieces[verb] = agree(word, person);
    else if (/^\p{Ll}{2,}s$/u.test(word) && !noVerb.test(word)) {
      const next = pieces[verb + 2] ?? '';
      if (small.test(next) || (isVerb(baseFormOfPresentVerb(word)) && !/^(?:and|or)?$/.test(next)))
        pieces[verb] = agree(word, person);
      else return;
    } else if (!/^\p{Ll}/u.test(word) || /^(?:he|she|they|it|you|the|a|an|there|nobody|everyone)$/.test(word)) return;
  }
}

const pronouns: Record<
  NonNullable<SentenceSubject['pronoun']>,
  { object: string; own: string; owned: string; self: string }
> = {
  he: { object: 'him', own: 'his', owned: '', self: 'himself' },
  she: { object: 'her', own: 'her', owned: 'hers', self: 'herself' },
  it: { object: 'it', own: 'its', owned: '', self: 'itself' },
  they: { object: 'them', own: 'their', owned: 'theirs', self: 'themselves' },
};
const mine = {
  I: { object: 'me', own: 'my', owned: 'mine', self: 'myself' },
  you: { object: 'you', own: 'your', owned: 'yours', self: 'yourself' },
};

const reaching =
  /^(?:to|for|with|from|at|of|by|about|around|behind|beside|between|near|against|over|under|past|towards?|without|like|than|after|before|on|and|let|lets|make|makes|made|help|helps|give|gives|gave|tell|tells|told|ask|asks|asked|show|shows|showed|call|calls|called|see|sees|saw|find|finds|found|know|knows|knew|leave|leaves|left|take|takes|took|kill|kills|killed|love|loves|loved|hate|hates|hated|trust|trusts|send|sends|sent|\p{L}{3,}(?:ed|ing))$/u;

const marker = '\uE000';
const explaining =
  /, \uE000X,|^(?:And |But |So )?\uE000X, (?:your|the|an?|his|her|my)\b|\b(?:called|named) \uE000X|(?:^|[.!?] )(?:The|An?|Your|My|His|Her|Their|\p{L}+’s) (?:\p{Ll}+ ){1,3}\uE000X (?!and\b)/u;
/** Sentences that begin with another subject: "The abbot lets them go, if he can". */
const elsewhere =
  /^(?:The|An?|One|Another) (?!truth|reason|problem|fact|thing|rest|only|day|night|moment|last|first|next)\p{Ll}+ (?:is|was|has|\p{Ll}+(?:s|ed))\b/u;

/**
 * Changes a sentence to the first or second person: "Edith lost her husband" becomes "I lost my husband". Undefined if
 * a pronoun could mean another person.
 */
export function toFirstOrSecondPerson(
  person: Person,
  sentence: string,
  { names, pronoun }: SentenceSubject,
  others: readonly string[] = [],
): string | undefined {
  const own = mine[person];
  const anyName = names.length
    ? new RegExp(`(?<![\\p{L}\\d])(?:${names.map(escapeRegExp).join('|')})(?![\\p{L}\\d])`, 'giu')
    : /(?!)/g;
  const marked = sentence.replaceAll("'", '’').replace(anyName, () => marker.concat('X'));
  const pieces = marked.split(/(\uE000X(?:’s\b|’(?= ))?|[\p{L}\d]+(?:[’-][\p{L}\d]+)*)/u);
  // A name in apposition is no subject: "The computer, Halden, says", "Your best friend Sam is".
  if (person === 'I' && explaining.test(marked)) return undefined;
  // "He was also Emil’s father" is about another person.
  if (person === 'I' && pronoun && new RegExp(`^(?:But |And |So )?(?:he|she) [^.]*?${marker}X’s`, 'iu').test(marked))
    return undefined;
  // "It" usually refers to a thing, so a character with this pronoun can't be recognized reliably.
  if (pronoun === 'it' && /(?<!^)\b(?:it|its)\b/.test(sentence)) return undefined;
  const forms = pronoun && (pronoun !== 'it' || /^It\b/.test(sentence)) ? pronouns[pronoun] : undefined;
  /** Another person has been mentioned, to whom the next pronoun may refer. */
  let isShared = person === 'I' && elsewhere.test(sentence);
  /** "They" means other people until the character has been named. */
  let isKnown = pronoun !== 'they' || !marked.includes(marker);
  for (let at = 1; at < pieces.length; at += 2) {
    const word = pieces[at]!;
    const lower = word.toLowerCase();
    const previous = (pieces[at - 2] ?? '').toLowerCase();
    const isFirst = !/\p{L}/u.test(
      pieces
        .slice(0, at)
        .join('')
        .split(/[.!?“”]\s*/)
        .at(-1) ?? '',
    );
    const put = (text: string) => {
      pieces[at] = isFirst && text !== 'I' ? text[0]!.toUpperCase() + text.slice(1) : text;
    };
    if (word.startsWith(marker)) {
      isKnown = true;
      // Example: "The letter is Rosalind’s."
      if (word.includes('’')) put(/^(?:[.,;!?]|$)/.test(pieces[at + 1] ?? '') && person === 'I' ? own.owned : own.own);
      else {
        const next = pieces[at + 2] ?? '';
        const isReached =
          reaching.test(previous) &&
          /^ $/.test(pieces[at - 1]!) &&
          !(isFiniteVerb(next) || (previous === 'and' && /^\p{Ll}/u.test(next) && !small.test(next)));
        // Example: "Winnie on the tea urn got at it, too"
        if (person === 'I' && !isReached && /^(?:on|at|in|with|from|of|behind)$/.test(next)) return undefined;
        // Example: "Everybody thinks it was Tariq"
        const isSaidOf = person === 'I' && /^(?:is|was)$/.test(previous) && /^(?:it|that)$/i.test(pieces[at - 4] ?? '');
        put(isReached || isSaidOf ? own.object : person);
        if (!isReached) withVerbs(pieces, at + 2, person);
      }
      continue;
    }
    const isOwnKin = /^(?:my|your)$/i.test(previous);
    if (others.some(name => name.split(' ').includes(word)) || (!isOwnKin && isOther(lower, pronoun))) isShared = true;
    if (!forms || !isKnown) continue;
    const isTheirs = lower === pronoun || Object.values(forms).includes(lower) || lower.startsWith(`${pronoun}’`);
    if (!isTheirs) continue;
    // In "Lottie took her" the pronoun means another person.
    const isReflexive =
      lower === forms.object &&
      (forms.own !== forms.object || !isOwned(pieces, at)) &&
      pieces[at - 4] === person &&
      !/^(?:wants?|lets?|thinks?|says?)$/.test(previous);
    if (isReflexive) continue;
    // "Both of them" means other people.
    if (previous === 'of' && /^(?:both|all|two|one|each|neither|some)$/.test(pieces[at - 4] ?? '')) continue;
    if (isShared) return undefined;
    if (lower === pronoun) {
      put(person);
      withVerbs(pieces, at + 2, person);
    } else if (lower.startsWith(`${pronoun}’`)) {
      const short = lower.slice(pronoun!.length);
      // The short form "she's" means "she has" in "she's lost" and "she is" in "she's tired", so it is written out.
      const next = pieces[at + 2] ?? '';
      const isHas =
        /^(?:got|been|had|lost|kept|known|seen|done|made|given|taken|told|gone|come|never|always|\p{L}{3,}ed)$/u.test(
          next,
        ) && !felt.test(next);
      const verb = short === '’s' || short === '’re' ? (isHas ? '’ve' : person === 'I' ? '’m' : '’re') : short;
      put(person + verb);
    } else if (lower === forms.self || lower === 'themself') put(own.self);
    else if (forms.owned && lower === forms.owned) put(own.owned);
    else if (lower === forms.own && (forms.own !== forms.object || isOwned(pieces, at))) put(own.own);
    else put(own.object);
  }
  return pieces.join('');
}

/** After a name, "has", "is" and "was" show that the name is the subject. */
const isFiniteVerb = (word: string) =>
  word in asYou ||
  /^(?:can|could|will|would|must|should|may|might|did|had|never|always)$/.test(word) ||
  (/^\p{Ll}{2,}s$/u.test(word) && !noVerb.test(word));

/** Participles that describe a state: "he's scared". */
const felt =
  /^(?:scared|tired|worried|married|interested|bored|excited|ashamed|engaged|retired|obsessed|terrified|convinced|divorced|used|called|named|supposed|allowed|trapped|wounded|injured|annoyed|confused|relaxed|determined|devoted|addicted|frightened|exhausted|shocked|surprised|disappointed|embarrassed)$/;

/** Whether "her" is possessive: "her husband", but not "saw her and". */
function isOwned(pieces: string[], at: number): boolean {
  const next = pieces[at + 2];
  // Example: "The only one who makes her laugh"
  if (/^(?:makes?|made|lets?|helps?|helped)$/.test(pieces[at - 2] ?? '') && next && isVerb(next)) return false;
  return (
    next !== undefined &&
    pieces[at + 1] === ' ' &&
    !/^(?:to|and|or|but|one|two|some|any|no|more|he|she|they|it|I|we|you|\p{L}+’(?:d|ll|ve|re)|in|on|at|for|from|with|by|when|if|because|that|as|off|out|up|down|away|back|about|into|onto|over|after|before|until|unless|while|so|a|an|the|go|how|what|why|again|alone|now|is|was|has|(?!family|belly|ally|bully|jelly|lily)\p{L}+ly)$/u.test(
      next,
    )
  );
}

const men = /^(?:father|dad|brother|husband|son|uncle|grandfather|grandpa|boyfriend|king|prince|man|boy|captain)$/;
const women = /^(?:mother|mum|mom|sister|wife|daughter|aunt|grandmother|grandma|girlfriend|queen|princess|woman|girl)$/;

/** Whether the word means another person to whom the pronoun may refer. */
function isOther(lower: string, pronoun: SentenceSubject['pronoun']): boolean {
  if (pronoun === 'he' && women.test(lower)) return false;
  if (pronoun === 'she' && men.test(lower)) return false;
  if (pronoun === 'they') return lower.endsWith('s') && isLivingBeing(lower.slice(0, -1));
  return men.test(lower) || women.test(lower);
}
