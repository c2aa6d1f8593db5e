import { router } from 'expo-router';

/** What the edition's logo does. */
export const openHome = () => router.navigate('/');
