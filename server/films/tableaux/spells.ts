/*
 * Draws single frames of five short fantasy scenes as strings of SVG, picked and coloured by the
 * words of a told sentence. A scene function takes a time and the stage, searches stage.told with
 * regular expressions, and turns the time into progress values that overlap on purpose, so that
 * one movement starts before the last has ended. Figures come from performed or actor, and the
 * positions of their hands place the wands, beams, bow and arrow, so the figures have to be built
 * first. The pieces are joined in paint order, later ones on top, and a camera step wraps the
 * result. Nothing is kept between frames here; the table at the end ties the drawing functions to
 * their word patterns and is the way in.
 */
import { shade } from '../../../assets/src/lib/colour';
import { canWrite, lettering } from '../../../assets/src/lib/letters';
import { place } from '../../../assets/src/lib/svg';
import { actor, type Beat, type Face, flame, headOf, maneOf, type Pose, performed, under } from './actor';
import { clash } from './blades';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { FOLK, heroIn, woods } from './wonders';

/** Mages, archers, vampires and windows of light that nobody else sees. */

const SPELLS = ['#5AC8FF', '#FF6A4A', '#7AF08A', '#C07AFF', '#FFD04A'];
/**
 * The g flag is required, because matchAll throws without it. One extra word may stand between
 * colour and noun, so "blue magic light" and "red fire beam" both give up their colour.
 */
const SPELL = /\b(blue|red|green|purple|golden|yellow) (?:\w+ )?(?:magic|light|spell|beam|energy|lightning)/g;
/**
 * Golden and yellow share one tone. A missing word becomes the empty string, finds no entry and
 * falls through to the usual colour, so a duel without colours in its text still gets two
 * different ones.
 */
const toned = (word: string | undefined, usual: string) =>
  ({ blue: SPELLS[0], red: SPELLS[1], green: SPELLS[2], purple: SPELLS[3], golden: SPELLS[4], yellow: SPELLS[4] })[
    word ?? ''
  ] ?? usual;

