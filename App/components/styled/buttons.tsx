import {
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { colors, radii, space } from '@/theme';
import { given } from './given';

const button: ViewStyle = {
  minHeight: 48,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: space.lg,
  borderRadius: radii.sm,
};
const small: ViewStyle = { ...button, minHeight: 36, paddingHorizontal: space.md };
const outlined: ViewStyle = { borderWidth: 1.5, backgroundColor: 'white' };
const grey = { borderColor: '#A4A5A8' };
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };

const styles = StyleSheet.create({
  buttonFilledPrimary: {
    ...button,
    backgroundColor: colors.domvelaBlue,
  },
  buttonFilledDisabled: {
    ...button,
    backgroundColor: colors.lightGrey,
  },
  buttonFilledSmall: { ...small, backgroundColor: colors.domvelaBlue },
  buttonFilledSecondary: {
    ...button,
    backgroundColor: colors.secondary,
  },
  buttonSecondaryOutlineM: {
    ...button,
    ...outlined,
    borderColor: colors.secondary,
  },
  buttonPrimaryOutlineM: {
    ...button,
    ...outlined,
    borderColor: colors.primary,
  },
  buttonGreyOutline: { ...button, ...outlined, ...grey },
  buttonGreyOutlineSmall: { ...small, ...outlined, ...grey },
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
  sortItemContainer: {
    ...row,
    justifyContent: 'space-between',
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  wishlistView: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/** A button with a look of its own, over which the caller's style wins. */
const styled = (
  look: keyof typeof styles,
  { style, ...props }: TouchableOpacityProps,
  role: TouchableOpacityProps['role'] = 'button',
) => <TouchableOpacity role={role} activeOpacity={0.7} {...props} style={[styles[look], style]} />;

export const ButtonFilledPrimary = (props: TouchableOpacityProps) =>
  styled('buttonFilledPrimary', props);
/** The main button while its form is incomplete; it still takes presses, the form says why. */
export const ButtonFilledDisabled = (props: TouchableOpacityProps) =>
  styled('buttonFilledDisabled', props);
export const ButtonFilledSmall = (props: TouchableOpacityProps) =>
  styled('buttonFilledSmall', props);
export const ButtonFilledSecondary = (props: TouchableOpacityProps) =>
  styled('buttonFilledSecondary', props);
export const ButtonSecondaryOutlineM = (props: TouchableOpacityProps) =>
  styled('buttonSecondaryOutlineM', props);
export const ButtonPrimaryOutlineM = (props: TouchableOpacityProps) =>
  styled('buttonPrimaryOutlineM', props);
export const ButtonGreyOutline = (props: TouchableOpacityProps) =>
  styled('buttonGreyOutline', props);
export const ButtonGreyOutlineSmall = (props: TouchableOpacityProps) =>
  styled('buttonGreyOutlineSmall', props);

export const HeaderPills = (props: TouchableOpacityProps) => styled('headerPills', props);

export const ImageReviewContainer = (props: TouchableOpacityProps) =>
  styled('imageReviewContainer', props);

export const CapsuleContainerSelectedPrimary = ({
  padding,
  style,
  ...props
}: TouchableOpacityProps & Pick<ViewStyle, 'padding'>) =>
  styled('capsuleContainerSelectedPrimary', { ...props, style: [given({ padding }), style] });

export const RadioButtonItem = (props: TouchableOpacityProps) =>
  styled('radioButtonItem', props, 'radio');
export const SortItemContainer = (props: TouchableOpacityProps) =>
  styled('sortItemContainer', props);
export const WishlistView = (props: TouchableOpacityProps) => styled('wishlistView', props);
