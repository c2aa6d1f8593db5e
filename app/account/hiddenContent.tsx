import { Redirect } from 'expo-router';

/** Old URL of the content preferences. */
export default () => <Redirect href="/account/contentPreferences" />;
