/*
 * Runs the selection of reference videos against one limit at a time and compares both the videos
 * taken and the reasons given for those left out.
 */
import { selectUsableReferenceVideos } from './referenceVideos';

const MB = 1024 * 1024;
/**
 * Builds videos that have a length but no file size, so the size limit does not affect them.
 */
const lasting = (...seconds: number[]) => seconds.map(duration => ({ duration }));

it.each([
  [
    'skips a video over the total length, and takes a later one',
    lasting(9, 7, 5),
    { seconds: 15 },
    [9, 5],
    ['videoDurationCap'],
  ],
  [
    'counts the length of videos already in the form',
    lasting(9, 5),
    { seconds: 15, known: lasting(10.9) },
    [5],
    ['videoDurationCap'],
  ],
  ['rounds lengths down to whole seconds', lasting(15.9, 16), { seconds: 15 }, [15.9], ['videoTooLong']],
  [
    'limits only the length of each video if the model sets no limit',
    lasting(15, 15, 16),
    { seconds: null },
    [15, 15],
    ['videoTooLong'],
  ],
  [
    'takes the first videos if there are too many',
    lasting(1, 2, 3, 4),
    { places: 2 },
    [1, 2],
    ['tooManyImagesSelected'],
  ],
  [
    'leaves out files larger than 25 MB',
    [
      { duration: 1, fileSize: 25 * MB },
      { duration: 2, fileSize: 25 * MB + 1 },
    ],
    {},
    [1],
    ['videoTooLarge'],
  ],
])('selects reference videos within the limits: %s', (_, picked, limits, taken, why) => {
  // Each case overrides only the limits it tests. With 10.9 seconds known, 10 count, so 5 of 15
  // remain: 9 is skipped and 5 fits.
  const { films: videos, problems } = selectUsableReferenceVideos(picked, {
    places: 3,
    seconds: null,
    known: [],
    ...limits,
  });
  expect(videos.map(({ duration }) => duration)).toEqual(taken);
  expect(problems.map(([key]) => key.split('.').at(-1))).toEqual(why);
});
