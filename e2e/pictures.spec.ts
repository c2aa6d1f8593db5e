import { expect, test } from './fixtures';
import { signIn } from './people';

test('a picture is there once, and paid once, though its page was reloaded while it was made', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'painter');
  const mine = async () => {
    const [media, profile] = await Promise.all(['media', 'auth/profile'].map(path => server.call(path, { token })));
    return [media!.body.data.pagination.totalCount, profile!.body.data.freeBalance];
  };
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const prompt = page.getByRole('textbox').first();
  const [, credit] = await mine();

  await page.goto('/creation/generate-image');
  await prompt.fill('a lighthouse in a storm');
  await server.call('/control/faults', {
    body: {
      path: 'image-generation/generate',
      times: 1,
      status: 402,
      body: { message: 'Too little.', data: { insufficientBalance: true, estimated: 2, available: 1 } },
    },
  });
  await button('Generate').click();
  await expect(page.getByText(/ Needed$/)).toBeVisible();
  await button('Close').first().click();
  await expect(page.getByText(/ Needed$/)).toBeHidden();
  await expect(prompt).toHaveValue('a lighthouse in a storm');

  await server.call('/control/speed', { body: { full: true, held: true } });
  await button('Generate').click();
  // The device knows by then what the server is making.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('mediaId'));
  await page.reload();
  await expect(page.getByText('Working the magic...')).toBeVisible();
  await server.call('/control/speed', { body: { full: true } });
  await expect(button('Download')).toBeVisible({ timeout: 60_000 });
  expect(await mine()).toEqual([1, expect.closeTo(credit - 0.024, 6)]);
});
