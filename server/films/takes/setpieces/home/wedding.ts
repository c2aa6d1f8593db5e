/*
 * Draws a couple under an arch of flowers who move together and kiss while guests cheer and petals
 * or rice fly. The people named in the beat are first dressed for the occasion, or replaced by
 * extras where there are none. Each of the two is then posed from the same few shares of the
 * scene, with close bringing them together before kiss changes their faces. Words in the beat
 * decide on rice, bells and doves.
 */
import { entwined, levelWith, withLipsAt } from '../../couples';
import { holding } from '../../deeds/embraces';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Player, Put, Scene, Shown } from '../../stage';
import { clockOf, extra, isUpright, onlookers, shown } from '../kit';

/** Out of the church, under flowers: everybody throws what they have brought, and in the end there is a kiss. */

const bell = (clock: number, late: number) =>
  place(
    line('M0 -60V0', '#8A6420', 9) +
      fill('M-58 96Q-46 70 -42 20Q-38 -26 0 -30Q38 -26 42 20Q46 70 58 96Z', '#E8B43A') +
      fill('M8 -30Q38 -26 42 20Q46 70 58 96H24Q22 20 8 -30Z', '#C8922A') +
      disc(0, 102, 15, '#8A6420'),
    { turn: 24 * Math.sin(clock * 4.4 + late) },
  );
const dove = (clock: number, i: number) => {
  // Moves the tips of both wings between 36 and 88 above the body, and i keeps the birds out of
  // step.
  const beat = 26 * Math.sin(clock * 15 + i * 2);
  return (
    fill('M-44 4Q-20 -18 14 -10Q34 -22 46 -8L58 -2L44 4Q30 24 -8 18L-52 26Z', '#FFFFFF') +
    fill(`M-8 -6Q-${20} ${-40 - beat} 12 ${-62 - beat}Q18 ${-30 - beat * 0.5} 16 -4Z`, '#EEF2FA') +
    fill(`M-2 -2Q-34 ${-34 - beat} -24 ${-58 - beat}Q4 ${-34 - beat * 0.5} 10 0Z`, '#FFFFFF') +
    disc(42, -9, 3, '#2A2434')
  );
};

const WED = /\b(?:brides?|grooms?|bridegroom|dress|gown|suit|tuxedo|uniform|princess|prince)\b/i;
/** Whoever marries is dressed for it, and has the hair and the beard of which one has heard. */
function dressedUp(named: readonly Player[]): readonly [Player, Player] {
  // The defaults fill empty places only: with nobody named it is a bride and a groom in black.
  const [one = extra('a bride'), other = extra('a groom in a black suit')] = named.map(each => {
    if (WED.test(each.told) || /^(?:couple|wife|husband|newlyweds?)$/.test(each.noun)) return each;
    // Whatever follows "with" is carried over, with the word itself. A man told as "a baker with a
    // red beard" becomes "a groom in a black suit with a red beard".
    const at = each.told.indexOf(' with ');
    const looks = at < 0 ? '' : each.told.slice(at);
    return extra(`${each.look?.isHer ? 'a bride' : 'a groom in a black suit'}${looks}`);
  });
  return [one, other];
}

