/*
 * Draws four crime scenes as SVG markup and lists them in noir with the word patterns that belong
 * to them. A drawing function reads stage.told for what the story mentions, works out from time
 * how far its actions have come, and joins strings from back to front, so a later string covers an
 * earlier one. Three of them take a second clock, t, from turned and let it order the actions,
 * while plain time runs repeating motion such as rain or stirring. No state is kept between calls:
 * a picture follows from time and stage alone.
 */
import { place } from '../../../assets/src/lib/svg';
import { type Bust, bust } from './bust';
import { saloon } from './kerbs';
import {
  dark,
  disc,
  done,
  edges,
  fill,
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
import { blocks } from './lands';
import { cup, steam } from './things';

/** Crime, from near: who waits under a lamp, what lies on a table, and a mirror that shows too little. */

const WOMAN = /\b(?:woman|she|her|girl|lady|waitress|policewoman|female)\b/;
/**
 * There is no i flag here or on the other patterns, so told has to be in lower case for a word to
 * be found.
 */
const isOld = (told: string) => /\b(?:old|elderly|grey|gray|retired)\b/.test(told);

/**
 * Shared by lamplit and unmirrored, so that the same words give the same hair and build in both.
 * The caller adds hat, gaze and the like by spreading this object.
 */
const detective = (told: string): Bust => ({
  skin: '#D8A484',
  hair: isOld(told) ? '#A8A4AC' : '#3A241E',
  coat: '#8A6E4E',
  isWoman: WOMAN.test(told),
});

/**
 * The drops take their chance values from many, with 6 as the seed, and only the fall depends on
 * time. So a drop keeps its column and speed from one picture to the next.
 */
const wet = (time: number, count = 130) =>
  many(count, 6, ({ between, next }) => {
    // Rounding up makes speed a whole number of falls. At time 1 a drop is therefore back at its
    // starting height, and a loop closes without a jump. A fractional speed would break that.
    const [x, from, speed] = [between(-1000, 1000), next(), Math.ceil(between(3, 6))];
    // The remainder wraps a drop from 560 back to -520. With from 0.3, speed 4 and time 0.5 the
    // sum is 2.3, which leaves 0.3 and gives y = -196.
    const y = -520 + 1080 * ((from + time * speed) % 1);
    // Shifting x by y * 0.12 lets a drop travel along about the same slant as its streak has.
    // Faster drops leave longer streaks: 52 units at speed 4, 78 at speed 6.
    return line(`M${x - y * 0.12} ${y}l-8 ${speed * 13}`, '#CFE0F4', 3, { opacity: 0.34 });
  });

/** One of those that unload ships; it stands on 0, 0. */
const crane =
  line('M-96 0L-50 -330M96 0L50 -330M-80 -110H80M-64 -220H64M-80 -110L64 -220M80 -110L-64 -220', '#0A0E20', 17) +
  rect(-76, -400, 152, 76, '#0A0E20', 6) +
  rect(-50, -384, 44, 36, '#FFD080', 3) +
  line(
    'M-190 -392L30 -430L430 -600M30 -430L10 -560L430 -600M10 -560L-190 -392M130 -470L150 -574M240 -518L260 -584',
    '#0A0E20',
    13,
  ) +
  line('M420 -596V-300', '#0A0E20', 5) +
  rect(360, -300, 120, 60, '#7A3438', 3) +
  disc(430, -606, 8, '#FF5A4A') +
  shine(430, -606, 70, '#FF5A4A', 0.7);

/** A light, a first breath, and smoke that goes up into the lamp. */
function lamplit(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const smokes = /\b(?:cigar\w*|smok\w*|pipe|lighter)\b/.test(told);
  const hasFerry = /\b(?:ferry|boat|ship|bosphorus)\b/.test(told);
  const hasCrane = /\b(?:cranes?|docks?|dockyard|port|harbou?r)\b/.test(told);
  const isRaining = /\brain\w*|\bstorm|\bwet\b/.test(told);
  const hasCar = /\bcar\b/.test(told);
  // The same number serves as the car's place and as the turn given to saloon, so the two can't
  // get out of step. The car stands still from t = 0.72 on.
  const carX = mix(-1300, -480, done(t, 0.36, 0.72));
  // The hand is up by 0.26 and starts down at 0.52. As the two ramps don't overlap, their product
  // does reach 1 and stays there in between.
  const up = smokes ? done(t, 0.08, 0.26) * (1 - done(t, 0.52, 0.68)) : 0;
  // These limits lie inside the span in which the hand is fully raised, 0.26 to 0.52. If the times
  // of up are moved, these must follow, or the lighter burns on its way to the mouth.
  const flame = smokes && t > 0.27 && t < 0.5 ? 1 : 0;
  // The tip begins to glow at 0.36, while the flame is still there to light it, and goes on
  // glowing after the lighter has gone.
  const ember = smokes ? done(t, 0.36, 0.44) : 0;
  const out = done(t, 0.6, 0.72);
  // A smoker turns his head only from 0.7, when the cigarette is lit and the hand is down. Without
  // one there is nothing to wait for, and he turns at 0.35.
  const look = smokes ? done(t, 0.7, 0.86) : done(t, 0.35, 0.6);
  const who = detective(told);
  const [x, y] = [-60, 60];
  const turn = mix(0.7, -0.5, look);
  // The mouth is worked out from the turn of the head: x is -17 at turn 0.7 and -77 at turn -0.5.
  // Cigarette, glow, hand and smoke all hang on this point, so they go along when he looks away.
  const mouth = { x: x + turn * 50 + 8, y: y - 38 };
  // At rest the hand is at 170, 520, low in the picture. Fully raised it is 74 right of the mouth
  // and 34 below it, which is 57, 56 while the head still has its first turn of 0.7.
  const hand = { x: mix(170, mouth.x + 74, up), y: mix(520, mouth.y + 34, up) };
  // This is put together whether or not the story has a ferry; the scene decides if it is used. It
  // crosses on plain time, so its speed doesn't depend on what the man does.
  const ferry = place(
    fill('M-230 0H250L210 54H-200Z', '#E8E4E0') +
      rect(-170, -50, 320, 50, '#C8C4CC', 6) +
      rect(-110, -92, 200, 42, '#E8E4E0', 6) +
      rect(-10, -150, 46, 58, '#3A2E3E') +
      times(8, i => rect(-156 + i * 38, -38, 24, 22, '#FFD880', 3)) +
      times(5, i => rect(-98 + i * 38, -80, 22, 18, '#FFD880', 3)) +
      shine(0, -20, 340, '#FFC860', 0.4),
    { x: mix(-900, 700, time), y: 168 + 3 * sway(time, 2), scale: 0.8 },
  );
  // The order is the depth: sky, houses, crane, water and ferry, ground, car, lamp, man, smoke,
  // rain. With a ferry the ground starts at 300 instead of 206, which leaves a strip of water from
  // 190 on, and the lamp's reflections start lower to match. The crane's feet at 214 are covered
  // by whichever surface comes after it. The ninth reflection still has an opacity of 0.12, but
  // more than twelve would go below zero.
  const scene =
    sky(['#0A0E22', '#1C2444', '#3A4468'], -450, 220) +
    blocks(190, {
      wide: 158,
      high: 130,
      more: 210,
      tones: ['#141A34', '#182040'],
      panes: [3, 2],
      lit: '#D8A860',
      dark: '#10152C',
      every: 4,
    }) +
    (hasCrane ? place(crane, { x: -470, y: 214 }) : '') +
    (hasFerry ? rect(-1300, 190, 2600, 160, '#26345A') + ferry : '') +
    rect(-1300, hasFerry ? 300 : 206, 2600, 1200, '#1A1C34') +
    times(9, i =>
      rect(240 - 120 + 16 * sway(time, 2, i / 5), (hasFerry ? 318 : 226) + i * 24, 240, 7, '#FFCF7A', 4, {
        opacity: 0.4 - i * 0.035,
      }),
    ) +
    (hasCar ? place(saloon(['#1E2030', '#0E101C'], { turn: carX, lit: 1 }), { x: carX, y: 330, scale: 0.72 }) : '') +
    // The lamp, and its cone.
    rect(352, -330, 18, 1200, '#0C0E1E') +
    line('M361 -330Q361 -400 270 -400H236', '#0C0E1E', 16) +
    fill('M200 -376L-560 900H840L272 -376Z', '#FFDC90', { opacity: 0.13 }) +
    fill('M186 -372Q236 -424 286 -372Z', '#0C0E1E') +
    disc(236, -370, 34, '#FFF4D0', 12) +
    shine(236, -370, 480, '#FFCF7A', 0.7) +
    place(
      bust({
        ...who,
        hat: '#4E3E34',
        turn,
        gaze: [mix(0.2, -0.9, look), flame ? 0.7 : 0],
        lids: flame ? 0.45 : 0.75,
        mouth: -0.3,
      }) +
        // The collar is up.
        fill('M-130 92L-96 -12L-30 128L-70 200ZM130 92L96 -12L30 128L70 200Z', '#A88A62'),
      { x, y, scale: 1.02 },
    ) +
    (smokes
      ? line(`M${mouth.x - 8} ${mouth.y}l52 8`, '#F4EEE4', 11) +
        disc(mouth.x + 47, mouth.y + 9, 7, ember > 0.1 ? '#FF7A2A' : '#F4EEE4') +
        shine(mouth.x + 47, mouth.y + 9, 70, '#FF7A2A', 0.8 * ember)
      : '') +
    (up > 0.02
      ? place(
          line('M120 420Q80 180 20 50', '#76603F', 92) +
            rect(-22, -4, 34, 58, '#C8CCD4', 6) +
            times(4, i =>
              line(`M42 ${22 + i * 17}Q10 ${14 + i * 17} -16 ${24 + i * 17}`, i % 2 ? '#D8A484' : '#CC9676', 20),
            ) +
            (flame
              ? fill(`M-5 -6Q-24 -30 ${-5 + 5 * sway(time, 9)} -66Q14 -30 -5 -6Z`, '#FFB03A') +
                fill('M-5 -8Q-14 -22 -5 -42Q5 -22 -5 -8Z', '#FFF4C0') +
                shine(-5, -30, 300, '#FFA03A', 0.75)
              : ''),
          hand,
        )
      : '') +
    (out > 0
      ? times(9, i => {
          // Nine puffs share one path, a ninth apart, and go up it twice in the film, so time 1
          // looks like time 0. Puff 3 at time 0.25 has own = 0.5 + 0.33 = 0.83.
          const own = (time * 2 + i / 9) % 1;
          // A puff grows from 20 to 76 as it climbs and fades to nothing at the top, which hides
          // its leap back to the mouth. The factor out brings in the whole column at once. It
          // doesn't ask for smokes, so a man without a cigarette has his breath drawn this way
          // too.
          return disc(
            mouth.x + 40 + 90 * own + 20 * Math.sin(own * 7 + i),
            mouth.y - 340 * own,
            20 + 56 * own,
            '#D8DCE8',
            undefined,
            {
              opacity: 0.3 * (1 - own) * out,
            },
          );
        })
      : '') +
    (isRaining ? wet(time) : '');
  // The edges are added outside seen, so the slow zoom enlarges the street but not the darkened
  // rim.
  return seen(scene, mix(1, 1.12, time), -10, 0) + edges(0.65);
}

/** Nobody speaks; one of them goes on stirring. */
function gun(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const put = done(t, 0.1, 0.4);
  // Away starts at 0.5, when put has been at its end since 0.4. The weapon has then come to rest,
  // and the hand can leave without taking it along.
  const away = done(t, 0.5, 0.74);
  const stirs = /\bstir/.test(told);
  const isTea = /\btea\b/.test(told);
  // A word for a firearm wins over a knife, so a story that has both puts the gun on the table.
  const isKnife = /\b(?:knife|dagger)\b/.test(told) && !/\bgun|\bpistol|\brevolver/.test(told);
  // This point belongs to the weapon and ends at -120, 250. The fist copies it until away begins
  // and then goes off to -400, 190 by itself.
  const at = { x: mix(-420, -120, put), y: mix(20, 250, put) };
  // Both weapons are drawn around the same 0, 0, so the path, the tilt and the grip of the hand
  // fit either of them.
  const pistol = isKnife
    ? fill('M-30 -14H210Q250 0 170 18H-30Z', '#D4DCE4') + rect(-150, -18, 126, 38, '#4A2E24', 12)
    : fill('M-150 -44H130V4H-60L-84 22L-108 118H-186L-160 10Z', '#2E323E') +
      rect(-150, -44, 280, 17, '#5A6272', 4) +
      fill('M-156 14L-92 22L-112 112H-180Z', '#6A402C') +
      line('M-74 6Q-66 50 -30 42Q-12 34 -16 6', '#2E323E', 10) +
      rect(112, -58, 12, 14, '#2E323E');
  // Out of his coat, and back to where he sits.
  const fist = { x: mix(at.x, -400, away), y: mix(at.y, 190, away) };
  // The sleeve stays outside place because its shoulder end is fixed at -500, -130 and only the
  // other end follows the fist. Cuff and fingers move as one piece, and the cuff starts inside the
  // wide end of the sleeve, which hides the joint.
  const arm =
    line(`M-500 -130Q${fist.x - 420} ${fist.y + 30} ${fist.x - 200} ${fist.y - 6}`, '#3A3446', 112) +
    place(
      line('M-178 -8L-150 0', '#E8E4DC', 92) +
        disc(-106, 10, 66, '#DCAA8A', 48) +
        times(4, i =>
          line(
            `M-92 ${-18 + i * 20}Q-40 ${-28 + i * 19} ${-8 - i * 9} ${-4 + i * 18}`,
            i % 2 ? '#D09C7C' : '#DCAA8A',
            25,
          ),
        ),
      fist,
    );
  // Both 4 and 5 are whole turns, so the spoon ends where it began. In a loop at time 0.125 it has
  // made half a turn and stands at x = 300 - 18 = 282.
  const round = time * (stage.isLoop ? 4 : 5) * Math.PI * 2;
  // Tea is asked for first, so a cup of tea comes as a tea glass and not as the coffee cup. If
  // neither tea, coffee nor a cup is named, it is a tumbler with ice.
  const glass = isTea
    ? disc(0, 8, 110, '#F0E8DC', 24) +
      disc(0, 4, 76, '#C83A3A', 14) +
      fill('M-54 -170Q-26 -90 -50 -30Q-44 0 0 0Q44 0 50 -30Q26 -90 54 -170Z', '#FFFFFF', { opacity: 0.26 }) +
      fill('M-49 -144Q-24 -86 -46 -30Q-40 -6 0 -6Q40 -6 46 -30Q24 -86 49 -144Z', '#B8461E') +
      disc(0, -144, 49, '#E0742E', 9) +
      line('M-40 -160Q-18 -90 -38 -34', '#FFFFFF', 7, { opacity: 0.6 })
    : /\bcoffee|\bcup\b/.test(told)
      ? cup('coffee')
      : disc(0, 0, 62, '#000000', 12, { opacity: 0.3 }) +
        fill('M-62 -130H62L52 0H-52Z', '#FFFFFF', { opacity: 0.25 }) +
        fill('M-58 -74H58L50 -6H-50Z', '#D8862E') +
        rect(-30, -66, 36, 34, '#FFFFFF', 6, { opacity: 0.5 });
  // The dark layer comes after the two men and before the table, so it dims them and the wall
  // while the table keeps its light. The table top then hides whatever of them reaches below 90.
  // The arm follows the weapon so that the fingers lie over it, and the shadow beneath grows with
  // put, as nothing should show there before the weapon arrives.
  const scene =
    sky(['#180E14', '#3A2020', '#5A3028'], -450, 60) +
    // Of those who sit there it is the hands that count.
    place(bust({ skin: '#C89878', hair: '#2A1C1C', coat: '#3A3446', gaze: [0.8, 0.4], turn: 0.4 }), {
      x: -330,
      y: -330,
      scale: 1.2,
    }) +
    place(bust({ skin: '#B07C5C', hair: '#5A545C', coat: '#5A4A3E', gaze: [-0.3, 1], lids: 0.5, turn: -0.2 }), {
      x: 380,
      y: -330,
      scale: 1.2,
    }) +
    dark(0.34, '#180A10') +
    fill('M-1300 90H1300V1300H-1300Z', '#8A4E2E') +
    times(7, i => rect(-1300, 120 + i * 62, 2600, 4, '#4E2818', 0, { opacity: 0.5 })) +
    shine(0, 220, 640, '#FFB45A', 0.55) +
    line('M0 -1300V-350', '#0E080C', 8) +
    fill('M-130 -300Q-90 -392 0 -392Q90 -392 130 -300Z', '#2E5A4A') +
    disc(0, -300, 126, '#FFF0C0', 13) +
    fill('M-126 -300L-620 330H620L126 -300Z', '#FFD890', { opacity: 0.05 }) +
    disc(at.x, mix(300, 296, put), 190, '#000000', 18, { opacity: 0.4 * put }) +
    place(pistol, { ...at, turn: mix(-16, 0, put), scale: 1.2 }) +
    arm +
    place(glass, { x: 300, y: 300, scale: 1.15 }) +
    place(steam(time, isTea ? 0.8 : 0), { x: 300, y: 120, scale: 0.8 }) +
    (stirs
      ? place(
          line('M-6 40L36 -110', '#E0E4EA', 9) +
            line('M262 -230Q330 0 98 -106', '#5A4A3E', 104) +
            disc(66, -112, 58, '#C08A68', 42) +
            times(3, i => line(`M60 ${-134 + i * 20}Q30 ${-142 + i * 20} 20 ${-112 + i * 10}`, '#CC9878', 21)),
          { x: 300 + 18 * Math.cos(round), y: 110 + 5 * Math.sin(round) },
        )
      : '');
  // The table shakes for a moment as the weapon lands. Put stays at 1 afterwards, so the second
  // limit, 0.45, is what ends the shaking.
  const thud = put > 0.98 && t < 0.45 ? 5 * Math.sin(t * 300) : 0;
  // The shake moves what seen returns and leaves the edges alone, so the rim of the picture holds
  // still.
  return place(seen(scene, mix(1, 1.14, done(t, 0.4, 1)), 20, mix(0, 40, t)), { y: thud }) + edges(0.65);
}

/** A small boat, an old woman at the oars, and as much of the river as a lantern shows. */
function ferrywoman(time: number, stage: Stage) {
  const { told } = stage;
  // The pattern row\w* takes in rowboat as well, so that word alone is enough to put somebody at
  // the oars.
  const rows = /\b(?:row\w*|woman|lady|man|ferryman|figure|oars?|someone|somebody)\b/.test(told);
  const isMan = /\b(?:man|ferryman|fisherman)\b/.test(told);
  const boy = /\b(?:boy|child|girl|kid)\b/.test(told);
  // Red is tried before blue, so a red and blue shirt turns out red. With neither it is yellow.
  const jersey = /\bred\b/.test(told) ? '#D8382E' : /\bblue\b/.test(told) ? '#3A6AC8' : '#D8A23A';
  const strokes = 2;
  // One value moves the rower's lean, her hands, the oars and the passenger's rocking, which keeps
  // them in one rhythm.
  const pull = sway(time, strokes);
  const swing = 9 * sway(time, 2, 0.2);
  // Way has to be 1 or -1, and the 300 of the drift must stay equal to the 300 between clouds.
  // Cloud 3 then goes from -300 to 0, where cloud 4 began.
  const fog = (y: number, seed: number, strength: number, way: number) =>
    many(9, seed, ({ between }, i) => {
      // It drifts as far as from one cloud to the next, so that a loop has no cut.
      const x = -1200 + i * 300 + way * 300 * time;
      // The squashing is applied before the shift, so it flattens the glow into a bank and leaves
      // its height in the picture alone.
      return `<g transform="translate(${x} ${y + between(-24, 24)}) scale(1 0.3)">${shine(0, 0, 520, '#B4C6D8', strength * 2)}</g>`;
    });
  // It goes through their hands, which lean forwards and back with them.
  const lean = -5 + 11 * pull;
  // Math wants radians, while place takes the same lean in degrees.
  const turn = (lean * Math.PI) / 180;
  // The hand as it is in the rower's own drawing. The disc in rower repeats these numbers, so
  // change both together or the oar leaves her grip.
  const [hx, hy] = [-118 + pull * 26, -92];
  // The oar isn't part of the rower's turned group, so her hand has to be turned and shifted here
  // by the same lean and the same 110, -20 that rower is placed with. With pull at 0 the lean is
  // -5 degrees, and the hand comes out near -16, -101.
  const hand = {
    x: 110 + hx * Math.cos(turn) - hy * Math.sin(turn),
    y: -20 + hx * Math.sin(turn) + hy * Math.cos(turn),
  };
  // The height is offset from the pull, so the blade goes round in a loop instead of to and fro on
  // one line.
  const blade = { x: 214 - 60 * pull, y: 84 + 24 * sway(time, strokes, 0.25) };
  const oar = (tone: string, ahead: number) =>
    line(`M${hand.x + ahead} ${hand.y}L${blade.x + ahead} ${blade.y}`, tone, 12) +
    place(disc(18, 0, 44, tone, 14), { x: blade.x + ahead, y: blade.y, turn: 42 });
  const rower = place(
    fill('M-74 20Q-88 -150 -20 -178Q56 -176 70 20Z', isMan ? '#3A4A5E' : '#5A4266') +
      fill('M20 -166Q56 -150 70 20H20Z', '#000000', { opacity: 0.2 }) +
      line(`M-24 -140Q${-50 - pull * 20} -80 ${-110 + pull * 26} -92`, isMan ? '#4A5C72' : '#6E5280', 38) +
      disc(-118 + pull * 26, -92, 20, '#D8A888') +
      disc(-8, -214, 44, '#D8A888', 50) +
      fill(
        'M-50 -208Q-58 -282 -4 -282Q58 -280 52 -190Q40 -156 22 -160Q34 -220 -10 -246Q-40 -240 -50 -208Z',
        isMan ? '#2A2A3A' : '#B8404A',
      ) +
      (isMan ? '' : fill('M20 -172L60 -136L34 -182Z', '#B8404A')) +
      line('M-50 -206l-12 14l12 6', '#C89474', 8) +
      disc(-28, -218, 5, '#1A1018') +
      line('M-36 -186h14', '#7A4A3E', 5) +
      line('M-22 -246Q-34 -244 -40 -234', '#E0E0E8', 9),
    { x: 110, y: -20, turn: lean },
  );
  const passenger = place(
    line('M-4 14H-56V54', '#2A3044', 34) +
      fill('M-42 20Q-48 -92 0 -100Q48 -92 42 20Z', jersey) +
      rect(-42, -44, 84, 17, '#FFFFFF', 0, { opacity: 0.85 }) +
      line('M26 -76Q34 -30 -20 -6', jersey, 24) +
      disc(-24, -6, 12, '#E4B494') +
      disc(0, -138, 37, '#E4B494', 41) +
      fill('M-30 -146Q-36 -184 2 -184Q44 -182 38 -124L24 -116Q20 -156 -30 -146Z', '#3A241E') +
      disc(-18, -138, 4, '#1A1018') +
      line('M-22 -116h10', '#8A4A3E', 4),
    { x: -150, y: -24, turn: 1.5 * pull },
  );
  // Its 0, 0 is the ring at the top, set at the end of the post's arm, so it swings from there.
  const lantern = place(
    line('M0 0V22', '#2A2028', 5) +
      fill('M-30 34L0 14L30 34Z', '#B8863E') +
      rect(-25, 34, 50, 60, '#FFE08A', 5) +
      line('M-25 34V94M25 34V94', '#B8863E', 6) +
      rect(-32, 92, 64, 11, '#B8863E', 3) +
      fill('M0 50Q-14 72 0 86Q14 72 0 50Z', '#FF9A2E'),
    { x: -318, y: -196, turn: swing },
  );
  // The dark oar, 40 further along, comes before the people and the hull and so looks like the far
  // one; the lighter oar comes after and lies over the side. The hull also hides the legs of those
  // who sit in it. One wide glow lies behind everything and a small one on top, so the lantern
  // seems to light both.
  const boat =
    shine(-318, -130, 420, '#FFC05A', 0.8) +
    oar('#4A3428', 40) +
    line('M-296 -30V-196H-318', '#4E3426', 12) +
    (rows ? rower : '') +
    (boy ? passenger : '') +
    fill('M-350 -64Q-170 -24 60 -26Q230 -28 326 -74L268 44Q0 74 -264 44Z', '#6A4430') +
    fill('M-350 -64Q-170 -24 60 -26Q230 -28 326 -74L318 -54Q230 -8 60 -6Q-170 -4 -342 -44Z', '#A87048') +
    line('M-304 0Q0 44 292 -4', '#3E261C', 6) +
    (rows ? oar('#8A6242', 0) : '') +
    lantern +
    shine(-318, -130, 130, '#FFF0B8', 0.8);
  // Three banks of fog lie at different depths, and the middle one drifts against the others. The
  // streaks on the water are scattered by a remainder instead of by chance: streak 5 has 1985 %
  // 1700 = 285 and so starts at -615. In a loop the boat keeps its x, since a drift from 90 to -50
  // would jump at the cut.
  const scene =
    sky(['#1A2440', '#3A4A68', '#6E8298'], -450, 130) +
    disc(330, -290, 60, '#E8F0F4', undefined, { opacity: 0.5 }) +
    // The other side, as far as one can tell.
    many(15, 5, ({ between }, i) =>
      fill(`M${-1150 + i * 160} 90l${between(50, 80)} ${-between(120, 260)}l${between(50, 80)} 260Z`, '#3A4A62', {
        opacity: 0.55,
      }),
    ) +
    fog(40, 3, 0.34, 1) +
    rect(-1300, 90, 2600, 1300, '#2A3A56') +
    times(12, i =>
      rect(-900 + ((i * 397) % 1700) + 20 * sway(time, 1, i / 7), 120 + i * 30, 130 + (i % 4) * 40, 6, '#7A90AC', 3, {
        opacity: 0.4,
      }),
    ) +
    times(9, i =>
      rect(-318 - 60 + 22 * sway(time, 2, i / 4), 236 + i * 24, 120 - i * 5, 9, '#FFC86A', 5, {
        opacity: 0.6 - i * 0.055,
      }),
    ) +
    fog(130, 6, 0.2, -1) +
    place(boat, {
      x: stage.isLoop ? 10 : mix(90, -50, time),
      y: 190 + 7 * sway(time, 1),
      turn: 1.2 * sway(time, 1, 0.2),
      scale: 1.1,
    }) +
    rect(-370, 236, 760, 12, '#9AB0C4', 6, { opacity: 0.3 }) +
    fog(400, 9, 0.24, 1);
  return seen(scene, stage.isLoop ? 1.08 : mix(1.04, 1.14, time), 0, 20) + edges(0.6);
}

/** He looks into it, and somebody isn't there. */
function unmirrored(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The coat has to come after the spread, or the one from detective would win.
  const who = { ...detective(told), coat: '#3E4A66' };
  const isTwo = /\b(?:behind|patient|other|another|next to|beside)\b/.test(told);
  // Here the reflection stays and has a will of its own. The words "no reflection" overrule that.
  const late =
    /\b(?:still|smiles?|moves?|different|wrong|stays|winks?|blinks?)\b/.test(told) && !/\bno reflection/.test(told);
  // There are three stories: a second person whom the glass doesn't show, a reflection that acts
  // by itself, and one that fades. Only the last uses gone; the first two keep the reflection at
  // full strength.
  const gone = isTwo || late ? 0 : done(t, 0.36, 0.56);
  // He starts at 0.5, shortly before the reflection has quite faded at 0.56.
  const startle = done(t, 0.5, 0.62);
  const step = done(t, 0.08, 0.36);
  const other: Bust = { skin: '#C8B4B0', hair: '#1A141E', coat: '#24202E', isBehind: true };
  // There is no clipping: the surface drawn from 330 down cuts off the reflection where the glass
  // ends. The fading sits on a group, so the figure pales as a whole and its overlapping shapes
  // don't show through. With two people the reflection's eyes go left, to where the second one has
  // stepped up to -440, and only he is left out of the glass.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2E3E44') +
    times(15, i => rect(-1290 + i * 180, -1300, 60, 2600, '#000000', 0, { opacity: 0.09 })) +
    rect(-330, -430, 660, 800, '#B8863E', 40) +
    rect(-304, -404, 608, 748, '#5E4220', 26) +
    rect(-290, -390, 580, 720, '#6E8A92', 20) +
    // The room behind them, as it is in there: with a door and its lamp.
    rect(-290, 150, 580, 180, '#4A5A60') +
    rect(120, -220, 120, 390, '#3A2A2A', 4) +
    disc(140, -10, 7, '#E8C870') +
    shine(-200, -260, 260, '#FFE0A0', 0.6) +
    `<g opacity="${(1 - gone).toFixed(2)}">${place(
      bust({
        ...who,
        lids: mix(0.9, 1.5, startle),
        gaze: [isTwo ? -0.9 * startle : 0, 0],
        mouth: late ? mix(-0.2, 1.3, startle) : mix(-0.2, -0.8, startle),
      }),
      { x: 0, y: 60, scale: 0.84 },
    )}</g>` +
    fill('M-270 -370H-130L-250 100H-270ZM-80 -370H-40L-190 300H-230Z', '#FFFFFF', { opacity: 0.12 }) +
    rect(-1300, 330, 2600, 1000, '#1E2A30') +
    (isTwo ? place(bust(other), { x: mix(-900, -440, step), y: 190, scale: 1.25 }) : '') +
    place(bust({ ...who, isBehind: true }), { x: 300, y: 330 + 10 * startle, scale: 1.45 }) +
    shine(-200, -420, 520, '#FFD890', 0.35);
  return seen(scene, mix(0.98, 1.14, t), 0, -10) + edges(0.7) + dark(0.12 * startle);
}

/**
 * It opens the shows of all four entries, so a word added here counts for each of them.
 */
const ANY = 'night dark old tired camera slowly mood noir crime novel man woman he she him her police';

/**
 * The satisfies check holds every entry to Tableau and still keeps the four names as known keys.
 * Words that a drawing looks for in told, such as ferry, crane or rain in lamplit, also stand in
 * its shows, so the two should be changed together.
 */
export const noir = {
  lamplit: {
    tells: [
      /\b(?:detective|inspector|investigator|private eye|man in a (?:trench ?)?coat|spy)\b/,
      /\b(?:street ?lamp|lamp ?post|street ?light|lantern|lamp|cigarettes?|smok\w*|rain\w*|fog\w*|mist\w*)\b/,
    ],
    unless:
      /\b(?:office|desk|diner|bar|car (?:chase|door|window|park)|(?:in|into|from|out of|his|her) (?:the |a |his |her )?(?:\w+ )?car|cars|on the ferry|body|corpse|tape|runs?|walks?|chas\w*|follow\w*|door|two|photo\w*|board|dog|cat|lighthouse|rowed|finds?)\b/,
    shows: `${ANY} detective inspector investigator eye spy trench coat hat collar street lamp lamppost streetlamp streetlight light lighter cigarette smoke pipe rain storm ferry ship boat pass city corner under stand wait istanbul london paris berlin harbour harbor quay dock port crane big fog lean alone match car black stop pull up behind headlight alexandria`,
    draw: lamplit,
  },
  gun: {
    tells: [
      /\b(?:guns?|pistols?|revolvers?|knife|dagger)\b/,
      /\b(?:tables?|bar|counter|desk)\b/,
      /\b(?:puts?|lays?|lies|laid|places?|sets?|slides?|next to|beside|drops?)\b/,
    ],
    unless: /\b(?:shoots?|shot|fires|takes the|grabs?|steals?|bread|cuts?|cake|kitchen|woman|girl|child)\b/,
    shows: `${ANY} gun pistol revolver knife dagger table bar counter desk put lay lie place set slide drop calm tea glass whisky whiskey coffee cup drink stir continue keep next beside two play backgammon card house men one other look hand spoon lamp talk say word`,
    draw: gun,
  },
  ferrywoman: {
    tells: [
      /\b(?:boat|rowboat|rowing|rows|dinghy)\b/,
      /\b(?:fog\w*|mist\w*|lantern)\b/,
      /\b(?:row\w*|lantern|river|lake|drift\w*)\b/,
    ],
    unless:
      /\b(?:captain|sail\w*|ship|narrowboat|canal|lighthouse|kettle|gets? out|steps? out|sinks?|monster|shark|falls?|fights?|two|inspector|storm|ghosts?|dog|cat|ferry|submarine)\b/,
    shows: `${ANY} boat rowboat dinghy row oar river lake water fog mist thick lantern lamp light swing hang lady ferryman fisherman figure boy girl child kid little red blue football shirt jersey sit front bow drift across cross through small wooden next calm creak`,
    draw: ferrywoman,
  },
  unmirrored: {
    tells: [
      /\bmirror\b/,
      /\b(?:reflection|(?:isn't|not|nobody|no one|without|missing|empty|disappear\w*|vanish\w*))\b/,
    ],
    unless:
      /\b(?:car|driv\w*|cat|dog|lake|water|vampire|princess|queen|breaks?|girl|child|steps out|puddle|(?:her|his|my) (?:own )?face)\b/,
    shows: `${ANY} mirror reflection look patient psychiatrist doctor therapist detective behind bathroom room see notice realise realize disappear vanish miss smile move stay blink wink different wrong still show own empty show stare creepy scary horror person other`,
    draw: unmirrored,
  },
} satisfies Record<string, Tableau>;
