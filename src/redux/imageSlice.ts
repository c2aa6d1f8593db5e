import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GenerationJob, JobSlot } from '@/types/generation';

/** Everything that is made or was just made for somebody, and the newest of each kind. `services/generation` alone writes here. */
export interface ImageSliceState extends Record<JobSlot, GenerationJob | null> {
  jobs: Readonly<Record<string, GenerationJob>>;
}

const initialState: ImageSliceState = {
  jobs: {},
  currentGenerating: null,
  currentEditing: null,
  currentRemoving: null,
  currentAutoRemoving: null,
  currentEditAutoRemoving: null,
  currentGeneratingVideo: null,
  currentGeneratingMusic: null,
  currentGeneratingAudio: null,
  currentCreatingVoice: null,
};

/** The jobs of one kind, the oldest first. */
export const jobsIn = ({ jobs }: ImageSliceState, slot: JobSlot) =>
  Object.values(jobs)
    .filter(job => job.slot === slot)
    .sort((a, b) => (a.startTime < b.startTime ? -1 : 1));

const imageSlice = createSlice({
  name: 'image',
  initialState,
  reducers: {
    /** Jobs as they are now, by their ids; null for one that was put away. */
    putJobs(state, { payload }: PayloadAction<Readonly<Record<string, GenerationJob | null>>>) {
      const touched = new Set<JobSlot>();
      for (const [id, job] of Object.entries(payload)) {
        const slot = job?.slot ?? state.jobs[id]?.slot;
        if (slot) touched.add(slot);
        if (job) state.jobs[id] = job;
        else delete state.jobs[id];
      }
      for (const slot of touched) state[slot] = jobsIn(state, slot).at(-1) ?? null;
    },
    /** They belong to whoever asked for them. */
    forgetJobs: () => initialState,
  },
});

export const { putJobs, forgetJobs } = imageSlice.actions;
export default imageSlice.reducer;
