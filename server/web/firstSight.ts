import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Storyline } from '@/types/storyline';

const ENTITIES: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const escaped = (text: string) => text.replace(/[&<>"]/g, sign => ENTITIES[sign]!);

/** Names that only the application can fill in, such as the reader's own. */
const GAP = /\{[^}]*\}/;

const PATIENCE_MS = 30_000;

/** Gives way, for good, to the first words of the application, be they the story's or why it didn't come. */
const leave = `<script>{
const end = () => { watch.disconnect(); sight.remove(); };
const watch = new MutationObserver(() => root.querySelector('h1,h2,[role=heading],[role=dialog],[role=alert]') && end());
watch.observe(root, { childList: true, subtree: true });
setTimeout(end, ${PATIENCE_MS});
}</script>`;

/**
 * What somebody sees of a shared story before the application has come, which takes seconds on a slow line: its cover, its
 * title and what it is about, as any visitor may read them. `public/index.html` says how that looks.
 */
export async function firstSight(app: FastifyInstance, { url, headers }: FastifyRequest) {
  const [, id] = /^\/storylines\/([\w-]+)(?:\?|$)/.exec(url) ?? [];
  if (!id) return '';
  const answer = await app.inject({ url: `/api/storylines/${id}`, headers: { host: headers.host } });
  if (answer.statusCode !== 200) return '';
  const { title, plotSummary = '', cover, nsfw } = answer.json<{ data: Storyline }>().data;
  if (!title || nsfw) return '';
  const picture = cover?.url ? `<img src="${escaped(cover.url)}" alt="">` : '';
  const summary = GAP.test(plotSummary) ? '' : `<p>${escaped(plotSummary)}</p>`;
  return `<div id="sight">${picture}<div><h1>${escaped(title)}</h1>${summary}</div></div>${leave}`;
}
