import { type Rule, resaid, rule, START } from './rules';

/**
 * What people say around a wish: for whom it is, how it is to sound, and that they would be glad. None of them is in the picture.
 */

const FILM = '(?:video|film|clip|movie|animation|scene|trailer|teaser|intro|loop)';
const KIN =
  '(?:son|daughter|kids?|child(?:ren)?|wife|husband|mum|mom|dad|mother|father|sister|brother|friends?|niece|nephew|grand\\p{L}{2,10}|girlfriend|boyfriend|gf|bf|bff|hubby|fianc[eé]e?|class|story|book|novel|channel|game|campaign)';
/** "My little daughter Mia". */
const OURS = `(?:my|our) (?:[\\p{L}-]{2,9} )?${KIN}(?: \\p{Lu}\\p{L}{1,14})?`;
/** Years, and what somebody is fond of: parents tell that of their children, before they say what they want to see. */
const AGED =
  '(?:(?:(?:is|are|has) )?(?:just |soon |finally |only )?(?:turn(?:s|ed|ing)|will be|is)(?: just| only)? (?:\\d{1,2}|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)|has (?:an?|his|her) birthday)';
const LOVES =
  '(?:(?:really |absolutely |just |also )?(?:loves?|adores?|likes?)|(?:is|are) (?:totally |completely |really |so )?(?:obsessed with|crazy about|mad about|into|a (?:big|huge) fan of))';
const ASKS = '(?:so|please|can|could|would|make|an?|the|some|two|i|maybe)(?!\\p{L})';

const WORK = '(?:story|book|novel|film|thriller|romance|comic|play|screenplay|script|series|campaign|game)';

