import type { FastifyRequest } from 'fastify';
import texts from '@/locales/en.first.json';
import { escapeMarkup } from '../../kit/escapeMarkup';
import { table } from '../../kit/table';
import type { Store } from '../collections';
import { canReadWork } from '../feeds/visibility';
import { replaceMediaRefsByUrls } from '../media/mediaUrls';
import { createPlaceholderRemovalScript } from './removeWhenLoaded';

const titles: Readonly<Record<string, string>> = table({
  '/': texts.home.carousel.title,
  '/explore': texts.common.explore,
  '/music': texts.common.music,
});

export const createPageTitleHtml = ({ url }: FastifyRequest) => {
  const title = titles[url.split('?')[0]!];
  return title ? `<p id="name">${escapeMarkup(title)}</p>${createPlaceholderRemovalScript('[role]', 'name')}` : '';
};

/** Placeholders that only the application can fill, such as the user's name. */
const GAP = /\{[^{}]*\}/;

/** More than fits on a tall phone. */
const MAX_TEXT_LENGTH = 2000;

/**
 * HTML that shows a shared story (cover, title and summary) until the application has loaded, which takes seconds over
 * a slow connection. The styles are in `public/index.html`.
 */
export function createStoryPreviewHtml(store: Store, request: FastifyRequest) {
  const [, id] = /^\/storylines\/([\w-]+)(?:\?|$)/.exec(request.url) ?? [];
  const storyline = id && store.storylines.get(id);
  if (!storyline || storyline.nsfw || !canReadWork(null, storyline)) return '';
  const { title = '', plotSummary = '', cover } = storyline;
  const picture = cover?.url ? `<img src="${escapeMarkup(cover.url)}" alt="">` : '';
  const summary = GAP.test(plotSummary) ? '' : `<p>${escapeMarkup(plotSummary.slice(0, MAX_TEXT_LENGTH))}</p>`;
  const sight = `<div id="sight">${picture}<div><h1>${escapeMarkup(title)}</h1>${summary}</div></div>${createPlaceholderRemovalScript('h1,h2,[role=heading],[role=dialog],[role=alert]', 'sight')}`;
  return replaceMediaRefsByUrls(request, sight);
}