export function wedding(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const named = [...by, ...to].filter(one => one.isPerson).slice(0, 2);
  const two = dressedUp(named);
  // The kiss has its window after the approach has ended, so the faces change when the lips
  // already meet.
  const [close, kiss] = [from(0.44, 0.62), from(0.64, 0.7)];
  const throws = from(0.16, 0.26);
  const around = from(0.5, 0.64);
  const [a, b] = holding(
    two,
    (who, friend, flip) => {
      const { legs, lean, y } = levelWith(who, friend, close);
      // Made without x at first, because withLipsAt works from the whole pose. Anything that moves
      // the head belongs in here and not after it.
      const put: Put = {
        y: y + 30,
        flip,
        pose: {
          legs,
          lean: lean + 3 * close,
          gaze: close > 0.2 ? 2 : 0.6 + 0.4 * Math.sin(clock * 1.2),
          face: kiss > 0.5 ? 'kiss' : close > 0.4 ? 'love' : 'laugh',
          wind: 0.1,
          wave: clock,
        },
      };
      // Counts from the lips and not from the feet: they start 74 to either side of the middle and
      // end at 0, whatever the two look like.
      return { ...put, x: withLipsAt(who, (flip ? 1 : -1) * mix(74, 0, close), put) };
    },
    around,
  );
  const isRice = /\brice\b/i.test(told);
  // Rice has three tones and petals have four, and the remainders below must agree with those
  // lengths.
  const tones = isRice ? ['#FFFFFF', '#FFF8E4', '#F4ECD4'] : ['#FF8AA8', '#FFD34A', '#FFFFFF', '#F0506A'];
  // Each piece repeats its own flight, starting at a different point of it. With high at 700 it
  // leaves from -200 and stands at -526 when the round ends. As throws is its scale, nothing is
  // seen before the throwing begins.
  const petals = many(60, 21, ({ between }, i) => {
    const [x, late, high] = [between(-420, 420), between(0, 1), between(500, 900)];
    const own = (clock * 0.4 + late) % 1;
    return place(
      isRice ? rect(-3, -9, 7, 19, tones[i % 3]!, 3) : fill('M0 -12Q14 0 0 14Q-12 0 0 -12Z', tones[i % 4]!),
      {
        x: x * (0.4 + 0.6 * own) + 30 * Math.sin(own * 8 + i),
        y: -200 - high * Math.sin(Math.min(1, own * 1.2) * Math.PI * 0.6) + own * 340,
        turn: 300 * own + i * 30,
        scale: throws,
      },
    );
  });
  const arch = 'M-250 40V-430Q-250 -690 0 -690Q250 -690 250 -430V40';
  const flowers = times(25, i => {
    const part = i / 24;
    const a2 = Math.PI * (1 - part * 1);
    // Up the left post, over the crown, down the right post. A post ends near -420, and the crown
    // takes over at -430.
    const [x, y] =
      part < 0.22
        ? [-250, 20 - part * 2000]
        : part > 0.78
          ? [250, 20 - (1 - part) * 2000]
          : [250 * Math.cos(a2 * 1), -430 - 262 * Math.sin(Math.PI * ((part - 0.22) / 0.56))];
    // Over the crown this uses the same angle as y, so the two stay on one curve: part 0.5 gives
    // 0, -692.
    const px = part < 0.22 || part > 0.78 ? x : -250 * Math.cos(Math.PI * ((part - 0.22) / 0.56));
    return (
      disc(px, y, 34, i % 2 ? '#6AAE5A' : '#7ABF6A') +
      disc(px - 9, y - 6, 19, ['#FFFFFF', '#FFB8C8', '#FFE27A'][i % 3]!) +
      disc(px - 9, y - 6, 7, '#F0A83A')
    );
  });
  // Bells hang by default. A beach, forest or garden takes them away, unless the beat asks for
  // them.
  const bells = /\bbells?\b/i.test(told) || !/\b(?:beach|forest|garden)\b/i.test(told);
  return shown(
    scene,
    line(arch, '#F4EAD8', 26) +
      flowers +
      (bells ? place(bell(clock, 0), { x: 0, y: -610, scale: 0.9 }) : '') +
      onlookers(scene, {
        xs: isUpright(scene) ? [-290, 295] : [-520, -380, 390, 530],
        y: -60,
        scale: 0.84,
        how: 'cheer',
        part: Math.max(0.2, throws),
      }) +
      entwined(a, b) +
      petals +
      (/\b(?:doves?|pigeons?|birds?)\b/i.test(told)
        ? times(6, i => {
            // The birds leave one after another, the first once time passes about 0.07 and the
            // sixth at 0.25. Odd ones go right and even ones left, which is what flip follows.
            const own = Math.max(0, time * 1.4 - 0.1 - i * 0.05);
            return own <= 0
              ? ''
              : place(dove(clock, i), {
                  x: (i - 2.5) * 80 + (i % 2 ? 1 : -1) * 240 * own,
                  y: -240 - 560 * own - (i % 3) * 40,
                  flip: i % 2 === 0,
                  scale: 1.05,
                });
          })
        : ''),
    { left: isUpright(scene) ? -320 : -540, right: isUpright(scene) ? 320 : 540, top: -730, low: 60 },
    { glow: shine(0, -430, 420, '#FFF4D8', 0.3) },
  );
}
