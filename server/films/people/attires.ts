/*
 * Chooses clothes for a person, from the words that tell what they are or from what was usual in
 * their time. attireFor swaps words for those of the era, looks them up in one map of names, and
 * last asks kindsOf for a broader kind; it gives undefined if that fails too. usualAttire needs no
 * words and picks from lists by era, sex, age and a seed. The tables are written in a shorthand
 * that is expanded as the module loads, so its helpers must stand above them. Attires are shared
 * by whoever matches, and are to be read, not changed.
 */
import type { Dress, Face, Wear } from '../../../art/heads/people';
import type { Look } from '../../../art/heads/visage/look';
import { table } from '../../../kit/table';
import { kindsOf } from '../../../models/language/ancestry';
import type { Cloth } from './cloth';
import type { Era } from './eras';

/** What somebody wears, by what they are; whoever is told of with clothes has those. */
export interface Attire {
  dress: Dress;
  /** One of these, always the same for the same person. */
  colours: readonly Cloth[];
  /**
   * Needed even where it makes no contrast: the chef has linen on linen, the male spy coal on
   * coal.
   */
  trim: Cloth;
  /**
   * Several can be worn together, as the maid's apron and mobcap are. Where a row names none this
   * is undefined, not an empty list.
   */
  wear?: readonly Wear[];
  /**
   * In the tables only a man's attire has one. Where a row has nothing of her own, suited takes it
   * off before a woman gets his.
   */
  beard?: NonNullable<Look['beard']>;
  /**
   * In the tables this goes together with 'apron' in wear: a row that has one has the other, so
   * add or remove them as a pair.
   */
  apron?: Cloth;
  /**
   * Given by its cloth alone, as boots are; the tables have no word for either in wear.
   */
  cape?: Cloth;
  boots?: Cloth;
  /**
   * Set in three rows, stout for 'santa claus' and strong for the smith and the god. A woman who
   * is given the man's attire keeps it.
   */
  build?: Face['build'];
}

/** By their own word, or by the nearest kind of person that is known: a cobbler is a shoemaker, and works with his hands. */
export function attireFor(given: readonly string[], isHer: boolean, era: Era = 'modern'): Attire | undefined {
  const times = ONCE[era];
  // Words are swapped one for one, so their order stays, which the pairs below need. A plural is
  // tried without its last s: in the eastern era 'warriors' becomes 'samurai', while a word that
  // isn't in the table stays itself. The swap comes before the search, so a medieval farmer is
  // dressed as a peasant although 'farmer' has a row of its own.
  const words = times ? given.map(word => times[word] ?? times[word.replace(/s$/, '')] ?? word) : given;
  // "Office worker"
  const pairs = words.map((word, i) => word + (words[i + 1] ?? '')).filter((_, i) => i < words.length - 1);
  // Pairs are tried before single words, and later words before earlier ones. For 'office worker'
  // the order is officeworker, worker, office, so the clerk's row is found before the builder's.
  // The spread makes a new array, so reversing it leaves words alone, whose last entry is needed
  // below.
  for (const word of [...words, ...pairs].reverse()) {
    // The exact word goes first, as 'princess' and 'boss' would be lost if their s were cut
    // straight away. Then one s is taken off, so 'sailors' finds the sailor. The names are in
    // lower case and nothing is converted here, so the words must come that way.
    const own = known.get(word) ?? known.get(word.replace(/s$/, ''));
    if (own) return suited(own, isHer);
  }
  // Only the last word is asked for its kind, after the swap for the era. An empty list gives
  // undefined here, and so no attire.
  const noun = words.at(-1);
  // The first kind in the order of kindsOf that has a row wins. Those in VAGUE are passed over
  // only here: somebody called a king outright was already dressed by the loop above, but a word
  // that merely counts as a kind of king doesn't get the crown for it.
  const kind = noun && kindsOf(noun).find(name => known.has(name) && !VAGUE.has(name));
  // The map is sure to have this name, since the search has just asked for it. Undefined tells the
  // caller that the words settle nothing about clothes.
  return kind ? suited(known.get(kind)!, isHer) : undefined;
}

