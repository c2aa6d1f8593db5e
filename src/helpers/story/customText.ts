/** Null if the text is empty or equals the built-in text. */
export function customTextOrNull(text: string, standard: string): string | null {
  const own = text.trim();
  return own && own !== standard.trim() ? own : null;
}
