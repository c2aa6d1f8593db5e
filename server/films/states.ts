import { dresses, people, places, wears } from '../drawing/words';
import { retold } from '../language/filled';
import { singular } from './scenes/nouns';

/** Sentences that only say how somebody or something is: they belong to whoever is meant. */

const HOUR = '(?:midnight|noon|night|dawn|dusk|sunrise|sunset)';
const TIME = '(?:morning|evening|afternoon|summer|winter|autumn|spring)';
const NOW = "(?:^|[.,;!] ?|,? (?:and|while|but) )(?:it is|it was|it['’]s) (?:already |almost |nearly |just |the )?";
const END = '(?=$|[.,;!]| and )';
const IS = '(?:is|are|looks?) (?:(?:so+|very|really|a bit|a little|quite|too) )?';
const FELT =
  'sad|happy|angry|nervous|scared|afraid|furious|surprised|shocked|worried|confused|bored|proud|lonely|excited|terrified|disappointed|embarrassed|ashamed|guilty|uneasy|anxious|disgusted';
/** Of what they feel it. */
const FOR = '(?=$|[.,;!]| (?:and|of|by|about|at) )';
const WORK = '(?:story|novel|book|cover|trailer|romance|horror|thriller|comic|game|film|movie)';
const COLOURS =
  'red|blue|green|yellow|white|black|pink|orange|purple|brown|grey|gray|golden|silver|mustard|turquoise|violet';

