/** Only browser windows have a title. */
export const DynamicTitle = () => null;
