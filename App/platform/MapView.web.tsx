export { default } from './DrawnMap';
