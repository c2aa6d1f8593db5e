/*
 * Names the action that two people share in a sentence. Two ordered tables pair patterns with
 * actions: the first holds specific phrases, the second looser verbs that are tried when no phrase
 * fits. One lookup serves both. It lowercases the text and takes the first matching row, so row
 * order settles any sentence that fits several rows. The full search then treats dancing apart,
 * because the same verb can end as a waltz, a lively dance or no shared action at all. The
 * patterns are built once, when the module loads, and keep no state between calls.
 */
import { ANIMALS_WITH_HUMAN_BODY } from './humanizeAnimals';
import type { PairActionName } from './pairActions';

/**
 * Alternatives for a person, spliced as text into the patterns below. No group surrounds the whole
 * list, so each pattern must wrap it in (?:...), or the bars would split the entire pattern. The
 * doubled backslash in grand\\w{2,9} is needed inside a string; with two to nine further letters
 * it takes in both grandma and grandchildren. A word added here widens reunite, threaten, shove,
 * support, spoon and bear all at once, and it must be in lower case, like the text it is compared
 * with.
 */
const WHO =
  'sisters?|brothers?|bab(?:y|ies)|sons?|daughters?|mothers?|fathers?|mum|mom|dad|wife|husband|grand\\w{2,9}|(?:girl|boy)?friends?|child(?:ren)?|boys?|girls?|patients?|m[ae]n|wom[ae]n|soldiers?|knights?|kings?|queens?|princes?|princess|prisoners?|wizards?|witch|el(?:f|ves)|dwar(?:f|ves)|pirates?|sailors?|warriors?|lover|bride|groom|nurse|monk|nun|samurai|viking|orphans?|beggars?|travell?ers?|strangers?|vampire|giant|troll|goblin';

/**
 * Row order is part of the meaning. Pulling someone close and kissing stands before merely pulling
 * close, or it would end as a hug. Likewise, throwing snowballs at each other gives snowballs,
 * throwing a snowball at a boy gives snowball, and throwing a shoe at him falls through to pelt.
 * Gaps such as [^,.;]{2,30} stop at punctuation, so a verb isn't joined to a word in the next
 * clause. Lookaheads drop near misses: running to his mother's arms is reunite, but running to his
 * mother's house isn't.
 */
