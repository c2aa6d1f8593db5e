/*
 * Turns one ledger transaction into the picture or glyph, gradient, title, text color and optional
 * label that its row shows. Payouts take their badge from the payout status and their words from
 * the status and the display mode together. Other entries are looked up by purpose type in a fixed
 * table, whose titles are functions because they need the entry and the current translator.
 * Anything that finds no match still gets the wallet badge and white text, so an unfamiliar
 * purpose or status yields a complete appearance.
 */
import commission from '@assets/payout-in.png';
import transfer from '@assets/personaIcon.png';
import wallet from '@assets/wallet.png';
import approved from '@assets/withdrawal-approved-icon.png';
import pending from '@assets/withdrawal-pending-icon.png';
import rejected from '@assets/withdrawal-rejected-icon.png';
import type { TFunction } from 'i18next';
import { getCreditPurposeName } from '@/components/wallet/history/getCreditPurposeName';
import { type GradientName, gradients, palette } from '@/constants/palette';
import { table } from '@/constants/table';
import { getLocalisedField } from '@/helpers/text/localised';
import type { Glyph } from '@/types/glyph';
import type { Transaction } from '@/types/wallet';
import { countSentGifts, findSingleGift, getPayoutStatus, isPayout } from './earningsEntries';

/** The full list, or the newest entries on a card. */
export type LedgerDisplayMode = 'list' | 'card';

interface Badge {
  glyph?: Glyph;
  picture?: number;
  colors: (typeof gradients)[GradientName];
}

export interface LedgerEntryAppearance extends Badge {
  title: string;
  color: string;
  label?: string;
}

const { green, red, gold, orange, white } = palette;
const GAIN = green[475];

/**
 * A table row before translation: everything is final except the title, which stays a function so
 * that the table can be built once at load, before a translator exists.
 */
type Titled = Badge & { color: string; title: (entry: Transaction, t: TFunction) => string };

const COMMISSION = { picture: commission, colors: gradients.blueToPaleBlue, color: GAIN };

/**
 * Keyed by purposeType. The undefined in the value type makes callers handle purposes that have no
 * row here.
 */
const LOOKS: Readonly<Record<string, Titled | undefined>> = table({
  'tip-receive': {
    glyph: ['community', 'gift-outline'],
    colors: gradients.deepOrangeToPeach,
    color: GAIN,
    title: giftTitle,
  },
  'tip-send': {
    glyph: ['community', 'gift-outline'],
    colors: gradients.goldToOrangeFade,
    color: white,
    title: (_, t) => t('tips.tipSent'),
  },
  transfer: {
    picture: transfer,
    colors: gradients.limeToPaleLimeFade,
    color: white,
    title: (_, t) => t('withdrawalHistory.transfer.success'),
  },
  'add-balance': {
    glyph: ['community', 'credit-card-plus-outline'],
    colors: gradients.purpleToOrchid,
    color: GAIN,
    title: (_, t) => t('transaction.purposes.add-balance'),
  },
  'deduct-balance': {
    glyph: ['community', 'credit-card-minus-outline'],
    colors: gradients.redToSoftPink,
    color: red[425],
    title: (_, t) => t('transaction.purposes.deduct-balance'),
  },
  'referral-commission': { ...COMMISSION, title: (_, t) => t('withdrawalHistory.commission.referral') },
  'storyline-commission': {
    ...COMMISSION,
    // An entry without a storyline title, or with an empty one, gets the general wording, so the
    // sentence is not left with a gap where the title belongs.
    title({ storyline }, t) {
      const title = getLocalisedField(storyline, 'title');
      return title
        ? t('withdrawalHistory.commission.storylineWithTitle', { title })
        : t('withdrawalHistory.commission.storyline');
    },
  },
  'partner-commission': {
    ...COMMISSION,
    title({ storyline }, t) {
      const title = getLocalisedField(storyline, 'title');
      return title
        ? t('withdrawalHistory.commission.partnerWithTitle', { title })
        : t('withdrawalHistory.commission.partner');
    },
  },
});

/**
 * Badges depend on the status alone, so list and card share them; only the words differ by display
 * mode.
 */
const PAYOUT_BADGES: Readonly<Record<string, Badge | undefined>> = table({
  pending: { picture: pending, colors: gradients.orangeToGold },
  approved: { picture: approved, colors: gradients.crimsonToCoral },
  rejected: { picture: rejected, colors: gradients.hotPinkToBlush },
});
const OTHER: Badge = { picture: wallet, colors: gradients.indigoToDeeperIndigo };

type Words = Pick<LedgerEntryAppearance, 'title' | 'color' | 'label'>;

/**
 * The words are built on each call because they are translated at once. Approved entries carry no
 * label in either mode, while pending and rejected ones do.
 */
const payoutWords = (place: LedgerDisplayMode, status: string, t: TFunction): Words => {
  const words: Readonly<Record<LedgerDisplayMode, Readonly<Record<string, Words | undefined>>>> = table({
    list: {
      pending: {
        title: t('withdrawalHistory.dailyPayoutInProcess'),
        color: gold[600],
        label: t('withdrawalHistory.status.pending'),
      },
      approved: { title: t('withdrawalHistory.payoutSuccess'), color: white },
      rejected: {
        title: t('withdrawalHistory.payoutFailed'),
        color: red[355],
        label: t('withdrawalHistory.status.failed'),
      },
    },
    card: {
      pending: {
        title: t('withdrawal.dailyPayoutInProcess'),
        color: orange[450],
        label: t('withdrawal.status.pending'),
      },
      approved: { title: t('withdrawal.payoutSuccess'), color: GAIN },
      rejected: { title: t('withdrawal.payoutFailed'), color: red[375], label: t('withdrawal.status.rejected') },
    },
  });
  // A status outside the three gets the general "received" title in both modes, matching the
  // wallet badge it falls back to.
  return words[place][status] ?? { title: t('withdrawalHistory.dailyPayoutReceived'), color: white };
};

export function getLedgerEntryAppearance(
  entry: Transaction,
  place: LedgerDisplayMode,
  t: TFunction,
): LedgerEntryAppearance {
  // Payouts are settled first, so their purposeType is not looked up in LOOKS.
  if (isPayout(entry)) {
    const status = getPayoutStatus(entry);
    return { ...(PAYOUT_BADGES[status] ?? OTHER), ...payoutWords(place, status, t) };
  }
  const known = LOOKS[entry.purposeType];
  // The title must come after the spread: it replaces the row's title function with the finished
  // string.
  return known
    ? { ...known, title: known.title(entry, t) }
    : { ...OTHER, title: getCreditPurposeName(entry.purposeType), color: white };
}

/**
 * Builds "gift, then sender", for example a gift named Rose plus the anonymous or the from-user
 * wording. A function declaration is hoisted, which lets LOOKS refer to it further up.
 */
function giftTitle({ tip, metadata }: Transaction, t: TFunction) {
  const { tips = [] } = tip ?? {};
  // Several means that there are tips but no single gift among them. With no tips at all the else
  // branch runs and ends at the generic gift name, as it does for a gift whose name is empty.
  const isSeveral = tips.length > 0 && !findSingleGift(tip);
  const gift = isSeveral
    ? t('withdrawal.tip.batchOfGifts', { count: countSentGifts(tip) })
    : findSingleGift(tip)?.gift?.name || t('withdrawal.tip.genericGift');
  return `${gift} ${metadata?.anonymous === true ? t('withdrawal.tip.anonymous') : t('withdrawal.tip.fromUser')}`;
}
