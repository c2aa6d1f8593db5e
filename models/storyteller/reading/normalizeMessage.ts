/*
 * Reduces a typed message to lowercase text in which many spellings and phrasings share one form.
 * Capitals are used first, to mark written words with quotes, and are then given up. A long chain
 * of replacements rewrites whole phrases, after which single words are looked up in a table or
 * dropped as interjections. A last pass mends the punctuation and spaces that the dropped words
 * leave behind. The shared patterns have no "g" flag, so repeated tests carry no position from one
 * call to the next.
 */
import { table } from '../../../kit/table';
import { normalizeMessageText } from '../../language/normalizeMessageText';

/**
 * Keys are whole lowercase words that mean the same wherever they stand. "its", "ill", "id", "r"
 * and "ur" are missing on purpose of meaning: they depend on the words around them, so regular
 * expressions in normalizeMessage handle them.
 */
const fullForms: Record<string, string> = table({
  im: "i'm",
  ive: "i've",
  hes: "he's",
  shes: "she's",
  theyre: "they're",
  theyll: "they'll",
  youre: "you're",
  youll: "you'll",
  youve: "you've",
  isnt: "isn't",
  arent: "aren't",
  wasnt: "wasn't",
  didnt: "didn't",
  doesnt: "doesn't",
  dont: "don't",
  cant: "can't",
  wont: "won't",
  couldnt: "couldn't",
  wouldnt: "wouldn't",
  shouldnt: "shouldn't",
  havent: "haven't",
  whats: "what's",
  whos: "who's",
  wheres: "where's",
  hows: "how's",
  thats: "that's",
  theres: "there's",
  heres: "here's",
  lets: "let's",
  everyones: "everyone's",
  somebodys: "somebody's",
  u: 'you',
  ya: 'you',
  n: 'and',
  w: 'with',
  '&': 'and',
  ppl: 'people',
  yrs: 'years',
  yr: 'year',
  mins: 'minutes',
  pls: 'please',
  plz: 'please',
  thx: 'thanks',
  coz: 'because',
  cuz: 'because',
  cos: 'because',
  wanna: 'want to',
  gonna: 'going to',
  gotta: 'have to',
  gimme: 'give me',
  lemme: 'let me',
  nah: 'no',
  nope: 'no',
  yeah: 'yes',
  yep: 'yes',
  yup: 'yes',
  yea: 'yes',
  aye: 'yes',
});

/**
 * Anchored at both ends, so only a complete word is dropped: "um" goes, "umbrella" stays. A word
 * added here disappears from messages wherever it stands alone, even where it carries meaning.
 */
const meaninglessInterjections =
  /^(?:lol|lmao|rofl|omg|haha\w*|hehe\w*|hihi\w*|aww*|aw+h?|oo+h+|oh+|ah+|um+|uh+|hm+|er+m?|ew+|tho|though|btw|xd|oops|yay|phew|ugh|duh|hun|hon|xx*|bro|dude|babe|sweetie|cutie|literally)$/;

/**
 * Expects a lowercase word without punctuation: "thx" and "lol" are known, "THX" and "lol!" are
 * not.
 */
export const isKnownAbbreviation = (word: string) => word in fullForms || meaninglessInterjections.test(word);

export const writingVerbPattern =
  /\b(?:mouth(?:s|ed)?|writ(?:e|es|ing)|wrote|scribbles?|scrawls?|types?|paints?|carves?|scratch|chalk|hold up)\b/i;
/**
 * Needs a capital and no small letter, so "KEEP" and "I" are loud, while "Keep", "5" and "--" are
 * not. A number therefore ends a run of loud words.
 */
const isLoud = (word: string) => /\p{Lu}/u.test(word) && !/\p{Ll}/u.test(word);

/**
 * Puts quotes round the first run of capitals after which a writing verb makes sense of them: 'I
 * write KEEP OUT on the door' becomes 'I write "KEEP OUT" on the door'. Text that already has
 * quotes keeps them. A message typed wholly in capitals is left alone, because there the capitals
 * don't set any words apart.
 */
function quoteWrittenWords(text: string): string {
  const words = text.split(' ');
  if (text.includes('"') || words.every(isLoud) || !writingVerbPattern.test(text)) return text;
  const first = words.findIndex(
    (word, i) => word.length > 1 && isLoud(word) && (i + 1 === words.length || isLoud(words[i + 1]!)),
  );
  if (first < 0) return text;
  // With no quieter word after the run, it reaches to the end of the message, and the slice after
  // it is empty.
  const after = words.findIndex((word, i) => i > first && !isLoud(word));
  const last = after < 0 ? words.length : after;
  return [...words.slice(0, first), `"${words.slice(first, last).join(' ')}"`, ...words.slice(last)].join(' ');
}

