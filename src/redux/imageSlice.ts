/*
 * Tracks generation jobs by id and keeps, for each slot, a shortcut to its latest job. `jobs` is
 * the source and the `current…` fields are derived from it, so both change in the same action and
 * readers never see them disagree.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GenerationJob, JobSlot } from '@/types/generation';

/** Only `services/generation` writes here. */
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

/**
 * Oldest first. `filter` returns a new array, so sorting it does not reorder anything in the
 * state.
 */
export const selectGenerationJobsOfKind = ({ jobs }: ImageSliceState, slot: JobSlot) =>
  Object.values(jobs)
    .filter(job => job.slot === slot)
    .sort((a, b) => (a.startTime < b.startTime ? -1 : 1));

const imageSlice = createSlice({
  name: 'image',
  initialState,
  reducers: {
    /** Null removes a job. */
    putJobs(state, { payload }: PayloadAction<Readonly<Record<string, GenerationJob | null>>>) {
      const touched = new Set<JobSlot>();
      for (const [id, job] of Object.entries(payload)) {
        // For a removal the payload is null, so the slot has to be read from the stored job before
        // the job is deleted.
        const slot = job?.slot ?? state.jobs[id]?.slot;
        if (slot) touched.add(slot);
        if (job) state.jobs[id] = job;
        else delete state.jobs[id];
      }
      // Runs after all changes, once per slot. If jobs started at 10 and 20 share a slot, the
      // second is current; removing it brings back the first, and removing both gives null.
      for (const slot of touched) state[slot] = selectGenerationJobsOfKind(state, slot).at(-1) ?? null;
    },
    /** Jobs belong to one user, so they are cleared when the user changes. */
    forgetJobs: () => initialState,
  },
});

export const { putJobs: updateGenerationJobs, forgetJobs: clearGenerationJobs } = imageSlice.actions;
export default imageSlice.reducer;
