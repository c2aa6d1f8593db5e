// Imported from its own file, because importing the whole package would increase the first download.
export { NavigationContext as PageContext } from 'expo-router/build/react-navigation/core/NavigationContext';
