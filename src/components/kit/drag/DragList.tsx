/*
 * Shows a scrolling list of rows of equal height that can be dragged to another position, and
 * mounts only those in the visible range. The sizes measured here go to useDragging, which returns
 * the held row and its distance; from these each DragRow gets its own offset. The list never
 * reorders the items itself: it reports a move, and the parent has to pass the new order.
 */
import { type ReactElement, type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { DragRow } from './DragRow';
import { findVisibleRowRange, getRowShiftDuringDrag } from './dragRules';
import { useDragging } from './useDragging';

interface Props<Item> {
  items: readonly Item[];
  /** Height in pixels of each row, including the gap. */
  rowHeight: number;
  nameOf: (item: Item) => string;
  /**
   * Both numbers are indexes into items. A step by key or screen reader beyond either end is not
   * reported.
   */
  onMove: (from: number, to: number) => void;
  children: (item: Item) => ReactNode;
  rowStyle?: StyleProp<ViewStyle>;
  header?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

/**
 * Each _id must be unique, because it is the row's key and keeps the row mounted when its position
 * changes.
 */
export function DragList<Item extends { _id: string }>({
  items,
  rowHeight,
  nameOf,
  onMove,
  children,
  rowStyle,
  header,
  style,
}: Props<Item>) {
  const [headerHeight, setHeaderHeight] = useState(0);
  const [height, setHeight] = useState(0);
  const [scrolled, setScrolled] = useState(0);
  const count = items.length;
  // A header of 100 and ten rows of 60 give 700.
  const length = headerHeight + count * rowHeight;
  const { list, held, way, scrolledTo, gripOf } = useDragging({ count, rowHeight, length, height, onMove });

  // Without the header's height, the scroll position counts from the first row; it is negative
  // while the list is at the top below a header.
  const { first, end } = findVisibleRowRange(scrolled - headerHeight, height, rowHeight, count);
  // Keeps the indexes instead of the items, because a row's offset, grip and moves depend on its
  // position in the whole list.
  const places = items.map((_, place) => place).slice(first, end);
  // The dragged row stays mounted when the list scrolls, unless it was deleted meanwhile.
  if (held && items[held.from] && !places.includes(held.from)) places.push(held.from);
  return (
    <ScrollView
      ref={list}
      scrollEnabled={!held}
      scrollEventThrottle={32}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        // Dragging gets the exact position, but the state changes only in steps: with rows of 60,
        // both 130 and 350 become 240. The state can therefore be up to two rows off.
        scrolledTo(contentOffset.y);
        // The scroll position is rounded to multiples of four rows, because each change renders the rows again.
        setScrolled(Math.round(contentOffset.y / rowHeight / 4) * rowHeight * 4);
      }}
    >
      {header && <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>{header}</View>}
      <View style={style}>
        <View style={{ height: count * rowHeight }}>
          {places.map(place => {
            // Exists for each place, since the places come from the items themselves and the held
            // one was checked before it was added.
            const item = items[place]!;
            return (
              <DragRow
                key={item._id}
                name={nameOf(item)}
                top={place * rowHeight}
                height={rowHeight}
                way={held?.from === place ? way : null}
                room={held && getRowShiftDuringDrag(held, place) * rowHeight}
                grip={gripOf(place)}
                onStep={by => items[place + by] && onMove(place, place + by)}
                style={rowStyle}
              >
                {children(item)}
              </DragRow>
            );
          })}
        </View>
      </View>
    </ScrollView>
  );
}
