/*
 * Checks that taking a film off a cover brings back what was saved.
 */
import { withFilm, withoutFilm } from './videoCover';

const film = { _id: 'f', url: 'f.mp4', thumbnailUrl: 'still.webp' };
const media = [{ _id: 'm', url: 'first.webp' }];

it('gives the cover back that a film has replaced, as far as it was saved', () => {
  const saved = { cover: { url: 'chosen.webp' }, _customCoverMediaId: 'c', media };
  expect(withoutFilm(withFilm(saved, film), saved)).toEqual(saved);
  // With the film itself saved, the first picture becomes the cover; with nothing saved, the
  // film's still does.
  const withSavedFilm = withFilm(saved, film);
  expect(withoutFilm(withSavedFilm, withSavedFilm).cover).toEqual({ url: 'first.webp' });
  expect(withoutFilm(withFilm({}, film), {}).cover).toMatchObject({ url: 'still.webp' });
});
