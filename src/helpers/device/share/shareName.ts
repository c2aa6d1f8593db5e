export function createSharedFileName(url: string, now = Date.now()) {
  const name = url.split(/[?#]/)[0]!.split('/').at(-1)!;
  const ending = /\.([^.]+)$/.exec(name)?.[1]?.toLowerCase() ?? 'webp';
  return `share_${now}.${ending}`;
}

/** The last part of the URL may contain an encoded path. */
export function coverFileNameOfUrl(url: string) {
  const part = url.split('?')[0]!.split('/').at(-1)!;
  const name = /%2f/i.test(part) ? decodeURIComponent(part).split('/').at(-1)! : part;
  return /^\.*$/.test(name) ? 'cover.jpg' : name;
}
