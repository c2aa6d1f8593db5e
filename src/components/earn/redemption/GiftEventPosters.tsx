/*
 * Shows the posters of a gift event one at a time, with buttons to step through them if there are
 * several. The list is derived anew from the event on each render, and the only state is the index
 * that was last chosen.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import type { GiftEvent } from '@/types/redemption';
import { listGiftEventPosters } from './giftRules';

export function GiftEventPosters({ event }: { event: GiftEvent }) {
  const { t } = useTranslation();
  const posters = listGiftEventPosters(event);
  const [chosen, setChosen] = useState(0);
  // The event can change while a later poster is chosen, so the index is capped: chosen 2 with two
  // posters left gives 1. Without posters it becomes -1, shown is undefined and nothing is
  // rendered. The buttons step from this capped index, not from chosen.
  const at = Math.min(chosen, posters.length - 1);
  const shown = posters[at];
  if (!shown) return null;
  return (
    <View style={styles.posters}>
      <Picture source={shown.url} alt={shown.label} contentFit="contain" style={styles.poster} />
      {posters.length > 1 && (
        <View style={styles.row}>
          <IconButton
            icon="chevron-back"
            label={t('common.previous')}
            disabled={at === 0}
            onPress={() => setChosen(at - 1)}
          />
          <StyledText aria-live="polite" numberOfLines={3} style={styles.label}>
            {shown.label}
          </StyledText>
          <IconButton
            icon="chevron-forward"
            label={t('common.next')}
            disabled={at === posters.length - 1}
            onPress={() => setChosen(at + 1)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  posters: { width: '100%', gap: 4 },
  poster: { width: '100%', aspectRatio: 3 / 4, borderRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, textAlign: 'center' },
});
