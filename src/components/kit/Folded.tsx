import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TextLink } from './TextLink';

/** Some twelve lines of what people write to each other. */
const HIGH = 252;
/** What is no more than this above it is shown at once: the link would take as much. */
const SPARE = 44;

/** What others have written, as high as most of it is. Whoever wants to read on opens the rest. */
export function Folded({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const [height, setHeight] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const isHigh = height > HIGH + SPARE;
  return (
    <View>
      <View style={!isOpen && { maxHeight: isHigh ? HIGH : HIGH + SPARE, overflow: 'hidden' }}>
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
