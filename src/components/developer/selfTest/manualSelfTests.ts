/*
 * Self tests that open a system screen, such as a picker, the camera or the browser, so a person
 * has to act before their promise settles. Each check starts one library call and turns the answer
 * into a short text. A throw means the test failed, as SelfTestCheck demands.
 */
import icon from '@assets/vesk/icon.png';
import { Asset } from 'expo-asset';
import * as DocumentPicker from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';
import * as Sharing from 'expo-sharing';
import * as WebBrowser from 'expo-web-browser';
import { siteLink } from '@/config/platform';
import { assertTrue, failBecauseNotInApplication, type SelfTestCheck } from './selfTestCheck';

export const TEST_WEB_PAGE_URL = siteLink('/');

const CANCELLED = 'cancelled by user';
const sizeOf = ({ width, height }: { width: number; height: number }) => `${width}x${height}`;

export const manualSelfTests = {
  async imagePicker() {
    const { assets } = await ImagePicker.launchImageLibraryAsync({ quality: 1 });
    // A cancelled picker answers with null assets, so dismissing it throws and counts as a
    // failure. The assertion also narrows the type for the next line.
    assertTrue(assets?.[0], CANCELLED);
    return `picked: ${sizeOf(assets[0])}`;
  },
  async documentPicker() {
    const { assets } = await DocumentPicker.getDocumentAsync();
    assertTrue(assets?.[0], CANCELLED);
    return `picked: ${assets[0].name}`;
  },
  async shareSheet() {
    // Sharing needs a file on the device, so the bundled icon is fetched first; uri is used just
    // when localUri is null.
    const { localUri, uri } = await Asset.fromModule(icon as unknown as number).downloadAsync();
    await Sharing.shareAsync(localUri ?? uri);
    return 'share sheet opened';
  },
  async cameraCapture() {
    const { assets } = await ImagePicker.launchCameraAsync({ quality: 0.5 });
    assertTrue(assets?.[0], CANCELLED);
    return `captured ${sizeOf(assets[0])}`;
  },
  ageRangeRequest: failBecauseNotInApplication,
  async webBrowser() {
    const { type } = await WebBrowser.openBrowserAsync(TEST_WEB_PAGE_URL);
    return `closed with: ${type}`;
  },
} satisfies Record<string, SelfTestCheck>;
