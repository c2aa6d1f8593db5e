import { addLineBreakPoints } from '@/helpers/text/lineBreaks';

/**
 * Announced messages are removed after this time, so that screen reader users don't find them while they browse the
 * page.
 */
const FORGOTTEN_MS = 5000;

/** Hidden element whose text screen readers speak when it changes. It must exist before the first message. */
const region = document.createElement('div');
region.setAttribute('aria-live', 'polite');
Object.assign(region.style, {
  position: 'fixed',
  width: '1px',
  height: '1px',
  overflow: 'hidden',
  clipPath: 'inset(50%)',
  // Without `nowrap`, each word gets its own line. In languages that need a dictionary to break lines, such as Khmer,
  // that blocks the page for long.
  whiteSpace: 'nowrap',
});
document.body.append(Object.assign(document.createElement('div'), { id: 'announcements' }));
document.getElementById('announcements')!.attachShadow({ mode: 'closed' }).append(region);

/** Screen readers ignore everything outside an open dialog, also while the dialog fades out. */
const isSilenced = () => document.querySelector('[aria-modal="true"]') !== null;
const PAUSE_MS = 200;
const MAX_PAUSES = 10;

export function announceToScreenReader(text: string, language = '', pauses = MAX_PAUSES) {
  if (!text.trim()) return;
  if (pauses && isSilenced())
    return void setTimeout(() => announceToScreenReader(text, language, pauses - 1), PAUSE_MS);
  const words = document.createElement('p');
  words.lang = language;
  words.textContent = addLineBreakPoints(text);
  region.append(words);
  setTimeout(() => words.remove(), FORGOTTEN_MS);
}
