/*
 * Draws the assistant for an emotion at a given height, with the width computed from RENVI_ASPECT
 * and rounded to a whole number.
 */
import { Picture } from '@/components/kit/Picture';
import { RENVI_ASPECT, renviEmotion } from '@/constants/renvi';

export const AssistantPicture = ({ emotion, height }: { emotion?: string | null; height: number }) => (
  <Picture
    source={renviEmotion(emotion)}
    contentFit="contain"
    transition={150}
    style={{ width: Math.round(height * RENVI_ASPECT), height }}
  />
);
