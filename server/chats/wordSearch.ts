/** How much of a text is shown on either side of what was found. */
const AROUND = 60;

const ALIKE: Record<string, string> = { '’': "'", '‘': "'", '“': '"', '”': '"', '„': '"', '–': '-', '—': '-' };

/** A text as people read it, without the marks that typeset it. */
const asRead = (text: string) => text.replace(/\*+|`+|~~|^#+ |<[^<>]*>/gm, '').replace(/\s+/g, ' ');

/** One letter for each letter, so that places stay the same: without case, accents and kinds of quotation marks. */
const folded = (text: string) =>
  Array.from({ length: text.length }, (_, i) => {
    const letter = text[i]!;
    return ALIKE[letter] ?? letter.normalize('NFD').charAt(0).toLowerCase().charAt(0);
  }).join('');

/** Finds words the way people remember them: answers what stands around them, the words themselves marked, or null. */
export function finderOf(words: string) {
  const wanted = folded(asRead(words).trim());
  return (content: string): string | null => {
    if (!wanted) return null;
    const text = asRead(content);
    const at = folded(text).indexOf(wanted);
    if (at < 0) return null;
    const from = Math.max(0, at - AROUND);
    const end = at + wanted.length;
    const found = `${text.slice(from, at)}**${text.slice(at, end)}**${text.slice(end, end + AROUND)}`;
    return `${from ? '…' : ''}${found}${end + AROUND < text.length ? '…' : ''}`;
  };
}
