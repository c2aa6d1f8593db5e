/*
 * Builds the list of pictures the application needs, pairing each output file with its pixel width
 * and a function that returns its SVG. Small tables of names, glyphs and colours are expanded into
 * entries group by group, and the groups are then spread into one exported array. The entries hold
 * functions, so building the list draws no picture. Many file names come straight from table keys,
 * which makes a renamed key a renamed file.
 */
import { brandColours } from '../../art/lib/colour';
import { gradientFillBetween, wrapInSvg } from '../../art/lib/svg';
import * as awards from './awards';
import * as backdrops from './backdrops';
import * as brand from './brand';
import { drawMuscularPobbin } from './buff';
import { drawTileWithCaptionSpace, tile } from './buttons';
import { arcaneCrystalColours, credit, drawHangingCrystals, drawSingleCrystal, manaCrystalColours } from './crystals';
import type { IconDrawing } from './glyphs';
import * as glyphs from './glyphs';
import { drawLumariMoodPicture } from './lumari';
import { lumariMoods } from './lumari/moods';
import { drawLumariHuggingPobbin, hero } from './lumari/scenes';
import { dailyShopPictures, drawPurchaseThanks } from './lumari/shopPictures';
import { drawHoodedFigurePortrait, drawHoodedFigureSquare } from './mystery';
import { drawPageBackground } from './pageBackground';
import { paymentCardPictures, wise, xrp } from './payments';
import type { ApplicationPicture } from './picture';
import { drawGoogleLogo } from './providers';
import * as shop from './shop';

const tabs: [string, IconDrawing][] = [
  ['Home', glyphs.home],
  ['Explore', glyphs.drawCompassIcon],
  ['Creation', glyphs.drawFeatherIcon],
  ['Chat', glyphs.chat],
  ['Profile', glyphs.drawPersonIcon],
];

/**
 * Each tab yields two files, such as HomeGradient.png and HomeWhite.png, so five tabs give ten
 * pictures. The two states differ in paint and also in the flag handed to the glyph. At 90 pixels
 * for 30 points there are three pixels to a point.
 */
const tabPictures = tabs.flatMap(([name, glyph]): ApplicationPicture[] => {
  // Measured in the 24-unit drawing box, not in output pixels, so changing the width leaves the
  // gradient as it is.
  const lit = gradientFillBetween([brandColours.lilac, brandColours.rose], 3, 3, 20, 21);
  return [
    { file: `${name}Gradient.png`, width: 90, shown: 30, draw: () => wrapInSvg(24, 24, glyph(lit, true)) },
    { file: `${name}White.png`, width: 90, shown: 30, draw: () => wrapInSvg(24, 24, glyph('#FFFFFF', false)) },
  ];
});

/**
 * The first item becomes the file name as it stands, mixed spelling included. Some glyphs serve
 * more than one entry: changing the wand alters both enhance-icon.png and magicalButton.png.
 */
const badges: [string, IconDrawing][] = [
  ['heart', glyphs.heart],
  ['message', glyphs.chat],
  ['collect', glyphs.drawBookmarkIcon],
  ['person', glyphs.drawPersonIcon],
  ['tips-icon', glyphs.gift],
  ['book', glyphs.drawOpenBookIcon],
  ['wallet', glyphs.drawPurseIcon],
  ['referrals-icon', glyphs.drawFriendsIcon],
  ['withdrawal-pending-icon', glyphs.drawHourglassIcon],
  ['withdrawal-approved-icon', glyphs.check],
  ['withdrawal-rejected-icon', glyphs.drawCrossIcon],
  ['exclamation', glyphs.exclamation],
  ['filterIcon', glyphs.drawSlidersIcon],
  ['markAllAsReadIcon', glyphs.drawDoubleCheckIcon],
  ['payout-in', glyphs.drawIncomingArrowIcon],
  ['personaIcon', glyphs.drawExchangeIcon],
  ['enhance-icon', glyphs.drawWandIcon],
  ['eraseIcon', glyphs.drawEraserIcon],
  ['googleDownload', glyphs.play],
  ['appleDownload', glyphs.drawFruitIcon],
  ['magicalButton', glyphs.drawWandIcon],
  ['checkIcon', glyphs.drawCheckedCircleIcon],
  ['reorderIcon', glyphs.order],
  ['albumIcon', glyphs.album],
];

