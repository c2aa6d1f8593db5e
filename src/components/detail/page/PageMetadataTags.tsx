export interface PageMetadata {
  title?: string;
  description?: string;
  image?: string;
  url?: string;
}

/** Only web pages have a document head. */
export const PageMetadataTags = (_head: PageMetadata) => null;
