/*
 * Calls every route of the API as different users and checks what no single route's test would
 * notice: leaked private texts, changes to another user's records, blocked users in lists, server
 * errors and slow answers. The routes come from the API definitions, and their input is generated
 * from the declared shapes, so a new route is covered without a change here. `beforeAll` gives Ada
 * one record of many kinds and notes their ids, which `ask` then puts into paths, queries and
 * bodies. All tests share one server and its data, so their order matters.
 */
import { performance } from 'node:perf_hooks';
import { createValidInput } from '../kit/generatedInput';
import type { InputReader } from '../kit/shape';
import { measureMachineSlowdown } from '../scripts/cpuTime';
import { createSampleId } from '../world/ids';
import { apiAreas } from './areas';
import { type DefinedRoute, listRoutesOfArea, openTestServer, type TestUser } from './testing';

/** Occurs in all of Ada's texts and in the secrets of her stories. No other user may ever receive it. */
const PRIVATE = 'PRIVATE';

/**
 * The position is the sort key: reads run before writes, and DELETE comes last, so that records
 * still exist when the other routes ask for them.
 */
const METHODS = ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'];
const CALLS_THAT_END_SESSION = ['auth/profile', 'auth/session/:sessionId'];
/**
 * Adding 5 puts these paths behind all others, whatever their method: GET auth/profile gets 0 + 5
 * = 5, while an ordinary DELETE gets 4. Otherwise the token would stop working halfway through the
 * list.
 */
const getCallOrder = ({ method, path }: DefinedRoute) =>
  METHODS.indexOf(method) + (CALLS_THAT_END_SESSION.includes(path) ? METHODS.length : 0);
const routes = apiAreas.flatMap(listRoutesOfArea).sort((a, b) => getCallOrder(a) - getCallOrder(b));
const nameOf = ({ method, path }: DefinedRoute) => `${method} ${path}`;

const server = openTestServer();
let ada: TestUser;
let bo: TestUser;
/**
 * Ids by singular name, such as "storyline" or "chat", the same names that `pathOf` and `ask`
 * derive from parameters.
 */
const idsOfAda = new Map<string, string>();

/**
 * "storylines" becomes "storyline" and "stories" becomes "story"; "media" stays as it is.
 */
const singular = (name: string) => name.replace(/ies$/, 'y').replace(/s$/, '');

/**
 * Fills the parameters of a path. A bare ":id" is named after the part before it, so "users/:id"
 * asks for "user", while ":chatId" asks for "chat". The encoding keeps an id such as "../../x"
 * within its own part of the path.
 */
const pathOf = ({ path }: DefinedRoute, id: (what: string) => string) =>
  path
    .split('/')
    .map((part, i, parts) =>
      part.startsWith(':')
        ? encodeURIComponent(id(part === ':id' ? singular(parts[i - 1]!) : part.slice(1).replace(/Id$/, '')))
        : part,
    )
    .join('/');

interface Ask {
  token?: string;
  id?: (what: string) => string;
  word?: string;
}

/**
 * Sends a generated valid request. Without an `id` function it asks for Ada's records, whoever the
 * token belongs to; a name without a known id becomes "none".
 */
async function ask(route: DefinedRoute, { token, id = what => idsOfAda.get(what) ?? 'none', word = 'word' }: Ask) {
  // A field such as "_storylineId" gets the id of "storyline"; every other text field gets `word`.
  const given = (name: string) => (/^_.*Id$/.test(name) ? id(name.slice(1, -2)) : word);
  const query = new URLSearchParams(createValidInput(route.query, given) as Record<string, string>);
  // The word is also tried as a language code, cut to 20 characters because a header can't carry
  // the very long texts. The default word keeps the valid code "en".
  const answer = await server.send(`${pathOf(route, id)}${query.size ? `?${query}` : ''}`, {
    method: route.method,
    headers: { 'X-Language-Code': word === 'word' ? 'en' : word.slice(0, 20) },
    body: route.method === 'GET' ? undefined : createValidInput(route.body, given),
    token,
  });
  return { status: answer.status, text: await answer.text() };
}

const FIELDS_CHANGED_BY_OTHERS = ['engagement', 'followerCount', 'updatedAt'];
const CALLS_WITH_RANDOM_RESULTS = ['chats/:chatId/response-options', 'music/radio/next'];
/** Statistics change when other users read Ada's works. */
const STATISTICS = ['creator-stats/profile', 'creator-stats/engagement-trends'];

