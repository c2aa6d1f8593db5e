/*
 * Takes screenshots of the visual novel in a real browser against a test server, covering normal
 * use, a guest, and several kinds of failure. The scenes run one after another and share the
 * server and the browser, but each has its own browser context, so sign-ins don't mix. Most scenes
 * use `open` to get a page with a started chat, arrange a failure if they need one, start the
 * novel and save pictures after fixed waits. The build in `dist/web` has to exist beforehand,
 * because the server is given that directory.
 */
import { mkdirSync } from 'node:fs';
import { chromium, type Page } from '@playwright/test';
import { findChromium } from './scripts/chromium.cjs';
import { startTestServer } from './server/kit/testing';
import { playUndisturbed, signIn, signInAsGuest } from './e2e/people';
import { idOf } from './server/world/ids';
import { SAMPLE_VISUAL_NOVEL } from './src/constants/exampleNovel';

const out = '/tmp/novel/shots';
// With `recursive`, parent directories are created too, and a directory that already exists is no
// error.
mkdirSync(out, { recursive: true });
(async () => {
  const server = await startTestServer({ webDir: 'dist/web' });
  // Used as the base of each context, so the pages can be opened by path alone.
  const url = server.url.replace('127.0.0.1', 'localhost');
  const browser = await chromium.launch({ executablePath: findChromium() });
  // Tells the test server how to answer requests that match the path. It has to be awaited before
  // the step that sends the request.
  const fault = (path: string, what: object) => server.call('/control/faults', { body: { path, ...what } } as never);
  // Prepares a signed-in page with a started chat and returns when the text about the visual novel
  // is visible. The chat is created through the API with the same person's token, so it belongs to
  // whoever is signed in on the page.
  const open = async (name: string, viewport: { width: number; height: number }, guest = false) => {
    const context = await browser.newContext({ viewport, baseURL: url });
    const page = await context.newPage();
    // Errors in the page are only logged under the scene's name; the scene itself goes on.
    page.on('pageerror', e => console.log(name, 'ERROR', e.message));
    const { token } = guest ? await signInAsGuest(page, server as never) : await signIn(page, server as never, `s${name}`);
    await playUndisturbed(page);
    const call = async (path: string, method: string, body?: object) => (await server.call(path, { token, method, body } as never)).body.data;
    const chat = await call('chats', 'POST', { _storylineId: idOf('storyline', 'wrong-window') });
    await call(`chats/${chat._id}/start`, 'POST', { personaName: 'Mira' });
    await page.goto(`/chats/${chat._id}`);
    await page.getByText(/visual novel/i).first().waitFor();
    return { page, call, chat, context };
  };
  const snap = (page: Page, what: string) => page.screenshot({ path: `${out}/t-${what}.png` });
  const phone = { width: 390, height: 844 };
  // Clicks the first match of the text that `open` has waited for, so it needs a page from there.
  const start = async (page: Page) => { await page.getByText(/visual novel/i).first().click(); };

  { const { page, call, chat, context } = await open('desk', { width: 1440, height: 900 });
    await start(page);
    // A locator is looked up again at each use, so it can be defined before the button exists.
    const next = page.getByRole('button', { name: 'Next scene' });
    // Taken 1.5 seconds after the start, before the wait for the first scene, to show the loading
    // state.
    await page.waitForTimeout(1500); await snap(page, 'desk-loading');
    // The button may take up to a minute to appear. The further 6 seconds let the page settle
    // before the first click.
    await next.waitFor({ timeout: 60000 }); await page.waitForTimeout(6000);
    await next.click(); await page.waitForTimeout(1000); await snap(page, 'desk-1');
    await next.click(); await page.waitForTimeout(1000); await snap(page, 'desk-2');
    await page.getByRole('button', { name: 'Close visual novel' }).click(); await page.waitForTimeout(800); await snap(page, 'desk-closed');
    await context.close(); }
  { const { page, context } = await open('cut', phone);
    // Set after `open` and before `start`, so preparing the chat is not affected. `times: 1`
    // limits it to one request.
    await fault('chats/*/messages/*/choices/*/stream/visual', { cutAfter: 2, times: 1 });
    // The first picture shows the page soon after the break, the second about 17.5 seconds after
    // the start, when a recovery would be visible.
    await start(page); await page.waitForTimeout(2500); await snap(page, 'cut-1'); await page.waitForTimeout(15000); await snap(page, 'cut-2'); await context.close(); }
  { const { page, context } = await open('poor', phone);
    // The body carries matching numbers: an estimate of 0.02 against 0.001 available, so the
    // message about credit has consistent data.
    await fault('chats/*/messages/*/choices/*/stream/visual', { status: 402, times: 1, body: { message: 'There is not enough credit.', data: { insufficientBalance: true, balanceType: 'free', estimated: 0.02, available: 0.001 } } });
    await start(page); await page.waitForTimeout(2500); await snap(page, 'poor'); await context.close(); }
  { const { page, context } = await open('broken', phone);
    await fault('chats/*/messages/*/choices/*/stream/visual', { status: 500, times: 1 });
    await start(page); await page.waitForTimeout(2500); await snap(page, 'broken'); await context.close(); }
  { const { page, context } = await open('guest', phone, true);
    await start(page); await page.waitForTimeout(5000); await snap(page, 'guest'); await context.close(); }
  // Needs neither a person nor a chat, so it makes its own context instead of calling `open`.
  { const context = await browser.newContext({ viewport: phone, baseURL: url }); const page = await context.newPage();
    await fault('visual-novel/*', { status: 500, times: 1 });
    await page.goto(`/visual-novels/${SAMPLE_VISUAL_NOVEL}`); await page.waitForTimeout(4000); await snap(page, 'page-500');
    await page.goto('/visual-novels/nothing'); await page.waitForTimeout(4000); await snap(page, 'page-404');
    // The answer is held back for 4 seconds and the picture is taken 2.5 seconds after the page
    // has loaded, to catch the waiting state.
    await fault('visual-novel/*', { delay: 4000, times: 1 });
    await page.goto(`/visual-novels/${SAMPLE_VISUAL_NOVEL}`); await page.waitForTimeout(2500); await snap(page, 'page-slow');
    await context.close(); }
  // Ends the process explicitly with code 0 after closing the browser and the server. An error in
  // a scene goes to the `catch` below, which ends it with code 1.
  await browser.close(); await server.close(); process.exit(0);
})().catch(e => { console.error(e); process.exit(1); });
