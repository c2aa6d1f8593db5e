/*
 * Opens the site's blog, or one article below it, in the embedded web page.
 */
import { useRouteParams } from '@/components/kit/useRouteParams';
import { siteLink } from '@/config/platform';
import { EmbeddedWebPage } from './EmbeddedWebPage';

/**
 * A string and an array both become a list of encoded segments: ['a b', 'c'] adds '/a%20b/c', and
 * no slug adds nothing.
 */
export function BlogPage() {
  const { slug = [] } = useRouteParams<{ slug?: string | string[] }>();
  return <EmbeddedWebPage address={[siteLink('/blog'), ...[slug].flat().map(encodeURIComponent)].join('/')} />;
}