/**
 * Returns an empty string when nothing but interjections was typed, as in "lol omg". Statements
 * can come back as questions: "You look cold" gives "are you cold?". Different questions can also
 * meet in one wording: "who is after us" and "who are we running from" both give "who's chasing
 * us".
 */
export function normalizeMessage(typedText: string): string {
  // The order matters. Quoting needs the capitals, and the patterns after toLowerCase() match
  // small letters only. The period of "mr." goes early, because later patterns take a period for
  // the end of a sentence. Runs of three or more equal letters shrink before phrases such as "no
  // wait" are sought, so "no waaait" is found too. The table of full forms comes after this chain,
  // so a pattern must list short forms itself: "r u ok" becomes "are u ok" here, and "u" is
  // expanded later.
  const plain = quoteWrittenWords(normalizeMessageText(typedText))
    .toLowerCase()
    .replace(/\b(mrs?|ms|dr|prof)\. (?=\p{L})/gu, '$1 ')
    .replace(/\bfall asleep\b/g, 'sleep')
    .replace(/\b(tomato|potato|echo|hero|mosquito)s\b/g, '$1es')
    .replace(/\b(sit|lie) back down\b/g, '$1 down')
    .replace(/\b(?:pleased|good|lovely|great|a pleasure) to meet you\b/g, 'nice to meet you')
    .replace(/\bhow do you do(?= *(?:[.,!?;]|$))/g, 'hello')
    // Removes the reason: "Teach me to fight or my village dies".
    .replace(
      /\b((?:teach|help|give|let|tell|show|take|bring|save) (?:me|us)\b[^.,!?;]{0,40}?),? or (?:my|i|i'll|we|we'll|he|she|they|everybody|everyone|people|else)\b[^.!?;]*/g,
      '$1',
    )
    .replace(
      /\bask (\p{L}+(?: \p{L}+)?) for (?:some )?(?:help|advice|a hint|hints|a clue|ideas|an idea)(?= *(?:[.,!?;]|$))/gu,
      'ask $1 what i should do',
    )
    // "Lie and say" means to tell a lie, not to lie down.
    .replace(/\blie(?: to \p{L}+)? and (?=(?:say|tell|claim|pretend)\b)/gu, '')
    .replace(/\blet (him|her|them|the \p{L}+) (?:go|loose)(?= *(?:[.,!?;]|$| now\b))/gu, 'set $1 free')
    // In "I see that somebody has washed it" the player washes nothing.
    .replace(
      /(^|[.!?;] )i (?:can )?(?:see|noticed?|observe) (?:that )?(?=(?:somebody|someone|nobody|he|she|they|there|one of|the \p{L}+(?: \p{L}+)?) (?:is|was|are|were|has|had|hasn't|isn't|wasn't|\p{L}+ed)\b)/gu,
      '$1',
    )
    .replace(
      /\bre-?(?=(?:draw|light|tie|paint|fill|wind|write|open|attach|tune|build|lock|arrange|load)(?:s|ing)?\b)/g,
      '',
    )
    .replace(
      /(?<!let's )\bgo and (?=(?:help|sit|stand|get|find|ask|tell|wake|fetch|open|check|make|hug|talk|put|give|kiss|hold|pick|wash|feed|hide|knock|ring) \p{L})/gu,
      '',
    )
    .replace(/(\p{Ll})\1{2,}/gu, '$1')
    .replace(/\p{Extended_Pictographic}|[\u200d\ufe0f]/gu, ' ')
    .replace(/\b(?:oh+|aw+|ah+|omg) no+\b(?! (?:i|you|he|she|it|we|they)\b)/g, ' ')
    .replace(/,? \b(?:hand in hand|side by side)\b/g, ' together')
    .replace(/,? \barm in arm\b/g, ' and link arms')
    .replace(/\bbe so (?:kind|good|nice) (?:as )?to\b/g, 'kindly')
    // Removes what the player takes back: "Chuck a brick at it no wait. Duck behind it".
    .replace(
      /(^|[.!?;])(?: ?[\p{L}'][^.!?;]{8,90})?,? (?:no,? wait|wait,? no|scratch that|actually,? no|on second thoughts?)(?:[,.!]+ ?| )(?=\p{L}+ \p{L})/gu,
      '$1 ',
    )
    .replace(
      /(?<=\p{L}),? (?:for real|for a (?:sec|second|mo|moment)|real quick|innit)(?= *(?:[.,!?;]|$| (?:and|then)\b))/gu,
      '',
    )
    // Removes "you numpty" in "Get off that wall you numpty before you fall".
    .replace(
      /(?<=\p{L})(?<!\b(?:are|were|love|hate|call|to|than|at|with|of|for|see|miss|thank|what|if|that|like)),? you (?:(?:absolute|total|big|daft|silly|soft|old|great|cheeky|flat|little|bloody) )*(?:numpty|plonker|muppet|wally|donkey|git|sod|clown|twit|nutter|legend|monster|menace|rascal|dope|goose|lump|doughnut|softy|weirdo|idiot|fool)\b/gu,
      '',
    )
    .replace(
      /\byou (?:sound|look|seem)(?: (?:a bit|a little|really|so|very|pretty))? (scared|afraid|worried|nervous|tired|sad|upset|cold|ill|hungry|lonely|lost)(?= *(?:[.,!;]|$))/g,
      'are you $1?',
    )
    .replace(
      /\byou(?:'ve|ve| have) gone (?:very |all |a bit |really )?(?:quiet|silent|pale|white)(?= *(?:[.,!?;]|$))/g,
      '. are you ok?',
    )
    // "My hand on his" means "my hand on his hand".
    .replace(
      /\b(hand|arm|head|knee|foot) (on|against|over|round|into|in) (his|her|their|your)s?(?= (?:on|and|in|under)\b|[.,!;]|$)/g,
      '$1 $2 $3 $1',
    )
    .replace(/\b(?:go|pop|nip|head) (?:a)?round (?=(?:his|her|their|\p{L}+'s) (?:flat|house|place|room)\b)/gu, 'go to ')
    // In "Sit down, you big lump" the last words are an address.
    .replace(
      /(^|[.!?,;] *|\band )((?:sit|stand|get|calm|shut|come|lie|back|pipe|wake) (?:down|up|off|out|in|on|here)),? you (?:\p{L}+ ){0,2}\p{L}+(?= *(?:[.,!?;]|$))/gu,
      '$1you $2',
    )
    // Removes "still shut" from "The letter, still shut, into the tin".
    .replace(
      /, (?:still|now|very|quite|rather|all) \p{L}+, (?=(?:in|into|on|onto|to|under|behind|back|at|over|through|with)\b)/gu,
      ' ',
    )
    .replace(
      /\br (?=(?:u|ya|you|we|they|those|these)\b)|(?<=\b(?:u|you|we|they|who|what|where|how|why) )r\b ?/g,
      'are ',
    )
    .replace(/(?<=\p{L}) the (?:fuck|hell|heck) (?=\p{L})/gu, ' ')
    .replace(
      /\b(who|what|where|why|how|when) (?:even|actually|exactly|on earth|in the world) (?=(?:is|are|am|was|were|do|does|did|has|have|can|could|will|would)\b)/g,
      '$1 ',
    )
    .replace(
      /, ?(?:do you (?:think|reckon|suppose)|you (?:think|reckon|know)|i (?:wonder|mean|guess|suppose))(?= *[,.!?;]|$)/g,
      '',
    )
    .replace(
      /(?<=\p{L} \p{L}{1,16} \p{L}{1,16}), (?:the )?poor (?:old )?(?:man|thing|woman|boy|girl|soul|love|bloke|guy|devil|lamb)(?= *(?:[.!?;]|$))/gu,
      '',
    )
    .replace(/(^|[.!?] ?)(?:oh,? |ok,? |aw,? )*go on,? then(?= *(?:[,.!;]|$))/g, '$1ok')
    .replace(
      /(^|[.!?] )(?:be honest|honestly|seriously|out of interest|serious question|question)[,:] (?=\p{L})/gu,
      '$1',
    )
    .replace(
      /, ?(?:be honest|to be honest|honestly|truthfully|out of interest|just curious|by the way)(?= *[,.!?;]|$)/g,
      '',
    )
    .replace(
      /(^|[.!?;,] ?)(?:(?:no|ok|but|and|hey),? )?(?:wait|hang on|hold on|hold up|look|listen),? (?:a (?:sec|second|minute|moment),? )?(?:so )?(?=(?:is|are|was|were|do|does|did|has|have|can|could|what|who|whose|where|why|how|when|which|you're|he's|she's|it's|that's|there's|isn't|aren't|didn't|i thought)\b)/g,
      '$1',
    )
    // Adds the missing comma in "He doesn't plough he reads".
    .replace(
      /\b((?:he|she|it|they|i|we) (?:doesn't|isn't|don't|didn't|won't|can't|wasn't) (?:an? )?\p{L}+) (?=(?:he|she|it|they|i|we)(?:'s|'re|'m)? \p{L})/gu,
      '$1, ',
    )
    .replace(/(?<=\p{L}) or (?:not|what)(?= *(?:[.,?!;]|$))/gu, '')
    .replace(/\b(go on|come on|easy now|easy|steady|whoa),? (?:girl|boy|lad|lass)(?= *(?:[.,?!;]|$))/g, '$1')
    .replace(/\b(?!knock|no|yes|very|so|had|that|ha|bye|night|now|there)(\p{Ll}{3,}),? \1\b/gu, '$1')
    .replace(
      /(?<!\b(?:are|were|aren't|weren't|do|did|if|when|think|hope|make|makes|get|keep|is|that|and|have|can|will|would|not|when|why|how|who|what) )\byou (ok|okay|alright|all right|hurt|hungry|thirsty|scared|cold|tired|ready|coming|single|mad|crazy|lost|asleep|awake|busy|free|serious|kidding|joking|crying|married|sure)(?= *\?)/g,
      'are you $1',
    )
    .replace(
      /(^|[.!?;,] ?|(?<=^\p{L}{1,16}) )you (ok|okay|alright|all right)(?= *(?:\.|$| (?:mate|love|there|down there)\b))/gu,
      '$1are you $2?',
    )
    .replace(/\bd'(?:you|ya)\b/g, 'do you')
    .replace(/\b(how|why|who|what|where)'d (?=you|he|she|they|i|we|it)/g, '$1 did ')
    .replace(
      /(?<!\b(?:do|did|as|if|that|who|what|how|let|would|should|could) )(?<=\p{L})[, ]+you know(?= *(?:[.,!;]|$))/gu,
      '',
    )
    .replace(/\bwho (?:are|were) (?:we|you|they) (?:running|fleeing|hiding|getting away) from\b/g, "who's chasing us")
    .replace(/\bwho(?:'s| is| are) (?:after|behind|following|hunting|on to|onto) (?:us|me)\b/g, "who's chasing us")
    .replace(/,? i mean(?: to say)?(?= *(?:[.,!?;]|$))/g, '')
    .replace(/(?:,? silly|(?:,| you) dummy)(?= *(?:[.!?]|$))/g, '')
    // Replaces an emoticon by a period, because it ends a sentence.
    .replace(/(?<! ) +[:;]'?-?[()dp/|]+(?= |$)/g, '.')
    .replace(/[!?.]{2,}/g, marks => (marks.lastIndexOf('?') > 0 ? '?' : marks))
    .replace(/\b(should|could|would|must) of\b/g, '$1 have')
    .replace(/(^|[.,!?;"] ?|\b(?:and|then|so|ok|fine|but|yes|no) )i(ll|d) (?=\p{L})/gu, "$1i'$2 ")
    .replace(
      /\bits (?=(?:an?|the|my|your|not|ok|okay|so|just|all|too|really|very|what|me|you|in|on|under|sunday|junk|\p{L}+ing|(?:free|cold|hot|nice|beautiful|dead|gone|true|fine|here|over|late|dark)(?=[.,!?]|$))\b)/gu,
      "it's ",
    );
  // The capturing group keeps the separators in the array, so joining restores the spacing.
  // Punctuation is split from a word only before a space or the end: "thx, wanna go?" yields "thx"
  // and "wanna" as bare words and becomes "thanks, want to go?", while "3.5" stays whole.
  const words = plain.split(/(\s+|(?<=[\p{L}\d])(?=[.,!?;:"*)]+(?:\s|$))|(?<=["*(])(?=\p{L}))/u);
  // A dropped interjection leaves its comma and space behind: "oh, hello" is ", hello" at this
  // point, and the cleanup below makes it "hello". The narrow pattern for "ur" must run before the
  // general one: "ur so kind" turns into "you're so kind", and what remains, as in "ur dog", turns
  // into "your".
  return words
    .map(word => (meaninglessInterjections.test(word) ? '' : (fullForms[word] ?? word)))
    .join('')
    .replace(
      /\bur (?=(?:an?|the|so|not|ok|okay|very|too|such|my|all|welcome|right|cute|sweet|funny|free|safe|mean|nice|crazy|late|wrong|dead|\p{L}+ing(?! (?:is|was|looks|sounds)\b))\b)/gu,
      "you're ",
    )
    .replace(/\bur\b/g, 'your')
    .replace(/(?<!\s)\s+([.,!?;:])/g, '$1')
    .replace(/(^|[.!?;:"] ?)[,;: ]+/g, '$1')
    .replace(/\s+/g, ' ')
    .trim();
}
