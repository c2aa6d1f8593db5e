import { asFilmed, happeningIn } from './manner';
import { quoted, refused } from './refusing';
import { type Told, tableauIn } from './tableaux';
import { nearestTo } from './tableaux/offers';
import { titleIn } from './titles';

/** Trailers: composed pictures that come one after the other, with a cut between them. */

const TRAILER = /\b(?:trailer|teaser|montage)\b/i;
/** Each of them is to be seen long enough. */
const MOST = 3;
/** "First the castle, then …, after …": at these somebody means a cut, and where they only list, at each comma. */
const CUTS = [
  /[.;!?…](?: |$)|,? ?\b(?:and )?(?:then|finally|after that|cuts? to(?! black))\b,? ?|, (?:and )?(?:after|at the end) /i,
  /[,.;!?…](?: |$)|,? ?\b(?:and )?(?:then|finally|after that|cuts? to(?! black))\b,? ?/i,
];
const LEAD = /^(?:(?:first|and|now|after|start(?:s|ing)? with|you see|we see|there(?:['’]?s| is| are)) )+/i;

function partsOf(told: string, cut: RegExp) {
  const parts = told.split(cut).map(part => part.replace(LEAD, '').trim());
  return parts.filter(part => /\p{L}{3}/u.test(part));
}

interface Shots {
  told: string[];
  composed: (Told | undefined)[];
}

/** What a trailer is to show, with the composed picture of each, as far as there is one. */
export function shotsOf(wish: string): Shots | undefined {
  if (!TRAILER.test(wish)) return undefined;
  const happening = happeningIn(asFilmed(wish));
  const ways = CUTS.map(cut => partsOf(happening, cut))
    .filter(({ length }) => length > 1 && length <= MOST)
    .map(told => ({ told, composed: told.map(tableauIn) }));
  const known = ({ composed }: Shots) => composed.filter(Boolean).length / composed.length;
  return ways.sort((a, b) => known(b) - known(a))[0];
}

/** The composed pictures that show all of a wish: one, or those of a trailer. */
export function composedIn(wish: string): readonly Told[] | undefined {
  const composed = shotsOf(wish)?.composed;
  if (composed?.every(one => one !== undefined)) return composed as Told[];
  const tableau = tableauIn(happeningIn(asFilmed(wish)));
  // One picture isn't all of them.
  return tableau && !(composed && tableau.lacks.length) ? [tableau] : undefined;
}

const listed = (told: readonly string[]) => `A trailer: first ${told.join(', then ')}`;

/** A trailer in which one of its pictures is missing is refused, and offered without that. */
export function requireTrailer(wish: string) {
  const shots = shotsOf(wish);
  if (!shots || composedIn(wish)) return;
  const lost = shots.told.filter((_, i) => !shots.composed[i]);
  const left = shots.told.filter((_, i) => shots.composed[i]);
  const { title } = titleIn(wish);
  const ending = title ? `. Title at the end: “${title}”` : '';
  const offer = left.length > 1 ? listed(left) + ending : left[0];
  throw refused(quoted(lost), offer ?? nearestTo(lost.join(', ')));
}
