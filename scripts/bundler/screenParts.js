const { createElement } = require('react');
const { StyleSheet, View } = require('react-native');

/**
 * Parts of the navigation's libraries for browsers, each in the place of the library's own. Those
 * change styles that all of a screen depends on whenever it is covered or comes back, so that the
 * browser goes through each of its elements before it can answer the tap. Here a screen's frame stays
 * as it is: `Covered` hides what it holds.
 */
module.exports = {
  /** The frame of a tab. */
  MaybeScreen: ({ style, children }) =>
    createElement(View, { pointerEvents: 'box-none', style }, children),
  MaybeScreenContainer: ({ style, children }) => createElement(View, { style }, children),
  /** The frame of a page in the stack. */
  CardA11yWrapper: ({ focused, children }) =>
    createElement(
      View,
      { 'aria-hidden': !focused, pointerEvents: 'box-none', style: StyleSheet.absoluteFill },
      children,
    ),
  /** The library's own prepares for pages that scroll as a whole, which none here does. */
  CardContent: ({ style, children }) =>
    createElement(View, { pointerEvents: 'box-none', style: [styles.card, style] }, children),
};

const styles = StyleSheet.create({ card: { flex: 1, overflow: 'hidden' } });
