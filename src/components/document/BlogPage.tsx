import { useRouteParams } from '@/components/kit/useRouteParams';
import { siteLink } from '@/config/platform';
import { SitePage } from './SitePage';

/** The site's blog, or the entry that the path names. */
export function BlogPage() {
  const { slug = [] } = useRouteParams<{ slug?: string | string[] }>();
  return <SitePage address={[siteLink('/blog'), ...[slug].flat().map(encodeURIComponent)].join('/')} />;
}
