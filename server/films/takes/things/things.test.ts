/*
 * Follows a noun all the way to its drawing: thingFor picks a thing, and drawnOf makes the picture
 * and its box. The last test goes through the tables themselves, so a new entry there is checked
 * without a new case here.
 */
import { drawnOf, highOf } from '../drawn';
import { thingFor } from '.';
import { flatNames } from './flats';
import { KINDS, MEANT } from './meant';

describe('a drawing for whatever is named', () => {
  it.each([
    ['pocket watch', 'pocketwatch'],
    ['crossword', 'newspaper'],
    ['spaniel', 'hound'],
    ['corsage', 'bouquet'],
    ['cormorant', 'seagull'],
    ['ledger', 'flat-ledger'],
    ['grocery store', 'store'],
    ['gates', 'irongate'],
  ])('%s is drawn as %s', (noun, name) => {
    const found = thingFor(noun)!;
    expect(found.thing.name).toBe(name);
    expect(drawnOf(found.thing).box.width).toBeGreaterThan(0);
  });

  // Every plain object inherits "constructor", so a careless lookup would find something under it.
  it.each(['loneliness', 'sonar', 'highway', 'constructor', '__proto__', ''])('nothing is near %s', noun => {
    expect(thingFor(noun)).toBeUndefined();
  });

  it('shows what is said of it', () => {
    const plain = thingFor('stethoscope')!;
    const red = thingFor('stethoscope', ['red', 'tiny'])!;
    expect(drawnOf(red.thing).drawing).not.toBe(drawnOf(plain.thing).drawing);
    expect(red.high).toBeLessThan(plain.high);
    // The cracks are clipped by a mask made of the drawing, which is how they show up in its text.
    expect(drawnOf(thingFor('mirror', ['broken'])!.thing).drawing).toContain('mask');
  });

  it('has the drawings that its tables name', () => {
    const shape = /<(?:path|circle|ellipse)\b/;
    const named = [...Object.values(MEANT), ...Object.values(KINDS)].filter(one => !thingFor(one!));
    // A flat drawing counts as missing if it has no path, circle or ellipse, or if its height is
    // zero.
    const flat = flatNames.filter(name => !shape.test(drawnOf({ name } as never).drawing) || !highOf(name));
    const missing = [...new Set([...named, ...flat])];
    // Comparing with an empty list makes a failure print the names.
    expect(missing).toEqual([]);
  });
});
