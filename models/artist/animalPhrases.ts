/*
 * Rewrites wordings about animals into simpler ones, as a list of patterns with their
 * replacements. The rows depend on being applied from top to bottom, because some of them produce
 * text that a later row picks up. "Three ducklings following their mother" becomes "mother with
 * three ducklings", then "a duck with three ducklings", and the last-but-one row makes it "a duck
 * and three little ducks". Some replacements are single made-up words, such as `giantman`,
 * `waterjet` or `tallgrass`, which whatever reads the result has to know under exactly that
 * spelling.
 */
import { DOG_BREEDS } from './humanizeAnimals';

/**
 * Pasted into larger patterns, always inside a group, so it must remain a plain list of
 * alternatives. A capturing group in here, or in `DOG_BREEDS`, would shift the numbering, and `$1`
 * and `$2` in the rows that use it would insert the wrong words. The words are singular: where a
 * word boundary follows, "dogs" does not match. An empty alternative, such as one left by a stray
 * `|`, would match without any animal.
 */
const PETS = `dog|cat|puppy|kitten|horse|pony|rabbit|bunny|parrot|tabby|${DOG_BREEDS}`;

/**
 * Special rows must stay above general ones. "A bull charging at a man" has to reach the `chasing`
 * row first, or the later `running` row would leave "running at a man"; the two waterjet rows work
 * the same way. The first row turns "My cat Tom on the roof, she's a grey tabby" into "a grey
 * tabby on the roof": `$2` is the second description and `$1` the words after the name. The
 * patterns carry the `g` flag and so remember a position between `test` calls; `replace` starts
 * afresh each time.
 */
