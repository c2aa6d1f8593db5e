import { useRouteParams } from '@/components/kit/useRouteParams';
import { siteLink } from '@/config/platform';
import { SitePage } from './SitePage';

export function BlogPage() {
  const { slug = [] } = useRouteParams<{ slug?: string | string[] }>();
  return <SitePage address={[siteLink('/blog'), ...[slug].flat().map(encodeURIComponent)].join('/')} />;
}
