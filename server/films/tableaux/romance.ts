/*
 * Draws three scenes of two people as SVG text: a near kiss, a dance and a hug. Each scene reads
 * the told words with regular expressions to pick its place, weather, props and poses, and turns
 * the time into a few progress values that drive every position. The place is painted first, the
 * figures over it and the weather last; seen frames all that and edges goes over the result.
 * Nothing at module level changes between calls, so a frame doesn't depend on the one before. The
 * table at the end joins each scene's drawing to the words that belong to it.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { arm, backOf, facing, iceCrown, pairIn, profile } from './pair';
import { falling, flakes } from './rain';
import { ANYBODY, WET, WORN } from './words';

/** Two who dance, hold each other, or nearly kiss, and where they do. */

const LIFT = /\b(?:lift|elevator)\b/;
/**
 * Whole words only, so "price" is no ice. Like the other patterns here it has no g flag, so
 * repeated test calls keep no position from one frame to the next.
 */
const ICE = /\b(?:ice|icy|frozen|winter|frost)\b/;

/**
 * The offset i / 9 shifts each light's rhythm, so they don't all brighten at once.
 */
const blurs = (time: number, tones: string[]) =>
  many(34, 8, ({ between, pick }, i) =>
    disc(between(-900, 900), between(-420, 200), between(18, 54), pick(tones), undefined, {
      opacity: 0.32 + 0.1 * sway(time, 1, i / 9),
    }),
  );

/** Doors that part behind them, and who stands there. */
function inLift(time: number) {
  // Each door is 300 wide but slides only 250, so a strip of 50 stays in view at either side. The
  // walls are painted after the doors and hide the part that slides past 300. Opening starts at
  // 0.56, just before the two draw apart at 0.6 in the near kiss.
  const open = done(time, 0.56, 0.72);
  const w = 250 * open;
  return (
    rect(-1300, -1300, 2600, 2600, '#6E5A58') +
    rect(-300, -430, 600, 1300, '#FFE9B8') +
    rect(-300, 190, 600, 700, '#C89A68') +
    place(
      disc(0, -150, 44, '#8A5A44') +
        fill('M-44 -150Q-44 -206 0 -206Q44 -206 44 -150Q0 -176 -44 -150Z', '#D8D8E4') +
        fill('M-80 200V-60Q-74 -98 0 -100Q74 -98 80 -60V200Z', '#5A7A6A') +
        rect(-66, 200, 50, 190, '#3A3A4A') +
        rect(16, 200, 50, 190, '#3A3A4A') +
        disc(-16, -148, 5, '#221A28') +
        disc(16, -148, 5, '#221A28') +
        disc(0, -124, 8, '#7A3038', 10),
      { scale: 0.9 },
    ) +
    [-1, 1]
      .map(side =>
        place(
          rect(0, -430, 300, 1300, '#A8B0BE') +
            rect(250, -430, 50, 1300, '#8E96A6') +
            rect(30, -430, 26, 1300, '#C4CCD8') +
            line('M0 -430V900', '#4A4E5E', 7),
          { x: side * w, flip: side < 0 },
        ),
      )
      .join('') +
    rect(-1300, -1300, 1000, 2600, '#7E6864') +
    rect(300, -1300, 1000, 2600, '#7E6864') +
    rect(-322, -430, 22, 1300, '#C8A878') +
    rect(300, -430, 22, 1300, '#C8A878') +
    rect(-1300, -1300, 2600, 850, '#5A4848') +
    times(9, i => disc(440 + (i % 2) * 54, -140 + Math.floor(i / 2) * 58, 18, i === 4 ? '#FFC85A' : '#E4DCC8')) +
    line('M-1300 210H-322M322 210H1300', '#C8A878', 20) +
    rect(-70, -446, 140, 44, '#221A28', 8) +
    disc(0, -424, 11, open > 0 ? '#FF7A4A' : '#FFC85A') +
    shine(0, 0, 620, '#FFF0C0', 0.55 * open)
  );
}

