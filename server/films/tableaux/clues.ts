/*
 * Six scenes are drawn as SVG strings, each by a function of time and stage that keeps nothing
 * between calls. They follow one plan: the told text picks colours and props, time is cut into
 * overlapping or consecutive windows of progress, and the layers are joined from back to front
 * before the view moves in or out. Most of the work of keeping a scene together lies in shared
 * numbers, where the end of one window is the start of the next or a prop stands where a hand will
 * be. The exported record ties the functions to their word patterns.
 */
import { canWrite, lettering } from '../../../assets/src/lib/letters';
import { place } from '../../../assets/src/lib/svg';
import { afoot, type Walker } from './afoot';
import { saloon } from './kerbs';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { pinch } from './lostfound';
import { falling } from './rain';
import { steam } from './things';
import { ANYBODY, WORN } from './words';

/** A headline, a safe, a pair of handcuffs, two who change their cases; and tea, poured from as high as an arm reaches. */

const headlineIn = (told: string) => {
  // Takes what follows the word headline, after an optional verb and quotation mark, up to 26
  // small letters, digits and spaces. "headline says moon eaten by dog" gives "moon eaten by dog".
  // Without a match the paper says murder.
  const said =
    /\bheadlines?:? (?:that |which )?(?:says?|reads?|saying|reading|of|about)? ?["“']?([a-z0-9 ]{3,26})/
      .exec(told)?.[1]
      ?.trim() ?? 'murder';
  // Signs that lettering can't draw are dropped, but spaces stay so that the words can still be
  // split. Double spaces would leave empty words, which the filter takes out. Three words are the
  // limit because the page has room for three rows: "moon eaten by dog" becomes MOON, EATEN, BY.
  return [...said.toUpperCase()]
    .filter(one => one === ' ' || canWrite(one))
    .join('')
    .split(' ')
    .filter(Boolean)
    .slice(0, 3);
};

/** It comes at us as papers do in old films. */
function headline(time: number, stage: Stage) {
  const t = turned(time, stage);
  const come = done(t, 0, 0.5);
  const words = headlineIn(stage.told);
  // A word is stretched to 560 wide, but not beyond 4.2 times, or a short one would grow too tall
  // for its row. A width of 200 gives 2.8 and starts at -280; a width of 100 is held at 4.2 and
  // starts at -210. Either way it is centred.
  const row = (word: string, y: number) => {
    const { drawing, width } = lettering(word, '#1E1A22', { weight: 8, hasStars: false });
    const scale = Math.min(4.2, 560 / width);
    return place(drawing, { x: (-width * scale) / 2, y, scale });
  };
  // The picture moves down to make room for the words: its top is at -110 for one, -20 for two and
  // 110 for three. The column beside it repeats the same choice, so the two must be changed
  // together.
  const paper =
    rect(-330, -420, 660, 840, '#000000', 4, { opacity: 0.3, transform: 'translate(14 16)' }) +
    rect(-330, -420, 660, 840, '#F0E8D4', 4) +
    rect(-296, -386, 592, 7, '#2A2430') +
    times(9, i => rect(-210 + i * 48, -366, 36, 22, '#2A2430', 2)) +
    rect(-296, -330, 592, 5, '#2A2430') +
    words.map((word, i) => row(word, -300 + i * 130)).join('') +
    place(
      rect(-150, 0, 300, 230, '#A8A294') +
        fill('M-150 150L-60 60L20 130L80 90L150 160V230H-150Z', '#6A665E') +
        disc(0, 90, 44, '#D8D0C0', 52) +
        fill('M-70 230Q-66 150 0 146Q66 150 70 230Z', '#3A3640') +
        fill('M-74 62Q0 20 74 62Q50 78 0 70Q-50 78 -74 62ZM-42 56Q-46 6 0 8Q46 6 42 56Z', '#2A2630'),
      { x: -136, y: words.length > 2 ? 110 : words.length > 1 ? -20 : -110 },
    ) +
    times(14, i =>
      rect(40, (words.length > 2 ? 110 : words.length > 1 ? -20 : -110) + i * 17, 250 - (i % 4) * 26, 7, '#8A8478'),
    ) +
    times(12, i => rect(-290, 250 + i * 13, 270, 5, '#A8A294') + rect(20, 250 + i * 13, 270, 5, '#A8A294'));
  // The paper makes a little more than three turns, from -1090 to -4 degrees, while it grows from
  // 0.05 to 0.94, and stays slightly crooked. The 24 rays stand 15 degrees apart and so fill the
  // circle; they go on turning with time after the paper has stopped.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2E2430') +
    times(24, i => place(fill('M0 0L-60 -1400H60Z', '#3E3240'), { turn: i * 15 + 40 * time })) +
    shine(0, 0, 760, '#FFE6B0', 0.4) +
    place(paper, { turn: mix(-1090, -4, come), scale: mix(0.05, 0.94, come) });
  return seen(scene, mix(1, 1.14, done(t, 0.5, 1)), 0, mix(0, -60, done(t, 0.5, 1))) + edges(0.6);
}

/** Left, right, left; and it gives in. */
function safe(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Three turns that add up, with a pause between them: the dial goes to 200, back to -110, and
  // ends at 140. The windows don't overlap, or two directions would partly cancel each other.
  const dial = 200 * done(t, 0.06, 0.2) - 310 * done(t, 0.24, 0.38) + 250 * done(t, 0.42, 0.52);
  // Waits until the dial has come to rest at 0.52, and is finished at 0.62, the moment the door
  // begins to move.
  const handle = 90 * done(t, 0.54, 0.62);
  const open = done(t, 0.62, 0.88);
  const isGold = /\bgold|\bbars?\b/.test(told);
  // An empty safe wins over gold, and the note is looked at only if it is empty: "no gold, nothing
  // but a letter" shows the letter.
  const isEmpty = /\bempty|\bnothing|\bonly (?:an? )?(?:note|letter|paper)/.test(told);
  const hasNote = /\bnote\b|\bletter\b/.test(told);
  // The hand comes in from the right to the dial by 0.06, moves to -196, where the handle is, just
  // as that begins to turn, and leaves by 700 to the right while the door opens. Move the handle
  // and this has to follow.
  const hand = { x: mix(mix(500, 16, done(t, 0, 0.06)), -196, done(t, 0.5, 0.55)) + 700 * done(t, 0.62, 0.74), y: 10 };
  // The contents are there from the start and the door hides them. Gold is stacked in rows of
  // four, three and two bars, each row 60 higher and moved by 65, half the distance between bars.
  // Otherwise there are twelve bundles of notes with three rings above. Only the glow waits for
  // the door.
  const inside =
    rect(-330, -330, 660, 660, '#14161E') +
    rect(-330, -10, 660, 17, '#5A6274') +
    (isEmpty
      ? hasNote
        ? place(
            rect(-90, -64, 180, 128, '#FFF4DC', 4) +
              times(4, i => line(`M-66 ${-36 + i * 24}H${[60, 40, 56, 10][i]}`, '#5A5A78', 7)),
            { x: 0, y: 240, turn: -6, scale: 1.3 },
          )
        : line('M-60 300Q0 270 70 300', '#3A3E4A', 6)
      : isGold
        ? times(3, j =>
            times(
              4 - j,
              i =>
                fill(`M${-250 + i * 130 + j * 65} ${320 - j * 60}l20 -54h80l20 54z`, j % 2 ? '#F4C84A' : '#E0AE34') +
                line(`M${-226 + i * 130 + j * 65} ${276 - j * 60}h70`, '#FFF0B0', 6),
            ),
          )
        : times(3, j =>
            times(
              4,
              i =>
                rect(-290 + i * 146, 270 - j * 54, 130, 48, (i + j) % 2 ? '#7AB88A' : '#5E9E70', 4) +
                rect(-240 + i * 146, 270 - j * 54, 30, 48, '#F0E8D0'),
            ),
          ) +
          times(
            3,
            i =>
              disc(-200 + i * 190, -54, 40, 'none', 34, { stroke: '#F4D060', strokeWidth: 11 }) +
              fill(`M${-216 + i * 190} -92l16 -26l16 26l-16 18z`, '#BFF0FF'),
          )) +
    shine(0, 60, 460, isEmpty ? '#8A9AB0' : '#FFD870', 0.7 * open);
  // The door swings by being squeezed about x 330, its hinge, and the shifts before and after the
  // scale keep that edge still. The width is 1 - 1.5 * open: 1 when shut, near 0 at open 0.66, and
  // -0.5 at the end, which lays it mirrored beyond the hinge. At 0.66 it is too thin to see, so
  // the front can be changed for the back there.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A3A3E') +
    rect(-1300, -460, 760, 720, '#6A4A2A', 6) +
    rect(-1300, -430, 730, 660, '#4A6A5A') +
    shine(300, -400, 760, '#FFE0A0', 0.3) +
    rect(-400, -400, 800, 800, '#3A4252', 34) +
    inside +
    `<g transform="translate(330 0) scale(${(1 - 1.5 * open).toFixed(3)} 1) translate(-330 0)">${rect(-345, -345, 690, 690, open > 0.66 ? '#4A5466' : '#6A788E', 24)}${
      open > 0.66
        ? rect(-290, -290, 580, 580, '#3A4252', 16) + times(3, i => rect(-330, -200 + i * 180, 90, 40, '#B8C4D4', 8))
        : rect(-310, -310, 620, 620, '#7E8CA4', 18) +
          [-1, 1].map(x => [-1, 1].map(y => disc(x * 270, y * 270, 17, '#4A566A')).join('')).join('') +
          place(
            disc(0, 0, 130, '#2A303E') +
              disc(0, 0, 112, '#D8E0EC') +
              times(30, i => place(rect(-2, -108, 4, i % 5 ? 14 : 26, '#2A303E'), { turn: i * 12 })) +
              disc(0, 0, 60, '#3A4252') +
              rect(-7, -56, 14, 44, '#FF5A4A', 4),
            { x: 40, turn: dial },
          ) +
          fill('M40 -146l-17 -30h34z', '#FF5A4A') +
          place(
            times(3, i =>
              place(
                rect(-14, -104, 28, 208, '#C8D0DC', 14) + disc(0, -104, 22, '#E8EEF6') + disc(0, 104, 22, '#E8EEF6'),
                { turn: i * 60 },
              ),
            ) + disc(0, 0, 36, '#9AA6B8'),
            { x: -196, turn: handle },
          )
    }</g>` +
    place(
      pinch(
        /\bglove|\bthief|\brobber|\bburglar/.test(told) ? '#23202C' : '#DCA888',
        '#1E1C2A',
        /\bglove|\bthief|\brobber|\bburglar/.test(told),
      ),
      { ...hand, turn: 8 + 0.08 * dial },
    );
  return seen(scene, mix(1, 1.12, open), 0, 0) + edges(0.7);
}

/** One wrist, then the other; and lights that are red and blue. */
function handcuffs(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // A cuff takes 0.1 to close. The two starts, 0.22 and 0.5, are tied to the sparks in the scene
  // at 0.32 and 0.6, when the cuffs are just shut.
  const shut = (from: number) => done(t, from, from + 0.1);
  // Below zero the light is simply out, so there is darkness between the flashes. The blue one is
  // asked for 0.5 ahead of the red, so that they don't share a beat.
  const flash = (ahead: number) => Math.max(0, sway(time, 5, ahead));
  const isWoman = /\b(?:woman|girl|her|she|lady)\b/.test(told);
  const skin = isWoman ? '#E8B898' : '#D8A080';
  // A suit, boss or mafia decides the sleeve before woman or man does; the skin still follows
  // isWoman.
  const sleeve = /\bsuit|\bboss|\bmafia/.test(told) ? '#23202E' : isWoman ? '#A83A52' : '#4A5A4A';
  // One drawing serves for both arms, mirrored when way is above 0. The cuff is painted after the
  // wrist so that it lies around it, and its loose jaw turns from 70 degrees to 0 as closed goes
  // from 0 to 1.
  const fist = (x: number, closed: number, way: number) =>
    place(
      line('M-60 620L0 200', sleeve, 190) +
        line('M-8 250L4 130', skin, 112) +
        fill('M-80 90Q-100 -30 -60 -90Q0 -130 70 -90Q100 -20 76 100Q0 150 -80 90Z', skin) +
        times(4, i => rect(-72 + i * 37, -118 + (i % 3) * 5, 35, 100, i % 2 ? '#CC9474' : skin, 17)) +
        line('M70 40Q30 0 -20 20', skin, 40) +
        // It goes round the wrist, and then it clicks.
        place(
          disc(0, 0, 92, 'none', 40, { stroke: '#5A6678', strokeWidth: 34 }) +
            disc(0, -4, 92, 'none', 40, { stroke: '#E0E8F4', strokeWidth: 17 }) +
            rect(70, -26, 54, 52, '#A8B4C6', 8) +
            place(line('M0 0Q-70 -70 -170 -40', '#C8D4E4', 24), { x: 84, y: -10, turn: mix(70, 0, closed) }),
          { y: 176 },
        ),
      { x, y: -20, flip: way > 0 },
    );
  // The hand of the law arrives by 0.2, before the first cuff starts at 0.22, and withdraws from
  // 0.66, after the second has shut at 0.6. The chain is painted before the fists, so its ends
  // vanish behind the cuffs. Sparks show for 0.04 on either side of a click, for instance from
  // 0.28 to 0.36.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#141828') +
    many(18, 4, ({ between, pick }) =>
      disc(between(-850, 850), between(-400, 0), between(24, 60), pick(['#FFB45A', '#7AD0FF', '#FF6A5A']), undefined, {
        opacity: 0.25,
      }),
    ) +
    shine(-700, -200, 1000, '#FF3A4A', 0.7 * flash(0)) +
    shine(700, -200, 1000, '#3A7AFF', 0.8 * flash(0.5)) +
    (t > 0.06
      ? place(pinch('#C89070', '#24386A'), {
          x: mix(900, 330, done(t, 0.06, 0.2)) + 600 * done(t, 0.66, 0.84),
          y: 130,
          turn: -6,
        })
      : '') +
    line(`M-130 ${166}Q0 ${240 - 10 * sway(time, 2)} 130 166`, '#5A6678', 30) +
    times(7, i =>
      disc(-110 + i * 36, 184 + 34 * Math.sin((i / 6) * 3.14), 17, 'none', 12, { stroke: '#E0E8F4', strokeWidth: 8 }),
    ) +
    fist(-220, shut(0.22), -1) +
    fist(220, shut(0.5), 1) +
    [0.32, 0.6]
      .map((at, i) =>
        Math.abs(t - at) < 0.04
          ? times(6, j => place(line('M0 -110V-160', '#FFFFFF', 9), { x: i ? 220 : -220, y: 150, turn: j * 60 }))
          : '',
      )
      .join('') +
    (/\brain/.test(told) ? falling(130, 4, time, { long: 60 }) : '');
  return seen(scene, mix(1, 1.14, t), 0, mix(0, 40, t)) + edges(0.7);
}

/** Neither of them says a word. */
function swaps(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isPaper = /\bnewspapers?\b/.test(told);
  const isEnvelope = /\benvelopes?|\bdocuments?|\bmoney\b/.test(told);
  // The steps follow one another: they arrive by 0.34, reach out from 0.36, trade from 0.46 to
  // 0.58 and go from 0.66. Leaving would end only at 1.04, so they are still walking when the time
  // is up.
  const come = done(t, 0, 0.34);
  const give = done(t, 0.36, 0.46);
  const change = done(t, 0.46, 0.58);
  const leave = done(t, 0.66, 1.04);
  const coats = ['#7A6248', '#2E3448'];
  // Drawn from the hand downwards, since item places its origin at a hand. A newspaper is tried
  // before an envelope, and a case is what is left. Only the case uses tone, so the two papers or
  // envelopes look alike.
  const thing = (tone: string) =>
    isPaper
      ? rect(-22, -10, 44, 110, '#E8E0CC', 10) + times(4, i => line(`M-14 ${10 + i * 22}h28`, '#8A8478', 5))
      : isEnvelope
        ? rect(-56, 0, 112, 72, '#E0C890', 4) + line('M-56 0L0 36L56 0', '#A88A5A', 5)
        : rect(-70, 4, 140, 100, tone, 9) +
          line('M-24 4V-14H24V4', '#2A1E1A', 10) +
          rect(-42, 32, 14, 20, '#E0B860') +
          rect(28, 32, 14, 20, '#E0B860');
  const who = (i: number) => {
    const way = i ? -1 : 1;
    // The first comes from -700 to -130 and the second is his mirror image. Leaving adds 620
    // outwards, so each goes back to the side he came from, to -750 or 750.
    const x = way * -1 * (mix(700, 130, come) + 620 * leave);
    const one: Walker = {
      skin: i ? '#C89070' : '#D8A484',
      hair: i ? '#1E1822' : '#4A342E',
      coat: coats[i]!,
      isLong: false,
      isMan: true,
      hat: 'fedora',
      cut: 'coat',
    };
    // Where a hand goes to trade: 34 on his own side of the middle, so the two hands meet without
    // lying on each other.
    const middle = [way * -34, 110] as const;
    const hang = [x + way * 30, 176] as const;
    // The arms go back from 0.58, exactly when the trade is complete. Any sooner and the cases
    // would still be in between while the hands part.
    const reach = give * (1 - done(t, 0.58, 0.66));
    // Each faces the other on arrival and turns round once leave is above 0, hence the two
    // different tests for flip. The stride is 0 unless he is on the way, or his legs would keep
    // walking while he stands.
    const drawn = afoot(one, {
      x,
      y: 384,
      high: 620,
      flip: leave > 0 ? !i : i === 1,
      step: come * 3 + leave * 3,
      stride: (come > 0 && come < 1) || (leave > 0 && leave < 1) ? 24 : 0,
      hand: reach > 0 ? [mix(hang[0], middle[0], reach), mix(hang[1], middle[1], reach)] : hang,
    });
    return { drawn, x };
  };
  const [a, b] = [who(0), who(1)];
  const [one, two] = [a.drawn.hand, b.drawn.hand];
  // Follows the hands that afoot gives back rather than the places that were asked for. At change
  // 0 it hangs from the first hand and at 1 from the second, so afterwards it travels with its new
  // owner without further steps.
  const item = (from: readonly [number, number], to: readonly [number, number], tone: string) =>
    place(thing(tone), { x: mix(from[0], to[0], change), y: mix(from[1], to[1], change) });
  // Bodies come first, then the cases, then the arms, so that the hands close over the handles.
  // The patches of fog lie 420 apart and drift by 420, so at time 1 a patch is where its neighbour
  // began.
  const scene =
    sky(['#141E36', '#34466A', '#7A8CA0'], -450, 220) +
    disc(330, -290, 54, '#E8F0F4', undefined, { opacity: 0.7 }) +
    times(13, i => rect(-1150 + i * 180, 60 - ((i * 83) % 170), 170, 400, '#2A3A5A', 0, { opacity: 0.7 })) +
    rect(-1300, 200, 2600, 900, '#2E4060') +
    // A bridge, its railing and its lamps.
    rect(-1300, 330, 2600, 900, '#3A3E52') +
    rect(-1300, 324, 2600, 12, '#7A829A') +
    times(22, i => rect(-1150 + i * 110, 190, 9, 140, '#1A1E30')) +
    rect(-1300, 180, 2600, 16, '#1A1E30') +
    [-520, 520]
      .map(
        x =>
          rect(x - 10, -330, 20, 660, '#1A1E30') + disc(x, -346, 34, '#FFF4D0') + shine(x, -346, 460, '#FFE0A0', 0.7),
      )
      .join('') +
    times(
      6,
      i =>
        `<g transform="translate(${-1300 + i * 420 + 420 * time} 260) scale(1 0.3)">${shine(0, 0, 620, '#B8C8DC', 0.5)}</g>`,
    ) +
    disc(a.x, 388, 100, '#0E1220', 12, { opacity: 0.45 }) +
    disc(b.x, 388, 100, '#0E1220', 12, { opacity: 0.45 }) +
    a.drawn.body +
    b.drawn.body +
    item(one, two, '#9A5E36') +
    item(two, one, '#3A3E4E') +
    a.drawn.arm +
    b.drawn.arm +
    (/\brain/.test(told) ? falling(130, 4, time, { long: 60 }) : '');
  // The view closes in to 1.2 while they come together and opens again to 1.04 as they part.
  return seen(scene, mix(1, 1.2, come) - 0.16 * leave, 0, mix(10, 30, come)) + edges(0.6);
}

/** The higher the arm, the better the foam. */
function chai(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 : time;
  const up = stage.isLoop ? 0.8 + 0.2 * sway(time, 1) : done(t, 0.06, 0.4);
  // Two ramps multiplied: it rises from 0.08 to 0.12 and falls from 0.8 to 0.84, with 1 in
  // between. The pot's tilt and the stream both depend on it.
  const pours = stage.isLoop ? 1 : done(t, 0.08, 0.12) * (1 - done(t, 0.8, 0.84));
  // Filling ends at 0.8, just when the pouring begins to stop, so the tea doesn't rise without a
  // stream. In a loop the level rests at 0.8 while the pouring goes on.
  const full = stage.isLoop ? 0.8 : done(t, 0.1, 0.8);
  // Rain is the default. Sun, morning or winter makes it dry, but a told rain or monsoon is
  // stronger: "a rainy morning" is wet and "a winter morning" is dry.
  const isWet = /\brain\w*|\bmonsoon/.test(told) || !/\b(?:sun\w*|morning|winter)\b/.test(told);
  // The pot rises from 60 to -250, while the glass stays on the counter at 360; so the stream
  // grows by 310 as the arm goes up.
  const at = { x: 70, y: mix(60, -250, up) };
  // The level goes from 0 to 1 and lifts the surface by 120: at 0.9 it is 114 above the foot. The
  // tea gets wider with it, as the glass does. Below 0.03 nothing is drawn, which leaves an
  // untouched glass empty.
  const glass = (x: number, level: number) =>
    place(
      fill('M-62 -150H62L50 0H-50Z', '#FFF4E0', { opacity: 0.4 }) +
        (level > 0.03
          ? fill(`M${mix(-50, -58, level)} ${-6 - 120 * level}H${mix(50, 58, level)}L49 -4H-49Z`, '#C07A3E') +
            disc(0, -6 - 120 * level, mix(49, 57, level), '#E8B070', 11) +
            times(5, i => disc(-34 + i * 17, -8 - 120 * level, 7, '#F8DCA8', 4))
          : '') +
        times(6, i => line(`M${-50 + i * 20} -144L${-40 + i * 16} -6`, '#FFFFFF', 4, { opacity: 0.5 })),
      { x, y: 360 },
    );
  // The stream ends at 350 - 120 * full, 4 above the surface that glass draws: at half full, 290
  // against 294. Change the 120 in one and the other must follow. It shows only while pours is
  // above 0.3, but the pot keeps at least a fifth of its tilt. The arm is painted last, over the
  // pot.
  const scene =
    sky(isWet ? ['#3A5468', '#6E8890', '#98A8A0'] : ['#7AA8C8', '#F0D0A0', '#FFE8C0'], -450, 200) +
    many(24, 8, ({ between, pick }, i) =>
      disc(
        between(-850, 850),
        between(-300, 160),
        between(24, 60),
        pick(['#FFC46A', '#FF8A5A', '#8AD0D8', '#FFE09A']),
        undefined,
        { opacity: 0.32 + 0.1 * sway(time, 1, i / 9) },
      ),
    ) +
    (isWet ? falling(150, 4, time, { long: 60 }) : '') +
    times(12, i => fill(`M${-1200 + i * 200} -500h200l16 110q-108 40 -232 0z`, i % 2 ? '#F4E8C8' : '#D8503E')) +
    rect(-1300, 170, 2600, 1100, '#2E6A66') +
    rect(-1300, 160, 2600, 22, '#E8A45A') +
    place(
      rect(-130, -20, 260, 60, '#3A3440', 10) +
        times(5, i =>
          fill(`M${-84 + i * 42} -20q-16 -30 0 -56q17 26 0 56Z`, '#5AB0FF', {
            opacity: 0.8 + 0.2 * sway(time, 7, i / 5),
          }),
        ) +
        fill('M-150 -80Q-170 -200 -80 -220H80Q170 -200 150 -80Z', '#B8C2CC') +
        line('M140 -150Q210 -170 224 -230', '#B8C2CC', 34) +
        line('M-90 -220Q0 -320 90 -220', '#2A2430', 15) +
        disc(0, -226, 20, '#2A2430') +
        fill('M-130 -90Q-144 -190 -70 -206H-40Q-110 -180 -100 -86Z', '#FFFFFF', { opacity: 0.4 }),
      { x: -480, y: 170 },
    ) +
    place(steam(time), { x: -240, y: -90, scale: 1.3 }) +
    rect(-1300, 350, 2600, 900, '#C8743A') +
    rect(-1300, 342, 2600, 18, '#F0B06A') +
    [330, 470, 610].map((x, i) => glass(x, i ? 0.9 : 0.86)).join('') +
    place(steam(time, 0.8), { x: 470, y: 200, scale: 0.9 }) +
    glass(0, full) +
    place(steam((time + 0.4) % 1, full), { x: 0, y: 190, scale: 0.8 }) +
    (pours > 0.3
      ? fill(
          `M${at.x - 80} ${at.y + 34}Q${-16 + 4 * sway(time, 6)} ${(at.y + 240) / 2} -9 ${350 - 120 * full}H9Q${14 + 4 * sway(time, 6)} ${(at.y + 240) / 2} ${at.x - 62} ${at.y + 30}Z`,
          '#C8824A',
        ) + times(5, i => disc(-30 + i * 15, 340 - 120 * full - 20 * Math.abs(sway(time, 6, i / 5)), 5, '#F0C088'))
      : '') +
    place(
      place(
        fill('M-70 -90H70L52 60H-52Z', '#B8C2CC') +
          fill('M-66 -40H66L52 54H-52Z', '#8A96A4', { opacity: 0.6 }) +
          disc(0, -90, 70, '#D8E0E8', 13) +
          disc(0, -90, 58, '#C07A3E', 9),
        { turn: -74 * Math.max(pours, 0.2) },
      ),
      { x: at.x, y: at.y },
    ) +
    place(pinch('#A8704E', /\bwhite/.test(told) ? '#E8E4DC' : '#4A7AA8'), {
      x: at.x + 24,
      y: at.y + 6,
      turn: -12 + 14 * up,
    });
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.14, time), 0, mix(0, 20, time)) + edges(0.5);
}

