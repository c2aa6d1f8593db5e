/*
 * Tests the pure functions that validate, fill and convert the voice form. Most cases start from a
 * blank form and change just the fields in question, so the expected result depends on those
 * alone. A stored voice and a job factory serve as the shared data for the tests of previews,
 * merging and saving.
 */
import type { GenerationJob } from '@/types/generation';
import type { TtsVoice, VoiceForm } from '@/types/voice';
import {
  applyVoiceDescription,
  createEmptyVoiceForm,
  createVoiceCloneBody,
  createVoiceJobData,
  fillVoiceFormFromJob,
  findVoiceCloneProblem,
  findVoiceDesignProblem,
  formatRecordingInfo,
  listVoicePreviews,
  voiceToForm,
} from './voiceForm';

/**
 * The region is dropped from the language code, so this form has the language "pt".
 */
const blank = createEmptyVoiceForm('pt-BR');
/**
 * Exactly the minimum length: the cases below cut off one character to get 29, which is too short.
 */
const words = 'x'.repeat(30);
const MB = 1024 * 1024;

// Each case breaks one rule. In the last one, 29 letters and 3 spaces make 32 characters, but the
// preview text is trimmed before it is counted.
test.each<[Partial<VoiceForm>, string | null]>([
  [{ designPrompt: words, previewText: words }, null],
  [{ designPrompt: `${words}\n\tagain`, previewText: words }, null],
  [{ designPrompt: words.slice(1), previewText: words }, 'voiceEdit.designPromptMinLength'],
  [{ designPrompt: 'x'.repeat(251), previewText: words }, 'voiceEdit.designPromptMaxLength'],
  [{ designPrompt: `${words}é`, previewText: words }, 'voiceEdit.designPromptEnglishOnly'],
  [{ designPrompt: words, previewText: `${words.slice(1)}   ` }, 'voiceEdit.previewTextMinLength'],
])('validation of the voice design form %j', (form, problem) =>
  expect(findVoiceDesignProblem({ ...blank, ...form })).toBe(problem),
);

/**
 * It has no size, so each case that uses it adds its own.
 */
const file = { uri: 'blob:me', name: 'me.mp3' };
// The columns are the case name, the form changes, the stored voice, the length in seconds and the
// expected problem. The name "Me" is filled in unless a case replaces it. A length of 0 means that
// it isn't known yet, which is not a problem: 4,000,000 bytes are about 3.81 MB and pass.
test.each<[string, Partial<VoiceForm>, Partial<TtsVoice> | undefined, number, string | null]>([
  ['no name', { name: ' ' }, undefined, 0, 'voiceEdit.nameRequired'],
  ['no recording', {}, undefined, 0, 'voiceEdit.noRecording'],
  ['no new recording, but a stored one', {}, { references: { voiceUrl: 'me.mp3' } }, 0, null],
  ['a voice of the type "fixed" needs no recording', {}, { type: 'fixed' }, 0, null],
  [
    'a recording of 4 MB is too large',
    { recording: { ...file, size: 4 * MB } },
    undefined,
    5,
    'voiceEdit.recordingTooLarge',
  ],
  [
    'a recording just under 4 MB whose length is unknown',
    { recording: { ...file, size: 4_000_000 } },
    undefined,
    0,
    null,
  ],
  [
    'a recording of 9.99 seconds is too short',
    { recording: { ...file, size: MB } },
    undefined,
    9.99,
    'voiceEdit.recordingLength',
  ],
  ['a recording of 90 seconds is long enough', { recording: { ...file, size: MB } }, undefined, 90, null],
])('validation of a voice clone form: %s', (_what, form, voice, seconds, problem) =>
  expect(findVoiceCloneProblem({ ...blank, name: 'Me', ...form }, voice as TtsVoice, seconds)).toBe(problem),
);

/**
 * It has no gender, age group or description, so the tests also show which defaults fill the gaps.
 */
