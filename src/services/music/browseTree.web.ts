/** No car looks into a browser. */
export const refreshMusicBrowseTree = async () => {};
export const refreshMusicBrowseTreeOnLaunch = async () => {};
