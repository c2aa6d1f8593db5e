/*
 * Opens one chat of 40 messages twice on the simulated slow phone, and prints when text and the
 * largest paint appeared, the raw paint candidates and long tasks, and each request with its times
 * and size. The chat is prepared through the server and opened once at full speed before the
 * measured visits. Init scripts belong to the context, so they also run in the pages that `visit`
 * opens.
 */
import { signInAsGuest, withAgreedTerms } from '../e2e/people';
import { idOf } from '../server/world/ids';
import { withBrowser } from './_browser';
import { visit } from './_slow';
void withBrowser(async ({ browser, server }) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  await context.addInitScript('globalThis.__name = named => named');
  await withAgreedTerms(context);
  await context.addInitScript(() => {
    (window as any).lcps = [];
    new PerformanceObserver(l => l.getEntries().forEach((e: any) => (window as any).lcps.push([Math.round(e.startTime), Math.round(e.loadTime), Math.round(e.renderTime), e.url || e.element?.textContent?.slice(0, 30), e.element?.tagName, e.size]))).observe({ type: 'largest-contentful-paint', buffered: true });
    (window as any).longs = [];
    new PerformanceObserver(l => l.getEntries().forEach((e: any) => (window as any).longs.push([Math.round(e.startTime), Math.round(e.duration)]))).observe({ type: 'longtask', buffered: true });
  });
  const page = await context.newPage();
  const { token } = await signInAsGuest(page, server);
  const post = async (path: string, body: object) => (await server.call(path, { body, token })).body.data;
  const { _id } = await post('chats', { _storylineId: idOf('storyline', 'ferrywoman') });
  await post(`chats/${_id}/start`, { personaName: 'Reader' });
  await server.call('/control/story', { body: { chatId: _id, messages: 40 } });
  const url = `${server.url}/chats/${_id}`;
  await page.goto(url);
  await page.getByText(`I wait for night 40.`).waitFor({ timeout: 60_000 });
  await page.waitForLoadState('networkidle');
  await page.close();
  for (let i = 0; i < 2; i++) {
    let told: any;
    // The timer isn't awaited, so `visit` goes on watching while the lists are read 9 seconds
    // after the navigation commits. If the visit ends sooner, `told` is still undefined when it is
    // printed.
    const seen: any = await visit(context, url, async page => { setTimeout(async () => { told = await page.evaluate(() => [(window as any).lcps, (window as any).longs]).catch(() => 0); }, 9000); });
    console.log('words', Math.round(seen.words), 'picture', Math.round(seen.picture));
    console.log(JSON.stringify(told));
    // A request that never finished has no `came` and shows -1.
    for (const r of seen.requests) console.log(Math.round(r.asked), Math.round(r.came ?? -1), Math.round(r.bytes / 1000) + 'K', r.kind, r.url.replace(server.url, '').slice(0, 110));
  }
}, { webDir: 'dist/web' });
