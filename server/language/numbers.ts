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

/** "Floor 3" and "room 12" are called so. */
const counted =
  /(?<!\b(?:floor|room|number|no|level|page|chapter|clause|platform|pod|gate|bus|tram|flat|line|step|rule|day|log|cell|deck|door|button|seat|table|unit|bay|lane|track|act|scene|part|option|case|item) )(?<=\p{L} )(\d{1,2})(?= \p{L}|\.$)/giu;

/** "You give him 2 coins" is written out. */
export const inWords = (text: string): string => text.replace(counted, digits => numbers[Number(digits)] ?? digits);
