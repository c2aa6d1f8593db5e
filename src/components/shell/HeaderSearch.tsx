/*
 * Shows a search field that keeps its text in local state until it is submitted, then opens the
 * explore page with the text as a route parameter.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TextInput, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';

export function HeaderSearch({ width }: { width: number }) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  // Surrounding spaces are removed first, so "  cats " searches for "cats", while a field with
  // only spaces neither navigates nor changes. The field is emptied after navigating, ready for
  // the next search.
  const search = () => {
    const searchTerm = text.trim();
    if (!searchTerm) return;
    router.navigate({ pathname: '/explore', params: { searchTerm } });
    setText('');
  };
  return (
    <View style={[styles.box, { width }]}>
      <Ionicons name="search" size={16} color={palette.whiteAlpha[60]} />
      <TextInput
        value={text}
        onChangeText={setText}
        onSubmitEditing={search}
        returnKeyType="search"
        placeholder={t('explore.searchPlaceholder')}
        placeholderTextColor={palette.whiteAlpha[50]}
        accessibilityLabel={t('explore.searchPlaceholder')}
        style={styles.input}
      />
    </View>
  );
}

/**
 * The box can shrink below the width it is given, but not below 140 pixels. The input's zero
 * minimum width lets it give way inside the box instead of pushing past the border.
 */
const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    minWidth: 140,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.whiteAlpha[6],
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: palette.white,
    fontFamily: 'Poppins-Regular',
    fontSize: TEXT_SIZES[13].fontSize,
    ...webStyle({ textOverflow: 'ellipsis' }),
  },
});