/** Light against light, and one of them has more breath. */
function spellduel(time: number, stage: Stage) {
  // The groups in the separator are non-capturing because split would otherwise put the captured
  // words among the pieces. "A wizard versus a witch" gives "a wizard " and " a witch"; with no
  // separator the second piece is empty, and anything after a second separator is ignored.
  const { told } = stage;
  const [first = '', second = ''] = told.split(/\b(?:vs\.?|versus|against|fight(?:s|ing)?|duel(?:s|ing)?|and an?)\b/);
  const kind = /\b(?:witch\w*)\b/.test(told) ? 'witch' : 'wizard';
  const named = [...told.matchAll(SPELL)].map(([, word]) => word);
  const [ours, theirs] = [toned(named[0], SPELLS[0]!), toned(named[1], SPELLS[1]!)];
  // "Two wizards fighting" splits into "two wizards " and an empty piece. The word "two" describes
  // both of them, so the first caster takes the white beard instead of that phrase, and the second
  // takes the black hair.
  const one = roleIn(
    /\b(?:witch|wizard|mage|sorcer|boy|girl)/.test(first) && !/\btwo\b/.test(first)
      ? `${kind} ${first}`
      : `${kind} with a white beard in a blue robe`,
  );
  const two = roleIn(
    /\b(?:witch|wizard|mage|sorcer|boy|girl)/.test(second)
      ? `${kind} ${second}`
      : `${kind} with black hair in a purple robe`,
  );
  // The duellists stand at minus wide and plus wide. A stage 500 wide puts them at 350 either side
  // of the middle; from 580 upwards they stay at 430.
  const wide = Math.min(430, stage.wide - 150);
  // A loop hovers around 0.5, where both beams are lit and nobody has lost yet, so its last frame
  // can run into its first. The plain time still moves the cloth and the beams.
  const t = stage.isLoop ? 0.5 + 0.1 * sway(time) : time;
  // casts lights the beams and ends puts them out. A loop pins ends to 0, so the flash of victory
  // and the fading shadow stay away.
  const [casts, ends] = [done(t, 0.14, 0.24), stage.isLoop ? 0 : done(t, 0.8, 0.86)];
  // Above zero, push drives the meeting point towards the second caster. The swaying struggle
  // counts for 0.16 at most strength and is faded out by 0.7, while the decisive shove grows to
  // 0.62 by 0.8, which leaves the meeting point at 0.5 + 0.31 = 0.81 of the way across.
  const push = mix(0, 0.62, done(t, 0.6, 0.8)) + 0.16 * sway(time, 2) * casts * (1 - done(t, 0.6, 0.7));
  const ground = 400;
  // A shared pose without a place: the beats below spread it and add x and y. An at written after
  // the spread overrides this 0.24, so the order inside those literals matters.
  const cast: Beat = {
    at: 0.24,
    arms: [
      [60, 100],
      [96, 96],
    ],
    legs: [
      [46, 4],
      [-40, -46],
    ],
    lean: 10,
    face: 'shout',
    gaze: 0.9,
    held: [0, 84],
  };
  const waits: Beat = {
    at: 0,
    arms: [
      [30, 60],
      [-30, 20],
    ],
    face: 'angry',
    gaze: 0.9,
    held: [0, 20],
    legs: [
      [24, 4],
      [-24, -10],
    ],
  };
  const wand = line('M0 20V-96', '#7A5238', 9) + disc(0, -98, 7, '#FFFFFF');
  // The casting pose stands at 0.24 and again at 0.84 with the same values, which holds it still
  // for as long as the beams burn. After that he drops back to waiting, now with a smirk.
  const a = performed(
    one,
    [
      { ...waits, x: -wide, y: ground },
      { ...cast, x: -wide, y: ground },
      { ...cast, at: 0.84, x: -wide, y: ground },
      { ...waits, at: 0.96, x: -wide, y: ground, face: 'smirk' },
    ],
    t,
    { items: [undefined, wand], wind: 0.6 * casts, wave: time * 5, scale: 1.06 },
  );
  // The loser is pushed 30 outwards by 0.82, just as the beams start to go out, and from there is
  // thrown 420 sideways and 150 up while spinning. He is flipped to face the other one, so his
  // outward direction is plus x.
  const b = performed(
    two,
    [
      { ...waits, x: wide, y: ground },
      { ...cast, x: wide, y: ground },
      { ...cast, at: 0.82, x: wide + 30, y: ground },
      {
        at: 1,
        x: wide + 420,
        y: ground - 150,
        spin: 260,
        arms: [
          [130, 160],
          [-130, -160],
        ],
        legs: [
          [60, 10],
          [-40, -70],
        ],
        face: 'fear',
        held: [0, 120],
      },
    ],
    t,
    { items: [undefined, wand], wind: 0.6 * casts, wave: time * 5 + 0.4, scale: 1.06, flip: true },
  );
  // The beam starts 100 ahead of the hand, and side says which way ahead is: 1 for the left
  // caster, -1 for the flipped one. Both hands come from the finished performances, so the beams
  // follow the arms by themselves.
  const tip = (x: number, y: number, side: number) => ({ x: x + side * 100, y: y + 10 });
  const [from, to] = [tip(a.near.x, a.near.y, 1), tip(b.near.x, b.near.y, -1)];
  const mid = { x: mix(from.x, to.x, 0.5 + 0.5 * push), y: mix(from.y, to.y, 0.5) };
  // Three inner joints shake by up to 24 up and down, while both end points stay exact, so the two
  // beams meet in mid without a gap. The seed keeps them from shaking alike. A wide faint stroke,
  // a full one and a thin white one lie on top of each other to make the glow.
  const beam = (p: { x: number; y: number }, tone: string, seed: number) => {
    const d = `M${p.x} ${p.y}${[0.25, 0.5, 0.75].map((k, i) => `L${mix(p.x, mid.x, k)} ${mix(p.y, mid.y, k) + 24 * Math.sin(time * 90 + i * 2 + seed)}`).join('')}L${mid.x} ${mid.y}`;
    return (
      line(d, tone, 40, { opacity: 0.4 * casts * (1 - ends) }) +
      line(d, tone, 20, { opacity: casts * (1 - ends) }) +
      line(d, '#FFFFFF', 8, { opacity: casts * (1 - ends) })
    );
  };
  // The beams come after both bodies, so they run over the hands, and the clash covers the joint
  // where the two colours touch. Once ends passes 0, a light in the winner's colour fills the
  // loser's side and fades out by 1.
  const scene =
    sky(['#12102E', '#2E2458', '#6A4078'], -450, 260) +
    times(
      7,
      i =>
        rect(-960 + i * 310, -900, 80, 1180, '#1E1840') +
        fill(`M${-850 + i * 310} 200V-180Q${-770 + i * 310} -330 ${-690 + i * 310} -180V200Z`, '#4A3A80', {
          opacity: 0.6,
        }),
    ) +
    rect(-1300, 250, 2600, 1200, '#2A2048') +
    times(9, i => line(`M${-300 + i * 75} 250L${-1300 + i * 325} 900`, '#3E3064', 6)) +
    shine(mid.x, mid.y, 620, '#FFFFFF', 0.45 * casts * (1 - ends)) +
    under(-wide, ground + 4, 100) +
    under(wide, ground + 4, 100, 0.32 * (1 - ends)) +
    b.drawing +
    a.drawing +
    beam(from, ours, 0) +
    beam(to, theirs, 3) +
    (casts > 0 && ends < 1
      ? clash(mid.x, mid.y, (0.6 + 0.3 * Math.abs(sway(time, 9))) * casts * (1 - ends), 3 + Math.floor(time * 16))
      : '') +
    (ends > 0 ? shine(wide, 100, 620, ours, 1 - done(t, 0.86, 1)) : '');
  // The picture shakes while the beams are fully at work and stops halfway through their end. The
  // white flash peaks between 0.83 and 0.84, which hides the moment in which the beams go out.
  const shake = casts > 0.5 && ends < 0.5 ? 4 * sway(time, 37) : 0;
  return (
    place(seen(scene, stage.isLoop ? 1.04 : mix(1, 1.12, stage.isLoop ? 0 : time)), { x: shake, y: shake }) +
    dark(0.6 * done(t, 0.8, 0.83) * (1 - done(t, 0.84, 0.92)), '#FFFFFF') +
    edges(0.5)
  );
}

