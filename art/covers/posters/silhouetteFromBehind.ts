/*
 * Builds a dusky figure as SVG from neck, coat and hair, in that order because each later shape
 * covers the edge of the one before.
 */
import { mix } from '../../lib/colour';

const HAIR =
  'M-238 10C-290 -90 -262 -270 -150 -340C-120 -392 -40 -380 -10 -368C60 -420 170 -380 200 -300C282 -240 280 -70 240 16C236 110 204 190 160 232L120 206L96 262L40 224L-6 272L-52 226L-104 258L-130 204L-164 226C-206 180 -236 100 -238 10Z';
const SKIN = 'M-226 -20C-286 -40 -292 90 -220 92ZM226 -20C286 -40 292 90 220 92ZM-130 150H130V420H-130Z';
const COAT =
  'M-190 300C-60 350 60 350 190 300L236 420C420 450 560 520 610 760L680 2600H-680L-610 760C-560 520 -420 450 -236 420Z';

interface Dusk {
  shadow: string;
  glow: string;
  coat: string;
  isLitLeft?: boolean;
}

export function drawSilhouetteFromBehind({ shadow, glow, coat, isLitLeft }: Dusk): string {
  const dusk = mix(shadow, '#07040D', 0.5);
  // The glow colour fills the whole shape, then a dark copy clipped to it is shifted 26 sideways
  // and 18 down. What stays uncovered is a thin lit rim along the top and the lit side.
  const part = (d: string, own: string, id: string) => {
    const dark = mix(own, dusk, 0.72);
    return `<clipPath id="${id}"><path d="${d}"/></clipPath><path d="${d}" fill="${mix(dark, glow, 0.5)}"/><g clip-path="url(#${id})"><path d="${d}" fill="${dark}" transform="translate(${isLitLeft ? 26 : -26} 18)"/></g>`;
  };
  return part(SKIN, '#B07A5A', 'neck') + part(COAT, coat, 'coat') + part(HAIR, '#3A2A2E', 'hair');
}