/** Arches that go by as they turn. */
export function hall(time: number, isIcy: boolean, hasGuests: boolean, melts: number) {
  // Both lists need four tones in this order: the assertions below would hide a missing one from
  // the type checker.
  const [wall, deep, light, floor] = isIcy
    ? ['#5C86C0', '#34568E', '#D8F0FF', '#9CC4E8']
    : ['#9A5A4E', '#5E2E3A', '#FFDE9A', '#C88A54'];
  // One sway moves everything, and nearer things move further. At x0 = 50 the arches shift by 50,
  // the guests by 70 and the lower ends of the floor lines by 150, which gives the hall its depth.
  const x0 = 70 * sway(time, 1);
  return (
    rect(-1300, -1300, 2600, 2600, wall!) +
    place(
      times(9, i =>
        place(
          fill('M-104 260V-150Q-104 -300 0 -330Q104 -300 104 -150V260Z', deep!) +
            fill('M-84 260V-146Q-84 -276 0 -302Q84 -276 84 -146V260Z', isIcy ? '#20386C' : '#2A1C48') +
            line('M0 -300V260M-84 -60H84', light!, 5, { opacity: 0.5 }) +
            rect(126, -460, 48, 740, isIcy ? '#A8D0F0' : '#D8A468') +
            rect(136, -460, 12, 740, '#FFFFFF', 0, { opacity: 0.4 }),
          { x: -1200 + i * 300 },
        ),
      ) +
        [-470, 470]
          .map(x =>
            place(
              line('M0 -200V0', light!, 6) +
                line('M-110 0Q0 70 110 0', light!, 11) +
                times(
                  5,
                  i =>
                    fill(`M${-110 + i * 55} ${10 + 24 * Math.sin((i / 4) * 3.14)}l10 44l-20 0Z`, '#FFFFFF') +
                    disc(-110 + i * 55, -10, 13, '#FFF6D8'),
                ) +
                shine(0, 0, 330, light!, 0.7),
              { x, y: -320 },
            ),
          )
          .join(''),
      { x: x0 },
    ) +
    rect(-1300, 250, 2600, 1100, floor!) +
    times(9, i =>
      line(`M${-1200 + i * 300 + x0} 250L${-2400 + i * 600 + x0 * 3} 900`, '#FFFFFF', 5, { opacity: 0.3 }),
    ) +
    (hasGuests
      ? place(
          times(15, i =>
            place(
              disc(0, -120, 26, '#1E2450') +
                fill('M-42 130L-36 -60Q0 -106 36 -60L58 130Z', i % 2 ? '#2A3468' : '#362C5E'),
              {
                x: -1000 + i * 142,
                y: 190 + (i % 3) * 12,
              },
            ),
          ),
          { x: x0 * 1.4 },
        )
      : '') +
    (melts > 0
      ? many(70, 5, ({ between, next }) => {
          // Each drop falls from -450 to 350 and wraps to the top. With next() at 0.5 and time
          // 0.2, 1.1 wraps to 0.1 and y is -370. Three is a whole number of falls, so time 1 puts
          // a drop where it was at time 0.
          const y = -450 + 800 * ((next() + time * 3) % 1);
          return disc(between(-900, 900), y, 6, '#E8F8FF', 17, { opacity: melts });
        }) + disc(0, 440, 1100 * melts, '#DCF4FF', 90, { opacity: 0.6 })
      : '')
  );
}

/**
 * The pot is there in any case and only its boiling depends on the words; an open fridge replaces
 * the warm lamp glow with its own light. Pot and radio are drawn upwards from their origin, so
 * placing them at y 200 stands them on the worktop.
 */
