/*
 * Draws three night-time kinds of story as SVG text: somebody running, with or without a hunter
 * behind; a face behind a windscreen; and somebody digging. Regular expressions over the told text
 * settle who is there, where it happens and what goes wrong, and time from 0 to 1 then plays it.
 * Shapes are joined from back to front, so the order of the pieces decides what hides what. The
 * runner stays near the middle while the world rolls past, the driver sits still while events
 * follow a timetable, and the digger's hands follow the spade. The table at the end ties words to
 * these scenes.
 */
import { place } from '../../../assets/src/lib/svg';
import { afoot, type Walker } from './afoot';
import { saloon } from './kerbs';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { doerOf, facing, isHer, type One, oneIn, pairIn } from './pair';
import { falling } from './rain';
import { ANYBODY, WET, WORN } from './words';

/** Who runs for their life, who digs at night, and who drives through it. */

const DAY = /\b(?:day|daylight|morning|sunny|noon|afternoon|sunset|sunrise|dusk|dawn)\b/;

/**
 * Two slices of the told text, not names. Each is searched again later for looks, number and
 * clothes, so a word that lands in the wrong slice dresses the wrong person.
 */
interface Hunted {
  runner: string;
  /**
   * Missing or empty when nobody is behind; flees then draws the runner alone.
   */
  hunter?: string;
}
/** "A thief chased by two policemen", "the police chase a thief", "she runs, somebody is behind her". */
function huntIn(told: string): Hunted {
  // The passive comes first, since it names both sides in a fixed order: "a thief chased by two
  // policemen" gives "a thief " and " two policemen". The groups must stay non-capturing, or split
  // would put the captured words into the array and shift `by`.
  const [before = '', by] = told.split(
    /\b(?:chased|followed|hunted|pursued) by\b|\b(?:away |flees |escapes |escaping |running |runs )from\b/,
  );
  if (by) return { runner: before || by, hunter: by };
  // Now the active form, where the hunter stands before the verb. "Chased" does not match here,
  // because the word must end after chase, chases or chasing.
  const [first = '', after] = told.split(/\bchas(?:es?|ing)\b|\bhunt(?:s|ing)?\b|\bpursu(?:es?|ing)\b/);
  // Compared with undefined and not tested for emptiness: a text that ends on the verb gives an
  // empty string, which still means that the verb was found.
  if (after === undefined) {
    // The lookahead takes up no characters, so the words that describe the pursuer stay in the
    // second piece: "she runs, somebody is behind her" gives "she runs, " and "somebody is behind
    // her".
    const [own = '', behind] = told.split(
      /\b(?=(?:somebody|someone|police\w*|zombies?|monsters?|men|a man|something|killers?|soldiers?) (?:is |are |right |close )?(?:behind|after)\b)/,
    );
    return { runner: own || told, hunter: behind };
  }
  // The clause nearest the verb holds the hunter, and what came earlier may hold the runner. "She
  // runs through the forest and a man chases her" gives two clauses, with "a man " as the hunter.
  const clauses = first.split(/[,.;]| and | while /);
  const hunter = clauses.at(-1)!;
  const isNamed =
    /\b(?:man|woman|girl|boy|thief|robber|spy|killer|guy|lady|child|kid|prince\w*|detective|criminal)\b/.test(after);
  // A noun after the verb is the best description of the runner, as in "the police chase a thief".
  // A bare "her" says too little, so the earlier clauses are used instead, and the words after the
  // verb only if there are none.
  return { runner: isNamed ? after : clauses.slice(0, -1).join(' ') || after, hunter };
}

/**
 * Tried from the top, and the first match wins. The last pattern fits any character, so it must
 * stay at the end: there it catches whoever is not named above, and higher up it would swallow the
 * rows below it.
 */
const HUNTERS: readonly (readonly [RegExp, Partial<Walker>])[] = [
  [/\b(?:police\w*|cops?|officers?|guards?)\b/, { coat: '#24386A', legs: '#1A2848', hat: 'cap', cut: 'jacket' }],
  [/\bzombies?\b/, { skin: '#8AA87A', hair: '#3A4438', coat: '#5E6450', legs: '#4A4A44', cut: 'jacket' }],
  [/\b(?:detective|inspector)\b/, { coat: '#8A6E4E', hat: 'fedora', cut: 'coat' }],
  [/\bsoldiers?\b/, { coat: '#5E6A4A', legs: '#4A543C', cut: 'jacket' }],
  [/./, { skin: '#C8A090', coat: '#17141F', legs: '#100E18', hat: 'fedora', cut: 'coat' }],
];

type Way = 'city' | 'forest' | 'hall' | 'open';
/**
 * The order settles mixed texts: "a castle in the forest" is a forest, "a house on the hill" is a
 * hall. A text without any of these words happens in the city.
 */
export const wayOf = (told: string): Way =>
  /\b(?:forest|woods?|jungle|trees)\b/.test(told)
    ? 'forest'
    : /\b(?:corridor|hallway|school|hospital|hotel|mansion|castle|house|spaceship|garage|parking)\b/.test(told)
      ? 'hall'
      : /\b(?:field|meadow|desert|beach|snow\w*|hills?|sand|cornfield|grass)\b/.test(told)
        ? 'open'
        : 'city';

