// Phones use PNG files; browsers get WebP files of half the size.
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import sharp from 'sharp';

/**
 * PNG files below this size stay as they are.
 */
const MIN_BYTES_TO_CONVERT = 3000;

export async function slimPictures(folder) {
  const names = readdirSync(join(folder, 'assets'), { recursive: true }).filter(name => name.endsWith('.png'));
  const renamed = await Promise.all(
    names.map(async name => {
      const file = join(folder, 'assets', name);
      const picture = readFileSync(file);
      if (picture.length < MIN_BYTES_TO_CONVERT) return null;
      const small = await sharp(picture).webp({ quality: 90, alphaQuality: 100, effort: 6 }).toBuffer();
      // The WebP file must save at least a fifth: a PNG of 10,000 bytes is replaced only if the
      // result has at most 8,000.
      if (small.length > 0.8 * picture.length) return null;
      rmSync(file);
      const packed = file.replace(/png$/, 'webp');
      writeFileSync(packed, small);
      return [`/${relative(folder, file)}`, `/${relative(folder, packed)}`];
    }),
  );
  // Pictures that stayed PNG returned null and get no entry here.
  const addresses = new Map(renamed.filter(Boolean));
  const scripts = join(folder, '_expo/static/js/web');
  for (const name of readdirSync(scripts).filter(name => name.endsWith('.js'))) {
    const text = readFileSync(join(scripts, name), 'utf8');
    // The scripts are changed after all conversions, when the map is complete. An address without
    // an entry keeps its PNG name, since that file still exists.
    const changed = text.replace(/\/assets\/[^"'`]+?\.png/g, address => addresses.get(address) ?? address);
    if (changed !== text) writeFileSync(join(scripts, name), changed);
  }
}
