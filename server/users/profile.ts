/*
 * Builds the profile that users get about themselves. It starts from the stored user, leaves out
 * internal fields, and adds sign-in data from the account, counts of the user's works and the
 * credit that is still available. It writes nothing, so it can be called again after each change.
 */
import type { MediaType } from '@/types/media';
import type { UserProfile } from '@/types/user';
import type { Store } from '../collections';
import { getBoughtCredit } from '../earning/boughtCredit';
import { listSignInMethods } from '../identity/account';
import { findUsableVoice } from '../speech/usableVoice';
import { canUseCharacter } from '../writing/storyCast';
import { subtractReservedCredit } from './balance';
import type { User } from './types';

export function createProfileForOwner(store: Store, user: User): UserProfile {
  const account = store.accounts.need(user.uid);
  const countOf = (type?: MediaType) => store.media.count({ _userId: user._id, type });
  const persona = store.characters.get(user._defaultCharacterId);
  // The named fields stay on the server. Everything else in the row reaches the client through
  // `stored`, so a new internal field of `User` must be added here too.
  const {
    welcomedAt: _,
    nameKey: __,
    looks: ______,
    formerNameKey: ___,
    isBack: ____,
    circle: _____,
    settlesAt: _______,
    welcomeIn: ________,
    ...stored
  } = user;
  // The order matters: the zeros apply only if the row has no reserved balance, and the values
  // after `stored` replace fields of the same name.
  return {
    reservedFreeBalance: 0,
    reservedPaidBalance: 0,
    ...stored,
    email: account.email,
    providers: listSignInMethods(account),
    defaultNarratorVoice: findUsableVoice(store, user._id, user.defaultChatSettings?._narratorTTSVoiceId) ?? null,
    defaultCharacter: canUseCharacter({ store, user }, persona) ? persona : null,
    characterCount: store.characters.count({ _userId: user._id }),
    storylineCount: store.storylines.count({ _userId: user._id }),
    voiceCount: store.voices.count({ _userId: user._id }),
    galleryCount: countOf('image') + countOf(),
    videoGalleryCount: countOf('video'),
    audioGalleryCount: store.tracks.count({ _userId: user._id }),
    availableFreeBalance: subtractReservedCredit(user, 'free'),
    availablePaidBalance: subtractReservedCredit(user, 'paid'),
    boughtBalance: getBoughtCredit(store, user._id),
    availableEarningsBalance: Number(user.earningsBalance ?? 0),
  };
}
