/*
 * Gathers the route areas of the server into one typed array, so that whoever needs the whole API
 * can import a single name. The areas are built in their own modules, grouped in folders by
 * subject, and this one holds no routes or logic of its own. Loading it loads the modules imported
 * below, and whatever they do on loading has happened before the array exists. The import of
 * ApiArea is a type only and leaves nothing behind at run time.
 */
import type { ApiArea } from '../kit/area';
import { assistantRoutes } from './assistant/routes';
import { chatCharacterRoutes } from './chats/characterRoutes';
import { chatGalleryRoutes } from './chats/galleryRoutes';
import { chatSuggestionAndRecapRoutes } from './chats/helpRoutes';
import { histories } from './chats/historyRoutes';
import { chatMediaRoutes } from './chats/mediaRoutes';
import { chatMemoryRoutes } from './chats/memoryRoutes';
import { chatMessageRoutes } from './chats/messageRoutes';
import { chatPeopleRoutes } from './chats/peopleRoutes';
import { chats } from './chats/routes';
import { chatSceneRoutes } from './chats/sceneRoutes';
import { comments } from './comments/routes';
import { tips } from './earning/tips';
import { feedRoutes } from './feeds/routes';
import { secondFactorRoutes } from './identity/secondFactorRoutes';
import { signInRoutes } from './identity/signInRoutes';
import { modelReviewRoutes } from './languageModels/reviews';
import { models } from './languageModels/routes';
import { mediaDetailRoutes } from './media/detailRoutes';
import { galleries } from './media/galleryRoutes';
import { imageGeneration } from './media/imageRoutes';
import { media } from './media/routes';
import { upload } from './media/uploadRoutes';
import { music } from './music/discoveryRoutes';
import { songRoutes } from './music/routes';
import { userMusicRoutes } from './music/shelfRoutes';
import { notifications } from './notifications/routes';
import { novels } from './novels/routes';
import { payoutRoutes } from './payouts/routes';
import { dailyCheckin } from './rewards/dailyCheckin';
import { redemption } from './rewards/redemption';
import { referral } from './rewards/referral';
import { rewards } from './rewards/routes';
import { sisterImport } from './sister/importRoutes';
import { sisterTransferRoutes } from './sister/transferRoutes';
import { audioGenerationRoutes } from './speech/audioGenerationRoutes';
import { voiceCreationRoutes } from './speech/voiceCreationRoutes';
import { voices } from './speech/voiceRoutes';
import { leaderboard } from './statistics/leaderboard';
import { statistics } from './statistics/routes';
import { account } from './users/accountRoutes';
import { ageVerificationRoutes } from './users/ageVerification';
import { appRatingRoutes } from './users/appRating';
import { developerRoutes } from './users/developerRoutes';
import { likeFollowAndBlockRoutes } from './users/likeFollowAndBlockRoutes';
import { profile } from './users/profileRoutes';
import { reportRoutes } from './users/reports';
import { videoDraftRoutes } from './video/draftRoutes';
import { videoRoutes } from './video/routes';
import { videoPromptRoutes } from './video/videoPromptRoutes';
import { ledgerRoutes } from './wallet/ledgerRoutes';
import { purchases } from './wallet/purchases';
import { pages } from './web/pages';
import { authorRoutes } from './writing/authors';
import { authorToolRoutes } from './writing/authorToolRoutes';
import { characters } from './writing/characterRoutes';
import { gameMasterRoutes } from './writing/masters';
import { mirroredStoryRoutes } from './writing/mirrors';
import { chatCodexRoutes } from './writing/playedCodex';
import { reviews } from './writing/reviews';
import { storylines } from './writing/storylineRoutes';

/**
 * A new area takes two steps: its import above and its entry here. An import without an entry
 * leaves the area out of the array, while the annotation makes the compiler refuse an entry of
 * another shape. The order is not that of the imports: chatCodexRoutes from ./writing stands after
 * payoutRoutes, and chats comes after chatSceneRoutes though it is imported before it. Entries are
 * not merged, sorted or compared, so an area written twice would stand here twice, and two areas
 * with the same route would both be kept.
 */
export const apiAreas: ApiArea[] = [
  account,
  ageVerificationRoutes,
  appRatingRoutes,
  authorRoutes,
  characters,
  chatCharacterRoutes,
  chatGalleryRoutes,
  chatSuggestionAndRecapRoutes,
  chatMediaRoutes,
  chatMemoryRoutes,
  chatMessageRoutes,
  chatPeopleRoutes,
  chatSceneRoutes,
  chats,
  comments,
  likeFollowAndBlockRoutes,
  dailyCheckin,
  videoPromptRoutes,
  feedRoutes,
  videoRoutes,
  galleries,
  histories,
  imageGeneration,
  leaderboard,
  ledgerRoutes,
  gameMasterRoutes,
  media,
  mediaDetailRoutes,
  mirroredStoryRoutes,
  modelReviewRoutes,
  models,
  music,
  userMusicRoutes,
  notifications,
  developerRoutes,
  novels,
  pages,
  payoutRoutes,
  chatCodexRoutes,
  profile,
  purchases,
  redemption,
  referral,
  reportRoutes,
  reviews,
  rewards,
  secondFactorRoutes,
  assistantRoutes,
  signInRoutes,
  sisterImport,
  sisterTransferRoutes,
  songRoutes,
  statistics,
  storylines,
  audioGenerationRoutes,
  tips,
  upload,
  videoDraftRoutes,
  voiceCreationRoutes,
  voices,
  authorToolRoutes,
];