/** There is no road any more, and it has not noticed yet. */
function offcliff(time: number, stage: Stage) {
  const { told } = stage;
  // A loop is held at 0.3, the very edge: the car neither lands nor falls, and the railing is
  // still whole. The wheels and the glitter on the water use time itself and keep moving.
  const t = stage.isLoop ? 0.3 : time;
  const isNight = /\bnight/.test(told);
  // Stays 0 on the road and goes from 0 to 1 between 0.3 and the end. The railing, the fall and
  // the nose of the car all take their progress from it.
  const leap = Math.max(0, (t - 0.3) / 0.7);
  // Both halves give -60 at 0.3, so there is no jump at the edge. From there the car flies on at
  // an even pace to 580.
  const x = t < 0.3 ? mix(-1200, -60, t / 0.3) : -60 + 640 * leap;
  // It rises a little before it falls: at leap 0.14 it is near 12, above the road's 20, and at the
  // end it is 330. The square is the fall and the part taken away is the push it had.
  const y = t < 0.3 ? 20 : 20 + 430 * leap * leap - 120 * leap;
  // One word may stand between the colour and the car, as in "red vintage car". Red has no entry
  // among the paints and, like no colour at all, gets the red pair used as the fallback below.
  const tone = /\b(red|blue|black|white|yellow|green) (?:\w+ )?(?:car|convertible)/.exec(told)?.[1];
  const paints: Readonly<Record<string, readonly [string, string]>> = {
    blue: ['#3A6EC0', '#244A8A'],
    black: ['#2A2C36', '#14161E'],
    white: ['#EEF0F2', '#B0B8C0'],
    yellow: ['#F2BE2E', '#B8861A'],
    green: ['#3E8A5A', '#24603C'],
  };
  // Begins at 0.86 and is not quite complete at 1, so the drops are still rising in the last
  // frame. They spread from x 580, where the car arrives.
  const splash = done(t, 0.86, 1.04);
  // The whole railing is swapped for seven flying pieces as soon as t passes 0.3. Each flies
  // farther than the one before, from 90 to 510, on an arc of one of three heights. The dust
  // behind the car turns invisible from 0.34, when there is no road left to raise it. The splash
  // is painted over the car.
  const scene =
    sky(isNight ? ['#0C1230', '#26305E', '#5A5A86'] : ['#5A4A9A', '#E8788A', '#FFC070', '#FFE8A8'], -450, 230) +
    (isNight
      ? disc(360, -280, 60, '#F4F0DC') + shine(360, -280, 360, '#C8D0FF', 0.6)
      : disc(360, 120, 110, '#FFF4C8') + shine(360, 120, 620, '#FFE0A0', 0.8)) +
    rect(-1300, 220, 2600, 1200, isNight ? '#1E2C58' : '#8A5E96') +
    times(14, i =>
      rect(
        280 - i * 16 + 20 * sway(time, 1, i / 6),
        236 + i * 17,
        160 + i * 26,
        6,
        isNight ? '#8A9AD0' : '#FFE4B0',
        3,
        { opacity: 0.6 },
      ),
    ) +
    fill('M-1300 40H-40L-10 90L-60 170L10 260L-50 340L20 460L-20 900H-1300Z', isNight ? '#2A2C44' : '#7A4A5A') +
    fill(
      'M-40 40L-10 90L-60 170L10 260L-50 340L20 460L-20 900H-240L-200 300L-260 160L-180 40Z',
      isNight ? '#1E2036' : '#5E3648',
    ) +
    rect(-1300, 34, 1270, 22, isNight ? '#4A4E6E' : '#C88A7A') +
    times(9, i => rect(-1250 + i * 140, -30, 14, 70, '#E8E0D4', 3)) +
    // The railing where it went through.
    (t > 0.3
      ? times(7, i =>
          place(rect(-50, -7, 100, 14, '#E8E0D4', 3), {
            x: -30 + (90 + i * 70) * leap,
            y: 0 - 260 * Math.sin(leap * 3) * (0.4 + (i % 3) * 0.3) + 500 * leap * leap,
            turn: 700 * leap * (i % 2 ? 1 : -1),
          }),
        )
      : rect(-1300, -24, 1260, 13, '#E8E0D4')) +
    place(saloon(paints[tone ?? ''] ?? ['#C8342E', '#8E1E22'], { turn: time * 2200, lit: isNight ? 1 : 0.4 }), {
      x,
      y,
      turn: t < 0.3 ? 0 : 62 * leap,
      scale: 0.62,
    }) +
    times(9, i =>
      disc(x - 260 - i * 40, y - 6 - (i % 3) * 14, 24 + i * 5, '#E8D8D0', undefined, { opacity: t < 0.34 ? 0.3 : 0 }),
    ) +
    (splash > 0
      ? many(24, 4, ({ between }) =>
          disc(
            580 + between(-190, 190) * splash,
            420 - between(60, 330) * splash,
            between(10, 26),
            '#FFFFFF',
            undefined,
            { opacity: 0.9 },
          ),
        )
      : '');
  return seen(scene, mix(1.06, 1, t), mix(-40, 60, t), mix(-10, 30, t)) + edges(0.5);
}

