import type { Ref } from 'react';
import type { ShareCardShape } from '@/services/detail/sharing';
import type { DetailKind, DetailRecord } from '@/types/detailPage';

export interface ShareCardCapture {
  /** Renders a card into a local file and returns its URL. */
  capture: (shape: ShareCardShape) => Promise<string>;
}

export interface ShareCardsProps {
  ref?: Ref<ShareCardCapture>;
  kind: DetailKind;
  record: Partial<DetailRecord>;
}
