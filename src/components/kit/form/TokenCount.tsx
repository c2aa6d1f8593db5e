import { useDeferredValue } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { countTokens } from '@/helpers/text/tokens';
import { useTokenizerReady } from '../useTokenizerReady';

/** What a text takes of the storyteller's memory, in red above `max`. It follows the typing when there is time. */
export function TokenCount({ text, max }: { text: string; max?: number }) {
  const { t } = useTranslation();
  const isReady = useTokenizerReady();
  const counted = useDeferredValue(text);
  const count = isReady ? countTokens(counted) : 0;
  if (!count) return null;
  return (
    <Text style={[styles.count, max !== undefined && count > max && styles.over]}>
      {t('form.tokens')}: {count}
      {max !== undefined && ` / ${max}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  count: { color: palette.whiteAlpha[60], fontSize: 12, lineHeight: 18, fontVariant: ['tabular-nums'] },
  over: { color: '#f87171' },
});
