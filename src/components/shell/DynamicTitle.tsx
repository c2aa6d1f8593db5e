/** Only a browser's window has a title. */
export const DynamicTitle = () => null;
