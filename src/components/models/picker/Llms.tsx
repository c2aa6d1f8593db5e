/*
 * Shows the screen on which a model is picked for a chat, for the defaults of new chats or as a
 * creator's recommendation. The props select the mode, and useModelPicker supplies the models, the
 * requirements and the action that makes the choice. At each render the models are filtered by
 * tier and provider, then grouped, and each group becomes a card that shows one of its models.
 * Local state holds only the filters and the variants on view; looking at another variant chooses
 * nothing until the card's choose action runs.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Href, router, Stack } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { BalancePills } from '@/components/kit/credit/BalancePills';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { HeaderBackButton } from '@/components/shell/HeaderBackButton';
import { SITE } from '@/config/platform';
import { HELP_PAGE_URLS } from '@/constants/links';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { MAX_WIDTH } from '@/constants/window';
import { openLink } from '@/services/openLink';
import type { LlmModel } from '@/types/llm';
import { AutomaticModelCard } from './AutomaticModelCard';
import { ModelFilters } from './ModelFilters';
import { ModelGroupCard } from './ModelGroupCard';
import {
  chooseModelGroupBadge,
  chooseModelToShowInGroup,
  filterModels,
  getModelReviewKey,
  groupModels,
  type ModelRequirements,
  type ModelTierFilter,
} from './modelPickerRules';
import { useModelPicker } from './useModelPicker';

interface Props {
  /** Selects the default model for new chats. */
  defaultPicker?: boolean;
  /** Selects the model that a creator recommends for a story. */
  creatorPicker?: boolean;
}

export function Llms({ defaultPicker = false, creatorPicker = false }: Props) {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  // If both flags are set, the creator mode wins; with neither, the picker works for a chat.
  const picker = useModelPicker(creatorPicker ? 'creator' : defaultPicker ? 'defaults' : 'chat');
  const { mode, needs, loaded, markedId, advice } = picker;
  // The function runs only at the first render, so the picker's type sets the starting tab and
  // doesn't override the user's later choice.
  const [tier, setTier] = useState(() => tierOf(picker.type));
  const [provider, setProvider] = useState('all');
  // Maps a group's key to the _id of the variant that the user last switched to. Groups without an
  // entry leave the decision to chooseModelToShowInGroup.
  const [chosen, setChosen] = useState<Readonly<Record<string, string>>>({});

  // Filtering comes before grouping, so the cards are built only from models that passed. The same
  // result also supplies the providers offered in the filter row.
  const found = filterModels(picker.models, needs, { tier, provider });
  const groups = groupModels(found.models);
  const cards = groups.map(group => {
    // The card, its badge, the choice and the reviews link all use this one model, so that the
    // actions apply to the variant the user sees.
    const llm = chooseModelToShowInGroup(group, chosen[group.key], markedId);
    return (
      <ModelGroupCard
        key={group.key}
        group={group}
        shown={llm}
        mark={chooseModelGroupBadge(group, llm, { currentId: markedId, advice, isMaster: needs.isMaster })}
        isMaster={needs.isMaster}
        onChoose={() => void picker.choose(llm)}
        onShow={({ _id }) => setChosen({ ...chosen, [group.key]: _id })}
        onReviews={() => router.push(reviewsOf(picker.path, llm))}
      />
    );
  });
  // Cards alternate between the columns so that their order reads from left to right: of five
  // cards, the left column gets numbers 0, 2 and 4 and the right one 1 and 3. Because each column
  // is stacked separately, a tall card leaves no gap beside it.
  const columns = isDesktopLayout
    ? [cards.filter((_, i) => i % 2 === 0), cards.filter((_, i) => i % 2 === 1)]
    : [cards];
  // The order of the cases below matters. Cards win over every other state, so models already on
  // screen stay there during a reload or after an error. Without cards, loading comes first, then
  // the request to sign in, then the error, and only then the message that no models match.
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          title: t(needs.isMaster ? 'chatSettings.llms.masterTitle' : 'chatSettings.llms.selectModel'),
          headerTitle: t('title.llm'),
          headerLeft: () => <HeaderBackButton fallback={picker.home as Href} />,
          headerRight: () => <HeaderRight />,
        }}
      />
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { maxWidth: isDesktopLayout ? 1120 : MAX_WIDTH, paddingBottom: bottom + 20 },
        ]}
      >
        <HiddenModelsNotice needs={needs} />
        {!needs.isMaster && (
          <ModelFilters
            hidePremium={creatorPicker}
            tier={tier}
            onTier={next => {
              // The provider must be reset together with the tier, because the new tier may have
              // no models from it, which would leave an empty list.
              setTier(next);
              setProvider('all');
            }}
            providers={found.providers}
            provider={provider}
            onProvider={setProvider}
          />
        )}
        {(mode === 'defaults' || mode === 'creator') && (
          <AutomaticModelCard
            isCurrent={!picker.currentId}
            isAdvice={creatorPicker}
            onPress={() => void picker.choose(null)}
          />
        )}
        {cards.length > 0 ? (
          <View style={styles.columns}>
            {columns.map((column, i) => (
              <View key={String(i)} style={styles.column}>
                {column}
              </View>
            ))}
          </View>
        ) : loaded.isLoading ? (
          <Spinner alone size="large" style={styles.loading} />
        ) : picker.isSignedOut ? (
          <EmptyListMessage picture={curious} text={t('chat.signInFirst')}>
            <PillButton label={t('common.login')} onPress={() => picker.choose(null)} style={styles.login} />
          </EmptyListMessage>
        ) : loaded.error ? (
          <LoadErrorMessage error={loaded.error} retry={loaded.reload} />
        ) : (
          <Text role="status" style={styles.none}>
            {t('chatSettings.llms.noModels')}
          </Text>
        )}
      </ScrollView>
    </BodyContainer>
  );
}

