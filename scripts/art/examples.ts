import sharp from 'sharp';
import { make } from '../../models/artist/studio';

/** Prompts of the example images in the empty image studio. They must match the texts in `imageGeneration.examples`. */
const prompts = {
  fox: 'A fox reading a newspaper in a bathtub',
  whale: 'A huge blue whale over the roofs of a city at night',
  dragon: 'A red dragon asleep on a pile of books in a library',
  snail: 'An astronaut riding a giant snail on the moon',
};

export const exampleImageFiles = Object.entries(prompts).map(([name, prompt]) => ({
  file: `examples/${name}.webp`,
  make: async () => {
    const size = { width: 896, height: 1152 };
    const picture = await make({ task: 'draw', prompt, ...size, composition: 'foreground', sources: [], take: '1' });
    return sharp(picture as Uint8Array)
      .resize(420)
      .webp({ effort: 6, quality: 72, smartSubsample: true })
      .toBuffer();
  },
}));