/**
 * The colour pair gives the start and end of a diagonal gradient. A glyph can also appear in white
 * among the badges under another name: the person is person.png there and PersonIcon.png here.
 */
const tinted: [string, IconDrawing, [string, string]][] = [
  ['ProfileGem', glyphs.drawGemIcon, ['#BFE3FF', '#7A8BFF']],
  ['ProfileStore', glyphs.drawShopIcon, ['#FFC2EE', '#B46BF5']],
  ['ProfilePurchaseUsage', glyphs.drawReceiptIcon, ['#E5D5FA', '#A46BEF']],
  ['BookIcon', glyphs.drawOpenBookIcon, ['#DCC6FF', '#9B6BF5']],
  ['PersonIcon', glyphs.drawPersonIcon, ['#FFC7CF', '#F57BB0']],
  ['voice', glyphs.drawMicrophoneIcon, ['#FFD0E8', '#C77BF2']],
  ['GalleryIcon', glyphs.drawLandscapeIcon, ['#C5DCFF', '#8C7BFF']],
  ['StatsIcon', glyphs.drawBarChartIcon, ['#FFD9B8', '#F58BA6']],
  ['GuidelinesIcon', glyphs.drawScrollIcon, ['#E5D5FA', '#A46BEF']],
  ['ProfileBlueWhite', glyphs.drawPersonIcon, ['#FFFFFF', '#A9B8FF']],
  ['activityIcon', glyphs.chat, ['#CEB0F6', '#FF9898']],
  ['instagramIcon', glyphs.drawCameraIcon, ['#FFC37A', '#D5259B']],
  ['CreationBulb', glyphs.drawBulbIcon, ['#FFE9A8', '#FF9EB0']],
];

/**
 * The array has no type of its own, so the return types on the callbacks are what let the compiler
 * catch a misspelt field in an entry.
 */
const glyphPictures = [
  ...badges.map(
    ([name, glyph]): ApplicationPicture => ({
      file: `${name}.png`,
      width: 96,
      shown: 24,
      ground: '#6A1DCE',
      // The white glyph is drawn without a background; the violet in `ground` is carried beside it
      // as data.
      draw: () => wrapInSvg(24, 24, glyph('#FFFFFF', true)),
    }),
  ),
  ...tinted.map(
    ([name, glyph, colours]): ApplicationPicture => ({
      file: `${name}.png`,
      width: 96,
      shown: 28,
      draw: () => wrapInSvg(24, 24, glyph(gradientFillBetween(colours, 4, 2, 20, 22), true)),
    }),
  ),
];

const buttons: [string, IconDrawing, [string, string]][] = [
  ['CollectButton', glyphs.drawBookmarkIcon, ['#FFB457', '#F2557F']],
  ['LikeButton', glyphs.heart, ['#FF7FB0', '#D5259B']],
];

const shortcuts: [string, IconDrawing, [string, string]][] = [
  ['savedButton', glyphs.drawBookmarkIcon, ['#FFC65C', '#F0606E']],
  ['likedButton', glyphs.heart, ['#FF8FA8', '#D63A9A']],
  ['commentsButton', glyphs.chat, ['#74C4FF', '#4B5BEF']],
  ['followingButton', glyphs.drawFriendsIcon, ['#D08BFF', '#7A2BE0']],
];

/**
 * Each button is written twice from the same glyph and colours, for example LikeButton.png and
 * LikeButton-Trans.png, where the second turns `lit` off. Shortcuts get one file each.
 */
