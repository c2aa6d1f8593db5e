/*
 * Turns a free-form picture request into a plainer English wish and, where someone in the picture
 * talks, the words they say. Quoted speech is cut out first, then the rest is simplified,
 * translated if needed, and passed through a chain of text replacements for ages, counts, set
 * phrases and verbs. The rules sit in module-level tables and patterns, and the chain works on one
 * string, so a later step sees what the earlier ones wrote. That makes the order of steps, and of
 * rules within a table, part of the behaviour.
 */
import { thingHeight } from '../../art/things/thingProperties';
import { applyReplacements } from '../language/fillReplacements';
import { presentParticipleOf } from '../language/inflect';
import { ANIMALS_WITH_HUMAN_BODY, DOG_BREEDS, humanizeAnimals } from './humanizeAnimals';
import { thingByWord } from './nouns';
import { lookUpSingularWord } from './reading/wordMeanings';
import { related } from './relations';
import { simplifyWording } from './simplifyWording';
import { translateToEnglish } from './translateToEnglish';

/**
 * Matches an opening such as "a pencil drawing of ", including the space after "of", so that
 * cutting it leaves just the subject. The refused verbs in -ing keep scenes about making pictures
 * whole: in "a girl painting a picture of a horse" the scan can't step over "painting", so nothing
 * matches. It has no g flag, so exec starts at the beginning on each call and keeps no position
 * between requests.
 */
