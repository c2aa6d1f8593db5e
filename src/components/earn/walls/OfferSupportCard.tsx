/*
 * Shows a card that unfolds to a button leading to the support page for offers. The address is
 * fetched when the card is first opened and kept while the card is mounted, so later openings
 * reuse it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import { openLink } from '@/services/openLink';

export function OfferSupportCard() {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const [url, setUrl] = useState<string>();

  // `isOpen` still holds the value from before this press, so the first check skips loading when
  // the card is being closed. The other two avoid a second request once the address is known or
  // while one is under way.
  async function toggle() {
    setOpen(!isOpen);
    if (isOpen || url || isLoading) return;
    setLoading(true);
    try {
      // An empty address becomes undefined like a missing one: the button stays disabled, and the
      // next opening asks again.
      setUrl((await api.get('torox/support')).data?.url || undefined);
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
    // Also reached after a failed request, because the error is caught above. Otherwise
    // `isLoading` would stay true and block each later try.
    setLoading(false);
  }
  return (
    <View style={styles.card}>
      <PressableElement accessibilityState={{ expanded: isOpen }} onPress={toggle} style={styles.head}>
        <GlyphIcon glyph={['community', 'lifebuoy']} size={22} color={palette.blue[100]} />
        <StyledText size="label" style={styles.title}>
          {t('offers.supportTitle')}
        </StyledText>
        <Ionicons aria-hidden name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={palette.whiteAlpha[70]} />
      </PressableElement>
      {isOpen && (
        <View style={styles.body}>
          <StyledText size="note">{t('offers.supportBody')}</StyledText>
          <PillButton
            label={t('offers.supportOpen')}
            icon={<GlyphIcon glyph={['community', 'open-in-new']} size={18} color={palette.white} />}
            busy={isLoading}
            disabled={!url}
            onPress={() => url && openLink(url)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, borderWidth: 1, borderColor: palette.blueAlpha[20], backgroundColor: palette.navy[650] },
  head: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14 },
  title: { flex: 1 },
  body: { gap: 14, paddingHorizontal: 14, paddingBottom: 14 },
});