/**
 * Words for people, shared by four of the entries below; headline and offcliff do without them.
 */
const WHO = `${ANYBODY} police policeman officer detective thief robber burglar spy criminal butler gardener maid`;
/**
 * Added to shows in all six entries, so a word put in here reaches each of them.
 */
const LOOK = `${WORN} night dark old city crime`;

/**
 * There are no players in these entries: hands and walkers are painted by the draw functions
 * themselves, with pinch and afoot. The patterns expect small letters. "Two spies swap suitcases"
 * matches the three in swaps one after another, while "two kids swap bags" also meets its unless.
 */
export const clues = {
  headline: {
    tells: [/\b(?:newspapers?|headlines?|front page)\b/, /\b(?:headlines?|spin\w*|front page|says?|reads?|murder)\b/],
    unless: /\b(?:man|woman|reads? (?:a|the|his|her) newspaper|dog|cat|boy|burn\w*|fish|swap\w*|exchange|breakfast)\b/,
    shows: `${LOOK} newspaper headline front page spin say read murder come turn camera appear title black white paper press vintage dead killer city found detective missing girl boy man woman police war robbery bank escape caught child king queen hero monster attack moon`,
    draw: headline,
  },
  safe: {
    tells: [
      /\b(?:safe|vault|strongbox)\b/,
      /\b(?:crack\w*|open\w*|dial|combination|turn\w*|break\w*|rob\w*|steal\w*|inside|gold|money|empty)\b/,
    ],
    unless:
      /\b(?:laser\w*|rope|explo\w*|dynamite|feels? safe|(?:is|are|am|be|stay|keep) safe|safe (?:and|now|place|from|here)|museum|two|runs?|home safe|keeps?|skylight|dragon)\b/,
    shows: `${WHO} ${LOOK} safe vault strongbox crack open dial combination turn break rob steal inside gold bar money cash jewel diamond empty nothing glove gloved hand ear listen door wall behind picture painting bank swing note letter only paper`,
    draw: safe,
  },
  handcuffs: {
    tells: [/\bhandcuff\w*|\bcuffs\b|\b(?:is|gets?|being) arrested\b|\barrests?\b/],
    unless:
      /\b(?:interrogat\w*|question\w*|table|dog|cat|escap\w*|magician|key|bed|robot|alien|runs?|chas\w*|car|house|kiss\w*|cell|cake|baker)\b/,
    shows: `${WHO} ${LOOK} handcuff cuff arrest click shut close put on wrist hand light red blue flash suit boss mafia suspect killer murderer finally rain behind back`,
    draw: handcuffs,
  },
  swaps: {
    tells: [
      /\b(?:exchang\w*|swap\w*|trad\w*|hand ?over|hands? over|deal)\b/,
      /\b(?:suitcases?|briefcases?|newspapers?|envelopes?|bags?|documents?|money|package)\b/,
      /\b(?:two|men|spies|spy|agents?|gangsters?|strangers?|they|man)\b/,
    ],
    unless:
      /\b(?:kids|children|girls|card\w*|poker|dog|cat|train|car|robot|alien|school|market|pirates?|prisoners?|women)\b/,
    shows: `${WHO} ${LOOK} agent gangster exchange swap trade hand over deal suitcase briefcase newspaper envelope bag document money package bridge bench park fog mist rain meet secret word without silent walk away pass another other each`,
    draw: swaps,
  },
  chai: {
    tells: [
      /\b(?:chai|tea|masala|chaiwala)\b/,
      /\bpour\w*|\bchaiwala|\bmak(?:es|ing)\b/,
      /\b(?:chai|stall|street|india\w*|mumbai|delhi|kolkata|glass(?:es)?|monsoon|high|wala|vendor|seller)\b/,
    ],
    unless:
      /\b(?:poison\w*|train|robot|cat|dog|granny|grandmother|kettle|waitress|spill\w*|girl|boy|she|her|two|king|queen|english|japan\w*)\b/,
    shows: `${WHO} ${LOOK} chai tea masala chaiwala wala vendor seller pour make stall street india indian mumbai delhi kolkata glass monsoon rain high from steam hot kettle cup morning foam milk stove close-up`,
    draw: chai,
  },
  offcliff: {
    tells: [
      /\b(?:car|convertible)\b/,
      /\b(?:cliff|pier|quay|dock)\b/,
      /\b(?:driv\w*|falls?|falling|goes|plung\w*|off|over|flies|jumps?|thelma)\b/,
    ],
    unless: /\b(?:stands?|hang\w*|sits?|parked|stops?|horse|train|dog|gap|canyon to|lands? on|edge of|dragon)\b/,
    shows: `${LOOK} car convertible cliff drive fall go plunge off over fly jump sea ocean water sunset red blue black white yellow green two woman into down slow motion thelma louise harbour harbor pier quay dock rail railing through fast`,
    draw: offcliff,
  },
} satisfies Record<string, Tableau>;
