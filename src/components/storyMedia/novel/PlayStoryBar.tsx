/*
 * Draws a floating bar across the bottom of its container that invites the reader to start the
 * story. The wide left part runs onPress and the cross runs onHide. The bar holds no state of its
 * own, so it stays on screen until the parent stops rendering it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';

export function PlayStoryBar({ onPress, onHide }: { onPress?: () => void; onHide: () => void }) {
  const { t } = useTranslation();
  // The system inset is added to the gap, so a device with an inset of 34 places the bar 42 px
  // above the edge and one without any places it at 8.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.rim, { bottom: bottom + 8 }]}>
      <View style={styles.bar}>
        <PressableElement onPress={onPress} style={styles.way}>
          <Text numberOfLines={1} style={styles.label}>
            {t('visualNovel.startJourneyNow')}
          </Text>
          <Ionicons aria-hidden name="arrow-forward" size={17} color={palette.white} />
        </PressableElement>
        <PressableElement label={t('common.close')} onPress={onHide} style={styles.close}>
          <Ionicons name="close" size={18} color={palette.whiteAlpha[80]} />
        </PressableElement>
      </View>
    </View>
  );
}

/**
 * The rim has no border. Its gradient shows through the 1.5 px of padding around the nearly opaque
 * bar. The paddingLeft of 40 in way roughly balances the 44 px close button, which keeps the label
 * close to the middle of the whole bar.
 */
const styles = StyleSheet.create({
  rim: {
    position: 'absolute',
    left: 15,
    right: 15,
    zIndex: 4,
    padding: 1.5,
    borderRadius: 99,
    ...gradientStyle('to right', palette.pink[250], palette.blue[75]),
  },
  bar: { height: 40, flexDirection: 'row', borderRadius: 99, backgroundColor: 'rgba(16,10,28,0.88)' },
  way: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingLeft: 40 },
  label: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.white, fontWeight: '600' },
  close: { width: 44, alignItems: 'center', justifyContent: 'center' },
});