const buttonPictures = [
  ...buttons.flatMap(([name, glyph, colours]): ApplicationPicture[] => [
    { file: `${name}.png`, width: 144, shown: 48, draw: () => tile(glyph, colours) },
    { file: `${name}-Trans.png`, width: 144, shown: 48, draw: () => tile(glyph, colours, { lit: false }) },
  ]),
  ...shortcuts.map(
    ([name, glyph, colours]): ApplicationPicture => ({
      file: `${name}.png`,
      width: 240,
      shown: 80,
      draw: () => drawTileWithCaptionSpace(glyph, colours),
    }),
  ),
];

/**
 * These functions are passed by reference, so they must work when called with no arguments.
 */
const awardPictures: ApplicationPicture[] = [
  { file: 'fireFrame.png', width: 100, shown: 25, draw: awards.drawGradientFlame },
  { file: 'silverAward.png', width: 100, shown: 25, draw: awards.drawMedal },
  { file: 'redemption-gift.png', width: 320, shown: 160, draw: awards.drawGiftBox },
  { file: 'withdrawalSuccess.png', width: 300, shown: 150, draw: awards.drawWithdrawalSuccess },
];

/**
 * Paths start from `assets`, so a leading `../public` leaves that folder for its neighbour.
 * Heights follow from the drawing: a payment card drawn 96 by 60 comes out 90 pixels high at a
 * width of 144, and a square coin 144. The coin saved as a JPEG depends on its drawing filling the
 * whole square, since that format has no transparency.
 */
const shopPictures: ApplicationPicture[] = [
  ...Object.entries(shop.creditPackPictures).map(
    ([name, draw]): ApplicationPicture => ({ file: `vesk/renvi_shop_ui/${name}.webp`, width: 320, shown: 120, draw }),
  ),
  ...[...dailyShopPictures, { name: 'thanks', draw: drawPurchaseThanks }].map(
    ({ name, draw }): ApplicationPicture => ({
      file: `../public/vesk-shop/${name}.webp`,
      width: 1080,
      shown: 390,
      quality: 80,
      draw,
    }),
  ),
  { file: 'vesk/renvi_shop_ui/wall.webp', width: 880, shown: 300, draw: shop.wall },
  { file: 'vesk/renvi_shop_ui/plank.webp', width: 880, shown: 360, draw: shop.plank },
  ...paymentCardPictures.map(
    ({ file, draw }): ApplicationPicture => ({ file: `payment_icons/${file}.png`, width: 144, shown: 40, draw }),
  ),
  { file: 'wise.png', width: 144, shown: 40, draw: wise },
  { file: 'xrp.jpg', width: 144, shown: 40, draw: xrp },
];

/**
 * The two creation backgrounds come from one function that takes the kind, hence the wrapping
 * arrows. Both are shown at 360 points, but storyline has 720 pixels and image 1440, two against
 * four to a point.
 */
const backdropPictures: ApplicationPicture[] = [
  { file: 'vesk/defaultCover.png', width: 600, shown: 240, quality: 90, draw: backdrops.defaultCover },
  { file: 'vesk/dailycheckin.png', width: 900, shown: 360, quality: 88, draw: backdrops.drawCheckInBackground },
  { file: 'helpBackground.webp', width: 900, shown: 360, draw: backdrops.drawHelpBackground },
  {
    file: 'StorylineCreation.png',
    width: 720,
    shown: 360,
    quality: 88,
    draw: () => backdrops.drawCreateButtonBackground('storyline'),
  },
  { file: 'ImageCreation.webp', width: 1440, shown: 360, draw: () => backdrops.drawCreateButtonBackground('image') },
];

/**
 * One portrait serves both the mystery character and the default profile, so a change to it shows
 * in two places. Its 600 by 800 drawing gives 800 pixels of height at this width.
 */
