/*
 * Takes up video jobs that were cut off, working from the reservations that are still pending.
 * Each one holds the prompt, inputs and amount of its job, so the generation runs again for the
 * same media and the same price.
 */
import type { ServerServices } from '../../kit/area';
import { runEachAsServer } from '../../kit/background';
import { runAsClient } from '../../kit/requestContext';
import { createPaidMediaInBackground } from '../media/paidMedia';
import { videoModels } from '../seed';
import { release } from '../users/balance';
import { createVideoModelRequest, generateVideoFiles } from './making';

export function resumeInterruptedVideoJobs(server: ServerServices) {
  const { store } = server;
  runEachAsServer(store.reservations.where({ status: 'pending' }), held => {
    const { job, amount, purposeType } = held;
    const media = store.media.get(job?.mediaId);
    const { prompt, inputSnapshot: input, _videoGenModelId } = job?.source ?? {};
    // Without the media, the prompt or the input snapshot there is nothing to generate from, so
    // the reservation is released and not left pending.
    if (!job || !media || !prompt || !input) return release(store, held);
    const call = { ...server, user: store.users.need(held._userId) };
    const model = videoModels.find(({ _id }) => _id === _videoGenModelId);
    const order = { kind: 'film', model, amount, purposeType, source: job.source, resumes: { media, held } } as const;
    // The job's id goes along as the last argument, which a newly ordered video doesn't have.
    runAsClient(held._userId, () =>
      createPaidMediaInBackground(call, order, async ({ keepJob }) =>
        generateVideoFiles(call, await createVideoModelRequest(call, media._id, prompt, input), keepJob, job.id),
      ),
    );
  });
}
