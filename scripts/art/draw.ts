/*
 * Renders the application's pictures and animations and writes them below the assets folder. Four
 * workers empty one shared queue of drawings; afterwards the remaining groups are made one after
 * another. The words in `only` limit what is made, by parts of the file name, and an empty list
 * selects everything. An error in a worker rejects the whole call, so the later groups are not
 * started.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { renderDrawingAsImageFile } from '../../art/lib/render';
import { generatedAnimationFiles } from './animations';
import { writeContactSheet } from './contactSheet';
import { diceFiles } from './dice/files';
import { exampleImageFiles } from './examples';
import { applicationPictures } from './pictures';
import { defaultCharacterPictureFiles } from './strangers';
import { characterGroupPictures } from './troupe';
import { drawAllWorldMedia, worldPictures } from './world/draw';

const assets = join(__dirname, '..', '..', 'assets');
/**
 * These entries go only to the contact sheet; the image files themselves come from `make` in the
 * list they are built from.
 */
const strangerPictures = defaultCharacterPictureFiles.map(({ file }) => ({
  file,
  width: 600,
  shown: 120,
  draw: () => '',
}));

export async function drawAllApplicationPictures({ sheet = false, only = [] as string[] } = {}) {
  const wanted = ({ file }: { file: string }) => !only.length || only.some(word => file.includes(word));
  // filter returns a new array, so the workers can empty it without touching applicationPictures,
  // which the sheet needs in full.
  const waiting = applicationPictures.filter(wanted);
  let total = 0;
  const draughtsman = async () => {
    // shift runs without a pause between test and removal, so two workers never take the same
    // picture.
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const { file, width, draw, quality } = next;
      const bytes = await renderDrawingAsImageFile(draw(), width, file, quality);
      write(file, bytes);
      total += bytes.length;
      console.log(`${file}  ${(bytes.length / 1024).toFixed(1)} kB`);
    }
  };
  await Promise.all(Array.from({ length: 4 }, draughtsman));
  for (const { file, make } of generatedAnimationFiles.filter(wanted)) write(file, make());
  console.log(`${(total / 1024 / 1024).toFixed(2)} MB`);
  for (const { file, make } of [
    ...diceFiles,
    ...defaultCharacterPictureFiles,
    ...exampleImageFiles,
    ...characterGroupPictures,
  ].filter(wanted))
    write(file, await make());
  await drawAllWorldMedia(only);
  if (sheet) console.log(writeContactSheet([...applicationPictures, ...strangerPictures, ...worldPictures], assets));
}

function write(file: string, bytes: Buffer) {
  const path = join(assets, file);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, bytes);
}
