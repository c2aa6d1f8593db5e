import { useContext } from 'react';
import { PageContext } from '@/components/layout/pageContext';

/** Tells, when asked, whether the page that this stands on is the one in front: pages below it keep what is open on them. */
export function useInFront() {
  const navigation = useContext(PageContext);
  return () => navigation?.isFocused() ?? true;
}
