/*
 * Splits a message into separate requests and turns each into changes to the persona or its text.
 * parseRequestedChanges prepares the message, replaces the persona's name by a pronoun, notes
 * which field is meant and cuts the text into parts. changeIn then strips polite words from a
 * part, rewrites wishes as orders and tries the patterns, followed by looser rules for other
 * people, things and plain statements. The result is all or nothing: if one part stays unclear,
 * the whole text gets one more try as a single request, and failing that the answer is undefined.
 * factsToChanges makes the same kind of changes from facts that were read elsewhere.
 */
import { upperFirst } from '../../language/pronouns';
import { replaceCurlyQuotes } from '../../language/quotes';
import { splitSentenceIntoParts } from '../editing/clauses';
import { OWN_SUBJECT_MARK } from '../editing/grammaticalPerson';
import type { PersonaFieldName } from '../form';
import { findOccupation, PERSONA_TOPICS, type PersonaFacts } from '.';
import {
  createNameChange,
  createTextAdditionChange,
  DEGREE_WORDS_PATTERN,
  PERSONA_OBJECT_PATTERN,
  PERSONA_POSSESSIVE_PATTERN,
  PERSONA_SUBJECT_PATTERN,
  type PersonaChange,
  type RequestedChanges,
} from './change';
import { changePatterns } from './changePatterns';
import { detectPersonaGender, isOnlyGender, parseNumberWord } from './identity';
import { isBodyPart, parsePhraseAfterHas, parseToneChange, statementToChanges } from './parseDetails';
import { toThirdPerson } from './statements';

/**
 * Matches one filler at the start; the loop in changeIn repeats it. "No" and "yes" need a comma
 * after them, because "no hat" without one is an order to remove the hat.
 */
const fillers =
  /^(?:please|and|also|but|well|ok|okay|hm+|oh|(?:no|yes)(?=,)|hey|hi|actually|maybe|perhaps|can you|could you|would you|will you|can we|could we|i want you to|i'd like you to|let's|by now|now|then|i think|i guess|just|so|what if|how about|what about|instead|rather|you should|you can|you could|go and|try to|we should|we could)[, ]+/i;
/**
 * Matches either closing punctuation or one polite ending. "Remove the hat too, please!" loses ",
 * please!" in the first round and " too" in the next.
 */
const tail =
  /(?<![\s,.!?])[\s,.!?]+$|(?<![\s,])[\s,]+(?:please|too|as well|instead|now|then|though|at least|thanks|thank you|for (?:me|her|him|them)|ok|okay|somehow|by now|already|these days|if you can|if possible|to be honest|actually)[\s.!?]*$/i;
