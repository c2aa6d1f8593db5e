const APPLICATION = 'app.veskara';
/** Their links open the application; what else lies on the site, payments among it, the browser. */
const SHARED_PAGES = ['/storylines/', '/characters/', '/creator/'];

/** Phones open a site's links in an application once the site vouches for it, in these files below `.well-known`. */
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
