/*
 * Joins three theme lists into one catalogue, marks the occasion themes on the way in, and offers
 * a lookup by name over the result.
 */
import { LOVE_SONG_THEMES } from './loveSongThemes';
import { OCCASION_SONG_THEMES } from './occasions';
import { OTHER_SONG_THEMES } from './otherThemes';
import type { SongTheme } from './theme';

/**
 * The order is fixed: occasions, then love songs, then the rest, so an earlier list wins in any
 * first-match search. The spread makes new objects, so isOccasion appears on these copies and not
 * on the entries of OCCASION_SONG_THEMES; comparing the two by reference fails.
 */
export const ALL_SONG_THEMES: readonly SongTheme[] = [
  ...OCCASION_SONG_THEMES.map(theme => ({ ...theme, isOccasion: true })),
  ...LOVE_SONG_THEMES,
  ...OTHER_SONG_THEMES,
];
/**
 * Returns the first theme with exactly this name, case included, so a duplicate name in a later
 * list can't be reached. The exclamation mark only quiets the type checker: an unknown name still
 * yields undefined at run time.
 */
export const findSongThemeByName = (name: string) => ALL_SONG_THEMES.find(theme => theme.name === name)!;
