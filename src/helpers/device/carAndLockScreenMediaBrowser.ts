import { requireOptionalNativeModule } from 'expo';
import type { BrowseSection } from '@/types/player';

interface MediaBrowser {
  setBrowseTree(sections: BrowseSection[]): unknown;
}

/** Gives cars and the lock screen access to the music library; null in builds without the native module. */
export const carAndLockScreenMediaBrowser = requireOptionalNativeModule<MediaBrowser>('MediaBrowser');
