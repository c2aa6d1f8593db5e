import { ELSEWHERE_THEMES } from './elsewhere';
import { LOVE_SONG_THEMES } from './hearts';
import { OCCASIONS } from './occasions';
import type { Theme } from './theme';

export const THEMES: readonly Theme[] = [
  ...OCCASIONS.map(theme => ({ ...theme, isOccasion: true })),
  ...LOVE_SONG_THEMES,
  ...ELSEWHERE_THEMES,
];
export const themeCalled = (name: string) => THEMES.find(theme => theme.name === name)!;
