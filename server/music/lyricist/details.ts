/** Who is sung to or of, as verbs and lines want it. */
interface Person {
  /**
   * The verbs for the gaps hang on this word: "I", "you", "we" and "they" are matched exactly as
   * written, and whatever else stands here, such as "it", takes "was", "is" and "plays".
   */
  he: string;
  him: string;
  /**
   * Also takes the place of his, her or their inside what was told, so it shows up in {x} as well
   * as in {his}.
   */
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
+With {x} around, the day is bright / And so is most of half the night
~I asked what {he} would save from a fire / "{x}," {he} said, and climbed up higher`,
  ],
  [
    /\bmet (?=(?:on|in|at|over|by|during|under|outside)\b)/i,
    `+{he} met {x}, and who'd have guessed / That small hello would do the rest
+Of all the days, of all the places / {x}, two smiling faces`,
  ],
  [
    /\b(?:loved|liked|adored|enjoyed) (?!me\b|you\b|him\b|her\b|to\b)/i,
    `+With {a} and {b}, you filled the day / And neither one has gone away
+{a} and {b}: that was you / And now I love them, love them, too
+{he} loved {x} the whole way through / It's what I do when I think of you
-{he} loved {x}. The days are long / I try it, too. I do it wrong`,
  ],
  [
    /\bforg[eo]t\w* (?=(?:our|my|your|her|his|the)\b)/i,
    `~I forgot {x}. It's true / I'm sorry, love. What can I do?
+I forgot {x}, I know / I'm sorry, and I've come to say so`,
  ],
  [
    /\b(?:fell|falls|falling|is|was) in love with (?!me\b|you\b|him\b|her\b)/i,
    `-{he} fell for {x}, hard and slow / And {he} was the last of all to know
-{he} loved {x}. The signs were plain / {he} saw them all, and looked again
+{he} fell for {x} at half past four / And nothing was the same any more`,
  ],
  [
    /\b(?:is|works as) (?=an? )/i,
    `+{he} {is} {x}, and if I fall / It's {him} that I would want to call
+{he} {is} {x}, and that's no news / It's {him} the tired people choose`,
  ],
  [
    /\b(?:hates|can't stand|detests) (?!me\b|you\b|him\b|her\b)/i,
    `~Don't say {x} when {he} {is} near / It took us ages, the last time, here
~Whoever thought of {x} should run / {he} {is} not having any fun`,
  ],
  [
    /\b(?:plays) (?=the |\p{L}+$)/iu,
    `+Whenever {he} {play} {x}, you know / The whole street leans out to say hello
~{he} {play} {x} with all {his} might / The cat moved out on Tuesday night`,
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

/** What is told stands as it was said, and these lines rhyme between. */
export const AROUND = `
I know it like my own front door / And I could tell you plenty more
+And I wouldn't change a single thing / It's reason enough to stand and sing
+That's how it is, and how it'll stay / I wouldn't change it for a day
~You couldn't make it up, I swear / And everybody stops to stare
~And no one here can tell me why / We only shrug, and wonder, and sigh
-I say it to the empty chair / As though somebody else were there
-And now I know it all by heart / I wouldn't know where else to start
!I've said it till my throat is sore / And now I'm going to shout it more
!And no one asked, and no one cared / And no one said they'd be prepared`;

/** A line that nothing rhymes with gets an end that something does. */
export const TAGS = `
{fact}, it's so / I thought the world might like to know
+{fact}, hooray / I've waited to sing it out all day
+{fact}, and still / I love it all, and always will
~{fact}, it's true / I couldn't make it up. Could you?
~{fact}. That's right / I only heard of it last night
-{fact}, and I / Have run out of the reasons why
!{fact}! Enough / I've been polite. I'm done with that stuff`;

/**
 * Each of these ends the thing told wherever it stands after the first word: "cheese because it
 * smells" leaves "cheese".
 */
const CUT = /^(?:for|since|because|while|when|until|till|before|after|every|but|so|who|that|which|last|today|now)$/i;
/**
 * These may belong to the thing itself, so they end it only from the fifth word on: "the old boat
 * in Cork" stays whole, while "the old red boat in Cork" becomes "the old red boat".
 */
const SMALL = /^(?:to|in|at|on|of|with|from)$/i;
const cut = (words: readonly string[]) => {
  // The first word is never a place to cut, so something is left even of "every song". An "and"
  // before a word in -ed ends the thing too, but "cats and dogs" stays together for detailOf to
  // split.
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

/**
 * The leading space puts an empty string at index 0, so that the index is the tens digit: TENS[3]
 * is "thirty". "ten" only holds its place, since numbers below twenty come from ONES.
 */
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
      // Only 1 to 99 get here; 140 has no word boundary after two digits and stays in figures.
      // 1,000 has to be replaced before this, or its 1 would be taken alone and give "one,000".
      const number = Number(digits);
      if (number < 20) return ONES[number]!;
      // 42 gives "forty-two". For 30 the ones are an empty string, which the filter drops so that
      // no hyphen is left hanging.
      return [TENS[Math.floor(number / 10)], ONES[number % 10]].filter(Boolean).join('-');
    });

