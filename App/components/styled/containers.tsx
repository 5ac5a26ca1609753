import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { colors, radii, space } from '@/theme';
import { given } from './given';

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };
const spread: ViewStyle = { ...row, justifyContent: 'space-between' };
const outlined: ViewStyle = { borderWidth: 1, borderColor: colors.lightGrey };
const underlined: ViewStyle = { borderBottomWidth: 1, borderBottomColor: colors.lightGrey };
const mark: ViewStyle = {
  width: 20,
  height: 20,
  borderRadius: 10,
  borderWidth: 2,
  alignItems: 'center',
  justifyContent: 'center',
};

const styles = StyleSheet.create({
  container: { padding: space.lg },
  containerNoPadding: {},
  row,
  rowItem: { flex: 1 },
  distributeSpaceBetween: spread,
  right: { marginLeft: 'auto' },
  ratingContainer: row,
  buttonContainer: { ...row, gap: space.sm, paddingVertical: space.md },
  sortContainer: { ...row, gap: space.sm, padding: space.md },
  infoBox: {
    gap: space.xs,
    padding: space.md,
    borderRadius: radii.md,
    backgroundColor: colors.lightBlue,
  },
  modalHeader: { ...spread, ...underlined, padding: space.lg },
  formReturnRefund: {
    ...outlined,
    gap: space.md,
    padding: space.lg,
    borderRadius: radii.md,
  },
  formS: { gap: space.xs, marginBottom: space.md },
  reviewContainer: { ...underlined, paddingVertical: space.lg },
  reviewContainerNoBorder: { paddingVertical: space.lg },
  imageMainContainer: { ...row, flexWrap: 'wrap', gap: space.sm },
  imageMainContainerWithBorder: {
    ...row,
    ...outlined,
    flexWrap: 'wrap',
    gap: space.sm,
    padding: space.md,
    borderRadius: radii.md,
  },
  productContainer: {
    flexDirection: 'row',
    gap: space.md,
    paddingVertical: space.md,
  },
  productCardDescriptionContainer: { flex: 1, gap: space.xs },
  capsuleContainer: {
    ...outlined,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: 999,
    backgroundColor: 'white',
  },
  borderContainer: {
    ...outlined,
    padding: space.md,
    borderRadius: radii.md,
  },
  br: { height: space.sm, backgroundColor: colors.blueBackground },
  selectedOuterView: { ...mark, borderColor: colors.domvelaBlue },
  selectedInnerView: {
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.domvelaBlue,
  },
  notSelected: { ...mark, borderColor: colors.grey },
});

/** A box in one of the looks above. The caller's style overrides the look. */
const styled = (look: keyof typeof styles, { style, ...props }: ViewProps) => (
  <View {...props} style={[styles[look], style]} />
);

export const Container = ({ padding, style, ...props }: ViewProps & Pick<ViewStyle, 'padding'>) =>
  styled('container', { ...props, style: [given({ padding }), style] });
export const ContainerNoPadding = (props: ViewProps) => styled('containerNoPadding', props);

export const Row = (props: ViewProps) => styled('row', props);
export const RowItem = (props: ViewProps) => styled('rowItem', props);
export const DistributeSpaceBetween = (props: ViewProps) => styled('distributeSpaceBetween', props);
export const Right = (props: ViewProps) => styled('right', props);
export const RatingContainer = (props: ViewProps) => styled('ratingContainer', props);
export const ButtonContainer = (props: ViewProps) => styled('buttonContainer', props);
export const SortContainer = (props: ViewProps) => styled('sortContainer', props);

export const InfoBox = ({
  backgroundColor,
  style,
  ...props
}: ViewProps & Pick<ViewStyle, 'backgroundColor'>) =>
  styled('infoBox', { ...props, style: [given({ backgroundColor }), style] });

export const ModalHeader = (props: ViewProps) => styled('modalHeader', props);

export const FormReturnRefund = (props: ViewProps) => styled('formReturnRefund', props);
export const FormS = (props: ViewProps) => styled('formS', props);

export const ReviewContainer = (props: ViewProps) => styled('reviewContainer', props);
export const ReviewContainerNoBorder = (props: ViewProps) =>
  styled('reviewContainerNoBorder', props);

export const ImageMainContainer = (props: ViewProps) => styled('imageMainContainer', props);
export const ImageMainContainerWithBorder = (props: ViewProps) =>
  styled('imageMainContainerWithBorder', props);

export const ProductContainer = (props: ViewProps) => styled('productContainer', props);
export const ProductCardDescriptionContainer = (props: ViewProps) =>
  styled('productCardDescriptionContainer', props);

export const CapsuleContainer = (props: ViewProps) => styled('capsuleContainer', props);
export const BorderContainer = (props: ViewProps) => styled('borderContainer', props);

export const Br = (props: ViewProps) => styled('br', props);

export const SelectedOuterView = (props: ViewProps) => styled('selectedOuterView', props);
export const SelectedInnerView = (props: ViewProps) => styled('selectedInnerView', props);
export const NotSelected = (props: ViewProps) => styled('notSelected', props);
