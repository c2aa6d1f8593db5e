/**
 * Holds rewrite rules for where somebody or something is: on a roof, in a tent, at the top of a
 * tower. The same words can mean different views, so many rules look behind the match for a person
 * or an animal before they choose the replacement. Several rules read what earlier ones wrote,
 * which makes the list a chain to be followed from top to bottom. Captures keep the parts of the
 * sentence that must survive, such as the verb or the article.
 */
const HOUSED =
  'wom[ae]n|m[ae]n|witch|wizard|girls?|boys?|children|kids|friends|soldiers?|hermit|hunter|alchemist|healer|druid|peasant|farmer|family|couple|grand\\w{3,8}|mother|father|old|dwarf|elf|monk|knight';

/**
 * "A castle on a steep hill" first becomes "a castle on a hilltop", and just then does the next
 * rule see `on a hilltop` and write "a castlebuilding on a hilltop". Likewise `overlook` must be
 * in place before "seen from a hill" is deleted. The spaceship rule precedes the one for ships,
 * which would also accept "on the bridge of a space ship", and both precede the bridges that
 * people stand on. Verbs are split into stem and ending: "sitting" is captured as "sitt" and
 * "ing", so `$1$2` restores it with its double consonant.
 */
export const PLACE_PHRASE_REPLACEMENTS: [RegExp, string][] = [
  [/\b(?:stuck|trapped|caught|tangled) in (an?|the) ((?:[\w-]{2,12} )?(?:hedge|bush|thicket))\b/gi, 'behind $1 $2'],
  [
    /\b(in|inside|into|down|out of|through) (an?|the|his|her|our|my) (?:[\w-]{2,12} )?chimney\b/gi,
    '$1 the chimneystack on a rooftop',
  ],
  [/\bon (an?|the) (fog|mist|snow|rain)g?y bridge\b/gi, 'on $1 bridge, $2'],
  [
    /\bat (?:an?|the) (?:(?:village|country|county|town|summer|local|book|street) )?fair\b(?! hair| skin)/gi,
    'at a fairground',
  ],
  [
    /\b(?:on|from|atop|upon) (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:castle walls?|city walls?|battlements|ramparts|parapets?)\b/gi,
    'on a castlebalcony',
  ],
  [
    /\b(?:(?:medieval|old|fantasy|ancient|small|walled|sleeping|distant) ){0,2}(?:city|town|village|kingdom|valley)(?=[^.;]{0,40}\b(?:seen|viewed) from (?:an?|the) (?:[\w-]{2,12} )?(?:hill|hilltop|mountain|cliff|distance)\b)/gi,
    'overlook',
  ],
  [
    /(?=\b(?:seen|viewed))(?<=\boverlook\b[^.;]{0,40})\b(?:seen|viewed) from (?:an?|the) (?:[\w-]{2,12} )?(?:hill|hilltop|mountain|cliff|distance)\b/gi,
    '',
  ],
  [
    /\b(?:(?:standing |sitting )?(?:on|at) (?:an?|the) (?:[\w-]{2,12} )?(?:hill|hilltop|cliff|ridge|mountain)(?: top)? )?(?:overlooking|(?:looking|gazing|staring) (?:out |down )?(?:over|at|on|upon)) (?:an?|the|his|her|their) (?:(?:medieval|old|small|walled|sleeping|distant|green|wide|whole|vast|fantasy) ){0,2}(?:town|village|valley|kingdom|land|realm|medieval city)\b/gi,
    'standing on an overlook',
  ],
  [
    /\b(?:standing |sitting )?(?:on|from) (?:an?|the) (?:[\w-]{2,12} )?(?:hill|hilltop|cliff|ridge|mountain)(?: top)?,? (?:watching|looking (?:down )?(?:at|on|over)|staring at|gazing at|overlooking) (an?|the|his|her|their) ((?:burning|blazing) )?(?:[\w-]{2,12} )?(?:castle|city|town|village|fortress|kingdom)(?: (?:far away|in the distance|below))?\b/gi,
    'standing on $1 $2overlook',
  ],
  [
    /\b(?:on|at) (?:the )?(?:front )?(?:steps|porch|veranda|doorstep) of (an?|the|his|her|their) ((?:[\w-]{2,12} ){0,2}(?:house|cottage|cabin|hut|home|farmhouse))\b/gi,
    'in front of $1 $2',
  ],
  [
    new RegExp(
      `(?<=\\b(?:${HOUSED}|sorcerer|sorceress|mage|queen|king|prince|princess|guard|archer|vampire)s?\\b[^.;]{0,60})\\b(?:on|atop) (?:top of )?(?:an?|the|his|her) (?:[\\w-]{2,12} )?tower\\b(?! room)`,
      'gi',
    ),
    'on a castlebalcony',
  ],
  [
    /\b(?:on|at the (?:foot|top|bottom) of) (?:the |an? |some )?(?:(?:grand|big|long|old|wide|spiral|marble|wooden|dark|castle|palace|stone|winding) ){0,2}(?:stairs?|staircase|stairway|steps)(?: (?:of|in|to) (?:the |an? |his |her |their )?(?:[\w-]{2,12} ){0,2}(?:mansion|castle|palace|house|hotel|villa|manor|tower|opera|theatre|lighthouse|home))?\b/gi,
    'in a grandstaircase',
  ],
  [
    /\b(?:climb(?:ing|s)|walk(?:ing|s)|com(?:ing|es)|go(?:ing|es)|run(?:ning|s)|descend(?:ing|s)|ascend(?:ing|s)) (?:up |down )?(?:the |an? |some )?(?:(?:grand|big|long|old|wide|spiral|marble|wooden|dark|castle|palace|stone|winding) ){0,2}(?:stairs|staircase|stairway|steps)\b/gi,
    'walking in a grandstaircase',
  ],
  [
    /\b(?:up|down) (?:the |an? |some )(?:(?:grand|big|long|old|wide|spiral|marble|wooden|dark|castle|palace|stone|winding) ){0,2}(?:stairs|staircase|stairway|steps)\b/gi,
    'in a grandstaircase',
  ],
  [/\b(?:on|in) (?:the |an? )?(?:[\w-]{2,12} )?(?:subway|metro|underground train|tube)\b/gi, 'at the station'],
  [
    new RegExp(
      `(?<=\\b(?:${HOUSED})\\b[^.;]{0,80})\\b(?:in|inside) (?:an?|the|his|her|their) (?:[\\w-]{2,12} ){0,2}(?:hut|cabin|cottage|shack|farmhouse)\\b`,
      'gi',
    ),
    'in a hutroom',
  ],
  [
    new RegExp(
      `(?<=\\b(?:${HOUSED}|fortuneteller|soldier|general|sultan|nomad|king|queen|clown|acrobat)\\b[^.;]{0,80})\\b(?:in|inside) (?:an?|the|his|her|their) (?:[\\w-]{2,12} )?tent\\b`,
      'gi',
    ),
    'in a tentroom',
  ],
  [
    /\b(?:(?:medieval|old|cobbled|cobblestone|victorian|narrow|fantasy|ancient) ){1,3}(?:street|alley|alleyway|lane)s?\b|\b(?:streets?|alleys?|lanes?) of (?:an?|the) (?:(?:medieval|old|ancient|fantasy|walled) ){1,2}(?:town|city|village)\b|\b(?:medieval|fantasy) (?:town|city)\b/gi,
    'lane',
  ],
  [
    /(?<=\b(?:cat|kitten|bird|owl|raven|crow|rooster|dog|dragon|squirrel|monkey|stork|dove|pigeon|seagull|raccoon|fox|reindeer|gargoyle)s? (?:[\w-]{2,12} )?)on (?:the |an? )?rooftop (?:of )?(?=(?:an?|the) (?:[\w-]{2,12} )?(?:house|cottage|castle|barn|church|cabin|tower|temple|mansion)\b)/gi,
    'on ',
  ],
  [
    /\b(windowsills?|window ?ledges?) of (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:tower|castle|house|cottage|cabin|church|palace|mansion|hut|school|kitchen|bakery)\b/gi,
    '$1',
  ],
  [
    new RegExp(
      `(?<=\\b(?:${HOUSED}|mage|sorcerer|sorceress|princess|prince|king|queen|guard|archer|vampire)s? )(?:standing |sitting )?(?:on(?: the)? top of|atop|at the top of|on) (?:an?|the|his|her) (?:[\\w-]{2,12} )?(?:tower|castle)\\b`,
      'gi',
    ),
    'standing on a balcony',
  ],
  [/\b(above|over) (?:the )?(?:roofs?|roof ?tops?) of (?=(?:an?|the) )/gi, '$1 '],
  [
    /\b(fly|soar|hover|glid|circl|float)(ing|s|es) (?:high )?(?:above|over) (?:the )?(?:roofs|roof ?tops)\b/gi,
    '$1$2 above the city',
  ],
  [
    /\b(?:up )?(?:on(?: the)? top of|atop|on the edge of|on) (?:an?|the) (?:[\w-]{2,12} ){0,2}(?:skyscraper|high-?rise|(?:office|apartment|tall|high) building)\b/gi,
    'on a rooftop',
  ],
  [
    /\bon (?:the )?(?:roofs|roof ?tops) of (?:an? |the )?(?:[\w-]{2,12} ){0,2}(?:city|town|village|lane|streets?)\b/gi,
    'on a rooftop',
  ],
  [
    /(?<=\b[a-z]{2,10}ing (?:(?:an?|the|his|her) )?[\w-]{2,14} )on (?:an?|the) roof(?= *(?:$|[,.;]| (?:at|in|with|while)\b))/gi,
    'on a rooftop',
  ],
  [/\b(?:in front of|before|outside|near|by) the (?:roman )?colosseum\b/gi, 'in rome'],
  [
    /\b(crouch|stand|sitt?|kneel|runn?|perch|lean|walk|sneak|danc)(ing|s) (?:up )?(?:on|across|over) (?:the |an? )?(?:roofs?|roof ?tops?)(?: of (?:an?|the) (?:[\w-]{2,12} )?\w{3,12})?\b/gi,
    '$1$2 on a rooftop',
  ],
  [
    new RegExp(
      `(?<=\\b(?:${HOUSED}|\\w{3,10}(?:ist|ian)|fiddler|singer|painter|ninja|thief|burglar|assassin|detective|superhero|hero|vampire|boys?|girls?|couple|lovers|friends|children)s? )(?:up )?on (?:an?|the) (?:\\w{2,12} )?(?:roof|roof ?top)\\b`,
      'gi',
    ),
    'standing on a rooftop',
  ],
  [
    /\b(?:floating|sinking|drifting|swimming|diving) (?:deep )?(?:under ?water|under the (?:water|sea|ice))\b/gi,
    'flying in underwater',
  ],
  [/\b(?:in|inside) (?:an?|the) (?:[\w-]{2,12} )?circus tent\b/gi, 'in a tentroom'],
  [/(?<=\b(?:chickens?|hens?|pigs?|goats?|cows?|geese|goose)\b[^.;]{0,40})\byard\b/gi, 'farmyard'],
  [
    /\b(?:in front|out|(?:on|onto) the (?:roof|steps)) of (?:(?:an?|the|his|her|their|my) )?(?=(?:[\w-]{2,12} )?(?:school|museum|hospital|supermarket|library|theat(?:re|er)|cinema|hotel|prison|gym|office)\b)/gi,
    'outside the ',
  ],
  [
    /\b(?:(?:(?:look|star|gaz)(?:e?s|ing) )?out (?:of )?(?:an?|the) (?:[\w-]{2,12} )?windows? of|on the bridge of|aboard|on board) (?:an?|the|his|her|their) (?:[\w-]{2,12} )?(?:space ?ship|star ?ship|space ?station)\b/gi,
    'in a shipinside',
  ],
  [/\bon the bridge of (?:an?|the|his|her|their) (?:[\w-]{2,12} )?ship\b/gi, 'in a controlroom'],
  [
    /\b(stand|sit|walk|kiss|wait|lean|meet|fight|danc|duell?|play|paint|cry|fish|fac|pos|propos|hold|hugg?|look|watch|runn?|argu|talk|sell|push|read|wav|sing|smok|guard|crouch|kneel|hid)(ing|s) ((?:\w{1,10} ){0,5})(?:on|across|over|at the edge of) (?:an?|the) (?:(?:old|small|stone|wooden|red|japanese|narrow|high) ){0,2}bridge(?: (?:over|across|above) (?:an?|the) (?:[\w-]{2,12} )?\w{3,8})?\b/gi,
    '$1$2 $3on a bridgedeck',
  ],
  [
    new RegExp(
      `(?<=\\b(?:${HOUSED}|guard|samurai|troll|goblin|orc|warrior|princess|prince|king|queen)s? )on (?:an?|the) (?:[\\w-]{2,12} )?bridge\\b`,
      'gi',
    ),
    'standing on a bridgedeck',
  ],
  [
    new RegExp(
      `(?<=\\b(?:${HOUSED}|pirates?|sailors?|castaway|captain|explorer|prince|princess|king|queen)\\b[^.;]{0,80})\\bon (?:an?|the|his|her|their) (?:[\\w-]{2,12} ){0,2}island\\b`,
      'gi',
    ),
    'on the beach',
  ],
  [
    new RegExp(
      `(?<=\\b(?:${HOUSED}|vampire|king|queen|prince|princess|lady|lord|count|countess|servant|noble)\\b[^.;]{0,80})\\b(?:in|inside) (?:an?|the|his|her|their) (?:[\\w-]{2,12} ){0,2}(?:castle|fortress|tower|mansion|manor|palace|villa)\\b(?! (?:garden|courtyard|kitchen|library|hall|ruins?))`,
      'gi',
    ),
    'in a castlechamber',
  ],
  [
    /\b(?:on|from) (?:top of )?(?:an?|the) (?:(?:small|green|grassy|lonely|steep|high|windy|dark|distant|moonlit|foggy|misty|snowy|bare|rocky|little|big|lone|round|gentle|flowery) ){0,2}(?:hill(?:top)?|hill top)\b/gi,
    'on a hilltop',
  ],
  [/\b(?:castle|palace|fortress|citadel)(?= on a hilltop)/gi, 'castlebuilding'],
  [
    /\b(?:on|at|near|by|over) (?:the )?(?:(?:top|edge) of )?(?:an?|the|some) (?:(?:high|steep|rocky|stormy|sea|windy|lonely) ){0,2}cliffs?(?: edge| top)?\b/gi,
    'on a clifftop',
  ],
  [/\b(?:castle|palace|fortress|citadel)(?= (?:standing |perched |built )?on a clifftop)/gi, 'castlebuilding'],
  [
    /\b(?:castle|palace|fortress|citadel)(?=,? (?:in the (?:far )?(?:background|distance)|on the horizon|behind (?:him|her|it|them)\b))/gi,
    'castlebuilding',
  ],
  [
    /\b(?:teenager|teen|child|kid|girl|boy|student|daughter|son)(?:['’]s|s['’]) room\b|\b(?:messy|untidy|cluttered) room\b/gi,
    'bedroom',
  ],
  [
    /\btreasure (?:room|chamber|vault|cave)s?(?: full of (?:gold|jewels|coins|treasures?)(?: and (?:gold|jewels|coins|gems))?)?\b/gi,
    'goldpile and a treasurechest in a dungeon',
  ],
  [
    /\b(?:(?:ancient|old|ruined|lost|forgotten|hidden|overgrown|abandoned|mayan|aztec|stone) ){1,3}temple(?=[^.;]{0,30}\b(?:jungle|rainforest|forest)\b)/gi,
    'ziggurat',
  ],
  [
    /\b(?:(?:ancient|old|ruined|lost|forgotten|hidden|abandoned|stone) ){1,3}temple(?=[^.;]{0,30}\b(?:desert|island|sea|mountains?)\b)/gi,
    'parthenon',
  ],
  [
    /\b(?:swimming|diving|playing) with (?=(?:an? |the |two |three |some )?(?:dolphin|whale|fish|turtle|shark|seal)s?\b)([^.;]{0,60})/gi,
    'flying underwater and $1',
  ],
  [
    /\b(?:floating|drifting|hovering|tumbling|lost) (?:weightless(?:ly)? )?(?:in|through) (?:outer |deep |empty )?space\b/gi,
    'flying in space',
  ],
];
