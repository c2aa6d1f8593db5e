/** Number of characters shown before and after the difference. */
const AROUND = 60;

/** The part of `text` that differs from `other`, with some context. */
export function difference(text: string, other: string) {
  const [own, theirs] = [[...text], [...other]];
  const shorter = Math.min(own.length, theirs.length);
  let start = 0;
  while (start < shorter && own[start] === theirs[start]) start++;
  let rest = 0;
  while (rest < shorter - start && own.at(-1 - rest) === theirs.at(-1 - rest)) rest++;
  const from = Math.max(0, start - AROUND);
  const to = Math.min(own.length, own.length - rest + AROUND);
  return `${from ? '…' : ''}${own.slice(from, to).join('')}${to < own.length ? '…' : ''}`;
}
