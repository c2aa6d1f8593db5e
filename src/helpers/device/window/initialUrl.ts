/** Only browsers open the application at a URL; on phones, links go through the router. */
export const isHomePageOpenedFirst = true;
export const chatIdInInitialUrl: string | undefined = undefined;
