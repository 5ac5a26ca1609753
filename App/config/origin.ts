import { address } from './settings';

/** Where the sample back end listens when the build names no other services. */
export const sampleOrigin = address(process.env.EXPO_PUBLIC_SAMPLE_ORIGIN, 'http://localhost:8080');
