/*
 * Draws the full-screen message that replaces the application after a crash, with the route, the
 * error's details and a button that restarts. Both the error boundary and the root layout show it
 * outside the Redux, modal and layout providers, so nothing drawn here may depend on them. Only
 * the route and the error come from outside; everything else is fixed.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { MONOSPACE_FONT } from '@/constants/monospace';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { describeError } from '@/helpers/device/crashes/crashReporter';
import type { Crash } from '@/helpers/device/crashes/crashWatch';
import { appUpdates } from '@/services/updates/appUpdates';

/** Shown after a crash. Its texts are not translated, because the translations may have caused the crash. */
export function CrashScreen({ error, route }: Crash) {
  // The message decides whether the details appear at all: if it is empty, the stack is hidden
  // too, even when there is one. With a message but no stack, the box holds the message alone.
  const { message, stack } = describeError(error);
  // The button stands outside the scrolling area, so a long message can't push it off the screen.
  // It passes the route on to the restart. Message and stack are selectable, so that users can
  // copy them.
  return (
    <View style={styles.cover}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={require('@assets/vesk/renvi/renvi_embarrassment.webp')} style={styles.sticker} />
        <Text accessibilityRole="header" style={styles.title}>
          Oops! Something broke...
        </Text>
        <Text style={styles.line}>Don't worry, this has been reported automatically. Try reloading the app!</Text>
        {route && <Text style={styles.route}>Crashed on: {route}</Text>}
        {message !== '' && (
          <View style={styles.details}>
            <Text style={styles.label}>Error Details</Text>
            <Text selectable style={styles.message}>
              {message}
            </Text>
            {stack && (
              <ScrollView nestedScrollEnabled style={styles.stackArea}>
                <Text selectable style={styles.stack}>
                  {stack}
                </Text>
              </ScrollView>
            )}
          </View>
        )}
      </ScrollView>
      <PressableElement onPress={() => appUpdates.restart(route)} style={styles.button}>
        <Text style={styles.buttonText}>Reload App</Text>
      </PressableElement>
    </View>
  );
}

/**
 * The cover fills its parent and lies above its siblings through the high zIndex. The stack area
 * stops growing at a height of 180 and scrolls inside the outer scroll view, which is why that
 * inner view has nestedScrollEnabled.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 99999,
    alignItems: 'center',
    backgroundColor: palette.navy[950],
    paddingBottom: 24,
  },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', width: '100%', maxWidth: 400, padding: 24 },
  sticker: { width: 180, height: 180, marginBottom: 16, borderRadius: 20 },
  title: { ...TEXT_SIZES[22], color: palette.white, fontWeight: 'bold', textAlign: 'center', marginBottom: 8 },
  line: { ...TEXT_SIZES[15], color: palette.blueGray[200], textAlign: 'center' },
  route: { ...TEXT_SIZES[13], color: palette.blueGray[300], textAlign: 'center', marginTop: 12 },
  details: {
    alignSelf: 'stretch',
    marginTop: 20,
    padding: 14,
    gap: 8,
    borderRadius: 12,
    backgroundColor: palette.navy[750],
  },
  label: { ...TEXT_SIZES[11], color: palette.blueGray[300], letterSpacing: 1, textTransform: 'uppercase' },
  message: { ...TEXT_SIZES[13], color: palette.white, fontFamily: MONOSPACE_FONT },
  stackArea: { maxHeight: 180 },
  stack: { ...TEXT_SIZES[11], color: palette.blueGray[300], fontFamily: MONOSPACE_FONT },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 36,
    borderRadius: 99,
    backgroundColor: palette.blue[500],
  },
  buttonText: { ...TEXT_SIZES[16], color: palette.white, fontWeight: 'bold' },
});
