import { table } from './table';

const ENTITIES: Readonly<Record<string, string>> = table({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' });

/** A text as it stands in a page, and in the quoted attribute of a tag. */
export const escapeMarkup = (text: string) => text.replace(/[&<>"]/g, sign => ENTITIES[sign]!);
