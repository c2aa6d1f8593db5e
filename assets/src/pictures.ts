import * as brand from './brand';
import { arcaneHue, credit, loose, manaHue } from './crystals';
import type { Glyph } from './glyphs';
import * as glyphs from './glyphs';
import { ink } from './lib/colour';
import { beam, svg } from './lib/svg';
import type { Picture } from './picture';

const tabs: [string, Glyph][] = [
  ['Home', glyphs.home],
  ['Explore', glyphs.compass],
  ['Creation', glyphs.feather],
  ['Chat', glyphs.chat],
  ['Profile', glyphs.figure],
];

const tabPictures = tabs.flatMap(([name, glyph]): Picture[] => {
  const lit = beam([ink.lilac, ink.rose], 3, 3, 20, 21);
  return [
    { file: `${name}Gradient.png`, width: 90, shown: 30, draw: () => svg(24, 24, glyph(lit, true)) },
    { file: `${name}White.png`, width: 90, shown: 30, draw: () => svg(24, 24, glyph('#FFFFFF', false)) },
  ];
});

export const pictures: Picture[] = [
  ...tabPictures,
  { file: 'vesk/icon.png', width: 512, shown: 84, draw: brand.appIcon },
  { file: 'vesk/launcher.png', width: 432, shown: 108, draw: brand.launcherIcon },
  { file: 'vesk/launcherGround.png', width: 432, shown: 108, draw: brand.launcherGround },
  { file: 'vesk/splash.png', width: 400, shown: 200, draw: brand.splash },
  { file: 'favicon.png', width: 64, shown: 32, draw: brand.appIcon },
  { file: 'vesk/CaldewynLogoIcon.png', width: 792, shown: 264, draw: brand.wordmark },
  { file: 'vesk/Authentication-Logo.png', width: 540, shown: 180, draw: brand.signInLogo },
  { file: 'vesk/velmoraLogo.png', width: 720, shown: 240, draw: brand.lockup },
  { file: 'vesk/mana-credit.png', width: 192, shown: 22, draw: () => credit(manaHue) },
  { file: 'vesk/arcane-credit.png', width: 192, shown: 22, draw: () => credit(arcaneHue) },
  { file: 'vesk/blueCrystal.png', width: 144, shown: 24, draw: () => loose(manaHue) },
  { file: 'vesk/purpleCrystal.png', width: 144, shown: 24, draw: () => loose(arcaneHue) },
];
