export * from './attribution';
export * from './engagement';
export * from './events';
export { eventType } from './eventType';
export * from './itmOrigin';
export * from './measurement';
export * from './recommendation';
export * from './searchClicks';
