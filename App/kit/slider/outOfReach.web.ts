/** A browser's Tab key reaches what is only hidden from screen readers. */
export const outOfReach = (isOut: boolean): object => ({ 'aria-hidden': isOut, inert: isOut });