/** What goes by, as far as it has gone: it comes again after `span`. */
const rolling = (count: number, apart: number, gone: number, draw: (i: number) => string) =>
  times(count, i => {
    // The length of one full row. Things leave at one end of it and come back at the other, so it
    // has to be wider than the picture for the jump to go unseen.
    const span = count * apart;
    // The remainder is taken twice because `%` keeps the minus sign in JavaScript. With 9 things
    // 330 apart the span is 2970; thing 0 after 400 gives -400, then 2570, and so stands at 1085.
    // Without the second step it would be at -1885, off the row.
    return place(draw(i), { x: -span / 2 + ((((i * apart - gone) % span) + span) % span) });
  });

/**
 * Draws the world behind a runner who has covered `gone`. Farther rows get a fraction of that
 * distance, such as 0.3 and 0.7 in the forest, so they pass more slowly and look deeper. It keeps
 * no state: the same arguments ask for the same place.
 */
export function passage(way: Way, told: string, gone: number, time: number) {
  // Night is the default. A text needs a daytime word and no "night" to be bright.
  const isDay = DAY.test(told) && !/\bnight/.test(told);
  if (way === 'forest')
    return (
      sky(isDay ? ['#8AB0A0', '#C8D8B0', '#E8E8C0'] : ['#0C1A2E', '#1E3A4A', '#3E5E66'], -450, 300) +
      (isDay ? '' : disc(330, -300, 60, '#E8F0F4') + shine(330, -300, 420, '#A8C8E0', 0.6)) +
      rolling(
        14,
        170,
        gone * 0.3,
        () =>
          rect(-24, -700, 48, 1100, isDay ? '#6E8A6A' : '#1E3440') +
          disc(0, -500, 130, isDay ? '#7E9E74' : '#22404A', 90),
      ) +
      rect(-1300, 330, 2600, 900, isDay ? '#5A7A4A' : '#14262C') +
      rolling(
        8,
        330,
        gone * 0.7,
        i =>
          rect(-40, -800, 80, 1200, isDay ? '#5A4634' : '#12202A') +
          line(`M0 ${-240 + (i % 3) * 60}L${i % 2 ? 170 : -170} -420`, isDay ? '#5A4634' : '#12202A', 26),
      ) +
      rolling(24, 110, gone, i =>
        line(
          `M0 396Q${-10 + (i % 3) * 10} 340 ${-24 + (i % 4) * 16} 310M10 396Q24 350 34 324`,
          isDay ? '#3E6A3A' : '#0C1A1E',
          9,
        ),
      )
    );
  // Has to come before the hall, because wayOf calls a garage a hall as well. It looks at the
  // words and not at the way, so "car park", which wayOf does not know, gets its pillars too.
  if (/\b(?:garage|parking|car park)\b/.test(told))
    return (
      rect(-1300, -1300, 2600, 2600, '#3A424E') +
      rolling(6, 620, gone, i =>
        place(
          saloon(
            [
              ['#8A3A3E', '#5E262C'],
              ['#3A5A7E', '#263C58'],
              ['#A8AEB8', '#747C88'],
            ][i % 3] as [string, string],
            { lit: 0 },
          ),
          { y: 330, scale: 0.56 },
        ),
      ) +
      rolling(
        6,
        620,
        gone,
        i =>
          rect(250, -900, 90, 1270, '#6A7484') +
          rect(250, -40, 90, 60, i % 2 ? '#E8B83A' : '#D8503E') +
          rect(-160, -400, 260, 20, '#F0FFF4', 6) +
          shine(-30, -380, 330, '#C8FFE8', 0.35),
      ) +
      rect(-1300, 362, 2600, 900, '#2A303A') +
      rolling(12, 230, gone, () => line('M0 366L-60 500', '#D8D8C8', 8, { opacity: 0.5 }))
    );
  // Lamps 2 and 6 of the nine are dark and throw no light, which breaks up the even row of the
  // ceiling.
  if (way === 'hall')
    return (
      rect(-1300, -1300, 2600, 2600, '#4A5A6A') +
      rolling(
        9,
        330,
        gone,
        i =>
          rect(-110, -230, 190, 590, i % 2 ? '#2E3E52' : '#3A4A5E', 4) +
          disc(60, 80, 9, '#D8C070') +
          (i % 2 ? rect(130, -190, 100, 130, '#C8B88A', 4) : ''),
      ) +
      rolling(
        9,
        330,
        gone,
        i =>
          rect(-60, -400, 190, 22, i % 4 === 2 ? '#3A4656' : '#F0FFF4', 6) +
          (i % 4 === 2 ? '' : shine(34, -380, 300, '#C8FFE8', 0.35)),
      ) +
      rect(-1300, 356, 2600, 900, '#2A3644') +
      rolling(14, 200, gone, () => line('M0 358L-90 520', '#1E2834', 6))
    );
  if (way === 'open') {
    const isSnow = /\bsnow/.test(told);
    const isSand = /\b(?:desert|beach|sand)\b/.test(told);
    // Snow beats sand, and both beat the time of day, so a snowy field is equally pale by night
    // and by day. Only the plain land changes colour with the light.
    const land = isSnow ? '#D0DCEE' : isSand ? '#D8A868' : isDay ? '#8AA85A' : '#2E4A3E';
    return (
      sky(isDay ? ['#6A8AC0', '#E8B890', '#FFE0A8'] : ['#0E1638', '#2A3468', '#5A5A88'], -450, 230) +
      (isDay
        ? shine(300, 130, 460, '#FFE8B0', 0.9) + disc(300, 130, 70, '#FFF6D8')
        : starlight(70, 60, { time }) + disc(300, -260, 60, '#F0F0E0')) +
      rolling(9, 420, gone * 0.15, i =>
        disc(0, 300, 330, isSnow ? '#A8B8D4' : isSand ? '#B8844E' : isDay ? '#A0B070' : '#22383A', 130 + (i % 3) * 30),
      ) +
      rect(-1300, 270, 2600, 1000, land) +
      rolling(26, 100, gone, i =>
        /\bcorn|\bfield|\bmeadow|\bgrass/.test(told)
          ? line(
              `M0 420Q8 350 ${-16 + (i % 4) * 10} ${/\bcorn/.test(told) ? 160 : 330}`,
              isDay ? '#C8A040' : '#4A5A3E',
              11,
            )
          : disc(0, 380 + (i % 4) * 14, 40, '#FFFFFF', 6, { opacity: 0.25 }),
      )
    );
  }
  // What is left is the city. Nine houses repeat three fronts, and as 9 is a multiple of 3 the
  // pattern goes on unbroken where the row wraps round.
  return (
    sky(isDay ? ['#7AA0C8', '#C8D4D8', '#F0E4C8'] : ['#0C1230', '#222A58', '#3E3A66'], -450, 200) +
    rolling(9, 330, gone, i => {
      // Every third house has a dark window.
      const isLit = i % 3 !== 1;
      return (
        rect(
          -165,
          -620,
          324,
          980,
          isDay ? ['#C89A7A', '#B8886E', '#D0A888'][i % 3]! : ['#2C3056', '#343860', '#282C50'][i % 3]!,
        ) +
        rect(-120, -250, 90, 150, isLit ? '#FFC870' : '#181C3A', 4) +
        line('M-75 -250V-100M-120 -176H-30', isDay ? '#7A5A4A' : '#1E2244', 7) +
        (i % 3 === 0
          ? rect(20, -40, 100, 400, isDay ? '#6E4A3A' : '#181C3A', 4)
          : i % 3 === 1
            ? rect(10, 230, 70, 130, '#3E5A52', 8) + rect(0, 218, 90, 18, '#2E463E', 6)
            : line('M60 -620V360', isDay ? '#8A6A5A' : '#1E2244', 15)) +
        (i % 3 === 2
          ? line('M-20 -280h60v40', '#10142E', 9) +
            disc(40, -226, 22, '#FFF0C0') +
            (isDay ? '' : shine(40, -220, 360, '#FFCF7A', 0.65))
          : '')
      );
    }) +
    rect(-1300, 356, 2600, 900, isDay ? '#9A8A80' : '#161B36') +
    rolling(13, 200, gone, i =>
      rect(-60, 380 + (i % 3) * 20, 120, 7, isDay ? '#7E6E66' : '#8A9AD0', 3, { opacity: 0.4 }),
    )
  );
}