/** Letters in a window of light, so long as they have to be. */
const written = (text: string, x: number, y: number, widest: number, high: number, tone: string) => {
  // Characters that cannot be lettered are dropped after the change to capitals. If none are left,
  // LEVEL UP stands in, which also keeps the width below from being measured on an empty text.
  const said = [...text.toUpperCase()].filter(canWrite).join('') || 'LEVEL UP';
  // The tighter of the two limits wins. Text that is naturally 840 wide, with 420 allowed and a
  // height of 46, gets min(1.35, 0.5) = 0.5. Half of the scaled width is then taken off x, so x
  // means the middle of the text.
  const size = Math.min(high / 34, widest / lettering(said, tone).width);
  return place(lettering(said, tone, { weight: 5, hasStars: false }).drawing, {
    x: x - (lettering(said, tone).width * size) / 2,
    y,
    scale: size,
  });
};

/** Nobody else can see it. */
function levelup(time: number, stage: Stage) {
  const { told } = stage;
  // A loop stands at 0.8, after the window has opened and the bars have filled. What still moves
  // there, the floating panel, the hair and the sparks, runs on the plain time.
  const t = stage.isLoop ? 0.8 : time;
  const role = roleIn(told, {
    isHer: /\b(?:girl|woman|she|her|heroine|princess)\b/.test(told),
    hairdo: /\b(?:girl|woman|she|her|heroine|princess)\b/.test(told) ? 'long' : 'spiky',
    coat: '#3A4A7A',
  });
  const [opens, fills] = [done(t, 0.18, 0.3), done(t, 0.36, 0.62)];
  // This is the new level, and the old one is worked out from it: "level 10" shows 9, an arrow and
  // 10. With no number in the text, or one longer than four digits, the panel shows 1 and 2.
  const level = /\blevel (\d{1,4})\b/.exec(told)?.[1] ?? '2';
  // The first match wins, so a text with both a quest and a skill announces the quest. "System"
  // gives way as soon as a level is mentioned, because the two numbers are drawn under the LEVEL
  // UP heading alone.
  const head = /\bquest\b/.test(told)
    ? 'NEW QUEST'
    : /\bskill\b/.test(told)
      ? 'NEW SKILL'
      : /\bgame over\b/.test(told)
        ? 'GAME OVER'
        : /\bsystem\b/.test(told) && !/\blevel/.test(told)
          ? 'SYSTEM'
          : 'LEVEL UP';
  const face: Face = opens < 0.3 ? 'calm' : fills < 0.9 ? 'fear' : 'smirk';
  // From a width of 700 upwards, figure and window stand side by side, at x -330 and 250. At 350,
  // fit is 0.5 and they close up to -165 and 145, while the window rises to y -170 and the figure
  // sinks to 135. A narrow stage therefore stacks them instead of cutting them off.
  const fit = Math.min(1, stage.wide / 700);
  const [px, py] = [mix(40, 250, fit), mix(-230, -110, fit)];
  const tone = /\bred (?:window|screen|panel|text)/.test(told)
    ? '#FF7A6A'
    : /\bgolden|\bgold\b/.test(told)
      ? '#FFD86A'
      : '#7AE0FF';
  // The panel is drawn around its own zero point, so that the scene can scale it open from its
  // middle and let it float without touching these numbers.
  const panel =
    fill('M-300 -190H270L300 -160V190H-270L-300 160Z', '#0E2A54', { opacity: 0.82 }) +
    line('M-300 -190H270L300 -160V190H-270L-300 160Z', tone, 7) +
    line('M-286 -110H286', tone, 4, { opacity: 0.6 }) +
    written(head, 0, -172, 420, 46, '#FFFFFF') +
    (head === 'LEVEL UP'
      ? written(`${Number(level) - 1}`, -110, -84, 120, 40, tone) +
        line('M-30 -64H30M12 -82L32 -64L12 -46', '#FFFFFF', 7) +
        written(level, 110, -84, 120, 40, tone)
      : '') +
    ['STR', 'MAG', 'HP']
      .map((name, i) => {
        // The rows lie at -10, 48 and 106. A bar never gets shorter than 0.06 of 400, that is 24,
        // so its round corners still fit before fills has started; the full lengths are 200, 280
        // and 384.
        const y = -10 + i * 58;
        return (
          written(name, -226, y, 90, 28, tone) +
          rect(-160, y + 2, 400, 26, '#1E4A7E', 8) +
          rect(
            -160,
            y + 2,
            400 * Math.max(0.06, [0.5, 0.7, 0.96][i]! * fills),
            26,
            ['#FF9A6A', '#B08AFF', '#7AF0A0'][i]!,
            8,
          )
        );
      })
      .join('');
  const isCave = /\b(?:dungeon|cave|night|dark)\b/.test(told);
  // The window is painted after the figure and may overlap it. While opens is 0 it is left out
  // altogether, and its size starts from 0.4 of the full one, not from nothing.
  const scene =
    sky(isCave ? ['#100E24', '#241E44', '#3E3060'] : ['#3E5A94', '#8AA0C8', '#E8C8B8'], -450, 300) +
    times(9, i =>
      fill(
        `M${-1200 + i * 290} 500L${-1020 + i * 290} ${60 - ((i * 91) % 170)}L${-820 + i * 290} 500Z`,
        isCave ? '#1A1634' : '#6A7AA4',
      ),
    ) +
    shine(px, py, 760, tone, 0.55 * opens) +
    place(
      maneOf(role, { wind: 0.2 * opens, wave: time * 3 }) +
        fill('M-50 110Q-210 140 -240 300L-290 900H290L240 300Q210 140 50 110Z', role.coat) +
        fill('M50 110Q210 140 240 300L290 900H150Q190 310 50 110Z', '#0A0820', { opacity: 0.2 }) +
        rect(-28, 64, 56, 74, shade(role.skin, 0.12), 14) +
        headOf(role, { face, gaze: 0.8 * fit, nod: -3 * opens }),
      { x: mix(0, -330, fit), y: mix(210, 60, fit), scale: 1.34 },
    ) +
    (opens > 0
      ? `<g opacity="${(opens * (0.94 + 0.06 * sway(time, 6))).toFixed(2)}">${place(panel, { x: px, y: py + 7 * sway(time, 1), scale: (0.4 + 0.6 * opens) * 1.12 })}</g>`
      : '') +
    many(40, 5, ({ between, next }) => {
      // A spark climbs 900 and starts again when own wraps from 1 to 0. Its opacity follows half a
      // sine and is close to 0 at both ends, so the jump back to the bottom can't be seen.
      const own = (next() + time) % 1;
      return rect(between(-800, 800), 430 - 900 * own, 9, 9, tone, 2, { opacity: 0.7 * opens * Math.sin(own * 3.14) });
    });
  return seen(scene, mix(1, 1.08, t)) + edges(0.45);
}

