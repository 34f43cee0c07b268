// In browsers the plain views do, and the code of gestures is loaded with the first view that has one.
export { TextInput, View as GestureRoot } from 'react-native';
