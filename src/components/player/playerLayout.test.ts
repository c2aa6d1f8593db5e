import { choosePlayerLayout, isPlayerReducedToHandle } from './playerLayout';

const off = { isTab: false, isDesktop: false, hasTrack: false, isBallOff: false, isFolded: false, isTight: false };
const tab = { ...off, isTab: true };
const playing = { ...off, hasTrack: true };
const wide = { ...playing, isDesktop: true };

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
])('on %s with %j: %s', (path, situation, surface) => expect(choosePlayerLayout({ path, ...situation })).toBe(surface));

test('the player waits at the edge of whatever is neither a tab nor about music, and of tabs in a small window', () => {
  const waits = (path: string, isTab = false, isTight = false) => isPlayerReducedToHandle({ path, isTab, isTight });
  expect(waits('/chats', true, true)).toBe(true);
  expect([waits('/chats', true), waits('/music/track/1'), waits('/chats/1'), waits('/musicians')]).toEqual([
    false,
    false,
    true,
    true,
  ]);
});