/** What those were at other times who have other clothes today. */
const ROMAN = 'soldier legionary legion bearer general captain guard officer commander';
/**
 * Shared by two eras: the medieval table makes guards of these and the eastern one samurai.
 * 'guard' is missing because a medieval guard needs no swap; the eastern table adds it.
 */
const OLD = 'soldier officer bearer sentry troop captain general commander';
/**
 * Turns a table around, from a new word with its old ones to an entry for each old word: {
 * samurai: 'soldier guard' } becomes soldier to samurai and guard to samurai. If an old word stood
 * in two rows of one era, the later row would win.
 */
const once = (rows: Readonly<Record<string, string>>): Readonly<Record<string, string>> =>
  table(Object.fromEntries(Object.entries(rows).flatMap(([is, names]) => names.split(' ').map(name => [name, is]))));
/**
 * The words on the left have to be names in ROWS, or the swap would cost somebody the clothes they
 * had. A swapped word isn't swapped again: an ancient guard becomes a centurion and stays one. An
 * era left out here, such as western or modern, takes the words as they are given.
 */
const ONCE: Partial<Record<Era, Readonly<Record<string, string>>>> = {
  ancient: once({ centurion: ROMAN, peasant: 'farmer worker fisherman builder gardener', goddess: 'priestess dancer' }),
  medieval: once({
    guard: OLD,
    peasant: 'farmer worker builder gardener driver',
    friar: 'doctor teacher scholar student',
  }),
  eastern: once({ samurai: `${OLD} guard warrior`, peasant: 'farmer worker' }),
};

/**
 * Without an attire of her own a woman gets a copy of his with the beard taken off. The rest
 * stays, so a female blacksmith has the same apron, boots and strong build. The beard has to come
 * after the spread to override it, and copying keeps the shared row as it was.
 */
const suited = ([he, she]: readonly [Attire, Attire?], isHer: boolean) =>
  isHer ? (she ?? { ...he, beard: undefined }) : he;
/** Half of all people are some kind of these. */
const VAGUE = new Set([
  'outlaw',
  'worker',
  'king',
  'queen',
  'guard',
  'witch',
  'angel',
  'player',
  'groom',
  'scout',
  'guide',
]);

/**
 * Lets a row be short text: 'navy' with wear 'sailor watchcap' gives colours ['navy'] and wear
 * ['sailor', 'watchcap']. wear is set after more is spread, or the string in more would replace
 * the list. Because of the casts the compiler doesn't check the names inside these two strings, as
 * it does dress, trim and the other cloths; spell them with care and part them by exactly one
 * space.
 */
const of = (
  dress: Dress,
  colours: string,
  trim: Cloth,
  more: Omit<Attire, 'dress' | 'colours' | 'trim' | 'wear'> & { wear?: string } = {},
): Attire => ({
  ...more,
  dress,
  colours: colours.split(' ') as Cloth[],
  trim,
  wear: more.wear?.split(' ') as Wear[] | undefined,
});

