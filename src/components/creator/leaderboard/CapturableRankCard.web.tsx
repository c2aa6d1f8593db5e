import type { CapturableRankCardProps } from './RankCard.types';

/** Sharing rendered pictures is not supported in browsers. */
export const CapturableRankCard = (_props: CapturableRankCardProps) => null;
