/** Always true on phones: only browsers can open the application at the URL of another page. */
export const isAppOpenedAtHomePage = true;
export const chatIdInInitialUrl: string | undefined = undefined;
