/*
 * Cross-fades endlessly through a list of pictures, filling its container. A timer hook counts
 * turns, and the component maps the count to two stacked layers, of which only the one for the
 * current turn is opaque. An empty list leaves the frame blank.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Picture } from '@/components/kit/Picture';
import { createCrossFadeStyle } from './createCrossFadeStyle';

interface Props {
  pictures: readonly string[];
  /** Milliseconds until the first change of picture. */
  first: number;
  /** Milliseconds between later changes. */
  every: number;
  alt?: string;
}

const FADE_MS = 1500;

export function Slideshow({ pictures, first, every, alt }: Props) {
  // The turn only grows and is reduced to an index when a picture is chosen. Turns 0 to 3 give the
  // layers [0, -1], [0, 1], [2, 1] and [2, 3], so the layer that gets a new picture was hidden
  // just before. The -1 draws nothing.
  const turn = useTurn(pictures.length > 1, first, every);
  // Two layers alternate: one shows the current picture, the other the previous one.
  const shown = [turn - (turn % 2), turn % 2 ? turn : turn - 1];
  return (
    <View style={styles.frame}>
      {shown.map((at, layer) => (
        <TransitionView key={layer} style={[StyleSheet.absoluteFill, createCrossFadeStyle(at === turn, FADE_MS)]}>
          {at >= 0 && pictures.length > 0 && (
            <Picture
              source={pictures[at % pictures.length]}
              alt={at === turn ? alt : undefined}
              contentFit="cover"
              cachePolicy="memory-disk"
              transition={300}
              style={StyleSheet.absoluteFill}
            />
          )}
        </TransitionView>
      ))}
    </View>
  );
}

/**
 * Counts up only while isMoving is true, so a single picture needs no timer. If more pictures
 * arrive later, the effect runs again and starts with the first delay.
 */
function useTurn(isMoving: boolean, first: number, every: number) {
  const [turn, setTurn] = useState(0);
  useEffect(() => {
    if (!isMoving) return;
    let timer = setTimeout(function next() {
      setTurn(before => before + 1);
      // Storing the new timer in the same variable lets the cleanup cancel whichever one is
      // pending.
      timer = setTimeout(next, every);
    }, first);
    return () => clearTimeout(timer);
  }, [isMoving, first, every]);
  return turn;
}

const styles = StyleSheet.create({ frame: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' } });
