/** Whoever comes at those who watch grows as they come: "runs at us", "is suddenly right in front of me". */

/** Who tells the wish stands where the camera does, unless they are somebody in it. */
const US = '(?:the (?:camera|lens|viewer|viewers|screen|audience)|camera|us|me|you)';
const FAST = 'run|rush|sprint|charg|gallop|storm|jump|leap|lung|dash|rac|speed|hurtl|driv|bolt|pounc';
const SLOW =
  'walk|com|crawl|stomp|march|strid|rid|lurch|stagger|creep|limp|shuffl|float|glid|fl[iy]|step|mov|swim|roll|stroll|stumbl|slid|advanc|tiptoe|hobbl|drift';
const HOW =
  '(?: (?:very |really |super |so )?(?:slowly|quickly|fast|suddenly|right|straight|directly|menacingly|silently|calmly|quietly|full speed|up|over|out|again|backwards))*';
/** On the way there: "down the corridor". */
const ALONG =
  "((?: (?:down|along|through|across|over|up|out of|from) (?:an?|the|its|his|her) (?:[\\p{L}-]{2,14} ){0,2}[\\p{L}'’-]{2,14})?)";

const COMING = new RegExp(
  `\\b(?:(${FAST})|${SLOW})(?:n|m|p|e)?(ies|es|s|ing|e)?${HOW}${ALONG}${HOW} (?:at|towards?|to|up to|closer to|nearer to|over to|for|into) ${US}(?= ?(?:$|[.,;!?]| (?:and|with|while|as|from|in|on|until|then|but|through|down|along|out|very|really|fast|slowly|jump) ?))`,
  'giu',
);
const SELF = /\bi\b|\bi['’]m\b/i;
const TELLING = /\b(?:me|you)(?= ?(?:$|[.,;!?]| \p{L}+))/iu;

const THERE =
  "(?:(?:is|are|stands?|standing|appears?|sits?|['’]s)(?: (?:suddenly|now|standing|right|directly|just|then|there|all at once|immediately|way))*|(?:suddenly|now|right|directly|then))";
/** Where nobody was a moment ago. */
const SUDDEN = new RegExp(
  `(?<=\\b(?:he|she|it|they|[\\p{L}-]{3,14}) ?)(?: ?${THERE}) (?:right |directly |suddenly )?(?:in front of|before|next to) (?:${US}|(?:my|your|our|the camera['’]s) face)\\b`,
  'giu',
);
const FILLING =
  /\b(?:its|his|her|the) (?:[\p{L}-]{2,12} )?face (?:suddenly )?(?:fills|covers|takes up) (?:the |all (?:of )?the |my )?(?:whole |entire )?(?:screen|picture|frame|camera|view)\b/giu;
const WHO = '(he|she|it|they|(?:the|an?) (?:[\\p{L}-]{2,14} ){0,1}?[\\p{L}-]{2,14})';
const CLOSER =
  "(?: is| are|['’]s| stands?| comes?| gets?| has come| moves?)? (?:standing )?(?:(?:a (?:little|bit)|way|much|more|even|suddenly) )*(?:closer|nearer|(?<=more )close)(?: to (?:us|me|you|the camera))?";
const EACH = new RegExp(
  `,? ?(?:and |but )?(?:(?:with|at) )?(?:every|each) (?:time|blink|flicker|flash|swing)\\b[^.;]{0,50}? ${WHO}${CLOSER}`,
  'giu',
);
const BACK = new RegExp(
  `\\bwhen (?:it|they|the (?:light|lamp)s?) (?:comes?|goes?|turns?|is|are)(?: back| on| again| up)*,? ${WHO}${CLOSER}`,
  'giu',
);
const NEARER =
  /\b(?:com|get|mov|walk|creep|step)(e?s|ing|ting|e)?(?: (?:slowly|always|steadily|a (?:bit|little)))* (?:closer|nearer)(?: and (?:closer|nearer))+(?: to (?:us|me|you|the camera))?/giu;
/** "Comes running at us" */
const COMES_AT = new RegExp(
  `\\bcomes? (?:(${FAST})|${SLOW})(?:n|m|p)?ing${HOW}${ALONG}${HOW} (?:at|towards?|to|up to) ${US}\\b`,
  'giu',
);
const SCARE = /[,.;:]? ?\b(?:jump ?scares?)\b!*/i;

/** An android over the bed in which we wake. */
const OVER =
  /(?:\b(?:is|are) )?\b(?:bend|lean|stoop|look)(?:s|ing)?(?: down)? over (?:me|us|you|my (?:face|bed|pod))\b(?:,? (?:when|as|while) (?:i|we|my [\p{L}-]{2,10}) (?:wakes?|woke|am waking|opens?|come to)\b(?: up)?(?: my eyes)?)?( (?:in|from) (?:the|an?|my) (?:[\p{L}-]{2,10} )?(?:cryo ?)?pod)?/giu;

const inflected = (end = '') => (/ing$/i.test(end) ? 'advancing' : end === '' || end === 'e' ? 'advance' : 'advances');

/** The same, with a verb that says nothing else. */
export function withNearing(told: string) {
  // "I am at my window and he comes to me": that is somebody there.
  const isTold = SELF.test(told);
  const coming = (all: string, fast?: string, end?: string, along = '') =>
    isTold && TELLING.test(all.slice(-4)) ? all : `${inflected(end)}${fast ? ' quickly' : ''}${along}`;
  const near = told
    .replace(OVER, all => `advances overhead${/\bpod\b/i.test(all) ? ' in the spacestation' : ''}`)
    .replace(EACH, (_, who: string) => `, ${who} advances gradually`)
    .replace(BACK, (_, who: string) => `${who} advances gradually`)
    .replace(FILLING, 'it advances suddenly')
    .replace(COMES_AT, (_, fast?: string, along = '') => `advances${fast ? ' quickly' : ''}${along}`)
    .replace(COMING, coming)
    .replace(SUDDEN, ' advances suddenly')
    .replace(NEARER, (_, end?: string) => inflected(end));
  return SCARE.test(near)
    ? near.replace(SCARE, '').replace(/\badvances(?! (?:suddenly|gradually))(?: quickly)?/i, 'advances suddenly')
    : near;
}
