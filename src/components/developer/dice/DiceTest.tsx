/*
 * Tries out each die shape: a row of buttons picks the die, a tap on the view rolls at random, and
 * numbered buttons ask for a given face. DiceTest holds the choice; DieTable holds the view and
 * the controller for that one die, whose state decides between the loading text, the error text
 * and the result.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DiceViewHandle } from '@/components/dice/diceView.types';
import { LazyDice3DView, LazyPresetDice3DView } from '@/components/dice/LazyDice';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { DevButton, DevRow } from '../DevPage';
import { useDiceRollController } from './useDiceRollController';

/**
 * A key names the die for the preset view, gives the number of faces and keys the React elements,
 * so it must be 'd' followed by the face count.
 */
const DICE = [
  { key: 'd20', label: 'D20 Production (live)' },
  { key: 'd4', label: 'D4' },
  { key: 'd6', label: 'D6' },
  { key: 'd8', label: 'D8' },
  { key: 'd10', label: 'D10' },
  { key: 'd12', label: 'D12' },
] as const;
type Die = (typeof DICE)[number];

export function DiceTest() {
  // Holds an entry of DICE itself, which is why one === die can mark the chosen button.
  const [die, setDie] = useState<Die>(DICE[0]);
  const { bottom } = useSafeAreaInsets();
  // The key on DieTable makes React build a new one for each die, so no result, roll or readiness
  // carries over from the last.
  return (
    <BodyContainer>
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}>
        <DieTable key={die.key} die={die} />
        {die.key === 'd4' && (
          <StyledText size="note">
            D4s read at the apex: the rolled value is the number shown at the point facing you, repeated on all three
            visible faces.
          </StyledText>
        )}
        <DevRow>
          {DICE.map(one => (
            <DevButton key={one.key} label={one.label} isChosen={one === die} onPress={() => setDie(one)} />
          ))}
        </DevRow>
      </ScrollView>
    </BodyContainer>
  );
}

function DieTable({ die: { key, label } }: { die: Die }) {
  // 'd12' gives 12.
  const faces = Number(key.slice(1));
  const view = useRef<DiceViewHandle>(null);
  const { table, isReady, hasFailed, isRolling, result } = useDiceRollController({ faces });
  // Both views take these props; only the preset one also needs to be told which die to show.
  const shared = {
    ref: view,
    onReady: table.ready,
    onRollComplete: table.land,
    onFail: table.fail,
    style: styles.fill,
  };
  // The viewport stays pressable while loading or rolling, because the controller ignores such
  // rolls. The numbered buttons, from 1 to faces, are disabled instead.
  return (
    <>
      <PressableElement label={`Roll ${label}`} onPress={() => table.roll(view.current)} style={styles.viewport}>
        {key === 'd20' ? <LazyDice3DView {...shared} /> : <LazyPresetDice3DView {...shared} die={key} />}
        {!isReady && (
          <View style={styles.overlay}>
            <StyledText size="title">{hasFailed ? `${label} cannot be shown here` : `Loading ${label}...`}</StyledText>
          </View>
        )}
        {result !== null && (
          <StyledText size="heading" aria-live="polite" style={styles.result}>
            {result}
          </StyledText>
        )}
        <StyledText size="small" style={styles.hint}>
          Tap to roll random
        </StyledText>
      </PressableElement>
      <DevRow>
        {Array.from({ length: faces }, (_, i) => i + 1).map(value => (
          <DevButton
            key={value}
            label={String(value)}
            disabled={!isReady || isRolling}
            onPress={() => table.roll(view.current, value)}
            style={styles.value}
          />
        ))}
      </DevRow>
    </>
  );
}

/**
 * The viewport needs its fixed height: everything in it is positioned absolutely and would leave
 * it flat.
 */
const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 900, alignSelf: 'center', gap: 14, padding: 16 },
  fill: StyleSheet.absoluteFill,
  viewport: {
    height: 340,
    overflow: 'hidden',
    borderRadius: 18,
    borderWidth: 1,
    borderColor: palette.blueAlpha[40],
    backgroundColor: palette.navy[950],
  },
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  result: {
    position: 'absolute',
    top: 12,
    right: 12,
    minWidth: 48,
    paddingVertical: 8,
    borderRadius: 24,
    backgroundColor: palette.blue[375],
    textAlign: 'center',
  },
  hint: { position: 'absolute', right: 14, bottom: 12 },
  value: { flexGrow: 0, width: 52, paddingHorizontal: 4 },
});
