/*
 * Finds stock lines for questions, remarks and deeds that the story has no text for. Each exported
 * function takes the player's words from the page, tests them against a table of patterns and
 * returns a line that has not been told yet, or undefined when there is none or the person is
 * silent. Questions and remarks go through fresh, which picks the line, and told, which puts it
 * into quotes; deeds are ready sentences and skip both. Rows stand from special to general, so
 * moving one changes which answer wins. Returned lines still hold {who}.
 */
import { createChance } from '../chance';
import type { Page } from '../page';
import { isNoun } from '../reading';

/**
 * What people answer where their author has written nothing of it: as anybody might, and so that nothing in the story can
 * prove them wrong. The first row that fits is theirs.
 */
const answers: [RegExp, string[]][] = [
  [/\bwhat(?:'s| is) wrong\b/, ['What isn’t?', 'Nothing that can’t be mended.', 'Ask me what’s right.']],
  [
    /\bwhat (?:would you like|do you want|will you have) to (?:eat|drink|order|have)\b|\bwhat (?:would you like|can i (?:get|bring) you)$/,
    ['Whatever is good today.', 'Something warm.', 'Surprise me.', 'The same as always.'],
  ],
  [
    /\bhow are you\b|\bare you (?:ok|okay|all right|alright|well|fine|hurt)\b|\bhow do you feel\b/,
    ['I’ve been better.', 'I’ll manage.', 'Ask me again tomorrow.', 'Still standing, as you see.'],
  ],
  [/^(?:can|could) you (?!see|hear)/, ['I can try.', 'Not well. But I can try.', 'I could, once.', 'If I have to.']],
  [
    /^(?:can|may|could) (?:i|we)\b/,
    ['If you must.', 'I’d rather you didn’t.', 'Nobody will stop you.', 'You can try.'],
  ],
  [
    /^(?:should|shall|must) (?:i|we)\b|\bwhat (?:should|can|could|would|do) (?:i|we|you) do\b|\bwhat would you do\b/,
    [
      'I would.',
      'It can’t make it worse.',
      'You’ll have to decide that yourself.',
      'I’d sleep on it, if there were time.',
      'If it were me? Yes.',
    ],
  ],
  [
    /^(?:do|don't) you (?:like|love|enjoy|want|fancy)\b/,
    ['Now and then.', 'More than I should.', 'Not really.', 'Who doesn’t?', 'It depends on the day.'],
  ],
  [/^(?:do|don't) you (?:trust|believe)\b/, ['I’d like to.', 'As far as I can see, and no further.', 'Do you?']],
  [
    /\bwhat do you (?:think|make) of\b|\bwhat do you think\b/,
    [
      'I haven’t made up my mind.',
      'I’ve seen better days, and worse.',
      'I’d keep my eyes open, if I were you.',
      'Honestly? I don’t know what to think.',
    ],
  ],
  [/^(?:did|have|were|had) you\b/, ['Not that I remember.', 'No. Why?', 'If I had, I’d tell you.', 'No, not me.']],
  [/^are you\b/, ['Do I look like it?', 'Not that I know of.', 'What makes you think so?', 'Some people say so.']],
  [
    /^(?:is|are|was|were|does|do|did|has|have|will|would|isn't|aren't|didn't)\b/,
    ['Not that I know of.', 'I doubt it.', 'I couldn’t swear to it.', 'I wouldn’t rule it out.', 'Hard to say.'],
  ],
  [
    /\bwhy\b|\bhow come\b|\bwhat for\b/,
    [
      'That’s a long story.',
      'I’ve asked myself the same.',
      'I wish I could tell you.',
      'Because that’s how it is.',
      'You’d have to ask somebody cleverer than me.',
    ],
  ],
  [
    /\bwho\b|\bwhose\b/,
    [
      'I wish I knew.',
      'Your guess is as good as mine.',
      'It could have been anybody.',
      'I’ve been wondering that myself.',
    ],
  ],
  [
    /\bwhere (?:are|were|do|did|have|will|would) you\b/,
    ['Here and there.', 'Nowhere special.', 'Not far from here.', 'Does it matter?', 'Where I always am.'],
  ],
  [
    /\bwhere\b/,
    ['I haven’t seen it.', 'Not far, I should think.', 'If I knew, I’d have told you.', 'Have you looked behind you?'],
  ],
  [
    /\bwhen\b|\bwhat time\b|\bhow long\b|\bhow soon\b/,
    ['I didn’t look at the clock.', 'Sooner than you think.', 'I’ve lost track of the time.', 'Longer than I’d like.'],
  ],
  [/\bhow (?:many|much|often)\b/, ['I’ve never counted.', 'Enough.', 'More than you’d think.', 'I lost count.']],
  [/\bhow\b/, ['With a bit of luck.', 'I’ve never understood that myself.', 'The way everybody does.', 'Carefully.']],
  [
    /^what (?:are|were) you (?:\p{L}+ )?\p{L}+ing\b/u,
    ['Nothing special.', 'What does it look like?', 'Passing the time.', 'Oh, this? Nothing.'],
  ],
  [
    /\byour?\b/,
    [
      'Nothing worth telling.',
      'You wouldn’t believe me.',
      'I don’t talk about that much.',
      'Let’s talk about something else.',
    ],
  ],
  [
    /(?:)/,
    [
      'I wish I knew.',
      'No idea.',
      'That’s a good question.',
      'I can’t help you there.',
      'I’ve been wondering about that, too.',
    ],
  ],
];

/** The same for what somebody is told. */
const remarks: [RegExp, string[]][] = [
  [/^(?:i'm |i am )?(?:so |very )?sorry\b/, ['It’s all right.', 'Never mind.', 'No harm done.', 'Don’t be.']],
  [
    /^(?:lol|haha+|hehe+|lmao|rofl)\b/,
    ['What’s so funny?', 'I’m glad that somebody is enjoying this.', 'Laugh while you can.'],
  ],
  [
    /^(?:wow|whoa|oh my god|omg|amazing|cool|nice|great|awesome)\b/,
    ['I know.', 'Quite.', 'You should have seen it before.'],
  ],
  [/^(?:whatever|never ?mind|forget it|who cares)\b/, ['Suit yourself.', 'As you like.', 'I’d already forgotten it.']],
  [
    /\b(?:i|my|we) .*\b(?:died|dead|sick|ill|cancer|divorced|funeral|miss (?:him|her|them|my)|left me|lonely)\b|\b(?:passed away|lost (?:my|our))\b|\bnever said goodbye\b/,
    ['I’m sorry.', 'I’m sorry to hear that.', 'That can’t be easy.'],
  ],
  [
    /\bi(?:'m| am| feel) (?:so |very |a bit |really |just )?(?:scared|afraid|frightened|nervous|worried)\b/,
    ['So am I.', 'Stay close to me, then.', 'That only means that you’re awake.'],
  ],
  [
    /\bi(?:'m| am| feel) (?:so |very |a bit |really |just )?(?:tired|cold|hungry|thirsty|bored|sad)\b/,
    ['So am I.', 'It won’t be long now.', 'You’re not the only one.'],
  ],
  [
    /\b(?:sucks?|stinks?|is (?:a dump|awful|terrible|rubbish|ugly|stupid|horrible|disgusting|boring))\b/,
    ['Charming.', 'Nobody asked you.', 'You’re welcome to do it better.', 'I’ve heard worse.'],
  ],
  [
    /^(?:we|you) (?:should|could|must|have to|need to|ought to|can)\b|^let's\b|\bwe(?:'ll| will)\b/,
    ['All right.', 'That could work.', 'If you think so.', 'After you.', 'I was about to say the same.'],
  ],
  [
    /^(?:i (?:think|believe|guess|suppose|reckon|bet|know|am sure)|i'm sure|maybe|perhaps|probably)\b/,
    ['You may be right.', 'What makes you so sure?', 'I’ve thought so, too.', 'It’s possible.'],
  ],
  [
    /^you (?:want|wanted|did|took|know|knew|tried|hid|stole|killed|lied|planned)\b/,
    ['What makes you think so?', 'I never said that.', 'And if it were so?', 'You’re guessing.'],
  ],
  [
    /^(?:you(?:'re| are| look| seem| sound))\b/,
    ['Am I?', 'If you say so.', 'You’re not the first to say that.', 'And you notice such things.'],
  ],
  [/^i(?:'ll| will| won't| promise| swear)\b/, ['I’ll hold you to that.', 'Good.', 'We’ll see.', 'I hope so.']],
  [
    /^(?:i(?:'m| am| was| have|'ve| had| used| come| work| live)|my)\b/,
    ['Is that so?', 'Really?', 'I wouldn’t have guessed.', 'Good to know.', 'We all have our story.'],
  ],
  [/^i\b/, ['Do you?', 'I see.', 'There’s no accounting for taste.', 'I’ll remember that.']],
  [
    /^(?:it|that|this|there)(?:'s| is| was| are)\b/,
    ['It is.', 'You get used to it.', 'I’d noticed.', 'You can say that again.'],
  ],
  [/\b(?:he|she|they|him|her|them)\b/, ['So people say.', 'I wouldn’t know.', 'That’s one way to put it.']],
  [/(?:)/, ['If you say so.', 'Go on.', 'I’m listening.', 'Is that so?', 'Fair enough.', 'I’ll think about it.']],
];

/** What whoever is there does when something is done that nobody lets pass. Each is told once. */
const deeds: [RegExp, string[]][] = [
  [
    /\b(?:set|burn|light)\b.*\b(?:fire|on fire|down)\b|\bburn\b/,
    [
      '{Who} gets there with a blanket before it can spread.',
      '“Are you out of your mind?” says {who}, and puts it out.',
    ],
  ],
  [
    /^(?:i )?(?:smash|break|destroy|wreck|trash|kick (?:over|in|down)|tear up|knock over)\b/,
    ['“Was that necessary?” says {who}.', '“You’ll be paying for that,” says {who}.'],
  ],
  [/^(?:i )?(?:scream|shout|yell|cry|weep)\b/, ['{Who} turns round to you.', '“What is it?” says {who}.']],
  [
    /^(?:i )?(?:dance|sing|juggle|whistle|do a|make a face|pretend)\b/,
    ['{Who} watches, and nearly smiles.', '“You’ve done that before,” says {who}.'],
  ],
  [
    /^(?:i )?(?:undress|take off my (?:clothes|trousers|pants|shirt)|pee|fart|burp|spit|vomit)\b/,
    ['{Who} looks away, for your sake.', '“Not here,” says {who}.'],
  ],
  [
    /^(?:i )?(?:sleep|go to (?:sleep|bed)|take a nap|lie down)\b/,
    ['Nobody wakes you for a while.', 'When you open your eyes again, {who} is looking at you.'],
  ],
  [
    /^(?:i )?(?:order|phone|call) (?:an? )?(?:pizza|taxi|uber|burger)\b/,
    ['Nobody answers.', '“Good luck with that,” says {who}.'],
  ],
  [/^(?:i )?(?:leave|run away|walk out|quit|go home)\b/, ['“You’ll be back,” says {who}.']],
];

/** What comes of a deed that its author has not thought of. */
export function reactionTo(page: Page): string | undefined {
  const { part, reading, who, isTold } = page;
  // A message may be split into parts; without one, the whole reading counts. The patterns have no
  // "i" flag and look for a small "i", so they fit lower-case text only.
  const done = part?.text ?? reading.text;
  // Only the first row that fits is used: "i burn the letter" gets the two lines about fire.
  const lines = who.isSilent ? undefined : deeds.find(([words]) => words.test(done))?.[1];
  // Once that row is used up the result is undefined, even if a later row would fit as well,
  // because this table has no row that fits everything.
  return lines?.find(text => !isTold(text));
}

/** What somebody says whose question has just been answered. */
const settled = {
  yes: ['Good.', 'Then that’s that.', 'I’d hoped so.'],
  no: ['Pity.', 'No? We’ll see.', 'Well, you’re honest.'],
};

/** "Do you like football?" is heard: “Football? Not really.” */
const named = /^(?:do|don't) you (?:like|love|enjoy|want|fancy|play) (?:the |an? |some )?(\p{L}+(?: \p{L}+)?)$/u;

/** An answer that commits nobody to anything, and is given once. */
export function guessFor(page: Page): string | undefined {
  const { part, reading, who } = page;
  if (who.isSilent) return undefined;
  // Many patterns are tied to the start of the text, so an opening word has to go first: "so, do
  // you like football?" becomes "do you like football". Only one such word is taken off. The marks
  // at the end go too, since some patterns, and the one for the echo, are tied to the end.
  const asked = (part?.text ?? reading.text)
    .replace(
      /^(?:so|and|but|well|then|ok|okay|wait|no|yes|oh|tell me|i ask (?:\S+ ){1,3}?(?=(?:who|what|where|when|why|how|if)\b)),? /,
      '',
    )
    .replace(/[?!. ]+$/, '');
  // After an article at most two words may follow, so a longer phrase gives no echo and the plain
  // answer stands.
  const thing = named.exec(asked)?.[1];
  const echo = thing && isNoun(thing.split(' ').at(-1)!) ? `${thing[0]!.toUpperCase()}${thing.slice(1)}? ` : '';
  // All rows that fit are passed on in table order, not just the first. "do you like football"
  // fits the row about liking, the one for yes-or-no questions, the one for "you" and the last,
  // which fits everything. The later ones serve when the earlier are used up. The echo is added
  // before the lines are checked, so "Football? Not really." and a bare "Not really." are
  // different lines.
  return fresh(
    answers.filter(([words]) => words.test(asked)).map(([, lines]) => lines.map(line => `${echo}${line}`)),
    page,
    asked,
  );
}

/** What somebody says to a remark that calls for nothing: they have heard what kind of remark it is. */
export function remarkOn(page: Page): string | undefined {
  const { part, reading, who, memory } = page;
  if (who.isSilent) return undefined;
  // Unlike in guessFor, "yes" and "no" are left standing here, because the check for an answer
  // below needs them.
  const said = (part?.text ?? reading.text)
    .replace(/^(?:so|and|but|well|then|ok|okay|oh|hey),? /, '')
    .replace(/[?!. ]+$/, '');
  // True when the last quoted words of the newest text end in a question mark. “What is it?” says
  // Anselm. counts; with another quotation after it, it does not. Only the last 160 characters are
  // looked at, so a question from further back is not taken for an open one.
  const isAnswer = /\?”[^“”]*$/.test(memory.newest.slice(-160));
  // The word has to open the remark, and the empty list stands in when there is none, which leaves
  // "word" undefined.
  const [, word] = /^(yes|yeah|yep|sure|of course|no|nope|never)\b/.exec(said) ?? [];
  // All the refusing words begin with "n" and none of the agreeing ones do, so the first letter is
  // enough: "nope" picks the lines for no, "sure" those for yes.
  const own = isAnswer && word ? [settled[/^n/.test(word) ? 'no' : 'yes']] : [];
  // The reply to an answer goes in front of the table, so it wins over the general rows, which
  // still follow once its lines have been told.
  return fresh([...own, ...remarks.filter(([words]) => words.test(said)).map(([, lines]) => lines)], page, said);
}

/** The first line that has not been told, in an order that hangs on what was said. */
function fresh(rows: readonly (readonly string[])[], { turn, who, isTold }: Page, about: string): string | undefined {
  // Nothing here depends on the turn: the same words to the same person in the same story are
  // passed in alike. What keeps an answer from coming twice is the isTold check below, not chance.
  const chance = createChance(turn.storylineId, who.name, about);
  // A row is left only when each of its lines has been told, which keeps the closest answers
  // first.
  for (const lines of rows) {
    const from = chance.below(lines.length);
    // The row is turned round its starting point, so each line gets its chance once: from 2 in a
    // row of four the order is third, fourth, first, second. The lines are put into quotes before
    // the check, so isTold sees exactly the text that is returned.
    const line = [...lines.slice(from), ...lines.slice(0, from)].map(told).find(text => !isTold(text));
    if (line) return line;
  }
  // Even the row that fits everything can run out in a long story, so callers have to reckon with
  // undefined.
  return undefined;
}

function told(said: string): string {
  // Splits after the first closing mark that a space or the end follows: "Football? Not really."
  // becomes "Football?" and "Not really." A line without such a mark stays whole, thanks to the
  // defaults.
  const [, first = said, rest = ''] = /^(.+?[.!?…])(?: (.+))?$/.exec(said) ?? [];
  // A full stop turns into a comma before "says", while a question mark stays: “Good to know,”
  // says {who}. but “Football?” says {who}. “Not really.”
  return `“${first.replace(/\.$/, ',')}” says {who}.${rest ? ` “${rest}”` : ''}`;
}
