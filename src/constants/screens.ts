/*
 * Describes the app's stack screens as plain data: each row ties a route name to a title and to
 * the stack options in which that screen differs. Nothing runs here apart from building these
 * objects, and the palette supplies the background colours at that moment. A row mixes two kinds
 * of fields. Some are native stack options that can go to the navigator unchanged; the others say
 * how the screen opens and where Back leads, and need code of their own to take effect. Options
 * for see-through screens stand in a separate constant, which a row spreads into itself.
 */
import type { Href, NativeStackNavigationOptions } from 'expo-router';
import { palette } from './palette';

/**
 * Takes the types of the native options from the library, so a misspelt `presentation` value in a
 * row doesn't compile. An option outside the picked names, such as `headerRight`, is refused in a
 * row literal until its name joins the union. Only `name` and `title` are required. Leaving out
 * `headerShown` isn't the same as setting it to false: the row then leaves the header to the
 * navigator's defaults, while 'storylines/[_storylineId]/insights' asks for one explicitly. The
 * type isn't exported, but other modules can reach it as `(typeof SCREENS)[number]`.
 */
interface ScreenRow
  extends Pick<
    NativeStackNavigationOptions,
    | 'headerShown'
    | 'presentation'
    | 'headerTitleAlign'
    | 'headerBackTitle'
    | 'contentStyle'
    | 'animation'
    | 'gestureEnabled'
  > {
  /**
   * Route name in expo-router's notation, which follows the route files: brackets mark a variable
   * segment, `[...slug]` takes all the remaining segments, and parentheses mark a group that isn't
   * part of the path. For example, 'voices/[_ttsVoiceId]/edit' covers /voices/42/edit with
   * `_ttsVoiceId` as "42", and 'voices/index' covers /voices. The type is a plain string, so the
   * compiler doesn't notice a misspelt name; when a route file is moved or renamed, its row has to
   * change too. Names must stay unique, because React Navigation refuses two screens of one name
   * in the same navigator.
   */
  name: string;
  /** Title of the screen: a translation key, or fixed text. */
  title: string;
  /**
   * Values that go with a title that is a translation key; a fixed text has no use for them. In
   * the list below, keys can be told by their dot, as in 'title.home', while fixed texts such as
   * 'Dice Calibration' have none. One row uses this field, 'account/importFromNuvo': it passes a
   * name under `nuvo` and sets `applyPostProcessor` to false, so the type has to admit booleans
   * beside strings. A number is a type error, so a count would have to be given as text.
   */
  titleOptions?: Record<string, string | boolean>;
  /** In wide windows, the screen opens as a sheet above the previous page. */
  isSheet?: boolean;
  /** Always opens a new screen, even if the same one is already in the history. */
  newEachTime?: boolean;
  /** If the history is empty, Back opens the editor of the story or character instead of the home tab. */
  backToEditor?: boolean;
  /** Page that Back opens if the history is empty, such as after a reload; by default the home tab. */
  above?: Href;
}

/** Options that keep the previous page visible behind the screen. */
export const TRANSPARENT_SCREEN_OPTIONS = {
  presentation: 'transparentModal',
  contentStyle: { backgroundColor: palette.transparent },
  animation: 'fade',
} as const;

/**
 * No row sets both `backToEditor` and `above`, which would name two targets for the same empty
 * history. Rows with `backToEditor` have `[_storylineId]` or `[_characterId]` in their name, so
 * the route itself tells whose editor is meant: for /characters/7/loadout, that of character 7.
 * Keep this when adding one. In 'earn-mana-ads', the spread brings the transparent modal, its
 * background and the fade; `gestureEnabled: false` stands after the spread, so it would win over a
 * shared value, and it stops a swipe from closing the screen.
 */