/**
 * Takes a snapshot of what Ada can read, keyed by route. Routes that don't answer 200 are left
 * out, so one that stops working between two snapshots shows up as a difference.
 */
async function readAllResponsesOfAda() {
  const seen: Record<string, unknown> = {};
  for (const route of routes.filter(
    ({ method, path }) => method === 'GET' && ![...CALLS_WITH_RANDOM_RESULTS, ...STATISTICS].includes(path),
  )) {
    const { status, text } = await ask(route, { token: ada.token });
    // `JSON.parse` drops a property when this function returns undefined, at any depth, so
    // counters that others may change don't count as differences.
    const uncounted = (key: string, value: unknown) => (FIELDS_CHANGED_BY_OTHERS.includes(key) ? undefined : value);
    if (status === 200) seen[nameOf(route)] = text.startsWith('{') ? JSON.parse(text, uncounted) : text;
  }
  return seen;
}

beforeAll(async () => {
  ada = await server.member('ada');
  bo = await server.member('bo');
  const call = async (path: string, body?: object, method?: 'PUT') =>
    (await server.call(path, { token: ada.token, body, method })).body.data;
  const { _id: _userId } = await call('auth/profile');
  idsOfAda.set('user', _userId);
  // Stores a row for Ada directly, without the checks of the public routes, and remembers its id
  // under the singular name of the collection. A second row in the same collection replaces the
  // remembered id.
  const put = async (collection: string, row: object) => {
    const { body } = await server.call('/control/records', { body: { collection, row: { _userId, ...row } } });
    idsOfAda.set(singular(collection), body._id);
    return body;
  };
  // Public and approved, so that others can open the works, but in secret mode, so that their
  // prompts must not be shown.
  const secret = { secretMode: true, visibility: 'public', status: 'approved' };
  const copies = { searchFields: { en: { promptPlot: PRIVATE, promptDescription: PRIVATE } }, languageCode: 'de' };
  const ned = { name: 'Ned', visibility: 'hidden', description: 'A miller.', promptDescription: PRIVATE };
  const cast = [await put('characters', ned)];
  // Ned's id needs a name of its own, because storing Mo on the next line overwrites "character".
  idsOfAda.set('miller', cast[0]._id);
  const character = await put('characters', { ...secret, ...copies, name: 'Mo', promptDescription: PRIVATE });
  await put('media', { type: 'image', url: 'media://x.webp', description: PRIVATE });
  // Puts the private text into each place where a story could give it away: prompts, the settings
  // snapshot, media descriptions, locked and spoiler codex entries, and the draft revision. The
  // title and the summary are meant to be seen.
  await put('storylines', {
    ...secret,
    ...copies,
    dmConfigSnapshot: { name: 'Old hand', systemPrompt: PRIVATE, instruction: PRIVATE, reminder: PRIVATE },
    title: 'The Mill',
    plotSummary: 'A mill.',
    promptPlot: PRIVATE,
    media: ['background', 'illustration'].map(compositionType => ({
      _id: compositionType,
      url: 'media://covers/orrin-deep.webp',
      compositionType,
      description: PRIVATE,
    })),
    characterSnapshots: [character, ...cast],
    codex: [
      { slug: PRIVATE, title: PRIVATE, unlockable: true },
      { slug: 'b', title: 'The letter', spoiler: true, assets: [{ type: 'text', content: PRIVATE }] },
    ],
    revision: { status: 'draft', body: { title: PRIVATE } },
  });
  const chat = await call('chats', { _storylineId: idsOfAda.get('storyline') });
  idsOfAda.set('chat', chat._id);
  idsOfAda.set('history', chat._chatHistoryId);
  await call(`chats/${chat._id}/start`, { personaName: 'Ada', firstMessage: PRIVATE });
  // The first message returned is Ada's turn and the second the reply, whose text is only
  // generated by the stream request below.
  const [turn, reply] = await call(`chats/${chat._id}/messages`, { type: 'normal', content: PRIVATE });
  idsOfAda.set('message', turn._id);
  idsOfAda.set('choice', turn.choices[0]._id);
  const told = await server.send(`chats/${chat._id}/messages/${reply._id}/stream/start`, {
    token: ada.token,
    body: { mode: 'normal' },
  });
  // Waits until nothing changes by itself any more.
  await told.text();
});

