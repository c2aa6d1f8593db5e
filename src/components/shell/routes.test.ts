/*
 * Compares three descriptions of the application's pages: the list written here, the files in the
 * app folder and the SCREENS constant. The list is kept as folders with names separated by spaces
 * and is expanded to full paths, so that referral with 'index list' becomes 'referral/index' and
 * 'referral/list'. Adding, moving or deleting a page makes a test fail until the descriptions
 * agree again.
 */
import { readdirSync } from 'node:fs';
import { join, relative } from 'node:path';
import { SCREENS } from '@/constants/screens';

// Links and notifications contain these paths, so they must not change.
const ROUTES = Object.entries({
  '': '+native-intent +not-found _layout delete-me dice-calibration dice-roller dice-test documents earn-mana earn-mana-ads gift-terms guideline help offers privacy redeem roadmap surveys template terms test test-crash-repro test-device-media test-libraries',
  '(tabs)': '_layout chats creation explore index profile',
  aboutUs: 'index',
  account:
    'blockedList contentPreferences creatorSettings followersList hiddenContent importFromNuvo index setting unlink',
  ads: 'index',
  blog: '[...slug] index',
  characters: '[_characterId]/edit [_characterId]/index [_characterId]/loadout [_characterId]/media search',
  chats:
    '[_chatId]/codex [_chatId]/custom-persona [_chatId]/edit-character [_chatId]/edit-image [_chatId]/index [_chatId]/llms/_layout [_chatId]/llms/index [_chatId]/llms/reviews/[modelGroup] [_chatId]/search [_chatId]/settings [_chatId]/trash comments followings likes saved trash',
  comments: '[_id]/index',
  creation:
    'all-content-stats dm-configs/[_dmConfigId]/edit edit-image gallery gallery/[_galleryId] generate-image generate-loop-cover generate-music generate-video leaderboard media-item music-gallery music-gallery/[_galleryId] music-track/[_musicId]/edit my-characters my-dm-configs my-storylines payout-account remove-background stats-centre video-cover video-gallery video-gallery/[_galleryId] withdrawal-history withdrawal/[_payoutAccountId]/index',
  creator: '[_creatorId]/index',
  'default-chat-settings': 'index llms/_layout llms/index llms/reviews/[modelGroup]',
  download: 'qr',
  history: 'reservation transaction',
  'llm-reviews': '[modelGroup]',
  music: 'artist/[_userId] genre/[genre] genres index library playlist/[_musicPlaylistId] radio track/[_musicId]',
  notification: 'index list',
  'notification-settings': 'index',
  payoutAccount: '[_accountId]/index',
  'redemption-centre': 'event-info gift-list index qr-scanner',
  referral: 'index list',
  resetPassword: 'index',
  store: 'index',
  storylines:
    '[_storylineId]/characters/[_characterId] [_storylineId]/codex [_storylineId]/default-chat-settings [_storylineId]/edit [_storylineId]/functions [_storylineId]/gift-leaderboard [_storylineId]/index [_storylineId]/insights [_storylineId]/media [_storylineId]/media-picker-prompt [_storylineId]/review-history [_storylineId]/start [_storylineId]/stat-schema [_storylineId]/storyteller-prompt llm-picker/_layout llm-picker/index llm-picker/reviews/[modelGroup] music-notes music-picker',
  'visual-novels': '[_chatHistoryId]',
  voices: '[_ttsVoiceId]/edit generate index',
}).flatMap(([folder, names]) => names.split(' ').map(name => (folder ? `${folder}/${name}` : name)));

/**
 * Three levels up from src/components/shell is the folder that contains src, and app lies beside
 * it.
 */
const APP = join(__dirname, '../../../app');

/**
 * Only the last .ts or .tsx is cut off, so 'chats/search.tsx' becomes 'chats/search', while a file
 * ending in '.web.tsx' would keep '.web' and match no route.
 */
const files = readdirSync(APP, { recursive: true, withFileTypes: true })
  .filter(entry => entry.isFile())
  .map(entry => relative(APP, join(entry.parentPath, entry.name)))
  .map(path => path.replace(/\.tsx?$/, ''));

test('the app has exactly the routes that links and notifications use', () => {
  // Has to be changed together with the list whenever a page is added or removed.
  expect(ROUTES).toHaveLength(142);
  expect(files.sort()).toEqual(ROUTES.sort());
});

// A folder with its own layout is a single screen of the outer stack. Its files are therefore left
// out and the folder's name is added instead: 'storylines/llm-picker/index' goes,
// 'storylines/llm-picker' comes. The pattern drops only the top-level files that begin with '_' or
// '+', such as '_layout' and '+not-found'.
test('the list of screens contains exactly the pages of the stack', () => {
  const ownLayout = ['(tabs)', 'chats/[_chatId]/llms', 'default-chat-settings/llms', 'storylines/llm-picker'];
  const pages = ROUTES.filter(
    route => !/^[_+]/.test(route) && !ownLayout.some(folder => route.startsWith(`${folder}/`)),
  );
  expect(SCREENS.map(({ name }) => name).sort()).toEqual([...pages, ...ownLayout].sort());
});
