import { place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  flock,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';

/** What moves though nobody is there: a lift, a door at the end of a hallway, a scarecrow's head. */

/** An old woman who stands and smiles: 400 tall, with her feet on 0, 0. */
const smiler = () =>
  disc(0, 2, 84, '#000000', 12, { opacity: 0.4 }) +
  rect(-34, -40, 24, 38, '#C8A08A') +
  rect(10, -40, 24, 38, '#C8A08A') +
  disc(-26, -4, 24, '#2A1C24', 10) +
  disc(26, -4, 24, '#2A1C24', 10) +
  fill('M-66 -270Q0 -306 66 -270L88 -34Q0 -16 -88 -34Z', '#6A4A6E') +
  fill('M-66 -270Q-30 -290 -16 -286L-22 -26Q-60 -28 -88 -34Z', '#7E5A80') +
  line('M-60 -250Q-86 -190 -20 -158M60 -250Q86 -190 20 -158', '#7E5A80', 30) +
  disc(0, -154, 26, '#E0B8A0', 17) +
  disc(0, -386, 26, '#C8C8D0', 22) +
  disc(0, -330, 50, '#D8D8E0', 54) +
  disc(0, -320, 40, '#E8C4AC', 46) +
  fill('M-42 -334Q-30 -374 0 -372Q30 -374 42 -334Q0 -360 -42 -334Z', '#D8D8E0') +
  disc(-15, -324, 5, '#1A1018', 6) +
  disc(15, -324, 5, '#1A1018', 6) +
  // Wider than a smile should be.
  fill('M-28 -304Q0 -294 28 -304Q20 -276 0 -276Q-20 -276 -28 -304Z', '#3A1820') +
  fill('M-24 -302Q0 -293 24 -302L20 -294Q0 -287 -20 -294Z', '#FFFFFF');

/** It has come by itself. */
export function lift(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const guest = /\b(?:old (?:lady|woman)|grandmother|granny|grandma)\b/.test(told);
  const isFilmed = /\b(?:security|surveillance|cctv)\b/.test(told);
  const isNew = /\b(?:modern|office|hospital|steel)\b/.test(told);
  const open = guest
    ? done(t, 0.1, 0.26) * (1 - done(t, 0.38, 0.52)) + done(t, 0.62, 0.78)
    : done(t, 0.2, 0.5) * (1 - (/\b(?:close|closes|closing|shut|shuts)\b/.test(told) ? done(t, 0.76, 0.96) : 0));
  const isThere = guest && t > 0.57;
  const isDim = [0.56, 0.6, 0.7, 0.74].some(at => Math.abs(time - at) < 0.014);
  const lit = isDim ? 0.35 : 1;
  const [wall, trim, leafTone] = isNew ? ['#5A6674', '#8E9AA8', '#A8B2BC'] : ['#4E2430', '#B8863E', '#8A6434'];
  const cabin =
    rect(-190, -320, 380, 640, isNew ? '#C0CCD0' : '#A8683A') +
    rect(-190, -320, 70, 640, '#000000', 0, { opacity: 0.2 }) +
    rect(120, -320, 70, 640, '#000000', 0, { opacity: 0.2 }) +
    fill('M-190 320L-120 250H120L190 320Z', isNew ? '#6A7480' : '#6A2A34') +
    rect(-100, -210, 200, 330, isNew ? '#DCE6EA' : '#C88A50', 6) +
    fill('M-80 -190H-20L-70 100H-80Z', '#FFFFFF', { opacity: 0.24 }) +
    rect(-120, 130, 240, 14, trim, 6) +
    fill('M-100 -320H100L76 -292H-76Z', '#FFF4C8') +
    shine(0, -250, 330, '#FFE6A0', 0.75 * lit) +
    (isThere ? place(smiler(), { y: 296, scale: 1.18 }) : '') +
    rect(-190, -320, 380, 640, '#0A0612', 0, { opacity: 0.8 * (1 - lit) });
  // Each half goes behind its wall.
  const leaf = (side: number) => {
    const w = 190 * Math.max(0.001, 1 - open);
    const x = side < 0 ? -190 : 190 - w;
    return (
      rect(x, -320, w, 640, leafTone) +
      (w > 50
        ? rect(x + w * 0.14, -290, w * 0.72, 270, '#000000', 5, { opacity: 0.16 }) +
          rect(x + w * 0.14, 10, w * 0.72, 280, '#000000', 5, { opacity: 0.16 }) +
          line(`M${x + w / 2} -260V-50M${x + w / 2} 40V260`, trim, 6)
        : '') +
      rect(side < 0 ? x + w - 7 : x, -320, 7, 640, '#1A1014')
    );
  };
  const hand = -66 + 132 * done(t, 0, 0.18);
  const scene =
    rect(-1300, -1300, 2600, 2600, wall) +
    times(14, i => rect(-1290 + i * 190, -1300, 16, 1640, '#000000', 0, { opacity: 0.16 })) +
    rect(-1300, 80, 2600, 16, trim, 0, { opacity: 0.5 }) +
    rect(-1300, 330, 2600, 1100, isNew ? '#3A4450' : '#241420') +
    rect(-1300, 318, 2600, 22, trim, 0, { opacity: 0.6 }) +
    // What comes out of it lies on the floor.
    fill(`M${-190 * open} 330H${190 * open}L${420 * open} 700H${-420 * open}Z`, '#FFDA8A', { opacity: 0.2 * lit }) +
    rect(-236, -366, 472, 700, trim, 10) +
    rect(-206, -336, 412, 660, '#120A10') +
    cabin +
    leaf(-1) +
    leaf(1) +
    shine(0, 0, 620, '#FFD48A', 0.3 * open * lit) +
    // The floor that it is on.
    fill('M-92 -372A92 92 0 0 1 92 -372Z', trim) +
    fill('M-78 -374A78 78 0 0 1 78 -374Z', '#1E141C') +
    times(5, i => place(rect(-3, -72, 6, 12, '#FFE0A0'), { y: -374, turn: -66 + i * 33 })) +
    place(line('M0 0V-56', '#FF6A4A', 6), { y: -376, turn: hand }) +
    rect(272, -40, 46, 104, trim, 8) +
    disc(295, -14, 12, t > 0.18 ? '#FFE9A0' : '#3A2A20') +
    disc(295, 36, 12, '#3A2A20') +
    [-1, 1]
      .map(side =>
        place(
          disc(0, 326, 84, '#000000', 12, { opacity: 0.4 }) +
            times(7, i => place(fill('M0 0Q-26 -100 0 -210Q26 -100 0 0Z', '#2E4A3E'), { y: 214, turn: -54 + i * 18 })) +
            fill('M-52 200H52L36 326H-36Z', '#6A4A3A'),
          { x: side * 410 },
        ),
      )
      .join('');
  return isFilmed
    ? seen(scene, 0.98) +
        rect(-1300, -1300, 2600, 2600, '#1E4A3E', 0, { opacity: 0.4 }) +
        times(40, i => rect(-1300, -800 + i * 40 + 40 * ((time * 6) % 1), 2600, 4, '#000000', 0, { opacity: 0.22 })) +
        (Math.floor(time * 8) % 2 ? '' : disc(-390, -386, 15, '#FF3A2E')) +
        line('M-350 -386h60M-350 -372h40', '#E8FFF4', 7) +
        edges(0.7)
    : seen(scene, mix(0.94, guest ? 1.28 : 1.16, done(t, 0.3, 1)), 0, mix(-26, -14, t)) + edges(0.75);
}

/** At the end of a hallway, and nobody has touched it; or somebody has. */
function farDoor(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const hasHand = /\b(?:hands?|fingers?)\b/.test(told);
  const isChild = /\b(?:kid\w*|child\w*|small|little|tiny|boy|girl)\b/.test(told);
  const hasEyes = /\beyes?\b/.test(told);
  const isRed = /\bred (?:light|glow)/.test(told);
  // Lamp after lamp, from where we stand to where we look.
  const goOut = /\blights? (?:\w+ ){0,2}(?:out|off)\b|\b(?:lights?|lamps?) [^.]{0,30}one by one/.test(told);
  const open = goOut ? done(t, 0.58, 0.92) : done(t, 0.18, 0.62);
  const [w, h] = [116, 430];
  const lightTone = isRed ? '#FF4A3A' : '#B8D0F0';
  const isLit = !hasEyes;
  const inside =
    rect(-w, -h, w * 2, h, '#05040C') +
    (isLit ? rect(-w, -h, w * 2, h, lightTone, 0, { opacity: 0.16 }) + shine(40, -h * 0.5, 240, lightTone, 0.3) : '') +
    (hasEyes
      ? [30, 72]
          .map(x => disc(x, -300, 11, '#FFF4C0', 15 * done(t, 0.66, 0.74)) + disc(x, -300, 4, '#05040C', 8))
          .join('')
      : '');
  // Its hinge is on the left; what is left of it in the picture grows narrow as it turns.
  const edge = mix(w, -w + 46, open);
  const door =
    fill(`M${-w} ${-h}L${edge} ${-h - 26 * open}V${22 * open}L${-w} 0Z`, '#6E3E2E') +
    [0.1, 0.56]
      .map(from => {
        const [a, b] = [mix(-w, edge, 0.16), mix(-w, edge, 0.84)];
        return fill(`M${a} ${-h * (1 - from)}H${b}V${-h * (0.62 - from)}H${a}Z`, '#000000', { opacity: 0.24 });
      })
      .join('') +
    disc(mix(-w, edge, 0.88), -h * 0.46, 9, '#E8BC62') +
    rect(edge - 6, -h - 26 * open, 9, h + 48 * open, '#A8644A');
  const grip = done(t, 0.62, 0.8);
  const size = isChild ? 0.95 : 1.4;
  const hand = hasHand
    ? `<g opacity="${Math.min(1, grip * 3).toFixed(2)}">${place(
        // An arm out of the dark, and fingers around the wood.
        line('M170 58Q110 38 56 30', '#5A5668', 38, { opacity: 0.35 }) +
          line('M138 48Q100 36 56 30', '#6E6878', 38, { opacity: 0.6 }) +
          line('M110 40Q80 34 52 30', '#A89CA8', 38) +
          disc(40, 26, 28, '#D8C4C0', 32) +
          times(4, i =>
            place(
              line(`M34 0Q8 -8 ${mix(22, -20, grip)} ${3 + i}`, '#7A6A76', 20) +
                line(`M34 -1Q8 -9 ${mix(22, -20, grip)} ${2 + i}`, '#EAD6D0', 14),
              { y: i * 17 },
            ),
          ),
        { x: edge + 2, y: isChild ? -160 : -260, scale: size },
      )}</g>`
    : '';
  const wall = (side: number) =>
    fill(`M${side * 1300} -900L${side * 190} -300V200L${side * 1300} 1100Z`, side < 0 ? '#3A2A3E' : '#2E2236') +
    times(7, i => {
      const at = (part: number) => 190 + 1110 * part ** 1.9;
      const [a, b] = [at(i / 7), at((i + 0.45) / 7)];
      const [fa, fb] = [(a - 190) / 1110, (b - 190) / 1110];
      return fill(
        `M${side * a} ${-300 - 600 * fa}L${side * b} ${-300 - 600 * fb}V${200 + 900 * fb}L${side * a} ${200 + 900 * fa}Z`,
        '#FFFFFF',
        { opacity: 0.035 },
      );
    }) +
    [0.22, 0.5]
      .map(from => {
        const [a, b] = [190 + 1110 * from ** 1.5, 190 + 1110 * (from + 0.14) ** 1.5];
        const [fa, fb] = [(a - 190) / 1110, (b - 190) / 1110];
        return fill(
          `M${side * a} ${-190 - 300 * fa}L${side * b} ${-190 - 300 * fb}V${200 + 900 * fb}L${side * a} ${200 + 900 * fa}Z`,
          '#1C1222',
        );
      })
      .join('');
  const lamps = goOut
    ? [0, 1, 2, 3].map(i => {
        const [a, b] = [[0, 0.05, 0.2, 0.48][i]!, [0.05, 0.2, 0.48, 1.3][i]!];
        const frame = (f: number) => [190 + 1110 * f, 300 + 600 * f, 200 + 900 * f] as const;
        const [[x1, up1, foot1], [x2, up2, foot2]] = [frame(a), frame(b)];
        const isOut = t > 0.5 - i * 0.14;
        const [wide1, wide2] = [x1 * 0.26, x2 * 0.26];
        return isOut
          ? fill(`M${-x2} ${-up2}H${x2}V${foot2}H${-x2}ZM${-x1} ${-up1}V${foot1}H${x1}V${-up1}Z`, '#04030A', {
              opacity: 0.86,
            })
          : fill(
              `M${-wide1} ${mix(-up1, -up2, 0.24)}H${wide1}L${mix(wide1, wide2, 0.4)} ${mix(-up1, -up2, 0.56)}H${-mix(wide1, wide2, 0.4)}Z`,
              '#FFF4D0',
            ) + shine(0, -mix(up1, up2, 0.4), x2 * 0.8, '#FFE0A0', 0.5);
      })
    : [];
  const flicker = [0.08, 0.12, 0.6].some(at => Math.abs(time - at) < 0.012) ? 0.3 : 1;
  const scene =
    rect(-1300, -1300, 2600, 2600, '#15101E') +
    fill('M-1300 -900L-190 -300H190L1300 -900V-1300H-1300Z', '#1A1422') +
    fill('M-1300 1100L-190 200H190L1300 1100V1300H-1300Z', '#241824') +
    // A runner up to the door.
    fill('M-84 200H84L560 1100H-560Z', '#6A2434') +
    line('M-70 200L-480 1100M70 200L480 1100', '#B8863E', 8, { opacity: 0.6 }) +
    wall(-1) +
    wall(1) +
    rect(-190, -300, 380, 500, '#4A3448') +
    place(rect(-w - 20, -h - 20, w * 2 + 40, h + 20, '#2A1A24', 4) + inside + door + hand, { y: 200, scale: 0.94 }) +
    (isLit
      ? fill(`M${mix(90, -60, open)} 200H106L${mix(200, 330, open)} 620H${mix(170, -190, open)}Z`, lightTone, {
          opacity: 0.2 * open,
        })
      : '') +
    (goOut
      ? lamps.join('')
      : shine(0, -330, 420, '#FFCF8A', 0.4 * flicker) +
        line('M0 -420V-348', '#0E0A14', 5) +
        fill('M-34 -322Q0 -372 34 -322Z', '#C89A5A') +
        disc(0, -320, 13, '#FFF0C0', 9));
  const near = done(t, 0.05, 1);
  return (
    seen(scene, mix(1.02, hasHand ? 1.9 : 1.5, near), 0, mix(0, -20, near)) + edges(0.8) + dark(0.2 * (1 - flicker))
  );
}

/** It has hung there all summer, and looks at us. */
function scarecrow(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isNight = /\b(?:night|midnight|moon\w*|dark)\b/.test(told);
  const isDay = /\b(?:day|noon|sunny|morning)\b/.test(told);
  const face = done(t, 0.36, 0.66);
  const eyes = done(t, 0.66, 0.74);
  const walks = /\b(?:walks?|steps?|climbs?|gets?|comes?|leaves?) (?:down|off|away|towards?|closer|to life)\b/.test(
    told,
  );
  const winks = /\b(?:smiles?|grins?|winks?|waves?)\b/.test(told);
  const [tones, land, ear] = isNight
    ? [['#0A0E2A', '#1E2450', '#3E3E70'], '#16182E', '#3E4456']
    : isDay
      ? [['#6AA8D8', '#B8D8E8', '#F4E8C0'], '#8A7A3A', '#D8B04A']
      : [['#2A1A44', '#8A3A4E', '#F0904A'], '#3A2028', '#A8642E'];
  // Its head goes round: what is on its face comes from behind the edge of the sack.
  const across = mix(-48, 0, face);
  const squeeze = mix(0.16, 1, face);
  const eye = (x: number) =>
    place(
      fill('M-20 -16L20 -10L14 16L-16 14Z', '#120A10') +
        disc(0, 1, 7, '#FFB03A', 8, { opacity: eyes }) +
        shine(0, 0, 60, '#FF8A2A', 0.8 * eyes),
      { x },
    );
  const features =
    eye(-32) +
    eye(32) +
    fill('M0 8L10 30H-10Z', '#7A4A2A') +
    line(`M-46 52Q0 ${winks ? 92 : 66} 46 52`, '#120A10', 7) +
    times(7, i => line(`M${-39 + i * 13} ${46 + 8 * Math.sin((i / 6) * Math.PI)}v20`, '#120A10', 4));
  const head = place(
    fill('M-78 -40Q-84 -96 0 -98Q84 -96 78 -40Q86 50 40 84Q0 100 -40 84Q-86 50 -78 -40Z', '#C8A068') +
      fill('M30 -94Q84 -96 78 -40Q86 50 40 84Q20 92 12 92Q58 20 30 -94Z', '#000000', { opacity: 0.2 }) +
      `<g transform="translate(${across} -4) scale(${squeeze} 1)">${features}</g>` +
      times(9, i => place(line('M0 0V34', '#E0B85A', 7), { x: -40 + i * 10, y: 82, turn: 36 - i * 9 })) +
      fill('M-138 -62Q0 -104 138 -62Q120 -38 0 -48Q-120 -38 -138 -62Z', '#2E1E1E') +
      fill('M-74 -70Q-66 -170 -10 -186Q50 -190 70 -76Q0 -94 -74 -70Z', '#3E2A26') +
      line('M-72 -80Q0 -102 70 -84', '#8A2E2A', 13),
    { y: -250, turn: mix(-15, 7, face) + (stage.isLoop ? 0 : 2 * sway(time, 1)) },
  );
  const rags = (side: number) =>
    place(
      fill(`M0 -170L300 -150Q318 -120 306 ${-86 + 10 * sway(time, 2, 0.1)}L236 -70L250 -40L150 -66L0 -50Z`, '#5A3A4A') +
        times(6, i =>
          place(line('M0 0H44', '#E0B85A', 8), {
            x: 296,
            y: -142 + i * 10,
            turn: -24 + i * 12 + 5 * sway(time, 2, i / 6),
          }),
        ),
      { flip: side < 0 },
    );
  const body =
    rect(-13, -160, 26, 900, '#4A2E22') +
    rect(-330, -136, 660, 22, '#4A2E22') +
    rags(-1) +
    rags(1) +
    fill(
      `M-112 -176Q0 -200 112 -176L${130 + 8 * sway(time, 2)} 220L70 190L40 240L0 196L-50 240L-80 190L-126 226Z`,
      '#6E4656',
    ) +
    fill('M0 -186Q60 -190 112 -176L130 220L70 190L40 240Z', '#000000', { opacity: 0.2 }) +
    rect(-70, 20, 62, 66, '#B8863E', 3) +
    line('M-70 20l10 -9M-8 20l9 9M-70 86l-9 9M-8 86l10 9', '#E8D0A0', 4) +
    [-110, -50, 10].map(y => disc(20, y, 8, '#E8D0A0')).join('');
  const corn = (y: number, count: number, high: number, tone: string, seed: number) =>
    many(count, seed, ({ between }, i) => {
      const lean = between(-7, 7) + 4 * sway(time, 1, i / 9);
      return place(
        line(`M0 0V${-high}`, tone, 10) +
          fill(`M0 ${-high * 0.4}Q-50 ${-high * 0.8} -74 ${-high * 0.5}Q-40 ${-high * 0.6} 0 ${-high * 0.3}Z`, tone) +
          fill(`M0 ${-high * 0.6}Q50 ${-high} 70 ${-high * 0.7}Q40 ${-high * 0.8} 0 ${-high * 0.5}Z`, tone) +
          disc(0, -high * 0.96, 12, tone, 34),
        { x: -1250 + (i * 2500) / count + between(-16, 16), y, turn: lean },
      );
    });
  const scene =
    sky(tones, -450, 220) +
    (isNight
      ? disc(300, -280, 62, '#F4ECD0') + shine(300, -280, 330, '#C8D0FF', 0.5)
      : shine(330, 150, 620, '#FFC06A', 0.8)) +
    rect(-1300, 200, 2600, 1100, land) +
    corn(300, 60, 150, land, 4) +
    place(flock(9, 7, face, { x: 0, y: -280, size: 1.1, far: 700 }), {}) +
    place(body + head, {
      x: walks ? 14 * sway(time, 2) * done(t, 0.74, 0.8) : 0,
      y: 60,
      scale: walks ? mix(0.92, 1.25, done(t, 0.74, 1)) : 0.92,
    }) +
    corn(470, 34, 210, ear, 8) +
    corn(620, 24, 250, land, 3);
  return seen(scene, mix(0.96, 1.5, done(t, 0, 0.9)), 0, mix(0, -130, done(t, 0, 0.9))) + edges(0.7);
}

/** From where nobody wants to lie: what those see who are in there. */
function boot(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const shuts = /\b(?:shuts?|close[sd]?|closing|slams?|shake\w*)\b/.test(told);
  const areTwo =
    /\b(?:two|men|they|people|police\w*|gangsters|robbers|thugs)\b/.test(told) && !/\b(?:one|a) man\b/.test(told);
  const isDay = /\b(?:day|daylight|sun\w*|morning|noon)\b/.test(told);
  const shakes = /\bshak/.test(told);
  const open = done(t, 0.14, 0.34) * (1 - (shuts ? done(t, 0.84, 0.95) : 0));
  const man = (coat: string, skin: string, hair: string, ahead: number, isWoman = false) => {
    const nod = shakes && ahead === 0 ? 22 * Math.sin(Math.max(0, Math.min(1, (t - 0.5) / 0.28)) * Math.PI * 5) : 0;
    const lean = mix(80, 0, done(t, 0.26 + ahead * 0.05, 0.46));
    return place(
      fill('M-250 620Q-240 150 -90 110H90Q240 150 250 620Z', coat) +
        fill('M-54 104L0 240L54 104Z', '#D8D0C8') +
        fill('M-13 130H13L22 236L0 270L-22 236Z', '#8A2A34') +
        fill('M-92 108L-54 96L0 240L-40 300ZM92 108L54 96L0 240L40 300Z', '#000000', { opacity: 0.3 }) +
        rect(-44, 20, 88, 100, skin, 20) +
        rect(-44, 74, 88, 34, '#000000', 0, { opacity: 0.22 }) +
        place(
          (isWoman ? fill('M-110 -60Q-130 120 -70 130H70Q130 120 110 -60Z', hair) : '') +
            disc(-96, -16, 18, skin, 26) +
            disc(96, -16, 18, skin, 26) +
            fill('M-94 -70Q-92 -160 0 -160Q92 -160 94 -70Q100 40 50 84Q0 108 -50 84Q-100 40 -94 -70Z', skin) +
            fill('M34 -150Q92 -140 94 -70Q100 40 50 84Q30 94 16 96Q80 0 34 -150Z', '#000000', { opacity: 0.2 }) +
            fill(
              'M-102 -50Q-110 -178 0 -182Q110 -178 102 -50Q84 -112 30 -114Q-50 -108 -80 -96Q-96 -80 -102 -50Z',
              hair,
            ) +
            disc(-36, -24, 14, '#FFFFFF', 9) +
            disc(36, -24, 14, '#FFFFFF', 9) +
            disc(-35, -20, 7, '#1A1018') +
            disc(37, -20, 7, '#1A1018') +
            line('M-58 -50L-18 -42M58 -50L18 -42', hair, 11) +
            line('M0 -14Q14 16 -4 20', '#000000', 6, { opacity: 0.35 }) +
            line('M-26 52Q0 42 26 52', '#6A2E2E', 8),
          { x: nod },
        ),
      { y: lean },
    );
  };
  const tones = isDay ? ['#8AC0E8', '#CFE6F4'] : ['#10122E', '#34345E'];
  const outside =
    sky(tones, -450, 300) +
    (isDay
      ? disc(-200, -330, 90, '#FFFFFF', 40, { opacity: 0.8 })
      : many(40, 3, ({ between }) => disc(between(-800, 800), between(-450, 100), between(1, 4), '#FFFFFF')) +
        line('M560 500V-330Q560 -400 470 -400', '#08081A', 18) +
        disc(460, -390, 26, '#FFE9A8') +
        shine(460, -390, 520, '#FFC860', 0.7)) +
    place(
      man(/\bpolice/.test(told) ? '#24385E' : '#2E2A3A', '#D8A080', '#2A1A18', 0, /\bwoman\b/.test(told) && !areTwo),
      { x: areTwo ? -210 : 0, y: 0, scale: 1.25 },
    ) +
    (areTwo
      ? place(man(/\bpolice/.test(told) ? '#24385E' : '#4A3A34', '#B87E5E', '#6A6470', 1, /\bwoman\b/.test(told)), {
          x: 230,
          y: 40,
          scale: 1.16,
        })
      : '');
  // The lid is hinged above us; what it leaves free is what is seen.
  const [top, foot] = [mix(330, -330, open), 330];
  const rim = '#0A0810';
  const lid =
    rect(-1300, -1400, 2600, 1400 + top, '#14121C') +
    rect(-1300, top - 26, 2600, 26, '#34303E') +
    fill(`M-420 ${top - 210}H420L460 ${top - 50}H-460Z`, '#1E1A28') +
    rect(-46, top - 40, 92, 30, '#5A5666', 8);
  const frame =
    fill(
      'M-1400 -1400H1400V1400H-1400ZM-620 -330Q-640 -360 -600 -360H600Q640 -360 620 -330L700 290Q700 330 650 330H-650Q-700 330 -700 290Z',
      rim,
      { fillRule: 'evenodd' },
    ) +
    line('M-700 290Q-700 330 -650 330H650Q700 330 700 290', '#3A3644', 14) +
    // What else lies in there with us.
    fill('M-1300 420Q-700 350 -200 400Q300 440 1300 380V1300H-1300Z', '#2A1E26') +
    place(rect(-120, -16, 240, 32, '#6A6874', 12) + disc(-120, 0, 32, '#6A6874') + disc(-134, 0, 15, '#2A1E26'), {
      x: 270,
      y: 404,
      turn: -9,
    });
  const jolt = shuts && t > 0.94 && t < 0.98 ? 12 : 0;
  return (
    place(seen(outside + lid + frame, stage.isLoop ? 1.02 : mix(1, 1.06, time)), { y: jolt }) +
    dark(0.7 * (1 - open)) +
    (open < 0.98 && open > 0.02 ? rect(-600, top, 1200, 7, '#FFE9B0', 0, { opacity: 0.5 }) : '') +
    (foot && edges(0.6))
  );
}

const SPOOKY = 'scary creepy horror night dark darkness slowly itself nobody empty silence camera push';

export const haunts = {
  lift: {
    tells: [/\b(?:lifts?|elevator)\b/, /\b(?:doors?|opens?|opening|arrives?|empty)\b/],
    unless:
      /\b(?:kiss\w*|two|couple|porter|man|girl|boy|he|she|dog|cat|blood|robot|people|stuck|falls?|zombie\w*|monster|ski|lifts up|phone|walks?)\b/,
    shows: `${SPOOKY} lift elevator slide door open close shut arrive stop come inside person one hotel lobby hall floor old woman lady grandmother granny grandma stand smile wait security surveillance cctv camera video light flicker ding bell office building`,
    draw: lift,
  },
  farDoor: {
    tells: [/\b(?:hallway|corridor|hall|passage|landing)\b/, /\bdoor\b/, /\b(?:open\w*|creak\w*|ajar)\b/],
    unless:
      /\b(?:spaceship|school|man|woman|he|she|runs?|walks?|robot|dog|cat|lift|elevator|knocks?|wind|class\w*|monster|dance\w*)\b/,
    shows: `${SPOOKY} apartment walk go down lamp one by off hallway corridor hall passage landing door end open creak hand finger kid child boy girl small little hold grip edge appear curl come out reach eye light lamp flicker house hotel mansion red behind long old crack ajar`,
    draw: farDoor,
  },
  scarecrow: {
    tells: [
      /\bscarecrows?\b/,
      /\b(?:turn\w*|mov\w*|look\w*|star\w*|smil\w*|grin\w*|head|eyes|alive|life|wak\w*|walk\w*|step\w*|climb\w*)\b/,
    ],
    unless: /\b(?:girl|boy|man|woman|farmer|dances?|dog|child|talks?|sings?|fire|burn\w*|snow)\b/,
    shows: `${SPOOKY} scarecrow cornfield corn wheat field farm dusk turn move stare head face eye glow open alive come life wake walk step climb get lift raise pole post cross smile grin crow bird raven fly wind sunset moon hat straw sack toward towards us closer alone`,
    draw: scarecrow,
  },
  boot: {
    tells: [
      /\b(?:boot|trunk)\b/,
      /\b(?:car|inside|pov|from (?:in|within)|looks? (?:in|down)|at (?:me|us|you))\b/,
      /\b(?:open\w*|look\w*|lift\w*|shut\w*|clos\w*)\b/,
    ],
    unless: /\b(?:dog|cat|suitcase|elephant|tree|money|body|corpse|puts?|wellington|muddy|shoe|well)\b/,
    shows: `${SPOOKY} boot trunk car inside see pov open look stare shut close slam shake head two one man woman gangster robber thug police policeman policewoman officer people lid light day us me down view kidnap tie lie someone`,
    draw: boot,
  },
} satisfies Record<string, Tableau>;
