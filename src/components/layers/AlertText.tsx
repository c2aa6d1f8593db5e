/*
 * Shows an alert's text in an area that centres short text and scrolls long text. The measured
 * heights of the area and of its content decide whether it can be focused.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Long text can get the focus, so that it can be scrolled with the keyboard. */
export function AlertText({ children, style }: Props) {
  const [room, setRoom] = useState(0);
  const [height, setHeight] = useState(0);
  // The extra 1 absorbs rounding: in a room of 200, content of 200.5 can't be focused and content
  // of 260 can.
  return (
    <ScrollView
      role="alert"
      aria-live="assertive"
      bounces={false}
      tabIndex={height > room + 1 ? 0 : undefined}
      onLayout={event => setRoom(event.nativeEvent.layout.height)}
      onContentSizeChange={(_width, content) => setHeight(content)}
      style={styles.place}
      contentContainerStyle={[styles.text, style]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1 },
  text: { flexGrow: 1, justifyContent: 'center' },
});
