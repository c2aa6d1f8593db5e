/*
 * Shows people leaving with their backs to us, either through a lit door or off across flat land.
 * The conditions at the end pick between the two by place and wording, and both scenes draw a few
 * people whose size, position and bobbing follow one progress value, with treading moving the
 * legs. The door scene is paced by the share of the scene that has passed, the walk into the land
 * by real seconds.
 */
import { beam } from '../../../../../art/lib/svg';
import { shot } from '../../camera';
import { fill, mix, rect, shine } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { treading } from '../../treading';
import type { Deeds } from '..';

/** Out of a door, with their back to us: light falls in, and then they are gone. */
function walkingOut(scene: Scene): Shown {
  const { by, from, time, seconds, isNight } = scene;
  const part = from(0, 0.82);
  const glow = isNight ? '#3E5A8C' : '#F8E4B4';
  const [w, h] = [128, 590];
  const step = time * seconds * 1.5;
  const open = from(0.04, 0.3);
  // The leaf is hinged at -w. As open goes from 0 to 1 its free edge swings from 128 to -138 and
  // grows 56 taller, so it seems to come towards us, while the light on the floor fades in with
  // it.
  const door =
    rect(-w - 22, -h - 22, 2 * w + 44, h + 22, '#2A2026') +
    rect(-w, -h, 2 * w, h, beam([glow, isNight ? '#1A2644' : '#FFF8E4'], 0, -h, 0, 0)) +
    shine(0, -h * 0.5, 300, isNight ? '#8CA8D8' : '#FFFFFF', 0.5) +
    fill(`M${-w} ${-h}L${mix(w, -w - 10, open)} ${mix(-h, -h - 30, open)}V${mix(0, 26, open)}L${-w} 0Z`, '#5A4034') +
    fill(`M${-w} 0H${w}L${w * 2.4} 330H${-w * 2.4}Z`, glow, { opacity: 0.3 * open });
  const people = by
    .slice(0, 3)
    .map((one, i) => {
      // Each starts 0.16 behind the one before: with part at 0.5 the three are at 0.575, 0.415 and
      // 0.255.
      const far = Math.min(1, Math.max(0, part * 1.15 - i * 0.16));
      const scale = mix(1.24, 0.82, far);
      return one.draw({
        x: mix(30 + i * 90, 0, far),
        y: mix(130, -16, far) - 5 * Math.abs(Math.sin(step * 6.28)),
        scale,
        opacity: 1 - Math.max(0, (far - 0.94) / 0.06),
        pose: {
          isBehind: true,
          nod: 3,
          ...treading(step + i * 0.3),
        },
      });
    })
    .reverse()
    .join('');
  return shot(scene, door + people, by.slice(0, 1), { size: 'whole', nearer: 1.1 });
}

/** Into the land, until they are small. */
function goingAway(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const isFast = scene.beat.isFast === true;
  // Distance depends on seconds walked, not on the length of the scene: three seconds give 0.6 at
  // a walk and already the full 1 when fast.
  const part = Math.min(1, (time * seconds * (isFast ? 2 : 1)) / 5);
  const step = time * seconds * (isFast ? 2.5 : 1.4);
  const drawing = by
    .slice(0, 4)
    .map((one, i) => {
      const scale = mix(1.2, 0.5, part);
      // The row is centred on its own middle and its gaps shrink with scale; two people start at
      // -114 and 114.
      return one.draw({
        x: (i - (Math.min(4, by.length) - 1) / 2) * 190 * scale + mix(0, 60, part),
        y: mix(110, -70, part) - 5 * Math.abs(Math.sin(step * 6.28)),
        scale,
        pose: {
          isBehind: true,
          lean: isFast ? 5 : 0,
          wind: 0.2,
          wave: time * 3,
          ...treading(step + i * 0.3),
        },
      });
    })
    .join('');
  return { drawing, view: { x: 0, y: mix(-260, -280, time), zoom: mix(1.3, 1.5, time), isExact: true }, isAlone: true };
}

/**
 * The length is tested first because every is true for an empty list.
 */
const areOnFoot = ({ by }: Scene) => by.length > 0 && by.every((one: Player) => one.isPerson && !one.mount);
/**
 * Walking around or past something indoors does not lead out of the room, so those words rule the
 * door out.
 */
const isOut = ({ beat, isIndoors }: Scene) =>
  isIndoors && !/\b(?:around|round|up and down|past)\b/.test(beat.told ?? '');

export const leaving: Deeds = {
  leave: [
    { when: scene => areOnFoot(scene) && isOut(scene), play: walkingOut },
    { when: scene => areOnFoot(scene) && scene.ground === 'flat', play: goingAway },
  ],
  exit: [
    {
      // An exit by the window is refused, since walkingOut draws a door.
      when: scene => areOnFoot(scene) && isOut(scene) && !scene.to.some(one => one.name === 'window'),
      play: walkingOut,
    },
  ],
};
