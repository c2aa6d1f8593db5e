/** What a picture of this house was drawn from stands in its description, behind this mark. */
export const MARK = 'veskara:';

const marked = new RegExp(`${MARK}([\\w+/=]+)`);

/** The note behind the mark, if a picture has one. */
export const noteIn = (exif?: Buffer): string | undefined => marked.exec(exif?.toString('latin1') ?? '')?.[1];
