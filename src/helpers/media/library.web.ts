/*
 * Lets people pick images or videos in the browser and returns them in the shape of the image
 * picker. Each file is loaded once to learn its dimensions, and images are then checked for
 * missing data. A width of 0 marks a file that could not be read or is incomplete.
 */
import { type DocumentPickerAsset, getDocumentAsync } from 'expo-document-picker';
import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';
import { isPictureFileComplete } from './wholePicture';

/**
 * Opens the file picker. Files that aren't valid images are returned too, because an error would discard the other
 * files.
 */
export async function openLibrary({ mediaTypes, allowsMultipleSelection: multiple = false }: ImagePickerOptions) {
  const type = mediaTypes === 'videos' ? 'video/*' : 'image/*';
  const { assets } = await getDocumentAsync({ type, multiple, base64: false });
  // The files are measured side by side and keep their order. Closing the picker without a choice
  // gives null, which is passed on.
  const found = assets && (await Promise.all(assets.map(measured)));
  // Checks one image after another, because each check reads the whole file into memory.
  for (const picture of found ?? []) if (picture.width && !(await isWhole(picture))) picture.width = 0;
  return { assets: found };
}

/**
 * Videos, files of unknown type and entries without a file object count as whole, because the
 * check is for image data.
 */
const isWhole = async ({ file, mimeType }: ImagePickerAsset) =>
  !file || !mimeType?.startsWith('image/') || isPictureFileComplete(new Uint8Array(await file.arrayBuffer()));

async function measured({ uri, name, size, mimeType, file }: DocumentPickerAsset): Promise<ImagePickerAsset> {
  // A file without a MIME type is tried as a picture.
  const shown = mimeType?.startsWith('video/') ? await videoAt(uri) : await pictureAt(uri);
  return { ...shown, uri, fileName: name, fileSize: size, mimeType, file };
}

const pictureAt = (uri: string) =>
  new Promise<{ width: number; height: number }>(resolve => {
    const image = new Image();
    image.onload = () => resolve({ width: image.naturalWidth, height: image.naturalHeight });
    // Resolves with zeros rather than rejecting, because one rejection would fail Promise.all for
    // the whole selection.
    image.onerror = () => resolve({ width: 0, height: 0 });
    image.src = uri;
  });

const videoAt = (uri: string) =>
  new Promise<{ width: number; height: number; duration: number }>(resolve => {
    const video = document.createElement('video');
    // Dimensions and duration are in the metadata, so the browser is asked not to load the rest.
    video.preload = 'metadata';
    video.onloadedmetadata = () =>
      resolve({ width: video.videoWidth, height: video.videoHeight, duration: video.duration });
    video.onerror = () => resolve({ width: 0, height: 0, duration: 0 });
    video.src = uri;
  });
