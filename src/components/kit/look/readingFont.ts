/** On phones, the files of this font are added by app.config.ts. */
export const READING_FONT = 'Literata';
