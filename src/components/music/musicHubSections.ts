/*
 * Defines the sections of the music hub in display order, with the type, check and navigation
 * derived from that one table. Adding an entry therefore widens the key type and the check
 * together.
 */
import type Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import type { ComponentProps } from 'react';

type Icon = ComponentProps<typeof Ionicons>['name'];

export const MUSIC_HUB_SECTIONS = [
  { key: 'home', titleKey: 'music.hub.home', shortKey: 'music.hub.home', icon: 'home' },
  { key: 'search', titleKey: 'music.hub.search', shortKey: 'music.hub.search', icon: 'search' },
  { key: 'library', titleKey: 'music.hub.library', shortKey: 'music.hub.libraryShort', icon: 'library' },
] as const satisfies readonly { key: string; titleKey: string; shortKey: string; icon: Icon }[];

export type MusicHubSectionKey = (typeof MUSIC_HUB_SECTIONS)[number]['key'];

export const isMusicHubSection = (key: unknown): key is MusicHubSectionKey =>
  MUSIC_HUB_SECTIONS.some(section => section.key === key);

export interface MusicHubNavigationProps {
  /** The current section; undefined on pages outside the hub. */
  active?: MusicHubSectionKey;
  onSelect?: (section: MusicHubSectionKey) => void;
}

/**
 * Returns to a hub screen already in the navigation stack instead of putting a second one on top.
 */
export const goToMusicSection = (section: MusicHubSectionKey) =>
  router.dismissTo({ pathname: '/music', params: { section } });
