// Measures when a new user with a slow phone and a slow network sees the first content.
import type { Browser } from '@playwright/test';
import { signInAsGuest, withAgreedTerms } from '../e2e/people';
import { createSampleId } from '../world/ids';
import { median, report, webFolder, withBrowserAndServer } from './_browser';
import { buildEmptyPage } from './_page';
import { type PageLoadMeasurements, RESOURCE_KINDS, visit } from './_slow';

const ROUNDS = 5;
const MESSAGES = 40;
/**
 * `words` and `picture` are in seconds, while `shift` is the layout shift score, which has no
 * unit.
 */
const LIMITS = { words: 3, picture: 5, shift: 0.05 };

/**
 * Takes the type from the callback of `withBrowserAndServer`, so it follows any change there.
 */
type Server = Parameters<Parameters<typeof withBrowserAndServer>[0]>[0]['server'];

const PAGES = {
  home: '/',
  'a story’s page': `/storylines/${createSampleId('storyline', 'ferrywoman')}`,
  explore: '/explore',
  music: '/music',
};

/**
 * A new context has no cache and no storage from earlier visits, which is what makes its user a
 * new one.
 */
async function newVisitor(browser: Browser) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  // The compiler adds calls of `__name` to our functions, so it must exist in the page where they run.
  await context.addInitScript('globalThis.__name = named => named');
  // The dialog with the terms of use would cover the page.
  return withAgreedTerms(context);
}

/**
 * The context is closed after the visit, so the next round starts without its cached files.
 */
async function firstVisit(browser: Browser, url: string) {
  const context = await newVisitor(browser);
  const seen = await visit(context, url);
  await context.close();
  return seen;
}

/** A returning user opens an earlier chat, with the browser's cache and storage. */
async function returnToChat(browser: Browser, server: Server) {
  const context = await newVisitor(browser);
  const page = await context.newPage();
  const { token } = await signInAsGuest(page, server);
  // Sends the request as the guest who signed in on this page, so that the chat belongs to the
  // user who returns to it.
  const post = async (path: string, body: object) => (await server.call(path, { body, token })).body.data;
  const { _id } = await post('chats', { _storylineId: createSampleId('storyline', 'ferrywoman') });
  await post(`chats/${_id}/start`, { personaName: 'Reader' });
  await server.call('/control/story', { body: { chatId: _id, messages: MESSAGES } });
  const url = `${server.url}/chats/${_id}`;
  // This first opening isn't measured. It fills the cache and the storage, and it must finish
  // before the page is closed, or the second visit would still have to load files that a returning
  // user has.
  await page.goto(url);
  // Waits for the text with the highest number, 40, as a sign that the long chat has been
  // rendered.
  await page.getByText(`I wait for night ${MESSAGES}.`).waitFor({ timeout: 60_000 });
  await page.waitForLoadState('networkidle');
  // Closes the page but not the context, since cache and storage live in the context and `visit`
  // needs them.
  await page.close();
  const seen = await visit(context, url);
  await context.close();
  return seen;
}

/**
 * The measurements are in milliseconds and the limits in seconds, so a median of 2,400 becomes
 * 2.4.
 */
const seconds = (visits: PageLoadMeasurements[], what: 'words' | 'own' | 'picture') =>
  median(visits.map(seen => seen[what])) / 1000;

async function measure(open: () => Promise<PageLoadMeasurements>) {
  const visits: PageLoadMeasurements[] = [];
  // The visits run one after another, because visits at the same time would slow each other down.
  for (let i = 0; i < ROUNDS; i++) visits.push(await open());
  return visits;
}

async function main() {
  // Measures an empty page under the same conditions. Its time shows how much of the wait no
  // application could avoid, and it is printed beside each page's result.
  const empty = await withBrowserAndServer(
    async ({ browser, server }) => {
      // One visit before the measurement, whose result is dropped, so the first counted round
      // isn't also the first use of the browser and server.
      await firstVisit(browser, server.url);
      return measure(() => firstVisit(browser, server.url));
    },
    { webDir: await buildEmptyPage() },
  );
  const emptySeconds = seconds(empty, 'words').toFixed(1);

  const tell = (name: string, visits: PageLoadMeasurements[]) => {
    // The sizes come from the first visit alone, whereas the times below are medians of all
    // rounds. They are divided by 1,000 to give KB.
    const { bytes } = visits[0]!;
    const sizes = RESOURCE_KINDS.map(kind => `${kind} ${Math.round(bytes[kind] / 1000)}`).join(', ');
    report(
      `First words on a slow line in s, ${name}`,
      seconds(visits, 'words'),
      LIMITS.words,
      `of the application itself ${seconds(visits, 'own').toFixed(1)}, of an empty page ${emptySeconds}`,
    );
    report(`Largest picture in s, ${name}`, seconds(visits, 'picture'), LIMITS.picture, `KB: ${sizes}`);
    report(`Layout shift, ${name}`, median(visits.map(({ shift }) => shift)), LIMITS.shift);
  };
  await withBrowserAndServer(
    async ({ browser, server }) => {
      // The pages are measured in sequence against one server, each with new visitors.
      for (const [name, path] of Object.entries(PAGES)) {
        tell(name, await measure(() => firstVisit(browser, server.url + path)));
      }
      tell('a chat opened again', await measure(() => returnToChat(browser, server)));
    },
    { webDir: webFolder },
  );
}

void main();
