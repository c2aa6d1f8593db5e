/*
 * Takes a musician's own songs and playlists through uploading, editing, publishing and
 * reordering, and the player through the loss of its playlist. The pages are used as a person
 * would use them, while calls with the user's token prepare data, act as another device or read
 * what was really saved. Refusals and delays are registered right before the request they are
 * meant for.
 */
import type { Page } from '@playwright/test';
import { createSilentMp3 } from '../kit/silentMp3';
import { expect, expectAccessible, test } from './fixtures';
import { signIn } from './people';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

/**
 * Picks a file through the browser's file dialog, with a generated silent recording of the given
 * length as its content. The file name matters too, because the song's first title is taken from
 * it.
 */
async function choose(page: Page, name: string, seconds: number) {
  // The wait starts before the click and is awaited after it, as the event could otherwise pass
  // unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload audio').first().click();
  await (await chooser).setFiles({ name, mimeType: 'audio/mpeg', buffer: createSilentMp3(seconds) });
}

test('a song can be uploaded, described, and added to an album that is then published', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'singer');
  // Makes the server refuse a single request with the given body, so that repeating the same
  // action succeeds.
  const refuse = (path: string, body: object) =>
    server.call('/control/faults', { body: { path, status: 400, times: 1, body } });
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/creation/music-gallery');
  // 601 seconds is one second more than ten minutes and must be refused, while the song of 70
  // seconds below is accepted.
  await choose(page, 'Endless.mp3', 601);
  await expect(page.getByText('This track is too long.')).toBeVisible();
  await choose(page, 'Low Tide.mp3', 70);

  const title = page.getByRole('textbox', { name: 'Song Title' });
  await expect(title).toHaveValue('Low Tide');
  await title.fill('High Tide');
  // The changed title isn't saved yet, so going back must ask first. Staying keeps both the edit
  // page and the new title, which the gallery shows after saving.
  await page.goBack();
  await button(page, 'Stay').click();
  await expect(page).toHaveURL(/\/edit$/);
  await button(page, 'Save').click();
  await expect(page.getByText('Please pick at least one genre')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Folk' }).click();
  // Set after the complaint about the genre, so that it meets the complete form. The second Save
  // then succeeds without filling in anything again.
  await refuse('music/tracks/*', { message: 'Not now.' });
  await button(page, 'Save').click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Save').click();
  await expect(button(page, /^High Tide/)).toBeVisible();
  await expectAccessible(page);

  await button(page, 'New Album').click();
  await page.getByRole('textbox', { name: 'Album title' }).fill('Tides');
  await button(page, 'Create').click();
  await button(page, 'Add tracks').click();
  await page.getByRole('checkbox', { name: /^High Tide/ }).click();
  await button(page, 'Add 1 track').click();
  // The album now holds the user's only song, so there is nothing left to offer.
  await expect(page.getByText('All your tracks are already here')).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, 'Remove: High Tide')).toBeVisible();

  // The refusal names a category, which the page has to turn into readable words: "hate" becomes
  // "Hate speech".
  await refuse('music/playlists/*', { message: 'No.', data: { flagged: { value: 'Tides', categories: ['hate'] } } });
  await button(page, 'Publish').click();
  await expect(page.getByText('Hate speech')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Got it').click();
  await button(page, 'Publish').click();
  await expect(button(page, 'Unpublish')).toBeVisible();
  // A published album no longer offers to remove its tracks.
  await expect(button(page, 'Remove: High Tide')).toBeHidden();
  const { playlists } = (await server.call('music/playlists/my?type=album', { token })).body.data;
  // Asks the server rather than the screen. An array has to match in length too, so exactly one
  // album may exist.
  expect(playlists).toMatchObject([{ title: 'Tides', visibility: 'public', trackCount: 1 }]);
});

