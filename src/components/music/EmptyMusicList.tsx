/*
 * Renders an EmptyListMessage from a bare icon name, which it pairs with 'community'; text and
 * children pass through unchanged.
 */
import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps, ReactNode } from 'react';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';

interface Props {
  text: string;
  icon?: ComponentProps<typeof MaterialCommunityIcons>['name'];
  children?: ReactNode;
}

export const EmptyMusicList = ({ icon = 'music-off', ...rest }: Props) => (
  <EmptyListMessage icon={['community', icon]} {...rest} />
);