/** What lies at its bottom has no bottom. */
function suckedin(time: number, stage: Stage) {
  const { told } = stage;
  // For a loop the time is folded: t runs from 0 up to 1 at the half and back to 0, so the story
  // plays forwards and then backwards, and the last frame meets the first.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const role = roleIn(told, { coat: '#2E9AA8', legs: '#3A4A9A' });
  // One after the other: the lid opens, the pull sets in, the body vanishes. The pull ends at 0.56
  // exactly where the vanishing starts, and the lid stays open until 0.82, when nobody is left
  // outside.
  const [opens, pulls, gone] = [done(t, 0.18, 0.3), done(t, 0.42, 0.56), done(t, 0.56, 0.76)];
  const shuts = done(t, 0.82, 0.88);
  // This one number is 0 for a shut chest and 1 for an open one, both before and after the
  // swallowing. Lid, light, whirl and streaks all hang on it, so they appear and go together.
  const lid = opens * (1 - shuts);
  const glow = '#B06AFF';
  const chest = { x: 150, y: 350 };
  // Curious at first, he bends over the chest at 0.18, starts back at 0.3 and is dragged off his
  // feet from 0.42. The last beats take their place from chest, so the fall follows if the chest
  // is moved. The beat at 1.1 lies past the end and gives the movement somewhere to go after 0.76.
  const beats: Beat[] = [
    {
      at: 0,
      x: -250,
      y: 420,
      arms: [
        [40, 60],
        [30, 40],
      ],
      face: 'glad',
      gaze: 0.9,
    },
    {
      at: 0.18,
      x: -130,
      y: 420,
      arms: [
        [70, 80],
        [60, 84],
      ],
      face: 'glad',
      gaze: 0.9,
      lean: 20,
      legs: [
        [30, 4],
        [-24, -20],
      ],
    },
    {
      at: 0.3,
      x: -170,
      y: 420,
      arms: [
        [100, 140],
        [-60, -100],
      ],
      face: 'fear',
      gaze: 0.9,
      lean: -12,
      legs: [
        [20, 4],
        [-24, -10],
      ],
    },
    {
      at: 0.42,
      x: -180,
      y: 420,
      arms: [
        [90, 100],
        [-80, -110],
      ],
      face: 'fear',
      gaze: 0.9,
      lean: 14,
      legs: [
        [-10, -20],
        [-40, -50],
      ],
    },
    {
      at: 0.56,
      x: -30,
      y: 250,
      arms: [
        [100, 96],
        [80, 84],
      ],
      face: 'fear',
      gaze: 0.9,
      spin: 60,
      legs: [
        [-10, -30],
        [10, -20],
      ],
    },
    {
      at: 0.76,
      x: chest.x,
      y: chest.y + 60,
      arms: [
        [130, 140],
        [120, 130],
      ],
      face: 'fear',
      spin: 170,
      legs: [
        [-16, 10],
        [16, -10],
      ],
    },
    {
      at: 1.1,
      x: chest.x,
      y: chest.y + 200,
      arms: [
        [130, 140],
        [120, 130],
      ],
      spin: 180,
      legs: [
        [-16, 10],
        [16, -10],
      ],
    },
  ];
  // He shrinks from 1.14 to 0.4 over the same stretch, 0.56 to 0.76, in which the beats carry him
  // into the chest. Change the one and the other has to change with it.
  const body = performed(role, beats, t, { wind: 0.2 + 0.6 * pulls, wave: time * 7, scale: mix(1.14, 0.4, gone) });
  // Six flat arcs, one inside the other, with half-widths from 130 down to 35 and half-heights
  // from 52 down to 12. A seventh or eighth would bring the height down to 4 and then below zero.
  const swirl = times(6, i =>
    place(
      line(
        `M${130 - i * 19} 0A${130 - i * 19} ${52 - i * 8} 0 0 1 ${-(130 - i * 19) * 0.4} ${(52 - i * 8) * 0.9}`,
        i % 2 ? '#FFFFFF' : glow,
        11,
      ),
      { turn: 0 },
    ),
  );
  const isCave = /\b(?:cave|dungeon|mine|temple)\b/.test(told);
  // The paint order makes him fall in: the raised lid, the light and the dark mouth come first,
  // then the body, and the front of the chest last, so it covers whatever has sunk below its rim.
  const scene =
    (isCave
      ? sky(['#1C1830', '#3A3050', '#5E4A5E'], -450, 300) +
        times(11, i =>
          fill(
            `M${-1000 + i * 190} -900L${-900 + i * 190} ${-330 + ((i * 83) % 130)}L${-800 + i * 190} -900Z`,
            '#17132A',
          ),
        )
      : woods(time, /\bnight|\bdark/.test(told))) +
    (isCave ? fill('M-1300 270Q0 230 1300 270V1300H-1300Z', '#3E3248') : '') +
    disc(chest.x, 424, 230, '#0A0814', 24, { opacity: 0.35 }) +
    place(
      fill(`M-190 -110L-176 ${-110 - 170 * lid}Q0 ${-150 - 210 * lid} 176 ${-110 - 170 * lid}L190 -110Z`, '#6E4428') +
        line(`M-176 ${-110 - 170 * lid}Q0 ${-150 - 210 * lid} 176 ${-110 - 170 * lid}`, '#E8B84A', 15),
      chest,
    ) +
    (lid > 0.1
      ? fill(
          `M${chest.x - 180} ${chest.y - 110}L${chest.x - 420} -900H${chest.x + 420}L${chest.x + 180} ${chest.y - 110}Z`,
          glow,
          { opacity: 0.3 * lid },
        ) +
        shine(chest.x, chest.y - 130, 520, glow, 0.9 * lid) +
        disc(chest.x, chest.y - 112, 180, '#1A0A30', 50 * lid) +
        place(swirl, { x: chest.x, y: chest.y - 112, scale: lid })
      : '') +
    (gone < 1 ? body.drawing : '') +
    many(40, 5, ({ between, next }) => {
      // Three whole rounds fit into one run of the time, so a loop closes without a jump. The
      // angles from -3.1 to 0 lie above the chest, since y grows downwards, and far shrinks from
      // 700 to 30, which pulls the streaks inwards. They start unseen and are brightest at the
      // mouth.
      const own = (next() + time * 3) % 1;
      const [a, far] = [between(-3.1, 0), mix(700, 30, own)];
      return line(
        `M${chest.x + far * Math.cos(a)} ${chest.y - 110 + far * Math.sin(a)}l${34 * Math.cos(a)} ${34 * Math.sin(a)}`,
        '#E8D0FF',
        6,
        { opacity: 0.8 * lid * own },
      );
    }) +
    place(
      rect(-190, -110, 380, 180, '#8A5A36', 12) +
        rect(60, -110, 130, 180, '#6E4428', 12) +
        rect(-196, -116, 392, 24, '#E8B84A', 6) +
        [-150, 120].map(x => rect(x, -110, 30, 180, '#E8B84A', 4)).join('') +
        rect(-26, -120, 52, 62, '#F4D06A', 8) +
        disc(0, -94, 9, '#4A2E1E') +
        (shuts > 0 && shuts < 1 ? line('M-240 -160L-290 -200M240 -160L290 -200', '#FFFFFF', 9) : ''),
      { ...chest, x: chest.x + (gone > 0.2 && gone < 1 ? 5 * Math.sin(time * 200) : 0) },
    ) +
    // All that is left of him.
    (t > 0.88 ? place(fill('M-14 -14H11Q36 -6 38 12H-16Z', role.shoes), { x: -40, y: 418, scale: 1.3, turn: 8 }) : '');
  // The camera has finished closing in by 0.5, before the body begins to vanish. The shoe appears
  // past 0.88, once the lid is shut.
  return seen(scene, mix(1, 1.12, done(t, 0.1, 0.5)), 30, 20) + edges(0.45);
}

