/*
 * Rewrites a picture request into plainer and more uniform wording: it drops greetings and
 * requests to draw, replaces roundabout phrases and mends mistakes. Two patterns act on the prompt
 * first, adding missing possessive apostrophes and then shortening phrases about hiding behind
 * someone's legs. The outcome goes to applyReplacements with a single list, in which spelling
 * corrections stand first, plainer phrases next and confused words last. Tables from other modules
 * are spread into the plainer phrases, so they must have the same form: a pattern and its
 * replacement text, where $1 stands for the first captured group.
 */
import { applyReplacements } from '../language/fillReplacements';
import { ANIMAL_PHRASE_REPLACEMENTS } from './animalPhrases';
import { PEOPLE_PHRASE_REPLACEMENTS } from './costumedPeople';
import { LEGENDARY_CHARACTER_DESCRIPTIONS } from './legends';
import { PARTY_PHRASE_REPLACEMENTS } from './occasions';
import { SPELLING_CORRECTIONS } from './spellingMistakes';

/**
 * People as regular expression alternatives, for use inside a (?:...) or a capturing group. The
 * inner groups must stay non-capturing, or $1 and $2 in the replacements would point at the wrong
 * words. Apart from men and women the forms are singular, because the apostrophe row adds the s
 * itself: in a pirates hat it captures a and pirate, sees hat ahead and writes a pirate's hat.
 * That row acts only when such a belonging or body part follows, so pirates on a ship keep their
 * plain plural.
 */
const KINSMEN =
  'm[ae]n|wom[ae]n|boy|girl|knight|king|queen|prince|princess|soldier|sailor|pirate|wizard|witch|mother|father|mum|mom|dad|sister|brother|son|daughter|child|friend|wife|husband|grand(?:mother|father|ma|pa|son|daughter|child)|merchant|nobleman|lady|lord|guard|stranger|prisoner|patient|vampire|thief|monk|priest|dwarf|elf|goblin|troll|giant|captain|teacher|doctor|lover|baby';

/**
 * Singular names, spliced into capturing groups; the patterns add an optional s where they accept
 * a plural. Mice don't fit that scheme and have a row of their own. In the wedding row only one of
 * two groups can match and the other fills in as nothing, which is why its replacement says $1$2:
 * two cats getting married becomes a cat groom and a cat bride. That row is listed before the
 * general one for couples, which would turn a dog couple into two dogs and lose the wedding.
 */
const ANIMALS =
  'cat|dog|fox|wolf|bear|rabbit|bunny|penguin|owl|duck|mouse|lion|tiger|panda|otter|pig|frog|raccoon|hedgehog|koala|monkey|raven';

/**
 * An empty replacement deletes the match, so can you draw a knight keeps only a knight. Words that
 * must survive stand in lookaheads, which test them without consuming them. Patterns that begin
 * with ^ touch only the start of the prompt, which keeps a hello later in the sentence intact.
 * Some rows produce the wording another row looks for: Aiko, 19, japanese girl becomes a 19 year
 * old japanese girl, which fits the row that writes young woman for ages 17 to 99. At 16 she stays
 * a girl.
 */
