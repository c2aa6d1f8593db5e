/*
 * Runs a callback when the current notification concerns an edit or update of a storyline or
 * character.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/redux/store';
import type { Notification } from '@/types/notification';

export function useOnModerationDecision(onDecided: () => void) {
  // Yields the time of the update instead of the notification, so a later one of the same category
  // triggers the callback again. Other categories give null, which triggers nothing.
  const notice = useAppSelector(({ app: { notifications } }) =>
    /^(storyline|character)-(edit|update)/.test((notifications.notificationData as Notification | null)?.category ?? '')
      ? notifications.lastUpdated
      : null,
  );
  // Calls the callback of the latest render without making it a dependency of the effect.
  const read = useEffectEvent(onDecided);
  useEffect(() => {
    if (notice) read();
  }, [notice]);
}
