export const isText = ({ name }) => name === 'RCTText' || name === 'RCTSelectableText';
export const isField = ({ name }) => name.includes('TextInput');
export const isSwitch = ({ name }) => name.endsWith('Switch');
/** A dialog, which lies over all of the screen. */
export const isWindow = ({ name }) => name.endsWith('ModalHostView');
/** Its parts are drawn, not laid out. */
export const isDrawing = ({ name }) => name.startsWith('RNSVG');
/** A screen below another one is hidden by `display` or by `activityState`. */
export const isShown = ({ props }) => props.display !== 'none' && props.activityState !== 0;
/** What native code lays out itself. */
export const isLeaf = (view) => isText(view) || isField(view) || isDrawing(view) || isSwitch(view);
/** What scrolls up and down. */
export const isList = ({ name, props }) =>
  name === 'RCTScrollView' && props.flexDirection !== 'row';