function flees(time: number, stage: Stage) {
  const { told } = stage;
  // From here on the runner is dressed from one slice and the hunter from the other, so "a thief
  // chased by a woman" does not turn the thief into a woman. The place and the weather are still
  // read from the whole text.
  const { runner, hunter } = huntIn(told);
  const way = wayOf(told);
  // A loop takes a whole number of steps, so a stride that repeats with every step ends in the
  // pose it began with.
  const steps = stage.isLoop ? 8 : 7.3;
  // The distance the world moves, since the runner hardly does. In the city and the hall 2970 is 9
  // * 330, the span of the houses and doors, so two rounds bring those rows back to where they
  // started. Change the count or the spacing there and this number must follow.
  const gone = time * (way === 'city' || way === 'hall' ? 2970 * 2 : 2380 * 2);
  const own = oneIn(runner);
  const isChild = /\b(?:little|small) (?:girl|boy)|\bchild\b|\bkid\b/.test(runner);
  // Later keys win over the spread, so a crown found in the text is taken off again. The cut is
  // settled in order: a coat for whoever has one in the words, a jacket for a man, and a dress
  // only for somebody who is not a man.
  const who: Walker = {
    ...own,
    crown: false,
    isChild,
    cut: /\b(?:coat|detective|inspector)\b/.test(runner)
      ? 'coat'
      : own.isMan
        ? 'jacket'
        : /\bdress|\bgown|\bprincess|\bbride/.test(runner)
          ? 'dress'
          : 'jacket',
    hat: /\b(?:detective|inspector)\b/.test(runner) ? 'fedora' : /\braincoat|\bhood/.test(runner) ? 'hood' : undefined,
  };
  // How close the hunt has come, from 0 to 1. It moves the runner, the chasers and the reaching
  // arm together, and stays 0 without a hunter.
  const near = hunter ? done(time, 0.1, 0.95) : 0;
  // A hunted runner keeps to the right, between 170 and 200, which leaves room for the chasers. A
  // lone one drifts across the middle, or stays at 0 in a loop.
  const x = hunter ? mix(170, 200, near) : stage.isLoop ? 0 : mix(-130, 90, time);
  const hero = afoot(who, {
    x,
    y: 388,
    high: 640,
    lean: 13,
    step: time * steps,
    stride: 46,
    mien: { nod: -4, brow: hunter || /\b(?:scared|afraid|panic|cry\w*)\b/.test(told) ? -1 : 0 },
  });
  // The question mark stands in for a missing hunter, because the last pattern in HUNTERS needs
  // one character to match. That is why find cannot come back empty here and the `!` holds.
  const look = HUNTERS.find(([word]) => word.test(hunter || '?'))![1];
  const isWoman = isHer(hunter ?? '');
  // "Police" counts as a pair but "policeman" does not, thanks to the word boundary. Two is the
  // most that is drawn, even for a gang.
  const count = /\b(?:two|police\b|cops|zombies|men|soldiers|guards|officers|gang|people|they)\b/.test(hunter ?? '')
    ? 2
    : 1;
  const chaser = (i: number) => {
    // The spread of look comes last on purpose: the row from HUNTERS may replace skin, hair and
    // clothes, and what it leaves out keeps the values above.
    const one: Walker = {
      skin: i ? '#B87E5A' : '#D89E78',
      hair: '#2A2030',
      coat: '#17141F',
      isLong: isWoman,
      isMan: !isWoman,
      ...look,
    };
    // The first chaser closes in from -620 to -250, while the runner goes from 170 to 200, so the
    // gap shrinks from 790 to 450 and nobody is caught. A second one stays 190 farther back.
    const at = mix(-620, -250, near) - i * 190;
    // Zombies hold their arms out from the start. Of the others only the first one reaches, and
    // only once near has passed 0.7; until then no hand position is given.
    const arms = /\bzombie/.test(hunter ?? '')
      ? ([at + 170, -60 + 10 * sway(time, 5, i / 3)] as const)
      : near > 0.7 && i === 0
        ? ([at + 180, mix(40, -70, done(near, 0.7, 1))] as const)
        : undefined;
    // The added 0.3 and the 0.4 for a second chaser keep their feet from falling in time with the
    // runner's and with each other's.
    const drawn = afoot(one, {
      x: at,
      y: 380 - i * 8,
      high: 640,
      lean: 15,
      step: time * steps + 0.3 + i * 0.4,
      stride: 45,
      hand: arms,
      far: /\bzombie/.test(hunter ?? '') ? [at + 150, -30] : undefined,
      mien: { brow: 1 },
    });
    return disc(at, 388, 100, '#05060F', 11, { opacity: 0.4 }) + drawn.body + drawn.arm;
  };
  // The chasers are counted down, so the one at the back is drawn first and the nearer one covers
  // him. The runner comes after them, then the splashes, and the rain lies over everyone.
  const scene =
    passage(way, told, gone, time) +
    (hunter ? times(count, i => chaser(count - 1 - i)) : '') +
    disc(x, 394, isChild ? 70 : 100, '#05060F', 11, { opacity: 0.4 }) +
    hero.body +
    hero.arm +
    many(way === 'city' || WET.test(told) ? 14 : 0, 5, ({ between, next }) => {
      // Nine rounds of splashes in the scene, each drop with its own offset. It flies back from
      // the heel in an arc and shrinks to nothing, so its return to the start is not seen.
      const part = (next() + time * 9) % 1;
      return disc(
        x - 40 - 260 * part,
        388 - between(20, 90) * Math.sin(part * Math.PI),
        6 * (1 - part),
        '#DCE8FF',
        undefined,
        { opacity: WET.test(told) ? 0.9 : 0 },
      );
    }) +
    (WET.test(told) ? falling(170, 4, time, { long: 64, slant: -0.5 }) : '');
  // The shake moves the finished picture up and down. The dark edges are added outside it, so the
  // frame itself stays still.
  return place(seen(scene, mix(1.04, 1.12, time), mix(0, 10, time), 6), { y: 3 * sway(time, 8) }) + edges(0.6);
}

