import { memo, useRef } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { AgentMessage } from '@/types/agent';
import { AgentReply } from './AgentReply';

interface Props {
  messages: AgentMessage[];
  streaming: boolean;
  surface: string;
}

/**
 * Distance in pixels from the end of the chat. If the user has scrolled up further than this, the list doesn't scroll
 * to new messages.
 */
const NEAR_END = 80;

export function AgentMessages({ messages, streaming, surface }: Props) {
  const list = useRef<FlatList<AgentMessage>>(null);
  const isAtEnd = useRef(true);
  const lastPlace = useRef(0);
  const count = useRef(0);
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isNear = contentSize.height - layoutMeasurement.height - contentOffset.y < NEAR_END;
    // The list's own scrolling towards the end must not count as the user scrolling up.
    if (isNear || contentOffset.y < lastPlace.current) isAtEnd.current = isNear;
    lastPlace.current = contentOffset.y;
  };
  const showEnd = () => {
    const isNew = messages.length !== count.current;
    count.current = messages.length;
    if (isNew) isAtEnd.current = true;
    if (isAtEnd.current) list.current?.scrollToEnd({ animated: !isNew });
  };
  return (
    <FlatList
      ref={list}
      data={messages}
      extraData={streaming}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Row message={item} surface={surface} canRetry={!streaming} />}
      onScroll={follow}
      scrollEventThrottle={50}
      onContentSizeChange={showEnd}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/** Memoized, so that only the message that is being generated is rendered again. */
const Row = memo(function Row({ message, ...rest }: { message: AgentMessage; surface: string; canRetry: boolean }) {
  if (message.role === 'renvi') return <AgentReply message={message} {...rest} />;
  return (
    <View style={styles.said}>
      <Text selectable style={styles.text}>
        {message.text}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { gap: 16, padding: 14 },
  said: {
    alignSelf: 'flex-end',
    maxWidth: '85%',
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 16,
    borderBottomRightRadius: 6,
    backgroundColor: palette.brandBlueAlpha[60],
  },
  text: { ...TEXT_SIZES[14], color: palette.white },
});
