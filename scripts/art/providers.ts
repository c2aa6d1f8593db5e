import { box } from '../../art/lib/path';
import { path, wrapInSvg } from '../../art/lib/svg';

const MIDDLE = 24;
const RADIUS = 17.4;
const WIDTH = 8.4;

const at = (degrees: number) => {
  const angle = (degrees * Math.PI) / 180;
  return `${MIDDLE + RADIUS * Math.cos(angle)} ${MIDDLE + RADIUS * Math.sin(angle)}`;
};

/** The angles are measured clockwise from three o'clock. */
const arc = (from: number, to: number, stroke: string) =>
  path(`M${at(from)}A${RADIUS} ${RADIUS} 0 ${to - from > 180 ? 1 : 0} 1 ${at(to)}`, {
    fill: 'none',
    stroke,
    strokeWidth: WIDTH,
  });

/** Google requires its own colours and logo on sign-in buttons. */
export const drawGoogleLogo = () =>
  wrapInSvg(
    48,
    48,
    arc(208, 318, '#EA4335'),
    arc(152, 209, '#FBBC05'),
    arc(47, 153, '#34A853'),
    arc(0, 48, '#4285F4'),
    path(box(MIDDLE, MIDDLE - WIDTH / 2, RADIUS + WIDTH / 2 - 0.2, WIDTH), { fill: '#4285F4' }),
  );
