/**
 * Routes with their own layout for wide windows; all others are shown in a narrow column. "creation" also matches
 * `/creation/gallery`, and a segment in brackets matches any value. Account settings and other pages that are panels on
 * desktops aren't listed, because tablets show their phone layout.
 */
export const DESKTOP_READY_ROUTES: readonly string[] = [
  'index',
  'explore',
  'creation',
  'chats',
  'profile',

  'chats/[_chatId]/custom-persona',
  'chats/[_chatId]/edit-character',
  'chats/[_chatId]/llms',
  'chats/[_chatId]/llms/reviews/[modelGroup]',
  'chats/[_chatId]/search',

  'storylines/[_storylineId]',
  'storylines/[_storylineId]/characters/[_characterId]',
  'storylines/[_storylineId]/default-chat-settings',
  'storylines/[_storylineId]/edit',
  'storylines/[_storylineId]/gift-leaderboard',
  'storylines/[_storylineId]/media',
  'storylines/[_storylineId]/start',
  'storylines/[_storylineId]/stat-schema',
  'storylines/llm-picker',
  'storylines/llm-picker/reviews/[modelGroup]',

  'characters/[_characterId]',
  'characters/[_characterId]/edit',
  'characters/[_characterId]/loadout',
  'characters/[_characterId]/media',
  'characters/search',

  'creation/dm-configs/[_dmConfigId]/edit',
  'creation/gallery/[_galleryId]',
  'creation/music-gallery/[_galleryId]',
  'creation/music-track/[_musicId]/edit',
  'creation/video-gallery/[_galleryId]',
  'creation/withdrawal/[_payoutAccountId]',
  'payoutAccount/[_accountId]',

  'music',
  'music/artist/[_userId]',
  'music/genre/[genre]',
  'music/playlist/[_musicPlaylistId]',
  'music/track/[_musicId]',
  'voices',
  'voices/[_ttsVoiceId]/edit',

  'default-chat-settings',
  'default-chat-settings/llms',
  'default-chat-settings/llms/reviews/[modelGroup]',
  'llm-reviews/[modelGroup]',

  'visual-novels',
  'comments/[_id]',
  'creator/[_creatorId]',
  'account/contentPreferences',
  'account/importFromNuvo',
  'resetPassword',

  'store',
  'history/reservation',
  'history/transaction',
  'earn-mana',
  'offers',
  'surveys',
  'redeem',
  'redemption-centre',
  'referral',

  'aboutUs',
  'documents',
  'gift-terms',
  'guideline',
  'help',
  'privacy',
  'terms',
];
