/*
 * Decides how each kind of notification looks. A kind has either a small badge on a user's avatar
 * or a tile with its own icon, and three small helpers build these shapes for the table. Payout
 * notifications are badges with an additional mark.
 */
import book from '@assets/book.png';
import collect from '@assets/collect.png';
import heart from '@assets/heart.png';
import message from '@assets/message.png';
import gem from '@assets/ProfileGem.png';
import person from '@assets/person.png';
import referrals from '@assets/referrals-icon.png';
import tips from '@assets/tips-icon.png';
import wallet from '@assets/wallet.png';
import approved from '@assets/withdrawal-approved-icon.png';
import pending from '@assets/withdrawal-pending-icon.png';
import rejected from '@assets/withdrawal-rejected-icon.png';
import type { ImageSourcePropType } from 'react-native';
import { type GradientName, gradients } from './palette';
import { table } from './table';

/**
 * These aren't the keys of `CATEGORY_META`: that table is keyed by kinds such as 'like' or 'tip',
 * and 'comment' merely occurs in both.
 */
export const NOTIFICATION_CATEGORIES = ['all', 'important', 'social', 'comment', 'finance', 'creation'] as const;
export type NotificationCategory = (typeof NOTIFICATION_CATEGORIES)[number];

type Colors = (typeof gradients)[GradientName];

/**
 * Checking `isAvatar` tells the two shapes apart and gives access to the matching icon and
 * colours. Tiles leave the flag out, so test whether it is true rather than comparing it with
 * false.
 */
export type NotificationKindMeta = Readonly<
  | {
      /** Notifications with `isAvatar` show the avatar of the user who caused them, with a small badge. */
      isAvatar: true;
      isWithdrawal?: true;
      overlayIcon: ImageSourcePropType;
      overlayColors: Colors;
    }
  | { isAvatar?: false; isWithdrawal?: false; tileIcon: ImageSourcePropType; tileColors: Colors }
>;

/**
 * `as const` keeps `isAvatar` as the literal `true`; as a plain boolean, the result would fit
 * neither shape of `NotificationKindMeta`.
 */
const badge = (overlayIcon: ImageSourcePropType, overlayColors: Colors) =>
  ({ isAvatar: true, overlayIcon, overlayColors }) as const;
const payout = (icon: ImageSourcePropType, colors: Colors) => ({ ...badge(icon, colors), isWithdrawal: true }) as const;
const tile = (tileIcon: ImageSourcePropType, tileColors: Colors) => ({ tileIcon, tileColors }) as const;

/**
 * Shared by all storyline kinds, so approvals and rejections look the same; a change here affects
 * all five.
 */
const storylineTile = tile(book, gradients.indigoToBrightBlue);
const characterTile = tile(person, gradients.hotPinkToBlush);
const referralTile = tile(referrals, gradients.deepIndigoToPurple);

export const CATEGORY_META: Readonly<Record<string, NotificationKindMeta>> & {
  /**
   * Guarantees a fallback for kinds without an entry. It is the same object as the look of
   * 'referral'.
   */
  readonly default: NotificationKindMeta;
} = table({
  like: badge(heart, gradients.hotPinkToBlush),
  comment: badge(message, gradients.royalBlueToPeriwinkle),
  mention: badge(message, gradients.hotPinkToBlush),
  collect: badge(collect, gradients.hotPinkToBlush),
  follow: badge(person, gradients.royalBlueToPeriwinkle),
  tip: badge(tips, gradients.amberToDeepOrange),
  'storyline-edit-approved': storylineTile,
  'storyline-update-approved': storylineTile,
  'storyline-update-rejected': storylineTile,
  'storyline-edit-translation-success': storylineTile,
  'storyline-edit-rejected': storylineTile,
  'character-edit-approved': characterTile,
  'character-edit-rejected': characterTile,
  credit: tile(gem, gradients.deepIndigoToPurple),
  earning: tile(wallet, gradients.deepIndigoToPurple),
  referral: referralTile,
  default: referralTile,
  'withdrawal-pending': payout(pending, gradients.orangeToGold),
  'withdrawal-approved': payout(approved, gradients.hotPinkToBlush),
  'withdrawal-rejected': payout(rejected, gradients.crimsonToCoral),
});
