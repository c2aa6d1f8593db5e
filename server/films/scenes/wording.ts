/*
 * Rewrites an English sentence into plainer phrases, text in and text out, with nothing parsed in
 * between. Most of it is SAME, pairs of a pattern and its replacement, where $1 and the like carry
 * over the words worth keeping and an empty replacement drops a phrase. These pairs lean on their
 * order: "prom " is dropped before a dress or gown first, and only a later pair makes a ballroom
 * of "prom", or a prom dress would become a ballroom dress. Lookarounds check neighbouring words
 * without replacing them. inOwnWords puts SAME after the steps from the other modules, and before
 * withLandsWithin.
 */
import { retold } from '../../language/filled';
import { asBefore } from './again';
import { COMPANY } from './company';
import { asCousins } from './cousins';
import { asAged, asSeenDaily } from './everyday';
import { asFolk, inTruth } from './folk';
import { ABOARD } from './halting';
import { asGrownUp, PAIRED } from './pairs';
import { atPanes } from './panes';
import { asPresent } from './present';
import { TELLINGS } from './tellings';
import { atKnownPlaces } from './venues';
import { withLandsWithin } from './within';

/** The same wish in the words that are known here. */

/** How somebody feels by then. */
const growing = (how: string) =>
  new RegExp(`\\b(?:gets?|becomes?|looks?|grows?) (?:very |so |really )?(?:${how})\\b`, 'gi');

