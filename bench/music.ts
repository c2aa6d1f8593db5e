// Measures a queue of a thousand songs: opening its page, playing it, and showing it in the player.
import { playUndisturbed, signIn } from '../e2e/people';
import type { MusicTrack } from '../src/types/music';
import { measureLongestTaskMs, median, report, withBrowserAndServer } from './_browser';

/**
 * Each song needs its own `_id` and title below, because the sample playlist is repeated until it
 * fills this number.
 */
const SONGS = 1000;
const ROUNDS = 5;

void withBrowserAndServer(async ({ browser, server }) => {
  // The keys serve twice: `measure` finds its list of times by the step's name, and the report
  // prints that name. A step that is measured but not listed here would throw at the `push`.
  const steps: Record<string, number[]> = {
    'its page opens': [],
    'it plays': [],
    'the player opens': [],
    'the next song comes': [],
  };
  for (let round = 0; round < ROUNDS; round++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    // Init scripts run in documents that load afterwards, so this must come before the first
    // navigation.
    await context.addInitScript('globalThis.__name = named => named');
    const page = await context.newPage();
    const { token } = await signIn(page, server, 'listener');
    await playUndisturbed(page);
    const button = (name: string) => page.getByRole('button', { name, exact: true });

    const { playlists } = (await server.call('music/playlists/discover?pageSize=50', { token })).body.data;
    const { _id, title } = playlists.find(({ title }: { title: string }) => title === 'Getaway Music');
    const { data } = (await server.call(`music/playlists/${_id}`, { token })).body;
    // Goes round the real tracks with the remainder: if the playlist has 12 tracks, song 12 copies
    // track 0 again, but is called `Song 12`.
    const tracks = Array.from({ length: SONGS }, (_, i): MusicTrack => {
      const song = data.tracks[i % data.tracks.length];
      return { ...song, _id: `song${i}`, songTitle: `Song ${i}` };
    });
    const isAsked = ({ pathname }: URL) => pathname.endsWith(`/music/playlists/${_id}`);
    // Must be in place before the page is opened, so that the playlist arrives with the long list.
    // Requests with another path still reach the server.
    await page.route(isAsked, route => route.fulfill({ json: { data: { ...data, tracks } } }));

    await page.goto(`${server.url}/music`);
    const card = page.getByRole('link', { name: new RegExp(`^${title}, `) }).first();
    await card.waitFor();
    // Lets the work of loading the page end, so that it isn't counted in the first step.
    await page.waitForTimeout(1500);
    // The steps build on each other and must run in this order: the song can be played after its
    // page is open, and the player shows what is playing. The inner function drops the result of
    // `act`, so a step may return anything.
    const measure = async (step: string, act: () => Promise<unknown>) =>
      steps[step]!.push(await measureLongestTaskMs(page, async () => void (await act()), 800));
    await measure('its page opens', async () => {
      await card.click();
      await button(`Play: ${title}`).waitFor();
    });
    await measure('it plays', async () => {
      await button(`Play: ${title}`).click();
      await button(`Pause: ${title}`).waitFor();
    });
    await measure('the player opens', async () => {
      await button('Show what is playing').last().click();
      await page.getByRole('dialog', { name: 'Now playing' }).waitFor();
    });
    await measure('the next song comes', () => button('Next').last().click());
    await context.close();
  }
  for (const [step, times] of Object.entries(steps)) {
    // Takes the median of the rounds, so one disturbed round doesn't decide the result; the
    // rounded single times follow as details.
    report(`Longest task in ms when ${step}, with ${SONGS} songs`, median(times), 50, times.map(Math.round).join(', '));
  }
});
