/**
 * The browser's dialog holds up the page until it is closed.
 */
export const systemAlert = (message: string) => window.alert(message);
