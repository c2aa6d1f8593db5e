/*
 * Shows the people who can be mentioned in a floating list next to the caret. The list is rendered
 * in a portal, so it measures the field in window coordinates and repeats this when the caret's
 * line changes or the page scrolls. It opens below the line, or above it when the space over the
 * keyboard is too small. A press passes the username to onPick.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type RefObject, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/components/kit/Avatar';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { Portal } from '@/components/layout/Portal';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { PublicUser } from '@/types/common';

interface Props {
  field: RefObject<View | null>;
  /** Lower edge of the caret's line within the field, in pixels. */
  caretY: number;
  people: readonly PublicUser[];
  isLoading: boolean;
  onPick: (username: string) => void;
}

/**
 * Links the list to its field: MentionField passes the same id to the props of its input.
 */
export const MENTION_LIST_ID = 'people-to-mention';

const TALLEST = 200;
const ROW = 44;
const LINE = 22;
const GAP = 4;

export function MentionSuggestions({ field, caretY, people, isLoading, onPick }: Props) {
  const { windowHeight } = useLayoutContext();
  const keyboard = useKeyboardHeight();
  const [place, setPlace] = useState<{ x: number; y: number; width: number } | null>(null);
  const measure = () => field.current?.measureInWindow((x, y, width) => setPlace({ x, y, width }));
  useLayoutEffect(measure, [caretY]);
  useScrollSubscription(measure);
  // Nothing can be placed before the first measurement, which the layout effect requests.
  if (!place) return null;

  // Three people give 3 * 44 + 2 = 134, where 2 is for the borders; five would give 222 and are
  // capped at 200. An empty list keeps one row for the spinner.
  const height = Math.min(TALLEST, Math.max(1, people.length) * ROW + 2);
  const below = place.y + caretY + GAP;
  // With below = 558, height 134, a window of 900 and a keyboard of 300, 692 exceeds 600. The list
  // moves to 558 - 134 - 22 - 8 = 394 and ends at 528, which is 4 above the caret's line.
  const top = below + height > windowHeight - keyboard ? below - height - LINE - 2 * GAP : below;
  return (
    <Portal layer="sheet">
      <View {...keepsFocus} style={[styles.box, { top, left: place.x, width: place.width }]}>
        <ScrollView id={MENTION_LIST_ID} role="menu" keyboardShouldPersistTaps="handled" style={{ maxHeight: TALLEST }}>
          {people.map(({ _id, username, cover, verifiedCreator }) => (
            <PressableElement
              key={_id}
              accessibilityRole="menuitem"
              label={`@${username}`}
              onPress={() => onPick(username)}
              style={styles.row}
            >
              <Avatar cover={cover} size={28} />
              <Text numberOfLines={1} style={styles.name}>
                @{username}
              </Text>
              {verifiedCreator && <MaterialIcons name="verified" size={16} color={palette.blue[100]} />}
            </PressableElement>
          ))}
          {isLoading && <Spinner alone style={styles.row} />}
        </ScrollView>
      </View>
    </Portal>
  );
}

/**
 * Preventing the default of mousedown leaves the focus in the field, so a click on a row does not
 * blur it and close the list first.
 */
const keepsFocus: object = { onMouseDown: (event: Event) => event.preventDefault() };

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.navy[650],
    boxShadow: `0 12px 32px ${palette.blackAlpha[60]}`,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: ROW, paddingHorizontal: 12 },
  name: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.white },
});
