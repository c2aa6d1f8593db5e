/*
 * Rewrites a prompt into simpler wording before its words are interpreted. One long ordered table
 * pairs patterns with replacements, and the groups imported from neighbouring modules are spread
 * into it at chosen positions. Scenes described by relations, such as someone sitting on a lap or
 * holding something over another person, become plain phrases with "holding", "under", "beside" or
 * "riding". Other phrases shrink to a single joined word such as "shipdeck" or "castlechamber".
 * Some entries build on the wording left by earlier ones, so a position in the table is part of an
 * entry's meaning.
 */
import { applyReplacements } from '../language/fillReplacements';
import { ACTION_PHRASE_REPLACEMENTS } from './actionPhrases';
import { INTERACTION_PHRASE_REPLACEMENTS } from './interactionPhrases';
import { OCCASION_PHRASE_REPLACEMENTS } from './occasions';
import { PLACE_NAME_REPLACEMENTS } from './placeNamePhrases';
import { PLACE_PHRASE_REPLACEMENTS } from './placePhrases';
import { WRAPPED_CLOTH_PHRASE_REPLACEMENTS } from './wrappedClothPhrases';

/**
 * Source text for what may lie on a lap, with room for one word of 2 to 12 characters before the
 * noun. It is inserted into patterns built with new RegExp, so backslashes are doubled. All its
 * groups are non-capturing, and this must stay so: each pattern wraps it in a group of its own,
 * and another capturing group would shift the numbers $2 to $4 used in the replacements.
 */
const LAPPED =
  '(?:[\\w-]{2,12} )?(?:cats?|kittens?|dogs?|pupp(?:y|ies)|poodle|corgi|rabbits?|bunny|fox|hen|chicken|raven|owl|parrot|snake|monkey|hedgehog|hamster|mouse|rat|frog|dragon|teddy ?bear|doll|basket|book|laptop|guitar|skull|ball)';

/**
 * Specific entries must precede general ones. "a man in a chair with a cat on his lap" becomes "a
 * man in a chair with a lapped cat"; the later lap entry without a seat would add an armchair.
 * Likewise "stone bridge" must become "viaduct" before another entry drops "stone". Entries also
 * chain: "floating island with a waterfall and a castle" turns into "skyisland with a waterfall
 * and a castle", then "skyisland with a castle". Lookarounds such as [^.;]{0,60} demand a context
 * word in the same sentence without consuming it. Check the neighbours when inserting or moving an
 * entry.
 */
