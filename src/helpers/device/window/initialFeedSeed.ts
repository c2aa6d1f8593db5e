/** Only browsers have this value: it belongs to a page that the server has prepared. */
export const randomSeedOfPreloadedFeeds: string | undefined = undefined;
