/*
 * Crumbs loop as nine small discs that gather speed as they drop and fade on the way; nothing is
 * drawn while `isOn` is false.
 */
import { disc, many } from '../../kit';

/** They fall while somebody eats. */
export const crumbs = (x: number, size: number, now: number, isOn: boolean) =>
  isOn
    ? many(9, 4, ({ between }) => {
        const own = (now * 1.4 + between(0, 1)) % 1;
        return disc(x + between(-0.2, 0.2) * size, -size * 0.25 * (1 - own * own), size * 0.012, '#C8935A', undefined, {
          opacity: 1 - own,
        });
      })
    : '';
