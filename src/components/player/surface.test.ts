/*
 * Runs surfaceFor over a table of paths and situations and compares the surface it returns.
 */
import { surfaceFor } from './surface';

const off = { isDesktop: false, hasTrack: false, isBallOff: false, isFolded: false };
const playing = { ...off, hasTrack: true };
/**
 * Differs from the situation above in isDesktop alone, so that flag is what turns 'none' into
 * 'dockedBar' on the artist page.
 */
const wide = { ...playing, isDesktop: true };

test.each([
  ['/chats/1', off, 'idleBall'],
  ['/chats/1', { ...off, isBallOff: true }, 'none'],
  ['/chats/1', { ...playing, isBallOff: true }, 'ball'],
  ['/music', playing, 'none'],
  ['/music/radio', playing, 'none'],
  ['/music/artist/1', playing, 'none'],
  ['/music/track/1', playing, 'ball'],
  ['/music/playlist/1', wide, 'none'],
  ['/music/artist/1', wide, 'dockedBar'],
  ['/', { ...off, isDesktop: true }, 'none'],
  ['/', wide, 'floatingBar'],
  ['/', { ...wide, isFolded: true }, 'foldedBar'],
])('on %s with %j: %s', (path, situation, surface) => expect(surfaceFor({ path, ...situation })).toBe(surface));