const ROLE = '(?:main |new |own |tragic )?(?:character|hero|heroine|villain|antagonist|protagonist|detective|narrator)';
const ASIDES: readonly Rule[] = [
  // "My main character is a retired spy called Mr. Pell. He waters his tomatoes": the spy does.
  rule(
    `${START}(?:my|the|our) ${ROLE}(?: (?:of|in) (?:my|the|our) [\\p{L}-]{3,12})? is (an?(?: [\\p{L}-]{2,14}){1,4})(?:,? (?:called|named) [^.!?]{2,30}?(?<!\\bMrs?)(?<!\\bDr))?[.,;]+ (?:s?he|they) (?=\\p{L}+s )`,
    '$1 ',
  ),
  // "The villain of my book is called Lady Corvane. She sits at a long table"
  [
    new RegExp(
      `${START}(?:[Mm]y|[Tt]he|[Oo]ur) ${ROLE}(?: (?:of|in) (?:my|the|our) [\\p{L}-]{3,12})? is (?:called |named )?(\\p{Lu}[\\p{L}'’-]+(?: \\p{Lu}[\\p{L}'’-]+)?)[.,;]+ (?:[Ss]?[Hh]e|[Tt]hey) (?=\\p{L}+s )`,
      'gu',
    ),
    '$1 ',
  ],
  // "Character intro for my villain, Lady Morrow. She takes off her gloves"
  rule(
    `${START}(?:character )?(?:intro|introduction|entrance|reveal|portrait)(?: scene| shot)? (?:for|of) (?:my|the|our) ${ROLE},? (\\p{Lu}[\\p{L}'’-]+(?: \\p{Lu}[\\p{L}'’-]+)?)[.,;:]+ (?:s?he|they) (?=\\p{L}+s )`,
    '$1 ',
  ),
  // "Very epic, like cinema", "like in the old movies"
  rule(
    `(?:^|[.,!;] ?)(?:very |super |so |more |just )*(?:like|as)(?: in)?(?: an?| the)? ?(?:old |real |big |hollywood |black and white )*(?:cinema|movies?|films?|hollywood)(?=[.,!;]|$)`,
  ),
  // "For Jonas:", "to my sister Lena,": they get it, and aren't in it.
  rule(
    `^(?:(?:dedicated |a (?:present|gift|film|video) )?(?:for|to)) (?:(?:my|our) (?:[\\p{L}-]{2,9} )?${KIN}(?: \\p{L}{2,14})?|(?!the|an?)\\p{L}{3,14})(?:(?: and|,) \\p{L}{3,14})?(?: ?[:–-] ?|, (?=(?:an?|two|the|some) ))`,
  ),
  // "Dear studio," "Hi there!"
  rule(
    `^\\W{0,3}(?:(?:dear|hi|hello|hey)(?: (?:studio|team|veskara|there|all|everyone|everybody|guys|friends?))?)[,!.:]+ ?`,
  ),
  rule(
    `${START}(?:and )?(?:we|i) (?:just |once )?(?:had|played|wrote|have) (?:an? |this |that |the )(?:[\\p{L}-]{2,14} )?(?:scene|moment|part|chapter|bit) (?:where|in which|when|with) `,
  ),
  rule(
    `${START}(?:can|could|may) (?:i|we) (?:please )?(?:have|see|get|watch) (?:that|this|it)(?: please| pls)?(?=[.,!?;]|$)[.,!?;]?`,
  ),
  // "Can you do a goodnight video where"
  rule(
    `${START}(?:hi|hey|hello)?,? ?(?:(?:can|could|would|will) you )?(?:please )?(?:(?:do|make|create|generate|film|show|give)(?: me| us)? )(?:an? |the |some |one )?(?:[\\p{L}-]{2,14} ){0,3}?${FILM} (?:where|in which|of|about|with|showing|that shows)\\s`,
  ),
  // "I want a film where there is a boy who", "could we see"
  rule(
    `${START}(?:and )?(?:i|we)(?: would|['’]d)? (?:really |just )?(?:want|like|love|need|wish)(?: to (?:see|have|get|make))? (?:an? |the |some |one )?(?:[\\p{L}-]{2,14} ){0,3}?${FILM} (?:where|in which|of|about|with|showing|that shows)(?: (?:there )?(?:is|are)(?= (?:an?|the|some|two|three|many)\\b))?\\s`,
  ),
  rule(
    `${START}(?:and )?(?:can|could|may) (?:we|i|you) (?:please )?(?:see|watch|get|have|show(?: me| us)?) (?=\\p{L})(?!(?:that|this|it)\\b)`,
  ),
  // "I had a dream where"
  rule(
    `${START}(?:last night )?(?:i|we) (?:ha(?:d|ve) (?:an?|this) (?:[\\p{L}-]{2,9} )?dream|dream(?:ed|t))(?: last night)? (?:where|in which|that|about|of)\\s`,
  ),
  // "Can you make that?"
  rule(
    `(?:^|[.,!?;] ?|\\s)(?:please )?(?:can|could|would|will) (?:you|u) (?:please |pls )?(?:make|do|film|show|draw|animate|create) (?:that|this|it)(?: for me| please| pls| happen)*(?=[.,!?;]|$)`,
  ),
  rule(
    `(?:^|[.,!;] ?)(?:he|she)(?:['’]s| is|['’]ll| will)? (?:turns?|turning|be|becoming|becomes) \\d{1,2}(?: (?:today|tomorrow|soon|(?:on|this|next) \\p{L}{3,9}))?(?=[.,!;]|$)`,
  ),
  // "Book trailer, fantasy romance:"
  rule(
    `(?<=^|[.!?:;,] )(?:(?:an?|the|my) )?(?:(?:dark|epic|urban|high|cosy|young adult|ya|historical|romantic|gothic) )?(?:fantasy|romance|thriller|horror|sci-?fi|science fiction|adventure|mystery|comedy|drama|fairy tale|steampunk|cyberpunk)(?: (?:romance|thriller|novel|story|book|comedy|adventure|mystery))?(?: (?:trailer|teaser|scene|intro))?: ?`,
  ),
  // "Teaser for chapter one:", "trailer for my novel The Glass Harbour:"
  rule(
    `${START}(?:an? |my |the )?(?:[\\p{L}-]{2,14} )?(?:trailer|teaser|intro|opening|cover|poster|thumbnail)(?: (?:for|of|to)(?: [\\p{L}\\d'’“”"-]{1,20}){1,8}?)? ?(?:: ?|\\. (?=\\p{L})|, (?=it['’]?s (?:all )?about ))`,
  ),
  // "Chapter one of my thriller opens with", "my novel begins when", "it's about"
  rule(
    `${START}(?:(?:the )?(?:chapter|part|book|scene|page|act) (?:one|two|three|\\d+|1st|first)|(?:the )?(?:first|last|final|opening) (?:chapter|part|scene|page|act))?(?: (?:of|in) )?(?:my |our |the )?(?:new |first |next |second )?(?:${WORK})? ?(?:opens?|begins?|starts?|ends?) (?:with|when|where|as) (?=\\p{L})`,
  ),
  rule(
    `${START}(?:(?:and )?(?:it['’]?s|it is|that['’]?s)|(?:my|our|the) (?:new |first )?${WORK}(?: is|['’]?s)?) (?:all )?about (?=an?|the|my|two|three|how|some)`,
  ),
  rule(`${START}(?:just|only) (?:that|this)(?: and nothing (?:else|more))?[,.:!] ?`),
  // "It should feel like an 80s adventure movie"
  rule(
    `(?:^|[.,!;] ?)(?:and )?(?:it |this |the ${FILM} |everything )?(?:should|must|has to|needs to) (?:feel|look|be|have|sound)(?: (?:a bit|more|very|really|all))? (?:like|as if|as though|in|\\p{L}+ (?:style|vibes?|mood|feeling))[^.,!?;]{0,60}(?=[.,!;]|$)`,
  ),
  rule(`${START}(?:fade in|fade out|fade to black|cut to|smash cut to|montage|end on|the end)(?::|\\.|$) ?`),
  // "My two characters Jo and Priya": they are who they are.
  rule(`\\bmy two (?:main )?(?:characters|heroes|ocs|protagonists),? (?=\\p{L}{2,14} and \\p{L}{2,14} )`),
  // "A film for my daughter Emma, she is 5 and loves hedgehogs. The hedgehog has a party": that is another sentence.
  rule(
    `${START}(?:please )?(?:make |create |do |i need |i want )?(?:an? |the )?(?:little |short |nice |cute )?${FILM} for my (?:little |\\d+ ?-?year-?old )?${KIN}(?!\\p{L})[^.!?]{0,80}[.!?]+ ?(?=\\p{L})`,
  ),
  // "One for my daughter Ella, she turns six on Saturday: a unicorn"
  rule(`^[^:.!?]{0,30}(?<!\\p{L})for ${OURS}[^:.!?]{0,60}: ?(?=\\p{L})`),
  // "It's the opening of the trailer for my novel."
  rule(
    `[.!?;,]+ ?(?:and )?(?:it|this|that)(?:['’]?s| is| will be) (?:for )?(?:the |an? |my )?(?:opening|intro|start|beginning|ending|first (?:scene|shot)|cover|trailer|teaser|thumbnail|poster)(?: (?:of|for|to) [^.!?;]{2,60})?[.!?]*$`,
  ),
  // "It's for my daughter, she's ill in bed"
  rule(
    `[.!?]+ (?:it['’]?s|it is|this is) for my (?:little )?${KIN}(?: \\p{Lu}\\p{L}{1,14})?,? (?:and |who |because )?(?:(?:s?he|they)(?:['’]s| is| are|['’]re)?|is) [^.!?]{2,60}[.!?]*$`,
  ),
  rule(
    `(?<=[.!?] )(?:it['’]?s|it is|this is) for my (?:little )?${KIN}(?: \\p{Lu}\\p{L}{1,14})?,? (?:and |who |because )?(?:(?:s?he|they)(?:['’]s| is| are|['’]re)?|is) [^.!?]{2,60}(?:[.!?]+|$)`,
  ),
  // "It's for my daughter, she is 6, so nothing scary please"
  rule(
    `(?:^|[.,!?;] ?)(?:and )?(?:it['’]?s|it is|this is|that['’]?s)? ?(?:a (?:gift|present|surprise) )?for my (?:little |old |best |\\d+ ?-?year-?old )?${KIN}(?: \\p{Lu}\\p{L}{1,14})?(?:,? (?:because )?(?:s?he|who)(?:['’]s| is) (?:very |a bit |so |at home )?(?:ill|sick|unwell|sad|homesick|in (?:the )?hospital|afraid|scared)\\b[^.,!;]{0,40})?(?=[.,!;]|$)`,
  ),
  // "For my mum, who had horses": she had them, and isn't there.
  rule(
    `[.,!;] ?for ${OURS},? who (?:had|has|loved?s?|liked?s?|always|used to|is|was)(?!\\p{L})[^.,!;]{0,60}(?=[.,!;]|$)`,
  ),
  // "We're getting married in June and want something for the invitation: two swans": these.
  rule(
    `^[^:.!?]{0,60}(?<!\\p{L})(?:something|an? \\p{L}{3,12}|it) for (?:the|our|my|an?) (?:\\p{L}{3,12} )?(?:invitations?|cards?|website|slideshow|wedding|party|wall|menu|door)[^:.!?]{0,30}: ?(?=\\p{L})`,
  ),
  // "His name is Biscuit", "for my class of seven-year-olds": nobody sees that.
  rule(`[.,!;] ?(?:and )?(?:his|her|its|the (?:dog|cat|hamster)['’]s) name is \\p{L}{2,14}(?=[.,!?;]|$)`),
  rule(
    `[.!?,;]+ ?(?:it['’]?s|it is|this is) for (?:my|our|a|the) (?:school )?(?:class|group|kindergarten|nursery|pupils|students)(?: of [^.,!?;]{2,30})?[.!?]*$`,
  ),
  // "Something for my mum, she likes hummingbirds and red flowers": these.
  rule(
    `${START}(?:i (?:need|want) |please )?(?:something|anything)(?: \\p{L}{2,9})? for ${OURS}[,.:]? (?:and |who |because )?(?:s?he |they )?${LOVES} `,
  ),
  // "At a birthday party for my son Oscar he is turning 5"
  rule(
    ` for ${OURS},? (?:and |because )?(?:s?he|they|who)(?:['’]s| is| are|['’]ll| will)? (?:be |turn(?:s|ing)? )?(?:turning |be )?(?:\\d{1,2}|two|three|four|five|six|seven|eight|nine|ten)(?: \\p{L}{2,9}){0,2}(?=[.,!?;]|$)`,
  ),
  rule(`(?:^|[.,!;] ?)(?:like |just |good )?for (?:falling asleep|going to sleep|bedtime|sleeping)(?=[.,!;]|$)`),
  rule(`(?:^|[.,!;] ?)(?:he|she)(?:['’]?s| is) (?:only |just )?\\d{1,2}(?: years? old)?(?=[.,!;]|$)`),
  // "It's my son's 5th birthday, he loves trucks!"
  rule(
    `${START}(?:it['’]?s|it is|today is|tomorrow is) (?:my |our )?[\\p{L}\\d'’ ]{0,24}birthday(?: [\\p{L}]{2,9}){0,2}(?:[.,!?;]+|,? (?:so|and)) ?(?=${ASKS}|(?:he|she|they) ${LOVES})`,
  ),
  // "A hedgehog with an apple? My son loves hedgehogs."
  rule(
    `[.!?;,)]+ ?(?:because |cause |cos )?${OURS},? ${LOVES} (?:the |all |her |his )?[\\p{L}-]{2,16}(?: [\\p{L}-]{2,16}){0,2}[.!?]*$`,
  ),
  // "My girlfriend loves the sea and I can't afford a ship. Two people on a beach": another sentence is the wish.
  rule(
    `${START}${OURS},? ${LOVES}(?!\\p{L})[^.!?;]*[.!?;]+ ?(?=\\p{L})(?!(?:he|she|they|it|his|her|their|then|suddenly|now|and|but)\\b)`,
  ),
  rule(
    `${START}(?:my|our) (?:[\\p{L}-]{2,9} )?${KIN}(?: and (?:i|me))? (?:has |have )?(?:wrote|written|made up|are writing|is writing|invented) (?:an? |this )(?:little |short |new )?${WORK} (?:about|with|of) [^.!?;]*[.!?;]+ ?(?=${ASKS})`,
  ),
  // "My daughter is 5 and wants a pink elephant that takes a bath"
  rule(
    `${START}${OURS}(?:,? (?:is |${AGED})[^.!?;,]{0,20}?)?,? ?(?:and |but )?(?:(?:s?he|they) )?(?:really |always |just )?(?:wants?|would (?:like|love)|asked for|asks for|wishes for|wished for) (?:to see |to have )?(?=(?:an?|some|two|three) )`,
  ),
  rule(`${START}(?:he|she|they) ${LOVES} [^.!?;,]{3,40}[.!?;]+ ?(?=${ASKS})`),
  // "My daughter is turning six on Saturday and she loves hedgehogs."
  rule(`${START}${OURS},? (?:${AGED}|${LOVES})(?!\\p{L})[^.!?;]*?(?:[.!?;]+|,|,? (?:so|and)) ?(?=${ASKS})`),
  rule(
    `(?:^|[.,!;] ?)(?:so |but |and )?(?:please )?(?:nothing|not too|not|no) (?:too )?(?:scary|creepy|sad|violent|blood|gore|text|words)(?: please)?(?=[.,!;]|$)`,
  ),
  rule(
    `(?:^|[.,!;] ?)(?:with )?(?:some )?(?:[\\p{L}-]{3,14} ){1,2}(?:music|soundtrack|sounds?)(?: (?:please|playing|in the background|behind it))?(?=[.,!;]|$)`,
  ),
  rule(`(?:^|[.,!;] ?)(?:my |the )?titles?(?: (?:card|is shown|appears))?(?: (?:at|in) the end)?(?=[.,!;]|$)`),
  rule(
    `(?:[.,!;]? ?)\\b(?:lol|lmao|haha(?:ha)?|rofl|xd|thx|thanks|thank you|please|pls|plz)\\b(?: in advance)?(?=[.,!;]|$)`,
  ),
  // "Something else should stay as it is"
  rule(`${START}(?:everything|all) else (?:should |must |can )?stays? (?:as it is|the same|still)(?=[.,!;]|$)`),
  // "Fight A vs B"
  rule(
    `${START}(?:an? )?(?:epic |anime |big |final )*(?:fight|battle|duel)(?: scene)?:? (?=\\p{L}+(?: \\p{L}+)? (?:vs|versus)\\b)`,
  ),
];

