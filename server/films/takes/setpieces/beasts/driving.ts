/*
 * Draws a vehicle from the front, coming towards the viewer, with driver and passengers behind the
 * windscreen. The words of the scene choose between bus, car, taxi and monster truck, and these
 * choices set the sizes everything else is measured from. A single swaying value steers the wheel,
 * the driver's lean and the body of the vehicle, and a wild stretch in the middle makes it all
 * stronger. The people are drawn first, then cut to the shape of the glass inside the front, and
 * the front is moved as one piece.
 */
import { light, shade } from '../../../../../art/lib/colour';
import { cut, disc, fill, line, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, isUpright, passerby, shown } from '../kit';
import { sat } from './sitter';

/** Who is at the wheel, seen through the windscreen, and how those feel who are driven. */
export function driving(scene: Scene): Shown {
  const { by, to, what, from, beat, time } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const isTall = isUpright(scene);
  const driver = by[0]!;
  // Looks at the noun, the name and the told text together. A "monster truck" matches here as well
  // through "truck", so it gets the tall front and the big wheels.
  const isBus = /bus|coach|tram|train|truck|lorry|van|fire ?engine|ambulance|camper/i.test(
    `${what?.noun ?? ''} ${what?.name ?? ''} ${told}`,
  );
  const isMonster = /\bmonster ?trucks?\b|\bbig wheels\b/i.test(told);
  const isTaxi = /taxi|cab\b/i.test(told);
  // The colour of the thing itself comes first, then taxi yellow, then red for the large ones, and
  // blue for the rest.
  const tone = what?.thing?.colour ?? (isTaxi ? '#F2C22E' : isBus ? '#E0483A' : '#3E8AC8');
  const half = isBus ? 310 : 330;
  const top = isBus ? -850 : -640;
  const [glassTop, glassLow] = isBus ? [-770, -330] : [-596, -300];
  const bend = Math.sin(clock * 1.5);
  // Up by 0.62, fading from 0.84. Above 0.2 the passengers scream while the driver laughs.
  const wild = from(0.5, 0.62) * (1 - from(0.84, 0.92));
  const bump = 5 * Math.abs(Math.sin(clock * 9)) + 10 * wild * Math.abs(Math.sin(clock * 13));
  // This outline is used for the glass and for cutting what is behind it, so the two edges can't
  // drift apart.
  const pane = `M${-half + 34} ${glassLow}L${-half + (isBus ? 34 : 84)} ${glassTop + 20}Q0 ${glassTop - 16} ${half - (isBus ? 34 : 84)} ${glassTop + 20}L${half - 34} ${glassLow}Z`;
  const scared = wild > 0.2;
  // The driver is taken out of to, so nobody sits there twice. Two passersby at the end fill the
  // empty seats: a bus has three places and a car one, and the list of x positions below has just
  // as many.
  const riders: Player[] = isMonster
    ? []
    : [...to.filter(one => one !== driver), passerby(1), passerby(0)].slice(0, isBus ? 3 : 1);
  // Riders further on in the list sit higher up. Reversing the drawings puts the first rider last,
  // and so in front of the others.
  const back = riders
    .map((one, i) => {
      const x = isBus ? [190, 40, -210][i]! : 170;
      const y = glassLow + (isBus ? 190 : 240) - i * 16;
      return (
        sat(one, { x, y, high: 380, clock: clock + i, face: scared ? 'scream' : 'calm', lean: 12 * bend * wild }) ??
        one.draw({
          x,
          y: y + 110,
          scale: isBus ? 0.92 : 0.86,
          isAloft: true,
          pose: scared
            ? { ...postures.up(clock + i, 1), face: 'scream' }
            : { face: time > 0.9 ? 'tired' : 'calm', lean: 4 * bend, gaze: 0.2 },
        })
      );
    })
    .reverse()
    .join('');
  const wheelAt = [isBus ? -76 : -90, glassLow - 26] as const;
  const turn = 34 * bend * (1 + wild);
  // Gives the point where a hand holds the wheel, on an ellipse just inside the rim. With the
  // wheel straight the angles are 200 and -20 degrees, which puts the hands about 90 to either
  // side and 21 above the middle. As the turn is added, the hands go round with the spokes.
  const grip = (side: number) => {
    const a = ((turn + (side < 0 ? 200 : -20)) * Math.PI) / 180;
    return [wheelAt[0] + 96 * Math.cos(a), wheelAt[1] + 62 * Math.sin(a)] as const;
  };
  const [left, right] = [grip(-1), grip(1)];
  const face = time > 0.86 ? 'wink' : wild > 0.2 ? 'laugh' : 'glad';
  // Paws are given left then right, hands right then left. Swapping either pair would cross the
  // arms.
  const body =
    sat(driver, {
      x: wheelAt[0],
      y: glassLow + (isBus ? 150 : 160),
      high: isBus ? 520 : 430,
      clock,
      face,
      eyes: [0.3 * bend, 0.1],
      lean: 7 * bend,
      nod: 3 * Math.sin(clock * 5),
      paws: [
        [left[0], left[1]],
        [right[0], right[1]],
      ],
    }) ??
    driver.draw({
      x: wheelAt[0],
      y: glassLow + 330,
      isAloft: true,
      hands: [
        [right[0], right[1]],
        [left[0], left[1]],
      ],
      pose: { face, lean: 7 * bend },
    });
  const wheel = `<g transform="translate(${wheelAt[0]} ${wheelAt[1]}) rotate(${turn.toFixed(1)})"><ellipse rx="104" ry="70" fill="none" stroke="#22242E" stroke-width="22"/><path d="M-96 0H96M0 0V66" stroke="#22242E" stroke-width="16"/></g>`;
  const lamp = (side: number) =>
    disc(side * (half - 74), -170, 50, '#E8EEF2') +
    disc(side * (half - 74), -170, 38, '#FFF2B8') +
    disc(side * (half - 86), -182, 12, '#FFFFFF');
  const mirror = (side: number) =>
    line(`M${side * half} ${glassTop + 120}H${side * (half + 40)}`, '#3A3E4A', 12) +
    rect(side > 0 ? half + 22 : -half - 62, glassTop + 90, 40, 110, '#3A3E4A', 10);
  // The order matters: body colour, glass, then the people cut to the pane, then the shine on top.
  // The steering wheel comes after the driver, so its rim passes in front of the hands.
  const front =
    [-1, 1].map(side => rect(side > 0 ? half - 120 : -half + 20, -70, 100, 110, '#20222A', 20)).join('') +
    fill(
      isBus
        ? `M${-half} -40V${top + 60}Q${-half} ${top} ${-half + 70} ${top}H${half - 70}Q${half} ${top} ${half} ${top + 60}V-40Z`
        : `M${-half} -40V-270Q${-half} -310 ${-half + 36} -320L${-half + 70} ${top + 50}Q0 ${top - 40} ${half - 70} ${top + 50}L${half - 36} -320Q${half} -310 ${half} -270V-40Z`,
      tone,
    ) +
    fill(pane, '#BFE2F0') +
    cut(pane, fill(pane, '#3A4A5E', { opacity: 0.35 }) + back + body + wheel) +
    fill(
      `M${-half + 90} ${glassTop + 40}L${-half + 190} ${glassTop + 20}L${-half + 110} ${glassLow}H${-half + 50}Z`,
      '#FFFFFF',
      { opacity: 0.2 },
    ) +
    rect(-half, -252, 2 * half, 18, light(tone, 0.25)) +
    rect(-110, -210, 220, 80, shade(tone, 0.4), 16) +
    times(4, i => line(`M-92 ${-194 + i * 16}H92`, light(tone, 0.1), 5)) +
    lamp(-1) +
    lamp(1) +
    rect(-half - 10, -106, 2 * half + 20, 52, '#D4DAE2', 20) +
    rect(-74, -98, 148, 38, '#FFFFFF', 6) +
    line('M-50 -80h22M-14 -80h22M22 -80h26', '#2A2E3A', 11) +
    mirror(-1) +
    mirror(1) +
    (isTaxi ? rect(-70, top - 50, 140, 50, '#22242E', 10) + rect(-54, top - 40, 108, 30, '#FFF2B8', 6) : '');
  // So high that what is in its way is no hindrance.
  const up = isMonster ? 190 + 60 * Math.abs(Math.sin(clock * 2.4)) : 0;
  // The tread marks start 62 apart, from 0 to 372, and wrap at 400, so they seem to roll without
  // end. The wheels take only a quarter of the lift, while the front rises by all of it.
  const tyres = isMonster
    ? [-1, 1]
        .map(side =>
          place(
            rect(-105, -400, 210, 420, '#20222C', 60) +
              times(7, i =>
                line(
                  `M-96 ${-350 + ((i * 62 + clock * 240) % 400)}L0 ${-370 + ((i * 62 + clock * 240) % 400)}L96 ${-350 + ((i * 62 + clock * 240) % 400)}`,
                  '#4A4E5E',
                  21,
                ),
              ),
            { x: side * 300, y: 10 - up * 0.25 + 10 * Math.sin(clock * 13 + side) },
          ),
        )
        .join('') +
      line(`M-250 ${-190 - up * 0.3}H250`, '#8A94A8', 34) +
      [-1, 1].map(side => line(`M${side * 170} ${-190 - up * 0.3}L${side * 120} ${-60 - up}`, '#F2C23A', 30)).join('')
    : '';
  const lines = times(6, i => {
    const own = (clock * 0.9 + i / 6) % 1;
    // The power makes the marks slow far off and fast close by: halfway through its round a mark
    // is at 20 + 460 * 0.29, about 152, and not at 250.
    const y = 20 + 460 * own ** 1.8;
    return [-1, 1]
      .map(side =>
        fill(
          `M${side * (360 + 300 * own)} ${y}l${side * (10 + 20 * own)} 0l${side * 40 * own} ${16 + 70 * own}h${-side * (20 + 26 * own)}Z`,
          '#FFFFFF',
          { opacity: 0.8 },
        ),
      )
      .join('');
  });
  const honk =
    time > 0.82
      ? [-1, 1]
          .map(side =>
            times(3, i =>
              line(
                `M${side * (half + 60 + i * 14)} ${-230 + (i - 1) * 70}l${side * 60} ${(i - 1) * 26}`,
                '#FFE27A',
                13,
              ),
            ),
          )
          .join('')
      : '';
  // Shadow, road marks and wheels stay outside the moved front, so only the front tilts and
  // bounces. The frame reaches 210 higher for a monster truck to make room for the lift.
  return shown(
    scene,
    disc(0, 34, half + 60, '#00000040', 30) +
      lines +
      tyres +
      place(front, { y: -bump - up, turn: 3.4 * bend * (0.5 + wild), x: 26 * bend * wild }) +
      honk,
    {
      left: isTall ? -half - 40 : -half - 160,
      right: isTall ? half + 40 : half + 160,
      top: top - 60 - (isMonster ? 210 : 0),
      low: 100,
    },
    { passed: 0 },
  );
}
