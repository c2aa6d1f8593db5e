/** The storyteller selects these images by their description, which can reveal the plot. */
const PICKED_BY_DESCRIPTION = ['background', 'illustration'];

/**
 * Other types come back as the same object. For the listed ones the result is a shallow copy, so
 * the caller's picture keeps its description.
 */
export function removePictureDescription<Picture extends { compositionType?: unknown }>(picture: Picture): Picture {
  if (!PICKED_BY_DESCRIPTION.includes(String(picture.compositionType))) return picture;
  const { description: _, ...shown } = picture as Picture & { description?: unknown };
  return shown as unknown as Picture;
}

/**
 * Without a story, or with `secretMode` unset, the picture passes through unchanged.
 */
export const removeSecretPictureDescription = <Picture extends { compositionType?: unknown }>(
  story: { secretMode?: boolean } | undefined,
  picture: Picture,
): Picture => (story?.secretMode ? removePictureDescription(picture) : picture);
