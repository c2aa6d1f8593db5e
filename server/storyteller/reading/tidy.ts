import { table } from '../../kit/table';
import { plainText } from '../../language/plainText';

/** As people type in a hurry, and what they mean by it. */
const hasty: Record<string, string> = table({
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
  r: 'are',
  ya: 'you',
  n: 'and',
  w: 'with',
  '&': 'and',
  ppl: 'people',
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

/** Noises that go with a message and say nothing in it. */
const noise =
  /^(?:lol|lmao|rofl|omg|haha\w*|hehe\w*|hihi\w*|aww*|aw+h?|oo+h+|oh+|ah+|um+|uh+|hm+|er+m?|ew+|tho|though|btw|xd|oops|yay|phew|ugh|duh|hun|hon|xx*|dummy|bro|dude|babe|sweetie|cutie|literally)$/;

/** What players write, as somebody would who has more time: small letters, whole words, no noises and no faces. */
export function tidied(typed: string): string {
  const plain = plainText(typed)
    .toLowerCase()
    .replace(/\p{Extended_Pictographic}|[\u200d\ufe0f]/gu, ' ')
    .replace(/\b(?:oh+|aw+|ah+|omg) no+\b(?! (?:i|you|he|she|it|we|they)\b)/g, ' ')
    .replace(/,? \b(?:hand in hand|side by side)\b/g, ' together')
    .replace(/,? \barm in arm\b/g, ' and link arms')
    .replace(/\bbe so (?:kind|good|nice) (?:as )?to\b/g, 'kindly')
    // "Sit down, you big lump" is for the lump.
    .replace(
      /(^|[.!?,;] *|\band )((?:sit|stand|get|calm|shut|come|lie|back|pipe|wake) (?:down|up|off|out|in|on|here)),? you (?:\p{L}+ ){0,2}\p{L}+(?= *(?:[.,!?;]|$))/gu,
      '$1you $2',
    )
    // "The letter, still shut, into the tin"
    .replace(
      /, (?:still|now|very|quite|rather|all) \p{L}+, (?=(?:in|into|on|onto|to|under|behind|back|at|over|through|with)\b)/gu,
      ' ',
    )
    .replace(/(?<=\p{L}) the (?:fuck|hell|heck) (?=\p{L})/gu, ' ')
    // "What were you measuring, silly" calls somebody that.
    .replace(/,? silly(?= *(?:[.!?]|$))/g, '')
    // A face ends a sentence as a full stop does.
    .replace(/(?<! ) +[:;]'?-?[()dp/|]+(?= |$)/g, '.')
    .replace(/[!?.]{2,}/g, marks => (marks.lastIndexOf('?') > 0 ? '?' : marks))
    .replace(/\b(should|could|would|must) of\b/g, '$1 have')
    .replace(/(^|[.,!?;"] ?|\b(?:and|then|so|ok|fine|but|yes|no) )i(ll|d) (?=\p{L})/gu, "$1i'$2 ")
    .replace(
      /\bits (?=(?:an?|the|my|your|not|ok|okay|so|just|all|too|really|very|what|me|you|in|on|under|sunday|junk|\p{L}+ing|(?:free|cold|hot|nice|beautiful|dead|gone|true|fine|here|over|late|dark)(?=[.,!?]|$))\b)/gu,
      "it's ",
    );
  const words = plain.split(/(\s+|(?<=[\p{L}\d])(?=[.,!?;:"*)]+(?:\s|$))|(?<=["*(])(?=\p{L}))/u);
  return words
    .map(word => (noise.test(word) ? '' : (hasty[word] ?? word)))
    .join('')
    .replace(
      /\bur (?=(?:an?|the|so|not|ok|okay|very|too|such|my|all|welcome|right|cute|sweet|funny|free|safe|mean|nice|crazy|late|wrong|dead|\p{L}+ing)\b)/gu,
      "you're ",
    )
    .replace(/\bur\b/g, 'your')
    .replace(/(?<!\s)\s+([.,!?;:])/g, '$1')
    .replace(/(^|[.!?;:"] ?)[,;: ]+/g, '$1')
    .replace(/\s+/g, ' ')
    .trim();
}
