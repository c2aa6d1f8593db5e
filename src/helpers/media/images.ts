import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type UploadFile, uploadFileMimeType, uploadFileName } from './uploadFile';

const MAX_SIDE = 2000;
/**
 * Narrow images are enlarged to the standard width, but to at most this many pixels, so that all devices can display
 * them.
 */
const MAX_ENLARGED_PIXELS = 12_000_000;

/** Target width that keeps the aspect ratio; undefined if the image needs no scaling. */
export function scaledImageWidth({ width = 0, height = 0 }: Pick<UploadFile, 'width' | 'height'>) {
  if (width <= MAX_SIDE && height <= MAX_SIDE) return undefined;
  const pixels = (MAX_SIDE * MAX_SIDE * height) / width;
  return width < MAX_SIDE && !(pixels <= MAX_ENLARGED_PIXELS) ? undefined : MAX_SIDE;
}

export async function reencodeImage(image: UploadFile & { uri: string }, format: SaveFormat) {
  const context = ImageManipulator.manipulate(image.uri);
  const width = scaledImageWidth(image);
  if (width) context.resize({ width });
  const rendered = await context.renderAsync();
  return rendered.saveAsync({ format, compress: 0.9 });
}

/** Undefined for files that aren't converted to JPEG before the upload. */
export function imageKindToNormalize(asset: UploadFile): 'heic' | 'jpeg' | undefined {
  const mime = (uploadFileMimeType(asset) ?? '').toLowerCase();
  if (mime.startsWith('image/')) {
    if (mime === 'image/heic' || mime === 'image/heif') return 'heic';
    return mime === 'image/jpeg' || mime === 'image/jpg' ? 'jpeg' : undefined;
  }
  const names = [uploadFileName(asset) ?? '', (asset.uri ?? '').split('?')[0]!];
  if (names.some(name => /\.hei[cf]$/i.test(name))) return 'heic';
  return names.some(name => /\.jpe?g$/i.test(name)) ? 'jpeg' : undefined;
}

type Picked = UploadFile & { uri?: string };

/** An unreadable image is returned unchanged. */
export async function compressImageAsset<Asset extends Picked>(asset: Asset): Promise<Asset | UploadFile> {
  const { uri } = asset;
  if (!uri) return asset;
  const name = asset.fileName ?? undefined;
  try {
    const { uri: saved, width, height } = await reencodeImage({ ...asset, uri }, SaveFormat.PNG);
    const image: UploadFile = { uri: saved, width, height, type: 'image/png', name };
    if (typeof File !== 'undefined' && asset.file instanceof File) {
      const bytes = await (await fetch(saved)).blob();
      image.file = new File([bytes], name ?? 'image.png', { type: 'image/png' });
    }
    return image;
  } catch {
    return { ...asset, type: asset.mimeType || 'image/jpeg', name };
  }
}
