import type { Ref } from 'react';
import type { CardShape } from '@/services/detail/sharing';
import type { DetailKind, DetailRecord } from '@/types/detailPage';

export interface CardCamera {
  /** Renders a card into a local file and returns its address. */
  capture: (shape: CardShape) => Promise<string>;
}

export interface ShareCardsProps {
  ref?: Ref<CardCamera>;
  kind: DetailKind;
  record: Partial<DetailRecord>;
}
