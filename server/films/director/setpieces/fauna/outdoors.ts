/*
 * Holds the patterns by which rides, races, rescues and rainy walks of animals are known, with the
 * place and hour for each picture. The text decides first; only then does who fill by, and to gets
 * those living others that by has not taken already. A beast that both patterns know therefore
 * ends up in by. An entry with areKin needs a who, because asReader tests that pattern without
 * asking whether it is there; in return, each name that fits who is counted in shows.
 */
import { BEASTS, type Scenery } from './scenery';

/** Where it rains, where one races, and where somebody steals. */
const MOUNTS =
  /^(?:dog|puppy|corgi|pug|beagle|dachshund|terrier|poodle|spaniel|labrador|retriever|golden retriever|.* dog|pig|goat|sheep|chicken|hen|goose|duck|turtle|tortoise|rabbit|bunny|fox|cat|llama|donkey|pony|horse|ostrich|snail|frog|bear|wolf|lion|tiger|elephant|cow)$/;

/**
 * In steed, a cat that rides a snail gives the cat as by and the snail, which BEASTS lacks, as to;
 * with a dog instead of the snail, both are by and to is empty. Either way they are two, as isPair
 * asks, while a cat that rides alone yields nothing. The one word "rides" fills both tells there,
 * as "nuzzles" does in noses. In derby, a snail and a turtle that race before an owl are by, and
 * the owl, not being in who, is to. At most five go into by, and a sixth racer is kept out of
 * drawn as well.
 */
