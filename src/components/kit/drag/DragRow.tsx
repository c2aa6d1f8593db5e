import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { webStyle } from '@/helpers/look/webStyle';
import { type RowDragCallbacks, useRowDragHandlers } from './useRowDragHandlers';

/**
 * Touch time in ms before a row can be dragged. In browsers a touch on the row scrolls the list, so only the handle can
 * drag it.
 */
const REST_MS = IS_WEB ? Infinity : 250;
const STEPS: Record<string, 1 | -1> = { ArrowUp: -1, ArrowDown: 1 };

interface Props {
  name: string;
  top: number;
  height: number;
  /** Distance in pixels that the row has been dragged; null if it isn't being dragged. */
  way: Animated.Value | null;
  /** Distance in pixels that the row moves to make space for the dragged one; null while no row is dragged. */
  room: number | null;
  grip: RowDragCallbacks;
  /** Moves the row by one position, for arrow keys and screen readers. */
  onStep: (by: 1 | -1) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function DragRow({ name, top, height, way, room, grip, onStep, style, children }: Props) {
  const { t } = useTranslation();
  const handle = useRowDragHandlers(grip);
  const body = useRowDragHandlers(grip, REST_MS);
  return (
    <Animated.View
      style={[
        styles.place,
        { top, height, transform: [{ translateY: way ?? 0 }, { scale: way ? 1.02 : 1 }] },
        way && styles.held,
      ]}
    >
      <TransitionView
        style={[
          styles.row,
          { transform: [{ translateY: room ?? 0 }] },
          room !== null && styles.makesRoom,
          style,
          way && styles.lifted,
        ]}
      >
        <View {...handle}>
          <PressableElement
            label={`${t('gallery.reorder')}: ${name}`}
            accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
            onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
            {...({
              onKeyDown: (event: { key: string; preventDefault: () => void }) => {
                const step = STEPS[event.key];
                if (!step) return;
                event.preventDefault();
                onStep(step);
              },
            } as object)}
            style={styles.handle}
          >
            <Ionicons aria-hidden name="reorder-two" size={26} color={palette.white} />
          </PressableElement>
        </View>
        <View {...body} style={styles.body}>
          <View style={styles.content}>{children}</View>
        </View>
      </TransitionView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0 },
  held: { zIndex: 1, opacity: 0.85 },
  row: { flex: 1, flexDirection: 'row', ...webStyle({ userSelect: 'none' }) },
  lifted: { backgroundColor: palette.navy[425], boxShadow: `0 8px 24px ${palette.blackAlpha[60]}` },
  makesRoom: { transitionProperty: 'transform', transitionDuration: '160ms' } as ViewStyle,
  handle: {
    width: 52,
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    ...webStyle({ cursor: 'grab', touchAction: 'none' }),
  },
  body: { flex: 1, minWidth: 0, justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', gap: 12, pointerEvents: 'none' },
});
