const { createElement } = require('react');
const { StyleSheet, View } = require('react-native');

/**
 * Replacements for components of the navigation libraries, in browsers. The originals change
 * inherited styles whenever a screen is covered or comes back, so the browser has to recalculate
 * each element of the screen before it can respond to the tap. Here the frame of a screen never
 * changes: `Covered` hides its content.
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
  /** The original also supports pages that scroll as a whole; this app has none. */
  CardContent: ({ style, children }) =>
    createElement(View, { pointerEvents: 'box-none', style: [styles.card, style] }, children),
};

const styles = StyleSheet.create({ card: { flex: 1, overflow: 'hidden' } });
