import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { nameOf, typeOf, type UploadFile } from './uploadFile';

const MAX_SIDE = 2000;
/** A narrow picture is widened to the common width, but not into one that no device can hold. */
const MAX_ENLARGED_PIXELS = 12_000_000;

/** The width to which a picture is scaled, its height in proportion; nothing when it stays as it is. */
export function scaledWidth({ width = 0, height = 0 }: Pick<UploadFile, 'width' | 'height'>) {
  if (width <= MAX_SIDE && height <= MAX_SIDE) return undefined;
  const pixels = (MAX_SIDE * MAX_SIDE * height) / width;
  return width < MAX_SIDE && !(pixels <= MAX_ENLARGED_PIXELS) ? undefined : MAX_SIDE;
}

/** Scales a picture where it has to be and writes it in another format. */
export async function reencode(image: UploadFile & { uri: string }, format: SaveFormat) {
  const context = ImageManipulator.manipulate(image.uri);
  const width = scaledWidth(image);
  if (width) context.resize({ width });
  const rendered = await context.renderAsync();
  return rendered.saveAsync({ format, compress: 0.9 });
}

/** Which photos are written anew as JPEG before they are uploaded; the others go as they are. */
export function imageKindToNormalize(asset: UploadFile): 'heic' | 'jpeg' | undefined {
  const mime = (typeOf(asset) ?? '').toLowerCase();
  if (mime.startsWith('image/')) {
    if (mime === 'image/heic' || mime === 'image/heif') return 'heic';
    return mime === 'image/jpeg' || mime === 'image/jpg' ? 'jpeg' : undefined;
  }
  const names = [nameOf(asset) ?? '', (asset.uri ?? '').split('?')[0]!];
  if (names.some(name => /\.hei[cf]$/i.test(name))) return 'heic';
  return names.some(name => /\.jpe?g$/i.test(name)) ? 'jpeg' : undefined;
}

type Picked = UploadFile & { uri?: string };

/** Prepares a picked picture for preview and upload. A picture that can't be read is passed on as it came. */
export async function compressImageAsset<Asset extends Picked>(asset: Asset): Promise<Asset | UploadFile> {
  const { uri } = asset;
  if (!uri) return asset;
  const name = asset.fileName ?? undefined;
  try {
    const { uri: saved, width, height } = await reencode({ ...asset, uri }, SaveFormat.PNG);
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
