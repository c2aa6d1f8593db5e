import type { ReactElement, Ref } from 'react';

/** Position and style of a card, by its distance from the centre; fractions are interpolated. */
export type CarouselCardTransform = (distance: number) => { x: number; scale: number; opacity: number; zIndex: number };

export interface CarouselHandle {
  /** Moves by this number of cards; negative numbers move back. */
  step: (by: number) => void;
}

export interface CarouselProps<Item> {
  ref?: Ref<CarouselHandle>;
  data: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Width in pixels of one page; cards are centred in it. */
  width: number;
  height: number;
  /** Drag distance in pixels that moves by one card. */
  reach: number;
  place: CarouselCardTransform;
  /** Number of rendered cards. */
  windowSize: number;
  loop?: boolean;
  /** Only the card in the centre can be pressed or focused. */
  onlyCurrent?: boolean;
  /** Animation time in milliseconds. */
  duration: number;
  /** In milliseconds; without it the carousel doesn't move by itself. */
  autoplayInterval?: number;
  onSettle: (index: number) => void;
}
