import { canWrite } from '../../art/lib/letters';

/** What is to be read in a film becomes one word, so that nobody takes "will you marry me" for something that is done. */

/** On what people write, and the word for it. */
const GROUNDS: readonly (readonly [names: string, on: string, where?: string])[] = [
  ['sand|beach|shore', 'sand', 'on a beach'],
  ['snow|ice', 'snow', 'in the snow'],
  ['sky|clouds?|stars|air', 'sky', 'in the sky'],
  ['(?:birthday |wedding )?cakes?|cupcakes?|pie', 'cake'],
  ['windows?|glass|mirrors?', 'pane'],
  ['(?:black|chalk|white)?boards?', 'board'],
  ['banners?|flags?|sheets?', 'banner'],
  ['signs?|signposts?|billboards?|posters?|placards?|cardboard', 'sign'],
  ['(?:tomb|grave|head)?stones?|graves?|rocks?|statues?|monuments?', 'stone'],
  ['trees?|(?:tree ?)?trunks?|bark|benches|bench', 'bark'],
  ['walls?|doors?|fences?|bricks|houses?|garages?|floor|ground|street|road', 'wall'],
  ['phones?|screens?|computers?|laptops?|tv', 'screen'],
  [
    'letters?|notes?|cards?|postcards?|papers?|pages?|books?|diary|napkins?|envelopes?|messages?|scrolls?|maps?',
    'paper',
  ],
];
const ANY = GROUNDS.map(([names]) => names).join('|');
const KNOWN = GROUNDS.map(([names, on, where]) => ({ is: new RegExp(`^(?:${names})$`, 'i'), on, where }));
const onWhat = (name: string) => KNOWN.find(({ is }) => is.test(name))!;

const DONE = 'written|carved|painted|sprayed|spray-?painted|scratched|engraved|drawn|spelled|spelt|etched';
const OWNER = '(?:(?:the|an?|my|his|her|their|our|some) )?(?:[\\p{L}-]{2,12} ){0,2}?';
const LABEL = '(?:(?:the |a )?(?:words?|text|message|name|sentence|question|letters)(?: that says?)?:? )?';
const END =
  '(?=$|["”“.,;!]|(?: |, )(?:and|while|as|then|but|before|until) (?:an?|the|my|his|her|he|she|they|it|then|two|three|everybody|everyone|people) | (?:in|at|on|under|by|during) (?:the|an?|front|his|her) )';

