/*
 * Reduces words to shared meanings, so that two phrases can be compared despite synonyms, tenses
 * and plurals. The synonym rows are turned into a lookup once, when the module loads, and
 * meaningOf consults it before and after removing endings. Phrases are first cut into words by one
 * common tokenizer, then divided into main words, function words and denials. Main words are
 * compared by meaning, while function words are compared by form and by their position beside the
 * main word.
 */
import { table } from '../../../kit/table';
import { baseFormOf, isVerb } from './verbs';

/** Synonyms. Each word appears once; the first of a row represents the others. */
const alike = `
afraid scared frightened terrified fear scary nervous anxious
alive breathing living
all everybody everyone everything whole every people
angry mad furious cross
answer reply respond
arrest cuff handcuff jail
ask question enquire wonder
bag rucksack backpack handbag suitcase satchel
balcony terrace
beautiful pretty lovely gorgeous handsome
begin start
bed mattress
bell bells
big large huge great giant
boat ship ferry
book books log logs novel logbook ledger notebook diary journal
boots shoes trainers boot shoe
both two together 2
box parcel package crate
break smash destroy shatter crack snap wreck crush
bread bap baps loaf bun roll toast
burn ignite torch flame flames fire alight stove furnace
car drive driving taxi cab van vehicle
carry bear haul lug
cat kitten kitty
child kid children kids boy girl
choose decide decision choice pick
clean wipe wash polish scrub tidy rinse
climb clamber scramble
close shut
coat jacket cardigan jumper
cold freezing chilly icy
cook cooking bake baking stew fry
count counting number numbers
crown throne
cry weep sob tears
cup mug glass tumbler goblet
cut slice chop sever saw
dance waltz tango
dark darkness
dead death die died dying deceased lifeless
dog puppy
door gate hatch
draw sketch doodle paint
dress gown costume
drink sip gulp swig slurp
eat bite munch taste nibble chew
enough sufficient
explain describe
fall drop tumble
family relatives
far distance
fast quick quickly faster hurry rush speed
father dad papa daddy
fault blame
feed feeding
feet foot toes
fight attack battle duel wrestle
find discover search seek hunt
fix repair mend patch
follow chase track pursue
food meal dinner lunch supper breakfast snack
forever ever eternity immortal
forgive pardon excuse mercy
free release liberate freedom
friend mate pal buddy friends friendly
give hand offer pass donate gift present
glad happy pleased
go head walk
grandmother grandma granny gran nan nana
grandfather grandpa grandad
grab take seize snatch fetch collect get
grow growing sprout root roots
gun pistol revolver rifle weapon
hang hook
hat cap
hello greet hi hey greetings welcome
help assist aid support rescue save
hide hiding conceal hidden
hit punch slap strike beat whack thump
hold holding grip clutch hang_on
home house
horse mare
hot warm warmer
hug embrace cuddle snuggle
hum humming buzz
husband wife married marriage wedding marry spouse
hurt hurts pain painful ache injured harm
ill sick unwell
job work employ employment employed hire jobs profession
join link unite
jump leap hop dive
key keys
kick stamp stomp
kill murder slay assassinate
kind gentle nice friendly
king majesty
kiss peck
knife dagger blade
knock tap rap
know known
lamp lantern light lights candle torchlight
laugh giggle chuckle hahaha
leave_behind abandon
letter letters note notes message envelope
lie lying fib untrue fake lied
lift raise
like enjoy fancy
listen hear
little small tiny bit
leave depart
left leftwards
look watch examine inspect check study stare glance gaze peek
lose lost
love adore
lower
machine robot engine
make build create
map chart
market stalls bazaar
memory memories remember
mirror looking-glass
money cash coins pay wages price fee million
mother mum mom mama mummy
mouth lips
move shift
music song tune melody songs
name called names
nod agree
none zero nobody nothing empty noone
open unlock
own
paper sheet
past history childhood
pen pencil biro
person human
phone telephone call ring
photograph photo picture
piano keyboard
pillow cushion
plant sow
play playing
plug connect insert
police cops constable officer
pretend act bluff
promise vow swear
pull tug yank drag
push shove
put place set lay stick pop
queen
read reading recite reader
refuse decline reject
river water stream
road street path way
rope chain
row paddle
run flee escape sprint bolt
sad unhappy miserable
say tell speak shout yell scream announce admit confess declare
scarf shawl
sea ocean
secret secrets
see seeing
sell sale sold
send
share divide split distribute
shelf cupboard
shop store
show reveal display
sign signature
silent quiet silence shush hush shh shut_up
sing singing sang
sit perch seat sitting
sleep nap doze asleep
smell sniff scent
smile grin smiling beam
soft softly gently gentle
sorry apologise apologize apology regret
speech talk chat lecture
stab
stairs steps staircase stair
stay remain
star
steal rob nick pinch
still steady calm relax
stone rock boulder
stop halt quit cease
storm wind
strong
swap exchange switch trade
sword
tea cuppa brew
tear rip shred torn
thank thanks grateful
think believe reckon
throw toss fling hurl chuck lob
time hour hours minute minutes
tired exhausted weary
touch stroke pat feel
train carriage
tree wood trees forest
trust faith
truth true honest honestly truthful
turn rotate
turned_off
under below beneath
vote
wait hang
wake awake
wall plaster
want wish desire
wave waving
wardrobe closet cupboard cabinet
wear dress_up
wet soaked damp dripping
window
write scribble jot
yes sure certainly absolutely definitely
ninety 90
forty 40
three 3
first 1st
second 2nd
third 3rd
fourth 4th
fifth 5th
seventh 7th
ninth 9th
four 4
five 5
six 6
seven 7
eight 8
nine 9
ten 10
eleven 11
twelve 12
`;

