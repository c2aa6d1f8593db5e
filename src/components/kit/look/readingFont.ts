/** The face of the stories themselves. Its files are part of a phone's application, where the system picks among them. */
export const READING_FONT = 'Literata';
