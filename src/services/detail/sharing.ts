import { i18n } from '@/config/i18n';
import { SITE_URL } from '@/config/platform';
import { CAN_SHARE_FILES, shareFile, shareFileAt, shareText } from '@/helpers/device/share';
import { l, replaceUserPlainText } from '@/helpers/text/localised';
import { kebabCase } from '@/helpers/text/words';
import { store } from '@/redux/store';
import type { Character } from '@/types/character';
import type { DetailKind } from '@/types/detailPage';
import type { Storyline } from '@/types/storyline';
import type { UserProfile } from '@/types/user';
import { askSelection, say } from '../ask';

export type Shared = Storyline | Character;

/** Where each kind has what is shared of it. */
const FIELDS = {
  storyline: { title: 'title', summary: 'plotSummary' },
  character: { title: 'name', summary: 'descriptionSummary' },
} as const;

export const pageUrl = (kind: DetailKind, id: string) => `${SITE_URL}/${kind}s/${id}`;

type Sharer = Pick<UserProfile, 'referral' | 'defaultCharacter'> | null;

/** A link that says where it came from, and who sent it. */
export function shareLink(kind: DetailKind, record: Shared, user: Sharer) {
  const slug = kebabCase(l(record, FIELDS[kind].title) ?? '') || 'unknown';
  const { referralCode } = user?.referral ?? {};
  return (
    `${pageUrl(kind, record._id)}?utm_campaign=share&utm_medium=${kind}&utm_content=${encodeURIComponent(slug)}` +
    (referralCode ? `&referralCode=${encodeURIComponent(referralCode)}` : '')
  );
}

const TEXTS = {
  share: (kind: DetailKind, record: Shared, user: Sharer) => {
    const { title, summary } = FIELDS[kind];
    const char = kind === 'character' ? record : null;
    return [
      l(record, title),
      replaceUserPlainText(l(record, summary) ?? '', user, char, record.languageCode),
      shareLink(kind, record, user),
    ].join('\n\n');
  },
  shareLink,
  shareDraftLink: (kind: DetailKind, { _id }: Shared) => `${pageUrl(kind, _id)}?draft=true`,
};

export type ShareKey = keyof typeof TEXTS;
export const isShareKey = (key: string): key is ShareKey => Object.hasOwn(TEXTS, key);

let isSharing = false;

/** One sheet at a time. */
async function share(kind: DetailKind, work: () => Promise<unknown>) {
  if (isSharing) return;
  isSharing = true;
  try {
    await work();
  } catch {
    say(i18n.t(`${kind}s.sharingFailed`), 'error');
  }
  isSharing = false;
}

/** Hands a storyline or a character on, in words. */
export const shareRecord = (kind: DetailKind, record: Shared, key: ShareKey) =>
  share(kind, async () => {
    const outcome = await shareText(TEXTS[key](kind, record, store.getState().auth.user));
    if (outcome === 'copied') say(i18n.t('common.linkCopied'));
  });

const CARDS = { '9x16': 'storylines.ratio9x16', '4x5': 'storylines.ratio4x5' } as const;
export type CardShape = keyof typeof CARDS;

/** Hands it on as a picture: one of the cards that its page keeps drawn, or its cover. */
export async function shareAsImage(
  kind: DetailKind,
  record: Shared,
  capture: ((shape: CardShape) => Promise<string>) | undefined,
) {
  const { t } = i18n;
  if (!CAN_SHARE_FILES) return say(t('common.featureOnlyInApp'), 'info');
  if (isSharing) return;
  const choice = await askSelection({
    title: t('storylines.shareImageRatio'),
    options: [
      ...Object.entries(CARDS).map(([key, title]) => ({ key, title: t(title) })),
      { key: 'original', title: t('storylines.originalCover') },
    ],
  });
  if (!choice) return;
  const title = l(record, FIELDS[kind].title);
  if (choice !== 'original') {
    return share(kind, async () => {
      if (!capture) throw new Error('The cards are not drawn');
      await shareFile(await capture(choice as CardShape), { title, type: 'png' });
    });
  }
  const { cover } = record;
  const url = cover?.originalUrl || cover?.url || (record as Character).backgroundCover;
  if (!url) return say(t(`${kind}s.noCoverImage`), 'error');
  await share(kind, () => shareFileAt(url, { title, type: 'jpeg' }));
}
