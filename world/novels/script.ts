export interface NovelChapter {
  /** Name of the background picture. */
  place: string;
  scenes: NovelScene[];
}

export interface NovelScene {
  /** Character and mood of the portrait: "caelan calm". */
  shows?: string;
  /** Spoken text of the character shown, or else narration. */
  says?: string;
  tells?: string;
}

export const getNovelSceneFilePaths = (
  slug: string,
  { place, scenes }: NovelChapter,
  chapter: number,
  index: number,
) => {
  const { shows } = scenes[index]!;
  return {
    place: `novels/${slug}/${place}.webp`,
    figure: shows && `novels/${slug}/${shows.replace(' ', '-')}-${place}.webp`,
    voice: `novels/${slug}/${chapter + 1}-${index + 1}.mp3`,
  };
};
