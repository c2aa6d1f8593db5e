/*
 * Writes one HTML page that shows all the given pictures, grouped by the width at which they are
 * shown, and returns its path. The page holds only relative links to the pictures, so it works as
 * long as its folder and the assets folder keep their positions.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import type { ApplicationPicture } from './picture';

const page = (sections: string) => `<!doctype html><meta charset="utf-8"><title>All pictures</title>
<style>
  body { margin: 0; padding: 24px; background: #0c0817; color: #a19caf; font: 10px system-ui, sans-serif }
  section { display: flex; flex-wrap: wrap; gap: 10px; align-items: flex-end; margin-bottom: 32px }
  h2 { flex-basis: 100%; margin: 0; color: #fff; font-size: 18px }
  figure { margin: 0; padding: 10px; border-radius: 10px }
  img { display: block; margin: 0 auto 6px }
  figcaption { text-align: center; overflow-wrap: anywhere; max-width: 110px; margin: auto }
</style>${sections}`;

/**
 * The limits must ascend, because each section starts where the one before it ends. The last has
 * no limit, so that no wide picture is lost.
 */
const sections: [title: string, widest: number][] = [
  ['Glyphs and coins', 32],
  ['Buttons, badges and small portraits', 150],
  ['Pictures', Number.POSITIVE_INFINITY],
];

export function writeContactSheet(pictures: ApplicationPicture[], assets: string): string {
  const path = join(assets, '..', 'dist', 'art.html');
  // A picture without its own display width is shown at its real width.
  const figure = ({ file, width, shown = width, ground = '#1B1134' }: ApplicationPicture) =>
    `<figure style="background:${ground}"><img src="${relative(dirname(path), join(assets, file))}" width="${shown}" alt=""><figcaption>${file}</figcaption></figure>`;
  const section = ([title, widest]: [string, number], i: number) => {
    // The lower limit is exclusive and the upper one inclusive: a width of 32 belongs to the first
    // section, 33 and 150 to the second, 151 to the third.
    const narrowest = sections[i - 1]?.[1] ?? 0;
    const shown = pictures.filter(({ width, shown = width }) => shown > narrowest && shown <= widest);
    return `<section><h2>${title}</h2>${shown.map(figure).join('')}</section>`;
  };
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, page(sections.map(section).join('')));
  return path;
}
