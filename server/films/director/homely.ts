import { resaid, rule } from './rules';

/** What people tell of homes, schools and offices in fewer words than a picture needs: here somebody says what one would see. */

const BEING = '(?:asleep|awake|alive|happy|young|healthy|home|\\p{L}{2,14}ing|on|in|at|under|by|beside|with)';
const WISHING = `(?:(?:and |so )?i(?: would|['’]d)?(?: really| just)? (?:love|like|want|wish|give anything)(?: to)? (?:see|have|watch)|(?:can|could) (?:you|i) (?:please )?(?:show me|see)) `;

const FISTS = '(?:their |his |her )?(?:gloves|fists|knuckles|elbows)';

const SAYINGS = [
  // "Our cat Mitzi died last week. I would love to see her asleep on the windowsill": there she sleeps.
  rule(
    `(?<=^|[.!?] )((?:my|our) (?:[\\p{L}-]{2,14} ){1,3}?)(?:has |just |sadly |recently )*(?:died|passed(?: away)?|left us|is gone|isn['’]t with us|is no longer with us)(?: [^.!?,]{0,40})?(?:[.!?]|, (?:so|and|but)?)\\s+(?=${WISHING})`,
    '$1. ',
  ),
  rule(`(?<=^|[.!?] )${WISHING}her (?=${BEING}\\b)`, 'She is '),
  rule(`(?<=^|[.!?] )${WISHING}him (?=${BEING}\\b)`, 'He is '),
  rule(`(?<=^|[.!?] )${WISHING}(?:it) (?=${BEING}\\b)`, 'It is '),
  rule(`(?<=^|[.!?] )${WISHING}them (?=${BEING}\\b)`, 'They are '),
  rule('(?<=\\p{L}) (?:just )?(?:once more|one more time|one last time|one final time)(?=[.,!]|$)', ''),
  // "Penguin late for work": one sees that by how they run, and by what they carry.
  rule(
    "(?:,? (?:who|and))?(?: is| are|[’']s)?(?: running| very| so| already)? late (?:for|to) (?:work|the office|(?:his|her|their|an?|the) (?:\\p{L}{2,12} )?(?:job|meeting|interview))\\b(?:,?(?: and)?(?: is)? running(?: with (?:his|her|an?) (?:briefcase|suitcase|bag))?)?",
    ' runs through the city with a briefcase',
  ),
  rule(
    "(?:,? (?:who|and))?(?: is| are|[’']s)?(?: running| very| so| already)? late for (?:the|his|her|their|its) (?:last )?train\\b",
    ' runs after the train on the platform',
  ),
  rule(
    "(?:,? (?:who|and))?(?: is| are|[’']s)?(?: running| very| so| already)? late (?:for|to) (?:school|class)\\b",
    ' runs through the city with a backpack',
  ),
  // Whoever destroys a microphone sings as nobody did before.
  rule(
    '((?:grab|take|pick|snatch|seize|get)(?:s|bing|ing|ped|bed)?(?: up)? (?:the|a) (?:mic|mike|microphone)(?: and|,|, and)) (?:just |absolutely |totally |completely |really )*(?:destroys|kills|nails|crushes|slays|smashes|rocks|owns|murders) (?:it|the song|the room|the crowd)',
    '$1 sings',
  ),
  rule('\\b(?:karaoke) (?:night|party|evening)\\b', 'karaoke bar'),
  // A party, a shift and a lesson are where they are.
  rule('(?<=^|[.!?] )(?:night|late|early) shift (?=(?:at|in) )', 'Night '),
  // Whose face is in the cake sleeps there: it is on the table, and so are they.
  rule(
    ',? (?:and )?(?:one|somebody|someone|a man|a woman|an? \\p{L}{3,10})(?: of them)?(?: has| is|,)? (?:with )?(?:the |his |her |their )?(?:head|face)(?: is)? (?:in|on) (?:an?|the|his|her) (cake|soup|pie|plate|pudding|salad|pizza|keyboard|laptop|pasta|spaghetti|cereal|porridge)(?=[.,!]|$)',
    ', and a $1 is there',
  ),
  // No fish looks at us out of a soup bowl.
  rule(
    '(?<=fish\\b[^.!?]{0,60}) (?:from|in|inside)(?: inside)? (?:his|her|its|the|an?) (?:glass |little |fish |small )?bowl\\b',
    ' in a fishbowl',
  ),
  // Of a house in which somebody puts on the light one sees a window.
  rule(
    '\\b(?:an?|the|one|some) lights? (?:goes|turns|comes|switches|flicks|flickers|is switched|is turned)(?: suddenly)? on (?=(?:in|inside|upstairs in) (?:an?|the|my|our|that) (?:[\\p{L}-]{2,12} ){0,3}(?:house|mansion|manor|cottage|villa|castle|attic|farmhouse|cabin)\\b)',
    'at night a window lights up ',
  ),
  rule(
    '\\b(?:an?|the) (?:dark )?(?:shadow|silhouette|shape|figure) (?=\\p{L}{2,10} (?:past|at|in|behind|by|from) (?:it|the window)\\b)',
    'somebody ',
  ),
  // "Cuts off way too much": of somebody's hair.
  rule(
    '\\b(hairdresser|barber|hairstylist|stylist)((?: [\\p{L}]{2,12}){0,2}?) (?:cuts?|chops?|trims?|snips?|shaves?|takes?)(?: off)?(?: way| far| much| a bit)? too much(?: hair| off)?(?=[ .,!]|$)',
    '$1$2 cuts the long hair of a woman too short',
  ),
  rule(
    '(?<=\\bhair\\b[^.!?]{0,40}) (?:hides|covers) (?:it|that|this|the \\p{L}{2,10})(?: up)? (?:with|under) (an? (?:\\p{L}{2,10} )?(?:hat|cap|wig|hood|helmet|crown))\\b',
    ' puts $1 on her head',
  ),
  rule('(?<=^|[.!?] )(?:the )?(?:\\p{L}{2,14} )?\\p{L}{2,14} did it[.!?]+ ', ''),
  rule(
    "^((?:an? |the |my )?(?:[\\p{L}-]{2,14} ){0,2}[\\p{L}-]{2,14}) (?:is )?at the (dentist)(?:[’']s)?(?=[.!]*$)",
    '$1 sits in a dentist chair beside the $2',
  ),
  rule('\\b(?:ball|skein)s? of (?:wool|yarn|thread)\\b', 'yarn'),
  // The lights are another thing that happens, and one sees it where it gets dark.
  rule(
    '(?<=\\p{L}),? (?:and|then|,)(?: then)? (?:the |my |our )?(?:whole |entire |rest of the )?(?:room|house|place|kitchen|stage|flat|apartment|castle|school|church|hall|building|cinema|everything|it)(?: suddenly)? (?:goes|gets|turns|becomes|went|is) (?:completely |totally |pitch |all |suddenly )?(?:dark|black)(?=[.,!]|$| and)',
    '. All the lights go out',
  ),
  rule(',? and (?=(?:then |suddenly )?all (?:of )?the (?:lights|lamps) )', '. '),
  // One hears who is at the door, and sees them when they come in.
  rule(
    "(?<=^|[.,!?] |\\band |\\bthen )(?:suddenly )?(?:the doorbell rings|there(?:[’']s| is) a knock(?: at the door| on the door)?)(?:,? and| and then|,? then|[.,])? (?=\\p{L}+ [^.!?]{0,40}\\b(?:is|are|stands?|opens?|comes?|enters?)\\b)",
    '',
  ),
  rule(
    '(?<=\\b(?:family|friends|everybody|everyone|parents|mother|father|husband|wife|son|daughter|brother|sister|mum|dad|grandma|grandpa|children|kids|dog)) (?:is|are) (?:there|at the door|standing there|outside)(?=[.!]|$)',
    ' comes in',
  ),
  rule(
    '\\b(?:gets?|receives?|has|have|got)(?=(?: an?| the)? (?:phone |late |strange |sudden |video )*calls?\\b)(?: an?| the)?(?: phone| late| strange| sudden| video)* calls?\\b',
    'answers the phone',
  ),
  // "His hair is standing up": one sees it in the smoke.
  rule(
    ',? (?:and|with) (?:his|her|their|the) (?:hair|eyebrows)(?: is| are)? (?:standing(?: up| on end)|stands? (?:up|on end)|all burnt|burnt off|gone|smoking)(?=[.,!]|$)',
    '',
  ),
  // An elephant mother is an elephant.
  rule(
    '\\b(?:an? )?(elephant|bear|fox|wolf|cat|dog|duck|penguin|lion|tiger|horse|deer|rabbit|hedgehog|owl|whale|bird|monkey|koala|panda|giraffe|pig|sheep|cow) (?:mum|mom|mother|mama|mommy|mummy)(?= (?!of\\b)|[.,!?]|$)',
    'a mother $1',
  ),
  rule('\\b(?:christmas|thanksgiving|roast|sunday) (?:turkey|roast|goose|duck)\\b', 'chicken leg'),
  rule('\\b(?:my|her|his|our|the|some) (?:bag of )?chips\\b(?! shop)', 'the fries'),
  rule('\\b(?:robot vacuum(?: cleaner)?|robot hoover|roomba|vacuum robot)(s?)\\b', 'appliance$1'),
  rule('\\brubber duck(?:y|ie)?(s?)\\b', 'rubberduck$1'),
  rule('(?<=\\b(?:popcorn|pasta|spaghetti|noodles?|milk|rice|jam)\\b[^.!?]{0,40} )pot\\b', 'cooking pot'),
  rule(
    ',? and (?:fills?|covers?|floods?) (?:the )?(?:whole |entire )?(?:kitchen|room|house|place|flat)(?=[.!]|$)',
    ' everywhere',
  ),
  // What slides along a bar ends on the floor.
  rule(
    '\\bslides? (an? (?:\\p{L}{2,12} ){0,2}\\p{L}{2,12}) (?:down|along|across|over) (?:the|his|her) (?:bar|counter|table)(?:,? (?:and|but) it (?:falls|flies|drops|slides|goes) (?:off|down|over)(?: the (?:end|edge|other side))?)?',
    'knocks $1 off the counter',
  ),
  rule('\\b(?:answers|gets) the door\\b', 'opens the door'),
  rule(
    '(?<=\\b(?:throw|smear|spit|toss|fling)\\p{L}{0,4} (?:[\\p{L}]{2,12} ){1,4})(?:at|against|on|onto|over|all over) (?:the|our|my) (?:kitchen |living room )?walls?\\b',
    'everywhere',
  ),
  rule(
    '(?<=\\bpillow fight\\b[^.!?]{0,40}),?(?: and)? (?:the |with )?feathers (?:fly|flying|are flying|are|go)? ?(?:everywhere|around|all over[^.!?]{0,20})',
    '',
  ),
  rule(
    '\\b(?:sails|swims|floats|drifts) (?:across|through|around|over|along) (the|my|our|an?) (bathtub|tub|sink)\\b',
    'is in $1 $2',
  ),
  rule(
    '\\b(looks?|stares?|gazes?|glares?|looking|staring|gazing|glaring)(?: straight| right| directly| deep| slowly)? (?:into|at|in) (?:the |our |my )?(?:camera|lens|viewer)\\b',
    '$1 right at you',
  ),
  // "The whole club goes crazy": whoever is in it.
  rule(
    '\\b(?:the|my|our) (?:whole|entire) (club|office|restaurant|bar|pub|cafe|café|school|church|party|bus|theatre|theater|cinema|stadium|gym|library|hospital|train|plane|supermarket) (?!(?:goes|is|gets|turns) (?:dark|black|up|down|on|under|full|empty|burning|quiet|silent))(?=(?:goes|claps?|laughs?|cheers?|sings?|dances?|screams?|applauds?|stares?|runs?|falls?|is|stands?|cries|joins?|starts?|jumps?|looks?|watches|faints?|sleeps?|hides)\\b)',
    'everybody in the $1 ',
  ),
  // Whoever lies in the sun lies in its light.
  rule(
    '(?<=\\bin )(?:the )?(?:warm |morning |afternoon |evening |hot |bright )?sun(?=[.,!]|$| (?:on|by|and|while|with)\\b)',
    'the sunlight',
  ),
  // In a ring there are corners, and boxers greet each other so.
  rule('(?<=\\bbox\\p{L}{0,4}\\b[^.!?]{0,30}) out of (?:his|her|the|their) corners?\\b', ' in'),
  rule(`\\b(?:tap|bump|touch|press|knock|clink)(?:es|s|ing|ped|ed)? ${FISTS} with(?= \\p{L})`, 'greets'),
  rule(`\\b(?:tap|bump|touch|press|knock|clink)(?:es|s|ing|ped|ed)? ${FISTS}(?= and|[.,!]|$)`, 'greet each other'),
  // There somebody always stands behind the counter.
  rule('(?<=\\bwalks? into (?:an?|the) (?:bar|pub|tavern))(?=[.!]*$)', ' and the bartender stares at it'),
  // "He lets the door open": what knocks is at one.
  rule('(?<=\\b(?:knock\\p{L}*|rings?|rang|doorbell)\\b[^!?]{0,60}\\b(?:opens?|opened))(?= and |[.,!]|$)', ' the door'),
];

export const inHomes = (wish: string): string => resaid(wish, SAYINGS);
