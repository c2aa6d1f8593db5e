/*
 * Checks which pictures and clips are offered as references for a manga page or video beat, and
 * what is sent for the selected ones. Each test builds its scenes, lists the references, toggles
 * some by key and compares the result. The order of the lists is part of what is checked.
 */
import type { MangaPage, VideoScene, VideoSceneBeat } from '@/types/message';
import {
  createSelectedReferencesRequestBody,
  getInitiallySelectedReferences,
  listMangaPageReferences,
  listReferencesForRegeneration,
  listReferencesForVideoEdit,
  listSelectedReferencePictureUrls,
  sortMediaReferences,
  toggleMediaReference,
} from './mediaReferences';

/**
 * The number also yields the media ID and URLs, so beat 2 has 'clip2' and can be recognised in the
 * expected keys.
 */
const beat = (beatNumber: number, more: Partial<VideoSceneBeat> = {}): VideoSceneBeat => ({
  beatNumber,
  status: 'completed',
  _mediaId: `clip${beatNumber}`,
  mediaSnapshot: { url: `${beatNumber}.webm`, thumbnailUrl: `${beatNumber}.webp` },
  ...more,
});
const video = (_id: string, ...beats: VideoSceneBeat[]): VideoScene => ({ _id, status: 'completed', beats });

test('a manga page is redrawn from its current version, with the selected references', () => {
  const drawn = (pageNumber: number, url: string): MangaPage => ({
    pageNumber,
    status: 'completed',
    mediaSnapshot: { url },
  });
  // 'finn' is both a character and an image of the last request, but is expected only once, with
  // the character's name.
  const page = {
    ...drawn(1, 'page1'),
    characters: [{ url: 'finn', name: 'Finn' }],
    genInput: { prompt: '', images: ['finn', 'place'] },
  };
  // Page 3 is still generating, so it must not be offered although it has a picture.
  const pages = [page, drawn(2, 'page2'), { ...drawn(3, 'page3'), status: 'generating' as const }];
  const references = listMangaPageReferences({ _id: 's', status: 'completed', pages }, page);
  expect(references.map(({ key, isLocked, label }) => [key, Boolean(isLocked), label])).toEqual([
    ['page1', true, undefined],
    ['finn', false, 'Finn'],
    ['page2', false, undefined],
    ['place', false, undefined],
  ]);
  const first = getInitiallySelectedReferences(references);
  // The page itself is locked and left out of the URLs, so the initial selection sends none.
  expect(listSelectedReferencePictureUrls(references, first)).toEqual([]);
  // Toggling the locked 'page1' has no effect: it still comes first below, followed by the
  // selected 'place' and then the unselected ones.
  const chosen = toggleMediaReference(references, toggleMediaReference(references, first, 'place'), 'page1');
  expect(sortMediaReferences(references, chosen).map(({ key }) => key)).toEqual(['page1', 'place', 'finn', 'page2']);
  expect(listSelectedReferencePictureUrls(references, chosen)).toEqual(['place']);
});

test('a clip is regenerated with its original references, or else with the previous clip', () => {
  const scene = video('a', beat(1), beat(2, { characters: [{ url: 'finn', name: 'Finn' }] }), beat(3));
  const keys = (one: VideoSceneBeat) =>
    listReferencesForRegeneration(scene, [scene], one).map(({ key, label }) => [key, label]);
  // The first beat has no predecessor to refer to.
  expect(keys(scene.beats![0]!)).toEqual([]);
  expect(keys(scene.beats![2]!)).toEqual([['regen-vid-clip2', 'Beat 2']]);
  // The original references replace the previous clip: 'clip1' is expected, not 'clip2'. The name
  // 'Finn' comes from beat 2 of the scene, as this beat has no characters itself.
  expect(keys(beat(3, { genInput: { referenceImageUrls: ['finn'], referenceVideoIds: ['clip1'] } }))).toEqual([
    ['regen-img-0-finn', 'Finn'],
    ['regen-vid-clip1', 'Beat 1'],
  ]);
  // The previous beat still has a clip URL, but its status is 'failed', so it isn't used.
  const broken = video('b', beat(1, { status: 'failed' }), beat(2));
  expect(listReferencesForRegeneration(broken, [broken], broken.beats![1]!)).toEqual([]);
});

test('editing a clip always references the clip itself, and other clips up to the limit', () => {
  const scenes = [
    video('a', beat(1), beat(2)),
    video('b', beat(3, { characters: [{ url: 'finn', name: '' }] }), beat(4)),
  ];
  // The current clip comes first. The others are labelled with the position of their scene, and a
  // character without a name gets a general label.
  const references = listReferencesForVideoEdit(scenes, scenes[1]!.beats![1]!);
  expect(references.map(({ label }) => label)).toEqual([
    'Beat 4 (current)',
    '1 · Beat 1',
    '1 · Beat 2',
    '2 · Beat 3',
    'Character',
  ]);
  const max = { video: 3, image: 9 };
  // The current clip takes one of three places, clips 3 and 1 the others. Clip 2 would be the
  // fourth and is refused, and the last toggle can't remove the locked current clip.
  const chosen = ['pick-vid-clip3', 'pick-vid-clip1', 'pick-vid-clip2', 'current-clip4'].reduce(
    (now, key) => toggleMediaReference(references, now, key, max),
    getInitiallySelectedReferences(references),
  );
  // The IDs follow the order of the references, not the order of selection.
  expect(createSelectedReferencesRequestBody(references, chosen)).toEqual({
    referenceVideoIds: ['clip4', 'clip1', 'clip3'],
    referenceImageUrls: [],
  });
  // With no picture among the references the field is left out, while an empty list above means
  // that pictures were offered but none was selected.
  expect(createSelectedReferencesRequestBody(references.slice(0, 1), chosen).referenceImageUrls).toBeUndefined();
});
