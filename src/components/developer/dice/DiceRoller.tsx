/*
 * Fills the screen with a D20 that rolls on a tap anywhere or on the button. A press goes to the
 * controller together with the die view; the view answers through ready, land and fail, and the
 * controller's state then decides what is drawn: the loading notice, the tap hint, the button or
 * the banner with the result. A 1 or a 20 gets a banner of its own.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DiceViewHandle } from '@/components/dice/diceView.types';
import { LazyDice3DView } from '@/components/dice/LazyDice';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { Glyph } from '@/types/glyph';
import { useDiceRollController } from './useDiceRollController';

export function DiceRoller() {
  const { bottom } = useSafeAreaInsets();
  const die = useRef<DiceViewHandle>(null);
  // With drawsAnyway a die that fails to load still counts as ready, and a roll then gives its
  // number at once without the view, so the page stays usable without 3D.
  const { table, isReady, isRolling, result } = useDiceRollController({ faces: 20, drawsAnyway: true });
  // The ref is read on each press, as it is null until the lazy view has mounted. Presses before
  // the die is ready or during a roll need no guard here, because the controller ignores them.
  const roll = () => table.roll(die.current);
  // Later children lie on top. The full-size pressable covers the die and is hidden from screen
  // readers and the tab order, since the button does the same job. The banner, loading notice and
  // hint let touches through to it.
  return (
    <LinearGradient colors={['#0A0714', '#170F2E', '#0A0714']} style={styles.fill}>
      <LazyDice3DView ref={die} onReady={table.ready} onRollComplete={table.land} onFail={table.fail} />
      <PressableElement aria-hidden tabIndex={-1} onPress={roll} style={StyleSheet.absoluteFill} />
      <View style={styles.top}>{result !== null && <Banner value={result} />}</View>
      {!isReady && (
        <View style={styles.middle}>
          <GlyphIcon glyph={['community', 'dice-multiple']} size={48} color={palette.whiteAlpha[80]} />
          <StyledText size="title">Loading cameras...</StyledText>
        </View>
      )}
      {isReady && (
        <View style={[styles.foot, { bottom: bottom + 20 }]}>
          {result === null && !isRolling && (
            <View style={styles.line}>
              <GlyphIcon glyph={['community', 'gesture-tap']} size={20} color={palette.whiteAlpha[80]} />
              <StyledText>Tap anywhere to roll</StyledText>
            </View>
          )}
          <PillButton
            label={isRolling ? 'Rolling...' : 'Roll D20'}
            disabled={isRolling}
            onPress={roll}
            icon={<GlyphIcon glyph={['community', 'dice-d20-outline']} size={22} color={palette.white} />}
            fill={isRolling ? undefined : ['#B0246F', '#8A1F7E']}
            style={styles.button}
          />
        </View>
      )}
    </LinearGradient>
  );
}

interface Moment {
  cry: string;
  glyph: Glyph;
  label: string;
  /**
   * Six-digit hex, because Banner appends '80' for the glow: '#FFD700' becomes '#FFD70080', about
   * half opaque.
   */
  colour: string;
  ground: string;
}

const GREAT_MOMENTS: Partial<Record<number, Moment>> = {
  20: {
    cry: 'NATURAL 20!',
    glyph: ['community', 'star-four-points'],
    label: 'Critical Success',
    colour: '#FFD700',
    ground: '#0F2A1A',
  },
  1: {
    cry: 'CRITICAL FAIL!',
    glyph: ['community', 'skull'],
    label: 'Critical Failure',
    colour: '#ff6b6b',
    ground: '#2E0F16',
  },
};

/**
 * Banner uses this only for 2 to 19: 15 and up is great, 10 to 14 decent, 2 to 9 low.
 */
const wordsFor = (value: number) => (value >= 15 ? 'Great roll!' : value >= 10 ? 'Decent roll' : 'Low roll...');

/**
 * While a die rolls the result is null, so the banner unmounts and zooms in afresh when the next
 * number lands, even the same one.
 */
function Banner({ value }: { value: number }) {
  const moment = GREAT_MOMENTS[value];
  const colour = moment?.colour ?? palette.white;
  const icon = moment && <GlyphIcon glyph={moment.glyph} size={20} color={colour} />;
  return (
    <Animated.View
      entering={ZoomIn.springify()}
      aria-live="polite"
      style={[
        styles.banner,
        moment && {
          borderWidth: 3,
          borderColor: colour,
          backgroundColor: moment.ground,
          boxShadow: `0 0 32px ${colour}80`,
        },
      ]}
    >
      {moment && (
        <View style={styles.line}>
          {icon}
          <StyledText size="title" style={{ color: colour }}>
            {moment.cry}
          </StyledText>
          {icon}
        </View>
      )}
      <StyledText size="small" style={styles.label}>
        {moment?.label ?? 'You rolled'}
      </StyledText>
      <StyledText style={[styles.number, { color: colour }]}>{value}</StyledText>
      {!moment && <StyledText size="title">{wordsFor(value)}</StyledText>}
    </Animated.View>
  );
}

/**
 * The foot has no bottom of its own, as the component adds the safe-area inset. With box-none only
 * its children take touches, so a tap beside the button still rolls.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  top: { position: 'absolute', top: 20, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    pointerEvents: 'none',
  },
  foot: { position: 'absolute', left: 24, right: 24, alignItems: 'center', gap: 14, pointerEvents: 'box-none' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, pointerEvents: 'none' },
  button: { width: '100%', maxWidth: 320 },
  banner: {
    minWidth: 220,
    alignItems: 'center',
    paddingHorizontal: 28,
    paddingVertical: 14,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: '#B9A3E3',
    backgroundColor: '#1C1236',
  },
  label: { color: palette.whiteAlpha[80], letterSpacing: 1.5, textTransform: 'uppercase' },
  number: { fontSize: 72, lineHeight: 84, fontWeight: 'bold' },
});
