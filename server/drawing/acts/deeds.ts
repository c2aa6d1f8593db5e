import type { ActName } from './acts';

/**
 * Which act a verb is; where it depends on what follows, that is said behind it. The first row that fits holds.
 */
const ROWS: [verbs: string, act: ActName, about?: RegExp][] = [
  [
    'feeding',
    'feedTall',
    /^(?:\w+ ){0,3}(?:horse|pon(?:y|ies)|cow|elephant|giraffe|deer|camel|donkey|zebra|dragon|unicorn)s?\b/,
  ],
  ['feeding', 'feed'],
  [
    'petting stroking patting',
    'feedTall',
    /^(?:\w+ ){0,3}(?:horse|pony|cow|elephant|giraffe|deer|camel|donkey|dragon|unicorn)s?\b/,
  ],
  ['petting stroking patting cuddling', 'pet'],
  [
    'walking',
    'leash',
    /^(?:with )?(?:(?:an?|the|his|her|their|my|two|three|four|five|some) )(?:\w+ ){0,2}?(?:dog|pupp(?:y|ies)|cat|poodle|corgi|husky|pug|lion|tiger|dragon|dinosaur|pig|sheep|goat)s?\b/,
  ],
  ['flying', 'kite', /^(?:\w+ ){0,3}(?:kite)s?\b/],
  ['fishing angling', 'fish'],
  ['catching', 'fish', /^(?:\w+ ){0,2}(?:fish|salmon|trout)\b/],
  ['painting drawing sketching', 'paint'],
  ['photographing filming', 'photograph'],
  ['taking', 'selfie', /^(?:\w+ ){0,2}selfies?\b/],
  ['taking', 'photograph', /^(?:\w+ ){0,2}(?:photo|picture|photograph)s?\b/],
  [
    'talking speaking chatting calling texting',
    'phone',
    /^(?:\w+ ){0,3}(?:phone|smartphone|cellphone|telephone|mobile)\b/,
  ],
  [
    'whispering talking speaking singing',
    'feedTall',
    /^(?:(?:an? |the |some )?\w+ )?to (?:an? |the |his |her )?(?:horse|pony|cow|elephant|giraffe|dragon|deer|unicorn)s?\b/,
  ],
  [
    'whispering talking speaking singing',
    'pet',
    /^(?:(?:an? |the |some )?\w+ )?to (?:an? |the |his |her )?(?:cat|dog|puppy|kitten|rabbit|fox|bird|parrot|frog|duck)s?\b/,
  ],
  ['phoning telephoning', 'phone'],
  ['singing', 'sing'],
  ['typing coding programming', 'type'],
  ['working playing', 'type', /^(?:\w+ ){0,3}(?:laptop|computer)\b/],
  ['writing drawing teaching', 'board', /^(?:\w+ ){0,4}?(?:on|at) (?:an? |the )?(?:black|white|chalk) ?board/],
  ['writing studying', 'write'],
  [
    'kissing',
    'kiss',
    /^(?:an? |the |her |his )?(?:\w+ )?(?:frog|toad|cat|dog|puppy|kitten|bunny|rabbit|fish|bird|parrot|hamster|pig)\b/,
  ],
  [
    'fighting battling slaying attacking facing confronting',
    'fight',
    /^(?:with |against )?(?:an? |the |two |three )?(?:[\w-]+ ){0,2}?(?:dragon|monster|bear|wolf|wolves|tiger|lion|snake|spider|trex|dinosaur|kraken|shark|bull|phoenix|crocodile|gorilla|scorpion|octopus)s?\b/,
  ],
  ['doing', 'write', /^(?:\w+ ){0,2}homework\b/],
  [
    'eating having enjoying slurping sharing',
    'dine',
    /^(?:\w+ ){0,4}?(?:breakfast|lunch|dinner|meal|ramen|noodles?|soup|pasta|spaghetti|pizza|sushi|steak|pancakes?|salad|rice|curry|stew|porridge|cereal|fondue)\b/,
  ],
  ['eating', 'picnic', /^(?:\w+ )?(?:in|on|at) (?:an? |the )?(?:beach|park|meadow|garden|grass|forest|lake)\b/],
  [
    'eating licking biting tasting nibbling drinking sipping',
    'nibble',
    /^(?!(?:and|at|in|on|with|by|while|together)\b)\w/,
  ],
  [
    'baking kneading cutting chopping slicing peeling decorating frosting cooking preparing rolling whisking frying grilling making serving brewing pouring arranging ironing washing wrapping',
    'prepare',
    /^(?:\w+ ){0,4}?(?:bread|dough|cakes?|cookies?|pizzas?|pasta|soup|vegetables?|onions?|carrots?|dinner|breakfast|lunch|food|pies?|sushi|pancakes?|coffee|tea|latte|cocktails?|sandwich(?:es)?|salads?|meat|steaks?|fish|eggs?|burgers?|cupcakes?|potato(?:es)?|tomato(?:es)?|dumplings|noodles?|ramen|chocolates?|flowers?|bouquets?|dishes|gifts?|presents?|jam|cheese|waffles?|croissants?)\b/,
  ],
  ['baking kneading cooking whisking frying grilling', 'prepare'],
  [
    'repairing fixing mending building carving polishing welding assembling',
    'mendLarge',
    /^(?:\w+ ){0,4}?(?:cars?|motorcycles?|bicycles?|bikes?|trucks?|spaceships?|robots?|boats?|tractors?|engines?|planes?|airplanes?)\b/,
  ],
  ['repairing fixing carving polishing assembling', 'repair'],
  ['blowing', 'blow', /^(?:out )?(?:\w+ ){0,3}candles?\b(?: (?:on|of) (?:an? |the |his |her )?(?:\w+ )?cake)?/],
  ['blowing', 'bubbles', /^(?:\w+ ){0,3}?(?:soap )?bubbles?\b(?! ?gum)/],
  ['digging shovelling shoveling', 'dig'],
  ['searching hunting looking', 'dig', /^(?:for )?(?:an? |the |some |his |her )?(?:\w+ )?treasures?\b/],
  ['sweeping mopping raking', 'sweep'],
  ['pushing', 'pram', /^(?:\w+ ){0,3}(?:stroller|pram|buggy|pushchair|baby carriage)s?\b/],
  ['pushing', 'push'],
  ['pulling dragging', 'pull'],
  ['throwing tossing', 'throw'],
  ['skipping skimming', 'throw', /^(?:flat )?(?:stones?|rocks?|pebbles?)\b/],
  [
    'hugging embracing holding',
    'embrace',
    /^(?:an? |the |his |her )?(?:\w+ )?(?:trees?|snowman|elephant|horse|bear|dragon|lion|cow|dinosaur|unicorn)\b/,
  ],
  [
    'building repairing fixing renovating',
    'construct',
    /^(?:an? |the |his |her |their )?(?:[\w-]+ ){0,2}?(?:houses?|cabins?|tree ?houses?|bridges?|ships?|castles?|barns?|huts?|towers?|fences?|roofs?)\b/,
  ],
  ['brushing combing', 'comb', /^(?:(?:his|her|their|the) )?(?:\w+ )?(?:hair|beard)\b/],
  ['brushing', 'brush', /^(?:(?:his|her|their|the) )?teeth\b/],
  ['shaving', 'comb'],
  [
    'looking peering',
    'inspect',
    /^(?:through|into|with) (?:an? |the |his |her )?(?:\w+ )?(?:magnifying glass|magnifier|binoculars|spyglass)\b/,
  ],
  [
    'telling giving holding reading',
    'tell',
    /^(?:an? |the |some )?(?:\w+ )?(?:jokes?|speech|lecture|sermon|story|stories|tales?)\b(?! book)/,
  ],
  ['speaking preaching lecturing explaining', 'tell'],
  [
    'opening unpacking unwrapping',
    'open',
    /^(?:an? |the |his |her |some )?(?:[\w-]+ ){0,2}?(?:chest|box|gifts?|presents?|suitcase|package|parcel)\b/,
  ],
  ['opening closing knocking', 'push', /^(?:on |at )?(?:an? |the |his |her )?(?:\w+ )?(?:door|gate|fridge|window)\b/],
  ['blowing', 'nibble', /^(?:on |into )?(?:an? |the |his |her )?(?:\w+ )?(?:dandelion|flute|whistle|horn|trumpet)\b/],
  [
    'washing cleaning bathing scrubbing grooming',
    'mendLarge',
    /^(?:an? |the |his |her )?(?:\w+ )?(?:cars?|dogs?|cats?|elephants?|horses?|boats?|motorcycles?|bicycles?|pigs?)\b/,
  ],
  [
    'punching boxing training',
    'punch',
    /^(?!(?:his|her|an?|the) (?:\w+ )?(?:dog|horse|lion|dragon|falcon|man|woman|boy|girl))/,
  ],
  ['shopping', 'shop'],
  ['spraying', 'spray', /^(?:with )?(?:some |the )?water\b/],
  [
    'chopping splitting cutting sawing felling',
    'chop',
    /^(?:down |up )?(?:some |an? |the )?(?:\w+ )?(?:wood|firewood|logs?|trees?|trunk)\b/,
  ],
  [
    'hiding crouching sitting sleeping playing',
    'hide',
    /^(?:under|underneath|beneath) (?:an? |the |his |her )?(?:\w+ )?(?:table|desk|bed)\b/,
  ],
  [
    'hiding peeking standing',
    'peek',
    /^(?:out )?(?:from )?behind (?:an? |the |his |her )?(?:\w+ )?(?:tree|oak|door|curtain|rock|wall|bush|sofa|couch)\b/,
  ],
  ['stirring', 'stir', /^(?!(?:\w+ ){0,3}(?:tea|coffee|cup)\b)/],
  ['brewing', 'stir', /^(?:an? |the |some )?(?:\w+ )?potions?\b/],
  ['smoking', 'nibble', /^(?:an? |his |her )?(?:\w+ )?pipe\b/],
  ['tying lacing', 'kneel', /^(?:up )?(?:his |her |the |their )?(?:\w+ )?(?:shoes?|laces|shoelaces|boots?|sneakers)\b/],
  ['kicking', 'kick'],
  ['scoring', 'score', /^(?:an? |the )?(?:\w+ )?goal\b/],
  ['playing practising practicing', 'fiddle', /^(?:on )?(?:the |an? |his |her )?(?:\w+ )?(?:violin|fiddle|viola)\b/],
  [
    'playing practising practicing',
    'strum',
    /^(?:on )?(?:the |an? |his |her )?(?:\w+ )?(?:harp|cello|double bass|xylophone)\b/,
  ],
  ['playing practising practicing', 'piano', /^(?:on )?(?:the |an? |his |her )?(?:grand )?(?:piano|organ|keyboard)\b/],
  ['playing', 'kick', /^(?:\w{1,3} )?(?:football|soccer)\b/],
  ['playing', 'throw', /^(?:basketball|baseball|catch|volleyball|frisbee|fetch|with (?:an? |the )?(?:\w+ )?ball)\b/],
  ['playing', 'game', /^(?:\w+ )?(?:video ?games?|on (?:an? |the )?(?:console|playstation|xbox)|computer games?)\b/],
  ['juggling', 'juggle'],
  ['ropeskipping', 'skip'],
  ['jumping skipping', 'skip', /^(?:\w+ ){0,2}(?:rope)\b/],
  ['jumping splashing stomping playing', 'splash', /^(?:in|into|through|around in) (?:\w+ ){0,2}puddles?\b/],
  ['jumping hopping leaping', 'leap', /^(?!(?:\w+ )?(?:over|out|through|onto)\b)/],
  [
    'climbing',
    'climb',
    /^(?:up )?(?:an? |the |his |her )?(?:\w+ )?(?:trees?|mountains?|rocks?|cliffs?|walls?|icebergs?|volcano)\b/,
  ],
  ['kneeling', 'kneel'],
  ['praying', 'pray'],
  ['bowing', 'bow'],
  ['meditating', 'meditate'],
  ['reading', 'peruse', /^(?=[^,.;]*\bin (?:an? |the |his |her )?(?:[\w-]+ )?(?:bath ?tub|bath|rowboat|canoe)\b)/],
  [
    'sitting relaxing lying resting soaking bathing',
    'soak',
    /^(?=(?:in|inside) (?:an? |the |his |her )?(?:[\w-]+ )?(?:bath ?tub|bath)\b)/,
  ],
  [
    'examining inspecting investigating studying searching following',
    'inspect',
    /^(?:for )?(?:an? |the |some )?(?:\w+ )?(?:footprints?|clues?|evidence|tracks|fingerprints?|crime scene)\b/,
  ],
  [
    'sleeping napping dozing snoring',
    'doze',
    /^(?:on|at) (?:an? |the |his |her |their )?(?:\w+ )?(?:desk|table|counter|keyboard|books?)\b/,
  ],
  ['doing practicing practising', 'meditate', /^(?:\w+ )?(?:yoga|meditation)\b/],
  [
    'sleeping napping dozing',
    'nap',
    /^(?:\w+ ){0,2}?(?:under|in|on|at) (?:an? |the |his |her |some )?(?:\w+ )?(?:trees?|oak|meadow|grass|park|field|flowers|forest|woods|beach|stars|sand|moss|garden|hay|wheat)\b(?! bench)/,
  ],
  [
    'lying relaxing resting laying',
    'lie',
    /^(?:\w+ ){0,2}?(?:under|in|on|at) (?:an? |the |his |her |some )?(?:\w+ )?(?:trees?|oak|meadow|grass|park|field|flowers|forest|woods|beach|stars|sand|moss|garden|hay|wheat)\b(?! bench)/,
  ],
  [
    'sleeping napping snoring',
    'sleep',
    /^(?!.{0,40}\b(?:on (?:an? |the |his |her )?(?:\w+ )?(?:desk|table|sofa|couch|bench|chair|armchair|train|bus)|in (?:an? |the |his |her )(?:\w+ )?(?:car|taxi|bus|boat|train|hammock|armchair|chair)|at (?:an? |the |his |her )))/,
  ],
  ['swimming', 'swim'],
  ['saluting', 'salute'],
  ['waving', 'wave', /^(?!(?:\w+ ){0,3}(?:flag|sword|wand)s?\b)/],
  [
    'watching admiring',
    'behold',
    /^(?:\w+ ){0,3}(?:sunset|sunrise|stars?|sea|ocean|fireworks|waves|sky|moon|northern|aurora|city|view|horizon|storm|rain|snow|clouds?|mountains|lake|eclipse|skyline)\b/,
  ],
  [
    'looking gazing staring',
    'behold',
    /^(?:out |up |over |down )?(?:at|over|across|into|to|towards?|out) (?:\w+ ){0,3}?(?:sunset|sunrise|stars?|sea|ocean|fireworks|waves|sky|moon|northern|aurora|city|view|horizon|valley|mountains|lake|galaxy|earth|skyline)\b/,
  ],
  ['chasing', 'chase'],
  [
    'picking gathering collecting',
    'harvest',
    /^(?:\w+ ){0,2}(?:apples?|oranges?|lemons?|pears?|cherries|peaches|fruits?|plums?)\b/,
  ],
  ['picking gathering collecting', 'pick'],
  ['planting', 'plant'],
  ['watering', 'water'],
  ['gardening', 'plant'],
  [
    'building making',
    'build',
    /^(?:\w+ ){0,3}?(?:sand ?castles?|snow ?m[ae]n|igloo|campfire|towers?|lego|blocks|nest|sculpture|tent)\b/,
  ],
  ['shooting firing aiming', 'shoot', /^(?:\w+ ){0,3}?(?:arrows?|bow)\b/],
  ['casting conjuring summoning', 'cast'],
  ['doing performing practicing', 'cast', /^(?:\w+ )?magic\b/],
  ['skiing snowboarding', 'ski'],
  ['skating', 'skate'],
  [
    'knitting sewing crocheting embroidering',
    'knit',
    /^(?:(?:an? |the |some |his |her )?(?:\w+ )?(?:scarf|sweater|jumper|hat|socks?|blanket|mittens?|gloves?|dress|quilt)\b)?/,
  ],
  ['gaming', 'game'],
  ['having enjoying', 'picnic', /^(?:\w+ ){0,2}picnic\b/],
  ['picnicking', 'picnic'],
  ['exercising', 'train'],
  ['eating dining', 'dine'],
  ['lifting', 'train', /^(?:\w+ )?(?:weights?|dumbbells?|barbells?)\b/],
];

const deeds = new Map<string, [ActName, RegExp | undefined][]>();
for (const [verbs, act, about] of ROWS)
  for (const verb of verbs.split(' ')) deeds.set(verb, [...(deeds.get(verb) ?? []), [act, about]]);

/** What somebody does who is said to do this, and how many letters of the rest say so. */
export function actFor(verb: string, rest: string): { act: ActName; known: number } | undefined {
  for (const [act, about] of deeds.get(verb) ?? []) {
    const found = about ? about.exec(rest) : [''];
    if (found) return { act, known: found[0]?.length ?? 0 };
  }
}
