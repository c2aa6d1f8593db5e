/*
 * Finds a storyline id and renders its children with it, showing a spinner until one is known or
 * the user is sent to the list of storylines.
 */
import { useRouter } from 'expo-router';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { useRecordDraft } from '@/components/kit/form/useRecordDraft';
import { Spinner } from '@/components/kit/Spinner';
import { lastEditedRecordId } from '@/services/recordDrafts';

/** For screens without a storyline in the URL: uses the topmost open editor, or after a reload the last one. */
export function WithLastEditedStoryline({ children }: { children: (id: string) => ReactNode }) {
  const router = useRouter();
  const { isOpen, place } = useRecordDraft('storyline');
  // Takes what follows the first slash, so "storyline/abc" gives "abc". The initial value is used
  // once; an editor opened later doesn't change the id.
  const [id, setId] = useState(isOpen ? place.slice(place.indexOf('/') + 1) : null);
  useEffect(() => {
    if (id) return;
    // Replaces the route, so going back doesn't lead to this spinner again.
    void lastEditedRecordId('storyline').then(last => (last ? setId(last) : router.replace('/creation/my-storylines')));
  }, [id, router]);
  if (id) return children(id);
  return (
    <BodyContainer>
      <View style={styles.waiting}>
        <Spinner alone size="large" />
      </View>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
