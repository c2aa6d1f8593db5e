import { useEffect, useState } from 'react';

const PAUSE_MS = 400;

/**
 * What is typed into a search field, and the term to search for: it follows once the typing has paused. While `isTyping`
 * the term is not yet, or no longer, what the field says.
 */
export function useSearchText({ pause = PAUSE_MS, pauseWhenEmpty = PAUSE_MS, initial = '' } = {}) {
  const [text, setText] = useState(initial);
  const [term, setTerm] = useState(initial);
  const wanted = text.trim();
  useEffect(() => {
    const timer = setTimeout(() => setTerm(wanted), wanted ? pause : pauseWhenEmpty);
    return () => clearTimeout(timer);
  }, [wanted, pause, pauseWhenEmpty]);
  return { text, setText, term, isTyping: wanted !== term };
}
