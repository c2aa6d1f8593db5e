// Measures a player's turn on a server that stores many other chats: CPU time, memory and startup time.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { addTestMessages } from '../server/chats/fillChat';
import { addOpeningScenes, startPlaythrough } from '../server/chats/startChat';
import { openStore } from '../server/collections';
import { loadSampleRecords } from '../server/seed';
import { addUser } from '../server/users/newUser';
import { createSampleId } from '../world/ids';
import { median, report } from './_browser';
import { serve } from './_served';

const MESSAGES = 400;
const PEOPLE = 500;
const ROUNDS = 5;
const TURNS = 20;
const STORY = createSampleId('storyline', 'ferrywoman');

/** Creates a data folder with the chats of `people` users. */
function folderOf(people: number) {
  // With 0 people the folder holds just the sample records, which makes it the baseline for the
  // comparison.
  const folder = mkdtempSync(join(tmpdir(), 'veskara-records-'));
  const store = openStore(folder);
  loadSampleRecords(store);
  store.database.version = 1;
  for (let i = 0; i < people; i++) {
    store.together(() => {
      const user = addUser(store, store.accounts.add({ providers: [], lastSignInAt: '' }), `Reader ${i}`);
      const { chat } = startPlaythrough(store, user, STORY);
      addOpeningScenes(store, store.branches.need(chat._chatHistoryId), user, { personaName: 'Reader' });
      addTestMessages(store, chat._id, MESSAGES);
    });
  }
  // The store is closed before `serve` gets the same folder.
  store.database.close();
  return folder;
}

/** Starts the server with this data folder and sends messages. Returns times in milliseconds and memory in bytes. */
async function play(folder: string) {
  const { started, used, call, request, stop } = await serve(folder);
  await request('/control/speed', { full: true });
  const { idToken } = await request('/identitytoolkit.googleapis.com/v1/accounts:signUp', {});
  const chat = (await request('/api/chats', { _storylineId: STORY }, idToken)).data;
  await request(`/api/chats/${chat._id}/start`, { personaName: 'Mira' }, idToken);
  // Sends a message, takes the second entry of the answer as the reply to be streamed, and reads
  // that stream to its end. Without reading the text, the turn could count as done while the
  // server is still writing.
  const turn = async () => {
    const { data } = await request(
      `/api/chats/${chat._id}/messages`,
      { type: 'normal', content: 'I look up.' },
      idToken,
    );
    const path = `/api/chats/${chat._id}/messages/${data[1]._id}/stream/start`;
    await (await call(path, { mode: 'normal' }, idToken)).text();
  };
  // Turns make the chat longer, so this is called before the warm-up and again before the
  // measurement. Both then begin with the same requested number of messages.
  const restore = () => request('/control/story', { chatId: chat._id, messages: MESSAGES });
  await restore();
  // A warm-up whose cost isn't counted, because `before` is read after it.
  for (let i = 0; i < TURNS; i++) await turn();
  await restore();
  // `busy` keeps growing while the server runs, so the cost of the turns is a difference: from 900
  // to 1100 ms over 20 turns gives 10 ms a turn. Memory is taken as it stands after the last turn.
  const before = await used();
  for (let i = 0; i < TURNS; i++) await turn();
  const { busy, memory } = await used();
  await stop();
  return { started, turn: (busy - before.busy) / TURNS, memory: memory / 1e6 };
}

async function main() {
  const [few, many] = [folderOf(0), folderOf(PEOPLE)];
  const seen = { few: [] as Awaited<ReturnType<typeof play>>[], many: [] as Awaited<ReturnType<typeof play>>[] };
  // The two folders take turns, so that a change in the machine's speed affects both alike.
  // Running all rounds of one folder first could pass off such a change as a difference between
  // them.
  for (let i = 0; i < ROUNDS; i++) {
    seen.few.push(await play(few));
    seen.many.push(await play(many));
  }
  for (const folder of [few, many]) rmSync(folder, { recursive: true });
  // The limit applies to the ratio of the medians, not to the values themselves: 12 ms beside many
  // chats against 10 ms beside none gives 1.2, which is within 1.5. The absolute values appear
  // only in the details.
  const compare = (what: string, key: 'started' | 'turn' | 'memory', limit: number, unit: string) => {
    const [one, other] = [seen.few, seen.many].map(list => median(list.map(values => values[key])));
    report(what, other! / one!, limit, `${other!.toFixed(1)} to ${one!.toFixed(1)} ${unit}`);
  };
  const beside = `beside ${PEOPLE * MESSAGES} messages of others against none`;
  compare(`Processor time of a turn ${beside}`, 'turn', 1.5, 'ms');
  compare(`Memory ${beside}`, 'memory', 2, 'MB');
  compare(`Start ${beside}`, 'started', 1.5, 'ms');
}

void main();
