/** Small numbers as words, each at its own place. */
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

/** "You give him 2 coins" is written out. */
export const inWords = (text: string): string => text.replace(counted, digits => numbers[Number(digits)] ?? digits);
