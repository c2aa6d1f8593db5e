import { covers } from './covers';
import { prints } from './prints';

/** Whether a file of the sample world shows more than a place with people, which is all that can be drawn anew. */
export function isPrinted(path: string) {
  const [, kind, name = ''] = /^(covers|wide)\/([\w-]+?)(?:-small)?\.webp$/.exec(path) ?? [];
  const { behind, near } = (kind && covers[name]) || {};
  return Boolean(behind || near || (kind === 'covers' && Object.hasOwn(prints, name)));
}
