/** The phone's notch and bars, known before anything is drawn. */
export { initialWindowMetrics as roomAtStart } from 'react-native-safe-area-context';
