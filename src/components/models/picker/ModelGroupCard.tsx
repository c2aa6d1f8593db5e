/*
 * Draws one card of the model picker for a group of providers that serve the same model, with the
 * details of the member passed as shown. The card keeps no state of its own: provider chips report
 * a tap through onShow, and the new member comes back as a prop. A full-size pressable lies behind
 * the content and calls onChoose, while the reviews link and the chips handle their own presses.
 * Price, health, rating and ability lines appear only as far as the shown model has data for them.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ColouredDot, GlyphIcon } from '@/components/kit/Glyph';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { formatNumber } from '@/helpers/text/format';
import { discountPercentOfModel } from '@/helpers/text/llmPrices';
import { useAppSelector } from '@/redux/store';
import type { Glyph } from '@/types/glyph';
import type { LlmModel } from '@/types/llm';
import { ModelBadge } from '../ModelBadge';
import { ModelPriceTier } from '../ModelPriceTier';
import { getModelFrameColours, getModelHealthColor } from '../modelAppearance';
import { StarRating } from '../StarRating';
import { ModelHealthRow } from './ModelHealthRow';
import type { ModelGroup, ModelGroupBadge } from './modelPickerRules';

/**
 * The keys double as the last part of the translation key for the badge text, so a new badge needs
 * both a colour here and a text under chatSettings.llms.
 */
const MARK_COLORS: Readonly<Record<ModelGroupBadge, string>> = {
  current: palette.pink[100],
  creatorPick: palette.green[575],
  preferred: palette.orange[250],
};

/**
 * The shown model should be a member of the group, or no provider chip is checked.
 */
interface Props {
  group: ModelGroup;
  /** The provider's version of the model that the card shows. */
  shown: LlmModel;
  /**
   * Null leaves the badge out; "current" also marks the card as selected for screen readers.
   */
  mark: ModelGroupBadge | null;
  /** The card is shown in the picker for game masters. */
  isMaster: boolean;
  /**
   * Gets no argument, so the parent has to know which member is shown when the card is pressed.
   */
  onChoose: () => void;
  /**
   * Switches the card to another provider without choosing the model.
   */
  onShow: (llm: LlmModel) => void;
  onReviews: () => void;
}

/**
 * The pressable face comes first in the card, so everything after it is drawn on top. Parts with
 * the "still" style ignore touches and let them through to the face, which is how a tap on the
 * name or the prices selects the model. A new part without that style blocks the face beneath it.
 * Chips and the reviews link go without it because they need their own presses, and keeping them
 * beside the face avoids nesting one pressable in another.
 */
