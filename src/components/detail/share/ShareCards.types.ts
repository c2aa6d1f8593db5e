import type { Ref } from 'react';
import type { CardShape } from '@/services/detail/sharing';
import type { DetailKind, DetailRecord } from '@/types/detailPage';

export interface CardCamera {
  /** Draws a card into a file of this device and answers where that lies. */
  capture: (shape: CardShape) => Promise<string>;
}

export interface ShareCardsProps {
  ref?: Ref<CardCamera>;
  kind: DetailKind;
  record: Partial<DetailRecord>;
}
