import { useEffect, useState } from 'react';

const PAUSE_MS = 400;

/** The search term is updated after a pause in typing; `isTyping` is true until then. */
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
