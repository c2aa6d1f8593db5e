/*
 * Lets users read and change their own profile and accept the terms. A change first passes the
 * checks that need no waiting, then its pictures are processed, and finally everything is stored
 * in one transaction. That transaction reads the user again, because the row may have changed
 * during the processing. The answer is the complete new profile.
 */
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest, notFound } from '../../kit/errors';
import { cleanPublicText } from '../../kit/plainText';
import { flag, optional, optionalOrNull, shortText, text } from '../../kit/shape';
import { isWithinLastMs } from '../../kit/within';
import { defaultChatSettings } from '../chats/settings';
import { canReadWork } from '../feeds/visibility';
import { markUploadedPictureAsUsed } from '../media/pictures';
import { createSmallPortrait } from '../media/uploadLimits';
import { requireAllowedModel } from './allowedModel';
import { createUserNameFields, NAME_CHANGE_INTERVAL_MS, normalizeUserName, requireAvailableUserName } from './names';
import { hashSignInMethods } from './oneTimeRewards';
import { createProfileForOwner } from './profile';
import { requireUnsharedAccountToModerate } from './requireAccount';
import { requireUnreservedName } from './reservedNames';
import type { User } from './types';

const MAX_BIO_LENGTH = 200;

/**
 * A missing field stays as it is. Null, where allowed, clears the value.
 */
const changes = {
  username: optional(text),
  bio: optional(text),
  cover: optionalOrNull(shortText),
  backgroundCover: optionalOrNull(shortText),
  nsfw: optional(flag),
  receiveGifts: optional(flag),
  partnerSharingOptOut: optional(flag),
  optOutAITraining: optional(flag),
  _defaultCharacterId: optionalOrNull(shortText),
  defaultChatSettings: optionalOrNull(defaultChatSettings),
  claimNoticeSeen: optional(flag),
  sisterWelcomeSeen: optional(flag),
};

export const profile = defineApiArea(({ get, post, put }) => {
  get('auth/profile', ({ user, store }) => createProfileForOwner(store, user));

  put('auth/profile', { body: changes }, async ({ body, ...call }) => {
    // The fields named here need special treatment. The rest, in `plain`, goes into the user's row
    // under its own name, so a new entry in `changes` is stored directly unless it is taken out
    // here.
    const { username, cover, backgroundCover, defaultChatSettings, claimNoticeSeen, sisterWelcomeSeen, ...plain } =
      body;
    const { store } = call;
    // Comparing with undefined means that clearing a text or picture also needs an unshared
    // account.
    if ([username, plain.bio, cover, backgroundCover].some(one => one !== undefined))
      requireUnsharedAccountToModerate(call);
    if (plain._defaultCharacterId) checkPersona(call, plain._defaultCharacterId);
    if (defaultChatSettings?._llmId) requireAllowedModel(store, call.user, defaultChatSettings._llmId);
    // The result is ignored: this call only rejects a bad name before any picture is processed.
    if (username !== undefined) rename(call, call.user, username);
    // The text is cleaned before it is cut, so removed characters don't count towards the limit. A
    // long bio is shortened, not rejected.
    if (plain.bio) plain.bio = cleanPublicText(plain.bio).slice(0, MAX_BIO_LENGTH);
    const now = new Date().toISOString();
    // Spreading `false` adds no key, so a picture that wasn't sent stays unchanged, while null
    // removes it.
    const pictures: Partial<User> = {
      ...(cover !== undefined && { cover: cover ? { url: await faceAt(call, cover) } : null }),
      ...(backgroundCover !== undefined && {
        backgroundCover: backgroundCover ? await pictureAt(call, backgroundCover) : null,
      }),
    };
    return store.together(() => {
      // The name is checked after the images, because it may have been taken while they were processed.
      const user = store.users.need(call.user._id);
      const renamed = username === undefined ? {} : rename(call, user, username);
      if (plain.nsfw !== undefined) {
        const path = `settings/${user.uid}`;
        // The document is replaced as a whole, so its other settings are copied first.
        call.documents.set(path, { ...call.documents.get(path)?.data, nsfw: plain.nsfw });
      }
      // New chat settings are laid over the stored ones: with a stored model, sending only
      // `overrideCreatorSettings` keeps that model.
      const changed = store.users.change(user._id, {
        ...plain,
        ...pictures,
        ...renamed,
        ...(defaultChatSettings !== undefined && {
          defaultChatSettings: defaultChatSettings
            ? { ...user.defaultChatSettings, ...defaultChatSettings }
            : undefined,
        }),
        ...(claimNoticeSeen && { claimNoticeSeenAt: now }),
        ...(sisterWelcomeSeen && { sisterWelcomeSeenAt: now }),
      });
      return createProfileForOwner(store, changed);
    });
  });

  post('auth/acceptTerms', { body: { version: shortText } }, ({ body, user, store }) => {
    store.users.change(user._id, { termsAcceptance: { version: body.version } });
  });
});

type Owner = Pick<Call, 'user' | 'store' | 'files'>;

/**
 * Checks the wanted name and returns the fields to store, but writes nothing, which is why it can
 * run twice for one request.
 */
function rename({ store, identity }: Pick<Call, 'store' | 'identity'>, user: User, wanted: string): Partial<User> {
  // Sending the current name again is no change and doesn't meet the 30-day limit. "Bo" instead of
  // "bo" does count as a change.
  if (wanted.trim() === user.username) return {};
  const username = normalizeUserName(wanted);
  requireAvailableUserName(store, username, user);
  requireUnreservedName(store, username, hashSignInMethods(identity.safe.mark, store.accounts.need(user.uid)));
  if (isWithinLastMs(NAME_CHANGE_INTERVAL_MS, user.usernameChangedAt)) {
    throw badRequest('You can change your username once every 30 days.');
  }
  // One former name is kept: after una, ursula and a third name, this field holds the key of
  // "ursula".
  return {
    ...createUserNameFields(username),
    formerNameKey: user.nameKey,
    usernameChangedAt: new Date().toISOString(),
  };
}

function checkPersona({ user, store }: Owner, characterId: string) {
  const character = store.characters.need(characterId);
  if (!canReadWork(user, character)) throw notFound('This character');
}

/** An image is given as the path of a new upload or as the id of the user's own media. */
async function pictureAt(call: Owner, named: string) {
  const { user, store } = call;
  const own = store.media.get(named);
  // Anything that isn't the id of a media row is treated as the path of an upload.
  if (!own) return markUploadedPictureAsUsed(call, named);
  // Rows without a type count as images.
  const { _userId, url, type = 'image' } = own;
  if (_userId !== user._id || !url || type !== 'image') throw badRequest('This image can’t be used.');
  return url;
}

/** Profile pictures are always shown small, so a small version is stored. */
async function faceAt(call: Owner, named: string) {
  // This comes first, because it checks the owner before the file is read.
  const url = await pictureAt(call, named);
  const source = await call.files.sourceOf(url);
  const face = source && (await createSmallPortrait(source.file));
  // Without a small version, the picture keeps its original address.
  return face ? call.files.save('faces', 'webp', face) : url;
}