it('keeps a user’s records private and unchanged when others call every route', async () => {
  const before = await readAllResponsesOfAda();
  // Two empty snapshots would be equal as well, so this makes sure that the comparison at the end
  // has something to compare.
  expect(Object.keys(before).length).toBeGreaterThan(20);
  const faults: string[] = [];
  for (const route of routes) {
    for (const [who, token] of Object.entries({ visitor: undefined, bo: bo.token })) {
      const { status, text } = await ask(route, { token });
      const isOpen = route.access === 'anyone' || route.access === 'public';
      if (status >= 500) faults.push(`${who}: ${nameOf(route)} fails`);
      // A route that isn't open must answer a visitor with exactly 401. Other refusals, such as
      // 404, would tell that the request got past the login check.
      if (!token && !isOpen && status !== 401) faults.push(`${who}: ${nameOf(route)} answers ${status}`);
      if (text.includes(PRIVATE) || text.includes(ada.email)) faults.push(`${who}: ${nameOf(route)} tells too much`);
    }
  }
  expect(faults).toEqual([]);
  // Taken again after all writes and deletions were tried by others with Ada's ids.
  expect(await readAllResponsesOfAda()).toEqual(before);
});

// Rae plays the story in a chat of her own, so unlike the test above she has a right to most
// answers, but not to the prompts in them.
it('hides the secrets of a story from its players on every route that reads data', async () => {
  const { token } = await server.member('rae');
  const call = async (path: string, body: object, method?: 'PUT') =>
    (await server.call(path, { token, body, method })).body.data;
  const chat = await call('chats', { _storylineId: idsOfAda.get('storyline') });
  await call(`chats/${chat._id}/start`, { personaName: 'Rae', firstMessage: 'It rains.' });
  const faults: string[] = [];
  let answered = 0;
  // Mo is public in secret mode. Ned is hidden and reaches Rae only through the story's character
  // snapshots.
  for (const who of ['character', 'miller']) {
    // Later entries win, so Rae's own chat and history replace Ada's, while story and media stay
    // Ada's.
    const ids = new Map([
      ...idsOfAda,
      ['chat', chat._id],
      ['history', chat._chatHistoryId],
      ['character', idsOfAda.get(who)!],
    ]);
    for (const route of routes.filter(({ method }) => method === 'GET')) {
      const { status, text } = await ask(route, { token, id: what => ids.get(what) ?? 'none' });
      if (status === 200) answered++;
      if (text.includes(PRIVATE)) faults.push(`${nameOf(route)} tells too much of ${who}`);
    }
    const path = `chats/${chat._id}/characters/${ids.get('character')}`;
    const changed = await call(path, { characterNote: 'Kind.' }, 'PUT');
    // Ned's row sets no `secretMode`, yet within this chat he must be reported as secret too.
    expect(changed.character).toMatchObject({ characterNote: 'Kind.', secretMode: true });
    expect(JSON.stringify(changed)).not.toContain(PRIVATE);
  }
  expect(faults).toEqual([]);
  // Guards against passing only because most requests were refused. Both rounds count, so a route
  // can add two.
  expect(answered).toBeGreaterThan(60);
});

/**
 * Sample pages whose answers name other users, such as the comments of a story. Any other id
 * becomes "none".
 */
const PAGES_THAT_LIST_USERS = new Map([
  ['storyline', createSampleId('storyline', 'flat-nine')],
  ['user', createSampleId('user', 'inkwell')],
  ['playlist', createSampleId('playlist', 'rainy-windows')],
  ['modelGroup', 'tallow'],
]);
const placeOf = (what: string) => PAGES_THAT_LIST_USERS.get(what) ?? 'none';

/**
 * Finds out whether a query field is required by reading a missing value: an optional reader
 * accepts it, a required one throws.
 */
const isNeeded = (read: InputReader<unknown>) => {
  try {
    read(undefined, '');
    return false;
  } catch {
    return true;
  }
};

/**
 * Returns the routes whose answer contains the user's name or id. Each route is asked twice, once
 * with a story id and once with a search for the name; other optional fields are left out, since
 * their generated values could filter the user away.
 */