export const outdoors: readonly Scenery[] = [
  {
    pose: 'steed',
    who: BEASTS,
    to: MOUNTS,
    tells: [
      /\b(?:knights?|armou?r|rid(?:es|ing|e)|rode|gallop\w*)\b/,
      /\b(?:rid(?:es|ing|e)|rode|on (?:an?|his|her|the|my)|into battle)\b/,
    ],
    unless:
      /\b(?:roomba|appliance|bike|bicycle|motor\w*|skateboard|scooter|broom|train|bus|car|wave|unicorn|dragon|fights?|duel|with (?:an?|the) (?:girl|boy|man|woman))\b/,
    does: /^(?:ride|gallop|go|charge|run|be|wear|hold|wave|fight|sit|race|attack|have|carry)$/,
    has: /^(?:knight|knight costume|armor|armour|battle|castle|lance|sword|costume|helmet|flag|saddle|cape)$/,
    areKin: true,
    isPair: true,
    place: 'meadow',
    hour: 'day',
  },
  {
    pose: 'derby',
    who: /^(?:snail|slug|turtle|tortoise|hare|rabbit|bunny|sloth|caterpillar|hedgehog|duck|hamster|mouse|penguin|frog|crab|worm|pig|piglet|dachshund|chicken|hen|goose|guinea pig)$/,
    tells: [/\brac(?:e|es|ing|ed)\b|\bovertak\w*/],
    unless: /\b(?:cars?|karts?|motor\w*|boats?|horses?|drives?|driving|robots?|racecar|skateboards?|bikes?)\b/,
    to: /^(?:frog|owl|referee|judge|umpire|toad|mole|worm|snail)$/,
    does: /^(?:race|take|nap|overtake|eat|stop|nibble|win|go|run|cheer|clap|scream|finish|cross|beat|fight|fall|sleep|lose|be|strap|have|overtake|look|watch|reach|wave|come|crawl|shout|fire|explode|ignite)$/,
    has: /^(?:race|nap|jet ?pack|championship|spectator|hair|salad|lettuce|.* race|crowd|photo finish|finish|finish line|line|rocket|shell|referee|audience|fan|everybody|everyone|flag|track|stadium|confetti|medal|photo|spectator)$/,
    areKin: true,
    place: 'park',
    hour: 'day',
  },
  {
    pose: 'rescued',
    who: /^(?:.*elephant|mammoth|calf)$/,
    tells: [/\bmud\w*\b|\bswamp\b/, /\b(?:help\w*|pull\w*|rescu\w*|sav\w*|lift\w*|climb\w*|stuck|slip\w*|push\w*)\b/],
    to: /^(?:mother|mama|mum|mom|baby|calf|man|.* mother)$/,
    does: /^(?:help|pull|rescue|save|lift|climb|climb out|slip|push|get|be|fall|come|slide|play|stick|hug|love|laugh)$/,
    has: /^(?:mud|trunk|swamp|mother|mama|mum|mom|baby|calf|man|bank|hole|nose|.* mother)$/,
    areKin: true,
    place: 'savannah',
    hour: 'day',
  },
  {
    pose: 'waterhole',
    who: /^(?:.*elephant|mammoth)$/,
    tells: [
      /\b(?:spray\w*|squirt\w*|splash\w*|shower\w*|bath\w*|water ?hole|rain)\b/,
      /\b(?:baby|calf|mother|mama|mum|mom|little|daughter|son)\b/,
    ],
    unless: /\b(?:car|people|tourist|boat|umbrella)\b/,
    to: /^(?:mother|mama|mum|mom|baby|calf)$/,
    does: /^(?:spray|squirt|splash|shower|bathe|take|have|make|be|play|rain|laugh|drink|stand|sit|love|wash)$/,
    has: /^(?:water|waterhole|water hole|bathtub|bath|rain|trunk|nose|mother|mama|mum|mom|baby|calf|river|lake|sunset)$/,
    areKin: true,
    place: 'lake',
    hour: 'dusk',
  },
  {
    pose: 'carting',
    who: BEASTS,
    tells: [/\b(?:shopping )?(?:carts?|trolleys?)\b/, /\b(?:push\w*|steal\w*|stol\w*|run\w*|rid\w*|escap\w*|full)\b/],
    what: /^(?:donut|doughnut|cookie|banana|cake|cheese|sausage|fish|apple|pizza|bread|toilet paper|carrot|bone|biscuit|croissant|chocolate|nut|acorn|egg|honey|fries|sweet|candy)$/,
    does: /^(?:push|steal|run|leave|escape|go|come|be|fill|flee|walk|chase|roll|shop|buy)$/,
    has: /^(?:shopping cart|cart|trolley|shopping trolley|supermarket|shop|store|door|alarm|car park)$/,
    place: 'street',
    hour: 'day',
  },
  {
    pose: 'scooped',
    who: /^(?:seagull|gull|crow|raven|pigeon|bird|parrot|pelican|duck|goose|eagle|magpie|dog|puppy|cat|fox|monkey|raccoon)$/,
    tells: [
      /\bice ?creams?\b|\bscoop\b/,
      /\b(?:fall\w*|fell|drop\w*|slip\w*|hits?|catch\w*|steal\w*|snatch\w*|gets|grab\w*|takes?)\b/,
    ],
    unless: /\b(?:eats? an|sells?|shop|truck|van)\b/,
    does: /^(?:cry|fall|drop|slip|get|catch|steal|snatch|grab|take|hit|land|eat|fly|cry|hold|swoop|come|look|scream|be)$/,
    has: /^(?:I|me|ice cream|ice|icecream|cone|floor|ground|scoop|beach|hand)$/,
    to: /^(?:boy|girl|man|woman|child|kid|tourist|daughter|son|lady|brother|sister)$/,
    place: 'beach',
    hour: 'day',
  },
  {
    pose: 'strolling',
    who: BEASTS,
    tells: [
      /\b(?:umbrellas?|raincoats?|wellies|wellingtons?|rubber boots|suitcases?|backpacks?)\b/,
      /\b(?:walk\w*|run\w*|stroll\w*|cross\w*|goes|going|says?|saying|wav\w*|goodbye|leav\w*|rain\w*|puddles?|travel\w*|autumn|forest|with)\b/,
    ],
    unless: /\b(?:jump\w*|train|station|airport|plane|bus|shares?|sharing|late|briefcase|steal\w*|wind|city|office)\b/,
    what: /^(?:suitcase|backpack|bag)$/,
    does: /^(?:pack|walk|run|stroll|cross|go|say|wave|leave|rain|travel|be|wear|hold|carry|step|wade|splash|smile|come)$/,
    has: /^(?:backpack|time|umbrella|raincoat|boot|wellie|wellington|wellington boot|rubber boot|puddle|rain|leaf|leaves|goodbye|end|school year video|forest|coat|hat|video|school|year|autumn|path|wood|scarf|old|class)$/,
    place: 'forest',
    hour: 'day',
  },
  {
    pose: 'noses',
    who: BEASTS,
    tells: [
      /\bnos(?:e|es)\b|\bnuzzl\w*/,
      /\btouch\w*|\brub\w*|\bbump\w*|\bboop\w*|\bkiss\w*|\bnuzzl\w*|\bnose to nose\b|\bpress\w*/,
    ],
    unless: /\b(?:window|glass|mirror|rain|trunk|glow\w*|red nose|man|woman|girl|boy)\b/,
    does: /^(?:nose|meet|touch|rub|bump|boop|kiss|nuzzle|come|approach|stand|be|look|greet|press|put|find|walk|sniff|close|snow|love)$/,
    has: /^(?:nose|one|snow|ice|snowflake|moon|heart|other|each other)$/,
    place: 'frozen lake',
    hour: 'dusk',
  },
];
