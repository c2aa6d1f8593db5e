/** How many characters somebody sees in a text: a face made of several signs is one. */
export function countCharacters(text: string) {
  // Phones' engines cannot split a text this way; they count the signs.
  if (typeof Intl.Segmenter !== 'function') return [...text].length;
  return [...new Intl.Segmenter().segment(text)].length;
}
