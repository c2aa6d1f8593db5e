import { useContext } from 'react';
import { PageContext } from '@/components/layout/pageContext';

/**
 * Returns a function that tells whether this component's page is the visible one. Pages below it keep their dialogs
 * open.
 */
export function useIsPageVisible() {
  const navigation = useContext(PageContext);
  return () => navigation?.isFocused() ?? true;
}
