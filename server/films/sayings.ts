/*
 * Rewrites what somebody tells of a film into plainer words for what can be seen, by replacing
 * phrases with regular expressions. One string goes through five steps in a fixed order: corridors
 * first, then the long table of sayings through `retold`, then space, then a missing second
 * person, and last what is given to the teller. Each step works on the wording the step before has
 * left, and hands the text back unchanged where its own condition fails. Nothing is kept between
 * calls: the patterns used with `exec` or `test` have no `g` flag, which would make them remember
 * a position.
 */
import { people } from '../drawing/words';
import { retold } from '../language/filled';

/** What writers of horror, of crime stories and of old times say, by what is to be seen of it. */

const COLOURS = 'black|white|gr[ae]y|red|blue|green|orange|yellow|purple|brown|pink|gold|silver';
/**
 * These words decide who gets a dress; the list for the suit is written out in the rule after. "A
 * woman in black drops a vase" becomes "A woman in a black dress drops a vase", but "a woman in
 * black velvet" stays, because a word from `CLOTHES` follows the colour, directly or after one
 * other word. "And" is in that list too, so "in black and white" is left whole. The strings are
 * put inside numbered groups, so a capturing group added to `SHE`, `COLOURS` or `CLOTHES` could
 * shift what `$1` and `$2` stand for.
 */
const SHE =
  'woman|girl|lady|queen|widow|princess|countess|duchess|bride|maid|mother|grandmother|actress|singer|nun|she';
/** What somebody has on is named by these, and no verb. */
const CLOTHES =
  'clothes|shoes|boots|jeans|trousers|pants|gloves|glasses|socks|robes|armou?r|velvet|silk|leather|dress|dresses|gown|suit|coat|jacket|hat|cap|hood|hoodie|cloak|scarf|shirt|uniform|and|or|hair|paint|light|lace|fur|wool|boxers|pyjamas|pajamas|sneakers|tights';
/**
 * An article or possessive, up to two words, and a last word, which is taken for the person. The
 * middle words are lazy, so as few are taken as the rest of a rule allows: in "the old man looks
 * outside the window" it tries "the old" first, finds no verb after it, and goes on to "the old
 * man". With three words between, as in "a very pale old man", it doesn't match. Backslashes are
 * doubled because this is a string for `new RegExp`, and `\p{L}` needs the `u` flag there. It has
 * to stay free of capturing groups, as the replacements count theirs.
 */
const WHO = "(?:an?|the|his|her|my|their) (?:[\\p{L}'’-]{2,14} ){0,2}?[\\p{L}-]{2,14}";
const WHOM = `(?:him|her|them|${WHO})`;
const LATER = '(?: (?:on|up|back|again|down))*';

