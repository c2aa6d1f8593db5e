import { usePathname } from 'expo-router';
import { useEffect } from 'react';
import { SITE_NAME, withSiteName } from '@/config/platform';
import { pageTitle } from './pageTitle';

/** Titles the window after the current path. A page that is called after its content puts that in later. */
export function DynamicTitle() {
  const title = pageTitle(usePathname());
  useEffect(() => {
    document.title = title ? withSiteName(title) : SITE_NAME;
  }, [title]);
  return null;
}
