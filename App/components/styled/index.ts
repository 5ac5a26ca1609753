export * from './buttons';
export * from './containers';
export * from './inputs';
export * from './texts';
