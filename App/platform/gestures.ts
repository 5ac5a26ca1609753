/** On phones the layer for gestures has to be there before any screen. */
import 'react-native-gesture-handler';
