/** Numbers in words; the index is the value. */
export const numbers = [
  'zero',
  'one',
  'two',
  'three',
  'four',
  'five',
  'six',
  'seven',
  'eight',
  'nine',
  'ten',
  'eleven',
  'twelve',
];

const counted = /(?<=\p{L} )\d{1,2}(?= \p{L}|\.$)/gu;

export const writeDigitsAsWords = (text: string): string =>
  text.replace(counted, digits => spelled(Number(digits)) ?? digits);

const tens = ['', '', 'twenty', 'thirty', 'forty', 'fifty', 'sixty', 'seventy', 'eighty', 'ninety'];
const spelled = (number: number) => numbers[number] ?? (number % 10 || number < 20 ? undefined : tens[number / 10]);

const teens = 'thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(' ');
/** `number` must be below 100. */
export const spellOutNumber = (number: number): string =>
  number < 20
    ? [...numbers, ...teens][number]!
    : [tens[Math.floor(number / 10)], number % 10 && spellOutNumber(number % 10)].filter(Boolean).join('-');
