/*
 * Shows a storyline's badges as chips and opens an explanation for the one pressed. The key of the
 * open badge is the only state; it selects the text of the dialog and decides whether the place in
 * the review queue is requested. The request is therefore made only after a press, and only for a
 * storyline in review.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { isOwner } from '@/components/detail/actions/detailMenuOptions';
import { BadgeChip } from '@/components/detail/BadgeChip';
import { InfoModal } from '@/components/kit/modal/InfoModal';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import {
  listStorylineBadges,
  type StorylineBadgeContext,
  type StorylineBadgeKey,
} from '@/services/storyline/storylineBadges';
import type { Storyline } from '@/types/storyline';
import { getBadgeInfo } from './getBadgeInfo';

export function BadgeRow({ storyline, ...page }: { storyline: Storyline } & StorylineBadgeContext) {
  const { t } = useTranslation();
  const viewer = useAppSelector(({ auth }) => auth.user);
  const [open, setOpen] = useState<StorylineBadgeKey | null>(null);
  const queue = useReviewQueuePosition(storyline, open);
  // The owner and admins; `getBadgeInfo` receives this along with the queue.
  const isInsider = isOwner(viewer, storyline) || viewer?.admin === true;
  return (
    <>
      {listStorylineBadges(storyline, page).map(badge => (
        <BadgeChip key={badge.key} badge={badge} onPress={() => setOpen(badge.key)} />
      ))}
      {open && (
        <InfoModal {...getBadgeInfo(open, storyline, { t, queue, isInsider })} visible onClose={() => setOpen(null)} />
      )}
    </>
  );
}

const WAITING = ['pending', 'reviewing', 'appealing'];

function useReviewQueuePosition(storyline: Storyline, open: StorylineBadgeKey | null) {
  const { _id, visibility, status = '', pendingRevision } = storyline;
  // The visibility badge needs a public storyline that is pending or in review; a private one
  // sends no request.
  const isWaiting =
    open === 'visibility'
      ? visibility === 'public' && (status === 'pending' || status === 'reviewing')
      : open === 'draft' && WAITING.slice(1).includes(pendingRevision?.status ?? '');
  // The key contains the badge and both statuses, so a change in one of them is not answered with
  // the position read before.
  const { value } = useServerRecord({
    key: [_id, open, status, pendingRevision?.status].join(),
    enabled: isWaiting,
    load: async signal => (await api.get(`storylines/${_id}/queue-position`, { signal })).data,
  });
  // Hides a position that may still be held after the waiting is over.
  return isWaiting ? value : null;
}
