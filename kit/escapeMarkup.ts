import { table } from './table';

const ENTITIES: Readonly<Record<string, string>> = table({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' });

/** Escapes a text for HTML content and double-quoted attributes. */
export const escapeMarkup = (text: string) => text.replace(/[&<>"]/g, sign => ENTITIES[sign]!);
