/*
 * Settles by plain data which wishes about animals become which picture. The whole text is tried
 * against tells and unless, and the nouns and names in it against who, to, what and has. asReader
 * in scenery.ts turns an entry into a reader, which gives undefined unless all tells are found,
 * unless is not, and who picks at least one of the cast. Patterns for the text stand between word
 * boundaries and spell out inflections, while those for nouns and verbs are anchored to the whole
 * word. None has the g flag: test would then remember its position, and a shared pattern such as
 * BEASTS would miss matches.
 */
import { BEASTS, type Scenery } from './scenery';

/** What animals do with others, to others, and as if nobody were there. */
const LARGE =
  /^(?:.*elephant|mammoth|horse|pony|bear|polar bear|lion|tiger|wolf|deer|stag|moose|camel|giraffe|dinosaur|turtle|tortoise|whale|cow|buffalo|llama|donkey|rhino|hippo)$/;

/**
 * Take madeoff: "a dog steals a sausage and a butcher chases it" has steals, chases and dog, one
 * for each of its three tells. With all of them in the cast, the dog is by, the butcher to and the
 * sausage what, which keeps the sausage out of drawn. A lion in the dog's place passes who but not
 * the third tells, which names fewer beasts than BEASTS does. Where there is no to, as in perched,
 * it stays empty: "two cats sit on a roof under the moon" gives the cats as by, and roof and moon
 * as drawn.
 */
