/**
 * Describes the props of the page that leads to a site address.
 */
export interface SitePageProps {
  address: string;
}
