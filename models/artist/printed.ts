import { covers } from '../../art/covers/covers';
import { prints } from '../../art/covers/prints';
import { spreads } from '../../art/covers/spreads';
import { places } from '../../world/places';

/** Whether a file of the sample world shows more than a place with people, which is all that can be drawn anew. */
export function isPrinted(path: string) {
  const [, scene = ''] = /^scenes\/([\w-]+)\.webp$/.exec(path) ?? [];
  if (scene) return Object.keys(places).some(one => scene === one || scene.startsWith(`${one}-`));
  const [, kind, name = ''] = /^(covers|wide)\/([\w-]+?)(?:-small)?\.webp$/.exec(path) ?? [];
  const { behind, near, figures } = (kind && covers[name]) || {};
  return Boolean(behind || near || figures || Object.hasOwn(kind === 'wide' ? spreads : prints, name));
}
