export interface PageHeadProps {
  title?: string;
  description?: string;
  image?: string;
  url?: string;
}

/** Only a page in a browser has a head. */
export const PageHead = (_head: PageHeadProps) => null;
