/*
 * Lets the user pick a colour on two drag areas: a square for saturation (left to right) and value
 * (bottom to top), and a bar for hue. Each area reports touches as fractions of its size, which
 * are merged into one HSV state. That state places both thumbs and goes to the parent as hex text.
 * The state is HSV because hex text holds no hue for greys and black, so the hue thumb would lose
 * its place there.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { useModalScrollLock } from '../sheet/scrollLock';
import { type HsvColour, hexToHsv, hsvToHex } from './hsv';

interface Props {
  /** Six hexadecimal digits; other values are ignored. */
  value?: string;
  onChange?: (hex: string) => void;
  style?: StyleProp<ViewStyle>;
}

const START: HsvColour = { h: 210, s: 0.6, v: 0.95 };
const SPECTRUM = ['#ff0000', '#ffff00', '#00ff00', '#00ffff', '#6917D3', '#D317AE', '#ff0000'] as const;

export function HsvColorPicker({ value, onChange, style }: Props) {
  const [colour, setColour] = useState(() => hexToHsv(value) ?? START);
  // The last hex text sent to the parent, in the lower case that hsvToHex produces.
  const reported = useRef<string | undefined>(undefined);

  // The parent returns the picker's own colour in rounded form. It is ignored, because the thumbs would jump.
  useEffect(() => {
    // Text that hexToHsv rejects also gives null, so the current colour stays. Lower-casing also
    // recognises the picker's own colour if the parent returns it in capitals.
    const next = value?.toLowerCase() === reported.current ? null : hexToHsv(value);
    if (next) setColour(next);
  }, [value]);

  // Merges the moved part into the current colour, so the square leaves the hue alone and the bar
  // leaves saturation and value alone. The hex text is stored before onChange runs, so the effect
  // can recognise it when it comes back as value.
  function change(part: Partial<HsvColour>) {
    const next = { ...colour, ...part };
    setColour(next);
    reported.current = hsvToHex(next);
    onChange?.(reported.current);
  }
  // The hue at full strength, for the square's background and the bar's thumb: a hue of 210 gives
  // #0080ff.
  const pure = hsvToHex({ h: colour.h, s: 1, v: 1 });
  return (
    <View aria-hidden style={style}>
      <DragArea
        style={[styles.square, { backgroundColor: pure }]}
        onPick={(x, y) => change({ s: x, v: 1 - y })}
        thumb={{ x: colour.s, y: 1 - colour.v, size: 18, colour: hsvToHex(colour) }}
      >
        <LinearGradient colors={['#ffffff', '#ffffff00']} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={['#00000000', '#000000']} style={StyleSheet.absoluteFill} />
      </DragArea>
      <DragArea
        style={styles.bar}
        onPick={x => change({ h: x * 360 })}
        thumb={{ x: colour.h / 360, y: 0.5, size: 16, colour: pure }}
      >
        <LinearGradient colors={SPECTRUM} start={LEFT} end={RIGHT} style={styles.spectrum} />
      </DragArea>
    </View>
  );
}

const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

interface FieldProps {
  /** Called with the position as fractions of the area's size. */
  onPick: (x: number, y: number) => void;
  /**
   * Here x and y are fractions of the area's size, while size is in pixels.
   */
  thumb: { x: number; y: number; size: number; colour: string };
  children: React.ReactNode;
  style: StyleProp<ViewStyle>;
}

function DragArea({ onPick, thumb, children, style }: FieldProps) {
  const lock = useModalScrollLock();
  // Stays zero until the first layout. Until then touches are ignored and no thumb is drawn.
  const [box, setBox] = useState({ width: 0, height: 0 });
  const origin = useRef({ x: 0, y: 0 });
  // Releases the lock if the area unmounts in the middle of a drag.
  useEffect(() => () => lock(false), [lock]);

  // A finger beyond the edge keeps the edge value. With an origin of 40 and a width of 200, pageX
  // 90 gives 0.25, and pageX 300 gives 1.3, which is limited to 1.
  const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    if (box.width && box.height)
      onPick(within((pageX - origin.current.x) / box.width), within((pageY - origin.current.y) / box.height));
  };
  const begin = (event: GestureResponderEvent) => {
    const { pageX, pageY, locationX, locationY } = event.nativeEvent;
    lock(true);
    // The page position of the area's top left corner: a touch at page 90 that is 50 inside the
    // area gives 40. Later moves then need only page coordinates.
    origin.current = { x: pageX - locationX, y: pageY - locationY };
    follow(event);
  };
  const { x, y, size, colour } = thumb;
  return (
    <View
      onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) => setBox(layout)}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onMoveShouldSetResponderCapture={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={follow}
      onResponderRelease={() => lock(false)}
      onResponderTerminate={() => lock(false)}
      style={style}
    >
      <View style={styles.paint}>{children}</View>
      {box.width > 0 && (
        <View
          style={[
            styles.thumb,
            { left: x * box.width - size / 2, top: y * box.height - size / 2, width: size, height: size },
            { backgroundColor: colour },
          ]}
        />
      )}
    </View>
  );
}

const within = (fraction: number) => Math.min(1, Math.max(0, fraction));

/**
 * In browsers, keeps a drag from panning the page or selecting text.
 */
const still = webStyle({ touchAction: 'none', userSelect: 'none' });

/**
 * The paint layer and the thumb ignore pointer events, so locationX is measured from the area
 * itself and not from a child. The thumb lies outside the clipped paint layer, so it can overlap
 * the edge.
 */
const styles = StyleSheet.create({
  square: { height: 140, borderRadius: 8, cursor: 'pointer', ...still },
  bar: { height: 24, marginTop: 8, cursor: 'pointer', ...still },
  paint: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: 8, pointerEvents: 'none' },
  spectrum: { flex: 1, marginVertical: 5, borderRadius: 7 },
  thumb: {
    position: 'absolute',
    borderRadius: 99,
    borderWidth: 2,
    borderColor: palette.white,
    boxShadow: `0 1px 4px ${palette.blackAlpha[60]}`,
    pointerEvents: 'none',
  },
});
