import type { RankShotProps } from './RankCard.types';

/** Sharing rendered pictures is not supported in browsers. */
export const RankShot = (_props: RankShotProps) => null;
