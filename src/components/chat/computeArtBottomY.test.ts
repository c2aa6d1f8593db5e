import { computeArtBottomY, hasScrolledPastNewestText } from './computeArtBottomY';

const place = { usual: 280, least: 58, before: 280, isAtEnd: false };

test.each([
  ['no picture', [], {}, 280],
  ['a picture further down', [{ top: 400, bottom: 700 }], {}, 280],
  ['a picture that has come up to the art', [{ top: 200, bottom: 500 }], {}, 188],
  ['a picture behind the header', [{ top: -100, bottom: 200 }], {}, 58],
  ['the higher of two', [{ top: 500, bottom: 700 }, { top: 150, bottom: 490 }], {}, 138], // biome-ignore format: one line a case
  ['whoever has read past it', [{ top: -400, bottom: -100 }], { before: 58 }, 58],
  ['whoever has read so far that it is no longer drawn', [], { before: 58 }, 58],
  ['the end of the story after it', [{ top: -400, bottom: -100 }], { before: 58, isAtEnd: true }, 280],
  ['whoever goes back in one leap', [{ top: 600, bottom: 900 }], { before: 58 }, 280],
])('computes where the art above the story ends: %s', (_, pictures, where, edge) => {
  expect(computeArtBottomY(pictures, { ...place, ...where })).toBe(edge);
});

test.each([
  ['the head of the opening', 0, true, false],
  ['further down in the opening', 300, true, true],
  ['the end of the story', 1160, false, false],
  ['earlier messages', 700, false, true],
])('detects whether the user has scrolled away from the newest text: %s', (_, y, isOpening, isAway) => {
  const list = { contentOffset: { y }, contentSize: { height: 2000 }, layoutMeasurement: { height: 840 } };
  expect(hasScrolledPastNewestText(list, isOpening)).toBe(isAway);
});
