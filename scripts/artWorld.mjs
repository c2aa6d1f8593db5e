// Draws one share of the sample world: artWorld.mjs SHARE OF [words in file names]
import { tsImport } from 'tsx/esm/api';

const { drawShareOfWorldPictures } = await tsImport('./art/world/draw.ts', import.meta.url);
const [share, of, ...only] = process.argv.slice(2);
await drawShareOfWorldPictures(Number(share), Number(of), only);
