/*
 * Checks which layout is chosen for a path and situation, and when the player shrinks to a handle.
 * The situations are built by spreading a base in which every flag is false, so each name stands
 * for the flags it adds.
 */
import { choosePlayerLayout, isPlayerReducedToHandle } from './playerLayout';

const off = { isTab: false, isDesktop: false, hasTrack: false, isBallOff: false, isFolded: false, isTight: false };
const tab = { ...off, isTab: true };
const playing = { ...off, hasTrack: true };
const wide = { ...playing, isDesktop: true };

// The order of the checks matters: an artist page gives 'none' in a small window but 'dockedBar'
// on desktop, while a playlist page gives 'none' even there.
test.each([
  ['/chats', tab, 'idleBall'],
  ['/chats/1', off, 'none'],
  ['/chats', { ...tab, isBallOff: true }, 'none'],
  ['/chats', { ...tab, isTight: true }, 'none'],
  ['/chats/1', { ...playing, isBallOff: true }, 'ball'],
  ['/music', playing, 'none'],
  ['/music/radio', playing, 'none'],
  ['/music/artist/1', playing, 'none'],
  ['/music/track/1', playing, 'ball'],
  ['/music/playlist/1', wide, 'none'],
  ['/music/artist/1', wide, 'dockedBar'],
  ['/', { ...tab, isDesktop: true }, 'none'],
  ['/', wide, 'floatingBar'],
  ['/', { ...wide, isFolded: true }, 'foldedBar'],
])('on %s in state %j, the player layout is %s', (path, situation, surface) =>
  expect(choosePlayerLayout({ path, ...situation })).toBe(surface),
);

test('the player is reduced to a handle except on music pages and, in large windows, on tabs', () => {
  const waits = (path: string, isTab = false, isTight = false) => isPlayerReducedToHandle({ path, isTab, isTight });
  expect(waits('/chats', true, true)).toBe(true);
  // The last path only shares its first letters with the music pages. It must not count as one, so
  // the pattern requires a slash or the end after '/music'.
  expect([waits('/chats', true), waits('/music/track/1'), waits('/chats/1'), waits('/musicians')]).toEqual([
    false,
    false,
    true,
    true,
  ]);
});
