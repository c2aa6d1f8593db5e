/** What a match becomes: "$1" stands for its first part. A pattern and its words may then come from a table. */
export const filled = (words: string, found: readonly unknown[]) =>
  words.replace(/\$(\d)/g, (_, i) => String(found[Number(i)] ?? ''));
