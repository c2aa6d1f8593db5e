import { table } from '../kit/table';
import { retold } from '../language/filled';
import { byOneOf } from '../language/inflect';
import { withoutLayout } from './layout';
import { requested } from './request';
import { forms } from './verbs';

/** What people say to whoever makes the film, or of their story, and not of what is to be seen. */

const OWN = '(?:my|our|the|an?|this|some)';
const WORK =
  '(?:story|stories|novel|book|cover|trailer|teaser|romance|horror|thriller|mystery|fantasy|comic|game|series|chapter|tale|film|movie)';
const KIND = '(?:[\\p{L}-]{2,14} ){0,2}?';
const PART = '(?:part|bit|moment|scene|chapter|ending|end)';
const PLEASE = '(?:pls+|plz|please|thanks|thank you|thx|ty)';
const SCENE = '(?:an?|the|my|two|three|some|one|just|all|every|only)';

/** Before what happens, one after the other. */
const BEFORE = [
  `(?:${PLEASE}|idk|ok(?:ay)?|hi|hey|hello|so|um+|just|maybe|well)[,!.]? `,
  `(?:good (?:evening|morning|afternoon|day)|greetings|dear [\\p{L} ]{2,20})[,!.]+ `,
  `(?:can|could|would|will) (?:you|u|we|i|it) (?:${PLEASE} )?(?:do|make|draw|film|show|create|have|get|be|see)(?: me)? (?:(?:my|the|a) (?:moving |animated )?cover (?:with |of |into |as )?(?=${SCENE} ))?`,
  `could ${OWN} ${KIND}${WORK} (?:have|be|show) `,
  // "My cover is just a candle"
  `${OWN} ${KIND}${WORK}(?: (?:of|for) ${OWN} ${KIND}${WORK})? (?:is|has|shows|should (?:be|have|show))(?: just| only| simply)? (?=(?:an?|two|three|some|one) (?!${KIND}${WORK}))`,
  `make it so(?: that)? `,
  `(?:it['’]?s|it is|this is) (?=(?:an?|two|three) (?!${KIND}${WORK}))`,
  `in ${OWN} ${KIND}${WORK},? `,
  `what (?:would|does|will) (?:it|that) look like (?:if|when) `,
  `(?:i|we)(?: would|['’]d)? (?:like|love|want|need)(?: ${PLEASE})?(?: to (?:see|have|get|watch))?(?: just)? (?=\\p{L})`,
  // "A trailer for my story about a ghost ship": that is what it shows.
  `(?:${OWN} )?(?:(?:moving|animated|living|live|book|story|new|short|little) ){0,2}(?:cover|trailer|teaser|clip|video|intro)(?: ${PLEASE})? (?:(?:for|of) ${OWN} ${KIND}${WORK} )?(?:is )?about (?=${SCENE} )`,
  // "A cover that moves a little:"
  `(?:${OWN} )?(?:(?:moving|animated|living|live|book|story|new|short|little) ){0,2}(?:cover|trailer|teaser)(?: ${PLEASE})?(?: (?:that|which) moves(?: [\\p{L} ]{2,20})?| but (?:alive|moving|animated))?(?: (?:for|of) [^,.:;!]{2,50}?)?(?: ${PLEASE})?(?:(?:[,.:;!–]| -)+ ?| (?:where|in which|with|showing) (?=${SCENE} ))`,
  `(?:something |this (?:is )?|it['’]?s |it is )?for (?:${OWN} )?${KIND}${WORK}(?: set in [^,.:;]{2,40}?)?(?:[,.:;!]+ |(?= i (?:want|need|would)\\b))`,
  // "Clip for chapter 3:"
  `(?:an? |the )?(?:clip|film|trailer|video|scene|animation|intro) for (?:chapter|episode|part|act|scene|book) [\\p{L}\\d]{1,6} ?[:,–-]+ ?`,
  `(?:make )?(?:my|the) cover move(?: a (?:little|bit))?[,.:;?!]+ `,
  `for (?:the )?birthday of [^,.:;]{2,40}, `,
  `(?:make|show|do|film|draw)(?: (?:me|us))?(?: for ${OWN} ${WORK})? (?=the ${PART} (?:where|when|in which|that)\\b)`,
  `(?:the|that|this) (?:${KIND})?${PART}(?: (?:of|in|from) ${OWN} ${KIND}${WORK})? (?:where|when|in which) `,
  `(?:the )?(?:(?:very |first|last|opening|final|best|big) ?){0,2}(?:${PART}|beginning|start|opening|climax|finale|intro) (?:of|in|from|for) ${OWN} ${KIND}${WORK}(?: is)? ?[:,–-]+ ?`,
  `(?:it['’]?s|it is|this is|${OWN} ${KIND}${WORK} is) (?:an? ${KIND}${WORK} )?about (?=${SCENE} )`,
  `(?:i|we)(?: have|['’]ve)? (?:just )?(?:played|finished|read|wrote|loved|watched)(?: playing| reading| writing)? [^,.:;]{2,60}?(?: and |[.,!] )(?=(?:i|we|can|could|please|show)\\b)`,
  `(?:the )?(?:title|name) (?:of ${OWN} ${WORK} )?is [^.,:;!]{2,60}[.,;!] `,
  `${OWN} ${KIND}${WORK} is (?:called|named|titled) [^.,:;!]{2,60}[.,;!] `,
  `(?:make |do |draw |film )?something (?:really |very |so )?(?:pretty|nice|cool|beautiful|cute|funny|scary|sad|magical|epic|romantic) with `,
  `portrait of (?=[^,.]{2,40}, (?:he|she|they|it)\\b)`,
  // "Something scary in the corridor, the doors open": that is what is scary.
  `something (?:really |very |so )?(?:scary|creepy|spooky|eerie|strange|weird|horrible|magical|funny|sad|beautiful|romantic|exciting) (?=(?:in|on|at|inside) (?:an?|the|my|his|her) [^,.;:]{2,40}(?:[,.;:] ?for ${OWN} [^,.;:]{2,30})?[,.;:] ?(?:the|an?|all|every|one|two|three|some|somebody|someone|he|she|they) )`,
  // Whose birthday that is.
  `${OWN} [^,.;:]{2,30} (?:turns|is turning|will be) \\p{L}{3,12}(?: tomorrow| today| soon| next week)?[.,;!] (?=can|could|i\\b|please|make)`,
].map(words => new RegExp(`^\\W{0,3}${words}`, 'iu'));

