/*
 * Uploads images on the creation page in a browser, against a server that is told through
 * /control/faults which requests to refuse. The first test breaks two different requests of one
 * batch and checks that two files still end as two gallery entries. The second mixes one whole
 * image with three bad files and expects a single entry.
 */
import { readFile } from 'node:fs/promises';
import { expect, test } from './fixtures';
import { signIn } from './people';

test('uploaded files appear in the gallery only once, despite a failed upload and a server error', async ({
  page,
  server,
}) => {
  await signIn(page, server, 'uploader');
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  // With times at 1 a fault is used up by the first matching POST, so the attempt after it gets
  // through.
  const fail = (path: string, status: number) =>
    server.call('/control/faults', { body: { path, method: 'POST', status, times: 1, body: { message: 'Not now.' } } });

  await page.goto('/creation');
  await button(/^Images/).click();
  await button('Upload').click();
  // The wait starts before the click, because a chooser that opens earlier would be missed.
  const chooser = page.waitForEvent('filechooser');
  await button(/^Add images/).click();
  await (await chooser).setFiles(['assets/default-girl-1.webp', 'assets/default-guy-2.webp']);
  await expect(page.getByText(/^2 files/)).toBeVisible();

  await fail('upload/signed-url', 500);
  await button('Upload').last().click();
  await expect(page.getByText('1 / 2 uploaded')).toBeVisible();
  // Planted only now, so that it strikes the retry: by then the signed-url fault is spent, and
  // saving the batch fails instead.
  await fail('media', 503);
  await button('Retry Failed (1)').click();
  await expect(page.getByText('Upload failed: Not now.')).toBeVisible();
  await button('Upload').last().click();
  await expect(page.getByText('Upload complete')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'All (2)' })).toBeVisible();
});

test('valid images are uploaded, and invalid files are reported by name', async ({ page, server }) => {
  await signIn(page, server, 'chooser');
  const whole = await readFile('assets/default-girl-1.webp');
  await page.goto('/creation');
  await page.getByRole('button', { name: /^Images/ }).click();
  await page.getByRole('button', { name: 'Upload', exact: true }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: /^Add images/ }).click();
  // half.webp has a proper name and type, so it is refused only after Upload is pressed, while
  // diary.txt and empty.png are reported as soon as they are chosen.
  await (await chooser).setFiles([
    { name: 'whole.webp', mimeType: 'image/webp', buffer: whole },
    { name: 'half.webp', mimeType: 'image/webp', buffer: whole.subarray(0, whole.length / 2) },
    { name: 'diary.txt', mimeType: 'text/plain', buffer: Buffer.from('Dear diary') },
    { name: 'empty.png', mimeType: 'image/png', buffer: Buffer.alloc(0) },
  ]);
  const told = page.getByRole('alert').or(page.getByRole('status'));
  await expect(told.filter({ hasText: /diary\.txt.*\s.*empty\.png/ }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Upload', exact: true }).last().click();
  await expect(told.filter({ hasText: 'half.webp: This file is not a picture' }).first()).toBeVisible();
  await expect(page.getByRole('tab', { name: 'All (1)' })).toBeVisible();
});
