const FIRST_WAIT_MS = 2000;
const LONGEST_WAIT_MS = 60_000;

const lostFaces = () => [...document.fonts].filter(({ status }) => status === 'error');

/**
 * The browser asks once for the file of a font, and shows boxes in the place of icons ever after. What was lost on the way
 * is asked for again: as soon as there is a connection, or now and then. `renew` does so for faces that no sheet names.
 */
export function watchLostFonts(renew: (face: FontFace) => boolean) {
  let wait = FIRST_WAIT_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const askAgain = () => {
    clearTimeout(timer);
    timer = undefined;
    for (const face of lostFaces()) if (!renew(face)) renewRule(face);
  };
  const plan = () => {
    if (timer) return;
    timer = setTimeout(askAgain, wait);
    wait = Math.min(wait * 2, LONGEST_WAIT_MS);
  };
  document.fonts.addEventListener('loadingerror', plan);
  document.fonts.addEventListener('loadingdone', ({ fontfaces }) => {
    if (fontfaces.some(({ status }) => status === 'loaded')) wait = FIRST_WAIT_MS;
  });
  window.addEventListener('online', askAgain);
  if (lostFaces().length) plan();
}

const plain = (text: string) => text.replace(/["'\s]/g, '').toLowerCase();

/** A rule that is written anew is another one, whose file the browser has not asked for yet. */
function renewRule({ family, unicodeRange }: FontFace) {
  const isOf = (rule: CSSRule | undefined) =>
    rule instanceof CSSFontFaceRule &&
    plain(rule.style.getPropertyValue('font-family')) === plain(family) &&
    plain(rule.style.getPropertyValue('unicode-range') || 'U+0-10FFFF') === plain(unicodeRange);
  for (const { sheet } of document.querySelectorAll('style')) {
    const at = [...(sheet?.cssRules ?? [])].findIndex(isOf);
    if (!sheet || at < 0) continue;
    const { cssText } = sheet.cssRules[at]!;
    sheet.deleteRule(at);
    sheet.insertRule(cssText, at);
  }
}