/** He had been standing there a moment ago. */
function batform(time: number, stage: Stage) {
  const { told } = stage;
  // The same fold as for the chest: a loop turns him into bats and back again.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isHer = /\b(?:she|her|woman|girl|lady|queen)\b/.test(told);
  const role = roleIn(told, {
    isHer,
    skin: '#F0DCD8',
    hair: '#1E1826',
    coat: '#3A2A44',
    legs: '#1E1828',
    cloak: '#B02438',
    shoes: '#1E1828',
  });
  const [sweeps, turns] = [done(t, 0.16, 0.36), done(t, 0.4, 0.5)];
  // The flight starts at 0.46, while turns is still running from 0.4 to 0.5, so the bats are
  // already moving when the last of the figure fades.
  const away = Math.max(0, (t - 0.46) / 0.54);
  // beat swings between -1 and 1 and lifts the wing tips: they stand at y -78 for 1 and hang at 10
  // for -1. The body and eyes don't depend on it.
  const bat = (size: number, beat: number) =>
    place(
      fill(
        `M0 -6Q-40 ${-50 - 30 * beat} -110 ${-34 - 44 * beat}Q-84 ${-10 - 20 * beat} -86 14Q-60 0 -40 20Q-20 6 0 26Q20 6 40 20Q60 0 86 14Q84 ${-10 - 20 * beat} 110 ${-34 - 44 * beat}Q40 ${-50 - 30 * beat} 0 -6Z`,
        '#1A1426',
      ) +
        disc(0, 0, 19, '#1A1426', 24) +
        fill('M-15 -12L-13 -38L0 -18L13 -38L15 -12Z', '#1A1426') +
        disc(-7, -4, 4, '#FF4A4A') +
        disc(7, -4, 4, '#FF4A4A'),
      { scale: size },
    );
  // The arms are thrown out to 96 and then drawn in by 60 before he dissolves, which leaves them
  // at 36. The second arm mirrors the first with the signs turned.
  const arms: Pose['arms'] = [
    [mix(20, 96, sweeps) - 60 * done(t, 0.36, 0.44), mix(10, 120, sweeps)],
    [mix(-20, -96, sweeps) + 60 * done(t, 0.36, 0.44), mix(-10, -120, sweeps)],
  ];
  const ground = 392;
  // Half the width of the cape, from 70 to 220; its hem reaches 60 further on either side.
  const cape = 70 + 150 * sweeps;
  // The cape is drawn by hand here because it has to spread with sweeps, so the role is copied
  // with its cloak taken out, or he would wear two. It comes before the actor and hangs behind
  // him.
  const one =
    fill(
      `M-40 -286Q${-cape} -250 ${-cape - 60} -30Q-40 10 0 -10Q40 10 ${cape + 60} -30Q${cape} -250 40 -286Z`,
      '#B02438',
    ) +
    fill(
      `M-40 -286Q${-cape} -250 ${-cape - 60} -30Q${-cape} -40 ${-cape * 0.5} -16Q-60 -160 -40 -286ZM40 -286Q${cape} -250 ${cape + 60} -30Q${cape} -40 ${cape * 0.5} -16Q60 -160 40 -286Z`,
      '#1E1628',
    ) +
    actor({ ...role, cloak: undefined }, { arms, face: t > 0.1 ? 'smirk' : 'calm' }).drawing;
  // The seventh block of the parapet has no fill: it would span x -20 to 70, right where he
  // stands. Figure and smoke overlap while turns runs, and the bats join in from 0.3, so there is
  // no frame with an empty roof in between.
  const scene =
    sky(['#0E0C24', '#2A2050', '#5E3A6A'], -450, 260) +
    starlight(90, 100, { time }) +
    disc(120, -150, 250, '#F8ECD8') +
    shine(120, -150, 700, '#FFE4E0', 0.45) +
    disc(40, -220, 40, '#E8D8C0') +
    disc(220, -80, 54, '#E8D8C0') +
    times(
      9,
      i =>
        rect(-980 + i * 230, 140 - ((i * 83) % 130), 130, 500, '#17122C') +
        fill(
          `M${-1000 + i * 230} ${144 - ((i * 83) % 130)}L${-915 + i * 230} ${10 - ((i * 83) % 130)}L${-830 + i * 230} ${144 - ((i * 83) % 130)}Z`,
          '#120E24',
        ),
    ) +
    rect(-1300, 388, 2600, 900, '#3A3250') +
    rect(-1300, 380, 2600, 26, '#5A5078') +
    times(13, i => rect(-1280 + i * 210, 300, 90, 96, i === 6 ? 'none' : '#3A3250', 4)) +
    under(0, ground, 120 * (1 - turns)) +
    (turns < 1
      ? `<g opacity="${(1 - turns).toFixed(2)}">${place(one, { y: ground, scale: mix(1.24, 0.9, turns) })}</g>`
      : '') +
    (turns > 0
      ? times(6, i =>
          disc(Math.cos(i) * 120 * turns, 190 + Math.sin(i) * 110 * turns, 130 * turns, '#4A3A66', undefined, {
            opacity: 0.55 * (1 - done(t, 0.5, 0.7)),
          }),
        )
      : '') +
    (turns > 0.3
      ? many(15, 6, ({ between }, i) => {
          // A bat starts up to 0.1 late, and the maximum with 0 keeps it waiting at the starting
          // point until then. Without it, latecomers would first fly backwards.
          const [late, way] = [between(0, 0.2), between(-1, 1)];
          const own = Math.max(0, away - late * 0.5);
          // Bat 0 leads: it is the largest and has a fixed course that ends about 345 to the right
          // and 360 above the middle line. The others scatter to both sides. All of them grow out
          // of the smoke and reach full size when turns passes about 0.71.
          return place(bat(i === 0 ? 1.5 : between(0.4, 0.9), Math.sin(time * 90 + i * 2)), {
            x: (i === 0 ? 0.3 : way) * 1150 * own,
            y: 200 - (i === 0 ? 560 : between(200, 1000)) * own + 20 * Math.sin(time * 30 + i),
            turn: 14 * Math.sin(time * 20 + i),
            scale: Math.min(1, turns * 1.4),
          });
        })
      : '');
  return seen(scene, mix(1.06, 1, turns), 0, mix(30, 0, turns)) + edges(0.55);
}

