/** This file writes numbers up to 9999 in words. */

const GERMAN =
  'null eins zwei drei vier fünf sechs sieben acht neun zehn elf zwölf dreizehn vierzehn fünfzehn sechzehn siebzehn achtzehn neunzehn'.split(
    ' ',
  );
/**
 * The two leading spaces create empty entries for 0 and 1, so the tens digit is the index: 2 gives
 * "zwanzig".
 */
const GERMAN_TENS = '  zwanzig dreißig vierzig fünfzig sechzig siebzig achtzig neunzig'.split(' ');
function german(number: number): string {
  const rest = (by: number) => (number % by ? german(number % by) : '');
  // Before another part of the number, 1 loses its "s": 21 becomes "einundzwanzig" and 101
  // "einhunderteins".
  const ein = (count: number) => (count === 1 ? 'ein' : german(count));
  if (number < 20) return GERMAN[number]!;
  if (number < 100) return (number % 10 ? `${ein(number % 10)}und` : '') + GERMAN_TENS[Math.floor(number / 10)]!;
  // Numbers from 1100 to 1999 are read as years: "neunzehnhundertachtzig".
  if (number < 1000 || (number > 1099 && number < 2000)) return `${ein(Math.floor(number / 100))}hundert${rest(100)}`;
  // Numbers from 1000 to 1099 also end here: 1050 becomes "eintausendfünfzig".
  return `${ein(Math.floor(number / 1000))}tausend${rest(1000)}`;
}

const SPANISH =
  'cero uno dos tres cuatro cinco seis siete ocho nueve diez once doce trece catorce quince dieciséis diecisiete dieciocho diecinueve veinte veintiuno veintidós veintitrés veinticuatro veinticinco veintiséis veintisiete veintiocho veintinueve'.split(
    ' ',
  );
const SPANISH_TENS = '   treinta cuarenta cincuenta sesenta setenta ochenta noventa'.split(' ');
const SPANISH_HUNDREDS =
  ' ciento doscientos trescientos cuatrocientos quinientos seiscientos setecientos ochocientos novecientos'.split(' ');
function spanish(number: number): string {
  const rest = (by: number, joint = ' ') => (number % by ? joint + spanish(number % by) : '');
  if (number < 30) return SPANISH[number]!;
  if (number < 100) return SPANISH_TENS[Math.floor(number / 10)]! + rest(10, ' y ');
  // Only the exact hundred is "cien"; 101 takes "ciento" from the table and becomes "ciento uno".
  if (number === 100) return 'cien';
  if (number < 1000) return SPANISH_HUNDREDS[Math.floor(number / 100)]! + rest(100);
  // One thousand has no count before it: 1500 is "mil quinientos", but 2000 is "dos mil".
  return `${number < 2000 ? '' : `${spanish(Math.floor(number / 1000))} `}mil${rest(1000)}`;
}

const FRENCH =
  'zéro un deux trois quatre cinq six sept huit neuf dix onze douze treize quatorze quinze seize dix-sept dix-huit dix-neuf'.split(
    ' ',
  );
const FRENCH_TENS = '  vingt trente quarante cinquante soixante soixante quatre-vingt quatre-vingt'.split(' ');
function french(number: number): string {
  const rest = (by: number) => (number % by ? ` ${french(number % by)}` : '');
  if (number < 20) return FRENCH[number]!;
  if (number < 100) {
    const tens = Math.floor(number / 10);
    // The seventies and nineties count on from the ten below: 75 has 15 ones and becomes
    // "soixante-quinze", and 71 has 11 and becomes "soixante et onze". Therefore "soixante" and
    // "quatre-vingt" stand twice in the table.
    const ones = (number % 10) + (tens === 7 || tens === 9 ? 10 : 0);
    if (!ones) return FRENCH_TENS[tens]! + (tens === 8 ? 's' : '');
    return `${FRENCH_TENS[tens]}${(ones === 1 || ones === 11) && tens < 8 ? ' et ' : '-'}${FRENCH[ones]}`;
  }
  const [hundreds, thousands] = [Math.floor(number / 100), Math.floor(number / 1000)];
  if (number < 1000) return `${hundreds > 1 ? `${FRENCH[hundreds]} ` : ''}cent${rest(100)}`;
  return `${thousands > 1 ? `${FRENCH[thousands]} ` : ''}mille${rest(1000)}`;
}

const SAID = new Map(Object.entries({ de: german, es: spanish, fr: french }));

/**
 * The lookarounds leave runs of five or more digits alone, which keeps the numbers within the
 * range of the tables. Digits also stay as they are for a language without a function here.
 */
export const replaceNumbersByWords = (text: string, language: string) =>
  text.replace(/(?<!\d)\d{1,4}(?!\d)/g, digits => SAID.get(language)?.(Number(digits)) ?? digits);