const ANYWHERE: readonly (readonly [RegExp, string])[] = [
  // "Nothing behind it, just dark."
  [
    /[.!?,;] nothing (?:is )?(?:behind|inside|in) (?:it|there|them)[^.!?]{0,24}\b(?:dark|darkness|black)\b[^.!?]{0,12}[.!?]?$/giu,
    ' in the dark',
  ],
  // "No music", "without any text"
  [
    /(?:^|[.,;!?] ?|,? (?:and|but|with|just) )(?:no|without|zero) (?:any )?(?:music|dialogue?|talking|speech|speaking|words|sound|sounds|texts?|subtitles|captions|voice-?over|narration|people|humans|watermarks?|logos?|credits|gore|special effects|cuts)(?:(?:,| or| and|, no| and no) (?:music|dialogue?|talking|speech|words|sounds?|text|subtitles|people|effects))?(?=$|[.,;!?])/giu,
    '',
  ],
  // "Nobody speaks.", "Not for a cigarette.": neither is seen.
  [/(?<=[.!?]) (?:nobody|no one|nothing|not|never) [^.!?]{2,50}[.!?]/giu, ''],
  // "For the photograph."
  [/(?<=[.!?]) for (?:an?|the|his|her) [^.,!?]{2,30}[.!?]?$/giu, ''],
  // "She does not look at it."
  [
    /(?<=[.!?]) (?:he|she|it|they) (?:does(?:n['’]?t| not)|do(?:n['’]?t| not)|did(?:n['’]?t| not)|never|won['’]?t) \p{L}{2,14}(?: (?:at|to|for|with|back|up))?(?: (?:it|him|her|them|anything))?[.!?]?$/giu,
    '',
  ],
  // "The milkman from The Word of the House": of which story he is.
  [
    / (?:from|in) \p{Lu}[\p{L}'’]{0,14} (?:(?:\p{Lu}[\p{L}'’]{1,14}|of|the|from|and|an?|to|in|for|at|on|with|by) ){1,7}\p{Lu}[\p{L}'’]{1,14}(?=$|[.,;!]| \p{Ll})/gu,
    '',
  ],
  // "It is the end of the war in my story."
  [
    /(?:^|(?<=[.!?]) )\W?it(?:['’]?s| is) the (?:(?:very )?(?:end|start|beginning)|last (?:day|night|scene)|first (?:day|night|scene)) of (?:the |my |our )?(?:war|story|year|world|book|battle)(?: in (?:my|the|our) story)?(?:[.,;!]| and) ?/giu,
    ' ',
  ],
  // "Warm light on her face, cold blue everywhere else"
  [
    /[.,;] (?:(?:and|with) )?(?:(?:warm|cold|cool|soft|golden|dim|pale|red|blue) ){1,2}(?:light|glow) on (?:his|her|its|their|the) (?:faces?|hands?|hair)(?=$|[.,;])/giu,
    '',
  ],
  // "My late husband kept one."
  [
    /(?<=[.!?]) (?:my|our) (?:(?:late|dear|dead|poor|old) )?(?:husband|wife|father|mother|dad|mum|mom|grandfather|grandmother|grandpa|grandma|brother|sister|son|daughter|uncle|aunt|friend)s? [^.!?]{2,50} (?:ones?|there|it|them|that|those)[.!?]?$/giu,
    '',
  ],
  // "But i want the flame to move"
  [
    /(?:,| and| but|, and|, but) i (?:just |really |only )?(?:want|need|would like|['’]d like) ((?:the|its|his|her) [\p{L}-]{2,14}) to (?=\p{L}{2,14})/giu,
    ' and make $1 ',
  ],
  // "But she is nice"
  [
    /,? but (?:he|she|it|they) (?:is|are) (?:actually |really |very |so )?(?:nice|kind|shy|good|evil|lonely|friendly|smart|harmless|sweet)(?=$|[.,;!])/giu,
    '',
  ],
  // "It is the trailer for my story, so make it emotional"
  [
    new RegExp(
      `(?:^|[.,;!?] ?| and )(?:it['’]?s|it is|this is|that['’]?s) (?:for )?${OWN} ${KIND}${WORK}(?: (?:for|of) ${OWN} ${KIND}${WORK})?(?:,? (?:so|and) (?:(?:${PLEASE} )?make it|(?:it|that) (?:should|must|can|needs to|has to)) [^,.;!?]{3,30})?(?=$|[.,;!?])`,
      'giu',
    ),
    '',
  ],
  // "As my late husband used to drive one"
  [
    /,? (?:as|because|since) (?:my|i|we|our) [^,.;!?]{0,30}?\b(?:used to|always|loved?|had|was|were|never|miss(?:es)?|drove|grew up)\b[^,.;!?]{0,50}/giu,
    '',
  ],
  // Whoever doesn't want to go stays where they are.
  [
    /\b(?:do(?:es)? not|do(?:es)?n['’]?t|refuses?|won['’]?t) (?:(?:want|wish|like) )?to \p{L}{2,14}(?: \p{L}{2,14}){0,5}(?=$|[.,;!]| and )/giu,
    'stands still',
  ],
  // Nothing else is seen of it.
  [
    /(?:\b(?:is|are|gets?|getting) )?\b(?:stuck|trapped) (?=in (?:an?|the) (?:[\p{L}-]{2,12} )?(?:lift|elevator|room|cellar|kitchen|attic|office|bathroom|basement|shop|library|classroom)\b)/giu,
    'standing ',
  ],
  // "It rained spaghetti"
  [
    /\bit (?:rained|rains|is raining|was raining) (?!(?:on|in|over|all|so|very|hard|heavily|down|up|upwards?|again|outside|and)\b)(\p{L}{3,14})/giu,
    '$1 falls from the sky',
  ],
  // "So she can see the parade": that is why, and not what.
  [
    /,? so(?: that)? (?:he|she|it|they) (?:can|could|may|might|will|won['’]?t|can['’]?t|does(?: not|n['’]?t)) [^.,;!?]{2,50}/giu,
    '',
  ],
  [
    / for (?:my|our|the|his|her) (?:[\p{L}'’-]{2,14} ){0,2}(?:birthday|anniversary|graduation|school project|class)(?=$|[.,;!])/giu,
    '',
  ],
  // "She is the villain btw"
  [/(?:^|[.,;!?] ?)(?:[^.,;!?]{2,60} (?:btw|by the way)\b|(?:btw|by the way),? [^.,;!?]{2,60})/giu, ''],
  [/,? \b(?:lol|lmao|haha+|xd|pls+|plz|idk|i guess|or something|or whatever|thx)\b/giu, ''],
  [/(^|[.,;!?] ?)i mean,? /giu, '$1'],
  [new RegExp(`[.,]? (?:it['’]?s |its |it is )?for (?:${OWN} )?${KIND}${WORK}(?=[.!]?$|[,.] )`, 'iu'), ''],
  // "For my mum's birthday": that is why somebody wants it.
  [
    /(?=,? (?:it['’]?s )?for )(?<=\p{L}{3}.{6,200}),? (?:it['’]?s )?for (?:my|our) [^.,;:!?]{2,40}(?=[.!]*$|[.,;] )/iu,
    '',
  ],
  [new RegExp(`,? ${PLEASE}(?=[.!]*$)`, 'iu'), ''],
  // "The way it looked when I was a boy"
  [/,? (?:just )?(?:the way|just like|exactly as) (?:i|we|it|he|she|they|you|my)\b[^,.;!]{2,60}/giu, ''],
  // "Like the holiday that we never took"
  [/,? (?:just )?like (?:the|that|those) [^,.;!]{2,30}? (?:my|i|we|our) [^,.;!]{2,60}/giu, ''],
  [/,? like (?:it['’]s|it is|it was) (?:an?|the|his|her) [^,.;!]{2,40}/giu, ''],
  [/ (?:in|during) (?:the|a) (?:[\p{L}-]{2,12} )?war(?=[.;] (?:she|he|they)\b)/giu, ''],
  // What somebody wants to ride is ridden, or there would be nothing to see.
  [/\b((?:the|my|an?|his|her) [\p{L}-]{3,14}) wants? to ride\b/giu, '$1 rides'],
  // "At a disco he loses an arm": that was two sentences.
  [/(?<=\b(?:at|in|on) (?:an?|the) [\p{L}-]{3,14}) (he|she|they) (?=\p{L}{2,12}s\b)/giu, ', $1 '],
  // "When she isn't looking", "and he doesn't care": there is no picture of that.
  [
    /,? (?:when|while) (?:he|she|they|nobody|the others?(?: one)?)(?:['’]s| is| are|) ?(?:isn['’]?t|aren['’]?t|not|) ?(?:looking|watching)\b/giu,
    '',
  ],
  [
    /(?:,| and| but|, and|, but)(?: (?:he|she|they|it|one of them|the others?))? (?:does|do) ?(?:n['’]?t|not) (?:know|care|mind|realise|realize|understand)\b[^,.;!?]{0,50}/giu,
    '',
  ],
  [/(?:,| and| but|, and|, but) (?:neither|none) of (?:them|us) [^,.;!?]{2,50}/giu, ''],
  // That is for the camera.
  [
    /,? and i want to (?:stay|be|go) (?:right |close |just )?(?:behind|with|next to|beside) (it|him|her|them)\b[^.;!?]{0,60}/giu,
    ', the camera follows $1',
  ],
  // Nobody sees it of them.
  [
    /\b(?:serial )?(?:murder|kill)er\b(?! (?:whale|robot|bee|rabbit|clown))(?=.{0,120}\b(?:she|her)\b)(?!.{0,120}\b(?:he|him|his)\b)/gi,
    'woman in a black coat',
  ],
  [/\b(?:serial )?(?:murder|kill)er\b(?! (?:whale|robot|bee|rabbit|clown))/gi, 'man in a black coat'],
  // Who is meant needs no more than that, and nobody looks like the number of their flat.
  [
    /\b((?:Detective|Inspector|Captain|Doctor|Professor|Constable|Sergeant|Officer|Agent|Nurse|Countess|Lady|Lord) \p{Lu}\p{Ll}{1,14}) \p{Lu}\p{Ll}{1,14}(?=$|[.,;!]| (?:in|with|and|on|at|is|who)\b)/gu,
    '$1',
  ],
  [
    / (?:from|of|in) (?:flat|room|apartment|number|house) (?:number )?[\p{L}\d]{1,8}(?=$|[.,;!]| \p{L}+(?:s|ing)\b)/giu,
    '',
  ],
  [/[.,;]? (?:please )?(?:do ?n['’]?t|do not|never|without) show(?:ing)? (?:his|her|their) face\b/giu, ', from behind'],
  // "My daughter wants a unicorn": that is what is to be seen.
  [
    /^(?:my|our) (?:[\p{L}-]{2,14} ){1,3}(?:is [\p{L}\d]{1,12}(?: years old)? and )?(?:wants|would like|asked for|wishes for|loves) (?=(?:an?|two|three|some) )/giu,
    '',
  ],
  [/[.,;] (?:and )?i am writing (?:about|of) [^,.;!]{2,40}| and i am writing (?:about|of) [^,.;!]{2,40}/giu, ''],
];

/** "Show him handing out a burger", "I'd love to see her wind it up": they do. */
const SHOWN =
  /(^|[.,;!] ?|,? and |,? so )(?:(?:please |just )?(?:show|film|make it)(?: me)?|i(?: would|['’]d)? (?:like|love|want)(?: to see)?) (him|her|them|it|me) (\p{L}{3,14})(?= |$|[.,;!])/giu;
const DOERS: Readonly<Record<string, string>> = table({ him: 'he', her: 'she', them: 'they', it: 'it', me: 'I' });
const shown = (all: string, before: string, whom: string, verb: string) => {
  const who = DOERS[whom.toLowerCase()]!;
  const kind = forms.get(verb)?.kind;
  const isOne = /^(?:he|she|it)$/.test(who);
  if (kind === 'ing') return `${before}${who} ${isOne ? 'is' : who === 'I' ? 'am' : 'are'} ${verb}`;
  return kind === 'many' ? `${before}${who} ${isOne ? byOneOf(verb) : verb}` : all;
};

const MOST = 4;

/** Only what is to be seen. */
export function withoutAsides(wish: string) {
  let told = retold(requested(withoutLayout(wish)), ANYWHERE);
  for (let i = 0; i < MOST; i++) {
    const before = told;
    for (const words of BEFORE) told = told.replace(words, '');
    if (told === before) break;
  }
  const seen = told.replace(SHOWN, shown).trim();
  return /\p{L}{2}/u.test(seen) ? seen : wish;
}
