/*
 * Goes to the home screen through the router, within the running application.
 */
import { router } from 'expo-router';

export const openHome = () => router.navigate('/');
