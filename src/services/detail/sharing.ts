/*
 * Builds links and texts for records and profiles and passes them, or an image of a record, to the
 * device's share functions. Everything that is shared runs through `share`, which lets one share
 * run at a time and turns a failure into a message. Text shares go on through `hand`; images first
 * ask for a shape and then either capture a card or download the cover.
 */
import { i18n } from '@/config/i18n';
import { SITE_URL } from '@/config/platform';
import { CAN_SHARE_FILES, downloadAndShareFile, shareFile, shareText } from '@/helpers/device/share/share';
import { getLocalisedField, replaceUserPlainText } from '@/helpers/text/localised';
import { kebabCase } from '@/helpers/text/words';
import { store } from '@/redux/store';
import type { Character } from '@/types/character';
import type { DetailKind } from '@/types/detailPage';
import type { Storyline } from '@/types/storyline';
import type { UserProfile } from '@/types/user';
import { askSelection, showMessage } from '../dialogs';

export type ShareableRecord = Storyline | Character;

const FIELDS_FOR_SHARING = {
  storyline: { title: 'title', summary: 'plotSummary' },
  character: { title: 'name', summary: 'descriptionSummary' },
} as const;

export const getRecordPageUrl = (kind: DetailKind, id: string) => `${SITE_URL}/${kind}s/${id}`;

type Sharer = Pick<UserProfile, 'referral' | 'defaultCharacter'> | null;

/**
 * The name becomes a kebab-case label, so "Red Moon" gives "red-moon"; a name that leaves nothing
 * gives "unknown". The referral code is added only if there is one.
 */
const createTrackingQuery = (
  medium: string,
  name: string | undefined,
  { referralCode }: { referralCode?: string } = {},
) =>
  `utm_campaign=share&utm_medium=${medium}&utm_content=${encodeURIComponent(kebabCase(name ?? '') || 'unknown')}` +
  (referralCode ? `&referralCode=${encodeURIComponent(referralCode)}` : '');

export const shareLink = (kind: DetailKind, record: ShareableRecord, user: Sharer) =>
  `${getRecordPageUrl(kind, record._id)}?${createTrackingQuery(kind, getLocalisedField(record, FIELDS_FOR_SHARING[kind].title), user?.referral)}`;

type Person = Pick<UserProfile, '_id' | 'username' | 'referral'>;

export const getProfilePageUrl = ({ _id, username, referral }: Person) =>
  `${SITE_URL}/creator/${_id}?${createTrackingQuery('creator', username, referral)}`;

const TEXTS = {
  share: (kind: DetailKind, record: ShareableRecord, user: Sharer) => {
    const { title, summary } = FIELDS_FOR_SHARING[kind];
    // Only a character can stand for itself in its summary; for a storyline no character is
    // passed.
    const char = kind === 'character' ? record : null;
    return [
      getLocalisedField(record, title),
      replaceUserPlainText(getLocalisedField(record, summary) ?? '', user, char, record.languageCode),
      shareLink(kind, record, user),
    ].join('\n\n');
  },
  shareLink,
  // The character page reads this flag and asks the server for the draft.
  shareDraftLink: (kind: DetailKind, { _id }: ShareableRecord) => `${getRecordPageUrl(kind, _id)}?draft=true`,
};

type ShareKey = keyof typeof TEXTS;
/**
 * Checks own keys only, so an inherited name such as "toString" doesn't pass as a menu key.
 */
export const isShareMenuKey = (key: string): key is ShareKey => Object.hasOwn(TEXTS, key);

/**
 * Shared by records, profiles and images, so a share of one kind also blocks the others.
 */
let isSharing = false;

async function share(kind: DetailKind | 'profile', work: () => Promise<unknown>) {
  if (isSharing) return;
  isSharing = true;
  try {
    await work();
  } catch {
    // The error is caught here so that the line after this block still runs; otherwise the flag
    // would stay set and block every later share.
    showMessage(i18n.t(kind === 'profile' ? 'common.somethingWentWrong' : `${kind}s.sharingFailed`), 'error');
  }
  isSharing = false;
}

const hand = async (text: string) => {
  // A message appears only if the text was copied; other results pass silently.
  if ((await shareText(text)) === 'copied') showMessage(i18n.t('common.linkCopied'));
};

/**
 * The user is read from the store when the share starts, so the link carries the referral code
 * current at that moment.
 */
export const shareRecord = (kind: DetailKind, record: ShareableRecord, key: ShareKey) =>
  share(kind, () => hand(TEXTS[key](kind, record, store.getState().auth.user)));

export const shareProfile = (person: Person) =>
  share('profile', () =>
    hand(`${i18n.t('profile.shareMyProfileMessage', { username: person.username })}\n\n${getProfilePageUrl(person)}`),
  );

/**
 * The keys are both the options of the dialog and the shapes passed to `capture`.
 */
const CARDS = { '9x16': 'storylines.ratio9x16', '4x5': 'storylines.ratio4x5' } as const;
export type ShareCardShape = keyof typeof CARDS;

export async function shareRecordAsImage(
  kind: DetailKind,
  record: ShareableRecord,
  capture: ((shape: ShareCardShape) => Promise<string>) | undefined,
) {
  const { t } = i18n;
  if (!CAN_SHARE_FILES) return showMessage(t('common.featureOnlyInApp'), 'info');
  // Checked before the dialog so that nobody chooses in vain; `share` checks again, as another
  // share may have begun while it was open.
  if (isSharing) return;
  const choice = await askSelection({
    title: t('storylines.shareImageRatio'),
    options: [
      ...Object.entries(CARDS).map(([key, title]) => ({ key, title: t(title) })),
      { key: 'original', title: t('storylines.originalCover') },
    ],
  });
  if (!choice) return;
  const title = getLocalisedField(record, FIELDS_FOR_SHARING[kind].title);
  if (choice !== 'original') {
    return share(kind, async () => {
      // Thrown inside the work, so that the user gets the usual sharing error.
      if (!capture) throw new Error('The cards are not drawn');
      await shareFile(await capture(choice as ShareCardShape), { title, type: 'png' });
    });
  }
  const { cover } = record;
  // The original file is preferred to the displayed cover; a character's background picture comes
  // last.
  const url = cover?.originalUrl || cover?.url || (record as Character).backgroundCover;
  if (!url) return showMessage(t(`${kind}s.noCoverImage`), 'error');
  await share(kind, () => downloadAndShareFile(url, { title, type: 'jpeg' }));
}