test('two tabs keep separate drafts of a song, and a draft of a closed tab is restored in a new one', async ({
  page,
  server,
}) => {
  await signIn(page, server, 'forgetful');
  await page.goto('/creation/music-gallery');
  await choose(page, 'Low Tide.mp3', 70);
  const title = (tab: Page) => tab.getByRole('textbox', { name: 'Song Title' });
  await title(page).fill('High Tide');
  const address = page.url();
  const second = await page.context().newPage();
  await second.goto(address);
  // The second tab opens the same address while the first has an unsaved title, and must show the
  // saved one and not the other tab's draft.
  await expect(title(second)).toHaveValue('Low Tide');
  await title(second).fill('Ebb');
  await page.reload();
  // After a reload, the first tab gets its own draft back, not the newer one of the second tab.
  await expect(title(page)).toHaveValue('High Tide');
  // Closes the tab without running its beforeunload handlers, so no question about unsaved changes
  // can hold it up.
  await second.close({ runBeforeUnload: false });
  await page.goto('/music');
  const third = await page.context().newPage();
  await third.goto(address);
  await expect(third.getByText('Your unsaved changes are back.')).toBeVisible();
  // Both earlier tabs have left their drafts behind by now, and the test accepts either of them.
  await expect(title(third)).toHaveValue(/High Tide|Ebb/);
  await third.close();
});

test('quick changes to the order of a long playlist are all saved on a slow server, one request at a time', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'sorter');
  const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
  const ids = Array.from({ length: 200 }, (_, i) => `sorted${i}`);
  const media = { _id: 'm', url: 'media://x.mp3' };
  // The records go straight into the collection, which spares the test two hundred uploads. They
  // carry the user's id, so the songs count as the user's own.
  for (const [i, _id] of ids.entries()) {
    const row = { _id, songTitle: `Song ${i}`, _userId, visibility: 'private', media };
    await server.call('/control/records', { body: { collection: 'tracks', row } });
  }
  const body = { type: 'playlist', title: 'Long' };
  const { _id } = (await server.call('music/playlists', { token, body })).body.data;
  await server.call(`music/playlists/${_id}/tracks`, { token, body: { _musicIds: ids } });
  // Reads the saved order from the server. Five ids are enough, because the moved song ends in
  // fifth place.
  const order = async () =>
    (await server.call(`music/playlists/${_id}`, { token })).body.data.tracks
      .slice(0, 5)
      .map(({ _id }: { _id: string }) => _id);

  await page.goto(`/music/playlist/${_id}?edit=1`);
  await button(page, 'Change the order').click();
  // The first counter rises when a reorder request starts and falls when it finishes. The second
  // keeps the highest value that the first ever had.
  let atOnce = 0;
  let max = 0;
  const isOrder = (url: string) => url.endsWith('/reorder');
  page.on('request', request => {
    if (isOrder(request.url()) && request.method() === 'PUT') max = Math.max(max, ++atOnce);
  });
  page.on('requestfinished', request => {
    if (isOrder(request.url()) && request.method() === 'PUT') atOnce--;
  });
  // The delay keeps a request under way while the remaining clicks follow, which is when a second
  // request could overlap.
  await server.call('/control/faults', { body: { path: 'music/playlists/*/tracks/reorder', delay: 500, times: 2 } });
  for (let i = 0; i < 4; i++) await button(page, 'Move down: Song 0').click();
  // Each click moves the song down by one. After four clicks, the songs 1 to 4 have passed it, and
  // it is fifth.
  await expect.poll(order).toEqual(['sorted1', 'sorted2', 'sorted3', 'sorted4', 'sorted0']);
  // A maximum of 1 means that requests were seen and that no two of them overlapped.
  expect(max).toBe(1);
});

test('the music player opens the song’s album if its playlist was deleted on another device', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'player');
  const request = async (path: string, body?: object, method?: 'DELETE') =>
    (await server.call(path, { token, body, method })).body.data;
  const [album] = (await request('music/home')).topAlbums;
  // The song comes from an existing album, so it still has a place to lead to once the playlist is
  // gone.
  const [song] = (await request(`music/playlists/${album._id}`)).tracks;
  const { _id } = await request('music/playlists', { type: 'playlist', title: 'Short-lived' });
  await request(`music/playlists/${_id}/tracks`, { _musicIds: [song._id] });
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto(`/music/playlist/${_id}`);
  await button(page, /^Play/).first().click();
  const ball = button(page, 'Show what is playing');
  await button(page, 'Back').first().click();
  await expect(page).toHaveURL(/\/explore/);
  await button(page, 'Confirm').click();
  // Deletes the playlist behind the page's back. The player was started from it and still shows
  // its ball, but hasn't been told.
  await request(`music/playlists/${_id}`, undefined, 'DELETE');
  await ball.click();
  await expect(page.getByRole('heading', { name: album.title })).toBeAttached();
  await expect(page.getByText('Playlist not found')).toHaveCount(0);
});
