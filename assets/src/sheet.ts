import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import type { Picture } from './picture';

const page = (rows: string) => `<!doctype html><meta charset="utf-8"><title>All pictures</title>
<style>
  body { margin: 0; padding: 24px; background: #0c0817; color: #cdc4d9; font: 12px system-ui, sans-serif }
  main { display: flex; flex-wrap: wrap; gap: 16px; align-items: flex-end }
  figure { margin: 0; padding: 12px; border-radius: 12px; max-width: 420px }
  img { display: block; max-width: 100%; height: auto; margin: 0 auto 8px }
</style><main>${rows}</main>`;

/** One page with every picture at the size that the application shows it; answers where it lies. */
export function writeSheet(pictures: Picture[], assets: string): string {
  const path = join(assets, '..', 'dist', 'art.html');
  const figure = ({ file, width, shown = width, ground = '#1B1134' }: Picture) =>
    `<figure style="background:${ground}"><img src="${relative(dirname(path), join(assets, file))}" width="${shown}" alt="">${file}</figure>`;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, page(pictures.map(figure).join('\n')));
  return path;
}