export const PICTURE_REQUEST_PATTERN =
  /^\s*(?:an? |the |my )?(?:(?!(?:tak|mak|hold|draw|paint|look|admir|show|shoot|hang)ing\b)[\w'’-]+ ){0,4}?(?:drawing|painting|sketch|illustration|art(?:work)?|watercolou?r|picture|photo(?:graph)?|render(?:ing)?|image|engraving|woodcut|wood ?block(?: print)?|print|ukiyo-e|collage|figure)(?: (?:like|by|in the style of|à la) [\w ]{2,24}?)? of (?!art\b)/i;

/**
 * Ages up to 12 become "little", 13 to 61 leave no word, and 62 and over become "elderly". The
 * spaces around the word matter because the patterns in AGES may swallow the space before the
 * number: in "a 7 year old girl" the match is " 7 year old", and without padding the result would
 * start with "alittle".
 */
const aged = (years: number) => (years < 13 ? ' little ' : years < 62 ? ' ' : ' elderly ');
/**
 * The position carries the value: a word's number is its index plus one. The list is read both
 * ways, from word to number for ages and from number to word for counts, so its order must not
 * change.
 */
const ONES =
  'one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(
    ' ',
  );
/**
 * Starts at twenty, so the value is the index plus two, times ten: "seventy" at index 5 is 70.
 */
const TENS = 'twenty thirty forty fifty sixty seventy eighty ninety'.split(' ');
/**
 * Both number words are optional, so this also matches a bare " year old" after digits. The
 * callback has to tell that case apart.
 */
const AGE_IN_WORDS = new RegExp(
  `\\b(?:(${TENS.join('|')})[- ]?)?(${ONES.join('|')})?([- ]?(?:years?|yrs?)[- ]?old)\\b`,
  'gi',
);
/**
 * Order matters here. The loose last pattern would take "about 7" out of "about 7 year old" and
 * leave " year old" behind, so the patterns that know the whole phrase come first. That last one
 * also refuses a number before "of" or a word ending in s, which keeps "about 12 dogs" a count.
 * Decades spelled as words have no digits to capture and fall back to 40, which adds no age word.
 */
const AGES: [RegExp, (match: string, years: string) => string][] = [
  [
    /\b(?:in (?:his|her|their) )?(?:early|mid|late)[- ](?:(\d0)['’]?s|twenties|thirties|forties|fifties)\b/gi,
    (_, years = '40') => aged(Number(years)),
  ],
  [/\bum die (?:zwanzig|dreißig|vierzig|fünfzig|sechzig|siebzig|achtzig)\b/gi, () => ' '],
  [
    /\b(?:about|around|maybe|like|aged?|is|almost|nearly)?\s*(\d{1,2})[- ]?(?:years?|yrs?|y)[- ]?(?:olds?|o)\b/gi,
    (_, years) => aged(Number(years)),
  ],
  [/(?<=\p{L}),\s*(\d{1,2})(?=\s*(?:,|$))/gu, (_, years) => `,${aged(Number(years))}`],
  [/\b(?:in (?:her|his|their)) (?:early |mid |late )?(\d0)['’]?s\b/gi, (_, years) => aged(Number(years))],
  [
    /\b(?:about|around|maybe|aged?|like|almost|nearly) (\d{1,2})\b(?! ?(?:of|\w+s\b))/gi,
    (_, years) => aged(Number(years)),
  ],
];

/**
 * Spliced into the teaching rules of SIGNS, where "teaching his grandson to fish" becomes "and his
 * grandson fishing". Those rules refer to $1 and $2 by number, so a capturing group in here would
 * shift them.
 */
const LEARNERS =
  'son|daughter|grandson|granddaughter|grandchild|boy|girl|child|kid|brother|sister|student|friend|nephew|niece';
/**
 * Roles that make an animal beside them a person with an animal's head or body in words: SIGNS
 * adds "folk" to the animal in front of or behind such a role. It also drops "space" before one,
 * so "space pirate" becomes "pirate". Like LEARNERS, it must stay free of capturing groups.
 */
const TRADES =
  'detective|chef|cook|baker|waiter|waitress|doctor|nurse|teacher|professor|librarian|student|judge|lawyer|thief|burglar|postman|mailman|gardener|farmer|pirate|knight|samurai|ninja|wizard|witch|king|queen|prince|princess|butler|mechanic|musician|cowboy|scientist|policeman|soldier|sailor|boxer|superhero|gentleman|lady|businessman|bartender|barista|viking|warrior|archer|inventor|explorer|photographer|painter|fisherman|clown|hacker|boss|singer|dancer|bride|groom|monk|priest|queen|princess|grandma|grandpa|astronaut';

/**
 * When a place or "seen" follows, the match runs on to the next comma, full stop or semicolon: "an
 * empty street, nobody around at night, rain" becomes "an empty street, without people, rain".
 */
const FIRST: [RegExp, string][] = [
  [
    /\b(?:nobody|no[- ]?one|not a (?:soul|person)|no humans?)\b(?: (?:is |to be )?(?:in|on|at|around|there|seen)\b[^,.;]*)?/gi,
    'without people',
  ],
];

/**
 * Young ones of these become "little" from either word order. For "vampire baby" the name is
 * captured and put back; for "baby vampire" the group is empty and the name stays in place after
 * "little ". Both end as "little vampire".
 */
const FABLED =
  'troll|orc|goblin|elf|vampire|dwarf|giantman|demon|angel|ogre|witch|werewolf|zombie|fairy|mermaid|ghost|cyclops';

/**
 * Rules rely on running from top to bottom. "pianist" first becomes "musician playing the pian"
 * and the next rule completes "piano"; a "red wedding dress" must become a "red gown" before the
 * plain rule makes wedding dresses white. Joined words such as "eyesshut" or "hookhand" fold a
 * phrase into one word, so that "eyes" or "hand" no longer stands there as a noun of its own. The
 * rule for "style" has no i flag on purpose: capital letters are what marks the name in front of
 * it.
 */
const SIGNS: [RegExp, string][] = [
  [
    /\b(?:with )?(?:his |her |their |both )?(?:eyes (?:are |tightly |gently )?(?:closed|shut)|(?:closed|shut) eyes)\b/gi,
    'eyesshut',
  ],
  [/\b(?:elven|elvish)\b/gi, 'elf'],
  [/\bwith (an? (?:[\w-]+ )?[\w-]+) in (?:its|his|her|the) (?:mouth|beak|jaws|paws?)\b/gi, 'holding $1'],
  [
    /\bchocolate (?=(?:cake|cupcake|muffin|cookie|ice ?cream|donut|doughnut|bunny|croissant|pancakes|tart|milkshake)s?\b)/gi,
    'brown ',
  ],
  [
    /\bwith ((?:an?|his|her|their|my|two|three) (?:[\w-]+ )?(?:dog|pupp(?:y|ie)|cat|pug|poodle|corgi|husky|goat|pig|lion|tiger|dragon|dinosaur)s?) on (?:a |the )?(?:leash|lead)\b/gi,
    'walking $1',
  ],
  [/\bstrawberry (?=(?:milkshake|ice ?cream|smoothie|cake|cupcake|donut|lemonade|jam)s?\b)/gi, 'pink '],
  [/\b(?:matcha|mint|pistachio|avocado) (?=(?:latte|ice ?cream|tea|cake|toast|smoothie|donut)s?\b)/gi, 'green '],
  [/\b(?:blueberry|blackberry) (?=(?:milkshake|ice ?cream|smoothie|cake|cupcake|muffin)s?\b)/gi, 'purple '],
  [
    /\b(?:showing|spreading|displaying|fanning)(?: off| out)? (?:its|his|her) (?:[\w-]+ )?(?:feathers|wings|tail|plumage)\b/gi,
    '',
  ],
  [/\b(?<!(?:brown|red|white|blue|green|pink|black) )leather (?=(?:jacket|coat|vest)\b)/gi, 'black '],
  [/\b(?:in )?(?:an? |the )?(?:[A-Z][a-z]+ ){1,3}style (?=\w)/g, 'a '],
  [
    new RegExp(`\\b(${ANIMALS_WITH_HUMAN_BODY})s? (?:dressed )?(?:as|like) (?:an? |the )?(?=(?:${TRADES})\\b)`, 'gi'),
    '$1folk ',
  ],
  [
    /\b(an? (?:[\w-]+ )?[\w-]+) (?:sitting |perched )?on (an?|the) ((?:[\w-]+ )?[\w-]+)['’]s shoulders?\b/gi,
    '$2 $3 with $1 on his shoulder',
  ],
  [
    /\b(reading|reads) (?:an? |the |some )(?:[\w-]{2,12} )?(?:story|stories|(?:fairy ?)?tales?|poems?|novels?)\b(?! book)/gi,
    '$1 a book',
  ],
  [/\bprincess (?:dress|gown|costume|outfit)\b/gi, 'pink dress with a crown'],
  [/\b(black|red|blue|green|pink|golden|purple|grey|silver) wedding dress(?:es)?\b/gi, '$1 gown'],
  [/\bwedding dress(?:es)?\b/gi, 'white gown'],
  [
    /\b(?:evening|ball|prom|cocktail|floor-length|long|flowing|elegant|medieval|royal|velvet|silk|silken|satin) ((?:(?!(?:and|with|in|hair|haired)\b)[\w-]{2,12} ){0,2})dress(?:es)?\b/gi,
    '$1gown',
  ],
  [new RegExp(`\\b(${FABLED}) (?:baby|toddler|child|kid|infant)\\b|\\bbaby (?=(?:${FABLED})\\b)`, 'gi'), 'little $1'],
  [/\b(?:an? |the )?angel of death\b/gi, 'an angel with black wings in a black robe'],
  [/\b(?:little )?red riding hood\b/gi, 'little girl in a red hood'],
  [/\b(?:crown|wreath|circlet) (?:made )?of laurel(?: leaves)?\b|\blaurel (?:crown|wreath)\b/gi, 'laurel'],
  [
    /\b(?:crown|wreath|circlet) (?:made )?of (?:\w{3,9} )?(?:leaves|ivy|branches|twigs)\b|\b(?:leaf|ivy) (?:crown|wreath)\b/gi,
    'leafcrown',
  ],
  [
    /\b(?:crown|wreath|circlet) (?:made )?of (?:\w{3,9} )?(?:flowers|roses|daisies|blossoms)\b|\bflower (?:crown|wreath)\b/gi,
    'pink crown',
  ],
  [/\bfallen angel(s?)\b|\bangel(s?) fallen\b/gi, 'angel$1 with black wings'],
  [/\bone (\w{3,8}) and one (\w{3,8}) eye\b/gi, 'one $1 eye and one $2 eye'],
  [
    /\b(?:in|wearing) (?:an? |his |her )?((?:little |homemade )?(?:superhero|witch|wizard|pirate|knight|princess|prince|king|queen|vampire|ninja|clown|fairy|angel|devil|cowboy|astronaut|skeleton|zombie|nurse|doctor|santa|viking)) (?:costume|outfit|suit)\b/gi,
    'dressed as a $1',
  ],
  [/\broman (?:soldier|warrior|guard|officer)(s?)\b/gi, 'legionary$1'],
  [
    /\b(?:closed|full|great|full-face) helm(?:et)?\b|\bhelm(?:et)? (?:is )?closed\b|\bvisor (?:down|closed)\b/gi,
    'visor',
  ],
  [/\b(?:with )?(?:\w{3,9} )?snakes (?:for|as|instead of|in her) hair\b|\bhair (?:of|made of) snakes\b/gi, ''],
  [/\beye[- ]?patch(es)?\b/gi, 'eyepatch$1'],
  [/\b(?:burning|fiery|flaming|blazing) eyes\b/gi, 'orange eyes'],
  [/\b(?:an? )?(?:full )?(?:suit of|plate|plated|full plate) (armou?r|mail)\b/gi, '$1'],
  [
    /\b(ghost|spirit|phantom|skeleton|corpse|zombie) of (an?|the|his|her) ((?:[\w-]{2,12} ){0,2})(?=(?:bride|groom|king|queen|knight|pirate|soldier|sailor|girl|boy|child|woman|man|princess|prince|nun|monk|captain|lady|samurai|witch|wizard|warrior|nurse|dancer|miner|servant|maid|bishop|viking)\b)/gi,
    '$3$1 ',
  ],
  [/\b(?:peg ?leg|leg (?:made )?(?:out )?of wood)\b/gi, 'wooden leg'],
  [/\b(?:hook (?:hand|for a hand|instead of (?:a|his|her) hand)|hand with a hook)\b/gi, 'hookhand'],
  [/\b(?:beating|pounding|thumping) (?:on )?(?:his|its|her|their) chest\b/gi, ''],
  [
    /(?<!\b(?:lantern|lamp|light|bulb|bell|chandelier|sign|door|gate|rope)s? (?:(?:is|are|keeps?) )?)\bswinging(?= (?:in|at|on (?:a |the )?playground)\b| *(?:$|[,.]))/gi,
    'sitting on a swing',
  ],
  [/\bhaunting\b/gi, 'before'],
  [/\bgingerbread (?=(?:house|man|cottage)\b)/gi, 'brown '],
  [
    /\b(driving) (?:an? |the |his |her )?((?:(?!police|sports?\b|rac|cop\b)[\w-]+ )?)(?:car|automobile)\b/gi,
    '$1 a $2convertible',
  ],
  [
    new RegExp(
      `\\bteach(?:ing|es) ((?:his|her|the|an?|their|my) (?:\\w+ )?(?:${LEARNERS})) (?:how )?to (fish|paint|cook|draw|sing|ski|knit|read)\\b`,
      'gi',
    ),
    'and $1 $2ing',
  ],
  [/\bkniting\b/gi, 'knitting'],
  [
    new RegExp(
      `\\bteach(?:ing|es) ((?:his|her|the|an?|their|my) (?:\\w+ )?(?:${LEARNERS})) (?:how )?to play (?:the )?(piano|guitar|violin|flute|drums?|harp|cello|chess|cards|football)\\b`,
      'gi',
    ),
    'and $1 playing the $2',
  ],
  [
    new RegExp(
      `\\bteach(?:ing|es) ((?:his|her|the|an?|their|my) (?:\\w+ )?(?:${LEARNERS})) (?:how )?to (?:ride|cycle)(?: (?:an? |the )?(?:bike|bicycle))?\\b`,
      'gi',
    ),
    'and $1 riding a bicycle',
  ],
  [
    new RegExp(`\\bteach(?:ing|es) ((?:his|her|the|an?|their|my) (?:\\w+ )?(?:${LEARNERS})) (?:how )?to swim\\b`, 'gi'),
    'and $1 swimming',
  ],
  [
    new RegExp(
      `\\b(?:${ANIMALS_WITH_HUMAN_BODY}|dinosaur|dragon|unicorn|shark|chicken|bee|pumpkin|banana) (costume|onesie|outfit)s?\\b`,
      'gi',
    ),
    '$1',
  ],
  [
    /\bholding (his|her|their) ((?:grand)?(?:father|mother|dad|mom|mum|brother|sister|son|daughter|ma|pa))['’]s hands?\b/gi,
    'and $1 $2 holding hands',
  ],
  [/\b(fisherm[ae]n)(?= (?:in|on|at|by|near|from)\b| *(?:$|[,.]))/gi, '$1 fishing'],
  [/\b(sunflower|tulip|dais(?:y|ie)|rose|lily|pumpkin|dandelion)s? fields?\b/gi, 'meadow grownwith $1s'],
  [
    /\b(butterfly|mushroom|dinosaur|penguin|monkey|elephant|cactus|palm|owl|dragon|unicorn) (garden|forest|park|cave|beach|valley|jungle)\b/gi,
    '$2 with three $1s',
  ],
  [
    new RegExp(`\\b((?:${ANIMALS_WITH_HUMAN_BODY})s?) (?:with|wearing|in) an? (?:[\\w-]+ )?bow\\b(?! and)`, 'gi'),
    '$1 wearing a tie',
  ],
  [/\bas (?:best |good )?friends\b/gi, 'meeting'],
  [/\b(bear|wolf|fox|tiger|leopard|panda|seal) (?:cub|pup|kit)(s?)\b/gi, 'little $1$2'],
  [/\bred panda(s?)\b/gi, 'orange raccoon$1'],
  [
    /(?<=\w),? (?:with )?(?:his|her|their|the) (?:hands?|fingers|feet|eyes|face) (?:are |is )?(?:seen )?(?:in )?close[- ]?up\b/gi,
    '',
  ],
  [/\b(violin|pian|guitar|harp|accordion)ists?\b(?: playing(?! (?:an?|the|his|her)\b))?/gi, 'musician playing the $1'],
  [/\bmusician playing the pian\b/gi, 'musician playing the piano'],
  [/\bcellists?\b(?: playing(?! (?:an?|the|his|her)\b))?/gi, 'musician playing the cello'],
  [/\btrumpeters?\b(?: playing(?! (?:an?|the|his|her)\b))?/gi, 'musician playing the trumpet'],
  [/\b(?:flutist|flautist)s?\b(?: playing(?! (?:an?|the|his|her)\b))?/gi, 'musician playing the flute'],
  [/\bjugglers?\b/gi, 'clown juggling'],
  [/\b(?:forming|making) (?:an? )?(?:\w+ )?heart(?: shape)?(?: (?:with|out of) (?:their|its) \w+)?/gi, 'kissing'],
  [/\bwith (?:\w+ )?(?:polka )?(?:spots|dots)\b/gi, 'spotted'],
  [/\bhappy birthday card\b/gi, 'card with the text "Happy Birthday"'],
  [/\b(?:with |in )?rainbow (?:stripes|colou?rs|fur|skin)\b/gi, ''],
  [/\bunderwater (?=lights?\b|lamps?\b|camera\b)/gi, ''],
  [/\bwith an? (?:[\w-]+ )?[\w-]+ (?:for|as) an? (helmet|hat|crown|mask|cape)\b/gi, 'wearing a $1'],
  [/\b(?:copper|iron|cooking) (?:pots|pans)\b/gi, ''],
  [/\bfields? (?:full )?of (lavender|wheat)\b/gi, '$1field'],
  [/\b(?:(?:with|and) )?(?:an? |the )?([\w-]+) in (?:(?:his|her|one|their) )?hands?\b/gi, 'holding a $1'],
  [/\bwith (?:(?:his|her|one|both|the other) )?(?:hands?|other)\b/gi, ''],
  [
    /\b((?:an? |the )?(?:\w+ )?(?:snail|turtle|tortoise|elephant|camel|donkey|whale|horse|cat|dog|bear)) (?:with|carrying) (an? (?:[\w-]+ ){1,3})on (?:its|his|her) (?:shell|back|head)\b/gi,
    '$2on $1',
  ],
  [/\bmade (?:entirely |only )?(?:out )?of (?:ice|glass|crystal)\b/gi, 'turquoise'],
  [/\bmade (?:entirely |only )?(?:out )?of gold\b/gi, 'golden'],
  [/\bmade (?:entirely |only )?(?:out )?of (?:stone|steel|iron|metal)\b/gi, 'grey'],
  [/\bmade (?:entirely |only )?(?:out )?of (?:wood|chocolate|gingerbread)\b/gi, 'brown'],
  [/\bmade (?:entirely |only )?(?:out )?of (?:snow|marble|paper|bones?)\b/gi, 'white'],
  [
    /\b(?:my|our|his|her|their) (?:father|mother|dad|mom|mum|grandfather|grandmother|grandpa|grandma|uncle|aunt)['’]s (?!(?:[\w-]{2,12} )?(?:hair|hands?|arms?|lap|shoulders?|back|face|heads?|neck|foot|feet|knees?|legs?|eyes?|cheeks?|forehead|nose|beard|ears?|shoes?)\b)/gi,
    'the ',
  ],
  [
    /\b(?:my|our|his|her|the|an?) (?:(?:dad|mom|mum|son|daughter|grandma|grandpa|man|woman|child|uncle|aunt|brother|sister|friend|neighbou?r)['’]?s|king['’]s|queen['’]s) (?=(?:[\w-]+ ){0,2}(?:tractor|car|truck|house|door|hat|boat|bike|bicycle|garden|kitchen|room|van|shoes?|swing|farm|shop)\b)/gi,
    'the ',
  ],
  [/\bwho (?:\w+ )?(?:does|has|did|is)(?:n['’]?t| not) (?:know|understand|notice|realise|realize)\w*\b[^,.;]*/gi, ''],
  [
    /\bfields? (?:full )?of (?:(\w+) )?(sunflowers|tulips|daisies|roses|poppies|lilies|pumpkins|dandelions|mushrooms|flowers)\b/gi,
    'meadow grownwith $1-$2',
  ],
  [/\bschool uniforms?\b/gi, 'navy blazer'],
  [/\bdesert (?:town|village|city)\b/gi, 'desert'],
  [
    /\b(bowl|basket|bucket|crate)s? (?:full )?of ((?:\w+ )?(?:lemons|oranges|apples|pears|cherries|strawberries|eggs|peaches|mushrooms|carrots|tomatoes|potatoes|cookies|kittens|puppies|flowers|bananas|grapes))\b/gi,
    '$2 in a $1',
  ],
  [/\b(?:two |both )?grandparents\b/gi, 'a grandmother and a grandfather'],
  [new RegExp(`\\bspace (?=(?:${TRADES})\\b)`, 'gi'), ''],
  [/\b(storm|rain|raining|snow|snowing) outside\b(?! (?:an?|the|his|her|their|my|our|of)\b)/gi, '$1, in a livingroom'],
  [
    /\b(?:carr\w+|holding|with) ((?:his|her|an?|the) (?:\w+ )?(?:son|daughter|child|kid|boy|girl|brother|sister|grand\w+|friend)) on (?:his|her|their|my|your|the) shoulders?\b/gi,
    'shouldering $1',
  ],
  [
    /\b(?:(?:looks? |looking )?(?:like|as if|as though) (?:s?he|they) )?(?:has|have|had)(?:n['’]?t| not) slept\b[^,.;]*/gi,
    'tired',
  ],
  [/\b(?:in|on) (?:the|a) (?:(?:middle|sand) of (?:the|a) )?dessert\b/gi, 'in the desert'],
  [/\bsomething ([\w]+) (?:is |that )?(?:glow(?:s|ing)|shin(?:es|ing))\b/gi, 'all $1, night'],
  [
    /\b(an?|the|his|her|some) ((?:[\w-]{2,12} )?(?!crown|hat|cap|helmet|tiara|wreath|hood|halo|hair|flowers?|horns?)[\w-]{3,12}) (?:(?:is )?(?:sitting|balanced|standing|lying) )?on (?:his|her|their) heads?\b/gi,
    '$1 headborne $2',
  ],
  [
    /\b(an?|the|my|our) ((?:[\w-]{2,12} )?[\w-]{3,12}) (?:(?:is )?(?:sitting|balanced|standing|lying) )?on (an?|the|his|her|my|our) ((?:[\w-]{2,12} )?[\w-]{2,12})['’]s head\b/gi,
    '$3 $4 with $1 headborne $2',
  ],
  [
    /(?:\b(an?|the|his|her) |(?<=[,;] ))((?:[\w-]+ )?[\w-]+) (?:(?:is )?sitting |perched )?on (?:his|her|their|my|the) shoulders?\b/gi,
    '$1 perching $2',
  ],
  [
    /\b(?:one |both |her |his )?hands? on the (?:steering )?(?:wheel|helm) of (?:the|an?|his|her) (?:ship|boat)\b/gi,
    'at a wheel on the shipdeck',
  ],
  [
    /\b((?:(?:an?|the|his|her) )?(?:[\w-]+ )?[\w-]+) (?:lying |standing |sitting )?(?:next to|beside|near|by) (?:him|them|me|her(?= *(?:$|[,.;:!?]| (?:in|on|at|and|with|while|under|by|near|during)\b)))\b/gi,
    'adjacent $1',
  ],
  [/\b(?:the )?sun (?:is )?(?:going down|setting|sinking|low)\b/gi, 'sunset'],
  [/\b(?:the )?sun (?:is )?(?:coming up|rising)\b/gi, 'sunrise'],
  [
    /\b((?:an? |the )?(?:[\w-]+ ){0,3})(snail|turtle|tortoise|elephant|camel|donkey|mule|whale|horse)\b((?: \w+){0,2}?) (?:that |which |who )?(?:carries|carrying|with) (an? (?:[\w-]+ )?[\w-]+)(?: on (?:its|his|her) back)?(?= (?:instead|on|as)\b)/gi,
    '$4 on $1$2$3',
  ],
  [
    /\b(?:[\w-]+ )?(?:shop|store|bakery|cafe|café|inn|tavern|pub)\b(?=[^.;]{0,80}\bon (?:the|its) roof\b)/gi,
    'storefront',
  ],
  [
    /\bcyberpunk (?=(?:[\w-]+ )?(?:girl|boy|woman|man|hacker|cat|dog|samurai|detective|portrait|character|warrior)\b)/gi,
    'neon ',
  ],
  [new RegExp(`\\b(${ANIMALS_WITH_HUMAN_BODY}) (?=(?:${TRADES})\\b)`, 'gi'), '$1folk '],
  [new RegExp(`\\b(${TRADES}) (${ANIMALS_WITH_HUMAN_BODY})\\b`, 'gi'), '$1 $2folk'],
  [
    new RegExp(`\\b(${ANIMALS_WITH_HUMAN_BODY})(?:folk)? in (?:an? |his |her )?space ?suit\\b`, 'gi'),
    '$1folk astronaut',
  ],
  [new RegExp(`\\b(?:puppy|(?:golden )?(?:${DOG_BREEDS}))folk`, 'gi'), 'dogfolk'],
  [/\bkittenfolk\b/gi, 'catfolk'],
  [/\bbaby (\w{3,10}folk)\b/gi, 'little $1 child'],
  [/\bbunnyfolk\b/gi, 'rabbitfolk'],
  [
    /\b(saxophone|clarinet|guitar|ukulele|lute|violin|cello|flute|trumpet|trombone|tuba|accordion|harmonica|harp|banjo|drum|bass) players?\b/gi,
    'musician holding a $1',
  ],
  [/\b(spraying|splashing|pouring|throwing|spitting|dropping) (\w+(?: \w+)?) on\b/gi, '$1 $2 at'],
  [/\b(?:diner|caf[eé]|restaurant|bistro)\b(?=[^.;]{0,80}\b(?:in front|outside|parked)\b)/gi, 'cafefront'],
  [/,? for an? tattoo(?: design| idea)?\b/gi, ''],
  [/\b(?:big|wide|huge|bright) smile\b/gi, 'grinning'],
  [/\b(?:pulling|makes?|making) a (?:silly |funny )?face\b/gi, 'winking'],
];

/**
 * Case-sensitive, because capitals are the sign of lettering here. The lookahead makes the run end
 * at a whole word: in "text HELLO World" it backs off from the "W" and keeps "HELLO". Text already
 * in quotes doesn't match, so it isn't quoted twice.
 */
const CAPITALS =
  /\b((?:text|words?|title|caption|slogan|lettering|writing|headline)\s*:?\s+)((?:[A-Z0-9][A-Z0-9!?'&-]*)(?: [A-Z0-9][A-Z0-9!?'&-]*)*)(?=$|[^\w"”])/g;
/**
 * The lead-in is either a bubble or balloon, with up to 30 characters before the quote, or a verb
 * of saying in -s or -ing. It belongs to the match, so 'a cat with a speech bubble saying "Hello"'
 * loses everything after "a cat", while group 1 holds just Hello. Quotes longer than 80 characters
 * don't match and stay in the prompt.
 */
const BUBBLE =
  /(?:,? ?(?:and |with )?(?:an? |the |his |her )?(?:(?:speech|thought|word|talk)[- ]?)?(?:bubble|balloon)s?\b[^"“„,;]{0,30}|(?:,? ?(?:and |who is |who )?(?:say|shout|yell|scream|whisper|think|exclaim)(?:s|ing)|,? and says?)\s*:?,?\s*)["“„]([^"”“]{1,80})["”“]/i;

/**
 * Must not be called while this module is still loading, since it reads constants declared further
 * down. The wish isn't trimmed at the end, and replaced ages can leave double spaces in it.
 */
export function splitPromptAndSpeech(said: string): { wish: string; speech?: string } {
  let prompt = said;
  // Without a match speech is undefined, and the empty balloon is never used. A matched speech has
  // at least one character.
  const [balloon = '', speech] = BUBBLE.exec(prompt) ?? [];
  // Quotes on a sign, poster or mug are lettering to be drawn, so they stay in the wish. 'a man
  // holding a sign saying "STOP"' fits BUBBLE through "saying", but the word "sign" keeps it from
  // counting as speech. The whole prompt is tested, so such a word counts wherever it stands.
  const isSpoken = speech !== undefined && !/\b(?:sign|poster|card|shirt|logo|cover|banner|mug)\b/i.test(prompt);
  // The space keeps the words before and after the speech from running together.
  if (isSpoken) prompt = prompt.replace(balloon, () => ' ');
  prompt = simplifyWording(prompt);
  // The replacement is passed as a function, so it is inserted literally and entries of FIRST
  // can't use $1.
  for (const [words, instead] of FIRST) prompt = prompt.replace(words, () => instead);
  // Capital letters don't mark names in German, because every noun has one.
  const isGerman = /\b(?:eine?|einen|einem|einer|der|die|das|mit|auf|im|und|zwei)\b/i.test(prompt);
  // Remaining quotes block translation in any language, because the quoted words must stay as
  // written. Two capitalised words in a row, as in "Mona Lisa smiling", count as a name and block
  // it too, unless the prompt looks German.
  if (!/["“„«「『]/.test(prompt) && (isGerman || !/\b\p{Lu}\p{Ll}+ \p{Lu}\p{Ll}+\b/u.test(prompt))) {
    const english = translateToEnglish(prompt);
    // A translation brings in wording that hasn't been simplified yet. An unchanged prompt has
    // already been through that step.
    if (english !== prompt) prompt = simplifyWording(english);
  }
  prompt = related(prompt);
  // Without such an opening this is an empty string, and the replacement below then changes
  // nothing.
  const [made = ''] = PICTURE_REQUEST_PATTERN.exec(prompt) ?? [];
  // Words about colour or tone say how the picture should look, so "a black and white photo of a
  // dog" is kept whole, while "a pencil drawing of a dog" becomes "a dog".
  if (!/\b(?:black|white|gr[ae]y|mono\w*|sepia|vintage)\b/i.test(made)) prompt = prompt.replace(made, () => '');
  // Puts digits in place of number words, because AGES reads digits. The ending is kept, so
  // "seventy-five-year-old" becomes "75-year-old" and then "elderly".
  prompt = prompt.replace(AGE_IN_WORDS, (match: string, tens?: string, ones?: string, rest = '') => {
    // "seventy" gives (5 + 2) * 10 and "five" gives 4 + 1, together 75. The pattern ignores case
    // but the lists are in lower case: without toLowerCase, "Seventy" would have index -1 and
    // count as 10.
    const years =
      (tens ? (TENS.indexOf(tens.toLowerCase()) + 2) * 10 : 0) + (ones ? ONES.indexOf(ones.toLowerCase()) + 1 : 0);
    // Zero means that no number word stood there. In "7 year old" the match is " year old", and
    // writing the zero would make it "70 year old".
    return years ? `${years}${rest}` : match;
  });
  // A rule that reads the years needs a capturing group, since replace would otherwise pass the
  // position of the match as the second argument.
  for (const [words, instead] of AGES) prompt = prompt.replace(words, (match, years) => instead(match, years));
  // Turns 2 to 12 into words before a plural, with at most one word between: "3 black cats" looks
  // up index 2 and becomes "three black cats". A noun in -ss doesn't count as a plural, nor does
  // one without an s, such as "men". It runs after the ages, so that their digits are gone by now.
  prompt = prompt.replace(
    /\b([2-9]|1[0-2])(?= (?:[\w-]+ )?(?!years?\b|yrs?\b)\p{L}+[^s\W]s\b)/gu,
    count => ONES[Number(count) - 1]!,
  );
  // A find is shown as its result. The lead is the determiner with up to two adjectives, and the
  // noun must end the phrase or stand before a preposition or "and".
  prompt = prompt.replace(FINDING, (match: string, lead: string, noun: string) => {
    const found = lookUpSingularWord(thingByWord, noun.toLowerCase());
    // Things lower than 0.5 go into the hand, and from exactly 0.5 on the person stands beside
    // them. An unknown noun has no height to judge by, so its phrase stays as it was.
    return found ? `${thingHeight(found) < 0.5 ? 'holding' : 'standing beside'} ${lead}${noun}` : match;
  });
  prompt = humanizeAnimals(prompt);
  // Comes before the verb steps, so that verbs kept by these rules are still changed: "reads a
  // story" becomes "reads a book" here and "reading a book" further down.
  prompt = applyReplacements(prompt, SIGNS);
  prompt = prompt.replace(DONE_TO, (_, stem: string) => presentParticipleOf(stem));
  // Drops the attempt and keeps the action, so "who is trying to catch a fish" is left with the
  // participle of "catch".
  prompt = prompt.replace(TRYING, (_, verb: string) => presentParticipleOf(verb));
  // The stems are cut so that "ing" fits straight on: "rides" gives "rid" and "riding". Stems that
  // need another spelling come from DOUBLED, so "sits" becomes "sitting" and "carries" becomes
  // "carrying".
  prompt = prompt.replace(FINITE, (_, stem: string) => `${DOUBLED[stem.toLowerCase()] ?? stem}ing`);
  // A line of one or two characters is left alone, because a capital "A" after "title" may be just
  // an article. Quoting comes after translation, which these quotes would have blocked.
  prompt = prompt.replace(CAPITALS, (match, lead: string, line: string) =>
    line.length > 2 ? `${lead}"${line}"` : match,
  );
  // The speech key is left out altogether when nobody speaks, rather than set to undefined.
  return { wish: prompt, ...(isSpoken && { speech }) };
}

const FINDING =
  /\b(?:find(?:ing|s)|discover(?:ing|s)|pick(?:ing|s) up) ((?:an?|the|his|her|some) (?:[\w-]+ ){0,2}?)([\w-]+)(?= *(?:$|[,.;]| (?:in|on|at|by|under|while|with|and|near)\b))/gi;

/**
 * Many of these forms are also plural nouns, such as "plants" or "combs". They count as verbs when
 * a determiner or a word like "down" or "beside" follows and no number, "the" or possessive stands
 * in front: "she plants a tree" matches, "two plants beside a wall" doesn't.
 */
const DONE_TO =
  /(?<!\b(?:two|three|four|many|some|several|the|of|with|and their|his|her) )\b(pick|mend|plant|peel|open|polish|water|comb|bend|crouch|kneel|sew)(?:e?s)(?= (?:an?|the|his|her|their|some|down|over|beside|before) )/gi;

/**
 * The verb needs at least three letters and a word after it, so "about to go home" is left as it
 * is.
 */
const TRYING =
  /\b(?:who |that )?(?:is |are )?(?:tr(?:ies|ying|ied)|attempt(?:s|ing)|struggl(?:es|ing)|(?:start|begin|fail|manag|learn)(?:e?s|n?ing)|about|ready) to ([a-z]{3,12})(?= \w)/gi;

/** Finds verbs that are changed to participles, which the parser understands better: "he plays" becomes "he, playing". */
const FINITE =
  /(?<!\b(?:two|three|four|many|some|several|the|of|with|and their|his|her) )\b(burn|play|read|drink|eat|hold|carr|sing|paint|writ|cook|stir|feed|pour|push|pull|lean|wav|clean|wash|throw|kick|lift|climb|rid|driv|juggl|repair|teach|sit|stand|danc|hug|knit|fix|punch|smil|laugh|cr|jump|sleep|swim|fly)(e?s|(?<=carr|cr)ies)\b(?! ?[,.;])(?= \w)/gi;
/**
 * Holds the stems from FINITE whose participle isn't the stem plus "ing": some double the last
 * consonant, and "carr" and "cr" get back their y. A stem of that kind added to FINITE needs an
 * entry here, with its key in lower case.
 */
const DOUBLED: Record<string, string> = {
  sit: 'sitt',
  swim: 'swimm',
  hug: 'hugg',
  knit: 'knitt',
  stir: 'stirr',
  carr: 'carry',
  cr: 'cry',
};
