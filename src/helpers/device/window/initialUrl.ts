/** Only browsers open the application at a URL; on phones, links go through the router. */
export const isHomeInitialPage = true;
export const initialChatId: string | undefined = undefined;
