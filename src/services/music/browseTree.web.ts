/** Browsers have no car display. */
export const refreshMusicBrowseTree = async () => {};
export const refreshMusicBrowseTreeOnLaunch = async () => {};
