/*
 * Decides which menu options a viewer gets for a record, combining ownership, staff level and what
 * the page offers.
 */
import type { DetailRecord } from '@/types/detailPage';
import type { UserProfile } from '@/types/user';

export type DetailMenuOption =
  | 'share'
  | 'shareLink'
  | 'shareDraftLink'
  | 'shareImage'
  | 'edit'
  | 'toggleComments'
  | 'creatorInsight'
  | 'report'
  | 'hide'
  | 'block';

type Viewer = Pick<UserProfile, '_id' | 'admin' | 'adminLevel'> | null;
type Subject = Pick<Partial<DetailRecord>, '_userId' | 'pendingRevision'>;

/**
 * A signed-out viewer owns nothing, even if the record has no _userId: the null check prevents
 * undefined from matching undefined.
 */
export const isOwner = (viewer: Pick<UserProfile, '_id'> | null, record: Subject | null | undefined) =>
  viewer !== null && viewer._id === record?._userId;

/**
 * Levels above 0 up to 3 pass; 0, 4 or a missing level don't, nor does a level without the admin
 * flag.
 */
const isStaff = (viewer: Viewer) =>
  Boolean(viewer?.admin && viewer.adminLevel && viewer.adminLevel > 0 && viewer.adminLevel <= 3);

export function listDetailMenuOptions(
  viewer: Viewer,
  record: Subject,
  offered: readonly DetailMenuOption[],
): DetailMenuOption[] {
  const own = isOwner(viewer, record);
  // The order here is the menu's order, whatever the order of `offered`.
  const allowed: [DetailMenuOption, boolean][] = [
    ['share', true],
    ['shareLink', true],
    ['shareDraftLink', own && Boolean(record.pendingRevision)],
    ['shareImage', true],
    ['edit', own],
    ['toggleComments', own],
    ['creatorInsight', own || isStaff(viewer)],
    ['report', !own],
    ['hide', !own],
    ['block', !own],
  ];
  return allowed.flatMap(([key, isAllowed]) => (isAllowed && offered.includes(key) ? key : []));
}
