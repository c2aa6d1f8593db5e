/*
 * Tests the preview player with a fake clip that writes down loads, plays and pauses in `heard`,
 * while error messages go to `told`. `begin` builds a fresh player for each test and returns
 * `report`, which plays the part of the clip sending a status.
 */
import type { AudioClipStatus } from '@/helpers/media/audioClip.types';
import { createVoicePreviewPlayer } from './voicePreview';

// Importing the module already builds the shared manager, but its clip is created only on a first
// press, so an empty mock is enough.
jest.mock('@/helpers/media/audioClip', () => ({}));

const at: AudioClipStatus = {
  isLoaded: true,
  isPlaying: false,
  currentTime: 0,
  duration: 2,
  isFinished: false,
  isFailed: false,
};
const voice = (_id: string, voiceUrl = `${_id}.mp3`) => ({ _id, samples: [{ voiceUrl }] });

function begin() {
  const heard: string[] = [];
  const told: string[] = [];
  let report: (status: AudioClipStatus) => void = () => {};
  const previews = createVoicePreviewPlayer(
    onStatus => {
      // Kept so that the test can send statuses later; it is set only once a clip has been
      // created.
      report = onStatus;
      return {
        load: url => heard.push(url),
        play: () => heard.push('play'),
        pause: () => heard.push('pause'),
        seekTo: () => {},
        release: () => {},
      };
    },
    message => told.push(message),
  );
  return { previews, heard, told, report: (status: Partial<AudioClipStatus>) => report({ ...at, ...status }) };
}

test('only the last selected voice preview plays, until it ends or its card is removed', () => {
  const { previews, heard, report } = begin();
  previews.toggle(voice('a'));
  previews.toggle(voice('b'));
  // Switching from `a` to `b` loads the new sample into the same clip, with no pause in between.
  expect([previews.current.get(), heard]).toEqual(['b', ['a.mp3', 'play', 'b.mp3', 'play']]);
  previews.leave('a');
  expect(previews.current.get()).toBe('b');
  report({ isFinished: true });
  expect(previews.current.get()).toBeNull();
  previews.toggle(voice('b'));
  previews.leave('b');
  expect([previews.current.get(), heard.at(-1)]).toEqual([null, 'pause']);
});

test('a voice that can’t be played shows an error, and one without samples does nothing', () => {
  const { previews, heard, told, report } = begin();
  previews.toggle({ _id: 'mute', samples: [] });
  expect([heard, told]).toEqual([[], []]);
  previews.toggle(voice('a', ''));
  previews.toggle(voice('a'));
  report({ isFailed: true });
  // One message is for the empty url, the other for the failed clip.
  expect([told.length, previews.current.get()]).toEqual([2, null]);
});
