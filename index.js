import '@/helpers/device/openingAddress';
import '@/helpers/device/pageMoves';
import 'expo-router/entry';
