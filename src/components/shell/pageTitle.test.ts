import { pageTitle } from './pageTitle';

test.each([
  ['/', 'AI Roleplay'],
  ['/chats', 'My Chats'],
  ['/chats/1', 'AI Roleplay'],
  ['/referral/list', 'Referral Program'],
  ['/storylines/1/edit', 'AI Roleplay'],
])('%s is titled "%s …"', (path, title) => expect(pageTitle(path)).toContain(title));

test.each(['/storylines/1', '/characters/1/media', '/storylines/1/characters/2'])('%s names itself', path =>
  expect(pageTitle(path)).toBeNull(),
);
