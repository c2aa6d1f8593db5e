/** What a shared picture is called: new each time, and with the ending that tells what it is. */
export function fileNameOf(url: string, now = Date.now()) {
  const name = url.split(/[?#]/)[0]!.split('/').at(-1)!;
  const ending = /\.([^.]+)$/.exec(name)?.[1]?.toLowerCase() ?? 'webp';
  return `share_${now}.${ending}`;
}
