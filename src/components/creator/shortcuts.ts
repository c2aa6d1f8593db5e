/*
 * Declares the shortcuts of the creator area as plain data, so that whatever renders them needs no
 * knowledge of single entries. Each one has an icon, either a picture or a glyph, and a target,
 * either a screen or a dialog. The exported list keeps the order written here and leaves out music
 * where the site's configuration turns it off.
 */
import bookIcon from '@assets/BookIcon.png';
import galleryIcon from '@assets/GalleryIcon.png';
import guidelinesIcon from '@assets/GuidelinesIcon.png';
import personIcon from '@assets/PersonIcon.png';
import historyIcon from '@assets/ProfilePurchaseUsage.png';
import statsIcon from '@assets/StatsIcon.png';
import voiceIcon from '@assets/voice.png';
import type { ImageSource } from 'expo-image';
import { SITE } from '@/config/platform';
import type texts from '@/locales/en.json';
import type { Glyph } from '@/types/glyph';
import type { UserProfile } from '@/types/user';

export interface CreatorShortcut {
  /** The label's translation key is `creation.buttons.NAME`. */
  name: keyof typeof texts.creation.buttons;
  /**
   * The types don't enforce it, but each entry below sets either this or `glyph`, and either
   * `screen` or `dialog`. Keep to that when adding one.
   */
  picture?: ImageSource | number;
  glyph?: Glyph;
  /** Field of the user's profile that contains the number. */
  count?: keyof UserProfile;
  screen?: string;
  /** Dialog that opens instead of a route. */
  dialog?: 'guidelines' | 'universes';
  /** Dialog that explains the shortcut, opened by its own button. */
  about?: 'gameMaster';
  /**
   * Independent of the target: `universes` sets this and still names a dialog.
   */
  comingSoon?: boolean;
  isForEverybody?: boolean;
  isGolden?: boolean;
}

const ALL: readonly CreatorShortcut[] = [
  { name: 'storyline', picture: bookIcon, count: 'storylineCount', screen: 'creation/my-storylines' },
  { name: 'character', picture: personIcon, count: 'characterCount', screen: 'creation/my-characters' },
  { name: 'voice', picture: voiceIcon, count: 'voiceCount', screen: 'voices' },
  { name: 'gallery', picture: galleryIcon, count: 'galleryCount', screen: 'creation/gallery' },
  { name: 'video', glyph: ['community', 'video'], count: 'videoGalleryCount', screen: 'creation/video-gallery' },
  { name: 'music', glyph: ['community', 'music-note'], count: 'audioGalleryCount', screen: 'creation/music-gallery' },
  { name: 'statsCenter', picture: statsIcon, screen: 'creation/stats-centre' },
  { name: 'transactionHistory', picture: historyIcon, screen: 'creation/withdrawal-history' },
  { name: 'guidelines', picture: guidelinesIcon, dialog: 'guidelines', isForEverybody: true },
  {
    name: 'leaderboard',
    glyph: ['community', 'trophy'],
    screen: 'creation/leaderboard',
    isForEverybody: true,
    isGolden: true,
  },
  { name: 'vovoruvAzuvs', glyph: ['community', 'wizard-hat'], screen: 'creation/my-dm-configs', about: 'gameMaster' },
  { name: 'universes', glyph: ['community', 'earth'], dialog: 'universes', isForEverybody: true, comingSoon: true },
];

/**
 * Evaluated once, when the module loads, so a later change of the setting would not alter the
 * list.
 */
export const CREATOR_SHORTCUTS = ALL.filter(({ name }) => name !== 'music' || SITE.musicCreation);