const peoplePictures: ApplicationPicture[] = [
  { file: 'mystery-character.webp', width: 600, shown: 120, draw: drawHoodedFigurePortrait },
  { file: '../world/media/defaults/profile.webp', width: 600, shown: 120, draw: drawHoodedFigurePortrait },
  { file: 'mystery-character-square.webp', width: 400, shown: 64, draw: drawHoodedFigureSquare },
  { file: 'Character.png', width: 720, shown: 240, quality: 92, draw: hero },
  { file: 'vesk/chibiRenviHugPobbin.png', width: 270, shown: 90, draw: drawLumariHuggingPobbin },
  { file: 'buff-pobbin.jpg', width: 540, shown: 180, draw: drawMuscularPobbin },
  ...Object.entries(lumariMoods).map(
    ([name, mood]): ApplicationPicture => ({
      file: `vesk/renvi/renvi_${name}.webp`,
      width: 560,
      shown: 150,
      // A mood added to `lumariMoods` gets its file here without further work, named after its
      // key.
      draw: () => drawLumariMoodPicture(mood),
    }),
  ),
];

/**
 * A new group has to be spread in here as well, since this array is the module's sole export. One
 * drawing may fill several entries: the app icon is written twice at 512 pixels, in different
 * folders, and once at 64 as the favicon.
 */
export const applicationPictures: ApplicationPicture[] = [
  { file: 'googleMark.png', width: 96, shown: 24, ground: '#FFFFFF', draw: drawGoogleLogo },
  ...peoplePictures,
  ...tabPictures,
  ...glyphPictures,
  ...buttonPictures,
  ...backdropPictures,
  ...awardPictures,
  ...shopPictures,
  { file: 'vesk/icon.png', width: 512, shown: 84, draw: brand.drawAppIcon },
  { file: 'vesk/launcher.png', width: 432, shown: 108, draw: brand.drawLauncherIcon },
  { file: 'vesk/launcherGround.png', width: 432, shown: 108, draw: brand.drawLauncherBackground },
  { file: 'vesk/splash.png', width: 400, shown: 200, draw: brand.drawSplashLogo },
  { file: 'AppBackground.png', width: 900, shown: 390, quality: 85, draw: drawPageBackground },
  { file: '../public/icon.png', width: 512, shown: 84, draw: brand.drawAppIcon },
  { file: 'favicon.png', width: 64, shown: 32, draw: brand.drawAppIcon },
  { file: 'vesk/CaldewynLogoIcon.png', width: 396, shown: 264, draw: brand.drawWordmark },
  { file: 'vesk/Authentication-Logo.png', width: 540, shown: 180, draw: brand.drawSignInLogo },
  { file: 'vesk/velmoraLogo.png', width: 720, shown: 240, draw: brand.drawLogoWithWordmark },
  { file: 'vesk/mana-credit.png', width: 192, shown: 22, draw: () => credit(manaCrystalColours) },
  { file: 'vesk/arcane-credit.png', width: 192, shown: 22, draw: () => credit(arcaneCrystalColours) },
  { file: 'vesk/blueCrystal.png', width: 144, shown: 24, draw: () => drawSingleCrystal(manaCrystalColours) },
  { file: 'vesk/blueCrystal45.png', width: 135, shown: 45, draw: () => drawSingleCrystal(manaCrystalColours) },
  {
    file: 'arcane-nuvo.png',
    width: 96,
    shown: 32,
    // The three colours must follow the spread, since later keys win; the remaining tones stay
    // those of the arcane crystal.
    draw: () => credit({ ...arcaneCrystalColours, body: '#F06BB8', deep: '#A81E86', bright: '#FFD3E4' }),
  },
  { file: 'vesk/purpleCrystal.png', width: 144, shown: 24, draw: () => drawSingleCrystal(arcaneCrystalColours) },
  { file: 'ArcaneMana.png', width: 80, shown: 30, draw: drawHangingCrystals },
];
