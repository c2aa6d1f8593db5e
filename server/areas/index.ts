import { describing } from '../films/describing';
import { films } from '../films/routes';
import type { Area } from '../kit/area';
import { songMaking } from '../music/routes';
import { payouts } from '../payouts/routes';
import { redemption } from '../rewards/redemption';
import { rewards } from '../rewards/routes';
import { recitals } from '../speech/recitals';
import { voiceStudio } from '../speech/studio';
import { statistics } from '../statistics/routes';
import { authors } from '../writing/authors';
import { masters } from '../writing/masters';
import { mirrors } from '../writing/mirrors';
import { playedCodex } from '../writing/playedCodex';
import { reviews } from '../writing/reviews';
import { workshop } from '../writing/workshop';
import { account } from './account';
import { ageVerification } from './ageVerification';
import { appRating } from './appRating';
import { characters } from './characters';
import { chatCharacters } from './chatCharacters';
import { chatGallery } from './chatGallery';
import { chatHelp } from './chatHelp';
import { chatMedia } from './chatMedia';
import { chatMemory } from './chatMemory';
import { chatMessages } from './chatMessages';
import { chatPeople } from './chatPeople';
import { chatScenes } from './chatScenes';
import { chats } from './chats';
import { comments } from './comments';
import { community } from './community';
import { dailyCheckin } from './dailyCheckin';
import { developer } from './developer';
import { feeds } from './feeds';
import { galleries } from './galleries';
import { histories } from './histories';
import { imageGeneration } from './imageGeneration';
import { leaderboard } from './leaderboard';
import { ledger } from './ledger';
import { media } from './media';
import { mediaDetails } from './mediaDetails';
import { modelReviews } from './modelReviews';
import { models } from './models';
import { music } from './music';
import { musicShelf } from './musicShelf';
import { notifications } from './notifications';
import { novels } from './novels';
import { pages } from './pages';
import { profile } from './profile';
import { purchases } from './purchases';
import { referral } from './referral';
import { reports } from './reports';
import { secondFactor } from './secondFactor';
import { serviceAgents } from './serviceAgents';
import { signIn } from './signIn';
import { sisterImport } from './sisterImport';
import { sisterTransfer } from './sisterTransfer';
import { storylines } from './storylines';
import { tips } from './tips';
import { upload } from './upload';
import { videoDrafts } from './videoDrafts';
import { voices } from './voices';

/** Every area of the application's calls, in the order of the alphabet. */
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
  films,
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
