/*
 * Shows how many tokens a text has, optionally against a maximum.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { TEXT_STYLES } from '@/constants/textSizes';
import { useTokenCount } from './useTokenCount';

export function TokenCount({ text, max }: { text: string; max?: number }) {
  const { t } = useTranslation();
  const count = useTokenCount(text);
  // A count of 0 hides the line, even with a `max`. Exactly `max` is still within the limit: with
  // 100, the colour changes at 101.
  if (!count) return null;
  return (
    <Text style={[styles.count, max !== undefined && count > max && styles.over]}>
      {t('form.tokens')}: {count}
      {max !== undefined && ` / ${max}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  count: { ...TEXT_STYLES.small, fontVariant: ['tabular-nums'] },
  over: { color: '#f87171' },
});
