import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/redux/store';
import { lastDrawn } from '@/services/chat/adaptation/madeMedia';

/** For what stands beside the chat: there the story goes on, replies are turned into pictures and songs, and both are paid. */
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
