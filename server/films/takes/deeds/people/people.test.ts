/*
 * Checks that each listed sentence is staged by this folder's own people table and that its
 * drawing holds up from start to end. A row is turned into a small cast and a beat, set in one
 * fixed room, and played at five moments. What is tested is the choice of staging, the text of the
 * drawing and the view, not how it looks.
 */
import type { ThingName } from '../../../../../art/things/drawn';
import { lookOf, whoIs } from '../../../people/casting';
import type { Beat, Deed, Role } from '../../../script';
import { highOf } from '../../drawn';
import { type Shown, sceneOf } from '../../stage';
import type { Cast, Take } from '../../take';
import { stagingFor } from '..';
import { people } from '.';

/** "letter" is a thing, and "a girl" somebody. */
function castFor(told: string): Cast {
  const noun = told.split(' ').at(-1)!;
  // The space is the whole test, so a thing in the table must be one word and a person needs an
  // article.
  const isPerson = told.includes(' ');
  const part: Role = { told, noun, name: isPerson ? 'person' : told, wide: 1, high: 1 };
  if (!isPerson)
    return { told, noun, name: told, thing: { name: told as ThingName }, high: highOf(told as ThingName), part };
  const who = whoIs(part, 7);
  return { told, noun, name: 'person', look: lookOf(who), high: who.high, part };
}

type Row = [deed: Deed, told: string, by: string, to?: string, what?: string, more?: Partial<Beat>];
test.each<Row>([
  ['doff', 'takes off his hat', 'a gentleman', 'a woman', 'tophat'],
  ['doff', 'kicks off her shoes', 'a woman', undefined, 'shoe'],
  ['wield', 'draws his sword', 'a knight', undefined, 'sword'],
  ['wield', 'holds his umbrella over the other', 'a man', 'an old man', 'umbrella'],
  ['place', 'puts his coat around her shoulders', 'a man', 'a girl', 'coat'],
  ['place', 'slams his mug on the table', 'an orc', 'table', 'cup'],
  ['pose', 'kneels before the queen', 'a knight', 'a queen', undefined, { pose: 'kneel' }],
  ['pose', 'sits down beside him', 'a boy', 'an old man', undefined, { pose: 'sit' }],
  ['turn', 'turns round and sees him', 'a woman', 'a man'],
  ['wake', 'wakes up screaming', 'a boy'],
  ['feel', 'falls asleep against her shoulder', 'a boy', 'an old woman', undefined, { feel: 'asleep' }],
  ['look', 'looks through the keyhole', 'a detective', 'a butler'],
  ['hide', 'peeks from behind a tree', 'a little girl'],
  ['stay', 'stands in the doorway', 'a man'],
  ['stay', 'stands still while everybody rushes past', 'a doctor'],
  ['climb', 'climbs the ladder', 'a boy'],
  ['go', 'rows out in huge waves', 'a sailor'],
  ['rescue', 'pulls her out of the water', 'a fisherman', 'a girl'],
  ['work', 'helps him up', 'a runner', 'a boy'],
  ['work', 'pats her cheek', 'an old woman', 'a bride'],
  ['work', 'washes her face', 'a woman'],
  ['work', 'is knitting', 'an old woman', undefined, undefined, { tool: 'knitting' }],
  ['cradle', 'rocks the baby', 'a mother', 'a baby'],
  ['perform', 'plays the organ', 'a man'],
])('%s: “%s”', (deed, told, by, ...rest) => {
  const [to, what, more] = rest;
  // The order fixes the indices used in the beat: by is 0, to is 1 when present, and what comes
  // last. In the row with the shoes nobody is at 1, so the shoe takes that place.
  const cast = [by, to, what].flatMap(one => (one ? castFor(one) : []));
  // A missing what adds no key at all, and more is spread last so that a row can override anything
  // before it.
  const beat: Beat = {
    deed,
    told,
    by: [0],
    to: to ? [1] : [],
    ...(what && { what: cast.length - 1 }),
    from: 0,
    till: 1,
    ...more,
  };
  const take: Take = {
    setting: 'room',
    place: '',
    ground: 'flat',
    isIndoors: true,
    isNight: false,
    cast,
    beat,
    before: [],
    after: [],
  };
  // Both ends are included, since progress values of exactly 0 and 1 take branches of their own.
  for (const time of [0, 0.2, 0.5, 0.8, 1]) {
    const scene = sceneOf(take, time, 3, 800, 820);
    const staging = stagingFor(scene)!;
    // Nobody else may take it from those who know it best.
    expect(people[deed]!.includes(staging)).toBe(true);
    const shown = staging.play(scene) as Shown;
    // A bad number or a missing value ends up as a word in the markup, so searching the text finds
    // it wherever it was drawn.
    expect(`${shown.drawing}${shown.over ?? ''}`).not.toMatch(/NaN|undefined|Infinity/);
    // A view may be absent. Adding x and y lets one check catch either being NaN or infinite, and
    // a NaN zoom fails the comparison.
    expect(shown.view === undefined || (shown.view.zoom > 0.9 && Number.isFinite(shown.view.x + shown.view.y))).toBe(
      true,
    );
  }
});
