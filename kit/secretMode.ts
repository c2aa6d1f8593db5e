/** The storyteller picks these by their description, which can give the story away. */
const PICKED_BY_DESCRIPTION = ['background', 'illustration'];

export function withoutSecretDescription<Picture extends { compositionType?: unknown }>(picture: Picture): Picture {
  if (!PICKED_BY_DESCRIPTION.includes(String(picture.compositionType))) return picture;
  const { description: _, ...shown } = picture as Picture & { description?: unknown };
  return shown as unknown as Picture;
}

/** A picture of a story as its players see it. */
export const shownOf = <Picture extends { compositionType?: unknown }>(
  story: { secretMode?: boolean } | undefined,
  picture: Picture,
): Picture => (story?.secretMode ? withoutSecretDescription(picture) : picture);
