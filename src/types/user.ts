import type { Amount } from './amount';
import type { Character } from './character';
import type { ChatSettings } from './chatSettings';
import type { MediaRef, ReceivedGift } from './common';
import type { TtsVoice } from './voice';

/** Missing counts and flags mean 0 and false. Unknown fields are kept. */
export interface UserProfile {
  _id: string;
  /** ID in the identity service, and of the user's documents. */
  uid: string;
  username: string;
  usernameChangedAt?: string | null;
  email?: string;
  /** True for guests, who must create an account before protected actions. */
  isAnonymous?: boolean;
  providers?: { providerId: string; email?: string }[];
  createdAt?: string;
  cover?: MediaRef | null;
  backgroundCover?: string | null;
  bio?: string;
  verifiedCreator?: boolean;

  admin?: boolean;
  adminLevel?: number;
  tester?: boolean;

  freeBalance?: Amount;
  paidBalance?: Amount;
  earningsBalance?: Amount;
  reservedFreeBalance?: Amount;
  reservedPaidBalance?: Amount;
  availableFreeBalance?: Amount;
  availablePaidBalance?: Amount;
  availableEarningsBalance?: Amount;
  /** The part of the paid credit that was bought. Creators earn only from this part. */
  boughtBalance?: Amount;
  isPaying?: boolean;

  characterCount?: number;
  storylineCount?: number;
  voiceCount?: number;
  galleryCount?: number;
  audioGalleryCount?: number;
  videoGalleryCount?: number;
  followerCount?: number;
  giftsReceived?: ReceivedGift[];

  nsfw?: boolean;
  receiveGifts?: boolean;
  partnerSharingOptOut?: boolean;
  optOutAITraining?: boolean;
  defaultChatSettings?: DefaultChatSettings;
  defaultNarratorVoice?: TtsVoice | null;
  _defaultCharacterId?: string | null;
  defaultCharacter?: Character | null;

  claimedFrom?: string;
  claimedAt?: string;
  claimNoticeSeenAt?: string;
  linkedFrom?: string;
  linkedAt?: string;
  sisterWelcomeSeenAt?: string;
  termsAcceptance?: { version?: string; [member: string]: unknown };
  utm?: Record<string, unknown>;
  referral?: { referralCode?: string; [member: string]: unknown };
  discordId?: string;
}

export interface DefaultChatSettings {
  _llmId?: string | null;
  settings?: ChatSettings;
  overrideCreatorSettings?: boolean;
  _narratorTTSVoiceId?: string | null;
}
