/*
 * Builds a screen around a `PagedList`, with a filter button in the header and one or two columns
 * depending on the layout. Signed-out users get a sign-in prompt instead of all this, including
 * `children`. The caller supplies the list's state and draws each row; this component sets the
 * row's width and padding.
 */
import filterIcon from '@assets/filterIcon.png';
import { Stack } from 'expo-router';
import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { useAppSelector } from '@/redux/store';
import { BodyContainer } from '../BodyContainer';
import { IconButton } from '../IconButton';
import { Picture } from '../Picture';
import { SignInPrompt } from '../SignInPrompt';
import { PagedList } from './PagedList';

interface Props<Item> extends Pick<ComponentProps<typeof PagedList<Item>>, 'list' | 'waiting' | 'empty'> {
  /**
   * If missing or empty, no title option is passed to `Stack.Screen`.
   */
  title?: string;
  signInText: string;
  filterLabel: string;
  /**
   * Replaces the default filter picture.
   */
  filterSign?: ComponentProps<typeof IconButton>['icon'];
  onFilter: () => void;
  header?: ReactElement;
  renderRow: (item: Item, index: number) => ReactElement;
  rowStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function ListScreen<Item>(props: Props<Item>) {
  // What remains in `list` is an object with the props `list`, `waiting` and `empty`, which is
  // spread into `PagedList`.
  const { title, signInText, filterLabel, filterSign, onFilter, header, renderRow, rowStyle, children, ...list } =
    props;
  const { isWideLayout } = useLayoutContext();
  // Stays false until `signInSettled` is set, so the prompt doesn't appear while it is still open
  // whether there is a user.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  if (isSignedOut) return <SignInPrompt text={signInText} />;

  // Also serves as the list's `key`: going from 1 to 2 columns mounts a new list, which loses
  // state such as the scroll position.
  const columns = isWideLayout ? 2 : 1;
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          ...(title && { title }),
          headerRight: () => (
            <IconButton
              icon={filterSign ?? <Picture source={filterIcon} style={styles.sign} />}
              label={filterLabel}
              onPress={onFilter}
              style={styles.filter}
            />
          ),
        }}
      />
      <PagedList
        {...list}
        key={columns}
        numColumns={columns}
        renderItem={({ item, index }) => (
          <View style={[styles.row, columns > 1 && styles.half, rowStyle]}>{renderRow(item, index)}</View>
        )}
        ListHeaderComponent={header}
        contentContainerStyle={styles.list}
      />
      {children}
    </BodyContainer>
  );
}

/**
 * Later styles win in a row: with two columns `half` turns the width of 100% into 50%, and the
 * caller's `rowStyle` can override both.
 */
const styles = StyleSheet.create({
  filter: { marginRight: 8 },
  sign: { width: 24, height: 24 },
  list: { width: '100%', maxWidth: DETAIL_DESKTOP_MAX_WIDTH, alignSelf: 'center', paddingBottom: 60 },
  row: { width: '100%', paddingHorizontal: 16 },
  half: { width: '50%' },
});
