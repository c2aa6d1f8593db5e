export interface Size {
  width: number;
  height: number;
}

const nameOf = ({ width, height }: Size) => `${width}x${height}`;
const ratioOf = ({ width, height }: Size) => Math.log(width / height);
const areaOf = ({ width, height }: Size) => Math.log(width * height);

/** Remembers sizes that a model has rejected and picks the nearest common size instead. */
export function createImageSizeChooser(common: readonly Size[]) {
  const refused = new Set<string>();
  return {
    refuse: (name: string) => void refused.add(name),

    /** As a string such as "1024x1024"; undefined when all sizes were rejected. */
    nearest(wished: Size) {
      // The aspect ratio matters more than the number of pixels.
      const distance = (size: Size) =>
        Math.abs(ratioOf(size) - ratioOf(wished)) + 0.1 * Math.abs(areaOf(size) - areaOf(wished));
      const left = [wished, ...common].filter(size => !refused.has(nameOf(size)));
      const [best] = left.toSorted((one, other) => distance(one) - distance(other));
      return best && nameOf(best);
    },
  };
}
