import Animated from 'react-native-reanimated';

/** A view that goes over to a changed style in the time its `transitionDuration` says. */
export const TransitionView = Animated.View;
