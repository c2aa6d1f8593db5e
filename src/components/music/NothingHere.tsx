/*
 * Shows an `EmptyScene` with the given text and children, using the `music-off` icon from the
 * community set unless the caller names another.
 */
import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps, ReactNode } from 'react';
import { EmptyScene } from '@/components/kit/EmptyScene';

interface Props {
  text: string;
  icon?: ComponentProps<typeof MaterialCommunityIcons>['name'];
  children?: ReactNode;
}

export const NothingHere = ({ icon = 'music-off', ...rest }: Props) => (
  <EmptyScene icon={['community', icon]} {...rest} />
);