export function ModelGroupCard({ group, shown: llm, mark, isMaster, onChoose, onShow, onReviews }: Props) {
  const { t } = useTranslation();
  // Prices default to an empty list so that the tiers can be mapped without a check. Each tier is
  // keyed by its contextFrom, with 0 for a missing one, so two tiers of a model must not start at
  // the same context size.
  const { health, prices = [], reviewStats } = llm;
  // The same colours paint the card's border and the ring around the icon.
  const frame = getModelFrameColours(llm);
  // Compared with 0 in the markup rather than tested by itself, because a bare 0 would be rendered
  // as text, which React Native accepts only inside a Text element.
  const discount = discountPercentOfModel(llm);
  // There is no fallback from one description to the other: a game master model without a
  // dmDescription shows no description line.
  const description = isMaster ? llm.dmDescription : llm.description;
  // Stays 0 unless there is at least one rating. The footer relies on this when it reads
  // reviewStats without a check: a non-zero average proves that reviewStats exists. An average of
  // 4.36 is shown as 4.4 with the count in brackets, and 0 gives the text for no ratings.
  const averageRating = reviewStats?.totalRatings ? reviewStats.averageRating : 0;
  return (
    <LinearGradient colors={frame} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={styles.frame}>
      <View style={styles.card}>
        <PressableElement
          label={[t('chatSettings.llms.selectModel'), llm.name].filter(Boolean).join(', ')}
          accessibilityState={{ selected: mark === 'current' }}
          onPress={onChoose}
          style={styles.face}
        />
        {(discount > 0 || mark) && (
          <View style={[styles.badges, styles.still]}>
            {discount > 0 && (
              <ModelBadge color={palette.red[375]} text={t('common.percentOff', { percent: discount })} />
            )}
            {mark && <ModelBadge color={MARK_COLORS[mark]} text={t(`chatSettings.llms.${mark}`)} />}
          </View>
        )}
        <View style={[styles.head, styles.still]}>
          <LinearGradient colors={frame} style={styles.ring}>
            <Picture source={llm.iconUrl} contentFit="contain" style={styles.icon} />
          </LinearGradient>
          <View style={styles.words}>
            <View style={styles.nameLine}>
              {health && <ColouredDot color={getModelHealthColor(health.status)} size={9} />}
              <Text style={styles.name}>{llm.name ?? '...'}</Text>
              {llm.new && <ModelBadge color={palette.red[275]} text={t('chatSettings.llms.new')} />}
              {llm.premium && <ModelBadge color={palette.gold[400]} text={t('chatSettings.main.premium')} />}
              {llm.free && <ModelBadge color={palette.green[575]} text={t('chatSettings.main.free')} />}
            </View>
            {Boolean(description) && <StyledText>{description}</StyledText>}
            <Abilities llm={llm} />
          </View>
        </View>
        {group.members.length > 1 && <Providers members={group.members} shown={llm} onShow={onShow} />}
        <View style={[styles.facts, styles.still]}>
          {health && health.status !== 'no_data' && <ModelHealthRow health={health} />}
          {prices.map(tier => (
            <ModelPriceTier key={tier.contextFrom ?? 0} llm={llm} tier={tier} />
          ))}
          <View style={styles.spread}>
            <StyledText size="note">{t('chatSettings.llms.contextLimit')}</StyledText>
            <Text style={styles.figure}>{formatNumber(llm.contextLimit)}</Text>
          </View>
        </View>
        <View style={[styles.spread, styles.foot]}>
          <View style={[styles.rating, styles.still]}>
            <StarRating rating={averageRating} size={15} />
            <StyledText size="note">
              {averageRating
                ? `${averageRating.toFixed(1)} (${formatNumber(reviewStats!.totalRatings)})`
                : t('chatSettings.llms.noRatingsYetShort')}
            </StyledText>
          </View>
          <PressableElement
            label={[t('chatSettings.llms.reviews'), llm.name].filter(Boolean).join(', ')}
            accessibilityRole="link"
            onPress={onReviews}
            style={styles.link}
          >
            <Text style={styles.linkText}>{t('chatSettings.llms.reviews')}</Text>
            <Ionicons name="chevron-forward" size={16} color={palette.blue[100]} />
          </PressableElement>
        </View>
      </View>
    </LinearGradient>
  );
}

/**
 * Collects icon and text pairs first and renders them afterwards, so that it can tell whether
 * there is anything to show. The text is also the React key, so no two lines may have the same
 * wording.
 */
function Abilities({ llm }: { llm: LlmModel }) {
  const { t } = useTranslation();
  // Controls the line with the provider names; the line about caching depends on the model alone.
  const showsCaching = useAppSelector(({ setting }) => setting.chat.showCachingInfo);
  // Both lists fall back to empty ones when the model has no provider options.
  const { order = [], only = [] } = llm.extraOptions?.provider ?? {};
  // A non-empty order wins over only; the two are not merged.
  const ways = order.length ? order : only;
  // Keeps the part before the first slash, so ['alpha/fast', 'beta'] becomes "alpha, beta". With
  // no entries the join gives an empty string, and the model's own apiProvider is used instead.
  const providers = ways.map(way => way.split('/')[0]).join(', ') || llm.apiProvider;
  // One tier with a cache price is enough. The comparison is with null, so a price of 0 still
  // counts as caching, and the write price matters only when the read price is missing.
  const caches = llm.prices?.some(tier => (tier.cacheReadCostPerMToken ?? tier.cacheWriteCostPerMToken) != null);
  const lines: [Glyph, string][] = [];
  if (!llm.free && caches) lines.push([['community', 'cached'], t('chatSettings.llms.cacheReadSupported')]);
  if (llm.reasoningModel) lines.push([['community', 'brain'], t('chatSettings.llms.supportsReasoning')]);
  // Free models don't get this line even if they have the flag, in step with isAble in
  // modelPickerRules, which treats them as unable to call functions.
  if (llm.functionCall && !llm.free)
    lines.push([['community', 'function-variant'], t('chatSettings.llms.supportsFunctionCalls')]);
  if (showsCaching && providers)
    lines.push([['community', 'server-network'], `${t('chatSettings.llms.providers')}: ${providers}`]);
  // An empty row would still take up the column's gap and its own top margin.
  if (!lines.length) return null;
  return (
    <View style={styles.abilities}>
      {lines.map(([glyph, text]) => (
        <View key={text} style={styles.ability}>
          <GlyphIcon glyph={glyph} size={14} color={palette.blue[100]} />
          <StyledText size="note">{text}</StyledText>
        </View>
      ))}
    </View>
  );
}

