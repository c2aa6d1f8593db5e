/** Only browsers open the application at a URL; on phones, links go through the router. */
export const opensHome = true;
export const openedChat: string | undefined = undefined;