export function kitchen(time: number, { told }: Stage) {
  const boils = /\b(?:boil\w*|soup|pot)\b/.test(told);
  const isFridge = /\bfridge|\brefrigerator/.test(told);
  return (
    rect(-1300, -1300, 2600, 2600, '#34406A') +
    times(16, i =>
      times(6, j => rect(-1000 + i * 130, -110 + j * 62, 124, 56, (i + j) % 2 ? '#445280' : '#3E4A78', 3)),
    ) +
    times(5, i => rect(-900 + i * 290, -460, 270, 290, '#5E5470', 6) + disc(-660 + i * 290, -200, 9, '#E0B87A')) +
    rect(-150, -440, 300, 320, '#F0E0C8', 4) +
    rect(-134, -424, 268, 288, '#18204A') +
    disc(54, -346, 32, '#FFF4D0') +
    line('M0 -424V-136', '#F0E0C8', 10) +
    rect(-1300, 200, 2600, 34, '#C08A5E') +
    rect(-1300, 234, 2600, 900, '#54486A') +
    place(
      rect(-90, -110, 180, 110, '#D8503E', 12) +
        rect(-104, -120, 208, 20, '#B03A34', 8) +
        (boils
          ? times(7, i => disc(-80 + i * 27, -122 - 10 * Math.abs(sway(time, 5, i / 5)), 22, '#FFF0C8')) +
            times(3, i => line(`M${-70 + i * 70} -110v${60 + 34 * time}`, '#FFE8B0', 15))
          : ''),
      { x: 540, y: 200 },
    ) +
    (/\bradio|\bmusic|\bsong/.test(told)
      ? place(
          rect(-90, -100, 180, 100, '#B8743E', 14) +
            disc(-38, -50, 32, '#F0D8A8') +
            rect(14, -74, 56, 16, '#FFE9A0') +
            line('M60 -100L110 -180', '#D8DCE8', 6),
          { x: -560, y: 200 },
        ) +
        times(3, i => {
          // Three notes rise twice per film, a third of a cycle apart. At time 0.5 the second has
          // own = 0.33, so it is at about (-483, -10) with scale 0.87. The sine shrinks a note to
          // almost nothing at both ends, which hides its jump back to the radio.
          const own = (time * 2 + i / 3) % 1;
          return place(disc(0, 0, 14, '#FFE09A', 11) + line('M12 0V-54Q34 -44 34 -24', '#FFE09A', 6), {
            x: -500 + 50 * own,
            y: 60 - 210 * own,
            scale: Math.sin(own * 3.14),
          });
        })
      : '') +
    (isFridge
      ? rect(560, -400, 420, 1300, '#FFF6D8') +
        times(
          4,
          i =>
            rect(570, -230 + i * 170, 400, 12, '#C8D8E0') +
            disc(650, -262 + i * 170, 30, '#E0703E') +
            rect(740, -310 + i * 170, 50, 78, '#5A9A6A', 8),
        ) +
        rect(530, -420, 40, 1300, '#E0E4EC') +
        shine(700, -20, 1050, '#FFEFC0', 0.75)
      : shine(0, -300, 820, '#FFD08A', 0.55))
  );
}

/** A towpath in the evening sun. */
const canal = (time: number) =>
  sky(['#7A8AC8', '#F0A88A', '#FFDCA0'], -450, 120) +
  shine(330, -60, 620, '#FFF0B8', 0.9) +
  disc(330, -60, 66, '#FFF8DC') +
  times(11, i => disc(-1000 + i * 200, 70, 130, i % 2 ? '#6E7E74' : '#7E8E7C', 100)) +
  rect(-1300, 110, 2600, 200, '#B88A94') +
  times(6, i =>
    rect(200 - i * 14 + 20 * sway(time, 1, i / 5), 128 + i * 26, 250 + i * 20, 8, '#FFE8B0', 4, { opacity: 0.6 }),
  ) +
  place(
    fill('M-330 40Q-340 0 -300 -4H290Q340 -4 350 -30Q350 30 310 44H-310Z', '#2E5A6E') +
      rect(-260, -66, 440, 66, '#B8443E', 8) +
      times(5, i => disc(-214 + i * 84, -34, 19, '#FFE9B0')) +
      rect(-270, -74, 460, 14, '#F0D8A8', 5),
    { x: -330, y: 150 + 3 * sway(time, 1) },
  ) +
  rect(-1300, 290, 2600, 1200, '#A88E74') +
  rect(-1300, 284, 2600, 14, '#D8C4A0');

/**
 * Planks 128 wide stand 140 apart, so the darker ground shows through as gaps of 12. Nineteen of
 * them reach 1348, just past the right end of the ground.
 */
const barn = (time: number) =>
  rect(-1300, -1300, 2600, 2600, '#5A3428') +
  times(19, i => rect(-1300 + i * 140, -1300, 128, 2600, i % 2 ? '#6E4230' : '#643A2C')) +
  rect(-1300, -330, 2600, 50, '#3E2420') +
  line('M-700 -300L-420 260M700 -300L420 260', '#3E2420', 40) +
  many(9, 3, ({ between }, i) => disc(-900 + i * 220, 400, 210, i % 2 ? '#D8A44A' : '#E8BC62', between(110, 190))) +
  place(
    line('M0 -240V0', '#221418', 7) +
      rect(-32, 0, 64, 84, '#FFE8A0', 12) +
      line('M-34 0H34M-34 84H34', '#221418', 12) +
      shine(0, 40, 560, '#FFC060', 0.75),
    { x: -250, y: -300, turn: 3 * sway(time, 1) },
  );

