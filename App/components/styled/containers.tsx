import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { colors, radii, space } from '@/theme';
import { definedValues } from './definedValues';

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };
const spreadRow: ViewStyle = { ...row, justifyContent: 'space-between' };
const outline: ViewStyle = { borderWidth: 1, borderColor: colors.lightGrey };
const underline: ViewStyle = { borderBottomWidth: 1, borderBottomColor: colors.lightGrey };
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
  distributeSpaceBetween: spreadRow,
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
  modalHeader: { ...spreadRow, ...underline, padding: space.lg },
  formReturnRefund: {
    ...outline,
    gap: space.md,
    padding: space.lg,
    borderRadius: radii.md,
  },
  formS: { gap: space.xs, marginBottom: space.md },
  reviewContainer: { ...underline, paddingVertical: space.lg },
  reviewContainerNoBorder: { paddingVertical: space.lg },
  imageMainContainer: { ...row, flexWrap: 'wrap', gap: space.sm },
  imageMainContainerWithBorder: {
    ...row,
    ...outline,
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
    ...outline,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: 999,
    backgroundColor: 'white',
  },
  borderContainer: {
    ...outline,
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
const viewAs = (look: keyof typeof styles, { style, ...props }: ViewProps) => (
  <View {...props} style={[styles[look], style]} />
);

export const Container = ({ padding, style, ...props }: ViewProps & Pick<ViewStyle, 'padding'>) =>
  viewAs('container', { ...props, style: [definedValues({ padding }), style] });
export const ContainerNoPadding = (props: ViewProps) => viewAs('containerNoPadding', props);

export const Row = (props: ViewProps) => viewAs('row', props);
export const RowItem = (props: ViewProps) => viewAs('rowItem', props);
export const DistributeSpaceBetween = (props: ViewProps) => viewAs('distributeSpaceBetween', props);
export const Right = (props: ViewProps) => viewAs('right', props);
export const RatingContainer = (props: ViewProps) => viewAs('ratingContainer', props);
export const ButtonContainer = (props: ViewProps) => viewAs('buttonContainer', props);
export const SortContainer = (props: ViewProps) => viewAs('sortContainer', props);

export const InfoBox = ({
  backgroundColor,
  style,
  ...props
}: ViewProps & Pick<ViewStyle, 'backgroundColor'>) =>
  viewAs('infoBox', { ...props, style: [definedValues({ backgroundColor }), style] });

export const ModalHeader = (props: ViewProps) => viewAs('modalHeader', props);

export const FormReturnRefund = (props: ViewProps) => viewAs('formReturnRefund', props);
export const FormS = (props: ViewProps) => viewAs('formS', props);

export const ReviewContainer = (props: ViewProps) => viewAs('reviewContainer', props);
export const ReviewContainerNoBorder = (props: ViewProps) =>
  viewAs('reviewContainerNoBorder', props);

export const ImageMainContainer = (props: ViewProps) => viewAs('imageMainContainer', props);
export const ImageMainContainerWithBorder = (props: ViewProps) =>
  viewAs('imageMainContainerWithBorder', props);

export const ProductContainer = (props: ViewProps) => viewAs('productContainer', props);
export const ProductCardDescriptionContainer = (props: ViewProps) =>
  viewAs('productCardDescriptionContainer', props);

export const CapsuleContainer = (props: ViewProps) => viewAs('capsuleContainer', props);
export const BorderContainer = (props: ViewProps) => viewAs('borderContainer', props);

export const Br = (props: ViewProps) => viewAs('br', props);

export const SelectedOuterView = (props: ViewProps) => viewAs('selectedOuterView', props);
export const SelectedInnerView = (props: ViewProps) => viewAs('selectedInnerView', props);
export const NotSelected = (props: ViewProps) => viewAs('notSelected', props);
