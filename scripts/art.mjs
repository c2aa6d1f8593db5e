import { tsImport } from 'tsx/esm/api';

const { drawAll } = await tsImport('./art/draw.ts', import.meta.url);
const args = process.argv.slice(2);
await drawAll({ sheet: args.includes('--sheet'), only: args.filter(arg => !arg.startsWith('--')) });
