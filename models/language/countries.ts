/**
 * Tells whether a lowercase word is the English name of a region, from a set built once by trying
 * all two-letter codes.
 */
const regions = new Intl.DisplayNames('en', { type: 'region', fallback: 'none' });
const letters = Array.from({ length: 26 }, (_, i) => String.fromCharCode(65 + i));

/** Country names that are also common nouns. */
const things = /^(?:china|jersey|guinea|chad)$/;

const countries = new Set(
  letters.flatMap(first =>
    letters.flatMap(second => {
      // Codes without a name give undefined and become an empty array, which `flatMap` drops.
      const name = regions.of(first + second)?.toLowerCase();
      return name && !things.test(name) ? name : [];
    }),
  ),
);

export const isCountry = (word: string): boolean => countries.has(word);
