/** On phones, the application's files are installed, so the server never has newer ones. */
export const isServerReachable = async () => false;
