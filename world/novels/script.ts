/** A visual novel as it was played: its chapters, and who is seen in what mood. */
export interface Chapter {
  /** Where it plays: one of the places that its pictures are painted from. */
  place: string;
  scenes: Scene[];
}

export interface Scene {
  /** "caelan calm": who stands there, and how. */
  shows?: string;
  /** They say it themselves; what is told instead belongs to nobody. */
  says?: string;
  tells?: string;
}

/** The files of a scene, below the world's pictures and sounds. */
export const filesOf = (slug: string, { place, scenes }: Chapter, chapter: number, index: number) => {
  const { shows } = scenes[index]!;
  return {
    place: `novels/${slug}/${place}.webp`,
    figure: shows && `novels/${slug}/${shows.replace(' ', '-')}-${place}.webp`,
    voice: `novels/${slug}/${chapter + 1}-${index + 1}.mp3`,
  };
};
