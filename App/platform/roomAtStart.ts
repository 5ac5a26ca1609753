/** The phone's notch and bars, known before the first render. */
export { initialWindowMetrics as roomAtStart } from 'react-native-safe-area-context';
