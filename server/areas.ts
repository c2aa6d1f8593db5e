import type { Area } from '../kit/area';
import { serviceAgents } from './assistant/routes';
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
import { musicShelf } from './music/shelfRoutes';
import { notifications } from './notifications/routes';
import { novels } from './novels/routes';
import { payouts } from './payouts/routes';
import { dailyCheckin } from './rewards/dailyCheckin';
import { redemption } from './rewards/redemption';
import { referral } from './rewards/referral';
import { rewards } from './rewards/routes';
import { sisterImport } from './sister/importRoutes';
import { sisterTransfer } from './sister/transferRoutes';
import { recitals } from './speech/recitals';
import { voiceStudio } from './speech/studio';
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
import { describing } from './video/describing';
import { videoDrafts } from './video/draftRoutes';
import { videos } from './video/routes';
import { ledger } from './wallet/ledgerRoutes';
import { purchases } from './wallet/purchases';
import { pages } from './web/pages';
import { authors } from './writing/authors';
import { characters } from './writing/characterRoutes';
import { masters } from './writing/masters';
import { mirrors } from './writing/mirrors';
import { playedCodex } from './writing/playedCodex';
import { reviews } from './writing/reviews';
import { storylines } from './writing/storylineRoutes';
import { workshop } from './writing/workshop';

export const areas: Area[] = [
  account,
  ageVerification,
  appRating,
  authors,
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
  describing,
  feeds,
  videos,
  galleries,
  histories,
  imageGeneration,
  leaderboard,
  ledger,
  masters,
  media,
  mediaDetails,
  mirrors,
  modelReviews,
  models,
  music,
  musicShelf,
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
  serviceAgents,
  signIn,
  sisterImport,
  sisterTransfer,
  songMaking,
  statistics,
  storylines,
  recitals,
  tips,
  upload,
  videoDrafts,
  voiceStudio,
  voices,
  workshop,
];
