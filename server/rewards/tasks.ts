/*
 * Keeps track of rewarded tasks and pays each of their steps into the user's ledger at most once.
 * A step is either reported with its final state or stored as pending and paid after a delay. All
 * changes of state go through `completeTaskStep`, which also keeps the `isPending` mark that
 * `payPendingTasks` uses to find tasks whose delayed payment is still due.
 */
import { MANA_MULTIPLIER } from '@/constants/money';
import { runAfterPromise, runEachAsServer } from '../../kit/background';
import type { SimulatedDelays } from '../../kit/simulatedDelays';
import type { Store } from '../collections';
import type { Documents } from '../documents/documents';
import { notify } from '../notifications/notify';
import { credit } from '../users/ledger';
import type { PaidRewardTask, RewardTask, RewardTaskStep } from './types';

/**
 * `pay` looks up the purpose by the kind of task, so a new `RewardTaskKind` needs an entry here.
 */
const LEDGER_PURPOSES = { offer: 'offerwall', survey: 'survey', ad: 'ads-watching', assistant: 'renvi-claim' } as const;

export const listPaidRewardTasks = (store: Store, _userId: string): PaidRewardTask[] =>
  store.tasks.where({ _userId }).flatMap(({ kind, about, name, steps }) => {
    // A task can mix paid steps with pending or rejected ones. Only the paid ones are kept, under
    // their old positions, and a task without any is dropped.
    const paid = Object.entries(steps).filter(([, step]) => step?.state === 'paid');
    // Ads are left out because there are new ones every day.
    return paid.length && kind !== 'ad' ? [{ kind, about, name, steps: Object.fromEntries(paid) }] : [];
  });

interface Services {
  store: Store;
  documents: Documents;
}

type Which = Pick<RewardTask, '_userId' | 'kind' | 'about'>;

export const findRewardTask = (store: Store, { _userId, kind, about }: Which) =>
  store.tasks.one({ _userId, kind, about });

/**
 * Returns the existing task with its steps if there is one, so starting the same task again
 * doesn't forget what was paid.
 */
export const findOrCreateRewardTask = (store: Store, which: Which & { name: string }): RewardTask =>
  findRewardTask(store, which) ?? store.tasks.add({ ...which, steps: {} });

/** Does nothing if the step was completed before. */
export function completeTaskStep(services: Services, taskId: string, step: number, { state, reward }: RewardTaskStep) {
  const { store } = services;
  store.together(() => {
    const task = store.tasks.need(taskId);
    const known = task.steps[step]?.state;
    // "paid" is final, and a repeated state is ignored, so a second report can't pay again. A
    // pending step can still become paid or rejected.
    if (known === 'paid' || (known && known === state)) return;
    const steps = { ...task.steps, [step]: { state, reward } };
    // `isPending` is computed from all steps, because paying step 1 must not hide that step 2
    // still waits.
    store.tasks.change(taskId, { steps, isPending: Object.values(steps).some(one => one?.state === 'pending') });
    if (state === 'paid') pay(services, task, reward);
  });
}

function pay(services: Services, { _id, _userId, kind, name }: RewardTask, reward: number) {
  const { store } = services;
  // Written as a negation so that NaN is refused too, not only zero and negative rewards.
  if (!(reward > 0)) return;
  // The ledger counts in a larger unit than the credits shown to users, hence the division. The
  // notification below uses the undivided number.
  credit(store, _userId, 'free', reward / MANA_MULTIPLIER, LEDGER_PURPOSES[kind], { _taskId: _id });
  notify(services, store.users.need(_userId), {
    type: 'finance',
    category: 'credit',
    says: 'earned',
    values: { count: reward },
    body: name,
    data: { link: '/history/transaction' },
  });
}

const SLOW_MS = 8000;

export function completeTaskStepLater(
  services: Services & { pace: SimulatedDelays },
  taskId: string,
  step: number,
  reward: number,
) {
  completeTaskStep(services, taskId, step, { state: 'pending', reward });
  // The task may have been removed during the wait, and `need` in `payPending` expects it to
  // exist, so it is looked up again first.
  runAfterPromise(services.pace.wait(SLOW_MS), () => services.store.tasks.get(taskId) && payPending(services, taskId));
}

function payPending(services: Services, taskId: string) {
  // Pays every pending step of the task, also those whose own delay hasn't ended. Their later run
  // then finds nothing pending. `Object.entries` gives the positions as text, hence `Number`.
  for (const [step, done] of Object.entries(services.store.tasks.need(taskId).steps)) {
    if (done?.state === 'pending') completeTaskStep(services, taskId, Number(step), { ...done, state: 'paid' });
  }
}

export function payPendingTasks(services: Services) {
  runEachAsServer(services.store.tasks.ids({ isPending: true }), id => payPending(services, id));
}