const SIMPLER_PHRASES: [RegExp, string][] = [
  ...OCCASION_PHRASE_REPLACEMENTS,
  [/\b(rose|tulip|sunflower)s? in (?:an?|the|his|her|my) (?:[\w-]{2,12} ){0,2}(?:vase|jar|jug)\b/gi, '$1vase'],
  [/\b(?:[\w-]{2,12} )?vase (?:of|with|full of) ((?:[\w-]{2,12} )?)(rose|tulip|sunflower)s?\b/gi, '$1$2vase'],
  ...PLACE_NAME_REPLACEMENTS,
  ...WRAPPED_CLOTH_PHRASE_REPLACEMENTS,
  [
    /\b(castle|palace|fortress)(?=,? (?:that is )?(?:covered (?:in|with|by)|overgrown (?:with|by)) (?:[\w-]{2,12} )?(?:ivy|vines|moss|plants|roses)\b)/gi,
    'castlebuilding',
  ],
  [/\bcovered (?:in|with|by) (?=(?:[\w-]{2,12} )?(?:ivy|vines|plants)\b)/gi, 'overgrown with '],
  [/\b(read(?:s|ing)? (?:an?|the|his|her)) comics?(?: books?)?\b/gi, '$1 book'],
  [/\b(?:submarine|u-boat) (?:captain|commander|officer)\b/gi, 'pilot in the controlroom'],
  [/\b(?:space|star) ?ship (?:captain|commander|pilot)\b/gi, 'pilot in the shipinside'],
  [/\breading to (?=(?:an?|the|his|her|their) )/gi, 'reading a story to '],
  [
    /\b(?:giving|throwing) (?:some )?(?:bread|food|crumbs|seeds|corn|grain) to (?=(?:the |some |his |her |two |three )?(?:[\w-]{2,12} )?(?:pigeons?|ducks?|birds?|chickens?|swans?|geese|doves?|sparrows?|hens?)\b)/gi,
    'feeding ',
  ],
  [
    new RegExp(
      `(?<=\\b(?:throne|chair|armchair|wheelchair|rockingchair|sofa|couch|bench|bed|rock|stump|swing|steps)\\b[^.;]{0,90})(?:,? (?:and|with))? (?:an?|the|his|her) (${LAPPED}) (?:is )?(?:fast |soundly )?((?:asleep|sleeping) )?(?:sitting |lying |resting |purring |curled up )?(?:on|in) (?:his|her) (?:lap|knees?)\\b`,
      'gi',
    ),
    ' with a lapped $2$1',
  ],
  [
    new RegExp(
      `\\bwith (?:an?|the|his|her) (${LAPPED}) (?:asleep |sleeping |sitting |lying |resting |purring |curled up )?(?:on|in) (?:his|her) (?:lap|knees?) (?:while )?(?:sitting )?(in|on) (an?|the|his|her) ((?:[\\w-]{2,12} )?(?:rocking ?chair|chair|armchair|sofa|couch|bench|throne))\\b`,
      'gi',
    ),
    'sitting $2 $3 $4 with a lapped $1',
  ],
  [
    new RegExp(
      `(?:,? (?:and|with|while))? (?:an?|the|his|her) (${LAPPED}) (?:is )?(?:fast |soundly )?((?:asleep|sleeping) )?(?:sitting |lying |resting |purring |curled up )?(?:on|in) (?:his|her) (?:lap|knees?)\\b`,
      'gi',
    ),
    ' sitting in an armchair with a lapped $2$1',
  ],
  [
    /\b((?:an?|the|his|her) (?:[\w-]{2,12} )?(?:cat|kitten|dog|puppy|rabbit|bunny)) (?:is )?(?:sleeping|sitting|lying|resting|purring|curled up) (?:on|in) (?:((?:an?|the|his|her) (?:[\w-]{2,12} )?[\w-]{2,14})['’]s lap|the (?:lap|knees?) of ((?:an?|the|his|her) (?:[\w-]{2,12} )?[\w-]{2,12}))\b/gi,
    '$2$3 sitting in an armchair holding $1',
  ],
  [
    /\b(?:is )?hold(?:s|ing) (an?|the|his|her) ((?:[\w-]{2,12} ){0,3}(?:umbrella|parasol|leaf)) over (?=(?:him|her|them|the other)\b)/gi,
    'under $1 $2 with ',
  ],
  [
    /\b(?:is )?hold(?:s|ing) (an?|the|his|her) ((?:[\w-]{2,12} ){0,3}(?:umbrella|parasol|leaf)) over ((?:an?|the|his|her) (?!(?:own )?(?:heads?|shoulders?|face|hair|arm)\b)(?:[\w-]{2,12} )?[\w-]{2,14})(?= *(?:$|[,.;]| (?:in|on|at|by|who|while|and|with|near|under)\b))/gi,
    'and $3 under $1 $2',
  ],
  [
    /\bon (?:the )?(?:roof|top) of (?=(?:an?|the|his|her|my) (?:[\w-]{2,12} )?(?:car|taxi|bus|van|truck|tractor|train|tram)\b)/gi,
    'on ',
  ],
  [
    /\balong the (?:edge|top|rim) of (?=(?:an?|the|his|her|my) (?:[\w-]{2,12} )?(?:bathtub|table|desk|shelf|counter|sofa|wall)\b)/gi,
    'on ',
  ],
  // Changes the order of words in phrases such as "next to her sleeps a dog".
  [
    /\b(beside|next to|near|behind|in front of) (him|her|them|it) (?:sleeps|sleeping|is sleeping|lies|is lying) (an?|the|his|her|two|three) (?=\w)/gi,
    '$1 $2 $3 sleeping ',
  ],
  ...INTERACTION_PHRASE_REPLACEMENTS,
  ...PLACE_PHRASE_REPLACEMENTS,
  [
    /\b((?:an?|the|his|her) (?:[\w-]{2,12} )?\w{2,14}) reading (?:an? |the |some )?(?:[\w-]{2,12} ){0,2}(?:story|stories|book|tale|fairytale) to ((?:an?|the|his|her|their|some|two|three) (?:[\w-]{2,12} )?\w{2,14})\b/gi,
    '$2 and $1 reading a book',
  ],
  [
    /\bladder (?:to pick|picking|to harvest|harvesting|to gather) (?:some |the |an? )?(?:[\w-]{2,12} )?(?:apples?|cherries|pears?|fruits?|plums?|peach(?:es)?)\b/gi,
    'ladder beside an apple tree',
  ],
  [
    /\b(?:picking|harvesting|gathering) (?:some |the |an? )?(?:[\w-]{2,12} )?(?:apples?|cherries|pears?|fruits?|plums?|peach(?:es)?) (?:on|from) (?:an?|the|his|her) ladder\b/gi,
    'climbing a ladder beside an apple tree',
  ],
  ...ACTION_PHRASE_REPLACEMENTS,
  [/\bkneading (?:the |some |his |her )?(?:bread )?dough\b/gi, 'baking bread'],
  [
    /\b(?:an? )?(?:elegant |young |old )?(?:couple|two (?:people|lovers)) (?=(?:danc|waltz)ing (?:[\w-]{2,12} )?(?:in|at|across) (?:an?|the) (?:[\w-]{2,12} )?(?:ballroom|ball|palace)\b)/gi,
    'a man in a black suit and a woman in a red gown ',
  ],
  [
    /\b(bandaging|treating|healing|stitching) (an?|the|his|her) ((?:[\w-]{2,12} )?[\w-]{2,14})['’]s (?:[\w-]{2,12} )?(?:arm|leg|head|wound|knee|hand|foot|shoulder)s?\b/gi,
    'bandaging $2 $3',
  ],
  [
    /\b(?:with )?(?:his |her |their )?arms (?:crossed|folded)(?: (?:over|across|in front of) (?:his|her|their) chest)?\b/gi,
    'armscrossed',
  ],
  [
    /\b(an? (?:[\w-]{2,12} )?\w{2,12}) and ((?:his|her|an?) (?:[\w-]{2,12} )?(?:dog|cat|puppy|kitten|fox|wolf)) (?:(?:are |is )?sitting )?((?:on|at|by|in) (?:an?|the) \w{2,12} )?(fishing|painting|reading|cooking)\b/gi,
    '$1 $4 $3with $2 sitting',
  ],
  [
    /\b(?:lone|solitary|lonely) (?:horse)?(?:rider|man on horseback)s?\b|\bhorse(?:man|woman)\b/gi,
    'man riding a horse',
  ],
  [
    /(?<=\b(?:drink|sipp)(?:ing|s) (?:[\w-]{2,12} )?(?:coffee|tea|cocoa|chocolate|milk|juice|water|whisk(?:e)?y)) (?:from|out of) (?:an?|the|his|her) (?:[\w-]{2,12} ){0,2}(?:cup|mug|glass|bottle|flask)\b/gi,
    '',
  ],
  [
    /\bdrink(?:ing|s) (?:[\w-]{2,12} )?(?:from|out of) (?:an?|the|his|her) (?:[\w-]{2,12} ){0,2}(?:goblet|chalice|cup|glass|bottle|flask|skull)\b/gi,
    'drinking wine',
  ],
  [
    /(?<=\b(?:unicorn|deer|stag|horse|pony|zebra|cow|giraffe|elephant|sheep|goat|doe|fawn|moose|camel|tiger|lion|lioness|leopard|panther|cheetah|wolf|fox|bear|cat|dog|puppy|kitten|dragon|griffin|pegasus|raccoon|rabbit|bird|duck|swan|bull|pig|donkey|rhino|hippo|dinosaur)s? )(?:is |are )?drinking (?:water )?(?:from|at|out of) (an?|the)\b/gi,
    'grazing at $1',
  ],
  [
    /\b(?:drifting|floating|hovering|flying) (?:near|past|by|towards?|close to|beside) (?=an? (?:[\w-]{2,12} ){0,2}planet\b)/gi,
    'in front of ',
  ],
  [
    /(?<=\b(?:octopus|kraken|squid|sea monster|sea serpent|sea dragon|leviathan|tentacles) )(?:(?:is |are )?(?:(?:pulling|dragging|pulls|drags)(?: down)?|gripping|holding|wrapped around|wrapping around|attacking|attacks|sinking|destroying|grabbing|crushing|(?:rising|emerging|surfacing|looming|towering) (?:up )?(?:behind|beside|over|next to|near))) (an?|the) ((?:[\w-]{2,12} ){0,2}(?:ship|boat|galleon|submarine))\b(?:,? (?:down )?(?:under|into|below|beneath|to) (?:the )?(?:waves?|water|sea|depths|deep|ocean)| down)?/gi,
    'coiling $1 $2',
  ],
  [/\b(?:through|in|along|into) the (?:surf|waves|shallows|foam)\b/gi, 'in the surfline'],
  [
    /(?=\ban? (?:[\w-]{2,12} )?school)(?<=\bgirls? [^.;]{0,60})\b(an? )(?:[\w-]{2,12} )?school uniform\b/gi,
    '$1navy dress with a sailorcollar',
  ],
  [
    /\b(?:with|and|has) (?:an? |some |many )?(?:[\w-]{2,12} )?tattoos? (?:all over|on|across) (?:his|her|their) (?:[\w-]{2,12} )?\w{2,12}\b/gi,
    'with a tattoo',
  ],
  [
    /\b(?:drinking|drinks) (?:water )?(?:from|out of) (?:an?|the) (?:[\w-]{2,12} )?(?:stream|river|lake|pond|spring|brook)\b/gi,
    'kneeling at a lake',
  ],
  [/\b(drinking|sipping|drinks|sips) (?:from|out of) (?=(?:an?|the|his|her) )/gi, '$1 '],
  [/\b(?:tankard|stein|mug|pint|jug|flagon)s? of (?:\w{2,8} )?(?:ale|mead|beer|cider)\b|\btankards?\b/gi, 'beer'],
  [/\b(?:glass(?:es)? of )?(?:whisk(?:e)?y|brandy|bourbon|scotch|rum|gin)(?: (?:glass(?:es)?))?\b/gi, 'whisky'],
  [/\bpaper (?=(?:umbrella|parasol|fan)s?\b)/gi, ''],
  [/\b(typewriters?|printers?) with (?:an? |some )?(?:sheets? of |blank |white )?(?:paper|page)\b/gi, '$1'],
  [
    /\b(watch(?:es)?|keys?|pendants?|lockets?|amulets?|medallions?) on (?:an? |its )(?:\w{3,9} )?(?:chain|string|ribbon)\b/gi,
    '$1',
  ],
  [
    /\b(?:copying|transcribing|illuminating|illustrating) (?=(?:an?|the|some|old|ancient) (?:[\w-]{2,12} )?(?:books?|manuscripts?|scrolls?|texts?|bible)\b)/gi,
    'writing in ',
  ],
  [/(?=\bpyramid)(?<=\b(?:aztecs?|maya|mayan|inca)\b[^.;]{0,80})\bpyramid\b/gi, 'ziggurat'],
  [
    /\btrain (?:crossing|on|over|going over|passing over|driving over) (an?|the) (?:[\w-]{2,12} )?bridge\b/gi,
    'train on $1 viaduct',
  ],
  [/\bstraw hats?\b/gi, 'golden hat'],
  [/\bbandann?as?\b/gi, 'scarf'],
  [
    /\b(?:showing|shows|presenting|displaying)(?: off)? (?=(?:an?|his|her|the) (?:[\w-]{2,12} ){0,2}(?:fish|trophy|medal|ring|sword|map|letter|photo|picture|book|egg|crown|key|badge|necklace|potion|mushroom|pumpkin)\b)/gi,
    'holding ',
  ],
  [
    /\b(shield|banner|flag)s? (?:with|showing|bearing) (?:an?|the) (?:(?:golden|black|red|white|silver|painted|emblem of an?|crest of an?|picture of an?) ){0,2}(lion|dragon|eagle|wolf|bear|raven|rose|skull|sun|moon|star|tree|horse|unicorn|griffin|snake|fox|deer|stag|crown|tower|castle|sword|cross|phoenix|owl|lily|boar|bull|ship|flame|heart)(?: (?:painted )?on (?:it|them)| emblem| crest)?\b/gi,
    '$1 $2crested',
  ],
  [
    /\b(?:with )?(?:an?|the) (?:(?:golden|black|red|white|silver) )?(lion|dragon|eagle|wolf|bear|raven|rose|skull|sun|moon|star|tree|horse|unicorn|griffin|snake|fox|deer|stag|crown|tower|castle|sword|cross|phoenix|owl|lily|boar|bull) (?:painted |emblazoned )?on (an?|the|his|her|their) ((?:[\w-]{2,12} )?)(shield|banner|flag)s?\b/gi,
    'with $2 $3$4 $1crested',
  ],
  [
    /\bdead (king|queen|pirate|knight|captain|soldier|wizard|emperor|pharaoh|prince|princess)(?= (?:still )?(?:sitting |seated |slumped )?(?:on|in|at) (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:throne|chair|desk|table|armchair|ship))/gi,
    'skeleton $1',
  ],
  [
    /\b(?:asleep |sleeping |lying |resting )?(?:in|inside) (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:coffin|casket)\b(?<=\b(?:vampires?|count\w*|dracula|m[ae]n|wom[ae]n|girl|lady|queen|king|bride|princess)\b[^.;]{0,60})/gi,
    'armscrossed in front of an opencoffin, eyesshut',
  ],
  [
    /\b((?:an?|the) (?:[\w-]{2,12} ){0,2}(?:ship|boat|galleon|submarine)) (?:is |being |is being )?(?:attacked|grabbed|pulled down|dragged down|crushed|sunk|destroyed) by (?=(?:an?|the) (?:[\w-]{2,12} ){0,2}(?:octopus|kraken|squid|sea monster|sea serpent|leviathan)\b)((?:an?|the) (?:[\w-]{2,12} ){0,2}(?:octopus|kraken|squid|sea monster|sea serpent|leviathan))\b/gi,
    '$2 coiling $1',
  ],
  [
    /\b(shield|flag|banner|shirt|jacket|hoodie|jumper|sweater|cape|mug|helmet|hat|apron|dress) with (?:an?|the) (?:[\w-]{2,12} ){1,3}?on (?:it|the (?:front|back|chest))\b/gi,
    '$1',
  ],
  [
    /\b(an? (?:[\w-]{2,12} )?[\w-]{2,12}) with (an? (?:[\w-]{2,12} )?[\w-]{2,12}) (?:growing|rising|coming|emerging|sprouting|flying) (?:out of|from|on) it\b/gi,
    '$2 on $1',
  ],
  [/\b(?:with |and )?(?:an? )?(?:[\w-]{2,12} )?wax seals?\b/gi, ''],
  [/\b(feather|quill|pen)s?(?: and|,) (?:an? |some )?ink(?:pot| ?well| bottle)?\b/gi, '$1 and an inkpot'],
  [
    /^\s*(?:an? |the )?(?:masked|masquerade|royal|costume) ball\b/gi,
    'a woman in a mask and a man in a mask dancing in a ballroom, crowded',
  ],
  [/\b(castle|palace|city|village|temple|house|island)s? (?:high )?in the (?:clouds|sky)\b/gi, '$1 on a cloud'],
  [/\brose gard(?:en|n|ne)s?\b|\bgardens? (?:full )?(?:of|with) roses\b/gi, 'rosegarden'],
  [
    /\b(?:rising|emerging|surfacing|coming|jumping|leaping|breaching) (?:up )?(?:out of|from) the (?:[\w-]{2,12} )?(sea|water|ocean|lake|waves|river)\b/gi,
    'swimming in the $1',
  ],
  [
    /(?:,|\b(?:while|as|and)) (?:all )?(?:the )?(?:others|(?:other )?people|onlookers|everybody|everyone|villagers|guests) (?:are )?(?:listen|watch|look|danc|cheer|clap|sing|applaud|celebrat)\w{0,4}(?: on| everywhere| all around|(?: (?:to|at|for|around))? (?:him|her|them))?\b/gi,
    ', crowded',
  ],
  [/\b(?:hooded|cloaked|masked|shadowy|mysterious|dark) figure\b/gi, 'man in a hood'],
  [
    /\b(?:wilt(?:ed|ing)|wither(?:ed|ing)|dying|dead|dried(?:[- ]up)?) ((?:red|white|pink|yellow|black|blue|purple) )?(?:roses?|tulips?|flowers?)\b/gi,
    '$1wiltedrose',
  ],
  [
    /\b(?:scale |miniature )?models? of (?=an? (?:[\w-]{2,12} )?(?:ship|boat|car|train|plane|house|castle|rocket|tank)\b)/gi,
    '',
  ],
  [/\bwitch['’]s hat\b/gi, 'witchhat'],
  [/\bpretending to be (an?) /gi, 'dressed as $1 '],
  [
    /\b(?:locked|trapped|imprisoned|held|captive) (?:up )?in (?:an?|the) (?:[\w-]{2,12} )?(?:tower|castle)\b/gi,
    'sitting in a castlechamber',
  ],
  [
    /\b(an? (?:[\w-]{2,12} )?snake) (?:wrapped |draped |coiled )?(?:a?round|on|over) (?:his|her|their) (?:neck|shoulders?|arms?)\b/gi,
    'holding $1',
  ],
  [
    /\b(an? (?:[\w-]{2,12} )?snake) (?:wrapped |draped |coiled )?(?:a?round|on|over) the (?:neck|shoulders?|arms?) of (an?|the|his|her) ((?:[\w-]{2,12} )?[\w-]{2,12})\b/gi,
    '$2 $3 holding $1',
  ],
  [
    /\b(an? (?:[\w-]{2,12} ){0,2}[\w-]{2,12}) (?:sitting|riding|standing|carried) on the (?:shoulders?|back) of (an? (?:[\w-]{2,12} )?(?:giant|m[ae]n|father|grandfather|ogre|troll|woman|mother|brother|robot))\b(?! (?!in |on |at |through |over |with |by |and |near |across |under )\w)/gi,
    '$2 shouldering $1',
  ],
  [
    /\b(?:(?:burning|blazing) (?:village|town|city)|(?:village|town|city)(?: is)? (?:on fire|in flames|burning|ablaze))\b/gi,
    'burningvillage',
  ],
  [/\breading(?= *(?:$|[,.;]))/gi, 'holding a book'],
  [
    /\b(?:at|before|in front of|by|near|outside) the (?:(?:front |main |open )?(?:doors?|gates?|entrance|walls?|foot|steps)) (?:of|to) (?=(?:an?|the|his|her) (?:[\w-]{2,12} )?(?:castle|palace|house|cottage|tower|church|temple|mansion|fortress|cabin|hut|city|lighthouse|school|shop|inn|tavern)\b)/gi,
    'in front of ',
  ],
  [
    /\bwith (?:burning|flaming|fiery) hands\b|\b(?:with |holding )?(?:fire|flames) in (?:his|her|their) hands?\b/gi,
    'casting a fireball',
  ],
  [/\bin (?:class|the lesson|a lesson)\b/gi, 'in the classroom'],
  [/\bsign(?:ing|s) (?=(?:an?|the|his|her|some) )/gi, 'writing '],
  [/\bmad hatter\b/gi, 'man in a tophat'],
  [
    /\bhobbit (?:house|hole|home)s?\b|\b(?:house|home)s? (?:built )?(?:in|into|inside) (?:an?|the) (?:[\w-]{2,12} )?hill\b/gi,
    'burrow',
  ],
  [
    /\b(?:an? |the )?[\w-]{3,14}['’]s (?=(?:[\w-]{2,12} )?(?:wife|husband|daughter|son|mother|father|sister|brother|apprentice|assistant|widow|ghost)\b)/gi,
    'a ',
  ],
  [
    /\b(cup|mug|candle|cat|kitten|vase|plant|flower|rose|lamp|lantern|book|pumpkin|teapot|typewriter|skull|bottle|clock|letter|owl|doll)(s?(?: of [\w-]{2,10})?) (?:standing |sitting |lying |sleeping )?(?:next to|by|in front of|at|near|beside|in) (?:an?|the) (?:[\w-]{2,12} )?window\b/gi,
    '$1$2 on a windowsill',
  ],
  [
    /\b(sitting|lying|standing|perched|perching|walking|sleeping|balancing|resting) on (?:top of )?(?:an?|the) (?:(?:old|stone|garden|low|high|brick|ruined|castle) ){0,2}wall\b/gi,
    '$1 on a stonewall',
  ],
  [
    /\b(wom[ae]n|lady|girl|bride|queen|witch|princess|widow)( dressed)? in (white|black|red|blue|green|purple|grey|gold|silver|yellow)(?= *(?:$|[,.;]| \w{3,10}ing\b| with\b| and\b| on\b| at\b))/gi,
    '$1 in a $3 dress',
  ],
  [
    /\b(m[ae]n|boy|stranger|knight|lord|king|priest)( dressed)? in (white|black|red|blue|green|purple|grey)(?= *(?:$|[,.;]| \w{3,10}ing\b| with\b| and\b| on\b| at\b))/gi,
    '$1 in a $3 coat',
  ],
  [
    /\b(?:city|town|colony|base) (?:under|in|inside|beneath) (an?|the) (?:giant |huge )?(?:glass |crystal )?dome\b/gi,
    '$1 dome',
  ],
  [/\b(?:under|beneath) (an?|the) (?:glass |crystal )?(?:dome|bell jar|cloche|bell)\b/gi, 'in $1 dome'],
  [
    /\bsurrounded by (?=(?:[\w-]{2,12} )?(?:wolves|knights|soldiers|zombies|cats|dogs|ravens|crows|bats|snakes|skeletons|guards|goblins)\b)/gi,
    'and four ',
  ],
  [
    /\b(?:an?|the) (?:prince|princess|king|queen|man|woman|boy|girl) (?:that was |who was |who is )?(?:turned|transformed|changed|cursed) into (an? [\w-]{2,12})\b/gi,
    '$1 with a crown',
  ],
  [
    /(?<!\b(?:in|inside) (?:an?|the) (?:[\w-]{2,12} )?)\b(?:inn|tavern|pub|hotel)s? (?=(?:in|by|on|near|at) the (?:[\w-]{2,12} )?(?:mountains?|forest|woods|sea|road|hills?|snow|desert|coast|lake)\b)/gi,
    'cabin ',
  ],
  [
    /^\s*(?:an? )?(?:romantic |candle ?-?lit )+dinner(?: for two)?\b/gi,
    'a man and a woman eating dinner at a table with a candle',
  ],
  [/\b(?:witch|wizard|alchemist|druid|healer|hermit|herbalist)(?:['’]s|s['’])? (?:kitchen|lair|room)\b/gi, 'hutroom'],
  [
    /\b(temple|cit(?:y|ies)|ruins|palace|castle|town|village)s? (?:deep )?(?:under ?water|under the (?:water|sea|ocean)|at the bottom of the (?:sea|ocean|lake))\b/gi,
    'sunken $1',
  ],
  [
    /(?<!\b(?:swimming|diving|sinking|floating|drifting) )\bunder(?:neath)? the (?:sea|ocean|waves)\b|\b(?:at|on) the (?:bottom|floor) of the (?:sea|ocean)\b|\bon the (?:sea|ocean) ?floor\b/gi,
    'under water',
  ],
  [
    /\b(?:an? )?(snow ?globe|crystal ball|glass ball|bottle|jar) with (an? (?:[\w-]{2,12} )?[\w-]{2,12}) (?:inside|in it|trapped inside|within)\b/gi,
    '$2 in a $1',
  ],
  [
    /\b(?:at|on|in|near) the (?:very )?(?:bow|prow|front) of (?:an?|the|his|her|their) (?:[\w-]{2,12} )?(?:ship|longship|boat|galleon)\b/gi,
    'on the shipbow',
  ],
  [
    /\b(?:at|on|in|near) the (?:very )?(?:stern|back|mast|railing|rudder) of (?:an?|the|his|her|their) (?:[\w-]{2,12} )?(?:ship|longship|boat|galleon)\b/gi,
    'on the shipdeck',
  ],
  [
    /\b(?:to|before|in front of) (?:an?|the) (?:(?:large|huge|angry|cheering|big) )?(?:crowd|audience|mob)\b/gi,
    ', crowded',
  ],
  [/\b(?:floating|flying|hovering) islands?\b/gi, 'skyisland'],
  [/\b(skyisland with )(?:an? )?(?:\w{3,9} )?waterfalls? and (?=an? )/gi, '$1'],
  [/\b(skyisland with an? (?:\w{3,9} )?\w{3,10}),? and (?:an? )?(?:\w{3,9} )?waterfalls?\b/gi, '$1'],
  [
    /\b(?:medieval|1[5-7]\d0s) (?:london|paris|venice|prague|rome|vienna|edinburgh|berlin)\b|\b(?:old|ancient) (?:venice|prague|vienna|edinburgh)\b/gi,
    'lane',
  ],
  [/\b(?:at |around )?(?:1[0-2]|[1-5]) ?a\.?m\b\.?|\b(?:at )?(?:9|10|11) ?p\.?m\b\.?/gi, 'at night'],
  [
    /\b(an? (?:[\w-]{2,12} )?(?:bathtub|bucket|basket|box|barrel|cup|bowl|cauldron|cart|wheelbarrow|suitcase|crate|boat)) (?:full of|filled with) ((?:[\w-]{2,12} )?\w{2,12}s)\b/gi,
    '$2 in $1',
  ],
  [
    /\b(dead|dying|fallen|unconscious|wounded) (king|queen|knight|soldier|m[ae]n|wom[ae]n|warrior|pirate|vampire|prince|princess) on the (?:ground|floor)\b/gi,
    '$1 $2 lying on the ground',
  ],
  [
    /(?=\b(?:by|near|next to|in front of|beside))(?<=\b(?:knitting|reading|grand\w{2,8}|old|armchair|sleeping|cat|dog|tea|stories)\b[^.;]{0,60})\b(?:by|near|next to|in front of|beside) (?:an?|the) fire\b/gi,
    'in a livingroom with a fireplace',
  ],
  [/\bthrone (?:made )?of (?:swords|thorns)\b/gi, 'throne'],
  [/\bsinging (?:his|her|the|their|an?) (?:[\w-]{2,12} )?(?:baby|child|son|daughter) to sleep\b/gi, 'holding a baby'],
  [
    /\b(?:with|holding|behind|waving) (an?|her|his) (?:(?:hand|folding|paper|silk|lace) ?)?fan\b/gi,
    'holding $1 handfan',
  ],
  [/\bbattle between (?:two )?(?:armies|kingdoms|clans|tribes)\b/gi, 'two knights fighting with swords, crowded'],
  [
    /\bbaskets? (?:full )?of (?:\w{2,8} )?(?:oranges|apples|lemons|pears|grapes|peaches|plums|cherries|vegetables)\b/gi,
    'fruitbowl',
  ],
  [
    /\b(?:rose|flower) (?:bush|hedge)(?:es)?\b|(?<=\bpark\b[^.;]{0,30})\b(?:and |with |of |full of )?roses\b/gi,
    'and rosebushes',
  ],
  [/\b(?:blood|ruby|cherry|fire)[- ]red\b/gi, 'red'],
  [/\b(?:forest|jungle|sea|ocean|moss|sky|lake|midnight)[- ](green|blue)\b/gi, '$1'],
  [/\bnavy[- ]blue\b/gi, 'navy'],
  [/\b(?:flamenco|salsa|tango|samba|belly|hula|folk|tap) (dancers?)\b/gi, 'dancing $1'],
  [/\btrench[- ]coat(s?)\b/gi, 'trenchcoat$1'],
  [/\b(?:bath ?|dressing )(?:robe|gown)s?\b/gi, 'bathrobe'],
  [/\bsea (?:shant(?:y|ies)|songs?)\b/gi, 'song'],
  [/\bblood moon\b/gi, 'red moon'],
  [/\b(?:floating |flying )?city (?:floating |flying |hovering )?(?:on|in|above|over) the clouds\b/gi, 'cloudcity'],
  [
    /\b(castle|palace|city|village|temple|island)s? (?:that is )?(?:floating|flying|hovering) (?:in|above|over) the (?:sky|clouds|air)\b/gi,
    '$1 on a cloud',
  ],
  // Changes "a cat on the lap of an old woman" to "an old woman holding a cat".
  [
    /\b(an? (?:[\w-]+ )??[\w-]+) (?:(?:sitting|sleeping|lying|curled up) )?(?:on|in) the (?:lap|arms) (?:of )?(an?|the) ((?:[\w-]+ )?[\w-]+)/gi,
    '$2 $3 holding $1',
  ],
  [/\bbrawl(?:s|ing)?\b/gi, 'fight'],
  [
    /\bin (?:the )?(?:far )?(background|distance)(?: (?:is|are|stands?|there is|there are|we see|one sees))? (an?|the|two|three|some) ((?:[\w-]{2,12} ){0,2}[\w-]{2,14})(?= *(?:$|[,.;]| on\b| in\b| at\b))/gi,
    '$2 $3 in the $1',
  ],
  [
    /\b(?:between|among|amid|amongst|surrounded by) (?:the |some )?(?:(?:tall|high|giant|huge|blooming|red|yellow|wild) ){0,2}(sunflowers|tulips|poppies|daisies|roses|mushrooms|pumpkins|lilies)\b/gi,
    'in a meadow grownwith $1',
  ],
  [/\b(two|three|four|five) ((?:[\w-]{2,12} )?)houses\b/gi, '$1 $2cottages'],
  [/\b(?:an? |the )?(?:[\w-]{2,12} )?car chase\b/gi, 'a police car chasing a red car'],
  [
    /\btree with (?:an? |some )?(?:[\w-]{2,12} )?(?:doors?|windows?)(?: and (?:an? |some )?(?:[\w-]{2,12} )?(?:doors?|windows?))?\b/gi,
    'treehouse',
  ],
  [
    /\b(in|on|through|over) (?:an?|the) (?:field|sea|land|plain)s? (?:full )?of (skulls|bones|swords|mushrooms|tombstones|graves)\b/gi,
    '$1 a meadow grownwith $2',
  ],
  [/(?<!\btea )\bparty\b(?! (?:hat|of)\b)/gi, 'party, crowded'],
  [/\b(?:taking|having|enjoying) an? (?:[\w-]+ )?bath\b/gi, 'relaxing in a bathtub'],
  [/\baiming at\b/gi, 'aiming a bow at'],
  [/\b(wolf|dog|hyena|coyote) packs?\b/gi, 'three $1s'],
  [/(?<=\w) and (his|her|an?|the) ((?:[\w-]+ )?(?:dragon|pegasus|griffin)) (?=flying\b)/gi, ' riding $1 $2 '],
  [
    /\bleading (?=(?:an?|the|his|her) (?:[\w-]+ )?(?:horse|pony|donkey|mule|camel|elephant|cow|goat|sheep|pig)\b)/gi,
    'pulling ',
  ],
  [/\b(?:space|starship|spaceship) (?:captain|commander|pirate|ranger|explorer)\b/gi, 'pilot'],
  [/\b(?:throwing|hurling|shooting|firing|casting) (?:magic(?:al)? )?(?:spells?|magic)\b/gi, 'casting spells'],
  [/\b(?:mountain|hill|mound|pile|heap|hoard)s? of (?:gold(?:en)?|treasure|coins)(?: coins?)?\b/gi, 'goldpile'],
  [
    /\b((?:coming|going|returning|walking|heading|driving|running|sailing|leading|taking|bringing|carrying|riding|herding|dragging|pulling|following)(?: (?:an?|the|his|her|their|my) (?:[\w-]{2,12} )?[\w-]{2,12})?) home\b/gi,
    '$1',
  ],
  [/\b(?:on|down|across|along|over) (?:the|an?) (?:[\w-]{2,12} )?deck\b(?! of cards)/gi, 'on the shipdeck'],
  [/\bfemme fatale\b/gi, 'woman in a red dress'],
  [
    /\b(?:pulling|taking|drawing) (an? (?:[\w-]+ )?[\w-]+) out of (?:an?|the|his|her) (?:[\w-]+ )?(hat|bag|box|suitcase|pocket)\b/gi,
    'holding $1 next to a $2',
  ],
  [
    /\b(?:pulling|taking|drawing) (an? (?:[\w-]+ )?[\w-]+) (?:out of|from) (?:his|her) (?:[\w-]+ )?(?:sleeve|coat|cape)\b/gi,
    'holding $1',
  ],
  [/\bthrowing (?:an? |some )?punch(?:es)?\b/gi, 'boxing'],
  [/\bvacuum cleaners?\b/gi, 'vacuumcleaner'],
  [/(?<=\w) underwater(?= *(?:$|[,.]))/gi, ', underwater'],
  [/\bmining (?:for )?/gi, 'digging for '],
  [
    /\b(?:his |her |their |my |the |an? )?(?:[\w-]+ )?\w+['’]s (?=(?:[\w-]+ )?(?:nightgown|dress|coat|hat|clothes|glasses|shoes|jacket|cloak|robe|sword|ring|umbrella|armou?r)\b)/gi,
    'a ',
  ],
  [/\bstanding over (?=(?:an?|the|his|her) )/gi, 'standing beside '],
  [/\btyping on (?:an?|the|his|her|two|three|several|many) (?:[\w-]+ )?keyboards?\b/gi, 'typing on a laptop'],
  [/\b(?:hiding|sheltering|shelters|hides|taking shelter|seeking shelter) from the (rain|storm|snow)\b/gi, 'in the $1'],
  [/\bwinged (?:horse|stallion|mare|pony)\b/gi, 'pegasus'],
  [
    /\b(?:looking|gazing|staring|peering) (?:in|into|at) (?:an?|the|his|her) (?:[\w-]+ )?crystal ?ball\b/gi,
    'sitting at a table with a crystalball',
  ],
  [/\b(?:exchanging|trading|swapping|comparing) (?=(?:[\w-]+ )?\w+s\b)/gi, 'holding '],
  [
    /(?:on the (?:floor|ground) of |in )?the (?:boxing |wrestling )?ring\b(?<=\b(?:boxers?|wrestlers?|fighters?)\b[^.;]{0,200})/gi,
    'in a gym',
  ],
  [
    /(?<!\b(?:drinking|drinks|sipping|glass of|cup of|bottle of) )\b(?:(?:with|covered (?:in|with)|in) )?blood(?:stains?)?\b(?: (?:all over|on|from) (?:his|her|their|its|the) [\w-]+)?/gi,
    '',
  ],
  [
    /(?<!\b(?:black|red|blue|green|pink|golden|purple|gr[ae]y|silver) )\b(?:wedding|bridal) (?=(?:dress|gown)\b)/gi,
    'white ',
  ],
  [/\bthe moment (?:right |just )?(?:before|after|when) /gi, ''],
  [/\b(?:sword|fist|gun|knife) ?fights?\b/gi, 'duel'],
  [/\b(?:making|makes|signing|closing) an? (?:deal|pact|bargain|contract) with\b/gi, 'shaking hands with'],
  [/\bopening (?=(?:an?|the|his|her) (?:[\w-]+ )?(?:letter|envelope)\b)/gi, 'reading '],
  [
    /\b(?:floating|flying|hovering|drifting) (?:high )?(?:above|over|around) (?:the |planet )?earth\b/gi,
    'flying in space',
  ],
  [/\b(?:high )?(?:above|over|around|orbiting) (?:the |planet )?earth\b/gi, 'in space'],
  [
    /\b(?:drawing|draws|unsheathing|pulling out) (his|her|an?|the|their) (?=(?:[\w-]{2,12} )?(?:swords?|rapier|sabre|saber|katana|dagger|knife|blade|pistol|revolver|gun)\b)/gi,
    'holding $1 ',
  ],
  [/\bfeeding (?:the |some |his |her )?(?:koi|goldfish|carps?|fish)\b(?: fish)?/gi, 'kneeling beside fish'],
  [
    /(?=(?:parrot|raven|crow|owl|falcon|hawk))(?<=\b(?:pirate|captain|witch|wizard|sorceress|sailor|druid|ranger|falconer|hunter|queen|king)\b[^,.;]{0,40}\b(?:with|and) (?:an?|his|her) (?:[\w-]+ )?)(parrot|raven|crow|owl|falcon|hawk)(?= *(?:$|[,.]| and\b))/gi,
    'perching $1',
  ],
  // Reads sentences with two objects, as in "gives the girl an apple".
  [
    /\b(giv|hand|offer|bring|pass|show|feed)(?:ing|e?s) ((?:an?|the|his|her|their) (?:[\w-]+ )?(?!the\b|an?\b)[\w-]+) (an? (?:[\w-]+ ){0,3}?[\w-]+)(?= *(?:$|[,.;]| (?:in|on|at|by|under|while|with|and)\b))/gi,
    '$1ing $3 to $2',
  ],
  [
    /\b(city|town|village|castle|palace|forest|island|house|temple|tower)(s?) (?:built )?on (?:the )?back of\b/gi,
    '$1$2 on',
  ],
  [/\b(?:riding )?on (?:the )?back of (?=(?:an?|the|his|her) )/gi, 'riding '],
  [/\briding on (?=(?:an?|the|his|her) (?:[\w-]+ )?(?!train|bus|ship|boat|wave)\w+)/gi, 'riding '],
  [/\bshepherd (?=(?:boy|girl|man|woman|child)\b)/gi, ''],
  [/\b(?:at |behind )?(?:an?|the|his|her) ship['’]s (?:wheel|helm)\b/gi, 'at a wheel on the shipdeck'],
  [/\b(?:barred|prison|cell) window\b/gi, 'window in a prison'],
  [/\b(?:giant |huge )?(?:sea|ocean|lake) (?:monster|serpent|creature)s?\b|\bleviathan\b/gi, 'giant octopus'],
  [/\b(?:grim reaper|the reaper|(?<=(?:with|against|and) )death)\b/gi, 'a reaper'],
  [/\bon (?:his|her) death ?bed\b/gi, 'sleeping in a bed'],
  [
    /(?<=[,;] ?|\b(?:with|and|under) )(?:(?:pink|blooming|the) )?(?:cherry blossoms?|sakura)(?= *(?:$|[,.]))/gi,
    'a blossomtree',
  ],
  [
    /(?<!\b(?:eagle|hawk|osprey|falcon|seagull|gull|pelican|heron|owl|bird|raven|stork)s? )\b(?:pulling|catching|reeling in|pulls|catches|hauling|dragging) (an?|the|his|her) ((?:[\w-]+ )?(?:fish|salmon|trout|carp|tuna))( out of| from)?\b/gi,
    'holding $1 $2 at',
  ],
  [/\bon (?:an?|the) (?:[\w-]+ )?(?:red|alien|strange|distant|foreign|new|unknown|dead) planet\b/gi, 'on mars'],
  [
    /\b(?:facing|confronting|facing off against) (?=(?:an?|the|his|her) (?:[\w-]+ )?(?:demon|devil|ogre|troll|orc|vampire|zombie|monster|dragon|villain|robot)\b)/gi,
    'fighting ',
  ],
  [
    /\b(?:stealing|steals|snatching|fetching|grabbing|delivering|delivers)(?= (?:an?|the|some|his|her|\w+s?)\b(?! (?:glance|look)))/gi,
    'holding',
  ],
  [
    /\b(?:reading|telling|reads|tells) ((?:his|her|the|their|an?|some) (?:[\w-]+ )?[\w-]+) (an? (?:[\w-]+ )?(?:story|tale|fairy ?tale|bedtime story|joke))\b/gi,
    'telling $2 to $1',
  ],
  [/\b(?:wine|champagne) glass(?=\b(?!es))/gi, 'wine'],
  [
    /\b(?:an? |the |my |our )?(?:(?:\w+ )?(?:group|party|team|band|trio|gang|crew|squad) of |two |three |four |five )?(?:\w+ )?(?:friends|adventurers|heroes|travell?ers|companions|people|characters|siblings|kids|children|warriors)( [^:,.;]{0,40})?: (an? [^.;]+)/gi,
    '$2$1',
  ],
  [
    /(?=\b(?:on board(?: of)?|aboard|on) (?:an?|the|his|her|their) )(?<=\b(?:standing|stands|sitting|sits|leaning|sleeping|dancing|fighting|singing|aboard|sailors?|pirates?|captain|crew|vikings?|warrior|m[ae]n|wom[ae]n|girl|boy)\b[^,.;]{0,60} ?)\b(?:on board(?: of)?|aboard|on) (?:an?|the|his|her|their) (?:[\w-]+ ){0,2}?(?:ship|longship|galleon|frigate|yacht|ferry|steamer)\b/gi,
    'on the shipdeck',
  ],
  [
    /\b(?:carrying|holding|rocking|cradling) (?:an?|the|his|her|their) (?:(?:sleeping|crying|little|small|tiny|newborn|own) )*(?:toddler|baby|infant|newborn)\b(?! on\b|['’]s)/gi,
    'holding a baby',
  ],
  [
    /\b(?:looking|looks|peering|gazing) through (?:an?|the|his|her) (?:[\w-]+ )?telescope\b(?![^.;]*\b(?:stars?|observatory|night|planet|moon)\b)/gi,
    'looking through a spyglass',
  ],
  [
    /\b(?:burying|buries) (?:an?|the|his|her|their|some)?(?: [\w-]+)? ?(?:treasure|chest|gold)( chest)?\b/gi,
    'digging for treasure',
  ],
  [
    /\b(?:catching|collecting|chasing) (?:the )?fireflies(?: (?:in|with) (?:an?|the|their|glass) (?:\w+ )?jars?)?/gi,
    'holding a fireflyjar, fireflies, night',
  ],
  [/\b(?:lighting|smoking) (?:an?|his|her|the) (?:\w+ )?pipe\b/gi, 'smoking a pipe'],
  [
    /\b(by|in) (?:the )?(?:candle ?light|light of (?:an?|the|his|her) (?:\w+ )?(?:candle|lantern))\b/gi,
    'with a candle at night',
  ],
  [
    /\b(?:an? |the )?(?:[\w-]+ )?(?:flower|rose|daisy|tulip|lily|blossom|hibiscus|poppy)s? (?:tucked |stuck |worn )?(?:behind|over|in) (?:her|his|their|one|an|the) (?:left |right )?(?:ears?|hair)\b/gi,
    'a hairflower',
  ],
  [
    /\b(an?|the) ((?:\w+ ){0,2}\w+) with (?:huge|big|bulging|massive|strong|large) muscles(?: and (?=an?\b))/gi,
    '$1 muscular $2 with ',
  ],
  [/\b(an?|the) ((?:\w+ ){0,2}\w+) with (?:huge|big|bulging|massive|strong|large) muscles\b/gi, '$1 muscular $2'],
  [/\bpolka[- ]?dot(?:s|ted)?\b/gi, 'dotted'],
  [/\bwith (?:white |black |red |blue |yellow )?stripes\b/gi, 'with striped'],
  [/\bwearing of (striped|dotted|checkered)\b/gi, 'in a $1 dress'],
  // Reads patterns of clothes that follow the noun, as in the Spanish "un vestido de lunares".
  [
    /\b(dress|shirt|jumper|skirt|coat|pullover|sweater|blouse) (?:of|at|with|in|to) (striped|dotted|checkered)\b/gi,
    '$2 $1',
  ],
  [/\b(?:twin ?tails|bunches(?= (?:and|in her hair)\b)|two ponytails)\b/gi, 'pigtails'],
  [/\btwo (?=(?:\w+ )?(?:braids|plaits)\b)/gi, ''],
  [/\bsharing (?=(?:an?|one|the) (?:[\w-]+ )?umbrella\b)/gi, 'under '],
  [/\bsharing (?=(?:an?|the|some|one|their) )/gi, 'holding '],
  [/\b(?:stone|brick|old|medieval|roman) bridge\b/gi, 'viaduct'],
  [
    /\b(?:(?:log|wooden) (?:house|cottage|hut)|(?:house|cottage|hut) (?:made |built )?(?:out )?of (?:wood|logs))\b/gi,
    'cabin',
  ],
  [/\brising (?:from|out of) (?:the |its |his |her )?(?:ashes|flames|fire)\b/gi, 'flying over an ashheap'],
  [/\b(?:vs\.?|versus)(?= )/gi, 'fighting'],
  [
    /(?=\b(?:in|inside))(?<=\b(?:\w+ing|wom[ae]n|m[ae]n|witch|wizard|girl|boy|family|couple|hermit|grand\w+)\b[^,.;]{0,60})\b(?:in|inside) (?:an?|the|his|her|their|my|our) (?:[\w-]+ )?(?:cabin|hut|cottage|house|home|shack)(?= *(?:$|[,.]| (?:at|while|on|by)\b))/gi,
    'in a livingroom',
  ],
  [/\b(?:tunnel|avenue|alley|archway) of (?:\w+ )?trees\b/gi, 'forest'],
  [
    /\b((?:cat|kitten|dog|puppy|bird|parrot|rabbit|fox)(?: and (?:an?|the|his|her) (?:[\w-]+ )?(?:cat|kitten|dog|puppy|bird|parrot|rabbit|fox))?)(?= [^,.;]{0,12}\b(?:looking|gazing|staring|watching)\b[^,.;]{0,24}\bwindow\b)[^,.;]*?\bwindow\b/gi,
    '$1 sitting on a windowsill',
  ],
  [/\b(?:an? )?tea party (?:with|of|between) /gi, 'a teapot and a cup, '],
  [/\b(tree\b[^.;]*?)\bon (?:the|its) branches\b/gi, '$1on the tree'],
  [
    /\b(?:floating|flying) (castle|palace|city|village|temple|forest)s?\b(?:,? (?:above|in|over) the (?:clouds|sky))?/gi,
    '$1 on a cloud',
  ],
  [
    /\b(bat|owl|dragon|cat|dog|fox|wolf|bear|rabbit|frog|bird|raven|robot|mouse|parrot) (?:friend|buddy|companion|sidekick)(s?)\b/gi,
    '$1$2',
  ],
  [/\brope bridges?\b/gi, 'ropebridge'],
  [/\b(?:feast|banquet)\b/gi, 'table with a pie, a bread and a wine'],
  [/\bwaiting for (?:the|a|his|her|their) (?:last |next |night )?train\b/gi, 'waiting at the station'],
  [/\b(?:town|village|city|market) square\b|\bplaza\b/gi, 'market'],
  [
    /\b(house|cottage|cabin|tower|bridge|wall|castle|church|hut|barn|table|bench|chair|door|chest|bowl) (?:(?:made|built) (?:out )?)?(?:in|of|from) (?:old |grey |rough )?(?:stones?|rocks?|wood|bricks?|marble|iron|metal)\b/gi,
    '$1',
  ],
  [/\b(?:stone|brick|wooden|marble) (?=(?:house|cottage|cabin|tower|bridge|wall|castle|church|hut|barn)s?\b)/gi, ''],
  [
    /\b(ice ?creams?|cakes?|milkshakes?|donuts?|lemonade|jam) (?:(?:with|of|at|in) )?(?:(?:the|an?|some) )?(?:strawberr(?:y|ies)|raspberr(?:y|ies))(?: flavou?r)?\b/gi,
    'pink $1',
  ],
  [
    /\b(?:lots of|a lot of|many|loads of|crowds? of|full of|plenty of) (?:people|folks?|customers|visitors)\b/gi,
    'crowded',
  ],
  [/\b(?:piles?|stacks?|heaps?) of (?:old |thick |dusty )?books\b/gi, 'bookstack'],
  [
    /\b(?:on|in|at) (?:an? |the )?(?:train|railway carriage|train window|compartment)(?= *(?:$|[,.]))/gi,
    'at the station',
  ],
  [/\b(?:japanese )?(?:wood ?block(?: print)?|ukiyo-?e)s?(?: style)?\b/gi, 'woodblock'],
  [/\b(?:wild ?)?boar(s?)\b/gi, 'brown pig$1'],
  [
    /(?<!\b(?:gas|filling|space|police|fire|research|petrol|radio|subway) )\b(?:train |railway )?stations? (?=(?:in|on|at) (?:the |an? )?(?:[\w-]+ )?(?:desert|forest|mountains?|snow|countryside|prairie|fields?|jungle|beach|tundra)\b)/gi,
    'busstop ',
  ],
  [
    /\b(?:in front of|before|at|near|beside|next to) (?:an? |the )?(?:[\w-]+ )?(?:black|chalk|white)board\b/gi,
    'in the classroom',
  ],
  [/\b(?:in front of|before) (?:an? |the |her |his )?class(?: of)?\b/gi, 'in the classroom with three'],
  [/\bto (?:an? |the |her |his )?class of (?=\w)/gi, 'with three '],
  [/\b(?:für|para|pour|for) (?:unser\w*|mein\w*|nuestr[oa]|mi|notre|mon|ma) /gi, 'for our '],
  [/\bau bord de|at bord of\b/gi, 'by'],
  [
    /\b(?:fisherman|sailor|farmer|pilot|biker|lumberjack)(?:['’]s)? (?=(?:sweater|jumper|pullover|jacket|coat|cap|hat|shirt)\b)/gi,
    '',
  ],
  [/\b(?:huge |old |haunted |grand )?mansions?\b/gi, 'mansion'],
];

/**
 * Expects the whole prompt with its punctuation. Entries anchored with ^, such as the one for a
 * masked ball, fit only at its beginning, and many others use commas, full stops or the end of the
 * text to see where a phrase stops. Passing single fragments would let the anchored entries match
 * in the wrong spot and would hide the context that lookbehinds search for.
 */
export const related = (prompt: string) => applyReplacements(prompt, SIMPLER_PHRASES);
