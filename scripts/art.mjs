/*
 * Loads the TypeScript drawing code and hands it `--sheet` and the arguments without leading
 * dashes.
 */
import { tsImport } from 'tsx/esm/api';

const { drawAllApplicationPictures } = await tsImport('./art/draw.ts', import.meta.url);
const args = process.argv.slice(2);
await drawAllApplicationPictures({ sheet: args.includes('--sheet'), only: args.filter(arg => !arg.startsWith('--')) });
