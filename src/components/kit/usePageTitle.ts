/*
 * Sets the screen's title once a name is there; an undefined or empty name leaves the title alone.
 */
import { useNavigation } from 'expo-router';
import { useEffect } from 'react';

export function usePageTitle(name: string | undefined) {
  const navigation = useNavigation();
  useEffect(() => {
    if (name) navigation.setOptions({ title: name });
  }, [navigation, name]);
}