/** A face behind a windscreen, and what is on the back seat. */
function driver(time: number, stage: Stage) {
  const { told } = stage;
  // The timetable below reads t, while swaying, lamps and rain read time. In a loop t rests at
  // 0.5, so the car keeps moving but the story stands still, before the shock at 0.6.
  const t = stage.isLoop ? 0.5 : time;
  const isWet = WET.test(told);
  const isDay = DAY.test(told) && !/\bnight/.test(told);
  // Any word that starts with "driv" cancels this, "driver" included: "the driver waits" is a
  // moving car.
  const isParked =
    /\b(?:sits?|sitting|waits?|waiting|parked|watch\w*|stakeout|surveil\w*)\b/.test(told) && !/\bdriv\w*/.test(told);
  const [he, she] = pairIn(told);
  const isPair =
    /\b(?:couple|two|they|and (?:a |his |her )?(?:girl|woman|wife|girlfriend|man|boy|husband|friend))\b/.test(told);
  const doer = doerOf(told, /\b(?:driv|sit|look|watch|wait|cr(?:y|ies)|sing)/);
  // The one who does the driving or sitting decides. If that is plainly a man, a woman elsewhere
  // in the text does not change the driver; if the doer is unclear, the whole text is asked.
  const isWoman = isHer(doer) || (!/^(?:he|man|boy|guy)$/.test(doer) && isHer(told));
  const one: One = { ...(isWoman ? she : he), crown: false };
  const isSad = /\b(?:sad|cr(?:y|ies|ying)|tears?|lonely|heartbr\w*)\b/.test(told);
  const vanishes = /\b(?:gone|vanish\w*|disappear\w*|empty|nobody|no one)\b/.test(told);
  const isTailed = /\b(?:car|headlights|somebody|police) (?:is |\w+ )?(?:behind|follow\w*)|\bfollowed\b/.test(told);
  const isOpen = /\bdoor is open\b|\bopen (?:back )?door\b/.test(told);
  // The weakest of the four events. "Behind him" may also be about a car or an open door, so those
  // come first, and a passenger who vanishes rules this out as well.
  const appears =
    !vanishes &&
    !isTailed &&
    !isOpen &&
    /\b(?:appear\w*|suddenly|behind (?:him|her)|back ?seat|in the (?:rear ?view )?mirror)\b/.test(told);
  // How much of the passenger can be seen. One who vanishes is there from the start and fades
  // between 0.42 and 0.5; one who appears fades in between 0.5 and 0.62. It is used for the back
  // seat and again for the mirror, and the two must agree.
  const there = vanishes ? 1 - done(t, 0.42, 0.5) : appears ? done(t, 0.5, 0.62) : 0;
  // Comes after the change on the back seat, so the face reacts to something that has already
  // happened.
  const shock = vanishes || appears || isTailed || isOpen ? done(t, 0.6, 0.7) : 0;
  // The glance at 0.2 comes before any change, so the eyes are already turned when it happens.
  // Somebody who is only parked looks up and then looks away again by 0.9.
  const look =
    vanishes || appears || isTailed || isOpen
      ? done(t, 0.2, 0.3)
      : isParked
        ? done(t, 0.2, 0.34) * (1 - done(t, 0.8, 0.9))
        : 0;
  // Seat, face, arms, wheel and hands all hang on this, and so does the camera, which drifts
  // toward it. With two people the driver moves left to make room for the other at 240.
  const driverAt = isPair ? -250 : -130;
  const guest: One = {
    skin: '#C8C0CC',
    hair: '#14101C',
    coat: '#2A2638',
    isLong: /\b(?:woman|girl|she|lady|ghost|passenger)\b/.test(told),
    isMan: !/\b(?:woman|girl|lady)\b/.test(told),
  };
  // Five street lamps pass in one scene, and none when parked. The light grows and fades with a
  // sine, so the lamp is dark when it jumps back to the start.
  const pass = (time * (isParked ? 0 : 5)) % 1;
  const sweep = isWet ? 46 * sway(time, 4) : 0;
  const hand = (x: number, y: number) =>
    disc(x, y, 34, one.skin, 28) +
    times(4, i => line(`M${x - 24 + i * 16} ${y - 16}v28`, '#8A4A3E', 4, { opacity: 0.3 }));
  // Built ahead but placed between the arms and the hands, so the hands close over the rim. They
  // sit 150 to the side and 86 above the centre, which is nearly on the ring of 190 by 150.
  const wheel = place(
    disc(0, 0, 190, 'none', 150, { stroke: '#14121C', strokeWidth: 34 }) +
      disc(0, 0, 190, 'none', 150, { stroke: '#3A3648', strokeWidth: 6 }) +
      disc(0, 20, 60, '#1E1A28', 44) +
      line('M-180 10H-50M50 10H180', '#1E1A28', 26),
    { x: driverAt, y: 330, turn: isParked ? 0 : 4 * sway(time, 2) },
  );
  // Works from the rear window forward: the road behind, the back seat and its passenger, the
  // people in front, the wheel, the glass, and last the frame. The frame is one path with two
  // outlines; evenodd leaves the inner one open as the windscreen. Without that rule the fill
  // could cover the whole car.
  const scene =
    // The rear window, and the road that stays behind.
    rect(-1300, -1300, 2600, 2600, isDay ? '#4A4656' : '#1A1826') +
    fill('M-430 -250H430L500 -30H-500Z', isDay ? '#C8D8E0' : '#10163A') +
    many(isDay ? 0 : 14, 6, ({ between, pick }) =>
      disc(
        between(-420, 420),
        between(-220, -60),
        between(10, 26),
        pick(['#FFB45A', '#FF6A5A', '#FFE09A', '#7AD0FF']),
        undefined,
        { opacity: 0.5 },
      ),
    ) +
    (isTailed
      ? place(
          fill('M-120 60V-20L-84 -80H84L120 -20V60Z', /\bblack/.test(told) ? '#1A1C26' : '#7A828E') +
            fill('M-74 -70H74L100 -20H-100Z', '#1E2A40') +
            disc(-84, 14, 22, '#FFF8DC') +
            disc(84, 14, 22, '#FFF8DC') +
            shine(-84, 14, 170, '#FFF0B8', 0.9) +
            shine(84, 14, 170, '#FFF0B8', 0.9),
          { x: 170 + 20 * sway(time, 1), y: -110, scale: mix(0.5, 1.1, done(t, 0, 0.9)) },
        )
      : '') +
    rect(-620, -60, 1240, 900, isDay ? '#6E5A5E' : '#2E2634', 60) +
    // A door that was shut before: the street is behind it.
    (isOpen
      ? fill('M330 -230H520L620 420H330Z', '#3A4E86') +
        rect(420, -160, 12, 420, '#0C0E1E') +
        disc(426, -170, 22, '#FFF0C0') +
        shine(426, -160, 330, '#FFD890', 0.8) +
        line('M330 -230V420', '#0A0A14', 20)
      : '') +
    (there > 0.02
      ? `<g opacity="${there.toFixed(2)}">${place(facing(guest, { shut: 0.1, nod: -3 }) + (guest.isLong ? fill('M-96 10Q-60 -70 -30 -70Q-50 40 -70 200H-104Z', guest.hair) : ''), { x: isPair ? 10 : 210, y: -90, scale: 0.72 })}</g>`
      : '') +
    (isPair
      ? rect(70, -70, 340, 900, isDay ? '#5E4A50' : '#241E2C', 60) +
        place(
          facing({ ...(isWoman ? he : she), crown: false }, { isGlad: !isSad, shut: 0.15, nod: 3 + 2 * sway(time, 1) }),
          { x: 240, y: -30, scale: 0.98 },
        )
      : '') +
    rect(driverAt - 180, -80, 360, 900, isDay ? '#5E4A50' : '#241E2C', 60) +
    place(
      facing(one, {
        isGlad: !isSad && !shock && !isParked && /\b(?:happy|sing\w*|laugh\w*|smil\w*|road trip)\b/.test(told),
        brow: shock || isSad ? -1 : 0,
        shut: isSad ? 0.35 : 0.1 - 0.1 * shock,
        nod: (isParked ? 9 : 4) * look + 1.5 * sway(time, 2),
        gaze: [look, 0],
      }) +
        (isSad
          ? disc(-36, 26 + 60 * ((time * 2) % 1), 6, '#E4F4FF', 10) +
            disc(34, 30 + 60 * ((time * 2 + 0.4) % 1), 6, '#E4F4FF', 10)
          : ''),
      { x: driverAt, y: -20, scale: 1.04 },
    ) +
    line(`M${driverAt - 170} 250Q${driverAt - 230} 330 ${driverAt - 150} 270`, one.coat, 60) +
    line(`M${driverAt + 170} 250Q${driverAt + 230} 330 ${driverAt + 150} 270`, one.coat, 60) +
    wheel +
    hand(driverAt - 150, 244) +
    hand(driverAt + 150, 244) +
    // Street lamps go over the glass, and with them over the face.
    (isDay || isParked
      ? ''
      : shine(mix(-300, 300, pass), mix(-500, 460, pass), 620, '#FFC870', 0.5 * Math.sin(pass * Math.PI))) +
    (isParked && !isDay ? shine(760, -160, 700, '#FFCF7A', 0.5) : '') +
    fill('M-560 -330L-340 -330L-640 330H-760Z', '#FFFFFF', { opacity: 0.07 }) +
    fill('M240 -330H330L60 330H-40Z', '#FFFFFF', { opacity: 0.05 }) +
    (isWet
      ? many(110, 9, ({ between }) => {
          // No time goes into these drops, so they cling to the glass while the wipers and the
          // falling rain move. The small light spot is set from the size of its drop.
          const [x, y, r] = [between(-720, 720), between(-330, 330), between(3, 9)];
          return (
            disc(x, y, r, '#DCE8FA', r * 1.2, { opacity: 0.4 }) +
            disc(x - r * 0.3, y - r * 0.4, r * 0.36, '#FFFFFF', undefined, { opacity: 0.8 })
          );
        }) +
        [-260, 330]
          .map(x =>
            place(line('M0 0L-30 -480', '#0A0A12', 15) + line('M-30 -120L-44 -500', '#0A0A12', 9), {
              x,
              y: 400,
              turn: sweep,
            }),
          )
          .join('')
      : '') +
    // The frame around it, the mirror, and the bonnet.
    fill(
      'M-1400 -1400H1400V1400H-1400ZM-620 -350L-770 350Q0 392 770 350L620 -350Q0 -392 -620 -350Z',
      isDay ? '#7A3A3E' : '#2A1822',
      { fillRule: 'evenodd' },
    ) +
    line('M-620 -350L-770 350Q0 392 770 350L620 -350Q0 -392 -620 -350Z', '#0C0A12', 22) +
    line('M-600 -366Q0 -408 600 -366', '#FFFFFF', 6, { opacity: 0.25 }) +
    (/\b(?:taxi|cab)\b/.test(told)
      ? rect(-110, -446, 220, 54, '#FFD24A', 12) +
        times(7, i => rect(-98 + i * 28, -440 + (i % 2) * 21, 28, 21, '#14121C')) +
        shine(0, -420, 260, '#FFD24A', 0.5)
      : '') +
    line('M0 -370V-320', '#0C0A12', 15) +
    rect(-150, -326, 300, 88, '#0C0A12', 30) +
    rect(-138, -316, 276, 68, isDay ? '#A8C0CC' : '#2A3560', 24) +
    (there > 0.02
      ? `<g opacity="${there.toFixed(2)}">${disc(30, -282, 30, guest.skin, 30)}${disc(20, -286, 4, '#14101C')}${disc(42, -286, 4, '#14101C')}${fill('M-2 -282Q0 -316 30 -316Q60 -316 62 -282Q30 -300 -2 -282Z', guest.hair)}</g>`
      : '') +
    shine(-560, 400, 260, '#FFF4C8', isDay ? 0.2 : 0.8) +
    shine(560, 400, 260, '#FFF4C8', isDay ? 0.2 : 0.8) +
    (isWet ? falling(90, 4, time, { long: 60 }) : '');
  // The road shakes a car that drives and leaves a parked one in peace. As in flees, the edges
  // stay outside the shake.
  return (
    place(seen(scene, stage.isLoop ? 1.04 : mix(1, 1.16, time), mix(0, driverAt * 0.3, time), 0), {
      y: isParked ? 0 : 2.5 * sway(time, 11),
    }) + edges(0.6)
  );
}