interface ProvidersProps {
  members: readonly LlmModel[];
  shown: LlmModel;
  onShow: (llm: LlmModel) => void;
}

/**
 * Works as a radio group: the chip of the shown member is checked, and a press only asks the
 * parent to show another one. The card renders it for groups with at least two members, as a
 * single provider leaves nothing to switch.
 */
function Providers({ members, shown, onShow }: ProvidersProps) {
  const { t } = useTranslation();
  return (
    <View role="radiogroup" aria-label={t('chatSettings.llms.providers')} style={styles.chips}>
      {members.map(llm => {
        const name = (llm.apiProvider ?? '...').toUpperCase();
        // Worked out for each member, since providers of the same model can differ in price. It is
        // part of the spoken label as well, because the label stands for the whole chip.
        const discount = discountPercentOfModel(llm);
        // Compares ids rather than objects, so the match survives a reload of the list.
        const isShown = llm._id === shown._id;
        return (
          <PressableElement
            key={llm._id}
            label={discount > 0 ? `${name}, ${t('common.percentOff', { percent: discount })}` : name}
            accessibilityRole="radio"
            accessibilityState={{ checked: isShown }}
            onPress={() => onShow(llm)}
            style={[styles.chip, isShown && styles.chosen]}
          >
            {llm.health && <ColouredDot color={getModelHealthColor(llm.health.status)} size={8} />}
            <Text style={styles.chipText}>{name}</Text>
            {discount > 0 && <Text style={styles.tag}>-{discount}%</Text>}
          </PressableElement>
        );
      })}
    </View>
  );
}

/**
 * The frame's padding of 2 lets the gradient show as a border, and the inner radius is 16 - 2 = 14
 * so that both curves run parallel. The face has to keep the card's radius because it covers the
 * whole card. Chips and the reviews link have a minimum height of 44 to stay easy to tap.
 */
const styles = StyleSheet.create({
  frame: { padding: 2, borderRadius: 16 },
  card: { gap: 14, padding: 16, paddingBottom: 8, borderRadius: 16 - 2, backgroundColor: palette.blue[590] },
  face: { ...StyleSheet.absoluteFill, borderRadius: 16 - 2, backgroundColor: palette.navy[650] },
  still: { pointerEvents: 'none' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  head: { flexDirection: 'row', gap: 12 },
  ring: { width: 52, height: 52, padding: 2, borderRadius: 99 },
  icon: { flex: 1, borderRadius: 99, backgroundColor: palette.white },
  words: { flex: 1, gap: 5 },
  nameLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  name: { ...TEXT_STYLES.title, flexShrink: 1 },
  abilities: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4, marginTop: 2 },
  ability: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  figure: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[15],
    backgroundColor: palette.navy[650],
  },
  chosen: { borderColor: palette.blue[100], backgroundColor: palette.brightBlueAlpha[40] },
  chipText: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium', letterSpacing: 0.4 },
  tag: { ...TEXT_SIZES[13], color: palette.red[225], fontFamily: 'Roboto-Medium' },
  facts: { gap: 14 },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  foot: { borderTopWidth: 1, borderTopColor: palette.whiteAlpha[10], paddingTop: 4 },
  rating: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 2, paddingLeft: 12 },
  linkText: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
