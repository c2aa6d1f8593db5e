import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { countTokens } from '@/helpers/text/tokens';
import { useTokenizerReady } from './useTokenizerReady';

/** Counting takes longer than a key may: a long text is counted when the typing rests. */
const MS_A_CHARACTER = 0.02;

/** What a text takes of the storyteller's memory, in red above `max`. */
export function TokenCount({ text, max }: { text: string; max?: number }) {
  const { t } = useTranslation();
  const isReady = useTokenizerReady();
  const [counted, setCounted] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setCounted(text), text.length * MS_A_CHARACTER);
    return () => clearTimeout(timer);
  }, [text]);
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