/** "My girlfriend loves fireworks. Two people looking at them": at what she loves. */
const FOND = new RegExp(
  `${START}${OURS} ${LOVES} ((?:the |her |his )?\\p{L}{3,16}(?: \\p{L}{3,16})?)(?=[.,!;]| and| but| so)([^]{5,300}?\\b(?:at|under|over|above|with|of|on|in) )(?:them|it)(?=$|[.,!?;])`,
  'iu',
);
/** "My son is mad about diggers. Could you show him driving an orange one": a digger. */
const ONE = new RegExp(
  `${START}${OURS}[^.!?;]{0,40}? ${LOVES} (\\p{L}{3,16})s(?=[.,!?;]| and| but| so)([.,!?;]+|[^]{1,200}?\\b(?:(?:have|see|get|make|show|do|film|draw)|(an?)(?: [\\p{L}-]{2,12}){1,3})) one(?!\\p{L})`,
  'iu',
);
/** "A woman who is selling fish and a cat steals one": she sells, and then the cat comes. */
const WHO =
  /^((?:an?|the|my|our|some|two) (?:[\p{L}-]{2,16} ){1,3})(?:who|that|which) ((?:is|are) \p{L}{2,14}ing [^.,;]{2,60}?),? and (?:then |suddenly )?(?=(?:an?|the|his|her|their|my|one|some) )/iu;