/** She breathes out, and then it is already there. */
function archer(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isFiery = /\b(?:fire|flam\w*|burning)\b/.test(told);
  const isMagic = /\b(?:magic\w*|glow\w*|light)\b/.test(told);
  // A text that names no elf, hunter, archer or ranger gets "elf" put in front, so the hero is
  // dressed for the forest anyway.
  const role = heroIn(/\b(?:elf|hunter|archer|ranger)\b/.test(told) ? told : `elf ${told}`, {
    coat: '#3E8A5A',
    legs: '#5A4436',
  });
  // Drawing, flight and impact. The flight is an even 0 to 1 between 0.5 and 0.74, clamped on both
  // sides; hits jumps to 1 right after that and dies away by 0.98, which gives the trembling its
  // fading strength.
  const [draws, flies, hits] = [
    done(t, 0.08, 0.4),
    Math.max(0, Math.min(1, (t - 0.5) / 0.24)),
    t > 0.74 ? 1 - done(t, 0.74, 0.98) : 0,
  ];
  const loosed = t > 0.5;
  const far = 1690;
  const ground = 410;
  // The string doesn't ease back. It drops to 0 in the first frame after 0.5, while the hand needs
  // until 0.54 to fly open behind it.
  const pull = loosed ? 0 : draws;
  const one = performed(
    role,
    [
      {
        at: 0,
        x: -130,
        y: ground,
        arms: [
          [86, 90],
          [70, 84],
        ],
        gaze: 0.9,
        face: 'calm',
        legs: [
          [26, 4],
          [-28, -14],
        ],
      },
      {
        at: 0.4,
        x: -130,
        y: ground,
        arms: [
          [90, 92],
          [-70, 96],
        ],
        gaze: 0.95,
        face: 'angry',
        lean: -4,
        legs: [
          [30, 4],
          [-32, -18],
        ],
      },
      {
        at: 0.5,
        x: -130,
        y: ground,
        arms: [
          [90, 92],
          [-72, 96],
        ],
        gaze: 0.95,
        face: 'angry',
        lean: -4,
        legs: [
          [30, 4],
          [-32, -18],
        ],
      },
      {
        at: 0.54,
        x: -130,
        y: ground,
        arms: [
          [90, 92],
          [-96, -60],
        ],
        gaze: 0.95,
        face: 'calm',
        lean: -4,
        legs: [
          [30, 4],
          [-32, -18],
        ],
      },
      {
        at: 1.1,
        x: -130,
        y: ground,
        arms: [
          [80, 88],
          [-60, -30],
        ],
        gaze: 0.95,
        face: 'smirk',
        legs: [
          [30, 4],
          [-32, -18],
        ],
      },
    ],
    t,
    { scale: 1.3, wind: 0.25, wave: time * 3 },
  );
  // The far hand holds the bow and the near one the string. With pull at 0 the string lies 16
  // behind the grip, and at 1 it sits in the near hand, so bow, string and waiting arrow follow
  // the arms.
  const grip = one.far;
  const nock = { x: mix(grip.x - 16, one.near.x, pull), y: mix(grip.y, one.near.y, pull) };
  const bow =
    line(
      `M${grip.x - 20} ${grip.y - 210}Q${grip.x + 60} ${grip.y - 110} ${grip.x + 8} ${grip.y}Q${grip.x + 60} ${grip.y + 110} ${grip.x - 20} ${grip.y + 210}`,
      '#8A5A36',
      15,
    ) + line(`M${grip.x - 20} ${grip.y - 210}L${nock.x} ${nock.y}L${grip.x - 20} ${grip.y + 210}`, '#F4ECDC', 4);
  // The zero point is the tail of the arrow, where it sits on the string; its tip is 238 further
  // on. The same drawing serves on the bow, in the air and in the target.
  const arrow = (x: number, y: number) =>
    place(
      (isFiery ? place(flame(time), { x: 210, y: 30, turn: -80, scale: 0.5 }) : '') +
        (isMagic ? shine(200, 0, 110, '#8AF0FF', 0.9) : '') +
        line('M0 0H200', '#D8B88A', 8) +
        fill('M196 -15L238 0L196 15Z', '#C4CEDC') +
        fill('M0 0L-20 -17H20L40 0L20 17H-20Z', '#E8505A'),
      { x, y },
    );
  // It sinks by the square of the flight: 7.5 at the half and 30 at the end. pull is 0 by then, so
  // the flight starts from the resting string.
  const at = { x: nock.x + far * flies, y: nock.y + 30 * flies * flies };
  const target = 1900;
  const tree = (x: number, size: number) =>
    rect(x - 30 * size, -900, 60 * size, 1190, '#4E6E54') + disc(x, -420, 230 * size, '#6A9E62', 170 * size);
  // The camera travels from the archer to the target between 0.52 and 0.72 and so has come to rest
  // just before the arrow strikes at 0.74.
  const look = done(t, 0.52, 0.72);
  // The wood is one long strip, with trees from x -900 to 2710 and grass beyond them, because the
  // camera passes over all that lies between archer and target. After 0.74 the arrow belongs to
  // the target's own group, where it quivers about its tail.
  const scene =
    times(20, i => tree(-900 + i * 190, 0.8 + (i % 3) * 0.2)) +
    rect(-1400, 260, 5200, 1200, '#7FB262') +
    times(60, i => line(`M${-1200 + i * 70} ${320 + ((i * 53) % 130)}q8 -26 12 -50`, '#5E9446', 8)) +
    place(
      rect(-12, -40, 24, 420, '#7A5238') +
        [150, 112, 74, 36].map((r, i) => disc(0, -60, r * 0.72, i % 2 ? '#F8F0E0' : '#D8484A', r)).join('') +
        (hits > 0 || t > 0.74 ? place(arrow(-210, 0), { y: -60 + 0, turn: 4 * Math.sin(time * 160) * hits }) : ''),
      { x: target, y: 60 },
    ) +
    under(-130, ground + 4, 130) +
    one.drawing +
    bow +
    (t < 0.74 ? arrow(loosed ? at.x : nock.x, loosed ? at.y : nock.y) : '') +
    (flies > 0 && flies < 1
      ? times(4, i => line(`M${at.x - 60 - i * 90} ${at.y - 30 + i * 20}h-160`, '#FFFFFF', 6, { opacity: 0.6 }))
      : '');
  // Sky and sun stay outside the camera, so they don't slide away during the long pan. The burst
  // of the impact is outside as well and has a fixed place on the screen, which works because the
  // camera stands still by then.
  return (
    sky(['#6AB0C8', '#CCE8D4', '#FFF6D0'], -450, 260) +
    shine(-300, -300, 620, '#FFFBE0', 0.8) +
    seen(
      scene,
      mix(mix(1, 1.2, draws), 1.1, look),
      mix(mix(0, 40, draws), target - 90, look),
      mix(mix(0, 20, draws), 0, look),
    ) +
    (hits > 0 ? clash(60, -2, hits * 0.8, 4) : '') +
    edges(0.35)
  );
}

