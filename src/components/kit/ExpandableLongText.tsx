import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TextLink } from './TextLink';

const COLLAPSED_HEIGHT_PX = 252;
/**
 * In pixels. If a text exceeds the limit by less than this, it is shown completely, because the "more" link would need
 * the same space.
 */
const SPARE = 44;

export function ExpandableLongText({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const [height, setHeight] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const isHigh = height > COLLAPSED_HEIGHT_PX + SPARE;
  return (
    <View>
      <View
        style={!isOpen && { maxHeight: isHigh ? COLLAPSED_HEIGHT_PX : COLLAPSED_HEIGHT_PX + SPARE, overflow: 'hidden' }}
      >
        <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.whole}>
          {children}
        </View>
      </View>
      {isHigh && (
        <TextLink label={t(isOpen ? 'common.showLess' : 'common.showMore')} onPress={() => setOpen(!isOpen)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flexShrink: 0 } });
