/*
 * Opens the site's roadmap in the embedded web page.
 */
import { siteLink } from '@/config/platform';
import { EmbeddedWebPage } from './EmbeddedWebPage';

export const Roadmap = () => <EmbeddedWebPage address={siteLink('/roadmap')} />;