/**
 * The drawing functions aren't exported themselves and are handed out as draw. satisfies checks
 * the entries against Tableau and still keeps their exact keys for whoever imports them.
 */
export const spells = {
  spellduel: {
    tells: [
      /\b(?:wizards?|witch(?:es)?|mages?|sorcer\w+|magicians?)\b/,
      /\b(?:fight\w*|duel\w*|battl\w*|vs\.?|versus|against)\b/,
    ],
    unless:
      /\b(?:dragon|knight|army|robot|cats?|ninja|swords?|monster|zombies|food|cake|demon|chess|goblins?|snake|wolf)\b/,
    shows: `${FOLK} witches sorcerer sorceress magician fight duel battle against magic spell beam light lightning energy wand staff two other each another evil dark good young old castle hall hit shoot cast explode explosion win epic red blue green purple red-haired`,
    draw: spellduel,
  },
  levelup: {
    tells: [
      /\b(?:levels? up|level \d+|status (?:window|screen|panel)|system (?:window|message|screen|panel|notification)|(?:blue|floating|holographic|game) (?:window|screen|panel|interface)|new (?:quest|skill)|isekai|litrpg)\b/,
    ],
    unless: /\b(?:two|dragon|monster|fight\w*|car|computer|office|phone|tv|cat|dog|arcade|console)\b/,
    shows: `${FOLK} player gamer character level up status system window screen panel message notification interface blue float floating holographic hologram game appear pop front new quest skill isekai litrpg dungeon cave forest see read get surprised say text air hunter system`,
    draw: levelup,
  },
  suckedin: {
    tells: [
      /\b(?:chest|box|trunk|book|crate)\b/,
      /\b(?:portal|suck\w*|pull\w* (?:him|her|me|them|in)|swallow\w*|vortex)\b/,
      /\b(?:open\w*|suck\w*|pull\w*|jumps? in|falls? in|swallow\w*)\b/,
    ],
    unless: /\b(?:book|dog|cat|two|suitcase|car|train|robot|vacuum|dragon|snake)\b/,
    shows: `${FOLK} player miner minecraft steve blocky chest box trunk crate treasure open look portal vortex inside suck pull swallow get in into purple glow light cave dungeon mine temple forest find old disappear there`,
    draw: suckedin,
  },
  batform: {
    tells: [
      /\b(?:vampires?|dracula|count)\b/,
      /\bbats?\b/,
      /\b(?:turn\w*|transform\w*|becom\w*|chang\w*|fl(?:y|ies|ying)|into)\b/,
    ],
    unless: /\b(?:two|girl and|kiss\w*|bites?|fight\w*|dentist|baseball|garlic|coffin|dog|cat)\b/,
    shows: `${FOLK} vampire dracula count bat turn transform become change into fly away off swarm cloud night moon full castle roof balcony tower cape cloak black red smoke halloween hundred many`,
    draw: batform,
  },
  archer: {
    tells: [
      /\b(?:archer|bow|arrow|elf|hunter|ranger)\b/,
      /\b(?:shoot\w*|shot|fires?|firing|releas\w*|lets? (?:go|fly)|draws?|aim\w*|loos\w*|target)\b/,
      /\b(?:arrows?|bow|target|bullseye)\b/,
    ],
    unless:
      /\b(?:violin|army|dragon|horse|cupid|heart|deer|apple|two|gun|rain bow|rainbow|orcs?|wolf|castle|monster|tied|hair)\b/,
    shows: `${FOLK} archer hunter ranger bow arrow shoot fire release let go fly draw aim loose target bullseye hit middle centre center forest wood tree breath slow string magic glow light flame burn green hood cloak perfect`,
    draw: archer,
  },
} satisfies Record<string, Tableau>;
