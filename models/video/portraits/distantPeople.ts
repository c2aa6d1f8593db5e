import type { PicturePerson } from '../../artist/studio';
import type { ParsedEvent } from '../../language/grammar/parsedText';
import { listMovementSteps, moveAndHold, oscillate, type PoseMovement } from './poseMovements';

/**
 * Maximum distance downwards, in thousandths of the picture's width; a standing person would sink into the ground below
 * this.
 */
const LOWEST = -120;

/** These pictures take long to draw. */
const FRAMES_PER_DRAWING = 2;
export const holdPosesForSeveralFrames = <T>(moments: readonly T[]) =>
  moments.map((_, i) => moments[i - (i % FRAMES_PER_DRAWING)]!);

const [HERS, HIS, BOTH] = [
  /\b(?:she|woman|girl|lady|queen|princess|witch|mother|sister|wife)\b/i,
  /\b(?:he|man|boy|king|prince|knight|wizard|father|brother|husband)\b/i,
  /\b(?:they|both|everybody|everyone|all)\b/i,
];

/** Returns all people if the text names none. */
export function findActingPeople(text: string, sitters: readonly PicturePerson[]): number[] {
  const all = sitters.map((_, i) => i);
  const at = (said: RegExp) => said.exec(text)?.index ?? Number.POSITIVE_INFINITY;
  const [hers, his] = [at(HERS), at(HIS)];
  if (hers === his || BOTH.test(text)) return all;
  const own = all.filter(i => Boolean(sitters[i]!.she) === hers < his);
  return own.length ? own.slice(0, 1) : all;
}

export const isVisibleFromDistance = (course: PoseMovement) =>
  listMovementSteps(course).every(({ to }) => {
    const { brought, shade, sunk, atop, glazed, up = 0 } = to(1);
    return !brought && !shade && !sunk && !atop && !glazed && up > LOWEST;
  });

const GOES =
  /^(?:walk|run|stroll|go|wander|march|hurry|jog|rush|stride|step|swim|dive|float|drift|fly|soar|glide|rise)$/;
const RUNS = /^(?:run|hurry|jog|rush)$/;
const FLOATS = /^(?:swim|dive|float|drift|fly|soar|glide|rise)$/;
/** Maximum distance upwards, in thousandths of the picture's width, so that a person stays in the picture. */
const RISEN = 130;

/** The person stays in the picture, which would otherwise be empty. */
export function walkingMovement({ verb, what, told: text, particle = '' }: ParsedEvent): PoseMovement | undefined {
  if (!GOES.test(verb) || what.length) return undefined;
  const said = `${particle} ${text}`;
  if (FLOATS.test(verb)) {
    const up = /\b(?:up\w*|ris\w+|surface|sky|higher)\b/i.test(said) ? RISEN : /\bdown\b/i.test(said) ? LOWEST + 1 : 60;
    return moveAndHold(
      s => ({
        across: 40,
        up: up + 26 * oscillate(s, 2.2),
        lean: 8 + 3 * oscillate(s, 2.2),
        tilt: 3 * oscillate(s, 2.2),
      }),
      0.95,
    );
  }
  const isRunning = RUNS.test(verb);
  const pace = isRunning ? 0.7 : 1.1;
  return moveAndHold(
    s => ({ stride: [isRunning ? 'run' : 'walk', (s / pace) % 1], up: 8 * Math.abs(oscillate(s, pace)) }),
    0.95,
  );
}
