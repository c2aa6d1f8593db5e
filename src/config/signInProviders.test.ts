test.each([
  [{}, []],
  [{ EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB: 'id' }, ['google']],
])('a phone built with %j offers %j', (settings, offered) => {
  jest.replaceProperty(process, 'env', { ...process.env, ...settings });
  jest.isolateModules(() => expect(require('./signInProviders').SIGN_IN_PROVIDERS).toEqual(offered));
  jest.restoreAllMocks();
});
