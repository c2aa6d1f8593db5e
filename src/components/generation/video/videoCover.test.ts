import { withoutVideo, withVideo } from './videoCover';

const video = { _id: 'f', url: 'f.mp4', thumbnailUrl: 'still.webp' };
const media = [{ _id: 'm', url: 'first.webp' }];

it('gives the cover back that a film has replaced, as far as it was saved', () => {
  const saved = { cover: { url: 'chosen.webp' }, _customCoverMediaId: 'c', media };
  expect(withoutVideo(withVideo(saved, video), saved)).toEqual(saved);
  const withSavedVideo = withVideo(saved, video);
  expect(withoutVideo(withSavedVideo, withSavedVideo).cover).toEqual({ url: 'first.webp' });
  expect(withoutVideo(withVideo({}, video), {}).cover).toMatchObject({ url: 'still.webp' });
});
