/** The application's files are on the phone: no server has newer ones in their place. */
export const isServerThere = async () => false;