const PLAINER_PHRASES: [RegExp, string][] = [
  [/^\s*(?:hi|hey|hello|ok|okay|so|um+(?= *[,.]| (?:an?|the|i|can|could|so|maybe|draw|like)\b))\b[ ,!.]*/i, ''],
  [
    /\b(?:can|could|would|will) you (?:please )?(?:make|draw|create|paint|do|generate|design|show|give)(?: me| us)?\b/gi,
    '',
  ],
  [
    /\b(?:i(?:'d| would) (?:like|love)|i (?:want|need)|give me|show me|(?:draw|paint|make|create) me)(?: to (?:see|have))?\b/gi,
    '',
  ],
  [/\b(?:please|pls|plz|thanks?(?: you)?|thx|lol)\b/gi, ''],
  [/\b(?:half|partly|partially|almost|nearly) (?=(?:bur+ied|sunk|sunken) )/gi, ''],
  [/\bthru\b/gi, 'through'],
  [/\bfishing on the ice\b|\bice[- ]fishing\b/gi, 'fishing on a frozen lake'],
  [/\bstares (?=at|into|out)/gi, 'staring '],
  [/\b(there|here|what|who)s\b/gi, "$1's"],
  [/\b((?:wo)?m[ae]n|child)s\b/gi, "$1's"],
  [/(?<=\w) (?:vs\.?|versus|v\.) (?=\w)/gi, ' fighting '],
  [
    /(?= (?:out of|from))(?<=\b(?:feed|eat)(?:s|ing)\b[^.;]{0,60}) (?:out of|from) (?:his|her|their|my) (?:own |bare |open )?hands?\b/gi,
    '',
  ],
  // "Wolf portrait" means a portrait of a wolf.
  [
    /^\s*(?:an? |the |my )?((?:[\w-]{2,14} )?(?!(?:self|oil|paint\w*|old|framed|fantasy|anime|pencil|ink|water\w+|realistic|detailed|beautiful|small|large|digital|studio|character|gothic|vintage|dark|black|white) )[\w-]{2,14}) (?:portrait|head ?shot)(?= *(?:$|[,.]|close))/gi,
    'portrait of a $1',
  ],
  [
    /,? ?\b(?:in (?:an? |the )?)?(?:(?:post|neo)-?)?(?:impression|expression|surreal|cub|pointill|minimal|real|romantic|symbol|fauv)ist(?:ic)?(?: (?:style|manner|art|painting))?(?= *(?:$|[,.]))/gi,
    '',
  ],
  [
    /,? ?\b(?:and )?(?:please )?(?:leav(?:e|ing)|with|keep(?:ing)?) (?:some |enough |a bit of |a lot of |plenty of |lots of )?(?:empty |free |blank )?(?:room|space) (?:at|on|for|above|below|in) [^,.;]{2,60}/gi,
    '',
  ],
  [
    /\b(?:(?:an?|the) )?(?:[\w-]{2,12} )?(?:princess|snow white|girl|woman|queen|beauty|maiden) (?:(?:is )?(?:sleeping|lying|asleep|dead|resting) )?in (?:an?|the|her) (?:(?:glass|crystal) coffin|coffin (?:(?:made )?of )?(?:glass|crystal))\b/gi,
    'a glasscoffin',
  ],
  [/\b(?:carnivorous|man-?eating|meat-?eating|flesh-?eating) (?:plant|flower)(s?)\b/gi, 'flytrap$1'],
  [
    new RegExp(
      `\\b(?:an? |the )(?:[\\w-]{2,12} )?(${ANIMALS}) (?:couple|pair) (?:getting married|marrying|at (?:their|the) wedding)\\b|\\btwo (${ANIMALS})s? (?:getting married|marrying)\\b`,
      'gi',
    ),
    'a $1$2 groom and a $1$2 bride',
  ],
  [
    new RegExp(
      `\\b(?:an?|the|my) (${ANIMALS}) and (?:an?|the|my) (${ANIMALS}) (?:getting married|marrying|at their wedding)\\b`,
      'gi',
    ),
    'a $1 groom and a $2 bride in a church',
  ],
  [/\btwo mice (?:getting married|marrying)\b/gi, 'a mouse groom and a mouse bride'],
  [
    new RegExp(
      `\\b(?:an? |the )((?:[\\w-]{2,12} )?(?:${ANIMALS}|swan|horse|deer|elephant|giraffe|flamingo|dove|parrot)) (?:couple|pair)\\b`,
      'gi',
    ),
    'two $1s',
  ],
  [
    /\b(?:brewing|preparing|making|cooking|baking|mixing|boiling) (?:an? |some |her |his |the )?(?:[\w-]{2,12} )?(?:potions?|brews?|elixirs?|poisons?|soup|stew) (?:in|over|at) (an?|the|her|his|their) ((?:[\w-]{2,12} )?cauldron)\b/gi,
    'stirring $1 $2',
  ],
  [
    /\b(moths?|butterfl(?:y|ies)|bees|fireflies|flies) (?:flying |circling |dancing )?(?:around|round) (?=an?|the)/gi,
    '$1 near ',
  ],
  [/\b(?:porcelain|china|ceramic) (?=(?:dolls?|vases?|cups?|teapots?|plates?|bowls?|teacups?)\b)/gi, ''],
  [
    /\b(an?|the) ((?:[\w-]{2,12} ){0,2}(?:book|tome|grimoire|scroll)) with (?:glowing|shining|luminous) (?:letters|runes|writing|words|symbols|pages|text)\b/gi,
    'a glowing $2',
  ],
  [/\bbeer (?:mug|stein|tankard|glass(?:e(?=s))?|jug)(s?)\b/gi, 'beer$1'],
  [/\bprison(?= on (?:an?|the) (?:[\w-]{2,12} )?island\b)/gi, 'dark castle'],
  [
    /\b(?:an? |the )?(?:[\w-]{2,12} )?race between ((?:an?|the|two|three|some) (?:[\w-]{2,12} ){0,2}[\w-]{2,12})(?= *(?:$|[,.;]| (?:in|on|at|by|through|across|over|along)\b))/gi,
    '$1 running',
  ],
  [
    /\b(?:an? |the )?(?:[\w-]{2,12} )?(chess|card|cards|football|soccer|tennis|basketball|badminton|hockey|poker|ping ?pong) (?:game|match) between ((?:an? |the |two |three |some |my |his |her )?(?:[\w-]{2,12} ){1,2}and (?:an? |the |my |his |her )?(?:[\w-]{2,12} )?[\w-]{2,12})(?= *(?:$|[,.;]| (?:in|on|at|by|while)\b))/gi,
    '$2 playing $1',
  ],
  [/\breading the (?:morning |evening |daily |sunday )?papers?\b/gi, 'reading a newspaper'],
  // Replaces ages such as "fifties" in "tall, thin, fifties".
  [
    /(?<!\bthe )\b(?:in (?:his|her|their) )?(?:early |mid |late )?(?:thirties|forties|fifties)(?= *(?:$|[,.;]))/gi,
    'adult',
  ],
  [
    /(?<!\bthe )\b(?:in (?:his|her|their) )?(?:early |mid |late )?(?:sixties|seventies|eighties)(?= *(?:$|[,.;]))/gi,
    'elderly',
  ],
  [/\b(?:that|which) (?:someone|somebody) (?:has|had) (?:just )?(?=[\w-]{3,12}\b)/gi, ''],
  [/\bsnoring\b/gi, 'sleeping'],
  [/\b(?:an?|the) (?:zebra|pedestrian) crossing\b/gi, 'a street'],
  [/\b(?:sleeping|sleepy) (?=(?:town|city|village|street|house|forest|valley|harbour)s?\b)/gi, 'quiet '],
  [
    new RegExp(
      `\\b((?:an?|the|his|her|my) (?:[\\w-]{2,12} )?(?:horse|pony|camel|donkey|elephant|unicorn|pegasus|ostrich)) carrying ((?:an?|the|his|her|my) (?:[\\w-]{2,12} )?(?:${KINSMEN}|bedouin|cowboy|rider))\\b`,
      'gi',
    ),
    '$2 riding $1',
  ],
  // Adds missing apostrophes, as in "in a mans face".
  [
    new RegExp(
      `\\b(an?|the|his|her|my|their) ((?:[\\w-]{2,12} )?(?:${KINSMEN}))s (?=(?:[\\w-]{2,12} )?(?:pockets?|purse|face|neck|hair|hands?|arms?|legs?|grave|ears?|shoulders?|back|head|lap|chest|cheek|eyes|nose|heart|sword|wound|feet|beard|throat|wallet|crown|hat)\\b)`,
      'gi',
    ),
    "$1 $2's ",
  ],
  [
    new RegExp(
      `\\b(?:pull|sav|rescu|dragg?|carry|haul)(?:e?s|ies|ing) ((?:an?|the|his|her) (?:[\\w-]{2,12} ){0,2}(?:${KINSMEN})) (?:out of|from) (?:the (?:[\\w-]{2,12} )?(?:water|sea|waves|river|lake|ocean)|drowning)\\b`,
      'gi',
    ),
    'and $1 salvaging',
  ],
  [
    /\bpulling (an? (?:[\w-]{2,12} )?[\w-]{2,12}) out of (an?|the) (lake|water|river|sea|mud|snow|sand)\b/gi,
    'holding $1 in $2 $3',
  ],
  [/\bpoint(?:y|ed) ((?:tall |big |old )?\w{3,8}) hat\b/gi, '$1 pointed hat'],
  [/\bmirrors? (?:in|with) (?:an?|its) (?:[\w-]{2,12} ){0,2}frame\b/gi, 'mirror'],
  [
    new RegExp(
      `\\b(?:hold(?:ing|s)|(?:won['’]?t|doesn['’]?t(?: want to)?|not|refuses to) let(?:ting)? go of) ((?:an?|the|his|her|my) (?:[\\w-]{2,12} )?(?:${KINSMEN}))['’]?s hand\\b`,
      'gi',
    ),
    'holding hands with $1',
  ],
  // The maid of a queen wears no crown.
  [
    /\b(?:king|queen|prince(?:ss)?|emperor|empress)['’]s (?=(?:[\w-]{2,12} )?(?:servant|maid|cook|butler|advis[eo]r|messenger)s?\b)/gi,
    'royal ',
  ],
  [/\btoy robots?\b/gi, 'toyrobot'],
  [/\btwo-?handed /gi, 'large '],
  [
    /\bone-?eyed (pirate|captain|sailor|man|woman|warrior|king|queen|knight|viking|dwarf|soldier|hunter)\b/gi,
    '$1 with an eyepatch',
  ],
  [
    /\b(pirates?|captain|sailor|buccaneer|m[ae]n)\b([^.;]{0,40}? (?:with|and)) (?:an? )?(?:iron |steel |metal |silver |rusty )?hook(?= *(?:$|[,.;]| (?:and|for|instead|on|drinking|holding|standing)\b))(?: (?:for|instead of) (?:an?|his|her) hand)?/gi,
    '$1$2 a hookhand',
  ],
  [/\b(?:cherry|sakura|blossom|rose) (?=petals\b)/gi, ''],
  [/\bpumpkin lanterns?\b/gi, 'halloween pumpkins'],
  [
    /\b(chasing|hitting|threatening|beating|attacking|poking) ((?:an?|the|his|her) (?:[\w-]{2,12} )?[\w-]{2,12}(?: away(?: from (?:the|his|her) [\w-]{2,12})?)?) with ((?:an?|his|her) (?:[\w-]{2,12} )?(?:broom|stick|pan|club|umbrella|newspaper|rolling pin|knife|axe|spear|shovel|pitchfork|hammer|net|spoon|ladle))\b/gi,
    'with $3 $1 $2',
  ],
  [/\bcat burglar/gi, 'burglar'],
  [
    /\b(?:child(?:ren)?['’]?s?|kids?['’]?s?|picture|story) ?(?:story|picture)? ?books?(?: (?:illustrations?|style|art|drawing))+\b|(?<=, ?)\bchild(?:ren)?['’]?s? books?(?= *(?:$|[,.]))/gi,
    'illustration',
  ],
  [/\b(his|her|the) ((?:big|huge|great|biggest|fresh) )?catch(?= *(?:$|[,.;]| (?:to|of|in|on|at)\b))/gi, '$1 $2fish'],
  [/\b(train|bus|gas|police|space)(?=stations?\b)/gi, '$1 '],
  [/\bfortune[- ]tellers?\b/gi, 'fortuneteller'],
  // Reads ages after a name, as in "Aiko, 19, japanese girl".
  [
    /^\s*(?:portrait of )?\p{Lu}\p{L}{1,14}(?: \p{Lu}\p{L}{1,14})?\s*[,:]\s*(?:age )?(\d{1,3})\s*,\s*(?:an? (?=\w)|(?=(?:[\w-]{2,12} ){0,3}(?:girl|boy|m[ae]n|wom[ae]n|elf|witch|wizard|knight|vampire|pirate|thief|warrior|princess|prince|demon|student|detective)\b))/gu,
    'a $1 year old ',
  ],
  [/\b(1[7-9]|[2-9]\d)([- ]years?[- ]old (?:[\w-]{2,12} ){0,2})girl\b/gi, '$1$2young woman'],
  [/\b(1[7-9]|[2-9]\d)([- ]years?[- ]old (?:[\w-]{2,12} ){0,2})boy\b/gi, '$1$2young man'],
  [/(?<!\b(?:an?|his|her|the) (?:[\w-]{2,12} )?)\b(?:sword|fist|knife)[- ]fighting\b/gi, 'fighting'],
  [/\bw\/ ?(?=\w)/gi, 'with '],
  [/\bdrawing (?=(?:back )?(?:an?|the|his|her|their|its) (?:[\w-]+ )?(?:long|cross)?bow\b)/gi, 'aiming '],
  [
    /\bdrawing (?=(?:his|her|their|its) (?:[\w-]+ )?(?:sword|blade|katana|sabre|dagger|knife|gun|pistol)s?\b)/gi,
    'holding ',
  ],
  [
    /\b(?:sharpening|swinging|raising|wielding|unsheathing|gripping|brandishing) (?=(?:an?|the|his|her|their) (?:[\w-]{2,12} )?(?:sword|blade|katana|axe|dagger|knife|spear|hammer|staff|rifle|gun)s?\b)/gi,
    'holding ',
  ],
  [/\b(danc(?:es|e|ing)|waltz(?:es|ing)?) (together )?at (an?|the) (?:[\w-]+ )?ball\b/gi, '$1 $2in $3 ballroom'],
  [/(?<!^\s*(?:an? |the )?)\b(?:masked|masquerade|royal|costume) ball\b/gi, 'ballroom'],
  // After a comma, "fantasy painting" names the style.
  [
    /(?<=[,.;] ?)(?:(?:digital|fantasy|matte|dark|concept|epic|detailed|realistic|classic|classical|renaissance|baroque) ){1,3}painting\b/gi,
    'artwork',
  ],
  [
    /\b(?:potion |glass )?(?:bottle|flask|vial|potion) (?:with|of|full of|filled with|containing) (?:an? |some )?((?:[\w-]+ ){0,3})liquid\b/gi,
    '$1potion',
  ],
  // Reads character descriptions such as "My character: Lyra, silver hair".
  [
    /^\s*(?:(?:[Mm]y |[Mm]ain |[Nn]ew )?(?:[\w&]+ ){0,3}(?:[Cc]haracter|oc|OC|[Hh]ero|[Hh]eroine|[Pp]rotagonist|[Vv]illain|[Aa]vatar)(?: (?:concept|sheet|design|art))?\s*[:,–-]\s*)(?=[A-Z])/,
    '',
  ],
  // Removes "my character" before a name, as in "portrait of my character Lyra".
  [/\b(?:my|our|the|an?) (?:[\w&-]{1,12} )?(?:character|oc|OC) (?:named |called )?(?=\p{Lu}\p{Ll}+\b)/gu, ''],
  [
    /^\s*(?:[Mm]y |[Mm]ain )(?:main )?(?:character|oc|OC|hero|heroine|protagonist|villain) (?:named |called )?(?=\p{Lu}\p{Ll}+\b)/u,
    '',
  ],
  ...LEGENDARY_CHARACTER_DESCRIPTIONS,
  ...PARTY_PHRASE_REPLACEMENTS,
  ...PEOPLE_PHRASE_REPLACEMENTS,
  ...ANIMAL_PHRASE_REPLACEMENTS,
];

/**
 * Finds an owner whose apostrophe is missing, recognised by the body part or belonging that
 * follows, with room for one word between: the dogs left ear becomes the dog's left ear. The
 * lookbehind leaves real plurals after a number or a word such as many alone, so two boys heads
 * stays as it is. Only the owner, its s and the space are consumed; the belonging is merely looked
 * at and needs no place in the replacement.
 */
const WHOSE =
  /(?<!\b(?:two|three|four|five|many|some|all) )\b((?:wom[ae]n|m[ae]n|boy|girl|child|king|queen|santa|father|mother|brother|sister|son|daughter|knight|soldier|witch|wizard|grandma|grandpa|grandfather|grandmother|mom|mum|dad|daddy|mommy|baby|friend|princess|prince|dragon|dog|cat|horse|bear|lion))s (?=(?:[\w-]{2,12} )?(?:lap|hair|heads?|hands?|arms?|legs?|shoulders?|neck|face|ears?|back|nose|beard|cheeks?|nails|foot|feet|heart|bike|bicycle|car|toys?|dress|shoes|grave|wounds?|homework)\b)/gi;

/**
 * Each of these words is also a correct word, so a row acts only when its surroundings point to
 * the other meaning. A night with a sword becomes a knight with a sword, but a starry night is
 * untouched; on the beech becomes on the beach, but on a beech tree stays. In the beach row the
 * third group includes its own trailing space, so leaving it out makes no double space. The witch
 * row looks both ways: it wants an article or a word such as old before it and an action such as
 * flying after it.
 */
const CONFUSED_WORDS: [RegExp, string][] = [
  [
    /\b(on|at|along|by|to|from) (the|a|an) ((?:sunny|sandy|empty|tropical|white|windy) )?beech\b(?! (?:tree|branch|wood|forest))/gi,
    '$1 $2 $3beach',
  ],
  [
    /\bnight(s?)(?= (?:in|with|wearing) (?:an? |his |her )?(?:[\w-]{2,12} ){0,2}(?:armou?r|helmet|sword|shield|lance)\b)/gi,
    'knight$1',
  ],
  [
    /\b(an?|the|two|little|guardian|fallen) angle(s?)(?= (?:with|playing|praying|crying|flying|holding|sitting|watching|in)\b)/gi,
    '$1 angel$2',
  ],
  [/\b(an?|the|little|tiny) ferry(?= (?:with|in) (?:an? )?(?:[\w-]{2,12} )?(?:wings|wand|dress|flower))/gi, '$1 fairy'],
  [/\b(an?|the|two|some|red|wild|pink|yellow) flour(?=s?\b(?= (?:in|on|growing|behind|and) ))/gi, '$1 flower'],
  [/\bpeace(?= of (?:cake|pie|cheese|bread|pizza|chocolate|paper|cloth|wood))/gi, 'piece'],
  [/\b(brown|grizzly|polar|big|an?|the) bare(?= (?:in|eating|fishing|sleeping|cub|with)\b)/gi, '$1 bear'],
  [/\b(riding|on|feeding) (an?|the|his|her) hoarse\b/gi, '$1 $2 horse'],
  [
    /\bwhich(?= (?:flying|stirring|brewing|riding|casting|on a broom)\b)(?<=\b(?:an?|the|old|young|evil|little) which)/gi,
    'witch',
  ],
];

/**
 * Replaces a reference to someone's legs, back or skirts with the person: behind his mother's legs
 * becomes behind his mother. The apostrophe is required, in its straight or curly form, so behind
 * the table legs isn't touched.
 */
const LEGS = /\b(behind|between) (an?|the|his|her) ((?:[\w-]{2,12} )?[\w-]{2,12})['’]s (?:legs?|back|skirts?)\b/gi;

/**
 * WHOSE must run before LEGS, because LEGS recognises an owner only by the apostrophe that WHOSE
 * may have just added. For can you draw a boy hiding behind his mothers legs, the first step
 * writes mother's legs, the second leaves behind his mother, and a row of the list removes can you
 * draw. Both steps see the prompt before any spelling correction, so an owner must already be
 * spelt correctly for them to find it.
 */
export const simplifyWording = (prompt: string) =>
  applyReplacements(prompt.replace(WHOSE, "$1's ").replace(LEGS, '$1 $2 $3'), [
    ...SPELLING_CORRECTIONS,
    ...PLAINER_PHRASES,
    ...CONFUSED_WORDS,
  ]);
