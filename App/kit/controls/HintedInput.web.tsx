/** Browsers end a placeholder that is too long in "…". */
export { TextInput as default } from 'react-native';
