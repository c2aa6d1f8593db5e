import { siteLink } from '@/config/platform';
import { SitePage } from './SitePage';

export const Roadmap = () => <SitePage address={siteLink('/roadmap')} />;
