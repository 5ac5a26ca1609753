import { entryOf } from '@/basics/entryOf';
import { htmlTagStyles } from '@/kit/html/htmlTagStyles';

interface Look {
  bgColor?: string;
  fontColor?: string;
  border?: string;
  underlayColor?: string;
  padding?: string;
  fontSize?: string;
}

const looks: Record<string, Look | undefined> = htmlTagStyles.HTMLButtonStyling;

const numbersIn = (css = '') => (css.match(/\d+(?=px)/g) ?? []).map(Number);

/** The look that editors choose by the names of a colour class and a size class. */
export function buttonLook(color = '', size = '', isPressed = false) {
  const [ownColors, ownSizes] = [entryOf(looks, color), entryOf(looks, size)];
  const colors = ownColors?.bgColor ? ownColors : looks['btn-primary'];
  const sizes = ownSizes?.padding ? ownSizes : looks['btn-m'];
  const [paddingVertical, paddingHorizontal] = numbersIn(sizes?.padding);
  const [borderWidth] = numbersIn(colors?.border);
  return {
    box: {
      paddingVertical,
      paddingHorizontal,
      borderWidth,
      borderColor: colors?.border?.split(' ').at(-1),
      backgroundColor: isPressed ? colors?.underlayColor : colors?.bgColor,
    },
    label: {
      fontSize: numbersIn(sizes?.fontSize)[0],
      color: isPressed && /btn-ghost|border/.test(color) ? 'white' : colors?.fontColor,
    },
  };
}
