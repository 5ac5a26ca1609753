export const isText = ({ name }) => name === 'RCTText' || name === 'RCTSelectableText';
export const isField = ({ name }) => name.includes('TextInput');
export const isSwitch = ({ name }) => name.endsWith('Switch');
/** A dialog, which covers the whole screen. */
export const isWindow = ({ name }) => name.endsWith('ModalHostView');
/** An SVG. Its parts are drawn, not laid out. */
export const isDrawing = ({ name }) => name.startsWith('RNSVG');
/** A screen below another one is hidden by `display` or by `activityState`. */
export const isShown = ({ props }) => props.display !== 'none' && props.activityState !== 0;
/** A view whose content is laid out by native code, not by Yoga. */
export const isLeaf = (view) => isText(view) || isField(view) || isDrawing(view) || isSwitch(view);
/** A view that scrolls up and down. */
export const isList = ({ name, props }) =>
  name === 'RCTScrollView' && props.flexDirection !== 'row';