/** "Show my character Tobin, a skinny boy with red hair, as he jumps over a gap": he jumps. */
const AS_THEY =
  /^((?:can you |could you |please |i want to |i['’]?d like to |i would like to )*(?:show|see|film|draw|animate)(?: me| us)? [^.!?;]{3,90}?),? as (?:s?he|they|it) (?=\p{L}+s )/iu;
/** "My character Tobin, a skinny boy with red hair": what is told of him is who he is. */
const CALLED =
  /\bmy (?:main |own |new )?(?:character|hero|heroine|oc|protagonist)(?: is called| called| named)? \p{L}{2,16}, (?=an? [^.!?;,]{3,60},)/giu;
const named = (wish: string) =>
  wish
    .replace(CALLED, '')
    .replace(AS_THEY, (_, who: string) => `${who} `)
    .replace(WHO, (_, who: string, does: string) => `${who}${does}. `)
    .replace(ONE, (whole, liked: string, _before: string, article?: string) =>
      whole.replace(/one$/i, () => (article ? liked : `a ${liked}`)),
    )
    .replace(FOND, (whole, liked: string) => whole.replace(/(?:them|it)$/i, () => liked));

export function withoutAsides(wish: string): string {
  const left = resaid(named(wish), ASIDES).replace(/^[\s.,;:!–-]+/, '');
  // Whoever set no full stop needs none before what is left out.
  return /[.!?]$/.test(wish) ? left : left.replace(/\.$/, '');
}
