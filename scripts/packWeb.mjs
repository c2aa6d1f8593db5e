// The best compression takes seconds, so the files are compressed once, when the application is built.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';

const PACKED = /\.(js|json|wasm|glb)$/;

export async function packWeb(folder) {
  const names = readdirSync(folder, { recursive: true }).filter(name => PACKED.test(name));
  await Promise.all(
    names.map(async name => {
      const file = join(folder, name);
      const text = readFileSync(file);
      const params = { [constants.BROTLI_PARAM_QUALITY]: 11, [constants.BROTLI_PARAM_SIZE_HINT]: text.length };
      writeFileSync(`${file}.br`, await promisify(brotliCompress)(text, { params }));
    }),
  );
}