/** What is said of whoever tells it walks with the camera. */
const OWN =
  /\b(?:you['’]?re?|we['’]?re|i['’]?m) (?=walking|going|running|moving|creeping)([^.;]{3,90}?) with (?:an?|my|your|the) (?:[\p{L}-]{2,10} )?(?:flashlight|torch|lantern|candle|camera|phone)\b/giu;
/**
 * Whole words only, with or without a plural "s", so "ward" isn't found in "warden". There is no
 * `g` flag, so that `exec` starts from the beginning of each text; with one it would go on from
 * where the last match ended and could miss a corridor in the next text.
 */
const CORRIDOR = /\b(?:corridor|hallway|hall|tunnel|alley|passage|ward|aisle|street)s?\b/iu;
/** Its lamps belong to it, and stand nowhere. */
const inCorridors = (told: string) => {
  // The first such word in the text, as it stands before anything is replaced, names the place;
  // without one, `where` is undefined and the text goes back as it came. "You're walking down a
  // tunnel with a torch" becomes "you are walking down a tunnel", so the teller's own light is
  // gone. "A girl stands at the far end" then gets "at the end of the tunnel", while "at the end
  // of the street" is kept, because the lookahead refuses an end that already has its "of". Lamps
  // turn into lights only before a verb such as "go" or "flicker".
  const [where] = CORRIDOR.exec(told) ?? [];
  return where
    ? told
        .replace(OWN, 'you are $1')
        .replace(/\byoure\b/gi, 'you are')
        .replace(
          /\b(?:lamps|bulbs|ceiling lights|neon lights|lanterns)(?= (?:all |slowly |then )?(?:go|turn|switch|die|flicker|blink|come|light)\b)/giu,
          'lights',
        )
        .replace(
          /\b(?:at|in|from) the (?:very |other |far )?end(?! of\b)/giu,
          () => `at the end of the ${where.toLowerCase()}`,
        )
        .replace(/,? with (?:her|his|its|their) backs? (?:turned )?to (?:us|me|you|the camera)/giu, ' from behind')
    : told;
};

/**
 * Each pair is a pattern and what takes its place. Their order matters, since some entries read
 * what earlier ones write: "and when they come back on the butler is dead" first becomes "then the
 * lights go on and the butler is dead", and the next entry makes "a dead butler appears" of it.
 * Narrow entries stand before wide ones: "hears footsteps in the dark" has to give "turns around"
 * before the wider entry makes it "looks up". An optional group that matched nothing leaves an
 * empty string, so both "green man" and "small green man" work with `$1green alien`.
 */
const SAID: readonly (readonly [RegExp, string])[] = [
  [
    /(?: and with| and| with|, ?with) (?:(?:very|really|so|big|the) ){0,2}(?:kind|kindest|gentle|warm|friendly|sad|beautiful) eyes\b/giu,
    '',
  ],
  [
    /\b(?:their|the) (?:faces|lips|noses|heads|hands|fingers|mouths) (?:nearly|almost) (?:touch|meet)(?:ing)?\b/giu,
    'they look at each other',
  ],
  // It is heard, and not seen.
  [/, (?:an?|the|one) (?:[\p{L}-]{3,10} )?(?:scream|bang|crash|thud|shot|gunshot|cry)(?= *(?:,| and|$))/giu, ''],
  // On both sides of one pane.
  [
    new RegExp(
      `\\b(he|she|${WHO}) (?:puts?|lays?|presses|places) (?:his|her) hand (?:on|against|to) the (?:glass|window|pane|door)(?: of [^,.;]{3,24}?)?(?:,| and)+ (he|she|${WHO}) (?:puts?|lays?|presses|places) (?:his|hers|her hand|his hand|another hand)[^,.;]{0,30}?(?: from)?(?: (?:on )?the other side| outside| inside)`,
      'giu',
    ),
    '$1 raises a hand beside a nightwindow and $2 in the nightwindow raises a hand',
  ],
  // Somebody who looks in is seen behind the pane.
  [
    /(^|[.;,] ?|\band )(?:an? |the |there(?:['’]s| is) an? )?(?:(?:pale|white|strange|scary|ghostly) )*face (?:appears |is |looks )?(?:at|in|behind|outside|through) (?:the|her|his|my|a) (?:[\p{L}-]{2,10} )?window\b/giu,
    '$1a pale man in a nightwindow stares',
  ],
  [
    new RegExp(
      `\\b(someone|somebody|${WHO}) (?:is |are )?(?:stand|look|star|watch|wait|peer)(?:s|ing|es)?(?: (?:at|in on) (?:her|him|them|us|me))?(?: in| right| outside)* (?:outside|through|behind) (?:the|her|his|my|a) (?:[\\p{L}-]{2,10} )?window\\b`,
      'giu',
    ),
    '$1 in a nightwindow stares',
  ],
  [/\b(?:over|across|behind) the counter (?:of|in) (?=(?:an?|the|her|his|their) )/giu, 'in '],
  [/\b(?:blue|turquoise|golden|green) domes\b/giu, 'a mosque'],
  // Nobody is on anybody's back who lies there.
  [
    /\b(?:is|lies|lands|ends up|finds (?:him|her)self)(?: lying| suddenly| flat)? on (?:his|her) back(?: (?:in (?:one|a|half a) second|at once|immediately|again))?(?= *(?:$|[,.;!]| and))/giu,
    'falls down',
  ],
  [
    /\b((?:very )?old |young )?(?:kung ?fu|martial arts?|karate|shaolin) (?:master|teacher|student|pupil|fighter|apprentice)\b/giu,
    '$1monk',
  ],
  // What is heard makes somebody look there.
  [
    /\bhears? (?:[\p{L}'’-]{1,12} ){0,3}?(?:steps|footsteps|noises?|sounds?|voices?|screams?|something|whispers?|whispering|knocking|laughter|breathing|scratching)(?: (?:(?:from )?behind|in) (?:him|her|them|the dark))(?=,| and|$|\.)/giu,
    'turns around',
  ],
  [
    /\bhears? (?:[\p{L}'’-]{1,12} ){0,3}?(?:steps|footsteps|noises?|sounds?|voices?|screams?|something|whispers?|whispering|knocking|laughter|breathing|scratching)(?: (?:above|upstairs|outside|from|in|under|over|coming|on|below|next door)[^,.;]{0,40}?)?(?=,| and|$|\.)/giu,
    'looks up',
  ],
  [
    /\bwarm(s|ing) (?:his|her|their) hands (?:on|with|around|over) (?=an? (?:[\p{L}-]{2,10} )?(?:mug|cup)\b)/giu,
    'drink$1 from ',
  ],
  [/\b(?:lifts?|picks? up|takes?) (?:off )?the (?:receiver|handset|earpiece)\b/giu, 'picks up the phone'],
  [/\bopens? the (?:door of the )?(?:sleeping |train )?compartment\b/giu, 'opens a door in the sleeping car'],
  [/^\W{0,3}\p{L}{3,12} (?:on|in|at) (?:an?|the) \p{L}{3,12}: (?=\p{L})/giu, ''],
  [
    /\b(?:dead )?(man|woman|body|king|lord|baron) with (?:an?|the) (?:knife|dagger|sword|arrow) in (?:his|her|the|its) (?:chest|back|heart|neck|throat|belly)\b/giu,
    'dead $1',
  ],
  [
    /\b(?:the |an? )?(?:whole |entire )?orchestra (?=(?:stand|bow|play|clap|stop|laugh|look|turn|leave)\p{L}*)/giu,
    'three musicians ',
  ],
  [/\b(in|at) (?:the|an?) desert camp\b/giu, '$1 the desert beside a tent'],
  [/\bcamel drivers?\b/giu, 'shepherd'],
  [/(?<=\b(?:an?|the|half a|two|some|his|her) )figs?\b/giu, 'pear'],
  [
    /\b(?:hidden|hiding) (?:between|behind|among) (?:the |some )?(?:bales|sacks|boxes|barrels|crates)\b/giu,
    'behind a barrel',
  ],
  [/(?:, (?:and|but)| and| but|,) (?:he |she |it )?(?:can['’]?t|cannot|fails)(?: (?:do )?it)?(?=[,.;]|$)/giu, ''],
  [
    /(?=(?:under|below|outside|beneath) )(?<=\b(?:footprints?|tracks|in the snow|in the garden|in the rain)\b[^.;]{0,40} )(?:under|below|outside|beneath) (?:the|an?|her|his) (?:[\p{L}-]{2,10} )?window\b/giu,
    'before a house',
  ],
  [
    /\bsomething (?=(?:stand|walk|com|crawl|run|mov|wait|watch|climb|creep|sit|follow|crouch)(?:e?s|ning|ing)\b)/giu,
    'a monster ',
  ],
  [
    /\b(?:(an?|two|the) )?(?:black |white |leather )?gloved hands? (open|take|hold|put|write|close|pick|wipe|light)s?\b/giu,
    'a man in a black suit $2s',
  ],
  [/\b(an?|the) (?:murderer|killer)(?= (?:stands?|stood|waits?|hides?|is|sits?)\b)/giu, '$1 hooded man'],
  [
    /,? who (?:is|was) (?:only|really|actually|secretly|just) (?:an?|the) [^,.;]{3,20}?(?= (?:look|stand|sit|walk|tak|put|smil)\p{L}*\b)/giu,
    '',
  ],
  [/\b(he|she|it|they) (?:is|are) (?:suddenly )?gone\b/giu, '$1 vanishes'],
  [/\b(?:under|beneath|below) the floor of the (?:train|carriage)\b/giu, 'under the floor in the train compartment'],
  // Whoever fights is somebody.
  [
    /^(\W{0,3})(?:an? |the )?(?:(?:epic|long|short|fierce|big|final|wild) )*(?:sword ?fight|duel with swords)\b/giu,
    '$1two knights fight with swords',
  ],
  [/\b(?:(?:\p{L}{2,8} )?(?:hundred|thousand|million)s?(?: of)?) (people|spectators)\b/giu, 'many $1'],
  [/, (?:an? )?(?:very )?(?:dramatic|theatrical|fake|beautiful) death\b/giu, ''],
  [/\bfencing (?:master|teacher|coach|instructor)\b/giu, 'swordsman'],
  [/\bwall (?:with|of|full of) (?:[\p{L}-]{2,10} ){0,3}names\b/giu, 'wall'],
  // "Finds the lord dead in the library": a dead lord.
  [
    /\b(finds?|discovers?|sees?) (the|an?|his|her) ([\p{L}-]{3,14}) (dead|murdered|unconscious|asleep)\b/giu,
    '$1 $2 $4 $3',
  ],
  [/ who (?:should|must|was supposed to|is supposed to|ought to) be (?:dead|\p{L}{3,10})\b/giu, ''],
  [/\b(the|an?) ([\p{L}-]{3,14}) who (?:just |has )?(?:fell|fallen) (?:down|over)\b/giu, '$1 fallen $2'],
  [
    /,? ?(?:and |with )?(?:heavy |loud |slow )?footsteps (?:go|come|are|creak|sound|walk|can)\b[^,.;]*/giu,
    ' and gasps',
  ],
  [
    /\b(?:says|shouts|yells) (?!that\b|to\b|goodbye\b|hello\b|something\b|it\b|nothing\b|good\b)(?:\p{L}{1,10} ){1,4}?(?=and (?:the|an?|she|he)\b)/giu,
    'speaks ',
  ],
  [/\bsqueez(?:e|es|ing) into (?=(?:an?|the|my|his|her) )/giu, 'come into '],
  [
    /\b(in|into|inside|through) (an?|the|my|his|her|their) (?:[\p{L}-]{2,10} )?(?:flat|apartment)\b/giu,
    '$1 $2 livingroom',
  ],
  [/\bturns? (?:their|his|her) heads? (?:and|to) (?=(?:look|star|gaz)\p{L}*)/giu, ''],
  [/\b(an?|the|his|her) (?:[\p{L}-]{2,10} )?baton\b/giu, '$1 stick'],
  // Why somebody does it, and how cold it is, isn't seen.
  [/,? because (?:every(?:one|body)|they|he|she|people) (?:all )?(?:says?|thinks?|knows?|believes?)\b[^.;]*/giu, ''],
  [
    /(?:, and| and|,) (?:it is cold(?:, and| and|,)? )?(?:you|we|one) can see (?:the|their|his|her) breath\b[^,.;]*/giu,
    '',
  ],
  [
    /(?:, (?:and|but)| and| but|,) (?:there(?:['’]s| is) )?(?:nobody|no one|no-one)(?:['’]s| is)? (?:inside|there|in it|in there)\b/giu,
    '',
  ],
  [
    /\buntil (?:it|they|the dark(?:ness)?) (?:comes?|reach(?:es)?|gets?|arrives?)(?: to| at)? (?:us|the camera|me|you|the end)\b/giu,
    '',
  ],
  [/,? ?\bnothing fancy\b,?(?: just)?(?: co[sz]y)?/giu, ''],
  // What is in somebody's head is seen in their face.
  [
    /\b(?:(?:slowly|suddenly|finally|then) )*(?:realis|realiz|notic|feel|know)(?:es|s) (?:that )?(someone|somebody|(?:an?|the) [\p{L}-]{3,14}) (?:is |['’]s )?(?:standing |stands )?(?:right )?behind (him|her)\b/giu,
    'gasps and a man appears behind $2',
  ],
  [/\b(?:realis|realiz)(?:es|ing) (?:that )?[^.;]{3,90}/giu, 'gasps'],
  [
    /(?<=\b(?:he|she) )(?:doesn['’]?t|does not|dont|don['’]t) (?:even )?(?:pick (?:it )?up|answer|take|touch)(?: it)?\b/giu,
    'looks at it',
  ],
  [
    /\b(?:their|his|her) eyes (?:is|are|turn|go|glow) (?:(?:all|completely|totally) )*(black|red|white)\b/giu,
    'they glare $1',
  ],
  [/\bwhile behind (?:him|her|them) (the|an?) ([\p{L}-]{3,14}) /giu, 'while $1 $2 '],
  [/\b(an?|the) (?:(?:old|rusty|empty|small|big|tiny|slow) )+(lift|elevator)\b/giu, '$1 $2'],
  [
    /\b(?:the )?(dining|restaurant|sleeping|buffet|club) (car|carriage) of (?:an?|the) (?:[\p{L}-]{2,12} ){0,3}train\b/giu,
    'the $1 car',
  ],
  // Where things are mended there are tools, and no tins.
  [
    /\b(in|into|inside|of) (an?|the|his|her|their) (?:[\p{L}-]{2,12} ){0,2}(?:mending|repair|clock|watch|fix-?it|toy) ?shop\b/giu,
    '$1 $2 workshop',
  ],
  [/\b(?:mending|repair|fix-?it) shop\b/giu, 'shop'],
  // Somebody who travels by camel has a land around them.
  [/\bleaving (?:the (?:old )?(?:city|town)|samarkand|bukhara|tabriz|baghdad)\b/giu, 'walking through the desert'],

  // "A woman in black drops …": nothing black drops.
  [
    new RegExp(
      `\\b(${SHE}) (?:all |dressed |dressed all )?in (${COLOURS})(?= *(?:$|[,.;!]| (?!(?:[\\p{L}-]{2,12} )?(?:${CLOTHES})\\b)\\p{L}))`,
      'giu',
    ),
    '$1 in a $2 dress',
  ],
  [
    new RegExp(
      `\\b(man|men|boy|guy|king|lord|merchant|stranger|detective|prince|sorcerer|wizard|priest|figure|person|he|vampire|agent|killer) (?:all |dressed |dressed all )?in (${COLOURS})(?= *(?:$|[,.;!]| (?!(?:[\\p{L}-]{2,12} )?(?:${CLOTHES})\\b)\\p{L}))`,
      'giu',
    ),
    '$1 in a $2 suit',
  ],
  // When a film ends is no place.
  [
    /,? (?:right |just )?at the (?:very )?end of (?:the|an?|his|her|their) (?:[\p{L}-]{2,12} )?(?:concert|film|movie|trailer|day|night|song|show|party|game|match|story|performance|dance|war|year|fight|battle|play|meal|dinner|shift)\b/giu,
    '',
  ],
  // Looks are given, and nothing is handed over.
  [
    new RegExp(
      `\\b(?:giv|throw|shoot)(?:es|s|ing) (${WHOM}) (?:an?|the) (?:\\p{L}{2,12} ){0,2}(?:dirty|terrible|angry|evil|nasty|furious|cold|death|withering|murderous|disapproving) (?:look|stare|glare)\\b`,
      'giu',
    ),
    'scowls at $1',
  ],
  [
    new RegExp(
      `\\b(?:giv|throw|shoot)(?:es|s|ing) (${WHOM}) (?:an?|the) (?:[\\p{L}-]{2,12} ){0,2}(?:look|stare|glance)\\b`,
      'giu',
    ),
    'looks at $1',
  ],
  [new RegExp(`\\b(?:giv)(?:es|ing) (${WHOM}) an? (?:[\\p{L}-]{2,12} ){0,2}smile\\b`, 'giu'), 'smiles at $1'],
  // "And everybody else does the same"
  [
    /\b((?:holds?|raises?|lifts?|puts?) (?:up |out )?(?:(?:his|her|their|both|one|the) ){1,2}(?:hands?|arms?|wrists?|glass|sword|fist)s?(?: up| out)?|stands? up|laughs?|cries|claps?|kneels?(?: down)?|bows?|gestures)\b([^.;]{0,50}?),? (?:and|then|and then) (?:every(?:one|body)(?: else)?|(?:all )?the others|all of them|the rest)(?: of (?:them|the [\p{L}-]{3,12}))? (?:does?|do) (?:it|the same(?: thing)?|so|that)(?: too| as well| after (?:him|her))?/giu,
    '$1$2 and everybody $1',
  ],
  // What has gone out is lit again.
  [
    new RegExp(
      `,? (?:and |but )?(?:when|as soon as|once) (?:they|it|the (?:lights?|lamps?)) (?:comes?|goes?|turns?|switch(?:es)?|flickers?|is|are)${LATER} *,?`,
      'giu',
    ),
    ', then the lights go on and ',
  ],
  [
    /\bthe lights go on and (an?|the|his|her) ([\p{L}-]{3,14}) (?:is|lies)(?: there)? (?:dead|murdered)(?: (?:in|on|with|beside) [^.;,]{3,50})?/giu,
    'the lights go on and a dead $2 appears',
  ],
  [
    /(?:,? (?:and then |and |then )?)(?:suddenly |all at once |then )there(?: is| are|['’]s) ((?:an?|two|three|another|somebody|someone|one more) ?[\p{L} -]{0,24}?)(?: (?:in it|in there|there|inside|too))*(?=$|[,.;!])/giu,
    ' and $1 appears',
  ],
  [/\b(?:stands?|sits?|is|appears?) there instead\b/giu, 'appears instead'],
  [/\bblush(?:es|ing)?\b/giu, 'smiles shyly'],
  // What is in a dark place is all that is seen of it.
  [
    /\bthere(?: is| are|['’]s) (?:(?:two|red|yellow|glowing|strange|many|big|a pair of) )*eyes (?:in (?:the dark(?:ness)?|there|it|the shadows)|inside|looking (?:at|out)[^,.;]{0,24})/giu,
    'eyes glow in the dark',
  ],
  [
    /\b(?:something|somebody|someone|it) (?:\p{L}{3,10}ly )?(?:scratch|knock|bang|pound|hammer|hit|push|claw)(?:es|s|ing)?(?: (?:hard|loudly|slowly|again and again))* (?:at|on|against|from behind) (the|an?|her|his|my) ((?:[\p{L}-]{2,12} )?door)\b/giu,
    '$1 $2 shakes',
  ],
  [
    /\bthe (?:door ?)?(?:handle|knob|latch)(?: of the door)? (?:slowly )?(?:goes down|turns|moves)(?: down)?(?: slowly)?/giu,
    'the door opens',
  ],
  [
    /\b(?:an?|the|two) (?:[\p{L}-]{2,12} ){0,2}(?:hand|arm|claw)s? (?:slowly |suddenly )?(?:com|reach|shoot|grab|crawl|creep|stick|slid)(?:es|s|e)? (?:out )?(?:from |of )?(?:under(?:neath)?|beneath|below) (the|an?|her|his|my) bed(?:(?:,| and) (?:grab|tak|hold|touch|clutch|snatch)(?:es|s) (?:(?:her|my|the girl['’]s|the woman['’]s) (?:ankle|foot|leg|hand|arm|wrist|feet)|her|the girl|the woman))?/giu,
    'a woman sits on $1 bed, a tiny righthand comes out from under the bed and she gasps',
  ],
  // "She opens her eyes and they are black"
  [
    /\bopens? (his|her|its) eyes(?:,| and)+ (?:they|his eyes|her eyes) (?:are|turn|glow) (?:(?:all|completely|totally|entirely|pitch|bright|glowing) )*(black|red|white|green|blue|yellow)\b/giu,
    'glares $2',
  ],
  [
    /\b(an?|the) ((?:[\p{L}-]{2,12} )?[\p{L}-]{3,14}) (?:with|has) (?:(?:all|completely|totally|entirely|pitch) )*black eyes (?=(?:star|look|stand|smil)\p{L}+)/giu,
    '$1 $2 glares black and ',
  ],
  // All who look like it come from far away.
  [/\b((?:small|little|pale|tiny|tall) )?green (woman|man|lady|guy|person|men|people)\b/giu, '$1green alien'],
  // What is made to look like something looks like that.
  [
    /\b(an?|the|his|her) ((?:little|small|tiny) )?(?:[\p{L}-]{2,12} )?(?:lamp|lantern|night-?light|light) (?:shaped like|in the (?:shape|form) of) an? ([\p{L}-]{3,12})\b/giu,
    '$1 $2glowing toy $3',
  ],
  [
    /\b(?:clock|cake|cookie|statue|box|bottle|candle|cup) (?:shaped like|in the (?:shape|form) of) an? ([\p{L}-]{3,12})\b/giu,
    'little $1',
  ],
  [/\bmarzipan ([\p{L}-]{3,12})\b/giu, 'cake'],
  [/\b(?:bundle|stack|pile|packet|pack|handful)s? of (?:old |love |secret )?letters\b/giu, 'letter'],
  [
    /(?<=\p{L} )(?:mop|wip|dab)(?:s|es|ing) (?:(?:the )?sweat (?:from|off) )?(?:his|her) (?:own )?(?:forehead|brow|face)(?: with [^,.;]{3,24}?(?=$|[,.;]| and ))?/giu,
    'sighs',
  ],
  [/\bhand(?:s|ing) over (?=(?:an?|the|his|her) [^,.;]{2,40}$)/giu, 'holds out '],
  [/\b(?:is |gets? |are )?stuck in (?:the |an? )?(?:deep |heavy |thick )*snow(?: ?drift)?\b/giu, 'in the snow'],
  [/\brocking ?chair/giu, 'rockingchair'],
  [/(^|[.;:] )rockingchair\b/giu, '$1a rockingchair'],
  [
    /\b(?:lift|open|rais|pull)(?:s|es|ing)? (?:up |open )?(?:the|an?) (?:trap ?door|hatch|floor ?boards?)(?: up)?(?:,| and)+ (an?|the) ([\p{L} -]{3,40}?) (?:climbs|crawls|comes|gets) (?:out|up)\b/giu,
    'step back and $1 $2 climbs out of a hole',
  ],
  [/\bsnow ?plou?w?gh?s?\b/giu, 'tractor'],
  // Camels that travel together.
  [/\b(?:an? |the )?(?:[\p{L}-]{2,10} )?caravan of (?:[\p{L}-]{2,10} )?camels\b/giu, 'six camels'],
  [/\bsix camels is\b/gi, 'six camels are'],
  [
    /(?=\bcaravan\b)(?<=\b(?:desert|riders?|gallop|camels?|silk road|merchant)\b[^.]{0,80})\bcaravan\b|\bcaravan(?=\b[^.]{0,80}\b(?:desert|camels?|samarkand|silk road)\b)/giu,
    'three camels',
  ],
  [/\bastrolabes?\b/giu, 'spyglass'],
  [
    /\bwrit(es|ing) (?:down )?(?:the |some )?(?:numbers|figures|sums)(?: down)?(?: in (?:his|her|the|an?) [\p{L}-]{3,10})?/giu,
    'writ$1 in a book',
  ],
  [
    /\bdanc(es|ing|e) (?:the|an?) (?:[\p{L}-]{2,10} )?(?:charleston|can-?can|waltz|tango|jig|polka|foxtrot|twist|flamenco|minuet|reel|mazurka)\b/giu,
    'danc$1',
  ],
  [/\b(?:in|from|out of) (?:the|an?|their) (?:muddy |snowy |deep )?trench(?:es)?\b/giu, 'in the fallencity'],
  [
    /\b(?:put|load|throw|drag|stuff|lift|hid)(?:s|es|ing)? (?:an?|the) (?:dead )?(?:body|corpse|man|woman) (?:in|into) (?:the|his|her) (?:trunk|boot) of (?:the|his|her|an?) car\b|\b(?:put|load|throw|drag|stuff|lift|hid)(?:s|es|ing)? (?:an?|the) (?:dead )?(?:body|corpse) (?:in|into) (?:the|his|her) (?:car|trunk|boot|car trunk)\b/giu,
    'carries a dead man to his car',
  ],
  [
    /\b(?:sews?|stitch(?:es)?) (?:an?|the|his|her) [^,.;]{2,30}? (?:on|onto|to) (him|her|it|(?:an?|the) [\p{L}-]{3,14})\b/giu,
    'mends $1',
  ],
  // Where photographs hang with threads between them somebody looks for a murderer.
  [
    /\b(?:an?|the|her|his|their) (?:[\p{L}-]{2,12} )?(?:murder|evidence|crime|investigation|case|incident|detective) (?:board|wall)\b|\b(?:an?|the) (?:[\p{L}-]{2,12} )?(?:wall|board) (?:full of|covered (?:in|with)|with) (?:[\p{L}-]{2,14} ){0,2}(?:photos|photographs|pictures|newspaper clippings|clippings|faces|red (?:thread|string)s?)(?: (?:and|with) (?:red )?(?:thread|string|note)s?)?/giu,
    'an evidenceboard',
  ],
  [
    /\b(?:pull|stretch|pin|tie)(?:s|es|ing)? (?:an?|the) red (?:thread|string|yarn) (?:from|between) [^,.;]{3,50}?(?: on the (?:wall|board))?(?=$|[,.;]| and )/giu,
    'touches an evidenceboard',
  ],
  [
    /\bsaffron (?:is |slowly )?fall(?:s|ing)? (?:on|onto|into) (?:an?|the) (?:[\p{L}-]{2,10} ){0,2}scales?\b/giu,
    'red petals fall on a saffronscale',
  ],
  [
    /\bweigh(s|ing)? (?:out )?(?:the |some )?(?:saffron|gold|spices?|silver|coins)(?: (?:on|with) (?:an?|the|his|her) (?:[\p{L}-]{2,10} ){0,2}scales?)?/giu,
    'touche$1 a saffronscale',
  ],
  [/\b(?:an?|the|his|her) (?:[\p{L}-]{2,10} ){0,2}(?:brass|old|golden|apothecary) scales?\b/giu, 'a saffronscale'],
  [/^(\W{0,3}in (?:the|an?) (?:[\p{L}-]{2,12} ){1,2}(?:car|carriage|compartment)) (?=\p{L})(?!of\b|and\b)/giu, '$1, '],
  [/\ball (?:of )?the (?=(?:[\p{L}-]{2,12} )?\p{L}{3,14}s (?!of\b))/giu, 'the '],
  [/(?:, and| and|,) (?:only )?an? ring of (?:light|fire) (?:stays|remains|is left)\b/giu, ''],
];

/** A ship among the stars sails on no sea. */
const AMONG_STARS =
  /\b(?:cryo\p{L}*|(?:sleeping )?pods?|space\p{L}*|galaxy|planets?|androids?|astronauts?|airlock|hull|asteroids?|starship|outer space)\b/iu;
/**
 * One word of `AMONG_STARS` anywhere is enough to change the whole text. The ship has to be
 * renamed first, because the third replacement looks for "spaceship": "astronauts sit on the hull
 * of the ship" becomes "on the hull of the spaceship" and then "on the roof in space". The other
 * way round, " of the ship" would be left hanging behind the roof. A "pirate ship" or "old ship"
 * stays a ship by the lookbehind, and a "spaceship" isn't renamed twice, as no word begins at its
 * "ship".
 */
const inSpace = (told: string) =>
  AMONG_STARS.test(told)
    ? told
        .replace(
          /(?<!\b(?:pirate|sailing|viking|steam|old|flying|war) )\bship\b(?!['’-]?(?:wreck|inside))/giu,
          'spaceship',
        )
        .replace(/,? with their (?:legs|feet) (?:hanging|dangling)(?: (?:down|over [^,.;]{3,20}))?/giu, '')
        .replace(
          /\b(?:out )?(?:on|onto|across) the (?:outside|hull|outer hull|skin)(?: of (?:an?|the|their|her|his) (?:[\p{L}-]{2,12} )?spaceship)?\b/giu,
          'on the roof in space',
        )
        .replace(/\bin(?:side)? (?:the|an?) airlock\b/giu, 'in the spacestation')
    : told;

/** "He takes off his helmet and kneels in front of him": there has to be somebody. */
const BEFORE = /\b(kneels?|bows?|knelt)((?: down| slowly| deeply)*) (?:in front of|before|to) (him|her)\b/giu;
/**
 * Puts a king or queen in the place of "him" or "her" when the text names too few people for the
 * pronoun to mean a second one. It runs after the table of sayings, so people whom that has
 * written in are there to be counted, and those it has taken out are not.
 */
const withOther = (told: string) => {
  // Counts words and not persons: somebody named twice counts twice, if `people` has the word.
  // Lower case comes first, since the words are looked up as they are spelled and the pattern for
  // " of the" has no `i` flag. Whoever only says whose somebody is gets left out, so "the daughter
  // of the king" loses "king"; just one word goes, so in "of the old king" the king stays. All
  // this happens to a copy, and `told` keeps its wording. A text without letters gives null from
  // `match`, hence the empty list.
  const count = (
    told
      .toLowerCase()
      .replace(/ of the [\p{L}-]+/gu, '')
      .match(/\p{L}+/gu) ?? []
  ).filter(word => people.has(word)).length;
  // Two or more and the pronoun is left alone; none or one and it is replaced wherever `BEFORE`
  // matches. "Kneels slowly in front of her" gives "kneels", " slowly" and "her", and becomes
  // "kneels slowly before a queen". `how` brings its own leading space and is empty without an
  // adverb, so the template must not put a space before it. `BEFORE` ignores case, and so must the
  // test for "him", or "Him" would get a queen.
  return count > 1
    ? told
    : told.replace(
        BEFORE,
        (_, kneels: string, how: string, whom: string) =>
          `${kneels}${how} before a ${/^him$/i.test(whom) ? 'king' : 'queen'}`,
      );
};

/** Whoever tells it has no hands in the picture: what they are given is held out to us. */
const GIVEN =
  /\b(?:giv|hand|offer|pass|bring|show|serv)(?:es|s|ing) (?:me|us) (?=(?:an?|the|his|her|some|one|two) )/giu;
/**
 * For things without an article: "hands us flowers and smiles" becomes "holds out the flowers and
 * smiles". The one word has to be followed by the end, a punctuation mark or " and ", so "gives us
 * hope for tomorrow" is left alone. "Show" and "serve" are in the other two patterns but not here,
 * which leaves "shows us around." as it is.
 */
const GIVEN_BARE = /\b(?:giv|hand|offer|pass|bring)(?:es|s|ing) (?:me|us) (\p{L}{3,14})(?=$|[.,;!]| and )/giu;
/**
 * For the thing named before the receiver: "offers a cup of tea to us" becomes "holds out a cup of
 * tea". What is given can't run over a comma, semicolon or full stop, nor be longer than 36
 * characters after its article, so that a "to us" in a later clause isn't joined to it. The last
 * `\b` keeps "to use" from counting as "to us".
 */
const GIVEN_TO =
  /\b(?:giv|hand|offer|pass|bring|show|serv)(?:es|s|ing) ((?:an?|the|his|her|some) [^.;,]{2,36}?) to (?:me|us)\b/giu;
const toUs = (told: string) =>
  /\b(?:i|we)\b/i.test(told)
    ? told
    : told.replace(GIVEN, 'holds out ').replace(GIVEN_BARE, 'holds out the $1').replace(GIVEN_TO, 'holds out $1');

/**
 * Read from the inside out. Corridors have to come first for `toUs` as well: in "We're walking
 * down a tunnel with a torch and a nun hands us a key" they turn "We're" into "you are", so no
 * "we" is left at the end and the nun "holds out a key". Without a corridor word the "We're" would
 * stay, and the key would still be handed to us.
 */
export const asSaid = (told: string) => toUs(withOther(inSpace(retold(inCorridors(told), SAID))));
