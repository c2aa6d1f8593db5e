/*
 * Suggests tags for a text by counting telling words, without a language model. `findTagsForTexts`
 * reduces the texts to a set of distinct words, gives every tag of the catalogue points for its
 * signs and its name, and returns the best ones. `SIGNS` is looked up by the exact name of a tag,
 * so a tag that is renamed in the catalogue loses its signs until the key is changed too.
 */
import type { Tag } from '@/types/common';
import { findWordsWithPositions, normalizeForSearch } from '../../kit/searchWords';
import { table } from '../../kit/table';

/** Beginnings of words in a text that suggest a tag, in addition to the tag's own name. */
const SIGNS: Readonly<Record<string, string>> = table({
  '1920s': 'jazz speakeasy gatsby prohibition charleston flapper',
  Afterlife: 'afterlife underworld ghost dead soul ferry heaven purgatory',
  Android: 'android robot machine synthetic cyborg',
  Apprentice: 'apprentice pupil trainee novice',
  Bakery: 'baker bakery bread oven pastry dough cake',
  'Boarding School': 'school dormitory academy headmaster classmate pupil',
  'Car Chase': 'chase driver getaway engine highway steering',
  Comedy: 'funny joke absurd ridiculous embarrass mishap prank',
  Cosy: 'cosy cozy tea kettle blanket fireplace quiet garden',
  'Court Intrigue': 'court throne king queen courtier palace duke conspir',
  Detective: 'detective inspector clue suspect murder investigat evidence',
  Dragon: 'dragon wyrm',
  Dread: 'dread fear terror horror whisper scream',
  'Enemies to Lovers': 'enemy enemies rival hate hatred nemesis',
  Ensemble: 'crew band group companions guests passengers',
  Espionage: 'spy spies agent embassy secret undercover interpreter',
  'Everyday Magic': 'spell witch charm enchant potion',
  Fae: 'fae faerie fairy fairies elf elves',
  'Fae Court': 'fae faerie fairy court bargain thorn',
  Family: 'mother father sister brother daughter family grandmother',
  'Family Secret': 'secret family inherit grandfather grandmother attic',
  'First Contact': 'alien signal contact unknown species space',
  Football: 'football goal match team league stadium',
  'Found Family': 'orphan stray family belong home outcast',
  Friendship: 'friend friends friendship together',
  'Generation Ship': 'ship colony generation voyage stars sleepers space',
  'Giant Robot': 'robot mecha mech pilot cockpit',
  'Haunted House': 'haunted house ghost manor creak stairs',
  Heist: 'heist steal thief thieves vault rob robbery loot',
  Historical: 'century empire emperor medieval war merchant',
  Humour: 'funny joke absurd ridiculous laugh',
  Impostor: 'impostor pretend disguise double identity',
  Inheritance: 'inherit heir heirloom testament estate',
  Isolation: 'alone isolated stranded remote island station',
  Letters: 'letter letters envelope post',
  Lighthouse: 'lighthouse lamp keeper rocks',
  'Locked Room': 'locked room key murder impossible',
  Magic: 'magic spell wizard witch sorcer mage enchant',
  'Magic Lessons': 'magic lesson teacher spell academy pupil',
  'Master and Student': 'master student disciple teach training',
  Memory: 'memory memories forget forgotten remember amnesia',
  'Mind Games': 'manipulat mind trick gaslight puzzle',
  Mystery: 'mystery mysterious secret vanish disappear clue riddle',
  Neighbours: 'neighbour neighbor flat apartment stairwell door',
  'Night Shift': 'night shift guard midnight cashier nurse',
  Noir: 'noir rain detective cigarette corrupt city',
  Ocean: 'ocean sea diving deep submarine whale waves',
  Orchestra: 'orchestra violin conductor concert cello music',
  Pirates: 'pirate captain ship treasure sail',
  Political: 'politic election minister president parliament treaty',
  Rain: 'rain umbrella storm puddle',
  Redemption: 'redemption forgive atone second chance villain',
  River: 'river ferry boat bank bridge',
  'Rivals to Lovers': 'rival rivals compete competition',
  'Rules Horror': 'rules rule never horror list',
  Sect: 'sect disciple elder cultivat',
  'Silk Road': 'caravan merchant silk desert bazaar',
  'Slow Burn': 'love slowly glance shy longing feelings',
  'Small Town': 'town village mayor everybody knows',
  Theatre: 'theatre theater stage actor actress rehearsal play',
  Train: 'train carriage conductor station rails',
  Training: 'training train practise practice master',
  Treasure: 'treasure map gold buried chest',
  'Uncharted Island': 'island map shore jungle',
  Underdog: 'underdog weakest nobody loser outcast',
  'Underground City': 'underground cavern tunnel city',
  Villain: 'villain evil overlord henchman',
  'Village Life': 'village farm harvest goat',
  War: 'war soldier battle army front trench',
  Whodunit: 'murder murderer suspect killer alibi detective',
  Winter: 'winter snow ice frost cold',
  Workplace: 'office boss colleague deadline meeting',
  Wuxia: 'wuxia sword martial jianghu kung',
  Xianxia: 'xianxia cultivat immortal sect qi',
});

