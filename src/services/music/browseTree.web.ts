/** Does nothing, because browsers have no car display. */
export const refreshMusicBrowseTree = async () => {};
export const refreshMusicBrowseTreeOnLaunch = async () => {};
