import './src/helpers/openingAddress';
import 'expo-router/entry';
