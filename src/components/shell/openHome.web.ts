/** The logo reloads the application. */
export const openHome = () => window.location.assign('/');
