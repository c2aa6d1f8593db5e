import { Asset } from 'expo-asset';
import { FontDisplay, loadAsync } from 'expo-font';
import { nameBodyFont } from '../bodyFont';

// In the browser a text is readable in the system's font until its own has come.
const font = (uri: number) => ({ uri, display: FontDisplay.SWAP });

const ROBOTO = {
  400: require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
  500: require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf'),
  700: require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
};

const FONTS = {
  'Roboto-Medium': font(ROBOTO[500]),
  'Roboto-Bold': font(ROBOTO[700]),
  'Roboto-Regular': font(ROBOTO[400]),
  'Poppins-Medium': font(require('@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf')),
  'Poppins-Bold': font(require('@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf')),
  'Poppins-Regular': font(require('@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf')),
};

const PICTURES: number[] = [
  require('@assets/HomeGradient.png'),
  require('@assets/HomeWhite.png'),
  require('@assets/ExploreGradient.png'),
  require('@assets/ExploreWhite.png'),
  require('@assets/CreationGradient.png'),
  require('@assets/CreationWhite.png'),
  require('@assets/ChatGradient.png'),
  require('@assets/ChatWhite.png'),
  require('@assets/ProfileGradient.png'),
  require('@assets/ProfileWhite.png'),
  require('@assets/vesk/CaldewynLogoIcon.png'),
];

export function loadFonts() {
  nameBodyFont(ROBOTO);
  return loadAsync(FONTS);
}
export const loadPictures = () => Asset.loadAsync(PICTURES);
