/*
 * Tests the form functions and the price calculation on plain objects, without rendering or
 * requests. The fixtures contain one model for a single voice and one for scenes, and most cases
 * compare how the two treat the same voices, script or settings.
 */
import { getAudioGenerationPrice } from '@/helpers/media/audioGenerationRules';
import type { GenerationModel } from '@/types/media';
import type { TtsVoice } from '@/types/voice';
import {
  addVoiceToForm,
  buildAudioGenerationRequest,
  changeAudioGenerationModel,
  changeSpeechStylePicture,
  createInitialAudioGenerationForm,
  findAudioGenerationProblem,
  restoreAudioGenerationForm,
} from './audioGenerationForm';

const reader = { _id: 'reader', apiProvider: 'inworld', outputCostPerMByte: 10, markupPercent: 20 } as GenerationModel;
/**
 * Marked as default, so the initial form picks it although `reader` comes first in the list.
 */
const stage = {
  _id: 'stage',
  apiProvider: 'byteplus',
  default: true,
  outputCostPerSecond: 0.001,
  markupPercent: 20,
} as GenerationModel;
const [a, b, c, d] = ['a', 'b', 'c', 'd'].map(_id => ({ _id, name: _id })) as [TtsVoice, TtsVoice, TtsVoice, TtsVoice];
const picture = { tempPath: 'temp', url: 'url' };
const scene = createInitialAudioGenerationForm([reader, stage]);
/**
 * Joins the ids into one string, which checks both the selection and its order.
 */
const idsOf = ({ voices }: typeof scene) => voices.map(({ _id }) => _id).join('');

test('a scene takes up to three voices or a picture, and a reading takes one voice', () => {
  // Step by step: a and b are added, the second a is already known, c takes the last place and d
  // finds none. That leaves abc.
  const three = [a, b, a, c, d].reduce(addVoiceToForm, scene);
  expect(idsOf(three)).toBe('abc');
  const read = changeAudioGenerationModel(three, reader);
  // Changing to the reader keeps just the first voice, a. Adding d then replaces it, since a
  // reading has no second place.
  expect([idsOf(read), idsOf(addVoiceToForm(read, d))]).toEqual(['a', 'd']);
  // A picture and voices exclude each other in both directions: the picture empties the list, and
  // a new voice removes the picture.
  expect(changeSpeechStylePicture(three, picture)).toMatchObject({ voices: [], picture });
  expect(addVoiceToForm(changeSpeechStylePicture(three, picture), a)).toMatchObject({ voices: [a], picture: null });
});

// Each row expects the first problem found, or null. The same 2049 letters are refused for a scene
// and accepted for a reading, and a script of mere white space counts as missing.
test.each([
  ['no model', createInitialAudioGenerationForm([]), 'Hi', 'audioGen.error.noModel'],
  ['a reading without a voice', createInitialAudioGenerationForm([reader]), 'Hi', 'audioGen.error.noVoice'],
  ['no script', scene, ' \n', 'audioGen.error.noScript'],
  ['a script that is too long for a scene', scene, 'x'.repeat(2049), 'audioGen.error.promptTooLong'],
  [
    'a script of the same length is allowed for a reading',
    addVoiceToForm(createInitialAudioGenerationForm([reader]), a),
    'x'.repeat(2049),
    null,
  ],
  ['a scene without voices is allowed', scene, 'Hi', null],
])('checks the speech form for problems: %s', (_what, form, script, problem) =>
  expect(findAudioGenerationProblem(form, script)).toBe(problem),
);

test('sends only settings that the speech model supports, and restores the form from its job', () => {
  const form = {
    ...[a, b].reduce(addVoiceToForm, scene),
    controls: { speechRate: 10, loudnessRate: 0, pitchRate: -3 },
  };
  // The title is only a space, so it is left out of the body, and the script is trimmed to "Hi".
  const { body, about } = buildAudioGenerationRequest(form, ' ', ' Hi ');
  expect(body).toEqual({ _ttsModelId: 'stage', script: 'Hi', _ttsVoiceIds: ['a', 'b'], audioConfig: form.controls });
  // Starts from a form with the other model, so the result is equal only if model, voices and
  // controls all come from the job.
  expect(restoreAudioGenerationForm(about, createInitialAudioGenerationForm([reader]), [reader, stage])).toEqual(form);
  // For the reader, the list is cut to voice a, the id is sent under the singular key, and the
  // controls are left out.
  expect(buildAudioGenerationRequest(changeAudioGenerationModel(form, reader), 'Hello', 'Hi').body).toEqual({
    _ttsModelId: 'reader',
    script: 'Hi',
    title: 'Hello',
    _ttsVoiceId: 'a',
  });
});

// The reader is priced by bytes: 1000 plain letters cost 1.2, and 1000 euro signs, with three
// bytes each in UTF-8, cost 3.6. A blank script is priced like the 100-letter example, and without
// a model the price is 0.
test.each([
  [reader, 'x'.repeat(1000), 1.2],
  [reader, '€'.repeat(1000), 3.6],
  [reader, '  ', 0.12],
  [stage, 'short', 1.8],
  [stage, 'x'.repeat(400), 6],
  [stage, 'x'.repeat(2000), 14.4],
  [null, 'x', 0],
])('computes the price from the model and the length of the script', (model, script, price) =>
  expect(getAudioGenerationPrice(model, script, 'x'.repeat(100))).toBe(price),
);
