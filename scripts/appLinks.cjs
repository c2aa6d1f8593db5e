const APPLICATION = 'app.veskara';
/** Links to these pages open the application; all others open the browser. */
const SHARED_PAGES = ['/storylines/', '/characters/', '/creator/'];

/** Files below `.well-known` that prove to phones that the application belongs to the site. */
const vouchers = ({ EXPO_PUBLIC_ANDROID_CERTIFICATE: certificate, EXPO_PUBLIC_APPLE_TEAM: team }) => ({
  ...(certificate && {
    'assetlinks.json': [
      {
        relation: ['delegate_permission/common.handle_all_urls'],
        target: { namespace: 'android_app', package_name: APPLICATION, sha256_cert_fingerprints: [certificate] },
      },
    ],
  }),
  ...(team && {
    'apple-app-site-association': {
      applinks: {
        details: [{ appIDs: [`${team}.${APPLICATION}`], components: SHARED_PAGES.map(page => ({ '/': `${page}*` })) }],
      },
    },
  }),
});

module.exports = { APPLICATION, SHARED_PAGES, vouchers };