const PHRASES_FOR_PAIR_ACTIONS: [RegExp, PairActionName][] = [
  [/\bback to back\b/, 'backToBack'],
  [/\bkneel\w*\b[^;!?]{0,80}\b(?:offer|giv|present|show|hold)\w* (?:[\w-]{1,12} ){1,5}ring\b/, 'propose'],
  [/\bshoetying\b/, 'tieShoe'],
  [/\bfacewiping\b/, 'touchFace'],
  [
    new RegExp(
      `\\brun(?:s|ning) (?:up |back )?(?:to|towards?|into) (?:each other|one another|him|her|them|(?:his|her|their) (?:[\\w-]{2,12} )?(?:${WHO}|arms))\\b(?!['’]s (?!arms))`,
    ),
    'reunite',
  ],
  [/\bpoking (?:an?|the|his|her|another)\b/, 'poke'],
  [/\btickling\b/, 'tickle'],
  [/\bdragging (?:an?|the|his|her|another)\b/, 'drag'],
  [/\bdressfastening\b/, 'fasten'],
  [/\bstraightening (?:an?|the|his|her|another)\b/, 'straighten'],
  [
    /\b(?:cast|hurl|shoot|throw|launch|fling|blast|conjur|send|firing)\w{0,4} [^,.;]{0,24}\b(?:fire ?balls?|fire|flames?)\b[^,.;]{0,14}\b(?:at|against|towards?|on)\b/,
    'burn',
  ],
  [
    /\b(?:cast|hurl|shoot|throw|launch|fling|conjur|send|strik)\w{0,4} [^,.;]{0,24}\blightning\b[^,.;]{0,14}\b(?:at|against|towards?|on)\b/,
    'strike',
  ],
  [
    /\b(?:cast|hurl|shoot|throw|launch|fling|send|us|putt)\w{0,4} [^,.;]{0,24}\b(?:spells?|magic|curse|hex|ice|frost|energy)\b[^,.;]{0,14}\b(?:at|against|towards?|on)\b|\b(?:enchant|bewitch|curs|hypnoti[sz])(?:es|ing|s) (?:an?|the|his|her)\b/,
    'enchant',
  ],
  [/\b(?:cry|sob|weep)(?:s|ing|bing) (?:on|in|into) [^,.;]{2,30}\b(?:shoulders?|arms)\b/, 'hug'],
  [/\b(?:pull|dragg|hold)(?:s|ing) [^,.;]{2,30} close\b[^,.;]{0,20}\bkiss(?:es|ing)\b/, 'kiss'],
  [/\b(?:pull|dragg|hold)(?:s|ing) [^,.;]{2,30} close\b/, 'hug'],
  [/\b(?:jump|leap|fall|sink)(?:s|ing) into [^,.;]{2,30}\barms\b/, 'hug'],
  [/^(?!.*\bumbrella).*\b(?:rest|lean|lay)(?:s|ing) (?:his|her) head on [^,.;]{2,30}\bshoulders?\b/s, 'hug'],
  [/\b(?:cuddl|snuggl)(?:es|ing) (?:up )?(?:on|in|under|by|together)\b/, 'hug'],
  [/\b(?:put|lay|wrap|throw)\w{0,4} (?:his|her|their|an) arms? a?round (?:an?|the|his|her|him|each)\b/, 'hug'],
  [/\bserenad(?:es|ing)\b/, 'serenade'],
  [/\bcarry(?:ing|ies) [^,.;]{2,30} on (?:his|her) shoulders\b/, 'shoulder'],
  [/\bcarry(?:ing|ies) [^,.;]{2,30} on (?:his|her) back\b|\bpiggy ?back/, 'piggyback'],
  [/\bslap(?:s|ping)\b/, 'slap'],
  [/\bhandkissing\b/, 'kissHand'],
  [
    /\b(?:shoot-?outs?|gun ?fights?|gun ?slingers? (?:duel|fight)\w*)\b|\b(?:cowboys?|sheriffs?|gangsters?|outlaws?|bandits?|gunslingers?)\b[^.;]{0,60}\b(?:duel\w*|fight\w*|face off|facing each other)\b|\bshooting at each other\b/,
    'shootout',
  ],
  [
    new RegExp(
      `\\b(?:point|aim|hold)(?:s|ing) (?:an?|the|his|her) (?:[\\w-]{2,12} )?(?:gun|pistol|revolver|rifle)s? (?:at|to)\\b|\\b(?:shoot|threaten|execut)(?:s|ing) (?:at )?(?:an?|the|his|her) (?:[\\w-]{2,12} ){0,2}(?:${WHO}|gangster|sheriff|cowboy)\\b`,
    ),
    'threaten',
  ],
  [
    /\b(?:throw|splash|toss|pour|empty|spill)(?:e?s|ing) (?:(?:an?|the|his|her|some) )?(?:glass of |cup of |[\w-]{2,12} )?(?:wine|water|drink|beer|coffee|champagne)\b[^,.;]{0,12}\b(?:in|into|at|over|on)\b/,
    'drench',
  ],
  [/\bpick(?:s|ing) [^,.;]{2,30}\bpockets?\b/, 'rob'],
  [/\b(?:strangl|chok|throttl)(?:es|ing) (?:an?|the|his|her|another)\b/, 'choke'],
  [/\bstab(?:s|bing) (?:an?|the|his|her|another)\b/, 'stab'],
  [
    new RegExp(
      `\\b(?:push|shov|throw|toss)(?:es|s|ing) (?:an?|the|his|her|another) (?:[\\w-]{2,12} ){0,2}(?:${WHO}|nobleman|lord)\\b(?!['’]s)(?! (?:an?|the|in an?|on an?|on the swing|to (?:an?|the|his|her) (?:[\\w-]{2,12} )?(?:${WHO}))\\b)`,
    ),
    'shove',
  ],
  [
    /\b(?:rais|lift|hold)(?:es|s|ing) (?:his|her|an?|the) (?:[\w-]{2,12} )?(?:sword|axe|spear|hammer|club|fists?|arms) over (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:defeated|fallen|beaten|dead|dying|wounded|enemy|rival|opponent)\b/,
    'vanquish',
  ],
  [
    /\b(?:stand|tower|loom|triumph)\w{0,3} over (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:defeated|fallen|beaten|dead|dying|slain|wounded|unconscious|vanquished|sleeping) /,
    'vanquish',
  ],
  [
    /\b(?:kneel|cry|weep|mourn|griev|pray|crouch|bend|lean)\w{0,4} (?:down )?(?:beside|over|next to|by|at) (?:the body of )?(?:an?|the|his|her) (?:[\w-]{2,12} )?(?:fallen|dead|dying|slain|wounded|unconscious|injured|murdered) (?!bod)|\b(?:over|beside) the (?:dead |lifeless )?body of /,
    'mourn',
  ],
  [
    /\bhold\w{0,3} (?:the )?hands? of (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:dying|sick|wounded|ill|sleeping|injured|old) /,
    'watchOver',
  ],
  [
    new RegExp(
      `\\blean(?:s|ing) (?:heavily )?(?:on|against) (?:an?|the|his|her) (?:[\\w-]{2,12} )?(?:${WHO}|squire|comrade)\\b(?!['’]s (?!shoulder|arm))`,
    ),
    'support',
  ],
  [/\b(?:operat(?:es|ing) on|doing surgery on|performing surgery)\b/, 'operate'],
  [
    /\b(?:tuck(?:s|ing)|put(?:s|ting)) [^,.;]{2,40} (?:in|into|to) bed\b|\btuck(?:s|ing) [^,.;]{2,30} in\b|\b(?:sits?|sitting|watch(?:es|ing)|waiting|pray(?:s|ing)) (?:at|by|beside|over) [^,.;]{0,30}\b(?:sick|ill|dying|sleeping|wounded|bedside|deathbed|sick ?bed)\b|\b(?:kiss|wak)(?:es|ing) (?:up )?(?:an?|the|his|her) (?:[\w-]{2,12} )?(?:sleeping|sick|dying)\b|\blullaby\b|\bsing(?:s|ing) [^,.;]{2,30} to sleep\b/,
    'watchOver',
  ],
  [/\b(?:tap|touch)\w{1,4} [^,.;]{0,30}\bshoulders? with [^,.;]{0,12}\bsword\b/, 'dub'],
  [
    /\b(?:photograph|film)(?:s|ing)\b|\btak(?:es|ing) [^,.;]{0,20}\b(?:pictures?|photos?|photographs?|portraits?) of\b/,
    'photograph',
  ],
  [/\bsnow ?ball fight\w{0,3}\b|\bthrow(?:s|ing) snow ?balls? at each other\b/, 'snowballs'],
  [/\bthrow(?:s|ing) (?:an? |some |the )?(?:[\w-]{2,12} )?snow ?balls? at\b/, 'snowball'],
  [/\b(?:throw|toss|hurl)(?:s|es|ing) [^,.;]{2,30} at\b/, 'pelt'],
  [/\bhelp(?:s|ing) [^,.;]{2,40}\b(?:up|out of|across|walk|stand|down|home|over|cross)\b/, 'support'],
  [
    /\b(?:sit(?:s|ting)|on) [^,.;]{0,20}['’]s lap\b|\bwith (?:an?|the|his|her) [^,.;]{2,20} (?:on|in) (?:his|her) lap\b/,
    'lap',
  ],
  [
    /\btwo [^,.;]{2,30}\b(?:carry|lift|mov|haul|dragg)ing (?:an?|the|their) (?:[\w-]{2,12} ){0,2}(?:piano|sofa|couch|table|wardrobe|bed|chest|log|boat|canoe|stretcher|crate|box|coffin|mattress|tree|statue|barrel|painting|mirror|carpet|net|deer|pig|treasure)\b/,
    'haul',
  ],
  [
    /\bpour(?:s|ing) [^,.;]{2,30} (?:for|to|at) (?:an?|the|his|her|their)\b|\bpour(?:s|ing) (?:his|her|an?|the) \w{3,12} (?:some |a cup of )?(?:tea|coffee)\b/,
    'pour',
  ],
  [
    /\bhid(?:es|ing) behind (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:mother|father|mom|mum|dad|parents?|brother|sister|friend|grand\w{2,8}|wife|husband|teacher|knight|m[ae]n|wom[ae]n)\b/,
    'shelter',
  ],
  [
    /\b(?:sit(?:s|ting)|rid(?:es|ing)|perch(?:ed|ing)|carried|up) on (?:an?|the|his|her) [^,.;]{2,20}['’]s shoulders\b/,
    'shoulder',
  ],
  [
    new RegExp(`\\bfeed(?:s|ing) (?:[^,.;]{2,30} to )?(?:an?|the|his|her) (?:[\\w-]{2,12} ){0,2}(?:${WHO})\\b`),
    'spoon',
  ],
  [/\b(?:interrogat|question)(?:es|ing|s) (?:an?|the|his|her)\b/, 'interrogate'],
  [/\b(?:feed|read|sing|bring)(?:s|ing) [^,.;]{2,40}\bin (?:his |her |the )?bed\b/, 'watchOver'],
  [/\b(?:braid|plait)(?:ing|s (?:an?|the|his|her|their)) /, 'braid'],
  [/\b(?:comb|brush)(?:e?s|ing) (?!(?:his|her|their) (?:own |long |\w+ )?(?:hair|beard|teeth)\b)/, 'comb'],
  [
    /\b(?:cut|trimm|styl|dy|dye|colou?r)(?:s|es|ing|ting) [^,.;]{2,40}\bhair\b|\b(?:giv|gett)\w{1,3} [^,.;]{0,40}\bhair ?cut\b|\bhairdressing\b/,
    'trim',
  ],
  [/\bshav(?:es|ing) (?!(?:his|her)(?: own)? (?:beard|face|legs|head)\b)/, 'shave'],
  [
    /\b(?:do|putt|apply)(?:es|s|ing) [^,.;]{0,40}\b(?:make-?up|lipstick)\b|\bpaint(?:s|ing) [^,.;]{2,40}['’]s (?:face|cheeks?|lips|nails)\b|\bface ?painting\b/,
    'paintFace',
  ],
  [/\btattoo(?:ing|s (?:an?|the|his|her)) /, 'ink'],
  [
    /\b(?:vaccinat|inject)(?:es|s|ing)\b|\bgiv(?:es|ing) [^,.;]{0,40}\b(?:shots?|injections?|vaccines?|jabs?|needle)\b/,
    'inject',
  ],
  [
    /\b(?:(?:bandag|treat|stitch|heal)(?:es|s|ing)|nurs(?:ing|es (?:an?|the|his|her)))\b|\b(?:dress|clean|tend)(?:es|s|ing) (?:to )?[^,.;]{0,30}\b(?:wounds?|wounded|injur\w{1,4})\b|\bpatch(?:es|ing) up\b|\bputting (?:an? )?(?:bandage|band-?aid|plaster) on\b/,
    'bandage',
  ],
  [/\bdentists?\b[^,.;]{0,40}\b(?:pull|examin|treat|check|drill|fix|clean)\w{1,4}\b/, 'drill'],
  [
    /\b(?:doctor|nurse|medic|vet|physician)s?\b[^,.;]{0,40}\b(?:examin|check|listen)\w{1,4}\b|\blistening to [^,.;]{2,40}\bheart(?:beat)?\b/,
    'listen',
  ],
  [/\bmassag(?:es|ing)\b|\brub(?:s|bing) [^,.;]{2,40}\b(?:shoulders|back|neck)\b/, 'massage'],
  [/\bmeasur(?:es|ing)\b/, 'measure'],
  [/\b(?:arrest|handcuff)(?:s|ing)\b|\btaking [^,.;]{2,30} into custody\b/, 'arrest'],
  // If an animal steals something, or a person takes it from a table, no person robs another.
  [
    new RegExp(
      `(?<!\\b(?:monkey|goat|${ANIMALS_WITH_HUMAN_BODY}) )\\b(?:steal(?:s|ing)|pick ?pocket(?:s|ing)|rob(?:s|bing))\\b(?! (?:[\\w-]{1,12} ){1,4}from (?:an?|the) (?:window|tables?|shelf|counter|kitchen|shop|market|stall|museum|jar|oven|tree|garden))`,
    ),
    'rob',
  ],
  [/\b(?:bit(?:es|ing)|drink(?:s|ing) [^,.;]{0,20}\bblood|suck(?:s|ing) [^,.;]{0,20}\bblood)\b/, 'bite'],
  [
    /\bcrown(?:s|ing) (?:an?|the|his|her)\b|\b(?:put|plac|set|lay)(?:s|es|ing|ting) (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:crown|tiara|wreath|diadem) on\b/,
    'crown',
  ],
  [/\b(?:bride|groom|newly ?weds)\b[^.;]{0,40}\bkiss(?:es|ing)?\b(?! (?:an?|the) hand)/, 'kiss'],
  [
    /\b(?:marry|getting married|exchang(?:e|ing) (?:rings|vows)|(?:say|tak|speak)ing (?:their )?vows|at the altar|newly ?weds|holding both hands)\b/,
    'marry',
  ],
  [/\bhigh[- ]?fiv\w{1,3}\b/, 'greet'],
  [/\b(?:toast(?:s|ing)|clink\w{0,3}|rais(?:e|ing) (?:their|a) glass(?:es)?)\b/, 'toast'],
  [/\bread(?:s|ing) [^,.;]{0,40}\b(?:to|with) (?:an?|the|his|her|their)\b|\bbedtime stor(?:y|ies)\b/, 'read'],
  [/\bpillow ?fight\w{0,3}\b|\bfight\w{0,3} with (?:\w{2,12} )?pillows\b/, 'pillows'],
  [
    /\bsword ?fight\w{0,3}\b|\b(?:duel\w{0,4}|fencing|crossing swords)\b(?![^,.;]{0,30}\b(?:pistols|wands|magic|guns)\b)|\bfight\w{0,3} with (?:\w{2,12} )?(?:swords|katanas|sabres|lightsabers)\b/,
    'duel',
  ],
  [/\bplay(?:s|ing) (?:catch|ball|frisbee)\b/, 'toss'],
  [
    /\b(?:giv|hand|pass|offer|present)(?:es|s|ing) (?:an?|the|his|her|their) (?:(?!(?:to|hand|hug|kiss|haircut)\b)[\w-]{2,12} ){1,2}(?:an?|the|some|his|her|two) /,
    'give',
  ],
];

/**
 * Order counts here too: two boys fighting over a toy meet the tug row before the fight row, and a
 * prince dancing with a princess meets waltz before dance. The first bear row refuses a following
 * hostage, prisoner, by or 's, so holding a boy hostage isn't read as carrying him. Some verbs
 * stand in both tables with different results. Measuring is caught by the first table as measure,
 * while measured fits only the mend row here. Moving a verb between the tables therefore changes
 * which action wins.
 */
const DEEDS: [RegExp, PairActionName][] = [
  [
    /\b(?:hold|cradl|carry)(?:ing|e?s|ies) (?:an?|the|his|her) (?:[\w-]{2,12} ){0,2}(?:son|daughter|child|kid|girl|boy|grand(?:son|daughter|child)|brother|sister)\b(?! (?:by|back|hands?|hostage|prisoner)\b|['’]s)/,
    'bear',
  ],
  [/\bshouldering\b/, 'shoulder'],
  [/\bcatch(?:ing|es) (?:an?|the|his|her) (?:falling|fainting|unconscious|collapsing) /, 'bear'],
  [
    new RegExp(
      `\\b(?:carry|rescu|sav|lift)(?:ing|ies|es) (?:an?|the|his|her) (?:[\\w-]{2,12} ){0,3}(?:${WHO}|comrade)\\b(?!['’]s)`,
    ),
    'bear',
  ],
  [/\barm[- ]?wrestl\w*/, 'wrestle'],
  [
    /\b(?:play\w{0,4}|over a game of|over (?:an? |the |their )?) ?(?:\w+ )?(?:chess|cards|dice|checkers|poker|dominoes|backgammon|a board game|board games)\b|\bchessboard\b/,
    'play',
  ],
  [
    /\b(?:fight\w*|argu\w+|quarrel\w*|struggl\w+|squabbl\w+) (?:over|about|for)\b|\btug\w*\b|\bpull\w* (?:at|on) /,
    'tug',
  ],
  [/\b(?:knight(?:s|ing|ed)|dub(?:s|bing|bed)) (?:an?|the|his|him|her)\b/, 'dub'],
  [/\b(?:kneel\w*|bow(?:s|ed|ing)?) (?:down )?(?:before|in front of|to)\b/, 'kneel'],
  [/\b(?:kiss(?:es|ing)?)\b/, 'kiss'],
  [/\b(?:scar|frighten|terrif|haunt|spook)(?:y?ing|e?s|ies)\b/, 'scare'],
  [/\b(?:shout|yell|scream|scold)\w* (?:angrily )?at\b|\bscolding\b|\bargu(?:ing|es?)\b|\bquarrel\w*/, 'scold'],
  [/\b(?:hug|hugs|hugging|embrac\w+|comfort\w*|consol(?:es?|ing)|cuddl\w+|snuggl\w+)\b/, 'hug'],
  [
    /\b(?:waltz\w{0,3}|tango|slow[- ]?danc\w{1,3})\b|\b(?:couple|lovers|newly ?weds|bride|prince|princess)\b[^.;]{0,60}\bdanc(?:e|es|ing)\b|\bdanc(?:e|es|ing)\b[^.;]{0,60}\b(?:ballroom|ball)\b/,
    'waltz',
  ],
  [/\bdanc(?:e|es|ing)\b/, 'dance'],
  [/\b(?:punch\w*|kick\w*|hits|hitting|knock\w*)\b/, 'punch'],
  // A knight who fights a dragon doesn't fight the princess.
  [
    /\b(?:fight\w*|duel\w*|wrestl\w*|box(?:es|ing)|battl(?:es?|ing))\b(?! (?:with |against |off )?(?:an?|the) (?:[\w-]{2,12} )?(?:dragon|bear|wolf|lion|tiger|shark|snake|kraken|crocodile|spider)\b)/,
    'fight',
  ],
  [
    /\b(?:teach\w*|show\w* (?:\w+ ){1,2}how|help\w* (?:him|her|\w+ \w+) (?:to )?(?:make|cook|bake|build|write|draw|read)|(?:cook|bak|mak|paint|build|eat|study|draw)ing (?:[\w-]+ ){0,4}(?:together|with (?:his|her|their)))/,
    'teach',
  ],
  [
    /\b(?:puts?|putting|lays?|laying|drap\w+|wrap\w+|hang\w*|places?|placing) (?:an? |the |his |her |their )?(?:\w+ )?(?:coat|jacket|blanket|scarf|shawl|cloak) (?:a?round|over|on)\b/,
    'drape',
  ],
  [/\b(?:feeds?|feeding|spoon-feed\w*)\b/, 'feed'],
  [
    /\b(?:hold\w* {1,2}(?:hands|(?:the |his |her )?hand of|(?:each other )?(?:at|by) the hands?)|hand in hand)\b/,
    'hold',
  ],
  [/\b(?:giv|hand|offer|present|show|pass|bring)\w* (?:an? |the |his |her |some )?(?:(?!how\b)\w+ ){1,7}to\b/, 'give'],
  [
    /\b(?:shak\w+ hands|handshake|greet\w*|hand(?:s|ing) (?:him|her|\w+ \w+) |gives? (?:him|her)|giving (?:him|her))\b/,
    'shake',
  ],
  [
    /\b(?:repair\w*|fix(?:es|ing)|mend(?:s|ing)|cur(?:es|ing)|tend(?:s|ing)|examin\w+|tattoo\w*|measur\w+|shav(?:es|ing)|comb(?:s|ing)|rescu(?:es|ing))\b|\bbuild(?:s|ing) (?:an? |the |his |her )?(?:\w+ )?(?:robot|android|golem)\b/,
    'mend',
  ],
  [/\b(?:whisper\w*|tell\w* (?:\w+ ){1,3}an? secret)\b/, 'whisper'],
  [/\b(?:talk|chat|gossip|convers|speak|flirt)(?:s|ing|ting|p?ing)\b/, 'talk'],
  [/\bpropos(?:es|ing)\b/, 'propose'],
];

/**
 * Takes either table, since both have the same type. No match is an ordinary outcome and gives
 * undefined, which callers must be ready for.
 */
const foundIn = (rows: typeof PHRASES_FOR_PAIR_ACTIONS, text: string) => {
  // The table patterns are in lower case and have no i flag, so a sentence that opens with Kissing
  // or Tickling would be missed without this step. New rows must be in lower case as well.
  const said = text.toLowerCase();
  // find stops at the first row that fits, which is what gives the row order its force. test
  // starts afresh each time because no pattern in the tables has the g flag; with one, the answer
  // could depend on the previous call.
  return rows.find(([deed]) => deed.test(said))?.[1];
};

/**
 * Asks the specific phrases alone. Two friends hugging gives undefined here, while findPairAction
 * goes on to the second table and answers hug. No row of this table yields dance or waltz, so the
 * dance rules below don't concern it.
 */
export const findExplicitPairAction = (text: string) => foundIn(PHRASES_FOR_PAIR_ACTIONS, text);

/**
 * Words that keep a dance from turning into a waltz. The i flag is needed because the raw text is
 * tested, not the lowercased copy. Plural girls and boys count but the singular doesn't: two girls
 * dancing stays dance, while a girl dancing with a boy becomes waltz.
 */
const LIVELY =
  /\b(?:girls|boys|kids|child(?:ren)?|friends|sisters|brothers|twins|party|disco|club|wild(?:ly)?|jig|campfire|bonfire)\b/i;

/** In "a king yawns, a jester dances", only the jester dances. */
const DANCES_ALONE = /ing\b[^.;]{0,60}, (?:an?|the|his|her) [\w-]{2,14} danc(?:es|ing)\b(?! (?:with|together))/i;

/**
 * Gives undefined when neither table fits or when the dancer is alone. Only a dance result is
 * reconsidered; other names are passed on as found.
 */
export const findPairAction = (text: string): PairActionName | undefined => {
  // A specific phrase wins wherever it stands in the sentence. A nurse comforting and bandaging a
  // soldier gives bandage from the first table, although the second table alone would have found
  // hug through comforting.
  const deed = findExplicitPairAction(text) ?? foundIn(DEEDS, text);
  // Must come before the waltz choice, or the lone dancer would be returned as a waltz. The
  // pattern wants a word ending in ing, then a comma and a new subject who dances; if with or
  // together follows, the dance still counts as shared. A waltz found through its own row isn't
  // affected.
  if (deed === 'dance' && DANCES_ALONE.test(text)) return undefined;
  // A man and a woman dancing gives waltz; the same two dancing at a party gives dance.
  return deed === 'dance' && !LIVELY.test(text) ? 'waltz' : deed;
};
