import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

/** A phone holds the place of what is read by itself. */
export const useSteadyScroll = <Item>(_list: RefObject<FlashListRef<Item> | null>, _covered: number) => {};
