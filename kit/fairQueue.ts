import { AsyncResource } from 'node:async_hooks';
import { clientId } from './requestContext';

interface Client {
  waiting: (() => Promise<void>)[];
  running: number;
}

/** Runs so many jobs at once. Clients take turns, and the jobs of each begin in the order in which they came. */
export class FairQueue {
  /** Whose turn is next comes first. */
  private readonly clients = new Map<string, Client>();
  private running = 0;

  /** With fewer jobs `perClient` than `atOnce`, others needn't wait for the end of one client's long jobs. */
  constructor(
    private readonly atOnce: number,
    private readonly perClient = atOnce,
  ) {}

  run<T>(job: () => T | Promise<T>): Promise<T> {
    return new Promise<T>((resolve, reject) => {
      const id = clientId();
      const client = this.clients.get(id) ?? { waiting: [], running: 0 };
      this.clients.set(id, client);
      // It begins when somebody else's job has ended, and still belongs to this client.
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