const simplerWordings: [RegExp, string][] = [
  [
    /^(?:i want|i'd like|i would like|i'd prefer|i wish|i'd love|i need|it would be (?:nice|better|great) if) (her|him|them|my character) (?:to )?(?:be|were|was) /i,
    'make $1 ',
  ],
  [
    /^(?:i want|i'd like|i would like|i'd prefer|i'd love|i wish|i need) (her|him|them|my character) to have /i,
    'give $1 ',
  ],
  [
    /^(?:i want|i'd like|i would like|i'd prefer|i'd love|i'd rather|i wish i (?:were|was)|i should|i could) (?:to )?be /i,
    'make me ',
  ],
  [/^(?:i want|i'd like|i would like|i'd prefer|i'd love|i'd rather|i should) (?:to )?have /i, 'give me '],
  [
    /^(?:i want|i'd like|i would like|i'd prefer|i'd rather have|i need) (?=(?:an?|some|\w+ (?:hair|eyes)|\w+ \w+ (?:hair|eyes)) )/i,
    'give me ',
  ],
  [/^(?:let|have) (her|him|them|me) (?:have|own|carry|wear|get) /i, 'give $1 '],
  [/^i don't (?:want|like) (?:her|him|them|me) (?:to (?:be|have) )?/i, 'remove '],
  [/^i don't (?:want|like) (?!to\b)/i, 'remove '],
  [/^(?:i'd like|i would like|i'd love|i'd prefer) to (?!be |have |know|see|play (?:a|as) )/i, 'i '],
  [/^make sure (?:that )?/i, ''],
  [/^(?:say|write|mention|note|put in|add|include) that /i, ''],
  [/^(?:it should (?:say|be) that) /i, ''],
];

/**
 * Each pattern also takes in a preposition before the field, which later shows whether the field
 * was a place or the thing to change. With two fields in one message, the one listed first here
 * wins.
 */
const FIELDS: [PersonaFieldName, RegExp][] = [
  [
    'scenario',
    /\b(?:in |to |from |of |into |for |with )?(?:the |my |her |his |this )?(?:opening |first |start(?:ing)? )?(?:scenes?|scenario|opening|first page|beginning|intro)(?! of)\b/i,
  ],
  [
    'summary',
    /\b(?:in |to |from |of |into |for )?(?:the |my |her |his |this )?(?:short description|summary|short text|tagline|blurb|teaser)\b/i,
  ],
  [
    'description',
    /\b(?:in |to |from |of |into |for )?(?:the |my |her |his |this |whole )?(?:(?:long )?description|persona text|text(?! message)|bio|profile)\b|\b(?:in |to |from |of |into )?the (?:whole )?story\b/i,
  ],
];

/**
 * Includes "__", the mark that parseRequestedChanges leaves where a field was named, so "make the
 * scenario shorter" is read like "make it shorter".
 */
const IT = '(?:it|this|that|everything|all|the whole thing|things|__)';
/**
 * Requests about the text itself, its length or its tone. They are tried before changePatterns, so
 * that these wordings are not taken as being about the persona.
 */
const written: [RegExp, (gaps: string[]) => PersonaChange | undefined][] = [
  [
    new RegExp(
      `^(?:write|make|give me|do|want|need) an? (shorter|longer|briefer|more detailed) (?:version(?: of)? )?${IT}$`,
      'i',
    ),
    ([how]) => ({ kind: 'length', way: /longer|detailed/i.test(how!) ? 1 : -1 }),
  ],
  [
    new RegExp(
      `^(?:(?:make|keep|cut|write|want|get) )?(?:${IT} )?(?:down )?${DEGREE_WORDS_PATTERN}(?:shorter|briefer|more concise|(?:less|not so much) (?:text|__)|tighter|less wordy)$|^(?:shorten|trim|cut down|condense|tighten|summari[sz]e)(?: ${IT})?$|^(?:${IT}(?:'s| is) )?(?:much |a bit |way )?too (?:long|wordy|much text)$`,
      'i',
    ),
    () => ({ kind: 'length', way: -1 }),
  ],
  [
    new RegExp(
      `^(?:(?:make|write|want|get|add|give|tell)(?: me| us| ${PERSONA_OBJECT_PATTERN})? )?(?:${IT} )?${DEGREE_WORDS_PATTERN}(?:longer|more details?|more detailed|more text|more of it|more about (?:her|him|them|me)|some (?:more )?details?)(?: ${IT})?$|^(?:lengthen|extend|expand|elaborate|flesh out)(?: on)?(?: ${IT})?$|^(?:${IT}(?:'s| is) )?(?:much |a bit |way )?too short$`,
      'i',
    ),
    () => ({ kind: 'length', way: 1 }),
  ],
  [
    new RegExp(
      `^(?:make|turn|write|rewrite|change) ${IT} (?:sound |feel |be |to be |in a |into a )?(.+?)(?: (?:tone|style|way|voice))?$`,
      'i',
    ),
    ([how]) => parseToneChange(how!),
  ],
  [new RegExp(`^${IT} (?:should|could|must) (?:be|sound|feel) (.+)$`, 'i'), ([how]) => parseToneChange(how!)],
];

/** "She has no brother" is stored as a fact if the text mentions no brother that could be removed. */
const completeChanges = (change: PersonaChange | PersonaChange[], text: string): PersonaChange[] =>
  [change].flat().flatMap((one): PersonaChange | PersonaChange[] => {
    // In "change the coat to a blue one", "one" stands for the coat.
    if (one.kind === 'swap' && /(?:^| )ones?$/i.test(one.by)) {
      // For "change the coat to a blue one" this is "coat", and "a blue one" becomes "a blue
      // coat".
      const thing = one.what.split(' ').at(-1)!;
      const by = one.by.replace(/ones?$/i, () => thing);
      // Plural body parts and hair take no article: "a green one" said of her eyes would otherwise
      // end as "a green eyes".
      return { ...one, by: isBodyPart(thing) && /s$|^hair$/i.test(thing) ? by.replace(/^an? /i, '') : by };
    }
    // Other kinds pass through as they are. A removal without otherwise is split further down, at
    // an "and" that is followed by an article or possessive, so "her black and white cat" stays
    // one thing.
    if (one.kind !== 'go') return one;
    // The "said" that a pattern puts here merely asks for the sentence; it is replaced by the
    // user's own words in the third person.
    if (one.otherwise)
      return { ...one, otherwise: toThirdPerson(text, detectPersonaGender(undefined, text.split(' '))) };
    // Several things can be removed at once, as in "remove her brother and the cat".
    return one.what.split(/,? and (?=(?:the|her|his|their|my|an?) )/i).map(what => ({ ...one, what }));
  });

/**
 * Words that may begin a message with a capital letter without being anybody's name.
 */
const noNames = new RegExp(
  `^(?:${PERSONA_SUBJECT_PATTERN}|${PERSONA_POSSESSIVE_PATTERN}|an?|make|no|what|why|how|build|write|draw|paint|surprise|tell|do|does|is|are|who|where|when|thanks?|something|somebody|someone|maybe|another)$`,
  'i',
);
const ofThem = new RegExp(`^(?:${PERSONA_SUBJECT_PATTERN}|${PERSONA_POSSESSIVE_PATTERN})(?:'s|'re|'ve|'m)? `, 'i');

function changeIn(typed: string): PersonaChange[] | undefined {
  let text = typed;
  // Runs until a round changes nothing, because removing one filler can uncover another, and a
  // rewritten wish may then match a further wording.
  for (let before = ''; before !== text; ) {
    before = text;
    text = text.replace(tail, '').replace(fillers, '');
    for (const [words, plain] of simplerWordings)
      text = text.replace(words, (_, who: string) => plain.replace('$1', () => who));
  }
  if (!text) return undefined;
  // A function that returns undefined passes the text on to the next pattern. It also receives
  // changeIn itself, to read part of the text as its own request.
  for (const [pattern, read] of [...written, ...changePatterns]) {
    const gaps = pattern.exec(text);
    const change = gaps && read(gaps.slice(1), changeIn);
    if (change) return completeChanges(change, text);
  }
  // Looks for a capitalised name other than the persona's, as in "Make Mara taller" or "Mara loves
  // tea". The pattern heeds case, since the capital is the only sign of a name.
  const [, who, how] =
    /^(?:[Mm]ake |[Ll]et |[Tt]urn )?(\p{Lu}[\p{L}'-]+) (?:should be |must be |could be |into |be )?(.+)$/u.exec(text) ??
    [];
  const isOther = who && how && !noNames.test(who);
  // A capital alone is not enough; an order or a verb after the name must confirm it. "His" and
  // "this" are excluded because they end in "s" like a verb.
  if (
    isOther &&
    (/^(?:make|let|turn) |^\S+ (?:should|must|could) /i.test(text) ||
      /^(?:is|was|has|had|never|left|always|died|can|(?!his |this )\p{Ll}+(?:s|ed)) /u.test(how))
  )
    return [
      /^(?:called|named) /i.test(how)
        ? { kind: 'swap', what: who, by: how.replace(/^\S+ /, '') }
        : { kind: 'other', who, how },
    ];
  // Must come before the next test, which would take a whole sentence such as "The village fears
  // her" for the name of a thing.
  if (/^the /i.test(text) && splitSentenceIntoParts(text)[0]?.kind === 'clause')
    return [createTextAdditionChange(OWN_SUBJECT_MARK + upperFirst(text), 'ties')];
  const phrase = /^(?:an?|the) ([^,]+)$/i.exec(text)?.[1];
  // Tells "a lighthouse keeper with a dog" from "a red scarf". A person describes a new persona
  // and ends as undefined below, while a thing is read as something the persona has. The endings
  // are checked on the words before "with", "who" and the like.
  const isPerson =
    phrase &&
    (findOccupation(phrase) ||
      detectPersonaGender(phrase, []) ||
      /(?:ist|ian|eer|man|woman|ess|smith|monger|keeper|maker|wright)$/i.test(
        phrase.split(/ (?:who|that|with|from|called|named|in|of) /i)[0]!,
      ));
  if (phrase && !isPerson) return [parsePhraseAfterHas(text) ?? []].flat();
  const isTold =
    ofThem.test(text) &&
    !/^(?:the (?!character)|i (?:don't know|want (?!to (?!be |have ))|think|like (?:it|her|him|this)|love (?:it|her|him|this)))/i.test(
      text,
    );
  // An empty array is not the same as undefined here: the part counts as understood and doesn't
  // spoil the other parts, although it adds no change.
  if (isTold) return completeChanges(statementToChanges(text) ?? [], text);
  if (!phrase && text.split(' ').length <= 4 && /\b(?:hair|eyes|scars?|beard|glasses|freckles)$/i.test(text))
    return [parsePhraseAfterHas(text) ?? []].flat();
  return undefined;
}

const START = `(?:please |also |then )?(?:make|give|call|name|rename|add|remove|delete|take|let|change|replace|turn|drop|get rid|cut|${PERSONA_SUBJECT_PATTERN}(?:'s|'m)? |${PERSONA_POSSESSIVE_PATTERN} [a-z]+ (?:is|are|should|has))`;
/**
 * "And", "but", "then" or a comma separates requests only if a new one starts right after it, so
 * "remove the hat and make her taller" is cut and "give her tea and biscuits" is not. A capturing
 * group in START would make split insert its text as extra parts.
 */
const BETWEEN = new RegExp(`[.!;\\n]+\\s*|,? (?:and|but|then) (?=${START})|, (?=${START})`, 'i');

/**
 * Covers "make her taller and stronger", where the second half lacks its verb; the opening "make
 * her " is put before both adjectives.
 */
const twoChangesInSentence = new RegExp(
  `^((?:make|let) (?:${IT}|${PERSONA_OBJECT_PATTERN}) )((?:a bit |a little |much |more |less )?\\S+),? and ((?:more |less )?\\S+)$`,
  'i',
);

function replaceNameByPronoun(text: string, name: string) {
  const [first = ''] = name.split(' ');
  const own = [name, first].find(one => one && text.toLowerCase().includes(one.toLowerCase()));
  const at = own ? text.toLowerCase().indexOf(own.toLowerCase()) : -1;
  // A letter directly before or after means that the match lies inside a longer word, as "Al" does
  // in "also", and the text is left alone.
  if (!own || /^\p{L}/u.test(text.slice(at + own.length)) || /\p{L}$/u.test(text.slice(0, at))) return text;
  const after = text.slice(at + own.length);
  // "She" and "her" stand in for any persona, whatever the gender; they just give the patterns a
  // pronoun to match. "Fern's coat" becomes "her coat", a name at the start "she", and a name
  // after a verb such as "make" becomes "her".
  if (/^'s /.test(after)) return `${text.slice(0, at)}her${after.slice(2)}`;
  if (!at) return `she${after}`;
  return /\b(?:make|give|call|name|rename|let|have|turn|change|want|get|buy) $/i.test(text.slice(0, at))
    ? `${text.slice(0, at)}her${after}`
    : text;
}

/** Finds the small changes that a message asks for; undefined if it asks for none, or describes a new persona. */
export function parseRequestedChanges(message: string, name = ''): RequestedChanges | undefined {
  let text = replaceCurlyQuotes(message).replace(/["*_]/g, '').replace(/\s+/g, ' ').trim().slice(0, 400);
  // The name goes first because the next two steps look for pronouns. "Change her coat, it should
  // be red" then becomes "her coat should be red", and "she is 34 and has a scar" becomes "she is
  // 34, she has a scar", which BETWEEN can cut.
  text = replaceNameByPronoun(text, name)
    .replace(/^change ((?:her|his|my|their) [a-z]+), (?:they|it) /i, (_, thing: string) => `${thing} `)
    .replace(/^((?:she|he|i|they)(?:'s|'m| is| am| are) \d+) and (?=(?:has|have|is|am|are) )/i, '$1, she ');
  let field: PersonaFieldName | undefined;
  for (const [name, words] of FIELDS) {
    if (field || !words.test(text)) continue;
    field = name;
    // With a preposition the field is a mere place and disappears: "add a scar to the description"
    // leaves "add a scar". Without one it is the thing to change and becomes "__".
    text = text
      .replace(words, found => (/^(?:in|to|from|of|into|for|with) /i.test(found) ? '' : '__'))
      .replace(/\s+/g, ' ')
      .trim();
  }
  const [, make, one, other] = twoChangesInSentence.exec(text) ?? [];
  // The shared opening is used if both halves make sense on their own; otherwise the usual split
  // applies. Pieces without a letter are dropped.
  const parts =
    make && changeIn(make + one) && changeIn(make + other)
      ? [make + one, make + other]
      : text.split(BETWEEN).filter(part => /\p{L}/u.test(part));
  const all = parts.map(part => changeIn(part));
  // A failed part may mean that the cut was wrong, so a text of several parts is tried again
  // whole. A single part has already been tried that way.
  const changes = all.every(Boolean) ? all.flatMap(one => one!) : parts.length > 1 ? changeIn(text) : undefined;
  return changes?.length ? { changes, ...(field && { field }) } : undefined;
}

/**
 * An age such as "thirties" has no exact number and gives no change, nor does zero. A phrase like
 * "a woman" changes the gender alone, while "a shy botanist" replaces who the persona is. A gender
 * without such a phrase is not passed on.
 */
export function factsToChanges({ name, gender, age, phrase, ...told }: PersonaFacts): PersonaChange[] {
  const known = age ? parseNumberWord(age) : undefined;
  return [
    ...(name ? [createNameChange(name)] : []),
    ...(known ? [{ kind: 'age', age: known } as const] : []),
    ...(phrase
      ? [
          gender && isOnlyGender(phrase)
            ? ({ kind: 'gender', gender, phrase } as const)
            : ({ kind: 'become', phrase } as const),
        ]
      : []),
    ...PERSONA_TOPICS.flatMap(topic => told[topic].map(sentence => createTextAdditionChange(sentence, topic))),
  ];
}
