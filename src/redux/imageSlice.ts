import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GenerationJob, GenerationScreen } from '@/types/generation';

/** The one generation under way of each kind, so that it survives leaving its screen. */
export interface ImageSliceState {
  currentGenerating: GenerationJob | null;
  currentEditing: GenerationJob | null;
  currentRemoving: GenerationJob | null;
  currentGeneratingVideo: GenerationJob | null;
  currentGeneratingMusic: GenerationJob | null;
  currentGeneratingAudio: GenerationJob | null;
  currentCreatingVoice: GenerationJob | null;
}

type Kind = keyof ImageSliceState;
type NewJob = Partial<GenerationJob>;
interface Address {
  resultUrl?: string;
  url?: string;
}

const initialState: ImageSliceState = {
  currentGenerating: null,
  currentEditing: null,
  currentRemoving: null,
  currentGeneratingVideo: null,
  currentGeneratingMusic: null,
  currentGeneratingAudio: null,
  currentCreatingVoice: null,
};

const screens: Record<GenerationScreen, Kind> = {
  generate: 'currentGenerating',
  'generate-video': 'currentGeneratingVideo',
  'generate-music': 'currentGeneratingMusic',
  edit: 'currentEditing',
  'remove-background': 'currentRemoving',
};

/** A start action takes the whole job, or null to drop it. */
const start = (kind: Kind) => ({
  reducer: (state: ImageSliceState, { payload }: PayloadAction<GenerationJob | null>) => {
    state[kind] = payload;
  },
  prepare: (job?: NewJob | null) => ({
    payload: job ? { ...job, startTime: job.startTime || new Date().toISOString() } : null,
  }),
});

const clear = (kind: Kind) => (state: ImageSliceState) => {
  state[kind] = null;
};

/** Progress and results only change a job that is there: `members` says what the payload writes into it. */
const update =
  <Payload>(kind: Kind, members: (payload: Payload) => NewJob) =>
  (state: ImageSliceState, { payload }: PayloadAction<Payload>) => {
    const job = state[kind];
    if (job) Object.assign(job, members(payload));
  };

/** The members that hold something; the job keeps its own value of the others. */
const given = (members: NewJob): NewJob => Object.fromEntries(Object.entries(members).filter(([, value]) => value));

const complete = (members: NewJob): NewJob => ({ progress: 'complete', ...members });
const resultUrl = ({ resultUrl, url }: Address) => resultUrl || url;

