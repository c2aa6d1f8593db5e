/*
 * Draws two short film scenes as SVG markup: an astronaut reaching for a rope or a hand in space,
 * and a seed planted in sand that becomes a wood. The sentence in stage.told picks the variant
 * through word patterns, and time is turned into t, from which overlapping progress values are
 * cut. Positions, sizes and opacities are mixed from those values, so a frame depends on its
 * arguments and on no stored state. Layers are joined as strings, back to front, and framed last
 * by seen and edges. The exported table ties each drawing to the words that call for it.
 */
import { place } from '../../../assets/src/lib/svg';
import { palm } from './keepsakes';
import {
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { globeOf } from './leavings';
import { floater, type Spot } from './spacers';

/** Hands that come too late by a finger, and hands that plant what outlives them. */

/** One finger more, and there would be no film of it. */
function missesrope(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // A rescue needs a phrase of success and no word of doubt. "Catches the rope" saves him, while
  // "almost catches the rope" fails the second test and he drifts off.
  const isSaved =
    /\b(?:catch(?:es)? (?:it|the \w+)|grabs? it|gets? (?:hold|it)|sav\w*|holds? on)\b/.test(told) &&
    !/\b(?:miss\w*|but|almost|nearly|tries|fails?|can't|cannot|too late|slips?)\b/.test(told);
  // On a rescue gone stays 0, which switches off the shrinking, the tumbling and the drift to the
  // right below. The miss ramp runs to 1.12, so he is still on his way out when t is 1.
  const [comes, gone] = [done(t, 0.04, 0.48), isSaved ? 0 : done(t, 0.54, 1.12)];
  const [grabs, pulls] = [done(t, 0.5, 0.56), isSaved ? done(t, 0.58, 1) : 0];
  const size = mix(1.02, 0.2, gone);
  // The two endings pull opposite ways: a miss adds up to 300 to x, a rescue takes up to 150 off,
  // from 210 to 60, towards the station on the left.
  const body = {
    x: mix(230, 210, comes) + 300 * gone - 150 * pulls,
    y: mix(70, 40, comes) - 130 * gone + 10 * sway(time, 1),
  };
  const turn = mix(10, -6, comes) + 74 * gone;
  // It swings to where his hand was a moment ago.
  const near = done(t, 0.2, 0.5) * (1 - (isSaved ? 0 : done(t, 0.52, 0.66)));
  const hand: Spot = [mix(-120, -218, near), mix(-30, -136, near)];
  // The rope's end is measured from this point, so the rope keeps up with a body that moves and
  // shrinks. A change to the hand or the size has to pass through here, or the two come apart.
  const glove = { x: body.x + hand[0] * size - 40, y: body.y + hand[1] * size };
  // How far the rope's end stays left of the glove. In a miss it closes from 190 to 34 by t = 0.5,
  // then opens by another 210 to 244. In a rescue it ends at -14, a little past the glove.
  const gap = isSaved
    ? mix(150, -14, done(t, 0.16, 0.5))
    : mix(190, 34, done(t, 0.16, 0.5)) + 210 * done(t, 0.54, 0.74);
  const swing = 30 * sway(time, 2) * (1 - near);
  // Once he is saved and t has passed 0.5, the end is pinned to the glove and travels with it. In
  // a miss the anchor slides from the glove to the fixed point 20, 30 as soon as gone is above 0;
  // otherwise the rope would follow him out into space.
  const end =
    isSaved && t > 0.5
      ? { x: glove.x - 8, y: glove.y }
      : {
          x: mix(glove.x, 20, gone > 0 ? done(t, 0.56, 0.7) : 0) - gap,
          y: mix(glove.y, 30, gone > 0 ? done(t, 0.56, 0.7) : 0) + swing + 46 * done(t, 0.54, 0.66),
        };
  const hatch = { x: -560, y: -30 };
  // The slack shrinks as the hand comes near and falls to 0 when he is pulled in. Both control
  // points of the curve use it, one below the hatch and one above the end, so at 0 the rope runs
  // taut.
  const sag = mix(170, 40, near) * (1 - pulls);
  const d = `M${hatch.x} ${hatch.y}C${mix(hatch.x, end.x, 0.33)} ${hatch.y + sag} ${mix(hatch.x, end.x, 0.6)} ${end.y - sag * 0.8} ${end.x} ${end.y}`;
  // Somebody else is there, with a hand that is as short.
  const isHand = /\bhands?\b/.test(told) && !/\b(?:rope|cable|tether|line|cord|hook|ladder)\b/.test(told);
  const helper = { x: -440, y: 40 };
  // The helper's arm is held to 300 units: an end at x = 100 is cut back to -140. The offset
  // passed to floater below is then -440 + 40 + 140 = -260, with its sign reversed because the
  // helper is drawn flipped.
  const wants = { x: Math.min(end.x, helper.x + 300), y: end.y };
  // What is added later covers what came before, so the rope lies over the station and the
  // astronaut over the rope. The white streaks of the missed grab fade as (0.66 - t) * 6, and the
  // test on t ends them just as that reaches 0, before the opacity could turn negative.
  const scene =
    sky(['#03040E', '#080A24', '#151038']) +
    starlight(170, 460, { time }) +
    place(globeOf(told, time), { x: 240, y: 720, scale: 5.6 }) +
    // The station, and the way in.
    place(
      rect(-460, -250, 560, 500, '#8A96A8', 44) +
        rect(-460, -250, 560, 130, '#C8D2DE', 44) +
        times(5, i => rect(-430 + i * 96, -240, 9, 480, '#6A768A')) +
        disc(46, 0, 158, '#4A566A') +
        disc(46, 0, 132, '#1A2030') +
        disc(46, 0, 118, '#F2C86A') +
        shine(46, 0, 250, '#FFD890', 0.7) +
        times(12, i => disc(46 + 145 * Math.cos(i * 0.5236), 145 * Math.sin(i * 0.5236), 8, '#C8D2DE')) +
        rect(-340, -420, 28, 180, '#8A96A8') +
        rect(-560, -500, 440, 90, '#244A8E', 4) +
        times(8, i => line(`M${-540 + i * 56} -500v90`, '#7AA8E8', 4)),
      { x: -640, y: -30, turn: -3 + 2 * sway(time, 1) },
    ) +
    (isHand
      ? place(floater([helper.x + 40 - wants.x, wants.y - helper.y], sway(time, 3, 0.4)), {
          ...helper,
          flip: true,
          turn: 6,
        })
      : line(d, '#14101E', 19, { opacity: 0.4 }) +
        line(d, '#F4E8C8', 13) +
        line(d, '#C8903A', 5, { strokeDasharray: '14 16' }) +
        disc(end.x, end.y, 15, 'none', 15, { stroke: '#E8703A', strokeWidth: 9 })) +
    place(floater(hand, sway(time, 3)), { ...body, scale: size, turn }) +
    // Where there was nothing to hold on to.
    (!isSaved && grabs > 0 && t < 0.66
      ? times(5, i =>
          line(`M${glove.x - 30 - i * 4} ${glove.y - 50 + i * 25}h${-24 - 30 * (1 - grabs)}`, '#FFFFFF', 6, {
            opacity: (0.66 - t) * 6,
          }),
        )
      : '') +
    times(6, i =>
      place(rect(-9, -5, 18, 10, '#C8D2DE', 3), {
        x: -300 + i * 140 + 70 * time,
        y: -330 + ((i * 137) % 420),
        turn: 300 * time + i * 50,
      }),
    );
  // The view pulls back from 1.12 to 0.98 only as he is lost. In a rescue gone is 0, so the zoom
  // holds at 1.12.
  return (
    seen(scene, fits(stage, 620) * mix(1.12, 0.98, gone), mix(40, 60, comes) + 30 * gone, mix(0, -20, gone)) +
    edges(0.5)
  );
}

const tree = (i: number, grown: number, leaf: string, bark: string) => {
  // Height and bend come from i alone, so a tree keeps its shape from frame to frame. For i = 3
  // the height is 210 + 201 % 130 = 281, and odd numbers bend the other way.
  const high = 210 + ((i * 67) % 130);
  const up = Math.max(0.02, grown);
  // The trunk starts near the origin, so scaling makes the tree rise from the spot where it is
  // placed. The sine adds a slight wobble on the way up, and a full-grown tree settles at about
  // 0.96 of its drawn size.
  return place(
    line(`M0 20Q${i % 2 ? 14 : -14} ${-high * 0.5} 0 ${-high}`, bark, 26) +
      line(
        `M0 ${-high * 0.5}L${i % 2 ? 56 : -56} ${-high * 0.8}M0 ${-high * 0.66}L${i % 2 ? -44 : 44} ${-high * 0.92}`,
        bark,
        13,
      ) +
      disc(0, -high - 36, 104, leaf, 88) +
      disc(-70, -high + 6, 68, leaf, 56) +
      disc(74, -high + 2, 64, leaf, 52) +
      disc(-24, -high - 70, 46, '#FFFFFF', 30, { opacity: 0.14 }),
    { scale: up * (0.94 + 0.06 * Math.sin(up * 9)) },
  );
};

/**
 * Green runs from 0 to 1 and sets only the size of the growth on the hull. The patches follow an
 * arch, from y = 40 at both ends to -160 in the middle.
 */
const fallenShip = (green: number) =>
  fill('M-420 90Q-330 -90 60 -180Q330 -230 400 -150Q440 -60 300 90Z', '#6E7A88') +
  fill('M-420 90Q-330 -90 60 -180Q200 -206 280 -196Q-60 -100 -230 90Z', '#96A4B0') +
  fill('M180 -206L330 -400L400 -380L350 -180Z', '#B8503E') +
  fill('M-60 60L-20 -40L60 -70L110 0L90 90H-50Z', '#1E2430') +
  times(6, i => disc(-230 + i * 44, -10 - i * 20, 13, '#2A3440')) +
  [330, 390].map((x, i) => disc(x, -120 + i * 70, 40, '#2A3440', 50)).join('') +
  times(9, i =>
    disc(-300 + i * 80, 40 - Math.sin((i / 8) * Math.PI) * 200, 46 * green, i % 2 ? '#4E9A5A' : '#6AB466', 28 * green),
  );

/** It needs a hand, a little light, and time. */
function seedforest(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const hasShip = /\b(?:ship|spaceship|wreck\w*|rocket)\b/.test(told);
  const isNight = /\b(?:night|stars|moon)\b/.test(told);
  const skies = isNight ? ['#0C1030', '#3A2A5E', '#8A5A6E'] : ['#4E8AB0', '#E8B888', '#FFE0B0'];
  // With a ship there are three shots: the wreck up to 0.24, the planting up to 0.52, then the
  // growth. Without one, first is 0 and the film opens on the planting, which ends at 0.28.
  const first = hasShip ? 0.24 : 0;
  const second = first + 0.28;
  const glow = '#B8FF8A';
  if (t >= first && t < second) {
    const own = (t - first) / (second - first);
    const [down, away] = [done(own, 0.05, 0.5), done(own, 0.62, 1)];
    // Hand and seed share this height, so they sink together. Then away lifts the hand alone by
    // 420. The sand drawn last begins at y = 180 and hides the tip of the seed, which reaches 192.
    const at = { x: 0, y: mix(-150, 148, down) };
    const near =
      sky(skies, -450, 100) +
      rect(-1300, 60, 2600, 1300, '#E0AC6E') +
      times(9, i => line(`M${-1000 + i * 240} ${110 + (i % 4) * 86}q120 -34 240 0`, '#C88E52', 13, { opacity: 0.6 })) +
      disc(0, 190, 190, '#A86E3A', 46) +
      disc(0, 184, 150, '#6E4424', 30) +
      shine(at.x, at.y, 420, glow, 0.85) +
      fill(`M0 ${at.y - 44}Q34 ${at.y} 0 ${at.y + 44}Q-34 ${at.y} 0 ${at.y - 44}Z`, '#F4FFD8') +
      fill(`M0 ${at.y - 30}Q14 ${at.y} 0 ${at.y + 30}Z`, glow) +
      place(palm(/\b(?:black|african)\b/.test(told) ? '#8E5A3E' : '#D89E78', '#5A6E5A'), {
        x: 26,
        y: at.y - 150 - 420 * away,
        turn: 172,
        scale: 1.15,
      }) +
      disc(0, 214, 210, '#E0AC6E', 34);
    return seen(near, mix(1, 1.12, own), 0, mix(0, 40, own)) + edges(0.45);
  }
  // Growth is held at 0 during the opening shot, where the formula would give a negative number.
  // With a ship, t = 0.76 gives 0.24 / 0.48 = 0.5.
  const grows = t < first ? 0 : (t - second) / (1 - second);
  const cover = done(grows, 0.06, 0.7);
  const tones = ['#3E8A4E', '#5AA85A', '#2E7450', '#7ABE5E'];
  // Trees start later the further they stand from the middle, so the wood spreads outwards. In the
  // front row of 5, the one at x = 16 begins near 0.35 and the one at -734 near 0.62. A tree that
  // hasn't begun returns nothing, because tree() has a smallest scale of 0.02 and would leave
  // specks on the sand.
  const row = (y: number, size: number, count: number, late: number) =>
    times(count, i => {
      const x = -880 + ((i + 0.5) * 1760) / count + ((i * 53) % 60) - 30;
      const own = done(grows, late + Math.abs(x) / 2600, late + 0.24 + Math.abs(x) / 2600);
      return own <= 0
        ? ''
        : place(tree(i, own, tones[(i + count) % 4]!, '#6A4A34'), { x, y: y + ((i * 37) % 24), scale: size });
    });
  // The green hill repeats the outline of the sand beneath it, and cover fades it in while the
  // ripples fade out. Both outlines must change together. The planted tree is full-grown at 0.3,
  // ahead of the rows around it.
  const scene =
    sky(skies, -450, 170) +
    (isNight ? starlight(90, 60, { time }) : shine(420, -250, 560, '#FFF8D8', 0.8) + disc(420, -250, 60, '#FFFBE8')) +
    fill('M-1300 190Q-900 90 -500 160T300 140T1300 170V1300H-1300Z', '#D8A066') +
    row(178, 0.42, 15, 0.2) +
    (hasShip ? place(fallenShip(cover), { x: -190, y: 236, scale: 0.98, turn: -6 }) : '') +
    fill('M-1300 260Q-600 200 0 250T1300 240V1300H-1300Z', '#E4B478') +
    fill('M-1300 260Q-600 200 0 250T1300 240V1300H-1300Z', '#6AA850', { opacity: cover }) +
    times(7, i =>
      line(`M${-900 + i * 280} ${300 + (i % 3) * 46}q130 -30 260 0`, '#C88E52', 11, { opacity: 0.6 * (1 - cover) }),
    ) +
    row(300, 0.72, hasShip ? 7 : 9, 0.1) +
    (grows > 0 ? shine(0, 330, 260 + 900 * cover, glow, 0.6 * (1 - cover)) : '') +
    (grows > 0 ? place(tree(3, done(grows, 0, 0.3), '#8AD06A', '#7A5438'), { x: 60, y: 392, scale: 1.08 }) : '') +
    row(470, 1.16, 5, 0.34) +
    (cover > 0.3
      ? many(40, 7, ({ between, next }) =>
          disc(between(-800, 800), 420 - 800 * ((next() + time * 2) % 1), between(3, 8), '#F4FFC8', undefined, {
            opacity: 0.7 * cover,
          }),
        )
      : '');
  // Dividing by first can't fail here: that branch needs t below first, which a t from 0 upwards
  // can't be when first is 0.
  return (
    seen(
      scene,
      fits(stage, 600) * (t < first ? mix(1.12, 1.04, t / first) : mix(1.16, 1, done(grows, 0, 0.8))),
      0,
      20,
    ) + edges(0.42)
  );
}

/**
 * The satisfies clause checks the shape of the entries and still keeps their exact keys for
 * callers. The hands in the third pattern of missesrope belong to the variant with the helper, so
 * that word and the isHand test depend on each other.
 */
export const reaches = {
  missesrope: {
    tells: [
      /\b(?:astronaut|spaceman|cosmonaut)\b/,
      /\b(?:catch\w*|grab\w*|miss(?:es|ed)?|reach\w*|slips?)\b/,
      /\b(?:rope|cable|tether|line|cord|ladder|hook|station|spaceship|ship|hands?)\b/,
    ],
    unless: /\b(?:moon|mars|plant\w*|dog|cat|hamster|alien|inside|window|two|robot|wrench|corridor|peanut|flag|door)\b/,
    shows:
      'other somebody someone friend crew almost nearly just astronaut spaceman cosmonaut float drift away space station spaceship ship try catch grab reach get miss slip hold rope cable tether line cord ladder hook too late fail almost earth star planet broken break snap hand finger glove alone hatch lose grip',
    draw: missesrope,
  },
  seedforest: {
    tells: [
      /\b(?:seeds?|acorn|seedling)\b/,
      /\b(?:plant\w*|grow\w*|sprout\w*|bloom\w*)\b/,
      /\b(?:forest|trees?|jungle|woods|garden|green)\b/,
    ],
    unless: /\b(?:robot|girl|boy|astronaut|monster|city|street|office|pot|head|dragon|dog|cat|squirrel)\b/,
    shows:
      'hand plant put bury glow glowing seed acorn seedling grow sprout bloom whole forest tree jungle wood garden out sand desert crash crashed ship spaceship wreck rocket earth ground magic green light dune gardener last sun night star spread',
    draw: seedforest,
  },
} satisfies Record<string, Tableau>;
