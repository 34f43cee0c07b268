// These two know of the gestures around them.
export { GestureHandlerRootView as GestureRoot, TextInput } from 'react-native-gesture-handler';
