// A browser needs no layer for gestures, and the package would bring a megabyte into the script that starts the app.
export { View as GestureRoot } from 'react-native';
