/*
 * Sets up the navigation stack of the model picker: the model list and the reviews of a model
 * group, with shared options and translated titles.
 */
import { Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { stackOptions } from '@/components/shell/stackOptions';

export function LLMPickerStackLayout() {
  const { t } = useTranslation();
  return (
    <Stack screenOptions={stackOptions}>
      <Stack.Screen name="index" options={{ title: t('title.llm') }} />
      <Stack.Screen name="reviews/[modelGroup]" options={{ title: t('title.llmReviews') }} />
    </Stack>
  );
}
