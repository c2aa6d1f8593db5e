/** Only a browser opens the application at an address of its own; a phone's links pass through the router. */
export const opensHome = true;
export const openedChat: string | undefined = undefined;