/** "Will you marry me written in the sand" */
const STANDS = new RegExp(
  `^(.{2,80}?)["”]?,? (?:is |are |being )?(?:${DONE}) (?:out )?(?:in|on|into|onto|across|over) ${OWNER}(${ANY})(?![\\p{L}-])`,
  'iu',
);
/** "Happy new year written with sparklers" */
const LIT = new RegExp(
  `^["“]?([^,.;:"“”]{2,60}?)["”]? (?:is )?(?:${DONE}) (?:out )?(?:with|in|of|using|by) (?:[\\p{L}-]{2,12} )?(sparklers?|fireworks?|fire|flames|lights|candles|neon|smoke)(?![\\p{L}-])`,
  'iu',
);
/** "Thank you mom in the sky": nobody does that there. */
const GREETS = new RegExp(
  `^["“]?((?:happy (?:birthday|new year|anniversary|easter|halloween|mother|father|valentine)|merry christmas|thank you|thanks|i love you|i miss you|i['’]?m sorry|will you marry me|marry me|congratulations|get well soon|welcome home|good ?bye|rest in peace)[^,.;:]{0,40}?)["”]? (?:in|on|across|over) ${OWNER}(${ANY})(?![\\p{L}-])`,
  'iu',
);
/** "A bench with an umbrella on it" has nothing written on it. */
const THING = `(?:an?|one|two|three|some) (?!(?:big |little )?heart |[^,.;:"“”]{2,60} (?:${DONE}) )(?:[\\p{L}-]{2,14} ){1,3}(?:in|on) (?:it|them)`;
/** "A cake with happy birthday written on it" */
const BEARS = new RegExp(
  `(?<![\\p{L}-])(${ANY}) (?:with|that has|which has|has) (?!${THING})${LABEL}["“]?([^,.;:"“”]{2,60}?)["”]? (?:${DONE} )?(?:in|on) (?:it|them)(?![\\p{L}-])`,
  'giu',
);
/** "A sign that says free hugs" */
const SAYS = new RegExp(
  `(?<![\\p{L}-])(${ANY}) (?:(?:that |which )?(?:says?|saying|reads(?! (?:an?|the|his|her|it|to) )|reading(?= ["“\\p{Lu}]))|with the (?:words?|text|message|name|writing|inscription)),?:? ${LABEL}["“]?([^,.;:"“”]{2,60}?)["”]?${END}["”]?`,
  'giu',
);
/** "Writes I love you on the wall" */
const WRITES = new RegExp(
  `(?<=\\p{L} )(?:writ(?:es?|ing)|wrote|carv(?:es?|ing)|paint(?:s|ing)?|spray(?:s|ing)?|scratch(?:es|ing)?|draw(?:s|ing)?) (?!of )${LABEL}["“]?(a (?:big |little )?heart|(?!an? |the |his |her |its |their |my |some |something|down )[^,.;:"“”]{2,60}?)["”]? (?:in|on|into|onto|across) ${OWNER}(${ANY})(?![\\p{L}-])`,
  'giu',
);
/** "The glowing word LOVE", "the words THE END appear": letters that stand there by themselves. */
const ALONE =
  /(?<![\p{L}-])(?:the )?(?:(glowing|burning|flaming|fiery|golden) )?words? (?:["“]([^"“”]{1,40})["”]|(\p{Lu}{2,12}(?: \p{Lu}{1,12}){0,5})(?![\p{L}]))(?: (?:is |are )?(?:made |written )?(?:out )?(?:of|in) (fire|flames))?/gu;

const HOLDING =
  /\b(?:hold|carr|wav|rais|lift|show)(?:s|ing|ies|ying|es)?(?: up)? (?:an?|the|his|her) (?:[\p{L}-]{2,12} )?$/iu;

const HEART = /^a (?:big |little )?heart$/i;
const SIGNS = [..."ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789 !?.,'&-:+=*"];
const PAIRS = 'abcdefghijklmnop';
const MOST = 48;

/** The artist's letters: capitals, and a heart. */
function lettersOf(text: string) {
  const plain = HEART.test(text) ? '*' : text.replace(/<3|❤️?|♥/gu, '*');
  return [...plain.normalize('NFD').replace(/\p{M}/gu, '').replace(/’/g, "'").toUpperCase()]
    .filter(letter => letter === '*' || canWrite(letter))
    .join('')
    .replace(/\s+/g, ' ')
    .trim()
    .slice(0, MOST);
}

const wordFor = (on: string, text: string) =>
  `${on}writing-${[...lettersOf(text)].map(letter => `${PAIRS[SIGNS.indexOf(letter) >> 4]}${PAIRS[SIGNS.indexOf(letter) & 15]}`).join('')}x`;

const WORD = /\b(\p{Ll}{3,8})writing-((?:[a-p]{2}){1,48})x\b/u;

/** On what it is written, and what. */
export function writingIn(told: string) {
  const [, on = '', code = ''] = WORD.exec(told) ?? [];
  if (!on) return undefined;
  const signs = code.match(/../g)!.map(pair => SIGNS[PAIRS.indexOf(pair[0]!) * 16 + PAIRS.indexOf(pair[1]!)] ?? ' ');
  return { on, text: signs.join('') };
}

/** For people, who never see that word. */
export const readable = (told: string) =>
  told.replace(new RegExp(WORD, 'gu'), word => `“${writingIn(word)!.text.replace('*', '♥')}”`);

/** "A man kneels and will you marry me": only the end of that is written. */
function stands(wish: string) {
  const lit = LIT.exec(wish);
  if (lit && lettersOf(lit[1]!)) return `a burning ${wordFor('fire', lit[1]!)} at night${wish.slice(lit[0].length)}`;
  const found = STANDS.exec(wish) ?? GREETS.exec(wish);
  if (!found) return wish;
  const told = found[1]!;
  const { on, where } = onWhat(found[2]!);
  const start = Math.max(
    ...[/^/, /[,.;:"“] ?(?=[^,.;:"“]*$)/, /^(?:an?|the|my|his|her|two) .* (?:and|with|as|while) (?=.)/i].map(one => {
      const cut = one.exec(told);
      return cut ? cut.index + cut[0].length : 0;
    }),
  );
  const text = told.slice(start).replace(new RegExp(`^${LABEL}["“]?`, 'i'), '');
  return lettersOf(text)
    ? `${told.slice(0, start).replace(/["“]$/, '')}a ${wordFor(on, text)}${where ? ` ${where}` : ''}${wish.slice(found[0].length)}`
    : wish;
}

export function withWritings(wish: string) {
  const told = wish
    .replace(ALONE, (_, lit?: string, said?: string, large?: string, fire?: string) =>
      lit || fire ? `a burning ${wordFor('fire', said ?? large!)}` : `a ${wordFor('sky', said ?? large!)}`,
    )
    .replace(BEARS, (_, name: string, text: string) => wordFor(onWhat(name).on, text))
    .replace(SAYS, (_, name: string, text: string, at: number) => {
      const { on } = onWhat(name);
      // Nobody holds up what stands on a post.
      return wordFor(/^(?:sign|banner)$/.test(on) && HOLDING.test(wish.slice(0, at)) ? 'card' : on, text);
    })
    .replace(WRITES, (_, text: string, name: string) => {
      const { on, where } = onWhat(name);
      return `writes a ${wordFor(on, text)}${where ? ` ${where}` : ''}`;
    });
  return told === wish ? stands(wish) : told;
}
