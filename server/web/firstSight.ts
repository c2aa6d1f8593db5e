import type { FastifyRequest } from 'fastify';
import texts from '@/locales/en.first.json';
import type { Store } from '../collections';
import { isReadable } from '../feeds/reading';
import { withAddresses } from '../media/addresses';

const ENTITIES: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const escaped = (text: string) => text.replace(/[&<>"]/g, sign => ENTITIES[sign]!);

const titles: Readonly<Record<string, string>> = {
  '/': texts.home.carousel.title,
  '/explore': texts.common.explore,
  '/music': texts.common.music,
};

/** What the page is called, below the sign that it is coming. */
export const nameOfPage = ({ url }: FastifyRequest) => {
  const title = titles[url.split('?')[0]!];
  return title ? `<p>${escaped(title)}</p>` : '';
};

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
export function firstSight(store: Store, request: FastifyRequest) {
  const [, id] = /^\/storylines\/([\w-]+)(?:\?|$)/.exec(request.url) ?? [];
  const storyline = id && store.storylines.get(id);
  if (!storyline || storyline.nsfw || !isReadable(null, storyline)) return '';
  const { title = '', plotSummary = '', cover } = storyline;
  const picture = cover?.url ? `<img src="${escaped(cover.url)}" alt="">` : '';
  const summary = GAP.test(plotSummary) ? '' : `<p>${escaped(plotSummary)}</p>`;
  const sight = `<div id="sight">${picture}<div><h1>${escaped(title)}</h1>${summary}</div></div>${leave}`;
  return withAddresses(request, sight);
}
