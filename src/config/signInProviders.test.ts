// Checks which sign-in providers are offered with and without a Google client ID.
test.each([
  [{}, []],
  [{ EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB: 'id' }, ['google']],
])('app build with the environment %j offers the sign-in providers %j', (settings, offered) => {
  // The environment must be replaced before the module loads, because it computes its list once,
  // on loading.
  jest.replaceProperty(process, 'env', { ...process.env, ...settings });
  jest.isolateModules(() => expect(require('./signInProviders').SIGN_IN_PROVIDERS).toEqual(offered));
  jest.restoreAllMocks();
});
