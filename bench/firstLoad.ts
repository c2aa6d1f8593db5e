// Measures how much data a new user's browser loads before the first screen.
import { report, webFolder, withBrowserAndServer } from './_browser';
import { buildEmptyPage } from './_page';

/** Compressed size of all scripts that `/` loads, in bytes. */
const scriptBytes = (webDir: string) =>
  withBrowserAndServer(
    async ({ browser, server }) => {
      const page = await browser.newPage();
      const session = await page.context().newCDPSession(page);
      await session.send('Network.enable');
      const scripts = new Set<string>();
      let bytes = 0;
      session.on('Network.responseReceived', ({ requestId, type }) => {
        if (type === 'Script') scripts.add(requestId);
      });
      session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
        if (scripts.has(requestId)) bytes += encodedDataLength;
      });
      await page.goto(server.url);
      // On a busy machine, there can be a pause between loading a script and its next request, so network idle is not
      // enough.
      await page.locator('#root').getByText(/\w/).first().waitFor({ timeout: 60_000 });
      await page.waitForLoadState('networkidle');
      await page.waitForTimeout(5000);
      return bytes;
    },
    { webDir },
  );

async function main() {
  const empty = await scriptBytes(await buildEmptyPage());
  const ours = await scriptBytes(webFolder);
  const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} KB`;
  report('First load, scripts against an empty page', ours / empty, 2.1, `${kilobytes(ours)} to ${kilobytes(empty)}`);
}

void main();
