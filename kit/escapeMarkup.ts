import { table } from './table';

const ENTITIES: Readonly<Record<string, string>> = table({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' });

/** The result is safe only in HTML content and in double-quoted attributes. */
export const escapeMarkup = (text: string) => text.replace(/[&<>"]/g, sign => ENTITIES[sign]!);
