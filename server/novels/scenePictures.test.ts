/*
 * Checks which reference picture reaches the artist when a character has a hidden and a visible
 * figure.
 */
import { createScenePictureGenerator } from './scenePictures';

it('doesn’t use hidden images of a character to draw a visual novel scene', async () => {
  const shown: (string | undefined)[] = [];
  const artist = {
    // Records the picture and then fails, so nothing after the drawing has to be imitated. This is
    // why the call below is expected to reject.
    act: async ({ picture }: { picture?: string }) => {
      shown.push(picture);
      throw new Error('Nothing is drawn here.');
    },
  };
  const services = { artist, files: { exists: async () => true }, reading: {} };
  const studio = createScenePictureGenerator(
    services as unknown as Parameters<typeof createScenePictureGenerator>[0],
    'bo',
  );
  const compositionType = 'foreground' as const;
  // The hidden picture comes first, so simply taking the first one would make the test fail.
  const media = [
    { _id: 'a', url: 'media://queen', hidden: true, compositionType, description: 'The drowned queen' },
    { _id: 'b', url: 'media://plain', compositionType, description: 'Ilse' },
  ];
  const place = { _id: 'p', _userId: 'bo', url: 'media://quay' };
  await expect(studio.figure({ _id: 'i', name: 'Ilse', media }, 'Ilse laughs.', place)).rejects.toThrow();
  expect(shown).toEqual(['media://plain']);
});
