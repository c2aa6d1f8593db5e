import type { RankShotProps } from './RankCard.types';

/** A browser shares no pictures that the application has drawn. */
export const RankShot = (_props: RankShotProps) => null;
