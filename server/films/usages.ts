/*
 * Turns roundabout phrases of a wish into short, plain deeds and hands back the changed text.
 * First names that are rare as words are exchanged for Daniel or Emma in named, and its result
 * goes to retold together with the table SEEN. Each row there pairs a pattern with its
 * replacement. Many of the patterns are put together by said from the shared pieces WHO, OWN and
 * END, so a change to one of these pieces reaches a large part of the table at once. A replacement
 * keeps what was captured through $1 and its like, or is empty, which drops the phrase.
 */
import { retold } from '../language/filled';
import { mensNames, womensNames } from '../language/firstNames';
import { commonnessOf } from '../language/wordClasses';

/** What people say in many words, by the plain deed that is to be seen. */

const WHO =
  "(?:(?:an?|the|his|her|my|our|their|your|one) (?:[\\p{L}'’-]{2,14} ){0,2}?[\\p{L}'’-]{2,14}|him|her|me|us|them|(?:grand)?(?:mom|mum|dad|ma|pa|mother|father)|\\p{Lu}\\p{Ll}{2,14})";
/**
 * Where a phrase may stop. It only looks ahead, so the comma or the "and" stays in the text: "She
 * falls silent, then cries" becomes "She looks up, then cries". The word boundary keeps "and" from
 * being found in "android", and "in" from being found in "into". Some rows put a further condition
 * right behind it, at the same place: "gets on" must have a train, bus, tram or boat within the 80
 * characters before, in the same sentence, and "somebody knocks" is left alone where "on" or "at"
 * follows, although both words are allowed here.
 */
const END =
  '(?=$|[.,;!?]| (?:and|while|as|when|then|but|in|on|at|with|before|after|until|from|behind|under|beside)\\b)';
/**
 * This group captures nothing, and neither do the groups in WHO and END, so a row can use them
 * without shifting the numbers in its replacement. A row that wants to keep the words puts its own
 * brackets around them: "lowers his sword" captures "his sword" and becomes "puts his sword down".
 * With two such brackets, "Emma teaches my little brother to swim" gives $1 "Emma" and $2 "my
 * little brother", and becomes "Emma and my little brother swim". A capturing group in here would
 * move every number behind it, and the rows would put the wrong words in place.
 */
const OWN = '(?:his|her|its|their|my|our|your)';
/**
 * Builds a pattern from text, because a regular expression literal can't take in WHO, OWN or END.
 * In such text each backslash has to be doubled: a single one before b would be a backspace and no
 * word boundary. The u flag is needed for \p{L}, g for finding more than the first place, and i
 * lets a phrase begin a sentence. Where upper and lower case must be told apart, a row is written
 * as a literal without i, as for "Kai the mechanic fixes", which becomes "the mechanic fixes" only
 * because "Kai" has a capital and "mechanic" has none.
 */
const said = (pattern: string) => new RegExp(pattern, 'giu');

