const LANGUAGE_PREFIX =
  /\/(?:en|ja|ko|zh-tw|zh-cn|pt-br|es|pt|de|fr|it|ru|tr|id|th|ms|tl|ar)\/(storylines\/|characters\/)/;

/**
 * Converts the path of a shared web page to the application's path: `/ja/storylines/1.html` becomes `/storylines/1`.
 */
export function redirectSystemPath({ path }: { path: string }) {
  try {
    return path.replace(/\.html(?=$|[?#])/, '').replace(LANGUAGE_PREFIX, '/$1');
  } catch {
    return path;
  }
}
