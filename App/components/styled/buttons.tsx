import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { colors, radii, ruledRow, space } from '@/theme';
import { definedValues } from './definedValues';

interface Props extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

const button: ViewStyle = {
  minHeight: 48,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: space.lg,
  borderRadius: radii.sm,
};
const smallButton: ViewStyle = { ...button, minHeight: 36, paddingHorizontal: space.md };
const outline: ViewStyle = { borderWidth: 1.5, backgroundColor: 'white' };
const greyBorder = { borderColor: colors.grey };
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  buttonFilledPrimary: {
    ...button,
    backgroundColor: colors.domvelaBlue,
  },
  buttonFilledDisabled: {
    ...button,
    backgroundColor: colors.lightGrey,
  },
  buttonFilledSmall: { ...smallButton, backgroundColor: colors.domvelaBlue },
  buttonFilledSecondary: {
    ...button,
    backgroundColor: colors.secondary,
  },
  buttonSecondaryOutlineM: {
    ...button,
    ...outline,
    borderColor: colors.secondary,
  },
  buttonPrimaryOutlineM: {
    ...button,
    ...outline,
    borderColor: colors.primary,
  },
  buttonGreyOutline: { ...button, ...outline, ...greyBorder },
  buttonGreyOutlineSmall: { ...smallButton, ...outline, ...greyBorder },
  headerPills: {
    ...row,
    gap: space.xs,
    minHeight: 36,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: 999,
    backgroundColor: 'white',
  },
  imageReviewContainer: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radii.sm,
    backgroundColor: colors.blueBackground,
  },
  capsuleContainerSelectedPrimary: {
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderColor: colors.domvelaBlue,
    borderRadius: 999,
    backgroundColor: colors.lightBlue,
  },
  radioButtonItem: { ...row, gap: space.md, minHeight: 44, paddingVertical: space.sm },
  sortItemContainer: { ...ruledRow, justifyContent: 'space-between' },
  wishlistView: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/** A larger touch area for the buttons that are lower than a thumb. */
const hitArea = { hitSlop: 4 };

/** A button in one of the looks above. The caller's style overrides the look. */
const buttonAs = (
  look: keyof typeof styles,
  { style, ...props }: Props,
  role: Props['role'] = 'button',
) => (
  <Pressable
    role={role}
    {...props}
    style={({ pressed }) => [styles[look], style, pressed && styles.pressed]}
  />
);

export const ButtonFilledPrimary = (props: Props) => buttonAs('buttonFilledPrimary', props);
/** The main button of an incomplete form. It isn't disabled: a tap lets the form say why. */
export const ButtonFilledDisabled = (props: Props) => buttonAs('buttonFilledDisabled', props);
export const ButtonFilledSmall = (props: Props) =>
  buttonAs('buttonFilledSmall', { ...hitArea, ...props });
export const ButtonFilledSecondary = (props: Props) => buttonAs('buttonFilledSecondary', props);
export const ButtonSecondaryOutlineM = (props: Props) => buttonAs('buttonSecondaryOutlineM', props);
export const ButtonPrimaryOutlineM = (props: Props) => buttonAs('buttonPrimaryOutlineM', props);
export const ButtonGreyOutline = (props: Props) => buttonAs('buttonGreyOutline', props);
export const ButtonGreyOutlineSmall = (props: Props) =>
  buttonAs('buttonGreyOutlineSmall', { ...hitArea, ...props });

export const HeaderPills = (props: Props) => buttonAs('headerPills', { ...hitArea, ...props });

export const ImageReviewContainer = (props: Props) => buttonAs('imageReviewContainer', props);

export const CapsuleContainerSelectedPrimary = ({
  padding,
  style,
  ...props
}: Props & Pick<ViewStyle, 'padding'>) =>
  buttonAs('capsuleContainerSelectedPrimary', {
    ...hitArea,
    ...props,
    style: [definedValues({ padding }), style],
  });

export const RadioButtonItem = (props: Props) => buttonAs('radioButtonItem', props, 'radio');
export const SortItemContainer = (props: Props) => buttonAs('sortItemContainer', props);
export const WishlistView = (props: Props) => buttonAs('wishlistView', { ...hitArea, ...props });
