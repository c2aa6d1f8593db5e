// Measures how long the home page and a search block the server when there are many stories.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openStore } from '../server/collections';
import { loadSampleRecords } from '../server/seed';
import { median, report } from './_browser';
import { serve } from './_served';

const STORIES = 2000;
const ROUNDS = 5;
const TIMES = 20;
const SHELF = 'search?type=storyline&pageSize=12&nsfw=false&excludeDemonetized=true';

const CALLS = {
  'Best of the week': 'storylines/weekly-featured?nsfw=false',
  'A shelf': `${SHELF}&sortType=trending&period=today&category=fantasy`,
  'A search for words': 'search?type=storyline&pageSize=20&nsfw=false&searchTerm=the%20dragon',
};

/** Creates a data folder with this many stories, each as long as the sample stories. */
function folderOf(stories: number) {
  const folder = mkdtempSync(join(tmpdir(), 'veskara-stories-'));
  const store = openStore(folder);
  loadSampleRecords(store);
  store.database.version = 1;
  // Read before anything is added, so the copies are made from the samples and not from other
  // copies.
  const samples = store.storylines.all();
  store.together(() => {
    for (let i = 0; i < stories; i++) {
      // Leaves out the `_id`, because a copy must not claim the identity of its sample. The number
      // in the title tells the copies apart: with 30 samples, story 30 repeats sample 0 with `30`
      // at the end.
      const { _id, ...sample } = samples[i % samples.length]!;
      store.storylines.add({ ...sample, title: `${sample.title} ${i}` });
    }
  });
  store.database.close();
  return folder;
}

async function main() {
  const folders = [folderOf(0), folderOf(STORIES)];
  // Index 0 belongs to the folder without added stories and index 1 to the one with them. The same
  // order holds for `servers` and `costs`, and `compare` relies on it.
  const starts: number[][] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    for (const [i, folder] of folders.entries()) {
      const { started, stop } = await serve(folder);
      // Skips the first start, which also waits until the new data folder has been written to disk.
      if (round) starts[i]!.push(started);
      await stop();
    }
  }
  // From here one server for each folder stays up for all calls, so starting doesn't add to their
  // cost.
  const servers = await Promise.all(folders.map(serve));
  // Both servers must have settled before the first call, or work left over from the start would
  // be counted as the cost of a call.
  for (const { settled } of servers) await settled();
  const compare = (what: string, [one, other]: number[], limit: number) =>
    report(
      `${what} beside ${STORIES} stories of others against none`,
      other! / one!,
      limit,
      `${other!.toFixed(1)} to ${one!.toFixed(1)} ms`,
    );
  compare('Start', starts.map(median), 1.5);
  for (const [what, path] of Object.entries(CALLS)) {
    const costs: number[][] = [[], []];
    for (let round = 0; round < ROUNDS; round++) {
      for (const [i, { used, request }] of servers.entries()) {
        // The processor time is read before and after 20 calls made one after another, and the
        // difference is divided by 20. A rise of 60 ms therefore counts as 3 ms a call.
        const before = await used();
        for (let call = 0; call < TIMES; call++) await request(`/api/${path}`);
        costs[i]!.push(((await used()).busy - before.busy) / TIMES);
      }
    }
    // The limit is a ratio here too, but wider than for the start: a call may cost up to six times
    // as much beside 2,000 more stories.
    compare(what, costs.map(median), 6);
  }
  // The servers are stopped first, because they work in the folders that are deleted next.
  await Promise.all(servers.map(({ stop }) => stop()));
  for (const folder of folders) rmSync(folder, { recursive: true });
}

void main();