// biome-ignore format: a line for each trade
const ROWS: readonly (readonly [names: string, he: Attire, she?: Attire])[] = [
  ['santa claus', of('coat', 'brick', 'linen', { wear: 'pointedHat', beard: 'long', boots: 'coal', build: 'stout' })],
  ['baby infant newborn toddler', of('dungarees', 'sky rose ochre sage', 'cream')],
  // At sea
  ['keeper lighthousekeeper harbourmaster', of('coat', 'navy pine', 'cream', { wear: 'watchcap', beard: 'full', boots: 'coal' }), of('coat', 'navy pine', 'cream', { wear: 'watchcap', boots: 'coal' })],
  ['fisherman fisher angler fisherwoman ferryman ferrywoman boatman', of('dungarees', 'ochre slate', 'cream', { wear: 'watchcap', beard: 'full', boots: 'pine' }), of('dungarees', 'ochre slate', 'cream', { wear: 'watchcap', boots: 'pine' })],
  ['sailor seaman mariner crewman deckhand', of('jumper', 'navy', 'linen', { wear: 'sailor watchcap' })],
  ['captain skipper admiral', of('uniform', 'navy', 'gold', { wear: 'peaked', beard: 'full' }), of('uniform', 'navy', 'gold', { wear: 'peaked' })],
  ['pirate buccaneer corsair', of('coat', 'wine pine plum', 'cream', { wear: 'tricorn', beard: 'full', boots: 'bark' }), of('coat', 'wine pine plum', 'cream', { wear: 'tricorn', boots: 'bark' })],
  ['diver', of('tights', 'coal', 'ochre', { wear: 'goggles' })],
  // Courts and castles
  ['king emperor monarch pharaoh sultan', of('fur', 'wine navy', 'cream', { wear: 'crown', beard: 'full', cape: 'brick' }), of('gown', 'wine navy pine', 'gold', { wear: 'crown' })],
  ['cleopatra nefertiti', of('gown', 'linen', 'gold', { wear: 'nemes' }), of('gown', 'linen', 'gold', { wear: 'nemes' })],
  ['queen empress sultana', of('gown', 'wine navy pine', 'gold', { wear: 'crown', cape: 'plum' }), of('gown', 'wine navy pine', 'gold', { wear: 'crown', cape: 'plum' })],
  ['prince', of('tunic', 'navy pine wine', 'gold', { wear: 'crown', boots: 'bark', cape: 'wine' })],
  ['princess cinderella', of('gown', 'sage rose sky', 'gold', { wear: 'tiara' }), of('gown', 'sage rose sky', 'gold', { wear: 'tiara' })],
  ['duchess countess baroness noblewoman lady heiress', of('gown', 'plum pine wine', 'sand'), of('gown', 'plum pine wine', 'sand')],
  ['duke count baron lord nobleman aristocrat earl', of('coat', 'plum navy wine', 'linen', { boots: 'coal' })],
  ['knight paladin crusader', of('armour', 'steel', 'gold', { wear: 'helmet', cape: 'brick' })],
  ['squire page', of('tunic', 'moss brick', 'sand', { boots: 'bark' })],
  ['guard guardsman sentry gatekeeper guardian', of('uniform', 'brick navy', 'gold', { wear: 'kettle' })],
  ['jester fool harlequin', of('tunic', 'brick', 'ochre', { wear: 'bells' })],
  ['maid handmaid servant chambermaid housemaid', of('dress', 'coal slate', 'linen', { wear: 'apron mobcap', apron: 'linen' }), of('dress', 'coal slate', 'linen', { wear: 'apron mobcap', apron: 'linen' })],
  ['butler footman valet steward', of('suit', 'coal', 'linen')],
  // Old times
  ['archer ranger huntsman bowman', of('tunic', 'moss pine', 'bark', { wear: 'hood', boots: 'bark' })],
  ['bard minstrel troubadour', of('tunic', 'wine ochre', 'cream', { wear: 'feather brimmed', boots: 'bark' })],
  ['viking norseman berserker', of('fur', 'bark slate', 'sand', { wear: 'horncap', beard: 'braided', boots: 'bark' }), of('fur', 'bark slate', 'sand', { wear: 'braids', boots: 'bark' })],
  ['gladiator', of('armour', 'steel', 'gold', { wear: 'galea', boots: 'bark' })],
  ['barbarian warrior shieldmaiden', of('fur', 'bark rust', 'sand', { boots: 'bark' })],
  ['centurion legionary legionnaire', of('armour', 'steel', 'gold', { wear: 'galea', cape: 'brick', boots: 'bark' })],
  ['samurai ronin shogun', of('robe', 'navy coal', 'brick')],
  ['master swordsman swordswoman sensei', of('robe', 'coal navy brick', 'sand')],
  ['ninja', of('tights', 'coal', 'brick', { wear: 'mask hood' })],
  ['monk friar', of('robe', 'bark rust', 'sand', { wear: 'tonsure' })],
  ['nun abbess', of('robe', 'coal', 'linen', { wear: 'coif' }), of('robe', 'coal', 'linen', { wear: 'coif' })],
  ['priest vicar pastor clergyman cleric', of('robe', 'coal', 'linen')],
  ['pope bishop cardinal', of('robe', 'wine', 'gold', { wear: 'mitre' })],
  ['peasant villager serf commoner shepherd', of('tunic', 'clay moss stone', 'sand', { boots: 'bark' }), of('dress', 'clay moss stone', 'linen', { wear: 'apron headscarf', apron: 'linen' })],
  ['merchant trader innkeeper', of('tunic', 'ochre plum', 'gold', { boots: 'bark' }), of('gown', 'clay moss', 'linen', { wear: 'apron', apron: 'linen' })],
  ['blacksmith smith', of('waistcoat', 'bark', 'sand', { wear: 'apron', apron: 'bark', beard: 'full', build: 'strong', boots: 'coal' })],
  ['crier', of('coat', 'brick', 'linen', { wear: 'tricorn', boots: 'coal' })],
  // Magic
  ['wizard sorcerer mage warlock magus', of('robe', 'navy plum pine', 'gold', { wear: 'pointedHat', beard: 'long' }), of('robe', 'navy plum pine', 'gold', { wear: 'pointedHat' })],
  ['witch sorceress enchantress', of('robe', 'coal plum', 'ochre', { wear: 'pointedHat' }), of('robe', 'coal plum', 'ochre', { wear: 'pointedHat' })],
  ['magician illusionist conjurer', of('suit', 'coal', 'brick', { wear: 'tophat', cape: 'brick' })],
  ['elf', of('tunic', 'pine moss', 'sand', { wear: 'ears', cape: 'pine', boots: 'bark' }), of('gown', 'pine sage', 'sand', { wear: 'ears laurel' })],
  ['fairy pixie', of('dress', 'sage rose', 'gold', { wear: 'ears wings' }), of('dress', 'sage rose', 'gold', { wear: 'ears wings' })],
  ['vampire', of('suit', 'coal', 'wine', { cape: 'wine' }), of('gown', 'wine', 'coal')],
  ['angel', of('robe', 'linen', 'gold', { wear: 'wings halo' })],
  ['druid shaman hermit', of('robe', 'moss bark', 'sand', { wear: 'hood', beard: 'long' }), of('robe', 'moss bark', 'sand', { wear: 'hood' })],
  ['oracle prophet prophetess seer', of('robe', 'linen plum', 'gold', { wear: 'laurel' })],
  ['goddess', of('robe', 'linen ochre', 'gold', { wear: 'laurel' }), of('robe', 'linen ochre', 'gold', { wear: 'laurel' })],
  ['god', of('robe', 'linen', 'gold', { wear: 'laurel', beard: 'full', build: 'strong' })],
  // The law, and those who break it
  ['detective inspector sleuth investigator', of('trench', 'khaki stone', 'bark', { wear: 'fedora' }), of('trench', 'khaki stone', 'wine')],
  ['policeman policewoman constable cop officer patrolman', of('uniform', 'navy', 'gold', { wear: 'peaked' })],
  ['sheriff marshal deputy', of('waistcoat', 'bark', 'cream', { wear: 'brimmed star', beard: 'moustache', boots: 'bark' }), of('waistcoat', 'bark', 'cream', { wear: 'brimmed star', boots: 'bark' })],
  ['spy agent', of('suit', 'coal', 'coal'), of('gown', 'wine coal', 'gold')],
  ['thief burglar robber pickpocket', of('jumper', 'coal', 'slate', { wear: 'beanie' })],
  ['gangster mobster', of('suit', 'coal slate', 'wine', { wear: 'fedora' })],
  ['assassin rogue', of('cloak', 'coal', 'wine', { wear: 'hood' })],
  ['prisoner convict inmate', of('jumper', 'clay', 'cream')],
  ['judge', of('robe', 'coal', 'linen')],
  ['lawyer attorney', of('suit', 'navy coal', 'wine')],
  // The West
  ['cowboy cowgirl gunslinger rancher outlaw gunfighter ranchhand', of('waistcoat', 'bark rust', 'cream', { wear: 'brimmed kerchief', boots: 'bark' })],
  // Wars
  ['soldier infantryman private sergeant veteran corporal marine troop', of('uniform', 'khaki moss', 'sand', { wear: 'cap', boots: 'bark' })],
  ['general colonel commander major lieutenant', of('uniform', 'moss navy', 'gold', { wear: 'peaked medals', boots: 'coal' })],
  ['medic', of('uniform', 'khaki', 'linen', { wear: 'kettle cross', boots: 'bark' })],
  ['rebel partisan survivor', of('jacket', 'moss bark', 'stone', { boots: 'bark' })],
  // Healing
  ['nurse midwife matron', of('uniform', 'sky', 'linen'), of('dress', 'linen sky', 'brick', { wear: 'nurse' })],
  ['doctor physician surgeon vet veterinarian', of('coat', 'linen', 'sky', { wear: 'stethoscope' })],
  ['scientist chemist professorial researcher biologist', of('coat', 'linen', 'slate')],
  // In the air and beyond
  ['astronaut cosmonaut spaceman', of('space', 'linen', 'rust', { wear: 'glassHelmet' })],
  ['pilot aviator airman', of('jacket', 'bark', 'cream', { wear: 'goggles scarf', boots: 'bark' })],
  ['engineer mechanic technician', of('dungarees', 'slate navy', 'stone', { boots: 'bark' })],
  ['android cyborg', of('uniform', 'linen slate', 'sky')],
  ['hacker', of('hoodie', 'coal', 'sky')],
  ['superhero hero vigilante', of('tights', 'navy brick', 'ochre', { wear: 'mask', cape: 'brick' })],
  ['heroine', of('tights', 'brick', 'ochre', { cape: 'navy' })],
  ['villain supervillain', of('suit', 'coal', 'plum', { cape: 'plum' }), of('gown', 'coal', 'plum', { cape: 'plum' })],
  // Work
  ['farmer gardener farmhand ploughman beekeeper', of('dungarees', 'slate navy', 'brick', { wear: 'brimmed', boots: 'bark' }), of('dungarees', 'slate navy', 'cream', { wear: 'brimmed', boots: 'bark' })],
  ['chef cook baker', of('jumper', 'linen', 'linen', { wear: 'cook apron', apron: 'linen' })],
  ['waiter bartender barman barista', of('waistcoat', 'coal', 'linen', { wear: 'apron', apron: 'coal' })],
  ['waitress barmaid', of('dress', 'rose sky', 'linen', { wear: 'apron', apron: 'linen' }), of('dress', 'rose sky', 'linen', { wear: 'apron', apron: 'linen' })],
  ['butcher grocer shopkeeper greengrocer', of('waistcoat', 'pine bark', 'linen', { wear: 'apron', apron: 'linen' }), of('dress', 'pine clay', 'linen', { wear: 'apron', apron: 'linen' })],
  ['miner builder bricklayer workman labourer worker labourers', of('dungarees', 'slate bark', 'sand', { wear: 'newsboy', boots: 'coal' })],
  ['carpenter craftsman craftsmen cobbler potter clockmaker watchmaker toymaker tinkerer inventor artisan', of('waistcoat', 'bark moss', 'cream', { wear: 'apron', apron: 'bark' })],
  ['painter artist sculptor', of('waistcoat', 'slate', 'cream', { wear: 'apron', apron: 'cream' }), of('dungarees', 'slate', 'cream')],
  ['firefighter fireman', of('coat', 'ochre', 'coal', { wear: 'kettle', boots: 'coal' })],
  ['postman mailman courier messenger telegram', of('uniform', 'navy brick', 'gold', { wear: 'peaked' })],
  ['conductor stationmaster', of('uniform', 'navy', 'gold', { wear: 'peaked' })],
  ['driver trucker chauffeur', of('jacket', 'bark navy', 'cream', { wear: 'newsboy' })],
  ['businessman banker salesman politician manager boss mayor president executive', of('suit', 'navy coal slate', 'wine'), of('suit', 'navy wine slate', 'linen')],
  ['officeworker clerk secretary accountant employee assistant receptionist bureaucrat', of('waistcoat', 'slate navy', 'linen'), of('suit', 'slate wine', 'linen')],
  ['teacher professor librarian scholar lecturer academic', of('suit', 'bark moss', 'ochre'), of('jacket', 'moss plum', 'cream', { wear: 'skirt' })],
  ['journalist reporter photographer writer author poet novelist', of('jacket', 'bark khaki', 'cream'), of('jacket', 'khaki wine', 'cream')],
  ['explorer archaeologist adventurer adventuress naturalist botanist', of('jacket', 'khaki', 'cream', { wear: 'brimmed', boots: 'bark' })],
  ['coachman cabman', of('coat', 'coal', 'cream', { wear: 'tophat', boots: 'coal' })],
  // Stage and games
  ['ballerina', of('dress', 'rose linen', 'linen', { wear: 'tutu' }), of('dress', 'rose linen', 'linen', { wear: 'tutu' })],
  ['dancer', of('waistcoat', 'coal', 'linen'), of('dress', 'brick wine', 'coal')],
  ['singer diva', of('suit', 'coal', 'gold'), of('gown', 'wine navy', 'gold')],
  ['musician violinist pianist cellist drummer guitarist fiddler saxophonist trumpeter', of('waistcoat', 'coal plum', 'linen'), of('gown', 'coal pine', 'gold')],
  ['clown', of('dungarees', 'ochre', 'brick')],
  ['boxer wrestler', of('bare', 'brick navy', 'linen')],
  ['footballer goalkeeper runner athlete jogger', of('jumper', 'brick navy', 'linen')],
  ['swimmer surfer', of('bare', 'brick navy', 'linen')],
  ['skater', of('hoodie', 'ochre slate', 'linen', { wear: 'beanie' })],
  // Family and feasts
  ['bride', of('gown', 'linen', 'cream', { wear: 'veil flower' }), of('gown', 'linen', 'cream', { wear: 'veil flower' })],
  ['bridegroom groom gentleman', of('suit', 'coal navy', 'linen')],
  ['widow mourner', of('suit', 'coal', 'coal'), of('gown', 'coal', 'slate')],
  ['bridesmaid', of('gown', 'sage rose', 'cream'), of('gown', 'sage rose', 'cream')],
  ['schoolgirl', of('dress', 'navy', 'linen'), of('jumper', 'navy brick', 'linen', { wear: 'skirt' })],
  ['schoolboy pupil', of('jumper', 'navy brick', 'linen'), of('jumper', 'navy brick', 'linen', { wear: 'skirt' })],
  ['student hitchhiker backpacker hiker climber', of('jacket', 'ochre pine', 'cream'), of('jacket', 'ochre rust', 'cream')],
  ['beggar tramp vagabond hobo', of('rags', 'stone bark', 'clay', { beard: 'full' })],
  ['orphan urchin', of('rags', 'stone clay', 'bark', { wear: 'newsboy' })],
];