const senses = new Map<string, string>();
// Trimming removes the line breaks at both ends of the list, which would otherwise add empty rows.
for (const row of alike.trim().split('\n')) {
  const words = row.split(' ');
  // A word in two rows keeps the first: "cupboard" means "shelf", not "wardrobe". Moving rows can
  // therefore change meanings.
  for (const word of words) if (!senses.has(word)) senses.set(word, words[0]!);
}

/**
 * Contractions are listed whole, because the tokenizer keeps the apostrophe inside a word. "not"
 * is absent, since denials are recognised separately.
 */
const functionWords = new Set(
  "a an the to i you he she it they we me him her them us my your his its our their mine yours of is are am was were be been being and or for with in on at by from as that this these those do does did done have has had will would can could should shall may might must just so then than there here very really quite too also please if but some any one ones us if who what when where why how which up let lets get got i'm i'll i'd i've you're you'll you've he's she's it's we're we'll they're that's there's what's who's where's how's let's".split(
    ' ',
  ),
);

/**
 * Tests a whole word; the "n't" part covers "don't", "won't" and the like.
 */
const denying = /^(?:not|no|never|none|neither|nothing|nobody|without|\p{L}+n't|cannot)$/u;

/**
 * Drops only the "d" first, so that "hoped" leads to "hope" before "hop" is tried. "kicked" fails
 * as "kicke" and is found as "kick". Stems of one or two letters are refused.
 */
const presentOf = (word: string) =>
  word.endsWith('ed')
    ? [word.slice(0, -1), word.slice(0, -2)].find(stem => stem.length > 2 && isVerb(stem))
    : undefined;

/** Returns one word for all forms and synonyms: "winter" for "winters", "throw" for "threw" and "chuck". */
function meaningOf(word: string): string {
  const bare = word.replace(/'s$/, '');
  // Listed forms are answered before any ending is removed, so "logs" gives "book" directly.
  const known = senses.get(bare);
  if (known) return known;
  // Regular past forms are tried only if baseFormOf leaves the word unchanged.
  const base = baseFormOf(bare) === bare ? (presentOf(bare) ?? bare) : baseFormOf(bare);
  // The order matters: "berries" must become "berry" before the plain "s" is cut. The lookbehinds
  // protect short words and those in "ss" or "us", so "glass", "bus" and "sing" stay whole, while
  // "running" loses its doubled letter too.
  const single = base
    .replace(/(?<=[^aeiou])ies$/, 'y')
    .replace(/(?<=s|x|z|ch|sh)es$/, '')
    .replace(/(?<=\p{L}{2}[^su])s$/u, '')
    .replace(/(?<=\p{L}{2})(\p{L})\1ing$/u, '$1')
    .replace(/(?<=\p{L}{3})ing$/u, '');
  // The "e" restores what "ing" displaced: if "slicing" has shrunk to "slic", "slice" is found and
  // gives "cut". An unlisted word returns its bare stem, which may be no real word and is good
  // only for comparing.
  return senses.get(base) ?? senses.get(single) ?? senses.get(`${single}e`) ?? single;
}

export interface PhraseMeaning {
  /** The meanings of the main words. */
  words: Set<string>;
  /** Whether there are main words, not only function words. */
  isTelling: boolean;
  /**
   * True for one denial or several; they don't cancel each other out.
   */
  isDenied: boolean;
}

/**
 * Curly apostrophes are straightened so that contractions match the lists. "pick up" and "pick it
 * up" become "lift", because "pick" alone means "choose". Hyphens stay inside words, which keeps
 * "looking-glass" whole, and text without words gives an empty list.
 */
const signs = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('’', "'")
    .replace(/\bpick(?:s|ed|ing)? (?=up\b|(?:him|her|them|it|you|me|everyone|everybody) up\b)/g, 'lift ')
    .match(/[\p{L}\p{N}'-]+/gu) ?? [];

/** Function words count only if the phrase has no other words. */
export function findPhraseMeaning(text: string): PhraseMeaning {
  const all = signs(text);
  // Denials are left out, so "open it" and "don't open it" have the same words and differ only in
  // isDenied.
  const mainWords = all.filter(word => !functionWords.has(word) && !denying.test(word));
  // "get the lamp" gives only "lamp", because "get" is a function word. "get up" has no main word,
  // so all its words count and "get" becomes "grab".
  return {
    words: new Set((mainWords.length ? mainWords : all.filter(word => !denying.test(word))).map(meaningOf)),
    isTelling: mainWords.length > 0,
    isDenied: all.some(word => denying.test(word)),
  };
}

/** Pronouns change with the point of view: "he" in an option is "you" when the player speaks to him. */
const persons: Record<string, string> = table({
  he: 'you',
  she: 'you',
  they: 'you',
  him: 'you',
  her: 'you',
  them: 'you',
  your: 'his',
  their: 'his',
  yours: 'his',
});
/**
 * Cuts the contraction before changing the person, so "he's" becomes "he" and then "you". "your"
 * and "their" become "his", so possessives from either point of view meet in one word.
 */
const plainOf = (word: string) => {
  const bare = word.replace(/(?<=\p{L})'(?:re|s|ll|ve|d|m)$/u, '');
  return persons[bare] ?? bare;
};

/**
 * Keeps each word as typed beside its meaning, so a caller can match either: "she chucks it" gives
 * "she", "you", "chucks", "throw" and "it".
 */
export const meaningsOfAllWords = (text: string): Set<string> =>
  new Set(signs(text).flatMap(word => (functionWords.has(word) ? [word, plainOf(word)] : [word, meaningOf(word)])));

/**
 * For these words the side of the main word matters, not only the distance.
 */
const leads = /^(?:in|on|at|with|for|by|from|up)$/;
/**
 * Extra distance allowed on top of that in the phrase, so that adjectives and the like may stand
 * between.
 */
const MAX_WORDS_BETWEEN = 3;

/** "Kick the wall in" doesn't match "in the wall". */
export function hasSameFunctionWordsBesideMainWord(phrase: string, text: string): boolean {
  const [phraseWords, textWords] = [signs(phrase), signs(text)];
  const isTelling = (word: string) => !functionWords.has(word) && !denying.test(word);
  // Only the first main word of the phrase serves as the anchor. A phrase without one gives -1 and
  // an empty meaning, which ordinary words don't share, so the result is false.
  const at = phraseWords.findIndex(isTelling);
  // Collects every place where the anchor's meaning occurs, since one fitting place is enough.
  const places = textWords.flatMap((word, i) =>
    isTelling(word) && meaningOf(word) === meaningOf(phraseWords[at] ?? '') ? [i] : [],
  );
  // These words have already been through plainOf, so they must be compared with plainOf(word) and
  // not with the word itself. Articles and other words outside this set are not checked.
  const plain = new Set(findRequiredFunctionWords(phrase));
  // For "in the wall", "in" stands two words before the anchor, so it may be up to five away. In
  // "kick the wall in" it is near enough but behind "wall", and the match fails; in "kick in the
  // old wall" it stands three words before and fits.
  return places.some(place =>
    phraseWords.every(
      (word, i) =>
        i === at ||
        !plain.has(plainOf(word)) ||
        textWords.some(
          (other, j) =>
            plainOf(other) === plainOf(word) &&
            Math.abs(j - place) <= Math.abs(i - at) + MAX_WORDS_BETWEEN &&
            (!leads.test(word) || j < place === i < at),
        ),
    ),
  );
}

/**
 * Picks the function words that change what a phrase means and leaves out those that are often
 * dropped or swapped. "give it to her" requires only "you", because "it" and "to" are excluded and
 * "her" changes person.
 */
export const findRequiredFunctionWords = (text: string): string[] =>
  signs(text)
    .filter(word => functionWords.has(word) && !/^(?:an?|the|is|are|am|was|be|to|of|and|do|does|did|it)$/.test(word))
    .map(plainOf);
