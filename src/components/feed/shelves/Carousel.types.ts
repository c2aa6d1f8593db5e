import type { ReactElement, Ref } from 'react';

/** How a card looks so many places from the centre; between two places the look is between the two as well. */
export type CarouselPlace = (distance: number) => { x: number; scale: number; opacity: number; zIndex: number };

export interface CarouselHandle {
  /** Moves on, or back with a negative number. */
  step: (by: number) => void;
}

export interface CarouselProps<Item> {
  ref?: Ref<CarouselHandle>;
  data: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Of one page; the cards stand in its middle. */
  width: number;
  height: number;
  /** How far the finger has to go for one card. */
  reach: number;
  place: CarouselPlace;
  /** How many cards are drawn. */
  windowSize: number;
  loop?: boolean;
  /** Only the card in the centre can be reached. */
  onlyCurrent?: boolean;
  /** Of a move, in milliseconds. */
  duration: number;
  /** Moves on by itself after so many milliseconds. */
  autoplayInterval?: number;
  onSettle: (index: number) => void;
}
