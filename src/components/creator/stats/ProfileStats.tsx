/*
 * Renders a creator's profile statistics as sections of tiles, plus a line telling how fresh they
 * are. The tables at the top decide which tiles appear and in what order, and their keys pick the
 * metric out of the matching part of the statistics. All the exported components take the same
 * optional object, so they can be drawn before it has loaded. A tile can then tell a metric that
 * is still loading from one that the server left out.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { formatDate } from '@/helpers/text/dates';
import type { CreatorProfileStats } from '@/types/statistics';
import { formatMillions } from './metricFormat';
import { StatsSection } from './StatsSection';
import { StatTile } from './StatTile';

/**
 * `title` and `about` hold translation keys, not finished texts. They are translated on rendering,
 * so a change of language reaches the tiles.
 */
interface Tile<Key> {
  key: Key;
  icon: keyof typeof Ionicons.glyphMap;
  title: string;
  about?: string;
  format?: (total: number) => string;
}

/**
 * `as const` keeps each key as a literal type, so it can index the statistics with type checking,
 * while `satisfies` checks the entries' shape without widening them.
 */
const IMPACT = [
  { key: 'chats', icon: 'chatbubbles-outline', title: 'stats.metrics.totalChats' },
  { key: 'messages', icon: 'chatbox-ellipses-outline', title: 'stats.metrics.totalMessages' },
  { key: 'users', icon: 'people-outline', title: 'stats.metrics.uniqueUsers' },
  { key: 'interactions', icon: 'heart-outline', title: 'stats.metrics.interactions' },
] as const satisfies Tile<string>[];

const CONTENT = [
  { key: 'storylines', icon: 'book-outline', title: 'stats.content.storylines' },
  { key: 'characters', icon: 'person-outline', title: 'stats.content.characters' },
  { key: 'voices', icon: 'mic-outline', title: 'stats.content.voices' },
] as const satisfies Tile<string>[];

/**
 * These tiles also carry an explanation, and the token count has its own format for large totals.
 */
const AI = [
  {
    key: 'imageGeneration',
    icon: 'image-outline',
    title: 'stats.ai.images',
    about: 'stats.ai.charactersBackgrounds',
  },
  { key: 'ttsUsage', icon: 'mic-outline', title: 'stats.ai.tts', about: 'stats.ai.textToSpeech' },
  { key: 'visualNovels', icon: 'book-outline', title: 'stats.ai.visualNovels', about: 'stats.ai.generated' },
  { key: 'llmUsage', icon: 'flash-outline', title: 'stats.ai.llm', about: 'stats.ai.aiResponses' },
  {
    key: 'tokens',
    icon: 'hardware-chip-outline',
    title: 'stats.ai.tokens',
    about: 'stats.ai.llmTokens',
    format: formatMillions,
  },
] as const satisfies Tile<string>[];

interface Props {
  /** Undefined while loading. */
  stats: CreatorProfileStats | undefined;
}

/**
 * The metric has three states: undefined while `stats` is loading, null when it has loaded without
 * that metric, and otherwise the metric. `?? null` is what keeps the first two apart.
 */
export function ImpactStats({ stats }: Props) {
  const { t } = useTranslation();
  return (
    <StatsSection icon="pulse-outline" title={t('stats.impact.title')} subtitle={t('stats.impact.subtitle')}>
      <View style={styles.tiles}>
        {IMPACT.map(({ key, icon, title }) => (
          <StatTile key={key} icon={icon} title={t(title)} metric={stats && (stats.impact?.[key] ?? null)} />
        ))}
      </View>
    </StatsSection>
  );
}

/**
 * For the AI tiles, `...tile` collects the properties not named before it. At present that is just
 * `format`, passed on for tokens and absent from the others.
 */
export function CreationStats({ stats }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <StatsSection
        icon="albums-outline"
        title={t('stats.content.overview')}
        subtitle={t('stats.content.yourCreations')}
      >
        <View style={styles.tiles}>
          {CONTENT.map(({ key, icon, title }) => (
            <StatTile key={key} icon={icon} title={t(title)} metric={stats && (stats.contentCounts?.[key] ?? null)} />
          ))}
        </View>
      </StatsSection>
      <StatsSection icon="sparkles-outline" title={t('stats.ai.title')} subtitle={t('stats.ai.subtitle')}>
        <View style={styles.tiles}>
          {AI.map(({ key, icon, title, about, ...tile }) => (
            <StatTile
              key={key}
              icon={icon}
              title={t(title)}
              about={t(about)}
              metric={stats && (stats.aiGeneration?.[key] ?? null)}
              {...tile}
            />
          ))}
        </View>
      </StatsSection>
    </>
  );
}

/**
 * Day, short month and year, followed by the time on a 12-hour clock.
 */
const moment = (time: string) => formatDate(time, 'DD MMM YYYY h:mm A');

/**
 * The default `{}` allows for statistics that are still loading. The line then says that no update
 * time is available instead of failing on undefined.
 */
export function StatsUpdateTime({ stats: { lastUpdated, dateRange } = {} }: Props) {
  const { t } = useTranslation();
  // The period is shown when both ends are known, as half a range would be misleading.
  const { from, to } = dateRange ?? {};
  return (
    <View style={styles.freshness}>
      {from && to && <Moment icon="calendar-outline" text={`${t('stats.period')}: ${moment(from)} - ${moment(to)}`} />}
      <Moment
        icon="time-outline"
        text={`${t('stats.lastUpdated')}: ${lastUpdated ? moment(lastUpdated) : t('stats.notAvailable')}`}
      />
    </View>
  );
}

/**
 * Used above its definition, which works because the components run after the whole module has
 * loaded.
 */
const Moment = ({ icon, text }: { icon: keyof typeof Ionicons.glyphMap; text: string }) => (
  <View style={styles.moment}>
    <Ionicons aria-hidden name={icon} size={14} color={palette.blue[100]} />
    <StyledText size="small">{text}</StyledText>
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  moment: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  freshness: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 18, rowGap: 4 },
});
