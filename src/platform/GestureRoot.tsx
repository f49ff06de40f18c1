/** On Android, what is swiped hears of no touch outside of it. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
