/** A drawing that was meant to be printed: without lines around what is filled, and with its shadow in it. */
export const plain = (drawing: string) =>
  drawing
    .replace(/<[^<>]*>/g, tag => (tag.includes(' fill="#') ? tag.replace(EDGED, '') : tag))
    .replace(LIT, '')
    .replaceAll('fill="#000000" data-form="dark"', 'fill="#1E0838" fill-opacity="0.2"')
    .replaceAll(/ stroke="#0A0613"(?! stroke-opacity)/g, ' stroke="#1E0838" stroke-opacity="0.45"')
    .replaceAll(/ data-form="lit"/g, '');

const EDGED =
  / stroke="#[0-9A-Fa-f]{6}" stroke-width="[\d.]+" stroke-linejoin="round"(?: stroke-linecap="round")?(?=[^>]*>)/g;
/** A hand lies in the light, but for its edge. */
const LIT =
  /<path d="([^"]*)" fill="#000000" data-form="dark"\/><g transform="[^"]*"><path d="\1" fill="none" data-form="lit"\/><\/g>/g;
