const FIRST_WAIT_MS = 2000;
const LONGEST_WAIT_MS = 60_000;

const lostFaces = () => [...document.fonts].filter(({ status }) => status === 'error');

/** Browsers request a font file only once, so icons would stay empty boxes after a network error. */
export function retryFailedFonts(renew: (face: FontFace) => boolean) {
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

/** A rule that is inserted again counts as new, so the browser requests its file again. */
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
