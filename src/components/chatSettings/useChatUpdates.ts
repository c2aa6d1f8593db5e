import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/redux/store';
import { lastDrawn } from '@/services/chat/adaptation/madeMedia';

/** Reloads data beside the chat when the story continues, an adaptation is ready or credits are spent. */
export function useChatUpdates(onNews: () => void) {
  const isTelling = useAppSelector(({ chat }) => chat.streaming);
  const wasTelling = useRef(isTelling);
  const look = useEffectEvent(onNews);
  useEffect(() => {
    if (wasTelling.current && !isTelling) look();
    wasTelling.current = isTelling;
  }, [isTelling]);
  useEffect(() => lastDrawn.subscribe(() => look()), []);
}
