/** Who is sung to or of, as verbs and lines want it. */
interface Person {
  he: string;
  him: string;
  his: string;
}

/**
 * What people tell of somebody, and how a song says it: {x} is what the words found are followed by, and {a} and {b} are
 * the two things of a list. "+" is for bright songs, "-" for dark ones, "~" for funny and "!" for angry ones.
 */
const DETAILS: readonly (readonly [said: RegExp, lines: string])[] = [
  [
    /\btaught (?:me|us) (?:how )?to /i,
    `{he} taught me how to {x}, and then / {he} let me get it wrong again
And when I {x}, my hands recall / {he} taught them that, {he} taught them all`,
  ],
  [
    /\b(?:died|passed away)\b/i,
    `+The days have gone, but you have not / You're in each laugh, in every thought
+They say you're gone, and I say, "Where?" / I've got your walk, I've got your hair
-Your coat's still hanging by the door / It doesn't go out any more
-I set your place, I know, I know / My hands are not yet told you'd go`,
  ],
  [
    /\b(?:was|used to be|worked as) (?=an? )/i,
    `{he} {was} {x}, and I would stay / Up late to hear what {he} would say
{he} {was} {x}, I knew it well / There wasn't a tale {he} couldn't tell`,
  ],
  [
    /\b(?:turns|turning|becomes|is) (?=\d+\b)/i,
    `~There's {x} candles, all alight / They'll see your cake from space tonight
~You're {x}! You don't look a day / Past {x}, as I'm supposed to say
+You're {x}, and the world's still new / It's had much longer to look at you`,
  ],
  [
    /\b(?:loves|likes|adores|enjoys) (?!me\b|you\b|him\b|her\b|to\b)/i,
    `+Here's to {a}, to {b}, too / And here's to years of both for you
~With {a} and {b}, you're all set / I've never heard you grumble yet
+A bit of {x}, and all is right / {he'd} take it morning, noon and night
~I asked what {he} would save from a fire / "{x}," {he} said, and climbed up higher`,
  ],
  [
    /\bmet (?=(?:on|in|at|over|by|during|under|outside)\b)/i,
    `+{he} met {x}, and who'd have guessed / That small hello would do the rest
+Of all the days, of all the places / {x}, two smiling faces`,
  ],
  [
    /\b(?:can't|cannot|couldn't) (?!sleep|swim|wait|stop|believe|cook|dance)/i,
    `~How hard is it to {x}? We'll see / {he} said it would be done by three
~{he} tried to {x} from nine till ten / {he} had some tea, and tried again
-{he} tried to {x}, {he} tried, {he} tried / There's something in the way inside`,
  ],
  [
    /\b(?:won't|refuses to) (?!start|stop)/i,
    `!{he} won't {x}, {he} won't reply / {he'll} do it when the pigs all fly
~{he} said {he'd} {x} by noon, by four / {he} didn't say which year, what's more`,
  ],
  [
    /\b(?:wants|wanted|dreams|hopes) to /i,
    `{he} always hoped to {x}, and still / There's no one here who doubts {he} will
+"I'm going to {x}," {he} told the sky / And no one found a reason why`,
  ],
  [
    /\b(?:steals|stole|eats|ate|hides|hid|chewed|chews) (?=(?:my|our|the|all)\b)/i,
    `~{he} looked at me, {he} looked away / {x}? {he} had no more to say
~Has no one here seen {x}? No / {he} yawned, and said it wasn't so`,
  ],
  [
    /\b(?:moves|moving|moved|leaves for|off) (?:away )?(?:to )?(?=\p{Lu})/u,
    `+{x} doesn't know its luck, not yet / It's getting the best that it could get
There's {x} now, and here, and then / The day you're coming home again`,
  ],
];

/** A line that nothing rhymes with gets an end that something does. */
export const TAGS = `
{fact}, it's so / I thought the world might like to know
+{fact}, hooray / I've waited to sing it out all day
+{fact}, and still / I love it all, and always will
~{fact}, it's true / I couldn't make it up. Could you?
~{fact}. That's right / I only heard of it last night
-{fact}, and I / Have run out of the reasons why
!{fact}! Enough / I've been polite. I'm done with that stuff`;

const CUT = /^(?:for|since|because|while|when|until|till|before|after|every|but|so|who|that|which|last|today|now)$/i;
const SMALL = /^(?:to|in|at|on|of|with|from)$/i;
const cut = (words: readonly string[]) => {
  const at = words.findIndex(
    (word, i) =>
      i > 0 &&
      (CUT.test(word) ||
        (i > 3 && SMALL.test(word)) ||
        // "To sew and hummed all day" says two things.
        (word === 'and' && /ed$/.test(words[i + 1] ?? ''))),
  );
  return (at < 0 ? words : words.slice(0, at)).join(' ');
};

const TENS = ' ten twenty thirty forty fifty sixty seventy eighty ninety'.split(' ');
const ONES =
  ' one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(
    ' ',
  );
/** Numbers as they are sung. */
export const inWords = (text: string) =>
  text
    .replace(/\b(?:100|1[,.]?000)\b/g, number => (number === '100' ? 'a hundred' : 'a thousand'))
    .replace(/\b[1-9]\d?\b/g, digits => {
      const number = Number(digits);
      if (number < 20) return ONES[number]!;
      return [TENS[Math.floor(number / 10)], ONES[number % 10]].filter(Boolean).join('-');
    });

/** The lines that know how to say a thing that is told, and what belongs in their gaps. */
export function detailOf(fact: string, { he, him, his }: Person) {
  for (const [said, lines] of DETAILS) {
    const match = said.exec(fact);
    if (!match) continue;
    const who = /^(?:I|we)\b/.exec(fact)?.[0];
    const doer =
      who === 'I' ? { he: 'I', him: 'me', his: 'my' } : who ? { he: 'we', him: 'us', his: 'our' } : { he, him, his };
    const x = inWords(cut(fact.slice(match.index + match[0].length).split(' '))).replace(
      /\b(?:his|her|their)\b/g,
      () => doer.his,
    );
    const [a, b] = x.split(' and ');
    return {
      lines,
      values: {
        ...doer,
        was: /^(?:you|we|they)$/.test(doer.he) ? 'were' : 'was',
        "he'd": `${doer.he}'d`,
        "he'll": `${doer.he}'ll`,
        x,
        a: b && a,
        b,
      },
    };
  }
  return undefined;
}

const YOURS = new Map(
  Object.entries({
    is: 'are',
    was: 'were',
    has: 'have',
    does: 'do',
    goes: 'go',
    "isn't": "aren't",
    "wasn't": "weren't",
    "hasn't": "haven't",
    "doesn't": "don't",
  }),
);
const ADVERB = /^(?:always|never|still|just|finally|nearly|almost|also|often|really|now)$/;

/** "Loves her garden" as it is said to whoever does: "love your garden". */
export function saidToYou(said: string) {
  const words = said.split(' ');
  const at = words.findIndex(word => !ADVERB.test(word));
  const verb = words[at] ?? '';
  if (at >= 0)
    words[at] =
      YOURS.get(verb) ??
      (/[^s]s$/.test(verb)
        ? verb
            .replace(/ies$/, 'y')
            .replace(/(?<=[sxz]|ch|sh)es$/, '')
            .replace(/(?<=[^s])s$/, '')
        : verb);
  return words
    .join(' ')
    .replace(/\b(?:his|her|their)(?= \p{L})/gu, 'your')
    .replace(/\b(?:him|her|them)\b/g, 'you');
}