async function findListsWithUser(username: string, token: string) {
  const found = new Set<string>();
  for (const route of routes.filter(({ method, path }) => method === 'GET' && path !== 'auth/block')) {
    const fields = Object.entries((route.query ?? {}) as Record<string, InputReader<unknown>>);
    for (const wanted of [/^_storylineId$/, /^(q|search|searchTerm)$/]) {
      const query = Object.fromEntries(fields.filter(([name, read]) => isNeeded(read) || wanted.test(name)));
      const { text } = await ask({ ...route, query }, { token, word: username, id: placeOf });
      if (text.includes(username) || text.includes(createSampleId('user', username))) found.add(nameOf(route));
    }
  }
  return [...found];
}

it('hides blocked users from all lists and searches', async () => {
  const { token } = await server.member('dora');
  const people = ['threemoons', 'dialtone'];
  const lists = async () => (await Promise.all(people.map(name => findListsWithUser(name, token)))).flat();
  // Shows that both users are found before they are blocked, without which the empty result below
  // would prove nothing. A route that lists both counts twice.
  expect((await lists()).length).toBeGreaterThan(15);
  for (const name of people) await server.call(`users/${createSampleId('user', name)}/block`, { token, body: {} });
  expect(await lists()).toEqual([]);
});

it('answers invalid ids without a server error on every route', async () => {
  const faults: string[] = [];
  const { token } = await server.member('cy');
  // A key that exists on every plain object, a path that climbs upwards, 80 UTF-16 units of emoji,
  // and a character that breaks URL decoding if it is decoded twice.
  for (const id of ['__proto__', '../../x', '😀'.repeat(40), '%']) {
    // Without these paths the session lasts through all four ids.
    for (const route of routes.filter(({ path }) => !CALLS_THAT_END_SESSION.includes(path))) {
      const { status } = await ask(route, { token, id: () => id });
      if (status >= 500) faults.push(`${nameOf(route)} fails on ${id}`);
    }
  }
  expect(faults).toEqual([]);
});

// Uses Ada's own token for writes and deletions as well, so tests that need her records have to
// run before this one.
it('answers unusual and very long texts quickly and without a server error on every route', async () => {
  const faults: string[] = [];
  let answered = 0;
  // Each of the three pieces is 30,000 characters long, for example 10,000 times the three
  // characters of the second, which makes 90,000 in all.
  const hostile = [' ', '"a ', '「'].map(word => word.repeat(30_000 / word.length)).join('');
  const tryOut = async (route: DefinedRoute, word: string, longest: number) => {
    const start = process.cpuUsage();
    const loop = performance.eventLoopUtilization();
    const { status } = await ask(route, { token: ada.token, word });
    // Only time on the main thread counts; images and videos are generated in workers.
    const took = Math.min(process.cpuUsage(start).user / 1000, performance.eventLoopUtilization(loop).active);
    if (status === 200) answered++;
    if (status >= 500) faults.push(`${nameOf(route)} fails on ${word.slice(0, 4)}`);
    // The slowdown is measured only when the plain limit is exceeded. At a slowdown of 1.5, a call
    // of 4000 ms still passes the limit of 3000, as 4500 are allowed.
    if (took > longest && took > longest * measureMachineSlowdown())
      faults.push(`${nameOf(route)} takes ${Math.round(took)} ms for ${word.slice(0, 4)}`);
  };
  // Routes without a body would have to carry the long text in their URL, so they get only the
  // short words.
  const wordsFor = ({ body }: DefinedRoute) => (body ? ['word', '__proto__', hostile] : ['word', '__proto__']);
  const isMediaGeneration = ({ path }: DefinedRoute) => /generate|visual|music$/.test(path);
  await Promise.all(
    routes.filter(isMediaGeneration).flatMap(route => wordsFor(route).map(word => tryOut(route, word, 30_000))),
  );
  // One call at a time, so that the work of one route isn't counted as the time of another. The
  // parallel calls above overlap and have a ten times higher limit.
  for (const route of routes.filter(one => !isMediaGeneration(one)))
    for (const word of wordsFor(route)) await tryOut(route, word, 3000);
  expect(faults).toEqual([]);
  expect(answered).toBeGreaterThan(80);
});