const ROWS: readonly (readonly [RegExp, string])[] = [
  [
    /\b(scars?) (?:over|across|on|down|through|under|above) (?:one|his|her|the|their|both|an?) (?:(?:left|right) )?(?:eyes?|eyebrow|cheek|face|lip|nose|forehead|chin)\b/giu,
    '$1',
  ],
  // "The moon is actually an eye": it has to become one to be seen.
  [
    /^\W{0,3}(?:in (?:my|the|our) (?:story|book|world),? )?(the (?:moon|sun|sky|sea|earth|planet|mountain|island|forest|house|castle)) is (?:actually|really|secretly) (an? \p{L}{3,14})(?=$|[.,;!])/iu,
    '$1 turns into $2',
  ],
  // "Ilse, 34, short hair": nobody sees how old that is.
  [/(?<=^\W{0,3}(?:[\p{L}-]{2,14} ){0,3}[\p{L}-]{2,14}), (?:aged? )?\d{2}(?: years? old)?(?=, )/gu, ''],
  // "At three in the morning" nobody sees the sun.
  [
    /\b(?:at|around|about) (?:(?:half past|quarter (?:past|to)) )?(?:(?:12|[1-4])(?:[:.]\d\d)? ?|(?:twelve|one|two|three|four) )(?:a\.?m\b\.?|(?:o['’]?clock )?(?:in the (?:morning|night)|at night))/giu,
    'at night',
  ],
  [/\b(?:at|around|about) (?:1[0-2]|[89])(?:[:.]\d\d)? ?p\.?m\b\.?/giu, 'at night'],
  [/\b(?:at|around|about) [5-7](?:[:.]\d\d)? ?a\.?m\b\.?/giu, 'at dawn'],
  [/\bmustard(?= \p{L}{4,}(?:$|[ .,;]))/giu, 'yellow'],
  // "Enemies to lovers but they are both pirates,"
  [
    /^\W{0,3}(?:enemies|friends|rivals|strangers) to (?:lovers|friends|enemies),? but they are (?:both |all )?(\p{L}{3,14}s),? /iu,
    'two $1 ',
  ],
  [new RegExp(`${NOW}(${HOUR})${END}`, 'giu'), ' at $1'],
  [new RegExp(`${NOW}(?:(?:early|late|first|last) )?(?:day of )?(${TIME})${END}`, 'giu'), ' in the $1'],
  [new RegExp(`\\b(he|she|they) ${IS}(${FELT})${FOR}`, 'giu'), '$1 looks $2'],
  [new RegExp(`\\b(he|she|they) ${IS}(?:tired|sleepy|exhausted)${END}`, 'giu'), '$1 yawns'],
  [/(?:^|[.,;!] ?| and )(?:his|her|its|their) name is \p{L}{2,20}(?=$|[ .,;!])/giu, ''],
  // "My novel is set in Lagos in the rainy season."
  [new RegExp(`^\\W{0,3}(?:my|the|our|this) ${WORK} is set (in [^.,;]{3,50})[.,;] `, 'iu'), '$1, '],
  [/ in the rainy season\b/giu, ' in the rain'],
  // "My cat is fat, make him a king"
  [
    /^\W{0,3}my (\p{L}{3,12}) is (\p{L}{3,12})(?: and (\p{L}{3,12}))?(?:[.,;]| and)? ?(?:please |can you |so )?make (?:him|her|it) (?:an? |the )?(?=\p{L}{3})/iu,
    'a $3 $2 $1 as a ',
  ],
  // "A dragon hatching but it is tiny"
  [
    /^\W{0,3}(?:an? |the )?(\p{L}{3,14}) ((?:\p{L}{2,12}ing )?)but (?:it|he|she) is (tiny|small|little|huge|giant|old|fat)\b/iu,
    'a $3 $1 $2',
  ],
  // "The crew walking away but they are all grandmas"
  [
    /^\W{0,3}(?:[\p{L}-]{2,14} ){1,3}?(\p{L}{2,12}ing [^,.;]{3,60}?),? but (?:they are|it is) (?:all|both) (\p{L}{3,14}s)\b/iu,
    'three $2 $1',
  ],
];

/** "My hero is a knight called Bob. He …", "it is about a boy who gets letters, he …": that is whoever does it. */
const INTRODUCED =
  /^\W{0,3}(?:[Mm]y (?:[\p{L}-]{2,14},? ){1,3}?(?:(?:he|she) )?|\p{Lu}\p{Ll}{1,14},? (?:(?:he|she) )?)(?:is|was) (an? [^.;:]{3,90}?)(?: (?:called|named) \p{L}{2,14})?(?:[.,;] (?:and )?(?:[Hh]e|[Ss]he|[Tt]hey|[Ii]t)|,? (?:who|that)) (?=\p{L})/u;
const LIVING =
  /^\W{0,3}(an? (?:[\p{L}-]{2,12} ){0,2}?[\p{L}-]{3,14}) (?:who|that) [^.,;:]{3,60}[.,;] (?:and )?(?:he|she|they) (?=\p{L})/iu;

/** "My character, a half-elf ranger with green hair, grins" */
const WHOEVER =
  /^\W{0,3}[Mm]y (?:[\p{L}-]{2,14} ){0,2}?(?:character|oc|OC|hero|heroine|protagonist|villain|mc|MC|persona)(?: (?:called |named )?\p{Lu}\p{L}{1,14})?, (an? [^,.;]{3,80}),? (?=\p{L})/u;

/** Where somebody works is where they are seen. */
const WORKING = / (?:who|that) works?( (?:at|in) (?:an?|the) (?:[\p{L}-]{2,12} )?[\p{L}-]{3,12})[.,;]/iu;

/** "Her scarf is yellow", "she has white hair and a red scarf" */
const COLOURED = new RegExp(
  `(?:[.,;] ?|,? and )(?:his|her) ([\\p{L}-]{3,14}) (?:is|are) (${COLOURS})(?=$|[.,;!])`,
  'giu',
);
const HAS =
  /^(?:\W{0,3}[Mm]y (?:\p{L}{2,10} )?(?:character|hero|heroine|oc|villain) )?(\W{0,3}(?:\p{Lu}[\p{L}-]{1,14} ?){1,3}) (?:has|wears|is wearing) ([^.,;]{3,60})[.,;] (?:(?:and )?(?:he|she) (?:(?:is|was) )?)(?=\p{L})/u;
/** "Detective Bright. Yellow raincoat, black umbrella. She …" */
const LISTED =
  /^(\W{0,3}(?:\p{Lu}[\p{L}-]{1,14} ?){1,3})\. ((?:\p{L}{3,12} ){1,2}\p{L}{3,12}(?:, (?:\p{L}{3,12} ){1,2}\p{L}{3,12}){0,3})\. (?:he|she) (?=\p{L})/iu;

/** "Kael, white hair, red eyes, black coat, walking away", "Rowan (tall, dark curls)": how they look. */
const DESCRIBED =
  /^(\W{0,3}(?:(?:an?|the|my) )?(?:[\p{L}-]{2,14} ){0,3}?[\p{L}-]{2,14}), ((?:(?:[\p{L}-]{1,12} ){1,6}[\p{L}-]{3,12}, ){1,6})(?=\p{L})/u;
const BRACKETED = /(\p{L}{3,14}) \(([^().]{3,90})\)/gu;
const HEADED = /(?:hair|curls|eyes|beard|moustache|freckles|skin|braids?|glasses|scars?|ponytail)$/i;
/** A scar is one, wherever it is. */
const plain = (item: string) => item.split(/ (?:on|over|across|down) /)[0]!.replace(/curls$/, 'curly hair');
const isLook = (item: string) => isWorn(item) || HEADED.test(plain(item));

/** No map of that is drawn. */
const SOMEWHERE = / in \p{Lu}\p{Ll}{2,14}$/u;
/** "Courtroom, candlelight. He …" */
const PLACED =
  /(^|[.!?] )(\p{Lu}\p{Ll}{2,14}(?: \p{Ll}{3,14})?)(, \p{L}{3,14}(?: \p{L}{3,14})?)?[.] (?=(?:He|She|It|They|An?|The|One|Two|Three) )/gu;

const WHEN = /(?:morning|evening|night|midnight|dusk|dawn|sunset|sunrise|noon|winter|autumn|snow|rain|fog)$/i;

const lastOf = (item: string) => item.toLowerCase().split(' ').at(-1)!;
const isWorn = (item: string) =>
  !HEADED.test(item) && (dresses.has(lastOf(item)) || wears.has(lastOf(item)) || lastOf(item) === 'scarf');
const article = (item: string) =>
  /^(?:an?|one|two|his|her) /i.test(item) || /(?:s|hair)$/.test(item)
    ? item
    : `${/^[aeiou]/i.test(item) ? 'an' : 'a'} ${item}`;
/** What they wear comes first: what they have with them isn't worn. */
const looksOf = (list: string) => {
  if (!list) return '';
  const items = list.split(/,? and |, /).map(item => article(item.toLowerCase()));
  const worn = items.filter(isWorn);
  const had = items.filter(item => !isWorn(item));
  return `${worn.length ? ` in ${worn.join(' and ')}` : ''}${had.length ? ` with ${had.join(' and ')}` : ''}`;
};

const NAMED = /^\p{Lu}\p{Ll}{1,14}(?: \p{Lu}\p{Ll}{1,14}){1,2}(?= \p{Ll})/u;
/** Behind whoever is named first. */
function attached(text: string, looks: string) {
  const [named] = NAMED.exec(text) ?? [];
  if (named) return named + looks + text.slice(named.length);
  const first = [...text.matchAll(/\p{L}[\p{L}-]*/gu)].find(({ 0: word }) => people.has(word.toLowerCase()));
  if (!first) return `${text}${looks}`;
  const end = first.index + first[0].length;
  const name = /^(?: \p{Lu}\p{Ll}{1,14}){0,2}/u.exec(text.slice(end))![0];
  return text.slice(0, end) + name + looks + text.slice(end + name.length);
}

/** "Two women meet, and one of them wears a red scarf": nobody else does. */
const ONE_OF_TWO =
  /^(\W{0,3})two ([^;]{3,180}?)[.,;] (?:(?:and|while) )?one of them (?:is )?(?:still )?(?:wears|wearing|in|has on|has) ((?:an?|the|his|her) [^.,;]{3,40})(?=$|[.,;!])/iu;
const parted = (all: string, lead: string, told: string, worn: string) => {
  const words = told.split(' ');
  const at = words.slice(0, 3).findIndex(word => people.has(singular(word.toLowerCase())));
  if (at < 0 || !isWorn(worn)) return all;
  const one = [...words.slice(0, at), singular(words[at]!.toLowerCase())].join(' ');
  return `${lead}${article(one)} in ${worn} and another ${[one, ...words.slice(at + 1)].join(' ')}`;
};

export function withStates(wish: string) {
  const looks: string[] = [];
  const told = retold(wish, ROWS)
    .replace(ONE_OF_TWO, parted)
    .replace(WHOEVER, '$1 ')
    .replace(INTRODUCED, (_, who: string) => `${who.replace(SOMEWHERE, '')} `)
    .replace(PLACED, (all, before: string, where: string, when = '') =>
      places.has(lastOf(where)) || /(?:room|yard)$/i.test(where)
        ? `${before}In ${article(where.toLowerCase())}${WHEN.test(when) ? when : ''}, `
        : all,
    )
    .replace(LIVING, (all, who: string) => `${who}${WORKING.exec(all)?.[1] ?? ''} `)
    .replace(
      BRACKETED,
      (_, who: string, list: string) => `${who}${looksOf(list.split(', ').filter(isLook).map(plain).join(', '))}`,
    )
    .replace(DESCRIBED, (all, who: string, list: string) => {
      const items = list.slice(0, -2).split(', ');
      return items.every(isLook) ? `${who}${looksOf(items.map(plain).join(', '))} ` : all;
    })
    .replace(HAS, (_, who: string, list: string) => `${who.trimEnd()}${looksOf(list)} `)
    .replace(LISTED, (_, who: string, list: string) => `${who}${looksOf(list)} `)
    .replace(COLOURED, (_, what: string, colour: string) => {
      looks.push(`${/mustard/i.test(colour) ? 'yellow' : colour} ${what}`);
      return '';
    });
  return looks.length ? attached(told, looksOf(looks.join(', '))) : told;
}
