/*
 * Draws one tab per notification category, with the unread count as a badge on each. The parent
 * owns the selected tab and learns of presses through onSelect, while the counts come straight
 * from the store.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { NOTIFICATION_CATEGORIES, type NotificationCategory } from '@/constants/notifications';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatLabelWithinSentence } from '@/helpers/text/letterCase';
import { useAppSelector } from '@/redux/store';
import { NotificationBadge } from './NotificationBadge';

interface Props {
  selected: NotificationCategory;
  onSelect: (tab: NotificationCategory) => void;
  /**
   * Breaks the tabs into several lines instead of scrolling them sideways.
   */
  wraps?: boolean;
}

export function NotificationTabs({ selected, onSelect, wraps = false }: Props) {
  const { t } = useTranslation();
  const counts = useAppSelector(state => state.app.notifications);
  const tabs = NOTIFICATION_CATEGORIES.map(tab => {
    const label = t(`notification.categories.${tab}`);
    // The store keeps the overall count under "total", so the "all" tab needs this mapping; the
    // other tabs use their own name.
    const count = counts[tab === 'all' ? 'total' : tab];
    const isSelected = tab === selected;
    // The badge sits beside the pressable element, because the tab hides its overflow and would
    // clip it. Screen readers skip the badge, so the label carries the number: a count of 3 adds
    // ", 3" and the word for unread, and a count of 0 adds nothing.
    return (
      <View key={tab}>
        <PressableElement
          label={count > 0 ? `${label}, ${count} ${formatLabelWithinSentence(t('notification.unread'))}` : label}
          accessibilityState={{ selected: isSelected }}
          hitSlop={{ top: 4, bottom: 4 }}
          onPress={() => onSelect(tab)}
          style={[styles.tab, isSelected && styles.selected]}
        >
          {isSelected && (
            <LinearGradient
              colors={gradients.darkBlueToIndigo}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={StyleSheet.absoluteFill}
            />
          )}
          <Text style={[styles.text, isSelected && styles.bold]}>{label}</Text>
        </PressableElement>
        <NotificationBadge count={count} style={styles.badge} />
      </View>
    );
  });
  if (wraps) return <View style={[styles.row, styles.wrapped]}>{tabs}</View>;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.bar} contentContainerStyle={styles.row}>
      {tabs}
    </ScrollView>
  );
}

/**
 * The selected tab keeps its border but makes it transparent, so its size doesn't change on
 * selection. The row's vertical padding of 12 leaves room for the badges, which stick out by 6 at
 * the top. The bar may not grow, as a horizontal ScrollView would otherwise take up free height.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingVertical: 12 },
  wrapped: { flexWrap: 'wrap' },
  tab: {
    minHeight: 36,
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: 16,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[15],
  },
  selected: { borderColor: palette.transparent },
  text: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Regular' },
  bold: { fontFamily: 'Roboto-Bold' },
  badge: { top: -6, right: -4, backgroundColor: palette.red[500] },
});
