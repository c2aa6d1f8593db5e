/*
 * Answers news that the player tells a character, with a stock line chosen by the wording of the
 * remark. The remark is first turned into what the listener would hear, then tested against the
 * patterns in the table, and the first matching entry supplies its lines. The story's seed fixes
 * the order in which these are tried, and the first fresh one wins. The result still contains its
 * {who} placeholders, and is undefined whenever a step finds nothing.
 */
import { shuffleBySeed } from '../inventedAnswers';
import { genderOf } from '../names';
import type { ReplyInProgress } from '../replyInProgress';

/** Kinds of news that a player can tell a character; the first match counts. */
const kinds = {
  loved: {
    words:
      /^(?!i\b|i'|we\b|you\b|do\b|did\b|who\b).*\b(?:loves?|likes?|adores?|miss(?:es|ed)?|forgives?|trusts?|believes? in|asks? after|came for|(?:is|are|was|were|will be) (?:so |very |really )?(?:proud of|worried about|waiting for|thinking of|fond of)|(?:keeps?|kept) (?:all )?your letters?) ?(?:you\b|$|till\b|until\b)/,
    lines: [
      '“*Me?*” says {who}, and looks round, in case there is somebody else.',
      '“Say that again,” says {who}. “In the same words, if you’ve still got them.”',
      '“I’d have liked to know that sooner,” says {who}, when it’s possible to say anything.',
      '“Who told you that?” says {who}. It is not said crossly.',
      '{Who} says nothing, and goes on saying it, with very bright eyes.',
      '“I never thought to *ask*,” says {who}.',
    ],
  },
  comforted: {
    words:
      /^(?:nobody(?:'s| is| will| minds| blames| would)|no one(?:'s| is| will| minds| blames| would)|it(?:'s| is| was|'s really| really)n?'?t? (?:not )?your fault|you're (?:not alone|safe|among friends|forgiven)|(?:it|everything|you|we)(?:'ll| will|'s going to| is going to|'re going to) be (?:fine|ok|okay|all right|alright|safe)|i'm not (?:angry|cross|mad|upset|going to hurt)|i've got you|i'm (?:right )?here (?:for you|now)|you did your best|anybody would have|there's nothing to be)\b/,
    lines: [
      '“You’re sure?” says {who}. You are. Something comes down by about an inch that had been up round {who}’s ears.',
      '“That’s a weight off,” says {who}, and stands a little straighter by it.',
      '“I’ll try to believe that,” says {who}. “Ask me again in an hour.”',
      '{Who} nods twice: once for you, and once to see how it feels.',
      '“People generally say that *before* something,” says {who}, but it has helped.',
      '“Thank you,” says {who}, and has to look at a wall for a moment.',
    ],
  },
  noticed: {
    words:
      /^you (?:must be|look|seem|sound) (?:so |very |really |a bit |quite )?(?:lonely|tired|sad|worried|cold|hungry|lost|busy|exhausted|unhappy|bored|proud|happy)\b/,
    lines: [
      '“Does it *show?*” says {who}.',
      '“Only when somebody says so,” says {who}. “Thank you for saying so.”',
      '“I’m out of practice at being looked at,” says {who}, and lets you go on.',
      '“A bit,” says {who}. “One gets used to it. Don’t let me get used to *this*.”',
      '“I’d thought that I was hiding it rather well,” says {who}.',
    ],
  },
  belittled: {
    words:
      /\b(?:your|the|his|her) \p{L}+(?: \p{L}+)? (?:is|are|was|were|looks?|sounds?|smells?|tastes?|snores?) (?:a bit |really |so |very |absolutely |total |like )?(?:an? )?(?:rubbish|terrible|awful|dreadful|boring|ugly|crap|hopeless|silly|stupid|ridiculous|useless|tiny|wonky|disgusting|pig|cow|tractor|donkey|wet dog)\b/u,
    lines: [
      '“It was *meant* to be like that,” says {who}.',
      '“Which part?” says {who}, wounded, and would really like to know.',
      '“You do one, then,” says {who}.',
      '“I’ve had worse said of it,” says {who}, “by people who’d *paid*.”',
      '{Who} opens a mouth, shuts it, and is quite plainly going to think of the answer in bed.',
      '“Everybody’s a critic,” says {who}, with a good deal of dignity.',
    ],
  },
  admired: {
    words:
      /\byour \p{L}+(?: \p{L}+)? (?:is|are|was|were|looks?|sounds?|smells?|tastes?) (?:so |really |very |absolutely |just )?(?:lovely|beautiful|brilliant|great|amazing|wonderful|gorgeous|perfect|delicious|fantastic|good|nice|the best)\b/u,
    lines: [
      '“It’s nothing,” says {who}. It plainly isn’t.',
      '“Do you think so?” says {who}. “Go on thinking it. I’ve all day.”',
      '“I’ve always thought so,” says {who}, “and nobody has ever *backed me up*.”',
      '{Who} looks at the floor, and is very pleased with the floor.',
      '“You’re only saying that,” says {who}, and waits, in case you would like to say it again.',
    ],
  },
  warned: {
    words:
      /\b(?:contagious|infectious|disease|poison(?:ed|ous)?|cursed|haunted|dangerous|explode|(?:fall|drop)s? off|bites?)\b|^(?:watch|look) out\b|^behind you\b|\bif (?:you|they|anybody|anyone|he|she) touch/,
    lines: [
      '{Who} takes back a hand that was nowhere near it.',
      '“Is it *catching?*” says {who}, from a little further off.',
      '“You might have said so first,” says {who}, who has stopped breathing in.',
      '“How far away is far enough?” says {who}, and is already finding out.',
      '{Who} looks at it, and at you, and decides not to be the one who makes sure.',
    ],
  },
  housed: {
    words:
      /^(?:then )?(?:you(?:'re| are)? (?:all )?(?:coming|can (?:all )?(?:come|stay|sleep|live)|should (?:all )?come|could stay)|come) (?:back |home )?(?:to (?:mine|my (?:place|house|flat))|with me|at (?:mine|my place)|home with me)\b/,
    lines: [
      '“How many beds have you *got?*” says {who}.',
      '“You’d want to ask what I’m like at breakfast,” says {who}. It is not a no.',
      '“To yours?” says {who}. “With the *shoes* and everything?”',
      '“I’d bring my own cup,” says {who}, as if that had settled it.',
    ],
  },
  urged: {
    words: /^(?:i think |maybe )?we (?:should|ought to|have to|must|need to)\b/,
    lines: [
      '“I was hoping that you’d say so first,” says {who}.',
      '“You’re right,” says {who}. “I don’t like it, and you’re right.”',
      '“We ought to have done it *yesterday*,” says {who}.',
      '“Then we will,” says {who}, and looks to see which of you is nearer.',
    ],
  },
  startled: {
    words:
      /^(?!i\b|i'|we\b|we'|you\b|you').*\b(?:is|are|was|were|has|have|there's|'s|'re|got) (?:\p{L}+ ){0,2}?(?:dead|on fire|naked|no (?:trousers|clothes|pants)|gone|missing|stolen|a (?:spy|fake|ghost|liar|thief|murderer)|(?:lying|cheating) (?:to |on )?you|coming|watching|listening|following|behind you|under the bed|married|pregnant|alive)\b/u,
    lines: [
      '“Since *when?*” says {who}.',
      '“Who else knows?” says {who}, a good deal lower.',
      '{Who} looks round at once, and then tries to look as though nobody had.',
      '“I’d noticed *something*,” says {who}.',
      '“You’re making that up,” says {who}, and has to go and see.',
      '“And you tell me that *now*,” says {who}.',
    ],
  },
  told: {
    words:
      /\b(?:the|my|here's the|here's my) plan\b|^(?:tomorrow|tonight|first|next time|from now on),? you\b|^you(?:'re| are) (?:carrying|taking|holding|driving|leading|in charge|on)\b/,
    lines: [
      '“Right,” says {who}, and says it over once more under the breath, to have it.',
      '“I can do that,” says {who}, having looked for the catch.',
      '“Is that the *whole* plan?” says {who}. “Good. I’d have forgotten a longer one.”',
      '“Why me?” says {who}, and has already begun.',
      '“If it goes wrong,” says {who}, “I’ll say that it was yours. If it goes *right* I’ll say so, too.”',
    ],
  },
} satisfies Record<string, { words: RegExp; lines: readonly string[] }>;

/** "I tell Ros her mum misses her" becomes "your mum misses you". */
const telling =
  /^(?:i )?(?:tell|inform|warn|remind|assure|promise) (?:(?:the|my|mr|mrs|miss|dr|old|little) )?[\p{L}'-]+(?: \p{L}+'s \p{L}+)? (?:that )?(?!to\b|about\b|what\b|who\b|where\b|when\b|why\b|how\b|if\b|whether\b)(?=[\p{L}'-]+ \p{L})(.+)$/u;

/**
 * These patterns find the listener in reported speech, by gender, and "they" counts as the
 * listener in both sets. "Her" can be an owner or an object, so the owner pattern wants a
 * following word of at least three letters that isn't one of the listed exceptions. That keeps
 * "misses her very much" an object, giving "misses you very much" and not "misses your very much".
 * "His" and "him" differ, so the male set needs no such exceptions. The global flag is there to
 * replace each occurrence; these patterns are used with replace, which doesn't carry a position
 * over from one call to the next.
 */
const asYou = {
  him: {
    subject: /\b(?:he|they)('s|'re| is| are| has)?\b/g,
    owner: /\bhis (?=\p{L}{3})/gu,
    object: /\bhim\b/g,
  },
  her: {
    subject: /\b(?:she|they)('s|'re| is| are| has)?\b/g,
    owner: /\bher (?=\p{L}{3})(?!till\b|until\b|and\b|but\b|very\b)/gu,
    object: /\bher\b/g,
  },
};

/**
 * Returns the remark as the listener hears it, so that the patterns above need to know only the
 * direct form, with "you" and "your". Both ways of playing then lead to the same lines: "i tell
 * ros that she's not alone" and "you're not alone" give the same text if Ros is the listener and
 * female.
 */
function heardIn({ part, who }: ReplyInProgress): string {
  const text = part?.text ?? '';
  const told = telling.exec(text)?.[1];
  // A remark without a reported clause is used as it was typed. This includes "tell ros to wait"
  // and "tell ros what happened", since the pattern refuses a clause that begins with such a word.
  if (!told) return text;
  // A character without a known gender is matched with the male patterns.
  const { subject, owner, object } = asYou[genderOf(who) ?? 'him'];
  // The owner must be replaced before the object. In "her mum misses her" the first step gives
  // "your mum misses her" and the second "your mum misses you"; the other way round, the first
  // "her" would already have become "you mum". The subject takes its verb along: "she has" becomes
  // "you have", "she is" becomes "you're", and a bare "she" becomes "you".
  return told
    .replace(subject, (_, verb?: string) => (verb ? (verb === ' has' ? 'you have' : "you're") : 'you'))
    .replace(owner, 'your ')
    .replace(object, 'you');
}

/** The character's generic reaction to news, used when the story has no line for it. */
export function findGenericStatementReaction(page: ReplyInProgress): string | undefined {
  const {
    who,
    telling: { lore },
    turn,
    fresh,
    part,
  } = page;
  // Generic lines are withheld from a silent character, from a story with its own lore and from a
  // refused part. The check for a missing part also covers a page on which there is nothing to
  // react to.
  if (who.isSilent || lore || !part || part.isRefused) return undefined;
  const text = heardIn(page);
  // The order of the entries in the table is a rule, not a matter of layout: "the plan is
  // dangerous" fits both 'warned' and 'told', and gets a warned line because that entry stands
  // first. A new entry with broad words belongs near the end. Some patterns refuse a remark that
  // begins with "i", so "i love you" isn't taken for news about somebody else's love and finds no
  // entry at all.
  const found = Object.values(kinds).find(({ words }) => words.test(text));
  // Lines are offered to the freshness check one by one, which keeps the shuffled order. The seed
  // is the storyline, so the order stays the same throughout a story, and a line that is no longer
  // fresh gives way to the next. When none is left, the result is undefined and not a repetition.
  return found && shuffleBySeed(found.lines, turn.storylineId).find(line => fresh([line]) !== undefined);
}
