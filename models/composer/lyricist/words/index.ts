import { ELSEWHERE } from './elsewhere';
import { HEARTS } from './hearts';
import { OCCASIONS } from './occasions';
import type { Theme } from './theme';

export const THEMES: readonly Theme[] = [
  ...OCCASIONS.map(theme => ({ ...theme, isOccasion: true })),
  ...HEARTS,
  ...ELSEWHERE,
];
export const themeCalled = (name: string) => THEMES.find(theme => theme.name === name)!;
