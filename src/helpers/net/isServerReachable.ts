/**
 * After a file could not be loaded, this tells whether the server has replaced it by a newer version. On phones, all
 * files are installed with the application, so the answer is always no.
 */
export const isServerReachable = async () => false;
