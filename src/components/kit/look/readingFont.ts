/** Font for the text of stories. On phones its files are part of the application. */
export const READING_FONT = 'Literata';
