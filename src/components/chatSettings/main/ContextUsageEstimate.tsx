/*
 * Shows how much of the context limit the chat is estimated to fill, as figures and a bar. The
 * latest message, chapters and arcs come from the store and go with the model and limit text into
 * estimateContextTokens, which returns what is drawn: the figures, the bar's percentage and
 * colour, and the usage with its trimmed counts. In defaults mode nothing is estimated and the
 * model's limit stands alone.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { HELP_TOKENS_URL } from '@/constants/links';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { formatNumber } from '@/helpers/text/format';
import { useAppSelector } from '@/redux/store';
import { openLink } from '@/services/openLink';
import { estimateContextTokens } from './estimateContextTokens';
import type { MainSectionProps } from './mainSettingProps';

export function ContextUsageEstimate({
  model,
  defaultsMode,
  limitText,
}: Pick<MainSectionProps, 'model' | 'defaultsMode' | 'limitText'>) {
  const { t } = useTranslation();
  // Both hooks have to stay above the early return below, because React needs the same hooks to
  // run in the same order on every render, even if defaultsMode changes.
  const { latestMessage: latest, chapters, arcs } = useAppSelector(({ chat }) => chat);
  if (defaultsMode) {
    return (
      <View style={[styles.block, styles.line]}>
        <Text style={styles.label}>{t('chatSettings.main.contextLimit')}</Text>
        <Text style={styles.figure}>{formatNumber(model?.contextLimit)}</Text>
      </View>
    );
  }
  // When isSummarised is set, the whole size is shown struck through before the estimate: a whole
  // of 12000 and an estimate of 8000 read as 12000 → 8000. isOver turns the estimate red.
  const context = estimateContextTokens({ latest, chapters, arcs, model, limitText });
  // own is null when no separate limit applies, and then most stands alone. Otherwise most is
  // struck through and own follows it, such as 32000 → 8000. The checks compare with null, so an
  // own limit of 0 is still shown as a limit.
  const { usage, own, most: max } = context;
  // Without usage the trimmed counts stay undefined, so the trimmed box is hidden and a note
  // appears under the bar. Counts of 0 hide their lines too; they are turned into booleans first,
  // because React Native would try to render a bare 0 outside a Text.
  const { trimmedChapters, trimmedMessages, totalChapters = 0, totalMessages = 0 } = usage ?? {};
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <View style={styles.side}>
          <View style={styles.labelLine}>
            <Text style={styles.label}>{t('chatSettings.main.estimatedInputContext')}</Text>
            <PressableElement
              label={t('chatSettings.main.aboutTokens')}
              accessibilityRole="link"
              hitSlop={12}
              onPress={() => openLink(HELP_TOKENS_URL)}
            >
              <Ionicons name="information-circle-outline" size={17} color={palette.blue[100]} />
            </PressableElement>
          </View>
          <Text style={styles.figure}>
            {context.isSummarised && <Text style={styles.before}>~{formatNumber(context.whole)}</Text>}
            {context.isSummarised && ' → '}
            <Text style={context.isOver && styles.over}>~{formatNumber(context.estimate)}</Text>
          </Text>
        </View>
        <View style={[styles.side, styles.end]}>
          <Text style={styles.label}>{t('chatSettings.main.contextLimit')}</Text>
          <Text style={styles.figure}>
            {own !== null && <Text style={styles.before}>{formatNumber(max)}</Text>}
            {own !== null && ' → '}
            <Text style={own !== null && styles.own}>{formatNumber(own ?? max)}</Text>
          </Text>
        </View>
      </View>
      <View style={styles.track}>
        <View
          {...highContrastFillProps}
          style={[styles.fill, { width: `${context.percent}%`, backgroundColor: context.color }]}
        />
      </View>
      {!usage && <StyledText size="note">{t('chatSettings.main.generateMessageForEstimate')}</StyledText>}
      {Boolean(trimmedChapters || trimmedMessages) && (
        <View style={styles.trimmed}>
          <Text style={styles.trimmedTitle}>{t('chatSettings.main.contentTrimmed')}</Text>
          {Boolean(trimmedChapters) && (
            <StyledText size="note">
              {t('chatSettings.main.trimmedChapters', { trimmed: trimmedChapters, total: totalChapters })}
            </StyledText>
          )}
          {Boolean(trimmedMessages) && (
            <StyledText size="note">
              {t('chatSettings.main.trimmedMessages', { trimmed: trimmedMessages, total: totalMessages })}
            </StyledText>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The fill keeps a width of 3 even at 0 percent, so a sliver of the bar stays visible, and the
 * track cuts off whatever goes past 100 percent.
 */
const styles = StyleSheet.create({
  block: {
    gap: 10,
    marginHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 16,
    borderTopWidth: 1,
    borderTopColor: palette.whiteAlpha[8],
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  side: { flexShrink: 1, gap: 2 },
  end: { alignItems: 'flex-end' },
  labelLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { ...TEXT_STYLES.note, flexShrink: 1 },
  figure: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80] },
  before: { color: palette.whiteAlpha[60], textDecorationLine: 'line-through' },
  over: { color: palette.red[275] },
  own: { color: palette.pink[250] },
  track: { overflow: 'hidden', height: 6, borderRadius: 99, backgroundColor: palette.whiteAlpha[12] },
  fill: { minWidth: 3, height: 6, borderRadius: 99 },
  trimmed: { gap: 2, padding: 12, borderRadius: 12, backgroundColor: palette.goldAmberAlpha[8] },
  trimmedTitle: { ...TEXT_SIZES[13], color: palette.orange[375], fontFamily: 'Roboto-Medium' },
});
