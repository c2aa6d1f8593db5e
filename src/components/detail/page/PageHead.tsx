export interface PageHeadProps {
  title?: string;
  description?: string;
  image?: string;
  url?: string;
}

/** Only web pages have a document head. */
export const PageHead = (_head: PageHeadProps) => null;
