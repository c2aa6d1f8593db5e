/*
 * Checks which cover a record gets back when its video is removed: the saved one, the chosen one,
 * a picture of the record or the still image.
 */
import { addVideoCoverToRecord, removeVideoCover } from './videoCover';

const video = { _id: 'f', url: 'f.mp4', thumbnailUrl: 'still.webp' };
const media = [{ _id: 'm', url: 'first.webp' }];

it('restores the cover that a video has replaced', () => {
  const saved = { cover: { url: 'chosen.webp' }, _customCoverMediaId: 'c', media };
  expect(removeVideoCover(addVideoCoverToRecord(saved, video), saved)).toEqual(saved);
  const withVideo = addVideoCoverToRecord(saved, video);
  // The saved record has the video too, so its cover is just the still and `chosenUrl` is used.
  expect(removeVideoCover(withVideo, withVideo, 'chosen.webp').cover).toEqual({ url: 'chosen.webp' });
  expect(removeVideoCover(withVideo, withVideo).cover).toEqual({ url: 'first.webp' });
  const unsaved = { cover: { url: 'first.webp' }, media };
  expect(removeVideoCover(withVideo, unsaved, 'chosen.webp').cover).toEqual({ url: 'chosen.webp' });
  // Without any picture, the still remains.
  expect(removeVideoCover(addVideoCoverToRecord({}, video), {}).cover).toMatchObject({ url: 'still.webp' });
});
