/** Opens the home page and reloads the application. */
export const openHome = () => window.location.assign('/');
