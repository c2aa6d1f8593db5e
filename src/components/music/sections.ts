import type Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import type { ComponentProps } from 'react';

type Icon = ComponentProps<typeof Ionicons>['name'];

/** The parts of the hub, in the order in which they are offered. */
export const SECTIONS = [
  { key: 'home', titleKey: 'music.hub.home', shortKey: 'music.hub.home', icon: 'home' },
  { key: 'search', titleKey: 'music.hub.search', shortKey: 'music.hub.search', icon: 'search' },
  { key: 'library', titleKey: 'music.hub.library', shortKey: 'music.hub.libraryShort', icon: 'library' },
] as const satisfies readonly { key: string; titleKey: string; shortKey: string; icon: Icon }[];

export type MusicSection = (typeof SECTIONS)[number]['key'];

export const isSection = (key: unknown): key is MusicSection => SECTIONS.some(section => section.key === key);

export interface SectionNavProps {
  /** The part that is shown; none on the pages beside the hub. */
  active?: MusicSection;
  /** How the hub changes its part; other pages lead to it. */
  onSelect?: (section: MusicSection) => void;
}

/** Back to the hub where it is open below this page, else to the hub in place of it. */
export const goToMusicSection = (section: MusicSection) =>
  router.dismissTo({ pathname: '/music', params: { section } });