/**
 * The fallback when no other place is told: a schoolroom if one is named, otherwise a row of
 * houses with blurred lights.
 */
export function outside(time: number, { told }: Stage) {
  // Night is the default; only words for a low sun change the colours.
  const isDay = /\b(?:sunset|dusk|evening sun|golden|sunrise|dawn)\b/.test(told);
  // There is no closing word boundary, so "classrooms" and "schoolyard" count too.
  const isSchool = /\bschool|\bclassroom|\blibrary/.test(told);
  if (isSchool)
    return (
      rect(-1300, -1300, 2600, 2600, '#D8B890') +
      times(
        6,
        i => rect(-1000 + i * 350, -400, 290, 420, '#FBE6B8', 4) + line(`M${-855 + i * 350} -400V20`, '#B08860', 12),
      ) +
      rect(-1300, 130, 2600, 900, '#A8704A') +
      shine(-300, -200, 800, '#FFF0B0', 0.7)
    );
  // The remainder gives uneven roofs without chance, so they hold still from frame to frame. For y
  // = -120 the first four tops are at -120, -203, -286 and -199. Blocks are 212 wide at steps of
  // 210, and the overlap of 2 leaves no seam.
  const row = (y: number, tone: string) => times(11, i => rect(-1100 + i * 210, y - ((i * 83) % 170), 212, 900, tone));
  return (
    sky(isDay ? ['#7A5A9A', '#E8846A', '#FFC87A'] : ['#10163E', '#2C2C64', '#5E4478'], -450, 200) +
    row(-120, isDay ? '#A8607A' : '#20244E') +
    blurs(time, ['#FFC46A', '#FF7E6A', '#8AC8FF', '#FFE8A8']) +
    rect(-1300, 270, 2600, 900, isDay ? '#7A4A6A' : '#1C2046') +
    shine(0, -60, 720, '#FFC890', 0.35)
  );
}

const SNOW = /\b(?:snow\w*|christmas)\b/;
/**
 * People count as well as rooms: a prince or a queen is enough to set the scene in a hall.
 */
const HALL = /\b(?:ballroom|ball|palace|castle|throne|hall|king|prince|princess|queen|masquerade)\b/;

/** Where they are, as it is told. */
export function where(time: number, stage: Stage, melts: number) {
  // The first match wins, so the order is a ranking: a kitchen in a palace is drawn as a kitchen.
  // Of these places only the hall uses melts; elsewhere it has no effect.
  const { told } = stage;
  if (LIFT.test(told)) return inLift(time);
  if (/\b(?:kitchen|fridge|refrigerator)\b/.test(told)) return kitchen(time, stage);
  if (/\b(?:barn|stable|hay)\b/.test(told)) return barn(time);
  if (/\b(?:canal|riverside|river)\b/.test(told)) return canal(time);
  // A hall told together with a WET word falls through to the outside view.
  if (HALL.test(told) && !WET.test(told))
    return hall(
      time,
      ICE.test(told),
      /\b(?:ever(?:yone|ybody)|people|guests?|crowd|stare|staring)\b/.test(told),
      melts,
    );
  return outside(time, stage);
}

/**
 * Both kinds can fall at once, and with neither the result is an empty string. Ice alone brings no
 * flakes; it needs a hall word beside it, as in "frozen palace".
 */
const weather = (time: number, { told }: Stage) =>
  (WET.test(told) ? falling(130, 4, time, { long: 64 }) : '') +
  (SNOW.test(told) || (ICE.test(told) && HALL.test(told)) ? flakes(time) : '');

