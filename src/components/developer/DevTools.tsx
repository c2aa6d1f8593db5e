/*
 * Shows a menu of developer tools with the session details below it. Each entry in ENTRIES either
 * opens a route or runs a function, and DevTools draws them all alike, as a list or in pairs.
 */
import { type Href, useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import type { Glyph } from '@/types/glyph';
import { SessionDebug } from './SessionDebug';

interface Entry {
  label: string;
  desc: string;
  glyph: Glyph;
  colour: string;
  /**
   * A function is called on press, and anything else is handed to the router as a route.
   */
  to: Href | (() => void);
}

function crash() {
  throw new Error('Test render crash from Help page');
}
/**
 * The timer lets the press handler return first, so the error is thrown with no caller left to
 * catch it. The void operator drops the timer id, so the function returns nothing.
 */
const crashLater = () =>
  void setTimeout(() => {
    throw new Error('Test async crash from Help page');
  }, 0);

/**
 * Labels double as React keys and must be unique. Colours must be written as six hex digits,
 * because DevTools appends 1A for the background: "#7CB8FF" becomes "#7CB8FF1A", the same colour
 * at about 10% opacity.
 */
const ENTRIES: readonly Entry[] = [
  {
    label: 'Test Libraries',
    desc: 'Verify installed packages work correctly',
    glyph: ['community', 'test-tube'],
    colour: '#7CB8FF',
    to: '/test-libraries',
  },
  {
    label: 'Crash Test (Render)',
    desc: 'Synchronous throw — caught by Error Boundary',
    glyph: ['community', 'bug'],
    colour: '#FF8A80',
    to: crash,
  },
  {
    label: 'Crash Test (Async)',
    desc: 'Asynchronous throw — caught by the global error handler',
    glyph: ['community', 'bug-outline'],
    colour: '#FFB36B',
    to: crashLater,
  },
  {
    label: 'Dice Test',
    desc: 'Preview all 3D dice models and skins',
    glyph: ['community', 'dice-d20-outline'],
    colour: '#D6A8FF',
    to: '/dice-test',
  },
  {
    label: 'Device & Media Tests',
    desc: 'Volume, network, layout, RAM & music player',
    glyph: ['community', 'cellphone'],
    colour: '#7FE0B0',
    to: '/test-device-media',
  },
];

/**
 * In pairs the entries are narrower, so the arrow at the end is dropped to leave room for the
 * words. Screen readers hear the label and description as one phrase in both layouts.
 */
export function DevTools({ inPairs = false }: { inPairs?: boolean }) {
  const router = useRouter();
  return (
    <View style={styles.tools}>
      <View style={[styles.entries, inPairs && styles.pairs]}>
        {ENTRIES.map(({ label, desc, glyph, colour, to }) => (
          <PressableElement
            key={label}
            label={`${label} - ${desc}`}
            onPress={() => (typeof to === 'function' ? to() : router.push(to))}
            style={[styles.entry, inPairs && styles.half, { borderColor: colour, backgroundColor: `${colour}1A` }]}
          >
            <GlyphIcon glyph={glyph} size={24} color={colour} />
            <View style={styles.words}>
              <StyledText size="label">{label}</StyledText>
              <StyledText size="note">{desc}</StyledText>
            </View>
            {!inPairs && <GlyphIcon glyph={['ion', 'arrow-forward']} size={18} color={colour} />}
          </PressableElement>
        ))}
      </View>
      <SessionDebug />
    </View>
  );
}

/**
 * Two halves with a basis of 45% take 90% of the width plus the gap, so a third one wraps to the
 * next line, and growing fills what is left. With an odd number of entries, such as five, the last
 * one stretches over the full width.
 */
const styles = StyleSheet.create({
  tools: { gap: 28 },
  entries: { gap: 10 },
  pairs: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 14,
    borderWidth: 1,
  },
  half: { flexGrow: 1, flexBasis: '45%' },
  words: { flex: 1 },
});
