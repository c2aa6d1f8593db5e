/*
 * Offers three ways to pass on a profile, laid out side by side as cards of the same shape.
 * Sharing is handed to the caller through `onShare`, while copying is done here with the given
 * `link`. The image card just shows a message, whose text depends on whether the code runs on the
 * web. `Way` draws a card from its props and holds no state.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';
import { copyTextAndShowResult } from '@/services/copyTextAndShowResult';
import { showMessage } from '@/services/dialogs';
import { panelStyles } from './panelStyles';

interface Props {
  username: string;
  link: string;
  /**
   * Runs when the first card is pressed. The panel neither waits for it nor shows its outcome, so
   * the caller has to report success or failure.
   */
  onShare: () => void;
}

export function ShareProfilePanel({ username, link, onShare }: Props) {
  const { t } = useTranslation();
  // The translated text is passed along with the link, because the helper both copies and tells
  // the user the result.
  const copy = () => copyTextAndShowResult(link, t('common.linkCopied'));
  return (
    <View style={panelStyles.panel}>
      <Text accessibilityRole="header" style={panelStyles.title}>
        {t('profile.shareProfile')}
      </Text>
      <Text style={panelStyles.subtitle}>{t('profile.shareProfileSubtitle', { username })}</Text>
      <View style={styles.ways}>
        <Way icon="share-social" title={t('common.share')} text={t('profile.shareViaApps')} onPress={onShare} />
        <Way icon="link" title={t('common.copyLink')} text={t('profile.shareCopyDesc')} onPress={copy} />
        <Way
          icon="image"
          title={t('common.shareAsImage')}
          text={t('profile.shareImageDesc')}
          onPress={() => showMessage(t(IS_WEB ? 'common.featureOnlyInApp' : 'common.featureComingSoon'), 'info')}
        />
      </View>
    </View>
  );
}

interface WayProps {
  /**
   * Taken from the props of `Ionicons`, so a misspelled icon name fails at type checking instead
   * of showing a wrong glyph.
   */
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  text: string;
  onPress: () => void;
}

const Way = ({ icon, title, text, onPress }: WayProps) => (
  <PressableElement onPress={onPress} style={styles.way}>
    <View style={styles.tile}>
      <Ionicons aria-hidden name={icon} size={30} color={palette.white} />
    </View>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
  </PressableElement>
);

/**
 * `flex: 1` gives the cards equal widths whatever their text. In a panel at its full 720, the
 * padding leaves 680, the two gaps take 32, and the cards get 216 each.
 */
const styles = StyleSheet.create({
  ways: { flexDirection: 'row', gap: 16 },
  way: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    padding: 18,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[5],
  },
  tile: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: palette.indigo[525],
  },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Medium', textAlign: 'center' },
  text: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], textAlign: 'center' },
});
