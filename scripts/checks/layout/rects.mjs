export const across = ({ left, right }) => right - left;
export const down = ({ top, bottom }) => bottom - top;
export const common = (one, other) => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});
