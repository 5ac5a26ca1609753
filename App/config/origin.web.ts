/** The browser version and the sample back end come from one address. */
export const sampleOrigin = globalThis.location?.origin ?? 'http://localhost:8080';
