/*
 * Lets the user reorder the folders of one media type. Each row's handle reports drags and key
 * steps; the list turns them into a target index and passes the whole new order to the parent. The
 * parent gives that order back as `order`, which from then on replaces the loaded folders, so
 * nothing is saved here. During a drag the order itself stays as it is and the rows are only
 * shifted by transforms; the move happens on release.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PanResponder, ScrollView, StyleSheet, View } from 'react-native';
import { FailedScene } from '@/components/kit/FailedScene';
import { Press } from '@/components/kit/Press';
import { Spinner } from '@/components/kit/Spinner';
import { useRecord } from '@/components/kit/useRecord';
import { palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';
import { moved } from '@/helpers/flow/moved';
import { webStyle } from '@/helpers/look/webStyle';
import { api } from '@/helpers/net/api';
import type { Gallery, MediaType } from '@/types/media';
import { FolderWords, nameOf } from './FolderRow';

interface Props {
  mediaType: MediaType;
  /** The new order as it is so far. */
  order: readonly Gallery[] | null;
  /**
   * Receives the complete list after each move, not just the folder that was moved.
   */
  onOrder: (order: readonly Gallery[]) => void;
}

/**
 * Distance from one row to the next: a height of 62 plus a margin of 10. The drag arithmetic
 * relies on it, so the styles below must keep adding up to this number.
 */
const ROW = 72;

/** All the folders, to be dragged into another order by their handles, or moved with the arrow keys. */
export function FolderOrder({ mediaType, order, onOrder }: Props) {
  const { value, error, reload } = useRecord({
    key: mediaType,
    // An answer without data becomes an empty list, which ends the spinner, whereas null would
    // keep it turning.
    load: async () => (await api.get<Gallery[]>('galleries', { params: { mediaType } })).data ?? [],
  });
  // The index where the drag began and the distance dragged so far, negative for upwards; null
  // while no row is held.
  const [drag, setDrag] = useState<{ from: number; way: number } | null>(null);
  // The order being edited goes first, so a reload or a load error can't replace what the user has
  // already moved.
  const folders = order ?? value;
  if (!folders) return error ? <FailedScene error={error} retry={reload} /> : <Spinner alone style={styles.waiting} />;

  const last = folders.length - 1;
  // Rounds to the nearest row and stays within the list. From index 1, a distance of 100 gives 1 +
  // round(1.39) = 2; a distance of -200 would give -2 and becomes 0.
  const targetOf = ({ from, way }: { from: number; way: number }) =>
    Math.min(last, Math.max(0, from + Math.round(way / ROW)));
  const to = drag && targetOf(drag);
  /** Those between its old place and its new one make room. */
  const offsetOf = (i: number) => {
    // `to` may be 0, the top of the list, so it is compared with null instead of being tested for
    // truth.
    if (!drag || to === null) return 0;
    if (i === drag.from) return drag.way;
    // Dragging row 1 by 150 gives the target 3: rows 2 and 3 move up by 72 each, and the held row
    // follows the finger by 150.
    if (i > drag.from && i <= to) return -ROW;
    return i < drag.from && i >= to ? ROW : 0;
  };
  const put = (from: number, at: number) => {
    // Ignores a drop on the same place and a key step beyond either end, so the parent hears only
    // of real changes.
    if (at !== from && at >= 0 && at <= last) onOrder(moved(folders, from, at));
  };
  return (
    <ScrollView scrollEnabled={!drag} contentContainerStyle={styles.list}>
      {folders.map((gallery, i) => (
        <View
          key={gallery._id}
          style={[
            styles.row,
            drag?.from === i ? styles.held : drag && styles.makesRoom,
            { transform: [{ translateY: offsetOf(i) }, { scale: drag?.from === i ? 1.02 : 1 }] },
          ]}
        >
          <Handle
            name={nameOf(gallery)}
            onDrag={way => setDrag({ from: i, way })}
            onDrop={way => {
              // Ends the shifting in the same step as the order changes; otherwise the rows would
              // be displaced from their new places.
              setDrag(null);
              put(i, targetOf({ from: i, way }));
            }}
            onStep={by => put(i, i + by)}
          />
          <FolderWords gallery={gallery} />
        </View>
      ))}
    </ScrollView>
  );
}

interface HandleProps {
  name: string;
  /** How far it has been dragged down. */
  onDrag: (way: number) => void;
  onDrop: (way: number) => void;
  onStep: (by: 1 | -1) => void;
}

/**
 * Moving up means a smaller index. Other keys have no entry and keep their usual effect.
 */
const STEPS: Record<string, 1 | -1> = { ArrowUp: -1, ArrowDown: 1 };

function Handle({ name, ...handlers }: HandleProps) {
  const { t } = useTranslation();
  // The responder is created once, but the handlers contain the row's index, which changes after a
  // move. Reading them through this ref makes a later drag start from the current index.
  const now = useRef(handlers);
  now.current = handlers;
  const [drag] = useState(() =>
    PanResponder.create({
      // The button in it hears of a press, and lets go of what becomes a drag.
      onMoveShouldSetPanResponderCapture: (_, { dy }) => Math.abs(dy) > 3,
      // Refuses to hand a running drag to another view, such as the surrounding scroll view.
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dy }) => now.current.onDrag(dy),
      onPanResponderRelease: (_, { dy }) => now.current.onDrop(dy),
      // If the system ends the drag anyway, a distance of 0 drops the row on its own place: the
      // drag is cleared and the order stays.
      onPanResponderTerminate: () => now.current.onDrop(0),
    }),
  );
  return (
    <View {...drag.panHandlers}>
      <Press
        label={`${t('gallery.reorder')}: ${name}`}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => handlers.onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
        {...({
          // React Native's types don't cover this web event, so the properties are spread in as a
          // plain object.
          onKeyDown: (event: { key: string; preventDefault: () => void }) => {
            const step = STEPS[event.key];
            if (!step) return;
            // Without this the arrow key would also scroll the page.
            event.preventDefault();
            handlers.onStep(step);
          },
        } as object)}
        style={styles.handle}
      >
        <Ionicons aria-hidden name="reorder-two" size={26} color={palette.white} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center', padding: 14, paddingBottom: 80 },
  waiting: { marginTop: 48 },
  row: {
    height: ROW - 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 10,
    paddingRight: 14,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.navy[425],
    ...webStyle({ userSelect: 'none' }),
  },
  held: { zIndex: 1, opacity: 0.85, boxShadow: `0 8px 24px ${palette.blackAlpha[60]}` },
  makesRoom: { ...webStyle({ transition: 'transform 160ms' }) },
  handle: {
    width: 52,
    height: ROW - 10,
    alignItems: 'center',
    justifyContent: 'center',
    ...webStyle({ cursor: 'grab', touchAction: 'none' }),
  },
});
