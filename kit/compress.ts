import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

export type CompressionEncoding = 'br' | 'gzip';

/** The headers of the compressed format would make shorter texts larger. */
const MIN_LENGTH_TO_COMPRESS = 1000;

const compressors = {
  br: (data: Buffer, level: number) =>
    promisify(brotliCompress)(data, {
      params: { [constants.BROTLI_PARAM_QUALITY]: level, [constants.BROTLI_PARAM_SIZE_HINT]: data.length },
    }),
  gzip: (data: Buffer, level: number) => promisify(gzip)(data, { level }),
};

export const compress = (encoding: CompressionEncoding, data: Buffer, level: number) =>
  compressors[encoding](data, level);

/** Returns null if the browser accepts no encoding of this server. */
export function chooseCompressionEncoding(accepted: string | string[] | undefined): CompressionEncoding | null {
  const names = String(accepted ?? '')
    .split(',')
    .filter(name => !/;\s*q=0(\.0*)?\s*$/.test(name))
    .map(name => name.replace(/;.*/, '').trim());
  if (names.includes('br')) return 'br';
  return names.includes('gzip') ? 'gzip' : null;
}

/** Every response is compressed separately, so speed matters more than the smallest size. */
export async function compressAnswer(accepted: string | string[] | undefined, text: string) {
  const encoding = text.length < MIN_LENGTH_TO_COMPRESS ? null : chooseCompressionEncoding(accepted);
  return encoding && { encoding, data: await compress(encoding, Buffer.from(text), 4) };
}
