import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Press } from '@/components/kit/Press';
import { gradients, palette } from '@/constants/palette';
import { hasScreen } from '@/constants/screens';

interface Shortcut {
  icon: keyof typeof Ionicons.glyphMap;
  /** Texts. */
  caption: string;
  title: string;
  screen: string;
}

const create = 'creation.create';
const SHORTCUTS: Record<'image' | 'video', readonly Shortcut[]> = {
  image: [
    { icon: 'sparkles', caption: create, title: 'gallery.generateImage', screen: 'creation/generate-image' },
    { icon: 'create', caption: 'common.edit', title: 'gallery.editAIImage', screen: 'creation/edit-image' },
    {
      icon: 'cut',
      caption: 'common.remove',
      title: 'gallery.removeBackgroundButton',
      screen: 'creation/remove-background',
    },
  ],
  video: [
    { icon: 'videocam', caption: create, title: 'gallery.generateVideo', screen: 'creation/generate-video' },
    { icon: 'infinite', caption: create, title: 'gallery.generateLoopCover', screen: 'creation/generate-loop-cover' },
  ],
};

/** The ways from a gallery to where its pictures or films are made. */
export function CreationShortcuts({ mediaType }: { mediaType: 'image' | 'video' }) {
  const { t } = useTranslation();
  const shortcuts = SHORTCUTS[mediaType].filter(({ screen }) => hasScreen(screen));
  if (!shortcuts.length) return null;
  return (
    <View style={styles.row}>
      {shortcuts.map(({ icon, title, screen }) => (
        <Press key={screen} onPress={() => router.push(`/${screen}` as Href)} style={styles.shortcut}>
          <LinearGradient colors={gradients.darkBlueToIndigo} style={styles.face}>
            <Ionicons aria-hidden name={icon} size={20} color={palette.pink[250]} />
            <Text numberOfLines={2} style={styles.title}>
              {t(title)}
            </Text>
          </LinearGradient>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  shortcut: { flex: 1, minWidth: 0, height: 64, overflow: 'hidden', borderRadius: 16 },
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3, paddingHorizontal: 6 },
  title: { color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 13, lineHeight: 16, textAlign: 'center' },
});
