/*
 * Re-encodes photos of certain kinds as JPEG before upload and makes name, type and size match the
 * new file. Other files, and photos whose conversion fails, are returned as they came.
 */
import { File } from 'expo-file-system';
import { SaveFormat } from 'expo-image-manipulator';
import { imageKindToNormalize, reencodeImage } from './images';
import { type UploadFile, uploadFileName, uploadFileSizeBytes } from './uploadFile';

function sizeOnDisk(uri: string) {
  try {
    return new File(uri).size;
  } catch {
    // Zero makes the caller fall back to the size given with the asset.
    return 0;
  }
}

/** An unreadable photo is uploaded unchanged. */
export async function normalizeImageForUpload(asset: UploadFile): Promise<UploadFile> {
  const { uri } = asset;
  if (!uri || !imageKindToNormalize(asset)) return asset;
  try {
    const image = await reencodeImage({ ...asset, uri }, SaveFormat.JPEG);
    // The old extension goes first, so `IMG_1.HEIC` becomes `IMG_1.jpg`, not `IMG_1.HEIC.jpg`.
    const base = (uploadFileName(asset) ?? 'image').replace(/\.hei[cf]$/i, '').replace(/\.jpe?g$/i, '');
    const name = `${base}.jpg`;
    const size = sizeOnDisk(image.uri) || uploadFileSizeBytes(asset) || 0;
    const type = 'image/jpeg';
    return { ...asset, ...image, mimeType: type, type, fileName: name, name, fileSize: size, size };
  } catch (error) {
    console.warn('[upload] image normalization failed:', (error as Error).message);
    return asset;
  }
}
