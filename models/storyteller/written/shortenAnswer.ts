import { baseFormOf, isNoun, isVerb } from '../reading';
import { wordMeaningsOf } from './facts';

/** Finds the second part of a sentence with its own verb: "I’m 61 and have run the restaurant for thirty years". */
const joint = /,? (?:and|but) (?=\p{L}+ )|; /u;
const doing =
  /^(?:am|’m|have|had|was|were|can|can’t|could|will|won’t|would|used|never|always|still|only|don’t|didn’t|know|knew|thought|saw|went|got|made|took|gave|lost|found|kept|left)$/;

const isClause = (part: string) => {
  const [first = '', second = ''] = part.toLowerCase().split(/[ ,]/);
  if (/^(?:i|i’\p{L}+|he|she|they|it|we|you|there|nobody|everybody)$/u.test(first)) return true;
  return doing.test(first) || (isVerb(baseFormOf(first)) && !isNoun(first) && second !== '' && second !== 'and');
};

/** For questions about age, "I’m 61, tall and loud" is shortened to its beginning. */
const ofAge = /^(I(?:’m| am) \d{1,3})(?:,| and) .+$/;

/** Returns only the part of a sentence that answers the question. */
export function shortenToAnswer(text: string, asked: string, fits: (text: string) => boolean = () => true): string {
  if (/\bhow old\b/.test(asked)) return text.replace(ofAge, '$1.');
  const parts = text.split(joint);
  const [first = ''] = parts;
  const isWhole = /’|\b(?:am|is|are|was|were|have|has|had)\b/.test(first) || first.split(' ').length > 3;
  if (parts.length < 2 || !isWhole || !parts.slice(1).every(isClause)) return text;
  const words = [...wordMeaningsOf(asked)].filter(word => !word.startsWith('~'));
  const hits = parts.map(part => {
    const own = wordMeaningsOf(part);
    return words.filter(word => own.has(word)).length + (fits(part) ? 0.5 : 0);
  });
  const max = Math.max(...hits);
  const at = hits.indexOf(max);
  // If two parts fit equally, the sentence isn't shortened.
  if (max < 1 || hits.filter(one => one === max).length > 1) return text;
  const [, subject = ''] =
    /^(I(?:’\p{L}+)?|(?!(?:At|In|On|By|The|An?|This|That|Early|Late|After|Before|When|Then|There)\b)\p{Lu}\p{L}+)\b/u.exec(
      text,
    ) ?? [];
  if (at && !subject) return text;
  const part = parts[at]!.replace(/[.,]$/, '');
  if (!at || /^(?:I|he|she|they|it|we|you|there|nobody|everybody|\p{Lu}\p{L}+)\b/u.test(part))
    return `${part[0]!.toUpperCase()}${part.slice(1)}.`;
  return `${subject.replace(/’\p{L}+$/u, '')} ${part}.`;
}
