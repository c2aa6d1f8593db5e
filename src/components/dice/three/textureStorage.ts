/*
 * Keeps converted textures in a folder of the device's cache, addressed by plain file names. The
 * folder is checked on each access, so it is created again if the cache was emptied in the
 * meantime.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { SaveFormat } from 'expo-image-manipulator';
import { reencodeImage } from '@/helpers/media/images';

export interface TextureStorage {
  /** Size in bytes; 0 if the file doesn't exist. */
  size(name: string): number;
  write(name: string, data: Uint8Array): unknown;
  convertToPng(from: string, to: string): Promise<void>;
  remove(name: string): void;
  address(name: string): string;
}

function fileOf(name: string) {
  const folder = new Directory(Paths.cache, 'glb-textures');
  if (!folder.exists) folder.create({ intermediates: true, idempotent: true });
  return new File(folder, name);
}

export const deviceTextureStorage: TextureStorage = {
  size(name) {
    const file = fileOf(name);
    // A missing file and an empty one both give 0, so callers treat them alike.
    return file.exists ? (file.size ?? 0) : 0;
  },
  write(name, data) {
    const file = fileOf(name);
    if (!file.exists) file.create();
    file.write(data);
  },
  async convertToPng(from, to) {
    const { uri } = await reencodeImage({ uri: fileOf(from).uri }, SaveFormat.PNG);
    const target = fileOf(to);
    // An empty file from an interrupted run may still occupy the target's place.
    if (target.exists) target.delete();
    await new File(uri).move(target);
  },
  remove: name => fileOf(name).delete(),
  address: name => fileOf(name).uri,
};