export const company: readonly Scenery[] = [
  {
    pose: 'fine',
    who: BEASTS,
    tells: [/\bthis is fine\b|\beverything is fine\b/],
    does: /^(?:melt|burn|be|sit|drink|say|smile|sip|flood|have)$/,
    has: /^(?:igloo|fire|flame|house|room|coffee|cup|dog|water|ice|table|fine|hat)$/,
    areKin: true,
    place: 'living room',
    hour: 'day',
  },
  {
    pose: 'unfazed',
    who: BEASTS,
    tells: [/\bexplo\w*\b/, /\b(?:walk\w*|cross\w*|slow motion|action movie|cool|away|behind|look\w* back|waddl\w*)\b/],
    does: /^(?:walk|cross|explode|go|be|look|waddle|come|leave|wear|burn|strut)$/,
    has: /^(?:road|street|explosion|action movie|movie|film|car|city|building|sunglass|fire|camera|behind)$/,
    place: 'street',
    hour: 'dusk',
  },
  {
    pose: 'madeoff',
    who: BEASTS,
    tells: [
      /\b(?:steal\w*|stole|grab\w*|snatch\w*|takes|swip\w*)\b/,
      /\b(?:(?:runs?|running) (?:after|behind)|chas\w*|follow\w* (?:him|her|it)|hunts?|after (?:him|her|it))\b/,
      /\b(?:cat|dog|puppy|fox|raccoon|squirrel|monkey|bear|pig|hamster|rabbit|penguin|otter|mouse|rat|wolf|badger|goat)\b/,
    ],
    unless: /\b(?:police|bank|car|motor\w*|castle|dragon|knight)\b/,
    to: /^(?:guest|family|man|woman|people|owner|cook|chef|baker|butcher|child|kid|grandma|waiter|mum|dad|everybody|everyone|boy|girl|tourist)$/,
    what: /^(?:cake|birthday cake|picnic|sausage|sandwich|pizza|turkey|chicken|ham|pie|cheese|hat|shoe|ball|fish|steak|bread|donut|phone|wallet|bag|roast|burger|ring)$/,
    does: /^(?:steal|grab|snatch|take|swipe|run|chase|follow|hunt|shout|scream|be|wear|laugh|escape|have)$/,
    has: /^(?:chef hat|hat|guest|family|party|people|everybody|garden|park|table|birthday|grill)$/,
    place: 'park',
    hour: 'day',
  },
  {
    pose: 'easel',
    who: BEASTS,
    tells: [
      /\bpaint(?:s|ing|ed)?\b|\bdraws?\b|\bdrawing\b/,
      /\b(?:picture|portrait|painting|canvas|self-portrait|easel|paints? (?:an?|the|his|her))\b/,
    ],
    unless: /\b(?:wall|fence|house|nails|face|sword|museum|gallery)\b/,
    to: BEASTS,
    does: /^(?:paint|draw|be|sit|hold|wear|make|pose|look|use|smile)$/,
    has: /^(?:picture|portrait|painting|canvas|easel|brush|trunk|paint|colou?r|beret|self-portrait)$/,
    place: 'studio',
    hour: 'day',
  },
  {
    pose: 'onback',
    who: LARGE,
    tells: [
      /\bon (?:its|his|her|the|an?) (?:\w+ )?(?:back|elephant|bear|wolf|turtle|horse)\b/,
      /\b(?:asleep|sleep\w*|nap\w*|dream\w*|carr(?:y|ies|ying)|cross\w*|walk\w*)\b/,
    ],
    unless: /\b(?:houses?|village|castle|city|sheep|hat|tower|chimney|jump\w*|fight\w*|knight)\b/,
    to: /^(?:girl|boy|child|kid|woman|man|baby|princess|monk|daughter|son|grandma)$/,
    does: /^(?:cross|walk|carry|sleep|go|be|dream|ride|nap|lie|wade|swim|sit|travel|rest)$/,
    has: /^(?:river|back|water|lake|stream|forest|jungle|desert|night|sunset|trunk)$/,
    place: 'river',
    hour: 'dusk',
  },
  {
    pose: 'perched',
    who: BEASTS,
    tells: [
      /\b(?:branch|bough|in a tree|on (?:a|the) (?:tree|roof|rooftop|wall|fence))\b/,
      /\b(?:sun\w*|moon\w*|stars|dusk|evening|horizon)\b/,
      /\b(?:two|three|and a|both|together|friends|couple)\b/,
    ],
    unless: /\b(?:fall\w*|steal\w*|fights?|howl\w*|chas\w*)\b/,
    does: /^(?:sit|watch|go|go down|set|look|be|rise|lean|cuddle|perch|sink|wait|shine)$/,
    has: /^(?:branch|bough|tree|roof|rooftop|wall|fence|sun|sunset|moon|star|horizon|sky|dusk|evening)$/,
    place: 'forest',
    hour: 'dusk',
  },
  {
    pose: 'below',
    who: /^(?:whale|blue whale|.* whale|shark|giant squid|octopus|kraken|manta ray|orca|sea monster|monster|leviathan|fish|turtle)$/,
    tells: [/\b(?:under|below|beneath|underneath)\b/, /\b(?:boats?|dinghy|canoe|kayak|raft|rowing boat|ship)\b/],
    unless: /\b(?:attacks?|fights?|sinks?|sinking|wreck|submarine|storm|pulls?|jump\w*|capsize\w*|bites?)\b/,
    to: /^(?:man|fisherman|sailor|boy|girl|woman|captain|grandfather|rower|child)$/,
    does: /^(?:swim|pass|glide|float|row|fish|be|have|know|notice|sit|sing|whistle|drift|move|sleep|go|dive)$/,
    has: /^(?:boat|rowing boat|dinghy|canoe|kayak|raft|sea|ocean|lake|water|idea|ship|surface|fishing boat|depth|clue)$/,
    place: 'sea',
    hour: 'day',
  },
  {
    pose: 'asleep',
    who: /^(?:fox|wolf|dog|puppy|cat|kitten|bear|cub|rabbit|hedgehog|tiger|lion|deer|fawn|raccoon|squirrel|otter|badger|mouse|panda|hamster|leopard|husky|.* dog|corgi|beagle|dachshund)$/,
    tells: [
      /\b(?:sleep\w*|asleep|naps?|napping|dozes?|dozing|snooz\w*)\b/,
      /\b(?:snow\w*|forest|meadow|grass|field|leaves|woods?|sun|flowers?|outside|winter|tree|beach)\b/,
    ],
    unless:
      /\b(?:bed|sofa|couch|keyboard|sleeping (?:bag|village|town|city)|window\w*|books?|wakes?|over a|jump\w*|man|woman|girl|boy|baby|race|fire|roof|boat|train)\b/,
    does: /^(?:sleep|nap|doze|snooze|snow|lie|dream|breathe|fall|be|curl|snore|shine|land|cuddle)$/,
    has: /^(?:snow|forest|meadow|grass|field|leaf|leaves|wood|sun|flower|butterfly|tail|nose|tree|snowflake|winter)$/,
    place: 'meadow',
    hour: 'day',
  },
];
