import { withLineBreaks } from '@/helpers/text/breakable';

/** What has been said is not met again by whoever goes through the page. */
const FORGOTTEN_MS = 5000;

/**
 * Screen readers watch what comes into this place, and have to know it before. It has a tree of its own: the page's
 * search, its translator and whoever marks its text find the words once, where they are seen.
 */
const region = document.createElement('div');
region.setAttribute('aria-live', 'polite');
Object.assign(region.style, {
  position: 'fixed',
  width: '1px',
  height: '1px',
  overflow: 'hidden',
  clipPath: 'inset(50%)',
  // Every word would have a line of its own. Where words are found in a dictionary, as in Khmer, that stops a page for long.
  whiteSpace: 'nowrap',
});
document.body.append(Object.assign(document.createElement('div'), { id: 'announcements' }));
document.getElementById('announcements')!.attachShadow({ mode: 'closed' }).append(region);

/** A dialog silences everything outside it, and is still there while it fades. */
const isSilenced = () => document.querySelector('[aria-modal="true"]') !== null;
const PAUSE_MS = 200;
const MAX_PAUSES = 10;

/** Has a screen reader say something that came by itself, once it has ended what it is saying. */
export function announce(text: string, language = '', pauses = MAX_PAUSES) {
  if (!text.trim()) return;
  if (pauses && isSilenced()) return void setTimeout(() => announce(text, language, pauses - 1), PAUSE_MS);
  const words = document.createElement('p');
  words.lang = language;
  words.textContent = withLineBreaks(text);
  region.append(words);
  setTimeout(() => words.remove(), FORGOTTEN_MS);
}
