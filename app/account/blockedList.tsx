import { Redirect } from 'expo-router';

/** An older address of the content preferences. */
export default () => <Redirect href="/account/contentPreferences" />;
