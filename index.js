import '@/helpers/device/openingAddress';
import 'expo-router/entry';
