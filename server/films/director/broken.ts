import { table } from '../../../kit/table';
import { doingOf } from '../../../models/language/inflect';

/** English as people write it who are at home in another language: "the man is sit alone", "the dog he run", "two mans". */

const MANY: Readonly<Record<string, string>> = table({
  mans: 'men',
  mens: 'men',
  womans: 'women',
  womens: 'women',
  childrens: 'children',
  childs: 'children',
  peoples: 'people',
  persones: 'people',
  mouses: 'mice',
  fishs: 'fish',
  sheeps: 'sheep',
  deers: 'deer',
  feets: 'feet',
  foots: 'feet',
  teeths: 'teeth',
  tooths: 'teeth',
  wolfs: 'wolves',
  leafs: 'leaves',
  knifes: 'knives',
  gooses: 'geese',
  policemans: 'policemen',
});
const ONE: Readonly<Record<string, string>> = table({
  men: 'man',
  women: 'woman',
  children: 'child',
  mice: 'mouse',
  wolves: 'wolf',
});

const VERBS =
  'sit|stand|lie|go|run|walk|eat|drink|sleep|play|dance|look|cry|wait|jump|swim|fly|read|sing|write|fight|make|cook|ride|drive|climb|fall|laugh|smile|work|paint|dig|fish|hide|talk|speak|watch|wash|clean|carry|hold|throw|catch|open|close|come|wake|kiss|hug|search|hunt|build|burn|howl|bark|chase|follow|steal|feed|sell|buy|give|take|put|turn|grow|rise|shine|rain|snow|float|travel|train|shoot|smoke|water|plant';
const PEOPLE =
  'man|woman|boy|girl|child|person|guy|lady|men|women|boys|girls|children|people|kid|kids|knight|soldier|king|queen|princess|prince';

/** "Is sit": sitting. */
const HALF = new RegExp(`\\b(is|are|was) ((?:not |now |still |alone |also )?)(${VERBS})(?=[ .,;!?]|$)(?! of\\b)`, 'gi');
/** "The dog he run": whoever is named needs no second word. */
const TWICE = new RegExp(
  `(?<=^|[.!?;,] |\\band |\\bthen )((?:the|an?|my|one) (?:\\p{L}+ )?\\p{L}+) (?:he|she|it|they) (is|are|has|(?:${VERBS})(?:e?s)?)(?=[ .,;!?]|$)`,
  'giu',
);
/** "And he look at the moon"; "she makes him look" is as it should be. */
const ALONE = new RegExp(
  `(?<!\\b(?:lets?|makes?|sees?|watch(?:es)?|hears?|helps?|can|could|will|would|did|does|did|had|should|must|may|might|to|as|if|have|has) )\\b(he|she) (${VERBS})(?=[ .,;!?]|$)`,
  'gi',
);
/** "Is sitting in the bar and drink": drinking. */
const ALSO = new RegExp(
  `\\b((?:is|are) (?:\\p{L}+ )?\\p{L}+ing [^.,;!?]{0,40}?(?<!food|eat|fish|song) and) (${VERBS})(?=$|[.,;!?]| (?:the|an?|his|her|with|in|at|on)\\b)`,
  'giu',
);
/** "Waits his owner", "the roof of train". */
const WAITS =
  /\b(waits?|waiting) (?=(?:his|her|their|my|the|an?) (?!(?:moment|minute|second|while|bit|long|whole)\b))/gi;
const OF =
  /\b(roof|top|back|door|window|front|wheel|end|side) of (?=(?:train|house|car|bus|church|castle|ship|boat|building|tower|school)\b)/gi;
const WHAT = new RegExp(`\\b(${PEOPLE}) (?:what|which) (?=(?:is|are|has|have|can|(?:${VERBS})(?:e?s)?)\\b)`, 'gi');
const RELATIVE = new RegExp(
  `\\b(man|woman|boy|girl|child|person|guy|lady|kid|knight|soldier|king|queen|dog|cat|bear|wolf|lion|robot) who (${VERBS})(?=[ .,;!?]|$)`,
  'gi',
);
const PLURAL = new RegExp(`\\b(${Object.keys(MANY).join('|')})\\b(?!['’])`, 'gi');
/** "One old women feeds". */
const SINGLE = new RegExp(`\\b(an?|one) ((?:\\p{L}+ ){0,2})(${Object.keys(ONE).join('|')})\\b`, 'giu');
/** "Falls in to the pool." */
const INTO =
  /\b(falls?|jumps?|dives?|runs?|walks?|looks?|falling|jumping|walking) in to (?=(?:the|an?|my|his|her|our|their) )/gi;
const HOME = /\b(go|goes|come|comes|run|runs|walk|walks) (?:to|at|in) home\b/gi;
/** "A cabin with smoke coming from the chimney": the smoke comes. */
const SMOKES =
  /,? with (smoke|steam|light) (?:coming|rising|pouring|drifting) (?:up |out )?(?:from|out of|of) (?:the|its) (chimneys?|windows?|roof)\b/gi;