const stored: TtsVoice = {
  _id: 'v',
  type: 'design',
  name: 'Saltbeard',
  visibility: 'hidden',
  samples: [{ voiceUrl: 'own.wav', transcription: 'Ahoy.' }],
  inworldVoiceId: 'own',
  ttsModels: [{ outputCostPerMByte: 10 }],
};
/**
 * Builds a job as it would be stored for a design form. The argument comes last and can replace
 * each of the fields.
 */
const job = (about: object): GenerationJob => ({
  ...createVoiceJobData({ ...blank, designPrompt: 'An old sailor' }, 'design'),
  id: '1',
  slot: 'currentCreatingVoice',
  progress: 'previews_ready',
  startTime: '',
  ...about,
});

// The second job repeats the ID "own" with an empty URL. That entry is dropped and the stored
// voice comes first. The form takes "hidden" from the voice, while "female" is the default of the
// empty form.
test('voice previews include the stored voice and all generated ones, without duplicates', () => {
  const tried = [{ previews: [{ voiceId: 'a', audioUrl: 'a.wav' }] }, { previews: [{ voiceId: 'own', audioUrl: '' }] }];
  expect(listVoicePreviews(stored, tried.map(job)).map(({ voiceId }) => voiceId)).toEqual(['own', 'a']);
  expect(voiceToForm(stored)).toMatchObject({
    chosenId: 'own',
    visibility: 'hidden',
    gender: 'female',
    script: 'Ahoy.',
  });
});

// The job carries another ID and a local cover, and neither of them may get into the form.
test('a voice form is filled from a generation job but keeps its own voice ID', () => {
  const made = job({ _id: 'another', name: 'Bo', cover: { uri: 'blob:gone' } });
  expect(fillVoiceFormFromJob(made, { ...blank, _id: 'v' })).toEqual({
    ...blank,
    _id: 'v',
    name: 'Bo',
    designPrompt: 'An old sailor',
  });
});

// The first sample keeps its sound and gets the new script, and fields that the form doesn't know,
// such as ttsModels, survive. The old cover is sent only if no new one was uploaded.
test('an edited voice is saved with all its fields and the uploaded files', () => {
  const form = { ...voiceToForm(stored), script: 'Land!', imageUrl: 'old.webp' };
  const sent = { audioUrl: 'me.mp3', tempAudioPath: 'tmp/me', coverUrl: 'new.webp', tempCoverPath: 'tmp/new' };
  expect(createVoiceCloneBody(form, stored, sent)).toMatchObject({
    ...sent,
    _id: 'v',
    ttsModels: stored.ttsModels,
    samples: [{ voiceUrl: 'own.wav', transcription: 'Land!' }],
  });
  expect(createVoiceCloneBody(form, stored, {})).toMatchObject({ imageUrl: 'old.webp' });
});

// The second description mentions neither gender nor age, so both go back to the defaults. In the
// third step "female" differs from what the old description gives, so it counts as the user's
// choice and stays, while the age still follows the text.
test('a voice description sets the fields that it mentions, unless the user has changed them', () => {
  const described = (form: VoiceForm, text: string) => ({ ...form, ...applyVoiceDescription(form, text) });
  const old = described(blank, 'An old fisherman with a dry, kind voice');
  expect(old).toMatchObject({ gender: 'male', ageGroup: 'senior' });
  expect(described(old, 'A warm voice')).toMatchObject({ gender: 'female', ageGroup: 'young-adult' });
  const chosen: VoiceForm = { ...old, gender: 'female' };
  expect(described(chosen, 'A middle-aged man')).toMatchObject({ gender: 'female', ageGroup: 'middle-age' });
});

test('a recording’s size and length are rounded and checked against the limits', () =>
  expect(formatRecordingInfo(3.254 * MB, 42.504)).toEqual({
    megabytes: 3.25,
    length: 42.5,
    isLight: true,
    isLong: true,
  }));
