export function countVisibleCharacters(text: string) {
  // React Native has no `Intl.Segmenter`, so code points are counted.
  if (typeof Intl.Segmenter !== 'function') return [...text].length;
  return [...new Intl.Segmenter().segment(text)].length;
}
