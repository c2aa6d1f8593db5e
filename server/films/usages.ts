import { retold } from '../language/filled';

/** What people say in many words, by the plain deed that is to be seen. */

const WHO =
  "(?:(?:an?|the|his|her|my|our|their|your|one) (?:[\\p{L}'’-]{2,14} ){0,2}?[\\p{L}'’-]{2,14}|him|her|me|us|them|\\p{Lu}\\p{Ll}{2,14})";
const END =
  '(?=$|[.,;!?]| (?:and|while|as|when|then|but|in|on|at|with|before|after|until|from|behind|under|beside)\\b)';
const OWN = '(?:his|her|its|their|my|our|your)';
const said = (pattern: string) => new RegExp(pattern, 'giu');

const SEEN: readonly (readonly [RegExp, string])[] = [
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

  // Faces and hands.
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
      `\\b(?:tell|remind|warn|inform|convinc|promis|assur)(?:s|es|ing)? (${WHO}) (?:(?:that|how|why|where|what|if|about|not|to) |(?:he|she|it|they|i|we|his|her|the)(?:['’]\\p{L}+)? )[^.,;!?]*`,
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
      `\\b(box|chest|coffin|case|suitcase|trunk|jar|piano|barrel)\\b([^.;]{0,40}?)(,| and|, and| until| then) (?:the |its )?lid (closes|shuts|opens|slams)(?: shut| by itself)?`,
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

  // On the way.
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
  [/\b(?:the|an?) (?:accused|defendant|suspect|culprit|runaway|fugitive|convict)(?= \p{L}|$|[.,;])/giu, 'the man'],
  [/\b(?:wooden |silver |sharp )?stake(?=$|[.,;!]| (?:into|in|through|from|and|at)\b)/giu, 'wooden dagger'],
  [said(`\\b(?:we|they) (?:start|have|are having) (?:an? )?pillow ?fight\\b`), 'we fight with pillows'],
];

export const asUsed = (told: string) => retold(told, SEEN);
