// Draws one part of the sample world's pictures: artWorld.mjs PART PARTS [words in file names]
import { tsImport } from 'tsx/esm/api';

const { drawFractionOfWorldPictures } = await tsImport('./art/world/draw.ts', import.meta.url);
const [share, of, ...only] = process.argv.slice(2);
await drawFractionOfWorldPictures(Number(share), Number(of), only);