export const SCREENS: ScreenRow[] = [
  {
    name: '(tabs)',
    title: 'title.home',
    headerShown: false,
    contentStyle: { backgroundColor: palette.navy[950], maxWidth: '100%', alignSelf: 'stretch' },
  },
  { name: 'template', title: 'Template' },
  { name: 'creator/[_creatorId]/index', title: 'common.profile', headerShown: false },
  { name: 'storylines/[_storylineId]/index', title: 'title.storyline', headerShown: false },
  { name: 'storylines/[_storylineId]/edit', title: 'title.createStoryline' },
  { name: 'storylines/[_storylineId]/insights', title: 'creatorInsight.title', headerShown: true },
  { name: 'characters/[_characterId]/index', title: 'title.character', headerShown: false },
  { name: 'storylines/[_storylineId]/characters/[_characterId]', title: 'title.character', headerShown: false },
  { name: 'characters/[_characterId]/edit', title: 'title.createCharacter' },
  { name: 'characters/[_characterId]/loadout', title: 'title.loadout', backToEditor: true },
  { name: 'characters/search', title: 'title.searchCharacter' },
  { name: 'chats/[_chatId]/index', title: 'common.chats', headerShown: false },
  { name: 'chats/[_chatId]/settings', title: 'title.setting', headerShown: false, isSheet: true },
  { name: 'voices/index', title: 'title.voice' },
  { name: 'voices/[_ttsVoiceId]/edit', title: 'title.voiceEdit', headerTitleAlign: 'left', above: '/voices' },
  { name: 'voices/generate', title: 'title.voiceGenerate' },
  { name: 'chats/[_chatId]/llms', title: 'title.llm', headerShown: false, presentation: 'modal' },
  { name: 'chats/[_chatId]/codex', title: 'chatSettings.functions.codexBrowserTitle', presentation: 'modal' },
  { name: 'llm-reviews/[modelGroup]', title: 'title.llmReviews' },
  { name: 'chats/[_chatId]/search', title: 'common.search', headerShown: false, presentation: 'modal' },
  { name: 'chats/[_chatId]/trash', title: 'title.recentlyDeleted' },
  { name: 'delete-me', title: 'title.deleteMe' },
  { name: 'chats/saved', title: 'title.saved' },
  { name: 'chats/likes', title: 'title.likes' },
  { name: 'history/transaction', title: 'title.creditHistory' },
  { name: 'chats/comments', title: 'title.comments' },
  { name: 'chats/trash', title: 'title.recentlyDeleted' },
  { name: 'chats/followings', title: 'title.following' },
  { name: 'history/reservation', title: 'title.creditRefund' },
  { name: 'account/setting', title: 'title.accountSettings' },
  { name: 'account/index', title: 'title.accountSettings' },
  { name: 'account/unlink', title: 'account.unlinkAccount' },
  { name: 'ads/index', title: 'title.ads' },
  { name: 'store/index', title: 'title.store', headerShown: false },
  { name: 'notification/list', title: 'title.notification' },
  { name: 'documents', title: 'title.documents' },
  { name: 'terms', title: 'profile.tnc' },
  { name: 'privacy', title: 'title.privacyPolicy' },
  { name: 'guideline', title: 'title.contentGuidelines' },
  { name: 'gift-terms', title: 'title.giftsRedemptionTerms' },
  { name: 'blog/index', title: 'blog.title' },
  { name: 'blog/[...slug]', title: 'blog.title' },
  { name: 'help', title: 'title.help' },
  { name: 'download/qr', title: 'title.downloadApp', headerShown: true },
  { name: 'resetPassword/index', title: 'title.resetPassword' },
  { name: 'account/blockedList', title: 'title.blockedlist' },
  { name: 'account/hiddenContent', title: 'title.hiddenContent' },
  { name: 'account/contentPreferences', title: 'title.contentPreferences' },
  {
    name: 'account/importFromNuvo',
    title: 'sisterImport.title',
    headerBackTitle: 'Back',
    titleOptions: { nuvo: 'VELMORA NUVO', applyPostProcessor: false },
  },
  { name: 'account/followersList', title: 'profile.follower', headerBackTitle: 'Back' },
  { name: 'account/creatorSettings', title: 'title.creatorSettings' },
  { name: 'aboutUs/index', title: 'title.aboutUs' },
  { name: 'redemption-centre/index', title: 'title.redeem' },
  { name: 'redeem', title: 'title.redeem' },
  { name: 'redemption-centre/gift-list', title: 'title.gift' },
  { name: 'redemption-centre/event-info', title: 'title.eventInfo', presentation: 'modal' },
  { name: 'redemption-centre/qr-scanner', title: 'title.qr' },
  { name: 'earn-mana', title: 'earnHub.title' },
  {
    name: 'earn-mana-ads',
    title: 'title.ads',
    headerShown: false,
    ...TRANSPARENT_SCREEN_OPTIONS,
    gestureEnabled: false,
  },
  { name: 'surveys', title: 'surveys.title' },
  { name: 'offers', title: 'offers.title' },
  { name: 'creation/my-storylines', title: 'creation.my-storylines' },
  { name: 'creation/my-characters', title: 'creation.my-characters' },
  { name: 'creation/my-dm-configs', title: 'Ridezer Uroro (DM)' },
  { name: 'creation/dm-configs/[_dmConfigId]/edit', title: 'DM Config' },
  { name: 'creation/stats-centre', title: 'creation.buttons.statsCenter' },
  { name: 'creation/leaderboard', title: 'creation.buttons.leaderboard' },
  { name: 'referral/index', title: 'referral.title' },
  { name: 'payoutAccount/[_accountId]/index', title: 'title.payoutAccount' },
  { name: 'creation/withdrawal-history', title: 'title.withdrawalHistory' },
  { name: 'creation/withdrawal/[_payoutAccountId]/index', title: 'title.withdrawal' },
  { name: 'creation/gallery', title: 'title.image' },
  { name: 'creation/video-gallery', title: 'title.video', newEachTime: true },
  { name: 'creation/generate-image', title: 'title.imageGenerate' },
  { name: 'creation/edit-image', title: 'title.imageEditing' },
  { name: 'creation/remove-background', title: 'backgroundRemoval.title' },
  { name: 'creation/generate-video', title: 'title.videoGenerate' },
  { name: 'creation/generate-loop-cover', title: 'title.videoLoopCover' },
  { name: 'creation/music-gallery', title: 'title.music' },
  { name: 'music/index', title: 'title.musicDiscover', headerShown: false },
  { name: 'music/genre/[genre]', title: 'title.musicGenre' },
  { name: 'music/genres', title: 'title.musicGenres' },
  { name: 'music/track/[_musicId]', title: 'title.musicTrack', headerShown: false },
  { name: 'music/artist/[_userId]', title: 'title.musicArtist', headerShown: false },
  { name: 'music/radio', title: 'title.musicDiscover', headerShown: false },
  { name: 'music/playlist/[_musicPlaylistId]', title: 'title.musicPlaylist', headerShown: false },
  { name: 'music/library', title: 'title.musicLibrary' },
  { name: 'creation/music-gallery/[_galleryId]', title: 'title.album' },
  {
    name: 'creation/generate-music',
    title: 'title.musicGenerate',
    headerTitleAlign: 'left',
    above: '/creation/music-gallery',
  },
  { name: 'creation/music-track/[_musicId]/edit', title: 'title.editTrack' },
  { name: 'referral/list', title: 'referral.myReferenceList' },
  { name: 'storylines/[_storylineId]/start', title: 'title.startAdventure', headerShown: false },
  { name: 'chats/[_chatId]/custom-persona', title: 'customPersona.title', headerShown: false },
  { name: 'storylines/[_storylineId]/gift-leaderboard', title: 'tips.giftLeaderboard' },
  { name: 'creation/all-content-stats', title: 'creation.buttons.statsCenter' },
  { name: 'comments/[_id]/index', title: 'title.comments' },
  { name: 'notification-settings/index', title: 'title.notificationSettings' },
  { name: 'default-chat-settings/index', title: 'title.defaultChatSettings' },
  { name: 'default-chat-settings/llms', title: 'title.llm', headerShown: false, presentation: 'modal' },
  { name: 'storylines/llm-picker', title: 'title.llm', headerShown: false, presentation: 'modal' },
  { name: 'storylines/[_storylineId]/default-chat-settings', title: 'title.storylineDefaultChatSettings' },
  { name: 'storylines/music-picker', title: 'title.attachMusic', presentation: 'modal' },
  { name: 'creation/media-item', title: 'category.media', headerShown: false, presentation: 'modal' },
  {
    name: 'storylines/[_storylineId]/media-picker-prompt',
    title: 'title.mediaPickerAi',
    presentation: 'modal',
    backToEditor: true,
  },
  {
    name: 'storylines/[_storylineId]/storyteller-prompt',
    title: 'title.storytellerAi',
    presentation: 'modal',
    backToEditor: true,
  },
  {
    name: 'storylines/[_storylineId]/functions',
    title: 'title.storylineFunctions',
    presentation: 'modal',
    backToEditor: true,
  },
  {
    name: 'storylines/[_storylineId]/stat-schema',
    title: 'title.statSchema',
    presentation: 'modal',
    backToEditor: true,
  },
  { name: 'storylines/[_storylineId]/codex', title: 'title.codex', presentation: 'modal', backToEditor: true },
  {
    name: 'storylines/[_storylineId]/review-history',
    title: 'storylineEdit.reviewHistoryTitle',
    presentation: 'modal',
    backToEditor: true,
  },
  { name: 'storylines/music-notes', title: 'title.musicNotes', presentation: 'modal' },
  { name: 'dice-roller', title: 'title.diceRoller' },
  { name: 'dice-test', title: 'title.diceTest' },
  { name: 'characters/[_characterId]/media', title: 'category.media', backToEditor: true },
  { name: 'chats/[_chatId]/edit-character', title: 'title.character' },
  { name: 'chats/[_chatId]/edit-image', title: 'title.imageEditing' },
  { name: 'creation/gallery/[_galleryId]', title: 'title.album' },
  { name: 'creation/payout-account', title: 'title.payoutAccount' },
  { name: 'creation/video-cover', title: 'media.videoCover' },
  { name: 'creation/video-gallery/[_galleryId]', title: 'title.album' },
  { name: 'dice-calibration', title: 'Dice Calibration' },
  { name: 'notification/index', title: 'title.notification' },
  { name: 'roadmap', title: 'profile.roadmap' },
  { name: 'storylines/[_storylineId]/media', title: 'category.media', backToEditor: true },
  { name: 'test', title: 'Test' },
  { name: 'test-crash-repro', title: 'Crash Test' },
  { name: 'test-device-media', title: 'Device Media' },
  { name: 'test-libraries', title: 'Libraries' },
  {
    name: 'visual-novels/[_chatHistoryId]',
    title: 'sortModal.vnReadyShort',
    headerShown: false,
    contentStyle: { backgroundColor: palette.black, maxWidth: '100%', alignSelf: 'stretch' },
  },
];
