/** What people say of the cover or the film as a surface (its format, where the title goes), and of nothing on it. */

const ARTICLE = '(?:the |my |an? |some |its |this )?';
const LETTERS = '(?:titles?|texts?|names?|words|letters|lettering|writing|captions?|logos?|author names?|headlines?)';
const PAGE = '(?:picture|image|cover|frame|screen|page|film|video|shot)';
const SIDE = `${ARTICLE}(?:very )?(?:top|bottom|upper|lower|left|right|middle|cent(?:er|re)|background|sides?|edges?|sky)(?: (?:half|third|quarter|part|side|area|corner|edge|bit|left|right|hand side)){0,2}(?: of ${ARTICLE}${PAGE})?`;
const THERE = `(?:(?:at|on|in) ${SIDE}|(?:above|below|around|over)(?: it| him| her| them)?)`;
const EMPTY = '(?:(?:mostly|quite|very|completely|nice and) )?(?:empty|free|clear|blank|plain|open|dark|uncluttered)';
const ROOM = '(?:(?:some|much|enough|lots of|a lot of|plenty of|empty|negative|free|more|a little|a bit of) ){0,3}';
const FOR_LETTERS = `(?: (?:for|so) [^.,;!?]{0,16}?\\b${LETTERS}\\b(?: (?:fits?|goes|can go|is readable|can be read)(?: there| in)?)?)`;
const SHAPE =
  '(?:portrait|landscape|square|vertical|horizontal|upright|wide ?screen|tall|16 ?[:x] ?9|9 ?[:x] ?16|4 ?[:x] ?3|1 ?[:x] ?1)';
const TOO = '(?:busy|crowded|cluttered|much|bright|dark|colou?rful|loud|fast|detailed|complicated|cartoony|childish)';

const SAID = [
  // "Keep the top empty for the title", "nothing in the upper half"
  `(?:leave|leaving|keep|keeping|have|make) ${SIDE} ${EMPTY}${FOR_LETTERS}?`,
  `${SIDE} (?:should |must |has to |needs to )?(?:be |stay |is |stays )${EMPTY}${FOR_LETTERS}?`,
  `nothing (?:much |else )?(?:in|at|on) ${SIDE}${FOR_LETTERS}?`,
  // "Leave room at the top for my title"
  `(?:(?:leave|leaving|keep|keeping|i need|there should be|have) )?${ROOM}(?:room|space)(?: ${THERE})?${FOR_LETTERS}(?: ${THERE})?`,
  `(?:(?:leave|leaving|keep|keeping) |(?<=with ))${ROOM}(?:room|space) ${THERE}`,
  // "The title goes at the top", "so my title fits"
  `(?:so )?(?:that )?${ARTICLE}${LETTERS} (?:goes|go|comes|will be|will go|is going|should be|should go|can go|fits?) (?:(?:at|on|in|above|below|there|over)(?: ${SIDE}| it)?)?`,
  `(?:so )?i(?:['’]?ll| will| can| want to| need to)? (?:add|put|write|place) ${ARTICLE}${LETTERS}(?: (?:myself|later|there|on it|on top|over it|in|at ${SIDE})){0,2}`,
  `(?:no|without(?: any)?) ${LETTERS}(?: (?:on|in) (?:it|${ARTICLE}${PAGE}))?`,
  // "Portrait format", "in 9:16"
  `(?:(?:it should be |must be |make it |in |as )?(?:an? )?)${SHAPE} (?:format|mode|orientation|size|ratio|version|video|film|clip|picture|cover|image)`,
  '(?:in )?(?:16 ?[:x] ?9|9 ?[:x] ?16|4 ?[:x] ?3|1 ?[:x] ?1)',
  // "Not too busy", "keep it simple"
  `(?:make it |it should be )?(?:not|nothing) too ${TOO}`,
  `(?:do not|don['’]?t) make it too ${TOO}`,
  '(?:keep|make) (?:it|everything) (?:(?:very|quite|nice and) )?(?:simple|clean|minimal|minimalist|subtle|uncluttered|tasteful|classy)',
].map(
  said =>
    new RegExp(
      `(?:^\\W{0,3}|[.,;:!?–-]{1,3} ?| (?=(?:and|but|so|with)\\b))(?:(?:and|but|so|with) )?(?:(?:please|pls|plz|also|just) )?${said}(?: (?:please|pls|plz))?(?=$|[.,;:!?]| (?:and|but|so)\\b)`,
      'giu',
    ),
);

export function withoutLayout(wish: string) {
  const told = SAID.reduce((text, said) => text.replace(said, ''), wish).replace(/^[\s.,;:!?]+/, '');
  return /\p{L}{2}/u.test(told) ? told : wish;
}
