/*
 * Draws the picture at the head of the shop, with either the account chip or a roadmap button in
 * its corner. The mode comes from whether the user has just bought something and whether they are
 * a paying user, and it is passed with the hour and the visit's `art` number to the picture
 * chooser. For returning customers a timer switches the picture once, a few seconds after the shop
 * opens.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getAvatarColor } from '@/helpers/text/markdownToPlainText';
import { useAppSelector } from '@/redux/store';
import { chooseStoreHeroPicture } from './storePictures';

const GREETED_AFTER_MS = 3000;

interface Props {
  /**
   * Stays the same across renders, so the choice within one set of pictures doesn't jump when the
   * component renders again.
   */
  art: number;
  /** The user has bought something during this visit. */
  isThanked: boolean;
  style?: StyleProp<ViewStyle>;
}

export function StoreHero({ art, isThanked, style }: Props) {
  const { t } = useTranslation();
  const isPaying = useAppSelector(({ auth }) => Boolean(auth.user?.isPaying));
  // Never set back to false, so the greeting stays for as long as the component is mounted.
  const [isGreeted, setGreeted] = useState(false);
  // Thanks take precedence, so a paying user who buys again sees the thank-you picture and not the
  // greeting.
  const mode = isThanked ? 'thankYou' : isPaying ? 'welcomeBack' : 'hourly';
  useEffect(() => {
    if (mode !== 'welcomeBack') return;
    const timer = setTimeout(() => setGreeted(true), GREETED_AFTER_MS);
    // If the user buys something within the three seconds, the mode changes and this cancels the
    // pending greeting. It also stops the timer when the shop closes.
    return () => clearTimeout(timer);
  }, [mode]);
  // The hour is read while rendering, and no timer follows the clock, so the hourly picture
  // changes only when something else causes a render.
  return (
    <View style={style}>
      <Picture
        source={chooseStoreHeroPicture(mode, { art, hour: new Date().getHours(), isGreeted })}
        contentPosition="bottom"
        transition={200}
        style={styles.picture}
      />
      {!isThanked && <AccountChip />}
      {isThanked && SITE.roadmap && (
        <PillButton
          label={t('profile.roadmap')}
          icon={<Ionicons name="rocket-outline" size={18} color={palette.white} />}
          onPress={() => router.push('/roadmap')}
          style={styles.roadmap}
        />
      )}
    </View>
  );
}

function AccountChip() {
  const user = useAppSelector(({ auth }) => auth.user);
  if (!user) return null;
  // A user without a username gets an empty name, and the letter in the circle then falls back to
  // a question mark.
  const name = user.username ?? '';
  return (
    <View style={styles.chip}>
      {user.cover?.url ? (
        <Picture source={user.cover.url} style={styles.face} />
      ) : (
        <View style={[styles.face, { backgroundColor: getAvatarColor(name, 0) }]}>
          <Text aria-hidden style={styles.letter}>
            {name.charAt(0).toUpperCase() || '?'}
          </Text>
        </View>
      )}
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

/**
 * `roadmap` and `chip` take the same corner. They don't overlap because `isThanked` shows the chip
 * only when false and the button only when true.
 */
const styles = StyleSheet.create({
  picture: StyleSheet.absoluteFill,
  roadmap: { position: 'absolute', right: 12, bottom: 12 },
  chip: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '60%',
    padding: 4,
    paddingRight: 12,
    borderRadius: 16,
    backgroundColor: palette.darkNavyAlpha[80],
  },
  face: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 99 },
  letter: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Bold', fontWeight: 'bold' },
  name: { ...TEXT_SIZES[13], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
});
