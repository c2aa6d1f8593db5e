import type { ApiArea } from '../kit/area';
import { assistantRoutes } from './assistant/routes';
import { chatCharacters } from './chats/characterRoutes';
import { chatGallery } from './chats/galleryRoutes';
import { chatHelp } from './chats/helpRoutes';
import { histories } from './chats/historyRoutes';
import { chatMedia } from './chats/mediaRoutes';
import { chatMemory } from './chats/memoryRoutes';
import { chatMessages } from './chats/messageRoutes';
import { chatPeople } from './chats/peopleRoutes';
import { chats } from './chats/routes';
import { chatScenes } from './chats/sceneRoutes';
import { comments } from './comments/routes';
import { tips } from './earning/tips';
import { feeds } from './feeds/routes';
import { secondFactor } from './identity/secondFactorRoutes';
import { signIn } from './identity/signInRoutes';
import { modelReviews } from './languageModels/reviews';
import { models } from './languageModels/routes';
import { mediaDetails } from './media/detailRoutes';
import { galleries } from './media/galleryRoutes';
import { imageGeneration } from './media/imageRoutes';
import { media } from './media/routes';
import { upload } from './media/uploadRoutes';
import { music } from './music/discoveryRoutes';
import { songMaking } from './music/routes';
import { userMusicRoutes } from './music/shelfRoutes';
import { notifications } from './notifications/routes';
import { novels } from './novels/routes';
import { payouts } from './payouts/routes';
import { dailyCheckin } from './rewards/dailyCheckin';
import { redemption } from './rewards/redemption';
import { referral } from './rewards/referral';
import { rewards } from './rewards/routes';
import { sisterImport } from './sister/importRoutes';
import { sisterTransfer } from './sister/transferRoutes';
import { audioGenerationRoutes } from './speech/audioGenerationRoutes';
import { voiceCreationRoutes } from './speech/voiceCreationRoutes';
import { voices } from './speech/voiceRoutes';
import { leaderboard } from './statistics/leaderboard';
import { statistics } from './statistics/routes';
import { account } from './users/accountRoutes';
import { ageVerification } from './users/ageVerification';
import { appRating } from './users/appRating';
import { community } from './users/communityRoutes';
import { developer } from './users/developerRoutes';
import { profile } from './users/profileRoutes';
import { reports } from './users/reports';
import { videoDrafts } from './video/draftRoutes';
import { videos } from './video/routes';
import { videoPromptRoutes } from './video/videoPromptRoutes';
import { ledger } from './wallet/ledgerRoutes';
import { purchases } from './wallet/purchases';
import { pages } from './web/pages';
import { authorRoutes } from './writing/authors';
import { authorToolRoutes } from './writing/authorToolRoutes';
import { characters } from './writing/characterRoutes';
import { gameMasterRoutes } from './writing/masters';
import { mirroredStoryRoutes } from './writing/mirrors';
import { playedCodex } from './writing/playedCodex';
import { reviews } from './writing/reviews';
import { storylines } from './writing/storylineRoutes';

export const areas: ApiArea[] = [
  account,
  ageVerification,
  appRating,
  authorRoutes,
  characters,
  chatCharacters,
  chatGallery,
  chatHelp,
  chatMedia,
  chatMemory,
  chatMessages,
  chatPeople,
  chatScenes,
  chats,
  comments,
  community,
  dailyCheckin,
  videoPromptRoutes,
  feeds,
  videos,
  galleries,
  histories,
  imageGeneration,
  leaderboard,
  ledger,
  gameMasterRoutes,
  media,
  mediaDetails,
  mirroredStoryRoutes,
  modelReviews,
  models,
  music,
  userMusicRoutes,
  notifications,
  developer,
  novels,
  pages,
  payouts,
  playedCodex,
  profile,
  purchases,
  redemption,
  referral,
  reports,
  reviews,
  rewards,
  secondFactor,
  assistantRoutes,
  signIn,
  sisterImport,
  sisterTransfer,
  songMaking,
  statistics,
  storylines,
  audioGenerationRoutes,
  tips,
  upload,
  videoDrafts,
  voiceCreationRoutes,
  voices,
  authorToolRoutes,
];
