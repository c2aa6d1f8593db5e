/*
 * Chooses the shop's pictures and builds their addresses. Pack pictures are bundled and depend on
 * the number of credits, while hero and dialog pictures are loaded by name from a server. The name
 * follows from the mode, the hour and the visit's `art` number, and `addressOf` turns it into an
 * address, with fewer pictures to choose from when `IS_VESK` is set.
 */
import chip from '@assets/vesk/renvi_shop_ui/chip.webp';
import cluster from '@assets/vesk/renvi_shop_ui/cluster.webp';
import crate from '@assets/vesk/renvi_shop_ui/crate.webp';
import hoard from '@assets/vesk/renvi_shop_ui/hoard.webp';
import shard from '@assets/vesk/renvi_shop_ui/shard.webp';
import trio from '@assets/vesk/renvi_shop_ui/trio.webp';
import { IS_VESK, mediaUrl, SITE_URL } from '@/config/platform';

/**
 * Must stay in descending order, because the first threshold reached wins.
 */
const PACKS = [
  [100, hoard],
  [50, crate],
  [30, cluster],
  [10, trio],
  [5, shard],
  [2, chip],
] as const;

/**
 * A balance of 40 skips 100 and 50 and gets the picture for 30. Below 2 the result is undefined.
 */
export const getCreditPackPicture = (balance: number) => PACKS.find(([from]) => balance >= from)?.[1];

const twoDigits = (number: number) => String(number).padStart(2, '0');

const SCENES = Array.from({ length: 15 }, (_, i) => `scene-${twoDigits(i + 1)}`);
/**
 * With nine names, an `art` of 0.5 gives index 4, `6_peek`; at 20:00 that becomes
 * `wb_6_peek_night`.
 */
const WELCOMES = ['1_wave', '2_tray', '3_jump', '5_tea', '6_peek', '8_twirl', '9_highfive', '10_pobbin', '11_salute'];
const THANKS = ['ty_1_bow', 'ty_2_coins', 'ty_3_hug', 'ty_5_cheer_c'];
const DIALOG_THANKS = ['mty_1_bow', 'mty_2_hands', 'mty_3_hat', 'mty_4_coins'];

export const isStoreNightTime = (hour: number) => IS_VESK || hour >= 18 || hour < 6;
type HeroMode = 'thankYou' | 'welcomeBack' | 'hourly';

/**
 * `art` is a random number from 0 to 1, chosen once per visit, so that the selection doesn't change while the shop is
 * open.
 */
const pick = (names: readonly string[], art: number) => names[Math.floor(art * names.length)]!;

const atNight = (name: string) => (name === 'wb_9_highfive' ? `${name}_night_b` : `${name}_night`);

/**
 * Night runs from 18:00 up to, but not including, 6:00. `IS_VESK` plays no part here, because the
 * caller returns earlier in that case.
 */
function welcome(art: number, hour: number) {
  const name = `wb_${pick(WELCOMES, art)}`;
  return hour >= 18 || hour < 6 ? atNight(name) : name;
}

/**
 * With `IS_VESK`, every `mty_` name shares one picture, scene names are kept, and the remaining
 * names, such as `ty_1_bow`, become `scene-01`.
 */
function addressOf(name: string) {
  if (!IS_VESK) return `${mediaUrl('static/renvi-shop/v3')}/${name}.webp`;
  const scene = name.startsWith('mty_') ? 'thanks' : name.startsWith('scene-') ? name : 'scene-01';
  return `${SITE_URL}/vesk-shop/${scene}.webp`;
}

/** `isGreeted`: returning customers see a greeting shortly after the shop has opened. */
export function chooseStoreHeroPicture(
  mode: HeroMode,
  { art, hour, isGreeted }: { art: number; hour: number; isGreeted: boolean },
) {
  // Comes before the `IS_VESK` check, so a purchase changes the picture there too. Without
  // `IS_VESK`, a returning customer sees the hourly picture until greeted, for example `hour_07`
  // at seven.
  if (mode === 'thankYou') return addressOf(pick(THANKS, art));
  if (IS_VESK) return addressOf(pick(SCENES, art));
  return addressOf(mode === 'welcomeBack' && isGreeted ? welcome(art, hour) : `hour_${twoDigits(hour)}`);
}

export const chooseThankYouPicture = (art: number) => addressOf(pick(DIALOG_THANKS, art));