/** "A station with plants growing everywhere", "a mall taken over by nature". */
const GREEN =
  /\b((?:an?|the) )?(?:abandoned |old |empty |forgotten ){0,3}((?:\p{L}+ )?(?:station|mall|city|town|street|school|classroom|library|hospital|church|room|hotel|theatre|theater|park|factory|spaceship|supermarket|palace|museum|tunnel|train|airport|office|gym|pool|ballroom|village)),? (?:with (?:plants|trees|ivy|vines|flowers|moss) (?:growing )?(?:everywhere|all over)|(?:(?:all|completely|totally|fully|now) )*(?:covered|overgrown) (?:in|by|with) (?:plants|ivy|vines|moss|trees|green|greenery|flowers|nature)|(?:taken over|swallowed|reclaimed) by (?:plants|nature|the jungle|the forest|trees))\b/giu;
/** "Pretends to be annoyed" looks like that; whoever breaks down cries, unless it is a car. */
const FEIGNED =
  /\b(pretend(?:s|ing)?) to be (annoyed|angry|bored|surprised|shocked|brave|calm|happy|interested|sad|scared)\b/gi;
const BREAKS =
  /(?<=\b(?:he|she|they|one|man|woman|boy|girl|mother|father|brother|sister|him|her|it to him|it to her)\b(?: and| then|,)* )(break|breaks|breaking) down(?= *(?:[.,;!?]|$|in tears|crying|completely))(?: (?:in tears|crying|completely))?/gi;
/** "A teddy bear left on a bench" goes nowhere. */
const LEFT =
  /\b(bear|teddy|umbrella|shoes?|toys?|letter|book|phone|suitcase|bag|hat|doll|roses?|flowers?|bike|bicycle|cup|keys?|camera|guitar|gloves?|mitten|scarf|balloon|ball) (?:that was |which was )?(?:left|forgotten|abandoned|lost|lying forgotten)(?: behind| alone)? (?=(?:on|in|under|at|by|beside) )/gi;
/** That wall is the wall of the room. */
const HUNG =
  /\b(clocks?|paintings?|pictures?|posters?|mirrors?|photos?|photographs?|calendar|map|portraits?|sign) on the (?:living room |bedroom |kitchen )?wall\b/gi;
/** "A horse white who goes gallop": how it looks comes first here, and one word says how it goes. */
const LATER =
  /\b(an?|the|one|my) (horse|dog|cat|wolf|fox|bird|bear|rabbit|dress|car|house|rose|flower|butterfly|hat|boat) (black|white|brown|grey|gray|red|golden|yellow|green|blue|pink|little|big|small|old)(?=[.,;!?]|$| (?:who|that|which|with|in|on|is|has|and|runs?|goes)\b)/gi;
const GALLOPS = /\b(?:go|goes|going) (?:in |at |to |on )?(?:an? |the )?(gallop|trot|canter)(?:ing)?\b/gi;
/** "In the forest is a wolf". */
const THERE =
  /(?<=^|[.!?] )((?:in|on|at|under|behind|before) (?:the|an?) (?:\p{L}+ )?\p{L}+) (?:is|are) (?=(?:an?|two|three|some|many) )/giu;

const third = (verb: string) =>
  /(?:s|sh|ch|x|o)$/.test(verb) ? `${verb}es` : /[^aeiou]y$/.test(verb) ? `${verb.slice(0, -1)}ies` : `${verb}s`;

/** As one of them does it, unless it says so already. */
const alone = (verb: string) => (/^(?:is|are|has)$|[^s]s$/i.test(verb) ? verb : third(verb.toLowerCase()));

export const mended = (wish: string): string =>
  wish
    .replace(PLURAL, word => MANY[word.toLowerCase()] ?? word)
    .replace(SINGLE, (_, one: string, how: string, noun: string) => `${one} ${how}${ONE[noun.toLowerCase()] ?? noun}`)
    .replace(HALF, (_, be: string, how: string, verb: string) => `${be} ${how}${doingOf(verb.toLowerCase())}`)
    .replace(TWICE, (_, who: string, verb: string) => `${who} ${alone(verb)}`)
    .replace(ALONE, (_, who: string, verb: string) => `${who} ${alone(verb)}`)
    .replace(ALSO, (_, first: string, verb: string) => `${first} ${doingOf(verb.toLowerCase())}`)
    .replace(WAITS, (_, verb: string) => `${verb} for `)
    .replace(OF, (_, part: string) => `${part} of a `)
    .replace(WHAT, (_, who: string) => `${who} who `)
    .replace(RELATIVE, (_, who: string, verb: string) => `${who} who ${third(verb.toLowerCase())}`)
    .replace(
      FEIGNED,
      (_, verb: string, how: string) =>
        `${/ing$/i.test(verb) ? 'looking' : /s$/i.test(verb) ? 'looks' : 'look'} ${how}`,
    )
    .replace(BREAKS, (_, verb: string) => (/ing$/i.test(verb) ? 'crying' : /s$/i.test(verb) ? 'cries' : 'cry'))
    .replace(LEFT, (_, what: string) => `${what} `)
    .replace(GREEN, (_, one: string | undefined, place: string) =>
      `${one ? (/^the/i.test(one) ? 'the' : 'an') : ''} overgrown ${place}`.trim(),
    )
    .replace(SMOKES, (_, what: string, where: string) => `, ${what} comes from the ${where}`)
    .replace(HUNG, (_, what: string) => what)
    .replace(LATER, (_, one: string, noun: string, how: string) => `${one} ${how} ${noun}`)
    .replace(GALLOPS, (_, verb: string) => `${verb.toLowerCase()}s`)
    .replace(HOME, (_, verb: string) => `${verb} home`)
    .replace(INTO, (_, verb: string) => `${verb} into `)
    .replace(THERE, (_, where: string) => `${where} there is `);
