import * as brand from './brand';
import { arcaneHue, credit, loose, manaHue } from './crystals';
import type { Glyph } from './glyphs';
import * as glyphs from './glyphs';
import { appBackground } from './ground';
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

/** White on a coloured tile or badge. */
const badges: [string, Glyph][] = [
  ['heart', glyphs.heart],
  ['message', glyphs.chat],
  ['collect', glyphs.bookmark],
  ['person', glyphs.figure],
  ['tips-icon', glyphs.gift],
  ['book', glyphs.openBook],
  ['wallet', glyphs.purseGlyph],
  ['referrals-icon', glyphs.friends],
  ['withdrawal-pending-icon', glyphs.hourglass],
  ['withdrawal-approved-icon', glyphs.check],
  ['withdrawal-rejected-icon', glyphs.cross],
  ['exclamation', glyphs.exclamation],
  ['filterIcon', glyphs.sliders],
  ['markAllAsReadIcon', glyphs.doubleCheck],
  ['payout-in', glyphs.incoming],
  ['personaIcon', glyphs.exchange],
  ['enhance-icon', glyphs.wand],
  ['eraseIcon', glyphs.eraser],
  ['googleDownload', glyphs.play],
];

/** In colour, where they stand on the night itself. */
const tinted: [string, Glyph, [string, string]][] = [
  ['ProfileGem', glyphs.gem, ['#BFE3FF', '#7A8BFF']],
  ['ProfileStore', glyphs.shop, ['#FFC2EE', '#B46BF5']],
  ['ProfilePurchaseUsage', glyphs.receipt, ['#E5D5FA', '#A46BEF']],
  ['BookIcon', glyphs.openBook, ['#DCC6FF', '#9B6BF5']],
  ['PersonIcon', glyphs.figure, ['#FFC7CF', '#F57BB0']],
  ['voice', glyphs.microphone, ['#FFD0E8', '#C77BF2']],
  ['GalleryIcon', glyphs.landscape, ['#C5DCFF', '#8C7BFF']],
  ['StatsIcon', glyphs.bars, ['#FFD9B8', '#F58BA6']],
  ['GuidelinesIcon', glyphs.scroll, ['#E5D5FA', '#A46BEF']],
  ['CreationBulb', glyphs.bulb, ['#FFE9A8', '#FF9EB0']],
];

const glyphPictures = [
  ...badges.map(
    ([name, glyph]): Picture => ({
      file: `${name}.png`,
      width: 96,
      shown: 24,
      ground: '#6A1DCE',
      draw: () => svg(24, 24, glyph('#FFFFFF', true)),
    }),
  ),
  ...tinted.map(
    ([name, glyph, colours]): Picture => ({
      file: `${name}.png`,
      width: 96,
      shown: 28,
      draw: () => svg(24, 24, glyph(beam(colours, 4, 2, 20, 22), true)),
    }),
  ),
];

export const pictures: Picture[] = [
  ...tabPictures,
  ...glyphPictures,
  { file: 'vesk/icon.png', width: 512, shown: 84, draw: brand.appIcon },
  { file: 'vesk/launcher.png', width: 432, shown: 108, draw: brand.launcherIcon },
  { file: 'vesk/launcherGround.png', width: 432, shown: 108, draw: brand.launcherGround },
  { file: 'vesk/splash.png', width: 400, shown: 200, draw: brand.splash },
  { file: 'AppBackground.png', width: 900, shown: 390, quality: 85, draw: appBackground },
  { file: 'favicon.png', width: 64, shown: 32, draw: brand.appIcon },
  { file: 'vesk/CaldewynLogoIcon.png', width: 792, shown: 264, draw: brand.wordmark },
  { file: 'vesk/Authentication-Logo.png', width: 540, shown: 180, draw: brand.signInLogo },
  { file: 'vesk/velmoraLogo.png', width: 720, shown: 240, draw: brand.lockup },
  { file: 'vesk/mana-credit.png', width: 192, shown: 22, draw: () => credit(manaHue) },
  { file: 'vesk/arcane-credit.png', width: 192, shown: 22, draw: () => credit(arcaneHue) },
  { file: 'vesk/blueCrystal.png', width: 144, shown: 24, draw: () => loose(manaHue) },
  { file: 'vesk/purpleCrystal.png', width: 144, shown: 24, draw: () => loose(arcaneHue) },
];
