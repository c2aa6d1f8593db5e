import sharp from 'sharp';

/** Height in pixels to which frames are reduced before they are compared, and number of frames that are compared. */
const [FINE, LOOKS] = [60, 6];
/**
 * Share of the movement that must stay visible. It is less than 1, so that a thing that falls out of the picture
 * doesn't cause a head to be cut off.
 */
const NEARLY_ALL = 0.85;

interface Size {
  width: number;
  height: number;
}

async function measureChanges(files: readonly (string | Uint8Array)[], { width, height }: Size, isDown: boolean) {
  const few = [...new Set(Array.from({ length: LOOKS }, (_, i) => Math.round((i * (files.length - 1)) / (LOOKS - 1))))];
  const [across, down] = [Math.ceil((FINE * width) / height), FINE];
  const all = await Promise.all(
    few.map(i => sharp(files[i]!).greyscale().resize(across, down, { fit: 'fill' }).raw().toBuffer()),
  );
  const changes = new Array<number>(isDown ? down : across).fill(0);
  for (const one of all.slice(1))
    for (let at = 0; at < one.length; at++)
      changes[isDown ? Math.floor(at / across) : at % across]! += Math.abs(one[at]! - all[0]![at]!);
  return changes;
}

/** As much as possible is cut off at the bottom, because the important things are usually at the top. */
export async function cropToMovingParts(files: readonly (string | Uint8Array)[], whole: Size, { width, height }: Size) {
  const isDown = whole.height > height;
  const changes = await measureChanges(files, whole, isDown);
  const seen = Math.floor(changes.length * (isDown ? height / whole.height : width / whole.width));
  const sums = Array.from({ length: changes.length - seen + 1 }, (_, from) =>
    changes.slice(from, from + seen).reduce((sum, one) => sum + one, 0),
  );
  const max = Math.max(...sums) * NEARLY_ALL;
  const part = sums.length > 1 ? sums.findIndex(sum => sum >= max) / (sums.length - 1) : 0;
  return {
    left: Math.round((whole.width - width) * (isDown ? 0 : part)),
    top: Math.round((whole.height - height) * (isDown ? part : 0)),
  };
}