/** They come nearer and nearer; and then, a lift has doors. */
function nearly(time: number, stage: Stage) {
  // The film has a fixed timetable: they near each other until 0.52, a crown is taken from 0.56 to
  // 0.8, they part from 0.6 to 0.72, and the thief runs from 0.8 on. Moving one span means
  // checking the others.
  const { told } = stage;
  const [he, she] = pairIn(told);
  // In a loop this goes from 0 to 1 at half time and back to 0, so the last frame meets the first.
  // Only the approach follows it; the other steps read the plain time.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isAlmost = /\b(?:almost|nearly|about to|but|interrupt\w*|stops?)\b/.test(told);
  // The crown must follow the verb within 40 characters and before any full stop. "She steals his
  // ice crown" counts, "She steals a look. The crown falls" doesn't. Any value above 0 therefore
  // means both that a theft is told and that it has begun.
  const steals = /\b(?:steals?|takes?|grabs?|snatch\w*)\b[^.]{0,40}\bcrown\b/.test(told) ? done(time, 0.56, 0.8) : 0;
  const near = done(t, 0.05, 0.52);
  // Stays 0 in a loop. Otherwise a theft parts them even when no word of interruption is told.
  const parts = !stage.isLoop && (isAlmost || steals > 0) ? done(time, 0.6, 0.72) : 0;
  // The gap starts at 400 and narrows to 206, or to 236 if the kiss is only almost; parting then
  // widens it to 430, more than at the start. Everything below hangs on lx and rx, which at 206
  // are -103 and 103.
  const apart = mix(mix(400, isAlmost ? 236 : 206, near), 430, parts);
  const shut = near * (1 - parts);
  // Added to her height and taken from his, so they don't rise and sink together.
  const breath = 3 * sway(time, 2);
  const nod = 5 * near * (1 - parts);
  const [lx, rx] = [-apart / 2, apart / 2];
  // Whoever has a crown that isn't theirs doesn't stay.
  const flees = steals > 0 ? 800 * done(time, 0.8, 1) ** 1.5 : 0;
  // The crown goes from his side to hers in an arc. Its height starts at -92, peaks at -242 and
  // ends near -228, because the sine stops at 2 and not at a half turn: it stays held up high.
  // Adding flees keeps it with her as she runs.
  const crownAt = { x: mix(lx - 8, rx - 40, steals) + flees, y: -92 - 150 * Math.sin(steals * 2) };
  // She is mirrored to face him until she has run 30 units, then turns the way she goes. The quick
  // bounce only starts with the running.
  const her = place(profile(she, { shut, nod: -nod, isGlad: parts === 0 || steals > 0 }), {
    x: rx + flees,
    y: breath - (flees > 0 ? 16 * Math.abs(sway(time, 8)) : 0),
    flip: flees < 30,
  });
  // He is bare from the moment the theft begins, because the crown is then drawn on its own.
  const him = place(profile(he, { shut, nod: nod * 1.6, isGlad: parts === 0, isBare: steals > 0 }), {
    x: lx,
    y: -14 - breath,
  });
  // His arm reaches from his side to hers and so stretches with the gap; it lets go halfway
  // through the parting.
  const held = parts < 0.5 ? arm(`M${lx - 50} 236Q${lx + 10} 420 ${rx + 10} 330`, rx + 36, 318, he) : '';
  // There is a wall behind her, and his hand on it.
  const pins = /\b(?:pins?|pinned|presses|pushes|against (?:the|a) wall)\b/.test(told) ? near * (1 - parts) : 0;
  // The hand moves out from beside him to the wall beyond her as they near. Below 0.05 there is no
  // arm yet, and it goes again as they part. It is painted before both figures and so lies behind
  // them.
  const pinned =
    pins > 0.05
      ? arm(
          `M${lx + 40} 200Q${mix(lx, 30, pins)} 90 ${mix(lx + 80, rx + 196, pins)} ${mix(200, -10, pins)}`,
          mix(lx + 96, rx + 204, pins),
          mix(180, -40, pins),
          he,
          54,
        )
      : '';
  // The arm comes after the crown so that the hand lies over it. Both its ends carry flees, or it
  // would tear off as she runs.
  const theft =
    steals > 0
      ? place(iceCrown, crownAt) +
        arm(
          `M${rx + 30 + flees} 236Q${rx - 60 + flees} 140 ${crownAt.x + 30} ${crownAt.y + 34}`,
          crownAt.x + 24,
          crownAt.y + 8,
          she,
          48,
        )
      : '';
  // Later parts cover earlier ones. Normally his arm must lie over her; in a theft she comes last,
  // in front of him, the crown and her own arm.
  const two = steals > 0 ? him + held + theft + her : her + him + held;
  // The view closes in from 1.16 to 1.44 and eases back to 1.3 when they part. The edges stay
  // outside seen, so the zoom doesn't move them.
  return (
    seen(
      where(time, stage, 0) +
        shine(0, -20, 430, '#FFE0B0', 0.4 * near * (1 - parts)) +
        pinned +
        two +
        weather(time, stage),
      mix(1.16, 1.44, near) - 0.14 * parts,
      0,
      mix(20, -10, near),
    ) + edges(0.55)
  );
}