/**
 * Each name gets an entry, so 'pirate', 'buccaneer' and 'corsair' lead to the very same pair of
 * attires. Names are split at spaces: 'santa claus' becomes 'santa' and 'claus', and a trade of
 * two words has to be written as one, like 'officeworker', to be found through the pairs in
 * attireFor. If a name stood in two rows, the later would win. The map is read only when attireFor
 * runs, so that function may stand above it.
 */
const known = new Map<string, readonly [Attire, Attire?]>(
  ROWS.flatMap(([names, he, she]) => names.split(' ').map(name => [name, [he, she]] as const)),
);

// biome-ignore format: a line for each time
const USUAL: Record<Era, readonly [he: readonly Attire[], she: readonly Attire[]]> = {
  ancient: [[of('robe', 'linen cream sand', 'clay'), of('tunic', 'linen sand', 'clay')], [of('robe', 'linen cream rose', 'ochre')]],
  medieval: [[of('tunic', 'moss clay slate wine', 'sand', { boots: 'bark' }), of('tunic', 'bark pine', 'ochre', { boots: 'bark', cape: 'stone' })], [of('gown', 'clay moss slate wine', 'cream')]],
  baroque: [[of('coat', 'navy moss wine', 'linen', { boots: 'coal' })], [of('gown', 'sky rose sage', 'cream')]],
  victorian: [[of('suit', 'coal bark slate', 'wine', { wear: 'tophat' }), of('waistcoat', 'bark moss', 'linen', { wear: 'newsboy' }), of('coat', 'coal plum', 'linen')], [of('gown', 'plum pine wine slate', 'cream')]],
  wartime: [[of('waistcoat', 'bark slate', 'cream', { wear: 'newsboy' }), of('coat', 'stone navy', 'cream', { wear: 'fedora' })], [of('dress', 'moss slate wine', 'cream'), of('coat', 'wine moss', 'cream')]],
  western: [[of('waistcoat', 'bark rust', 'cream', { wear: 'brimmed', boots: 'bark' })], [of('gown', 'clay slate', 'cream')]],
  eastern: [[of('robe', 'navy pine coal', 'sand')], [of('robe', 'brick rose sage', 'cream')]],
  future: [[of('uniform', 'slate coal', 'sky'), of('jacket', 'coal', 'slate')], [of('uniform', 'slate wine', 'sky'), of('jacket', 'coal', 'slate')]],
  modern: [
    [of('jumper', 'navy moss rust slate', 'cream'), of('jacket', 'bark pine', 'cream'), of('coat', 'slate stone', 'cream'), of('waistcoat', 'slate', 'cream'), of('jumper', 'ochre wine', 'cream')],
    [of('dress', 'wine pine ochre', 'cream'), of('jumper', 'rust sage', 'cream'), of('coat', 'clay brick', 'cream'), of('jacket', 'slate ochre', 'cream'), of('jumper', 'ochre rose', 'cream', { wear: 'skirt' })],
  ],
};
/** Children wear nothing long, and nothing stiff. */
const SMALL: readonly [readonly Attire[], readonly Attire[]] = [
  [of('jumper', 'ochre brick navy', 'cream'), of('dungarees', 'slate rust', 'cream')],
  [
    of('dress', 'ochre brick sky', 'cream'),
    of('dungarees', 'slate rust', 'cream'),
    of('jumper', 'ochre rose', 'cream', { wear: 'skirt' }),
  ],
];
/**
 * These are the eras whose children have clothes of their own; in the others a child is dressed
 * from the same lists as grown people.
 */
const isModern = (era: Era) => era === 'modern' || era === 'future';

/** Of whoever is only a man or a woman. */
export function usualAttire(era: Era, isHer: boolean, isSmall: boolean, seed: number): Attire {
  // Both tables hold his list first and hers second. A medieval girl gets a gown from USUAL, a
  // modern one a dress, dungarees or a jumper from SMALL.
  const all = (isSmall && isModern(era) ? SMALL : USUAL[era])[isHer ? 1 : 0];
  // The same seed gives the same attire: 7 for a modern man is 7 % 5 = 2, the coat in slate or
  // stone, and for a modern girl 7 % 3 = 1, the dungarees. The seed must be a whole number from 0
  // up, as -1 or 0.5 would meet no entry, and no list in the tables may be empty.
  return all[seed % all.length]!;
}
