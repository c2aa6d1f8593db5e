import type { Server } from '../../kit/area';
import { runEachAsServer } from '../../kit/background';
import { runAs } from '../../kit/requestContext';
import { createPaidMediaInBackground } from '../media/paidMedia';
import { videoModels } from '../seed';
import { release } from '../users/balance';
import { createVideoModelRequest, makeVideo } from './making';

/** Continues to wait for remote videos that were running when the server stopped. */
export function resumeVideos(server: Server) {
  const { store } = server;
  runEachAsServer(store.reservations.where({ status: 'pending' }), held => {
    const { job, amount, purposeType } = held;
    const media = store.media.get(job?.mediaId);
    const { prompt, inputSnapshot: input, _videoGenModelId } = job?.source ?? {};
    if (!job || !media || !prompt || !input) return release(store, held);
    const call = { ...server, user: store.users.need(held._userId) };
    const model = videoModels.find(({ _id }) => _id === _videoGenModelId);
    const order = { kind: 'film', model, amount, purposeType, source: job.source, resumes: { media, held } } as const;
    runAs(held._userId, () =>
      createPaidMediaInBackground(call, order, async ({ keepJob }) =>
        makeVideo(call, await createVideoModelRequest(call, media._id, prompt, input), keepJob, job.id),
      ),
    );
  });
}
