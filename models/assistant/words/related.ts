/**
 * Decides whether a single word names a relative, a friend, an animal or some other companion or
 * rival, by looking it up in one fixed lower-case set.
 */
const RELATED = new Set(
  'brother sister mother father mum mom dad son daughter wife husband uncle aunt cousin grandmother grandfather twin friend boss teacher dog cat horse bird pet partner girlfriend boyfriend parents children child baby neighbour colleague mentor enemy rival'.split(
    ' ',
  ),
);

export const isRelativeOrFriend = (word: string) => {
  const small = word.toLowerCase();
  // The unchanged word has to be tried first: "boss" would be cut to "bos" by the suffix pattern,
  // and "children" has no suffix to remove, which is why it is listed itself. The second lookup
  // handles words such as "Sisters", which becomes "sisters" and then "sister". Plurals that
  // change their stem, such as "wives", have to be added to the set to be recognised.
  return RELATED.has(small) || RELATED.has(small.replace(/(?:es|s)$/, ''));
};