/** A spade, a lantern, and a hole that is too long for a dog. */
function digs(time: number, stage: Stage) {
  const { told } = stage;
  const who: Walker = {
    ...oneIn(told),
    crown: false,
    cut: 'jacket',
    hat: /\bhat\b|\bgravedigger/.test(told) ? 'fedora' : undefined,
  };
  const isTreasure = /\b(?:treasure|chest|gold)\b/.test(told);
  // A treasure counts as found even if the text never says so. What comes up is the same chest
  // either way; the word only turns its glow from pale blue to gold.
  const finds = /\b(?:finds?|discover\w*|hits)\b/.test(told) || isTreasure;
  const isGrave = /\b(?:grave|cemetery|graveyard|body|corpse)\b/.test(told);
  // Four strokes of the spade in one scene; the two lines below split each stroke into going in,
  // coming up and throwing.
  const beat = (time * 4) % 1;
  // The blade is fully down by 0.3 of the stroke and starts up again at 0.45. The switch at 0.4
  // falls in that pause, where both halves give 1, so the spade does not jump.
  const down = beat < 0.4 ? done(beat, 0, 0.3) : 1 - done(beat, 0.45, 0.7);
  // Stays 0 through the first half of a stroke, then runs up to 1: a beat of 0.75 gives 0.5, the
  // top of the throw.
  const toss = beat > 0.5 ? (beat - 0.5) / 0.5 : 0;
  const found = finds ? done(time, 0.7, 0.86) : 0;
  // The spade leads and the man follows. Deep in the ground the blade is at 190, 372; at the top
  // of the throw it is at 110, 120.
  const blade = { x: mix(140, 190, down) - 60 * toss, y: mix(250, 372, down) - 130 * Math.sin(toss * Math.PI) };
  // A fixed offset from the blade keeps the shaft at one length and one slant. With the blade at
  // 190, 372 the grip is at 50, 142.
  const grip = { x: blade.x - 140, y: blade.y - 230 };
  const middle = { x: mix(grip.x, blade.x, 0.5), y: mix(grip.y, blade.y, 0.5) };
  // Both hands are put on points of the shaft, one at its end and one halfway down, so they hold
  // it through the whole stroke. The back bends from 14 to 34 as the blade goes in.
  const man = afoot(who, {
    x: -90,
    y: 392,
    high: 600,
    lean: mix(14, 34, down),
    stride: 16,
    step: 0.22,
    hand: [middle.x, middle.y],
    far: [grip.x, grip.y],
    mien: { nod: 12, brow: -0.4 },
  });
  // The fog moves 480 in one scene, which is also the distance between its banks, so each ends
  // where its neighbour began. The chest rises after the hole is drawn and before the heap of
  // earth. The shaft and blade go between the man's body and his arm, which makes the arm reach
  // over the wood.
  const scene =
    sky(['#0A1426', '#1C3040', '#3A5058'], -450, 260) +
    disc(420, -300, 66, '#E8F0E8') +
    shine(420, -300, 460, '#B8D0D8', 0.6) +
    times(
      13,
      i =>
        rect(-1100 + i * 180, -700, 40 + (i % 3) * 14, 1000, i % 2 ? '#13222C' : '#182A34') +
        disc(-1080 + i * 180, -460, 150, '#142630', 90),
    ) +
    rect(-1300, 270, 2600, 1000, '#1E2C28') +
    times(
      5,
      i =>
        `<g transform="translate(${-1200 + i * 480 + 480 * time} 270) scale(1 0.2)">${shine(0, 0, 620, '#A8C0C8', 0.5)}</g>`,
    ) +
    (isGrave
      ? fill('M420 320V120Q420 40 490 40Q560 40 560 120V320Z', '#6A7480') +
        line('M490 90V190M456 124H524', '#4A525E', 15)
      : '') +
    (/\b(?:car|headlights)\b/.test(told)
      ? shine(-760, 190, 520, '#FFF0B8', 0.9) + fill('M-760 180L600 60V460L-760 230Z', '#FFF0B8', { opacity: 0.14 })
      : '') +
    place(
      rect(-30, -74, 60, 74, '#FFE08A', 8) +
        rect(-38, -82, 76, 14, '#3A2A24', 4) +
        rect(-38, -6, 76, 12, '#3A2A24', 4) +
        line('M-26 -84Q0 -130 26 -84', '#3A2A24', 7) +
        shine(0, -36, 620, '#FFC060', 0.75 + 0.05 * sway(time, 5)),
      { x: -400, y: 392 },
    ) +
    disc(250, 392, 280, '#0A0E0E', 40) +
    disc(250, 400, 250, '#040606', 30) +
    (found > 0
      ? shine(250, 380, 460, isTreasure ? '#FFD060' : '#9AE0FF', 0.8 * found) +
        place(
          rect(-90, -84, 180, 84, '#7A4A2A', 8) +
            fill('M-90 -80Q-90 -130 0 -130Q90 -130 90 -80Z', '#8E5A34') +
            rect(-94, -88, 188, 15, '#E0B048') +
            rect(-16, -98, 32, 36, '#E0B048', 5),
          { x: 250, y: mix(450, 392, found) },
        )
      : '') +
    disc(500, 384, 170, '#2E241E', 60) +
    disc(460, 350, 90, '#3A2E26', 44) +
    man.body +
    line(`M${grip.x} ${grip.y}L${blade.x} ${blade.y}`, '#A87A4E', 15) +
    line(`M${grip.x - 24} ${grip.y + 8}l44 -24`, '#A87A4E', 13) +
    place(fill('M-36 -10H36L30 70Q0 104 -30 70Z', '#8A96A4'), { x: blade.x, y: blade.y, turn: -32 }) +
    man.arm +
    (toss > 0
      ? times(9, i =>
          disc(
            blade.x + 60 + (250 + i * 12) * toss,
            blade.y + 40 - (180 + (i % 4) * 30) * Math.sin(toss * Math.PI),
            13 - (i % 3) * 3,
            '#4A3A2E',
          ),
        )
      : '') +
    (WET.test(told) ? falling(130, 4, time, { long: 60 }) : '');
  // The camera closes in and slides toward the right, where the hole is.
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.14, time), mix(0, 50, time), 20) + edges(0.65);
}

