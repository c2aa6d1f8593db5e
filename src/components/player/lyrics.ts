/**
 * Splits lyrics into trimmed lines and joins the first eight, without blank lines and bracketed
 * titles, into a preview.
 */
export const splitLyricsIntoLines = (lyrics: string | null | undefined) =>
  lyrics ? lyrics.split(/\r?\n/).map(line => line.trim()) : [];

export const isLyricsSectionTitle = (line: string) => line.startsWith('[') && line.endsWith(']');

const PREVIEW = 8;

export const createLyricsPreview = (lines: readonly string[]) =>
  lines
    .filter(line => line && !isLyricsSectionTitle(line))
    .slice(0, PREVIEW)
    .join('\n');
