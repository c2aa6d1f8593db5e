/** Only a browser takes the end of a drag for a press. */
export const ignoreClick = () => {};
