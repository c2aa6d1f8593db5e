/*
 * Builds the links and texts for sharing a storyline and passes them to the device's share
 * function. The key picks one of three texts, and the signed-in user is read from the store at
 * that moment.
 */
import { i18n } from '@/config/i18n';
import { SITE_URL } from '@/config/platform';
import { shareText } from '@/helpers/device/share';
import { l, replaceUserPlainText } from '@/helpers/text/localised';
import { kebabCase } from '@/helpers/text/words';
import { store } from '@/redux/store';
import type { Storyline } from '@/types/storyline';
import type { UserProfile } from '@/types/user';
import { say } from '../ask';

export const storylineUrl = (id: string) => `${SITE_URL}/storylines/${id}`;

type Sharer = Pick<UserProfile, 'referral' | 'defaultCharacter'> | null;

/** A link that says where it came from, and who sent it. */
export function shareLink(storyline: Storyline, user: Sharer) {
  // A title that is missing or leaves no usable characters gives the slug "unknown".
  const slug = kebabCase(l(storyline, 'title') ?? '') || 'unknown';
  const { referralCode } = user?.referral ?? {};
  return (
    `${storylineUrl(storyline._id)}?utm_campaign=share&utm_medium=storyline&utm_content=${encodeURIComponent(slug)}` +
    (referralCode ? `&referralCode=${encodeURIComponent(referralCode)}` : '')
  );
}

/**
 * The keys of this table define `ShareKey`, so a new entry is accepted by the type and by
 * `isShareKey` at once.
 */
const TEXTS = {
  share: (storyline: Storyline, user: Sharer) =>
    [
      l(storyline, 'title'),
      replaceUserPlainText(l(storyline, 'plotSummary') ?? '', user, null, storyline.languageCode),
      shareLink(storyline, user),
    ].join('\n\n'),
  shareLink,
  shareDraftLink: ({ _id }: Storyline) => `${storylineUrl(_id)}?draft=true`,
};

export type ShareKey = keyof typeof TEXTS;
export const isShareKey = (key: string): key is ShareKey => Object.hasOwn(TEXTS, key);

/**
 * Shared by the whole module, so a second tap does nothing while a share is under way, even for
 * another storyline.
 */
let isSharing = false;

/** Hands a storyline on, one sheet at a time. */
export async function shareStoryline(storyline: Storyline | null, key: ShareKey) {
  if (!storyline || isSharing) return;
  isSharing = true;
  try {
    // The text is built inside the try as well, so an error there also shows the message and frees
    // the flag.
    const outcome = await shareText(TEXTS[key](storyline, store.getState().auth.user));
    // Only copying needs a message here; other outcomes pass without one.
    if (outcome === 'copied') say(i18n.t('common.linkCopied'));
  } catch {
    say(i18n.t('storylines.sharingFailed'), 'error');
  }
  isSharing = false;
}
