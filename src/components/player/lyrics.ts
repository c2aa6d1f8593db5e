/** The lines of a song as they are sung; none without a text. */
export const lyricLines = (lyrics: string | null | undefined) =>
  lyrics ? lyrics.split(/\r?\n/).map(line => line.trim()) : [];

/** "[Verse]" names a part of the song. */
export const isSectionTag = (line: string) => line.startsWith('[') && line.endsWith(']');

const PREVIEW = 8;

export const lyricPreview = (lines: readonly string[]) =>
  lines
    .filter(line => line && !isSectionTag(line))
    .slice(0, PREVIEW)
    .join('\n');
