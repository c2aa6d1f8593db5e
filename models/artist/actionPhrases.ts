/**
 * Rewrites descriptions of actions into simpler or fixed wordings, as pairs of a pattern and its
 * replacement. Order matters when the pairs are applied from top to bottom, because later ones
 * match earlier results: "a girl hugging her friend" becomes "a girl hugging another girl" and
 * then "a girl hugging a second girl". Lookarounds check the context without replacing it. The
 * teaching pairs are built from verb stems, so "teaching a boy to juggle" becomes "and a boy
 * juggling", and "medita" needs an extra "t". With the `g` flag, `replace` changes each match, but
 * `test` and `exec` would keep their position between calls.
 */
export const ACTION_PHRASE_REPLACEMENTS: [RegExp, string][] = [
  // In "a bear sits on the bed and waves", "waves" is a verb, unlike in "the sea and waves".
  [
    /(?<!\b(?:seas?|ocean|water|wind|storm|beach|sand|cliffs?|rocks|clouds|foam),? )\band waves(?= (?:at|to|from|back|goodbye)\b| *(?:$|[.,;!]))/gi,
    'and waving',
  ],
  [
    /\b(?:put|pull|slip|pick)(?:s|t?ing|ping) (?:on|down|up) (?=(?:an?|the|his|her|their) (?:[\w-]{2,12} )?(?:hats?|cap|crown|helmet|hood|mask|(?:sun)?glasses|spectacles|coat|jacket|gloves|boots|scarf|cloak|dress)\b)/gi,
    'wearing ',
  ],
  [
    /\blistening to ((?:an?|the|his|her) (?:[\w-]{2,12} )?[\w-]{2,14})['’]s (?:heart ?beat|heart|chest|lungs|breath\w{0,3})\b/gi,
    'examining $1',
  ],
  [
    /\b(drink|sip)(ing|ping|s) (?:some )?(?:mead|ale|beer|cider)(?: (?:from|out of) (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:horns?|mugs?|tankards?|goblets?|jugs?|barrels?|cups?))?\b/gi,
    '$1$2 beer',
  ],
  [
    /\b(soup|stew|broth|porridge|sauce) (?:from|in|out of) (?:an?|the|his|her) (?:[\w-]{2,12} ){0,2}(?:pots?|kettle)\b/gi,
    '$1 beside a cauldron',
  ],
  [
    /\bfeeding ((?:an?|the|his|her|some|two|three) (?:[\w-]{2,12} )?(?:cat|kitten|dog|puppy|horse|pony|rabbit|duck|bird|parrot|dragon|deer|squirrel|elephant|goat|sheep|lamb|pig|cow|wolf|fox|bear|monkey|unicorn|raven|swan|chicken|hamster)s?) (?:some |an? )?(milk|bread|meat|fish|carrots?|apples?|bananas?|corn|seeds|grapes|cheese|berries|nuts?|hay|sugar|cake|bones?)\b/gi,
    'feeding $2 to $1',
  ],
  [/\b(?:an? |the )?(?:dead (?:body|bodies)|corpses?)\b/gi, 'a dead man'],
  [
    /\b((?:m[ae]n|boy|boyfriend|knight|prince|king|soldier|pirate|sailor)(?: [\w-]{2,12}){0,3}) proposing(?! to\b)/gi,
    '$1 proposing to a woman',
  ],
  // In "a giant black spider", "giant" is a size and not a person.
  [
    /\bgiant (black|white|red|blue|green|golden|gold|gr[ae]y|brown|purple|pink|silver|orange|yellow|dark|friendly|fluffy|furry|angry|hungry|sleeping|sleepy|evil|magical|glowing|ancient|old|wild|tame) (?=\w)/gi,
    '$1 giant ',
  ],
  // In "a queen knights him", "knights" is a verb, not a noun.
  [/\b(who|and|then|is|gently|solemnly) knight(?:s|ing) (him|her|them|an?|the)\b/gi, '$1 dubs $2'],
  [
    /\b(?:with|holding|carrying|clutching|gripping) (an?|the) ((?:[\w-]{2,12} )?[\w-]{2,12}) in (?:its (?:jaws|mouth|teeth|paws)|(?:its|his|her|their) (?:claws|talons|beak))\b/gi,
    'carrying $1 $2 in its mouth',
  ],
  [/\btrays? (?:full )?(?:of|with) (?:[\w-]{2,12} )?(?:drinks|beers?|mugs|glasses|tankards|ale)\b/gi, 'mugtray'],
  [
    /\b(?:with |holding )?(?:an?|one) ((?:[\w-]{2,12} )?)([\w-]{2,12}) in (?:each|either|both) (?:of (?:his|her|their) )?hands?\b/gi,
    'holding two $1$2s',
  ],
  [
    /(?=\b(?:his|her))(?<=\b(girl|boy)\b[^.;]{0,60})\b(?:his|her) (?:best )?friend\b(?:['’]s (?:ear|hand|shoulder))?/gi,
    'another $1',
  ],
  // "Another man" asks for a second person in the picture.
  [
    /\banother (?=(?:[\w-]{2,12} )?(?:m[ae]n|wom[ae]n|boy|girl|person|child|knight|soldier|pirate|wizard|witch|king|queen|prince|princess|warrior|samurai|ninja|elf|dwarf|vampire|sailor|prisoner)\b)/gi,
    'a second ',
  ],
  ...['cast', 'shoot', 'fish', 'fight', 'sing', 'juggl', 'ski', 'fly', 'paint', 'play', 'medita', 'box'].map(
    (verb): [RegExp, string] => [
      new RegExp(
        `\\b(?:teach|show|train|instruct)(?:es|s|ing) ((?:an?|the|his|her) (?:[\\w-]{2,12} ){0,2}[\\w-]{2,12}) (?:how )?to ${verb}(?:e|te)?\\b`,
        'gi',
      ),
      `and $1 ${verb}${verb === 'medita' ? 't' : ''}ing`,
    ],
  ),
  [
    /(?=(?:how )?to (?:carve|whittle))(?<=\b(?:teach|show)(?:es|s|ing) [^,.;]{3,40} )(?:how )?to (?:carve|whittle)(?: (?:in )?(?:wood|things))?(?= *(?:$|[,.;]))/gi,
    'how to make firewood and a knife in a workshop',
  ],
  [
    /\b(?:(?:jazz|pop|rock|soul|blues|lounge|cabaret|country|folk) )?(singer)(?= *(?:$|[,.;]| (?:in|on|at|with|wearing)\b))(?![^.;]{0,160}\b(?!(?:wear|even|morn|ceil|dur|spr|light)ing\b)[a-z]{2,12}ing\b)/gi,
    '$1 singing into a microphone',
  ],
  [
    /\bread(ing|s) ((?:an?|the|his|her|their) (?:[\w-]{2,12} )?(?:son|daughter|child|children|kids?|boy|girl|baby|brother|sister|grand\w{3,8}|friend|mother|father|wife|husband|class)) (?:an?|the|some) ((?:[\w-]{2,12} )?(?:story|book|tale|fairytale|letter|poem))(?: before(?= *$))?/gi,
    'read$1 a book to $2',
  ],
  [
    /\b(?:sneaking|snatching|swiping|nicking|nabbing|pinching) (?!(?:up|into|out|in|around|past|through|away|behind|by|along|across|over|on|towards?|from|to)\b)(?=\w)/gi,
    'holding ',
  ],
  [/\bkiss(?:ing|es) ((?:an?|the|his|her) (?:[\w-]{2,12} )?[\w-]{2,14})['’]s hands?\b/gi, 'handkissing $1'],
  [
    /\b(?:sliding|shoving|throwing|bringing) (an? (?:[\w-]{2,12} )?(?:beer|drink|glass|mug|whisky|whiskey)) to (?=(?:an?|the|his|her) )/gi,
    'giving $1 to ',
  ],
  [
    /\b(spiders?) (?:wrapping|catching|trapping|binding) ((?:an?|the|his|her) (?:[\w-]{2,12} )?[\w-]{2,12}) in (?:its|his|her|an?|the) (?:[\w-]{2,12} )?webs?\b/gi,
    '$1 attacking $2 in a cave',
  ],
  [
    /\b(?:an? |the )?(?:(?:angry|furious|wild|large|huge) )?(?:crowd|mob|villagers|townspeople|peasants) (?:is |are )?(?:chasing|hunting|following|pursuing) ((?:an?|the|his|her) (?:[\w-]{2,12} (?!with\b))?[\w-]{2,12})(?: with (?:torches|pitchforks|torches and pitchforks|pitchforks and torches))?/gi,
    '$1 running, an angry mob crowded',
  ],
  [
    /\b(cyberpunk|steampunk|goth|gothic|emo|punk|hacker|elf|elven|vampire|ninja|assassin|warrior|biker|demon|samurai|pin-?up|tattooed|pirate|viking|mercenary|mechanic|archer|knight|soldier|gamer|idol|cowboy|hunter|thief|rock ?star|catgirl) (girl|boy)\b/gi,
    'young $1 $2friend',
  ],
  [
    /\b(?:walking|standing|marching|waddling|sitting|lined up) in (?:an?|one|single)? ?(?:line|row|file)\b/gi,
    'walking',
  ],
  [
    /\b(?:curled|coiled|wrapped) (?:up )?(?:on|over) (?:an?|the|his|her|its) (?=(?:[\w-]{2,12} )?(?:pile|hoard|heap|mountain|treasure|gold|eggs?|nest)\b)/gi,
    'sleeping on a ',
  ],
  [
    /\b(?:with |putting |placing |setting )?(?:an?|the|his|her) ((?:[\w-]{2,12} )?(?:crown|hat|helmet|cap|hood|tiara|halo|wreath)) on (?:his|her|its) head\b/gi,
    'wearing a $1',
  ],
  [
    /\b(?:looking|gazing|staring|smiling|admiring) (?:at )?(?:himself|herself|her reflection|his reflection)? ?(?:in|into) (?:an?|the|his|her) ((?:[\w-]{2,12} )?)mirror\b/gi,
    'mirrorgazing',
  ],
  [
    /\b(rings?|necklaces?|amulets?|pendants?|crowns?|tiaras?|brooch(?:es)?|earrings?|medallions?) with (?:an?|the|two|three|many|some)? ?(?:[\w-]{2,12} ){0,2}(?:stones?|gems?|jewels?|diamonds?|rub(?:y|ies)|sapphires?|emeralds?|pearls?|crystals?)\b/gi,
    '$1',
  ],
  [/\bunder (?:an?|the) (?:[\w-]{2,12} )?(?:starry|night|moonlit|starlit|dark|star-filled) sky\b/gi, 'at night'],
  [/\bunder (?:an?|the) (?:(?:open|wide|big|grey|blue|cloudy|summer) ){1,2}sky\b/gi, 'in a meadow'],
  [/\braven(?=(?:-| )hair)/gi, 'black'],
  [/\b(?:spinning|twirling|pirouetting)(?= *(?:$|[,.]| (?:in|on|across|around)\b))/gi, 'dancing'],
  [
    /\baiming (?=(?:an?|the|his|her) (?:[\w-]{2,12} )?(?:rifle|gun|pistol|revolver|musket|shotgun|blaster|crossbow)\b)/gi,
    'pointing ',
  ],
  [
    /\b(?:braiding|brushing|combing|cutting|trimming|washing|drying|styling|plaiting) ((?:an?|the|his|her) (?:[\w-]{2,12} )?[\w-]{2,14})['’]s (?:[\w-]{2,12} )?hair\b/gi,
    'hairdressing $1',
  ],
  [/\b(?:bounty|wanted) posters?(?: of (?:an?|the|his|her) (?:[\w-]{2,12} )?[\w-]{2,12})?\b/gi, 'wantedposter'],
  [
    /\b(?:pull|draw|tak|tear|heav)(?:ing|s|es) (?:out )?(?:an?|the|his|her|excalibur) ?(?:[\w-]{2,12} )?(?:sword )?(?:excalibur )?(?:out of|from) (?:an?|the) (?:[\w-]{2,12} )?(?:stone|rock)\b/gi,
    'swordpulling',
  ],
  [
    /\bat (?:an?|the) (?:(?:royal|masked|masquerade|winter|summer|grand|costume|great|king['’]s|queen['’]s) )?ball(?= *(?:$|[,.;]| (?:in|with|while|at|where|by)\b))/gi,
    'in a ballroom',
  ],
  [/\b(?:becoming|being|who are) (?:best )?friends\b|\bbest friends(?= *$)/gi, ''],
  [/\b(hospital|hotel|prison|laboratory|library|kitchen|office|classroom) room\b/gi, '$1'],
  [
    /\b(?:looking at|staring at|holding|finding|kissing|with|showing|burning) (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:photo|photograph|picture|portrait|polaroid) of [^,.;]{2,40}?(?=$|[,.;]| (?:in|on|at|by|under|while) )/gi,
    'holding a photoprint',
  ],
  [
    /\b(vampire|elf|elven|zombie|skeleton|pirate|viking|robot|alien|demon|angel|goblin|orc|dwarf|royal) couple\b/gi,
    '$1 man and a $1 woman',
  ],
  [/\blighting (?=(?:an?|his|her) (?:[\w-]{2,12} )?cigar(?:ette)?\b)/gi, 'smoking '],
  [/\bsun-?bathing\b/gi, 'lying'],
  [
    /\b((?:an?|the|his|her) (?:[\w-]{2,12} )?[\w-]{2,12}) (?:is )?(?:dying|dead|unconscious|sleeping|asleep) in ((?:an?|the|his|her) (?:[\w-]{2,12} )?[\w-]{2,12})['’]s arms\b/gi,
    '$2 mourning beside the dying $1',
  ],
  [
    /\bcarrying (an?|the|his|her) (?:heavy |big |huge |large |full ){0,2}(sack|bag)s?(?: of [\w-]{2,12})?(?= *(?:$|[,.;]| (?:in|on|through|up|down|home|to|across|and)\b))/gi,
    'slung $2',
  ],
  [/\bwith (an?|her|his) (?:[\w-]{2,12} )?fan(?= *(?:$|[,.;]| and\b))/gi, 'holding $1 handfan'],
  [
    /\b(?:an? )?(?:magic(?:al)?|potion|alchemist(?:['’]s)?|witch(?:['’]s)?|wand) shop(?: interior\b| (?:full of|filled with|selling) [^,.;]{2,40})/gi,
    'three potions and two gems in a shop',
  ],
  [
    /\b(?:(?:small|old|little|japanese|garden|arched|curved|narrow) ){0,3}(red |wooden |brown |white )?bridge(?= (?:over|across|above) (?:an?|the) (?:[\w-]{2,12} )?(?:river|stream|brook|creek|pond|water)\b)/gi,
    '$1archbridge',
  ],
  [/\b(?:small|little|japanese|garden|arched|curved) (red |wooden |white )?bridge\b/gi, '$1archbridge'],
  [/(?=\b(?:red |wooden |white )?bridge)(?<=\bgarden\b[^.;]{0,40})\b(red |wooden |white )?bridge\b/gi, '$1archbridge'],
  [/\b(?:under|beside|near|in front of|by|below) (?:an?|the) (?:[\w-]{2,12} )?neon sign\b/gi, 'in a neon street'],
  [/\bmusic box(es)?\b/gi, 'musicbox$1'],
  [
    /\b(?:ghost(?:ly)?|phantom|spectral) (?=(?:ship|train|horse|wolf|car|carriage|stag|deer|cat|dog|bear|owl|raven|dragon)s?\b)/gi,
    'smoky ',
  ],
  [
    /\b(?:bags?|sacks?) of (?:stolen |gold(?:en)? )?(?:gold|coins|money|cash|loot|jewel(?:s|(?:le)?ry)|diamonds|gems|treasures?)\b/gi,
    'sack',
  ],
  [/(?<=\b(?:robber|thief|thieves|burglar|bandit)s?\b[^.;]{0,60} )bag(?=s?\b)/gi, 'sack'],
  [/(?<=\bmap )(?:with|showing) (?:an?|the) (?:red |big )?(?:cross|x)(?: on it)?\b/gi, ''],
  [
    /\b(unicorn|zebra|dragon|lion|tiger|bear|elephant|giraffe|griffin|pegasus|wolf|fox) (?:foal|cub|calf|kid|pup|hatchling|baby|kit)\b/gi,
    'baby $1',
  ],
  [/\bdesert temple\b/gi, 'parthenon in the desert'],
  // A thing that is larger than a person can't be held.
  [/\b(?:holding|lifting) up (an?|the|his|her) (?:huge|giant|gigantic|enormous|massive) (?=\w)/gi, 'holding $1 big '],
  [
    /\b(?:showing off|presenting|displaying|proudly holding|picking up|holding up(?! [^,.;]{0,20}\b(?:bank|store|shop|train)\b)) (?=(?:an?|the|his|her) )/gi,
    'holding ',
  ],
  [
    /\b(?:looking|peeking|peering|coming|leaning) out of (an?|the|his|her|its) (?=(?:[\w-]{2,12} )?(?:stable|barn|house|castle|cave|church|hut|cabin|tent|igloo|burrow)\b)/gi,
    'in front of $1 ',
  ],
  [
    /\b(an?|the) ((?:[\w-]{2,12} )?(?:violin|guitar|piano|book|letter|tree|car|ship|house|castle|tower|barn|bridge|rose|heart|skull|sword|chair|throne|train|umbrella|windmill|church)) (?:on fire|in flames|ablaze)\b/gi,
    '$1 burning $2',
  ],
  [/\b(?:bottles?|vials?|flasks?) of (?=poison|potion|elixir)/gi, ''],
  [/\b(?:poisons?|elixirs?|antidotes?)\b(?! (?:ivy|apple|dart|the))/gi, 'potion'],
  [/\b(?:with )?(?:his |her |their )?hands on (?:his |her |their )?hips\b/gi, 'handsonhips'],
  [/\browing (?:an?|the|his|her|their) (?:[\w-]{2,12} )?(?:boat|rowboat|canoe)\b/gi, 'sitting in a rowboat'],
  [/\b(?:brushing|braiding|combing|doing) each other['’]?s hair\b/gi, 'hairdressing'],
  [/\bwitch(es)?((?: with [\w-]{2,12} [\w-]{2,12})?) (?:flying|flies|fly)\b(?! on\b)/gi, 'witch$1$2 flying on a broom'],
  [/\brings? of fire\b/gi, 'firehoop'],
  [
    /\b(an? (?:[\w-]{2,12} )?[\w-]{2,12}) with (an? (?:[\w-]{2,12} )?[\w-]{2,12}) (?:sitting |sleeping |standing )?on its (?:nose|head|back|tail|horns?|antlers)\b/gi,
    '$2 on $1',
  ],
  [/\b(?:hitting|punching|kicking|training with) (?:an?|the|his|her) punching bag\b/gi, 'boxing in a gym'],
  [/\b(?:dreads|locs)\b/gi, 'dreadlocks'],
  [/\bdancing (?:a?round) (?=(?:an?|the) (?:[\w-]{2,12} )?(?:fire|campfire|bonfire|flames)\b)/gi, 'dancing next to '],
  [/\bflying machines?\b/gi, 'biplane'],
  [/\bflying (an?|the|his|her|their) ((?!paper|toy|model)[\w-]{2,12} )?(?:air|aero)?plane\b/gi, 'riding $1 $2biplane'],
  [
    /\bflying (?=(?:on )?(?:an?|the|his|her|their) (?:[\w-]{2,12} )?(?:sleigh|sled|sledge|dragon|pegasus|broom|flyingcarpet)\b)/gi,
    'riding ',
  ],
  // The pilot can't be seen in these.
  [
    /\b(?:an?|the|my) (?:[\w-]{2,12} )?[\w-]{2,12} (?:flying|piloting) (?=(?:an?|the|his|her) (?:[\w-]{2,12} )?(?:helicopter|spaceship|rocket|ufo)\b)/gi,
    '',
  ],
  // In "a zombie hand comes out of the grave", the whole zombie is drawn, not a hand without a body.
  [
    /\b(zombie|skeleton|mummy|vampire|werewolf|monster|ghost|demon|witch|goblin|alien|robot)(?:['’]?s)? (?:hand|arm)s? (?=(?:com|ris|reach|burst|emerg|stick|grab|punch|break|crawl|wav|knock)\w+ )/gi,
    '$1 ',
  ],
  [/\breading (?:his |her |their |an? |the )?palms?\b/gi, 'reading cards'],
  [
    /\bfeeding ((?:his|her|an?|the) (?:[\w-]{2,12} )?(?:sister|brother|mother|father|grand\w{3,8}|son|daughter|wife|husband|child|girl|boy|friend|m[ae]n|wom[ae]n)) (soup|bread|cake|porridge|stew|rice|fruit|noodles|ice cream|pudding|grapes|chocolate|pancakes|pasta)\b/gi,
    'feeding $2 to $1',
  ],
  [
    /\b(?:ringing|shaking|winding(?: up)?|tuning|loading|reloading|examining|inspecting|admiring|studying|guarding|clutching|catching|finding|collecting|unlocking) (?=(?:an?|his|her|the) (?:[\w-]{2,12} )?(?:bell|clock|watch|pocket ?watch|lute|guitar|violin|rifle|gun|pistol|crossbow|bow|gem|diamond|ring|crystal|coin|map|flower|feather|necklace|skull|egg|bottle|potion|box|lantern|mask|crown|shell|butterfly|ball)\b)/gi,
    'holding ',
  ],
  [
    /\b(?:searching|looking|calling) for (?:someone|somebody|her|him|(?:his|her|the|a) (?:lost |missing )?(?:child|son|daughter|brother|sister|friend|dog|cat|wife|husband|way))\b/gi,
    'walking',
  ],
  [
    /(?<=\b(?:captain|sailor|pirate|helmsman)\b[^.;]{0,30})\b(?:grabbing|gripping|turning|taking|holding|spinning) (?:the|his|her) (?:[\w-]{2,12} )?wheel\b/gi,
    'helming a ship',
  ],
  [/\bshaking (?:his|her|their|an?) (?:[\w-]{2,12} )?fists?\b/gi, 'fistshaking'],
  [/\bchess (?:sets?|pieces)\b/gi, 'chessboard'],
  [
    /(?<=\b(?:knight|princess|prince|queen|king|girl|boy|wom[ae]n|m[ae]n|warrior|witch|wizard|elf|rider|goblin|orc|samurai|viking|hunter|huntress) )on (?=(?:an?|his|her) (?:[\w-]{2,12} )?(?:panther|wolf|tiger|lion|bear|dragon|griffin|deer|stag|elephant|horse|unicorn|boar|camel)\b)/gi,
    'riding ',
  ],
  [
    /\bdrummer (?:is )?playing(?! (?:on )?(?:the |his |her )?(?:drum|bongo))(?: an? (?:[\w-]{2,12} )?(?:solo|song|beat|gig|concert))?(?: like crazy)?\b/gi,
    'drummer playing the drums',
  ],
  [
    /\b(violinist|fiddler)( [^,.;]{1,40}?) playing(?! (?:an?|the|his|her|on|with|for) )(?= *(?:$|[,.;]| (?:in|while|as|and)\b))/gi,
    '$1$2 playing the violin',
  ],
  [/\b(?:swing|hold|rais)ing (?:an?|the|his|her) bat\b/gi, 'holding a baseballbat'],
  [/\bfall(?:s|ing) asleep\b/gi, 'sleeping'],
  [/\bdigging with (?=an? (?:[\w-]{2,12} )?pickaxe\b)/gi, 'holding '],
  // In "loads his cannon and fires", nothing burns.
  [/(?<=\b(?:cannon|gun|rifle|pistol|bow)\b[^.;]{0,40}),? (?:and |then )+fires\b(?= *(?:$|[,.;]))/gi, ''],
  [/(?<=\bkneel\w{0,3}\b[^.;]{0,60}),? (?:and )?bow(?:s|ing)(?: (?:his|her|their) head)?\b/gi, ''],
  // In "shoots but misses", no young ladies are meant.
  [/,? (?:and|but) (?:just |barely |narrowly )?miss(?:es|ing)\b(?: (?:it|him|her)\b)?/gi, ''],
  // The racket is drawn with its ball.
  [/(?<=\b(?:tennis|racket)\b[^.;]{0,40}) (?:hitting|serving|smashing|returning) (?:an?|the) (?:tennis )?ball\b/gi, ''],
  [
    /\b(?:busy|packed|filled|crowded|bustling) with (?:many )?(?:people|shoppers|visitors|customers|guests)\b/gi,
    'crowded',
  ],
  [/\bskier (?:is )?(?:jumping|going|racing|speeding|flying|sliding|coming|riding)\b/gi, 'skier skiing'],
  [/\bjousting(?: on (?:their )?horses| on horseback)?\b/gi, 'riding horses with lances against each other'],
  [
    /\b(?:lying |resting )?in (an?|his|her) (?:[\w-]{2,12} )?coffin\b(?<!(?:sleeping|asleep) in \w+ (?:[\w-]+ )?coffin)/gi,
    'sleeping in $1 coffin',
  ],
  [
    /(?<=\bship in an? (?:[\w-]{2,12} )?bottle) on (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:desk|table|shelf|mantelpiece)\b/gi,
    '',
  ],
  [/\bblocking (?:the|his|her|their) (?:way|path|road)\b/gi, 'standing'],
  [
    /\bpulling (an? (?:[\w-]{2,12} )?[\w-]{2,12}) out of (?:his|her) (?:shoulder|leg|arm|chest|back|side|boot|sleeve|pocket|belt)\b/gi,
    'holding $1',
  ],
  [/\bto (?:use|wield|handle|swing) (?=an? (?:[\w-]{2,12} )?(?:sword|katana|staff|axe|spear)\b)/gi, 'to fight with '],
  [/\bsinging(?: a \w+| songs)? and (?=play(?:ing|s) (?:on )?(?:the|an?|his|her) )/gi, ''],
  [/(?<=\bplay(?:ing|s) (?:on )?(?:the|an?|his|her) (?:[\w-]{2,12} )?[\w-]{3,12}) and singing\b/gi, ''],
  [/\bwooden (?=(?:train|car|truck|plane|airplane)s?\b)/gi, 'toy '],
  [/\bwooden (?=(?:bridge|fence|door|box|boat|gate)s?\b)/gi, 'brown '],
];
