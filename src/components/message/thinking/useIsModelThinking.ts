/*
 * Tells whether a reply is still in its reasoning phase: the reasoning text grew within the last
 * RESTING_MS, or there is reasoning but no content yet.
 */
import { useEffect, useRef, useState } from 'react';
import type { MessageChoice } from '@/types/message';

const RESTING_MS = 3000;

export function useIsModelThinking({ reasoning = '', content }: MessageChoice, isTold: boolean) {
  const [isGrowing, setGrowing] = useState(false);
  const length = useRef(reasoning.length);
  useEffect(() => {
    const hasGrown = reasoning.length > length.current;
    length.current = reasoning.length;
    setGrowing(isTold && hasGrown);
    if (!isTold || !hasGrown) return;
    // More growth clears this timer through the cleanup and starts a new one, so the state drops
    // only after 3000 ms without growth.
    const timer = setTimeout(() => setGrowing(false), RESTING_MS);
    return () => clearTimeout(timer);
  }, [isTold, reasoning.length]);
  return isTold && (isGrowing || Boolean(reasoning && !content));
}
