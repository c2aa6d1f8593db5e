/*
 * Thanks the user after a purchase with a picture, a random joke and a random reason why the
 * purchase matters. The joke and the reason are drawn once on mount, and their numbers complete
 * the translation keys. If the reason has a link, the button closes the dialog and follows it;
 * otherwise the button only closes the dialog.
 */
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { openLink } from '@/services/openLink';
import { chooseThankYouPicture } from './storePictures';
import { rollThankYouPick } from './thankYou';

export function ThankYouDialog({ art, onClose }: { art: number; onClose: () => void }) {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  // The function itself is passed, so it runs only for the first render and the text doesn't
  // change while the dialog is open. A new draw needs a new mount, which `StoreScreen` causes by
  // changing the key.
  const [{ gag, why }] = useState(rollThankYouPick);
  const { link } = why;
  const follow = () => {
    // Closes first, so the dialog isn't left open above the page that follows or waiting when the
    // user comes back.
    onClose();
    // A leading slash marks a route of the app, such as `/roadmap`, which goes to the router.
    // Other links go to `openLink`, and a missing link does nothing.
    if (link?.startsWith('/')) router.push(link as Href);
    else if (link) openLink(link);
  };
  return (
    <ReusableModal visible onClose={onClose} title={t('store.thankYouTitle')} autoHeight maxWidth={680}>
      <View style={isDesktopLayout ? styles.wide : styles.narrow}>
        <Picture
          source={chooseThankYouPicture(art)}
          transition={200}
          style={isDesktopLayout ? styles.high : styles.broad}
        />
        <View style={[styles.words, isDesktopLayout && styles.beside]}>
          <StyledText size="title">{t(`store.thankYouGag${gag}`)}</StyledText>
          <Text style={styles.why}>{t(`store.thankYouWhy${why.number}`)}</Text>
          {link ? (
            <PillButton label={t(`store.thankYouWhyButton${why.number}`)} onPress={follow} />
          ) : (
            <PillButton label={t('common.close')} onPress={onClose} />
          )}
        </View>
      </View>
    </ReusableModal>
  );
}

/**
 * `narrow` and `broad` stack a full-width picture above the text, while `wide`, `high` and
 * `beside` put a 300-wide portrait picture next to it.
 */
const styles = StyleSheet.create({
  narrow: { gap: 16, padding: 16, paddingTop: 0 },
  wide: { flexDirection: 'row', gap: 20, padding: 20, paddingTop: 0 },
  broad: { width: '100%', aspectRatio: 1.2, borderRadius: 16 },
  high: { width: 300, aspectRatio: 3 / 4, borderRadius: 16 },
  words: { gap: 14 },
  beside: { flex: 1, justifyContent: 'center' },
  why: { ...TEXT_SIZES[15], marginBottom: 6, color: palette.whiteAlpha[80] },
});
