import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { useChat } from './ChatContext';

/** Held, it shows the art behind the messages. */
export function PeekButton() {
  const { t } = useTranslation();
  const { setTemporaryHide } = useChat();
  return (
    <Press
      label={t('chat.peek')}
      onPressIn={() => setTemporaryHide(true)}
      onPressOut={() => setTemporaryHide(false)}
      onLongPress={() => {}}
      style={styles.area}
    >
      <View style={styles.circle}>
        <MaterialIcons name="visibility" size={20} color={palette.white} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', right: 0, bottom: 250, zIndex: 100, margin: 20, opacity: 0.3 },
  circle: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: '#423f3e',
  },
});
