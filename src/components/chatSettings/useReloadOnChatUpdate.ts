/*
 * Runs the callback when a reply stops streaming and when the store of finished media notifies its
 * subscribers.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/redux/store';
import { idOfLastChatWithFinishedMedia } from '@/services/chat/adaptation/replyMediaChanges';

export function useReloadOnChatUpdate(onNews: () => void) {
  const isTelling = useAppSelector(({ chat }) => chat.streaming);
  const wasTelling = useRef(isTelling);
  const look = useEffectEvent(onNews);
  useEffect(() => {
    // Only the change from streaming to idle counts, so mounting in an idle chat reloads nothing.
    if (wasTelling.current && !isTelling) look();
    wasTelling.current = isTelling;
  }, [isTelling]);
  useEffect(() => idOfLastChatWithFinishedMedia.subscribe(() => look()), []);
}
