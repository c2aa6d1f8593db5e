import { requireOptionalNativeModule } from 'expo';
import type { BrowseSection } from '@/types/player';

interface MediaBrowser {
  setBrowseTree(sections: BrowseSection[]): unknown;
}

/** Where cars and the lock screen look for music; null in an application that was built without it. */
export const mediaBrowser = requireOptionalNativeModule<MediaBrowser>('MediaBrowser');