export const ANIMAL_PHRASE_REPLACEMENTS: [RegExp, string][] = [
  // In "My dog Max at the beach, he's a brown dachshund", the dog and the dachshund are the same animal.
  [
    new RegExp(
      `^\\s*(?:my|our) (?:${PETS})\\b(?: (?!(?:as|in|on|at|and|with|is)\\b)\\p{L}{2,12})?((?: [\\w-]{1,14}){0,10}), ?(?:he|she|it)(?:['’]?s| is) (an? (?:[\\w-]{2,12} ){0,3}(?:${PETS})(?: with an? (?:[\\w-]{2,12} ){1,2}[\\w-]{2,12})?)(?= *(?:$|[.,;]))`,
      'giu',
    ),
    '$2$1',
  ],
  [
    new RegExp(`\\b(${PETS})((?: with an? (?:[\\w-]{2,12} ){1,2}[\\w-]{2,12})?) as an? superhero\\b`, 'gi'),
    '$1 superhero$2',
  ],
  [
    /\b(eagle|hawk|falcon|osprey|vulture)(s?) (?:carrying|lifting|holding) (?=an? (?:[\w-]{2,12} )?(?:fish|snake|rabbit|mouse|rat|salmon|lamb)\b)/gi,
    '$1$2 catching ',
  ],
  [/\b(swan|duck|frog) (lake|pond)\b/gi, 'three $1s on a $2'],
  [
    /\b(sea turtle|turtle|shark|jellyfish|seahorse|stingray|goldfish|clownfish)(s?) (?:swimming )?in the (?:(?:deep|dark|blue|open|clear) )?(?:ocean|sea|water)\b/gi,
    '$1$2 under water',
  ],
  [
    /\b(an?|the|two) ((?:old|stone|marble|bronze|golden|broken|mossy) ){0,2}(owl|lion|dragon|cat|dog|horse|eagle|wolf|bear|elephant|fox|raven|snake|tiger|unicorn|frog|turtle|deer) (?:statue|sculpture|figurine)\b/gi,
    '$1 $2statue of a $3',
  ],
  [
    /\b(?:robot(?:ic)?|clockwork|cyborg|android) (?=(?:dog|cat|horse|bird|owl|wolf|fox|dragon|spider|fish|shark|bear|lion|tiger|elephant|raven|snake|rabbit|unicorn|dinosaur|scorpion|mouse|rat|eagle|butterfly)s?\b)/gi,
    'mechanical ',
  ],
  [
    /\b(phoenix|dragon|eagle|griffin|bird|bat|raven|owl|pegasus)(e?s?) (?:is |are )?(?:rising|soaring|ascending|emerging) (?:up )?(?:from|out of|above|over) (?!(?:the |its |his |her )?(?:ashes|flames|fire|egg)\b)/gi,
    '$1$2 flying over ',
  ],
  [
    /\b(phoenix|firebird|dragon)(e?s?) (?:is |are )?(?:(?:re)?born|rising|soaring|ascending|emerging|flying) (?:up )?(?:from|out of) (?:the |its |his |her )?(?:burning |hot )?(?:ashes|flames|fire)\b/gi,
    'burning $1$2 flying over a bonfire',
  ],
  // In "a giant with a club", the giant is a person; in "a giant octopus", "giant" is only a size.
  [
    /\bgiant(s?)(?= *(?:$|[,.;!]| (?:with|and|in|on|at|is|who|that|from|under|behind|beside|near|by|or|lies|asleep|\w+s (?:up |down )?(?:an?|his|her)|(?:hold|stand|sitt|carry|pick|eat|read|walk|stepp|look|lift|talk|throw|wear|wad|sleep|shak|play|drink|help|fight|hav|mak|gett|smil|laugh|cry)ing(?: (?:an?|the|his|her|over|in|on|at|with|under|two|some|hands|it)\b| *(?:$|[,.;])))\b))/gi,
    'giantman$1',
  ],
  [
    /\b(?:mother|mama|momma|father|papa) (?=(?:owl|bear|wolf|fox|cat|dog|duck|swan|goose|elephant|lion|lioness|tiger|deer|rabbit|bird|penguin|whale|monkey|horse|pig|cow|hen|chicken|dragon|panda|otter|seal|polar bear)s?\b)/gi,
    '',
  ],
  [
    /\b(?:guarding|protecting|watching over|watching|hatching|defending) (?:her|his|its|the|their) (?:[\w-]{2,12} ){0,2}eggs?(?: in (?:an?|the|her|its|his) (?:\w{2,10} )?nest)?\b/gi,
    'beside a nest',
  ],
  [/\b(?:[\w-]{2,12} )?eggs in (an?|the|her|its) ((?:\w{2,10} )?nest)\b/gi, '$1 $2'],
  [
    /\b(?:curled|rolled) (?:up )?(?:in(?:to)? a (?:tight |little )?ball|and asleep|asleep|and sleeping|sleeping)\b/gi,
    'sleeping',
  ],
  [/\b(parrot|raven|crow|owl) talking to (an? (?:[\w-]{2,12} )?\w{3,12})\b/gi, "$1 on $2's shoulder"],
  // In "an elephant and its baby", the baby is drawn as a small elephant.
  [
    /\b(wolf|bear|fox|lion|lioness|tiger|leopard|panda|deer|dog|cat|seal|penguin|dragon|duck|horse|elephant|otter|giraffe|monkey|whale|dolphin|owl|rabbit|pig|cow|sheep|hippo|rhino|polar bear|turtle|hedgehog|squirrel|mouse)\b([^,.;]{0,30}?) (with|and|on|beside|next to|carr(?:ies|ying)|lead(?:s|ing)|feed(?:s|ing)|lick(?:s|ing)|teach(?:es|ing)) (?:her|his|its) (?:little |tiny |newborn |own |whole )?(?:cub|pup|baby|young|kit|puppy|kitten|calf|chick|foal|duckling|hatchling|child|family)\b/gi,
    '$1$2 $3 another little $1',
  ],
  [/(?<=\b\w{3,12}) (?:ready|about|preparing) to (?:strike|pounce|attack|spring|jump|bite)\b/gi, ''],
  [
    /\b(?:eating|munching|chewing|nibbling)(?: on)? (?:some |a |its |fresh |green ){0,2}bamboo\b(?: shoots?| leaves| stalks?| sticks?)?/gi,
    'eating a bamboostalk',
  ],
  [
    /\b(elephants?\b[^,.;]{0,20}?) (?:spraying|squirting|shooting|blowing|splashing) (?:some )?water(?: (?:with|from|out of) (?:its|his|her) trunk)?(?: (?:on|at|over|onto) (?=\w))/gi,
    '$1 holding a waterjet beside ',
  ],
  [
    /\b(elephants?\b[^,.;]{0,20}?) (?:spraying|squirting|shooting|blowing|splashing) (?:some )?water\b(?: (?:with|from|out of) (?:its|his|her) trunk)?/gi,
    '$1 holding a waterjet',
  ],
  [/\bsea turtle(s?)\b/gi, 'turtle$1'],
  [
    /(?= (?:in|through|behind) )(?<=\b(?:tiger|lion|lioness|leopard|cheetah|jaguar|panther|cat|rabbit|hare|bunny|fox|snake|deer|fawn|wolf|mouse|cub|elephant|dog|heron|stork|duck|frog)s?\b[^,.;]{0,30}) (?:in|through|behind) (?:the )?(?:(?:tall|high|long|deep) (?:green |golden |dry )?grass|reeds|rushes)\b/gi,
    ' behind the tallgrass',
  ],
  [/\bdandelion seeds?\b/gi, 'dandelion'],
  [/\b(?:sunflower |pumpkin )?seeds?(?= *(?:$|[,.]| (?:in|on|from)\b))/gi, 'nut'],
  // In "My cat Luna, a fluffy white cat", both parts describe the same cat.
  [/^\s*(?:my |our |the )?(\w{3,12}) \p{Lu}\p{Ll}{1,12}, (an? (?:[\w-]{2,12} ){0,4}\1)\b/gu, '$2'],
  [/\b(breath\w{0,3}|spit\w{0,5}|spew\w{0,3}) (fire|flames) (?:on|onto|over|upon|towards?) (?=\w)/gi, '$1 $2 at '],
  [/\b(?:orca|killer whale)(s?)\b/gi, 'black whale$1'],
  [/\b(?:forming|making|shaping) (?:an? |the shape of an? )?heart(?: with (?:their|its) necks?)?\b/gi, 'in love'],
  [
    /\b(?:an? |the )?camel (?:caravan|train)\b|\b(?:an? |the )?(?:caravan|train) of (?:\w{3,8} )?camels\b/gi,
    'three camels walking',
  ],
  [/\b(?:scary |terrifying |big |huge |giant |fierce ){0,3}werewolf(?=[^,.;]{0,20}\bhowl)/gi, 'wolf'],
  [
    /\bwith (?:an?|the|its|her) (?:baby |little )?joey(?: in (?:its|her|the) pouch)?\b/gi,
    'with another little kangaroo',
  ],
  [
    /\beating (?:the |some |fresh |green )?(?:leaves|fruits?|branches) (?:from|off|of) (?:an?|the) (?=(?:\w{3,8} )?trees?\b)/gi,
    'standing at a ',
  ],
  [/\b(bull|rhino|boar|ram|elephant|goat|knight|horse)(s?) charging (?:at|towards?) (?=\w)/gi, '$1$2 chasing '],
  [/\b(an? )(\w{3,12}) (?:glowing|shining)(?= *(?:$|[,.])| (?:in|under|at|through)\b)/gi, '$1glowing $2'],
  [/\b(bears?\b[^,.;]{0,24}?) fishing\b/gi, '$1 catching a fish'],
  [/\bwatering ?holes?\b|\bwaterholes?\b/gi, 'lake'],
  [/ (?:lurking|prowling)(?= *(?:$|[,.])| (?:in|under|behind|around|through|near)\b)/gi, ''],
  [
    /\b(raccoons?|cats?|rats?|fox(?:es)?|bears?|possums?) (?:stealing|eating|rummaging|digging|searching|looking) (?:food )?(?:from|in|through|out of) (?=(?:an?|the) (?:[\w-]{2,12} )?(?:trash|garbage|dustbin|bin))/gi,
    '$1 in ',
  ],
  [
    /\bswimming (?:along )?(?:with|among) (?=(?:an? |the |some |two |three |many )?(?:[\w-]{2,12} )?(?:dolphins?|whales?|sharks?|turtles?|fish(?:es)?|jellyfish|orcas?|rays?|seals?)\b)/gi,
    'swimming under water beside ',
  ],
  [/,? (?:looking|staring|gazing|smiling|posing) (?:straight |directly |right )?(?:at|into|for) the camera\b/gi, ''],
  [
    /\b(?:standing |sleeping |lying |waiting )?(?:in|inside) (?:an?|the|its|his|her) (?:old |wooden |warm |horse |dark ){0,2}(?:stable|cowshed|barn|stall)\b/gi,
    'in a barn',
  ],
  [
    /\b(giraffe|horse|cat|dog|fox|wolve|wolf|bird|parrot|dove|swan|deer|lion|tiger|elephant|penguin|rabbit|dolphin|zebra|bear|owl|dragon|unicorn|fish)(e?s) (?:kissing|nuzzling|cuddling|snuggling|hugging)(?: each other)?\b/gi,
    '$1$2 in love',
  ],
  [/\bstanding guard\b|\bkeeping (?:watch|guard)\b|\bon the lookout\b/gi, 'standing'],
  [
    /\bherding (?:an? |the |some |his |its )?(?:flock of )?(sheep|goats|cows|cattle|geese|ducks)\b/gi,
    'chasing some $1',
  ],
  [
    /\b(cheshire )?(cats?|dogs?|fox(?:es)?|wol(?:f|ves)|dragons?|monkeys?|bears?|sharks?|frogs?) (?:grinning|smiling)(?: (?:broadly|happily|widely|evilly|mischievously))?\b/gi,
    '$2 sitting',
  ],
  [/\b(?:cheshire|house|tabby|alley|stray|street) cat(s?)\b/gi, 'cat$1'],
  [/\b(?:shoal|school)s? of (?:[\w-]{2,12} ){0,2}fish(?:es)?\b/gi, 'many fish under water'],
  [
    /\b(?:baby|little|young|tiny) (\w{3,12}) (with|and|between|beside) (?:its|his|her|both) parents\b/gi,
    'little $1 $2 another $1 and another $1',
  ],
  [
    /\b(?:baby|little|young|tiny) (\w{3,12}) (with|and|beside) (?:its|his|her) (?:mother|father|mum|mom|dad)\b/gi,
    'little $1 $2 another $1',
  ],
  [/\b(?:at|in|near|by) an oasis\b/gi, 'in the desert'],
  [
    /\b(an? \w{3,10}) eating (an? \w{3,10}|grass|hay|sugar|carrots) (?:from|out of) (an? \w{3,10})['’]s hands?\b/gi,
    '$3 feeding $2 to $1',
  ],
  [/\bon (?:an?|the) falconer['’]s (?:glove|arm|hand|fist)\b/gi, "on a man's shoulder"],
  [/\b(?:at|on) the bottom of the (?:sea|ocean|lake)\b|\bon the (?:sea|ocean) ?(?:floor|bed)\b/gi, 'under water'],
  [/\b(?:cerberus|kerberos)\b|\bthree[- ]headed (?:dog|hound|wolf)\b/gi, 'cerberus'],
  [
    /\b(?:two|three|many|multi|seven|five)[- ]headed (?:dragon|serpent|snake|monster)\b|\b(?:hydra|dragon) with (?:two|three|five|seven|many|several) heads\b/gi,
    'hydra',
  ],
  [/\bsnowy? owl(s?)\b/gi, 'white owl$1'],
  [/\b(?:an? |the )?wolf ?pack\b/gi, 'a pack of wolves'],
  [/\b(?:an?|the|his|her|their) (?:flock|herd) of (?:[\w-]{2,12} )?(sheep|goats|geese|cows|cattle)\b/gi, 'many $1'],
  [
    /\b(wolves|foxes|bears|cats|dogs|rabbits|animals|mice|lions|deer) (?:sitting |lying |gathered )?(?:a?round) (?=an? (?:camp ?)?fire\b)/gi,
    '$1 beside ',
  ],
  [
    /(?=\bfeeding)(?<=\b(?:birds?|swallows?|robins?|owls?|eagles?|ducks?|swans?|hens?|chickens?|storks?|penguins?|sparrows?|blackbirds?|pelicans?|geese|goose|hawks?|falcons?|parrots?)\b[^.;]{0,40})\bfeeding (?:its|her|his) (?:hungry |little |three |two )?(?:chicks|young|bab(?:y|ies)|hatchlings)\b/gi,
    'with two chicks',
  ],
  [
    /\b(birds?|robins?|nightingales?|sparrows?|canar(?:y|ies)|larks?|blackbirds?|bluebirds?|whales?|frogs?) (?:singing|chirping|tweeting|croaking)\b/gi,
    '$1 howling',
  ],
  [
    /\b(squirrels?|hamsters?|chipmunks?|mouse|mice) (?:collecting|gathering|hiding|burying|cracking|finding|with|and) (?:some |an? |the |his |her |its )?(nut|acorn)s?\b/gi,
    '$1 holding a nut',
  ],
  [/\b(rhinos?|bulls?|elephants?|buffalos?|boars?|rams?) charging\b/gi, '$1 running'],
  [/\b(?:an? |the )?horse and (?:its |his |her |an? |the )?rider\b/gi, 'a man riding a horse'],
  [
    /\b(two|three|four|five|six|seven|some|many|several|her|the)? ?(?:little |tiny |baby |cute |yellow ){0,2}(duckling|duck|gosling|chick|cub|pup|kitten|piglet)s? (?:following|walking behind|running after|trailing) (?:their|its|the) (?:mother|mum|mom|mama)(?: duck| hen| goose| bear| cat| dog)?\b/gi,
    'mother with $1 $2s',
  ],
  [/\bmother with (\w{0,8}) (duckling|duck)s\b/gi, 'a duck with $1 ducklings'],
  [/\bmother with (\w{0,8}) chicks\b/gi, 'a chicken with $1 chicks'],
  [/\bmother with (\w{0,8}) kittens\b/gi, 'a cat with $1 kittens'],
  [/\bmother with (\w{0,8}) piglets\b/gi, 'a pig with $1 piglets'],
  [/\bmother with (\w{0,8}) pups\b/gi, 'a dog with $1 pups'],
  [/\bmother with (\w{0,8}) cubs\b/gi, 'a bear with $1 little bears'],
  [/\bmother with (\w{0,8}) goslings\b/gi, 'a goose with $1 little geese'],
  [
    /\b(wolf|bear|fox|lion|lioness|tiger|leopard|panda|deer|dog|cat|seal|penguin|dragon|duck|horse|elephant|otter|rabbit|pig)s? (?:with|and) (?:her |his |its |their )?(one|three|four|five|six) (?:little |tiny |newborn |cute ){0,2}(?:cubs?|pups|babies|young|kits|puppies|kittens|calves|foals|ducklings|hatchlings|piglets|bunnies)\b/gi,
    '$1 and $2 little $1s',
  ],
  [/\b(?:standing |standing up |up )?on (?:its|his|her) (?:hind|back|rear) legs\b|\brear(?:s|ing)? up\b/gi, 'rearing'],
];