/** What is drawn under another name. */
const SAME: readonly (readonly [RegExp, string])[] = [
  [/\b(an?|the|his|her|their) sand ?castle\b(?!.{0,200}\bbeach\b)/gi, '$1 sandcastle on the beach'],
  // Whoever falls with it was on it.
  [
    /\b(?:an?|the) (?:[\w-]{2,12} )?bridge (?:suddenly )?(?:collapses|breaks|crumbles)(?: down)?(?:,| and|, and) ((?:an?|the) (?:[\w-]{2,12} )?(?:car|truck|bus|van|taxi|train)) (?:falls|crashes|drops|plunges) (?=in)/gi,
    '$1 drives over a bridge, the bridge collapses and it falls ',
  ],
  [/\bpast (?:the |some |many |several |strange |colou?rful )*planets\b/gi, 'past a planet'],
  [/\bballs? of (?:wool|yarn|string|thread)\b/gi, 'ball'],
  [/(?<=\b(?:destroys|hits|burns|destroying|hitting) (?:an?|the|his|her|their) )farm\b/gi, 'barn'],
  [
    /,? ?\b(?:with|and) smoke(?: (?:coming|rising|curling|drifting))?(?: up)? (?:from|out of) (?:the|its|a) chimneys?\b/gi,
    ', smoke rises',
  ],
  [
    /\b(an?|the) (bee|bumblebee|butterfly|hummingbird) (?:is )?(?:fl(?:ies|ying)|buzz(?:es|ing)|go(?:es|ing)) from flower to flower\b/gi,
    '$1 $2 lands on a flower',
  ],
  [/\bsports? car(s?)\b/gi, 'sportscar$1'],
  [
    /\b(?:falls?|falling|lags?|lagging|stays?|is left) (?:further and further |far |more and more )?behind\b(?! (?:an?|the|his|her|it|them)\b)/gi,
    'lags',
  ],
  [
    /\b(?:(?:can(?:'t|not| not)|can’t|could(?:n't| not)) keep up|does(?:n't| not) keep up|is too slow)(?: with (?:him|her|it|them|the \w{2,12}))?(?: any ?more| any longer)?(?:,? and (?:slowly )?lags)?\b/gi,
    'lags',
  ],
  [
    /\bthe (?:(?:younger|older|elder|smaller|taller|bigger|weaker|stronger) (?:one|of them|sister|brother|twin)|(?:slower|little) one)\b/gi,
    'one of them',
  ],
  [
    /\bhold(?:s|ing)? hands,? (?:and|while|as they) (walk|run|stroll|wander|danc|jump|skip)(ing|s|es|e)?\b/gi,
    '$1$2 hand in hand',
  ],
  [
    /\bholding hands(?=$|[.,;]| (?:on|at|in|by|along|under|through|during) (?!an? (?:bench|sofa|couch|bed|swing)\b))/gi,
    'walking hand in hand',
  ],
  [
    /\bhold hands(?=$|[.,;]| (?:on|at|in|by|along|under|through) (?!an? (?:bench|sofa|couch|bed|swing)\b))/gi,
    'walk hand in hand',
  ],
  [
    /\bgiv(?:es|ing) ((?:an?|the|his|her|my) (?:[\w-]{2,12} )?[\w-]{2,12}|him|her) an? piggy ?back(?: ride)?\b/gi,
    'carries $1 on his back',
  ],
  [
    /\b(?:in front of|before) (?:everybody|everyone|(?:the|his|her|my) (?:whole |entire )?(?:class|team|school))\b/gi,
    'beside three people',
  ],
  [/\b(?:(?:giant|huge|enormous) )?kraken(s?)\b/gi, 'giant octopus$1'],
  [/\b(?:fields?|meadows?) (?:full )?of (?:wild ?)?flowers\b/gi, 'meadow'],
  // The film has its own for them.
  [
    /(?:,| and|, and) (?:an?|the|two|many|some) (?:shooting|falling) stars? (?:is |are )?(?:go|fl|streak|shoot|pass|fall|cross)(?:ing|y|ies|es|s)?(?: by| past| down| across the (?:night )?sky)?(?=$|[,.;])/gi,
    '',
  ],
  [/\bgo(es|ing)? (?:crazy|nuts|mad|insane|bananas)\b/gi, 'cheers'],
  [
    /\bthe (?:whole |entire )?(?:stadium|arena|audience|concert hall) (?=cheers|claps|goes wild|applauds|roars)/gi,
    'the crowd ',
  ],
  [
    /\b(an?|the) ((?:[\w-]{2,12} )?tree) (?:slowly )?(?:loses|losing|sheds|shedding|drops|dropping) (?:all )?(?:its|the) leaves\b/gi,
    'leaves fall from $1 $2',
  ],
  // What comes out of it is whom it is about.
  [
    /\b(an?|the) ((?:[\w-]{2,12} )?egg) (?:slowly |suddenly )?(?:cracks?|breaks?|hatches|opens?|bursts?)(?: open)?(?:,| and)(?: then)? ((?:an?|the) [\w-]{2,14}(?: [\w-]{2,14})?) (?:comes?|crawls?|pops?|climbs?|hatches|peeks?|jumps?|emerges?)(?: out)?(?: of (?:it|the egg))?\b/gi,
    '$3 hatches out of $1 $2',
  ],
  [
    /\b(an?|the|my|his|her) ((?:[\w-]{2,12} )?)dragon ?egg (?:is )?(?:slowly |finally )?hatch(?:es|ing)\b/gi,
    'a little dragon hatches out of $1 $2dragonegg',
  ],
  // Nobody hatches who wasn't in an egg.
  [
    /\b((?:an?|the|my) (?:[\w-]{2,12} )?(?:dragon|dinosaur|bird|chick|duck|duckling|turtle|crocodile|snake|penguin|phoenix|alien|monster)) hatch(?:es|ing)\b(?! (?:out of|from))/gi,
    '$1 hatches out of an egg',
  ],
  [/\b(an?|the) ((?:[\w-]{2,12} )?egg) (?:is )?(?:slowly )?hatch(?:es|ing)\b/gi, 'a chick hatches out of $1 $2'],
  [
    /\b(?:an?|the) (?:[\w-]{2,12} )?race between ([^,.;]{3,60}?)(?=[,.;]| (?:in|on|through|at|along|across) |$)/gi,
    '$1 race down the road',
  ],
  [
    /^(?:(?:someone|somebody) )?(?:is )?pouring (?:an? |some |the |hot |fresh ){0,2}(tea|coffee) (?=into|in) ?/gi,
    'a teapot pours $1 ',
  ],
  // Nobody sees drops on a pane from the other end of a room.
  [
    /\b(rain|raindrops|snow|storm)((?: (?:falls|falling|runs|running|beats|beating|taps|tapping|patters|pattering|drips))?) (?:on|against|at|down|onto|outside) (?:the|an?|his|her) (?:[\p{L}-]{2,12} )?window(?:s| ?panes?)?\b/giu,
    '$1$2 on a windowsill',
  ],
  // Smoke that fills a room is in it.
  [
    /\bfill(?:s|ing)? (?=(?:the|an?|his|her|their) (?:[\p{L}-]{2,12} )?(?:hut|cabin|cottage|house|room|kitchen|hall|cave|tent|tavern|laboratory|lab|office|bedroom|library|church|street|forest|castle|dungeon|air|sky)\b)/giu,
    'rises in ',
  ],
  [/\b(?:an?|the|his|her|their) (ship|boat|galleon)['’]s (bow|stern|deck|helm|mast|wheel)\b/gi, 'the $2 of the $1'],
  // Whoever is at a window above somebody is seen from there.
  [
    /\b((?:throw|pour|drop|empt|dump|tip|spill|toss|hurl|fling|pelt)(?:s|ies|ing)?\b(?: [\w'’-]{1,16}){1,6}?) (?:down )?(?:out of|out|from|through) (?:an?|the|his|her|its|their) (?:[\w-]{2,12} )?window (?=(?:down )?(?:onto|on|over|at|to|upon) (?:an?|the|his|her|two|three|some) )/gi,
    'on a palacebalcony $1 ',
  ],
  // "Gets its head stuck in a jar"
  [
    /\b(?:gets?|getting|has) ((?:his|her|its|their) [\w-]{3,10}) (?:stuck|caught|trapped|wedged|jammed) (?=(?:in|inside|into|between|under)\b)/gi,
    'jams $1 ',
  ],
  [
    /\b(?:gets?|getting|is) (?:stuck|wedged|trapped|jammed) (?=(?:in|inside|between|under) (?:an?|the|his|her) )/gi,
    'jams ',
  ],
  // These waves are none of the sea.
  [/\bwaves (?=(?:good-?)?bye\b|hello\b|back\b|at (?:an?|the|his|her|him|them|us|everyone)\b)/gi, 'waving '],
  [/\b(?:become|becoming|becomes|are|make) (?:best |good |close )?friends\b/gi, 'hug each other'],
  // Whoever is old already needs no years for it.
  [/,? (?:and |while |as )?(?:he|she|they) (?:gets?|grows?|becomes?) (?:older|old and older|older and older)\b/gi, ''],
  // "Stirs a cauldron and throws in a frog"
  [
    /\b(throw|toss|drop|put)(s|es|ting|ing)? in ((?:an?|some|the|two|three) (?:[\p{L}-]{2,12} )?[\p{L}-]{2,14})(?=$|[,.;]| and )/giu,
    '$1$2 $3 into it',
  ],
  [/\bcorn ?fields?\b/gi, 'wheat field'],
  [/(?<=\bpick(?:s|ing)? (?:some )?(?:wild |fresh )?)herbs\b/gi, 'flowers'],
  [
    /(?=(?:an?|the|his|her) (?:[\p{L}-]{2,12} )?(?:cork|notice|pin)? ?board\b)(?<=\b(?:pin|stick|tap|tack|writ|draw)(?:e?s|ing)? [^,.;]{3,40} (?:to|on|onto) )(?:an?|the|his|her) (?:[\p{L}-]{2,12} )?(?:cork|notice|pin)? ?board\b/giu,
    'a blackboard',
  ],
  // Nobody sees into it any more.
  [
    /\bruined (?:bank|hotel|school|museum|hospital|office|shop|store|restaurant|library|theat(?:er|re))\b/gi,
    'ruined house',
  ],
  [
    /\b(?:an?|the) (city|town|village|street|house|castle|temple|church) (?:completely |all )?(?:overgrown|covered|grown over) (?:with|by|in) (?:(?:green|wild) )?(?:plants|ivy|moss|vines|trees|weeds|grass|jungle)\b/gi,
    'an overgrown $1',
  ],
  // What comes out then was in the water.
  [
    /(\binto (?:the|an?) (?:[\p{L}-]{2,12} )?(lake|river|sea|ocean|pond|water|well|swamp)(?:,| and) (?:then )?(?:an?|the) (?:[\p{L}-]{2,12} )?[\p{L}-]{2,14}) (?:comes?|jumps?|crawls?|climbs?|rises) (?:out|up)\b(?! of)/giu,
    '$1 rises out of the $2',
  ],
  // What hatches lies where it was found.
  [
    /\b(?:finds?|discovers?|picks? up) ((?:an?|the) (?:[\w-]{2,12} ){0,2}?egg)(?:,| and)+ (?:then )?it (?:slowly |suddenly )?(?:cracks?|breaks?|hatches|opens?)(?: open)?(?:,| and)+ ((?:an?|the) [\w-]{2,14}(?: [\w-]{2,14})?) (?:comes?|crawls?|pops?|climbs?|hatches|peeks?|jumps?|emerges?)(?: out)?\b/gi,
    'walks up to $1 and $2 hatches out of it',
  ],
  // Who that is was only "she" before.
  [/^\W*(?:he|she|it|this|there) is (?=an? )/gi, ''],
  // Hands that do something are somebody's.
  [
    /(?:\b(?:an?|the|two|his|her|old|young) ){0,2}\bhands? (?=(?:plant|putt?|knock|grabb?|touch|wav|feed|plac|lift|tak|scratch|tapp?|press|push|pull|throw|giv|comb|stitch|wip|wash|writ|open|hold|knead|paint|draw|pour|light|stirr?|cutt?|play|typ|turn|sign|pett?|pick|knitt?|sew|carv|clos)(?:ing|es|s)? (?:an?|the|some|his|her|on)\b)/gi,
    'a person ',
  ],
  // Nobody sees more of them, until they come up.
  [
    /\b(?:an?|the) (?:[\w-]{2,12} )?(?:hand|arm|claw) (?:slowly |suddenly )?(?:reach|come|shoot|burst|rise|break|stick|push)(?:es|s)? (?:up )?(?:out of|from|through) (?=(?:an?|the|his|her) (?:[\w-]{2,12} )?(?:grave|tomb|ground|earth|soil|coffin|swamp)\b)/gi,
    'a zombie rises from ',
  ],
  [
    /\bover the (?:side|edge|rail|railing) of (?:an?|the|his|her|their) (?:ship|boat|raft|ferry)\b/gi,
    'off the shipdeck',
  ],
  // "And an eye opens": whose it is remains dark.
  [
    /(?<=[,;] ?|\band )an? (?:[\w-]{2,12} )?eye (?:slowly |suddenly )?(?:opens|glows|appears|shines|blinks)\b/gi,
    'shadows lurk',
  ],
  [/(?<=\w )round (?=(?:an?|the|his|her|its) )/gi, 'around '],
  // "Two penguins push a third one"
  [
    /\b((?:two|three|four|some|many|other) (?:[\w-]{2,12} )?([\w-]{2,16})s)\b([^,.;]{2,40}?) (?:an?|the) (?:third|fourth|fifth|other|last|smallest|new) one\b/gi,
    '$1$3 another $2',
  ],
  [/\b(?:pile|stack|heap|tower|mountain)s? of (?:old |dusty |ancient )?books\b/gi, 'bookstack'],
  [/\b(?:sea (?:serpent|monster|snake)|leviathan)s?\b/gi, 'sea snake'],
  [
    /\b(?:who |that )?(?:(?:is|are|gets?) )?(?:very |so )?(?:afraid|scared|terrified|frightened) of (?=\p{L})/giu,
    'gasps at ',
  ],
  [/\bjudg(?:es|ing) (?=\p{L})/giu, 'stares at '],
  [
    /(?<=\b(?:house|car|kitchen|city|barn|castle|forest|ship|tree|school|building|world|hair|hat|room)s? )(?:is|are) (?:on fire|in flames|ablaze)\b/gi,
    'burns',
  ],
  [/\blearn(?:s|ing)? (?:how )?(?:to )?(?:do |dance )?(?:the )?(?:ballet|salsa|tango|waltz)\b/gi, 'dances'],
  [
    /\blearn(?:s|ing)? (?:to play |how to play )?(?=(?:the )?(?:guitar|piano|violin|drums|flute|trumpet)\b)/gi,
    'plays ',
  ],
  [/(?<=\p{L} )crowns (?:him|(?:the|a) (?:new )?(?:king|prince|knight|hero|boy|man))\b/giu, 'puts a crown on his head'],
  [
    /(?<=\p{L} )crowns (?:her|(?:the|a) (?:new )?(?:queen|princess|heroine|girl|woman))\b/giu,
    'puts a crown on her head',
  ],
  [
    /(?<=\b(?:witch|wizard|druid|warlock|sorceress|goblin|hag)(?:es|s)? )(?:(?:standing |gathered |stand |gather )?(?:around|over|at|beside) )(?=(?:an?|the|their|her|his) (?:[\p{L}-]{2,12} )?(?:cauldron|kettle)\b)/giu,
    'stirring ',
  ],
  [
    /\bin (an?|the|his|her|my) (glass|bucket|bowl|cup|mug|jar) of (?:water|milk|coffee|tea|soup|juice|cereal)\b/gi,
    'in $1 $2',
  ],
  [/\b(reads?|reading) (?:bedtime |fairy |ghost |old )?(?:stories|tales|poems)\b/gi, '$1 a book'],
  // Nobody has these in one hand.
  [
    /\bpick(s|ing)? up (?=(?:an?|the|his|her) (?:[\w-]{2,12} )?(?:car|house|bus|train|truck|boat|ship|tree|tower|building|cow|elephant|horse)\b)/gi,
    'lift$1 ',
  ],
  // Whatever is in a fridge is seen once that is open.
  [
    /\b(opens? (?:an?|the|his|her|my) (?:[\w-]{2,12} )?(?:fridge|refrigerator|freezer|wardrobe|closet|chest|box|safe|suitcase|oven|drawer|locker|cupboard|door))(?: (?:at|in) (?:(?:an?|the|his|her) )?[\w-]{3,12})?(?:,| and|, and) (?:(?:he |she )?sees?|there(?:['’]?s| is| are)|inside (?:is|are)) ((?:an?|two|three|some) [\w -]{2,30}?)(?: (?:inside|in it|in there|behind it|on the other side))?(?: with [^.;]{2,50})?(?=$|[.;])/gi,
    '$1 and $2 appears in it',
  ],
  [
    /\b(?:small|little|tiny|miniature|whole) (?:town|city|village|world)(?= (?:inside|in|on|under) (?:an?|the|his|her|my|it)\b| appears in it)/gi,
    'toytown',
  ],
  [/\b(?:small|little|old|quiet|sleepy|tiny|medieval) (?:town|city)\b/gi, 'village'],
  [
    /\b(an?|the) (motorcycle|motorbike|bike|bicycle|scooter|dragon|camel|elephant|wolf|unicorn) rider\b/gi,
    '$1 man on a $2',
  ],
  [/\b(an?|the) ((?:[\w-]+ )?)(?:rider|horseman)\b(?! on )/gi, '$1 $2knight on a horse'],
  [/^\s*[\w' -]{0,30}\b(?:trailer|opening|intro|scene|teaser|ending|shot|moment)s?\s*:\s*/i, ''],
  [/\b(?:an? )?(?:shooting|falling) stars?\b|\b(?:the |an? )?meteor shower\b/gi, 'the night sky'],
  [/\bfull moon\b/gi, 'moon'],
  [
    /,? (?:and |with )?(?:there(?:'s| is) )?(?:lots of )?(?:gold|coins|gold coins|treasures?|jewels|money) (?:is |are )?everywhere\b/gi,
    ', a goldpile appears',
  ],
  [/\bcradle\b(?= ?(?:[.,;]|$| (?:and|in|while)\b))/gi, 'crib'],
  [/\b(in|inside) (an?|the|his|her) ((?:[\w-]{2,12} )?)(?:church|cathedral|chapel)\b/gi, '$1 $2 $3hall'],
  [/\bsarcophag(?:us|i)\b/gi, 'coffin'],
  [
    /\b(?:the|an?) (?:[\w-]{2,12} )?bridge ((?:breaks|collapses|crumbles)(?: apart| down)?) (?:while|as|when|under|beneath) ((?:an?|the) [\w -]{2,24}?) (?:crosses|drives over|walks over|runs over|rides over) it\b/gi,
    '$2 goes over a bridge and it $1',
  ],
  [/\b(lightning|arrow|bullet|stone|ball|rock|fireball|meteor|snowball) meets\b/gi, '$1 hits'],
  [/\b(?:black holes?|wormholes?)\b/gi, 'portal'],
  [
    /\b(?:the )?pages of ((?:an?|the|his|her) (?:[\w-]{2,14} ){0,2}?(?:book|diary|tome|grimoire|novel|journal)) (?=(?:slowly |gently )?(?:turn|flip|flutter|flap|rustle|move)(?:ing)?\b)/gi,
    '$1 and its pages ',
  ],
  // "A girl holding a lantern walks away": she does, and not the lantern.
  [
    /\b((?:an?|the|two|three) (?:[\w-]{2,14} ){0,2}?[\w-]{2,14}) (?:holding|carrying|clutching) ((?:an?|the|his|her) (?:[\w-]{2,14} ){0,2}?[\w-]{2,14}) (?=(?:slowly |quietly )?(?:walk|run|stand|sit|go|climb|ride|enter|cross|dance|jump|come|stride|march|sneak|wander|stroll|descend|approach|wait|hurri|hurry|creep|knock|look|cross|enter|step)(?:e?s)?\b)/gi,
    '$1 with $2 ',
  ],
  // All of these leave the ground.
  [/\bblast(?=(?:s|ing)? off\b)/gi, 'lift'],
  [/\b(?:shoot|zoom|speed|race)(?=(?:s|ing)? (?:up|off) (?:in)?to (?:space|the (?:sky|air|stars|clouds))\b)/gi, 'lift'],
  [/\btak(?:es?|ing) (?:to the (?:air|sky|skies)|wing)\b/gi, 'lifts off'],
  [/\btak(?:es?|ing) flight\b/gi, 'flies away'],
  [
    /(?<!\b(?:its|their|his|her|the|two|three|many) )\bheads (?:up )?(?:for|to|towards?|into) (?=space\b|the (?:sky|stars|clouds)\b)/gi,
    'flies up into ',
  ],
  [
    /(?<!\b(?:its|their|his|her|the|two|three|many) )\bheads (?:for|to|towards?) (?=(?:an?|the|his|her|its|their) )/gi,
    'goes to ',
  ],
  // Whoever flees over roofs gets over what is between them.
  [
    /(?=\b(?:jump|leap|hop|vault))(?<=\broof(?:top)?s\b[^.]{0,80})\b(jump|leap|hop|vault)(s|ing)? (?:over |across )?(?:an?|the) (?:[\w-]{2,12} )?gaps?\b(?: between (?:the |two )?(?:[\w-]{2,12})\b)?/gi,
    'run$2',
  ],
  [/\bboat(?=['’]s sails?\b)/gi, 'sailboat'],
  [/\b(?:Snow White|Sleeping Beauty)\b/g, 'the princess'],
  [
    /\b(?:walks|comes|runs|steps|strides) ([^.;,]{0,50}?) with ((?:an?|the|his|her) [\w-]{2,20}) in (?:his|her|its) arms\b/gi,
    'carries $2 $1',
  ],
  [/\b(?:threads?|zip ?line|cable)\b/gi, 'rope'],
  [/\b(lower(?:s|ing)?) (?:him|her|it)self\b/gi, '$1'],
  [/\b(?:pickpocket|shoplifter)(s?)\b/gi, 'thief$1'],
  [/\b(?:ring|hoop|circle)s? of (?:fire|flames)\b|\b(?:burning|flaming|fiery) (?:hoop|ring)s?\b/gi, 'burning hoop'],
  [/\b(throw(?:s|ing)? )(?:an? )?(?:ninja |throwing )?stars?\b/gi, '$1a shuriken'],
  [/\btheir (?:lips|noses|mouths) (?:touch|meet)\b/gi, 'they kiss'],
  [
    / in (?:half|two|pieces)(?: in (?:the |mid[ -]?)air)?(?= ?(?:[.,;]|$| (?:and|with|without|using|as|while|on|in|at) ))/gi,
    ' apart',
  ],
  [
    /\b(?:an? |the |some |his |her )?(?:gold)?fish (?:swimming )?in (?:an?|the|his|her) (?:aquarium|fish ?tank|bowl|fishbowl)\b/gi,
    'a fishbowl',
  ],
  [/\b(?:aquarium|fish ?tank)\b/gi, 'fishbowl'],
  [/(?<=\p{L}s )fence(?= (?:on|in|at|with|against|until|while|as)\b)/giu, 'fight'],
  [
    /\b(an?|the|his|her|one) (?:empty |full |tall |champagne )?glass(?= (?:and|off|from|into|onto|with|over|on|in|to|at|falls|breaks|shatters|slips|while|as)\b|[.,;]|$)/gi,
    '$1 waterglass',
  ],
  [/\b(car|taxi|van|truck|bus) doors?\b/gi, 'door of a $1'],
  [/\b(?:medallion|pendant|amulet|locket)(s?)\b/gi, 'necklace$1'],
  [
    /,? ?\b(?:and |then |and then )?it (?:slowly |suddenly )?(?:starts|begins) (?:to )?(snow|rain)(?:ing)?\b/gi,
    ' in the $1',
  ],
  [/\b(?:scalpel|machete|cleaver|razor|switchblade)(s?)\b/gi, 'knife$1'],
  [/\b(?:violin|guitar|cello|gun|instrument|leather|metal) case\b|\bbriefcase\b/gi, 'suitcase'],
  [
    /(?<=\b(?:with|of|some|fresh|warm|his|her|bread) )(?:bread )?(?:rolls|buns)\b(?! (?:down|over|away|into|off|along))/gi,
    'breads',
  ],
  // "Grabs one"
  [/ (?:an?|one)(?= ?(?:[.,;!]|$))/gi, ' one of them'],
  [/\bsailing (?=(?:ship|boat|vessel)s?\b)/gi, ''],
  [/\b(head|arm|leg|wing|branch|wheel|roof|mast|sail|flag|top|door) off (?=(?:an?|the|his|her) )/gi, '$1 of '],
  // Whoever is only named by what they are to somebody.
  [
    /\b(?:owner|master|opponent|foe|rival|attacker|intruder|victim|hostage|(?<=\b(?:his|her|my|their) )crush|fianc[eé]|murderer|killer)(?!\p{L})/giu,
    'man',
  ],
  [/\bgiv(?:es|ing) ((?:[\w'’-]{1,14} ){1,4}?)(?:an? )?high[ -]fives?\b/gi, 'highfives $1'],
  [/\b(?:(?:give|do|share|exchange)s? (?:each other )?(?:an? )?)?high[ -]five(s?)(?: each other)?\b/gi, 'highfive$1'],
  [/\b(propos(?:es|ing)\b[^.;]{2,60}? (?:and|,)) she says yes\b/gi, '$1 she hugs him'],
  [/\b(propos(?:es|ing)\b[^.;]{2,60}? (?:and|,)) he says yes\b/gi, '$1 he hugs her'],
  // Whoever has a boyfriend is no child.
  [/\bgirl(?=\b[^.;]{0,80}\b(?:boyfriend|husband|fianc[eé])\b)/gi, 'young woman'],
  [/\bboy(?=\b[^.;]{0,80}\b(?:girlfriend|wife|fianc[eé]e)\b)/gi, 'young man'],
  // Stories are told, and not seen.
  [
    /\btell(s|ing)? (?:(?:an?|the|some) )?(?:[\w-]{2,12} )?(?:story|stories|tales?|jokes?|secrets?) to\b/gi,
    'speak$1 to',
  ],
  [
    /\btell(s|ing)? ((?:(?:his|her|their|the|an?) )?[\w-]{2,14}) (?:an?|the|some) (?:[\w-]{2,12} )?(?:story|tale|jokes?|secrets?)\b/gi,
    'speak$1 to $2',
  ],
  [/\b(plays?|playing) (?:the |his |her )?drums\b/gi, '$1 the drum'],
  [
    /\b(lifts?|lifting) (?:(?:an?|some|the|his|her) )?(?:(?:heavy|big) )*(?:weights?|barbells?|dumbbells?)\b/gi,
    '$1 a dumbbell',
  ],
  [/\b(an?|the|his|her) drawing(?=$|[,.;]| (?:to|and|of)\b)/gi, '$1 painting'],
  [/\bover the threshold\b/gi, ''],
  [
    / (?:for|with|in|out of|of) (?:pure )?(?:joy|happiness|excitement|anger|rage|fear|delight|surprise|pain|despair|horror|relief)\b/gi,
    '',
  ],
  [
    /\b(?:an?|the) (?:[\w-]{2,12} )?(?:thunder)?storm (?:begins|starts|breaks out|comes up|rises)\b/gi,
    'lightning strikes',
  ],
  [/\bshak(?:es|ing) (?:his|her) fists?\b/gi, 'scowls'],
  [/\bthroat\b/gi, 'neck'],
  [/\bput(s|ting)? away (his|her|the) (sword|knife|gun|phone|wand|dagger|pistol)\b/gi, 'put$1 $2 $3 away'],
  [/ for (?:(?:his|her|my|their|the) )?(?:christmas|xmas|birthday|easter|valentine['’]?s day)\b/gi, ''],
  [/\bjuggl(es|ing)\b(?= ?(?:$|[.,;]| (?:and|in|on|while|at)\b))/gi, 'juggl$1 three balls'],
  [/\bmakes? a wish\b/gi, 'smiles'],
  [/\bgiv(?:es|ing) ((?:an?|the|his|her) [\w-]{2,14}|him|her) an? (?:injection|shot|vaccine|jab)\b/gi, 'injects $1'],
  [
    /\b(?:runs?|rushes|leaps?|jumps?|falls?|flies) into ((?:his|her|the|my|their) [\w-]{2,14})['’]s arms\b/gi,
    'hugs $1',
  ],
  [/\bpunching ?bags?\b/gi, 'punchbag'],
  // Whoever is licked is loved.
  [/\blick(s|ing)? ((?:an?|the|his|her|my) [\w-]{2,14})['’]s (?:face|nose|cheek|hand|ear)s?\b/gi, 'hugs $2'],
  [/\blick(s|ing)? my (?:face|nose|cheek|hand|ear)s?\b/gi, 'hugs me'],
  [/\blick(s|ing)? his (?:face|nose|cheek|ear)s?\b/gi, 'hugs him'],
  [/\blick(s|ing)? her (?:face|nose|cheek|ear)s?\b/gi, 'hugs her'],
  // Nobody wrestles in jewellery.
  [
    /(?= (?:out of|in|into))(?<=\b(?:wrestler|boxer|fighter)s?\b[^.;]{0,60}) (?:out of|in|into) the (?:boxing |wrestling )?ring\b/gi,
    '',
  ],
  [/\bthrow(?:s|ing)? ((?:his|her|the|an?) [\w-]{2,14}|him|her) over (?:his|her|their) shoulders?\b/gi, 'carries $1'],
  [/\bplay(?:s|ing)? (?:tag|catch me)\b/gi, 'chase each other'],
  [/\bpaint(s|ing)? an? (?:[\w-]{2,12} )?portrait\b/gi, 'paint$1 a painting'],
  // Nobody gives flowers one by one.
  [
    /\b((?:giv|bring|hand|buy|offer|hold|carr|receiv|get)(?:e|es|s|ies|ing)? (?:[\w'’-]{1,14} ){0,4}?)(?:(?:some|a bunch of|a bouquet of) )?(?:flowers|roses|tulips)\b/gi,
    '$1a bouquet',
  ],
  [/\b(?:bully|troublemaker|brat)\b/gi, 'boy'],
  [/\bbullies\b/gi, 'boys'],
  [/ to sleep\b(?= |[.,;]|$)/gi, ''],
  [
    /\b(?:(?:an? |the |his |her |its )?(?:[\w-]{1,20} )?(?:pile|heap|mountain|hoard)s? of )(?:gold|coins|treasures?|money|gold coins)\b/gi,
    'a goldpile',
  ],
  // What is in a bag isn't seen.
  [
    /\b(?:bag|sack|pouch|purse)(s?) (?:of|with|full of|filled with) (?:the |stolen |gold )?(?:gold|coins|money|cash|loot|jewels|diamonds|treasure)\b/gi,
    'sack$1',
  ],
  [/\bmoney ?bag(s?)\b/gi, 'sack$1'],
  [/\b(?:poison|elixir|antidote)\b(?: from an? \w+)?/gi, 'potion'],
  [
    /\b(?:(?:whole|full|big|huge) )?trays? (?:full )?(?:of|with) (?:[\w-]+ )?(?:bread|loaves|rolls|buns|croissants|baguettes)\b/gi,
    'breadtray',
  ],
  [/\b(?:chalice|mug)\b/gi, 'cup'],
  [/\b(?:street ?(?:lights|lamps)|lamp ?posts)(?= (?:go|turn|come|flicker|switch)\b)/gi, 'streetlamps'],
  [/\bstreet ?lights?\b|\blamp ?posts?\b|\bstreet lamps?\b/gi, 'streetlamp'],
  [/\b(?:an?|the) ((?:[\w-]+ )?)tentacles?\b/gi, 'a $1octopus'],
  [/\btentacles\b/gi, 'a giant octopus'],
  [/ in (?:a (?:long |single )?(?:line|row)|single file)\b/gi, ''],
  [/\b(?:pile|heap|mountain)s? of (?:[\w-]+ ){0,2}leaves\b/gi, 'leafpile'],
  [/\b(?:pile|heap|bale|stack)s? of (?:hay|straw)\b/gi, 'haypile'],
  [/\b(?:pile|heap|mound)s? of snow\b/gi, 'snowpile'],
  [/\b((?:green|red|blue|purple|glowing|strange|pink|bubbling|yellow) )(?:liquid|fluid|chemical)s?\b/gi, '$1potion'],
  [/\b(?:flat|house|class)-?mate(s?)\b/gi, 'roommate$1'],
  [/\b(?:leaking|broken|water) pipes?\b/gi, 'radiator'],
  [
    /(^|[,;] ?|\band )(?:(?:red|yellow|green|glowing|two|many|some|strange) )*eyes (?:glow|appear|shine|watch|open|stare)\w*(?: (?:in|from|out of) the (?:dark(?:ness)?|shadows|bushes|woods))?/gi,
    '$1shadows lurk',
  ],
  // What a camera begins with belongs to somebody.
  [
    /\b(?:from )?(?:the |his |her )?(?:boots|feet|shoes|hands|legs|eyes|face) of ((?:an?|the) [\w-]+)(?: up)?(?: to (?:his|her|its) (?:face|eyes|head|hat))?/gi,
    '$1',
  ],
  [
    /\b(?:jumps?|climbs?|leaps?) (?:out of|through) (?:the|an?) window(?= and (?:\w+ )?(?:escapes?|flees?|runs?|drives?|rides?))/gi,
    'comes out of a house',
  ],
  [/\bon (?:an?|the|his|her) (?:[\w-]+ )?island\b/gi, 'on a beach'],
  [/\bgo(?:es)? (?:wild|crazy|nuts)\b/gi, 'cheers'],
  [/\bcross(?:es|ing)? the finish(?:ing)? line\b/gi, 'drives along the racetrack'],
  [/\b(?:test tubes?|vials?|flasks?|beakers?)\b/gi, 'potion'],
  [/\b(?:photo ?)?albums?\b|\b(?:diary|notebook|journal)\b/gi, 'book'],
  [/\bthrough an? tunnel\b/gi, 'through the mountains'],
  [/\bbar(?:es|ing) (?:his|her|its|their) (?:[\w-]+ )?(?:teeth|fangs)\b/gi, 'scowls'],
  [/\b(past|around|near|towards?) (an?|the) ((?:[\w-]+ )?(?:planet|asteroid))\b(?! in space)/gi, '$1 $2 $3 in space'],
  [/\bt[- ]?rex(?:es)?\b|\btyrannosaurus(?: rex)?\b/gi, 'trex'],
  // These are drawn as young as they are.
  [/\b(?:(?:new-?born|baby|little|young|tiny|small) )?(foal|calf|lamb|piglet)(s?)\b/gi, 'baby $1$2'],
  // Whatever is cut with a sword is in the air anyway.
  [/\b(cut|slice|chop)(s?) (an?|the|two|three) (?:falling|flying|floating|drifting|thrown) /gi, '$1$2 $3 '],
  [/\btakes? (?:his|her|its|their|the) (?:very )?first (?:[\w-]{1,20} )?steps?\b/gi, 'walks'],
  [/\btaking (?:his|her|its|their|the) (?:very )?first (?:[\w-]{1,20} )?steps?\b/gi, 'walking'],
  [/\b(?:president|prime minister|senator|politician|minister)\b/gi, 'businessman'],
  [/\bstreet corner\b/gi, 'street'],
  [/\bhobbit(s?)\b/gi, 'dwarf$1'],
  [/\bsurfer\b/gi, 'man on a surfboard'],
  [/\brid(es?|ing) (?:an?|the) (?:[\w-]+ )?waves?\b/gi, 'sails across the sea'],
  [/\b(?:at|on) (?:an?|the) (?:[\w-]+ )?(?:prom|ball|masquerade)\b/gi, 'in a ballroom'],
  [/\b(?:at|in) (?:an?|the) (?:[\w-]+ )?tournament\b/gi, 'in an arena'],
  [/\bon horse ?back\b/gi, 'on horses'],
  [/\bon the back of (?=an?\b|the\b|his\b|her\b)/gi, 'on '],
  [/\bclink(s|ing)?(?: (?:their |two |the )?(?:beer |wine |champagne )?(?:glasses|mugs|cups|beers))?\b/gi, 'toast$1'],
  [/\bblows (?:an? |her |his )?kiss(?:es)?\b/gi, 'smooches'],
  [/\bblow(ing)? (?:an? |her |his )?kiss(?:es)?\b/gi, 'smooch$1'],
  [/\b(?:is |are )?parachut(?:es?|ing)(?: down)?\b/gi, 'lands with a parachute'],
  [/,? (?:with )?(?:big |high |huge )?waves in the background\b/gi, ''],
  [/\b(?:frying )?pan\b(?= (?:at|in|on|to|from)\b)/gi, 'frying pan'],
  [/\b(?:mistress|fianc[eé]e|goddess)\b/gi, 'woman'],
  [/\b(?:sniper|marksman)\b/gi, 'soldier'],
  [/\b(?:centurion|spartan|hoplite)(s?)\b/gi, 'gladiator$1'],
  // "Car chase, police behind a red sports car"
  [
    /\b(a police ?car chases) an? car\b([^.;,]{0,60}),? (?:and |with )?(?:the )?(?:police|cops?|two policemen)(?: cars?)? (?:is |are )?(?:right |close )?(?:behind|after|chasing|following) (an? [\w -]{3,40})/gi,
    '$1 $3$2',
  ],
  [/\bcops\b/gi, 'policemen'],
  [/\bcop\b/gi, 'policeman'],
  [/\b(?:sledd|sledg|toboggan)ing\b/gi, 'riding a sled'],
  [/\b(?:kayak|canoe)ing\b/gi, 'paddling'],
  [/\bbiking\b/gi, 'cycling'],
  [/\bice[- ]?skat(es?|ing)\b/gi, 'skat$1'],
  [/\b(?:snowboarder|skier)\b/gi, 'man on a snowboard'],
  [/\b(?:cockpit|control ?room|command (?:centre|center|bridge))\b/gi, 'controlroom'],
  [/\b(?:on|at|to) the (?:(?:black|white|chalk) ?)?board\b/gi, 'on the classroom wall'],
  [/\b(?:is|are|gets?|being) crowned(?: (?:as )?(?:king|queen|emperor|empress))?\b/gi, 'puts on their crown'],
  [/\b(?:dubs?|knights) (him|her|them|the [\w-]+|an? [\w-]+)(?: (?:to )?(?:an? )?knight)?\b/gi, 'ennobles $1'],
  [/\b(?:strikes?|hits?|beats?) (him|her) (?:to|into) (?:the |an? )?knight\b/gi, 'ennobles $1'],
  [/\bby candle-?light\b/gi, 'beside a candle in a livingroom at night'],
  [/\b(?:in|inside) (?:(?:an?|the|his|her) )?(?:[\w-]+ )?(?:barn|stable|stall)s?\b/gi, 'in the barnroom'],
  [/\b(?:in|inside) (?:an?|the|his|her|their) (?:[\w-]+ )?(?:hut|cabin|cottage|shack|farmhouse)\b/gi, 'in the hutroom'],
  [
    /\b(?:in|inside|aboard|on|on board(?: of)?|through|along|down) (?:the (?:corridors?|hallways?|halls?|inside) of )?(?:an?|the|his|her|their) (?:[\w-]+ )?(?:space ?station|starship|mothership)\b/gi,
    'in the spacestation',
  ],
  [
    /\b(?:inside|aboard|on board(?: of)?|on) (?:an?|the|his|her|their) (?:[\w-]+ )?(?:spaceship|spacecraft|rocket)\b/gi,
    'in the spacestation',
  ],
  // Whoever does something in there isn't at its window.
  [
    /\b(?:in|inside) (?:his|her|the|an?) (?:[\w-]{1,20} )?tower\b(?=[^.;]{0,60}\b(?:candle|book|potion|cauldron|desk|table|bed|scroll|spell|floor)s?\b)/gi,
    'in the castlechamber',
  ],
  [
    /\b((?:candle|book|potion|cauldron|desk|table|bed|scroll|spell|floor)s?(?: [\w-]{1,20}){0,3}?) (?:in|inside) (?:his|her|the|an?) (?:[\w-]{1,20} )?tower\b/gi,
    '$1 in the castlechamber',
  ],
  [
    /\b(doors?|windows?) of (?:an?|the|his|her|their) (?:[\w-]+ )?(?:hut|cabin|cottage|shack|farmhouse)\b/gi,
    '$1 in the hutroom',
  ],
  // "It" is the bridge then, and not whoever is on it.
  [
    /\b((?:bridge|viaduct|aqueduct)\b[^.;]{0,60}? (?:and|as|while|until|but|before)) it (?=(?:then |suddenly |slowly )?(?:breaks?|collaps|crumbl|falls? apart|explod))/gi,
    '$1 the bridge ',
  ],
  // They fall by themselves; a tree that blossoms does something.
  [
    /(?<!(?:tree|flower|rose|bush|plant|lily|cactus|it|they|which|that|slowly|suddenly|then|and) )\b(?:falling )?(?:cherry |apple |almond )?blossoms\b/gi,
    'petals',
  ],
  // Whoever has the lid of something in their hands opens that.
  [
    /\b\p{L}{3,10}s (?:(?:off|up|open|away) )?(?:the |its )?(?:heavy |rusty |wooden |stone )?(?:lid|cover|cork) (?:off |from |of |on |away from ){1,2}(?=(?:an?|the|his|her|their|its) )/giu,
    'opens ',
  ],
  // What somebody wears says who it is, and is nothing that is done.
  [/(?<=\p{L} )wearing (?=(?:an?|his|her|the|only|no|[\p{L}-]{3,12}) )/giu, 'in '],
  [
    /\b(?:mountain|hill|heap|pile|mound|hoard|sea)s? of (?:gold(?:en)?|treasures?|coins|jewels)(?: coins)?\b/gi,
    'goldpile',
  ],
  [/\blight ?house keeper\b/gi, 'keeper beside a lighthouse'],
  [/\b(?:wanted )?poster(s?)\b/gi, 'wantedposter$1'],
  [/\bsun comes up\b/gi, 'sun rises'],
  [/\bsun goes down\b/gi, 'sun sets'],
  [/\b(?:turkey|chicken|goose) (?:leg|drumstick)(s?)\b/gi, 'drumstick$1'],
  [/\b(?:falls?|falling) in love with\b/gi, 'embraces'],
  [/\b(from|at|to|in) (?:an?|the|her|his|their) wedding\b/gi, '$1 the church'],
  [
    /\b(reads?|reading) (?:an?|the|his|her|their|some) (?:[\p{L}-]{2,12} ){0,2}(?:story|stories|tales?|poems?|fairytales?)\b/giu,
    '$1 a book',
  ],
  [/\b(?:acid|chemicals?|elixir|venom|antidote)\b/gi, 'potion'],
  [
    /\bpoisons? (?=(?:an?|the|his|her|their) (?:[\p{L}'’-]{2,14} ){0,2}(?:soup|wine|cup|drink|food|tea|beer|glass|goblet|apple|cake|well)\b)/giu,
    'pours potion into ',
  ],
  [/\b(?:plants?|gives?|places?|presses) an? (?:[\p{L}-]{2,12} )?kiss (?:on|to|onto) /giu, 'kisses '],
  [/\b(rub(?:y|ies))\b/gi, 'red gem'],
  [/\bemeralds?\b/gi, 'green gem'],
  [/\bsapphires?\b/gi, 'blue gem'],
  [
    /\blets? (it|them|(?:the|his|her|their) [\p{L}-]{2,14}) (?:fly|soar|float)(?: (?:away|off|up))?(?=$|[,.;]| (?:and|into|over)\b)/giu,
    '$1 flies away',
  ],
  [/\boverboard\b/gi, 'into the sea'],
  // Seen from its edge, a pool is a pond.
  [/\b(into|in) (an?|the|his|her|their) (?:[\p{L}-]{2,12} )?pool\b/giu, '$1 $2 pond'],
  [/\basteroid (?:field|belt)\b/gi, 'space'],
  [
    /\b(?:on|onto|across|over|at) (?:the (?:edge|surface|rim|top) of )?(?:an?|the|his|her|its) (?:[\w-]{2,12} )?(?:asteroid|comet|meteorite)\b/gi,
    'on the moonscape',
  ],
  [/ (?:with|by) a kiss\b/gi, ''],
  [/\bgets? (?:hit|shot)(?: (?:by|in|on|with) [^,.;]{2,30}?)? and /gi, ''],
  [/\b(?:have|has|having) an? pillow fight\b/gi, 'fighting with pillows'],
  // "Have a snowball fight"
  [
    /\b(?:have|has|having) an? (snow ?ball|(?:water )?balloon|pillow|pie|cake|egg|apple) fight\b(?! with)/gi,
    'throwing $1s at each other',
  ],
  [
    /\b(?:have|has|having) an? (snow ?ball|(?:water )?balloon|pillow|pie|cake|egg|apple) fight with\b/gi,
    'throwing $1s at',
  ],
  [/\b(?:have|has|having) an? (?:[\w-]+ ){0,2}?(?:fight|duel)\b/gi, 'fighting'],
  [/\band kiss\b/gi, 'and they kiss'],
  [/\bin class\b/gi, 'in a classroom'],
  [growing('angry|furious|mad|annoyed'), 'scowls'],
  [growing('scared|afraid|frightened|nervous|shocked|surprised'), 'gasps'],
  [growing('sad|upset|heartbroken'), 'cries'],
  [growing('happy|excited|proud'), 'smiles'],
  [/\bone another\b/gi, 'each other'],
  [/\bback and forth\b/gi, 'at each other'],
  [/\bsnow balls?\b/gi, 'snowballs'],
  [/\bice creams?\b/gi, 'icecream'],
  [
    /\b(?:jump|leap|hop)(s|ing)? from (?:one )?(?:roof(?:top)?|building) to (?:another|the next|roof(?:top)?|building)\b/gi,
    'run$1 across the rooftops',
  ],
  [/\b(?:dead )?(?:body|corpse)\b(?! of)/gi, 'dead man'],
  [
    /\b(?:call|phone)(s|ing)? (?:the police|a policeman|911|for help|an ambulance|somebody|someone)\b/gi,
    'talk$1 with a phone',
  ],
  [
    /\b((?:the|an?|his|her) (?:[\w-]+ )?[\w-]+)['’]s eyes (?:turn|glow|light up|become|flash|shine)(?:s|ing)?(?: (red|green|blue|yellow|white|purple|pink|orange|gold)| bright)?\b/gi,
    '$1 glares $2',
  ],
  [/\b(the|a) giant(?= (?!octopus|cactus|walrus)\p{L}+s\b)/giu, '$1 giant man'],
  [
    /\b(?:at|behind) the (?:wheel|helm) of (?:an?|the|his|her) (?:\w+ )?(?:air)?(?:ship|boat)\b/gi,
    'beside a wheel on the deck of a ship',
  ],
  // Seen from outside.
  [
    /\b(at|before|outside|towards?|to|in front of) (an?|the|his|her) (?:\w+ )?(?:hotel|school|museum|hospital|office|apartment|bank|police station|embassy|casino|theat(?:er|re)|court(?:house)?|restaurant|shop|store)\b/gi,
    '$1 $2 house',
  ],
  [/\bwindow ?-?(?:sill|ledge)\b/gi, 'windowsill'],
  // "A bear and her cub"
  [
    /\b(bear|wolf|lion|lioness|tiger|fox|leopard|panther|cat|dog)\b([^,.;]{0,20}?) and (?:her|his|its) (?:little |small |baby )?(?:cub|pup|kit|kitten|puppy|baby)\b/gi,
    '$1$2 and a little $1',
  ],
  // The towns of sheriffs are of wood.
  [
    /(?=\b(?:dusty|empty|deserted|western|old|small|street|town|village|main)\b)(?<=\b(?:sheriff|outlaw|gunslinger|cowboy|cowgirl|bandit)s?\b[^.]{0,90})\b(?:dusty |empty |deserted |western |old |small )*(?:street|town|village|main street)\b/gi,
    'frontier',
  ],
  [/\b(?:western|wild west|ghost) (?:town|village|street)\b/gi, 'frontier'],
  // Of chess, and not of courts.
  [
    /(?=\b(?:his|her|the|an?))(?<=\bchess\b[^.]{0,80})\b(?:his|her|the|an?) (?:king|queen|rook|bishop|pawn|knight)\b/gi,
    'a chess piece',
  ],
  [/(?=\bthe board)(?<=\bchess\b[^.]{0,90})\bthe board\b/gi, 'the chessboard'],
  [/\bchess players?\b/gi, 'man at a chessboard'],
  [/\b(?:bursts?|flies|swings?|creaks?|slides?) open\b/gi, 'opens'],
  [/\bplay(s|ing)? chess\b/gi, 'play$1 a chessboard'],
  [
    /\b(?:full of|filled with) (?:gold(?:en)? )?(?:gold|treasures?|coins|money|jewels)(?: of gold(?:en)?)?\b/gi,
    'with a goldpile',
  ],
  [/\bfull of (?=(?:\p{L}{3,10} )?\p{L}+s\b)/giu, 'with '],
  [/\b(?:a|one) (?:hundred|thousand|dozen) (?=\p{L}+)/giu, 'many '],
  [/\b(?:to|into|through|in) (?:hyperspace|warp(?: speed)?|light ?speed)\b/gi, 'away in space'],
  [/\b(lantern|candle)s? (float|drift)(s|ing)?(?= (?:on|down|along) )/gi, 'paper $1s $2$3'],
  [/\b(?:the|an?|his|her|their) (?:[\w-]{1,20} )?army\b(?! of)/gi, 'the soldiers'],
  [/\bburns? (?:up )?(?:in)?to (?:ash|ashes|dust|smoke)\b/gi, 'burns and dissolves'],
  [/\bpicks? (?:the|an?) lock\b/gi, 'unlocks a door'],
  [
    /\basks? ((?:an?|the|his|her) (?:[\w-]{1,20} ){0,2}?[\w-]{1,20}|her|him) (?:to dance|for a dance)\b/gi,
    'dances with $1',
  ],
  [/\b(danc(?:es?|ing)) at (?:an?|the) (?:(?:dance|wild|crazy|big|house) )?party\b/gi, '$1 in a disco'],
  // What is worn at a prom is worn elsewhere, too.
  [/\bprom (?=(?:dress|gown|suit|tuxedo|outfit)\b)/gi, ''],
  [/\bprom(?: night)?\b/gi, 'ballroom'],
  [/\b(?:turns?|crumbles?|burns?|falls?|decays?|collapses?) (?:in)?to (?:ash|ashes|dust|smoke|sand)\b/gi, 'dissolves'],
  // Water and land become that as they are.
  [
    /(?<!\b(?:water|sea|ocean|river|lake|pond|snow|sand|ground|grass|street|road|earth|floor|land|desert|field|meadow)s? )\b(?:turns?|freezes?) (?:in)?to (?:stone|ice|gold)\b/gi,
    'turns into a statue',
  ],
  [
    /\b(?:draws?|paints?|traces?) (?:[\w-]{1,20} )?(?:runes?|symbols|sigils?|magic circles?|pentagrams?)(?: in the air)?\b/gi,
    'casts a spell',
  ],
  [/\bstrikes? (?:midnight|noon|twelve|one|three|six)\b/gi, 'shakes at night'],
  [/\b(?:in|into|through|over) (?:an?|the|every|some|all the) (?:[\w-]{2,12} )?puddles?\b/gi, 'in puddles'],
  [/\bgutter\b/gi, 'stream'],
  [
    /\b(?:outside|around|past|near|in front of|(?:away )?from|towards?) (?:an?|the|his|her|their) (?:[\w-]{1,20} )?(?:space ?station|spaceship)\b/gi,
    'beside a satellite in space',
  ],
  [/\bspace ?station\b/gi, 'shipinside'],
  [/\b(?:his|her|the|an?) tool\b/gi, 'a hammer'],
  [/\bcandles? (?:of|from) (?=(?:his|her|the|an?) )/gi, 'candles on '],
  [/\b(?:figure|silhouette)(s?)\b(?! skat)/gi, 'man$1'],
  [/\b(walks?|runs?|drives?|hops?|jumps?|strolls?) (?:over|across) the moon\b/gi, '$1 on the moon'],
  [/\bmusic ?box\b/gi, 'musicbox'],
  [/\bslow[- ]danc(es?|ing)\b/gi, 'danc$1'],
  [
    /\b(?:in|on|across|over|through|to|from|off) (?:an?|the) (?:[\w-]+ ){0,2}?(?:icy?|frozen|snowy|ice) (?:[\w-]+ )?planet\b/gi,
    'on a glacier',
  ],
  [
    /\b(?:in|on|across|over|through|to|from|off) (?:an?|the) (?:[\w-]+ ){0,2}?(?:jungle|forest|green) planet\b/gi,
    'in a jungle',
  ],
  [/\b(?:in|on|across|over|through|to|from|off) (?:an?|the) (?:[\w-]+ ){0,3}planet\b/gi, 'on mars'],
  [/\b[Mm]y (?:main )?(?:character|hero|heroine|oc|protagonist) (?:named |called )?(?=\p{Lu})/gu, ''],
  [/\bcatch(?:es|ing)? (?:on )?fire\b/gi, 'burns'],
  [/\b(?:burst(s?)|go(?:es)? up) in(?:to)? (?:flames|fire)\b/gi, 'burns'],
  [
    /\b(?:is|are|gets?) reborn\b|\bris(?:es|ing) (?:again )?(?:out of|from) (?:its|the|his|her) (?:own )?ashes\b/gi,
    'appears',
  ],
  [/\b(fire|shoot)(s?) (?:an?|one|two|some|several) (?:warning )?shots?\b/gi, 'shoot$2'],
  [/\b(?:some |golden )?(?:glitter|fairy dust|pixie dust|stardust|magic dust|sparkles)\b/gi, 'magic'],
  [/\b(?:in|inside) (?:his|her) (?:[\w-]{2,12} )?tower\b/gi, 'in the castlechamber'],
  // Two who have to do with each other are inside.
  [
    /(?=(?:in|inside))(?<=\b(?:you|me|him|her|them|each other|together|tea|table|bed|book)\b[^.;]{0,40} )(?:in|inside) (?:an?|the|his|her) (?:[\w-]{2,12} )?lighthouse\b/gi,
    'in the castlechamber',
  ],
  // Out of what is open by then.
  [
    /(?<=\bopen(?:s|ing)? [^.]{2,60}?\b(?:and|as|while|,) )(?:(?:an?|the|some) )?(?:(?:golden|bright|warm|blinding|white|green|blue|red|magical|strange) ){0,2}(?:lights?|glow) (?:shines?|falls?|streams?|pours?|spills?|glows?|bursts?|floods?|comes?)(?: out)?(?: (?:of it|from it|from inside|on|in|into|onto|over|across)(?: (?:his|her|him|the) ?(?:face|room|eyes)?)?)?(?=$|[,.;]| (?:and|while|as)\b)/gi,
    'it glows',
  ],
  [/\b(?:an? |the |some )?(?:motorcycle|motorbike|biker) gang\b|\b(?:some )?bikers\b/gi, 'three men on motorcycles'],
  [/\bbiker\b/gi, 'man on a motorcycle'],
  [
    / to join (?:the |its |his |her |their )?(?:hundreds|thousands|many|dozens|others?|rest|friends|party|dance|fun)\b[^,.;]{0,30}/gi,
    '',
  ],
  [/\bpapers?\b(?! (?:(?:air)?planes?|boats?|lanterns?|cranes?|bags?|hats?|stars?|ships?|cups?))/gi, 'letter'],
  [/\baircraft carrier\b/gi, 'ship'],
  [/\bseeds?\b/gi, 'sprout'],
  [/\b(?:the|an?|his|her|their) (?:[\w-]{2,12} )?family\b(?! of)/gi, 'the people'],
  [/\b(?:on|at|in) an? (?:roof ?top|roof) party\b/gi, 'on a rooftop'],
  [/\b(?:an?|the) (?:[\w-]{2,12} )?drawbridge\b/gi, 'a bridge before a castle'],
  [/\bjoust(s|ing)?\b/gi, 'fight$1 on horses'],
  [/\bfishing (?=(?:boat|ship|vessel|trawler)s?\b)/gi, ''],
  [
    /\b(?:an? |the )?(?:(?:single|lone|small|silent) )?tears? (?:falls?|drops?|drips?) (?:on|onto) (?:the|her|his) (?:letter|paper|page|book|floor|ground|photo|picture|ring|pillow)\b/gi,
    'cries',
  ],
  [/\btips? (?:his|her|its) hat\b/gi, 'salutes'],
  [/\b(?:trash|garbage|rubbish) ?(?:can|bin)(s?)\b|\bdustbin(s?)\b/gi, 'trashcan$1$2'],
  [/\b(?:in|into|inside) (?:an?|the) (?:boxing |wrestling )?ring\b/gi, 'in a gym'],
  [/\b(?:walk|come|step|float|glide)s? (?:out of|through) (?:an?|the) (?:[\w-]{2,12} )?wall\b/gi, 'appears'],
  [/\btower of (?:toy |wooden )?(?:blocks|bricks|cards|cubes|cups)\b/gi, 'toy tower'],
  // Whoever has tears on their face cries.
  [
    /\b(?:an? |the )?(?:(?:single|lone|small|silent) )?tears? (?:slowly )?(?:runs?|rolls?|streams?|falls?|trickles?|slides?|flows?|drips?) (?:down|from|over|across) her (?:cheeks?|face|eyes?)\b|\btears (?:fill|well up in) her eyes\b/gi,
    'she cries',
  ],
  [
    /\b(?:an? |the )?(?:(?:single|lone|small|silent) )?tears? (?:slowly )?(?:runs?|rolls?|streams?|falls?|trickles?|slides?|flows?|drips?) (?:down|from|over|across) his (?:cheeks?|face|eyes?)\b|\btears (?:fill|well up in) his eyes\b/gi,
    'he cries',
  ],
  [
    /\b(?:on|at|before|in front of) (?:an?|the|his|her|their) (?:doorstep|porch|front steps|front door)\b/gi,
    'before a house',
  ],
  [
    /\b(?:museum|shop|store|bank|office|hotel|apartment|mansion|house|prison|hospital|school|bedroom|kitchen|attic) window(s?)\b/gi,
    'window$1',
  ],
  // From a street nobody sees what is inside: its houses stand behind them.
  [
    /(?=into )(?<=\b(?:town|street|village|frontier|road|city|alley|square)\b[^.]{0,80}\b(?:walks|goes|runs|steps|strides|storms|rushes|staggers) )into (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:saloon|bar|tavern|inn|pub|shop|store|caf[eé]|restaurant|hotel|bank|house|office|theat(?:er|re)|church)(?=$|[,.;]| and\b)/gi,
    'into the shadows',
  ],
  [/ (?:who|that|which) (?:is|are) (?=\p{L}{2,}ing\b)/giu, ' '],
  // Which of them it is, and nothing that is done.
  [/ (?:who|that|which) (?:was|were|is|are|had been|has been) \w+(?: (?:behind|alone|there|away))?\b/gi, ''],
  [/\btoy (?=robots?|cars?|trains?|soldiers?|ships?|dragons?)/gi, 'little '],
  [/\btown ?square\b/gi, 'town'],
  [/\b(?:tower|castle) windows?\b/gi, 'tower'],
  [/\bwindows? of (?:an?|the|her|his) (?=(?:\w+ )?(?:tower|castle)\b)/gi, ''],
  [/\bempty room\b/gi, 'studio'],
  [/\b(comes?|coming) home\b/gi, '$1 into the livingroom'],
  // Where furniture stands, that is inside.
  [
    /(?= in (?:an?|the|his|her|their|my|our))(?<=\b(?:piano|harp|sofa|bed|armchair|fireplace|bookshelf|desk|cradle|mirror|wardrobe)\b[^.;]{0,60}) in (?:an?|the|his|her|their|my|our) ((?:(?:old|big|small|little|quiet|dark|empty) )?)(?:house|mansion|cottage|home)(?=$|[,.;]| (?:and|at|by|while|as|with|on|in)\b)/gi,
    ' in the $1livingroom',
  ],
  [/\b(fl(?:y|ies|ying)|pass(?:es)?|soars?|glides?) (?:high )?overhead\b/gi, '$1 past'],
  [/\bshipwrecks?\b/gi, 'sunken ship'],
  [
    /\b(an?|the) ((?:[\w-]{2,14} )?)(city|town|village|forest|castle|house|ship|barn|church|palace|tower) (?:in flames|on fire|ablaze)\b/gi,
    '$1 $2burning $3',
  ],
  [/\b(?:between|among|past|through|over) (?:(?:the|tall|huge|giant|glass) ){0,2}skyscrapers\b/gi, 'through the city'],
  [/\bfemme fatale\b/gi, 'woman in a black dress'],
  [
    /\bthe wind (?:blows|carries|takes|snatches|carrying) (?:away |off )?(the hat|(?:an?|the|his|her) (?!up\b|away\b|off\b|over\b|into\b|high\b)[\w' -]{2,24}?)( of an? \w{2,12})?(?: away| off)?(?=$|[,.;]| and\b)/gi,
    '$1$2 flies away in the wind',
  ],
  [
    /\b(?:(?:are )?(?:stand|wait|huddl|sit|walk|squeez)(?:e?s|e|ing)? )?(?:(?:close )?together |close )?(?:under|beneath|below) (?:one|the same|a single|a shared) (?=(?:[\w-]{2,12} )?umbrella\b)/gi,
    'share an ',
  ],
  [
    /\b(?:stands?|gets?|standing|getting) up (?=out of (?:the|an?) (?:[\w-]{2,10} )?(?:river|lake|sea|water|ocean|swamp|pond)\b)/gi,
    'rises ',
  ],
  // What they bring is seen with them.
  [
    /(?= to (?:deliver|bring))(?<=\b(?:rows?|rowing|sails?|sailing|walks?|walking|runs?|running|rides?|riding|comes?|goes|drives?)\b[^.;,]{0,50}) to (?:deliver|bring) (?=(?:an?|the|his|her|one) (?:[\w-]{2,10} )?(?:letter|parcel|package|gift|postcard|message|flowers|bouquet|box)\b)/gi,
    ' with ',
  ],
  // Whoever steers stands there anyway.
  [/(?= at (?:the|its|her|his))(?<=\b(?:boat|barge)\b[^.;]{0,90}) at (?:the|its|her|his) tiller\b/gi, ''],
  // Nobody knows which is which, unless by their colours.
  [
    /\b(?:the |two |both |the two )(?:(?:huge|big|giant|great|enormous|medieval|opposing|enemy) )?armies (?:are )?(?:fight|clash|crash|charge|battle|collid|meet|run|attack|march|fac)(?:e?s|e|ing)?(?: (?:off|in battle|(?:into|towards?|at|with|against) each other|each other))?\b/gi,
    'four knights battle four knights in red armour',
  ],
  // Whoever shoots at a castle isn't there.
  [
    /\b((?:fir|shoot|throw|hurl|launch|attack)\w{0,4}\b[^,.;]{2,30}) at (an?|the) (?=(?:[\w-]{2,14} )?(?:castle|fortress|fort|palace|tower|house|church|lighthouse)\b)/gi,
    '$1 against $2 ',
  ],
  [/\b(?:grave|head)stone(s?)\b/gi, 'tombstone$1'],
  [/\bbring(?:s|ing)? ((?:an?|the|his|her|their) (?:[\w-]{2,14} ){0,2}?[\w-]{2,14}) (?:back )?to life\b/gi, 'wakes $1'],
  [/\bcom(?:es?|ing) (?:back )?(?:to life|alive)\b/gi, 'dances'],
  [
    /\b(an?|the) ((?:[\w-]{2,14} )?)giant(?=$|[,.;]| (?:and|who|that|in|on|at|with|walks|stomps|eats|sleeps|sits|picks|grabs|laughs)\b)/gi,
    '$1 $2giant man',
  ],
  [/\b(?:an?|the) (?:elevator|lift)(?: doors?)? opens\b/gi, 'a door opens'],
  [
    /(?<=\b\w{3,14} )(?<!\b(?:his|her|their|my|the|two|both|old|with|clasped|of) )hands (?=(?:an?|the|him|her|his|them|over) )/gi,
    'gives ',
  ],
  [/\bteach(?:es|ing)? (his|her|their|an?|the) (\w{2,16}) (?:how )?to (?=\w)/gi, 'watches $1 $2 '],
  // Whoever is seen by people below is seen with them, from outside.
  [
    /\b(?:from|on|at|onto|of) (?:(?:an?|the|his|her|their) )?(?:[\w-]{1,16} )?balcony\b(?=[^.]{0,80}\b(?:below|beneath|crowds?|people|subjects|villagers|citizens|fans)\b)/gi,
    'on a palacebalcony',
  ],
  [/\b(?:below|under|beneath) (?:an?|the|his|her) (?:[\w-]{1,16} )?balcony\b/gi, 'before a palacebalcony'],
];

/**
 * Read it from the inside out: the four imported lists go first, then asGrownUp and the others up
 * to asFolk, then SAME, and withLandsWithin last. Each step gets the text as the one before left
 * it, so a moved step meets other words. SAME also feeds itself: "opens his fridge and theres a
 * tiny city inside" becomes "opens his fridge and a tiny city appears in it", and the toytown pair
 * looks for just that "appears in it". Likewise "on a rocket" becomes "in the spacestation", which
 * a later pair makes "in the shipinside". Before rewording a replacement, search the later
 * patterns for its words.
 */
export const inOwnWords = (told: string) =>
  withLandsWithin(
    retold(
      asFolk(
        asSeenDaily(
          asBefore(
            asAged(
              atKnownPlaces(
                asCousins(
                  inTruth(asPresent(atPanes(asGrownUp(retold(told, [...COMPANY, ...ABOARD, ...PAIRED, ...TELLINGS]))))),
                ),
              ),
            ),
          ),
        ),
      ),
      SAME,
    ),
  );