export const DefaultChatSettingsLlms = () => <Llms defaultPicker />;
export const StorylineLlmPicker = () => <Llms creatorPicker />;

/**
 * The free tier counts only where the site has free models, the same condition under which
 * ModelFilters offers its tab. Being declared below the component is no problem, since the list is
 * first read when the component renders.
 */
const TIERS: readonly ModelTierFilter[] = ['standard', 'premium', ...(SITE.freeModels ? ['free' as const] : [])];
/**
 * Types without a tier of their own, and a missing type, start on 'all'. For example, 'free' gives
 * 'all' if SITE.freeModels is off.
 */
const tierOf = (type: string | undefined): ModelTierFilter => TIERS.find(tier => tier === type) ?? 'all';

/**
 * The key must fit into one path segment, so it is encoded: a key like "a/b" becomes "a%2Fb"
 * instead of adding a level to the path. The name and icon travel as parameters, with an empty
 * string for a missing icon.
 */
const reviewsOf = (path: string, llm: LlmModel) =>
  ({
    pathname: `${path}/reviews/${encodeURIComponent(getModelReviewKey(llm))}`,
    params: { name: llm.name, iconUrl: llm.iconUrl ?? '' },
  }) as Href;

/**
 * The help button appears only if a help page for models is configured; the balance is shown
 * either way.
 */
function HeaderRight() {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <BalancePills />
      {HELP_PAGE_URLS.models && (
        <PressableElement
          label={t('chatSettings.llms.aboutModels')}
          accessibilityRole="link"
          onPress={() => openLink(HELP_PAGE_URLS.models!)}
          style={styles.help}
        >
          <MaterialCommunityIcons name="help-circle-outline" size={22} color={palette.white} />
        </PressableElement>
      )}
    </View>
  );
}

/**
 * Shows at most one notice, even if several requirements apply.
 */
function HiddenModelsNotice({ needs }: { needs: ModelRequirements }) {
  const { t } = useTranslation();
  const { isMaster, isAgentic, wantsFunctions, requiresFunctions } = needs;
  // The first match wins, from top to bottom: with both isMaster and requiresFunctions set, only
  // 'masterNotice' appears. The icon below follows the same split, with the hat for the first two
  // cases.
  const text =
    (isMaster && 'masterNotice') ||
    (isAgentic && 'agenticNotice') ||
    (wantsFunctions && 'fnPickerNotice') ||
    (requiresFunctions && 'requiredFunctionNotice');
  if (!text) return null;
  return (
    <View style={styles.notice}>
      <MaterialCommunityIcons
        name={isMaster || isAgentic ? 'wizard-hat' : 'function-variant'}
        size={20}
        color={palette.pink[250]}
      />
      <Text style={styles.noticeText}>{t(`chatSettings.llms.${text}`)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', alignSelf: 'center', gap: 16, paddingHorizontal: 12, paddingTop: 8 },
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1, gap: 16 },
  loading: { marginTop: 60 },
  login: { minWidth: 220 },
  none: { ...TEXT_SIZES[15], marginTop: 40, color: palette.blueGray[200], textAlign: 'center' },
  header: { flexDirection: 'row', alignItems: 'center', paddingRight: 4 },
  help: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: palette.pinkAlpha[10],
  },
  noticeText: { ...TEXT_SIZES[14], flex: 1, color: palette.pink[250] },
});
