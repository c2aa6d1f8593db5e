// From its own file: the whole of the package would come with the first load.
export { NavigationContext as PageContext } from 'expo-router/build/react-navigation/core/NavigationContext';