const imageSlice = createSlice({
  name: 'image',
  initialState,
  reducers: {
    setCurrentGenerating: start('currentGenerating'),
    setCurrentEditing: start('currentEditing'),
    setCurrentRemoving: start('currentRemoving'),
    setCurrentGeneratingVideo: start('currentGeneratingVideo'),
    setCurrentGeneratingMusic: start('currentGeneratingMusic'),
    setCurrentGeneratingAudio: start('currentGeneratingAudio'),
    setCurrentCreatingVoice: start('currentCreatingVoice'),
    clearCurrentGenerating: clear('currentGenerating'),
    clearCurrentEditing: clear('currentEditing'),
    clearCurrentRemoving: clear('currentRemoving'),
    clearCurrentGeneratingVideo: clear('currentGeneratingVideo'),
    clearCurrentGeneratingMusic: clear('currentGeneratingMusic'),
    clearCurrentGeneratingAudio: clear('currentGeneratingAudio'),
    clearCurrentCreatingVoice: clear('currentCreatingVoice'),

    updateGenerationProgress: update('currentGenerating', (progress: string) => ({ progress })),
    updateEditingProgress: update('currentEditing', (progress: string) => ({ progress })),
    updateRemovingProgress: update('currentRemoving', (progress: string) => ({ progress })),
    updateVideoGenerationProgress: update(
      'currentGeneratingVideo',
      ({
        progress,
        ...rest
      }: {
        progress: string;
        message?: string;
        estimatedTimeRemaining?: number;
        mediaId?: string;
      }) => ({
        progress,
        ...given(rest),
      }),
    ),
    updateMusicGenerationProgress: update(
      'currentGeneratingMusic',
      ({ progress, ...rest }: { progress: string; message?: string; mediaId?: string }) => ({
        progress,
        ...given(rest),
      }),
    ),
    updateAudioGenerationProgress: update(
      'currentGeneratingAudio',
      ({ progress, ...rest }: { progress: string; message?: string }) => ({ progress, ...given(rest) }),
    ),
    updateVoiceCreationProgress: update(
      'currentCreatingVoice',
      ({ progress, ...rest }: { progress: string; message?: string }) => ({ progress, ...given(rest) }),
    ),
    updateVoiceCreationPreviews: update('currentCreatingVoice', ({ previews }: { previews: unknown[] }) => ({
      progress: 'previews_ready',
      previews,
      message: 'Select your voice',
    })),

    updateGenerationResult: update(
      'currentGenerating',
      ({ resultUrl, mediaId }: { resultUrl: string; mediaId?: string }) =>
        complete({ resultUrl, ...given({ mediaId }) }),
    ),
    updateEditingResult: update('currentEditing', ({ mediaId, resultUrl }: { mediaId?: string; resultUrl?: string }) =>
      complete({ mediaId, resultUrl }),
    ),
    updateRemovingResult: update(
      'currentRemoving',
      ({ mediaId, resultUrl }: { mediaId?: string; resultUrl?: string }) => complete({ mediaId, resultUrl }),
    ),
    updateVideoGenerationResult: update(
      'currentGeneratingVideo',
      (result: Address & { originalUrl?: string; thumbnailUrl?: string; duration?: number; mediaId?: string }) =>
        complete({
          resultUrl: resultUrl(result),
          originalUrl: result.originalUrl,
          thumbnailUrl: result.thumbnailUrl,
          duration: result.duration,
          ...given({ mediaId: result.mediaId }),
        }),
    ),
    updateMusicGenerationResult: update(
      'currentGeneratingMusic',
      (result: Address & { durationSeconds?: number; mediaId?: string; musicId?: string }) =>
        complete({
          resultUrl: resultUrl(result),
          durationSeconds: result.durationSeconds,
          ...given({ mediaId: result.mediaId, musicId: result.musicId }),
        }),
    ),
    updateAudioGenerationResult: update(
      'currentGeneratingAudio',
      (result: Address & { durationMs?: number; mediaId?: string; _audioGenerationId?: string }) =>
        complete({
          resultUrl: resultUrl(result),
          durationMs: result.durationMs,
          ...given({ mediaId: result.mediaId, _audioGenerationId: result._audioGenerationId }),
        }),
    ),
    updateVoiceCreationResult: update(
      'currentCreatingVoice',
      ({
        voiceId,
        name,
        sampleUrl,
        sampleScript,
        imageUrl,
      }: Partial<Record<'voiceId' | 'name' | 'sampleUrl' | 'sampleScript' | 'imageUrl', string>>) =>
        complete({ voiceId, name, sampleUrl, sampleScript, imageUrl }),
    ),

    updateCurrentScreen: (state, { payload }: PayloadAction<GenerationScreen>) => {
      const job = state[screens[payload]];
      if (job) job.currentScreen = payload;
    },
  },
});

export const {
  setCurrentGenerating,
  setCurrentEditing,
  setCurrentRemoving,
  setCurrentGeneratingVideo,
  setCurrentGeneratingMusic,
  setCurrentGeneratingAudio,
  setCurrentCreatingVoice,
  clearCurrentGenerating,
  clearCurrentEditing,
  clearCurrentRemoving,
  clearCurrentGeneratingVideo,
  clearCurrentGeneratingMusic,
  clearCurrentGeneratingAudio,
  clearCurrentCreatingVoice,
  updateGenerationProgress,
  updateEditingProgress,
  updateRemovingProgress,
  updateVideoGenerationProgress,
  updateMusicGenerationProgress,
  updateAudioGenerationProgress,
  updateVoiceCreationProgress,
  updateVoiceCreationPreviews,
  updateGenerationResult,
  updateEditingResult,
  updateRemovingResult,
  updateVideoGenerationResult,
  updateMusicGenerationResult,
  updateAudioGenerationResult,
  updateVoiceCreationResult,
  updateCurrentScreen,
} = imageSlice.actions;
export default imageSlice.reducer;
