// Draws one share of the sample world: artWorld.mjs SHARE OF [words in file names]
import { tsImport } from 'tsx/esm/api';

const { drawShare } = await tsImport('./art/world/draw.ts', import.meta.url);
const [share, of, ...only] = process.argv.slice(2);
await drawShare(Number(share), Number(of), only);
