/*
 * Sets the browser's title and adds description and sharing tags to the document head for as long
 * as its screen has focus and a title.
 */
import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { SITE_NAME } from '@/config/platform';
import type { PageMetadata } from './PageMetadataTags';

export function PageMetadataTags({ title = '', description = '', image = '', url = '' }: PageMetadata) {
  const isFocused = useIsFocused();
  useEffect(() => {
    // A screen may stay mounted beneath another one, so without the focus check both would add
    // their tags.
    if (!title || !isFocused) return;
    // The router sets the title after each change of URL, so this one is set later.
    const timer = setTimeout(() => {
      document.title = title;
    });
    // Texts left out by the caller still produce tags, with empty content.
    const tags = [
      ['name', 'description', description],
      ['property', 'og:type', 'website'],
      ['property', 'og:site_name', SITE_NAME],
      ['property', 'og:title', title],
      ['property', 'og:description', description],
      ['property', 'og:image', image],
      ['property', 'og:url', url],
      ['name', 'twitter:card', 'summary_large_image'],
      ['name', 'twitter:title', title],
      ['name', 'twitter:description', description],
      ['name', 'twitter:image', image],
    ].map(([kind, name, content]) => {
      const tag = document.createElement('meta');
      tag.setAttribute(kind!, name!);
      tag.content = content!;
      return tag;
    });
    document.head.append(...tags);
    // Runs before each new pass and on unmount, so old tags never pile up; the title stays until
    // something else sets it.
    return () => {
      clearTimeout(timer);
      for (const tag of tags) tag.remove();
    };
  }, [isFocused, title, description, image, url]);
  return null;
}
