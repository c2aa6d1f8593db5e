/*
 * Rewrites a GLB so that its textures lie in separate files. The container is split, its WebP
 * references are turned into plain ones, each embedded image is stored through the given storage,
 * and the changed document is packed again with the same binary chunk. Files that already have
 * content are reused, so the key must differ between models with different textures.
 */
import { buildGlb, type GltfDocument, splitGlb } from './glb';
import { deviceTextureStorage, type TextureStorage } from './textureStorage';

const WEBP = 'EXT_texture_webp';
const ENDINGS: Record<string, string> = { 'image/png': 'png', 'image/jpeg': 'jpg' };

/** Two conversions of the same model would write the same files, so the second waits for the first. */
const running = new Map<string, Promise<unknown>>();

/**
 * Saves a model's textures as separate files, because phones can't read textures inside the model. A model without
 * textures is returned unchanged.
 */
export async function prepareGlbForNative(
  bytes: Uint8Array,
  key = 'glb',
  files: TextureStorage = deviceTextureStorage,
): Promise<Uint8Array> {
  const model = splitGlb(bytes);
  if (!model) return bytes;
  const { document, binary } = model;
  const { images = [], extensionsUsed } = document;
  if (!extensionsUsed?.includes(WEBP) && !images.some(({ bufferView }) => bufferView !== undefined)) return bytes;
  // This must precede packing: the images become PNG files, so the document may no longer ask for
  // the WebP extension.
  makeTexturesPlain(document);

  const name = String(key || 'glb').replace(/[^\w-]/g, '_');
  const before = running.get(name);
  const work = (async () => {
    // A failed earlier run is ignored, because this one makes its own attempt.
    await before?.catch(() => {});
    await Promise.all(
      images.map(async (image, index) => {
        if (image.bufferView === undefined || !binary) return;
        const { byteOffset = 0, byteLength } = document.bufferViews![image.bufferView]!;
        const data = binary.subarray(byteOffset, byteOffset + byteLength);
        const { uri, mimeType } = await materializeTexture(files, `${name}-${index}`, image.mimeType, data);
        image.uri = uri;
        if (mimeType) image.mimeType = mimeType;
        delete image.bufferView;
      }),
    );
  })();
  // Nothing is awaited between reading the map and this line, so no other call can slip in
  // between.
  running.set(name, work);
  try {
    await work;
  } finally {
    // A later call may have put its own promise here; removing that would let a third call run
    // beside it.
    if (running.get(name) === work) running.delete(name);
  }
  // The binary chunk keeps its full content, so the offsets of the remaining buffer views still
  // hold.
  return buildGlb(document, binary);
}

function makeTexturesPlain(document: GltfDocument) {
  for (const texture of document.textures ?? []) {
    const source = texture.extensions?.[WEBP]?.source;
    if (source === undefined) continue;
    texture.source = source;
    delete texture.extensions![WEBP];
    if (!Object.keys(texture.extensions!).length) delete texture.extensions;
  }
  for (const list of ['extensionsUsed', 'extensionsRequired'] as const) {
    if (document[list]) document[list] = document[list].filter(extension => extension !== WEBP);
  }
}

async function materializeTexture(files: TextureStorage, name: string, mimeType: string | undefined, data: Uint8Array) {
  const isWebp = mimeType === 'image/webp';
  const file = `${name}.${isWebp ? 'png' : (ENDINGS[mimeType ?? ''] ?? 'bin')}`;
  // An interrupted conversion may have left an empty file.
  if (!files.size(file)) {
    if (isWebp) {
      const source = `${name}.webp`;
      await files.write(source, data);
      // Only the PNG is looked up next time, so the WebP source can go once it is converted.
      await files.convertToPng(source, file);
      files.remove(source);
    } else await files.write(file, data);
  }
  return { uri: files.address(file), mimeType: isWebp ? 'image/png' : mimeType };
}
