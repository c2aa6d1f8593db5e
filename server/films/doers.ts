import { skullOf } from '../drawing/dressing';
import { BIRDS, type Deed } from './deeds';

/** Who somebody is, as far as it changes what they do. */

export const isAlive = (name: string) => name === 'person' || skullOf(name) !== undefined;
/** Bees, snails and peacocks are somebody as well, though no hat fits them. */
export const isCreature = (name: string) => isAlive(name) || CREATURE.test(name);
const CREATURE =
  /^(?:baby|trex|kangaroo|caterpillar|peacock|bat|butterfly|bee|ladybird|dragonfly|spider|ant|snail|owlet|shark|whale|dolphin|jellyfish|seal|axolotl|crab|lobster|seahorse|starfish|fish|ghost|monster|octopuskraken|flamingo|swan)$/;
/** What moves by itself, and is nobody. */
export const NATURE =
  /^(?:lights?|sunlight|steam|smoke|sparks?|seeds?|rain|raindrops|snow|snowflakes|dust|hills?|fields|leaves|water|blossoms?|waves?|wind|clouds?|storms?|mist|firefly|fireflies|fog|petals?|embers|bubbles|flames?|fire|music|shadows?|scenery|landscape|world|tears?|camera|sun|moon|stars?|night|day|darkness|dawn|sunset|sunrise|hair|lightning|thunder|grass|curtains?|ocean|sea|river)$/;
/** Of two or three everybody is seen. */
export const MANY =
  /^(?!.*\b(?:two|three|four|both|couple|pair|twins?|friends|parents|kids|children|lovers|and|people)\b).*\b\p{L}+(?:[^s]s|men)$/iu;
export const ONE_PERSON =
  /^(?:an?|the|my|his|her|little|old|young) (?!couple|pair|group|crowd|family|band)(?!.*\b(?:and|two|three|they|both|people)\b)/i;
/** Others fight with their fists. */
export const ARMED =
  /\b(?:swords?|duel|knights?|samurais?|vikings?|pirates?|warriors?|gladiators?|soldiers?|elf|elves|dragons?|monsters?|orcs?|trolls?|demons?|zombies?|skeletons?|heroe?s?|princess|prince|king|queen)\b/i;
export const BOWMEN = /\b(?:bows?|arrows?|archers?|elf|elves|robin hood|hunters?|amazon)\b/i;
export const MAGES = /\b(?:wizards?|witch(?:es)?|mages?|sorcerers?|sorceress(?:es)?|warlocks?|magicians?)\b/i;
export const GUNMEN = /\b(?:cowboys?|gunslingers?|sheriffs?|outlaws?|gangsters?)\b/i;
/** Whose name nobody knows, and who does something as people do. */
export const AGENT = /(?:er|or|ist|ian|eer|man|woman|men|women|ling|ster)s?$/;
/** Somebody, however large. */
export const HUGE = /^(?:giant|giantess|hero|superhero|villain|crowd|family|killer|stranger|figure)s?$/;
export const BUILT =
  /^(?:house|hut|cottage|castle|castletower|tower|skyscraper|barn|church|temple|bridge|lighthouse|windmill|tent|pyramid)$/;
export const SOFT = /^(?:sofa|bed|armchair|chair|bench|table|rug|throne|horse)$/;
/** What plants and things do, and not whoever cares for them. */
export const HAPPENING = /^(?:grow|bloom|blossom|sprout|break|shatter|burn|melt|glow|shine|explode|sink)$/;
/** These fall over. */
export const TALL = /tree$|^(?:oak|fir|willow|ladder|lamp|streetlamp|statue|scarecrow|snowman|bookshelf|wardrobe)$/;
export const OPENING =
  /^(?:door|wardrobe|fridge|window|cage|phonebox|mailbox|treasure|box|carton|gift|logbook|letter|suitcase|backpack|handbag|bottle|jar|coffin|oven|safe|shell|umbrella|castle|barn|barrel|basket)$/;
export const BESIDE =
  /(?<=\S) (?:by|near|under|beside|next to|behind|in front of|during|at|while|before) (?=an? |the |his |her )/i;
export const TO_THING = /^ (?:an?|the|his|her|its|their|my|some|two|three|four|one|another)\b/i;
export const TO_SOMEBODY =
  /^ (?:up |over |happily |slowly )?(?:to|towards?) (?:an?|the|his|her|its) (?:[\p{L}-]+ )?(\p{L}+)(?=$|[,.;]| )/iu;
/** These are done to people as well. */
export const BEARING = new Set<Deed>(['carry', 'push', 'drag', 'catch', 'chase']);
const WITH_FIRE = /^(?:fireplace|campfire|candle|torch|oven|lantern)$/;
/** The same verb is something else where somebody else does it. */
export const OTHERWISE: Partial<Record<Deed, readonly { who: RegExp; deed: Deed }[]>> = {
  swim: [
    { who: /^(?:duck|mallard|swan|goose|flamingo)$/, deed: 'go' },
    { who: BIRDS, deed: 'land' },
  ],
  dive: [
    { who: BIRDS, deed: 'land' },
    { who: /^(?:submarine|fish|shark|turtle|seahorse)$/, deed: 'swim' },
  ],
  come: [{ who: WITH_FIRE, deed: 'fade' }],
  climb: [{ who: /^person$/, deed: 'rouse' }],
  gesture: [{ who: /^(?!person$)\w+$/, deed: 'sway' }],
  cheer: [{ who: /^(?:car|sportscar|motorcycle|horse|bicycle)$/, deed: 'go' }],
  slide: [{ who: /^(?:car|sportscar|taxi|policecar|truck|bus|van|motorcycle|train|convertible)$/, deed: 'go' }],
  burn: [{ who: WITH_FIRE, deed: 'glow' }],
  jump: [{ who: /^(?:dolphin|whale|fish|shark)$/, deed: 'breach' }],
  work: [
    { who: /^(?:dog|rabbit|fox|hound|hamster|hedgehog|mouse|bear|pig|meerkat|cat)$/, deed: 'burrow' },
    { who: /^(?!person$|robot$)\w+$/, deed: 'sway' },
  ],
  take: [{ who: BIRDS, deed: 'catch' }],
  burst: [{ who: /^volcano$/, deed: 'erupt' }],
  surge: [{ who: /./, deed: 'crash' }],
  fight: [{ who: /^(?:comet|rock|rocket|car|truck|bus|train|ship|boat|airplane|ball|football)$/, deed: 'crash' }],
  fall: [{ who: BUILT, deed: 'collapse' }],
  break: [{ who: BUILT, deed: 'collapse' }],
  hover: [{ who: /^(?:airballoon|balloon|airship|ship|sailboat|rowboat|duck|swan|leaf)$/, deed: 'go' }],
};

/** Done with or to a thing, though not in anybody's hands. */
export const TWOFOLD = new Set<Deed>(
  'alight board crash charge chase wield become look fight shoot perform rouse sleep break hug build'.split(
    ' ',
  ) as Deed[],
);
