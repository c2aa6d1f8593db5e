/*
 * Draws the card of the current model: a pressable head with icon, name and badges, an estimate of
 * context use, and the prices. In defaultsMode the prices stand unfolded inside the head; for a
 * chat they sit in a section that starts folded. The price tier follows the token usage of the
 * newest message, read from the Redux store, so the card needs no usage in its props. A null model
 * is accepted and leaves a card with "..." for the name and no prices.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ColouredDot } from '@/components/kit/Glyph';
import { CollapsibleSectionHeader } from '@/components/kit/look/CollapsibleSectionHeader';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { ModelBadge } from '@/components/models/ModelBadge';
import { ModelPriceTier } from '@/components/models/ModelPriceTier';
import { getModelFrameColours, getModelHealthColor } from '@/components/models/modelAppearance';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { discountPercentOfModel, findPriceTier } from '@/helpers/text/llmPrices';
import { useAppSelector } from '@/redux/store';
import type { LlmModel } from '@/types/llm';
import { ContextUsageEstimate } from './ContextUsageEstimate';
import type { MainSectionProps } from './mainSettingProps';

/**
 * limitText is the context limit as typed, possibly not saved yet; the card merely hands it on to
 * the estimate.
 */
type Props = Pick<MainSectionProps, 'model' | 'defaultsMode' | 'limitText'> & { onPress: () => void };

/**
 * The foldable prices lie outside the pressable head on purpose: inside it, a tap meant for
 * folding would share the area that calls onPress. The unfolded prices in defaultsMode have no
 * control of their own, so they can be part of the head. Both tutorial targets are enabled for
 * chats alone.
 */
export function ModelCard({ model, defaultsMode = false, limitText, onPress }: Props) {
  const { t } = useTranslation();
  // The same colours fill the card's border and the ring around the icon.
  const frame = getModelFrameColours(model);
  // A discount of 0, also used when there is no model, hides the badge.
  const discount = model ? discountPercentOfModel(model) : 0;
  return (
    <TutorialTarget id="modelCard" enabled={!defaultsMode} borderRadius={18}>
      <LinearGradient colors={frame} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={styles.frame}>
        <View style={styles.card}>
          <PressableElement aria-haspopup="dialog" onPress={onPress} style={styles.head}>
            <View style={styles.line}>
              <LinearGradient colors={frame} style={styles.ring}>
                <Picture source={model?.iconUrl} contentFit="contain" style={styles.icon} />
              </LinearGradient>
              <View style={styles.words}>
                <View style={styles.nameLine}>
                  {model?.health && <ColouredDot color={getModelHealthColor(model.health.status)} size={9} />}
                  <Text numberOfLines={1} style={styles.name}>
                    {model?.name ?? '...'}
                  </Text>
                  {model?.premium && <ModelBadge color={palette.gold[400]} text={t('chatSettings.main.premium')} />}
                  {model?.free && <ModelBadge color={palette.green[575]} text={t('chatSettings.main.free')} />}
                </View>
                <View style={styles.badges}>
                  {Boolean(model?.apiProvider) && (
                    <Text style={styles.provider}>{model!.apiProvider!.toUpperCase()}</Text>
                  )}
                  {discount > 0 && (
                    <ModelBadge color={palette.red[375]} text={t('common.percentOff', { percent: discount })} />
                  )}
                  {model?.preferred && (
                    <ModelBadge color={palette.orange[250]} text={t('chatSettings.llms.preferred')} />
                  )}
                </View>
              </View>
              <Ionicons aria-hidden name="caret-forward" size={16} color={palette.whiteAlpha[60]} />
            </View>
            {model && defaultsMode && <Prices model={model} defaultsMode />}
          </PressableElement>
          <TutorialTarget id="contextEstimate" enabled={!defaultsMode} borderRadius={12}>
            <ContextUsageEstimate {...{ model, defaultsMode, limitText }} />
          </TutorialTarget>
          {model && !defaultsMode && <FoldedPrices model={model} />}
        </View>
      </LinearGradient>
    </TutorialTarget>
  );
}

/**
 * Prices is mounted only while the section is open, so a folded card doesn't subscribe to the
 * latest message. The open state is local and starts closed again after a remount.
 */
function FoldedPrices({ model }: { model: LlmModel }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const label = t('chatSettings.llms.prices');
  return (
    <View style={[styles.prices, isOpen && styles.open]}>
      <CollapsibleSectionHeader
        label={label}
        isOpen={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.foldHeader}
      >
        <Text style={styles.foldLabel}>{label}</Text>
      </CollapsibleSectionHeader>
      {isOpen && <Prices model={model} defaultsMode={false} />}
    </View>
  );
}

/** Prices per million tokens, for the context length of this chat. */
function Prices({ model, defaultsMode }: { model: LlmModel; defaultsMode: boolean }) {
  // Follows the choice that the newest message currently shows, the first one if choiceIndex is
  // missing, and takes its first usage entry. Without a message, a matching choice or usages the
  // result is undefined. Defaults belong to no chat, so defaultsMode ignores the message that may
  // still be in the store.
  const usage = useAppSelector(({ chat: { latestMessage } }) =>
    defaultsMode ? undefined : latestMessage?.choices[latestMessage.choiceIndex ?? 0]?.llmUsages?.[0],
  );
  // Free models are measured by the estimated full input, others by the prompt tokens reported.
  // With 9,000 estimated and 3,000 prompt tokens, a free model is looked up at 9,000 and a paid
  // one at 3,000. Unknown usage counts as 0, which is also what defaultsMode looks up.
  const tokens = (model.free ? usage?.estimatedFullInputTokens : usage?.promptTokens) ?? 0;
  // If no tier is found for this length, nothing is rendered.
  const tier = findPriceTier(model, tokens);
  return tier && <ModelPriceTier isNarrow llm={model} tier={tier} />;
}

/**
 * The gradient border is simply the frame's 1.5 of padding showing around the opaque card. The
 * ring works the same way: 52 wide with a padding of 2 leaves 48 for the icon, whose own
 * background covers the middle. The name may shrink, so a long one is cut off before it pushes the
 * badges out, and the automatic margin on foldLabel moves whatever follows it to the far edge.
 */
const styles = StyleSheet.create({
  frame: { padding: 1.5, borderRadius: 16 },
  card: { borderRadius: 16, backgroundColor: palette.navy[650] },
  head: { gap: 12, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 12 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: { width: 52, height: 52, padding: 2, borderRadius: 99 },
  icon: { flex: 1, borderRadius: 99, backgroundColor: palette.navy[650] },
  words: { flex: 1, gap: 2 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...TEXT_STYLES.title, flexShrink: 1 },
  prices: { marginHorizontal: 16, borderTopWidth: 1, borderTopColor: palette.whiteAlpha[8] },
  open: { paddingBottom: 14 },
  foldHeader: { alignSelf: 'stretch' },
  foldLabel: { ...TEXT_STYLES.note, marginRight: 'auto' },
  provider: { ...TEXT_SIZES[12], color: palette.blueGray[200], letterSpacing: 0.6 },
});
