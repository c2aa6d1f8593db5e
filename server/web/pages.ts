import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { createCompleteResponseBody, defineApiArea } from '../../kit/area';
import { notFound } from '../../kit/errors';

export const pages = defineApiArea(({ get }) => {
  get('docs/pages/:pageId/markdown', { access: 'public' }, async ({ params }) => {
    if (!/^\d+$/.test(params.pageId)) throw notFound('This page');
    const text = await readFile(join(__dirname, 'pages', `${params.pageId}.md`), 'utf8').catch(() => null);
    if (text === null) throw notFound('This page');
    return createCompleteResponseBody(text);
  });
});
