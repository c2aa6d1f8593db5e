/**
 * Chooses the size to request from an image service: the wished size comes first, and after
 * `refuse` the closest remaining common size, with refusals kept as long as the chooser lives.
 */
export interface ImageSize {
  width: number;
  height: number;
}

const nameOf = ({ width, height }: ImageSize) => `${width}x${height}`;
const ratioOf = ({ width, height }: ImageSize) => Math.log(width / height);
const areaOf = ({ width, height }: ImageSize) => Math.log(width * height);

export function createImageSizeChooser(common: readonly ImageSize[]) {
  const refused = new Set<string>();
  return {
    refuse: (name: string) => void refused.add(name),

    /** Returns the nearest size that was not rejected, such as "1024x1024"; undefined if there is none. */
    nearest(wished: ImageSize) {
      // Logarithms make twice as wide and half as wide equally far away. The shape outweighs the
      // area: for 90x160, 1024x1792 scores about 0.50 and 1024x1536 about 0.64.
      const distance = (size: ImageSize) =>
        Math.abs(ratioOf(size) - ratioOf(wished)) + 0.1 * Math.abs(areaOf(size) - areaOf(wished));
      const left = [wished, ...common].filter(size => !refused.has(nameOf(size)));
      const [best] = left.toSorted((one, other) => distance(one) - distance(other));
      return best && nameOf(best);
    },
  };
}