/** Hand in hand, one on a back, one on a shoulder. */
function dances(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // Stays 0 unless melting is told, and shows only where the place drawn is a hall.
  const melts = /\bmelt\w*/.test(told) ? done(time, 0.35, 0.9) : 0;
  // The signed step tilts the pair and nods their heads, while its absolute value lifts them, so
  // they rise on the swing to either side.
  const step = sway(time, 2);
  const bob = 9 * Math.abs(step);
  const isNear = /\b(?:slow\w*|close|tender|sad|romantic|eyes)\b/.test(told);
  const apart = isNear ? 262 : 300;
  const [lx, rx] = [-apart / 2, apart / 2];
  // The held-out hands meet near the middle at fixed points, whatever the gap. The last two arms
  // come after the bodies because they lie on his partner's back and on his shoulder.
  const two =
    // The hands that are held out lie behind both.
    arm(`M${lx + 40} 230L${lx + 90} 290L0 150`, 0, 138, he, 48) +
    arm(`M${rx - 40} 230L${rx - 90} 290L10 156`, 8, 130, she, 42) +
    place(profile(she, { isGlad: true, shut: isNear && time > 0.6 ? 1 : 0, nod: -3 + 2 * step }), {
      x: rx,
      y: 22,
      flip: true,
    }) +
    place(profile(he, { isGlad: !/\bsad\b/.test(told), nod: 5 + 2 * step }), { x: lx, y: -24 }) +
    arm(`M${lx - 56} 214Q${lx - 6} 420 ${rx + 40} 372`, rx + 68, 362, he) +
    arm(`M${rx + 34} 254Q${rx - 60} 318 ${lx - 14} 190`, lx - 40, 176, she, 48);
  // The pair is moved, lifted and turned as one group, so the hands stay joined. Its sideways
  // shift is the same as that of the hall's arches. A loop keeps one zoom, since growing from 1.08
  // to 1.26 would jump at the seam.
  return (
    seen(
      where(time, stage, melts) +
        shine(0, 0, 560, ICE.test(told) ? '#D8F0FF' : '#FFDCA0', 0.4) +
        place(two, { x: 70 * sway(time, 1), y: 10 - bob, turn: 3.4 * step, scale: 0.94 }) +
        weather(time, stage),
      stage.isLoop ? 1.14 : mix(1.08, 1.26, time),
    ) + edges(0.5)
  );
}

/**
 * Drawn around the same origin as the head it sits on, so it must be given the head's turn
 * wherever it is placed.
 */
const policeCap =
  fill('M-112 -92Q-130 -168 0 -176Q130 -168 112 -92Q60 -112 0 -112Q-60 -112 -112 -92Z', '#1E2A52') +
  fill('M-98 -92Q0 -130 98 -92L104 -66Q0 -106 -104 -66Z', '#10182E') +
  fill('M0 -156L10 -138L28 -136L14 -122L18 -104L0 -114L-18 -104L-14 -122L-28 -136L-10 -138Z', '#F0D070');

/** One comes running, and puts both arms around the other, whom we see from behind. */
function hugs(time: number, stage: Stage) {
  const [he, she] = pairIn(stage.told);
  const isOfficer = /\b(?:police|officer|cop)\b/.test(stage.told);
  // A copy with another coat, which leaves the object from pairIn as it was.
  const comer = isOfficer ? { ...she, coat: '#2E3E6A' } : she;
  // A loop starts with the embrace already complete, and only the rocking moves.
  const t = stage.isLoop ? 1 : time;
  const near = done(t, 0.02, 0.4);
  const holds = done(t, 0.38, 0.54);
  // Scaled by holds, so nothing rocks before the arms close. The running step below fades the
  // opposite way, with the distance left.
  const rock = 1.8 * sway(time, 1) * holds;
  const step = (1 - near) * sway(time, 8);
  // Growing from 0.42 to 1.16 while moving up from 60 to -92 makes the runner come out of the
  // distance. The open arms belong to this group and vanish when holds reaches 0.5.
  const comes = place(
    facing(comer, { shut: holds, isGlad: true, nod: -15 * holds + 3 * step }) +
      (isOfficer ? place(policeCap, { turn: -15 * holds + 3 * step }) : '') +
      (holds < 0.5
        ? arm('M-130 220Q-230 240 -270 120', -276, 90, comer, 52) + arm('M130 220Q230 240 270 120', 276, 90, comer, 52)
        : ''),
    { x: mix(150, 104, holds), y: mix(60, -92, near) - 18 * Math.abs(step), scale: mix(0.42, 1.16, near) },
  );
  // Takes over from the open arms at the same 0.5, so there is always exactly one pair. These are
  // painted after the back of the other and close over it.
  const sleeves =
    holds >= 0.5
      ? arm('M196 60Q150 176 10 140', -22, 132, comer, 62) + arm('M-186 150Q-140 270 -10 244', 24, 236, comer, 62)
      : '';
  return (
    seen(
      where(time, stage, 0) +
        shine(0, 0, 560, '#FFDCA0', 0.3 + 0.3 * holds) +
        place(comes + place(backOf(he, 6 * holds, true), { x: -50, y: 350, scale: 1.3 }) + sleeves, { turn: rock }) +
        weather(time, stage),
      mix(0.92, 1.14, near),
    ) + edges(0.5)
  );
}