const WHO = `${ANYBODY} thief robber spy killer criminal police policeman policewoman cop officer guard detective inspector zombie soldier gang gangster mobster robber monster shadow something`;
/**
 * Shared with WHO by the three scenes below, so a word added here counts for all of them.
 */
const LOOK = `${WORN} night dark little small young fast scared afraid`;

/**
 * The long lists under unless name what belongs to other stories, such as animals, vehicles and
 * battles. In driver the lookbehind leaves "back door" unmatched, and that is a wording isOpen
 * looks for, so keep the two in step. satisfies checks the shape and still keeps the exact keys.
 */
export const pursuits = {
  flees: {
    tells: [
      /\b(?:run(?:s|ning)?|ran|flees?|fleeing|escap\w*|chas\w*|pursu\w*|sprint\w*)\b/,
      /\b(?:through|down|along|across|away|from|chas\w*|behind|follow\w*|alley|street|forest|rain|for (?:his|her|their) li(?:fe|ves)|night)\b/,
      /\b(?:man|woman|girl|boy|he|she|guy|thief|detective|child|kid|lady|spy|robber|prince\w*|bride|somebody|someone|killer)\b/,
    ],
    unless:
      /\b(?:dogs?|cats?|wol(?:f|ves)|bear|dinosaurs?|dragons?|horses?|robots?|aliens?|ghosts?|t-rex|lion|tiger|cows?|bull|goose|chicken|duck|pigs?|car|taxi|bus|train|tram|truck|motor\w*|bikes?|bicycle|boat|helicopter|plane|roofs?|rooftops?|stairs|staircase|race|marathon|wins?|jump\w*|trips?|falls?|fall|stumbl\w*|into (?:his|her) arms|to (?:him|her)\b|hugs?|kiss\w*|holding hands|hand in hand|carr(?:y|ies|ying)|umbrella|burning|fire|explo\w*|gun\w*|shoots?|shooting|longer|waves?|tsunami|tornado|avalanche|boulder|water|window|naked|bath|kitchen|late|school bus|monster|giant|spiders?|bees?|snake|ball|football|kite|butterfl\w*|river|battle|sword|knight|army|steals?|door|elevator|lift|out of|temple|ruins|two (?:girls|boys|kids|friends|children)|children|kids|they|bridge|lava|rocks?|tunnel|stops?|meets?|throws?|bread|cheese|sausage|crown|space\w*|underwater|platform|airport|church|wedding|altar|market|mall)\b/,
    shows: `${WHO} ${LOOK} run flee escape chase pursue sprint follow hunt through down along across away from after behind alley street narrow city town forest wood jungle tree rain corridor hallway school hospital hotel mansion castle field meadow cornfield desert beach snow hill grass life panic storm lamp puddle catch turn back barefoot barefooted moon wall backstreet try look cry police fog wet parking garage lot over shoulder`,
    draw: flees,
  },
  driver: {
    tells: [
      /\b(?:car|taxi|cab|driv\w*|windshield|windscreen|steering wheel|uber)\b/,
      /\b(?:driv\w*|sits?|sitting|waits?|waiting|watch\w*|cr(?:y|ies|ying)|looks?|mirror|sing\w*|stakeout|passenger|back ?seat|in (?:an?|the|his|her|their) (?:car|taxi))\b/,
      /\b(?:man|woman|girl|boy|he|she|guy|driver|detective|couple|two|lady|somebody|someone|husband|wife)\b/,
    ],
    unless:
      /\b(?:gets? (?:in|out|into)|steps?|crash\w*|explo\w*|bridge|tunnel|chas\w*|police car|off a cliff|cliff|race|fl(?:y|ies|ying)|desert|dog|cat|robot|alien|box|trunk|boot|kiss\w*|runs?|running|jump\w*|train|bus|truck|tractor|horse|child\w*|kids?|baby|family|window|stands?|standing|middle of|road\b|hitchhik\w*|gun|zombies?|stops?|motor\w*|bikes?|under|lake|river|sea|snow\w*|throws?|burn\w*|deer|(?<!back )doors?|time machine|santa|toy|golf|race car|superpower|phone|toward\w*|behind it)\b/,
    shows: `${WHO} ${LOOK} car taxi cab uber driver drive windshield windscreen steering wheel wiper sit wait watch cry look rear-view rearview rear view mirror sing stakeout passenger back backseat seat behind super fast grey car smoke cigarette door open disappear vanish go empty appear suddenly house rain storm city street light lonely sad tear alone through park road trip outside inside parked observe sunset sunrise radio music talk silent silence lonely new york london paris tokyo`,
    draw: driver,
  },
  digsatnight: {
    tells: [
      /\b(?:digs?|digging|bur(?:y|ies|ying)|shovel|spade)\b/,
      /\b(?:forest|woods?|night|grave|hole|treasure|garden|cemetery|graveyard|ground|body|shovel)\b/,
    ],
    unless:
      /\b(?:dog|cat|mole|robot|tunnel|snow|sand castle|beach|two|they|dwar(?:f|ves)|hand|zombie\w*|rabbit|prison|mars|moon surface|skeleton|dinosaur|bones)\b/,
    shows: `${WHO} ${LOOK} dig bury shovel spade forest wood grave hole treasure chest gold garden cemetery graveyard ground earth soil body corpse lantern lamp moon fog deep find discover hit car headlight rain gravedigger secret light tree`,
    draw: digs,
  },
} satisfies Record<string, Tableau>;
