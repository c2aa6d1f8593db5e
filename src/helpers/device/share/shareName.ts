/** What a shared picture is called: new each time, and with the ending that tells what it is. */
export function fileNameOf(url: string, now = Date.now()) {
  const name = url.split(/[?#]/)[0]!.split('/').at(-1)!;
  const ending = /\.([^.]+)$/.exec(name)?.[1]?.toLowerCase() ?? 'webp';
  return `share_${now}.${ending}`;
}

/** The name under which a cover lies at its address, which may hold a whole path in its last part. */
export function coverNameOf(url: string) {
  const part = url.split('?')[0]!.split('/').at(-1)!;
  const name = /%2f/i.test(part) ? decodeURIComponent(part).split('/').at(-1)! : part;
  return /^\.*$/.test(name) ? 'cover.jpg' : name;
}