/**
 * These three lists go into the shows of all three scenes, so a word added here counts for each of
 * them.
 */
const WHO = `${ANYBODY} coworker boss grandparent bride groom vampire human daughter mother father son sister brother parent grandmother grandfather soldier enemy thief`;
const LOOK = `${WORN} jersey shoe borrow heart fall blush`;
/**
 * Words here draw nothing by themselves: a new place also needs its own test in where.
 */
const PLACES =
  'rain snow ice winter storm street city barn stable hay lantern elevator lift door open kitchen radio music song play soup pot boil fridge refrigerator ballroom ball palace castle hall throne chandelier school classroom town indoors everyone everybody guest crowd stare inside weather trailer cover loop sunset life night light christmas';
/**
 * Reused through its source as the first alternative of each unless. The hug cuts out "|police" by
 * its exact spelling, because it can draw an officer; if that text changes here, the cut silently
 * does nothing.
 */
const ELSEWHERE =
  /\b(?:beach|moon|forest|desert|boat|ship|train|station|platform|bus|car|roof\w*|window|robot|alien|dragon|dog|cat|horse|bear|baby|ghost|zombies?|skeletons?|astronauts?|tree|bridge|airport|hospital|stage|field|umbrella|police|neck|slaps?|kills?|stabs?|dies)\b/;

/**
 * The backslashes are doubled in the template strings because RegExp receives plain text, while
 * source already has them right. The added part for the near kiss excludes kisses such as "kisses
 * her hand" or "kisses the girl's cheek".
 */
export const romance = {
  nearly: {
    tells: [
      /\bkiss(?:es|ing|ed)?\b/,
      /\b(?:almost|nearly|about to|elevator|lift|barn|kitchen|ballroom|palace|snow\w*|school)\b/,
    ],
    unless: new RegExp(
      `${ELSEWHERE.source}|\\bkiss\\w* (?:the|a|her|his|my|girls?) ?\\w*'?s? ?(?:hand|forehead|cheek)`,
    ),
    shows: `${WHO} ${LOOK} ${PLACES} kiss stop interrupt pin press push against wall pull lean close steal take grab snatch run head apart face lip`,
    draw: nearly,
  },
  dances: {
    tells: [/\b(?:danc(?:e|es|ing|ed)|waltz\w*)\b/, /\b(?:two|couple|with|together|and|they|grandparents|parents)\b/],
    unless: new RegExp(
      `${ELSEWHERE.source}|\\b(?:hold\\w* out|asks?|like he wants|offers?|alone on|ballet|tango|crowd dances|hip|breakdanc\\w*)\\b`,
    ),
    shows: `${WHO} ${LOOK} ${PLACES} dance waltz turn spin sway melt slow lead borrow bare foot grandma grandpa grandmother grandfather living room sofa record`,
    draw: dances,
  },
  hugs: {
    tells: [/\b(?:hug(?:s|ging|ged)?|embrac(?:e|es|ing)|in each other's arms|into (?:his|her|each other's) arms)\b/],
    unless: new RegExp(
      `${ELSEWHERE.source.replace('|police', '')}|\\b(?:pillow|teddy|group|himself|herself|three|team|child|kid|little|boy and his mother|goodbye)\\b`,
    ),
    shows: `${WHO} ${LOOK} ${PLACES} hug embrace hold run meet again last finally recognise recognize year uniform police officer canal river riverside evening speak talk tear cry reunite reunion tight long`,
    draw: hugs,
  },
} satisfies Record<string, Tableau>;
