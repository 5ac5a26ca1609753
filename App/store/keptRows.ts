/** What follows the customer takes these from here. */
export { keptRows, ofCustomer } from './kept';
export { type Fields, initial, type Records } from './records';
