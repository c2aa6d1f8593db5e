const regions = new Intl.DisplayNames('en', { type: 'region', fallback: 'none' });
const letters = Array.from({ length: 26 }, (_, i) => String.fromCharCode(65 + i));

/** Plates, shirts and hens have the same names. */
const things = /^(?:china|jersey|guinea|chad)$/;

const countries = new Set(
  letters.flatMap(first =>
    letters.flatMap(second => {
      const name = regions.of(first + second)?.toLowerCase();
      return name && !things.test(name) ? name : [];
    }),
  ),
);

/** Whether a word in small letters is the name of a country. */
export const isCountry = (word: string): boolean => countries.has(word);
