/*
 * Searches creators by the text typed after an "@" and hands the pressed one to the caller. The
 * text first passes through a pause, and the paused text is both the key and the search term of
 * the request, so fast typing does not send a request per letter. What is rendered depends on
 * checks in a fixed order: hint, spinner, error with retry, no matches, and finally the rows.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/components/kit/Avatar';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { globalApi } from '@/helpers/net/api';
import type { PublicUser } from '@/types/common';

export interface CreatorSearchResult extends PublicUser {
  _id: string;
  characterCount?: number;
  storylineCount?: number;
}

interface Props {
  /** Text after the "@". */
  query: string;
  onChoose: (creator: CreatorSearchResult) => void;
}

const PAUSE_MS = 300;

export function CreatorSuggestions({ query, onChoose }: Props) {
  const { t } = useTranslation();
  // On the first render this equals the query, so text that is already there is searched without a
  // delay. Later changes arrive after the pause.
  const wanted = usePaused(query);
  const { value, isLoading, error, reload } = useServerRecord({
    key: wanted,
    enabled: wanted !== '',
    // Asks for one page of ten creators. The signal goes to the request so that a search no longer
    // wanted can be cancelled, and a response without data counts as an empty list.
    load: async signal => {
      const params = { searchTerm: wanted, page: 1, pageSize: 10 };
      const { data } = await globalApi.get<{ data?: CreatorSearchResult[] }>('search/creators', { params, signal });
      return data.data ?? [];
    },
  });
  // Tests the typed text and not the paused one, so clearing the field brings the hint back at
  // once.
  if (!query) return <Text style={styles.note}>{t('explore.creatorSearchHint')}</Text>;
  // During the pause the loaded value still belongs to the earlier text. After "an" becomes "ann",
  // the paused text stays "an" for 300 ms, and the spinner hides the old matches until both agree.
  if (isLoading || wanted !== query) return <Spinner alone style={styles.waiting} />;
  if (error) return <ListLoadError error={error} retry={reload} />;
  if (!value?.length) {
    return (
      <Text role="status" style={styles.note}>
        {t('explore.creatorNoResults', { query })}
      </Text>
    );
  }
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      {value.map(creator => (
        <Row key={creator._id} creator={creator} onPress={() => onChoose(creator)} />
      ))}
    </ScrollView>
  );
}

function Row({ creator, onPress }: { creator: CreatorSearchResult; onPress: () => void }) {
  const { t } = useTranslation();
  const { username, cover, verifiedCreator, bio, followerCount = 0, characterCount = 0, storylineCount = 0 } = creator;
  // Missing counts are taken as 0. Three characters and two storylines give 5, while a sum of 0
  // drops the content count and leaves the follower count alone.
  const works = characterCount + storylineCount;
  const counts = [
    t('creator.followerCount', { count: followerCount }),
    ...(works ? [t('creator.contentCount', { count: works })] : []),
  ];
  return (
    <PressableElement onPress={onPress} style={styles.row}>
      <Avatar cover={cover} size={36} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            @{username}
          </Text>
          {verifiedCreator && <MaterialCommunityIcons name="check-decagram" size={14} color={palette.blue[350]} />}
        </View>
        {Boolean(bio) && (
          <Text numberOfLines={1} style={styles.quiet}>
            {bio}
          </Text>
        )}
        <Text style={styles.quiet}>{counts.join('  ·  ')}</Text>
      </View>
    </PressableElement>
  );
}

/**
 * Returns the text once it has stayed the same for the length of the pause; until then the caller
 * keeps getting the previous text.
 */
function usePaused(text: string) {
  const [paused, setPaused] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setPaused(text), PAUSE_MS);
    // Runs before the effect for the next text and on unmount, so a superseded timer cannot bring
    // back older text.
    return () => clearTimeout(timer);
  }, [text]);
  return paused;
}

const styles = StyleSheet.create({
  note: { ...TEXT_SIZES[14], padding: 16, color: palette.blueGray[200], textAlign: 'center' },
  waiting: { padding: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.whiteAlpha[12],
  },
  words: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
  quiet: { ...TEXT_SIZES[12], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
});
