import { addVideoCover, removeVideoCover } from './videoCover';

const video = { _id: 'f', url: 'f.mp4', thumbnailUrl: 'still.webp' };
const media = [{ _id: 'm', url: 'first.webp' }];

it('gives the cover back that a film has replaced, as far as it was saved', () => {
  const saved = { cover: { url: 'chosen.webp' }, _customCoverMediaId: 'c', media };
  expect(removeVideoCover(addVideoCover(saved, video), saved)).toEqual(saved);
  const withSavedVideo = addVideoCover(saved, video);
  expect(removeVideoCover(withSavedVideo, withSavedVideo).cover).toEqual({ url: 'first.webp' });
  expect(removeVideoCover(addVideoCover({}, video), {}).cover).toMatchObject({ url: 'still.webp' });
});
