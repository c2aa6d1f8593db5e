/*
 * Draws a red tag with an eye and a large zero, hanging from a grey bar with a round knob. The
 * tag's parts are laid out around its own origin, then moved and tilted together.
 */
import { drawLettering } from '../../../../art/lib/letters';
import { circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [WHITE, RED, INK] = ['#ECEFF2', '#E8202E', '#16181E'];
/**
 * Drawn at scale 8, so shifting it left by four times its width centres it on the tag.
 */
const zero = drawLettering('0', WHITE, { weight: 6.6 });

export const drawRoomZeroSongCover = () =>
  poster(
    WHITE,
    drawSvgLine('M0 250H560', 60, '#B8C0CA') + fill(circle(560, 250, 92), '#8A94A2'),
    place(
      fill('M-210 -390Q-210 -430 -170 -430H170Q210 -430 210 -390V400Q210 440 170 440H-170Q-210 440 -210 400Z', RED) +
        fill(circle(0, -230, 140), WHITE) +
        fill('M-128 -230Q0 -350 128 -230Q0 -110 -128 -230Z', INK) +
        fill(circle(0, -230, 50), WHITE) +
        fill(circle(12, -230, 26), INK) +
        place(zero.drawing, { x: -zero.width * 4, y: 40, scale: 8 }),
      { x: 560, y: 520, turn: 7 },
    ),
  );
