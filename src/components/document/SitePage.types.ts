export interface SitePageProps {
  /** A page of the edition's web site. */
  address: string;
}
