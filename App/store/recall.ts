export type { Recall } from './restore';
