/** The logo starts the application afresh, as on any web site. */
export const openHome = () => window.location.assign('/');
