export { RefreshControl as default } from 'react-native';