const SEEN: readonly (readonly [RegExp, string])[] = [
  // Asked for, and not told.
  [
    /^\W*(?:hi|hey|hello)?,? ?(?:please |can you |could you |i (?:want|would like|['’]d like) to (?:see )?|i['’]d (?:like|love) to see )+(?:show |film |make |create |see )?(?:me )?(?=(?:an?|the|my|our|two|how|some) )/iu,
    '',
  ],
  // What happens at the same time, however exactly.
  [/\b(?:right|just|exactly) (?=(?:as|when|before|after) \p{L})/giu, ''],
  [
    said(
      `,? (?:when|as soon as|once|after) (?:the |all the )?(?:smoke|dust|fog|mist|steam|air|it|snow) (?:clears|settles|lifts|is gone|fades),?`,
    ),
    ', then',
  ],
  [/\bshe['’]s (?=an? \p{L}+(?:$|[.,;!]))/giu, 'she turns into '],
  [/\bhe['’]s (?=an? \p{L}+(?:$|[.,;!]))/giu, 'he turns into '],
  [/ (?:left )?(?:on|in) (?:the )?(?:earth|whole world|entire world)(?=$|[.,;!]| (?:and|while|as)\b)/giu, ''],
  [/\bthe last (?=\p{L}+ (?:alive|left)\b)/giu, 'the '],

  [/\bi['’]m (?=\p{L})/giu, 'I am '],
  [/\bteling\b/giu, 'telling'],
  [/\blaught\b/giu, 'laugh'],
  [
    /,? \b(?:one by one|one after (?:the other|another|each other))\b(?! (?:walk|go|come|jump|run|enter|leave)\p{L}*)/giu,
    '',
  ],
  [
    said(`(,| and|;) (?:it['’]?s|it is|its) (?:full of|filled with) ((?:[\\p{L}-]{2,12} )?[\\p{L}-]{2,14}s)${END}`),
    '$1 $2 lie there',
  ],
  // "Kai the mechanic"
  [/\b\p{Lu}\p{Ll}{1,12} the (?=\p{Ll}{4,14} \p{Ll}+s\b)/gu, 'the '],

  [
    said(
      `(?:,| and|, and) (?:every(?:one|body)|all (?:the )?(?:people|others)|they all) (?:is|are|has|have) (?:suddenly )?(?:gone|disappeared|vanished|left)${END}`,
    ),
    '',
  ],
  [
    /\bhands (?=(?:me|us|him|her|them|my|the|an?|his) (?!(?:and|up|on|in|together)\b)\p{L})(?<=\p{L}{3} hands )(?<!\b(?:his|her|my|their|our|your|two|both|with|of|shakes?|shaking|holds?|holding|clasped|old|cold|small) hands )/giu,
    'gives ',
  ],
  [
    said(`\\bshow(?:s|ing)? (?:me|us) the (?=(?:stars|moon|city|view|sunset|sunrise|sea|planets|sky|fireworks)\\b)`),
    'and I look at the ',
  ],
  [
    said(
      `\\b(${WHO})['’]s (?:heavy |huge )?(?:feet|footsteps|boots|legs|shoes) (?:walk|pass|go|come|stomp)(?: by| past| closer)?`,
    ),
    '$1 walks past',
  ],
  [
    said(`\\b(across|over|on|along) the (?:piano )?keys(?: of (?:an?|the) (?:[\\p{L}-]{2,10} )?piano)?\\b`),
    '$1 a piano',
  ],
  [said(`\\bthe (?:spaceship['’]s )?ramp (?:slowly )?(?:comes down|opens|lowers|goes down)`), 'the spaceship opens'],

  [
    said(
      `(?:,| and|, and| but) (?:an?|the|his|her) [\\p{L}-]{3,14} (?:is|has) (?:suddenly )?(?:gone|vanished|disappeared)${END}`,
    ),
    ' and something vanishes',
  ],
  [
    said(
      `\\bfinds? (an?|the) ([\\p{L}-]{3,14}) (?:growing|lying|standing|hidden|buried|sitting|floating|hanging|left|waiting) (?=(?:on|in|at|under|behind|beside|between|inside) )`,
    ),
    'finds $1 $2 ',
  ],
  [said(`\\b(?:curl|coil)(?:s|ing)? up around (?=(?:an?|the) )`), 'sleeps beside '],
  [said(`\\b(?:,? to keep (?:it|him|her|them) (?:warm|safe|dry))`), ''],
  [
    said(
      `\\b(?:hold|lift)(?:s|ing)? up (?=(?:an?|the|his|her) (?:[\\p{L}-]{2,12} )?(?:tube|flask|vial|beaker|bottle|liquid))[^,.;]*?(?:tube|flask|vial|beaker|bottle|liquid)`,
    ),
    'raises a potion',
  ],
  [
    said(
      `\\b(?:lower|put)(?:s|ting|ing)? (?:down )?(${OWN} (?:gun|rifle|pistol|bow|crossbow|weapon|sword|spear|axe|knife))(?: down)?${END}`,
    ),
    'puts $1 down',
  ],
  [
    said(
      `\\b(?:wrap|bandag|tap)(?:s|es|ing)? ${OWN} (?:own )?(?:hands?|knuckles|wrists?|fists)(?: (?:in|with) [^,.;]{3,20})?${END}`,
    ),
    'ties his gloves',
  ],
  [
    said(
      `\\b(?:pull|draw|push|yank|rip)(?:s|ing)? (?:back |open |aside )?(the|a|her|his) ((?:[\\p{L}-]{2,10} )?curtains?)(?: back| open| aside| away)?${END}`,
    ),
    'opens $1 $2',
  ],
  [
    said(`\\b(?:gets?|steps?|climbs?|hops?) on${END}(?<=\\b(?:train|bus|tram|boat|ferry)\\b[^.]{0,80})`),
    'gets into the train',
  ],
  [said(`\\bgets? (?:pulled|dragged|sucked) (?:in)?to (?=(?:the|an?) )`), 'vanishes in '],
  [said(`\\brais(?:es|ing) (?:his|her) (?:right |left |one )?hand${END}`), 'gestures'],
  [
    said(
      `\\b(?:stretch)(?:es|ing)?(?: itself| (?:his|her|its) (?:arms|legs|back|paws))?(?= in the [\\p{L} ]*sun| and|$|[.,;])`,
    ),
    'yawns',
  ],

  [
    said(`\\b(?:some(?:one|body)|a man|a stranger) knocks(?: loudly| again| three times)*${END}(?! (?:on|at))`),
    'the door shakes',
  ],
  [said(`\\b(?:wip|mop|dab)(?:e?s|ing) (?:the |some )?(?:sweat|blood|dirt|rain) (?:from|off) ${OWN} \\p{L}+`), 'sighs'],
  [said(`\\bfinds? (?:that )?(?:one|it|something|two)(?: of them)? (?:is )?missing`), 'gasps'],
  [
    said(
      `\\b(?:gets?|receives?) (?:an? |the )?(?:[\\p{L}-]{2,10} )?(?:text|message|e-?mail|notification)s?(?: from [^,.;]{3,20}?)?${END}`,
    ),
    'looks at a phone',
  ],
  [said(`\\b(?:red |blue |green |electric )?wires?\\b(?= ?(?:$|[,.;]| (?:and|with|while)\\b))`), 'rope'],
  [said(`\\bgo(?:es)? down with (?:the|${OWN}) ship\\b`), 'sighs and the ship sinks'],
  [
    said(`\\b(?:an?|the) (?:giant|huge|enormous) hand (?=(?:pick|lift|com|reach|grab|tak|touch|pull|hold)\\p{L}*)`),
    'a giant man ',
  ],

  [said(`\\b(?:falls?|falling|fell|is|are) (?:deeply |madly )?in love with (?=${WHO})`), 'smiles lovingly at '],
  [said(`\\barm[- ]?wrestl(?:es?|ing) (?:with |against )?`), 'fights with '],
  [said(`\\btam(?:es|ing) `), 'strokes '],
  [said(`\\b(?:eras|wip|clean)(?:e?s|ing) (?:the|a) (?:black|white|chalk)?board\\b`), 'writes on the board'],
  [
    said(`\\bask(?:s|ing)? (${OWN} [\\p{L}-]{3,14}|${WHO}) (?:an?|some|the|one) (?:[\\p{L}-]{2,12} )?questions?\\b`),
    'speaks to $1',
  ],
  [said(`\\b(?:picks? up|answers)${END}(?<=\\bphone\\b[^.]{0,80})`), 'takes the phone'],
  [
    said(`\\b(?:shut|power)(?:s|ing)? (?:down|off)${END}(?<=\\b(?:robot|android|cyborg|drone)\\b[^.]{0,60})`),
    'falls asleep',
  ],
  [said(`\\btrad(?:es|ing) ${OWN} [\\p{L}-]{3,14} for `), 'takes '],
  [
    said(`\\b(?:lower)(?:s|ing)? (?:it|him|her)self(?: down)? (?:in front of|before) (?:my|his|her) (?:face|eyes)`),
    'comes down',
  ],
  [/\b(i|we|they) (scream|laugh|cry|smile|wave)(?=$|[.,;!])/giu, '$1 suddenly $2'],
  [said(`\\blift(?:s|ing)? (?:up )?(?:${OWN}|the) veil\\b`), 'smiles'],
  [/(?:,| and|, and) freeze(s?)(?=,| and|$|\.)/giu, ' and gasp$1'],
  [said(`\\b(?:an?|the) hand (?=(?:giv|pass|throw|wav|point|offer)\\p{L}*)`), 'a man '],

  [said(`\\b(?:fall|are) (?:deeply |madly )?in love${END}`), 'hug each other'],
  [said(`\\bset(s|ting)? fire to ((?:the|an?|his|her|their) (?:[\\p{L}-]{2,12} )?[\\p{L}-]{3,14})${END}`), 'burns $2'],
  [said(`\\blet(?:s)? (it|him|her) go${END}(?<=\\bfish\\b[^.]{0,40})`), 'throws $1 into the water'],
  [said(`\\bgrants? (?:(?:his|her|their|an?|the|three|one) )+(?:[\\p{L}-]{2,10} )?wish(?:es)?\\b`), 'casts a spell'],
  // What for, and what isn't done.
  [
    /,? so (?:that )?(?:he|she|it|they|nobody|no one|the [\p{L}-]{3,14}) (?:does ?n['’]?t|do ?n['’]?t|can ?n?['’]?t|won['’]?t|will not|never|can|could)[^.,;!?]*/giu,
    '',
  ],

  // Faces and hands.
  [said(`\\b(?:tear|rip)s? off ${OWN} (?:shirt|clothes|jacket|coat)\\b`), 'roars'],
  [
    said(
      `\\b(?:wip|wash|clean|dri)(?:e?s|ing|es) ${OWN} (?:dirty |oily |bloody )?hands(?: (?:on|with) [^.,;]{3,24})?${END}`,
    ),
    'stands there',
  ],
  [said(`\\bturn(s?) ${OWN} heads?${END}`), 'look$1 at us'],
  [said(`\\b(?:takes? off|pulls? (?:back|down|off)|lowers?|lifts?) ${OWN} hood\\b`), 'takes off a hat'],
  [
    said(`\\b(?:makes?|making|pulls?|pulling) (?:an? |funny |silly |disgusted |weird )*faces?\\b(?: at (${WHO}))?`),
    'scowls disgustedly',
  ],
  [said(`\\b(?:sticks?|sticking) out ${OWN} tongue\\b`), 'grins teasingly'],
  [said(`\\b(?:snap|click)(?:s|ping|ing)? ${OWN} fingers?\\b`), 'casts a spell'],
  [
    said(
      `\\b(?:shak(?:es?|ing)|toss(?:es)?|flips?|throws?) (?:out |back )?${OWN} (?:[\\p{L}-]{2,10} ){0,3}hair\\b(?: (?:out|back|loose))?`,
    ),
    'turns around and smiles',
  ],
  [
    said(
      `\\b(?:touch(?:es|ing)?|feel(?:s|ing)?|rub(?:s|bing)?|strok(?:es?|ing)) ${OWN} (?:own )?(?:face|chin|cheeks?|beard|forehead)\\b`,
    ),
    'ponders',
  ],
  [said(`\\b(?:dangl|swing)(?:es?|ing|s) ${OWN} (?:feet|legs|foot)\\b`), 'sits there'],
  [
    said(
      `\\b(?:rais|lift|wav|hold)(?:es?|s|ing)? (?:up )?(?:${OWN} |the )(?:phones?|lights?|lighters?|glowsticks|torches|cups|glasses|fists?|arms|flags|lanterns)(?: up| high| in the air)*${END}`,
    ),
    'cheers',
  ],
  [said(`\\blean(?:s|ing)? in (?:to|and) kiss(?:es)? `), 'kisses '],
  [said(`\\blean(?:s|ing)? (?:in )?(?:over|down to|towards) (?=${WHO})`), 'bends over '],
  [said(`\\b(?:hold(?:s|ing)? on(?:to| to)|cling(?:s|ing)? (?:on)?to|hang(?:s|ing)? on to) `), 'grabs '],
  [said(`\\blet(?:s|ting)? (${WHO}) (?:in|inside|into the (?:house|room|cabin))${END}`), 'lets go and $1 comes in'],

  // Words are spoken, whatever they say.
  [said(`\\bask(?:s|ing)? (${WHO}) to marry (?:him|her|me|them)\\b`), 'proposes to $1'],
  [
    said(
      `\\b(?:tell|remind|warn|inform|convinc|promis|assur)(?:s|es|ing)? (?!an? (?:\\p{L}+ )?(?:story|stories|joke|tale|secret|lie)\\b)(${WHO}) (?:(?:that|how|why|where|what|if|about|not|to) |(?:he|she|it|they|i|we|his|her|the)(?:['’]\\p{L}+)? )[^.,;!?]*`,
    ),
    'speaks to $1',
  ],
  [
    said(
      `\\b(?:confess|admit|explain|announc|declar|repl|whisper)(?:es|ies|s|ing) (?:that |how |why |(?:his|her|my) (?:love|feelings|secret|plan))[^.,;!?]*`,
    ),
    'speaks',
  ],
  [said(`\\bshout(?:s|ing)? (?:orders|commands|instructions|warnings?|insults)(?: (?:at|to) (${WHO}))?`), 'shouts'],
  [
    said(`\\bgiv(?:es|ing) (?:an? |the |his |her )?(?:[\\p{L}-]{2,12} )?(?:speech|lecture|order|command|talk)s?\\b`),
    'speaks',
  ],
  [said(`\\b(?:goes|go|falls|fall|gets) (?:completely |totally |dead )?(?:silent|quiet)${END}`), 'looks up'],
  [
    said(`\\bthe (?:whole |entire )?(?:tavern|bar|room|saloon|pub|crowd|hall|inn|court|restaurant|party) looks up`),
    'everybody looks up',
  ],

  // Whoever teaches somebody does it with them.
  [
    said(`\\b(${WHO}) (?:is )?teach(?:es|ing)? me (?:how )?to (ride|swim|drive|skate|fly|ski|surf|walk|climb)\\b`),
    'I $2',
  ],
  [said(`\\b(${WHO}) (?:is )?teach(?:es|ing)? me (?:how )?to `), '$1 and I '],
  [said(`\\b(${WHO}) (?:is )?teach(?:es|ing)? (${WHO}) (?:how )?to `), '$1 and $2 '],

  // Trade is giving.
  [said(`\\b(?:sell|lend|award|sen|return|rent)(?:s|ing|ds) (${WHO}) (an?|the|his|her|some) `), 'gives $1 $2 '],
  [
    said(`\\b(?:sell|lend|award|return)(?:s|ing)? ((?:an?|the|his|her|some) [\\p{L} -]{2,24}?) to (?=${WHO})`),
    'gives $1 to ',
  ],
  [
    said(
      `\\b(?:swap|switch|exchang)(?:s|es|ing)? (?:the |two |their )?(suitcase|briefcase|bag|card|letter|box|bottle|glass|cup|envelope|ring|potion)(?:e?s)?${END}`,
    ),
    'takes the $1',
  ],

  // What breaks and closes.
  [
    said(
      `\\bpunch(?:es|ing)? (?:a hole )?(?:through|into) (?:an?|the) (?=(?:[\\p{L}-]{2,12} )?(?:wall|door|window|glass|ice))`,
    ),
    'breaks the ',
  ],
  [said(`\\bfall(?:s|ing)? (?:apart|to pieces|in on itself)${END}`), 'collapses'],
  [
    said(
      `\\b(music ?box|box|chest|coffin|case|suitcase|trunk|jar|piano|barrel)\\b([^.;]{0,40}?)(,| and|, and| until| then) (?:the |its )?lid (closes|shuts|opens|slams)(?: shut| by itself)?`,
    ),
    '$1$2$3 the $1 $4',
  ],
  [said(`\\b(?:gets?|is|are|being) (?:violently |slowly )?sucked (out|into|up)\\b`), 'flies $1'],
  [said(`\\b(everything|everyone|everybody) flies out\\b`), 'people fly away'],
  [
    said(`\\b(?:bang|slam|pound|knock)(?:s|ing)? (?:down )?(?:the|his|her) gavel\\b(?: (?:on|onto) [^.,;]{3,20})?`),
    'hits the table with a hammer',
  ],
  [
    said(`\\bload(?:s|ing)? (?=${OWN} (?:[\\p{L}-]{2,12} )?(?:gun|shotgun|rifle|pistol|revolver|crossbow)\\b)`),
    'raises ',
  ],
  [
    said(
      `\\b(?:writ)(es?|ing) (?:${OWN} |an? |the )?(?:[\\p{L}-]{2,12} )?(?:names?|messages?|words?|numbers?|formulas?|equations?|date|poem|list|something|warning)(?= (?:on|in|onto) (?:an?|the) )`,
    ),
    'writ$1',
  ],
  [said(`\\b(an?|the) ([\\p{L}-]{3,12}) won['’]?t start\\b`), '$1 $2 shakes'],
  [
    said(`\\b(he|she|i) (?:cant|can['’]t|cannot) sleep(?: so| and so| and)? (?:he|she|i) `),
    '$1 lies awake in bed, then $1 ',
  ],
  [said(`\\b(?:lift|elevator) gets stuck\\b`), 'elevator door shakes'],

  [
    said(
      `\\b(?:every|the|all|all the|his|her) (?:computer )?(?:screen|monitor|display)s? (?:turn|go|flash|glow|become|flicker)(?:s|es)? (red|green|black|blue|white)\\b`,
    ),
    'the screen glows $1',
  ],
  [
    said(
      `\\bsomething (?:scratches|knocks|moves|growls|bangs|howls|waits|breathes|whispers)(?: (?:at|on|behind|against) the door)?(?: outside)?${END}`,
    ),
    'the door shakes',
  ],
  [
    said(
      `\\bsomething (?:is )?(?=(?:throw|grab|pull|drag|push|bit|eat|catch|steal|tak|attack|follow|chas|hunt|crawl)\\p{L}*)`,
    ),
    'a monster ',
  ],
  [
    said(
      `\\b(an?|the) ((?:[\\p{L}-]{2,12} )?(?:door|gate|window|hatch)) opens (?:behind|before|in front of|beside|next to) ${WHO}`,
    ),
    '$1 $2 opens',
  ],
  [said(`\\b(an?|the) ((?:[\\p{L}-]{2,12} )?portal) opens?\\b`), '$1 $2 appears'],
  [
    said(
      `\\b(?:turn|spin|grab|steer)(?:s|ing)? (?:the ship['’]s wheel|the wheel of (?:the|her|his) ship)(?: hard| around| fast)*`,
    ),
    'spins a wheel on the deck of a ship',
  ],
  [
    said(
      `\\b(?:throws?|tosses|drops|puts) (it|them|the \\p{L}+) (?:in|into|on) the (?:fire|flames)\\b(?<=\\b(?:letter|photo|picture|diary|book|paper|painting)\\b[^.;]{0,80})`,
    ),
    'throws $1 into the fireplace',
  ],

  // On the way.
  [
    said(
      `\\b(?:jump|hop|get|climb|leap|swing)(?:s|ing)? (?:up )?on(?:to)? (?:the back of )?(an?|the|his|her) ((?:[\\p{L}-]{2,12} )?(?:griffin|dragon|motorcycle|motorbike|horse|bike|bicycle|scooter|unicorn|pegasus|broom|camel|skateboard))${END}`,
    ),
    'rides away on $1 $2',
  ],
  [
    said(
      `\\bfollow(?:s|ing)? (?:them|the (?:foot)?(?:prints|tracks|steps)|the trail|it) (into|to|through) (?=(?:an?|the) )`,
    ),
    'walks $1 ',
  ],
  [
    said(
      `\\b(?:drag|pull)(?:s|ging|ing)? (${WHO}) (?:down|under|into the (?:deep|depths))(?: (?:with|into) [^.,;]{2,20})?${END}`,
    ),
    'pulls $1 under water',
  ],
  [said(`\\bfight(s|ing)? over (?=(?:an?|the|one) )[^.,;]{3,24}?(?= (?:on|in|at|under) |$|[.,;])`), 'fight$1'],
  [
    said(`\\b(?:on|at|along|down) (?:the|a|an) (?:[\\p{L}-]{2,10} )?(?:dock|docks|pier|jetty|quay|wharf)\\b`),
    'in the harbour',
  ],
  [
    said(
      `\\b(?:step|get|climb|com|hop)(s|es|ing)? (?:down )?(?:off|from) (?=(?:an?|the|his|her|their) (?:[\\p{L}-]{2,12} )?(?:train|bus|tram|plane|ferry|ship)\\b)`,
    ),
    'get$1 out of ',
  ],
  [said(`\\bsneak(s|ing)? (?:past|by) (?=${WHO})`), 'tiptoe$1 past '],
  [said(`\\brolls? (?:over |back )?to me${END}`), 'rolls past'],
  [said(`\\bblock(?:s|ing)? (?:the|his|her|my|our) (?:way|path|road|door|exit)\\b`), 'stands there'],
  [
    said(
      `\\b(?:wraps? (?:itself |its (?:arms|tentacles) )?around|coils? around|entangles) (?=(?:an?|the|his|her|our) )`,
    ),
    'attacks ',
  ],

  // Of lamps that turn.
  [
    said(
      `\\b(lighthouse\\b[^;]{0,60}?)(?:the|its) (?:light|beam|lamp) (?:goes|turns|spins|sweeps|moves|swings) (?:a?round|over|across)[^.,;]*?(?=$|[.,;]| and )`,
    ),
    '$1the lighthouse glows',
  ],

  // Hands belong to somebody.
  [
    said(
      `\\b(?:an?|the) (?:green|slimy|alien|three-fingered) (?:hand|arm|claw) (?=(?:grab|tak|touch|pull|steal|hold|knock|snatch)\\p{L}+)`,
    ),
    'a green alien ',
  ],
  [
    said(
      `\\b(?:an?|the) (?:bony|skeletal|skeleton) (?:hand|arm) (?=(?:grab|tak|touch|pull|steal|hold|knock|snatch)\\p{L}+)`,
    ),
    'a skeleton ',
  ],
  [
    said(
      `\\b(?:an?|the) (?:furry|hairy|huge|giant|monstrous) (?:hand|paw|claw) (?=(?:grab|tak|touch|pull|steal|hold|knock|snatch)\\p{L}+)`,
    ),
    'a monster ',
  ],
  [
    said(
      `\\b(?:an?|two) (?:[\\p{L}-]{2,12} )?hands? (?:com|reach|shoot|burst|ris|break|stick|push)(?:es|s|e)? (?:up |out )*(?:of|from|through) (?:the )?(?:dust|sand|moon|snow|mud|dirt|crater|floor)(?: of [^.,;]{3,14})?`,
    ),
    'a zombie rises from the ground',
  ],

  // Who that is.
  [
    said(
      `\\b(?:an?|the) (?:dark |black |strange |tall )*(?:shadow|figure|silhouette) (?=(?:is )?(?:stand|wait|walk|appear|watch|com|mov|sit|creep|smil)\\p{L}*)`,
    ),
    'a man in a black cloak ',
  ],
  [
    said(`\\b(?:my|our|the|his|her) (?:whole )?team (?=(?:carr|lift|hug|cheer|run|throw|celebrat)\\p{L}*)`),
    'a football player ',
  ],
  [/\b(?:the|an?) (?:accused|defendant|suspect|culprit|runaway|fugitive|convict)(?= \p{L}|$|[.,;])/giu, 'the man'],
  [/\b(?:wooden |silver |sharp )?stake(?=$|[.,;!]| (?:into|in|through|from|and|at)\b)/giu, 'wooden dagger'],
  [said(`\\b(?:we|they) (?:start|have|are having) (?:an? )?pillow ?fight\\b`), 'we fight with pillows'],
];

/** "Amir" stands in dictionaries, too, and is somebody all the same. */
const named = (told: string) =>
  told.replace(/(?<!\p{L})\p{Lu}\p{Ll}{2,12}(?!\p{L})/gu, name => {
    // The lists and the ranking are asked for the name in lower case. The two answers of the lists
    // are equal when a name is in both or in neither, and then it stays as it is, just like a name
    // that isn't rare as a word. Past that test exactly one list has it, so asking the men's list
    // alone is enough to choose between Daniel and Emma. Only whole words of 3 to 13 letters get
    // here, a capital followed by small letters: "McDonald" is passed over, while "Amir's" is
    // found without its ending and keeps it.
    const word = name.toLowerCase();
    if (mensNames.has(word) === womensNames.has(word) || commonnessOf(word) !== 'rare') return name;
    return mensNames.has(word) ? 'Daniel' : 'Emma';
  });

/**
 * Names are exchanged first, so the rows already meet Daniel or Emma, and both fit the last choice
 * in WHO, a capital with 2 to 14 small letters. If "Amir" is only in the men's list and rare,
 * "Amir teaches his sister to swim" is "Daniel teaches his sister to swim" when the table gets it,
 * and "Daniel and his sister swim" after the row for teaching. The result can therefore differ
 * from what was typed in its names as well as in its deeds, and isn't fit for quoting somebody's
 * own words.
 */
export const asUsed = (told: string) => retold(named(told), SEEN);
