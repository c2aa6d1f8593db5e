jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Icons come from fonts, which load on their own time.
jest.mock('@expo/vector-icons/Ionicons', () => 'Ionicons');
