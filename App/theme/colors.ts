export const colors = {
  primary: '#757886',
  secondary: '#193E6D',
  tertiary: '#008ED1',
  lightTertiary: '#00A6F5',
  error: '#F3251D',
  domvelaBlue: '#193E6D',
  green: '#8dbba3',
  red: '#dd4a35',
  yellow: '#f4b930',
  navyBlue: '#7493AA',
  lightGrey: '#E0E6ED',
  white: '#ffff',
  black: 'black',
  lightBlue: '#e8eff7',
  blueBackground: '#EAEFF4',
  /** For edges of buttons, hints inside fields, and disabled things. */
  grey: '#A4A5A8',
  /** For actions that wait for a code or a countdown. */
  inactive: '#D4DCE6',
  /** For placeholders, and for what can't be used now. */
  quiet: '#8D95A5',
  /** The background of a notice. */
  notice: '#E5F7FF',
};
