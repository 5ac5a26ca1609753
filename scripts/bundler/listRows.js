/**
 * Which rows of a long list stand in a browser's page: those near the screen, in its order, each with an
 * element of its own. The library's own part takes the elements of rows that have gone for new ones,
 * where they stand: the Tab key and screen readers then went through the page in another order.
 */
exports.RenderStackManager = class {
  rows = new Map();

  sync(keyOf, _typeOf, places) {
    this.rows = new Map(places.toArray().map((index) => [keyOf(index), { index }]));
  }

  getRenderStack() {
    return this.rows;
  }
};
