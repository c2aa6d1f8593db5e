/** A text as a story keeps it: null where it says nothing of its own beside the house's. */
export function ownText(text: string, standard: string): string | null {
  const own = text.trim();
  return own && own !== standard.trim() ? own : null;
}
