/*
 * Checks the start order of queued jobs, the limit per client and recovery after a failure. Jobs
 * from `openQueue` stay open until `endNext` ends the oldest, so the test decides when a slot
 * becomes free.
 */
import { FairQueue } from './fairQueue';
import { clientId, runAsClient } from './requestContext';

function openQueue(atOnce: number, perClient?: number) {
  const queue = new FairQueue(atOnce, perClient);
  const begun: string[] = [];
  const ends: (() => void)[] = [];
  const add = (client: string, name: string) =>
    runAsClient(client, () =>
      queue.run(async () => {
        // Read inside the job, to show that it runs as its own client even when another client's
        // job made room.
        begun.push(`${clientId()} ${name}`);
        await new Promise<void>(end => ends.push(end));
        return name;
      }),
    );
  const endNext = async () => {
    ends.shift()!();
    // Lets pending promise callbacks run, so that the next job has begun before the caller looks.
    await new Promise(setImmediate);
  };
  return { queue, begun, add, endNext };
}

it('alternates between clients, and runs the jobs of each client in order', async () => {
  const { begun, add, endNext } = openQueue(1);
  const all = [1, 2, 3].map(n => add('ada', `${n}`));
  all.push(add('bo', '1'), add('cy', '1'), add('bo', '2'));
  await new Promise(setImmediate);
  while (begun.length < all.length) await endNext();
  await endNext();
  // Ada is alone when her first job starts, so she is still in front for `ada 2` and only then
  // goes behind bo and cy.
  expect(begun).toEqual(['ada 1', 'ada 2', 'bo 1', 'cy 1', 'ada 3', 'bo 2']);
  expect(await Promise.all(all)).toEqual(['1', '2', '3', '1', '1', '2']);
});

it('keeps a slot free for other clients while one client has a hundred long jobs', async () => {
  const { begun, add, endNext } = openQueue(3, 2);
  const hundred = Array.from({ length: 100 }, (_, n) => add('ada', `${n}`));
  void add('bo', 'short');
  await new Promise(setImmediate);
  expect(begun).toEqual(['ada 0', 'ada 1', 'bo short']);
  while (begun.length < 101) await endNext();
  await endNext();
  await endNext();
  await Promise.all(hundred);
});

it('continues with the next job after a job fails', async () => {
  const queue = new FairQueue(1);
  const fail = () => {
    throw new Error('broken');
  };
  // With a single slot, a failed job that kept it would leave the next call waiting forever.
  for (const _ of [1, 2]) await expect(queue.run(fail)).rejects.toThrow('broken');
  expect(await queue.run(() => 'next')).toBe('next');
});
