/*
 * Checks that pruning drops unmentioned icons from a large icon map and leaves small objects
 * alone.
 */
import { pruneGlyphMaps } from './slimFonts.mjs';

it('removes unused icons, but keeps those that the code names in full or by prefix', () => {
  // The pattern recognizes only maps of at least 51 entries, so these fillers make the map long
  // enough.
  const others = Object.fromEntries(Array.from({ length: 60 }, (_, i) => [`other-${i}`, 70_000 + i]));
  const map = {
    heart: 61_000,
    'heart-outline': 61_001,
    'heart-sharp': 61_002,
    'heart-pulse': 61_003,
    star: 61_004,
    'logo-x': 61_005,
  };
  const font = `m.exports=${JSON.stringify({ ...others, ...map }).replace('"heart":', 'heart:')}`;
  const texts = pruneGlyphMaps([font, 'p({name:"heart-outline"});p({other:{star:12345},name:"logo-"+a})']);
  expect(texts[0]).toBe('m.exports={"heart":61000,"heart-outline":61001,"logo-x":61005}');
  expect(texts[1]).toContain('{star:12345}');
});