/** The lines that know how to say a thing that is told, and what belongs in their gaps. */
export function detailOf(fact: string, { he, him, his }: Person) {
  // The first row that matches wins, wherever its verb stands in the fact, so the order of DETAILS
  // matters: "turns 30 and loves cheese" is taken as an age.
  for (const [said, lines] of DETAILS) {
    const match = said.exec(fact);
    if (!match) continue;
    // A fact that opens with "I" or "we" is about the singers, whose pronouns then replace those
    // passed in: "we met on a delayed train" gets we, us and our even in a song sung to somebody.
    const who = /^(?:I|we)\b/.exec(fact)?.[0];
    const doer =
      who === 'I' ? { he: 'I', him: 'me', his: 'my' } : who ? { he: 'we', him: 'us', his: 'our' } : { he, him, his };
    // What follows the match is cut, then its numbers become words, then its owner changes: "hates
    // his boss" sung to "you" gives "your boss". A lookahead takes nothing away, so "met on a
    // train" keeps its "on". Where nothing follows the verb, x is empty.
    const x = inWords(cut(fact.slice(match.index + match[0].length).split(' '))).replace(
      /\b(?:his|her|their)\b/g,
      () => doer.his,
    );
    // "fishing and bad jokes" gives a and b one thing each. A third thing would be in neither, but
    // x still has it.
    const [a, b] = x.split(' and ');
    // The lines come back as one block, marks and all, and pen leaves out those with a gap whose
    // value is missing or empty. That is why a is withheld when there is no b: "cheese" alone must
    // not land in a line made for two. Names with an apostrophe have to be spelled just as in the
    // gaps.
    return {
      lines,
      values: {
        ...doer,
        was: /^(?:you|we|they)$/.test(doer.he) ? 'were' : 'was',
        is: doer.he === 'I' ? 'am' : /^(?:you|we|they)$/.test(doer.he) ? 'are' : 'is',
        play: /^(?:I|you|we|they)$/.test(doer.he) ? 'play' : 'plays',
        "he'd": `${doer.he}'d`,
        "he'll": `${doer.he}'ll`,
        x,
        a: b && a,
        b,
      },
    };
  }
  // Tells pen that no row knows the verb, and the fact is then sung in its own words where it can
  // be.
  return undefined;
}

/**
 * Looked up before any ending is cut, because cutting would spoil these: "has" would become "ha",
 * and "goes" would become "goe".
 */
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
  // The first word that is no adverb is taken for the verb, so "still has" becomes "still have".
  // With nothing but adverbs this is -1, and no word is changed.
  const at = words.findIndex(word => !ADVERB.test(word));
  const verb = words[at] ?? '';
  // The endings go in this order: "carries" to "carry", "teaches" to "teach", "snores" to "snore".
  // "passes" loses its "es" in the second step, and the last one spares the double s of "pass".
  // Verbs without a single s at the end, such as "lost", stay as they are.
  if (at >= 0)
    words[at] =
      YOURS.get(verb) ??
      (/[^s]s$/.test(verb)
        ? verb
            .replace(/ies$/, 'y')
            .replace(/(?<=[sxz]|ch|sh)es$/, '')
            .replace(/(?<=[^s])s$/, '')
        : verb);
  // Owners go first: "her garden" has to be "your garden" before any "her" that is left, as in
  // "walks with her", turns into "you".
  return words
    .join(' ')
    .replace(/\b(?:his|her|their)(?= \p{L})/gu, 'your')
    .replace(/\b(?:him|her|them)\b/g, 'you');
}
