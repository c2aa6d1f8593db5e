import { useNavigation } from 'expo-router';
import { useEffect } from 'react';

/** Names the page after what it shows, as soon as that is known. */
export function usePageTitle(name: string | undefined) {
  const navigation = useNavigation();
  useEffect(() => {
    if (name) navigation.setOptions({ title: name });
  }, [navigation, name]);
}
