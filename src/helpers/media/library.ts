export { launchImageLibraryAsync as openLibrary } from 'expo-image-picker';
