const LANGUAGE_PREFIX =
  /\/(?:en|ja|ko|zh-tw|zh-cn|pt-br|es|pt|de|fr|it|ru|tr|id|th|ms|tl|ar)\/(storylines\/|characters\/)/;

/** Turns the path of a shared web page into the application's own: `/ja/storylines/1.html` is `/storylines/1`. */
export function redirectSystemPath({ path }: { path: string }) {
  try {
    return path.replace(/\.html(?=$|[?#])/, '').replace(LANGUAGE_PREFIX, '/$1');
  } catch {
    return path;
  }
}
