/*
 * Rewrites a wish from the many ways people put it into the few words that the stage knows, so
 * "hot tub" becomes "bathtub". The work lies in a list of patterns with their replacements, which
 * is handed to retold together with the text. Some replacements are made-up names for one picture,
 * such as skycity or reachinghand, and some are empty, to drop words that add nothing to be seen.
 * Several patterns look for words that others in the list write, such as poolhall and clothesline,
 * so an entry can't be moved without looking at its neighbours.
 */
import { retold } from '../../language/filled';

/** What moves by itself in a picture that is otherwise still, in words that the stage knows. */

/** As something is done that several do one after the other. */
export const IN_TURN = 'gradually';
/** As something happens to each of them when somebody has passed it. */
export const IN_PASSING = 'consecutively';

/**
 * The longer of two like patterns stands first: the one for Earth at a window with "behind him"
 * comes before the one without, or those words would be left over. Where a lookahead stands before
 * a lookbehind, neither takes any text, and the short test spares the long look back at most
 * places. Gaps such as [^.]{0,60} keep a word from another sentence from counting. "A man walks to
 * deliver a letter" has "walks" close before, so it becomes "A man walks with a letter in his
 * hand". Patterns with \p{L} need the u flag.
 */
const STIRS: readonly (readonly [RegExp, string])[] = [
  // Whose they are isn't seen.
  [
    /\b(?:two|their) (?:[\p{L}-]{2,12} )?hands? (?:(?:are |is )?(?:slowly )?(?:reach|stretch)(?:es|ing)?(?: out)? (?:for|to|towards?) each other|(?:that )?almost touch(?:ing)?)/giu,
    'a floating lefthand approaches a floating righthand,',
  ],
  // Nothing swims there.
  [
    /\b(an?|the|two|three) (?:flying |floating )?((?:[\p{L}-]{2,12} )?(?:whale|shark|dolphin|orca|turtle|octopus|jellyfish|fish|manta|goldfish)e?s?) (?:is |are )?(?:slowly )?(?:swim|fl|float|drift|glid|soar)(?:s|ming|ies|ying|ing|es)?(?: (?:through|in|among|between|over|above) (?:the |some )?(?:clouds|sky|air|stars))? (?:over|above|across|through) (?=(?:an?|the|new|some) )(?!(?:the )?(?:sea|ocean|water|lake|waves|reef))/giu,
    '$1 floating $2 goes past over ',
  ],
  // From there Earth is seen.
  [
    /\b(?<!(?:space ?|train |police |petrol |gas |fire |bus |railway ))station\b(?=.{0,120}\b(?:earth|planets?|stars|orbit|space|astronauts?)\b)/gi,
    'spacestation',
  ],
  [/\b(?:cop|cops|policeman) (car|van)(s?)\b/gi, 'police $1$2'],
  // They are where the car is.
  [
    /\b(?:the |some )?(?:(?:flashing|blinking|blue|red) (?:and )?){0,3}lights of (?:an? |the |some )?(police ?cars?|ambulances?|fire ?trucks?)\b/gi,
    'a $1',
  ],
  [/\bhot ?tubs?\b|\bhot (?:bath|spring)s?\b|\bjacuzzi\b/gi, 'bathtub'],
  [
    /\b([\p{L}-]{3,14}) ((?:in|on|at) (?:an?|the) (?:[\p{L}-]{2,14} )?[\p{L}-]{2,14}) with (an? (?:[\p{L}-]{2,12} ){0,2}(?:hat|cap|crown|helmet|scarf)) on\b/giu,
    '$1 with $3 $2',
  ],
  // What is lit there is a part of it.
  [
    /\b(?:the |all |many )?(?:[\p{L}-]{2,8} )?(?:lights|lamps|bulbs) (?:on|of) (an?|the) (switchboard|control panel|christmas tree|dashboard) (?:are )?(?:blink|flicker|glow|flash)(?:ing)?\b/giu,
    '$1 $2 blinks',
  ],
  [
    /\b(?:the |all |many )?(?:[\p{L}-]{2,8} )?(?:lights|lamps|bulbs) (?:on|of) (an?|the) (switchboard|control panel|christmas tree|dashboard)\b/giu,
    '$1 $2',
  ],
  [
    /(?<=\bswitchboard\b)[^.]{0,60}?\blights?,? (?:and )?(?:then )?(?:the )?(?:last|ninth|one)(?: one| of them| light)? (?:suddenly |slowly )?(?:starts? |begins? )?(?:to )?(?:blink|flash|flicker|light|com|glow)(?:s|es|ing|e)?(?: up| on)?\b/giu,
    ' blinks',
  ],
  [
    /\b(?:and )?only (?:the )?(?:\p{L}{3,8} )?one(?: of them)? (?:is )?(?:blink|flicker|glow|flash|light|burn)(?:s|ing|ed)?\b/giu,
    'blinks',
  ],
  [
    /\b(?:the |an? )?(?:first|second|third|fourth|fifth|sixth|seventh|eighth|ninth|tenth|last) (?:light|lamp|bulb) (?:is |starts? |keeps? )?(?:blink|flicker|flash|glow)(?:s|ing)?(?: on (?:an?|the) (?:switchboard|board|panel))?/giu,
    'a switchboard blinks',
  ],
  [
    /\bflame (?:slowly |gently |softly )?(?:mov|danc|sway|waver|trembl|flutter)(?:es?|s|ing)(?: (?:a little|gently|softly|slowly))?/giu,
    'flame flickers',
  ],
  [
    /(?= (?:at|by))(?<=\b(?:canal ?boat|narrow ?boat|house ?boat|barge)\b[^.]{0,120}) (?:at|by) the (?:tiller|helm|stern)\b/gi,
    ' on the canal boat',
  ],
  [/\bstand(?:s|ing)? up (?=(?:out of|from) the (?:river|sea|lake|water|ground|earth|sand|mud|snow)\b)/gi, 'rises '],
  // Whoever is on the way with something has it with them.
  [
    /(?= to (?:deliver|bring|return|hand over|post))(?<=\b(?:row|walk|run|ride|drive|sail|paddle|cycle|climb|go|hurrie|hurry|swim)s?\b[^.;]{0,40}) to (?:deliver|bring|return|hand over|post) (?:the |an? |his |her |their )(?:last |first |secret |old )?([\p{L}-]{3,12})(?=$|[,.;])/giu,
    ' with a $1 in his hand',
  ],
  [/\b(row|sail|paddle|swim|ride|walk)(s|ing)? out to (?=(?:an?|the|his|her) )/gi, '$1$2 to '],
  ...[' (?:behind|beside|before) (her|him|them)', ''].map((whom): readonly [RegExp, string] => [
    new RegExp(
      `(?:,| while| as| and)* (?:the )?(?:planet )?earth (?:is )?(?:slowly )?(?:ris(?:es|ing)|com(?:es|ing) up|appear(?:s|ing)?|com(?:es|ing) into view) (?:in|behind|outside|through|beyond) the (?:[\\w-]{2,12} )?window${whom}`,
      'gi',
    ),
    ` in the shipinside at earthrise${whom && ' around $1'}`,
  ]),
  [
    /(?:\bbehind (?:her|him|them|it),? )?(?:the )?(?:whole |entire )?(city|town|village|street) (?:is |slowly |suddenly ){0,2}(?:los(?:es|ing)|lost) (?:the |its |all |all its )?(?:electricity|power|lights?|light)\b/gi,
    'the lights go out in the $1 at night',
  ],
  // Where the tide comes in is land before that.
  [
    /\b(?:sea ?(?:bed|floor)|ocean floor)(?=[^.]{0,90}\b(?:tide|sea|water) (?:comes|is coming|rises|returns|rolls)\b)/gi,
    'beach',
  ],
  [/\bsea bed\b/gi, 'seabed'],
  // What the tide comes to has waves around it.
  [
    /\b(?:an? |the )?(?:(?:[\w-]{2,12} )?(?:tree|palm|house|hut|lighthouse)s? on )?(?:an?|the) (?:[\w-]{2,12} ){0,2}island,? (?:and |while |as |with )?(?:the )?(?:tide|sea|water) (?:is )?(?:slowly )?(?:com(?:es|ing) in|ris(?:es|ing)|roll(?:s|ing) in|com(?:es|ing) up)\b/gi,
    'waves crash against an isle',
  ],
  // Where ships or cars are left to rust there are many, and nobody is buried.
  [
    /(?=, (?:and )?(?:one|an?|a single))(?<=(?:ship|car|train|plane|robot) graveyard\b[^.]{0,60}), (?:and )?(?:one|an?|a single) (?:light|lamp) (?:slowly |suddenly )?(?:turns|goes|comes|switches|blinks|flickers) on\b/gi,
    ' and one of them glimmers',
  ],
  [
    /\b(?:an? |the )?(space ?ship|ship|car|train|plane|robot) graveyard(?:, (?:with )?(?:thousands|hundreds|dozens|many|lots) of them)?/gi,
    'four old $1s in the desert at night',
  ],
  // Flowers are brought to the door of a house.
  [
    /(?= to (?:her|his|their))(?<=\b(?:bring|carr|deliver|tak)(?:s|es|ies|ing|ying)? [^,.;]{2,30}) to (her|his|their) (?:front )?door\b/gi,
    ' to $1 house',
  ],
  // Rooms have windows.
  [
    /(?:,| and| with|, and)? (?:an? |the )?(?:(?:full|big|bright|pale) )?moon (?:is )?(?:shin(?:es|ing) )?(?:in|through|outside|behind) (?:the|an?|his|her) window\b/gi,
    ' in the livingroom at night',
  ],
  [/(?:,| and)? (?:while|as) the sun (?:is )?(?:slowly )?(?:go(?:es|ing) down|sets|setting|sinks)\b/gi, ' at sunset'],
  // So do ships that leave.
  [
    /\b((?:an?|the|his|her|their) (?:[\w-]{2,12} )?(?:ship|boat|train|car|plane|balloon)) (?:gets?|grows?|becomes?|is getting) smaller(?: and smaller)?\b/gi,
    '$1 leaves',
  ],
  // Nobody sits down to write who is on the way.
  [
    /(?=,? (?:and |while )?(?:writ(?:es|ing)|scribbl(?:es|ing)))(?<=\bwalk(?:s|ing)?\b[^.;]{0,70}),? (?:and |while )?(?:writ(?:es|ing)|scribbl(?:es|ing)) in (?:her|his|their|an?) (?:[\w-]{2,12} )?(notebook|notepad|diary|journal|book)\b/gi,
    ' with a $1 in her hand',
  ],
  [
    /^(\W{0,3}the (?:[\w-]{2,12} )?(?:boat|ship|train|bus|ferry|barge)),? with (?=\p{L}{2,14} \p{L}{2,12}ing\b)/giu,
    'On $1, ',
  ],
  // Beside a boat that is on a canal there is only one way.
  [
    /(?= (?:alongside|along|next to|beside|by))(?<=\b(?:canal ?boat|narrow ?boat|house ?boat|barge)\b[^.]{0,120}\bwalk(?:s|ing)?) (?:alongside|along|next to|beside|by)(?: (?:it|her|him|them|the (?:canal )?boat))?(?=$|[.,;!]| (?:and|while|with)\b)/gi,
    ' along the towpath',
  ],
  [
    /\b(along|on|down) the (?:canal )?tow[- ]?path(?: (?:beside|next to|alongside|by) (?:it|her|him|them|the (?:canal )?boat))?/gi,
    '$1 the towpath',
  ],
  // How much of it is no part of the picture.
  [
    /(?<=\b\p{L}{3,12}(?:s|ing)) (?:just )?(?:(?:only )?an? (?:tiny |little |wee )?bit|a little|ever so slightly|slightly)(?= *(?:$|[,.;]| (?:and|while|as|in|on) ))/giu,
    '',
  ],
  // Whoever is nearer each time comes nearer.
  [
    /\b(?:each|every) time (?:(?:it|the light) (?:comes|goes|turns) (?:back|a?round),? )?(?:there(?:['’]?s| is| stands) )?((?:an?|the) (?:[\p{L}-]{2,14} ){0,2}?[\p{L}-]{2,14}) (?:is )?(?:standing |stands )?(?:a (?:little|bit) )?(?:closer|nearer)(?: to (?:us|it|the camera))?\b/giu,
    '$1 approaches',
  ],
  [
    /\b(?:the|its|whose)(?<=\blighthouse\b[^.]{0,100}) (?:[\p{L}-]{2,12} )?(?:light|lamp|beam)(?: inside)? (?:slowly )?(?:goes|turns|spins|sweeps|rotates|moves|circles|swings)\b(?! (?:out|off|dark|black|on)\b)(?: slowly)?(?: (?:a?round(?: and round)?|in circles|(?:over|across) the (?:sea|water|waves|rocks)))?/giu,
    'the lighthouse shines',
  ],
  [
    /\bthe (?:light|lamp|beam) of (an?|the) ((?:[\p{L}-]{2,12} )?lighthouse) (?:slowly )?(?:goes|turns|spins|sweeps|rotates|moves|circles|swings)\b(?! (?:out|off|dark|black|on)\b)(?: slowly)?(?: (?:a?round(?: and round)?|in circles|(?:over|across) the (?:sea|water|waves|rocks)))?/giu,
    '$1 $2 shines',
  ],
  [/\b(?:wag|swish|flick|twitch|swing|sway|whip)(?:s|es|ging|ing)? (?:its|his|her|their|the) tails?\b/gi, 'wags'],
  [
    /(?:,| and|, and| while| with|, with) (?:(?:its|his|her|the) )?(?:[\w-]{2,12} )?tail (?:is |keeps |slowly |gently ){0,2}(?:go|wag|swish|flick|twitch|swing|sway|whip|mov|curl)(?:s|es|ging|ing)\b(?: (?:to and fro|back and forth|like an? [\w-]{2,14}|from side to side))?/gi,
    ' and wags',
  ],
  // Behind what is told of, it is only there.
  [
    /\b(?:(?:the|an?) )?(?:full )?moon (?:is )?rising (?:behind|over|above) (an?|the) ((?:[\w-]{2,14} )?[\w-]{2,14})(?=, (?:an?|the) )/gi,
    '$1 $2 at night',
  ],
  // Water is only as dark as that by night.
  [/\b(?:the |some )?(?:(?:cold|still|deep|calm) )?(?:black|dark|inky) water\b/gi, 'a lake at night'],
  [
    /\b(?:the |some |white |wet |clean ){0,3}(?:washing|laundry|clothes|sheets|shirts)(?: (?:hanging|drying|hung))? on (?:an?|the|her|his|their) (?:(?:washing|clothes|laundry) ?)?line\b/gi,
    'a clothesline',
  ],
  [/\b(?:washing|clothes|laundry) ?line(?: with [\w ]{2,30} on it)?(?=$|[,.;]| )/gi, 'clothesline'],
  // Whatever hangs does so anyway.
  [
    /(?<=\b(?:clotheslines?|banners?|flags?|curtains?)) (?:is |are )?(?:blow|flap|flutter|mov|sway|wav|swing)(?:s|e|es|ing)?(?: (?:gently|softly|slowly|wildly|a little))?(?: (?:in|with) the (?:wind|breeze))?(?=$|[,.;]| (?:and|on|in|over|behind)\b)/gi,
    ' in the wind',
  ],
  // Its steps are in the picture of it.
  [
    /\b(?:on|at|down|by) the (?:steps|stairs|edge|side|rim|(?:high )?diving ?board) of (?=(?:an?|the) (?:[\w-]{2,12} ){0,2}swimming pool\b)/gi,
    'at ',
  ],
  [
    /\b(?:(?:an?|the) )?(?:(?:long|empty|closed|dark|old|abandoned|quiet|public|indoor|school|hotel) ){0,3}(?:hall of (?:an?|the) )?(?:(?:empty|closed|dark|old|abandoned|quiet|public|indoor|school|hotel) ){0,2}swimming pool(?: hall)?(?: (?:that(?:['’]?s| is) )?closed for (?:the )?winter)?\b/gi,
    'a poolhall',
  ],
  // It stands there, high up.
  [
    /(?= (?:at|to))(?<=\bpoolhall\b[^!?]{0,120}\blook(?:s|ing)? up) (?:at|to) the (?:high )?(?:diving ?board|springboard)\b/gi,
    '',
  ],
  // Of whatever it is only a shadow is seen.
  [
    /(?=\b(?:something|an? (?:[\w-]{2,12} )?(?:monster|thing|shadow|shape)))(?<=\bpoolhall\b.{0,80})\b(?:something|an? (?:[\w-]{2,12} )?(?:monster|thing|shadow|shape)) (?:slowly |suddenly )?(?:moves?|stirs?|swims?|glides?|passes)(?: past| by| around)? (?:under|below|beneath|in|underneath) (?:the |its )?(?:[\w-]{2,12} )?(?:water|surface|cover|waves|pool)\b/gi,
    'an underwatershape shakes',
  ],
  [
    /\b(?:something|an? (?:[\w-]{2,12} )?(?:monster|thing|shadow|shape)) (?:slowly |suddenly )?(?:moves?|stirs?|swims?|glides?|passes|moving|stirring|swimming)(?: past| by| around)? (?:under|below|beneath|in|underneath) (?:the |its )?(?:[\w-]{2,12} )?(?:water|ice|surface|cover|waves|pool|lake)\b/gi,
    'an underwatershape swims in a lake',
  ],
  [
    /(?=\b(?:an?|the|one))(?<=\b(?:water|lake|sea|ocean|pond|river|swamp)\b[^.]{0,60})\b(?:an?|the|one) (?:[\w-]{2,12} )?hand (?:slowly |suddenly )?(?:comes|rises|reaches|shoots|emerges|bursts)(?: up| out){0,2}(?: (?:of|from) (?:it|the [\w-]{2,12}))?(?=$|[,.;]| (?:and|holding|with)\b)/gi,
    'a reachinghand rises out of the water',
  ],
  [
    /\b(?:an?|the|one) (?:[\w-]{2,12} )?hand (?:slowly |suddenly )?(?:comes|rises|reaches|shoots|sticks|breaks|emerges|bursts)(?: up| out){0,2} (?:of|from|through|out of) (?=(?:an?|the) (?:[\w-]{2,12} )?(?:water|lake|sea|ground|earth|grave|soil|sand|snow|mud|swamp|pond|river)\b)/gi,
    'a reachinghand rises out of ',
  ],
  // A city is a place, and nothing that flies.
  [
    /\b(?:an?|the) (?:(?:entire|whole|huge|big) ){0,2}(?:city|town|village) (?:slowly |suddenly )?(?:lift|ris|tak)(?:s|es?|ing)?(?: itself)?(?: up| off)?(?: (?:out of|from|off|above|into) (?:the )?(?:ground|earth|sea|clouds|air|sky|land))?/gi,
    'a skycity rises into the air',
  ],
  [
    /\b(?:an?|the) (?:(?:entire|whole|huge|big|floating|flying) ){0,2}(?:city|town|village) (?=(?:slowly |suddenly )?(?:fl(?:y|ie)|float|hover|soar)(?:s|es|ing)?\b)/gi,
    'a skycity ',
  ],
  [/ with (?:its |the |long )?roots (?:hanging|dangling)(?: down| below| from it)?/gi, ''],
  [
    /(?=it )(?<=\b(phone|lamp|lantern|screen|candle|radio|television|box)\b[^.]{0,60}(?:\band|,) )it (?=(?:keeps? |suddenly |slowly |is )?(?:light|glow|ring|blink|flicker|vibrat|buzz|flash)(?:s|e|es|ing)?\b)/gi,
    'the $1 ',
  ],
  // Nobody sails there.
  [
    /(?=ship\b)(?<=\b(?:planets?|space|asteroids?|galaxy|orbit|saturn|jupiter|mars)\b[^.]{0,80})\b(?<!space ?|air)ship\b/gi,
    'spaceship',
  ],
  [/\b(?<!space ?|air)ship\b(?=[^.]{0,60}\b(?:planets?|asteroids?|galaxy|saturn|jupiter|mars)\b)/gi, 'spaceship'],
  [/\bplanet with (?:an? |some |its )?(?:[\w-]{2,12} )?rings?\b/gi, 'planet'],
  [/\bsomething (?:very |really )?(?:huge|big|enormous|gigantic|massive|giant|large)\b/gi, 'a huge monster'],
  [/\bthe big bang\b/gi, 'a glowing ball explodes in space'],
  // In the water it floats anyway.
  [
    /,? (?:and )?(?:(?:her|his|their|with) )?hairs? (?:is |are )?(?:floating|drifting|flowing)(?: (?:around|about))?(?=$|[,.;]| and )/gi,
    '',
  ],
  [
    /\b(?:some |many |glowing ){0,2}jelly ?fish(?:es)? (?:and|in|among|between|under|with) (?:the |some |many )?(stars|clouds|sky|night sky)\b/gi,
    'six floating jellyfish in the night sky',
  ],
  [
    /(?:,| and|, and)? (?:the |its |their )?(?:smoke|steam|mist|fog|vapou?r) (?:slowly |that |then )?(?:turns? into|becomes?|forms?|makes?|takes? the (?:shape|form) of|looks? like|is shaped like|in the shape of) (?:an? |the )?skull\b/gi,
    ' and a floating smokeskull appears',
  ],
  [
    /\b(?:an?|the) (?:(?:big|old|little|huge) )?pot(?: of [\w-]{2,12})? (?:is |starts )?(?:boil|simmer|bubbl|steam|cook)(?:s|es|ing)?(?: over)?\b/gi,
    'smoke rises from a cauldron in a kitchen',
  ],
  [/\ball windows\b/gi, 'all the windows'],
  // Each of them by itself.
  [
    /\b(?:all(?: of)? the|all|rows? of|many) (doors|lockers|boxes|mailboxes|drawers|coffins|safes|eggs|gifts)\b(?=[^.;]{0,30}\bopen)/gi,
    'five $1',
  ],
  [
    /\b(?:the )?(doors|lockers|boxes|mailboxes|drawers|coffins|safes|eggs|gifts)(?=(?: \p{L}+){0,2} open(?:s|ing)?\b[^.;]{0,20}\bone (?:after|by)\b)/giu,
    'five $1',
  ],
  [
    /(?<=\bopen(?:s|ing)?(?: up)?),? (?:(?:all )?by themselves,? ?)?(?:one (?:after (?:another|the other)|by one))\b/gi,
    ` ${IN_TURN}`,
  ],
];

/**
 * Taken in the order of the list, "the doors open one by one" first becomes "five doors open one
 * by one", because the doors are counted only if "one by one" or the like follows. The last entry
 * then turns that into "five doors open gradually", with the word from IN_TURN; placed earlier, it
 * would take away what the other looks for. In the same way "the laundry on the line is waving in
 * the wind" becomes "a clothesline is waving in the wind", and then "a clothesline in the wind".
 */
export const asStirring = (told: string) => retold(told, STIRS);
