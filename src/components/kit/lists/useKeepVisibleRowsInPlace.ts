import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

/** Phones keep the scroll position by themselves. */
export const useKeepVisibleRowsInPlace = <Item>(_list: RefObject<FlashListRef<Item> | null>, _covered: number) => {};
