/*
 * Draws four rainy scenes around an umbrella as strings of SVG, from a told sentence and a time.
 * Patterns on the sentence settle who acts, what they wear and which backdrop stands behind them.
 * The time is then cut into overlapping stretches that run from 0 to 1, and positions, leans and
 * grips are mixed from those. Pieces are joined back to front, so their order in a sum decides
 * what covers what. The table at the end ties the drawing functions to the words that belong to
 * them, and some patterns serve both sides, so a change to one moves both.
 */
import { clipTo as clip, place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { afoot, type Spot, type Walker } from './afoot';
import { umbrella, umbrellaTone } from './brolly';
import { type Bust, bust } from './bust';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { blocks } from './lands';
import { doerOf, isHer, type One, pairIn } from './pair';
import { falling, splashes } from './rain';
import { steam } from './things';
import { visage } from './visage';
import { ANYBODY, WORN } from './words';

/** An umbrella that is given away, and one that two who don't know each other stand under. */

const STALL = /\b(?:tea|chai|food|snack) ?(?:stall|stand|shop)\b|\bstall\b|\btapri\b/;
const STATION = /\b(?:station|railway|platform|train)\b/;
const OFFICIAL = /\b(?:station ?(?:staff|man|master|worker|attendant|employee|guard)|staff|conductor|uniform)\b/;
/**
 * The split in twoIn cuts the sentence at these words, so the groups here must stay non-capturing:
 * split would put captured text in among the pieces. The same pattern also stands in the tells of
 * givesumbrella.
 */
const GIVES = /\b(?:gives?|gave|giving|hands?|handing|offers?|offering|lends?|passes)\b/;

/** The roof that somebody waits under: its edge is on 0, and it goes to the left. */
function shelter(told: string, time: number) {
  // A stall wins over a station, so a tea stall on a railway platform gets the awning and the
  // shelves. With neither word the shelter becomes a house front with a lit window.
  const isStall = STALL.test(told);
  const isStation = !isStall && (STATION.test(told) || OFFICIAL.test(told));
  const [wall, deep] = isStall ? ['#3E7A74', '#2C5A58'] : isStation ? ['#7A4E3A', '#64402F'] : ['#5E4A6E', '#4A3A5A'];
  // Seven drops fall from the eave, three rounds while time goes from 0 to 1, and i * 0.29 keeps
  // them apart. At time 0.5 drop 1 has 1.5 + 0.29 = 1.79, which wraps to 0.79, so it hangs at -296
  // + 660 * 0.79, about 225.
  const drips = times(7, i =>
    disc(14 + (i % 2) * 10, -296 + 660 * ((time * 3 + i * 0.29) % 1), 5, '#E4F0FF', 15, { opacity: 0.8 }),
  );
  // What stands behind whoever waits. On the stall's shelves the colour goes by i + row, so the
  // lower row is shifted by one and the same jars don't stand above each other.
  const inside = isStall
    ? rect(-760, 60, 430, 330, '#C8743A', 6) +
      rect(-790, 40, 490, 30, '#E8A45A', 6) +
      times(5, i => rect(-740 + i * 84, 84, 8, 290, '#8E4A24')) +
      times(
        2,
        row =>
          times(6, i =>
            place(
              rect(-17, -46, 34, 46, ['#E8C87A', '#D8603E', '#F4EEDC'][(i + row) % 3]!, 6) +
                rect(-15, -54, 30, 9, '#4A2E24', 2),
              {
                x: -730 + i * 62,
                y: -130 + row * 90,
              },
            ),
          ) + rect(-770, -130 + row * 90, 400, 10, deep),
      ) +
      place(
        fill('M-66 0Q-84 -70 -40 -92H40Q84 -70 66 0Z', '#B8C0C8') +
          line('M62 -60Q104 -70 112 -104', '#B8C0C8', 17) +
          line('M-40 -92Q0 -150 40 -92', '#2A2430', 9) +
          disc(0, -98, 12, '#2A2430'),
        { x: -600, y: 38 },
      ) +
      place(steam(time, 0.9), { x: -480, y: -40, scale: 0.6 }) +
      times(4, i => rect(-450 + i * 34, 6, 24, 32, '#C8783A', 4) + rect(-450 + i * 34, 2, 24, 9, '#F0D8B0', 3))
    : isStation
      ? times(10, i => line(`M${-900 + i * 84} -330V390`, deep, 6)) +
        rect(-700, -170, 170, 230, '#FFD98E', 4) +
        line('M-615 -170V60M-700 -60H-530', '#4E3226', 12) +
        disc(-360, -170, 62, '#4E3226') +
        disc(-360, -170, 51, '#FFF6E0') +
        line('M-360 -170V-208M-360 -170L-334 -156', '#2A1E2A', 7) +
        rect(-760, 190, 280, 24, '#A86E48', 6) +
        line('M-730 214V390M-510 214V390', '#4A3028', 17)
      : rect(-700, -150, 330, 380, '#FFCF86', 6) +
        line('M-535 -150V230M-700 30H-370', '#3A2A44', 12) +
        rect(-700, 230, 330, 160, deep);
  // Ten awning strips, 100 wide at the top, reach from -960 to 40, and the plain roof has its eave
  // at 40 too. That is just past the drops, which fall at 14 and 24.
  const roof = isStall
    ? times(10, i =>
        fill(
          `M${-960 + i * 100} -340H${-860 + i * 100}L${-846 + i * 100} -256Q${-896 + i * 100} -236 ${-946 + i * 100} -256Z`,
          i % 2 ? '#F4E8C8' : '#D8503E',
        ),
      )
    : fill('M-1000 -440H-70L40 -318H-1000Z', '#3E2A3A') + rect(-1000, -322, 1040, 24, '#5A3E4A');
  // The house and its roof come back apart, so that a scene may take one without the other: gives
  // draws both, bowsToUs just what is behind.
  return {
    behind:
      rect(-1300, -330, 1230, 720, wall!) +
      inside +
      shine(-560, -40, 460, '#FFD080', 0.5) +
      rect(-80, -330, 22, 722, deep!),
    above: roof + drips,
  };
}

/**
 * It faces right, with the wheels touching 0, so placing it at ground height sets it on the road.
 * The scene flips it, since the giver comes from the right.
 */
const scooter = (tone: string) =>
  disc(-150, -46, 46, '#1A1A24') +
  disc(-150, -46, 20, '#8A90A0') +
  disc(170, -46, 46, '#1A1A24') +
  disc(170, -46, 20, '#8A90A0') +
  fill(
    'M-224 -90Q-210 -172 -90 -172H20Q40 -110 60 -76H110L150 -260L190 -256Q206 -150 222 -92Q190 -130 140 -96L120 -44H-90Q-150 -130 -224 -90Z',
    tone,
  ) +
  rect(-190, -196, 230, 30, '#2E2430', 14) +
  line('M168 -250L150 -330L116 -340', '#3A3A48', 13) +
  disc(196, -236, 18, '#FFF0B8') +
  shine(210, -236, 130, '#FFE9A0', 0.6);

/**
 * One more word may stand between the size and the child, as in "little lost girl".
 */
const SMALL = /\b(?:little|small|tiny|young) (?:\w+ )?(?:girl|boy)|\bchild\b|\bkid\b|\bschool(?:girl|boy)\b/;

/**
 * Roles, not sexes. Later steps ask "leaves === taker" by identity, so the two must stay separate
 * objects and must not be copied between twoIn and those tests.
 */
interface Two {
  giver: Walker;
  taker: Walker;
}
/**
 * Reads the two roles from where words stand around the giving word: what comes before it mostly
 * describes the giver, what comes after it the taker.
 */
function twoIn(told: string): Two {
  // In "An old man gives his umbrella to a girl" the first part is "An old man " and the rest "
  // his umbrella to a girl". Without a giving word the whole sentence is the first part and the
  // rest is empty.
  const [before = '', ...rest] = told.split(GIVES);
  const after = rest.join(' ');
  const [he, she] = pairIn(told);
  // "her umbrella" settles it at once and "his umbrella" rules it out. With neither, the words
  // before the giving must be about her and must not name a he, man or boy.
  const givesShe =
    /\bher umbrella/.test(told) ||
    (!/\bhis umbrella/.test(told) && isHer(before) && !/\b(?:he|man|boy)\b/.test(before));
  // If she gives, he takes, so two women don't come out of this. Two men can: "gives his umbrella
  // to a little boy" matches here while the giver stays a man.
  const takesHe = /\b(?:him|to (?:an?|the|his) (?:\w+ ){0,2}(?:boy|man))\b/.test(after) || givesShe;
  // A child named before the giving word is the giver, and then the taker is not drawn small, even
  // if another child is named later.
  const isSmall = SMALL.test(told) && !SMALL.test(before);
  const isAged = (own: string) =>
    /\b(?:old|elderly) (?:\w+ )?(?:man|woman|lady|gentleman)|\bgrand(?:ma|pa|mother|father)/.test(own);
  const isOfficial = OFFICIAL.test(told) || STATION.test(before);
  // Puts rain clothes on one of the pair. The spread comes first, so what follows it overrides the
  // looks that pairIn chose. If somebody in the sentence is old but this person's own words don't
  // say so, the hair is set back to a young colour.
  const dressed = (one: One, own: string): Walker => ({
    ...one,
    crown: false,
    // Of two, only one may be old.
    ...(isAged(told) && !isAged(own)
      ? { hair: one.isMan ? '#3A2A34' : '#6E3A2A', hasBun: false, isLong: !one.isMan }
      : {}),
    cut: one.isMan ? 'jacket' : 'coat',
    hat: /\braincoat/.test(own) ? 'hood' : undefined,
  });
  const giver = { ...dressed(givesShe ? she : he, before), isChild: SMALL.test(before) };
  // For a man who takes from a man, her looks are reused with the long hair and the bun removed.
  // That way he doesn't come out as a double of the giver.
  const other: One = takesHe ? { ...(givesShe ? he : { ...she, isMan: true, isLong: false, hasBun: false }) } : she;
  // The uniform is spread last, so it wins over the giver's own coat and hair. The taker's words
  // are the clauses before the one with the giver, plus what follows the giving: in "A girl waits.
  // An old man gives her his umbrella", "A girl waits" goes to the taker and "old" doesn't. A
  // raincoat is yellow unless red, blue, green or pink is told.
  return {
    giver: isOfficial
      ? { ...giver, coat: '#34487A', legs: '#26304E', hat: 'cap', hair: /\bold\b/.test(told) ? '#C4C8D4' : giver.hair }
      : giver,
    taker: {
      ...dressed(other, `${before.split(/[.,;]/).slice(0, -1).join(' ')} ${after}`),
      isChild: isSmall,
      ...(/\byellow raincoat|\braincoat/.test(told) && !/\b(?:red|blue|green|pink) raincoat/.test(told)
        ? { coat: '#F6C63A' }
        : {}),
      legs: isSmall ? '#3A4468' : '#3A2E48',
      boots: isSmall && /\braincoat/.test(told) ? '#D8483E' : undefined,
    },
  };
}

/** Whether whoever takes it does that, too, or whoever gave it. */
function isTaker(told: string, deed: RegExp, { giver, taker }: Two) {
  // Without a doer the answer is no, and the callers then fall back to the giver.
  const doer = doerOf(told, deed);
  if (!doer) return false;
  // With a man and a woman, the sex of the doer decides: if she takes and "she" bows, both sides
  // are true. Between two of the same sex that says nothing, so the line below goes by a word for
  // a child.
  if (giver.isMan !== taker.isMan) return isHer(doer) === !taker.isMan;
  return /\b(?:boy|girl|child|kid)\b/.test(doer);
}

const BOWS = /\bbow(?:s|ing|ed)?\b/;
/**
 * Stems with their endings apart: "leav" with "es" makes "leaves", "go" with "es" makes "goes".
 */
const LEAVES = /\b(?:(?:walk|run|go|leav|ran|head|disappear|vanish|ride|driv)(?:s|es|ing)?)\b/;

/** One hand, then two, then another: whoever gave it gets wet. */
function gives(time: number, stage: Stage) {
  // The order in t: the giver comes until 0.2, holds the umbrella out until 0.38, both hold it
  // until 0.42, and the taker has it by 0.54. A bow and a leaving come after that, so the taker
  // still stands at -230 through the whole handover.
  const { told } = stage;
  const t = turned(time, stage);
  const two = twoIn(told);
  const { giver, taker } = two;
  const hasScooter = /\b(?:scooter|moped|motor ?bike|vespa|scooty)\b/.test(told);
  // Holds the walker itself, or undefined if nobody bows, so that later lines can compare it with
  // giver and taker.
  const bows = BOWS.test(told) ? (isTaker(told, BOWS, two) ? taker : giver) : undefined;
  // Just the sentence from the giving word on, so that somebody who walks up before the gift isn't
  // taken for somebody who leaves. If the search finds nothing it gives -1, which is raised to 0
  // and keeps the whole sentence.
  const late = told.slice(Math.max(0, told.search(GIVES)));
  const leaves = LEAVES.test(late) ? (isTaker(told, LEAVES, two) ? taker : giver) : undefined;
  const [ground, high] = [392, 640];
  // Rise times fall: down by 0.63, held until 0.68, upright again at 0.76.
  const bow = bows ? done(t, 0.54, 0.63) * (1 - done(t, 0.68, 0.76)) : 0;
  // With a bow the leaving waits until 0.74, when the back is nearly straight. The end at 1.08
  // lies past 1, so at t = 1 whoever leaves is still in mid-step and doesn't freeze in the
  // picture.
  const goes = leaves ? done(t, bows ? 0.74 : 0.62, 1.08) : 0;
  const come = done(t, 0, 0.2);
  const small = taker.isChild ?? false;
  const isKind = giver.isChild ?? false;
  const takerAt = -230 + (leaves === taker ? 800 * goes : 0);
  // How far apart they stand depends on the arms that must meet. For a small taker it is -230 +
  // 262 = 32, so the giver walks in from 432 to 32 and then steps back by 76.
  const meetAt = -230 + (hasScooter ? 330 : isKind ? 214 : small ? 262 : 296);
  const giverAt =
    mix(meetAt + 400, meetAt, come) + (small ? 76 * done(t, 0.44, 0.56) : 0) + (leaves === giver ? 470 * goes : 0);
  // The handle, from one to the other.
  const [held, meet]: [Spot, Spot] = [
    [giverAt - (isKind ? 40 : 62), hasScooter ? 40 : isKind ? 96 : -62],
    [-230 + (small ? 92 : 122), small ? 110 : isKind ? 20 : -46],
  ];
  const given = done(t, 0.22, 0.38);
  const taken = done(t, 0.42, 0.54);
  // Where the taker holds the handle afterwards. It is built from takerAt and the bow, so the
  // umbrella goes along when the taker leaves or bends: for a grown taker in a full bow at -230 it
  // is at -230 + 62 + 40 = -128, and at height 0.
  const own: Spot = [
    takerAt + (small ? 40 : 62) + 40 * (bows === taker ? bow : 0),
    (small ? 100 : -50) + 50 * (bows === taker ? bow : 0),
  ];
  // Two legs that join at the meeting point. The first has ended at 0.38 and the second starts at
  // 0.42, so there is no jump when the branch changes.
  const handle: Spot =
    taken > 0
      ? [mix(meet[0], own[0], taken), mix(meet[1], own[1], taken)]
      : [mix(held[0], meet[0], given), mix(held[1], meet[1], given)];
  const back = done(t, 0.42, 0.52);
  // Until the giver lets go, the hand is on the handle. After that it must start from the meeting
  // point, not from the handle, which is already moving off with the taker. Once it is down, no
  // spot is given.
  const giverHand: Spot | undefined =
    back < 1
      ? [mix(back > 0 ? meet[0] : handle[0], giverAt - 16, back), mix(back > 0 ? meet[1] : handle[1], 190, back)]
      : undefined;
  const reach = done(t, 0.24, 0.38);
  // It rises from beside the body to the handle. At a full reach the mix gives the handle itself,
  // so from then on the hand stays on it wherever it goes.
  const takerHand: Spot | undefined =
    reach > 0 ? [mix(takerAt + 8, handle[0], reach), mix(small ? 230 : 190, handle[1], reach)] : undefined;
  const isRunning = /\brun\w*|\bran\b/.test(late);
  // True for any leaving by the taker, at a walk too; whether it is a real run is kept in
  // isRunning.
  const runs = leaves === taker && goes > 0 && goes < 1;
  const walks = leaves === giver && goes > 0 && goes < 1;
  // A deeper bend towards a small taker, which comes with the holding out and goes as the hand is
  // drawn back. On a scooter there is no room for it, so the small lean is used.
  const bend = small && !hasScooter ? 34 * given * (1 - back) : 8 * given * (1 - back);
  // The giver looks left to the taker, and turns round on leaving or once the taker has passed by.
  // On a scooter the legs don't step, and the free hand goes to the handlebar after the umbrella
  // is gone.
  const one = afoot(giver, {
    x: giverAt,
    y: ground - (hasScooter ? 14 : 0),
    high,
    flip: !(leaves === giver && goes > 0) && !(leaves === taker && takerAt > giverAt),
    lean: bend + (bows === giver ? 44 * bow : 0),
    step: hasScooter ? 0 : (come < 1 ? come * 1.5 : 0) + goes * 3,
    stride: hasScooter ? 0 : come < 1 && t < 0.2 ? 24 : walks ? 26 : 0,
    sits: hasScooter,
    hand: hasScooter && back >= 1 ? [giverAt - 80, 90] : giverHand,
    mien: { isGlad: true, nod: small ? 8 * given : 0 },
  });
  const other = afoot(taker, {
    x: takerAt,
    y: ground,
    high,
    lean: bows === taker ? 40 * bow : runs && isRunning ? 12 : 0,
    step: goes * (isRunning ? 5 : 3.5),
    stride: runs ? (isRunning ? 42 : 26) : 0,
    hand: takerHand,
    mien: {
      isGlad: t > 0.4,
      brow: t < 0.4 && /\b(?:sad|cr(?:y|ies|ying)|tears?)\b/.test(told) ? -1 : 0,
      shut: t > 0.56 && t < 0.6 ? 1 : 0,
      nod: small ? -12 * (1 - taken) : isKind ? 12 * (1 - taken) : 0,
    },
  });
  const tone = umbrellaTone(told);
  const roof = shelter(told, time);
  // Rain is drawn at night unless a time of day is told, and a dark word wins over that:
  // "afternoon" alone gives day, "a dark afternoon" gives night.
  const isNight = /\bnight|\bevening|\bdark/.test(told) || !/\b(?:day|morning|afternoon|noon)\b/.test(told);
  // The handle is where the umbrella is placed, so it turns about the hand. The tilt grows while
  // it is held out and is gone once it is taken. It unfolds at the start just if opening is told,
  // and is open otherwise.
  const brolly = place(umbrella(tone, /\bopens?\b/.test(told) ? done(t, 0.04, 0.2) : 1, time), {
    x: handle[0],
    y: handle[1],
    turn: (isKind ? 30 : -9) * given * (1 - taken) + 1.5 * sway(time, 2) + (runs && isRunning ? 9 : 0),
  });
  const ride = hasScooter ? place(scooter('#4A9AB8'), { x: giverAt, y: ground, flip: true, scale: 0.98 }) : '';
  // The arms come after the umbrella, so that the hands close over the handle. A taker who leaves
  // is drawn behind the giver up to -100 and in front after that. The rain is clipped at -20,
  // which keeps it out from under the roof. House heights come from i, not from chance, so they
  // hold still from frame to frame: house 2 has 166 % 150 = 16 and its top at -156.
  const scene =
    sky(isNight ? ['#1C2850', '#3A4C78', '#6A7A98'] : ['#7A8CA4', '#A8B8C4', '#C8D0CC'], -450, 260) +
    times(8, i => disc(-100 + i * 190, 240, 170, i % 2 ? '#2C4652' : '#36545E', 210)) +
    (STATION.test(told)
      ? rect(-1300, 250, 2600, 60, '#3A3444') + times(2, i => rect(-1300, 258 + i * 30, 2600, 7, '#9AA0B0'))
      : times(
          5,
          i =>
            rect(60 + i * 190, -140 - ((i * 83) % 150), 170, 600, i % 2 ? '#2E3A5E' : '#283456') +
            times(4, j =>
              rect(
                84 + i * 190 + (j % 2) * 70,
                -90 + Math.floor(j / 2) * 100,
                36,
                50,
                (i + j) % 3 ? '#24304E' : '#FFC870',
                3,
              ),
            ),
        )) +
    rect(-1300, 300, 2600, 900, '#4E5670') +
    rect(-1300, 300, 2600, 12, '#7A829A') +
    times(9, i =>
      rect(-760 + i * 190 + 12 * sway(time, 2, i / 5), 336 + (i % 4) * 26, 130, 7, '#B8C8E4', 4, { opacity: 0.3 }),
    ) +
    splashes(time, 26, 330, 440, { left: -40 }) +
    place(roof.behind + roof.above, { x: -40 }) +
    disc(takerAt, ground, small ? 70 : 100, '#14142A', 13, { opacity: 0.4 }) +
    disc(giverAt, ground, hasScooter ? 230 : 100, '#14142A', 13, { opacity: 0.4 }) +
    (leaves === taker && takerAt > -100 ? '' : other.body) +
    one.body +
    ride +
    (leaves === taker && takerAt > -100 ? other.body : '') +
    brolly +
    one.arm +
    other.arm +
    `<g clip-path="${clip('M-20 -1300H1300V1300H-20Z')}">${falling(150, 4, time, { long: 60 })}</g>`;
  // The view closes in on the handover and opens again as somebody leaves. Sideways it follows
  // goes twice over: at 0.5 it is -60 + 0.5 * (15 + 60) = -22.5, and it ends at 30.
  return (
    seen(
      scene,
      mix(1.02, small ? 1.2 : 1.1, done(time, 0.1, 0.45)) - (small ? 0.14 : 0.07) * goes,
      mix(-60, 30 * goes, goes),
      mix(16, small ? 56 : 14, given) - (small ? 30 : 0) * goes,
    ) + edges(0.5)
  );
}

/** She looks only when he doesn't. */
function strangers(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // A look that comes within 0.06 and fades within 0.05 after its end.
  const looks = (from: number, till: number) => done(time, from, from + 0.06) * (1 - done(time, till, till + 0.05));
  // Her first look is over at 0.41 and his starts at 0.42; his is over at 0.67 and her second
  // starts at 0.7. Moving one of these numbers can make their eyes meet. An end at 2 lies outside
  // the scene, so she is still looking at the close, while in a loop she has looked away by 0.95
  // to fit the start.
  const [hers, his] = [looks(0.08, 0.36) + looks(0.7, stage.isLoop ? 0.9 : 2), looks(0.42, 0.62)];
  // The sign in way mirrors the pose, as she sits left and he right. Without a look the head is
  // turned off by 0.22 and the eyes are lowered; with a full look it is turned in by 0.35 and the
  // eyes go all the way over.
  const face = (one: One, way: number, look: number, glad: number): Bust => ({
    skin: one.skin,
    hair: one.hair,
    coat: one.coat,
    isWoman: !one.isMan,
    turn: way * (0.35 * look - 0.22 * (1 - look)),
    gaze: [way * mix(-0.5, 1, look), look > 0.5 ? 0 : 0.3],
    lids: 0.95,
    mouth: mix(0, 1.1, glad),
  });
  const tone = umbrellaTone(told, /\bmonsoon|\bmumbai|\bindia/.test(told) ? 'black' : 'red');
  // Wider than the pattern for a stall: tea or chai alone is enough to bring the counter and a
  // glass into her hand.
  const isStall = STALL.test(told) || /\b(?:chai|tea)\b/.test(told);
  const glass = (x: number, y: number) =>
    place(
      fill('M-25 -62H25L20 0H-20Z', '#F4E8D0', { opacity: 0.7 }) +
        fill('M-23 -44H23L19 -3H-19Z', '#B8703A') +
        place(steam(time, 0.8), { y: -60, scale: 0.4 }),
      { x, y },
    );
  // His sleeve is laid over the umbrella and his fingers over both, so that he seems to grip the
  // handle. Her glass goes between her sleeve and her fingers for the same reason.
  const scene =
    sky(['#26405A', '#4A6E7E', '#8AA09A'], -450, 300) +
    many(26, 8, ({ between, pick }, i) =>
      disc(
        between(-850, 850),
        between(-300, 200),
        between(24, 60),
        pick(['#FFC46A', '#FF8A5A', '#8AD0D8', '#FFE09A']),
        undefined,
        {
          opacity: 0.34 + 0.1 * sway(time, 1, i / 9),
        },
      ),
    ) +
    (isStall
      ? rect(-1300, -20, 2600, 1000, '#2E5E5E') +
        rect(-1300, -30, 2600, 20, '#E8A45A') +
        times(11, i => fill(`M${-1100 + i * 200} -500h200l16 120q-108 40 -232 0z`, i % 2 ? '#F4E8C8' : '#D8603E')) +
        place(
          fill('M-76 0Q-96 -80 -46 -104H46Q96 -80 76 0Z', '#C0C8D0') +
            line('M72 -70Q116 -80 126 -120', '#C0C8D0', 19) +
            line('M-46 -104Q0 -170 46 -104', '#2A2430', 10),
          { x: -560, y: -30 },
        ) +
        place(steam(time), { x: -430, y: -140, scale: 0.8 }) +
        times(5, i => rect(420 + i * 62, -90, 40, 60, ['#E8C87A', '#D8603E', '#F4EEDC'][i % 3]!, 6))
      : '') +
    falling(170, 4, time, { long: 64 }) +
    place(bust(face(she, 1, hers, hers)), { x: -150, y: 120 + 3 * sway(time, 1), scale: 0.98 }) +
    place(bust(face(he, -1, his, his)), { x: 150, y: 84 + 3 * sway(time, 1, 0.4), scale: 1.02 }) +
    place(umbrella(tone, 1, time), { x: 6, y: 270, scale: 1.9, turn: 1.2 * sway(time, 1) }) +
    line('M230 460Q110 420 20 300', he.coat, 74) +
    times(3, i => line(`M-14 ${268 + i * 21}h38`, i % 2 ? he.skin : '#C88E6A', 22)) +
    (isStall
      ? line('M-300 470Q-240 420 -190 372', she.coat, 66) +
        glass(-176, 350) +
        times(3, i => line(`M-204 ${312 + i * 18}h34`, she.skin, 18))
      : '');
  // In a loop the zoom stays at one value, since a slow approach would jump back at the seam.
  return seen(scene, stage.isLoop ? 1.04 : mix(0.98, 1.16, time), 0, mix(-10, -20, time)) + edges(0.5);
}

/** A cap that is taken off, and a bow to whoever looks on. */
function bowsToUs(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isWoman = isHer(told);
  // The pair comes as he, then she, so the index picks by sex.
  const one: One = { ...pairIn(told)[isWoman ? 1 : 0], crown: false };
  const isOld = /\bold\b|\bgrey\b/.test(told);
  const hasCap = OFFICIAL.test(told) || STATION.test(told) || /\bcap\b|\bhat\b/.test(told);
  const who = { ...one, hair: isOld ? '#C4C8D4' : '#3A2E38', coat: hasCap ? '#34487A' : one.coat, isLong: false };
  // What he gives us is over our own head then.
  const hands = /\bumbrella\b/.test(told) ? done(t, 0.1, 0.42) : 0;
  const isGift = /\bumbrella\b/.test(told);
  // How far the cap is off. With an umbrella to give it stays on; with no cap told it counts as
  // off from the start, which puts the arm in its lowered place and leaves the cap undrawn.
  const off = isGift ? 0 : hasCap ? done(t, 0.1, 0.34) : 1;
  // The bow waits until the cap is off at 0.34, or the umbrella handed over at 0.42, and ends at
  // 0.98.
  const bow = done(t, isGift ? 0.5 : 0.4, isGift ? 0.68 : 0.6) * (1 - done(t, 0.84, 0.98));
  const tone = umbrellaTone(told);
  // It travels from the head to the chest in an arc: halfway it would be at 210, and the sine
  // lifts it by 110 to 100. In a bow it sinks by 262 on the head, close to the 250 of the face,
  // but by 60 in the hand.
  const cap = place(
    fill('M-134 -96Q-160 -196 0 -208Q160 -196 134 -96Q0 -142 -134 -96Z', '#34487A') +
      fill('M-136 -90Q0 -140 136 -90V-116Q0 -166 -136 -116Z', '#E0B04A') +
      fill('M-120 -92Q0 -136 120 -92Q70 -64 0 -66Q-70 -64 -120 -92Z', '#14121E') +
      disc(0, -146, 17, '#F4D878'),
    {
      x: mix(0, 150, off),
      y: mix(0, 420, off) + mix(262, 60, off) * bow - 110 * Math.sin(off * Math.PI),
      turn: mix(0, 24, off),
      scale: mix(1, 0.86, off),
    },
  );
  // The added word makes a station the backdrop even if none is told, though a stall in the
  // sentence still wins.
  const roof = shelter(`${told} station`, time);
  // In a bow the head sinks by 250 but the body by 50, and the edge of the hair slides down over
  // the face, so that the crown is what we see. A given umbrella more than doubles in size as it
  // nears us. When it has arrived the fingers change their skin colour and another sleeve comes in
  // from below: the hand is then ours. His own arm stays until 0.46.
  const scene =
    sky(['#1C2850', '#3A4C78', '#6A7A98'], -450, 260) +
    times(9, i => disc(-900 + i * 230, 240, 190, i % 2 ? '#2C4652' : '#36545E', 230)) +
    rect(-1300, 300, 2600, 900, '#4E5670') +
    place(roof.behind, { x: -190, y: 0 }) +
    falling(130, 4, time, { long: 60 }) +
    shine(-300, -80, 620, '#FFD98E', 0.4) +
    // From the front, a back that bends only gets shorter.
    place(
      fill('M-70 190Q-236 206 -258 330L-286 900H286L258 330Q236 206 70 190Z', who.coat) +
        fill('M70 190Q236 206 258 330L286 900H150Q170 420 70 190Z', '#150E28', { opacity: 0.18 }) +
        fill('M-58 186L0 290L58 186Q0 220 -58 186Z', '#F4F0EA') +
        fill('M-12 232H12L20 380L0 410L-20 380Z', '#8A2E3A') +
        times(3, i => disc(-54, 380 + i * 80, 12, '#E0B04A') + disc(54, 380 + i * 80, 12, '#E0B04A')) +
        line('M-218 262L-150 236M218 262L150 236', '#E0B04A', 17),
      { y: mix(0, 50, bow) },
    ) +
    place(
      visage(who, { down: bow, smile: 0.7, lids: mix(1, 0.1, done(bow, 0.2, 0.7)), isOld }) +
        fill(
          `M-122 ${mix(-60, 40, bow)}Q-138 -184 0 -188Q138 -184 122 ${mix(-60, 40, bow)}Q60 ${mix(-110, 96, bow)} 0 ${mix(-120, 100, bow)}Q-60 ${mix(-110, 96, bow)} -122 ${mix(-60, 40, bow)}Z`,
          who.hair,
        ) +
        line(`M0 -180Q10 -120 0 ${mix(-130, 60, bow)}`, '#150E28', 5, { opacity: 0.2 * bow }),
      { y: mix(0, 250, bow), scale: mix(1, 1.1, bow) },
    ) +
    (off > 0.02
      ? line(
          `M250 420Q${mix(350, 300, off)} ${mix(200, 560, off)} ${mix(130, 190, off)} ${mix(-70, 372, off) + 60 * bow}`,
          who.coat,
          88,
        )
      : '') +
    (hasCap ? cap : '') +
    (off > 0.02
      ? times(4, i =>
          line(`M${mix(150, 190, off) - i * 15} ${mix(-96, 330, off) + 60 * bow + i * 4}l-10 34`, who.skin, 22),
        )
      : '') +
    (isGift
      ? (hands < 1 || t < 0.46
          ? line(`M244 400Q330 470 ${mix(236, 300, hands)} ${mix(330, 380, hands)}`, who.coat, 92)
          : '') +
        place(umbrella(tone, 1, time), {
          x: mix(230, 290, hands),
          y: mix(330, 400, hands),
          scale: mix(1.7, 3.9, hands),
          turn: mix(4, -7, hands),
        }) +
        times(4, i =>
          line(
            `M${mix(212, 262, hands)} ${mix(300, 350, hands) + i * 24}h44`,
            i % 2 ? '#CC9676' : hands < 1 ? who.skin : '#E4B494',
            24,
          ),
        ) +
        (hands > 0.9 ? line('M420 620L330 440', '#C8923A', 100) : '')
      : '');
  return seen(scene, stage.isLoop ? 0.94 : mix(0.9, 1, time), 0, 60) + edges(0.5);
}

const FUR = table<Readonly<Record<string, string>>>({
  black: '#3A3448',
  white: '#F4F0F0',
  ginger: '#E08A3A',
  orange: '#E08A3A',
  grey: '#8A8A9E',
  gray: '#8A8A9E',
});

/** Whoever was left in a box: it looks up once it stays dry. */
function foundling(told: string, time: number, up: number) {
  // Here up runs from 0, huddled, to 1, looking up.
  const isDog = /\b(?:dog|puppy)\b/.test(told);
  // The colour may have one word between it and the animal, so "black stray cat" is black, while
  // "black and white cat" matches at "white". With no colour told, a dog is light brown and a cat
  // ginger.
  const fur =
    FUR[/\b(black|white|ginger|orange|grey|gray) (?:\w+ )?(?:cat|kitten|dog|puppy)/.exec(told)?.[1] ?? ''] ??
    (isDog ? '#C8945A' : '#E08A3A');
  const ears = isDog
    ? fill('M-50 -60Q-86 -50 -74 6Q-50 10 -40 -30ZM50 -60Q86 -50 74 6Q50 10 40 -30Z', '#8A5A36')
    : fill('M-52 -50L-48 -112L-8 -76ZM52 -50L48 -112L8 -76Z', fur) +
      fill('M-42 -62L-40 -92L-22 -76ZM42 -62L40 -92L22 -76Z', '#F0B0A0');
  const eye = (x: number) => disc(x, -36 - 8 * up, 11, '#1E1A2A', 13) + disc(x + 3, -41 - 8 * up, 4, '#FFFFFF');
  // The back of the box, the animal, then the front, so that it sits inside; the paws come last
  // and hang over the rim. Past the middle of up the quick shiver slows to a gentle sway and the
  // mouth turns into a smile.
  return (
    rect(-92, -110, 184, 40, '#7A5434') +
    place(
      ears +
        disc(0, -34, 58, fur, 50) +
        eye(-22) +
        eye(22) +
        disc(0, -16 - 6 * up, 7, '#8A3A40', 5) +
        line(up > 0.5 ? 'M-12 -8Q0 4 12 -8' : 'M-8 -4Q0 -8 8 -4', '#5A2A30', 4),
      {
        y: -104 - 16 * up,
        turn: 3 * sway(time, up > 0.5 ? 1 : 6),
      },
    ) +
    fill('M-96 -96H96L86 0H-86Z', '#B8844E') +
    fill('M-96 -96L-134 -66L-124 -52L-90 -76ZM96 -96L134 -66L124 -52L90 -76Z', '#D09A62') +
    disc(-26, -106, 15, fur, 11) +
    disc(26, -106, 15, fur, 11)
  );
}

/** Somebody sits in the rain, and then the rain stops, but only there. */
function holdsOver(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop everybody is already in the last pose, and what still moves, like the rain, runs on
  // time itself.
  const t = stage.isLoop ? 1 : time;
  const hasPet = /\b(?:cat|kitten|dog|puppy)\b/.test(told);
  // What follows "over" tells who is sheltered.
  const after = told
    .split(/\bover\b/)
    .slice(1)
    .join(' ');
  const [he, she] = pairIn(told);
  const isShe = isHer(doerOf(told, /\b(?:hold|put|open|shelter|cover|protect)/));
  const comes: Walker = { ...(isShe ? she : he), crown: false, cut: isShe ? 'coat' : 'jacket' };
  // He sits if she holds the umbrella, or if a him, boy or man comes after "over". In "a man holds
  // an umbrella over a crying boy" both come from the same figure, so the hair is changed to tell
  // them apart.
  const sits: Walker = {
    ...(isShe || /\b(?:him|boy|man)\b/.test(after) ? { ...he, hair: '#6E3A2A' } : she),
    crown: false,
    cut: 'jacket',
    legs: '#3A3450',
  };
  const come = done(t, 0.12, 0.44);
  // The arm goes out shortly before the last step is done, and the look up waits until 0.62, when
  // the umbrella has been in place for a while.
  const over = done(t, 0.4, 0.56);
  const up = done(t, 0.62, 0.76);
  const x = mix(760, hasPet ? 130 : 196, come);
  // One spot for both the hand and the umbrella, so they can't part. Beside a box it ends at 130 -
  // 124 + 0 = 6 across and at a height of 30, low enough to cover the animal.
  const at: Spot = [mix(x - 62, hasPet ? 6 : 34, over), mix(-60, hasPet ? 30 : -84, over)];
  const man = afoot(comes, {
    x,
    y: 392,
    high: 640,
    flip: true,
    lean: (hasPet ? 30 : 7) * over,
    step: come * 3,
    stride: come > 0 && come < 1 ? 24 : 0,
    hand: at,
    mien: { isGlad: over > 0.5, nod: 10 * over },
  });
  // Worked out even when an animal is told, but drawn just in the scene with the bench.
  const woman = afoot(sits, {
    x: -150,
    y: 392,
    high: 640,
    sits: true,
    lean: mix(22, 2, up),
    hand: [-60, 160],
    far: [-40, 166],
    mien: { nod: mix(24, -14, up), brow: -1 + up, shut: mix(0.8, 0, up), isGlad: up > 0.8 },
  });
  const tone = umbrellaTone(told);
  // Until then it falls on them.
  const wet = times(12, i => {
    const own = (time * 6 + i * 0.31) % 1;
    // Drops that bounce off whoever sits there, odd ones to the right and even ones to the left,
    // shrinking as they go. They fade as the umbrella comes over, and at 1 nothing of them is
    // left.
    return disc(
      (hasPet ? -170 : -104) + (i % 6) * 24 + (i % 2 ? 16 : -16) * own,
      (hasPet ? 130 : -96) + ((i * 7) % 30) - 26 * Math.sin(own * 3.14),
      5 * (1 - own),
      '#E8F2FF',
      undefined,
      { opacity: 1 - over },
    );
  });
  // The umbrella lies between his body and his arm, so the hand closes over the handle. The
  // splashes on the sitter come before him, which lets him cover them.
  const scene =
    sky(['#141C3E', '#2A3A66', '#566A90'], -450, 260) +
    blocks(290) +
    rect(-520, -330, 16, 700, '#0E1230') +
    disc(-512, -330, 30, '#FFF0C0') +
    shine(-512, -320, 560, '#FFD890', 0.55) +
    rect(-1300, 290, 2600, 900, '#39446A') +
    rect(-1300, 290, 2600, 12, '#6A769E') +
    times(9, i =>
      rect(-760 + i * 190 + 12 * sway(time, 2, i / 5), 320 + (i % 4) * 30, 130, 7, '#FFD890', 4, { opacity: 0.2 }),
    ) +
    falling(190, 4, time, { long: 64 }) +
    splashes(time, 26, 320, 446) +
    (hasPet
      ? disc(-110, 396, 130, '#0C1028', 13, { opacity: 0.45 }) +
        place(foundling(told, time, up), { x: -110, y: 394, scale: 1.2 })
      : rect(-330, 212, 330, 22, '#A8683E', 6) +
        line('M-300 236V392M-40 236V392', '#4A3038', 17) +
        rect(-330, 120, 26, 110, '#8A5636', 6) +
        woman.body +
        woman.arm) +
    wet +
    disc(x, 396, 100, '#0C1028', 12, { opacity: 0.45 }) +
    man.body +
    place(umbrella(tone, 1, time), { x: at[0], y: at[1], turn: mix(0, -13, over) + sway(time, 2) }) +
    man.arm;
  return (
    seen(scene, mix(1, hasPet ? 1.2 : 1.07, over), mix(0, -30, over), mix(10, hasPet ? 60 : -4, over)) + edges(0.5)
  );
}

/**
 * Words shared by the shows of all four scenes below, kept as one string with spaces between them.
 */
const WHO = `${ANYBODY} staff master worker attendant employee uniform conductor old little small`;
const LOOK = `${WORN} kurta sari yellow`;

/**
 * The unless patterns keep the scenes apart: holdsover lists "gives", givesumbrella lists "holds
 * it over", and strangers lists giving and offering. A word moved from one scene to another
 * usually needs a change in its neighbours too. With satisfies the shape is checked while the keys
 * keep their exact names.
 */
export const umbrellas = {
  holdsover: {
    tells: [
      /\bumbrella\b/,
      /\b(?:hold\w*|puts?|putting|opens?|shelter\w*|cover\w*|protect\w*)\b/,
      /\b(?:over|above|from the rain|shelter\w*|cover\w*|protect\w*)\b/,
      /\b(?:sit\w*|cr(?:y|ies|ying)|alone|bench|steps|wet|soaked|box|kitten|puppy|cat|dog|lonely|sad)\b/,
    ],
    unless:
      /\b(?:king|robot|three|fly\w*|breaks?|fight\w*|kiss\w*|grave|frog|fox|turtle|snail|laugh\w*|train|runs?|gives?|walks? (?:off|away))\b/,
    shows: `${WHO} ${LOOK} umbrella hold put open over above shelter cover protect from rain heavy sit cry alone bench step wet soak soaked box cardboard kitten puppy cat dog lonely sad street city come up look stand find behind abandoned stray little tear cold walk then suddenly night`,
    draw: holdsOver,
  },
  givesumbrella: {
    tells: [/\bumbrella\b/, GIVES],
    unless:
      /\b(?:dog|cat|robot|king|three|fly\w*|shelf|breaks?|steals?|fight\w*|kiss\w*|shopkeeper|ghost|holds? (?:it|an umbrella) over|sells?|frog|fox|turtle|snail|bus driver|me)\b/,
    shows: `${WHO} ${LOOK} umbrella give hand offer lend pass take bow run walk go leave away off out rain rainy wet monsoon station railway train platform wooden tea chai stall shop roof under wait stop scooter moped street look back smile stand idiot open cap thank evening home life stranger bus interest heroine hero word crush neighbour neighbor shop cry tear without old elderly lady`,
    draw: gives,
  },
  strangers: {
    tells: [
      /\bumbrella\b|\bawning\b|\b(?:tea|chai) (?:stall|stand)\b/,
      /\b(?:looks?|looking|glanc\w*|peek\w*|steals? (?:a )?(?:look|glance)s?|strangers|shy\w*)\b/,
      /\b(?:two|couple|strangers|they|she|he)\b/,
    ],
    unless:
      /\b(?:gives?|giving|offers?|hands? (?:her|him)|laugh\w*|kiss\w*|dog|cat|three|child|kid|run\w*|robot|walk\w*|danc\w*|fight\w*|train|leaves)\b/,
    shows: `${WHO} ${LOOK} umbrella awning share stand under together chai tea stall drink glass rain monsoon heavy mumbai delhi india kolkata look glance peek steal see shy when wait street one same other only wet city`,
    draw: strangers,
  },
  bowstous: {
    tells: [
      BOWS,
      /\b(?:station|railway|platform|train|staff)\b/,
      /\b(?:me|us|camera|viewer|you|politely|deep(?:ly)?|cap|hat|staff|master|man|woman)\b/,
    ],
    unless:
      /\bumbrella to (?:an?|the)\b|\b(?:her|him|she|violin|arrow|stage|ship|king|queen|dog|cat|two|robot|girl|boy|child)\b/,
    shows: `${WHO} ${LOOK} station railway platform train wooden rain evening bow take off cap me us camera viewer deep polite politely thank welcome greet country japan japanese neighbour neighbor umbrella give hand offer lend`,
    draw: bowsToUs,
  },
} satisfies Record<string, Tableau>;