/**
 * One string with spaces between the signs, or undefined for a tag without an entry. Some signs
 * are only beginnings of words, such as 'investigat'.
 */
export const getWordsRelatedToTag = ({ name }: Pick<Tag, 'name'>) => SIGNS[name];

const MAX_COUNT = 8;
/** Maximum number of characters that are read: the beginning is enough to find tags, and reading blocks the server. */
const MAX_LETTERS = 30_000;
/**
 * Points for a tag whose own name is in the text. It is higher than `ENOUGH`, so the name alone
 * makes a tag a sure one.
 */
const NAMED = 3;
/**
 * One sign may be chance; two different signs, or the name, make a tag sure.
 */
const ENOUGH = 2;

/**
 * The order of the texts matters when they are long: they are joined and then cut, so the last
 * ones are lost first.
 */
export function findTagsForTexts(texts: readonly (string | undefined)[], catalogue: readonly Tag[]): Tag[] {
  // Cut before normalizing, so the limit also bounds that work. The line break keeps the last word
  // of one text apart from the first word of the next.
  const text = normalizeForSearch(texts.filter(Boolean).join('\n').slice(0, MAX_LETTERS));
  // A set, so a word counts once however often it is repeated: a text that says 'ghost' ten times
  // still has one sign.
  const words = new Set([...findWordsWithPositions(text)].map(([word]) => word));
  // One string with all words, because searching it is faster than comparing every word with every tag.
  const row = ` ${[...words].join(' ')}`;
  // The space in front limits matches to beginnings of words: 'conspir' finds 'conspiracy', and
  // 'rain' does not find 'train'. Signs of up to three letters must be whole words, otherwise
  // 'war' would also find 'warm'.
  const isThere = (sign: string) => (sign.length > 3 ? row.includes(` ${sign}`) : words.has(sign));
  // `map` makes a new array, so sorting leaves the catalogue as it is. Tags with equal points stay
  // in catalogue order, because the sort is stable.
  const found = catalogue
    .map(tag => {
      const signs = SIGNS[tag.name]?.split(' ').filter(isThere) ?? [];
      // The name is searched in the whole text and not among the single words, so names of several
      // words can be found. The words 'haunted house' give the tag 'Haunted House' two signs and
      // its name: 2 + 3 = 5.
      return { tag, worth: signs.length + (text.includes(normalizeForSearch(tag.name)) ? NAMED : 0) };
    })
    .filter(({ worth }) => worth > 0)
    .sort((a, b) => b.worth - a.worth);
  // Weak tags are used only if there is nothing better: points of 5, 2 and 1 give the first two
  // tags, while 1 and 1 give both.
  const sure = found.filter(({ worth }) => worth >= ENOUGH);
  return (sure.length ? sure : found).slice(0, MAX_COUNT).map(({ tag }) => tag);
}
