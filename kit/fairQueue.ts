import { AsyncResource } from 'node:async_hooks';
import { clientId } from './requestContext';

interface Client {
  waiting: (() => Promise<void>)[];
  running: number;
}

/** Clients take turns, and the jobs of each client start in their order. */
export class FairQueue {
  /** In the order of their turns: the first client's job starts next. */
  private readonly clients = new Map<string, Client>();
  private running = 0;

  /** If `perClient` is less than `atOnce`, long jobs of one client can't block the others. */
  constructor(
    private readonly atOnce: number,
    private readonly perClient = atOnce,
  ) {}

  run<T>(job: () => T | Promise<T>): Promise<T> {
    return new Promise<T>((resolve, reject) => {
      const id = clientId();
      const client = this.clients.get(id) ?? { waiting: [], running: 0 };
      this.clients.set(id, client);
      // The job starts when another client's job ends, so its own request context must be restored.
      client.waiting.push(AsyncResource.bind(() => Promise.resolve().then(job).then(resolve, reject)));
      this.startNext();
    });
  }

  private startNext() {
    if (this.running >= this.atOnce) return;
    for (const [id, client] of this.clients) {
      if (client.running >= this.perClient) continue;
      const start = client.waiting.shift();
      if (!start) continue;
      this.clients.delete(id);
      this.clients.set(id, client);
      this.running += 1;
      client.running += 1;
      start().then(() => {
        this.running -= 1;
        client.running -= 1;
        if (!client.running && !client.waiting.length) this.clients.delete(id);
        this.startNext();
      });
      return;
    }
  }
}
