/**
 * Cuts out the part where a text differs from another, with some context, by skipping their common
 * start and end.
 */
const CONTEXT_CHARACTERS = 60;

export function difference(text: string, other: string) {
  const [own, theirs] = [[...text], [...other]];
  const shorter = Math.min(own.length, theirs.length);
  let start = 0;
  while (start < shorter && own[start] === theirs[start]) start++;
  let rest = 0;
  // The limit keeps the common end from overlapping the common start.
  while (rest < shorter - start && own.at(-1 - rest) === theirs.at(-1 - rest)) rest++;
  const from = Math.max(0, start - CONTEXT_CHARACTERS);
  const to = Math.min(own.length, own.length - rest + CONTEXT_CHARACTERS);
  return `${from ? '…' : ''}${own.slice(from, to).join('')}${to < own.length ? '…' : ''}`;
}
