/*
 * Shows the tier tabs and, below them, the provider buttons with a switch for caching information.
 * The tier and provider belong to the parent, which gets each change through a callback and passes
 * the new value back. The caching switch instead writes to the settings in the store, where
 * ModelPriceTier reads it, so it affects prices without going through the parent.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { PressableElement } from '@/components/kit/PressableElement';
import { TabTitles } from '@/components/kit/tabs/TabTitles';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { setShowCachingInfo } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import type { ModelTierFilter } from './modelPickerRules';

interface Props {
  /** Hides models that need paid credits, because creators can't recommend them. */
  hidePremium: boolean;
  tier: ModelTierFilter;
  onTier: (tier: ModelTierFilter) => void;
  /**
   * If this is empty, the whole second row disappears, including the caching switch.
   */
  providers: readonly string[];
  /**
   * One of the providers or 'all', which is reserved for no restriction and so can't serve as a
   * provider's name.
   */
  provider: string;
  onProvider: (provider: string) => void;
}

/**
 * The name needs at least one character, or reading its first letter would fail. The rest stays as
 * it is, so "fooBar" becomes "FooBar".
 */
const capitalised = (name: string) => name[0]!.toUpperCase() + name.slice(1);

export function ModelFilters({ hidePremium, tier, onTier, providers, provider, onProvider }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showsCaching = useAppSelector(({ setting }) => setting.chat.showCachingInfo);
  // The premium and free tabs are spread in from arrays that may be empty, so that a tab that
  // doesn't apply leaves no gap in the list.
  const tiers: { key: ModelTierFilter; title: string }[] = [
    { key: 'all', title: t('chatSettings.llms.filterAll') },
    { key: 'standard', title: t('chatSettings.llms.filterStandard') },
    ...(hidePremium ? [] : [{ key: 'premium' as const, title: t('chatSettings.llms.filterPremium') }]),
    ...(SITE.freeModels ? [{ key: 'free' as const, title: t('chatSettings.llms.filterFree') }] : []),
  ];
  // Pressing the selected provider again clears the filter: if provider is "foo", a press on "foo"
  // reports 'all', while a press on "bar" reports "bar".
  return (
    <View style={styles.filters}>
      <TabTitles tabs={tiers} value={tier} onChange={onTier} />
      {providers.length > 0 && (
        <View style={styles.line}>
          <View style={styles.makers}>
            <SingleChoiceButtons
              label={t('chatSettings.llms.makers')}
              value={provider}
              onChange={key => onProvider(key === provider ? 'all' : key)}
              options={[
                { key: 'all', title: t('chatSettings.llms.filterAll') },
                ...providers.map(key => ({ key, title: capitalised(key) })),
              ]}
            />
          </View>
          <PressableElement
            label={t('chatSettings.llms.cachingInfo')}
            accessibilityState={{ selected: showsCaching }}
            onPress={() => dispatch(setShowCachingInfo(!showsCaching))}
            style={styles.toggle}
          >
            <MaterialCommunityIcons
              name={showsCaching ? 'text-box' : 'text-box-outline'}
              size={22}
              color={showsCaching ? palette.pink[250] : palette.gray[400]}
            />
          </PressableElement>
        </View>
      )}
    </View>
  );
}

/**
 * The row aligns its children at the top, so the caching switch stays level with the first line of
 * provider buttons if they need several lines.
 */
const styles = StyleSheet.create({
  filters: { gap: 14 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  makers: { flex: 1 },
  toggle: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
