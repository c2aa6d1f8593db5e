/*
 * Draws nine patches of haze that drift right at speeds of their own.
 */
import { many } from '../../kit';
import { haze } from '../adventure/frame';

/** Fog that drifts by, without an edge. */

export const mist = (now: number, y: number, tone: string, opacity: number, seed = 4) =>
  many(9, seed, ({ between }, i) => {
    // Past 1500 a patch starts again from -1500.
    const x = ((between(-1400, 1400) + now * between(20, 54) + 1500) % 3000) - 1500;
    return haze(x, y + between(-50, 50) + 10 * Math.sin(now + i), between(260, 460), between(70, 130), tone, opacity);
  });
