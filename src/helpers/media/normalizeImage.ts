import { File } from 'expo-file-system';
import { SaveFormat } from 'expo-image-manipulator';
import { imageKindToNormalize, reencode } from './images';
import { nameOf, sizeOf, type UploadFile } from './uploadFile';

function sizeOnDisk(uri: string) {
  try {
    return new File(uri).size;
  } catch {
    return 0;
  }
}

/** Converts photos to JPEG before the upload. An unreadable photo is uploaded unchanged. */
export async function normalizeImageForUpload(asset: UploadFile): Promise<UploadFile> {
  const { uri } = asset;
  if (!uri || !imageKindToNormalize(asset)) return asset;
  try {
    const image = await reencode({ ...asset, uri }, SaveFormat.JPEG);
    const base = (nameOf(asset) ?? 'image').replace(/\.hei[cf]$/i, '').replace(/\.jpe?g$/i, '');
    const name = `${base}.jpg`;
    const size = sizeOnDisk(image.uri) || sizeOf(asset) || 0;
    const type = 'image/jpeg';
    return { ...asset, ...image, mimeType: type, type, fileName: name, name, fileSize: size, size };
  } catch (error) {
    console.warn('[upload] image normalization failed:', (error as Error).message);
    return asset;
  }
}
