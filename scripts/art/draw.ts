import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { toFile } from '../../art/lib/render';
import { animations } from './animations';
import { diceFiles } from './dice/files';
import { exampleFiles } from './examples';
import { pictures } from './pictures';
import { writeSheet } from './sheet';
import { strangerFiles } from './strangers';
import { troupeFiles } from './troupe';
import { drawWorld, worldPictures } from './world/draw';

const assets = join(__dirname, '..', '..', 'assets');
const strangerPictures = strangerFiles.map(({ file }) => ({ file, width: 600, shown: 120, draw: () => '' }));

/** Draws all pictures, or those whose file name contains one of the given words. */
export async function drawAll({ sheet = false, only = [] as string[] } = {}) {
  const wanted = ({ file }: { file: string }) => !only.length || only.some(word => file.includes(word));
  const waiting = pictures.filter(wanted);
  let total = 0;
  const draughtsman = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const { file, width, draw, quality } = next;
      const bytes = await toFile(draw(), width, file, quality);
      write(file, bytes);
      total += bytes.length;
      console.log(`${file}  ${(bytes.length / 1024).toFixed(1)} kB`);
    }
  };
  await Promise.all(Array.from({ length: 4 }, draughtsman));
  for (const { file, make } of animations.filter(wanted)) write(file, make());
  console.log(`${(total / 1024 / 1024).toFixed(2)} MB`);
  for (const { file, make } of [...diceFiles, ...strangerFiles, ...exampleFiles, ...troupeFiles].filter(wanted))
    write(file, await make());
  await drawWorld(only);
  if (sheet) console.log(writeSheet([...pictures, ...strangerPictures, ...worldPictures], assets));
}

function write(file: string, bytes: Buffer) {
  const path = join(assets, file);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, bytes);
}
