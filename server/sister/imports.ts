/*
 * Lists what a user can import and runs the imports as stored jobs, one at a time for each user.
 * startImport adds a job and, if the user had none, starts work, which goes from job to job until
 * none is left. A queued job relies on that running worker to reach it. Finished and failed jobs
 * are removed from store.sisterJobs, which makes room for the next one.
 */
import type { SisterItem, SisterItemStatus, SisterKind } from '@/types/sisterImport';
import { runAsServer, runEachAsServer } from '../../kit/background';
import type { SimulatedDelays } from '../../kit/simulatedDelays';
import type { Store } from '../collections';
import { findImportableWorks, type Offer, type SisterImportContext } from './importableWorks';

const JOB_MS = 4000;

const canCome = ({ isHere, obstacle }: Offer) => !isHere && !obstacle;

export function listImportableItems(kind: SisterKind, reader: SisterImportContext): SisterItem[] {
  const jobs = reader.store.sisterJobs.where({ _userId: reader.user._id, kind });
  // Being here wins over an obstacle, and an obstacle over a job: a queued follow shows
  // “noProfile” once there is a block.
  const statusOf = ({ item, isHere, obstacle }: Offer): SisterItemStatus =>
    isHere ? 'imported' : (obstacle ?? jobs.find(({ items }) => items.includes(item.id))?.status ?? 'available');
  return findImportableWorks(kind, reader).map(offer => ({ ...offer.item, status: statusOf(offer) }));
}

export function startImport(store: Store, pace: SimulatedDelays, _userId: string, kind: SisterKind, items: string[]) {
  // Counted before the new job is added, which would otherwise count itself and wait with no
  // worker.
  const isBusy = store.sisterJobs.count({ _userId }) > 0;
  const { _id, status } = store.sisterJobs.add({ _userId, kind, items, status: isBusy ? 'queued' : 'running' });
  // Not awaited, so the caller gets the status at once.
  if (!isBusy) work(store, pace, _id).catch(console.error);
  return status;
}

async function work(store: Store, pace: SimulatedDelays, id: string) {
  for (let at: string | undefined = id; at; ) {
    await pace.wait(JOB_MS);
    at = runAsServer(() => finishOrGiveUp(store, at!));
  }
}

/** A failed import is dropped, so that the queue continues; the user can try again. */
function finishOrGiveUp(store: Store, id: string): string | undefined {
  try {
    return finish(store, id);
  } catch (error) {
    console.error('An import has failed:', error);
    return store.together(() => {
      // Read before the job is removed, as it is needed to find the next one.
      const _userId = store.sisterJobs.get(id)?._userId;
      store.sisterJobs.remove(id);
      const next = store.sisterJobs.one({ _userId });
      return next && store.sisterJobs.change(next._id, { status: 'running' })._id;
    });
  }
}

/** Returns the id of the user's next job, which is now running. */
function finish(store: Store, id: string): string | undefined {
  return store.together(() => {
    const job = store.sisterJobs.get(id);
    const user = store.users.get(job?._userId);
    if (!job || !user) return undefined;
    // Offers are built again at this point, since a work may have arrived or an obstacle appeared
    // while the job waited.
    for (const offer of findImportableWorks(job.kind, { store, user })) {
      if (job.items.includes(offer.item.id) && canCome(offer)) offer.bring();
    }
    store.sisterJobs.remove(id);
    const next = store.sisterJobs.one({ _userId: user._id });
    return next && store.sisterJobs.change(next._id, { status: 'running' })._id;
  });
}

export function finishInterruptedImports(store: Store) {
  // Skips the delay. The ids include queued jobs, so the next id that is returned can be ignored.
  runEachAsServer(store.sisterJobs.ids({}), id => finishOrGiveUp(store, id));
}
